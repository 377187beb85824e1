import { act } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renderInApp } from '@/components/ui/testing';
import { celebrateIfNeeded } from '@/services/chat/celebrations';
import { replaceConversationId } from '@/store/chat/conversationIds';
import { CelebrationOverlay } from './CelebrationOverlay';

let mockIsFocused = true;
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => mockIsFocused }) }));

test('a reply is celebrated once, when somebody sees its conversation', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const screen = await renderInApp(<CelebrationOverlay conversationId="temp-1" />);
  jest.useFakeTimers();
  const celebrate = (conversationId: string) => {
    act(() => celebrateIfNeeded(conversationId, { id: 'ai-1', metadata: { celebration: { kind: 'win' } } }));
    return screen.queryByText('✨', { includeHiddenElements: true }) !== null;
  };
  expect(celebrate('other')).toBe(false);
  mockIsFocused = false;
  replaceConversationId('temp-1', 'c1');
  expect(celebrate('c1')).toBe(false);
  mockIsFocused = true;
  expect(celebrate('c1')).toBe(true);
  act(() => jest.advanceTimersByTime(1000));
  expect(celebrate('c1')).toBe(false);
});
