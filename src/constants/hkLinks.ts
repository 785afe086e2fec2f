/** The kinds of an `appRnUrl`: the first of its fields, which "|" separates. */
export const AppRnUrlTypes = {
  /** Product name, product id. */
  saleProduct: 'saleProduct',
  /** Activity code. */
  activite: 'activite',
  /** Address. */
  web: 'web',
  oversea: 'oversea',
  /** Topic category. */
  topic: 'topic',
  /** Route name, its parameters as JSON; without them the record's own `pageName` and `params` count. */
  specifiedPage: 'specifiedPage',
} as const;

/** What marks a link to the Hong Kong web shop; a product id, activity code or list title follows. */
export const LinkURLTypes = {
  saleProduct: 'suitgoods/',
  goods: 'goods/',
  activite: 'activiteList/',
  recommend: 'recommend/',
} as const;
