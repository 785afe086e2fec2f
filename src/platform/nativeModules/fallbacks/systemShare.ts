import { Share } from 'react-native';
import { osIsIos } from '../../os';

export interface SharedContent {
  title?: string;
  content?: string;
  url?: string;
}

/** Resolves to false when the user closes the sheet; only iOS can tell. */
export const openShareSheet = async ({ title, content, url }: SharedContent): Promise<boolean> => {
  // Android shares text only: a link goes into the message, and an inline picture can't go at all.
  const link = !osIsIos && url && /^https?:/i.test(url) ? url : undefined;
  const message = [title, content, link].filter(Boolean).join('\n');
  if (!message && !(osIsIos && url)) throw new Error('Nothing to share');
  const { action } = await Share.share({ title, message, url: url || undefined });
  return action === Share.sharedAction;
};
