import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import type { MessageMenuPosition } from '../types';
import { type MenuEntry, MenuItem } from './MenuItem';
import { fitEntries, MENU_PADDING } from './menuPosition';

interface MessageMenuProps {
  position: MessageMenuPosition;
  entries: readonly MenuEntry[];
  onClose: () => void;
}

const GAP = 8;
/** With a label of two lines. */
const ROW_HEIGHT = 74;

/** What can be done with a message, in a strip whose arrow points to its bubble. */
export function MessageMenu({ position, entries, onClose }: MessageMenuProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const window = useWindowDimensions();
  const insets = useWindowInsets();
  const { bubbleY, bubbleHeight, arrowDown } = position;
  const labels = entries.map(({ label }) => label);
  const { rows, perRow, left, arrowLeft, width } = fitEntries(position, labels, window);
  const fill = colors.card.background;
  // A long message may end below the window.
  const lowest = window.height - insets.bottom - GAP - rows * ROW_HEIGHT;
  const place = arrowDown
    ? { bottom: window.height - bubbleY + GAP }
    : { top: Math.min(bubbleY + bubbleHeight + GAP, lowest) };
  const arrow = arrowDown
    ? { bottom: -ARROW, borderTopWidth: ARROW, borderTopColor: fill }
    : { top: -ARROW, borderBottomWidth: ARROW, borderBottomColor: fill };
  return (
    <ModalLayer visible label={t('chat.conversation.more_actions')} onRequestClose={onClose}>
      <View style={[styles.menu, styles[currentTheme], place, { left, width, backgroundColor: fill }]}>
        <View style={[styles.arrow, { left: arrowLeft }, arrow]} />
        <View role="menu" aria-modal>
          {Array.from({ length: rows }, (_, row) => (
            <View key={entries[row * perRow]?.label} style={styles.row}>
              {entries.slice(row * perRow, (row + 1) * perRow).map((entry) => (
                <MenuItem key={entry.label} width={`${100 / perRow}%`} {...entry} />
              ))}
            </View>
          ))}
        </View>
      </View>
      {/* Behind the menu, but after it for those who go from one thing to the next. */}
      <Pressable
        role="button"
        aria-label={t('common.close')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
    </ModalLayer>
  );
}

const ARROW = 8;

const styles = StyleSheet.create({
  menu: { position: 'absolute', zIndex: 1, padding: MENU_PADDING, borderRadius: RADIUS.small },
  light: { boxShadow: '0 6px 24px rgba(17, 24, 39, 0.16)' },
  dark: { borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(255, 255, 255, 0.16)' },
  row: { flexDirection: 'row' },
  arrow: {
    position: 'absolute',
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
