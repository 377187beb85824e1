import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE } from '@/components/ui/theme';
import { BottomSheet } from './BottomSheet';
import { SheetHead } from './SheetHead';

interface Props {
  visible: boolean;
  title: string;
  /** The most that its content takes of the window's height, so that one sees what it is about; left out, all. */
  share?: number;
  /** Asks the owner to close the sheet, which never does it by itself. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet with a title and a way out; what it holds scrolls. */
export function TitledSheet({ visible, title, share = 1, onClose, children }: Props) {
  const { t } = useLocalization();
  const maxHeight = useWindowDimensions().height * share;
  return (
    <BottomSheet visible={visible} drag="down" label={title} closeLabel={t('common.close')} onClose={onClose}>
      <SheetHead title={title} onClose={onClose} />
      <ScrollView bounces={false} style={[styles.scroll, { maxHeight }]} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 20, paddingVertical: SPACE.m },
});
