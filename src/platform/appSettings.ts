import { Linking } from 'react-native';

/** Opens the system's page about this app, where refused permissions can be given. */
export const openAppSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);
