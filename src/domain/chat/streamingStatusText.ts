import type { Translate } from '@/i18n';

const STAGES = ['thinking', 'tool_start', 'tool_done', 'tool_retry', 'tool_chain', 'finalizing'] as const;

/** What the assistant is doing at a stage of its reply, in general words. */
export function getLocalizedStatusText(stage: string, t: Translate): string {
  const known = STAGES.find((one) => one === stage) ?? 'processing_default';
  return t(`chat.streaming_status.${known}`, { tool: t('chat.streaming_tool.run_tool') });
}
