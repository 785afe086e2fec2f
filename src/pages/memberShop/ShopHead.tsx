/*
 * Lays out a shop's header in `NavigationBar`: back button and shop name, a search box, and a
 * button to the wine selection. The search box takes no typing; pressing it opens the search page,
 * and the microphone in it calls back to the owner. Both navigations carry the same trace, which
 * names the product type.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { Params } from '@/navigation/types';
import { osIsIos } from '@/platform/os';
import { CommonStyle } from '@/theme/CommonStyle';
import { BackButton, BarButton, NavigationBar } from './NavigationBar';

interface Props {
  navLeftText: string;
  productType: number;
  customNavigate: CustomNavigate;
  onBack?: () => void;
  /** The microphone shows on iOS only. */
  openVoiceCallBack?: () => void;
  /** Extra params for the search page. */
  defaultParams?: Params;
}

/** The top bar of a shop's index page. */
export const ShopHead = ({ navLeftText, productType, customNavigate, defaultParams, ...props }: Props) => {
  // Product type 2, for instance, gives `ShopHead/2/`.
  const trace = { traceRoute: `ShopHead/${productType}/` };
  // `defaultParams` is spread last, so it can replace `productType` and `fromPageType`.
  const searchWine = () =>
    customNavigate('Search', { productType, fromPageType: 'index', ...defaultParams }, trace);
  // Here the extra params travel nested under their own key, not spread as for the search page,
  // and the key is left out when there are none.
  const chooseWine = () =>
    customNavigate('WineSelection', { productType, ...(defaultParams && { defaultParams }) }, trace);

  return (
    <NavigationBar
      leftItem={() => <BackButton onPress={props.onBack} />}
      titleItem={() => (
        <>
          <Text numberOfLines={1} style={styles.title}>
            {navLeftText}
          </Text>
          <View style={styles.box}>
            <Button guard="main" style={styles.search} onPress={searchWine}>
              <Iconfont name="icon-search-thin" size={16} color={CommonStyle.black9} />
              <Text numberOfLines={1} style={styles.placeholder}>
                葡萄酒搜索
              </Text>
            </Button>
            {osIsIos && (
              <Button guard="main" label="语音搜索" style={styles.voice} onPress={props.openVoiceCallBack}>
                <Iconfont name="icon-audio" size={18} color={CommonStyle.black6} />
              </Button>
            )}
          </View>
        </>
      )}
      rightItem={() => (
        <BarButton guard="main" onPress={chooseWine}>
          <Iconfont name="icon-sort" size={19} />
          <Text style={styles.small}>选酒</Text>
        </BarButton>
      )}
    />
  );
};

/**
 * The name takes at most 150 and is cut to one line; the box has `flex: 1` and gets the rest of
 * the title area. Inside it the search button fills what the 34 wide microphone leaves, or the
 * whole box where there is no microphone.
 */
const styles = StyleSheet.create({
  title: { maxWidth: 150, marginRight: 10, fontSize: 18, fontWeight: osIsIos ? 'bold' : 'normal' },
  box: { flex: 1, height: 30, borderRadius: 15, flexDirection: 'row', backgroundColor: CommonStyle.bggray },
  search: { flex: 1, paddingLeft: 10, gap: 5, flexDirection: 'row', alignItems: 'center' },
  placeholder: { flexShrink: 1, fontSize: 13, color: CommonStyle.black9 },
  voice: { width: 34, alignItems: 'center', justifyContent: 'center' },
  small: { fontSize: 10 },
});
