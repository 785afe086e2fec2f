import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PrefixBadge, roomForPrefix } from '@/components/product/ProductName';
import { ProductPriceView } from '@/components/product/ProductPriceView';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { osIsIos } from '@/platform/os';
import type { HomeDesignModule, HomeDesignProduct } from '@/store/mainPage/records';
import type { ProductItemModel } from '@/store/productList/records';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { type DesignAdvert, type DesignLink, kinds, linksOf } from './design';
import type { HomeNavigator } from './homeNavigator';

interface ModuleProps {
  module: HomeDesignModule;
  links: ReturnType<typeof linksOf>;
  open: (link: DesignLink) => void;
}

/** The blocks configured by the shop's editors, from the last response. */
export const DesignedBlocks = ({ nav }: { nav: HomeNavigator }) => {
  const designs = useAppSelector(({ mainPageStore }) => mainPageStore.mainContentList.designs);
  const open = ({ params, trace }: DesignLink) => nav.navigate('WebViewPage', params, trace);
  return designs?.map((block, blockIndex) => {
    const Module = modules[block.CssType];
    if (!Module) return null;
    return (
      <View key={blockIndex} style={block.CssType === kinds.grid && styles.grid}>
        {block.Modals?.map((module, moduleIndex) => (
          <Module
            key={moduleIndex}
            module={module}
            links={linksOf(block, blockIndex, module, moduleIndex)}
            open={open}
          />
        ))}
      </View>
    );
  });
};

/** Products side by side under a title. */
const TitledRow = ({ module, links, open }: ModuleProps) => {
  const { Title, TitleFontColor, SubTitle, SubTitleFontColor, BgColor, Ico, IcoAspectRatio, Products } =
    module;
  if (!Products?.length) return null;
  return (
    <View style={[styles.card, styles.titledCard, { backgroundColor: BgColor || CommonStyle.white }]}>
      <Button guard="main" style={styles.titledHead} onPress={() => open(links.head)}>
        <View style={styles.titleBar} />
        <Text numberOfLines={1} style={[styles.title, TitleFontColor ? { color: TitleFontColor } : null]}>
          {Title}
        </Text>
        {!ExtraUtil.isNullStr(Ico) && (
          <SmallPicture source={Ico} height={14} aspectRatio={IcoAspectRatio || 2.2857} />
        )}
        <View style={styles.gap} />
        <Text
          numberOfLines={1}
          style={[styles.subTitle, SubTitleFontColor ? { color: SubTitleFontColor } : null]}
        >
          {SubTitle}
        </Text>
        <Iconfont name="icon-arrow-right" size={16} color={CommonStyle.black3} />
      </Button>
      <View style={styles.row}>
        {Products.map((product, index) => (
          <Button
            guard="main"
            key={index}
            style={styles.titledProduct}
            onPress={() => open(links.product(product, index))}
          >
            <ProductPicture product={product} badgeSide={30} />
            <ProductName product={product} />
            <ProductPriceView
              // Its price fields are those of a product in a list; the view completes them in place.
              item={{ ...(product as Partial<ProductItemModel>) } as ProductItemModel}
              priceTextFontSize={product.priceTextFontSize || (product.priceTextFontIsBold ? 13 : 14)}
              priceTextFontIsBold
              productTypeTextStyle={styles.priceTitle}
              productTypeViewStyle={styles.priceTitleBox}
            />
          </Button>
        ))}
      </View>
    </View>
  );
};

const ProductName = ({ product: { Name, NamePrefixModel } }: { product: HomeDesignProduct }) => (
  <View style={styles.name}>
    <Text numberOfLines={2} selectable style={styles.nameText}>
      {roomForPrefix(NamePrefixModel)}
      {Name}
    </Text>
    {NamePrefixModel && <PrefixBadge prefix={NamePrefixModel} style={styles.namePrefix} />}
  </View>
);

/** Products side by side under a coloured header. */
const BannerRow = ({ module, links, open }: ModuleProps) => {
  const { Title, TitleFontColor, SubTitle, SubTitleFontColor, BgColor, BgPic, Products } = module;
  if (!Products?.length) return null;
  return (
    <View style={[styles.card, { backgroundColor: BgColor || CommonStyle.white }]}>
      <Button guard="main" style={styles.bannerHead} onPress={() => open(links.head)}>
        {!ExtraUtil.isNullStr(BgPic) && (
          <Picture
            source={BgPic}
            placeholderColor="transparent"
            style={[styles.bannerPicture, { aspectRatio: module.BgPicAspectRatio || 1.15 }]}
          />
        )}
        <Text numberOfLines={1} style={[styles.bannerTitle, { color: TitleFontColor || CommonStyle.white }]}>
          {Title}
        </Text>
        <Text
          numberOfLines={1}
          style={[styles.bannerSubTitle, { color: SubTitleFontColor || CommonStyle.white }]}
        >
          {SubTitle}
        </Text>
      </Button>
      <View style={styles.bannerProducts}>
        {Products.map((product, index) => (
          <Button
            guard="main"
            key={index}
            style={styles.bannerProduct}
            onPress={() => open(links.product(product, index))}
          >
            <ProductPicture product={product} badgeSide={20} radius={5} />
            <Text numberOfLines={2} selectable style={[styles.nameText, styles.bannerName]}>
              {product.Name}
            </Text>
            {isGiven(product.Price) && (
              <View style={styles.prices}>
                <Text style={styles.price}>¥{product.Price}</Text>
                {isGiven(product.OriginalPrice) && (
                  <Text style={styles.formerPrice}>¥{product.OriginalPrice}</Text>
                )}
              </View>
            )}
          </Button>
        ))}
      </View>
    </View>
  );
};

const Adverts = ({ module: { Ads, AspectRatio }, links, open }: ModuleProps) => {
  const width = useWindowDimensions().width - 20;
  if (!Ads?.length) return null;
  return (
    <View style={[styles.card, { borderRadius: advertRadius }]}>
      <AutoCarousel width={width} height={width / (AspectRatio || 6.9)}>
        {Ads.map((advert, index) => (
          <AdvertPage key={index} advert={advert} onPress={() => open(links.advert(advert, index))} />
        ))}
      </AutoCarousel>
    </View>
  );
};

/** One cell of the two-column grid: a title above a carousel. */
const GridModule = ({ module, links, open }: ModuleProps) => {
  const width = (useWindowDimensions().width - 48) / 2;
  const height = width / 2.159;
  // On a narrow phone the price would slip under the dots.
  const nameLines = Math.min(3, Math.floor((height - 33) / 14));
  const { Title, TitleFontColor, SubTitle, SubTitleFontColor, BgColor, Ico, IcoAspectRatio, Products, Ads } =
    module;
  const pages = Products?.length
    ? Products.map((product, index) => (
        <Button
          guard="main"
          key={index}
          style={styles.gridProduct}
          onPress={() => open(links.product(product, index))}
        >
          <View style={styles.gridPicture}>
            <ProductPicture product={product} />
          </View>
          <View style={styles.gridTexts}>
            <Text numberOfLines={nameLines} selectable style={styles.gridName}>
              {product.Name}
            </Text>
            {isGiven(product.Price) && <Text style={styles.gridPrice}>¥{product.Price}</Text>}
          </View>
        </Button>
      ))
    : Ads?.map((advert, index) => (
        <AdvertPage
          key={index}
          advert={advert}
          radius={6}
          onPress={() => open(links.advert(advert, index))}
        />
      ));
  return (
    <View style={styles.gridPlace}>
      <View style={[styles.gridCard, { backgroundColor: BgColor || CommonStyle.white }]}>
        <Button guard="main" style={styles.gridHead} onPress={() => open(links.head)}>
          <Text
            numberOfLines={1}
            style={[styles.gridTitle, TitleFontColor ? { color: TitleFontColor } : null]}
          >
            {Title}
          </Text>
          {Ico && ExtraUtil.isHttpImgUrl(Ico) && (
            <SmallPicture source={Ico} height={13} aspectRatio={IcoAspectRatio || 2.3} />
          )}
          <Text
            numberOfLines={1}
            style={[styles.gridSubTitle, SubTitleFontColor ? { color: SubTitleFontColor } : null]}
          >
            {SubTitle}
          </Text>
          <View style={styles.disc}>
            <Iconfont name="icon-arrow-right" size={8} color={CommonStyle.white} />
          </View>
        </Button>
        {!!pages?.length && (
          <AutoCarousel width={width} height={height}>
            {pages}
          </AutoCarousel>
        )}
      </View>
    </View>
  );
};

const modules: Record<number, ((props: ModuleProps) => ReactNode) | undefined> = {
  [kinds.titledRow]: TitledRow,
  [kinds.bannerRow]: BannerRow,
  [kinds.adverts]: Adverts,
  [kinds.grid]: GridModule,
};

const AutoCarousel = (props: { width: number; height: number; children: ReactNode }) => (
  <Carousel
    autoplay
    autoplayTimeout={5}
    paginationStyle={styles.dots}
    dotStyle={styles.dot}
    activeDotStyle={styles.activeDot}
    {...props}
  />
);

const AdvertPage = ({
  advert,
  radius,
  onPress,
}: {
  advert: DesignAdvert;
  radius?: number;
  onPress: () => void;
}) => (
  <Button guard="main" style={styles.whole} activeOpacity={0.9} onPress={onPress}>
    <Picture source={advert.PictureUrl} alwaysReload style={[styles.whole, { borderRadius: radius }]} />
  </Button>
);

interface ProductPictureProps {
  product: HomeDesignProduct;
  badgeSide?: number;
  radius?: number;
}

const ProductPicture = ({ product, badgeSide, radius = 0 }: ProductPictureProps) => (
  <View style={styles.square}>
    <Picture
      source={product.DefaultPictureUrl}
      fit="contain"
      placeholderColor={CommonStyle.white}
      alwaysReload
      style={[styles.whole, { borderRadius: radius }]}
    />
    {badgeSide && !ExtraUtil.isNullStr(product.PromotionsIcon) && (
      <Picture
        source={product.PromotionsIcon}
        fit="contain"
        placeholderColor="transparent"
        style={[styles.promotion, { width: badgeSide, height: badgeSide }]}
      />
    )}
  </View>
);

const SmallPicture = ({ source, ...size }: { source: string; height: number; aspectRatio: number }) => (
  <Picture source={source} fit="contain" placeholderColor="transparent" style={[styles.smallPicture, size]} />
);

/** 0 is a valid price. */
const isGiven = (price?: string | number | null) => !ExtraUtil.isNullStr(price);

const advertRadius = osIsIos ? 8 : 5;
const { white, bgred, black6, black9, grayddd, graybbb, recommendTitleTipBg } = CommonStyle;

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  row: { flexDirection: 'row' },
  gap: { flex: 1 },
  card: { marginHorizontal: 10, marginBottom: 10, borderRadius: 8, overflow: 'hidden' },
  square: { width: '100%', aspectRatio: 1 },
  promotion: { position: 'absolute', top: 0, right: 0 },
  smallPicture: { marginLeft: 4 },

  titledCard: { paddingRight: 10, paddingBottom: 10 },
  titledHead: { height: 46, flexDirection: 'row', alignItems: 'center' },
  titleBar: {
    width: 5,
    height: 20,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: recommendTitleTipBg,
  },
  title: { marginLeft: 8, fontSize: 16, fontWeight: 'bold' },
  subTitle: { fontSize: 12, color: black6 },
  titledProduct: { flex: 1, marginLeft: 10, backgroundColor: white },
  name: { marginTop: 8, marginBottom: 3, minHeight: 34 },
  nameText: { fontSize: 12, lineHeight: 17 },
  namePrefix: { position: 'absolute', top: 1, left: 0 },
  priceTitle: { fontSize: 9 },
  priceTitleBox: { height: 14 },

  bannerHead: { height: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  bannerPicture: { position: 'absolute', top: 0, left: 0, height: 44, borderRadius: 8 },
  bannerTitle: { fontSize: 16, fontWeight: 'bold' },
  bannerSubTitle: { flex: 1, marginLeft: 10, fontSize: 12 },
  bannerProducts: { paddingLeft: 8, paddingRight: 2, paddingBottom: 8, flexDirection: 'row' },
  bannerProduct: { flex: 1, marginRight: 6, borderRadius: 5, backgroundColor: white },
  bannerName: { marginTop: 8, paddingLeft: 8, minHeight: 34 },
  prices: {
    height: 20,
    marginTop: 2,
    marginBottom: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  price: { fontSize: 12, fontWeight: 'bold', color: bgred },
  formerPrice: { marginLeft: 4, fontSize: 10, color: black9, textDecorationLine: 'line-through' },

  dots: { bottom: 3 },
  dot: { backgroundColor: grayddd },
  activeDot: { backgroundColor: bgred },

  grid: { marginLeft: 10, marginRight: 2, marginBottom: 2, flexDirection: 'row', flexWrap: 'wrap' },
  gridPlace: { width: '50%', paddingRight: 8, paddingBottom: 8 },
  gridCard: { borderRadius: 8, paddingHorizontal: 5, paddingBottom: 5 },
  gridHead: { height: 40, flexDirection: 'row', alignItems: 'center' },
  gridTitle: { paddingLeft: 5, fontSize: 15, fontWeight: 'bold' },
  gridSubTitle: { flex: 1, marginHorizontal: 4, fontSize: 11, color: black6, textAlign: 'right' },
  disc: {
    width: 10,
    height: 10,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: graybbb,
  },
  gridProduct: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  gridPicture: { flex: 6 },
  gridTexts: { flex: 7, alignSelf: 'flex-start', paddingTop: 4, paddingLeft: 8 },
  gridName: { marginBottom: 5, fontSize: 11, lineHeight: 14 },
  gridPrice: { fontSize: 13, fontWeight: 'bold', color: bgred },
});
