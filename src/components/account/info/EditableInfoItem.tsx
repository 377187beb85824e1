import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { LimitedInput } from '@/components/ui/form';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { EditIcon } from '@/components/ui/header';
import { RADIUS, useThemeContext, withAlpha } from '@/components/ui/theme';
import { accountInfoStyles } from './accountInfoStyles';
import { InfoRow, InfoValue } from './InfoRow';

interface Props {
  label: string;
  value: string;
  /** What has been typed; null while nobody edits. */
  editValue: string | null;
  isSaving: boolean;
  maxLength: number;
  placeholder: string;
  onPress: () => void;
  onChangeText: (text: string) => void;
  onSave: () => void;
  onCancel: () => void;
}

/** A row whose value can be changed in its place. */
export function EditableInfoItem({ label, value, editValue, onPress, ...editing }: Props) {
  const { colors } = useThemeContext();
  // What was left unsaved stands open without being asked for, and then the keyboard stays away.
  const [isAskedFor, setIsAskedFor] = useState(false);
  if (editValue !== null)
    return <EditedItem label={label} editValue={editValue} autoFocus={isAskedFor} {...editing} />;
  const edit = () => {
    setIsAskedFor(true);
    onPress();
  };
  return (
    <InfoRow label={label} onPress={edit}>
      <InfoValue>{value}</InfoValue>
      <EditIcon size={16} color={colors.textSecondary} />
    </InfoRow>
  );
}

function EditedItem({
  label,
  editValue,
  autoFocus,
  isSaving,
  maxLength,
  placeholder,
  onChangeText,
  onSave,
  onCancel,
}: Omit<Props, 'value' | 'onPress' | 'editValue'> & { editValue: string; autoFocus: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.item, { borderBottomColor: colors.divider }]}>
      <Text style={[accountInfoStyles.label, { color: colors.text }]}>{label}</Text>
      <View style={styles.line}>
        <LimitedInput
          autoFocus={autoFocus}
          selectTextOnFocus
          aria-label={label}
          value={editValue}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={colors.textSecondary}
          returnKeyType="done"
          blurOnSubmit={false}
          readOnly={isSaving}
          onChangeText={onChangeText}
          onSubmitEditing={onSave}
          style={[styles.input, { color: colors.text, backgroundColor: withAlpha(colors.text, 0x0d) }]}
        />
        {isSaving ? (
          <Spinner size="small" color={colors.textSecondary} style={styles.button} />
        ) : (
          <>
            <IconButton
              icon="close"
              label={t('common.cancel')}
              color={colors.textSecondary}
              onPress={onCancel}
            />
            <IconButton icon="checkmark" label={t('common.save')} color={colors.text} onPress={onSave} />
          </>
        )}
      </View>
    </View>
  );
}

interface IconButtonProps {
  icon: RoundedGlyph;
  label: string;
  color: string;
  onPress: () => void;
}

const IconButton = ({ icon, label, color, onPress }: IconButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && accountInfoStyles.pressed]}
  >
    <Glyph family="rounded" name={icon} size={22} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  item: { marginLeft: 16, paddingTop: 14, paddingBottom: 8, borderBottomWidth: StyleSheet.hairlineWidth },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 6, paddingRight: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: RADIUS.button,
    fontSize: 16,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
