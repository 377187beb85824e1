/*
 * Keeps the microphone access as a state and chooses from it what `obtain` leads to: a request
 * while it is undetermined, the dialog once it is denied. Access is read when the component mounts
 * and again when the app becomes active. A request tells its outcome in a toast, while access
 * allowed in the settings is taken over silently.
 */
import { useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { CustomDialogProps } from '@/components/ui/dialogs';
import { useToast } from '@/components/ui/toast';
import { hasAppSettings, openAppSettings } from '@/platform/appSettings';
import { onAppActive } from '@/platform/appState';
import { type MicrophoneAccess, readMicrophoneAccess } from '@/platform/microphoneAccess';
import { obtainMicrophone } from '@/platform/obtainMicrophone';

type DialogConfig = Omit<CustomDialogProps, 'onClose'>;

/** Whether the microphone may be used, and the way to allow it. */
export function useMicrophonePermission() {
  const { t } = useLocalization();
  const toast = useToast();
  const [permissionStatus, setPermissionStatus] = useState<MicrophoneAccess>('undetermined');
  const [isExplaining, setIsExplaining] = useState(false);

  // What `onAppActive` returns is the cleanup of the effect. On a return to the app only 'granted'
  // is taken over; another answer leaves the state as it was.
  useEffect(() => {
    void read().then(setPermissionStatus);
    // Somebody who comes back from the system's settings has allowed it there.
    return onAppActive(
      () => void read().then((status) => status === 'granted' && setPermissionStatus(status)),
    );
  }, []);

  const request = async () => {
    const isGranted = await obtainMicrophone();
    // A refusal is kept as 'denied', so the next `obtain` explains instead of asking again.
    setPermissionStatus(isGranted ? 'granted' : 'denied');
    if (isGranted) toast.showSuccess(t('chat.permission_granted'), t('chat.permission_granted_desc'));
    else toast.showError(t('chat.permission_denied'), t('chat.permission_denied_desc'));
  };

  const closeDialog = () => setIsExplaining(false);
  const toSettings = () => {
    closeDialog();
    void openAppSettings();
  };
  // Where the platform has no settings to open, the primary button is left out and cancelling is
  // the only choice.
  const dialogConfig: DialogConfig = {
    visible: isExplaining,
    title: t('errors.permission_title'),
    message: t('errors.permission_message'),
    icon: 'microphone',
    primaryButton: hasAppSettings ? { text: t('buttons.go_settings'), onPress: toSettings } : undefined,
    secondaryButton: { text: t('buttons.cancel'), onPress: closeDialog },
  };

  return {
    permissionStatus,
    dialogConfig,
    closeDialog,
    /** Asks for it, or explains where it can be allowed; nothing when it is. */
    obtain(): void {
      if (permissionStatus === 'undetermined') void request();
      else if (permissionStatus === 'denied') setIsExplaining(true);
    },
  };
}

/**
 * A failed read counts as 'denied', so its callers need no handler of their own.
 */
const read = (): Promise<MicrophoneAccess> => readMicrophoneAccess().catch(() => 'denied');
