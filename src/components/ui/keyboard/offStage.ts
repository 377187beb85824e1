import type { ViewProps } from 'react-native';

/** For a part that stays mounted while another one is shown: nobody gets into it by keyboard or screen reader. */
export const offStage = (isOff: boolean): ViewProps => ({
  'aria-hidden': isOff,
  importantForAccessibility: isOff ? 'no-hide-descendants' : 'auto',
});
