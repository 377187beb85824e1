import { useCompanionFields } from './useCompanionFields';

/** What the companion is called; the app's own name until it has one. */
export const useCompanionName = (): string => useCompanionFields().companionName?.trim() || 'Corvanta';
