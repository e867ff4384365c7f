import { pocket } from './given';
import { soon } from './clock';

/* react-native-maps 1.29, MapModule.java and RNMapsAirModule.mm: a map shows the phone's place, and nobody moves it. */

const center = { latitude: pocket.position.lat, longitude: pocket.position.lon };

export const maps = {
  getCamera: () => soon({ center, heading: 0, pitch: 0, zoom: 15, altitude: 1_000 }),
  getCoordinateForPoint: () => soon(center),
  getPointForCoordinate: () => soon({ x: 0, y: 0 }),
};
