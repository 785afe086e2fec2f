import { hostName } from '@/config/hosts';
import type { hosts } from '@/config/settings';
import { toStandInUrl } from '@/platform/backend/hostPaths';
import { html, type Markup } from './html';

/** What a page asks of the app that shows it. */
export interface Command {
  command: string;
  payload?: object;
}

export interface Page {
  title: string;
  body: Markup;
  /** Told to the app once the page shows. */
  tells?: Command[];
  /** Messages of the app after which the page may be out of date. */
  follows?: string[];
}

/** The frame that all web pages of the shop share. */
export const layout = (host: keyof typeof hosts, { title, body, tells, follows = [] }: Page): string => {
  const page = html`<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title}</title>
<script src="/_page/pageScript.js"></script>
<script src="/_page/shopScript.js" defer></script>
<link rel="stylesheet" href="/_page/page.css">
</head>
<body data-follows="${follows.join(' ')}" data-tells="${JSON.stringify(tells ?? [])}">
${body}
</body>
</html>
`;
  return playedLinks(hostName(host), page.text);
};

/** Pages name the retailer's addresses, or paths of their own host; the browser finds both at this server. */
const playedLinks = (host: string, page: string) =>
  page.replace(/(\s(?:href|src|action|poster)=")([^"]*)/g, (_, start: string, url: string) =>
    /^\/(?![/_])/.test(url) ? `${start}/_host/${host}${url}` : start + toStandInUrl('', url),
  );
