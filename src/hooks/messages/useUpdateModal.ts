import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { config } from '@/platform/config';
import { appStorage } from '@/platform/storage';

const KEY = 'lastShownUpdateVersion';

/** Whether the notes of this version are still to be shown on this device. */
export function useUpdateModal() {
  const [shouldShowModal, setShouldShow] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(
    () =>
      afterInteractions(async () => {
        try {
          setShouldShow((await appStorage.getItem(KEY)) !== config.appVersion);
        } catch (error) {
          console.warn('检查更新提示状态失败:', error);
        }
        setIsLoading(false);
      }),
    [],
  );
  return {
    shouldShowModal,
    isLoading,
    async closeModal() {
      setShouldShow(false);
      try {
        await appStorage.setItem(KEY, config.appVersion);
      } catch (error) {
        console.warn('保存更新提示状态失败:', error);
      }
    },
  };
}
