import { contrastToWhite } from '@/domain/chat/readableFill';
import { INK } from './paper';

/** The colour of a text on a filled button. */
export const readableOn = (fill: string): string => (contrastToWhite(fill) < 3 ? INK : '#FFFFFF');
