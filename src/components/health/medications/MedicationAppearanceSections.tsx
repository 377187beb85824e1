import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { FormSection, useFormColors } from '@/components/ui/form';
import { TileGrid } from '@/components/ui/form/TileGrid';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { SideScroller } from '@/components/ui/list/SideScroller';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { PILL_FORMS } from '@/domain/health/medication';
import { MOST_PHOTOS } from '@/domain/health/planForm';
import type { MedicationFormController } from '@/hooks/health/useMedicationFormController';
import { PillGlyph } from '../pills/PillGlyph';
import { Hint } from './MedicationScheduleSections';
import { PillPhoto } from './PillPhoto';

/** What the pill and its pack look like. */
export function MedicationAppearanceSections({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { state, setters } = form;
  const colors = [state.color1, state.color2];
  return (
    <>
      <FormSection title={t('health.med_form.label_appearance')}>
        <TileGrid
          label={t('health.med_form.label_appearance')}
          columns={4}
          tiles={PILL_FORMS.map((form) => ({
            value: form,
            label: t(`health.med_form.form_${form}`),
            picture: (
              <View style={styles.pill}>
                <PillGlyph size={1.2} appearance={{ form, colors }} />
              </View>
            ),
          }))}
          value={state.pillForm}
          onChange={setters.setPillForm}
        />
      </FormSection>
      <FormSection title={t('health.med_form.label_pill_photo')}>
        <PillPhoto form={form} />
      </FormSection>
      <FormSection title={t('health.med_form.label_photos')}>
        <PackPhotos form={form} />
        <Hint text={t('health.med_form.photos_hint')} />
      </FormSection>
    </>
  );
}

function PackPhotos({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { ink, inkText, outline } = useFormColors();
  const { isUploading, pick } = form.packPhoto;
  const { photoUrls } = form.state;
  const name = t('health.med_form.label_photos');
  return (
    <SideScroller style={styles.scroller} contentStyle={styles.photos}>
      {photoUrls.map((url, index) => (
        <View key={url}>
          <Image source={url} contentFit="cover" alt={`${name} ${index + 1}`} style={styles.photo} />
          <Pressable
            role="button"
            aria-label={`${t('common.delete')}: ${name} ${index + 1}`}
            hitSlop={10}
            onPress={() => form.setters.setPhotoUrls((urls) => urls.filter((one) => one !== url))}
            style={({ pressed }) => [styles.remove, { backgroundColor: ink }, pressed && { opacity: 0.7 }]}
          >
            <Glyph family="rounded" name="close" size={14} color={inkText} />
          </Pressable>
        </View>
      ))}
      {photoUrls.length < MOST_PHOTOS ? (
        <Pressable
          role="button"
          aria-label={`${t('controls.add')}: ${name}`}
          aria-busy={isUploading}
          disabled={isUploading}
          onPress={pick}
          style={({ pressed }) => [
            styles.photo,
            styles.add,
            { borderColor: outline },
            pressed && { opacity: 0.6 },
          ]}
        >
          {isUploading ? (
            <Spinner size={18} color={colors.textSecondary} />
          ) : (
            <Glyph family="rounded" name="add" size={24} color={colors.textSecondary} />
          )}
        </Pressable>
      ) : null}
    </SideScroller>
  );
}

const styles = StyleSheet.create({
  pill: { height: 34, justifyContent: 'center' },
  scroller: { flexGrow: 0 },
  photos: { gap: SPACE.m, padding: SPACE.l, paddingBottom: SPACE.s },
  photo: { width: 76, height: 76, borderRadius: RADIUS.card },
  add: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderStyle: 'dashed' },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
