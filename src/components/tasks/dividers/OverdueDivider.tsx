import { StyleSheet, Text, View } from 'react-native';
import { DoodleIcon } from '@/components/ui/doodles';
import { PressableScale } from '@/components/ui/motion';
import { PAPER, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { DividerLine } from './DividerLine';

interface Props {
  label: string;
  /** With both of these there is a button that has the assistant find new times. */
  rescheduleLabel?: string;
  onReschedule?: () => void;
  hideLabel?: boolean;
}

export function OverdueDivider(props: Props) {
  const { label, rescheduleLabel, onReschedule, hideLabel = false } = props;
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  return (
    <View>
      {hideLabel ? null : <DividerLine label={label} space={20} />}
      {rescheduleLabel && onReschedule ? (
        <PressableScale
          accessibilityRole="button"
          haptic="light"
          scaleTo={0.97}
          onPress={onReschedule}
          style={[
            styles.button,
            hideLabel ? styles.alone : styles.belowLabel,
            { backgroundColor: isDark ? 'rgba(255, 255, 255, 0.05)' : PAPER },
          ]}
        >
          <DoodleIcon name="calendar" size={30} dark={isDark} />
          <Text style={[styles.text, { color: colors.text }]}>{rescheduleLabel}</Text>
        </PressableScale>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minHeight: 52,
    gap: 10,
    paddingLeft: 20,
    paddingRight: 26,
    marginBottom: SPACE.m,
    borderRadius: 26,
    boxShadow: '0 6px 16px rgba(61, 46, 31, 0.08)',
  },
  belowLabel: { marginTop: -6 },
  alone: { marginTop: 20 },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '700' },
});
