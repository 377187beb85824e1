import { type Device, granted } from '../device';
import { SharedObject } from '../expoClasses';

const RATE = 16_000;

/** The next 100 ms of the user's voice. */
function heard(device: Device): Int16Array {
  const { voice } = device;
  device.voice = voice?.slice(RATE / 10) ?? null;
  return Int16Array.from({ length: RATE / 10 }, (_, at) =>
    voice ? (voice[at] ?? 0) : 9000 * Math.sin(at / 10),
  );
}

/** The player and the microphone. Whatever listens is in the phone's `listeners`, as its green dot would show. */
export const sound = (device: Device) => {
  class AudioRecorder extends SharedObject {
    private isPrepared = false;
    private recordings = 0;

    async prepareToRecordAsync(): Promise<void> {
      if (this.isPrepared) throw new Error('AudioRecorder has already been prepared.');
      this.isPrepared = true;
      this.recordings++;
    }
    record(): void {
      if (this.isPrepared) device.listeners.add(this);
    }
    async stop(): Promise<void> {
      this.isPrepared = false;
      device.listeners.delete(this);
    }
    getStatus() {
      return { isRecording: device.listeners.has(this), metering: -20 };
    }
    get uri() {
      return this.recordings ? `file:///cache/Audio/recording-${this.recordings}.m4a` : null;
    }
  }

  /** Hands over what the user says, as long as it listens. */
  class AudioStream extends SharedObject {
    async start(): Promise<void> {
      device.listeners.add(this);
      this.hear();
    }
    stop(): void {
      device.listeners.delete(this);
    }
    private hear(): void {
      device.app?.start(() => {
        if (!device.listeners.has(this)) return;
        this.emit('audioStreamBuffer', { data: heard(device).buffer, sampleRate: RATE, channels: 1 });
        this.hear();
      }, 100);
    }
  }

  /** Is heard while it plays, which takes a moment unless it goes round. */
  class AudioPlayer extends SharedObject {
    loop = false;
    volume = 1;

    constructor(private source: { uri: string } | null) {
      super();
    }
    get name() {
      return this.source?.uri ?? '';
    }
    play(): void {
      device.sounds.add(this);
      device.soundsBegun++;
      if (this.loop) return;
      device.app?.start(() => {
        this.pause();
        this.emit('playbackStatusUpdate', { playing: false, didJustFinish: true });
      }, 100);
    }
    pause(): void {
      device.sounds.delete(this);
    }
    replace(source: { uri: string }): void {
      this.source = source;
    }
    async seekTo(): Promise<void> {}
    setPlaybackRate(): void {}
    setActiveForLockScreen(isActive: boolean, item: { title: string }): void {
      device.lockScreenItem = isActive ? item.title : null;
    }
    updateLockScreenMetadata({ title }: { title: string }): void {
      device.lockScreenItem = title;
    }
    clearLockScreenControls(): void {
      device.lockScreenItem = null;
    }
    /** What is only forgotten goes on. */
    remove(): void {}
    override release(): void {
      this.pause();
    }
  }

  return {
    // This phone's build holds no calls in rooms.
    LivekitReactNativeModule: null,
    WebRTCModule: null,
    ExpoAudio: {
      setAudioModeAsync: async () => {},
      getRecordingPermissionsAsync: granted,
      requestRecordingPermissionsAsync: granted,
      AudioPlayer,
      AudioPlaylist: class AudioPlaylist extends SharedObject {},
      AudioRecorder,
      AudioStream,
    },
  };
};
