import { Alert } from 'react-native';
import { whenAppActive } from '@/platform/appState';
import { useAuthStore } from '@/store/account/auth';
import type { AlertChoice } from './alertTypes';

/** Asks or tells something in the system's own alert. */
export function showAlert(title: string, message?: string, choices?: AlertChoice[]): void {
  const asked = useAuthStore.getState().user;
  const cancel = choices?.find((choice) => choice.style === 'cancel');
  // Android leaves an alert open when its user's session ends, and nobody else may answer it.
  const answers = choices?.map((choice) => ({
    ...choice,
    onPress() {
      const isThere = !asked || useAuthStore.getState().user?.id === asked.id;
      (isThere ? choice : cancel)?.onPress?.();
    },
  }));
  // Android drops an alert that comes while the app is in the background.
  whenAppActive(() =>
    Alert.alert(title, message, answers, { cancelable: true, onDismiss: () => cancel?.onPress?.() }),
  );
}

/** The phone draws its alerts by itself. */
export function AlertHost(): null {
  return null;
}
