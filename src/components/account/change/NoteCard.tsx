import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, useThemeContext } from '@/components/ui/theme';

interface Props {
  icon: RoundedGlyph;
  title: string;
  isSmall?: boolean;
  children: ReactNode;
}

/** Tells something about the form that it stands in. */
export function NoteCard({ icon, title, isSmall, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background, borderColor: colors.card.border }]}>
      <View style={styles.heading}>
        <Glyph family="rounded" name={icon} size={isSmall ? 16 : 20} color={colors.tint} />
        <Text role="heading" style={[isSmall ? styles.smallTitle : styles.title, { color: colors.text }]}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, marginBottom: 24, borderWidth: 1, borderRadius: RADIUS.button + 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: '600' },
  smallTitle: { flex: 1, fontSize: 14, fontWeight: '600' },
});
