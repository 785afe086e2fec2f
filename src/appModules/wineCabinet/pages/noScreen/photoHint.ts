import { storage } from '@/platform/storage';

const KEY = 'takingPhotoForDiscernIsPrompt';

/** Whether the sample photo shows before the camera. It does unless the user has turned it off. */
export const photoHint = {
  isWanted: async () => (await storage.getItem(KEY).catch(() => null)) !== 'false',
  setWanted: (isWanted: boolean) => void storage.setItem(KEY, String(isWanted)).catch(console.warn),
};
