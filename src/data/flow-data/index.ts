/** What flows through a zone: the reports of a device while it waters, and the measurement made of them. */
export { eventsToFlowData, isEnoughRunTime, meetsMinFlow, stationMinimumFlow } from './measurement';
export { endFlow, flowDurationSec, showFlow, startStream, stopStreams } from './stream';
