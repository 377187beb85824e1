import { showAlert } from '@/components/ui/dialogs';
import { i18n } from '@/i18n';
import { hasAppSettings, openAppSettings } from '@/platform/appSettings';

/** Tells what the system no longer asks for, with the way to its settings, which alone can allow it. */
export const offerAppSettings = (title: string, message?: string): void =>
  hasAppSettings
    ? showAlert(title, message, [
        { text: i18n.t('common.cancel'), style: 'cancel' },
        { text: i18n.t('buttons.go_settings'), onPress: openAppSettings },
      ])
    : showAlert(title, message);
