import { pressTabItem } from '@/navigation/pressTabItem';
import type { RootNavigation } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import type { MainTabItem } from '@/store/appCore/tabItems';
import { RaisedButton, RaisedIcon } from './RaisedButton';
import { tabItemIcon } from './TabBarIcon';

/** Label, icon and press of a shop's centre tab. Render `CentreButton` after the tabs. */
export const centreTab = (item: MainTabItem, navigation: RootNavigation) => ({
  label: item.TabBarLabel,
  onPress: (select: () => void) => pressTabItem(item, navigation, { select }),
  icon: item.Enlarge ? () => !osIsAndroid && <RaisedIcon image={item.SelectedImage} /> : tabItemIcon(item),
});

interface CentreButtonProps {
  item: MainTabItem;
  navigation: RootNavigation;
  /** Shows the centre tab, for an item that opens no page. */
  select?: () => void;
}

/** Android takes no taps outside a view's bounds, so there the raised icon is a button above the bar. */
export const CentreButton = ({ item, navigation, select }: CentreButtonProps) =>
  osIsAndroid && item.Enlarge ? (
    <RaisedButton
      image={item.SelectedImage}
      label={item.TabBarLabel}
      onPress={() => pressTabItem(item, navigation, { select })}
    />
  ) : null;
