import { Asset } from 'expo-asset';

/** Where the system finds a picture of the app. */
export const pictureAddress = async (picture: number): Promise<string | undefined> =>
  Asset.fromModule(picture).uri;
