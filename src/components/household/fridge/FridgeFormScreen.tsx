import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { CustomDialog } from '@/components/ui/dialogs';
import { FormSection, FormTip, useFeatureTipState } from '@/components/ui/form';
import { TileGrid } from '@/components/ui/form/TileGrid';
import { FRIDGE_CATEGORIES } from '@/domain/household/fridgeCategories';
import { FRIDGE_STORAGE_TYPES } from '@/domain/household/fridgeVocabulary';
import { useFridgeForm } from '@/hooks/household/useFridgeForm';
import { NameCard } from '../form/NameCard';
import { QuantityField } from '../form/QuantityField';
import { UnitField } from '../form/UnitField';
import { CategoryPicture } from './CategoryPicture';
import { ExpiryDateCard } from './ExpiryDateCard';

const NAME_LENGTH = 50;

/** Puts food into the fridge, or edits what is there. */
export function FridgeFormScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const form = useFridgeForm(id);
  const { state, setters, isEditing, isSaving } = form;
  const tip = useFeatureTipState('fridge_form');
  const hasTips = !isEditing && tip.loaded;
  const [isAsking, setIsAsking] = useState(false);
  const canSave = state.name.trim() !== '';
  return (
    <>
      <RecordFormPage
        form={form}
        title={t(isEditing ? 'fridge.form.edit_title' : 'fridge.form.add_title')}
        canSave={canSave}
        onSave={form.handleSubmit}
        saveText={t(
          isSaving
            ? 'fridge.form.saving'
            : isEditing
              ? 'fridge.form.update_item'
              : 'fridge.form.add_to_fridge',
        )}
        onDelete={isEditing ? () => setIsAsking(true) : undefined}
      >
        <FormTip
          tips={[t('tips.fridge_form_0'), t('tips.fridge_form_1'), t('tips.fridge_form_2')]}
          visible={hasTips && tip.expanded}
          onDismiss={tip.collapse}
        />
        <NameCard
          picture={<CategoryPicture category={state.category} />}
          name={state.name}
          placeholder={t('fridge.form.item_name_placeholder')}
          isCounted
          maxLength={NAME_LENGTH}
          onNameChange={form.handleNameChange}
          onToggleTip={hasTips ? tip.toggle : null}
        />
        <FormSection title={t('fridge.form.category')}>
          <TileGrid
            label={t('fridge.form.category')}
            tiles={FRIDGE_CATEGORIES.map(({ key, doodle }) => ({
              value: key as string,
              label: t(`fridge.categories.${key}`),
              doodle,
            }))}
            value={state.category}
            onChange={form.handleCategorySelect}
            shrinks
          />
        </FormSection>
        <FormSection title={t('fridge.form.storage_type')}>
          <TileGrid
            label={t('fridge.form.storage_type')}
            tiles={FRIDGE_STORAGE_TYPES.map(({ key, doodle }) => ({
              value: key,
              label: t(`fridge.storage.${key}`),
              doodle,
            }))}
            value={state.storageType}
            onChange={setters.setStorageType}
          />
        </FormSection>
        <FormSection title={t('fridge.form.quantity_and_unit')}>
          <QuantityField
            label={t('fridge.form.quantity')}
            value={state.quantity}
            onChange={setters.setQuantity}
          />
          <UnitField value={state.unit} onChange={form.handleUnitSelect} />
        </FormSection>
        <ExpiryDateCard value={state.expiryDate} onChange={setters.setExpiryDate} />
      </RecordFormPage>
      <CustomDialog
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        icon="trash"
        title={t('fridge.form.delete_confirm_title')}
        message={t('fridge.form.delete_confirm_message', { name: state.name })}
        primaryButton={{
          text: t('fridge.form.delete_item'),
          onPress() {
            setIsAsking(false);
            form.confirmDelete();
          },
        }}
        secondaryButton={{ text: t('fridge.form.cancel'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
