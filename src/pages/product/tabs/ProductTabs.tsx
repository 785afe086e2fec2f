import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductDetailTabBar } from '@/components/screen/bars/ProductDetailTabBar';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { TabPage, TabView } from '@/components/ui/TabView';
import { openLiveAdvert } from '@/navigation/openAdvert';
import { StoreStatusCode } from '@/store/kit/slice';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { useProductPage } from '../ProductPageContext';
import { isFutures } from '../productModel';
import { GradesTab } from './GradesTab';
import { ReportTab } from './ReportTab';
import { TabStatus } from './tabParts';
import { WineryTab } from './WineryTab';

interface Props {
  product: ProductDetailModel;
  /** Known before the product has loaded. */
  productId: number | string;
  loadStatus: StoreStatusCode;
  baseInfo: ReactNode;
  advert?: LiveAdvertModel;
  onBack(): void;
  onShare(): void;
  onRetry(): void;
}

/** The layout of a single wine. */
export const ProductTabs = (props: Props) => (
  <View style={styles.fill}>
    {/* Futures have other tabs, and the route may not have known the type. */}
    <Tabs key={String(isFutures(props.product))} {...props} />
    {props.advert && ExtraUtil.isHttpStartUrl(props.advert.PicUrl) && <LiveAdvert advert={props.advert} />}
  </View>
);

const Tabs = ({ product, productId, loadStatus, baseInfo, onBack, onShare, onRetry }: Props) => {
  const [activeTab, setActiveTab] = useState('详情');
  const waiting = loadStatus !== StoreStatusCode.DONE && (
    <TabStatus isFailed={loadStatus === StoreStatusCode.FAILED} onRetry={onRetry} />
  );
  return (
    <TabView
      renderTabBar={bar => (
        <ProductDetailTabBar {...bar} textStyle={styles.label} onBack={onBack} onShare={onShare} />
      )}
      onChangeTab={({ label }) => setActiveTab(label)}
    >
      <TabPage tabLabel="详情">{baseInfo}</TabPage>
      {!isFutures(product) && (
        <TabPage tabLabel="评分获奖">
          <GradesTab productId={productId} isActive={activeTab === '评分获奖'} />
        </TabPage>
      )}
      <TabPage tabLabel="酒庄">{waiting || <WineryTab product={product} />}</TabPage>
      {isFutures(product) && (
        <TabPage tabLabel="期酒报告">
          {waiting || <ReportTab pictures={product.ExpectReportPictures ?? []} />}
        </TabPage>
      )}
    </TabView>
  );
};

const LiveAdvert = ({ advert }: { advert: LiveAdvertModel }) => {
  const { nav } = useProductPage();
  const size = { width: advert.width || 54, height: advert.height || 54 };
  return (
    <View style={[styles.advert, { right: advert.right ?? 10, opacity: advert.opacity ?? 1 }]}>
      <Button label="直播" guard="main" onPress={() => openLiveAdvert(nav, advert)}>
        <Picture
          source={advert.PicUrl}
          fit="contain"
          placeholderColor="transparent"
          alwaysReload
          style={size}
        />
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  label: { fontSize: 16 },
  advert: { position: 'absolute', bottom: 90 },
});
