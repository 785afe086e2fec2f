import { ask, fact } from '../phone/phone';
import type { WeChat } from './types';

export const weChat: WeChat = {
  registerApp: async () => fact('weChat') !== 'refused',
  isInstalled: async () => fact('weChat') !== 'missing',
  pay: ({ prepayId }) => ask('weChatPay', prepayId),
  launchMiniProgram: ({ userName, path }) => ask('weChatMiniProgram', `${userName} ${path}`),
};
