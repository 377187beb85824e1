import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { RADIUS, useThemeContext } from '@/components/ui/theme';
import type { MessageMenuPosition } from '../types';
import { MenuItem, type MenuItemProps } from './MenuItem';
import { MENU_PADDING } from './menuPosition';

interface MessageMenuProps {
  position: MessageMenuPosition;
  entries: readonly MenuItemProps[];
  onClose: () => void;
}

const GAP = 8;

/** What can be done with a message, in a strip whose arrow points to its bubble. */
export function MessageMenu({ position, entries, onClose }: MessageMenuProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const window = useWindowDimensions();
  const { bubbleY, bubbleHeight, arrowDown, arrowLeft, left, width } = position;
  const fill = colors.card.background;
  const place = arrowDown ? { bottom: window.height - bubbleY + GAP } : { top: bubbleY + bubbleHeight + GAP };
  const arrow = arrowDown
    ? { bottom: -ARROW, borderTopWidth: ARROW, borderTopColor: fill }
    : { top: -ARROW, borderBottomWidth: ARROW, borderBottomColor: fill };
  return (
    <ModalLayer visible label={t('chat.conversation.more_actions')} onRequestClose={onClose}>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.menu, styles[currentTheme], place, { left, width, backgroundColor: fill }]}>
        <View style={[styles.arrow, { left: arrowLeft }, arrow]} />
        <View role="menu" aria-modal style={styles.entries}>
          {entries.map((entry) => (
            <MenuItem key={entry.label} {...entry} />
          ))}
        </View>
      </View>
    </ModalLayer>
  );
}

const ARROW = 8;

const styles = StyleSheet.create({
  menu: { position: 'absolute', padding: MENU_PADDING, borderRadius: RADIUS.small },
  light: { boxShadow: '0 6px 24px rgba(17, 24, 39, 0.16)' },
  dark: { borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(255, 255, 255, 0.16)' },
  entries: { flexDirection: 'row' },
  arrow: {
    position: 'absolute',
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
