import type { TranslatorTurn } from '@/domain/voice/translation';
import { cacheTurnAudio, deleteTurnAudio } from '@/services/voice/turnAudio';
import { useTranslatorStore } from '@/store/voice/translator';

/** Begins another conversation; the oldest of very many goes for it. */
export const beginTranslation = (): void => withoutStraySounds((store) => store.newSession());

export const removeTranslation = (id: string): void => withoutStraySounds((store) => store.remove(id));

/** Empties the conversation that is shown. */
export const clearTranslation = (): void => withoutStraySounds((store) => store.clearCurrent());

/** Adds a sentence to the conversation that is shown, and fetches its sound for later. */
export function addTranslation(turn: TranslatorTurn): void {
  withoutStraySounds((store) => store.addTurn(turn));
  void cacheTurnAudio(turn);
}

/** The sound of a sentence goes with it. */
function withoutStraySounds(change: (store: ReturnType<typeof useTranslatorStore.getState>) => void): void {
  const before = turnIds();
  change(useTranslatorStore.getState());
  const left = new Set(turnIds());
  deleteTurnAudio(before.filter((id) => !left.has(id)));
}

const turnIds = () =>
  useTranslatorStore.getState().sessions.flatMap(({ turns }) => turns.map(({ id }) => id));
