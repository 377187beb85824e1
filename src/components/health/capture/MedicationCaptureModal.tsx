/*
 * Runs a full-screen camera through a list of steps and hands the photos over in one go. Without
 * `maxPhotos` it is guided: one photo for each step, and a step can be skipped. With `maxPhotos`
 * the user takes photos freely up to that number, while the hints advance and then stay on the
 * last step. Each photo goes through `handleCapture`, which adds it to the list and then either
 * moves on or calls `finish`. The photos live only in `Capture`, and closing without finishing
 * doesn't report them.
 */
import { type CameraView as Camera, CameraView } from 'expo-camera';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT } from '@/components/ui/theme';
import { SystemBars } from '@/components/ui/theme/SystemBars';
import {
  type CapturedPhoto,
  type CaptureStep,
  capturedPhoto,
  MEDICATION_CAPTURE_STEPS,
} from '@/domain/health/captures';
import type { MessageKey } from '@/i18n';
import { endsWithin } from '@/platform/clock';
import { CameraRefused } from './CameraRefused';
import { useCameraAccess } from './useCameraAccess';

/**
 * `steps` must hold at least one entry, because the first is read on the first render. `maxPhotos`
 * does more than set a limit: its presence alone turns off the guided mode and the skip button.
 */
interface Props {
  /** One a photo; with `maxPhotos`, the last one holds for all further photos. */
  steps?: readonly CaptureStep[];
  /** The user takes as many as they like, up to this. */
  maxPhotos?: number;
  /** Said to somebody who hasn't allowed the camera yet. */
  purpose?: MessageKey;
  /**
   * Called for the close button and for the system's own request to close. Neither hands over
   * photos already taken.
   */
  onClose: () => void;
  /** Gets at least one. */
  onDone: (photos: CapturedPhoto[]) => void;
}

/** Whoever has waited so long for a picture can go on without it. */
const LONGEST_SHOT_MS = 8000;

/** A camera over the whole screen that says what to photograph. Its owner shows and hides it. */
export function MedicationCaptureModal({ visible, ...capture }: Props & { visible: boolean }) {
  // Only the title for the layer is needed out here. Everything that has to begin afresh is kept
  // in `Capture`.
  const { t } = useLocalization();
  return (
    <ModalLayer
      visible={visible}
      animation="slide"
      label={t('chat.voice_conv_take_photo')}
      onRequestClose={capture.onClose}
    >
      <Capture {...capture} />
    </ModalLayer>
  );
}

/** Mounted anew each time, so that each showing begins at the first step. */
function Capture({
  steps = MEDICATION_CAPTURE_STEPS,
  maxPhotos,
  purpose = 'health.capture.permission_hint',
  onClose,
  onDone,
}: Props) {
  const { t } = useLocalization();
  const { top, bottom } = useWindowInsets();
  const access = useCameraAccess();
  // Also tells whether the camera view is still mounted, since React sets the ref back to null
  // when the view goes away.
  const camera = useRef<Camera>(null);
  // A ref beside `isBusy`, because state changes only with the next render. A second press before
  // that would still see `isBusy` as false, while the ref already blocks it.
  const isTaking = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  // Set by the camera view once it reports ready. Permission alone isn't enough for the shutter to
  // be enabled.
  const [isRunning, setIsRunning] = useState(false);
  // Counted from 0 here. The progress text and the number stored with a photo count from 1.
  const [step, setStep] = useState(0);
  const [photos, setPhotos] = useState<CapturedPhoto[]>([]);
  const isGuided = maxPhotos === undefined;
  // The number of photos that ends the session by itself. In guided mode it equals the number of
  // steps, but skipping can end the session with fewer.
  const limit = maxPhotos ?? steps.length;
  const isLastStep = step === steps.length - 1;
  // The cast holds because `goOn` never moves past the last index.
  const { titleKey, hintKey } = steps[step] as CaptureStep;
  // Stops at the last step. With two steps and a limit of five, the index goes 0, 1, 1, 1, so the
  // second hint serves for photos two to five.
  const goOn = () => setStep(Math.min(step + 1, steps.length - 1));
  // Keeps the promise that `onDone` gets at least one photo. Skipping each step therefore ends on
  // the last one with nothing reported, and the user can still take a photo or close.
  const finish = (taken: CapturedPhoto[]) => {
    if (taken.length > 0) onDone(taken);
  };

  // Takes one photo and decides what follows. `photos` and `step` are those of the render in which
  // the button was pressed. They still hold after the wait, because skip and done are disabled
  // while `isBusy` is set.
  const handleCapture = async () => {
    // This return stands before the `try`, so a blocked second press doesn't reach `finally` and
    // can't clear the flag of the shot still running.
    if (isTaking.current || !camera.current) return;
    isTaking.current = true;
    setIsBusy(true);
    try {
      // The promise is kept so that it can be raced against the time limit and then awaited for
      // its result. If the limit passes first, `picture` is null and nothing is added.
      const taking = camera.current.takePictureAsync({ quality: 0.8 });
      const picture = (await endsWithin(LONGEST_SHOT_MS, taking)) ? await taking : null;
      // Without the view, its user has closed the camera meanwhile.
      if (!picture?.uri || !camera.current) return;
      const photo = capturedPhoto(picture);
      // The step number is stored because the place in the list doesn't tell it. If the first of
      // three steps is skipped, the next photo is first in the list but carries step 2. Free
      // photos get no number here.
      const taken = [...photos, isGuided ? { ...photo, step: step + 1 } : photo];
      // The new list is built beforehand and not inside the setter, because `finish` needs it at
      // once and `photos` changes only with the next render.
      setPhotos(taken);
      // The second condition matters after a skip: with three steps and one skipped, the last
      // photo makes two, which is below the limit, yet there is no step left.
      if (taken.length >= limit || (isGuided && isLastStep)) finish(taken);
      else goOn();
    } catch (error) {
      // The user presses again.
      console.log('[Camera] No picture:', error instanceof Error ? error.message : error);
    } finally {
      // Runs after success, failure and the early return above alike, so the shutter can't stay
      // locked.
      isTaking.current = false;
      setIsBusy(false);
    }
  };
  // On the last step a skip ends the session with what was taken before. On earlier steps it only
  // moves on and stores nothing.
  const handleSkip = () => (isLastStep ? finish(photos) : goOn());
  // A camera that still starts takes no picture.
  const isReady = access.isGranted && isRunning;
  // The camera fills the screen and comes before the bar, hint and controls, so these are drawn
  // over it. In free mode the progress counts the photo about to be taken: with two taken it says
  // 3, and it is capped so that it doesn't exceed the limit after the last one.
  return (
    <View style={[styles.screen, { paddingTop: top + SPACE.s, paddingBottom: bottom + SPACE.l }]}>
      <SystemBars over="dark" />
      {access.isGranted ? (
        <CameraView
          ref={camera}
          facing="back"
          onCameraReady={() => setIsRunning(true)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label={t('common.close')}
          onPress={onClose}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Glyph family="rounded" name="close" size={24} color="#FFFFFF" />
        </Pressable>
        <Text role="status" style={styles.badge}>
          {t('health.capture.step_progress', {
            current: isGuided ? step + 1 : Math.min(photos.length + 1, limit),
            total: limit,
            title: t(titleKey),
          })}
        </Text>
        <View style={styles.balance} />
      </View>
      <Text style={styles.hint}>{t(hintKey)}</Text>
      <View style={styles.middle}>
        {access.isRefused ? <CameraRefused access={access} purpose={t(purpose)} /> : null}
      </View>
      {photos.length > 0 ? (
        <View style={styles.taken}>
          {photos.map(({ uri }) => (
            <Image key={uri} source={uri} alt="" contentFit="cover" style={styles.thumbnail} />
          ))}
        </View>
      ) : null}
      <View style={styles.controls}>
        <View style={styles.side}>
          {isGuided ? (
            <TextButton
              text={t(isLastStep && photos.length > 0 ? 'health.capture.skip_this' : 'common.skip')}
              disabled={isBusy}
              onPress={handleSkip}
            />
          ) : null}
        </View>
        <Pressable
          role="button"
          aria-label={t('chat.voice_conv_take_photo')}
          disabled={!isReady || isBusy}
          onPress={handleCapture}
          style={({ pressed }) => [
            styles.shutter,
            (isBusy || !isReady) && styles.dim,
            pressed && styles.pressed,
          ]}
        >
          <View style={styles.disc} />
        </Pressable>
        <View style={styles.side}>
          <TextButton
            text={t('common.done')}
            disabled={photos.length === 0 || isBusy}
            onPress={() => finish(photos)}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `onPress` isn't called while `disabled` is set. The button is then also dimmed.
 */
interface TextButtonProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

function TextButton({ text, disabled = false, onPress }: TextButtonProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.textButton, disabled && styles.dim, pressed && styles.pressed]}
    >
      <Text style={styles.buttonText}>{text}</Text>
    </Pressable>
  );
}

/**
 * Half-transparent, so that white text stays readable on whatever the camera shows.
 */
const DARK = 'rgba(0, 0, 0, 0.55)';

/**
 * `balance` is as wide as the close button, which keeps the progress text in the middle. The
 * shutter's disc gets 76 less two borders of 4 and two paddings of 5, so 58 points, and its radius
 * of 30 is enough to make it round.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SPACE.l, backgroundColor: '#000000' },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACE.s },
  close: {
    width: TOUCH_HEIGHT,
    height: TOUCH_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_HEIGHT / 2,
    backgroundColor: DARK,
  },
  balance: { width: TOUCH_HEIGHT },
  badge: {
    flexShrink: 1,
    paddingHorizontal: 14,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.card,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.small,
    fontWeight: '600',
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: DARK,
  },
  hint: {
    alignSelf: 'center',
    maxWidth: 480,
    marginTop: SPACE.m,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.m,
    borderRadius: RADIUS.card,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.body,
    lineHeight: 21,
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: DARK,
  },
  middle: { flex: 1, justifyContent: 'center' },
  taken: { flexDirection: 'row', justifyContent: 'center', gap: SPACE.s, marginBottom: SPACE.l },
  thumbnail: { width: 44, height: 44, borderRadius: SPACE.s, borderWidth: 1, borderColor: '#FFFFFF' },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACE.s },
  side: { flex: 1, alignItems: 'center' },
  textButton: {
    minHeight: TOUCH_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    borderRadius: TOUCH_HEIGHT / 2,
    backgroundColor: DARK,
  },
  buttonText: { fontSize: TEXT_SIZE.body, fontWeight: '600', textAlign: 'center', color: '#FFFFFF' },
  shutter: {
    width: 76,
    height: 76,
    padding: 5,
    borderRadius: 38,
    borderWidth: 4,
    borderColor: '#FFFFFF',
  },
  disc: { flex: 1, borderRadius: 30, backgroundColor: '#FFFFFF' },
  dim: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
});
