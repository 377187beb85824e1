/*
 * Holds the look of the known tags and the colours behind it. A tag's key leads to a label and a
 * colour name, and that name leads to the actual shades for the light or dark theme. The parser
 * also asks this table which keys are known, so an entry changes how replies are read, not only
 * how they look.
 */
import type { MessageKey } from '@/i18n';

export type QuillbeamTagColor = 'blue' | 'green' | 'red' | 'gray' | 'purple' | 'orange';

/**
 * Only a label that begins with "chat." is translated; "..." has dots as well but is shown as it
 * stands.
 */
interface TagLook {
  /** The key of a text; one without a dot is shown as it is. */
  label: MessageKey | 'init' | '...' | 'Context' | 'edit' | 'old' | 'new' | 'end';
  color: QuillbeamTagColor;
}

/**
 * Keys must be in lower case, since the parser lowers a tag's key before the lookup. With an
 * entry, "[init]: x" is read as a tag, while the unknown "[docs]: x" passes for a link's address.
 * A tool without an entry may still find a translated label, but it is gray.
 */
const LOOKS: Record<string, TagLook> = {
  'status:processing': { label: 'chat.quillbeam_tags.status_processing', color: 'blue' },
  'status:done': { label: 'chat.quillbeam_tags.status_done', color: 'green' },
  init: { label: 'init', color: 'gray' },
  error: { label: 'chat.quillbeam_tags.error', color: 'red' },
  collapsed: { label: '...', color: 'gray' },
  'tool:read': { label: 'chat.quillbeam_tags.tool_read', color: 'purple' },
  'tool:edit': { label: 'chat.quillbeam_tags.tool_edit', color: 'orange' },
  'tool:write': { label: 'chat.quillbeam_tags.tool_write', color: 'orange' },
  'tool:todowrite': { label: 'chat.quillbeam_tags.tool_todowrite', color: 'orange' },
  'tool:bash': { label: 'chat.quillbeam_tags.tool_bash', color: 'blue' },
  'tool:glob': { label: 'chat.quillbeam_tags.tool_glob', color: 'purple' },
  'tool:grep': { label: 'chat.quillbeam_tags.tool_grep', color: 'purple' },
  'tool:task': { label: 'chat.quillbeam_tags.tool_task', color: 'blue' },
  'tool:websearch': { label: 'chat.quillbeam_tags.tool_websearch', color: 'blue' },
  'tool:webfetch': { label: 'chat.quillbeam_tags.tool_webfetch', color: 'blue' },
  'tool:web_search': { label: 'chat.quillbeam_tags.tool_websearch', color: 'blue' },
  'tool:web_fetch': { label: 'chat.quillbeam_tags.tool_webfetch', color: 'blue' },
  context: { label: 'Context', color: 'gray' },
  'edit:start': { label: 'edit', color: 'orange' },
  'edit:old': { label: 'old', color: 'red' },
  'edit:new': { label: 'new', color: 'green' },
  'edit:end': { label: 'end', color: 'gray' },
};

/** The tags that the desktop bot is known to write. A map, as any word may stand in brackets, also "constructor". */
export const TAG_CONFIG = new Map(Object.entries(LOOKS));

interface TagColors {
  background: string;
  text: string;
  border: string;
}

/**
 * The type demands each colour name in both themes, so a new name in QuillbeamTagColor doesn't
 * compile until it has shades here twice. Light pairs dark text with a pale background, dark the
 * reverse.
 */
export const TAG_COLORS: Record<'light' | 'dark', Record<QuillbeamTagColor, TagColors>> = {
  light: {
    blue: { background: '#EFF6FF', text: '#1D4ED8', border: '#BFDBFE' },
    green: { background: '#ECFDF5', text: '#047857', border: '#A7F3D0' },
    red: { background: '#FEF2F2', text: '#B91C1C', border: '#FECACA' },
    gray: { background: '#F3F4F6', text: '#4B5563', border: '#D1D5DB' },
    purple: { background: '#F5F3FF', text: '#6D28D9', border: '#DDD6FE' },
    orange: { background: '#FFF7ED', text: '#C2410C', border: '#FED7AA' },
  },
  dark: {
    blue: { background: '#1E3A5F', text: '#93C5FD', border: '#1E40AF' },
    green: { background: '#1A3A2A', text: '#6EE7B7', border: '#065F46' },
    red: { background: '#3B1C1C', text: '#FCA5A5', border: '#7F1D1D' },
    gray: { background: '#374151', text: '#D1D5DB', border: '#4B5563' },
    purple: { background: '#2E1A47', text: '#C4B5FD', border: '#5B21B6' },
    orange: { background: '#3B2712', text: '#FDBA74', border: '#9A3412' },
  },
};
