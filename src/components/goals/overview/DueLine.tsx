import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { daysLeftText, daysUntil } from '@/domain/goals/daysLeft';
import { useToday } from '@/hooks/calendar/useToday';

interface Props {
  /** By when. */
  moment: string;
  /** The date as it stands before the days. */
  date: string;
  status: string;
}

/** Until when, and how many days that is; red once it is past and there is still something to do. */
export function DueLine({ moment, date, status }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const days = daysUntil(moment, useToday());
  const color = days < 0 && status !== 'COMPLETED' ? colors.status.error : colors.textSecondary;
  return (
    <View style={styles.line}>
      <Glyph family="rounded" name="calendar-outline" size={15} color={color} />
      <Text style={[styles.text, { color }]}>{`${date} · ${daysLeftText(days, t)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.small, lineHeight: 18 },
});
