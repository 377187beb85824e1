import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, type TextInput, type TextInputProps, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GrowingField, useFormColors } from '@/components/ui/form';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { FormCard } from './FormCard';

interface Props {
  title: string;
  description: string;
  onTitleChange: (title: string) => void;
  onDescriptionChange: (description: string) => void;
  /** In the corner of the card. */
  accessory?: ReactNode;
}

/** What is to be done. */
export function TaskBasicInfo({ title, description, onTitleChange, onDescriptionChange, accessory }: Props) {
  const { t } = useLocalization();
  const descriptionField = useRef<TextInput>(null);
  return (
    <FormCard>
      <CountedField
        label={t('task_form.task_title_required')}
        accessory={accessory}
        value={title}
        // Pasted ones would hide all but the first line in lists.
        onChangeText={(text) => onTitleChange(text.replace(/\s*[\r\n]+\s*/g, ' '))}
        placeholder={t('task_form.task_title_placeholder')}
        maxLength={100}
        maxHeight={120}
        // A title has no line breaks; the key leads on.
        submitBehavior="submit"
        returnKeyType="next"
        onSubmitEditing={() => descriptionField.current?.focus()}
        testID="task-title-input"
        style={styles.title}
      />
      <CountedField
        ref={descriptionField}
        label={t('task_form.task_description')}
        value={description}
        onChangeText={onDescriptionChange}
        placeholder={t('task_form.task_description_placeholder')}
        maxLength={5000}
        maxHeight={280}
        style={styles.description}
      />
    </FormCard>
  );
}

interface FieldProps extends TextInputProps {
  ref?: React.RefObject<TextInput | null>;
  label: string;
  accessory?: ReactNode;
  value: string;
  maxLength: number;
  maxHeight: number;
}

function CountedField({ label, accessory, style, ...field }: FieldProps) {
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  return (
    <View style={styles.group}>
      <View style={styles.heading}>
        <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
        {accessory}
      </View>
      <GrowingField
        {...field}
        // A title from elsewhere may be longer; the phone would cut it off unseen.
        maxLength={Math.max(field.maxLength, field.value.length)}
        aria-label={label}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.field, { color: colors.text, backgroundColor: well }, style]}
      />
      <Text style={[styles.count, { color: colors.textSecondary }]}>
        {field.value.length}/{field.maxLength}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: SPACE.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, minHeight: 24, marginBottom: 6 },
  label: { flex: 1, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  field: {
    paddingHorizontal: SPACE.m,
    paddingVertical: 10,
    borderRadius: RADIUS.small,
    textAlignVertical: 'top',
  },
  title: { minHeight: 46, fontSize: 17, lineHeight: 24, fontWeight: '500' },
  description: { minHeight: 86, fontSize: TEXT_SIZE.body, lineHeight: 22 },
  count: { alignSelf: 'flex-end', marginTop: 4, fontSize: 11, fontVariant: ['tabular-nums'] },
});
