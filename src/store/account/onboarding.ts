import type { UserId } from '@/domain/account/appUser';
import { getDeviceLocale } from '@/platform/deviceLocale';
import { authClient } from '@/services/auth/authClient';
import { apiClient } from '@/services/http/apiClient';
import { useSettingsStore } from '@/store/shell/settings';
import { userStore } from '@/store/userStore';
import { useAuthStore } from './auth';

export const PAIN_POINT_TAGS = ['task_decomposition', 'voice_dump', 'life_os', 'focus_rewards'] as const;
type PainPointTag = (typeof PAIN_POINT_TAGS)[number];

const LAST_STEP = 5;

/** The breakdown of the first task, of which only the subtasks' states matter here. */
export interface Decomposition {
  subtasks: { id: string | number; status: string }[];
}

interface OnboardingFields {
  currentStep: number;
  isCompleted: boolean;
  /** The user has come through it on this device, though the service may not have heard of that. */
  isPassed: boolean;
  nickname: string;
  selectedTags: PainPointTag[];
  createdTaskId: number | null;
  decompositionResult: Decomposition | null;
  isLoading: boolean;
  /** The service's status has been read since the app started; until then a user counts as onboarded. */
  isSynced: boolean;
}

export interface OnboardingState extends OnboardingFields {
  setStep(step: number): void;
  setNickname(nickname: string): void;
  addTag(tag: PainPointTag): void;
  removeTag(tag: PainPointTag): void;
  toggleTag(tag: PainPointTag): void;
  setCreatedTaskId(id: number | null): void;
  setDecompositionResult(result: Decomposition | null): void;
  updateSubtaskStatus(subtaskId: string | number, status: string): void;
  setIsLoading(isLoading: boolean): void;
  reset(): void;
  /** A sign-in has told already what `syncFromServer` would find. */
  expectNewcomer(): void;

  /** Never rejects. */
  syncFromServer(): Promise<void>;
  saveStep(step: number, data?: { nickname?: string; onboardingTags?: PainPointTag[] }): Promise<void>;
  completeOnboarding(skippedAtStep: number): Promise<void>;
  /** The new task, or null when it could not be made. */
  createTask(title: string, description: string): Promise<{ id: number; title: string } | null>;
}

const initial: OnboardingFields = {
  currentStep: 0,
  isCompleted: false,
  isPassed: false,
  nickname: '',
  selectedTags: [],
  createdTaskId: null,
  decompositionResult: null,
  isLoading: false,
  isSynced: false,
};

interface Reply<T> {
  success?: boolean;
  data?: T | null;
}

/** The user's onboarding as the service knows it: whether it is done, and what they chose on the way. */
export const useOnboardingStore = userStore<OnboardingState>(
  (set, get) => {
    const whileLoading = async <T>(work: () => Promise<T>): Promise<T> => {
      set({ isLoading: true });
      try {
        return await work();
      } finally {
        set({ isLoading: false });
      }
    };
    return {
      ...initial,
      setStep: (currentStep) => set({ currentStep }),
      setNickname: (nickname) => set({ nickname }),
      addTag: (tag) => {
        if (!get().selectedTags.includes(tag)) set({ selectedTags: [...get().selectedTags, tag] });
      },
      removeTag: (tag) => set({ selectedTags: get().selectedTags.filter((other) => other !== tag) }),
      toggleTag: (tag) => (get().selectedTags.includes(tag) ? get().removeTag(tag) : get().addTag(tag)),
      setCreatedTaskId: (createdTaskId) => set({ createdTaskId }),
      setDecompositionResult: (decompositionResult) => set({ decompositionResult }),
      updateSubtaskStatus(subtaskId, status) {
        const result = get().decompositionResult;
        if (!result) return;
        const subtasks = result.subtasks.map((subtask) =>
          subtask.id === subtaskId ? { ...subtask, status } : subtask,
        );
        set({ decompositionResult: { ...result, subtasks } });
      },
      setIsLoading: (isLoading) => set({ isLoading }),
      reset: () => set(initial),
      expectNewcomer: () => set({ isCompleted: false, isSynced: true }),

      syncFromServer: () =>
        whileLoading(async () => {
          const asker = currentUserId();
          const { isCompleted } = get();
          try {
            const reply = (await apiClient.get('/api/onboarding/status')).data as Reply<Status>;
            if (!reply.success || currentUserId() !== asker) return;
            // It was completed meanwhile, which an older answer must not undo.
            if (get().isCompleted && !isCompleted) return;
            const status = reply.data ?? {};
            // Nobody is taken out of what they do for news that got lost.
            if (!status.onboardingCompleted && get().isPassed) return await get().completeOnboarding(0);
            set({
              isCompleted: status.onboardingCompleted ?? false,
              currentStep: status.currentStep ?? 0,
              selectedTags: status.onboardingTags ?? [],
              nickname: status.nickname ?? '',
              isSynced: true,
            });
          } catch (error) {
            console.error('[OnboardingStore] Status not read:', reason(error));
          }
        }),

      saveStep: (step, data = {}) =>
        whileLoading(async () => {
          try {
            const reply = (await apiClient.put(`/api/onboarding/step/${step}`, data)).data as Reply<Status>;
            if (reply.success) set({ currentStep: step, nickname: reply.data?.nickname ?? get().nickname });
          } catch (error) {
            console.error('[OnboardingStore] Step not saved:', reason(error));
            throw error;
          }
        }),

      completeOnboarding: (skippedAtStep) =>
        whileLoading(async () => {
          set({ isPassed: true });
          try {
            const completed = { preferredLanguage: chosenLanguage(), skippedAtStep };
            const reply = (await apiClient.post('/api/onboarding/complete', completed))
              .data as Reply<unknown>;
            // A user whom the service does not let finish still gets into the app; the next start tries again.
            if (!reply.success) {
              set({ isSynced: false });
              return;
            }
            set({ isCompleted: true, currentStep: LAST_STEP });
            markUserOnboarded();
            void authClient.getSession({ fetchOptions: { cache: 'no-store' } }).then(({ error }) => {
              if (error) console.warn('[OnboardingStore] Session not refreshed:', error.message);
            });
          } catch (error) {
            set({ isSynced: false });
            console.error('[OnboardingStore] Not completed:', reason(error));
            throw error;
          }
        }),

      createTask: (title, description) =>
        whileLoading(async () => {
          try {
            const reply = (await apiClient.post('/api/onboarding/task', { title, description }))
              .data as Reply<{ task?: { id: number; title: string } }>;
            const task = reply.success && reply.data?.task;
            if (!task) return null;
            set({ createdTaskId: task.id });
            return { id: task.id, title: task.title };
          } catch (error) {
            console.error('[OnboardingStore] Task not created:', reason(error));
            return null;
          }
        }),
    };
  },
  {
    name: 'onboarding-storage',
    fields: ['currentStep', 'isCompleted', 'isPassed', 'nickname', 'selectedTags'],
  },
);

interface Status {
  onboardingCompleted?: boolean;
  currentStep?: number;
  onboardingTags?: PainPointTag[];
  nickname?: string;
}

const currentUserId = (): UserId | undefined => useAuthStore.getState().user?.id;

const reason = (error: unknown) => (error instanceof Error ? error.message : String(error));

function chosenLanguage(): string {
  const { preferredLanguage } = useSettingsStore.getState().settings;
  return preferredLanguage === 'system' ? getDeviceLocale()?.languageCode || 'en' : preferredLanguage;
}

function markUserOnboarded(): void {
  const { user, setUser } = useAuthStore.getState();
  if (user) setUser({ ...user, onboardingCompleted: true, onboardingStep: LAST_STEP });
}
