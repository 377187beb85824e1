/** Browsers keep permissions to themselves. */
export const openAppSettings = async (): Promise<void> => {};
