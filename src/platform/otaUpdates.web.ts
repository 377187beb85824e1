/** A browser always loads the newest code, so there is nothing to fetch between releases. */
export const otaUpdates = {
  isEnabled: (): boolean => false,
  updateId: (): string | null => null,
  isAvailable: async (): Promise<boolean> => false,
  download: async (): Promise<boolean> => false,
  restart: async (): Promise<void> => window.location.reload(),
};
