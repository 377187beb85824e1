import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '../testing';
import { THEME_PALETTES } from '../theme';
import { ChatMarkdown, getChatMarkdownConfig, preprocessMarkdown } from '.';

const config = getChatMarkdownConfig(THEME_PALETTES.light);
const show = (text: string) =>
  renderInApp(<ChatMarkdown config={config}>{preprocessMarkdown(text)}</ChatMarkdown>);

test('a reply shows its elements', async () => {
  await show(
    '# Week\n\nIt was **good**.\n\n1. Rest\n2. Plan\n\n| a | b |\n|---|---|\n| c | d |\n\n```json x\n{}\n```',
  );
  expect(screen.getByRole('heading', { name: 'Week' })).toBeTruthy();
  for (const text of ['good', '2.', 'Plan', 'd', 'json', '{}']) screen.getByText(text);
  fireEvent.press(screen.getByRole('button', { name: 'Copy code' }));
});
