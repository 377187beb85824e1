import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  ChatMessageOverlays,
  extraMenuEntries,
  MessagePressArea,
  useChatMessageInteractions,
} from '@/components/chat/message/menu';
import type { ChatMessageProps } from '@/components/chat/message/types';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

export function MessageMenuSamples() {
  const [done, setDone] = useState('nothing');
  const [feedback, setFeedback] = useState<unknown>(null);
  const [ownText, setOwnText] = useState('Remind me to call the dentist');
  const tell = (what: string) => (value?: unknown) => setDone(`${what} ${JSON.stringify(value) ?? ''}`);
  const shared = {
    timestamp: new Date(0),
    messageStatus: 'sent' as const,
    onQuoteMessage: tell('quoted'),
    onDeleteMessage: tell('deleted'),
    onMessageFeedback: (_id: string, given: unknown) => setFeedback(given),
    onRewriteTurn: (mode: string, text?: string) => {
      setDone(mode);
      if (text) setOwnText(text);
    },
  };
  return (
    <SampleGroup title="Menu of a message" from="@/components/chat/message/menu">
      <SampleRow>
        <Caption text={`Hold a message, or tap it twice. Done: ${done}`} />
      </SampleRow>
      <Sample
        {...shared}
        messageId="sheet-reply"
        isUser={false}
        canRegenerate
        content={REPLY}
        metadata={{ feedback } as ChatMessageProps['metadata']}
      />
      <Sample {...shared} messageId="sheet-own" isUser canEdit content={ownText} images={PICTURES} />
      <Sample
        {...shared}
        messageId="sheet-person"
        isUser={false}
        onMessageFeedback={undefined}
        content="Hi!"
      />
    </SampleGroup>
  );
}

function Sample(message: ChatMessageProps) {
  const { colors } = useThemeContext();
  const { images = [], isUser, content } = message;
  const interaction = useChatMessageInteractions({
    ...message,
    imageCount: images.length,
    extraMenuItems: extraMenuEntries(message).length,
  });
  const look = isUser
    ? { backgroundColor: colors.chatBubble.user, alignSelf: 'flex-end' as const }
    : { backgroundColor: colors.chatBubble.ai, alignSelf: 'flex-start' as const };
  return (
    <View style={styles.message}>
      <MessagePressArea
        ref={interaction.bubbleRef}
        onPress={interaction.handlePress}
        onLongPress={interaction.handleLongPress}
        style={[styles.bubble, look]}
      >
        <Text style={[styles.text, { color: isUser ? colors.chatText.user : colors.chatText.ai }]}>
          {content}
        </Text>
      </MessagePressArea>
      {images.length > 0 ? (
        <SampleRow>
          {images.map((image, place) => (
            <ShowButton
              key={image.url}
              text={`Picture ${place + 1}`}
              onPress={() => interaction.setPreviewImage(image)}
            />
          ))}
        </SampleRow>
      ) : null}
      <ChatMessageOverlays
        message={message}
        interaction={interaction}
        contentState={{ previewPlainContent: content }}
      />
    </View>
  );
}

const REPLY =
  'Done. It is on your list for **tomorrow at four**.\n\nShall I look for the number of the practice, too?';

const picture = (color: string, width: number, height: number) => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="${height / 4}" fill="white"/></svg>`;
  return { url: `data:image/svg+xml,${encodeURIComponent(drawing)}`, width, height };
};

const PICTURES = [
  picture('steelblue', 800, 600),
  picture('seagreen', 600, 900),
  picture('peru', 900, 300),
  { url: 'https://corvanta.invalid/not-there.png' },
];

const styles = StyleSheet.create({
  message: { gap: SPACE.s, paddingHorizontal: SPACE.l },
  bubble: { maxWidth: '80%', paddingHorizontal: 14, paddingVertical: 10, borderRadius: RADIUS.paper },
  text: { fontSize: TEXT_SIZE.field, lineHeight: 24 },
});
