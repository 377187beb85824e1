import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChatView } from '@/components/chat/ChatView';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BottomSheet } from '@/components/ui/dialogs/BottomSheet';
import { SheetHead } from '@/components/ui/dialogs/SheetHead';
import { getChatBackground, SPACE, useThemeContext } from '@/components/ui/theme';
import type { CaptureChatConfig, CapturedPhoto } from '@/domain/health/captures';
import { useCaptureChat } from '@/hooks/health/useCaptureChat';

interface Props {
  config: CaptureChatConfig;
  photos: readonly CapturedPhoto[];
  /** The assistant may have entered something. */
  onTurnEnd: () => void;
}

/** The assistant looks at photos, enters what they show, and hears what the user says of it. */
export function CaptureChatModal({
  visible,
  onClose,
  ...capture
}: Props & { visible: boolean; onClose: () => void }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { height } = useWindowDimensions();
  const title = t(capture.config.titleKey);
  return (
    <BottomSheet
      visible={visible}
      label={title}
      closeLabel={t('common.close')}
      backgroundColor={getChatBackground(currentTheme === 'dark', colors.background)}
      onClose={onClose}
    >
      <View style={[styles.content, { height: height * 0.9 }]}>
        <SheetHead title={title} onClose={onClose} />
        <CaptureChat {...capture} />
      </View>
    </BottomSheet>
  );
}

function CaptureChat({ config, photos, onTurnEnd }: Props) {
  const { captureId, send, retry, upload, isSending, ...chat } = useCaptureChat(config, photos, onTurnEnd);
  return (
    <ChatView
      {...chat}
      conversationId={captureId}
      listType="flat"
      isAboveKeyboard
      showTypingText={false}
      // Nobody looks for the top of a chat that has just begun.
      hasMoreMessages
      isInputDisabled={isSending}
      onSend={send}
      onUploadImages={upload}
      onRetryMessage={retry}
      // Photos and words are all that is asked for here.
      composer={{ isDMMode: true, conversationKey: captureId }}
    />
  );
}

const styles = StyleSheet.create({
  // The composer brings its own free space at the foot.
  content: { flexShrink: 1, marginBottom: -SPACE.l },
});
