/** What the assistant makes of a project; any part may be missing. */
export interface ProjectMemory {
  /** Light Markdown. */
  content?: string;
  summary?: { progress?: string; blockers?: string[]; openQuestions?: string[] };
}

interface MemoryGist {
  progress: string;
  blockers: string[];
  question?: string;
}

/** What a card says of a memory. */
export function gistOf({ content = '', summary = {} }: ProjectMemory): MemoryGist {
  const isFilled = (text: string) => !!text;
  return {
    progress: summary.progress?.trim() || firstParagraph(content),
    blockers: (summary.blockers ?? []).filter(isFilled).slice(0, 2),
    question: (summary.openQuestions ?? []).find(isFilled),
  };
}

/** The first two lines that say something, without their marks. */
const firstParagraph = (content: string): string =>
  content
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line !== '' && !line.startsWith('#') && !line.startsWith('---'))
    .slice(0, 2)
    .map((line) => line.replace(/^[-*]\s+/, '').replaceAll('**', ''))
    .join(' ');
