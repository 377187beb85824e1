import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DialogFrame, DialogMessage, getDialogTheme } from '@/components/ui/dialogs';
import type { DoodleName } from '@/components/ui/doodles';
import { Image } from '@/components/ui/image';
import {
  ChatMarkdown,
  createMarkdownConfig,
  createMarkdownStyles,
  createRules,
  preprocessMarkdown,
} from '@/components/ui/markdown';
import { type ThemeColors, useThemeContext } from '@/components/ui/theme';

interface Props {
  visible: boolean;
  doodle: DoodleName;
  title: string;
  taskTitle: string;
  coach: string;
  /** Markdown. */
  text: string;
  /** In place of the text while it is on its way. */
  loadingText: string | null;
  /** The cross and the phone's back; without it there is no way out but the buttons. */
  onClose?: () => void;
  footer: ReactNode;
}

/** A card on which the coach speaks about the task. */
export function CoachDialog({ visible, doodle, title, taskTitle, onClose, footer, ...said }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const box = [styles.box, { backgroundColor: palette.field, borderColor: palette.fieldBorder }];
  return (
    <DialogFrame
      visible={visible}
      label={title}
      leastHeight={360}
      onRequestClose={() => onClose?.()}
      onCross={onClose}
      footer={footer}
    >
      <DialogMessage doodle={doodle} title={title} />
      <View style={box}>
        <Text style={[styles.small, { color: colors.textSecondary }]}>{t('focus.current_task')}</Text>
        <Text numberOfLines={2} style={[styles.task, { color: colors.text }]}>
          {taskTitle}
        </Text>
      </View>
      <View style={styles.coach}>
        <Image source={RAVEN} style={styles.avatar} alt="" />
        <Text style={[styles.small, { color: colors.textSecondary }]}>{said.coach}</Text>
      </View>
      <View accessibilityLiveRegion="polite" style={box}>
        {said.loadingText === null ? (
          <CoachWords text={said.text} />
        ) : (
          <View style={styles.loading}>
            <Spinner size="small" color={colors.textSecondary} />
            <Text style={[styles.loadingText, { color: colors.textSecondary }]}>{said.loadingText}</Text>
          </View>
        )}
      </View>
    </DialogFrame>
  );
}

const RAVEN = require('../../../../assets/images/logo_bw.png');

function CoachWords({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <ChatMarkdown config={coachMarkdown(colors)}>{preprocessMarkdown(text)}</ChatMarkdown>;
}

function coachMarkdown(colors: ThemeColors) {
  const styles = createMarkdownStyles(colors);
  const words = { color: colors.text, fontSize: 15, lineHeight: 23 };
  return createMarkdownConfig(createRules(colors), {
    ...styles,
    body: { ...styles.body, ...words },
    paragraph: { ...styles.paragraph, ...words, marginBottom: 12 },
    list_item: { ...styles.list_item, ...words },
    bullet_list: { marginBottom: 8 },
    ordered_list: { marginBottom: 8 },
    strong: { fontWeight: '600' },
    link: { ...styles.link, color: colors.tint },
  });
}

const styles = StyleSheet.create({
  box: { borderRadius: 16, borderWidth: 1, padding: 14, gap: 4 },
  small: { fontSize: 13 },
  task: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  coach: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16, marginBottom: 8 },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  loadingText: { flex: 1, fontSize: 15, lineHeight: 23, fontStyle: 'italic' },
});
