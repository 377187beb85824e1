import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageCropper, ImageSourcePicker } from '@/components/photo';
import { PhotoButton } from '@/components/photo/PhotoButton';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { MedicationFormController } from '@/hooks/health/useMedicationFormController';
import type { MessageKey } from '@/i18n';

/** The user's own photo of the pill, and what the service has cut out of it. */
export function PillPhoto({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const [isChoosing, setIsChoosing] = useState(false);
  const { pillPhoto, previewCutout } = form;
  const { pillPhotoUrl } = form.state;
  const { photo, isUploading } = pillPhoto;
  const tile = [styles.tile, { backgroundColor: well }];
  return (
    <>
      {pillPhotoUrl ? (
        <View style={styles.row}>
          <Image
            source={pillPhotoUrl}
            contentFit="cover"
            alt={t('health.med_form.label_pill_photo')}
            style={tile}
          />
          {previewCutout ? (
            <>
              <Glyph family="rounded" name="arrow-forward" size={16} color={colors.textSecondary} />
              <Image
                source={previewCutout}
                contentFit="contain"
                alt={t('health.med_form.cutout_ready')}
                style={tile}
              />
            </>
          ) : null}
          <View style={styles.words}>
            <CutoutStatus form={form} />
            <Pressable
              role="button"
              hitSlop={12}
              aria-busy={isUploading}
              disabled={isUploading}
              onPress={() => setIsChoosing(true)}
              style={({ pressed }) => pressed && { opacity: 0.6 }}
            >
              {isUploading ? (
                <Spinner color={colors.textSecondary} />
              ) : (
                <Text style={[styles.retake, { color: colors.text }]}>{t('health.med_form.retake')}</Text>
              )}
            </Pressable>
          </View>
        </View>
      ) : (
        <View style={styles.take}>
          <PhotoButton
            text={t('health.med_form.take_pill_photo')}
            isUploading={isUploading}
            onPress={() => setIsChoosing(true)}
          />
        </View>
      )}
      <ImageSourcePicker
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSelectCamera={pillPhoto.takeNew}
        onSelectGallery={pillPhoto.pick}
      />
      {photo ? (
        <ImageCropper
          visible
          imageUri={photo.uri}
          imageWidth={photo.width}
          imageHeight={photo.height}
          onCrop={pillPhoto.crop}
          onCancel={pillPhoto.cancel}
        />
      ) : null}
    </>
  );
}

const STATUS: Record<string, MessageKey | undefined> = {
  pending: 'health.med_form.cutout_pending',
  ready: 'health.med_form.cutout_ready',
  failed: 'health.med_form.cutout_failed',
};

function CutoutStatus({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const text = form.state.pillPhotoChanged ? 'health.med_form.cutout_after_save' : STATUS[form.cutoutStatus];
  return text ? <Text style={[styles.status, { color: colors.textSecondary }]}>{t(text)}</Text> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.m, padding: SPACE.l },
  tile: { width: 72, height: 72, borderRadius: RADIUS.card },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 110, alignItems: 'flex-start', gap: SPACE.s },
  status: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  retake: { fontSize: TEXT_SIZE.small, fontWeight: '600', textDecorationLine: 'underline' },
  take: { padding: SPACE.l },
});
