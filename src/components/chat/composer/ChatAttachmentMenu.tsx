/*
 * Draws the card that opens above the composer's row: tiles for the camera and the pictures, a
 * switch for web search and a row that sets the brainstorm mode. The caller owns `openness`; here
 * it is only read, to fade and scale the card. A tap outside, a tile and the brainstorm row all go
 * through `onClose`. The web search switch leaves the menu open, since it writes to a store and
 * leads nowhere else.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Switch, Text, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useStepBack } from '@/components/ui/navigation';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { ChatMode } from '@/domain/chat/chatMetadata';
import { clock } from '@/platform/clock';
import { useChatWebSearchStore } from '@/store/chat/chatWebSearch';
import { cardLook } from './cardLook';
import { KEEPS_KEYBOARD } from './keepKeyboard';

/** The system's camera and picker open once the menu has faded. */
const MENU_GONE_MS = 200;

interface ChatAttachmentMenuProps {
  /** From 0, hidden, to 1. */
  openness: SharedValue<number>;
  /**
   * Caps the scrolling part of the card; left out, the card is as tall as its rows.
   */
  maxHeight?: number;
  onClose: () => void;
  /**
   * Like `onPickPhotos`, called only after `onClose` and the wait of MENU_GONE_MS.
   */
  onTakePhoto: () => void;
  onPickPhotos: () => void;
  /** Left out where conversations have no modes. */
  onSetChatMode?: (mode: ChatMode) => void;
  showWebSearchToggle: boolean;
}

/** What can go with a message, and how it is answered. */
export function ChatAttachmentMenu(props: ChatAttachmentMenuProps) {
  const { openness, maxHeight, onClose, onTakePhoto, onPickPhotos, onSetChatMode, showWebSearchToggle } =
    props;
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // At an openness of 0.5 the card is half opaque and has 0.95 of its size. It grows out of its
  // lower left corner, which `transformOrigin` in the card's style sets.
  const grown = useAnimatedStyle(() => ({
    opacity: openness.value,
    transform: [{ scale: 0.9 + 0.1 * openness.value }],
  }));
  useStepBack(onClose);
  // Makes the press handler of a tile: the menu is told to close at once, and `open` runs 200 ms
  // later. The timer isn't tied to the component, so it still fires when closing has already
  // unmounted the menu.
  const choose = (open: () => void) => () => {
    onClose();
    clock.setTimeout(open, MENU_GONE_MS);
  };
  // The backdrop stands before the card, so the card lies on top of it and a tap on the card
  // doesn't count as one outside.
  return (
    <>
      <Pressable
        {...KEEPS_KEYBOARD}
        tabIndex={-1}
        accessible={false}
        onPress={onClose}
        style={styles.backdrop}
      />
      <Animated.View style={[styles.card, cardLook(colors, currentTheme), grown]}>
        <ScrollView keyboardShouldPersistTaps="always" style={{ maxHeight }}>
          <View style={styles.tiles}>
            <MenuTile icon="camera-outline" title={t('chat.attach_camera')} onPress={choose(onTakePhoto)} />
            <MenuTile icon="image-outline" title={t('chat.attach_photos')} onPress={choose(onPickPhotos)} />
          </View>
          {showWebSearchToggle ? <WebSearchToggleRow /> : null}
          {onSetChatMode ? (
            <MenuRow
              icon="bulb-outline"
              title={t('chat.action_brainstorm')}
              description={t('chat.action_brainstorm_desc')}
              onPress={() => {
                // Nothing of the system's opens here, so both calls are made in the same press,
                // without the tiles' wait.
                onClose();
                onSetChatMode('brainstorm');
              }}
            />
          ) : null}
        </ScrollView>
      </Animated.View>
    </>
  );
}

interface MenuTileProps {
  icon: RoundedGlyph;
  title: string;
  onPress: () => void;
}

function MenuTile({ icon, title, onPress }: MenuTileProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      {...KEEPS_KEYBOARD}
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { backgroundColor: pressed ? colors.border : colors.button.secondary },
      ]}
    >
      <Glyph family="rounded" name={icon} size={24} color={colors.text} />
      <Text numberOfLines={1} style={[styles.tileTitle, { color: colors.text }]}>
        {title}
      </Text>
    </Pressable>
  );
}

interface MenuRowProps extends MenuTileProps {
  description?: string;
  /** Makes the row a switch. */
  isOn?: boolean;
  children?: ReactNode;
}

/**
 * The role hangs on whether `isOn` is given, not on its value: a switch that is off has to pass
 * false, as undefined would make the row a plain button.
 */
function MenuRow({ icon, title, description, isOn, onPress, children }: MenuRowProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      {...KEEPS_KEYBOARD}
      role={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor: colors.divider },
        pressed && { backgroundColor: colors.button.secondary },
      ]}
    >
      <Glyph family="rounded" name={icon} size={21} color={colors.text} />
      <View style={styles.texts}>
        <Text style={[styles.rowTitle, { color: colors.text }]}>{title}</Text>
        {description ? (
          <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
        ) : null}
      </View>
      {children}
    </Pressable>
  );
}

/**
 * Takes its state from the store and not from the menu's props. A press on the row flips the
 * value, while the switch hands over the value it has changed to; both end in `setEnabled`.
 */
function WebSearchToggleRow() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { enabled, setEnabled } = useChatWebSearchStore();
  return (
    <MenuRow
      icon="globe-outline"
      title={t('chat.web_search')}
      isOn={enabled}
      onPress={() => setEnabled(!enabled)}
    >
      {/* The row says and does the same for those who don't use the finger. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <Switch
          {...THUMB_IN_BROWSERS}
          tabIndex={-1}
          value={enabled}
          onValueChange={setEnabled}
          thumbColor="#FFFFFF"
          trackColor={{ true: colors.button.primary, false: colors.button.disabled }}
        />
      </View>
    </MenuRow>
  );
}

/** They have a colour of their own for a switch that is on. */
const THUMB_IN_BROWSERS = { activeThumbColor: '#FFFFFF' };

/**
 * The backdrop is placed against the composer's own box, which is much smaller than the screen.
 * Reaching this far beyond it to the top and both sides lets taps on the chat close the menu; only
 * its lower edge stays with the composer.
 */
const FAR = 4000;

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: -FAR, left: -FAR, right: -FAR, bottom: 0 },
  card: {
    position: 'absolute',
    left: 12,
    bottom: 62,
    width: 248,
    borderRadius: RADIUS.paper,
    overflow: 'hidden',
    transformOrigin: 'bottom left',
  },
  tiles: { flexDirection: 'row', gap: SPACE.s, padding: SPACE.m },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 76,
    padding: SPACE.s,
    borderRadius: RADIUS.small,
  },
  tileTitle: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT + 8,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1 },
  rowTitle: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
  description: { fontSize: TEXT_SIZE.tiny, marginTop: 2 },
});
