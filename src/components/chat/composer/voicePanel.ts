import type { Dispatch, SetStateAction } from 'react';

export interface VoiceState {
  /** The field must wait for what is being said. */
  isVoiceBusy: boolean;
  isListening: boolean;
}

/** What the composer gives to the panel that writes down what is said; it says once more that it is silent when it goes. */
export interface VoicePanelProps {
  setMessage: Dispatch<SetStateAction<string>>;
  isDisabled: boolean;
  onVoiceStateChange: (state: VoiceState) => void;
}

export const SILENT: VoiceState = { isVoiceBusy: false, isListening: false };
