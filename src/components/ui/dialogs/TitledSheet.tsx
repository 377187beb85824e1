import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HeaderButton } from '@/components/ui/header/HeaderButton';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { BottomSheet } from './BottomSheet';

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
  const { colors } = useThemeContext();
  return (
    <BottomSheet visible={visible} drag="down" label={title} closeLabel={t('common.close')} onClose={onClose}>
      <View style={styles.head}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <HeaderButton
          icon="close"
          iconFamily="rounded"
          accessibilityLabel={t('common.close')}
          onPress={onClose}
        />
      </View>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingLeft: 20,
    paddingRight: SPACE.m,
    paddingTop: SPACE.xs,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 20, paddingVertical: SPACE.m },
});
