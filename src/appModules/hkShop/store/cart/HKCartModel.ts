import type { Loose } from '@/store/api/records';
import { SaleProductType } from '../../constants/SaleProductType';
import type { HKCartRow } from './types';

type Figure = number | string;

/** A cart row, or the price model of a product that is bought at once. */
type PricedRow = Loose<{
  price: Figure;
  npoint: Figure;
  point: Figure;
  inputQuantity: Figure;
  isChecked: boolean;
  shoppingCartId: Figure;
  saleProductId: Figure;
}>;

const whole = (figure?: Figure | null) => Number.parseInt(String(figure), 10) || 0;

/** One cart with its selection and totals. Its methods change it, and its rows, in place. */
export class HKCartModel<Row extends PricedRow = HKCartRow> {
  cartType: SaleProductType;
  productList: Row[];
  isAllChecked: boolean;
  productQuantity = 0;
  checkedQuantity = 0;
  /** The number 0, or a text with two decimals. */
  totalPrice: Figure = 0;
  totalIntegral = 0;
  totalGiftIntegral = 0;

  constructor(
    cartType: SaleProductType = SaleProductType.SPOT,
    productList: Row[] = [],
    isAllChecked = false,
  ) {
    this.cartType = cartType;
    this.productList = productList;
    this.isAllChecked = isAllChecked;
    this.updateAllProductsCheckState(isAllChecked);
  }

  /** A copy to change, so that the model in the store stays as it was rendered. */
  clone(): HKCartModel<Row> {
    return Object.assign(new HKCartModel<Row>(), this, {
      productList: this.productList.map(row => ({ ...row })),
    });
  }

  initialPriceInfo() {
    const sum = this.count();
    if (!this.productList.length) return;
    this.totalPrice = sum.toFixed(2);
    this.isAllChecked = this.checkedQuantity !== 0 && this.checkedQuantity === this.productQuantity;
  }

  updateProducts(rows: Row[]) {
    this.productList = rows;
    this.updateAllProductsCheckState(false);
  }

  updateProductCheckState(isChecked: boolean, index: number) {
    this.updateRow(index, { isChecked });
  }

  updateAllProductsCheckState(isChecked: boolean) {
    this.isAllChecked = isChecked;
    for (const row of this.productList) row.isChecked = isChecked;
    const sum = this.count();
    if (isChecked) this.totalPrice = sum.toFixed(2);
  }

  updateProductQuantity(inputQuantity: Figure, index: number) {
    this.updateRow(index, { inputQuantity });
  }

  baseDeleteMethod(field: keyof Row, ids: string[]) {
    this.productList = this.productList.filter(row => !ids.includes(String(row[field])));
    this.initialPriceInfo();
  }

  deleteProductsByCartId(ids: string[]) {
    this.baseDeleteMethod('shoppingCartId', ids);
  }

  deleteProductsById(ids: string[]) {
    this.baseDeleteMethod('saleProductId', ids);
  }

  clearAllProducts() {
    this.updateProducts([]);
  }

  toString() {
    return JSON.stringify(this);
  }

  private updateRow(index: number, change: PricedRow) {
    const row = this.productList[index];
    if (!row) return;
    Object.assign(row, change);
    this.initialPriceInfo();
  }

  /** Counts bottles and points and returns the price. A unit price is rounded before it is multiplied. */
  private count() {
    const add = (rows: Row[], each: (row: Row) => number) =>
      rows.reduce((sum, row) => sum + each(row) * whole(row.inputQuantity), 0);
    const checked = this.productList.filter(row => row.isChecked);
    this.totalPrice = 0;
    this.productQuantity = add(this.productList, () => 1);
    this.checkedQuantity = add(checked, () => 1);
    this.totalIntegral = add(checked, row => whole(row.npoint));
    this.totalGiftIntegral = add(checked, row => whole(row.point));
    return add(checked, row => Number((Number(row.price) || 0).toFixed(2)));
  }
}
