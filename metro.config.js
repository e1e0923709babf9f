const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build settings are written into the bundle, so a bundle cached under other settings is stale.
const buildSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('NORVANTA_'))
  .sort();
config.cacheVersion = createHash('sha256').update(JSON.stringify(buildSettings)).digest('hex');

// A module runs when something of it is first used: a start does without three in ten.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The barcode reader and the fonts of browsers.
config.resolver.assetExts.push('wasm', 'woff2');

module.exports = config;
