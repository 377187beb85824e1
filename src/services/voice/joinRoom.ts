import { isAppActive, onAppStateChange } from '@/platform/appState';
import { openVoiceRoom, type RoomEvents } from '@/platform/voiceRoom';
import { startVoiceSession, stopVoiceSession } from '@/platform/voiceSession';
import { refreshVoiceProbeLater } from './voiceServers';

interface CallEvents extends RoomEvents {
  /** False once its screen has gone: a room that is joined later than that is left at once. */
  isWanted(): boolean;
}

/** Joins a room and lets the microphone be heard there. It fails when that can't be done, and then leaves nothing open. */
export async function joinRoom(url: string, token: string, events: CallEvents) {
  let isClosed = false;
  let isHeard = true;
  let stopFollowing = () => {};
  const room = await openVoiceRoom({
    ...events,
    onDisconnected() {
      stopFollowing();
      void endSession();
      if (!isClosed) events.onDisconnected();
    },
  });
  // A phone call comes in, say: what is said there is not for the room.
  const setMicrophone = () => room.setMicrophone(isHeard && isAppActive());
  const stayOnlyWanted = () => {
    if (!events.isWanted()) throw new Error('the call has ended meanwhile');
  };
  try {
    stayOnlyWanted();
    await startVoiceSession();
    await room.join(url, token);
    stayOnlyWanted();
    stopFollowing = onAppStateChange(() => void setMicrophone().catch(() => undefined));
    await setMicrophone();
    stayOnlyWanted();
  } catch (error) {
    await close();
    throw error;
  }

  async function close(): Promise<void> {
    isClosed = true;
    stopFollowing();
    await room.leave().catch(() => undefined);
    await endSession();
  }

  return {
    room,
    setMuted(isMuted: boolean): Promise<void> {
      isHeard = !isMuted;
      return setMicrophone();
    },
    async hangUp(): Promise<void> {
      if (isClosed) return;
      await close();
      refreshVoiceProbeLater();
    },
  };
}

const endSession = () => stopVoiceSession().catch(() => undefined);

/** What went wrong, for the log: the address of a room carries the token that lets others in. */
export const withoutAddress = (error: unknown): string =>
  (error instanceof Error ? error.message : String(error)).replace(/\b(wss?|https?):\S+/g, '…');
