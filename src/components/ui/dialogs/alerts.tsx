import { Alert } from 'react-native';
import type { AlertChoice } from './alertTypes';

/** Asks or tells something in the system's own alert. */
export function showAlert(title: string, message?: string, choices?: AlertChoice[]): void {
  Alert.alert(title, message, choices, { cancelable: true });
}

/** The phone draws its alerts by itself. */
export function AlertHost(): null {
  return null;
}
