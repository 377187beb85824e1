import { type DoodleName, EMOJI_CATEGORIES, QUICK_EMOJIS } from '@/domain/vocabulary';

interface EmojiItem {
  emoji: string;
  doodle?: DoodleName;
  selected: boolean;
}

/** What a tab of the emoji picker shows. As doodles, emoji that look the same appear once. */
export function emojiItems(
  category: string | null,
  selectedEmoji?: string,
  doodleFor?: (emoji: string) => DoodleName | null | undefined,
): EmojiItem[] {
  const options =
    category === null ? QUICK_EMOJIS : (EMOJI_CATEGORIES.find(({ name }) => name === category)?.emojis ?? []);
  if (!doodleFor) return options.map(({ emoji }) => ({ emoji, selected: emoji === selectedEmoji }));

  const selectedDoodle = selectedEmoji && doodleFor(selectedEmoji);
  const shown = new Map<DoodleName, EmojiItem>();
  for (const { emoji } of options) {
    const doodle = doodleFor(emoji);
    if (doodle && !shown.has(doodle))
      shown.set(doodle, { emoji, doodle, selected: doodle === selectedDoodle });
  }
  return [...shown.values()];
}
