/** What happened on each day of a device: its runs, the weather and the soil of its zones. */
export { earliestDeviceAssetDate, filesOf, getDeviceAsset, getDeviceAssets, todaysDeviceAsset } from './read';
