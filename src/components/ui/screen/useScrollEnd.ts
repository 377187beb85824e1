import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SPACE } from '@/components/ui/theme';

/** The free space below the last row of whatever scrolls, so that it comes to stand above the phone's bar. */
export function useScrollEnd(): number {
  return SPACE.xxl + useSafeAreaInsets().bottom;
}
