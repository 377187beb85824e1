import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { timeOfDay } from '@/domain/time/timeOfDay';
import { twoDigits } from '@/domain/time/wallTime';

interface Props {
  /** Such as "07:30"; ascending. */
  times: string[];
  most: number;
  /** Only the hour of a picked time counts. */
  fullHours?: boolean;
  onChange: (times: string[]) => void;
}

/** Some times of day: a press takes one away, the last chip adds one. */
export function TimeChips({ times, most, fullHours = false, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = useInk()(colors.primary);
  const [isPicking, setIsPicking] = useState(false);

  function add(picked: Date) {
    setIsPicking(false);
    const time = `${twoDigits(picked.getHours())}:${fullHours ? '00' : twoDigits(picked.getMinutes())}`;
    onChange([...new Set([...times, time])].sort().slice(0, most));
  }

  return (
    <View style={styles.row}>
      {times.map((time) => (
        <Pressable
          key={time}
          role="button"
          aria-label={`${time}, ${t('common.delete')}`}
          onPress={() => onChange(times.filter((other) => other !== time))}
          style={({ pressed }) => [
            styles.chip,
            { backgroundColor: withAlpha(colors.primary, 0x1a) },
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.text, { color }]}>{time}</Text>
          <Glyph family="rounded" name="close" size={15} color={color} />
        </Pressable>
      ))}
      {times.length < most ? (
        <Pressable
          role="button"
          onPress={() => setIsPicking(true)}
          style={({ pressed }) => [
            styles.chip,
            styles.add,
            { borderColor: withAlpha(colors.text, 0x4d) },
            pressed && styles.pressed,
          ]}
        >
          <Glyph family="rounded" name="add" size={16} color={colors.textSecondary} />
          <Text style={[styles.text, { color: colors.textSecondary }]}>{t('rituals.form.add_time')}</Text>
        </Pressable>
      ) : null}
      <DateTimePickerModal
        visible={isPicking}
        mode="time"
        value={timeOfDay()}
        title={t('rituals.form.add_time')}
        cancelLabel={t('rituals.cancel')}
        confirmLabel={t('rituals.form.confirm')}
        onCancel={() => setIsPicking(false)}
        onConfirm={add}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: RADIUS.pill,
  },
  add: { borderWidth: 1, borderStyle: 'dashed' },
  text: { fontSize: TEXT_SIZE.body, fontWeight: '600', fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.6 },
});
