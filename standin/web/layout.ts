import { hostName } from '@/config/hosts';
import type { hosts } from '@/config/settings';
import { toStandInUrl } from '@/platform/backend/hostPaths';
import { html, type Markup } from './html';

/** A bridge command from a page to the app. */
export interface Command {
  command: string;
  payload?: object;
}

export interface Page {
  title: string;
  body: Markup;
  /** Sent to the app once the page has loaded. */
  commands?: Command[];
  /** Message types from the app that refresh the page. */
  follows?: string[];
}

/** The layout that all web pages of the shop share. */
export const layout = (host: keyof typeof hosts, { title, body, commands, follows = [] }: Page): string => {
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
<body data-follows="${follows.join(' ')}" data-commands="${JSON.stringify(commands ?? [])}">
${body}
</body>
</html>
`;
  return playedLinks(hostName(host), page.text);
};

/** Rewrites the retailer's URLs and root-relative paths to this server's. */
const playedLinks = (host: string, page: string) =>
  page.replace(/(\s(?:href|src|action|poster)=")([^"]*)/g, (_, start: string, url: string) =>
    /^\/(?![/_])/.test(url) ? `${start}/_host/${host}${url}` : start + toStandInUrl('', url),
  );
