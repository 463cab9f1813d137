const { writeFileSync } = require('node:fs');
const { relative } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
for (const ending of ['woff2', 'webp']) if (!config.resolver.assetExts.includes(ending)) config.resolver.assetExts.push(ending);
config.resolver.assetExts = config.resolver.assetExts.filter((ending) => ending !== 'svg');
config.resolver.sourceExts.push('svg');
config.transformer.babelTransformerPath = require.resolve('./svgTransformer');
// Test files and their platform modules belong to Node.
config.resolver.blockList = [config.resolver.blockList, /\.test\.ts$/, /\.node\.ts$/].flat().filter(Boolean);

// The build settings are written into the code, so code built with others is of no use.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { skipSDKVersionRequirement: true }).exp.extra);

// Animated brings every kind of list, which the app never animates: in the browser that is code for nothing.
const isAnimatedList = (name, platform) => platform === 'web' && /\/Animated(Flat|Section)List$/.test(name);

// The toolkit names Immer in two ways, which would bring it twice.
config.resolver.resolveRequest = (context, name, platform) =>
  isAnimatedList(name, platform)
    ? { type: 'empty' }
    : context.resolveRequest(name === 'immer' ? { ...context, isESMImport: true } : context, name, platform);

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/bringModule.ts');

// Whoever divides the program by areas (scripts/areas.mjs) has to know what each module was written as.
const { createModuleIdFactory } = config.serializer;
config.serializer.createModuleIdFactory = () => {
  const getId = createModuleIdFactory();
  const sources = {};
  const { MODULE_LIST } = process.env;
  if (MODULE_LIST) process.once('exit', () => writeFileSync(MODULE_LIST, JSON.stringify(sources)));
  return (file) => {
    const id = getId(file);
    sources[id] = relative(__dirname, file);
    return id;
  };
};

// Who opens the bundler's own address in a browser is led to the local service's desk all the same.
config.server.enhanceMiddleware = (bundler) => (request, response, next) => {
  if (request.url !== '/desk') return bundler(request, response, next);
  response.writeHead(302, { Location: `${process.env.EXPO_PACKAGER_PROXY_URL}/desk` }).end();
};

module.exports = config;
