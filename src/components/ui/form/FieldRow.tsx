import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { formStyles } from './formStyles';
import { useFormColors } from './useFormColors';

export interface FieldRowProps {
  /** Its picture: a drawing, or an icon where a form is plainer. */
  doodle?: DoodleName;
  icon?: RoundedGlyph;
  label: string;
  hint?: string;
  /** What was chosen. */
  value?: string;
  /** Under another row. */
  isRuled?: boolean;
  /** Of a row that folds out its options. */
  isOpen?: boolean;
  onPress?: () => void;
  onClear?: () => void;
  /** In place of the value. */
  children?: ReactNode;
}

/** A field of a form in one row: what it is about, and what was chosen. */
export function FieldRow(props: FieldRowProps) {
  const { doodle, icon, label, hint, value, isRuled, isOpen, onPress, onClear, children } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  const arrow = isOpen === undefined ? 'chevron-forward' : isOpen ? 'chevron-up' : 'chevron-down';
  const words = (
    <>
      {doodle ? <DoodleIcon name={doodle} size={28} dark={isDark} /> : null}
      {icon ? <Glyph family="rounded" name={icon} size={20} color={colors.textSecondary} /> : null}
      <View style={styles.words}>
        <View style={doodle && [formStyles.rowText, styles.label]}>
          <Text style={[formStyles.rowLabel, { color: colors.text }]}>{label}</Text>
          {hint ? <Text style={[formStyles.rowHint, { color: colors.textSecondary }]}>{hint}</Text> : null}
        </View>
        {value ? (
          <Text
            numberOfLines={icon && 1}
            style={[
              styles.value,
              icon
                ? { color: colors.textSecondary }
                : [styles.well, { color: colors.text, backgroundColor: well }],
            ]}
          >
            {value}
          </Text>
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
          aria-expanded={isOpen}
          aria-label={value ? `${label}: ${value}` : label}
          onPress={onPress}
          style={({ pressed }) => [formStyles.row, styles.main, pressed && { opacity: 0.6 }]}
        >
          {words}
          {onClear ? null : <Glyph family="rounded" name={arrow} size={16} color={colors.textSecondary} />}
        </Pressable>
      ) : (
        <View style={[formStyles.row, styles.main]}>{words}</View>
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
  value: { maxWidth: '100%', marginLeft: 'auto', fontSize: TEXT_SIZE.body },
  well: {
    marginLeft: 0,
    paddingHorizontal: SPACE.m,
    paddingVertical: 7,
    borderRadius: RADIUS.button,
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
