import type { DoodleName } from '@/domain/vocabulary';
import type { DoodleDrawing } from './types';

export const DRAWINGS: Partial<Record<DoodleName, DoodleDrawing>> = {};
