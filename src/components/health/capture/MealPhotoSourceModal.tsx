/*
 * Shows a sheet with two choices, camera and photo library, and reports the one that was pressed.
 * It keeps no state: the owner decides through `visible` whether it shows. Each choice first
 * closes the sheet and then hands its callback to `afterSheet`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { afterSheet } from '@/components/ui/dialogs/afterSheet';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { CALORIE_COLOR } from '@/domain/health/targets';

/**
 * A choice calls `onClose` as well as its own callback, so the owner needn't hide the sheet in
 * `onCamera` or `onLibrary`. Dismissing the sheet calls `onClose` alone.
 */
interface Props {
  visible: boolean;
  onClose: () => void;
  onCamera: () => void;
  onLibrary: () => void;
}

/** Asks where the photos of a meal come from. */
export function MealPhotoSourceModal({ visible, onClose, onCamera, onLibrary }: Props) {
  const { t } = useLocalization();
  // Returns a press handler for the given source. The order matters: the sheet is told to close
  // first, and what opens next goes through `afterSheet` instead of being called while the sheet
  // is still up.
  const selectSource = (open: () => void) => () => {
    onClose();
    afterSheet(open);
  };
  return (
    <TitledSheet visible={visible} title={t('health.calories.log_title')} onClose={onClose}>
      <SourceOption
        icon="camera-outline"
        text={t('chat.voice_conv_take_photo')}
        onPress={selectSource(onCamera)}
      />
      <SourceOption
        icon="images-outline"
        text={t('chat.voice_conv_choose_photo')}
        onPress={selectSource(onLibrary)}
      />
    </TitledSheet>
  );
}

/**
 * One choice as a row that can be pressed anywhere along its width. The text takes the free space,
 * which pushes the chevron to the far edge.
 */
function SourceOption({ icon, text, onPress }: { icon: GlyphName; text: string; onPress: () => void }) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <View style={styles.badge}>
        <Glyph family="rounded" name={icon} size={22} color={CALORIE_COLOR} />
      </View>
      <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
      <Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />
    </Pressable>
  );
}

/**
 * The badge is a circle, since its radius of 22 is half of its 44 points. Its ground is the icon's
 * own colour with an alpha of 0x20, which is 32 of 255 or about an eighth.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, minHeight: 64 },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: withAlpha(CALORIE_COLOR, 0x20),
  },
  text: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
