import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { formStyles, useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  icon: DoodleName;
  label: string;
  value?: string;
  right?: ReactNode;
  onPress?: () => void;
  first?: boolean;
}

/** A row that leads on can be pressed as a whole. */
export function ReminderRow({ onPress, first, ...content }: Props) {
  const { divider } = useThemeContext().colors;
  const style = [formStyles.row, !first && [styles.divided, { borderTopColor: divider }]];
  if (!onPress)
    return (
      <View style={style}>
        <RowContent {...content} />
      </View>
    );
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}>
      <RowContent {...content} leadsOn />
    </Pressable>
  );
}

function RowContent({ icon, label, value, right, leadsOn }: Props & { leadsOn?: boolean }) {
  const { colors } = useThemeContext();
  const { isDark, well } = useFormColors();
  return (
    <>
      <DoodleIcon name={icon} size={24} dark={isDark} />
      <View style={styles.words}>
        <Text style={[formStyles.rowLabel, styles.label, { color: colors.text }]}>{label}</Text>
        {value ? (
          <View style={[styles.value, { backgroundColor: well }]}>
            <Text style={[styles.valueText, { color: colors.text }]}>{value}</Text>
          </View>
        ) : null}
      </View>
      {right}
      {leadsOn ? <Glyph name="chevron-right" size={12} color={colors.textSecondary} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  // Where both don't fit side by side, the value stands below.
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  label: { flexGrow: 1 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
  value: { flexShrink: 1, paddingHorizontal: SPACE.m, paddingVertical: 6, borderRadius: RADIUS.button },
  valueText: { fontSize: 14, fontWeight: '500', fontVariant: ['tabular-nums'] },
});
