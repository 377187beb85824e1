import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, dialogStyles, PillButton } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  visible: boolean;
  cardTitle: string;
  onPutOff: () => void;
  onDone: () => void;
  onClose: () => void;
}

/** Asks about a card that was pushed away. */
export function SwipeChoiceDialog({ visible, cardTitle, onPutOff, onDone, onClose }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <DialogFrame
      visible={visible}
      label={t('whats_next.swipe_title')}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      onCross={onClose}
      footer={
        <DialogButtons>
          <PillButton kind="secondary" text={t('whats_next.put_off')} onPress={onPutOff} />
          <PillButton kind="primary" text={t('whats_next.already_done')} onPress={onDone} />
        </DialogButtons>
      }
    >
      <Text numberOfLines={3} style={[dialogStyles.message, styles.card, { color: colors.textSecondary }]}>
        {t('whats_next.swipe_card', { title: cardTitle })}
      </Text>
      <Text role="heading" style={[dialogStyles.title, { color: colors.text }]}>
        {t('whats_next.swipe_title')}
      </Text>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 24 } });
