import { pickChatPhotos, takeChatPhoto } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import { voiceCallStartMs } from '@/domain/voice/voiceSessionId';
import { useSocketCall } from '@/hooks/voice/useSocketCall';
import { useVoicePicker } from '@/hooks/voice/useVoicePicker';
import { speakReply, stopSpeaking } from '@/services/voice/speech';
import type { PhotoSource } from './PhotoMenu';
import { useQuotaTexts } from './useQuotaTexts';
import { VoiceConversationView } from './VoiceConversationView';
import { VoicePickerSheet } from './VoicePickerSheet';

export interface VoiceConversationModalProps {
  conversationId?: string;
  /** Ends the call: its owner takes it away. */
  onClose: () => void;
  onSendMessage: (text: string, options: ChatSendOptions) => void;
  /** The conversation shows that the assistant is answering. */
  isAiResponding: boolean;
  onUploadImages: (uris: string[]) => Promise<MessageImage[]>;
}

/** A call over the live connection: what the user says goes into the chat, and its replies are read aloud. */
export function VoiceConversationModal(props: VoiceConversationModalProps) {
  const { conversationId, onClose, onSendMessage, isAiResponding, onUploadImages } = props;
  const { t } = useLocalization();
  const picker = useVoicePicker({
    owner: 'VoiceConversationModal',
    loadsAhead: true,
    onPreview: (voice, sample) => speakReply(sample, { voice }),
    onClosed() {
      stopSpeaking();
      call.resume('picker');
    },
  });
  const { call, sessionId, ...state } = useSocketCall({
    conversationId,
    voice: picker.voice,
    isAiResponding,
    onSay: (text, voiceSessionId) => onSendMessage(text, { voiceSessionId }),
  });
  const { phase, quota } = state;
  // It waits for the end of the last reply.
  const isUsedUp = !!quota?.exhausted && phase !== 'speaking' && phase !== 'thinking';

  const attachPhoto = async (source: PhotoSource) => {
    if (!call.pause('photo')) return;
    stopSpeaking();
    try {
      const choose = source === 'camera' ? takeChatPhoto : (id: string) => pickChatPhotos(id, 1);
      const uris = await choose(conversationId ?? '');
      const images = uris.length > 0 ? await onUploadImages(uris) : [];
      if (!call.isOn()) return;
      if (images.length > 0) onSendMessage('', { messageKind: 'image', images, voiceSessionId: sessionId });
      else if (uris.length > 0) throw new Error('The service took no picture');
    } catch (error) {
      console.warn('[VoiceConversationModal] Failed to attach photo:', error);
      if (call.isOn()) showAlert(t('common.error'), t('chat.image_upload_failed'));
    }
    call.resume('photo');
  };

  return (
    <VoiceConversationView
      {...state}
      {...useQuotaTexts(quota, isUsedUp)}
      callStartedAt={voiceCallStartMs(sessionId) ?? null}
      micDenied={state.isMicDenied}
      onClose={onClose}
      onVoicePress={() => {
        call.pause('picker');
        picker.open();
      }}
      onOrbPress={call.tap}
      onMuteToggle={call.toggleMute}
      onPhoto={(source) => void attachPhoto(source)}
    >
      <VoicePickerSheet {...picker.sheet} />
    </VoiceConversationView>
  );
}
