import { awaitAnswer, phoneSetting } from '../phone/phone';
import type { WeChat } from './types';

export const weChat: WeChat = {
  registerApp: async () => phoneSetting('weChat') !== 'refused',
  isInstalled: async () => phoneSetting('weChat') !== 'missing',
  pay: ({ prepayId }) => awaitAnswer('weChatPay', prepayId),
  launchMiniProgram: ({ userName, path }) => awaitAnswer('weChatMiniProgram', `${userName} ${path}`),
};
