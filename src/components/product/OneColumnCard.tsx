import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import lafite from '@/img/appHome/lafite-2018.png';
import latour from '@/img/appHome/latour-2009.png';
import margaux from '@/img/appHome/margaux-2015.png';
import { CommonStyle } from '@/theme/CommonStyle';
import { type InformationLine, informationLines } from './informationLines';
import { openProduct } from './openProduct';
import type { ProductItemProps } from './ProductItem';
import { PrefixBadge, roomForPrefix } from './ProductName';
import { ProductPicture } from './ProductPicture';
import { ProductPriceView } from './ProductPriceView';
import { PurchaseStepper } from './PurchaseStepper';

/** Bundled records have no image URL; their name selects the image. */
const demoPictures: Record<string, ImageSourcePropType | undefined> = {
  '2015年玛歌酒庄红葡萄酒': margaux,
  '2009年拉图酒庄红葡萄酒': latour,
  '2018年拉菲古堡红葡萄酒': lafite,
};

/** The full-width product card. */
export const OneColumnCard = (props: ProductItemProps) => {
  const { item, showInputNumValueView, priceTextFontIsBold } = props;
  const { NamePrefixModel } = item;
  const side = props.productPictureWidth || 139;
  const tap = () => openProduct(item, props);

  // The stepper must stay outside the area that opens the product.
  const part = (content: ReactNode) =>
    showInputNumValueView ? (
      <Button guard="main" onPress={tap}>
        {content}
      </Button>
    ) : (
      content
    );

  const price = (
    <ProductPriceView
      item={item}
      priceTextFontSize={props.priceTextFontSize || (priceTextFontIsBold ? 14 : 16)}
      priceTextFontIsBold={priceTextFontIsBold}
      style={showInputNumValueView ? styles.besideStepper : styles.price}
    />
  );

  const row = (
    <>
      {part(
        <ProductPicture
          item={item}
          side={side}
          ownPicture={item.IsDemoLocalData ? demoPictures[item.Name] : undefined}
          alwaysReload
          cornerLeft={0}
          cornerMaxWidth={side - 8}
        />,
      )}
      <View style={styles.texts}>
        {part(
          <>
            <Text numberOfLines={2} style={styles.name}>
              {roomForPrefix(NamePrefixModel)}
              {item.Name}
            </Text>
            {NamePrefixModel && (
              <PrefixBadge prefix={NamePrefixModel} style={styles.badge} textStyle={styles.badgeText} />
            )}
          </>,
        )}
        {part(informationLines(item).map((line, index) => <Information key={index} {...line} />))}
        {!item.IsDemoLocalData &&
          (showInputNumValueView ? (
            <View style={[styles.price, styles.priceRow]}>
              {price}
              <PurchaseStepper
                key={item.Id}
                item={item}
                toastShowMsg={props.toastShowMsg}
                inputNumValueChangeFn={props.inputNumValueChangeFn}
              />
            </View>
          ) : (
            price
          ))}
      </View>
    </>
  );

  const cardStyle = [styles.card, { paddingLeft: props.viewPaddingLeft || 10 }, corners(props)];
  if (showInputNumValueView) return <View style={cardStyle}>{row}</View>;
  return (
    <Button guard="main" activeOpacity={1} style={cardStyle} onPress={tap}>
      {row}
    </Button>
  );
};

/** The first and last card round the list's corners. */
const corners = ({ index, sumLength, isEnd, productBorderRadius }: ProductItemProps): ViewStyle => {
  const outer = productBorderRadius ?? 8;
  const top = index === 0 ? outer : 0;
  const isLast = !!sumLength && index === sumLength - 1;
  const bottom = isEnd ? (productBorderRadius ?? 0) : isLast ? outer : 0;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
};

const Information = ({ kind, text, lines }: InformationLine) => (
  <Text
    numberOfLines={lines}
    // A full-width bracket's blank half would look like an indent.
    style={[styles[kind], kind === 'fact' && text.startsWith('【') && styles.bracket]}
  >
    {kind === 'reason' && <Text style={styles.reasonLabel}>推 荐 : </Text>}
    {text}
  </Text>
);

const prose = { marginBottom: 4, color: CommonStyle.gray888, fontSize: 12, lineHeight: 18 };

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: CommonStyle.white },
  texts: { flex: 1, marginLeft: 10, marginVertical: 5 },
  name: { marginBottom: 8, fontSize: 15, lineHeight: 21, fontWeight: 'bold' },
  badge: { position: 'absolute', top: 1, left: 0, height: 16 },
  badgeText: { fontSize: 12 },
  fact: { marginBottom: 6, fontSize: 12, lineHeight: 17 },
  bracket: { marginLeft: -6 },
  reason: prose,
  overview: prose,
  reasonLabel: { color: CommonStyle.bgred, fontWeight: 'bold' },
  origin: { marginBottom: 6, color: CommonStyle.gray888, fontSize: 12, lineHeight: 16.5 },
  price: { marginTop: 8 },
  priceRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  besideStepper: { flex: 1 },
});
