import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { openAppSettings } from '@/platform/appSettings';
import { phoneCalendar } from '@/platform/phoneCalendar';

/** Asks for the phone's calendars when need be; who has refused for good is led to the system's settings. */
export function useCalendarAccess(): () => Promise<boolean> {
  const { t } = useLocalization();
  return async () => {
    if (phoneCalendar.isAllowed()) return true;
    const access = await phoneCalendar.askForAccess();
    if (access === 'blocked') {
      showAlert(t('calendar_sync.permission_required'), t('errors.calendar_permission_denied_message'), [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('buttons.go_settings'), onPress: openAppSettings },
      ]);
    }
    return access === 'granted';
  };
}
