/*
 * Maps the cart and coupon watcher names to the shared `idle`.
 */
import { idle } from '@/store/kit/watch';

export const cart = () => ({ watcher_ProductSum: idle, watcher_AddOrUpdateProductNum: idle });

export const getGiveCoupon = () => ({ watcher: idle });
