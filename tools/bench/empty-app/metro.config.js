/**
 * Bundles this folder with Expo's defaults, but with the main app's transformer, and watches the
 * folder three levels up, so that modules there can be found.
 */
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { transformer } = require('../../../metro.config.js');

const watchFolders = [path.join(__dirname, '../../..')];
module.exports = { ...getDefaultConfig(__dirname), transformer, watchFolders };
