import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { useWindowInsets } from '@/components/ui/screen';
import { HEADER_HEIGHT, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface SelectTextSheetProps {
  visible: boolean;
  text: string;
  onClose: () => void;
}

/** A message's text on a page of its own, to select any part of it. */
export function SelectTextSheet({ visible, text, onClose }: SelectTextSheetProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { top, bottom } = useWindowInsets();
  return (
    <ModalLayer visible={visible} animation="slide" label={t('chat.select_text')} onRequestClose={onClose}>
      <View style={[styles.page, { paddingTop: top, backgroundColor: colors.background }]}>
        <View style={styles.header}>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {t('chat.select_text')}
          </Text>
          <Pressable role="button" aria-label={t('common.close')} hitSlop={10} onPress={onClose}>
            <Glyph family="rounded" name="close" size={26} color={colors.text} />
          </Pressable>
        </View>
        <ScrollView contentContainerStyle={[styles.body, { paddingBottom: bottom + SPACE.xxl }]}>
          <Text selectable style={[styles.text, { color: colors.text }]}>
            {text}
          </Text>
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_HEIGHT,
    paddingHorizontal: SPACE.l,
  },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600' },
  body: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: SPACE.l },
  text: { fontSize: 17, lineHeight: 27 },
});
