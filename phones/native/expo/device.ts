import { isAndroid, pocket } from '../given';
import { expoModule } from './modules-core';

/* expo-device 58.0, DeviceModule.kt and .swift. */

export const device = expoModule('ExpoDevice', {
  isDevice: true,
  brand: isAndroid ? 'any' : 'Apple',
  manufacturer: isAndroid ? 'any' : 'Apple',
  modelId: isAndroid ? null : 'iPhone18,1',
  modelName: 'Phone',
  designName: null,
  productName: null,
  deviceName: 'Phone',
  deviceYearClass: 2026,
  deviceType: 1,
  totalMemory: 8e9,
  supportedCpuArchitectures: ['arm64'],
  osName: isAndroid ? 'Android' : 'iOS',
  osVersion: isAndroid ? '17' : '26.1',
  osBuildId: '1',
  osInternalBuildId: '1',
  osBuildFingerprint: null,
  platformApiLevel: isAndroid ? pocket.api : null,
});
