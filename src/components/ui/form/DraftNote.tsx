import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';

/** Tells that a form holds what was left unsaved in it, with a way to be rid of that. */
export function DraftNote({ onDiscard, style }: { onDiscard: () => void; style?: StyleProp<ViewStyle> }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  return (
    <View role="status" style={[styles.note, style]}>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t('controls.draft_kept')}</Text>
      <Pressable
        role="button"
        hitSlop={12}
        onPress={onDiscard}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <Text style={[styles.text, styles.discard, { color: ink(colors.tint) }]}>
          {t('controls.draft_discard')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    marginHorizontal: SCREEN_EDGE + SPACE.l,
  },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  discard: { fontWeight: '600' },
});
