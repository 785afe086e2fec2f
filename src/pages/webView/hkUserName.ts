import { pathOnHost } from '@/navigation/pathOnHost';

export const isHKPage = (url: string): boolean => pathOnHost(url, 'hkWeb') !== undefined;

/** Pages of the Hong Kong shop read the user name from their URL. */
export const withHKUserName = (url: string, userName?: string): string => {
  if (!isHKPage(url)) return url;
  const [, page = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(url) ?? [];
  const pairs = query.split('&').filter(pair => pair && !pair.startsWith('userName='));
  if (userName) pairs.push(`userName=${encodeURIComponent(userName)}`);
  return [page, pairs.join('&')].filter(Boolean).join('?') + fragment;
};
