import { isCancel } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { useToast } from '@/components/ui/toast';
import type { CropRect } from '@/domain/photo/crop';
import { openAppSettings } from '@/platform/appSettings';
import { askForPhotoLibrary, type Photo, photoOfLastRun, pickPhoto, saveAsJpeg } from '@/platform/photos';
import { uploadToStorage } from '@/services/storageUpload';

const SIZE = { width: 1024, height: 1024 };

/** The way of a supply's photo: from the library over a square of it to the service's storage. */
export function useSupplyPhoto(item: string, onUploaded: (url: string) => void) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [photo, setPhoto] = useState<Photo | null>(null);
  const [isUploading, setIsUploading] = useState(false);
  const isBusy = useRef(false);
  const use = `supply ${item}` as const;

  // Android may have ended the app while its user looked for the photo.
  const goOn = useEffectEvent((last: Photo | null) => last && setPhoto(last));
  useEffect(() => {
    photoOfLastRun(use).then(goOn, () => undefined);
  }, [use]);

  return {
    /** To be cut to a square. */
    photo,
    isUploading,
    async pick() {
      try {
        const access = await askForPhotoLibrary();
        if (access === 'granted') setPhoto(await pickPhoto(use));
        else if (access === 'refused') showError(t('cabinet.form.image_permission_denied'));
        else
          showAlert(t('cabinet.form.image_permission_denied'), undefined, [
            { text: t('common.cancel'), style: 'cancel' },
            { text: t('buttons.go_settings'), onPress: openAppSettings },
          ]);
      } catch {
        showError(t('cabinet.form.image_upload_error'));
      }
    },
    cancel: () => setPhoto(null),
    async upload(crop: CropRect) {
      if (!photo || isBusy.current) return;
      isBusy.current = true;
      setIsUploading(true);
      setPhoto(null);
      try {
        const { uri } = await saveAsJpeg(photo.uri, { crop, size: SIZE, quality: 0.8 });
        const file = { uri, filename: 'cabinet-item.jpg', contentType: 'image/jpeg' };
        onUploaded(await uploadToStorage(file));
        showSuccess(t('cabinet.form.image_upload_success'));
      } catch (error) {
        if (isCancel(error)) return;
        console.log('Image upload failed:', error);
        showError(t('cabinet.form.image_upload_error'));
      } finally {
        isBusy.current = false;
        setIsUploading(false);
      }
    },
  };
}
