import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, PillButton } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { UserMemory } from '@/domain/companion/knowledge';
import { formatDateOnly } from '@/domain/time/dateTexts';
import { copyText } from '@/platform/clipboard';
import { Tags, tagsOf, wordsOf } from './MemoryRow';
import { TAB_ICONS, tabLabel } from './memoryTabs';

/** A whole memory, to be read and copied. */
export function MemoryDetail({ memory, onClose }: { memory: UserMemory; onClose: () => void }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const toast = useToast();
  const label = t(tabLabel(memory.category));
  const copy = async () => {
    if (await copyText(wordsOf(memory))) toast.showSuccess(t('ai_memory.memory_copied'));
  };
  return (
    <DialogFrame
      visible
      label={label}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      onCross={onClose}
      footer={
        <DialogButtons>
          <PillButton icon="copy-outline" text={t('ai_memory.copy_button')} onPress={() => void copy()} />
        </DialogButtons>
      }
    >
      <View style={styles.body}>
        <View style={styles.head}>
          <Glyph family="rounded" name={TAB_ICONS[memory.category]} size={18} color={colors.textSecondary} />
          <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
        </View>
        <Text selectable style={[styles.text, { color: colors.text }]}>
          {wordsOf(memory)}
        </Text>
        {memory.tags?.length ? <Tags tags={tagsOf(memory)} /> : null}
        <Text style={[styles.date, { color: colors.textSecondary }]}>
          {t('ai_memory.source_date')} {formatDateOnly(new Date(memory.sourceDate), locale)}
        </Text>
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACE.l, paddingBottom: SPACE.xl },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingRight: SPACE.xxl },
  label: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  text: { fontSize: TEXT_SIZE.field, lineHeight: 24 },
  date: { fontSize: TEXT_SIZE.small },
});
