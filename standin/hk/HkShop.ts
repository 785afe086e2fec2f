import { randomBytes } from 'node:crypto';
import { refuse } from '../routing';
import { rankFields } from './ranks';
import type { Account, CouponPlan, HkProduct, Payable } from './types';

/** All state of the Hong Kong shop. */
export class HkShop {
  accounts: Account[] = [];
  sessions = new Map<string, { secretKey: string; account: Account }>();
  payables = new Map<string, Payable>();
  private lastId = 50_000;

  constructor(
    readonly products: HkProduct[],
    readonly coupons: CouponPlan[],
  ) {}

  nextId() {
    return ++this.lastId;
  }

  product(id: unknown): HkProduct {
    return this.products.find(product => product.id === Number(id)) ?? refuse('商品不存在');
  }

  /** By phone number or e-mail address. */
  account(name: unknown): Account | undefined {
    return name
      ? this.accounts.find(({ username, profile }) => username === name || profile.email === name)
      : undefined;
  }

  openAccount(username: string, password?: string): Account {
    const account = newAccount(username, password);
    this.accounts.push(account);
    return account;
  }

  /** Base64, so that the request fails when a client doesn't encode it, or does so twice. */
  serialNumberFor(payable: Payable): string {
    const serialNumber = `HK+/${randomBytes(13).toString('base64')}`;
    this.payables.set(serialNumber, payable);
    return serialNumber;
  }
}

const newAccount = (username: string, password?: string): Account => ({
  username,
  password,
  nickName: `酒友${username.slice(-4)}`,
  profile: {
    email: '',
    point: 0,
    availableCashLimit: 0,
    ...rankFields('NORMAL'),
  },
  addresses: [],
  cart: [],
  coupons: [],
  codes: [],
  wineCashLog: [],
  orders: [],
  deposits: [],
});
