export { AudioWaveform } from './AudioWaveform';
export { FloatingWaveform } from './FloatingWaveform';
