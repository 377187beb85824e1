import type { VoiceCallPhase } from '@/domain/voice/call';
import type { MessageKey } from '@/i18n';

/** What the call is about, and what a tap on the companion's picture does. */
export const PHASE_TEXTS: Record<VoiceCallPhase, MessageKey> = {
  connecting: 'chat.voice_conv_connecting',
  listening: 'chat.voice_conv_listening',
  transcribing: 'chat.transcribing',
  thinking: 'chat.voice_conv_thinking',
  speaking: 'chat.voice_conv_speaking',
  idle: 'chat.voice_conv_tap_to_talk',
};
