import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { DialogFrame } from '@/components/ui/dialogs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A dialog with one thing to choose; the choice closes it. */
export function ChoiceDialog({ visible, title, onClose, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <DialogFrame visible={visible} label={title} onRequestClose={onClose} onBackdropPress={onClose}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      {children}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SPACE.l, fontSize: TEXT_SIZE.title, fontWeight: '700', textAlign: 'center' },
});
