import { type ReactNode, useState } from 'react';

/** Draws something, such as a dialog, from its first opening on: the start does without it, and afterwards it can fade out. */
export function OnceOpened({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return isOpen || wasOpen ? children : null;
}
