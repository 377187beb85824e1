import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '@/components/ui/dialogs';
import { DraftNote } from '@/components/ui/form';
import { BackButton, HeaderSaveButton } from '@/components/ui/header';
import { AboveKeyboard, useWindowInsets } from '@/components/ui/screen';
import { HEADER_HEIGHT, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  visible: boolean;
  label: string;
  /** Every way out keeps what was written. */
  onClose: () => void;
  /** Given it, the page tells that it holds what was left unsaved. */
  onDiscardDraft?: () => void;
  /** Beside the button that saves. */
  accessory?: ReactNode;
  children: ReactNode;
}

/** A page of its own over a screen, to write in peace. */
export function FullScreenEditor({ visible, label, onClose, onDiscardDraft, accessory, children }: Props) {
  const { colors } = useThemeContext();
  const { top } = useWindowInsets();
  return (
    <ModalLayer visible={visible} animation="slide" label={label} onRequestClose={onClose}>
      <View style={[styles.page, { paddingTop: top, backgroundColor: colors.background }]}>
        <View style={styles.header}>
          <BackButton onPress={onClose} />
          <View style={styles.end}>
            {accessory}
            <HeaderSaveButton loading={false} onPress={onClose} />
          </View>
        </View>
        {onDiscardDraft ? <DraftNote onDiscard={onDiscardDraft} style={styles.note} /> : null}
        <AboveKeyboard>{children}</AboveKeyboard>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_HEIGHT,
    paddingHorizontal: SPACE.s,
  },
  note: { marginHorizontal: 20, marginBottom: SPACE.l },
  end: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
});
