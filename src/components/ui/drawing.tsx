/** What the first screens draw with. */
export { default as Svg, Path, Rect } from 'react-native-svg';
