import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { mealPhotosOfLastRun, pickMealPhotos } from '@/components/photo/chatPhotos';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { useScrollEnd } from '@/components/ui/screen';
import { capturedPhoto } from '@/domain/health/captures';
import { CALORIE_COLOR, MEAL_PHOTO_LIMIT } from '@/domain/health/targets';
import { usePhotoCapture } from '@/hooks/health/usePhotoCapture';
import type { Photo } from '@/platform/photos';
import { MealPhotoSourceModal } from '../capture/MealPhotoSourceModal';
import { PhotoCapture } from '../capture/PhotoCapture';

interface Props {
  /** The calorie card asks where the photos come from; the button goes straight to the camera. */
  isChoosing: boolean;
  onChosen: () => void;
  onLogged: () => void;
}

/** Logs a meal by its photos. */
export function MealCapture({ isChoosing, onChosen, onLogged }: Props) {
  const { t } = useLocalization();
  const end = useScrollEnd();
  const capture = usePhotoCapture(onLogged);
  const show = (photos: readonly Photo[]) => {
    if (photos.length > 0) capture.openChat(photos.map(capturedPhoto));
  };
  // Android may have ended the app while its user looked through the library.
  const goOn = useEffectEvent(show);
  useEffect(() => {
    void mealPhotosOfLastRun().then((photos) => goOn(photos));
  }, []);
  return (
    <>
      <PressableScale
        role="button"
        aria-label={t('health.calories.log_title')}
        onPress={capture.openCamera}
        style={[styles.button, { bottom: end }]}
      >
        <LinearGradient
          colors={['#FDBA74', CALORIE_COLOR]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.disc}
        >
          <Glyph family="rounded" name="add" size={30} color="#FFFFFF" />
        </LinearGradient>
      </PressableScale>
      <OnceOpened isOpen={isChoosing}>
        <MealPhotoSourceModal
          visible={isChoosing}
          onClose={onChosen}
          onCamera={capture.openCamera}
          onLibrary={() => void pickMealPhotos(MEAL_PHOTO_LIMIT).then(show)}
        />
      </OnceOpened>
      <PhotoCapture kind="meal" capture={capture} />
    </>
  );
}

/** With the free space over it. */
export const MEAL_BUTTON_ROOM = 76;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignSelf: 'center',
    borderRadius: 30,
    boxShadow: '0px 6px 16px rgba(251, 146, 60, 0.35)',
  },
  disc: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
});
