import { pathOnHost } from '@/navigation/pathOnHost';

export const isHKPage = (url: string): boolean => pathOnHost(url, 'hkWeb') !== undefined;

/** Pages of the Hong Kong shop read the user name from their URL. */
export const withHKUserName = (url: string, userName?: string): string => {
  if (!isHKPage(url)) return url;
  const bare = url.replace(/([?&])userName=[^&#]*&?/g, '$1').replace(/[?&](?=#|$)/, '');
  if (!userName) return bare;
  const pair = `${bare.includes('?') ? '&' : '?'}userName=${encodeURIComponent(userName)}`;
  return bare.replace(/(?=#)|$/, pair);
};
