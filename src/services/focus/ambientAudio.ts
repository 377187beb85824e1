import type { FocusMode } from '@/domain/focus/focusRecords';
import type { AppSettings } from '@/domain/settings/appSettings';
import { type LockScreenItem, type LoopPlayer, openLoop } from '@/platform/loopPlayer';
import { pictureAddress } from '@/platform/pictureAddress';
import { soundThroughSilence } from '@/platform/soundPlayer';
import { onSignOutWipe } from '@/services/auth/signOutWipe';

export type AmbientTrack = AppSettings['focusBackgroundAudioTrack'];

interface AmbientPlay {
  track: AmbientTrack;
  /** 0 to 1. */
  volume: number;
  metadata: LockScreenItem;
}

const fileOf = (track: AmbientTrack): number =>
  ({
    softRain: require('../../../assets/audio/soft-rain.mp3'),
    thunderstorm: require('../../../assets/audio/thunderstorm.mp3'),
    forest: require('../../../assets/audio/forest.mp3'),
    fire: require('../../../assets/audio/fire.mp3'),
  })[track];

let player: LoopPlayer | null = null;
let currentTrack: AmbientTrack | null = null;
/** Getting ready takes a moment, in which something else may be wanted. */
let lastOrder = 0;
let artworkUrl: string | undefined;
let isPlaying = false;

/**
 * The sound that goes along with a session, also on the lock screen. Whatever else stops it, such as a call or the
 * user's own music, keeps it silent until it is asked for again.
 */
export const focusAmbientAudio = {
  isPlaying: () => isPlaying,

  /** Called again it changes what is different, and goes on where it is. */
  async play({ track, volume, metadata }: AmbientPlay): Promise<void> {
    const order = ++lastOrder;
    await soundThroughSilence();
    artworkUrl ??= await pictureAddress(require('../../../assets/images/logo_orange.png')).catch(
      () => undefined,
    );
    if (order !== lastOrder) return;
    if (!player) player = openLoop(fileOf(track));
    else if (track !== currentTrack) player.replace(fileOf(track));
    currentTrack = track;
    this.setVolume(volume);
    player.play();
    isPlaying = true;
    show(metadata);
  },

  /** The lock screen goes on showing the session. */
  pause(metadata: LockScreenItem): void {
    lastOrder++;
    isPlaying = false;
    player?.pause();
    show(metadata);
  },

  stop(): void {
    lastOrder++;
    isPlaying = false;
    player?.pause();
    player?.rewind();
    player?.leaveLockScreen();
  },

  setVolume(volume: number): void {
    player?.setVolume(Math.min(1, Math.max(0, volume)));
  },
};
onSignOutWipe(() => focusAmbientAudio.stop());

function show(item: LockScreenItem): void {
  try {
    player?.showOnLockScreen({ ...item, artworkUrl });
  } catch (error) {
    console.log('[FocusAmbientAudio] Lock screen activation failed:', error);
  }
}

interface ShownSession {
  title: string;
  mode: FocusMode;
  /** In seconds. */
  timeLeft: number;
  plannedDurationSec?: number | null;
  artist?: string;
  albumTitle: string;
}

/** What the lock screen says of a session; a countup has no end. */
export function buildFocusLockScreenMetadata({
  title,
  mode,
  timeLeft,
  plannedDurationSec,
  artist = 'Corvanta Focus',
  albumTitle,
}: ShownSession): LockScreenItem {
  const item = { title, artist, albumTitle };
  if (mode === 'countup') return item;
  const duration = Math.max(0, plannedDurationSec ?? timeLeft);
  return { ...item, duration, elapsedTime: Math.min(duration, Math.max(0, duration - timeLeft)) };
}
