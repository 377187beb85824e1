import type { Answer, Said } from '../assistantTypes';

export type Scene = (said: Said) => Answer;
