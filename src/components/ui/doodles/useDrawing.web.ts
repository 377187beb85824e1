import type { DoodleName } from '@/domain/vocabulary';
import { laterCode } from '@/platform/laterCode';
import { firstScreens } from './drawings/firstScreens';
import type { DoodleDrawing, DoodleSet } from './drawings/types';

const allDrawings = laterCode(async () => (await import('./drawings')).DRAWINGS);

/** The first screens' drawings are there at once; the others are fetched behind them. */
export function useDrawing(name: DoodleName): DoodleDrawing | undefined {
  const first = drawingIn(firstScreens, name);
  const fetched = allDrawings.useCode(!first);
  return first ?? (fetched && 'code' in fetched ? drawingIn(fetched.code, name) : undefined);
}

export const loadDrawings = allDrawings.load;

const drawingIn = (drawings: DoodleSet, name: DoodleName) =>
  Object.hasOwn(drawings, name) ? drawings[name] : undefined;
