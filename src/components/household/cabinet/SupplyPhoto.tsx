import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageCropper } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DoodleIcon } from '@/components/ui/doodles';
import { HabitPaperSection, useHabitPaper } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { useSupplyPhoto } from '@/hooks/household/useSupplyPhoto';

interface Props {
  url: string | null;
  photo: ReturnType<typeof useSupplyPhoto>;
  onRemove: () => void;
}

/** The photo of a supply, by which it is found again in a shop. */
export function SupplyPhoto({ url, photo, onRemove }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isDark, well } = useHabitPaper();
  const { photo: picked, isUploading } = photo;
  return (
    <HabitPaperSection title={t('cabinet.form.image')}>
      <View style={styles.content}>
        <Text style={[styles.hint, { color: colors.textSecondary }]}>{t('cabinet.form.image_hint')}</Text>
        {url ? (
          <View style={styles.photo}>
            <Image source={url} contentFit="cover" alt={t('cabinet.form.image')} style={styles.image} />
            <Pressable
              role="button"
              aria-label={`${t('common.delete')}: ${t('cabinet.form.image')}`}
              hitSlop={10}
              onPress={onRemove}
              style={({ pressed }) => [styles.remove, pressed && { opacity: 0.7 }]}
            >
              <Glyph family="rounded" name="close" size={16} color="#FFFFFF" />
            </Pressable>
          </View>
        ) : (
          <Pressable
            role="button"
            aria-label={t('cabinet.form.upload_image')}
            aria-busy={isUploading}
            disabled={isUploading}
            onPress={photo.pick}
            style={({ pressed }) => [styles.upload, { backgroundColor: well }, pressed && { opacity: 0.7 }]}
          >
            {isUploading ? (
              <Spinner color={colors.textSecondary} />
            ) : (
              <>
                <DoodleIcon name="camera" size={30} dark={isDark} />
                <Text style={[styles.uploadText, { color: colors.text }]}>
                  {t('cabinet.form.upload_image')}
                </Text>
              </>
            )}
          </Pressable>
        )}
      </View>
      {picked ? (
        <ImageCropper
          visible
          imageUri={picked.uri}
          imageWidth={picked.width}
          imageHeight={picked.height}
          onCrop={photo.upload}
          onCancel={photo.cancel}
        />
      ) : null}
    </HabitPaperSection>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.m, padding: SPACE.l },
  hint: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  photo: { width: 120, height: 120 },
  image: { width: 120, height: 120, borderRadius: RADIUS.card },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  upload: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.m,
    minHeight: 64,
    borderRadius: RADIUS.card,
  },
  uploadText: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
});
