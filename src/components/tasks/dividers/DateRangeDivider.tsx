import { memo } from 'react';
import { DividerLine } from './DividerLine';

/** Above tasks that were finished in the same days. */
export const DateRangeDivider = memo(function DateRangeDivider({ label }: { label: string }) {
  return <DividerLine label={label} space={16} />;
});
