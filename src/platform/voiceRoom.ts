import { playTrack, prepareRooms } from './voiceSession';

/** A text that comes in pieces. */
export interface RoomText {
  /** It is in the user's own name, as what was understood of them. */
  isMine: boolean;
  attributes: Record<string, string>;
  pieces: AsyncIterable<string>;
}

export interface RoomEvents {
  /** Gets the texts of one topic. */
  texts: { topic: string; read(text: RoomText): void };
  onAgentJoined(): void;
  /** What somebody else in the room has changed of what it tells about itself. */
  onAttributes(changed: Record<string, string>): void;
  onDisconnected(): void;
}

export interface VoiceRoom {
  join(url: string, token: string, options?: { hearsOthers: boolean }): Promise<void>;
  leave(): Promise<void>;
  setMicrophone(isOn: boolean): Promise<void>;
  hasAgent(): boolean;
  /** Null when no agent is there. */
  callAgent(method: string, payload: string): Promise<string> | null;
  /** What is known of the connection, by the ids of its parts. */
  statistics(): Promise<Map<string, Record<string, unknown>>>;
}

/** A room of a LiveKit server, whose client only this file knows; its code comes with the first room. */
export async function openVoiceRoom(events?: RoomEvents): Promise<VoiceRoom> {
  await prepareRooms();
  const { ConnectionState, Room, RoomEvent } = await import('livekit-client');
  const room = new Room({
    audioCaptureDefaults: { echoCancellation: true, noiseSuppression: true, autoGainControl: true },
  });
  const findAgent = () => [...room.remoteParticipants.values()].find(({ isAgent }) => isAgent);

  room.on(RoomEvent.TrackSubscribed, playTrack);
  room.on(RoomEvent.TrackUnsubscribed, (track) => void track.detach());
  if (events) {
    const { texts } = events;
    room.on(RoomEvent.ParticipantConnected, ({ isAgent }) => isAgent && events.onAgentJoined());
    room.on(RoomEvent.ParticipantAttributesChanged, (changed, participant) => {
      if (!participant.isLocal) events.onAttributes(changed);
    });
    room.on(RoomEvent.Disconnected, events.onDisconnected);
    room.registerTextStreamHandler(texts.topic, (reader, { identity }) =>
      texts.read({
        isMine: identity === room.localParticipant.identity,
        attributes: reader.info.attributes ?? {},
        pieces: reader,
      }),
    );
  }

  return {
    join: (url, token, { hearsOthers } = { hearsOthers: true }) =>
      room.connect(url, token, { autoSubscribe: hearsOthers }),
    leave: () => room.disconnect(),
    async setMicrophone(isOn) {
      // It would open a microphone that nobody closes.
      if (room.state === ConnectionState.Disconnected) return;
      await room.localParticipant.setMicrophoneEnabled(isOn);
    },
    hasAgent: () => !!findAgent(),
    callAgent(method, payload) {
      const agent = findAgent();
      if (!agent) return null;
      return room.localParticipant.performRpc({ destinationIdentity: agent.identity, method, payload });
    },
    async statistics() {
      const { subscriber, publisher } = room.engine.pcManager ?? {};
      const parts = new Map<string, Record<string, unknown>>();
      (await (subscriber ?? publisher)?.getStats())?.forEach((part, id) => void parts.set(id, part));
      return parts;
    },
  };
}
