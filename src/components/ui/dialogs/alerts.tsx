import { useEffect } from 'react';
import { Alert } from 'react-native';
import { i18n } from '@/i18n';
import { whenAppActive } from '@/platform/appState';
import { onUserLeft, useAuthStore } from '@/store/account/auth';
import type { AlertChoice } from './alertTypes';

/** The one that is on the screen: a new one takes its place. */
let shown: object | null = null;

/** Asks or tells something in the system's own alert. */
export function showAlert(
  title: string,
  message?: string,
  choices: AlertChoice[] = [{ text: i18n.t('common.ok') }],
): void {
  const asked = useAuthStore.getState().user;
  const cancel = choices.find((choice) => choice.style === 'cancel');
  const alert = {};
  const close = (choice?: AlertChoice) => {
    if (shown === alert) shown = null;
    // Its user's session may have ended meanwhile, and nobody else may answer it.
    const isThere = !asked || useAuthStore.getState().user?.id === asked.id;
    (isThere ? choice : cancel)?.onPress?.();
  };
  const answers = choices.map((choice) => ({ ...choice, onPress: () => close(choice) }));
  // Android drops an alert that comes while the app is in the background.
  whenAppActive(() => {
    shown = alert;
    Alert.alert(title, message, answers, { cancelable: true, onDismiss: () => close(cancel) });
  });
}

/** The phone draws its alerts by itself. */
export const loadAlerts = async (): Promise<void> => {};

export function AlertHost(): null {
  useEffect(coverAtEnd, []);
  return null;
}

/** An alert may name anything of its user's, and can't be taken back: when their session ends, another covers it. */
const coverAtEnd = () =>
  onUserLeft(() => {
    if (shown) showAlert(i18n.t('calendar.login_expired'));
  });
