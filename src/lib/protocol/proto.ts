/*
 * The protobuf messages that devices understand. ASSUMED, until the firmware confirms them: all numbers, and the
 * names of what only some devices know. On the way each type's full name begins with "NebixPbApi_".
 */

export type ScalarType = 'bool' | 'bytes' | 'float' | 'int32' | 'string' | 'uint32';

/** A field's number and its type: a plain one, or the name of an enum or of another message. */
export type ProtoField = readonly [number: number, type: string, repeated?: 'repeated'];

/** None begins at 0, so that a value that was not sent is not taken for the first one. */
export const protoEnums = {
  Mode: { autoMode: 1, offMode: 2, manualMode: 3 },
  /** The slots of programs; what runs outside of them was started by hand. */
  ProgramId: { a: 1, b: 2, c: 3, d: 4, e: 5, f: 6, g: 7, manual: 8 },
  Interface: {
    wifiInterface: 1,
    ethernetInterface: 2,
    cellularInterface: 3,
    bleInterface: 4,
    localInterface: 5,
  },
  WateringState: { wateringInProgress: 1, pumpDelay: 2 },
  SecurityType: { open: 1, wep: 2, wpa1: 3, wpa2: 4, wpaMixed: 5, wpa3: 6, unknown: 7 },
  NetworkInterfaceState: {
    networkInterfaceState_connected: 1,
    networkInterfaceState_connecting: 2,
    networkInterfaceState_disconnected: 3,
    networkInterfaceState_waitingForInit: 4,
  },
  NetworkInterfaceStatus: {
    networkInterfaceStatus_ok: 1,
    networkInterfaceStatus_error_unableToJoinAp: 2,
    networkInterfaceStatus_error_cableUnplugged: 3,
    networkInterfaceStatus_error_noSimDetected: 4,
    networkInterfaceStatus_error_unknown: 5,
  },
  ServerInterfaceState: {
    serverInterfaceState_connected: 1,
    serverInterfaceState_connecting: 2,
    serverInterfaceState_retryDelay: 3,
    serverInterfaceState_disconnected: 4,
  },
  ServerInterfaceStatus: {
    serverInterfaceStatus_ok: 1,
    serverInterfaceStatus_unknown: 2,
    serverInterfaceStatus_error_unableToResolveHostAddress: 3,
    serverInterfaceStatus_error_unableToConnect: 4,
  },
} as const satisfies Readonly<Record<string, Readonly<Record<string, number>>>>;

/**
 * By type, the fields with their numbers. Stations are counted from 0 and run for seconds. In a bit mask the lowest
 * bit is the first item: slot "a", station 0, Sunday.
 */
export const protoMessages = {
  /** The root: whatever is sent is one of these, with one field for what it says. */
  Message: {
    /** The device's MAC address. */
    id: [1, 'bytes'],

    /* What the app asks for. */
    getId: [2, 'Empty'],
    getDeviceInfo: [3, 'Empty'],
    getDeviceStatusInfo: [4, 'Empty'],
    getDeviceHealth: [5, 'Empty'],
    getBatteryStatus: [6, 'Empty'],
    getNetworkStatus: [7, 'GetNetworkStatus'],
    getCellularStatus: [8, 'Empty'],
    getCellularSettings: [9, 'Empty'],
    getStationCfg: [10, 'Empty'],
    getPumpCfg: [11, 'Empty'],
    getSmartAccessories: [12, 'Empty'],
    getInstantaneousFlow: [13, 'Empty'],
    getFlowSensorData: [14, 'GetFlowSensorData'],
    getActivePrograms: [15, 'Empty'],
    getApList: [16, 'GetApList'],

    /* What either side says: the app to change it, the device to tell of it. */
    timerMode: [20, 'TimerMode'],
    skipCurrentStation: [22, 'Empty'],
    manualPresetRunTime: [23, 'ManualPresetRunTime'],
    setRainDelay: [24, 'SetRainDelay'],
    setProgramSchedule: [25, 'SetProgramSchedule'],
    setActivePrograms: [26, 'SetActivePrograms'],
    setDateTime: [27, 'SetDateTime'],
    setEpochTime: [28, 'SetEpochTime'],
    setSettings: [29, 'SetSettings'],
    setPumpCfg: [30, 'SetPumpCfg'],
    setStationCfg: [31, 'SetStationCfg'],
    flowSensorParams: [32, 'FlowSensorParams'],
    setSmartAccessories: [33, 'SetSmartAccessories'],
    setCellularSleepSettings: [34, 'CellularSettings'],
    connectCellular: [35, 'CellularSettings'],
    networkConnect: [36, 'NetworkConnect'],
    setServerHostName: [37, 'SetServerHostName'],
    setNetworkEncKey: [38, 'SetNetworkEncKey'],
    setMeshDeviceId: [39, 'MeshDeviceId'],
    meshAssignDeviceId: [40, 'MeshDeviceId'],
    meshAssignBridgeDeviceId: [41, 'MeshAssignBridgeDeviceId'],
    syncRequest: [42, 'Empty'],
    resetDevice: [43, 'Empty'],
    resetDeviceConnection: [44, 'Empty'],
    enableDebugOutput: [45, 'EnableDebugOutput'],

    /* What devices tell. */
    deviceInfo: [60, 'DeviceInfo'],
    deviceStatusInfo: [61, 'DeviceStatusInfo'],
    batteryStatus: [62, 'BatteryStatus'],
    networkStatus: [63, 'NetworkServerStatus'],
    cellularSettings: [64, 'CellularSettings'],
    activePrograms: [65, 'ActivePrograms'],
    nextStartTime: [66, 'NextStartTime'],
    apList: [67, 'ApList'],
    wateringStatus: [68, 'WateringStatus'],
    wateringComplete: [69, 'Empty'],
    flowSensorData: [70, 'FlowSensorData'],
    faultStatus: [71, 'FaultStatus'],
    programSchedule: [72, 'ProgramSchedule'],
  },
  Empty: {},

  GetNetworkStatus: { networkInterface: [1, 'Interface'] },
  GetFlowSensorData: {
    enableFlowSensorData: [1, 'bool'],
    sendDataDurationSec: [2, 'uint32'],
    sendDataIntervalMilliSec: [3, 'uint32'],
  },
  GetApList: { macAddress: [1, 'bytes'], password: [2, 'bytes'], sshPassword: [3, 'bytes'] },

  TimerMode: { mode: [1, 'Mode'], manualModeParams: [2, 'ManualModeParams'] },
  ManualModeParams: { stationInfo: [1, 'StationInfo', 'repeated'], activeProgramFlags: [2, 'uint32'] },
  StationInfo: { stationId: [1, 'uint32'], runTimeSec: [2, 'uint32'] },
  ManualPresetRunTime: { presetRunTimeSec: [1, 'uint32'] },
  SetRainDelay: {
    rainDelayTimeMins: [1, 'uint32'],
    delayType: [2, 'uint32'],
    delayEndTimeSecEpochUtc: [3, 'uint32'],
  },
  SetProgramSchedule: {
    programId: [1, 'ProgramId'],
    programName: [2, 'string'],
    basicProgramMode: [3, 'bool'],
    budgetPercent: [4, 'uint32'],
    startDateSecEpochUtc: [5, 'uint32'],
    stopDateSecEpochUtc: [6, 'uint32'],
    lastChangeDateSecEpochUtc: [7, 'uint32'],
    startTimesMinsFromMidnight: [8, 'uint32', 'repeated'],
    stationInfo: [9, 'StationInfo', 'repeated'],
    lastChangeId: [10, 'Interface'],
    intervalHours: [11, 'uint32'],
    /** One of these five says on which days it runs. */
    programTypeDayOfWeek: [12, 'ProgramType_DayOfWeek'],
    programTypeInterval: [13, 'ProgramType_Interval'],
    programTypeOdd: [14, 'Empty'],
    programTypeEven: [15, 'Empty'],
    /** The slot is empty. */
    programTypeNotSet: [16, 'Empty'],
  },
  /** When a slot waters, without the rest. */
  ProgramSchedule: {
    programId: [1, 'ProgramId'],
    startTimesMinsFromMidnight: [2, 'uint32', 'repeated'],
    stationInfo: [3, 'StationInfo', 'repeated'],
  },
  ProgramType_DayOfWeek: { dayFlags: [1, 'uint32'] },
  ProgramType_Interval: { intervalDays: [1, 'uint32'], intervalStartTimeIso8601: [2, 'string'] },
  ActivePrograms: { activeProgramFlags: [1, 'uint32'] },
  SetActivePrograms: { activeProgramFlags: [1, 'uint32'] },
  NextStartTime: { nextStartTimeIso8601: [1, 'string'], programFlags: [2, 'uint32'] },

  SetDateTime: { currentTimeIso8601: [1, 'string'] },
  SetEpochTime: { timeSecEpochUTC: [1, 'uint32'], timezoneOffsetSec: [2, 'int32'] },
  SetSettings: {
    activeUiBrightnessLevel_percent: [1, 'uint32'],
    idleUiBrightnessLevel_percent: [2, 'uint32'],
    idleUiTimeout_sec: [3, 'uint32'],
    uiLockoutEnabled: [4, 'bool'],
    uiLightsEnabled: [5, 'bool'],
    disableCSM: [6, 'bool'],
  },
  SetPumpCfg: { entries: [1, 'PumpCfg', 'repeated'] },
  PumpCfg: {
    pumpId: [1, 'uint32'],
    pumpStartDelaySec: [2, 'uint32'],
    pumpInterZoneDelaySec: [3, 'uint32'],
    maxRunTillRechargeSec: [4, 'uint32'],
    rechargeFillDelaySec: [5, 'uint32'],
  },
  SetStationCfg: { stationCfg: [1, 'StationCfg'] },
  StationCfg: { entries: [1, 'StationCfgEntry', 'repeated'] },
  StationCfgEntry: {
    stationId: [1, 'uint32'],
    stationName: [2, 'string'],
    flowSensorIds: [3, 'uint32', 'repeated'],
    pumpIds: [4, 'uint32', 'repeated'],
    sensorIds: [5, 'uint32', 'repeated'],
  },
  FlowSensorParams: { entries: [1, 'FlowSensorParam', 'repeated'] },
  FlowSensorParam: { kValue: [1, 'float'], offset: [2, 'float'], flowSensorId: [3, 'uint32'] },
  SetSmartAccessories: { entries: [1, 'SmartAccessory', 'repeated'] },
  SmartAccessory: {
    /** 1 for a valve that measures its water. */
    type: [1, 'uint32'],
    firmwareVersion: [2, 'uint32'],
    serialNumber: [3, 'bytes'],
    stationBitmapConfig: [4, 'uint32'],
    stationBitmapPresent: [5, 'uint32'],
    flowSensorBitmap: [6, 'uint32'],
    isConnected: [7, 'bool'],
  },
  CellularSettings: { sleepSettings: [1, 'SleepSetting', 'repeated'] },
  SleepSetting: { timeToWakeMinsFromMidnight: [1, 'uint32'], timeToSleepMinsFromMidnight: [2, 'uint32'] },

  NetworkConnect: {
    interface: [1, 'Interface'],
    ssid: [2, 'bytes'],
    passphrase: [3, 'bytes'],
    secType: [4, 'SecurityType'],
    useDhcp: [5, 'bool'],
    /** Addresses are whole numbers whose lowest byte is the first part. */
    ipv4Address: [6, 'uint32'],
    ipv4SubnetMask: [7, 'uint32'],
    ipv4Gateway: [8, 'uint32'],
    ipv4PrimaryDns: [9, 'uint32'],
    ipv4SecondaryDns: [10, 'uint32'],
  },
  SetServerHostName: { serverHostName: [1, 'string'] },
  SetNetworkEncKey: { networkEncKey: [1, 'bytes'] },
  MeshDeviceId: { meshDeviceId: [1, 'uint32'] },
  MeshAssignBridgeDeviceId: { bridgeDeviceId: [1, 'uint32'] },
  EnableDebugOutput: { enabled: [1, 'bool'] },

  DeviceInfo: { numStations: [1, 'uint32'], hwVersion: [2, 'string'], fwVersion: [3, 'string'] },
  /** How the device is. With the timer's mode it tells all, and no fault status means no fault; else it tells a part. */
  DeviceStatusInfo: {
    batteryStatus: [1, 'BatteryStatus'],
    timerMode: [2, 'TimerMode'],
    rainDelay: [3, 'SetRainDelay'],
    /** Nothing waters. */
    wateringComplete: [4, 'Empty'],
    wateringStatus: [5, 'WateringStatus'],
    faultStatus: [6, 'FaultStatus'],
  },
  BatteryStatus: { mv: [1, 'uint32'], charging: [2, 'bool'] },
  NetworkServerStatus: {
    networkInterface: [1, 'Interface'],
    networkInterfaceState: [2, 'NetworkInterfaceState'],
    networkInterfaceStatus: [3, 'NetworkInterfaceStatus'],
    serverInterfaceState: [4, 'ServerInterfaceState'],
    serverInterfaceStatus: [5, 'ServerInterfaceStatus'],
    ssid: [6, 'bytes'],
    cellStatus: [7, 'CellStatus'],
    isNetworkOnline: [8, 'bool'],
  },
  CellStatus: {
    networkType: [1, 'string'],
    networkOperator: [2, 'string'],
    isAsleep: [3, 'bool'],
    rssi: [4, 'int32'],
    imsi: [5, 'string'],
  },
  ApList: { macAddress: [1, 'bytes'], entries: [2, 'ApListEntry', 'repeated'] },
  ApListEntry: { ssid: [1, 'bytes'], secType: [2, 'SecurityType'], rssi: [3, 'int32'] },
  WateringStatus: {
    currentProgramId: [1, 'ProgramId'],
    currentStationId: [2, 'uint32'],
    currentTimeRemainingSec: [3, 'uint32'],
    totalRunTimeSec: [4, 'uint32'],
    status: [5, 'WateringState'],
    waterEventQueue: [6, 'WaterEvent', 'repeated'],
    rainSensorHold: [7, 'bool'],
  },
  WaterEvent: { stationId: [1, 'uint32'], programId: [2, 'ProgramId'], runTimeSec: [3, 'uint32'] },
  FlowSensorData: {
    cycleRunTimeSec: [1, 'uint32'],
    flowRateGpm: [2, 'float'],
    cycleVolumeGal: [3, 'float'],
  },
  FaultStatus: {
    smartAccessoryFaultFlags: [1, 'uint32'],
    stationFaultFlags_0_31: [2, 'uint32'],
    stationFaultFlags_32_63: [3, 'uint32'],
    pumpFault: [4, 'bool'],
    batteryFault: [5, 'bool'],
    generalFault: [6, 'bool'],
    valveOnHighFlowDetected: [7, 'bool'],
    valveOnLowFlowDetected: [8, 'bool'],
    valveOnNoFlowDetected: [9, 'bool'],
    valveOffFlowDetected: [10, 'bool'],
    voltageBoostCircuitFail: [11, 'bool'],
  },
} as const satisfies Readonly<Record<string, Readonly<Record<string, ProtoField>>>>;
