import { router } from 'expo-router';
import { useDeferredValue, useState } from 'react';
import { WATER_TARGET_ML } from '@/domain/health/targets';
import { useHealthDashboard } from '@/hooks/health/useHealthDashboard';
import { HealthMetricCards } from '../cards/HealthMetricCards';
import { HealthPage } from '../HealthPage';
import { MedicationPillbox } from '../pillbox/MedicationPillbox';
import { WaterLogModal } from '../water/WaterLogModal';
import { HealthNutritionSummary } from './HealthNutritionSummary';

/** The day at a glance: what was eaten, drunk and taken, and the cards that the user has chosen. */
export function HealthScreen() {
  const { today, calories, water, activity, medication, cards, refreshing, refresh } = useHealthDashboard();
  const [isPouring, setIsPouring] = useState(false);
  // They stand below the first screenful.
  const hasTimeForCards = useDeferredValue(true, false);
  const openMedications = () => router.push('/medications');
  return (
    <>
      <HealthPage refreshing={refreshing} onRefresh={refresh}>
        <HealthNutritionSummary
          calorieTotal={calories.total}
          macros={calories.macros}
          waterMl={water.totalMl}
          bodyEnergy={activity.bodyEnergy}
          onLogWater={() => setIsPouring(true)}
          onOpenBodyEnergy={() => router.push('/body-battery')}
        />
        <MedicationPillbox
          {...medication}
          onConsume={medication.check}
          onSetupPlans={openMedications}
          onOpenMedications={openMedications}
        />
        <HealthMetricCards
          cardIds={hasTimeForCards ? cards.ids : []}
          cycleSettings={cards.cycleSettings}
          today={today}
          activity={activity}
          onOpenActivity={() => router.push('/activity')}
          onOpenSleep={() => router.push({ pathname: '/activity-history', params: { metric: 'sleep' } })}
          onOpenCycle={() => router.push('/cycle')}
        />
      </HealthPage>
      <WaterLogModal
        visible={isPouring}
        intakeMl={water.totalMl}
        targetMl={WATER_TARGET_ML}
        onPour={water.pour}
        onClose={() => setIsPouring(false)}
      />
    </>
  );
}
