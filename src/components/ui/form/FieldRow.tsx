import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { habitPaperStyles, useHabitPaper } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  doodle: DoodleName;
  label: string;
  hint?: string;
  /** What was chosen. */
  value?: string;
  /** Under another row. */
  isRuled?: boolean;
  onPress?: () => void;
  onClear?: () => void;
  /** In place of the value. */
  children?: ReactNode;
}

/** A field of a household form in one row: what it is about, and what was chosen. */
export function FieldRow({ doodle, label, hint, value, isRuled, onPress, onClear, children }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isDark, well } = useHabitPaper();
  const words = (
    <>
      <DoodleIcon name={doodle} size={28} dark={isDark} />
      <View style={styles.words}>
        <View style={[habitPaperStyles.rowText, styles.label]}>
          <Text style={[habitPaperStyles.rowLabel, { color: colors.text }]}>{label}</Text>
          {hint ? (
            <Text style={[habitPaperStyles.rowHint, { color: colors.textSecondary }]}>{hint}</Text>
          ) : null}
        </View>
        {value ? (
          <Text style={[styles.value, { color: colors.text, backgroundColor: well }]}>{value}</Text>
        ) : null}
      </View>
      {children}
    </>
  );
  return (
    <View style={[styles.row, isRuled && [styles.ruled, { borderColor: colors.divider }]]}>
      {onPress ? (
        <Pressable
          role="button"
          aria-label={value ? `${label}: ${value}` : label}
          onPress={onPress}
          style={({ pressed }) => [habitPaperStyles.row, styles.main, pressed && { opacity: 0.6 }]}
        >
          {words}
          {onClear ? null : (
            <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
          )}
        </Pressable>
      ) : (
        <View style={[habitPaperStyles.row, styles.main]}>{words}</View>
      )}
      {onClear ? (
        <Pressable
          role="button"
          aria-label={`${t('controls.clear')}: ${label}`}
          onPress={onClear}
          style={({ pressed }) => [styles.clear, pressed && { opacity: 0.6 }]}
        >
          <Glyph family="rounded" name="close-circle" size={20} color={colors.textSecondary} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  main: { flex: 1 },
  // On a narrow phone the value stands under the label, whose words would break beside it.
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 96 },
  value: {
    maxWidth: '100%',
    paddingHorizontal: SPACE.m,
    paddingVertical: 7,
    borderRadius: RADIUS.button,
    fontSize: TEXT_SIZE.body,
    overflow: 'hidden',
  },
  clear: {
    width: TOUCH_HEIGHT,
    height: TOUCH_HEIGHT,
    marginLeft: -SPACE.s,
    marginRight: SPACE.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
