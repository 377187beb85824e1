import { DividerLine } from './DividerLine';

export function CompletedDivider({ label }: { label: string }) {
  return <DividerLine label={label} space={20} />;
}
