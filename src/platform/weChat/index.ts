import { NativeModules } from 'react-native';
import { standInOrigin } from '../backend/standInOrigin';
import { standInWeChat } from '../nativeModules/fallbacks/standInPayments';
import { rejectMissingSdk } from '../nativeModules/rejectMissingSdk';
import type { WeChat } from './types';

const withoutSdk: WeChat = {
  registerApp: async () => false,
  isInstalled: async () => false,
  pay: rejectMissingSdk,
  launchMiniProgram: rejectMissingSdk,
};

export const weChat: WeChat = NativeModules['WeChatModule'] ?? (standInOrigin ? standInWeChat : withoutSdk);
