import { router, Stack } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { HabitPaperSection } from '@/components/ui/form';
import { DropdownMenu } from '@/components/ui/header';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { useMedicationPlans } from '@/hooks/health/useMedicationPlans';
import { usePhotoCapture } from '@/hooks/health/usePhotoCapture';
import { PhotoCapture } from '../capture/PhotoCapture';
import { useHealthGround } from '../HealthPage';
import { PlanRow } from './PlanRow';

/** All that the user takes, medicines before supplements. */
export function MedicationsScreen() {
  const { t } = useLocalization();
  const backgroundColor = useHealthGround();
  const end = useScrollEnd();
  const { records: plans, ...load } = useMedicationPlans();
  const capture = usePhotoCapture(load.fetch);
  const sections = [
    {
      title: t('health.medications_page.kind_medication'),
      plans: plans.filter(({ kind }) => kind === 'medication'),
    },
    {
      title: t('health.medications_page.kind_supplement'),
      plans: plans.filter(({ kind }) => kind !== 'medication'),
    },
  ];
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <Stack.Screen options={{ headerRight: () => <AddMenu onPhoto={capture.openCamera} /> }} />
      {load.state === 'loading' ? <ListLoading /> : null}
      {load.state === 'failed' ? (
        <LoadFailed
          title={t('health.med_form.load_error')}
          failure={load.failure}
          onRetry={load.fetch}
          backgroundColor={backgroundColor}
        />
      ) : null}
      {load.state === 'ready' && plans.length === 0 ? (
        <ScreenMessage
          doodle="pill"
          title={t('health.medications_page.empty_title')}
          text={t('health.medications_page.empty_hint')}
          action={t('health.medications_page.empty_button')}
          onAction={capture.openCamera}
          backgroundColor={backgroundColor}
        />
      ) : null}
      {plans.length > 0 ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh refreshing={load.refreshing} onRefresh={load.refresh} />}
          contentContainerStyle={{ paddingBottom: end }}
        >
          {sections
            .filter((section) => section.plans.length > 0)
            .map((section) => (
              <HabitPaperSection key={section.title} title={section.title}>
                {section.plans.map((plan, place) => (
                  <PlanRow key={plan.clientId ?? plan.id} plan={plan} isRuled={place > 0} />
                ))}
              </HabitPaperSection>
            ))}
        </ScrollView>
      ) : null}
      <PhotoCapture kind="medication" capture={capture} />
    </View>
  );
}

function AddMenu({ onPhoto }: { onPhoto: () => void }) {
  const { t } = useLocalization();
  return (
    <DropdownMenu
      triggerIcon="plus"
      triggerSize={22}
      triggerIconFamily="classic"
      iconFamily="rounded"
      fitContent
      accessibilityLabel={t('health.titles.medication_add')}
      items={[
        {
          id: 'photo',
          title: t('health.medications_page.add_photo'),
          icon: 'camera-outline',
          onPress: onPhoto,
        },
        {
          id: 'manual',
          title: t('health.medications_page.add_manual'),
          icon: 'create-outline',
          onPress: () => router.push('/medication-form'),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
