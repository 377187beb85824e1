import type { TextProps } from 'react-native';
import { openLink } from '@/platform/openLink';

/** Makes a text a link; one whose address isn't known yet only looks like it. */
export const linkProps = (address: string | undefined): TextProps =>
  address ? { accessibilityRole: 'link', onPress: () => void openLink(address) } : {};
