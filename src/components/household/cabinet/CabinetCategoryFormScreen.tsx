/*
 * Shows the form for a cabinet category: icon, name, type and a live preview. The values live in
 * useCategoryForm; the fields write through its setters, and the preview is drawn from the same
 * state, so it follows each change at once. Saving and deleting are handed to the form's own
 * handlers. The emoji picker sits beside the page, not inside it, and this screen itself remembers
 * only whether it is open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { EmojiPicker, FormSection, LimitedInput, useFormColors } from '@/components/ui/form';
import { fittingSize, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { getTypeConfig } from '@/domain/household/cabinetTypes';
import { useCategoryForm } from '@/hooks/household/useCategoryForm';
import { TypePills } from './TypePills';

/**
 * Serves both the input's limit and the counter beside it, so the two cannot drift apart. The
 * counter takes the name as typed: "Tea" gives 3/20.
 */
const NAME_LENGTH = 20;
/** Between the edges of the screen and the text of the name. */
const BESIDE_NAME = 158;

/** Makes a category of the cabinet, or edits one. */
export function CabinetCategoryFormScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  // Without an id the form is for a new category. isEditing then picks the title, offers deletion
  // and decides whether the name takes the focus on opening.
  const form = useCategoryForm(id);
  const { state, setters, isEditing } = form;
  // The picked emoji does not pass through here; it goes straight into the form with setIcon.
  const [isPickingIcon, setIsPickingIcon] = useState(false);
  // Read with the hook so that the placeholder is fitted anew when the window changes, as on
  // rotation.
  const { width } = useWindowDimensions();
  // Stands in for a missing name in two places, the placeholder and the preview. As its length
  // differs by language, its font size is worked out from the room there is: on a screen 390 wide
  // that is 390 - 158 = 232. As soon as something is typed, the usual field size applies again.
  const example = t('cabinet.category_form.name_placeholder');
  // Supplies the emoji and the colour for as long as the category has none of its own.
  const type = getTypeConfig(state.type);
  // With || an empty string falls back too, not just a missing value. Until an icon is picked,
  // choosing another type therefore changes the button, the preview and the picker's selection
  // together.
  const icon = state.icon || type.emoji;
  // canSave looks at the trimmed name, while the counter does not trim: three spaces show 3/20 and
  // still leave canSave false. Leaving onDelete undefined for a new category tells the page that
  // there is nothing to delete.
  return (
    <>
      <RecordFormPage
        form={form}
        title={t(isEditing ? 'cabinet.category_form.edit_title' : 'cabinet.category_form.add_title')}
        canSave={state.name.trim() !== ''}
        onSave={form.handleSave}
        onDelete={isEditing ? form.handleDelete : undefined}
      >
        <FormSection title={t('cabinet.category_form.name')}>
          <View style={styles.naming}>
            <Pressable
              role="button"
              aria-label={t('common.select_icon')}
              onPress={() => setIsPickingIcon(true)}
              style={({ pressed }) => [styles.icon, { backgroundColor: well }, pressed && { opacity: 0.7 }]}
            >
              <Text style={styles.emoji}>{icon}</Text>
            </Pressable>
            <View style={styles.field}>
              <LimitedInput
                value={state.name}
                onChangeText={setters.setName}
                maxLength={NAME_LENGTH}
                autoFocus={!isEditing}
                aria-label={t('cabinet.category_form.name')}
                placeholder={example}
                placeholderTextColor={colors.input.placeholder}
                returnKeyType="done"
                onSubmitEditing={form.handleSave}
                style={[
                  styles.name,
                  { color: colors.text, backgroundColor: well },
                  !state.name && { fontSize: fittingSize(example, width - BESIDE_NAME, TEXT_SIZE.field, 10) },
                ]}
              />
              <Text style={[styles.counter, { color: colors.textSecondary }]}>
                {`${state.name.length}/${NAME_LENGTH}`}
              </Text>
            </View>
          </View>
        </FormSection>
        <FormSection title={t('cabinet.category_form.type')}>
          <Text style={[styles.hint, { color: colors.textSecondary }]}>
            {t('cabinet.category_form.type_hint')}
          </Text>
          <TypePills value={state.type} onChange={setters.setType} />
        </FormSection>
        <FormSection title={t('cabinet.category_form.preview')}>
          <View style={styles.preview}>
            <View style={[styles.badge, { backgroundColor: withAlpha(state.color || type.color, 0x20) }]}>
              <Text style={styles.badgeEmoji}>{icon}</Text>
            </View>
            <Text
              numberOfLines={1}
              style={[styles.previewName, { color: state.name ? colors.text : colors.textSecondary }]}
            >
              {state.name || example}
            </Text>
          </View>
        </FormSection>
      </RecordFormPage>
      <EmojiPicker
        visible={isPickingIcon}
        selectedEmoji={icon}
        onSelect={setters.setIcon}
        onClose={() => setIsPickingIcon(false)}
      />
    </>
  );
}

/**
 * The icon button is 50 high and the name at least 50, so they line up. The field and the
 * preview's name take the remaining width.
 */
const styles = StyleSheet.create({
  naming: { flexDirection: 'row', gap: SPACE.m, padding: SPACE.l },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  emoji: { fontSize: 24 },
  field: { flex: 1, gap: SPACE.xs },
  name: { minHeight: 50, paddingHorizontal: SPACE.l, borderRadius: 16, fontSize: TEXT_SIZE.field },
  counter: { fontSize: TEXT_SIZE.tiny, textAlign: 'right' },
  hint: { marginTop: SPACE.l, marginHorizontal: SPACE.l, fontSize: TEXT_SIZE.small, lineHeight: 18 },
  preview: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.l },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.button,
  },
  badgeEmoji: { fontSize: 20 },
  previewName: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
