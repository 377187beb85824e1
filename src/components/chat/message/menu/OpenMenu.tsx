import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { ChatMessageInteraction, ChatMessageProps } from '../types';
import { type ExtraMenuEntry, extraMenuEntries } from './extraMenuEntries';
import type { MenuEntry } from './MenuItem';
import { MessageMenu } from './MessageMenu';

interface OpenMenuProps {
  message: ChatMessageProps;
  interaction: ChatMessageInteraction;
  onReportIssue: () => void;
}

/** The menu of a message with all that can be done with this one. */
export function OpenMenu({ message, interaction, onReportIssue }: OpenMenuProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isFavorited } = interaction;
  const color = colors.text;
  const close = () => interaction.setShowContextMenu(false);
  const closeAnd = (act: () => void) => () => {
    close();
    act();
  };
  const extras: Record<ExtraMenuEntry, MenuEntry> = {
    rate: {
      icon: 'thumbs-up-outline',
      label: t('chat.rating.menu'),
      color,
      onPress: () => interaction.openRatingSheet(null),
    },
    report: { icon: 'flag-outline', label: t('chat.feedback'), color, onPress: closeAnd(onReportIssue) },
    regenerate: {
      icon: 'refresh',
      label: t('chat.rewrite.regenerate'),
      color,
      onPress: closeAnd(() => message.onRewriteTurn?.('regenerate')),
    },
    edit: { icon: 'edit', label: t('chat.rewrite.edit'), color, onPress: interaction.openEditSheet },
  };
  const entries: (MenuEntry | false | undefined | '')[] = [
    { icon: 'copy-outline', label: t('chat.copy_message'), color, onPress: interaction.copy },
    interaction.hasText && {
      icon: 'text-outline',
      label: t('chat.select_text'),
      color,
      onPress: interaction.openSelectText,
    },
    message.onQuoteMessage && {
      icon: 'arrow-undo-outline',
      label: t('chat.quote_message'),
      color,
      onPress: interaction.quoteFromMenu,
    },
    interaction.canFavorite && {
      icon: isFavorited ? 'star' : 'star-outline',
      label: t(isFavorited ? 'chat.favorited' : 'chat.favorite_message'),
      color: isFavorited ? colors.status.warning : color,
      selected: isFavorited,
      onPress: interaction.favoriteFromMenu,
    },
    ...extraMenuEntries(message).map((entry) => extras[entry]),
    message.onDeleteMessage &&
      message.messageId && {
        icon: 'trash-outline',
        label: t('common.delete'),
        color: colors.status.error,
        onPress: interaction.deleteFromMenu,
      },
  ];
  return (
    <MessageMenu
      position={interaction.menuPosition}
      entries={entries.filter((entry) => !!entry)}
      onClose={close}
    />
  );
}
