import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { MOTION_DURATION } from '@/components/ui/motion';
import { AboveKeyboard } from '@/components/ui/screen';
import { getChatBackground, useThemeContext } from '@/components/ui/theme';
import { ChatFloatingInputArea, ChatInput, type ChatInputProps, useFloatingInputHeight } from './composer';
import { closesKeyboardByTap } from './container/closesKeyboardByTap';
import { ChatMessageList, type ChatMessageListProps } from './list';

type ListProps = Omit<ChatMessageListProps, 'messages' | 'bottomInset'>;

interface ChatViewProps
  extends Partial<ListProps>,
    Pick<ChatMessageListProps, 'messages'>,
    Pick<ChatInputProps, 'onSend' | 'onUploadImages' | 'onSendWithImages'> {
  isInputDisabled?: boolean;
  /** It stands on a sheet, which rises with the keyboard. */
  isAboveKeyboard?: boolean;
  /** The messages appear gently, as those of a conversation that takes another's place. */
  fadesIn?: boolean;
  /** What else the composer can do. */
  composer?: Partial<ChatInputProps>;
  aboveComposer?: ReactNode;
  /** Stands in the middle as long as there are no messages. */
  whenEmpty?: ReactNode;
}

/** Messages with a composer over their foot, for whoever holds a conversation: it neither keeps nor sends anything. */
export function ChatView({
  onSend,
  onUploadImages,
  onSendWithImages,
  isInputDisabled,
  isAboveKeyboard = false,
  fadesIn = false,
  composer,
  aboveComposer,
  whenEmpty,
  ...list
}: ChatViewProps) {
  const { colors, currentTheme } = useThemeContext();
  const input = useFloatingInputHeight();
  const [height, setHeight] = useState(0);
  const [tapsCloseKeyboard] = useState(closesKeyboardByTap);
  const background = getChatBackground(currentTheme === 'dark', colors.background);
  const Room = isAboveKeyboard ? Fragment : AboveKeyboard;
  const { chatStyle = 'main', isDMMode = false, messages } = list;
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      <Room>
        <View style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <Animated.View
            {...tapsCloseKeyboard}
            entering={fadesIn ? FadeIn.duration(MOTION_DURATION.fast) : undefined}
            style={styles.fill}
          >
            <ChatMessageList {...UNASKED} {...list} bottomInset={input.height} />
            {messages.length === 0 && whenEmpty ? (
              <View style={[styles.middle, { bottom: input.height }]}>{whenEmpty}</View>
            ) : null}
          </Animated.View>
          <ChatFloatingInputArea backgroundColor={background} onLayout={input.onLayout}>
            {aboveComposer}
            <ChatInput
              onSend={onSend}
              onUploadImages={onUploadImages}
              onSendWithImages={onSendWithImages}
              isDisabled={isInputDisabled}
              chatStyle={chatStyle}
              isDMMode={isDMMode}
              maxInputHeight={height > 0 ? Math.max(120, Math.floor(height / 2) - 36) : undefined}
              maxMenuHeight={height > 0 ? Math.max(120, height - COMPOSER_ROW) : undefined}
              {...composer}
            />
          </ChatFloatingInputArea>
        </View>
      </Room>
    </View>
  );
}

/** With the free space around it. */
const COMPOSER_ROW = 70;

const UNASKED = {
  isLoading: false,
  isLoadingMore: false,
  hasMoreMessages: false,
  isTyping: false,
  onLoadMore() {},
  showAvatar: false,
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
