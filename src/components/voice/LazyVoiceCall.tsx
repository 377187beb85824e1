import { lazyPart } from '@/platform/lazyPart';

/** The code of a call comes when somebody calls. */
export const LazyVoiceCall = lazyPart(async () => (await import('./call/VoiceCallModal')).VoiceCallModal);
