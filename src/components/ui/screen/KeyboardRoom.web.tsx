/** A browser makes the page smaller by its keyboard. */
export { View as KeyboardRoom } from 'react-native';
