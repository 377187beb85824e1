import { useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useAuthActions } from '@/hooks/account/useAuthActions';
import { afterInteractions } from '@/platform/afterInteractions';
import { type Photo, photoOfLastRun } from '@/platform/photos';
import { useAuthStore } from '@/store/account/auth';
import { AvatarCropper } from './AvatarCropper';
import { useAvatarChange } from './useAvatarChange';

/**
 * Stands in the root layout. When Android has ended the app while its user was in the camera, it goes on with the photo
 * that they come back with.
 */
export function AvatarOfLastRun() {
  const isSignedIn = useAuthStore(({ user }) => !!user);
  const [photo, setPhoto] = useState<Photo | null>(null);
  useEffect(() => {
    if (!isSignedIn) return setPhoto(null);
    // A picture that can't be read is as good as none.
    return afterInteractions(() => photoOfLastRun('avatar').then(setPhoto, () => {}));
  }, [isSignedIn]);
  return photo && <NewAvatar photo={photo} />;
}

function NewAvatar({ photo }: { photo: Photo }) {
  const { t } = useLocalization();
  const toast = useToast();
  const { updateUserAvatar } = useAuthActions();
  const onUploadComplete = (avatarUrl: string) => {
    updateUserAvatar(avatarUrl);
    toast.showSuccess(t('profile.account_edit.avatar_updated'), t('profile.account_edit.avatar_saved'));
  };
  return <AvatarCropper change={useAvatarChange({ onUploadComplete }, photo)} />;
}
