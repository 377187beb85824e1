import { Linking } from 'react-native';

/** Whether the system has a page about this app. */
export const hasAppSettings: boolean = true;

/** Opens the system's page about this app, where refused permissions can be given. */
export const openAppSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);
