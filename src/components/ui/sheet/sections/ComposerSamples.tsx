/*
 * Shows the real chat composer in several states, each at the foot of a small piece of chat.
 * Prepared text and pictures do not come in as props: fillComposers puts them in the attachment
 * store under the same conversationKey that the composer is given. Sending ends in onSend, which
 * only prints what it received, whereas uploads are given the app's own uploadChatImages.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  ChatFloatingInputArea,
  ChatInput,
  type ChatInputProps,
  useFloatingInputHeight,
} from '@/components/chat/composer';
import { getChatBackground, SPACE, useThemeContext } from '@/components/ui/theme';
import type { ComposerAttachment } from '@/domain/chat/composerAttachment';
import { uploadChatImages } from '@/services/chat/uploadChatImages';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { Caption, SampleGroup } from '../Sample';

export function ComposerSamples() {
  const [sent, setSent] = useState('nothing');
  const [isQuoted, setIsQuoted] = useState(true);
  // Used for its initializer, which runs during the first render and not on later ones. The store
  // is thus filled before the composers below render; an effect would come only after their first
  // render. The state itself is not used.
  useState(fillComposers);
  // Options that are undefined vanish in JSON.stringify, so the line shows only those that carry a
  // value.
  const onSend: ChatInputProps['onSend'] = (text, options) => {
    setSent(JSON.stringify({ text, ...options }));
    return true;
  };
  const shared = { onSend, onUploadImages: uploadChatImages };
  // Shown until the composer calls onClearQuote; after that it stays away until the section is
  // mounted again.
  const quotedMessage = {
    messageId: '1',
    isUser: false,
    text: 'Shall we begin with the smallest of the three?',
  };
  return (
    <SampleGroup title="Composer" from="@/components/chat/composer">
      <Chat says="Empty: type an @ for the tasks, or open the menu">
        <ChatInput
          {...shared}
          conversationKey="sheet-empty"
          onOpenVoiceConversation={() => setSent('a call')}
          onSetChatMode={setSent}
        />
      </Chat>
      <Chat says="With a text, in a side conversation">
        <ChatInput {...shared} conversationKey="sheet-text" chatStyle="secondary" />
      </Chat>
      <Chat says="With a quote and pictures that are ready, on their way and failed">
        <ChatInput
          {...shared}
          conversationKey="sheet-pictures"
          quotedMessage={isQuoted ? quotedMessage : null}
          onClearQuote={() => setIsQuoted(false)}
        />
      </Chat>
      <Chat says="Where nothing can be sent now">
        <ChatInput {...shared} isDisabled onOpenVoiceConversation={() => {}} />
      </Chat>
      <Chat says="Between people">
        <ChatInput {...shared} isDMMode />
      </Chat>
      <View style={styles.caption}>
        <Caption text={`Sent: ${sent}`} />
      </View>
    </SampleGroup>
  );
}

/** A composer over the foot of a chat. */
function Chat({ says, children }: { says: string; children: React.ReactNode }) {
  // The composer's measured height returns as bottom padding, so the block grows with the composer
  // and the text keeps its place above it. Each Chat calls the hook itself and so has its own
  // measurement.
  const { colors, currentTheme } = useThemeContext();
  const { height, onLayout } = useFloatingInputHeight();
  const backgroundColor = getChatBackground(currentTheme === 'dark', colors.background);
  return (
    <View style={{ backgroundColor, paddingBottom: height }}>
      <Text style={[styles.says, { color: colors.text }]}>{says}</Text>
      <ChatFloatingInputArea backgroundColor={backgroundColor} onLayout={onLayout}>
        {children}
      </ChatFloatingInputArea>
    </View>
  );
}

function fillComposers() {
  const { clear, add, stashText } = useComposerAttachmentStore.getState();
  stashText(
    'sheet-text',
    'Could you help me plan tomorrow?\nI have three things to do and little time for them.',
  );
  // The store outlives this page, so the pictures are cleared before they are added; otherwise
  // opening the sheet again would add the same ids a second time.
  clear('sheet-pictures');
  add('sheet-pictures', PICTURES);
}

const LOCAL =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR42mN41R/8/2wPQ0zTqp59WwA27gerlPARhQAAAABJRU5ErkJggg==';

/**
 * Covers the upload states, including an upload with no known progress. The previews come from an
 * inline data URI and need no network. The finished picture also has a url, but its host ends in
 * .invalid, a reserved ending that never resolves, so only localUri can supply an image.
 */
const PICTURES: ComposerAttachment[] = [
  { id: 'sheet-1', localUri: LOCAL, status: 'done', image: { url: 'https://corvanta.invalid/1.jpg' } },
  { id: 'sheet-2', localUri: LOCAL, status: 'uploading', progress: 0.6 },
  { id: 'sheet-3', localUri: LOCAL, status: 'uploading' },
  { id: 'sheet-4', localUri: LOCAL, status: 'failed' },
];

const styles = StyleSheet.create({
  says: { padding: SPACE.l, fontSize: 15, lineHeight: 21 },
  caption: { paddingHorizontal: SPACE.l },
});
