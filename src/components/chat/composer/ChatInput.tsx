/*
 * Holds the text of the next message and joins it with the hooks for drafts, pictures, speech,
 * task mentions and the menu. Everything meets in `send`, which checks what stands in the way,
 * gathers the options and hands the message over. The answer decides whether the composer is
 * emptied at once, once a promise says true, or not at all. Until then refs keep the same message
 * from going out twice, as state would be known only after the next render.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GrowingField } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { onEscape } from '@/components/ui/keyboard';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ChatMode, QuotedMessage } from '@/domain/chat/chatMetadata';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import { type ImageUploader, MAX_COMPOSER_IMAGES } from '@/domain/chat/composerAttachment';
import { isTooLongToSend } from '@/domain/chat/messageLength';
import { useComposerAttachments } from '@/hooks/chat/useComposerAttachments';
import { useComposerDraft } from '@/hooks/chat/useComposerDraft';
import { useSpokenText } from '@/hooks/chat/useSpokenText';
import { useTextStash } from '@/hooks/chat/useTextStash';
import type { ChatStyle } from '../message/types';
import { ChatAttachmentMenu } from './ChatAttachmentMenu';
import { ComposerButton } from './ComposerButton';
import { ComposerSlot } from './ComposerSlot';
import { cardLook } from './cardLook';
import { composerOptions } from './composerOptions';
import { ImageStrip } from './ImageStrip';
import { keepFieldInUse } from './keepKeyboard';
import { QuoteBar } from './QuoteBar';
import { SendButton } from './SendButton';
import { TaskMentionPanel } from './TaskMentionPanel';
import { TooLongNote } from './TooLongNote';
import { useAttachmentMenu } from './useAttachmentMenu';
import { usePhotoSources } from './usePhotoSources';
import { useSquish } from './useSquish';
import { useTaskMentions } from './useTaskMentions';
import { VoiceButtons } from './VoiceButtons';
import { SILENT, VoiceInputPanel } from './VoiceInputPanel';

export interface ChatInputProps {
  /**
   * Takes the message. Only when it answers false was nothing taken, and everything stays in the composer; so it does until
   * a promise has answered.
   */
  onSend: (text: string, options?: ChatSendOptions) => boolean | Promise<boolean> | undefined;
  /** Where the message will stand: the send button has the colour of its bubble. */
  chatStyle?: ChatStyle;
  /**
   * Stops writing, sending, speaking and adding pictures; what is already in the composer stays
   * visible.
   */
  isDisabled?: boolean;
  /** Messages between people: nothing that only the assistant can do. */
  isDMMode?: boolean;
  /** Whoever reads it takes no pictures, and can't search the web. */
  isTextOnly?: boolean;
  onUploadImages?: ImageUploader;
  /** Takes messages with pictures between people, as `onSend` does all others. */
  onSendWithImages?: (text: string, images: MessageImage[]) => undefined;
  onSetChatMode?: (mode: ChatMode) => void;
  quotedMessage?: QuotedMessage | null;
  /**
   * Called by the cross of the quote, and after `onSend` has taken a message. `onSendWithImages`
   * gets no quote, so the quote stays after it.
   */
  onClearQuote?: () => void;
  onOpenVoiceConversation?: () => void;
  /** The conversation that is written to: its text and pictures are there again when the composer is. */
  conversationKey?: string;
  /** Whether its text also outlasts the app. */
  persistDraft?: boolean;
  maxInputHeight?: number;
  /** Of what opens above the field; it scrolls then. */
  maxMenuHeight?: number;
}

/**
 * Where messages are written, at the foot of every chat. The compiler spares it needless renders; within `memo`, React
 * 19.2 would leave its hooks' effect events with the first text.
 */
export function ChatInput({
  onSend,
  chatStyle = 'main',
  isDisabled = false,
  isDMMode = false,
  isTextOnly = false,
  onUploadImages,
  onSendWithImages,
  onSetChatMode,
  quotedMessage,
  onClearQuote,
  onOpenVoiceConversation,
  conversationKey,
  persistDraft = false,
  maxInputHeight = 120,
  maxMenuHeight,
}: ChatInputProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const toast = useToast();
  const field = useRef<TextInput>(null);
  const [message, setMessage] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [isVoiceOpen, setIsVoiceOpen] = useState(false);
  // Set by the voice panel alone, through `onVoiceStateChange`. While busy, the field, sending and
  // the voice buttons are locked; listening only changes the placeholder.
  const [{ isVoiceBusy, isListening }, setVoiceState] = useState(SILENT);
  const menu = useAttachmentMenu();
  const squish = useSquish();

  // The voice panel writes through this setter instead of `setMessage`. It is given a conversation
  // only where drafts persist, the same condition that the panel gets as `isTextKept`.
  const setSpokenText = useSpokenText(persistDraft ? conversationKey : undefined, setMessage);
  useTextStash(conversationKey, message, setMessage);
  useComposerDraft({ conversationKey, persist: persistDraft, message, setMessage, inputRef: field });
  const pictures = useComposerAttachments({ conversationKey, uploader: onUploadImages });
  const { attachments, uploadedImages, isUploading, hasFailed } = pictures;
  // Places left for pictures, counting those still uploading or failed. At 0 the attach button is
  // disabled.
  const room = MAX_COMPOSER_IMAGES - attachments.length;
  const photos = usePhotoSources({
    conversationKey,
    room: isDisabled ? 0 : room,
    onPhotos: pictures.addImages,
  });
  // `inserted` and `clear` serve `send`; what stays in `mentions` serves the panel and the field.
  const { inserted, clear: clearMentions, ...mentions } = useTaskMentions(message, setMessage, field);

  // Pictures count in any state, so one that is uploading or has failed brings up the send button,
  // and a press on it can tell what is the matter.
  const hasContent = attachments.length > 0 || !!message.trim();
  const isTooLong = isTooLongToSend(message);
  // A text that is too long, an upload and a failure aren't in here: they only dim the button, so
  // that a press still reaches `send`.
  const isBlocked = !hasContent || isVoiceBusy || isDisabled;

  // Read through a ref, so that a key press draws the field alone and not the buttons around it.
  const written = useRef(message);
  // True from the moment a message is taken until the next render, which shows the composer empty.
  const isTaken = useRef(false);
  // True while a promise from `onSend` is pending. It is apart from `isTaken` because renders in
  // the meantime, after a key press or a finished upload, must not lift the lock.
  const isAsked = useRef(false);
  // Without a dependency list this runs after every render, before the screen is painted. The new
  // text and the lifted lock thus arrive together: a press never finds the lock open with the old
  // text still in `written`.
  useLayoutEffect(() => {
    written.current = message;
    isTaken.current = false;
  });

  // The order of the checks matters: a repeated press ends silently, then pictures under way or
  // failed are explained, and only then are emptiness and length looked at. Spaces with one
  // finished picture pass as an empty text with one image.
  const send = () => {
    const text = written.current.trim();
    // A phone that was busy tells of two taps at once, before the composer is drawn empty.
    if (isDisabled || isTaken.current || isAsked.current) return;
    if (isUploading) return toast.showInfo(t('chat.ux.image_uploading_hint'));
    if (hasFailed) return toast.showWarning(t('chat.ux.image_failed_hint'));
    if (!text && uploadedImages.length === 0) return;
    // The note above says so; it stays, as does the text.
    if (isTooLongToSend(text)) return;
    // Holds the function itself or something falsy, so the call below needs no further check.
    // Where `onSendWithImages` is left out, pictures between people go through `onSend`, within
    // its options.
    const sendDirectly = isDMMode && uploadedImages.length > 0 && onSendWithImages;
    const options = composerOptions(text, {
      mentions: inserted,
      quotedMessage,
      images: uploadedImages,
    });
    // Runs only for a message that was taken. The ref is set beside the state because
    // `setMessage('')` shows with the next render only, and a press before that would still read
    // the old text from `written`.
    const clear = () => {
      isTaken.current = true;
      setMessage('');
      pictures.clearImages();
      clearMentions();
      if (!sendDirectly) onClearQuote?.();
      keepFieldInUse(field);
    };
    const answer = sendDirectly ? sendDirectly(text, uploadedImages) : onSend(text, options);
    if (answer === false) return;
    // Here true and undefined are left, which both mean taken, or a promise, the only answer that
    // is an object.
    if (typeof answer !== 'object') return clear();
    isAsked.current = true;
    // The composer is emptied only if it still holds the text that was sent. Whoever turns "Hello"
    // into "Hello there" during the wait keeps the longer text, even when "Hello" has been taken.
    const settle = (isSent: boolean) => {
      isAsked.current = false;
      if (isSent && written.current.trim() === text) clear();
    };
    // A rejected promise counts as not sent: everything stays in place and can be sent again.
    answer.then(settle, () => settle(false));
  };

  // The slot at the end of the row shows the send button while the field has focus or there is
  // content, otherwise the voice buttons, or nothing between people. The menu is mounted only
  // while `menu.openness` exists, and comes last so that it lies over the row.
  return (
    <View {...onEscape(menu.close)} style={styles.composer}>
      {mentions.suggested ? (
        <TaskMentionPanel
          tasks={mentions.suggested}
          maxHeight={maxMenuHeight}
          onTaskSelect={mentions.insert}
        />
      ) : null}
      {quotedMessage ? <QuoteBar quotedMessage={quotedMessage} onClear={onClearQuote} /> : null}
      {attachments.length > 0 ? (
        <ImageStrip attachments={attachments} onRetry={pictures.retryImage} onRemove={pictures.removeImage} />
      ) : null}
      {isTooLong ? <TooLongNote text={message} /> : null}
      <Animated.View style={[styles.row, cardLook(colors, currentTheme), squish.style]}>
        {isTextOnly ? null : (
          <ComposerButton
            label={t('chat.ux.a11y_attach')}
            disabled={isDisabled || room === 0}
            dimmed={isDisabled || room === 0}
            aria-expanded={menu.openness !== null}
            onPress={menu.open}
          >
            <Glyph family="rounded" name="add" size={26} color={colors.textSecondary} />
          </ComposerButton>
        )}
        <GrowingField
          ref={field}
          testID="chat-input"
          aria-label={t('chat.ux.a11y_message_input')}
          placeholder={t(isListening ? 'chat.transcribing' : 'chat.input_placeholder')}
          placeholderTextColor={colors.input.placeholder}
          editable={!isVoiceBusy && !isDisabled}
          value={message}
          onChangeText={setMessage}
          onSelectionChange={mentions.noteSelection}
          onPressIn={isFocused ? undefined : squish.press}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          maxHeight={maxInputHeight}
          style={[styles.field, isTextOnly && styles.alone, { color: colors.input.text }]}
        />
        <ComposerSlot
          holds={isFocused || hasContent ? 'send' : isDMMode ? 'nothing' : 'voice'}
          send={
            <SendButton
              chatStyle={chatStyle}
              isBlocked={isBlocked}
              isDimmed={isBlocked || isTooLong || isUploading || hasFailed}
              isBusy={isUploading}
              onPress={send}
            />
          }
          voice={
            <VoiceButtons
              isOpen={isVoiceOpen}
              isDisabled={isVoiceBusy || isDisabled}
              onToggle={() => setIsVoiceOpen(!isVoiceOpen)}
              onCall={onOpenVoiceConversation}
            />
          }
        />
      </Animated.View>
      {isVoiceOpen ? (
        <VoiceInputPanel
          setMessage={setSpokenText}
          isTextKept={persistDraft && !!conversationKey}
          isDisabled={isDisabled}
          onVoiceStateChange={setVoiceState}
        />
      ) : null}
      {menu.openness ? (
        <ChatAttachmentMenu
          openness={menu.openness}
          maxHeight={maxMenuHeight}
          onClose={menu.close}
          onTakePhoto={photos.take}
          onPickPhotos={photos.pick}
          onSetChatMode={onSetChatMode}
          showWebSearchToggle={!isDMMode}
        />
      ) : null}
    </View>
  );
}

/**
 * The heights build on each other: one line of 22 with 7 above and below gives the field its 36,
 * and 5 of padding on either side make the row 46. Its radius of 23 is half of that, so a row of
 * one line has fully round ends.
 */
const styles = StyleSheet.create({
  composer: { paddingHorizontal: SPACE.m, paddingBottom: SPACE.s, pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 2,
    minHeight: 46,
    padding: 5,
    borderRadius: 23,
  },
  field: {
    flex: 1,
    minHeight: 36,
    paddingHorizontal: 4,
    paddingVertical: 7,
    fontSize: TEXT_SIZE.field,
    lineHeight: 22,
    textAlignVertical: 'center',
    outlineWidth: 0,
  },
  alone: { paddingLeft: SPACE.m },
});
