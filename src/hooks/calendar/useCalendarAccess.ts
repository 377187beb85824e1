import { useLocalization } from '@/components/shell/LocalizationProvider';
import { offerAppSettings } from '@/components/shell/offerAppSettings';
import { phoneCalendar } from '@/platform/phoneCalendar';

/** Asks for the phone's calendars when need be; who has refused for good is led to the system's settings. */
export function useCalendarAccess(): () => Promise<boolean> {
  const { t } = useLocalization();
  return async () => {
    if (phoneCalendar.isAllowed()) return true;
    const access = await phoneCalendar.askForAccess();
    if (access === 'blocked') {
      offerAppSettings(
        t('calendar_sync.permission_required'),
        t('errors.calendar_permission_denied_message'),
      );
    }
    return access === 'granted';
  };
}
