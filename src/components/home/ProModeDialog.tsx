import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogFrame, dialogStyles } from '@/components/ui/dialogs';
import { DoodleIcon } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { GlassButton, WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';

interface Props {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
  onNeverAgain: () => void;
}

/** Tells whoever leaves the calm home screen how to come back to it. */
export function ProModeDialog({ visible, onClose, onConfirm, onNeverAgain }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const button = WHATS_NEXT_BUTTON[currentTheme];
  const title = t('home.pro_mode_dialog_title');
  const paragraphs = [t('home.pro_mode_hint_shake'), t('home.pro_mode_hint_launch_page')];
  const buttons = (
    <View style={styles.buttons}>
      <GlassButton
        variant="regular"
        size="medium"
        label={t('home.pro_mode_dialog_dismiss')}
        textColor={button.text}
        onPress={onNeverAgain}
        style={[styles.button, styles.outlined, { borderColor: button.outline }]}
      />
      <GlassButton
        size="medium"
        label={t('home.pro_mode_dialog_confirm')}
        tintColor={button.solidBg}
        onTintColor={button.solidText}
        onPress={onConfirm}
        style={styles.button}
      />
    </View>
  );
  return (
    <DialogFrame
      visible={visible}
      onRequestClose={onClose}
      label={title}
      footer={buttons}
      cardStyle={styles.card}
    >
      <View style={styles.doodle}>
        <DoodleIcon name="phone" size={44} dark={currentTheme === 'dark'} />
      </View>
      <Text role="heading" style={[dialogStyles.title, { color: colors.text }]}>
        {title}
      </Text>
      {paragraphs.map((paragraph) => (
        <Text
          key={paragraph}
          style={[dialogStyles.message, styles.paragraph, { color: colors.textSecondary }]}
        >
          {paragraph}
        </Text>
      ))}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 360 },
  doodle: { alignItems: 'center' },
  paragraph: { marginBottom: 8 },
  // Below each other where one line is too short for them, the main one first.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 10, marginTop: 14 },
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 12 },
  outlined: { borderWidth: 1.5 },
});
