import type { ReactElement, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { settingsScreenStyles as styles } from './settingsScreenStyles';

export interface SettingsRowProps {
  icon: RoundedGlyph | ReactElement;
  label: string;
  /** What it does, below its name. */
  description?: string;
  /** The current value. */
  hint?: string;
  /** Takes the place of the hint and the chevron; an empty element leaves the place empty. */
  right?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** No divider below. The section sets it. */
  last?: boolean;
}

/** A setting: its icon, its name and its value. With `onPress` it is a button. */
export function SettingsRow({
  icon,
  label,
  description,
  hint,
  right,
  onPress,
  disabled,
  last,
}: SettingsRowProps) {
  const { colors } = useThemeContext();
  const divider = !last && {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.divider,
  };
  const content = (
    <>
      <View style={styles.rowIcon}>
        {typeof icon === 'string' ? (
          <Glyph family="rounded" name={icon} size={20} color={colors.text} />
        ) : (
          icon
        )}
      </View>
      <View style={[styles.rowBody, divider]}>
        {description ? (
          <View style={styles.rowTexts}>
            <Text style={[styles.rowName, { color: colors.text }]}>{label}</Text>
            <Text style={[styles.rowDescription, { color: colors.textSecondary }]}>{description}</Text>
          </View>
        ) : (
          <Text numberOfLines={1} style={[styles.rowLabel, { color: colors.text }]}>
            {label}
          </Text>
        )}
        {right ?? <ValueAndChevron hint={hint} opens={Boolean(onPress)} />}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      {content}
    </Pressable>
  );
}

function ValueAndChevron({ hint, opens }: { hint?: string; opens: boolean }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.rowRight}>
      {hint ? (
        <Text numberOfLines={2} style={[styles.rowHint, { color: colors.textSecondary }]}>
          {hint}
        </Text>
      ) : null}
      {opens ? <SettingsChevron /> : null}
    </View>
  );
}

/** Says that a row opens something; rows with a right-hand part of their own end with it too. */
export function SettingsChevron() {
  const { colors } = useThemeContext();
  return (
    <Glyph family="rounded" name="chevron-forward" size={16} color={withAlpha(colors.textSecondary, 0xaa)} />
  );
}
