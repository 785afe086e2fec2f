import { Iconfont } from '@/components/ui/Iconfont';

interface Props {
  focused: boolean;
  tintColor: string;
  iconName: string;
  focusedIconName: string;
}

export const VirCabinetTabBarItem = ({ focused, tintColor, iconName, focusedIconName }: Props) => (
  <Iconfont name={focused ? focusedIconName : iconName} size={21} color={tintColor} />
);
