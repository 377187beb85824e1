import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { MedicationPlan } from '@/domain/health/medication';
import { replaceClock } from '@/platform/clock';
import { MedicationLogModal } from './MedicationLogModal';

test('who enters a medicine in the evening is not told to take the morning’s dose with the next one', async () => {
  const evening = new Date(2026, 2, 5, 20);
  const putClockBack = replaceClock({ now: () => evening.getTime() });
  const plan = { id: 1, name: 'Zinc', times: ['08:00', '21:00'], createdAt: evening.toISOString() };
  await renderInApp(
    <MedicationLogModal
      visible
      hasAnyPlans
      plans={[plan as MedicationPlan]}
      checkedKeys={new Set()}
      onConsume={jest.fn()}
      onSetupPlans={jest.fn()}
      onClose={jest.fn()}
    />,
  );
  screen.getByText('Next up: Zinc · 21:00');
  putClockBack();
});
