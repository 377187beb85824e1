/*
 * Chooses label, icon and theme colour for a message by its type, with a fallback for types it
 * does not list.
 */
import type { ClassicGlyph } from '@/components/ui/glyphs';
import type { ThemeColors } from '@/components/ui/theme';
import { dynamicKey, type MessageKey } from '@/i18n';

interface MessageKind {
  label: MessageKey;
  icon: ClassicGlyph;
  color: string;
}

/** How the type of a makers' message looks. */
export function messageKind(type: string, { accent, status, tint }: ThemeColors): MessageKind {
  // The comparison minds the case: 'blog' would land in the default branch.
  switch (type) {
    case 'BLOG':
      return { label: 'messages.type.blog', icon: 'file-text-o', color: accent.mint };
    case 'CHANGELOG':
      return { label: 'messages.type.changelog', icon: 'code', color: accent.purple };
    case 'ANNOUNCEMENT':
      return { label: 'messages.type.announcement', icon: 'bullhorn', color: status.warning };
    case 'FEATURE':
      return { label: 'messages.type.feature', icon: 'star-o', color: accent.blue };
    default:
      // An unlisted type such as 'SURVEY' is looked up as survey under messages.type, so it needs
      // only a new text to be named.
      return { label: dynamicKey('messages.type', type.toLowerCase()), icon: 'envelope-o', color: tint };
  }
}
