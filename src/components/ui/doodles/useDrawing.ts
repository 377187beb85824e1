import type { DoodleName } from '@/domain/vocabulary';
import { DRAWINGS } from './drawings';
import { firstScreens } from './drawings/firstScreens';
import type { DoodleDrawing, DoodleSet } from './drawings/types';

/** An icon's shapes; none for a name that only a later version of the app knows. A start makes only the first screens'. */
export const useDrawing = (name: DoodleName): DoodleDrawing | undefined =>
  drawingIn(firstScreens, name) ?? drawingIn(DRAWINGS, name);

export const loadDrawings = async () => DRAWINGS;

const drawingIn = (drawings: DoodleSet, name: DoodleName) =>
  Object.hasOwn(drawings, name) ? drawings[name] : undefined;
