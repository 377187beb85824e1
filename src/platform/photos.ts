import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

export type Photo = ImagePicker.ImagePickerAsset;

/** "blocked": the system no longer asks; only its settings can allow it. */
export type Access = 'granted' | 'refused' | 'blocked';

/** Asks the user unless they have allowed it already. */
export const askForCamera = () =>
  ask(ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync);

export const askForPhotoLibrary = () =>
  ask(ImagePicker.getMediaLibraryPermissionsAsync, ImagePicker.requestMediaLibraryPermissionsAsync);

/** Null when the user goes back without a photo. */
export const takePhoto = async (): Promise<Photo | null> =>
  onePhoto(await ImagePicker.launchCameraAsync({ mediaTypes: ['images'], quality: 1 }));

export const pickPhoto = async (): Promise<Photo | null> =>
  onePhoto(
    await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      quality: 1,
      selectionLimit: 1,
      legacy: true,
    }),
  );

/** Lets the user cut a square out of the photo in the picker's own editor; browsers have none. */
export const pickSquarePhoto = async (): Promise<Photo | null> =>
  onePhoto(
    await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsEditing: true,
      aspect: [1, 1],
      quality: 0.8,
      selectionLimit: 1,
      orderedSelection: false,
    }),
  );

interface Edits {
  crop?: { originX: number; originY: number; width: number; height: number };
  /** With one side only, the other keeps the proportion. */
  size?: { width?: number; height?: number };
}

/** Saves a changed copy of a picture as JPEG, small enough to send. */
export async function saveAsJpeg(uri: string, { crop, size }: Edits) {
  const edit = ImageManipulator.manipulate(uri);
  if (crop) edit.crop(crop);
  if (size) edit.resize(size);
  const picture = await edit.renderAsync();
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.85 });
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

function onePhoto({ assets }: ImagePicker.ImagePickerResult): Photo | null {
  const photo = assets?.[0];
  if (!photo) return null;
  // A browser offers files that only look like pictures.
  if (!photo.width || !photo.height) throw new Error('This file is not a picture');
  return photo;
}
