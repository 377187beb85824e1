import { cleanMessageText } from '../chat/cleanMessageText';

/** What of a message is read aloud: its words, without markup, tags, emoji and suggested answers. */
export function stripForSpeech(text: string): string {
  const [said = ''] = text.split('[quick-replies]', 1);
  return cleanMessageText(said)
    .replace(/```[\s\S]*?```/g, ' ')
    .replace(/`([^`]+)`/g, '$1')
    .replace(/!\[[^\]]*\]\([^)]*\)/g, ' ')
    .replace(/\[([^\]]+)\]\([^)]*\)/g, '$1')
    .replace(/^#{1,6}\s+/gm, '')
    .replace(/\*\*|__|~~/g, '')
    .replace(/(^|\s)[*_](\S|\S[^*_]*\S)[*_](?=\s|$)/g, '$1$2')
    .replace(/^\s*[-*+]\s+/gm, '')
    .replace(/^\s*\d+\.\s+/gm, '')
    .replace(/[\u2600-\u27BF\u{1F000}-\u{1FAFF}]|\u200D|\uFE0F/gu, '')
    .replace(/\s+/g, ' ')
    .trim();
}
