import { useLocalization } from '@/components/shell/LocalizationProvider';
import { CustomDialog } from '@/components/ui/dialogs';
import { formatDateForLocale } from '@/domain/calendar/dateLabels';

interface Props {
  visible: boolean;
  /** YYYY-MM-DD. */
  selectedDate: string;
  onClose: () => void;
  onViewReport: () => void;
}

/** Says that a day's report is there. */
export function SuccessModal({ visible, selectedDate, onClose, onViewReport }: Props) {
  const { t, locale } = useLocalization();
  return (
    <CustomDialog
      visible={visible}
      onClose={onClose}
      dismissOnBackdrop
      icon="check-circle"
      title={t('calendar.report_generated')}
      message={t('calendar.report_description', { date: formatDateForLocale(selectedDate, locale) })}
      secondaryButton={{ text: t('calendar.view_later'), onPress: onClose }}
      primaryButton={{ text: t('calendar.view_now'), onPress: onViewReport }}
    />
  );
}
