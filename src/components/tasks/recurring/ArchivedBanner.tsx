import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

/** Says that a series has been put away, with the way back. */
export function ArchivedBanner({ isBusy, onUnarchive }: { isBusy: boolean; onUnarchive: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View role="status" style={[styles.banner, { backgroundColor: colors.button.secondary }]}>
      <Glyph name="archive" size={16} color={colors.textSecondary} />
      <Text style={[styles.text, { color: colors.text }]}>{t('recurring.archived_banner')}</Text>
      <Pressable
        role="button"
        disabled={isBusy}
        hitSlop={10}
        onPress={onUnarchive}
        style={({ pressed }) => (pressed || isBusy) && { opacity: 0.5 }}
      >
        <Text style={[styles.action, { color: colors.button.primary }]}>
          {t('recurring.unarchive_button')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACE.m,
    marginBottom: SPACE.m,
    padding: SPACE.l,
    borderRadius: RADIUS.card,
  },
  text: { flex: 1, minWidth: 160, fontSize: 14, lineHeight: 20 },
  action: { fontSize: 14, fontWeight: '700' },
});
