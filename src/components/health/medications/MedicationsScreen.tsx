import { router, Stack } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { FormSection } from '@/components/ui/form';
import { DropdownMenu } from '@/components/ui/header';
import { keyOfRecord } from '@/domain/records/recordWrites';
import { useMedicationPlans } from '@/hooks/health/useMedicationPlans';
import { usePhotoCapture } from '@/hooks/health/usePhotoCapture';
import { PhotoCapture } from '../capture/PhotoCapture';
import { useHealthGround } from '../HealthPage';
import { PlanRow } from './PlanRow';

/** All that the user takes, medicines before supplements. */
export function MedicationsScreen() {
  const { t } = useLocalization();
  const backgroundColor = useHealthGround();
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
    <RecordListScreen
      items={sections.filter((section) => section.plans.length > 0)}
      keyOf={({ title }) => title}
      load={load}
      failedText="health.med_form.load_error"
      backgroundColor={backgroundColor}
      contentContainerStyle={styles.sections}
      empty={
        <ScreenMessage
          doodle="pill"
          title={t('health.medications_page.empty_title')}
          text={t('health.medications_page.empty_hint')}
          action={t('health.medications_page.empty_button')}
          onAction={capture.openCamera}
          backgroundColor={backgroundColor}
        />
      }
      renderItem={(section) => (
        <FormSection title={section.title}>
          {section.plans.map((plan, place) => (
            <PlanRow key={keyOfRecord(plan)} plan={plan} isRuled={place > 0} />
          ))}
        </FormSection>
      )}
    >
      <Stack.Screen options={{ headerRight: () => <AddMenu onPhoto={capture.openCamera} /> }} />
      <PhotoCapture kind="medication" capture={capture} />
    </RecordListScreen>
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

// Each section keeps its own distance.
const styles = StyleSheet.create({ sections: { paddingHorizontal: 0, paddingTop: 0 } });
