/*
 * Fills the camera's place with an explanation and one button while the camera isn't allowed. The
 * permission state isn't read here but handed in by the owner, and the button's `allow` either
 * asks the system or opens its settings.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { readableOn, SPACE, TEXT_SIZE, TOUCH_HEIGHT } from '@/components/ui/theme';
import type { useCameraAccess } from './useCameraAccess';

/**
 * Used as the button's ground and also to work out a readable text colour on it, so changing it
 * here keeps the two in step.
 */
const ORANGE = '#FB923C';

/**
 * `access` has to be the object that the owner itself uses. The owner then learns of the grant
 * through the same state and can swap this panel for the camera. `purpose` is text already
 * translated, not a key.
 */
interface Props {
  access: ReturnType<typeof useCameraAccess>;
  purpose: string;
}

/** Stands in the camera's place until the user lets the app use it. */
export function CameraRefused({ access, purpose }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.panel}>
      <Glyph family="rounded" name="camera-outline" size={44} color="#FFFFFF" />
      <Text role="heading" style={[styles.text, styles.title]}>
        {t('health.capture.permission_title')}
      </Text>
      <Text style={styles.text}>{purpose}</Text>
      <Pressable
        role="button"
        onPress={access.allow}
        style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
      >
        <Text style={[styles.text, styles.title, { color: readableOn(ORANGE) }]}>
          {t(
            access.isBlocked ? 'health.capture.permission_open_settings' : 'health.capture.permission_allow',
          )}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The whites are fixed and don't follow the theme, because this panel stands on the dark camera
 * screen.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: SPACE.m, paddingHorizontal: SPACE.xl },
  text: { maxWidth: 320, fontSize: TEXT_SIZE.body, lineHeight: 21, textAlign: 'center', color: '#FFFFFF' },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
  button: {
    justifyContent: 'center',
    minHeight: TOUCH_HEIGHT,
    marginTop: SPACE.s,
    paddingHorizontal: SPACE.xl,
    borderRadius: TOUCH_HEIGHT / 2,
    backgroundColor: ORANGE,
  },
});
