const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../metro.config');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];
// The app's drawings and fonts are read as the app reads them.
config.resolver.assetExts = app.resolver.assetExts;
config.resolver.sourceExts = app.resolver.sourceExts;
config.transformer.babelTransformerPath = app.transformer.babelTransformerPath;
// It is divided as the app is.
config.transformer.asyncRequireModulePath = app.transformer.asyncRequireModulePath;
config.serializer.createModuleIdFactory = app.serializer.createModuleIdFactory;

module.exports = config;
