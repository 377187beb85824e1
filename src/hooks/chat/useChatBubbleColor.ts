import { useMemo } from 'react';
import { MUTED_BUBBLE_COLORS } from '@/domain/chat/bubblePalette';
import { adjustColorShade } from '@/domain/chat/colorShade';
import { type ChatBubbleColorSettings, DEFAULT_LOCAL_SETTINGS } from '@/domain/settings/appSettings';
import {
  useChatBubbleColorSettings,
  useSetChatBubbleColorSettings,
  useSettingsHasHydrated,
} from '@/store/shell/settings';

type ThemeName = 'light' | 'dark';
type Conversation = 'mainConversation' | 'secondaryConversation';

export type ChatBubbleColor = ReturnType<typeof useChatBubbleColor>;

/** The colours that the user has chosen for their own bubbles, and the ways to choose others. */
export function useChatBubbleColor() {
  const settings = useChatBubbleColorSettings();
  const save = useSetChatBubbleColorSettings();
  const isLoading = !useSettingsHasHydrated();
  // One value until something changes: the whole app hangs on it.
  return useMemo(() => {
    const change = (changes: Partial<ChatBubbleColorSettings>) => save({ ...settings, ...changes });
    const base = (conversation: Conversation, theme: ThemeName) =>
      paletteColor(settings, conversation, theme);
    const shaded = (conversation: Conversation, theme: ThemeName) =>
      adjustColorShade(base(conversation, theme), settings.colorShade);
    return {
      settings,
      /** Until the stored choice has been read back, the default colours hold. */
      isLoading,
      setMainConversationColor: (id: string) => change({ mainConversation: id }),
      setSecondaryConversationColor: (id: string) => change({ secondaryConversation: id }),
      setColorShade: (value: number) => change({ colorShade: Math.round(value) }),
      setTextColor: (textColor: ChatBubbleColorSettings['textColor']) => change({ textColor }),
      getMainColor: (theme: ThemeName) => shaded('mainConversation', theme),
      getSecondaryColor: (theme: ThemeName) => shaded('secondaryConversation', theme),
      getMainBaseColor: (theme: ThemeName) => base('mainConversation', theme),
      getSecondaryBaseColor: (theme: ThemeName) => base('secondaryConversation', theme),
      getTextColor: () => (settings.textColor === 'white' ? '#FFFFFF' : '#000000'),
    };
  }, [settings, save, isLoading]);
}

/** A name that the palette lacks, as of another version of the app, counts as the default. */
function paletteColor(
  settings: ChatBubbleColorSettings,
  conversation: Conversation,
  theme: ThemeName,
): string {
  const named = MUTED_BUBBLE_COLORS[settings[conversation]];
  const { [conversation]: usual } = DEFAULT_LOCAL_SETTINGS.chatBubbleColor;
  return (named ?? MUTED_BUBBLE_COLORS[usual])?.[theme] ?? '#9A9A9A';
}
