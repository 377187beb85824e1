import { asWord } from './words';

/** "Gave mia her antibiotics" */
export const GAVE_DOSE = asWord('gaveDose');
