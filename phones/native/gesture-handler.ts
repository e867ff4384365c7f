/* react-native-gesture-handler 3.5, RNGestureHandlerModule.kt and .mm: nobody moves a finger here. */

const nothing = () => {};

export const gestureHandler = {
  getModuleId: () => 1,
  createGestureHandler: nothing,
  attachGestureHandler: nothing,
  setGestureHandlerConfig: nothing,
  updateGestureHandlerConfig: nothing,
  configureRelations: nothing,
  dropGestureHandler: nothing,
  flushOperations: nothing,
};
