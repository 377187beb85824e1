/*
 * Keeps the translator's conversations, its languages and its play mode in a stored record of the
 * signed-in user. Turns go to the session that `currentId` names; `changeCurrent` replaces that
 * session in the list and renews its `updatedAt`. New sessions are put in front and the list is
 * cut to `MOST_SESSIONS`, so the order is that of creation, not of last use.
 */
import type {
  AutoPlayMode,
  TranslatorLanguages,
  TranslatorSession,
  TranslatorTurn,
} from '@/domain/voice/translation';
import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';
import { userStore } from '@/store/userStore';

interface TranslatorState {
  hasHydrated: boolean;
  languages: TranslatorLanguages;
  autoPlay: AutoPlayMode;
  /** The newest first. */
  sessions: TranslatorSession[];
  /** The one that is shown and goes on. */
  currentId: string | null;
  setLanguages(languages: TranslatorLanguages): void;
  setAutoPlay(autoPlay: AutoPlayMode): void;
  /** An empty one is used before another is begun. */
  newSession(): void;
  switchTo(id: string): void;
  remove(id: string): void;
  addTurn(turn: TranslatorTurn): void;
  clearCurrent(): void;
}

const MOST_SESSIONS = 50;

/** The translated conversations. Whatever deletes some of them goes through `sync/voice/translatorSessions`. */
export const useTranslatorStore = userStore<TranslatorState>(
  (set, get) => {
    // When no session has the current id, the sessions stay as they are and the turn would be
    // lost, so `addTurn` makes sure of one first.
    const changeCurrent = (change: (turns: TranslatorTurn[]) => TranslatorTurn[]) =>
      set(({ sessions, currentId }) => ({
        sessions: sessions.map((session) =>
          session.id === currentId
            ? { ...session, turns: change(session.turns), updatedAt: clock.now() }
            : session,
        ),
      }));
    return {
      hasHydrated: false,
      languages: { me: 'zh', them: 'en' },
      autoPlay: 'them',
      sessions: [],
      currentId: null,
      setLanguages: (languages) => set({ languages }),
      setAutoPlay: (autoPlay) => set({ autoPlay }),
      newSession() {
        const { sessions } = get();
        // Without a current session the length is undefined, not 0, so a new one is begun.
        if (currentSession(get())?.turns.length === 0) return;
        const now = clock.now();
        // The time in base 36, such as `rs` for 1000, and a random part that tells apart sessions
        // begun in the same millisecond.
        const id = `${now.toString(36)}-${randomBase36(5)}`;
        const session = { id, createdAt: now, updatedAt: now, turns: [] };
        // With 50 sessions held, the new one makes 51 and the last in the list is dropped.
        set({ sessions: [session, ...sessions].slice(0, MOST_SESSIONS), currentId: id });
      },
      switchTo: (currentId) => set({ currentId }),
      remove(id) {
        const sessions = get().sessions.filter((session) => session.id !== id);
        const isCurrent = get().currentId === id;
        // If the current session goes, the newest one left takes its place, or null when none is
        // left. Removing another leaves `currentId` alone.
        set({ sessions, ...(isCurrent && { currentId: sessions[0]?.id ?? null }) });
      },
      addTurn(turn) {
        // `set` takes effect at once, so the session begun here is already current on the next
        // line.
        if (!currentSession(get())) get().newSession();
        changeCurrent((turns) => [...turns, turn]);
      },
      // The session itself stays, and `newSession` then goes on using it.
      clearCurrent: () => changeCurrent(() => []),
    };
  },
  { name: 'translator-store', fields: ['languages', 'autoPlay', 'sessions', 'currentId'] },
);

export const currentSession = ({ sessions, currentId }: Pick<TranslatorState, 'sessions' | 'currentId'>) =>
  sessions.find(({ id }) => id === currentId);
