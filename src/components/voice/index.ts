export { AudioWaveform } from './AudioWaveform';
export { FloatingWaveform } from './FloatingWaveform';
export { SineWaveform } from './SineWaveform';
export { VoiceNoteField } from './VoiceNoteField';
