/** What the page of a day shows under its cover: neither the cover again nor the title. */
export const dailyBody = (markdown: string): string => removeFirstHeading(removeFirstMarkdownImage(markdown));

const removeFirstMarkdownImage = (markdown: string) =>
  markdown.replace(/!\[[^\]]*\]\(https?:\/\/[^\s)]+\)\s*/, '').trim();

const removeFirstHeading = (markdown: string) => markdown.replace(/^# .*(?:\r?\n)+/, '').trim();
