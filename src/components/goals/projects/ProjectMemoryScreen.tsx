import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { LightMarkdown } from '@/components/ui/markdown/LightMarkdown';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useProjectMemory } from '@/hooks/goals/useProjectMemory';

/** All that the assistant has noted of a project. */
export function ProjectMemoryScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { memory, ...load } = useProjectMemory(Number.parseInt(id ?? '', 10) || 0);
  const content = memory?.content?.trim() && memory.content;
  const small = { color: colors.textSecondary };
  return (
    <OneRecordScreen load={load} failedText="errors.project_load_failed" onRefresh={load.refresh}>
      {() =>
        content ? (
          <>
            <Text style={[styles.hint, small]}>{t('projects.memory_hint')}</Text>
            <LightMarkdown content={content} />
          </>
        ) : (
          <Text style={[styles.empty, small]}>{t('projects.memory_empty')}</Text>
        )
      }
    </OneRecordScreen>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: TEXT_SIZE.tiny, lineHeight: 17, fontStyle: 'italic' },
  empty: {
    marginTop: 96,
    paddingHorizontal: SPACE.xl,
    fontSize: TEXT_SIZE.body,
    lineHeight: 22,
    textAlign: 'center',
  },
});
