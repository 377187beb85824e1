/** How long somebody has to be quiet until what they said counts as finished, in milliseconds. */
interface SendWindows {
  /** After a whole sentence. */
  complete: number;
  /** After a comma or the like. */
  incomplete: number;
  otherwise: number;
}

/** When the service tells who speaks, the silence is known exactly; otherwise it is guessed from texts and levels. */
const HEARD: SendWindows = { complete: 300, incomplete: 1000, otherwise: 550 };
const GUESSED: SendWindows = { complete: 800, incomplete: 1300, otherwise: 1000 };

export const resolveVadSendWindowMs = (transcript: string): number => windowFor(transcript, HEARD);
export const resolveSendWindowMs = (transcript: string): number => windowFor(transcript, GUESSED);

function windowFor(transcript: string, windows: SendWindows): number {
  const text = transcript.trim();
  if (/[。．.！!？?…～~]$/.test(text)) return windows.complete;
  return /[，、,；;：:\-—]$/.test(text) ? windows.incomplete : windows.otherwise;
}
