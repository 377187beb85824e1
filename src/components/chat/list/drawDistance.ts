import { Dimensions } from 'react-native';

/** How far beyond what is seen rows are kept drawn. */
export const FLASH_DRAW_DISTANCE = Math.round(Dimensions.get('window').height * 3);
