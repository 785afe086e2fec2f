import { NativeModules } from 'react-native';
import type { WeChat } from './types';

const missing = () => Promise.reject('找不到原生模块');

/** The host's module; a host without it is a phone without WeChat. */
export const weChat: WeChat = NativeModules['WeChatModule'] ?? {
  registerApp: async () => false,
  isInstalled: async () => false,
  pay: missing,
  launchMiniProgram: missing,
};
