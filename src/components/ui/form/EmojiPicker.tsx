import type { DoodleName } from '@/components/ui/doodles';

export interface EmojiPickerProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (emoji: string) => void;
  selectedEmoji?: string;
  doodleFor?: (emoji: string) => DoodleName | null | undefined;
}

export function EmojiPicker(_props: EmojiPickerProps) {
  return null;
}
