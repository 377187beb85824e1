import { Stack, useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { MainButton } from '@/components/ui/form';
import { AddButton } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useEachVisit } from '@/hooks/shell/useEachVisit';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { useRoutineStore, useRoutineTemplate } from '@/store/home/routine';
import { beginRoutine, loadRoutine } from '@/sync/home/routine';
import { AnchorList } from './AnchorList';
import { PresetAnchors } from './PresetAnchors';

/** The fixed points of the user's day. */
export function RoutineTemplateScreen() {
  const router = useRouter();
  const { t } = useLocalization();
  const template = useRoutineTemplate();
  const isKnown = useRoutineStore(({ templates }) => templates !== null);
  const { state, fetch } = useListLoad(loadRoutine, isKnown);
  useEachVisit(fetch);
  if (!template) return state === 'loading' ? <ListLoading /> : <NoRoutine />;

  const params = { templateId: String(template.id) };
  const add = () => router.push({ pathname: '/routine-anchor-form', params });
  const { anchors = [] } = template;
  return (
    <>
      <Stack.Screen
        options={{
          headerRight: () => (
            <AddButton onPress={add} accessibilityLabel={t('routine.template.add_anchor')} />
          ),
        }}
      />
      <ScreenScroll contentContainerStyle={styles.content}>
        <AnchorList anchors={anchors} />
        <PresetAnchors
          anchors={anchors}
          onAdd={(preset) =>
            router.push({ pathname: '/routine-anchor-form', params: { ...params, ...preset } })
          }
        />
        <MainButton text={t('routine.template.add_anchor')} busy={false} onPress={add} />
      </ScreenScroll>
    </>
  );
}

/** Also where the first load has failed: the button looks again before it makes anything. */
function NoRoutine() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [isBeginning, setIsBeginning] = useState(false);
  async function begin() {
    if (isBeginning) return;
    setIsBeginning(true);
    try {
      await beginRoutine(t('routine.template.default_template_name'));
      showSuccess(t('routine.template.anchor_saved'));
    } catch {
      showError(t('routine.template.save_error'));
    }
    setIsBeginning(false);
  }
  if (isBeginning) return <ListLoading />;
  return (
    <ScreenMessage
      doodle="calendar"
      title={t('routine.template.no_template')}
      text={t('routine.template.no_template_hint')}
      action={t('routine.template.create_template')}
      onAction={begin}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.l, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
});
