import type { QuillbeamHealth, QuillbeamQueueItem } from '../../../src/domain/quillbeam/queueItem';

/** Where the played bot could work. */
const DIRECTORIES = ['/home/robin/garden-planner', '/home/robin/recipes', '/home/robin/website'];

export const healthOf = (isLinked: boolean): QuillbeamHealth =>
  isLinked
    ? { online: true, directories: DIRECTORIES, currentDir: DIRECTORIES[0] ?? null }
    : { online: false, directories: [], currentDir: null };

type Work = Pick<QuillbeamQueueItem, 'status' | 'progressSteps' | 'response' | 'errorMessage'> & {
  /** When it ended, in milliseconds after it was asked for. */
  endedAfter?: number;
};

const STEP_MS = 700;

/**
 * There is no desktop here, so a bot is played that looks around, changes a file and tells of it. What it has done
 * follows from the time since it was asked, so that it also ends while the service is off.
 */
export function workOn(prompt: string, workDir: string | null, ageMs: number): Work {
  if (workDir && !DIRECTORIES.includes(workDir)) {
    if (ageMs < STEP_MS) return { status: 'pending', progressSteps: [] };
    return {
      status: 'failed',
      progressSteps: [],
      errorMessage: `There is no directory ${workDir}`,
      endedAfter: STEP_MS,
    };
  }
  const { steps, response } =
    prompt === '/compact' ? COMPACTING : taking(prompt, workDir ?? DIRECTORIES[0] ?? '/');
  const done = Math.floor(ageMs / STEP_MS);
  const progressSteps = steps.slice(0, done).flat();
  if (done <= steps.length) return { status: done === 0 ? 'pending' : 'processing', progressSteps };
  return { status: 'completed', progressSteps, response, endedAfter: (steps.length + 1) * STEP_MS };
}

const COMPACTING = {
  steps: [['[status:processing]'], ['[context] 88% remaining']],
  response: 'I have put our conversation so far into a few lines. There is room again.',
};

function taking(prompt: string, directory: string) {
  const asked = prompt.replace(/\s+/g, ' ');
  const short = asked.length > 60 ? `${asked.slice(0, 59)}…` : asked;
  const response = `I have added it to the plan in \`${directory}\`:\n\n- ${short}\n\nShall I begin with it?`;
  return {
    response,
    steps: [
      [`[init] ${directory}`],
      ['[tool:read] README.md'],
      ['[tool:grep] "next steps" in notes/'],
      [
        '[edit:start] notes/plan.md',
        '[edit:old]',
        '## Next steps',
        '[edit:new]',
        '## Next steps',
        `- ${short}`,
        '[edit:end]',
      ],
      ['[context] 12% remaining', `[text] ${response.slice(0, 24)}...`],
    ],
  };
}
