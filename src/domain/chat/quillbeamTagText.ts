import { dynamicKey, type MessageKey, type Translate } from '@/i18n';
import { type QuillbeamTagColor, TAG_CONFIG } from './quillbeamTagTable';
import { getToolDisplayName } from './toolTexts';

/** What a tag of the desktop bot is called, and in which colour it stands. */
export function getTagConfig(key: string, t: Translate): { label: string; color: QuillbeamTagColor } {
  const known = TAG_CONFIG.get(key);
  if (known) {
    const { label, color } = known;
    return { label: label.startsWith('chat.') ? t(label as MessageKey) : label, color };
  }
  if (!key.startsWith(TOOL)) return { label: key, color: 'gray' };
  const name = key.slice(TOOL.length);
  const slug = name.replace(/[^a-z\d]+/gi, '_').replace(/^_|_$/g, '');
  const one = slug.replace(/^web_(search|fetch)$/, 'web$1');
  const named = t(dynamicKey('chat.quillbeam_tags', `tool_${one}`), { defaultValue: '' });
  const words = name.replace(/[_-]+/g, ' ').trim();
  return { label: named || t('chat.quillbeam_tags.tool_generic', { name: words }), color: 'gray' };
}

/** What stands beside the label. A tool may be told of by its name in the code, which is put into words. */
export const getTagDetail = (key: string, detail: string, t: Translate): string =>
  key.startsWith(TOOL) && /^[\w-]+$/.test(detail) ? getToolDisplayName(detail, t) : detail;

const TOOL = 'tool:';
