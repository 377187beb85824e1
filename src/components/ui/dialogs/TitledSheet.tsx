import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE } from '@/components/ui/theme';
import { BottomSheet } from './BottomSheet';
import { SheetHead } from './SheetHead';

interface Props {
  visible: boolean;
  title: string;
  /** Asks the owner to close the sheet, which never does it by itself. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet with a title and a way out; what it holds scrolls. */
export function TitledSheet({ visible, title, onClose, children }: Props) {
  const { t } = useLocalization();
  return (
    <BottomSheet visible={visible} drag="down" label={title} closeLabel={t('common.close')} onClose={onClose}>
      <SheetHead title={title} onClose={onClose} />
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 20, paddingVertical: SPACE.m },
});
