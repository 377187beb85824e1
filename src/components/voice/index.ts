export { AudioWaveform } from './AudioWaveform';
export { FloatingWaveform } from './FloatingWaveform';
export { NoteDialog } from './NoteDialog';
export { SineWaveform } from './SineWaveform';
export { VoiceButton } from './VoiceButton';
export { VoiceNoteField } from './VoiceNoteField';
