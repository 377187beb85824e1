import { PCM_RATE } from '../../../src/domain/voice/pcm';
import { withTranscript } from '../../../src/domain/voice/transcript';

/** So long nobody speaks between two sentences; a chunk is 100 ms. */
const PAUSE_CHUNKS = 7;
/** Shorter ones are noises, of which a model makes words of its own. */
const FEWEST_LOUD = 2;
/** What models hear at once. */
const MOST_SAMPLES = 25 * PCM_RATE;

/** Lets speech be understood piece by piece, each at its pause, so that after the last word little is left to wait for. */
export function pieceListener(
  understand: (samples: Int16Array) => Promise<string>,
  onText: (text: string) => void,
) {
  /** In the order in which they were said. */
  const texts: string[] = [];
  const asked: Promise<void>[] = [];
  let piece: Int16Array[] = [];
  let [loud, quiet, length] = [0, 0, 0];

  const text = () => texts.reduce(withTranscript, '');

  function send(): void {
    const samples = joined(piece);
    const hasWords = loud >= FEWEST_LOUD;
    piece = [];
    [loud, quiet, length] = [0, 0, 0];
    if (!hasWords) return;
    const at = texts.push('') - 1;
    asked.push(
      understand(samples).then((words) => {
        texts[at] = words;
        if (words) onText(text());
      }),
    );
    // Whoever waits for the whole hears of it.
    asked.at(-1)?.catch(() => {});
  }

  return {
    hear(samples: Int16Array, isLoud: boolean): void {
      piece.push(samples);
      length += samples.length;
      loud += Number(isLoud);
      quiet = isLoud ? 0 : quiet + 1;
      if ((quiet >= PAUSE_CHUNKS && loud) || length >= MOST_SAMPLES) send();
    },
    /** Once all of it is understood; throws when some of it was not. */
    async end(): Promise<void> {
      send();
      await Promise.all(asked);
    },
    /** What is understood by now, each word once. */
    take(): string {
      const taken = text();
      texts.fill('');
      return taken;
    },
  };
}

export type PieceListener = ReturnType<typeof pieceListener>;

function joined(pieces: Int16Array[]): Int16Array {
  const all = new Int16Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    all.set(piece, at);
    at += piece.length;
  }
  return all;
}
