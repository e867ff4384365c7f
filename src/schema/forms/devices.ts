/** What people look for among their devices. */
export interface DevicesForms {}
