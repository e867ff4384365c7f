/** Finding and choosing a device. */
export const deviceList = {};
