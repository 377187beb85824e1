import { useEffect, useSyncExternalStore } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useAuthStore } from '@/store/account/auth';
import type { AlertChoice } from './alertTypes';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';
import { DialogMessage } from './DialogMessage';
import { PillButton } from './PillButton';

interface ShownAlert {
  title: string;
  message?: string;
  choices: AlertChoice[];
}

/** Browsers have no alert with choices of its own, so the app draws one. */
export function showAlert(title: string, message?: string, choices: AlertChoice[] = []): void {
  change([...alerts, { title, message, choices }]);
}

/** Draws the alerts, one after the other. */
export function AlertHost() {
  const { t } = useLocalization();
  const [alert] = useSyncExternalStore(subscribe, current, current);
  useEffect(dropAtLeave, []);
  if (!alert) return null;

  const choices = alert.choices.length ? alert.choices : [{ text: t('common.ok') }];
  const choose = (choice?: AlertChoice) => {
    change(alerts.filter((waiting) => waiting !== alert));
    choice?.onPress?.();
  };
  const dismiss = () => choose(cancelOf(choices));
  return (
    <DialogFrame
      visible
      label={alert.title}
      onRequestClose={dismiss}
      onBackdropPress={dismiss}
      footer={
        <DialogButtons>
          {choices.map((choice) => (
            <PillButton
              key={choice.text}
              kind={kindOf(choice)}
              text={choice.text}
              onPress={() => choose(choice)}
            />
          ))}
        </DialogButtons>
      }
    >
      <DialogMessage doodle="info" title={alert.title} message={alert.message} />
    </DialogFrame>
  );
}

/** What a user was asked may name anything of theirs, and nobody else may answer it. */
const dropAtLeave = () =>
  useAuthStore.subscribe(({ user }, { user: before }) => {
    if (!before || user?.id === before.id) return;
    const open = alerts;
    change([]);
    for (const { choices } of open) cancelOf(choices)?.onPress?.();
  });

const cancelOf = (choices: AlertChoice[]) => choices.find(({ style }) => style === 'cancel');

function kindOf({ style }: AlertChoice) {
  if (style === 'cancel') return 'secondary';
  return style === 'destructive' ? 'destructive' : 'primary';
}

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
