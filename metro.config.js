const { join } = require('node:path');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The web bundle embeds app.config.ts with all settings, whose changes the cache would miss.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp);

// The default cache folder is shared by all users of a machine, but only the first can write to it.
const [{ constructor: FileStore }] = config.cacheStores;
config.cacheStores = [new FileStore({ root: join(__dirname, '.tivra', 'bundler') })];

// For text recognition in the browser.
config.resolver.assetExts.push('gz', 'wasm');

// Runs each module on first use: a start loads only the shell, and a screen when it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Replaces the style library's slow version; `composeStyles.ts` explains why.
const composeStyles = join(__dirname, 'libs/tivra-uikit-lib/src/theme/composeStyles.ts');
config.resolver.resolveRequest = (context, name, platform) =>
  name === './composeRestyleFunctions'
    ? { type: 'sourceFile', filePath: composeStyles }
    : context.resolveRequest(context, name, platform);

module.exports = config;
