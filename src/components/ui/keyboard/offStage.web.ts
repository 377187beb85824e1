import type { View, ViewProps } from 'react-native';

/** For a part that stays mounted while another one is shown: nobody gets into it by keyboard or screen reader. */
export const offStage = (isOff: boolean): ViewProps & { ref: (view: View | null) => void } => ({
  ref(view) {
    if (view) (view as unknown as HTMLElement).inert = isOff;
  },
});
