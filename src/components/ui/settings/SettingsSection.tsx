import type { ReactNode } from 'react';

export function SettingsSection(_props: { title?: string; children: ReactNode }) {
  return null;
}
