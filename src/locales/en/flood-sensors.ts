/** Whether all is dry. */
export const floodSensors = {};
