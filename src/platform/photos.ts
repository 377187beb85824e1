import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { keyValueStore } from './storage';

export type Photo = ImagePicker.ImagePickerAsset;

/** "blocked": the system no longer asks; only its settings can allow it. */
export type Access = 'granted' | 'refused' | 'blocked';

/** Asks the user unless they have allowed it already. */
export const askForCamera = () =>
  ask(ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync);

export const askForPhotoLibrary = () =>
  ask(ImagePicker.getMediaLibraryPermissionsAsync, ImagePicker.requestMediaLibraryPermissionsAsync);

/** What a photo becomes: whoever asks for one says it, as Android may end the app while the user is in the camera. */
export type PhotoUse =
  | 'avatar'
  | 'companion'
  | 'meal'
  | `pill ${string}`
  | `pack ${string}`
  | `supply ${string}`
  | 'wish'
  | 'feedback'
  | `message in ${string}`;

/** Null when the user goes back without a photo. */
export const takePhoto = (use: PhotoUse): Promise<Photo | null> =>
  onePhoto(use, ImagePicker.launchCameraAsync({ mediaTypes: ['images'], quality: 1 }));

export const pickPhoto = (use: PhotoUse): Promise<Photo | null> =>
  onePhoto(
    use,
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      quality: 1,
      selectionLimit: 1,
      legacy: true,
    }),
  );

/** Lets the user cut a square out of the photo in the picker's own editor; browsers have none. */
export const pickSquarePhoto = (use: PhotoUse): Promise<Photo | null> =>
  onePhoto(
    use,
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsEditing: true,
      aspect: [1, 1],
      quality: 0.8,
      selectionLimit: 1,
      orderedSelection: false,
    }),
  );

/** Up to `limit` photos at once. */
export const pickPhotos = (use: PhotoUse, limit: number): Promise<Photo[]> =>
  photosFor(
    use,
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: true,
      selectionLimit: limit,
      quality: 0.8,
      legacy: true,
    }),
  );

const ASKED_FOR = 'photo_asked_for';

/** The photos for that use whose asker was gone when the user came back with them; they are answered once. */
export async function photosOfLastRun(use: PhotoUse): Promise<Photo[]> {
  if (keyValueStore.getString(ASKED_FOR) !== use) return [];
  keyValueStore.delete(ASKED_FOR);
  const result = await ImagePicker.getPendingResultAsync();
  return result && 'assets' in result ? readPhotos(result) : [];
}

export const photoOfLastRun = async (use: PhotoUse): Promise<Photo | null> =>
  (await photosOfLastRun(use))[0] ?? null;

interface Edits {
  crop?: { originX: number; originY: number; width: number; height: number };
  /** With one side only, the other keeps the proportion. */
  size?: { width?: number; height?: number };
  /** From 0 to 1. */
  quality?: number;
}

/** Saves a changed copy of a picture as JPEG, small enough to send. */
export async function saveAsJpeg(uri: string, { crop, size, quality = 0.85 }: Edits) {
  const edit = ImageManipulator.manipulate(uri);
  if (crop) edit.crop(crop);
  if (size) edit.resize(size);
  const picture = await edit.renderAsync();
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // A photo fills much memory until somebody tidies up.
  edit.release();
  picture.release();
  return file;
}

type Permission = Pick<ImagePicker.PermissionResponse, 'granted' | 'canAskAgain'>;

async function ask(read: () => Promise<Permission>, request: () => Promise<Permission>): Promise<Access> {
  if ((await read()).granted) return 'granted';
  const answer = await request();
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'refused' : 'blocked';
}

const onePhoto = async (use: PhotoUse, picking: Promise<ImagePicker.ImagePickerResult>) =>
  (await photosFor(use, picking))[0] ?? null;

async function photosFor(use: PhotoUse, picking: Promise<ImagePicker.ImagePickerResult>): Promise<Photo[]> {
  keyValueStore.set(ASKED_FOR, use);
  try {
    return readPhotos(await picking);
  } finally {
    keyValueStore.delete(ASKED_FOR);
  }
}

function readPhotos({ assets }: ImagePicker.ImagePickerResult): Photo[] {
  const photos = assets?.filter(({ width, height }) => width && height) ?? [];
  // A browser offers files that only look like pictures.
  if (assets?.length && photos.length === 0) throw new Error('This file is not a picture');
  return photos;
}
