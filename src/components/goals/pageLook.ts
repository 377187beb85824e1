import type { RoundedGlyph } from '@/components/ui/glyphs';
import type { ThemeColors } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';

// What a page is for, as a sign, a word and a colour. A page without a purpose is a note.

export const purposeIcon = (purpose: string | undefined): RoundedGlyph => lookOf(purpose).icon;
export const purposeLabelKey = (purpose: string | undefined): MessageKey => lookOf(purpose).label;
export const purposeColor = (purpose: string | undefined, colors: ThemeColors): string =>
  lookOf(purpose).color(colors);

/** A page without a status that the app knows is a draft. */
export const statusLabelKey = (status: string | undefined): MessageKey =>
  STATUSES.get(status) ?? 'pages.status.draft';

const STATUSES = new Map<string | undefined, MessageKey>([
  ['ACTIVE', 'pages.status.active'],
  ['COMPLETED', 'pages.status.completed'],
  ['ARCHIVED', 'pages.status.archived'],
]);

/** Of the badge that says that a page is followed. */
export const trackedColor = (colors: ThemeColors): string => colors.accent.orange;

interface PageLook {
  icon: RoundedGlyph;
  label: MessageKey;
  color: (colors: ThemeColors) => string;
}

const NOTE: PageLook = {
  icon: 'document-text-outline',
  label: 'pages.purpose.note',
  color: (colors) => colors.textSecondary,
};

const LOOKS = new Map<string | undefined, PageLook>([
  ['IDEA', { icon: 'bulb-outline', label: 'pages.purpose.idea', color: ({ status }) => status.warning }],
  ['PLAN', { icon: 'map-outline', label: 'pages.purpose.plan', color: ({ accent }) => accent.blue }],
  [
    'PROJECT_DOC',
    { icon: 'folder-open-outline', label: 'pages.purpose.project_doc', color: ({ accent }) => accent.purple },
  ],
]);

const lookOf = (purpose: string | undefined) => LOOKS.get(purpose) ?? NOTE;
