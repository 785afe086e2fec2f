import { randomBytes } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { seedContent } from './mall/seed/content';
import { type Member, newMember, seedMembers } from './mall/seed/members';
import { type Product, seedProducts } from './mall/seed/products';

export type { Member, Product };

interface SentMessage {
  to: string;
  kind: 'sms' | 'mail';
  text: string;
  /** The verification code in the text. */
  code?: string;
  time: string;
}

/** All server state. A reset creates a new one. */
export class Shop {
  products = seedProducts();
  members = seedMembers();
  /** What the shop's editors publish: home page, adverts, articles, videos. */
  content = seedContent(this.products);
  outbox: SentMessage[] = [];
  private sessions = new Map<string, { member: Member; Aun: string }>();

  product(id: number | string): Product | undefined {
    return this.products.find(product => product.id === Number(id));
  }

  member(userName: string): Member | undefined {
    return this.members.find(member => member.UserName === userName);
  }

  register(userName: string): Member {
    const member = newMember(10001 + this.members.length, userName);
    this.members.push(member);
    return member;
  }

  signIn(member: Member) {
    const Secret = randomBytes(24).toString('hex');
    const Aun = randomBytes(12).toString('hex');
    this.sessions.set(Secret, { member, Aun });
    return { Secret, Aun };
  }

  /** Who a request comes from: the app sends token headers, web pages cookies of the same names. */
  memberOf(headers: IncomingHttpHeaders): Member | undefined {
    const sent = (name: string) => headers[name.toLowerCase()] ?? cookieOf(headers.cookie, name);
    const session = this.sessions.get(String(sent('WINE.AUTH')));
    return session?.Aun === sent('Aun') ? session?.member : undefined;
  }

  send(message: Omit<SentMessage, 'time'>) {
    this.outbox.push({ ...message, time: new Date().toISOString() });
  }
}

const cookieOf = (cookies = '', name: string) => {
  const pair = cookies.split(/;\s*/).find(cookie => cookie.startsWith(`${name}=`));
  return pair?.slice(name.length + 1);
};

/**
 * One feature's own state, seeded again after a reset:
 * `const likes = perShop(() => new Set<number>())`, then `likes(shop).add(1)`.
 */
export const perShop = <State>(seed: (shop: Shop) => State) => {
  const states = new WeakMap<Shop, State>();
  return (shop: Shop): State => {
    const state = states.get(shop) ?? seed(shop);
    states.set(shop, state);
    return state;
  };
};
