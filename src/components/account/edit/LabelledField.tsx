import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { RADIUS, useThemeContext } from '@/components/ui/theme';

/** A text field under its name. */
export function LabelledField({ label, ...input }: TextInputProps & { label: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.field}>
      <Text aria-hidden style={[styles.label, { color: colors.text }]}>
        {label}
      </Text>
      <TextInput
        aria-label={label}
        placeholderTextColor={colors.input.placeholder}
        {...input}
        style={[
          styles.input,
          {
            color: colors.input.text,
            backgroundColor: colors.input.background,
            borderColor: colors.input.border,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 20, gap: 8 },
  label: { fontSize: 14, fontWeight: '600' },
  input: {
    minHeight: 50,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: RADIUS.button + 2,
    fontSize: 16,
  },
});
