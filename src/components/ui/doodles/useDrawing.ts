import type { DoodleName } from '@/domain/vocabulary';
import { DRAWINGS } from './drawings';
import type { DoodleDrawing } from './drawings/types';

/** An icon's shapes; none for a name that only a later version of the app knows. */
export const useDrawing = (name: DoodleName): DoodleDrawing | undefined =>
  Object.hasOwn(DRAWINGS, name) ? DRAWINGS[name] : undefined;

export const loadDrawings = async () => DRAWINGS;
