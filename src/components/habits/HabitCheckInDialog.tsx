import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { dialogStyles } from '@/components/ui/dialogs';
import { DoodleIcon } from '@/components/ui/doodles';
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
    >
      <View style={styles.head}>
        <DoodleIcon name="check" size={52} dark={currentTheme === 'dark'} />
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
  head: { alignItems: 'center' },
  habit: { marginBottom: 6, fontSize: TEXT_SIZE.field, fontWeight: '700' },
});
