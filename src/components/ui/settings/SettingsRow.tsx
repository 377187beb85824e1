import type { ReactNode } from 'react';
import type { RoundedGlyph } from '@/components/ui/glyphs';

export interface SettingsRowProps {
  icon: RoundedGlyph;
  label: string;
  hint?: string;
  right?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  last?: boolean;
}

export function SettingsRow(_props: SettingsRowProps) {
  return null;
}
