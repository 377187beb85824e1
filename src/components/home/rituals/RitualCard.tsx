import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ToggleSwitch } from '@/components/ui/form';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  icon: RoundedGlyph;
  title: string;
  description?: string;
  /** When it comes. */
  schedule?: string | null;
  isOn: boolean;
  disabled: boolean;
  onToggle: (isOn: boolean) => void;
  onPress: () => void;
}

/** One ritual: a press opens its settings, the switch turns it on or off. */
export function RitualCard({ icon, title, description, schedule, isOn, disabled, onToggle, onPress }: Props) {
  const { colors } = useThemeContext();
  const inked = useInk();
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Pressable
        role="button"
        aria-label={[title, description, schedule].filter(Boolean).join(', ')}
        onPress={onPress}
        style={({ pressed }) => [styles.main, pressed && styles.pressed]}
      >
        <View style={[styles.icon, { backgroundColor: withAlpha(colors.primary, 0x1a) }]}>
          <Glyph family="rounded" name={icon} size={20} color={inked(colors.primary)} />
        </View>
        <View style={styles.words}>
          <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {description ? (
            <Text style={[styles.small, { color: colors.textSecondary }]}>{description}</Text>
          ) : null}
          {schedule ? (
            <Text style={[styles.small, styles.schedule, { color: inked(colors.primary) }]}>{schedule}</Text>
          ) : null}
        </View>
      </Pressable>
      <ToggleSwitch label={title} value={isOn} disabled={disabled} onChange={onToggle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: RADIUS.card,
    paddingRight: SPACE.l,
  },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 68,
    padding: SPACE.l,
    borderRadius: RADIUS.card,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  words: { flex: 1, gap: 2 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  schedule: { fontWeight: '500', fontVariant: ['tabular-nums'] },
});
