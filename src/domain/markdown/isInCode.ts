/** Whether a text ends within a block of code that is still open. */
export const isInCode = (text: string): boolean => openFence(text) !== '';

/** The marks of the block of code that is open at a text's end, when those of `fence` were open before it. */
export function openFence(text: string, fence = ''): string {
  for (const [, marks = ''] of text.matchAll(/^[ \t>]*(`{3,}|~{3,})/gm)) {
    if (!fence) fence = marks;
    else if (marks.startsWith(fence)) fence = '';
  }
  return fence;
}
