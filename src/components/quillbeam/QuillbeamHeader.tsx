/*
 * Fills the navigation bar with a title that opens the conversation drawer and a menu of actions.
 * The menu is built anew on each render from whether there is a conversation and whether a desktop
 * is linked. Most actions only report a layer name through onOpen, and the screen decides what to
 * show. Making a title is the exception: it runs here, and its progress is passed to DrawerTitle
 * as a spinner.
 */
import { Stack } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { DropdownMenu, type DropdownMenuItem } from '@/components/ui/header';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { findTitle } from '@/sync/chat/conversationOperations';

/** What lies over the screen. */
export type QuillbeamLayer = 'drawer' | 'title' | 'deletion' | 'directory' | 'token';

/**
 * The props title and isOffline are gathered by the rest pattern below and spread into
 * DrawerTitle, so a prop added here and not taken out by name would go there too.
 */
interface Props {
  title: string;
  conversationId: string | null;
  isLinked: boolean;
  isOffline: boolean;
  onOpen: (layer: QuillbeamLayer) => void;
  onScan: () => void;
  onShowGuide: () => void;
}

/** The name of the conversation, which leads to the others, and what can be done with it and with the desktop. */
export function QuillbeamHeader({ conversationId, isLinked, onOpen, onScan, onShowGuide, ...title }: Props) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [isGenerating, setIsGenerating] = useState(false);

  // The result of findTitle isn't used here; the title shown is always the one from the props. The
  // catch lets nothing through, so the line that ends the spinner is reached after success and
  // failure alike.
  const generateTitle = async (id: string) => {
    setIsGenerating(true);
    try {
      await findTitle(id);
    } catch {
      showError(t('quillbeam.generate_failed'));
    }
    setIsGenerating(false);
  };
  // Takes the id as a parameter, so the actions work with a string that is surely there and need
  // no null check of their own.
  const ofConversation = (id: string): DropdownMenuItem[] => [
    {
      id: 'edit-title',
      title: t('quillbeam.menu_edit_title'),
      icon: 'pencil',
      onPress: () => onOpen('title'),
    },
    {
      id: 'generate-title',
      title: t('quillbeam.menu_generate_title'),
      icon: 'magic',
      onPress: () => void generateTitle(id),
    },
    {
      id: 'delete',
      title: t('quillbeam.menu_delete'),
      icon: 'trash-o',
      color: '#FF3B30',
      onPress: () => onOpen('deletion'),
    },
  ];
  // This entry and the token one are offered only with a linked desktop.
  const directory: DropdownMenuItem = {
    id: 'directory',
    title: t('quillbeam.select_directory'),
    icon: 'folder-open',
    onPress: () => onOpen('directory'),
  };
  const token: DropdownMenuItem = {
    id: 'token',
    title: t('quillbeam.menu_view_token'),
    icon: 'key',
    onPress: () => onOpen('token'),
  };
  // The order here is the order in the menu. Without a conversation or a link only scan-qr and
  // setup remain, so a user can always start linking; with both there are seven entries, the three
  // for the conversation first.
  const items: DropdownMenuItem[] = [
    ...(conversationId ? ofConversation(conversationId) : []),
    ...(isLinked ? [directory] : []),
    { id: 'scan-qr', title: t('quillbeam.scan_qr'), icon: 'qrcode', onPress: onScan },
    ...(isLinked ? [token] : []),
    { id: 'setup', title: t('quillbeam.menu_setup_guide'), icon: 'book', onPress: onShowGuide },
  ];
  // Stack.Screen draws nothing in this place but sets the options of the screen's bar. They are
  // passed again on each render, which is how a new title, the spinner and the changed menu get up
  // there.
  return (
    <Stack.Screen
      options={{
        headerTitle: () => (
          <DrawerTitle {...title} isGenerating={isGenerating} onPress={() => onOpen('drawer')} />
        ),
        headerRight: () => (
          <DropdownMenu
            items={items}
            position="right"
            accessibilityLabel={t('chat.conversation.more_actions')}
          />
        ),
      }}
    />
  );
}

/**
 * Picked from Props so that the two types can't drift apart.
 */
interface TitleProps extends Pick<Props, 'title' | 'isOffline'> {
  isGenerating: boolean;
  onPress: () => void;
}

/** What the buttons at both its sides take. */
const SIDES = 128;

function DrawerTitle({ title, isOffline, isGenerating, onPress }: TitleProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Read through the hook, so the limit follows a rotation or a resized window. At a width of 390
  // the title may take 390 - 128 = 262.
  const { width } = useWindowDimensions();
  // The font scaling is capped at 1.2 because the bar doesn't grow with its text.
  return (
    <View role="heading">
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.title, { maxWidth: width - SIDES }, pressed && { opacity: 0.6 }]}
      >
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.text, { color: colors.text }]}>
          {title}
        </Text>
        {isOffline ? (
          <View style={[styles.badge, { backgroundColor: withAlpha(colors.status.error, 0x20) }]}>
            <Text maxFontSizeMultiplier={1.2} style={[styles.badgeText, { color: colors.status.error }]}>
              {t('quillbeam.offline_badge')}
            </Text>
          </View>
        ) : null}
        {isGenerating ? <Spinner size={14} color={colors.textSecondary} /> : null}
        <Glyph family="rounded" name="chevron-down" size={16} color={colors.textSecondary} />
      </Pressable>
    </View>
  );
}

/**
 * Only the text may shrink, so a long title is cut to one line with an ellipsis while badge,
 * spinner and arrow keep their size.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs, minHeight: TOUCH_HEIGHT },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.title, fontWeight: '600' },
  badge: { paddingHorizontal: SPACE.s, paddingVertical: 2, borderRadius: RADIUS.pill },
  badgeText: { fontSize: TEXT_SIZE.tiny, fontWeight: '600' },
});
