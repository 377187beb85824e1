import { createMMKV } from 'react-native-mmkv';
import { type KeyValueStore, keyValueStoreOver } from './storageTypes';

/** What the home screen's widgets are drawn from; it stands apart from the app's records, which end with a sign-out. */
export const widgetStore: KeyValueStore = keyValueStoreOver(createMMKV({ id: 'corvanta-widget' }));
