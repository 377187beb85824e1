import { memo, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SideScroller } from '@/components/ui/list/SideScroller';
import { copyText } from '@/platform/clipboard';
import { notify } from '@/platform/haptics';
import { Glyph } from '../glyphs';
import { useThemeContext } from '../theme';
import { FAINT_GREY, MONOSPACE } from './markdownStyles';

const COPIED_MS = 1500;

interface Props {
  code: string;
  language?: string;
}

export const CodeBlock = memo(function CodeBlock({ code, language }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const label = language?.trim().toLowerCase() || t('chat.ux.code');
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text numberOfLines={1} style={[styles.label, styles.language, { color: colors.textSecondary }]}>
          {label}
        </Text>
        <CopyButton code={code} />
      </View>
      <SideScroller contentStyle={styles.body}>
        <Text selectable style={[styles.code, { color: colors.text }]}>
          {code}
        </Text>
      </SideScroller>
    </View>
  );
});

function CopyButton({ code }: Pick<Props, 'code'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [copied, setCopied] = useState(false);
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reset.current), []);

  async function copy() {
    if (!(await copyText(code))) return;
    notify('success');
    setCopied(true);
    clearTimeout(reset.current);
    reset.current = setTimeout(() => setCopied(false), COPIED_MS);
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={copied ? t('chat.ux.copied') : t('chat.ux.copy_code')}
      hitSlop={8}
      onPress={copy}
      style={styles.copy}
    >
      <Glyph
        family="rounded"
        name={copied ? 'checkmark' : 'copy-outline'}
        size={13}
        color={colors.textSecondary}
      />
      <Text style={[styles.label, { color: colors.textSecondary }]}>
        {copied ? t('chat.ux.copied') : t('chat.ux.copy')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    marginVertical: 6,
    borderRadius: 10,
    backgroundColor: FAINT_GREY,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    paddingTop: 8,
  },
  label: { fontSize: 12, lineHeight: 16 },
  language: { flexShrink: 1 },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  body: { paddingHorizontal: 12, paddingTop: 6, paddingBottom: 10 },
  code: { flexShrink: 0, fontFamily: MONOSPACE, fontSize: 13, lineHeight: 19 },
});
