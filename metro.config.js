const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// A module runs when something of it is used for the first time, so a start loads only what its screen shows.
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

/** What only developers use. It stays out of builds for people. */
const forDevelopers = ['./src/navigators/address.ts', './src/navigators/routes/development.tsx'].map(file =>
  require.resolve(file),
);

if ((process.env.EXPO_PUBLIC_ENV ?? 'dev') !== 'dev') {
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = context.resolveRequest(context, name, platform);
    return forDevelopers.includes(found.filePath) ? { type: 'empty' } : found;
  };
}

module.exports = config;
