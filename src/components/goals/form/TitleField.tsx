import { StyleSheet } from 'react-native';
import { TitleInput } from '@/components/ui/form';
import { TEXT_SIZE } from '@/components/ui/theme';
import { TITLE_LENGTH } from '@/domain/goals/goal';

interface Props {
  value: string;
  placeholder: string;
  autoFocus: boolean;
  onChange: (value: string) => void;
}

export function TitleField({ value, placeholder, autoFocus, onChange }: Props) {
  return (
    <TitleInput
      value={value}
      onChangeText={onChange}
      autoFocus={autoFocus}
      maxLength={TITLE_LENGTH}
      placeholder={placeholder}
      style={!value && styles.empty}
    />
  );
}

// A whole question has to fit into it.
const styles = StyleSheet.create({ empty: { fontSize: TEXT_SIZE.body, fontWeight: '500' } });
