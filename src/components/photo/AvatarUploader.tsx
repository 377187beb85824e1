import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { useThemeContext } from '@/components/ui/theme';
import { AvatarCropper } from './AvatarCropper';
import { ImageSourcePicker } from './ImageSourcePicker';
import { ProgressRing } from './ProgressRing';
import { useAvatarChange } from './useAvatarChange';

interface AvatarUploaderProps {
  currentAvatarUrl?: string | null;
  /** The diameter. */
  size?: number;
  /** Told the new address once the profile holds it. */
  onUploadComplete: (avatarUrl: string) => void;
  onUploadError?: (error: Error) => void;
  disabled?: boolean;
}

/** The user's picture; a press changes it. */
export function AvatarUploader({
  currentAvatarUrl,
  size = 100,
  onUploadComplete,
  onUploadError,
  disabled = false,
}: AvatarUploaderProps) {
  const { t } = useLocalization();
  const change = useAvatarChange({ onUploadComplete, onUploadError });
  const { step } = change;
  const isProcessing = step.kind === 'cropping' && step.isProcessing;
  const isBusy = isProcessing || step.kind === 'uploading';
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('profile.account_edit.change_avatar')}
        aria-busy={isBusy}
        disabled={disabled || isBusy}
        onPress={change.start}
        style={({ pressed }) => [{ width: size, height: size }, pressed && styles.pressed]}
      >
        {isBusy ? (
          <Busy size={size} progress={step.kind === 'uploading' ? step.progress : null} />
        ) : (
          <Picture url={currentAvatarUrl} size={size} />
        )}
      </Pressable>
      <ImageSourcePicker
        visible={step.kind === 'choosing'}
        onClose={change.closeSheet}
        onSelectCamera={change.takePhoto}
        onSelectGallery={change.pickPhoto}
      />
      <AvatarCropper change={change} />
    </>
  );
}

function Picture({ url, size }: { url?: string | null; size: number }) {
  const { colors } = useThemeContext();
  const [failedUrl, setFailedUrl] = useState<string | null>(null);
  const badge = size * 0.32;
  return (
    <>
      {url && url !== failedUrl ? (
        <Image
          source={url}
          alt=""
          cachePolicy="none"
          contentFit="cover"
          onError={() => setFailedUrl(url)}
          style={[styles.round, { backgroundColor: colors.card.background }]}
        />
      ) : (
        <View style={[styles.round, styles.middle, { backgroundColor: colors.card.background }]}>
          <Glyph name="user-circle" size={size * 0.8} color={colors.textSecondary} />
        </View>
      )}
      <View
        style={[
          styles.badge,
          styles.middle,
          { width: badge, height: badge, backgroundColor: colors.button.primary },
        ]}
      >
        <Glyph name="camera" size={size * 0.16} color="#FFFFFF" />
      </View>
    </>
  );
}

/** Without `progress` the picture is still being cut. */
function Busy({ size, progress }: { size: number; progress: number | null }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.round, styles.middle, { backgroundColor: colors.card.background }]}>
      {progress !== null && <ProgressRing size={size} progress={progress} />}
      <Spinner size="large" color={colors.button.primary} />
      <Text numberOfLines={1} style={{ fontSize: size * 0.12, color: colors.textSecondary }}>
        {t(progress === null ? 'profile.avatar.processing' : 'profile.avatar.uploading')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  round: { ...StyleSheet.absoluteFill, borderRadius: 999, overflow: 'hidden' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderRadius: 999,
    borderWidth: 3,
    borderColor: '#FFFFFF',
  },
});
