import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { getCardVisibility } from '@/domain/chat/cardVisibility';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { PreviewCardsSection } from './PreviewCardsSection';
import { useCardHandlers } from './useCardHandlers';

function Cards({ metadata }: { metadata: ChatMessageMetadata }) {
  const handlers = useCardHandlers(metadata, {});
  return (
    <PreviewCardsSection
      metadata={metadata}
      visibility={getCardVisibility(false, metadata)}
      handlers={handlers}
    />
  );
}

test('whatever a reply has done, its cards stand in one order', async () => {
  const metadata: ChatMessageMetadata = {
    focusTargetSelection: true,
    actionType: 'FOCUS_TARGET_SELECTION',
    flowDate: '2026-03-02',
    action: 'ROUTINE_FLOW_GENERATED',
    weather: [{ daily: [{ date: '2026-03-02', condition: 'Clear', high: 9, low: 1 }] }],
    page: { pageId: 1, title: 'Balcony' },
    planId: '3',
    planTitle: 'Swim',
    taskId: '1',
    taskTitle: 'Call',
  };
  await renderInApp(<Cards metadata={metadata} />);
  const names = screen.getAllByTestId(/^card-/).map(({ props }) => props.testID.slice(5));
  expect(names).toEqual(['task', 'plan', 'page', 'weather', 'routine', 'focusTarget']);
});
