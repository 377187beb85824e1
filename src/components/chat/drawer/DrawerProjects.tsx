import { useState } from 'react';
import { Pressable } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { useProjects } from '@/hooks/goals/useProjects';
import { DrawerSection } from './DrawerSection';
import { NavRow } from './NavRow';

export const PROJECT_PREVIEW_COUNT = 3;

interface Props {
  onOpen: (projectId: number) => void;
  onCreate: () => void;
}

/** The projects that were changed last, and the others on demand. */
export function DrawerProjects({ onOpen, onCreate }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { projects, state } = useProjects();
  const isLoading = state === 'loading';
  const [isExpanded, setIsExpanded] = useState(false);
  const visible = isExpanded ? projects : projects.slice(0, PROJECT_PREVIEW_COUNT);
  const others = projects.length - PROJECT_PREVIEW_COUNT;
  return (
    <>
      <DrawerSection title={t('projects.title')}>
        {projects.length > 0 ? (
          <Pressable role="button" aria-label={t('projects.add_project')} hitSlop={8} onPress={onCreate}>
            <Glyph family="rounded" name="add" size={20} color={colors.textSecondary} />
          </Pressable>
        ) : null}
      </DrawerSection>
      {isLoading ? <Spinner size="small" color={colors.textSecondary} /> : null}
      {visible.map(({ id, title }) => (
        <NavRow key={id} icon="folder-outline" label={title} onPress={() => onOpen(id)} />
      ))}
      {others > 0 ? (
        <NavRow
          isFaint
          icon={isExpanded ? 'chevron-up' : 'ellipsis-horizontal'}
          label={isExpanded ? '' : `+${others}`}
          group={{ name: t('projects.title'), isExpanded }}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      ) : null}
      {projects.length === 0 && !isLoading ? (
        <NavRow isFaint icon="add" label={t('projects.add_project')} onPress={onCreate} />
      ) : null}
    </>
  );
}
