import { memo } from 'react';
import { DividerLine } from './DividerLine';

export const CompletedDivider = memo(function CompletedDivider({ label }: { label: string }) {
  return <DividerLine label={label} space={20} />;
});
