import { useEffect, useSyncExternalStore } from 'react';
import { lazyPart } from '@/platform/lazyPart';
import { onUserLeft } from '@/store/account/auth';
import type { AlertChoice } from './alertTypes';

const AlertCard = lazyPart(async () => (await import('./AlertCard')).AlertCard);

export const loadAlerts = AlertCard.load;

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  choices: AlertChoice[];
}

/** Browsers have no alert with choices of its own, so the app draws one. */
export function showAlert(title: string, message?: string, choices: AlertChoice[] = []): void {
  change([...alerts, { id: ++count, title, message, choices }]);
}
let count = 0;

/** Draws the alerts, one after the other. */
export function AlertHost() {
  const [alert] = useSyncExternalStore(subscribe, current, current);
  useEffect(dropAtLeave, []);
  if (!alert) return null;

  const choose = (choice?: AlertChoice) => {
    change(alerts.filter((waiting) => waiting !== alert));
    choice?.onPress?.();
  };
  const { id, ...card } = alert;
  // One that follows another takes the focus, too, so that it is heard.
  return <AlertCard key={id} {...card} onChoose={choose} onDismiss={() => choose(cancelOf(card.choices))} />;
}

/** What a user was asked may name anything of theirs, and nobody else may answer it. */
const dropAtLeave = () =>
  onUserLeft(() => {
    const open = alerts;
    change([]);
    for (const { choices } of open) cancelOf(choices)?.onPress?.();
  });

const cancelOf = (choices: AlertChoice[]) => choices.find(({ style }) => style === 'cancel');

let alerts: readonly ShownAlert[] = [];
const listeners = new Set<() => void>();

const current = () => alerts;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function change(next: readonly ShownAlert[]) {
  alerts = next;
  for (const listener of listeners) listener();
}
