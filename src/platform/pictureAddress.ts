import { Asset } from 'expo-asset';

/** Where the system finds a picture of the app. A release build holds it as a resource, so it gets a file's copy. */
export async function pictureAddress(picture: number): Promise<string | undefined> {
  const { name, type, hash, uri } = Asset.fromModule(picture);
  const copy = await new Asset({ name, type, hash, uri }).downloadAsync();
  return copy.localUri ?? undefined;
}
