export interface QuickReply {
  label: string;
  /** What a press sends. */
  value: string;
}

/** What is to be read of a reply, and the answers that it offers. */
export function readReply(content: string): { text: string; quickReplies: QuickReply[] } {
  const [text = '', offered = ''] = content.split('[quick-replies]');
  const lines = offered.replace('[/quick-replies]', '').split('\n');
  return {
    text: text.replace(/\[\/?message\]/g, '\n').trim(),
    quickReplies: lines.filter((line) => line.trim()).map(toQuickReply),
  };
}

const toQuickReply = (line: string): QuickReply => {
  const [label = '', value = label] = line.split('|');
  return { label: label.trim(), value: value.trim() };
};
