import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';
import { DialogMessage } from './DialogMessage';
import { PillButton } from './PillButton';

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  message: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm: () => void;
  /** The cancel button, a tap beside the card, the back key. */
  onCancel: () => void;
  type?: 'default' | 'danger' | 'success';
  /** While the confirmed work runs the buttons rest. */
  loading?: boolean;
  showCancelButton?: boolean;
}

/** Asks before something is done. The caller shows and hides it. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  return (
    <OnceOpened isOpen={props.visible}>
      <OpenedDialog {...props} />
    </OnceOpened>
  );
}

function OpenedDialog({
  visible,
  title,
  message,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  type = 'default',
  loading = false,
  showCancelButton = true,
}: ConfirmDialogProps) {
  const { t } = useLocalization();
  const buttons = (
    <DialogButtons>
      {showCancelButton ? (
        <PillButton
          kind="secondary"
          text={cancelText ?? t('common.cancel')}
          disabled={loading}
          onPress={onCancel}
        />
      ) : null}
      <PillButton
        kind={type === 'danger' ? 'destructive' : 'primary'}
        text={confirmText ?? t('common.confirm')}
        disabled={loading}
        busy={loading}
        onPress={onConfirm}
      />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={onCancel}
      onBackdropPress={onCancel}
      footer={buttons}
    >
      <DialogMessage doodle={DOODLES[type]} title={title} message={message} />
    </DialogFrame>
  );
}

const DOODLES = { default: 'info', danger: 'alert', success: 'check' } as const;
