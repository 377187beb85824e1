import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { AlertChoice } from './alertTypes';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';
import { DialogMessage } from './DialogMessage';
import { PillButton } from './PillButton';

interface AlertCardProps {
  title: string;
  message?: string;
  /** None is an "OK". */
  choices: AlertChoice[];
  onChoose: (choice: AlertChoice) => void;
  /** Escape, or a tap beside the card. */
  onDismiss: () => void;
}

/** An alert as the app draws it in a browser. */
export function AlertCard({ title, message, choices, onChoose, onDismiss }: AlertCardProps) {
  const { t } = useLocalization();
  const shown = choices.length ? choices : [{ text: t('common.ok') }];
  return (
    <DialogFrame
      visible
      label={title}
      onRequestClose={onDismiss}
      onBackdropPress={onDismiss}
      footer={
        <DialogButtons>
          {shown.map((choice) => (
            <PillButton
              key={choice.text}
              kind={kindOf(choice)}
              text={choice.text}
              onPress={() => onChoose(choice)}
            />
          ))}
        </DialogButtons>
      }
    >
      <DialogMessage doodle="info" title={title} message={message} />
    </DialogFrame>
  );
}

function kindOf({ style }: AlertChoice) {
  if (style === 'cancel') return 'secondary';
  return style === 'destructive' ? 'destructive' : 'primary';
}
