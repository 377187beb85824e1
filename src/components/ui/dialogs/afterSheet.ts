import { clock } from '@/platform/clock';

const SHEET_GONE_MS = 300;

/** Opens the next sheet, a camera or a picker once the sheet that was just closed has gone. */
export const afterSheet = (open: () => void) => void clock.setTimeout(open, SHEET_GONE_MS);
