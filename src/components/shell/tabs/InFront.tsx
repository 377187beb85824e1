import type { ReactElement } from 'react';

/** Keeps people out of a tab that isn't in front. Phones do so themselves: they take the other tabs off the screen. */
export const InFront = ({ children }: { children: ReactElement }) => children;
