import type { AppUser } from '@/domain/account/appUser';
import { i18n } from '@/i18n';
import { updateUserProfile } from '@/services/userService';
import { uploadToStorage } from './storageUpload';

interface AvatarPhoto {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

/** Makes a photo the user's picture and answers its new address and the profile that holds it. */
export async function saveAvatar(
  { uri, fileName, mimeType }: AvatarPhoto,
  onProgress?: (share: number) => void,
): Promise<{ avatarUrl: string; profile: AppUser }> {
  const avatarUrl = await uploadToStorage({
    uri,
    filename: fileName || 'avatar.jpg',
    contentType: mimeType || 'image/jpeg',
    onProgress,
  });
  return { avatarUrl, profile: await updateUserProfile({ avatarUrl }) };
}

/** The same in one tap: whatever goes wrong, the failure has one text, and it is for people. */
export async function uploadAvatar(photo: AvatarPhoto): Promise<AppUser> {
  try {
    return (await saveAvatar(photo)).profile;
  } catch {
    throw new Error(i18n.t('errors.upload_failed'));
  }
}
