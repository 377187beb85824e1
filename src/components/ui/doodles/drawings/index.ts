import type { DoodleName } from '@/domain/vocabulary';
import { desk } from './desk';
import { firstScreens } from './firstScreens';
import { food } from './food';
import { health } from './health';
import { household } from './household';
import { leisure } from './leisure';
import { nature } from './nature';
import { outdoors } from './outdoors';
import { signs } from './signs';
import type { DoodleDrawing } from './types';

export const DRAWINGS: Readonly<Record<DoodleName, DoodleDrawing>> = {
  ...firstScreens,
  ...desk,
  ...food,
  ...health,
  ...household,
  ...leisure,
  ...nature,
  ...outdoors,
  ...signs,
};
