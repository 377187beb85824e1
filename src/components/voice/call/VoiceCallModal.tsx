import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { isLiveKitCallSupported } from '@/services/voice/liveKitCall';
import { CallFrame } from './CallFrame';
import { LiveKitVoiceCall } from './LiveKitVoiceCall';
import { VoiceConversationModal, type VoiceConversationModalProps } from './VoiceConversationModal';

/** A call with the assistant, as long as it is mounted: in a room where there is one, else over the live connection. */
export function VoiceCallModal(props: VoiceConversationModalProps) {
  const { conversationId, onClose } = props;
  const [hasRoom, setHasRoom] = useState(isLiveKitCallSupported);
  const isInFront = useIsFocused();
  useEffect(() => {
    // A notification led to another screen, say, under which nobody sees that the call listens.
    if (!isInFront) onClose();
  }, [isInFront, onClose]);
  return (
    <CallFrame onClose={onClose}>
      {hasRoom ? (
        <LiveKitVoiceCall
          conversationId={conversationId}
          onClose={onClose}
          onFallback={() => setHasRoom(false)}
        />
      ) : (
        <VoiceConversationModal {...props} />
      )}
    </CallFrame>
  );
}
