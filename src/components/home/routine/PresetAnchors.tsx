import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { RoutineAnchor, RoutineAnchorInput } from '@/domain/home/routine';

const PRESETS = [
  ['routine.template.preset_wake_up', '🌅', '07:00'],
  ['routine.template.preset_breakfast', '🍳', '07:30'],
  ['routine.template.preset_work_start', '💼', '09:00'],
  ['routine.template.preset_lunch', '🍱', '12:00'],
  ['routine.template.preset_work_end', '🏠', '18:00'],
  ['routine.template.preset_dinner', '🍽️', '19:00'],
  ['routine.template.preset_sleep', '🌙', '23:00'],
] as const;

interface Props {
  anchors: RoutineAnchor[];
  onAdd: (preset: RoutineAnchorInput & Record<string, string>) => void;
}

/** What most days have, as far as this one lacks it. */
export function PresetAnchors({ anchors, onAdd }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const presets = PRESETS.map(([name, icon, startTime]) => ({ title: t(name), icon, startTime }));
  const missing = presets.filter(({ title }) => !anchors.some((anchor) => anchor.title === title));
  if (missing.length === 0) return null;
  return (
    <View style={styles.row}>
      {missing.map((preset) => (
        <Pressable
          key={preset.title}
          role="button"
          aria-label={`${preset.title}, ${preset.startTime}`}
          onPress={() => onAdd(preset)}
          style={({ pressed }) => [
            styles.chip,
            { backgroundColor: colors.card.background },
            pressed && { opacity: 0.6 },
          ]}
        >
          <Text allowFontScaling={false} style={styles.icon}>
            {preset.icon}
          </Text>
          <Text style={[styles.title, { color: colors.text }]}>{preset.title}</Text>
          <Text style={[styles.time, { color: colors.textSecondary }]}>{preset.startTime}</Text>
          <Glyph family="rounded" name="add" size={16} color={colors.textSecondary} />
        </Pressable>
      ))}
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
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.pill,
  },
  icon: { fontSize: 16 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
  time: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
});
