import { clock } from '@/platform/clock';
import { vibrate } from '@/platform/haptics';
import { playSound, soundThroughSilence } from '@/platform/soundPlayer';
import { useSettingsStore } from '@/store/shell/settings';

/** The phone shakes twice. */
export const vibrateForEnd = (): void => vibrate([0, 500, 200, 500]);

const JUST_NOW_MS = 60_000;

let endLast = () => {};
let toldAt = Number.NEGATIVE_INFINITY;

/** A notification of the same end would be a second alert. */
export const hasJustToldEnd = (): boolean => clock.passed() - toldAt < JUST_NOW_MS;

/** Tells the user that a countdown has run out, as far as they want to hear and feel it. */
export function triggerFocusCompletionFeedback(): void {
  toldAt = clock.passed();
  const { soundEnabled, vibrationEnabled } = useSettingsStore.getState().settings;
  if (soundEnabled) void playChime();
  if (vibrationEnabled) vibrateForEnd();
}

async function playChime(): Promise<void> {
  try {
    await soundThroughSilence();
    endLast();
    const end = playSound(require('../../../assets/audio/focus-chime.wav'), {
      onPlaying() {},
      onEnd(failure) {
        if (failure) console.log('[FocusCompletionSound] Play failed:', failure);
        end();
      },
    });
    endLast = end;
  } catch (error) {
    console.log('[FocusCompletionSound] Play failed:', error);
  }
}
