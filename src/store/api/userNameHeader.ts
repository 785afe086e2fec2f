import type { ApisauceInstance } from 'apisauce';

/** The wine services identify the user by a header. It stays until the next user name or a logout. */
export const userNameHeader = (client: ApisauceInstance) => ({
  remember(userName?: string) {
    if (!userName) return;
    // A header can't carry a Chinese name; such a member is treated as a guest.
    if (/^[\x20-\x7e]+$/.test(userName)) client.setHeader('UserName', userName);
    else client.deleteHeader('UserName');
  },
  forget: () => void client.deleteHeader('UserName'),
});
