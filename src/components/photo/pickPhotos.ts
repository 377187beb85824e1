import { offerAppSettings } from '@/components/shell/offerAppSettings';
import { showAlert } from '@/components/ui/dialogs';
import { i18n, type MessageKey } from '@/i18n';
import {
  askForPhotoLibrary,
  type Photo,
  photoOfLastRun,
  pickPhoto,
  pickSquarePhoto,
  saveAsJpeg,
} from '@/platform/photos';

const COMPANION_WIDTH = 1024;

/** Picks a photo and lets the user cut a square out of it. Null when there is nothing to do. */
export const pickAndCropImage = () =>
  picking(async () => {
    const access = await askForPhotoLibrary();
    if (access === 'granted') return pickSquarePhoto('avatar');
    if (access === 'blocked') tellRefusal('errors.gallery_permission_denied_message', true);
    else tellRefusal('errors.gallery_permission_avatar');
    return null;
  });

export const pickImage = pickAndCropImage;

/** Picks the photo that a companion is to look like, small enough to send. Null when there is nothing to do. */
export const pickCompanionPhoto = () =>
  picking(async () => {
    const access = await askForPhotoLibrary();
    if (access !== 'granted') {
      const isBlocked = access === 'blocked';
      tellRefusal(isBlocked ? 'errors.gallery_permission_denied_message' : 'errors.gallery_permission_photo');
      return null;
    }
    const photo = await pickPhoto('companion');
    return photo && companionCopy(photo);
  });

/** The one that was being picked when Android ended the app. Null when there is none, or it can't be read. */
export async function companionPhotoOfLastRun(): Promise<Photo | null> {
  const photo = await photoOfLastRun('companion').catch(() => null);
  return photo && companionCopy(photo).catch(() => null);
}

async function companionCopy(photo: Photo): Promise<Photo> {
  const size = photo.width > COMPANION_WIDTH ? { width: COMPANION_WIDTH } : undefined;
  const { uri, width, height } = await saveAsJpeg(photo.uri, { size });
  return { ...photo, uri, width, height, fileName: 'companion.jpg', mimeType: 'image/jpeg' };
}

async function picking(pick: () => Promise<Photo | null>): Promise<Photo | null> {
  try {
    return await pick();
  } catch {
    throw new Error(i18n.t('errors.image_pick_failed'));
  }
}

export const tellRefusal = (message: MessageKey, offersSettings = false) =>
  (offersSettings ? offerAppSettings : showAlert)(i18n.t('common.permission_required'), i18n.t(message));
