/*
 * Shows three chat messages whose menus work without a server: a reply, an own message with
 * pictures, and a short message without feedback. They share one set of handlers that write what
 * was done into a caption. Feedback and rewritten text go further, into state that is passed back
 * to the messages, so their effect can be seen in place.
 */
import { useState } from 'react';
import { ChatMessage } from '@/components/chat/message/ChatMessage';
import type { ChatMessageProps } from '@/components/chat/message/types';
import { Caption, SampleGroup, SampleRow } from '../Sample';

export function MessageMenuSamples() {
  const [done, setDone] = useState('nothing');
  const [feedback, setFeedback] = useState<unknown>(null);
  const [ownText, setOwnText] = useState('Remind me to call the dentist');
  // Makes a handler that reports its name and argument, so tell('deleted')('a') shows: deleted
  // "a". JSON.stringify gives undefined for a missing argument, and the fallback keeps that word
  // out of the caption.
  const tell = (what: string) => (value?: unknown) => setDone(`${what} ${JSON.stringify(value) ?? ''}`);
  const shared = {
    timestamp: new Date(0),
    messageStatus: 'sent' as const,
    onQuoteMessage: tell('quoted'),
    onDeleteMessage: tell('deleted'),
    onMessageFeedback: (_id: string, given: unknown) => setFeedback(given),
    // The text is optional. Without one, or with an empty one, just the mode is reported and the
    // own message stays as it was.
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
      <ChatMessage
        {...shared}
        messageId="sheet-reply"
        isUser={false}
        canRegenerate
        content={REPLY}
        metadata={{ feedback } as ChatMessageProps['metadata']}
      />
      <ChatMessage {...shared} messageId="sheet-own" isUser canEdit content={ownText} images={PICTURES} />
      <ChatMessage
        {...shared}
        messageId="sheet-person"
        isUser={false}
        onMessageFeedback={undefined}
        content="Hi!"
      />
    </SampleGroup>
  );
}

const REPLY =
  'Done. It is on your list for **tomorrow at four**.\n\nShall I look for the number of the practice, too?';

const picture = (color: string, width: number, height: number) => {
  // The radius is a quarter of the height, so a picture 600 high gets a circle of radius 150.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="${height / 4}" fill="white"/></svg>`;
  // Encoding is needed because the drawing holds quotes, angle brackets and percent signs, which
  // would break a data URL.
  return { url: `data:image/svg+xml,${encodeURIComponent(drawing)}`, width, height };
};

/**
 * Landscape, portrait and wide formats, then one with no size at an address under the reserved
 * .invalid domain, which cannot load.
 */
const PICTURES = [
  picture('steelblue', 800, 600),
  picture('seagreen', 600, 900),
  picture('peru', 900, 300),
  { url: 'https://corvanta.invalid/not-there.png' },
];
