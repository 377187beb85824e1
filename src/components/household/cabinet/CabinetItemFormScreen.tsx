/*
 * Shows the form for one supply, from picture and name through category, amount and dates to photo
 * and notes. The values live in useCabinetItemForm, and the sections below are controlled by its
 * state and setters. A photo is uploaded on its own, and its address enters that state when it is
 * done; until then the page is treated as saving. The tips, the emoji picker and the list of
 * categories come from outside the form's state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import {
  EmojiPicker,
  FormSection,
  FormTip,
  formStyles,
  LimitedInput,
  TextSection,
  useFeatureTipState,
  useFormColors,
} from '@/components/ui/form';
import { ChipField } from '@/components/ui/form/ChipField';
import { TileGrid } from '@/components/ui/form/TileGrid';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { unitText } from '@/domain/household/amountText';
import { DEFAULT_ITEM_ICON } from '@/domain/household/cabinetItem';
import {
  CABINET_UNITS,
  cabinetEmojiDoodle,
  getCategoryDisplayName,
  getTypeConfig,
} from '@/domain/household/cabinetTypes';
import { isNamed } from '@/domain/records/recordWrites';
import { useCabinetItemForm } from '@/hooks/household/useCabinetItemForm';
import { usePhotoUpload } from '@/hooks/photo/usePhotoUpload';
import { cabinetCategories } from '@/sync/household/cabinet';
import { NameCard } from '../form/NameCard';
import { QuantityField } from '../form/QuantityField';
import { ConsumptionSection } from './ConsumptionSection';
import { ItemPicture } from './ItemPicture';
import { SupplyPhoto } from './SupplyPhoto';

/** Puts a supply into the cabinet, or edits one. */
export function CabinetItemFormScreen(params: { id?: string; categoryId?: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  // An id means editing that supply; params may instead carry the category in which a new one is
  // to start.
  const form = useCabinetItemForm(params);
  const { state, setters, record, isEditing } = form;
  // Read from the store with a hook, so a category that is added or renamed meanwhile shows up
  // among the tiles.
  const categories = cabinetCategories.useRecords();
  const { categoryId } = state;
  // Compared with isNamed instead of by plain equality of ids, so the id in the state need not be
  // the one the record shows now. With no category, or one that is not in the list, this is
  // undefined: the "uncategorized" tile is marked and the picture gets no type. The state itself
  // is left as it is.
  const category = categoryId === null ? undefined : categories.find((known) => isNamed(categoryId, known));
  // The use names what the photo belongs to: the record's clientId if there is one, else the id
  // from the route, else "new". A supply opened with id 7 and no clientId gives "supply 7". The
  // result goes through setImageUrl, so it is stored with the rest when the form is saved.
  const photo = usePhotoUpload({
    use: `supply ${record?.clientId ?? params.id ?? 'new'}`,
    filename: 'cabinet-item.jpg',
    isSquare: true,
    texts: PHOTO_TEXTS,
    onUploaded: setters.setImageUrl,
  });
  // Kept under a name of its own for this form, and holds whether the tips are unfolded.
  const tip = useFeatureTipState('cabinet_form');
  // Tips are for adding only, and wait until their remembered state is loaded, so they do not
  // flash up and fold away. Until then the name card gets null in place of a toggle.
  const hasTips = !isEditing && tip.loaded;
  // Just the picker's visibility; the icon itself belongs to the form.
  const [isPickingIcon, setIsPickingIcon] = useState(false);
  // What was chosen last must not be missing.
  const isBusy = form.isSaving || photo.isUploading;
  // A name of nothing but spaces does not count.
  const canSave = state.name.trim() !== '';
  // The order matters, as later styles win over the shared ones from formStyles.
  const field = [formStyles.input, styles.field, { color: colors.text, backgroundColor: well }];
  // The page gets a copy of the form whose isSaving also covers a running upload; form itself
  // stays unchanged. The tiles use the categories' present ids, so value has to be category.id and
  // not the id in the state, or no tile might match. An empty icon is shown in the picker as
  // DEFAULT_ITEM_ICON, without being written to the state.
  return (
    <>
      <RecordFormPage
        form={{ ...form, isSaving: isBusy }}
        title={t(isEditing ? 'cabinet.form.edit_title' : 'cabinet.form.add_title')}
        canSave={canSave}
        onSave={form.handleSave}
        saveText={t('common.save')}
        onDelete={isEditing ? form.handleDelete : undefined}
      >
        <FormTip
          tips={[t('tips.cabinet_form_0'), t('tips.cabinet_form_1'), t('tips.cabinet_form_2')]}
          visible={hasTips && tip.expanded}
          onDismiss={tip.collapse}
        />
        <NameCard
          picture={
            <ItemPicture icon={state.icon} type={category?.type} onPress={() => setIsPickingIcon(true)} />
          }
          name={state.name}
          placeholder={t('cabinet.form.name_placeholder')}
          maxLength={200}
          onNameChange={setters.setName}
          onToggleTip={hasTips ? tip.toggle : null}
        />
        <FormSection title={t('cabinet.form.category')}>
          <TileGrid<number | null>
            label={t('cabinet.form.category')}
            tiles={[
              { value: null, label: t('cabinet.uncategorized'), doodle: 'box' },
              ...categories.map(({ id, name, type }) => ({
                value: id,
                label: getCategoryDisplayName(name, t),
                doodle: getTypeConfig(type).doodle,
              })),
            ]}
            value={category?.id ?? null}
            onChange={setters.setCategoryId}
          />
        </FormSection>
        <FormSection title={t('cabinet.form.brand')}>
          <View style={styles.padded}>
            <LimitedInput
              value={state.brand}
              onChangeText={setters.setBrand}
              maxLength={200}
              aria-label={t('cabinet.form.brand')}
              placeholder={t('cabinet.form.brand_placeholder')}
              placeholderTextColor={colors.input.placeholder}
              returnKeyType="done"
              style={field}
            />
          </View>
        </FormSection>
        <FormSection title={t('cabinet.form.quantity')}>
          <QuantityField
            label={t('cabinet.form.quantity')}
            value={state.quantity}
            onChange={setters.setQuantity}
          />
          <ChipField
            label={t('cabinet.form.unit')}
            choices={CABINET_UNITS.map((unit) => ({
              value: unit as string,
              text: unitText(unit, 'cabinet.units', t),
            }))}
            value={state.unit}
            onChange={setters.setUnit}
          />
        </FormSection>
        <ConsumptionSection state={state} setters={setters} />
        <SupplyPhoto url={state.imageUrl} photo={photo} onRemove={() => setters.setImageUrl(null)} />
        <TextSection
          label={t('cabinet.form.notes')}
          placeholder={t('cabinet.form.notes_placeholder')}
          maxLength={10_000}
          value={state.notes}
          onChange={setters.setNotes}
        />
      </RecordFormPage>
      <EmojiPicker
        visible={isPickingIcon}
        selectedEmoji={state.icon || DEFAULT_ITEM_ICON}
        doodleFor={cabinetEmojiDoodle}
        onSelect={setters.setIcon}
        onClose={() => setIsPickingIcon(false)}
      />
    </>
  );
}

/**
 * Outside the component, so it is the same object on each drawing. With as const the keys keep
 * their literal types instead of widening to string.
 */
const PHOTO_TEXTS = {
  refused: 'cabinet.form.image_permission_denied',
  failed: 'cabinet.form.image_upload_error',
  uploaded: 'cabinet.form.image_upload_success',
} as const;

/**
 * The brand's input stretches to the full width inside its padding.
 */
const styles = StyleSheet.create({
  padded: { padding: SPACE.l },
  field: { alignSelf: 'stretch' },
});
