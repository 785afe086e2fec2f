import { View } from 'react-native';
import type { ProductItemModel } from '@/store/productList/records';
import { ThreeColumnCard, TwoColumnCard } from './GridCard';
import { OneColumnCard } from './OneColumnCard';
import type { ProductTap } from './openProduct';

export interface ProductItemProps extends ProductTap {
  /** A copy, never the store's record: the card writes defaults and the chosen quantity into it. */
  item: ProductItemModel;
  /** One, two (when absent) or three. */
  numColumns?: number;
  /** Of a card in two or three columns. */
  productWidth?: number;
  /** Index and list length decide which cards of a single column get round corners. */
  index?: number;
  sumLength?: number;
  isEnd?: boolean;
  /** In one column. */
  productPictureWidth?: number;
  viewPaddingLeft?: number;
  productBorderRadius?: number;
  priceTextFontIsBold?: boolean;
  priceTextFontSize?: number;
  /** One column: a stepper beside the price. */
  showInputNumValueView?: boolean;
  /** After each change of `item.inputNumValue`. */
  inputNumValueChangeFn?: () => void;
  toastShowMsg?: (text: string) => void;
}

const layouts = [undefined, OneColumnCard, TwoColumnCard, ThreeColumnCard];

/** A product of the main shop in a list. */
export const ProductItem = (props: ProductItemProps) => {
  const { item, numColumns = 2 } = props;
  // Each endpoint sends the image under a different field name.
  item.DefaultPictureUrl = item.DefaultPictureUrl || item.PictureUrl || item.PicUrl;
  const Card = layouts[numColumns];
  return Card ? <Card {...props} /> : <View />;
};
