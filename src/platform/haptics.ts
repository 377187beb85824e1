import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';

type Strength = 'light' | 'medium' | 'heavy';

const STYLES = {
  light: Haptics.ImpactFeedbackStyle.Light,
  medium: Haptics.ImpactFeedbackStyle.Medium,
  heavy: Haptics.ImpactFeedbackStyle.Heavy,
};

/** A short tap that is felt; a device that can't do it stays still. */
export function impact(strength: Strength = 'light'): void {
  Haptics.impactAsync(STYLES[strength]).catch(() => undefined);
}

export function selectionTick(): void {
  Haptics.selectionAsync().catch(() => undefined);
}

export function notify(kind: 'success' | 'warning' | 'error'): void {
  const types = Haptics.NotificationFeedbackType;
  const type = { success: types.Success, warning: types.Warning, error: types.Error }[kind];
  Haptics.notificationAsync(type).catch(() => undefined);
}

/** Shakes the phone: milliseconds of rest and shaking by turns. */
export const vibrate = (pattern: number[]): void => Vibration.vibrate(pattern);
