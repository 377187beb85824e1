import type { MessageKey } from '@/i18n';

/** A photo on its way to the assistant. */
export interface CapturedPhoto {
  /** The local file. */
  uri: string;
  width: number;
  height: number;
  /** What it shows, as the place of a guided camera's step, from 1: others may have been skipped. */
  step?: number;
}

/** What a few photos are to become. */
export interface CaptureChatConfig {
  /** By it the service knows what to do with them. */
  source: 'meal' | 'medication';
  titleKey: MessageKey;
  /** Said by the user, with the photos. */
  firstMessageKey: MessageKey;
  uploadFailedKey: MessageKey;
}

export const MEAL_CHAT_CONFIG: CaptureChatConfig = {
  source: 'meal',
  titleKey: 'health.meal_chat.title',
  firstMessageKey: 'health.meal_chat.first_message',
  uploadFailedKey: 'health.meal_chat.upload_failed',
};

export const MEDICATION_CHAT_CONFIG: CaptureChatConfig = {
  source: 'medication',
  titleKey: 'health.med_chat.title',
  firstMessageKey: 'health.med_chat.first_message',
  uploadFailedKey: 'health.med_chat.upload_failed',
};

/** What the camera asks the user to photograph. */
export interface CaptureStep {
  titleKey: MessageKey;
  hintKey: MessageKey;
}

export const MEAL_CAPTURE_STEPS: readonly CaptureStep[] = [
  { titleKey: 'health.meal_capture.step1_title', hintKey: 'health.meal_capture.step1_hint' },
];

/** The third is the photo out of which the pill is cut. */
export const MEDICATION_CAPTURE_STEPS: readonly CaptureStep[] = [
  { titleKey: 'health.capture.step1_title', hintKey: 'health.capture.step1_hint' },
  { titleKey: 'health.capture.step2_title', hintKey: 'health.capture.step2_hint' },
  { titleKey: 'health.capture.step3_title', hintKey: 'health.capture.step3_hint' },
];

const UNKNOWN_SIDE = 1000;

/** Cameras and libraries don't always tell how large a photo is. */
export const capturedPhoto = ({
  uri,
  width,
  height,
}: {
  uri: string;
  width?: number;
  height?: number;
}): CapturedPhoto => ({ uri, width: width || UNKNOWN_SIDE, height: height || UNKNOWN_SIDE });
