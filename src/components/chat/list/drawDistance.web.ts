import { Dimensions } from 'react-native';

/** How far beyond what is seen rows are kept drawn. A browser paints all of them whenever one changes. */
export const FLASH_DRAW_DISTANCE = Dimensions.get('window').height;
