import { fetchDeroviveConfigs, fetchDeroviveLocations, fetchFlumeLocations } from './partners';
import { fetchDevice, fetchDeviceHubs } from './hubs';
import { fetchDeviceAuthorizations, fetchDeviceAuthorizationsForDeviceIds } from './authorizations';
import { fetchDeviceImage, fetchZoneImages } from './images';
import { fetchDeviceUsers, fetchUser } from './users';
import {
  fetchMesh,
  fetchMeshes,
  fetchMeshesForMeshIds,
  fetchNetworkTopologies,
  fetchNetworkTopology,
} from './groups';
import { checkForUpdate } from './test-builds';
import { fetchAllDevices } from './all-devices';
import { fetchDeviceAssets } from './device-assets';
import { fetchDevices } from './devices';
import { fetchEventLogs } from './event-logs';
import { fetchForYou } from './for-you';
import { fetchHelpContent } from './help-content';
import { fetchLandscapeDescriptions } from './landscape-descriptions';
import { fetchPrograms } from './programs';
import { fetchSystemStatus } from './system-status';
import { fetchWateringEvents } from './watering-events';
import { searchDevices } from './graph';

/** How each kind of record is fetched: what it needs to know, and a signal after which nothing may be written. */
const all = {
  device: fetchDevice,
  devices: fetchDevices,
  'all-devices': fetchAllDevices,
  'device-hubs': fetchDeviceHubs,
  'graph.search-devices': searchDevices,
  'device-users': fetchDeviceUsers,
  'device-image': fetchDeviceImage,
  'zone-images': fetchZoneImages,
  device_authorizations: fetchDeviceAuthorizations,
  'device-authorizations-for-device-ids': fetchDeviceAuthorizationsForDeviceIds,
  device_assets: fetchDeviceAssets,
  sprinkler_timer_programs: fetchPrograms,
  watering_events: fetchWateringEvents,
  landscape_descriptions: fetchLandscapeDescriptions,
  event_logs: fetchEventLogs,
  mesh: fetchMesh,
  meshes: fetchMeshes,
  'meshes-for-mesh-ids': fetchMeshesForMeshIds,
  network_topology: fetchNetworkTopology,
  network_topologies: fetchNetworkTopologies,
  user: fetchUser,
  flume_locations: fetchFlumeLocations,
  derovive_locations: fetchDeroviveLocations,
  derovive_configs: fetchDeroviveConfigs,
  'system-status': fetchSystemStatus,
  'help-content': fetchHelpContent,
  for_you: fetchForYou,
  'app-update': checkForUpdate,
};

type Methods = typeof all;
export type FetchType = keyof Methods;
export type Params = { readonly [Type in FetchType]: Parameters<Methods[Type]>[0] };
export type Results = { readonly [Type in FetchType]: Awaited<ReturnType<Methods[Type]>> };

export const methods: {
  readonly [Type in FetchType]: (params: Params[Type], signal: AbortSignal) => Promise<Results[Type]>;
} = all;
