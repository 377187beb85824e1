import { DividerLine } from './DividerLine';

/** Above tasks that were finished in the same days. */
export function DateRangeDivider({ label }: { label: string }) {
  return <DividerLine label={label} space={16} />;
}
