import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

// `x.web.ts` beside `x.ts` is the browser implementation.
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

/** Stubs out library code that the app doesn't use, to keep it out of the first bundle. */
const lighterLibraries: Plugin = {
  name: 'lighter-libraries',
  enforce: 'pre',
  resolveId(source, importer) {
    // Animated.FlatList and Animated.SectionList are larger than the app's own start-up code.
    if (/\/Animated(Flat|Section)List$/.test(source)) return '\0no-list';
    // Pages render their own top bars.
    if (source.endsWith('/Header/HeaderContainer.js')) return '\0no-header';
    // Routes have no URLs: src/navigation handles links itself.
    if (/\/(useLinking|getStateFromPath|getPathFromState)\.js$/.test(source)) return '\0no-linking';
    if (source === 'color' && importer?.includes('@react-navigation'))
      return at('./src/components/screen/opacityColor.ts');
    return undefined;
  },
  load(id) {
    if (id === '\0no-linking')
      return `
        export const useLinking = () => ({ getInitialState: () => ({ then: resolve => resolve() }) });
        export const getStateFromPath = () => undefined;
        export const getPathFromState = () => undefined;`;
    if (id === '\0no-list') return 'export default undefined;';
    if (id === '\0no-header') return 'export const HeaderContainer = () => null;';
    return undefined;
  },
};

/**
 * Imports each part of react-native-web from its own file. Through the index, every part that any page uses
 * would end up in the first load.
 */
const directToolkitImports: Plugin = {
  name: 'direct-toolkit-imports',
  apply: 'build',
  transform(code) {
    const direct = code.replace(
      /import\s*\{([^}]*)\}\s*from\s*["']react-native(?:-web)?["'];?/g,
      (_, names: string) =>
        [...names.matchAll(/(\w+)(?:\s+as\s+(\w+))?/g)]
          .map(
            ([, name, alias]) =>
              `import ${alias ?? name} from 'react-native-web/dist/exports/${name!.replace('unstable_', '')}';`,
          )
          .join(''),
    );
    return direct === code ? undefined : { code: direct, map: null };
  },
};

/** Lets the React plugin replace our screens too: it looks for functions and direct subclasses of `Component`. */
const hotScreens: Plugin = {
  name: 'hot-screens',
  enforce: 'pre',
  transform: (code, id) =>
    /\.tsx$/.test(id) && /^(export default )?class \w+ extends/m.test(code)
      ? { code: `${code}\n// extends Component`, map: null }
      : undefined,
};

export default defineConfig(({ mode }) => ({
  plugins: [
    lighterLibraries,
    directToolkitImports,
    // The navigator can't be replaced while it runs: a change under src/app reloads the page.
    mode === 'development' && [hotScreens, react({ refreshExclude: /\/(node_modules|src\/app)\// })],
  ],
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
    outDir: mode === 'sweep' ? 'dist/sweep' : 'dist/web',
    target: 'es2022',
    modulePreload: { polyfill: false },
    // Pictures inside the scripts would delay the first text.
    assetsInlineLimit: 512,
    reportCompressedSize: false,
    chunkSizeWarningLimit: mode === 'sweep' ? Infinity : 2000,
    rolldownOptions: {
      output: {
        // The long sweep launches the app thousands of times, and one file loads faster than a hundred.
        codeSplitting: mode !== 'sweep' && {
          // The initial chunks download in parallel, and the library chunks stay cached when only the app changes.
          groups: [
            { name: 'react', test: /node_modules\/(react|react-dom|scheduler)\//, priority: 3 },
            { name: 'libraries', tags: ['$initial'], test: /node_modules/, priority: 2 },
            { name: 'start', tags: ['$initial'], priority: 1 },
          ],
        },
      },
      // Libraries carry "use client" directives, which don't matter here.
      onLog: (level, log, print) => log.code === 'MODULE_LEVEL_DIRECTIVE' || print(level, log),
    },
  },
  test: {
    include: ['{src,standin,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: ['scripts/lib/standInOnly.ts'],
    // Some tests take a second alone, and many times that on a busy machine.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/, /@shopify/] } },
  },
}));
