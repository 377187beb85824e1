import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, oneLineSize, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { RequiredLabel, withoutAsterisk } from './RequiredLabel';

interface Props {
  icon: RoundedGlyph;
  label: string;
  /** Below the label. */
  hint?: string;
  value?: string;
  /** In place of the value. */
  right?: ReactNode;
  onPress?: () => void;
  /** No divider below. */
  last?: boolean;
}

/** A row of the form's cards. With `onPress` all of it is a button. */
export function SubscriptionFormRow({ onPress, ...content }: Props) {
  if (!onPress)
    return (
      <View style={styles.row}>
        <Content {...content} />
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={`${withoutAsterisk(content.label)} ${content.value ?? ''}`.trim()}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <Content {...content} leadsOn />
    </Pressable>
  );
}

function Content({
  icon,
  label,
  hint,
  value,
  right,
  last,
  leadsOn,
}: Omit<Props, 'onPress'> & { leadsOn?: boolean }) {
  const { colors } = useThemeContext();
  return (
    <>
      <Glyph family="rounded" name={icon} size={20} color={colors.text} />
      <View style={[styles.body, !last && [styles.divided, { borderBottomColor: colors.divider }]]}>
        <View style={styles.texts}>
          <RequiredLabel
            label={label}
            // German words would be broken in the middle there.
            style={[
              styles.label,
              { color: colors.text, fontSize: oneLineSize(TEXT_SIZE.field, TEXT_SIZE.small) },
            ]}
          />
          {hint ? <Text style={[styles.hint, { color: colors.textSecondary }]}>{hint}</Text> : null}
        </View>
        {right ??
          (value ? (
            <Text numberOfLines={1} style={[styles.value, { color: colors.textSecondary }]}>
              {value}
            </Text>
          ) : null)}
        {leadsOn ? (
          <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingLeft: SPACE.l, ...FOCUS_INSIDE },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 56,
    paddingVertical: 10,
    paddingRight: SPACE.l,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  texts: { flex: 1, gap: 2 },
  label: { fontWeight: '500' },
  hint: { fontSize: TEXT_SIZE.tiny, lineHeight: 17 },
  value: { flexShrink: 0, maxWidth: '55%', fontSize: TEXT_SIZE.body, fontVariant: ['tabular-nums'] },
});
