import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

// A file `x.web.ts` beside `x.ts` is the browser's form of a phone ability.
const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.jsx',
  '.web.js',
  '.tsx',
  '.ts',
  '.jsx',
  '.js',
  '.mjs',
  '.json',
];

// The list library asks for the whole toolkit; these are the parts that it uses.
const listToolkit: Plugin = {
  name: 'list-toolkit',
  enforce: 'pre',
  resolveId: (source, importer) =>
    /^react-native(-web)?$/.test(source) && importer?.includes('@shopify/flash-list')
      ? '\0toolkit'
      : undefined,
  load: id =>
    id === '\0toolkit'
      ? "export { Animated, I18nManager, PixelRatio, Platform, RefreshControl, ScrollView, Text, View } from 'react-native-web';"
      : undefined,
};

export default defineConfig(({ mode }) => ({
  plugins: [listToolkit],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^@\//, replacement: `${at('./src')}/` },
      { find: /^@standin\//, replacement: `${at('./standin')}/` },
    ],
    extensions,
  },
  optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
  define: {
    __DEV__: JSON.stringify(mode === 'development'),
    global: 'globalThis',
    'process.env.EXPO_OS': JSON.stringify('web'),
    'process.env.NODE_ENV': JSON.stringify(mode === 'development' ? 'development' : 'production'),
  },
  build: {
    outDir: 'dist/web',
    target: 'es2022',
    // Pictures inside the scripts would delay the first text.
    assetsInlineLimit: 512,
    reportCompressedSize: false,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      // Libraries mark their files for a server's use; that says nothing here.
      onLog: (level, log, print) => log.code === 'MODULE_LEVEL_DIRECTIVE' || print(level, log),
    },
  },
  server: {
    port: 5173,
    proxy: Object.fromEntries(['/_host', '/_page', '/_control'].map(path => [path, 'http://127.0.0.1:8080'])),
  },
  test: {
    include: ['{src,standin,scripts}/**/*.test.{ts,tsx}'],
    server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/, /@shopify/] } },
  },
}));
