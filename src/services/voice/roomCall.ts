import { openVoiceRoom, type RoomEvents } from '@/platform/voiceRoom';
import { startVoiceSession, stopVoiceSession } from '@/platform/voiceSession';
import { refreshVoiceProbeLater } from './voiceServers';

interface CallEvents extends RoomEvents {
  /** False once its screen has gone: a room that is joined later than that is left at once. */
  isWanted(): boolean;
}

/** Joins a room and lets the microphone be heard there. It fails when that can't be done, and then leaves nothing open. */
export async function joinRoomCall(url: string, token: string, events: CallEvents) {
  let isClosed = false;
  const room = await openVoiceRoom({
    ...events,
    onDisconnected() {
      void endSession();
      if (!isClosed) events.onDisconnected();
    },
  });
  const stayOnlyWanted = () => {
    if (!events.isWanted()) throw new Error('the call has ended meanwhile');
  };
  try {
    stayOnlyWanted();
    await startVoiceSession();
    await room.join(url, token);
    stayOnlyWanted();
    await room.setMicrophone(true);
    stayOnlyWanted();
  } catch (error) {
    isClosed = true;
    await room.leave().catch(() => undefined);
    await endSession();
    throw error;
  }

  return {
    room,
    async hangUp(): Promise<void> {
      if (isClosed) return;
      isClosed = true;
      await room.leave().catch(() => undefined);
      await endSession();
      refreshVoiceProbeLater();
    },
  };
}

const endSession = () => stopVoiceSession().catch(() => undefined);
