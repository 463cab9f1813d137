const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../metro.config');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];
// Reads the app's drawings and fonts like the app does.
config.resolver.assetExts = app.resolver.assetExts;
config.resolver.sourceExts = app.resolver.sourceExts;
config.transformer.babelTransformerPath = app.transformer.babelTransformerPath;
// Divides the code like the app does.
config.transformer.asyncRequireModulePath = app.transformer.asyncRequireModulePath;
config.serializer.createModuleIdFactory = app.serializer.createModuleIdFactory;

module.exports = config;
