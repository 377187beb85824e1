import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageCropper } from '@/components/photo';
import { PhotoButton } from '@/components/photo/PhotoButton';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { PhotoUpload } from '@/hooks/photo/usePhotoUpload';

interface Props {
  url: string | null;
  photo: PhotoUpload;
  onRemove: () => void;
}

/** The photo of a supply, by which it is found again in a shop. */
export function SupplyPhoto({ url, photo, onRemove }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { photo: picked, isUploading } = photo;
  return (
    <FormSection title={t('cabinet.form.image')}>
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
          <PhotoButton text={t('cabinet.form.upload_image')} isUploading={isUploading} onPress={photo.pick} />
        )}
      </View>
      {picked ? (
        <ImageCropper
          visible
          imageUri={picked.uri}
          imageWidth={picked.width}
          imageHeight={picked.height}
          onCrop={photo.crop}
          onCancel={photo.cancel}
        />
      ) : null}
    </FormSection>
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
});
