import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, DialogMessage, PillButton } from '@/components/ui/dialogs';

interface Props {
  visible: boolean;
  onClose: () => void;
  onShareCover: () => void;
  onCopy: () => void;
}

/** Asks what of a day's page is to be passed on. */
export function ShareReportDialog({ visible, onClose, onShareCover, onCopy }: Props) {
  const { t } = useLocalization();
  const title = t('daily_report.share_title');
  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      footer={
        <>
          <DialogButtons>
            <PillButton text={t('daily_report.share_image')} onPress={onShareCover} />
          </DialogButtons>
          <DialogButtons>
            <PillButton kind="secondary" text={t('daily_report.copy_markdown')} onPress={onCopy} />
          </DialogButtons>
        </>
      }
    >
      <DialogMessage doodle="newspaper" title={title} />
    </DialogFrame>
  );
}
