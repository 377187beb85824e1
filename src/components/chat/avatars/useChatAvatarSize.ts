import { useWindowDimensions } from 'react-native';

/** Between an avatar and its bubble. */
export const AVATAR_GAP = 10;

/** Of the avatars beside bubbles: narrow phones have small ones. */
export const useChatAvatarSize = (): number => (useWindowDimensions().width < 375 ? 32 : 36);
