import type { LiveProcess } from '@/domain/chat/liveProcess';
import { getLocalizedStatusText } from '@/domain/chat/streamingStatusText';
import { commonLength, nextRevealEnd, REVEAL_TICK_MS } from '@/domain/chat/textReveal';
import { closeMarks } from '@/domain/markdown/closeMarks';
import { dynamicKey, type Translate } from '@/i18n';
import { clock } from '@/platform/clock';
import { useChatStore } from '@/store/chat/chat';

type Step = LiveProcess['steps'][number];

export type StreamingProgress = ReturnType<typeof createStreamingProgress>;

/**
 * Shows a reply while it comes: the text unrolls evenly, however unevenly it arrives, and the assistant's steps stand
 * above it.
 */
export function createStreamingProgress({ t, conversationId }: { t: Translate; conversationId: string }) {
  let text = '';
  let shown = 0;
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  let thinking = '';
  let steps: Step[] = [];

  const reveal = () => {
    timer = null;
    if (shown >= text.length) return;
    const end = nextRevealEnd(text, shown);
    if (end > shown) {
      shown = end;
      useChatStore.getState().updateStreamingContent(conversationId, closeMarks(text.slice(0, end)));
    }
    if (shown < text.length) timer = clock.setTimeout(reveal, REVEAL_TICK_MS);
  };

  const publish = () => {
    const liveProcess: LiveProcess = { ...(thinking && { thinking }), steps };
    useChatStore.getState().updateStreamingMetadata(conversationId, { liveProcess });
  };
  const startStep = (name: string) => {
    const last = steps.at(-1);
    if (!name || (last?.name === name && last.status === 'running')) return;
    steps = [...steps, { name, status: 'running' }];
    publish();
  };
  const endStep = (name: string, status: Step['status']) => {
    if (!name) return;
    const place = steps.map((step) => step.name === name && step.status === 'running').lastIndexOf(true);
    steps =
      place < 0
        ? [...steps, { name, status }]
        : steps.map((step, at) => (at === place ? { name, status } : step));
    publish();
  };

  return {
    onChunk(_content: string, accumulated: string): void {
      // The service may take back what is on the screen already.
      if (!accumulated.startsWith(text.slice(0, shown)))
        shown = commonLength(text.slice(0, shown), accumulated);
      text = accumulated;
      if (!timer) reveal();
    },
    onStatus(
      stage: string,
      _message: string,
      toolName?: string,
      _step?: number,
      _totalSteps?: number,
      statusKey?: string,
    ): void {
      if (statusKey && !thinking) {
        const key = dynamicKey('chat.streaming_status', statusKey);
        thinking = t(key, { defaultValue: '' }) || getLocalizedStatusText(stage, t);
        publish();
      }
      if (!toolName) return;
      if (stage === 'tool_start' || stage === 'tool_chain') startStep(toolName);
      else if (stage === 'tool_done') endStep(toolName, 'done');
      else if (stage === 'tool_retry') endStep(toolName, 'error');
    },
    onFunctionCall: startStep,
    onFunctionResult(name: string, result: unknown): void {
      endStep(name, Object(result).success === false ? 'error' : 'done');
    },
    /** Begins anew with the next text. */
    reset(): void {
      clock.clearTimeout(timer);
      timer = null;
      text = '';
      shown = 0;
      thinking = '';
      steps = [];
    },
  };
}
