import {
  type ChosenFeedbackType,
  type OutgoingMessage,
  postFeedbackType,
} from '@/services/messages/directMessageApi';
import type { WriteHandler } from '@/sync/writeHandlers';
import { deliverDirectMessage, keepRefused } from './directMessages';

/** Sends the direct messages that had to wait. */
export const messageWrite: WriteHandler<OutgoingMessage> = {
  send: deliverDirectMessage,
  isRepeatable: true,
  onGivenUp: keepRefused,
};

export const feedbackTypeWrite: WriteHandler<ChosenFeedbackType> = { send: postFeedbackType };
