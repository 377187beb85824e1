/** Browsers keep permissions to themselves. */
export const hasAppSettings: boolean = false;

export const openAppSettings = async (): Promise<void> => {};
