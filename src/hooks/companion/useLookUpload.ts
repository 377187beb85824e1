import { isCancel } from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { companionPhotoOfLastRun, pickCompanionPhoto } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { releaseFile } from '@/platform/localFile';
import type { Photo } from '@/platform/photos';
import { customizeErrorMessage } from '@/services/companion/companionErrors';
import { customizeCompanion } from '@/services/companion/companionService';

/** Lets the user pick a photo and sends it, so that the companion gets its look from it. */
export function useLookUpload(onSent: () => unknown) {
  const { t } = useLocalization();
  const toast = useToast();
  const [isUploading, begin] = useOneAtATime();
  const [preview, setPreview] = useState<string | null>(null);

  const send = (take: typeof pickCompanionPhoto) =>
    begin(async () => {
      let uri: string | null = null;
      try {
        const photo = await take();
        if (photo) {
          uri = photo.uri;
          setPreview(uri);
          await customizeCompanion(photo);
          await onSent();
        }
      } catch (error) {
        // Else the user has left meanwhile.
        if (!isCancel(error)) toast.showError(t('companion.error_title'), t(customizeErrorMessage(error)));
      }
      setPreview(null);
      if (uri) releaseFile(uri);
    });
  const goOn = useEffectEvent((photo: Photo) => void send(async () => photo));
  useEffect(() => {
    void companionPhotoOfLastRun().then((photo) => photo && goOn(photo));
  }, []);
  return { isUploading, preview, upload: () => send(pickCompanionPhoto) };
}
