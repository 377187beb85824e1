/*
 * Fetches one message by its id and shows its kind, title, date and Markdown text, with a button
 * if it has a link. The screen component owns the loading and chooses between message, error and
 * waiting; Message draws what was loaded, and ReadMore follows the link. Loading starts again when
 * the id or the language changes.
 */
import { type Href, router, Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Glyph } from '@/components/ui/glyphs';
import {
  ChatMarkdown,
  createMarkdownConfig,
  createMarkdownStyles,
  createRules,
  preprocessMarkdown,
} from '@/components/ui/markdown';
import { ScreenScroll } from '@/components/ui/screen';
import {
  RADIUS,
  readableOn,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useInk,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { newsText } from '@/domain/messages/newsTexts';
import type { SystemMessage } from '@/domain/messages/systemMessage';
import { formatDateTime } from '@/domain/time/dateTexts';
import { openLink } from '@/platform/openLink';
import { failureText } from '@/services/failureText';
import { messageService } from '@/services/messages/messageService';
import { messageKind } from '../messageKind';

/** One message of the makers. Whoever opens it has read it. */
export function MessageDetailScreen({ id }: { id: string }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  // Empty means waiting. Each answer replaces the whole object, so a message and an error are
  // never held together. A change of id or language doesn't empty it: the former content stays
  // until the new answer comes.
  const [load, setLoad] = useState<{ message?: SystemMessage; error?: unknown }>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language may have texts that only the service knows
  useEffect(() => {
    let isOld = false;
    messageService.getMessageDetail(id).then(
      (message) => !isOld && setLoad({ message }),
      (error: unknown) => !isOld && setLoad({ error }),
    );
    // Called on unmount and before the next request, so a slow answer for a former id or language
    // can't overwrite a newer one.
    return () => {
      isOld = true;
    };
  }, [id, locale]);
  const { message, error } = load;
  // The header names the kind of message, not its own title, which stands in the page below. Until
  // there is a message it tells whether one is awaited or could not be had.
  const title = message
    ? t(messageKind(message.type, colors).label)
    : t(error ? 'messages.error_title' : 'messages.loading');
  // The branches follow the same order as the title above, so header and page agree. An empty
  // failure text gives way to the general words for a message not found. The way back uses the
  // history if there is one; otherwise the list of messages takes this screen's place.
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <Stack.Screen options={{ title }} />
      {message ? (
        <Message message={message} />
      ) : error ? (
        <ScreenMessage
          doodle="alert"
          text={failureText(error) || t('messages.not_found')}
          action={t('messages.back_to_list')}
          onAction={() => (router.canGoBack() ? router.back() : router.replace('/messages'))}
        />
      ) : (
        <ListLoading />
      )}
    </View>
  );
}

function Message({ message }: { message: SystemMessage }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  // One colour serves three uses: full for the icon, with a low alpha behind icon and label, and
  // passed through ink for the label's words.
  const { label, icon, color } = messageKind(message.type, colors);
  // Title and content are picked for the locale while rendering, so a language the message already
  // holds shows without waiting for the new request. The button needs both an address and a type
  // other than NONE.
  return (
    <ScreenScroll contentContainerStyle={styles.column}>
      <View style={styles.kind}>
        <View style={[styles.sign, { backgroundColor: withAlpha(color, 0x22) }]}>
          <Glyph name={icon} size={16} color={color} />
        </View>
        <Text style={[styles.label, { color: ink(color), backgroundColor: withAlpha(color, 0x22) }]}>
          {t(label)}
        </Text>
      </View>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {newsText(message, 'title', locale)}
      </Text>
      <Text style={[styles.date, { color: colors.textSecondary }]}>
        {formatDateTime(new Date(message.publishedAt), locale)}
      </Text>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
      <ChatMarkdown config={createMarkdownConfig(createRules(colors), createMarkdownStyles(colors))}>
        {preprocessMarkdown(newsText(message, 'content', locale))}
      </ChatMarkdown>
      {message.linkUrl && message.linkType !== 'NONE' ? <ReadMore message={message} /> : null}
    </ScreenScroll>
  );
}

function ReadMore({ message: { linkUrl, linkType } }: { message: SystemMessage }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  // Chosen to be readable on the normal fill; words and icon keep it while the button is pressed.
  const ink = readableOn(colors.button.primary);
  const follow = async () => {
    // An INTERNAL link is pushed as a route of the app. Its text is known only at run time, so the
    // cast takes the place of a check and the message has to carry a valid path. An EXTERNAL link
    // leaves through openLink, and a false result is told in a toast. The empty string just
    // satisfies the type, as Message draws this button only with an address.
    if (linkType === 'INTERNAL') router.push(linkUrl as Href);
    else if (linkType === 'EXTERNAL' && !(await openLink(linkUrl ?? ''))) showError(t('messages.link_error'));
  };
  return (
    <Pressable
      role="button"
      onPress={() => void follow()}
      style={({ pressed }) => [
        styles.more,
        { backgroundColor: pressed ? colors.button.pressed : colors.button.primary },
      ]}
    >
      <Text style={[styles.moreText, { color: ink }]}>{t('messages.read_more')}</Text>
      <Glyph name={linkType === 'EXTERNAL' ? 'external-link' : 'arrow-right'} size={14} color={ink} />
    </Pressable>
  );
}

/**
 * column fills a narrow screen and stops at 640 on a wide one: at 390 it takes the full width, at
 * 1024 it is centred with 192 free on either side. The label hides its overflow so that the
 * rounded corners also clip the background of the text. sign is a circle because its radius is
 * half its width.
 */
const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 20 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  sign: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  label: {
    paddingHorizontal: 10,
    paddingVertical: SPACE.xs,
    borderRadius: RADIUS.button,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.small,
    fontWeight: '600',
  },
  title: { fontSize: 24, lineHeight: 31, fontWeight: '700', marginTop: SPACE.l },
  date: { fontSize: TEXT_SIZE.small, marginTop: SPACE.xs },
  line: { height: StyleSheet.hairlineWidth, marginVertical: SPACE.l },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT + 4,
    marginTop: SPACE.xl,
    borderRadius: RADIUS.pill,
  },
  moreText: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
