import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { oneLineSize, useThemeContext } from '@/components/ui/theme';

interface Props {
  onCreate: () => void;
  /** Left out where the settings have no place. */
  onOpenSettings?: () => void;
}

/** Floats above the end of the drawer's list. */
export function DrawerFoot({ onCreate, onOpenSettings }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      {onOpenSettings ? (
        <PressableScale
          role="button"
          aria-label={t('profile.menu_settings')}
          onPress={onOpenSettings}
          style={[
            styles.button,
            styles.settings,
            { backgroundColor: colors.card.background, borderColor: colors.border },
          ]}
        >
          <Glyph family="rounded" name="settings-outline" size={22} color={colors.text} />
        </PressableScale>
      ) : (
        <View />
      )}
      <PressableScale
        role="button"
        onPress={onCreate}
        testID="new-conversation"
        style={[styles.button, styles.create, { backgroundColor: colors.button.ink }]}
      >
        <Glyph family="rounded" name="create-outline" size={19} color={colors.button.text} />
        <Text
          // One in most languages; on the narrowest phones some need the second.
          numberOfLines={2}
          maxFontSizeMultiplier={1.3}
          style={[styles.label, { color: colors.button.text }]}
        >
          {t('chat.conversation.new_conversation')}
        </Text>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  button: {
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.16)',
  },
  settings: { width: 50, borderWidth: StyleSheet.hairlineWidth },
  create: { flexDirection: 'row', gap: 8, flexShrink: 1, minWidth: 172, paddingHorizontal: 14 },
  label: { flexShrink: 1, fontSize: oneLineSize(15, 14), lineHeight: 18, fontWeight: '600' },
});
