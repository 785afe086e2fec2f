import { accountApi, accountFormApi } from './accountApi';
import { cartApi, cartFormApi } from './cartApi';
import { catalogueApi } from './catalogueApi';
import { couponApi } from './couponApi';
import { depositApi } from './depositApi';
import { orderApi, orderFormApi } from './orderApi';

export const hkAPI = { ...accountApi, ...catalogueApi, ...cartApi, ...couponApi, ...orderApi, ...depositApi };

/** The operations that take a form. */
export const hkAPIByForm = { ...accountFormApi, ...cartFormApi, ...orderFormApi };
