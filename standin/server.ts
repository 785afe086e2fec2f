import { existsSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import serveFiles from '@fastify/static';
import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';
import { baseUrls, hosts } from '@/config/settings';
import { toStandInUrl } from '@/platform/backend/hostPaths';
import { createControl } from './control';
import { readBody } from './requestBody';
import { Content, type HostKind, jsonType, type Route, type RouteRequest } from './routing';
import { Shop } from './shop';

/**
 * All the retailer's servers in one process. A host's address https://name/path is /_host/name/path here.
 * With `webDir` it serves the built browser app too.
 */
export const createServer = async ({ webDir }: { webDir?: string } = {}): Promise<FastifyInstance> => {
  let shop = new Shop();
  const control = createControl({
    reset: () => (shop = new Shop()),
    current: () => shop,
  });

  const app = fastify({
    bodyLimit: 20_000_000,
    forceCloseConnections: true,
    // Paths are case-insensitive on the real servers, and the app spells some in two ways.
    routerOptions: { caseSensitive: false, ignoreTrailingSlash: true },
    rewriteUrl: ({ url = '/' }) => routeAddress(url),
  });

  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, (request: FastifyRequest, body: Buffer) =>
    readBody(request.headers['content-type'], body).catch(() => {
      throw Object.assign(new Error('The body is not what its content type says'), { statusCode: 400 });
    }),
  );

  app.addHook('preHandler', async (request, reply) => {
    if (request.originalUrl.startsWith('/_host/')) return control.intercept(request, reply);
  });
  app.addHook('onSend', control.interceptResponse);

  app.register(control.routes);
  for (const { host, method, path, handler } of await findRoutes()) {
    app.route({
      method,
      url: `/_host/${host}${path}`,
      async handler({ body, query, params, headers }, reply) {
        const request = { body: body ?? {}, query, params, headers, shop, member: shop.memberOf(headers) };
        const result = await handler(request as RouteRequest);
        const content =
          result instanceof Content ? result : new Content(jsonType, JSON.stringify(result ?? null));
        return reply
          .code(content.httpStatus)
          .type(content.type)
          .header('cache-control', content.maxAgeSeconds ? `max-age=${content.maxAgeSeconds}` : 'no-store')
          .send(content.data);
      },
    });
  }

  app.register(serveFiles, { root: at('./public/video'), prefix: '/_host/image/video/', maxAge: '1d' });
  // What every web page of the shop loads.
  app.register(serveFiles, {
    decorateReply: false,
    root: at('./web'),
    prefix: '/_page/',
    allowedPath: path => /\.(js|css)$/.test(path),
  });
  if (webDir && existsSync(webDir)) {
    app.register(serveFiles, {
      decorateReply: false,
      root: webDir,
      preCompressed: true,
      cacheControl: false,
      // Built files carry a digest in their names; index.html does not.
      setHeaders: (reply, path) =>
        reply.setHeader(
          'cache-control',
          /\/assets\//.test(path) ? 'max-age=31536000, immutable' : 'no-cache',
        ),
    });
  }
  app.setNotFoundHandler((request, reply) => {
    const wantsPage = request.method === 'GET' && /text\/html/.test(request.headers.accept ?? '');
    if (webDir && wantsPage && !request.originalUrl.startsWith('/_'))
      return reply.sendFile('index.html', webDir);
    return reply.code(404).send({ error: `Not found: ${request.method} ${request.originalUrl}` });
  });
  return app;
};

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** A host has other names in other modes; its routes are registered under its kind. */
const routeAddress = (url: string) => {
  const own = ownAddresses.find(({ path }) => url.startsWith(path));
  if (own) return own.route + url.slice(own.path.length);
  return url.replace(/^\/_host\/([^/?]+)\/?/i, (whole, name: string) => {
    const kind = kindOfHost.get(name.toLowerCase());
    return kind ? `/_host/${kind}/` : whole;
  });
};

/** These may have hosts or folders that no other setting names. The VIP levels may be one file among others. */
const ownAddresses = [
  { url: `${baseUrls.hkVipLevels}/hkVipLevelInfo.json`, route: '/_host/appWeb/hkVipLevelInfo.json' },
  { url: `${baseUrls.hkSite}/`, route: '/_host/hkWeb/' },
  { url: baseUrls.wineCovers, route: '/_host/image/' },
].map(({ url, route }) => ({ path: toStandInUrl('', url), route }));

const kindOfHost = new Map(
  Object.entries(hosts).flatMap(([kind, names]) =>
    Object.values(names).map((name): [string, HostKind] => [name, kind as HostKind]),
  ),
);

/** Every file under a folder named `routes` exports the routes of one feature by default. */
const findRoutes = async (): Promise<Route[]> => {
  const files = (await readdir(at('.'), { recursive: true }))
    .filter(path => /[\\/]routes[\\/][^.]+\.ts$/.test(path))
    .sort();
  const found = await Promise.all(
    files.map(path => import(at(`./${path}`)) as Promise<{ default: Route[] }>),
  );
  return found.flatMap(({ default: routes }) => routes);
};
