import { type ReactNode, useRef } from 'react';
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
  /** What comes in above leaves the end of the content where it is, under the finger. */
  growsUp?: boolean;
  /** Asks the owner to close the sheet, which never does it by itself. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet with a title and a way out; what it holds scrolls. */
export function TitledSheet({ visible, title, share = 1, growsUp, onClose, children }: Props) {
  const { t } = useLocalization();
  const body = useRef<ScrollView>(null);
  const maxHeight = useWindowDimensions().height * share;
  return (
    <BottomSheet visible={visible} drag="down" label={title} closeLabel={t('common.close')} onClose={onClose}>
      <SheetHead title={title} onClose={onClose} />
      <ScrollView
        ref={body}
        bounces={false}
        onContentSizeChange={() => growsUp && body.current?.scrollToEnd({ animated: false })}
        style={[styles.scroll, { maxHeight }]}
        contentContainerStyle={styles.body}
      >
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 20, paddingVertical: SPACE.m },
});
