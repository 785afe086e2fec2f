import { Iconfont, type IconName } from '@/components/ui/Iconfont';

interface Props {
  focused: boolean;
  tintColor: string;
  iconName: IconName;
  focusedIconName: IconName;
}

export const VirCabinetTabBarItem = ({ focused, tintColor, iconName, focusedIconName }: Props) => (
  <Iconfont name={focused ? focusedIconName : iconName} size={21} color={tintColor} />
);
