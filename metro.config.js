const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.cacheStores = ({ FileStore }) => [new FileStore({ root: path.join(__dirname, '.cache/metro') })];
// Transformed files contain this value, and Metro's cache doesn't notice by itself when it changes.
config.cacheVersion = `backend:${process.env.EXPO_PUBLIC_BACKEND ?? ''}`;

config.resolver.resolveRequest = (context, name, platform) =>
  name === 'color' && context.originModulePath.includes('@react-navigation')
    ? { type: 'sourceFile', filePath: path.join(__dirname, 'src/components/screen/opacityColor.ts') }
    : context.resolveRequest(context, name, platform);

// The tests in e2e/phones tell modules apart by their paths.
if (process.env.PATHS_AS_MODULE_IDS)
  config.serializer.createModuleIdFactory = () => file => path.relative(__dirname, file);

module.exports = config;
