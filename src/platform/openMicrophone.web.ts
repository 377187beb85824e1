/** A browser's microphone, which its page shows to be open until it is closed. */
export async function openMicrophone(audio: MediaTrackConstraints = {}) {
  const sound = await navigator.mediaDevices.getUserMedia({ audio });
  const context = new AudioContext();
  return {
    sound,
    context,
    source: context.createMediaStreamSource(sound),
    close() {
      for (const track of sound.getTracks()) track.stop();
      if (context.state !== 'closed') void context.close();
    },
  };
}
