/** Whether a text ends within a block of code that is still open. */
export function isInCode(text: string): boolean {
  let fence = '';
  for (const [, marks = ''] of text.matchAll(/^[ \t>]*(`{3,}|~{3,})/gm)) {
    if (!fence) fence = marks;
    else if (marks.startsWith(fence)) fence = '';
  }
  return fence !== '';
}
