import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import type { DoodleName } from '@/domain/vocabulary';
import { EmojiGrid } from './EmojiGrid';
import { EmojiTabs } from './EmojiTabs';

interface EmojiPickerProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (emoji: string) => void;
  selectedEmoji?: string;
  /** Draws the emoji it knows as doodles and leaves out the others. */
  doodleFor?: (emoji: string) => DoodleName | null | undefined;
}

/** Chooses an item's icon in a sheet at the foot of the screen. */
export function EmojiPicker({ visible, onClose, onSelect, selectedEmoji, doodleFor }: EmojiPickerProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { bottom } = useWindowInsets();
  const window = useWindowDimensions();
  const [category, setCategory] = useState<string | null>(null);

  const choose = (emoji: string) => {
    onSelect(emoji);
    onClose();
  };
  return (
    <ModalLayer visible={visible} animation="slide" label={t('common.select_icon')} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View
          style={[
            styles.sheet,
            {
              maxHeight: window.height * 0.7,
              paddingBottom: bottom + 12,
              backgroundColor: colors.card.background,
            },
          ]}
        >
          <View style={styles.header}>
            <Text role="heading" style={[styles.title, { color: colors.text }]}>
              {t('common.select_icon')}
            </Text>
            <Pressable
              role="button"
              hitSlop={8}
              onPress={onClose}
              style={({ pressed }) => pressed && { opacity: 0.6 }}
            >
              <Text style={[styles.close, { color: colors.text }]}>{t('common.close')}</Text>
            </Pressable>
          </View>
          <EmojiTabs current={category} onChange={setCategory} />
          <ScrollView contentContainerStyle={styles.grid}>
            <EmojiGrid
              category={category}
              width={Math.min(window.width, SHEET_WIDTH) - 2 * EDGE}
              selectedEmoji={selectedEmoji}
              doodleFor={doodleFor}
              onSelect={choose}
            />
          </ScrollView>
        </View>
      </View>
    </ModalLayer>
  );
}

const EDGE = 16;
const SHEET_WIDTH = 520;

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  sheet: {
    width: '100%',
    maxWidth: SHEET_WIDTH,
    borderTopLeftRadius: RADIUS.paper,
    borderTopRightRadius: RADIUS.paper,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: EDGE,
  },
  title: { flexShrink: 1, fontSize: 18, fontWeight: '600' },
  close: { fontSize: 16, fontWeight: '500' },
  // Two rows, so that the sheet keeps its height from tab to tab.
  grid: { minHeight: 116, alignItems: 'center', paddingHorizontal: EDGE, paddingVertical: 12 },
});
