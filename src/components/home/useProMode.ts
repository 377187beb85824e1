import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { appStorage } from '@/platform/storage';
import { useHomeModeStore } from '@/store/home/homeMode';

const HINT_KEY = 'home-shake-hint-disabled';

/** The way into the full app, with a hint on the way back until the user has had enough of it. */
export function useProMode() {
  const [isHintOn, setHintOn] = useState(true);
  const [isDialogOpen, setDialogOpen] = useState(false);

  useEffect(() => {
    let isOpen = true;
    appStorage.getItem(HINT_KEY).then(
      (value) => isOpen && setHintOn(value !== 'true'),
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, []);

  const continueToProMode = () => {
    useHomeModeStore.getState().setMode('pro');
    router.replace('/(app)/(chat)/chat');
  };
  const handleConfirmShakeHint = () => {
    setDialogOpen(false);
    continueToProMode();
  };
  return {
    isDialogOpen,
    closeDialog: () => setDialogOpen(false),
    handleSwitchToPro: () => (isHintOn ? setDialogOpen(true) : continueToProMode()),
    handleConfirmShakeHint,
    handleDismissShakeHintForever: () => {
      setHintOn(false);
      appStorage.setItem(HINT_KEY, 'true').catch(() => undefined);
      handleConfirmShakeHint();
    },
  };
}
