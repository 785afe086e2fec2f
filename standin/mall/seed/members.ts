import type { WuliuInfo } from '@/store/accountIndex/records';
import type { AddressModel } from '@/store/address/records';
import type { MessageRecord } from '@/store/message/records';
import { type Coupon, issued } from '../coupons';
import { burgundyCoupon, memberCoupon, welcomeCoupon } from './coupons';
import { daysAgo } from './dates';
import { adviser, seedMessages } from './messages';

/** One row of a cart or an order. */
export interface CartLine {
  productId: number;
  quantity: number;
  /** Bottles a pack. */
  spec: number;
  /** What a pack has cost, once it is ordered. */
  price?: number;
  /** A promotion has added it, free or at a price of its own. */
  isExtra?: boolean;
}

export type OrderState =
  'REQUIRE_PAYING' | 'PAYING' | 'DELIVERING_GOODS' | 'RECEIVING_GOODS' | 'FINISH' | 'CANCELLED';

export interface Order {
  id: number;
  no: string;
  state: OrderState;
  lines: CartLine[];
  total: number;
  /** Paid beside the total. */
  points?: number;
  coupon?: Coupon;
  /** Wine coupons spent on it, in yuan. */
  wineCoupon?: number;
  /** The buyer becomes a Plus member with it. */
  opensPlus?: boolean;
  time: string;
  address: string;
  /** Once it has been sent. */
  tracking?: WuliuInfo;
}

export interface Member {
  AccountId: number;
  /** The mobile number. */
  UserName: string;
  password: string;
  NickName: string;
  isPlus: boolean;
  isCompany: boolean;
  hasCabinet: boolean;
  birthday: string | null;
  points: number;
  wineCoupon: number;
  addresses: AddressModel[];
  favourites: number[];
  footprints: number[];
  cart: CartLine[];
  orders: Order[];
  coupons: Coupon[];
  messages: MessageRecord[];
}

export const newMember = (AccountId: number, UserName: string, fields: Partial<Member> = {}): Member => ({
  AccountId,
  UserName,
  password: '',
  NickName: `酒友${UserName.slice(-4)}`,
  isPlus: false,
  isCompany: false,
  hasCabinet: false,
  birthday: null,
  points: 0,
  wineCoupon: 0,
  addresses: [],
  favourites: [],
  footprints: [],
  cart: [],
  orders: [],
  coupons: [],
  messages: [],
  ...fields,
});

const address = (
  Id: number,
  name: string,
  mobile: string,
  street: string,
  isDefault = false,
): AddressModel => ({
  Id,
  ReceiptName: name,
  MobileNumber: mobile,
  DistrictId: 310104,
  DistrictText: '上海市 徐汇区',
  StreetAddress: street,
  AddressString: `上海市徐汇区${street}`,
  IsDefaultAddress: isDefault,
  Lat: 31.2,
  Lng: 121.44,
});

const home = address(501, '林疏影', '13800138000', '湖南路 118 弄 6 号 302 室', true);
const office = address(502, '林疏影', '13800138000', '淮海中路 1045 号 12 楼前台');

const line = (productId: number, quantity: number, spec = 1): CartLine => ({ productId, quantity, spec });

const finishedOrder = (id: number, bought: CartLine, total: number, address: string, age = 132): Order => ({
  id,
  no: `M2026000${id}`,
  state: 'FINISH',
  lines: [bought],
  total,
  time: daysAgo(age),
  address,
});

const orders = (): Order[] => [
  {
    id: 90018,
    no: 'M202600090018',
    state: 'REQUIRE_PAYING',
    lines: [line(1041, 2), line(1080, 1)],
    total: 1064,
    time: daysAgo(0, 1.2),
    address: home.AddressString,
  },
  {
    id: 90017,
    no: 'M202600090017',
    state: 'DELIVERING_GOODS',
    lines: [line(2001, 1, 6)],
    total: 1128,
    time: daysAgo(1),
    address: home.AddressString,
  },
  {
    id: 90015,
    no: 'M202600090015',
    state: 'RECEIVING_GOODS',
    lines: [line(1020, 1), line(1073, 2)],
    total: 2196,
    time: daysAgo(3),
    address: home.AddressString,
    tracking: {
      ExpName: '云驿速运',
      Status: [
        { status: '【上海市】快件正在派送途中，派送员：周师傅，请保持电话畅通', time: daysAgo(0, 2.63) },
        { status: '【上海市】快件已到达徐汇天平路营业点', time: daysAgo(0, 6.87) },
        { status: '【嘉兴市】快件已离开长三角恒温分拨中心，发往上海市', time: daysAgo(1, 4.21) },
        { status: '商品已从松江恒温仓出库，等待揽收', time: daysAgo(2) },
      ],
    },
  },
  {
    id: 90014,
    no: 'M202600090014',
    state: 'RECEIVING_GOODS',
    lines: [line(1065, 2)],
    total: 996,
    time: daysAgo(4),
    address: office.AddressString,
    tracking: {
      ExpName: '云驿速运',
      Status: [
        { status: '【上海市】快件已到达黄浦淮海路营业点，等待派送', time: daysAgo(0, 5) },
        { status: '商品已从松江恒温仓出库，等待揽收', time: daysAgo(3) },
      ],
    },
  },
  finishedOrder(90009, line(1052, 1), 980, home.AddressString, 46),
  finishedOrder(90003, line(1083, 6), 768, home.AddressString),
];

const coupons = (): Coupon[] => [
  issued(memberCoupon, 12),
  issued(burgundyCoupon, 5),
  issued(welcomeCoupon, 80),
];

export const seedMembers = (): Member[] => [
  newMember(10001, '13800138000', {
    password: 'grape-2026',
    NickName: '林疏影',
    birthday: '1990-09-16',
    points: 6820,
    wineCoupon: 150,
    addresses: [home, office].map(entry => ({ ...entry })),
    favourites: [1008, 1070],
    footprints: [1003, 1041, 1070],
    cart: [line(1021, 1), line(1068, 2)],
    orders: orders(),
    coupons: coupons(),
    messages: seedMessages(),
  }),
  newMember(10002, '13800138001', {
    password: 'grape-2026',
    NickName: '沈砚',
    isPlus: true,
    birthday: '1984-03-02',
    points: 21540,
    addresses: [address(511, '沈砚', '13800138001', '康平路 88 号', true)],
    orders: [finishedOrder(90002, line(1003, 3), 21540, '上海市徐汇区康平路 88 号')],
    coupons: coupons().slice(0, 1),
    messages: seedMessages().filter(({ Title }, index) => index < 6 || Title === adviser.name),
  }),
  newMember(10003, '13800138002', {
    password: 'grape-2026',
    NickName: '顾长川',
    hasCabinet: true,
    birthday: '1978-11-23',
    points: 2280,
    addresses: [address(521, '顾长川', '13800138002', '衡山路 10 号 5 室', true)],
    orders: [finishedOrder(90001, line(1011, 1), 2280, '上海市徐汇区衡山路 10 号 5 室')],
  }),
  newMember(10004, '13800138003', { password: 'grape-2026', NickName: '新酒友' }),
];
