import { showAlert } from '@/components/ui/dialogs';
import { i18n, type MessageKey } from '@/i18n';
import {
  type Access,
  askForCamera,
  askForPhotoLibrary,
  type Photo,
  type PhotoUse,
  photosOfLastRun,
  pickPhotos,
  saveAsJpeg,
  takePhoto,
} from '@/platform/photos';
import { tellRefusal } from './pickPhotos';

/** The addresses of the pictures that the user takes out of their library for a message, at most `room`. */
export const pickChatPhotos = async (conversation: string, room: number): Promise<string[]> =>
  addressesOf(
    await choose(askForPhotoLibrary, 'chat.image_permission_message', () =>
      pickPhotos(purposeOf(conversation), room),
    ),
  );

/** The same for one that is taken now. */
export const takeChatPhoto = async (conversation: string): Promise<string[]> =>
  addressesOf(
    await choose(askForCamera, 'chat.camera_permission_message', async () => [
      await takePhoto(purposeOf(conversation)),
    ]),
  );

/** What the user comes back with when Android has ended the app meanwhile. */
export const chatPhotosOfLastRun = async (conversation: string): Promise<string[]> =>
  addressesOf(await photosOfLastRun(purposeOf(conversation)).catch(() => []));

/** Pictures for a wish to the makers, small enough to go together. */
export const pickWishPhotos = async (room: number): Promise<string[]> =>
  addressesOf(
    await choose(askForPhotoLibrary, 'chat.image_permission_message', async () =>
      Promise.all((await pickPhotos('wish', room)).map(smaller)),
    ),
  );

export const wishPhotosOfLastRun = async (): Promise<string[]> =>
  Promise.all(
    (await photosOfLastRun('wish').catch(() => [])).map(async (photo) => (await smaller(photo)).uri),
  );

/** Of what the user has eaten. */
export const pickMealPhotos = async (room: number): Promise<Photo[]> =>
  (
    await choose(askForPhotoLibrary, 'health.med_form.gallery_permission', () => pickPhotos('meal', room))
  ).slice(0, room);

export const mealPhotosOfLastRun = (): Promise<Photo[]> => photosOfLastRun('meal').catch(() => []);

const WISH_WIDTH = 1600;

const smaller = ({ uri, width }: Photo) =>
  saveAsJpeg(uri, { size: width > WISH_WIDTH ? { width: WISH_WIDTH } : undefined, quality: 0.8 });

const purposeOf = (conversation: string): PhotoUse => `message in ${conversation}`;

const addressesOf = (photos: readonly { uri: string }[]) => photos.map(({ uri }) => uri);

async function choose<Chosen extends { uri: string }>(
  ask: () => Promise<Access>,
  refusal: MessageKey,
  open: () => Promise<(Chosen | null)[]>,
): Promise<Chosen[]> {
  try {
    const access = await ask();
    if (access === 'granted') return (await open()).flatMap((photo) => photo ?? []);
    tellRefusal(refusal, access === 'blocked');
  } catch (error) {
    console.warn('[ChatInput] Failed to get pictures:', error);
    showAlert(i18n.t('common.error'), i18n.t('errors.image_pick_failed'));
  }
  return [];
}
