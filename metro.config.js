const { writeFileSync } = require('node:fs');
const { relative, sep } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

// React Native's own `fetch`. On Android, Expo's takes an answer that breaks off for a complete one.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
for (const ending of ['woff2', 'webp']) if (!config.resolver.assetExts.includes(ending)) config.resolver.assetExts.push(ending);
config.resolver.assetExts = config.resolver.assetExts.filter((ending) => ending !== 'svg');
config.resolver.sourceExts.push('svg');
config.transformer.babelTransformerPath = require.resolve('./svgTransformer');
// Tests and their platform modules only run in Node.
config.resolver.blockList = [config.resolver.blockList, /\.test\.ts$/, /\.node\.ts$/].flat().filter(Boolean);

// The build settings are part of the compiled code, so a cache with other settings can't be used.
const { extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
config.cacheVersion = JSON.stringify([extra, process.env.EXPO_PUBLIC_USE_RN_FETCH]);

// React Native's Animated imports all kinds of lists. The app doesn't animate them, so browsers needn't load their code.
const isAnimatedList = (name, platform) => platform === 'web' && /\/Animated(Flat|Section)List$/.test(name);

// Redux Toolkit imports Immer in two ways, which would include it twice.
config.resolver.resolveRequest = (context, name, platform) =>
  isAnimatedList(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(name === 'immer' ? { ...context, isESMImport: true } : context, name, platform);

// Runs each module when it is first used, instead of all at the start.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/bringModule.ts');

// `scripts/areas.mjs` needs the source file of each module.
const { createModuleIdFactory } = config.serializer;
config.serializer.createModuleIdFactory = () => {
  const getId = createModuleIdFactory();
  const sources = {};
  const { MODULE_LIST } = process.env;
  if (MODULE_LIST) process.once('exit', () => writeFileSync(MODULE_LIST, JSON.stringify(sources)));
  return (file) => {
    const id = getId(file);
    sources[id] = relative(__dirname, file).replaceAll(sep, '/');
    return id;
  };
};

// The bundler's own address leads to the local service's desk too.
config.server.enhanceMiddleware = (bundler) => (request, response, next) => {
  if (request.url !== '/desk') return bundler(request, response, next);
  response.writeHead(302, { Location: `${process.env.EXPO_PACKAGER_PROXY_URL}/desk` }).end();
};

module.exports = config;
