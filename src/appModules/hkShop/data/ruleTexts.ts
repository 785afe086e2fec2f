/** Delivery rules come from the server; only the voucher notice is shown from here. */
export const DistributionRules = {
  purchaseVoucherNotice: '购买成功后，澄醴阁（香港）即给用户发送购买凭证。',
  futureRule0: '期酒到港后安排发货。',
  fclRule0: '波尔多直购酒款于下单后10-15天送达。',
  rule1: '仅配送香港地区，指定区域免费配送。',
  rule2: '工作日配送，客服会在两个工作日内来电预约。',
  rule3: '可在营业时间内到自提点提货。',
  rule4: '可免费寄存一年，之后按瓶按月收费。',
  rule5: '自提请提前致电客服预约。',
} as const;

export const PurchaseBaseNotice = {
  notice1: '1、期酒价格已含到港运费与保险。',
  notice2: '2、期酒到港后，以短信和邮件通知。',
  notice3: '3、期酒须一次付清，发票随货寄出。',
} as const;
