import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  label: string;
  description?: string;
  icon?: RoundedGlyph;
  isPicked: boolean;
  /** It is being picked. */
  isBusy?: boolean;
  disabled?: boolean;
  /** No divider below. */
  last?: boolean;
  onPress: () => void;
}

/** One of the values of which a card lets the user pick one. */
export function SettingsOption(props: Props) {
  const { label, description, icon, isPicked, isBusy, disabled, last, onPress } = props;
  const { colors } = useThemeContext();
  const divider = { borderBottomColor: colors.divider };
  return (
    <Pressable
      role="radio"
      aria-checked={isPicked}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.option, pressed && styles.pressed]}
    >
      {icon ? <Glyph family="rounded" name={icon} size={20} color={colors.text} /> : null}
      <View style={[styles.body, !last && [styles.divided, divider]]}>
        <View style={styles.texts}>
          <Text style={[styles.label, { color: colors.text }, isPicked && styles.picked]}>{label}</Text>
          {description ? (
            <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
          ) : null}
        </View>
        {isBusy ? (
          <Spinner size="small" color={colors.primary} />
        ) : isPicked ? (
          <Glyph family="rounded" name="checkmark" size={20} color={colors.primary} />
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingLeft: SPACE.l, ...FOCUS_INSIDE },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 52,
    paddingVertical: 10,
    paddingRight: SPACE.l,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  // Arabic would stand at the other edge, away from all others.
  label: { fontSize: TEXT_SIZE.field, textAlign: 'left' },
  picked: { fontWeight: '600' },
  description: { fontSize: TEXT_SIZE.small },
});
