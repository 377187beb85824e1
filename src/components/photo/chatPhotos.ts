import { showAlert } from '@/components/ui/dialogs';
import { i18n, type MessageKey } from '@/i18n';
import { openAppSettings } from '@/platform/appSettings';
import {
  type Access,
  askForCamera,
  askForPhotoLibrary,
  type PhotoUse,
  photosOfLastRun,
  pickPhotos,
  takePhoto,
} from '@/platform/photos';
import { tellRefusal } from './pickPhotos';

/** The addresses of the pictures that the user takes out of their library for a message, at most `room`. */
export const pickChatPhotos = (conversation: string, room: number): Promise<string[]> =>
  choose(askForPhotoLibrary, 'chat.image_permission_message', () =>
    pickPhotos(purposeOf(conversation), room),
  );

/** The same for one that is taken now. */
export const takeChatPhoto = (conversation: string): Promise<string[]> =>
  choose(askForCamera, 'chat.camera_permission_message', async () => [
    await takePhoto(purposeOf(conversation)),
  ]);

/** What the user comes back with when Android has ended the app meanwhile. */
export const chatPhotosOfLastRun = async (conversation: string): Promise<string[]> =>
  (await photosOfLastRun(purposeOf(conversation)).catch(() => [])).map(({ uri }) => uri);

const purposeOf = (conversation: string): PhotoUse => `message in ${conversation}`;

async function choose(
  ask: () => Promise<Access>,
  refusal: MessageKey,
  open: () => Promise<({ uri: string } | null)[]>,
): Promise<string[]> {
  try {
    const access = await ask();
    if (access === 'granted') return (await open()).flatMap((photo) => photo?.uri ?? []);
    const toSettings = { text: i18n.t('buttons.go_settings'), onPress: openAppSettings };
    const choices = [{ text: i18n.t('common.cancel'), style: 'cancel' as const }, toSettings];
    tellRefusal(refusal, access === 'blocked' ? choices : undefined);
  } catch (error) {
    console.warn('[ChatInput] Failed to get pictures:', error);
    showAlert(i18n.t('common.error'), i18n.t('errors.image_pick_failed'));
  }
  return [];
}
