import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';

/** A text field that says when it is full: a phone leaves out what doesn't fit, such as the end of what was pasted. */
export function LimitedInput({ onChangeText, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) {
  const { value = '', maxLength = Infinity } = rest;
  const { t, locale } = useLocalization();
  const { showWarning } = useToast();
  const change = (text: string) => {
    onChangeText?.(text);
    if (text.length < maxLength || text.length <= value.length) return;
    showWarning(
      t('controls.text_full'),
      t('controls.text_full_desc', { most: maxLength.toLocaleString(locale) }),
    );
  };
  return <TextInput {...rest} onChangeText={change} />;
}
