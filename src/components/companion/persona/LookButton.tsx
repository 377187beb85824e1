/*
 * Draws a round button in one of two states. At rest it shows the companion's avatar with a camera
 * badge; during an upload it shows the chosen photo under a dark veil with a spinner. It holds no
 * state: the parent says which applies and what a press does.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AIAvatar } from '@/components/chat/avatars';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { readableOn, useThemeContext } from '@/components/ui/theme';

interface Props {
  isUploading: boolean;
  /** The photo that is on its way. */
  preview: string | null;
  /**
   * Reaches only the avatar, so there is no glow while an upload runs.
   */
  showGlow?: boolean;
  onPress: () => void;
}

/** The companion's look, large; a press makes a new one of a photo. */
export function LookButton({ isUploading, preview, showGlow, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Disabled while uploading, so a second press can't start another upload on top of the first. A
  // null preview then leaves the plain card colour under the veil.
  return (
    <Pressable
      role="button"
      aria-label={t('companion.upload_button')}
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.8 }]}
    >
      {isUploading ? (
        <View style={[styles.photo, { backgroundColor: colors.card.background }]}>
          {preview ? (
            <Image source={preview} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
          ) : null}
          <View style={styles.veil}>
            <Spinner size="large" color="#FFFFFF" />
          </View>
        </View>
      ) : (
        <>
          <AIAvatar size={SIZE} showGlow={showGlow} showChristmasHat={false} />
          <View style={[styles.badge, { backgroundColor: colors.tint, borderColor: colors.background }]}>
            <Glyph name="camera" size={15} color={readableOn(colors.tint)} />
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * Shared by the avatar, the photo and the button, so the picture keeps its size when the state
 * changes.
 */
const SIZE = 120;

/**
 * Only the photo clips its content, which keeps the preview and the veil inside the circle. The
 * button itself doesn't, or the badge in the corner would be cut off. The badge's border has the
 * page's background colour and so looks like a gap between badge and picture.
 */
const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignSelf: 'center' },
  photo: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 3,
  },
});
