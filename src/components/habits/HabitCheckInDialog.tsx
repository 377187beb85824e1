import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { dialogStyles } from '@/components/ui/dialogs';
import { DoodleIcon } from '@/components/ui/doodles';
import { MOTION_DURATION, useReduceMotion } from '@/components/ui/motion';
import { SparkBurst } from '@/components/ui/motion/SparkBurst';
import { TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import { NoteDialog } from '@/components/voice';

interface Props {
  visible: boolean;
  habitTitle?: string;
  habitColor?: string;
  onClose: () => void;
  /** Gets the trimmed note, which is never empty. */
  onSubmit: (note: string) => void;
  /** The note is being saved. */
  isLoading?: boolean;
  titleText?: string;
  subtitleText?: string;
  placeholderText?: string;
}

/** Celebrates a check-in, and takes a few words about it from who has some. */
export function HabitCheckInDialog({ habitTitle, habitColor = '#4A90E2', ...props }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const ink = useInk()(habitColor);
  const still = useReduceMotion();
  const { titleText = t('habits.checkin_dialog.title'), visible, isLoading, onClose, onSubmit } = props;
  return (
    <NoteDialog
      visible={visible}
      label={titleText}
      onClose={onClose}
      onSubmit={onSubmit}
      submitLabel={t('habits.checkin_dialog.save')}
      placeholder={props.placeholderText ?? t('habits.checkin_dialog.placeholder')}
      isLoading={isLoading}
      dismissOnBackdrop
    >
      <View style={styles.head}>
        <View>
          <DoodleIcon name="check" size={52} dark={currentTheme === 'dark'} />
          {visible && !still ? <SparkBurst color={habitColor} delay={MOTION_DURATION.enter} /> : null}
        </View>
        <Text role="heading" style={[dialogStyles.title, { color: colors.text }]}>
          {titleText}
        </Text>
        {habitTitle ? (
          <Text numberOfLines={1} style={[styles.habit, { color: ink }]}>
            {habitTitle}
          </Text>
        ) : null}
        <Text style={[dialogStyles.message, { color: colors.textSecondary }]}>
          {props.subtitleText ?? t('habits.checkin_dialog.subtitle')}
        </Text>
      </View>
    </NoteDialog>
  );
}

const styles = StyleSheet.create({
  // Sparks fly higher than the sign.
  head: { alignItems: 'center', paddingTop: 12 },
  habit: { marginBottom: 6, fontSize: TEXT_SIZE.field, fontWeight: '700' },
});
