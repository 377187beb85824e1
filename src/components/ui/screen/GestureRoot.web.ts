/** In a browser gestures need no root, and the start no gestures. */
export { View as GestureRoot } from 'react-native';
