import type { ApisauceInstance } from 'apisauce';

/** The wine services learn from a header who asks. It stays until someone else asks, or the member logs out. */
export const userNameHeader = (client: ApisauceInstance) => ({
  remember(userName?: string) {
    if (!userName) return;
    // A header can't carry a Chinese name; without one the member asks like a guest.
    if (/^[\x20-\x7e]+$/.test(userName)) client.setHeader('UserName', userName);
    else client.deleteHeader('UserName');
  },
  forget: () => void client.deleteHeader('UserName'),
});
