import { type Href, router } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';
import type { ChatMessageContentState, ChatMessageInteraction, ChatMessageProps } from '../types';
import { type ExtraMenuEntry, extraMenuEntries } from './extraMenuEntries';
import type { MenuItemProps } from './MenuItem';
import { MessageMenu } from './MessageMenu';

interface ChatMessageOverlaysProps {
  message: ChatMessageProps;
  interaction: ChatMessageInteraction;
  contentState: Pick<ChatMessageContentState, 'previewPlainContent'>;
}

/** Whatever opens above a message. */
export function ChatMessageOverlays({ message, interaction }: ChatMessageOverlaysProps) {
  const { t } = useLocalization();
  const reportIssue = () => openIssueReport(message);
  return (
    <>
      {interaction.showContextMenu ? (
        <OpenMenu message={message} interaction={interaction} onReportIssue={reportIssue} />
      ) : null}
      {interaction.showDeleteConfirm ? (
        <ConfirmDialog
          visible
          type="danger"
          title={t('chat.delete_message_title')}
          message={t('chat.delete_message_confirm')}
          confirmText={t('common.delete')}
          onConfirm={interaction.confirmDelete}
          onCancel={() => interaction.setShowDeleteConfirm(false)}
        />
      ) : null}
    </>
  );
}

interface OpenMenuProps extends Pick<ChatMessageOverlaysProps, 'message' | 'interaction'> {
  onReportIssue: () => void;
}

function OpenMenu({ message, interaction, onReportIssue }: OpenMenuProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isFavorited } = interaction;
  const color = colors.text;
  const close = () => interaction.setShowContextMenu(false);
  const closeAnd = (act: () => void) => () => {
    close();
    act();
  };
  const extras: Record<ExtraMenuEntry, MenuItemProps> = {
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
  const entries: (MenuItemProps | false | undefined | '')[] = [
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

/** The feedback screen is told which message it is about. */
function openIssueReport({ messageId = '', content }: ChatMessageProps): void {
  const params = { messageId, messageContent: content.trim() };
  router.push({ pathname: '/feedback', params } as Href);
}
