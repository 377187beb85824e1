/*
 * Joins the camera and the chat of one capture and sets both up for either a meal or a medicine.
 * What is visible, and what happens on closing or finishing, comes from the `usePhotoCapture`
 * result that the owner passes in.
 */
import { OnceOpened } from '@/components/shell/OnceOpened';
import {
  type CaptureChatConfig,
  MEAL_CAPTURE_STEPS,
  MEAL_CHAT_CONFIG,
  MEDICATION_CHAT_CONFIG,
} from '@/domain/health/captures';
import { MEAL_PHOTO_LIMIT } from '@/domain/health/targets';
import type { usePhotoCapture } from '@/hooks/health/usePhotoCapture';
import { CaptureChatModal } from './CaptureChatModal';
import { MedicationCaptureModal } from './MedicationCaptureModal';

interface Props {
  kind: CaptureChatConfig['source'];
  capture: ReturnType<typeof usePhotoCapture>;
}

/** The camera for a meal or a medicine, and then the chat about its photos. */
export function PhotoCapture({ kind, capture: { camera, chat } }: Props) {
  // Anything that isn't a meal gets the medicine chat, and the camera gets no extra settings, as
  // spreading `false` adds nothing.
  const isMeal = kind === 'meal';
  return (
    <OnceOpened isOpen={camera.visible || chat.visible}>
      <MedicationCaptureModal {...camera} {...(isMeal && MEAL_CAMERA)} />
      <CaptureChatModal {...chat} config={isMeal ? MEAL_CHAT_CONFIG : MEDICATION_CHAT_CONFIG} />
    </OnceOpened>
  );
}

/**
 * Spread after the `camera` props, so these win. Having `maxPhotos` here is what switches the
 * camera to free shooting for meals.
 */
const MEAL_CAMERA = {
  steps: MEAL_CAPTURE_STEPS,
  maxPhotos: MEAL_PHOTO_LIMIT,
  purpose: 'health.calories.photo_subtitle',
} as const;
