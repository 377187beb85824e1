import { Alert } from 'react-native';
import { whenAppActive } from '@/platform/appState';
import type { AlertChoice } from './alertTypes';

/** Asks or tells something in the system's own alert. */
export function showAlert(title: string, message?: string, choices?: AlertChoice[]): void {
  const cancel = choices?.find((choice) => choice.style === 'cancel');
  // Android drops an alert that comes while the app is in the background.
  whenAppActive(() =>
    Alert.alert(title, message, choices, { cancelable: true, onDismiss: () => cancel?.onPress?.() }),
  );
}

/** The phone draws its alerts by itself. */
export function AlertHost(): null {
  return null;
}
