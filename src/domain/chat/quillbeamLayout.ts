import type { QuillbeamLineTag, QuillbeamTagSegment } from './quillbeamTags';

/** How a reply of the desktop bot is laid out: what came first, the tools that it used, and what it says then. */
export interface QuillbeamLayout {
  prefix: QuillbeamTagSegment[];
  toolTags: QuillbeamLineTag[];
  /** From the first tool to the last, with what stands between them. */
  middleAll: QuillbeamTagSegment[];
  suffix: QuillbeamTagSegment[];
  /** The answer has begun after the last tool. */
  isComplete: boolean;
  isProcessing: boolean;
}

export function analyzeSegments(segments: readonly QuillbeamTagSegment[]): QuillbeamLayout {
  const has = (...keys: string[]) =>
    segments.some((segment) => segment.type === 'tag' && keys.includes(segment.key));
  const isProcessing = has('status:processing') && !has('status:done', 'error');
  const toolTags = segments.filter(isToolTag);
  const without = (list: readonly QuillbeamTagSegment[], ...keys: string[]) =>
    list.filter((segment) => segment.type !== 'tag' || !keys.includes(segment.key));

  if (toolTags.length === 0) {
    const hidden = segments.some(isWritten) ? ['status:processing', 'init'] : ['status:processing'];
    const prefix = without(segments, ...hidden);
    return { prefix, toolTags, middleAll: [], suffix: [], isComplete: false, isProcessing };
  }
  const first = segments.findIndex(isToolTag);
  const afterLast = segments.indexOf(toolTags.at(-1) as QuillbeamLineTag) + 1;
  const suffix = segments.slice(afterLast);
  return {
    prefix: without(segments.slice(0, first), 'status:processing', 'init'),
    toolTags,
    middleAll: segments.slice(first, afterLast),
    suffix,
    isComplete: suffix.some(isWritten),
    isProcessing,
  };
}

const isToolTag = (segment: QuillbeamTagSegment): segment is QuillbeamLineTag =>
  segment.type === 'tag' && segment.key.startsWith('tool:');

const isWritten = (segment: QuillbeamTagSegment) => segment.type === 'text' && !!segment.content.trim();
