const { join } = require('node:path');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A browser's bundle holds app.config.ts with all settings, which the cache would not see change.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp);

// The usual place is the same for all users of a machine, and belongs to whoever has built first.
const [{ constructor: FileStore }] = config.cacheStores;
config.cacheStores = [new FileStore({ root: join(__dirname, '.tivra', 'bundler') })];

// What reads the text on a photo in the browser.
config.resolver.assetExts.push('gz', 'wasm');

// A module runs when it is first used: start-up reads the shell, a screen comes when it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The style toolkit's own is slow; ours says why.
const composeStyles = join(__dirname, 'libs/tivra-uikit-lib/src/theme/composeStyles.ts');
config.resolver.resolveRequest = (context, name, platform) =>
  name === './composeRestyleFunctions'
    ? { type: 'sourceFile', filePath: composeStyles }
    : context.resolveRequest(context, name, platform);

module.exports = config;
