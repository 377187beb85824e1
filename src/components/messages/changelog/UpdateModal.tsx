/*
 * Shows the notes of the latest version in a dialog, with a button that leads to the full
 * changelog. The whole text is loaded through useChangelog, then cut to the latest version,
 * preprocessed and drawn as Markdown in its own sizes. Whether the dialog is visible is up to the
 * caller: closing it in whichever way just calls onClose.
 */
import { router } from 'expo-router';
import { Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DialogButtons, DialogFrame, DialogMessage, PillButton, useArrival } from '@/components/ui/dialogs';
import {
  ChatMarkdown,
  createMarkdownConfig,
  createMarkdownStyles,
  createRules,
  preprocessMarkdown,
} from '@/components/ui/markdown';
import { type ThemeColors, useThemeContext } from '@/components/ui/theme';
import { getLatestVersionChangelog } from '@/domain/messages/changelog';
import { useChangelog } from './useChangelog';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** What the newest version brought. */
export function UpdateModal({ visible, onClose }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const arrival = useArrival(visible);
  // The hook's retry is not used here: a failed load gives a line of text, and both buttons keep
  // working.
  const { text, hasFailed } = useChangelog();
  // Closes before moving on, so the dialog doesn't stay open over the changelog, and what the
  // caller does on closing happens with this button too.
  const viewMore = () => {
    onClose();
    router.push('/changelog');
  };
  return (
    <DialogFrame
      visible={visible}
      label={t('about.changelog.title')}
      onRequestClose={onClose}
      cardStyle={arrival}
      footer={
        <DialogButtons>
          <PillButton kind="secondary" text={t('updates.news_seen')} onPress={onClose} />
          <PillButton kind="primary" text={t('updates.view_more')} onPress={viewMore} />
        </DialogButtons>
      }
    >
      <DialogMessage doodle="rocket" title={t('about.changelog.title')} />
      {hasFailed ? (
        <Text style={{ color: colors.textSecondary }}>{t('about.changelog.load_failed')}</Text>
      ) : text === null ? (
        <Spinner color={colors.primary} />
      ) : (
        <ChatMarkdown config={notesMarkdown(colors)}>
          {preprocessMarkdown(getLatestVersionChangelog(text))}
        </ChatMarkdown>
      )}
    </DialogFrame>
  );
}

/**
 * The overrides come after the spread styles, since the later value wins. Body, paragraph and list
 * item keep their usual spacing and take only colour and size from words. strong is replaced
 * outright, so nothing of its usual style remains.
 */
function notesMarkdown(colors: ThemeColors) {
  const usual = createMarkdownStyles(colors);
  const words = { color: colors.textSecondary, fontSize: 13, lineHeight: 20 };
  return createMarkdownConfig(createRules(colors), {
    ...usual,
    body: { ...usual.body, ...words },
    heading2: { ...usual.heading2, fontSize: 16, lineHeight: 22 },
    heading3: { ...usual.heading3, fontSize: 14, lineHeight: 20 },
    paragraph: { ...usual.paragraph, ...words },
    list_item: { ...usual.list_item, ...words },
    strong: { fontWeight: '600', color: colors.text },
  });
}
