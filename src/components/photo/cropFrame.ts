import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Room for the cropper's header and its instructions. */
const AROUND = 120;

/** The side of the square frame, in points; a window wider than tall leaves less. */
export const CROP_SIZE = Math.min(width * 0.8, height - 2 * AROUND);

/** The height of the darkened bands above and below the frame. */
export const BAND_HEIGHT = (height - CROP_SIZE - AROUND) / 2;
