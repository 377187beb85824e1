import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { ChatMode } from '@/domain/chat/chatMetadata';

const SIGNS = { plan: 'map-outline', brainstorm: 'bulb-outline' } as const;

/** Says in which mode the conversation is, and leads out of it. */
export function ChatModeTag({ mode, onClose }: { mode: ChatMode; onClose: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      <View
        style={[styles.tag, { backgroundColor: colors.card.background, borderColor: colors.card.border }]}
      >
        <Glyph family="rounded" name={SIGNS[mode]} size={14} color={colors.button.primary} />
        <Text style={[styles.text, { color: colors.text }]}>{t(`chat.action_${mode}`)}</Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          hitSlop={8}
          onPress={onClose}
        >
          <Glyph family="rounded" name="close" size={16} color={colors.textSecondary} />
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: SPACE.m,
    paddingBottom: SPACE.s,
    pointerEvents: 'box-none',
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 30,
    paddingHorizontal: SPACE.m,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: RADIUS.pill,
  },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
});
