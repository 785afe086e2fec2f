/*
 * Loads a shop's channels and draws them as a grid, four to a row. The product type is turned into
 * a request type, which both the request and the store selection use, so the answer reaches the
 * panel through the store and not through the callbacks. A spinner stands in until the first
 * request ends. A press hands the cell's page name and params to the caller's `customNavigate`.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EmptyState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootRoute } from '@/navigation/rootParams';
import type { Params } from '@/navigation/types';
import { categoryActions } from '@/store/category/actions';
import type { ShopCategoryItemModel } from '@/store/category/records';
import { categoriesOf, categoryRequestType } from '@/store/category/seriesMenu';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import moreAll from './images/MoreAll.png';
import { allCells, panelCells } from './panelCells';

interface Props {
  productType: number;
  customNavigate: CustomNavigate;
  /** Merged into the params of every cell's page. */
  defaultParams?: Params;
  /** For the page of all channels, which holds nothing else. */
  isShowAll?: boolean;
}

/** A shop's channels. When the request fails it shows those that the store still holds. */
export const CategoryPanel = ({ productType, customNavigate, defaultParams, isShowAll }: Props) => {
  const { width } = useWindowDimensions();
  const dispatch = useDispatch();
  const type = categoryRequestType(productType);
  const config = useAppSelector(state => categoriesOf(state.categoryStore, type));
  // Starts true and is never set back. Stored channels therefore stay hidden until the first
  // request ends, while a later change of `type` leaves the grid on screen during its request.
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    // Both outcomes end the loading, so a failure can't leave the spinner running.
    const done = () => setIsLoading(false);
    dispatch(categoryActions.getCategorysByType({ type, callBackSuccessFn: done, callBackFailFn: done }));
  }, [dispatch, type]);

  // `defaultParams` are spread last and win over a cell's own: `{ a: 1 }` with defaults of `{ a: 2
  // }` opens the page with 2. The traced location counts from 1, so the first cell is 1 and not 0.
  const open = ({ pageName, pageParams }: ShopCategoryItemModel, index: number) => {
    // A cell without a page name is still drawn, but pressing it does nothing.
    if (ExtraUtil.isNullStr(pageName)) return;
    const trace = { remark: '点击分类面板', traceRoute: 'CategoryPanel/', location: index + 1 };
    // The server names the route; an unknown one opens nothing.
    customNavigate(pageName as RootRoute, { ...pageParams, ...defaultParams }, trace);
  };

  // Holds room for the grid while it loads: about 169 high on a window 375 wide.
  if (isLoading)
    return (
      <View style={[styles.panel, { height: 0.45 * width }]}>
        <LoadingSpinner />
      </View>
    );
  const cells = isShowAll ? allCells(config) : panelCells(config, type);
  // Within a shop an empty panel gives up its space to the blocks around it, while the page of all
  // channels would otherwise be blank.
  if (cells.length === 0) return isShowAll ? <EmptyState text="暂无频道" /> : null;
  return (
    <View style={styles.panel}>
      {cells.map((cell, index) => (
        <Button
          key={index}
          guard="main"
          style={[styles.cell, isShowAll && styles.roomy]}
          onPress={() => open(cell, index)}
        >
          <CellIcon {...cell} />
          <Text numberOfLines={1} style={[styles.title, width < 375 && styles.narrowTitle]}>
            {cell.title}
          </Text>
        </Button>
      ))}
    </View>
  );
};

/**
 * Draws the bundled image for `MoreAll` and a remote picture for a name containing `http`; another
 * name leaves just the round background.
 */
const CellIcon = ({ iconName, iconBgColor, width, height }: ShopCategoryItemModel) => {
  // An icon on a coloured disc is smaller, 27 against 38, so that the 40-wide disc shows around
  // it. The cell's own width and height override this separately, and 0 counts as not given: a
  // coloured cell with width 30 and no height gets 30 by 27.
  const side = iconBgColor ? 27 : 38;
  const size = { width: width || side, height: height || side };
  return (
    <View style={[styles.icon, { backgroundColor: iconBgColor || undefined }]}>
      {iconName === 'MoreAll' && <Image source={moreAll} style={size} />}
      {iconName?.includes('http') && (
        <Picture source={iconName} fit="contain" alwaysReload placeholderColor="transparent" style={size} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { paddingTop: 15, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: CommonStyle.white },
  cell: { width: '25%', paddingHorizontal: 2, paddingBottom: 15, alignItems: 'center' },
  roomy: { paddingTop: 3, paddingBottom: 18 },
  icon: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 6, fontSize: 12 },
  narrowTitle: { fontSize: 11 },
});
