import { act, fireEvent, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { router } from 'expo-router';
import { Linking } from 'react-native';
import { renderInApp } from '../testing';
import { THEME_PALETTES } from '../theme';
import { ChatMarkdown, CodeBlock, getChatMarkdownConfig, renderMarkdown } from '.';

const config = getChatMarkdownConfig(THEME_PALETTES.light);
const parse = jest.spyOn(config.markdownIt, 'parse');

beforeEach(() => parse.mockClear());

test('a reply shows its elements', async () => {
  const text =
    '# Week\n\nIt was **good**.\n\n3. Rest\n4. Plan\n\n- [x] tea\n\n| a | b |\n|---|---|\n| c | d |\n\n`e`';
  await renderInApp(<ChatMarkdown config={config}>{text}</ChatMarkdown>);
  expect(screen.getByRole('heading', { name: 'Week' })).toBeTruthy();
  for (const part of ['good', '3.', 'Rest', '4.', 'tea', 'a', 'd', 'e']) screen.getByText(part);
});

test('a link opens its page', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const push = jest.spyOn(router, 'push').mockReturnValue();
  const text =
    'See the [guide](https://a.b/c), [your pills](/medications) and [a chat](/chat?prefilledMessage=x).';
  await renderInApp(<ChatMarkdown config={config}>{text}</ChatMarkdown>);
  for (const name of ['guide', 'your pills', 'a chat']) fireEvent.press(screen.getByRole('link', { name }));
  expect(open.mock.calls).toEqual([['https://a.b/c']]);
  expect(push.mock.calls).toEqual([['/medications'], ['/chat']]);
});

test('only the service’s own pictures load by themselves, and one that is gone leaves its description', async () => {
  const addresses = [
    'http://localhost:4000/files/own.png',
    'https://a.b/lake.png',
    'http://localhost:4000@a.b/lake.png',
    'http://localhost:40001/lake.png',
  ];
  const text = addresses.map((address, at) => `![Picture ${at}](${address})`).join('\n\n');
  await renderInApp(<ChatMarkdown config={config}>{text}</ChatMarkdown>);
  screen.getByLabelText('Picture 0');
  const waiting = screen.getAllByRole('button', { name: /Show the picture from (a\.b|localhost)$/ });
  expect(waiting).toHaveLength(3);
  fireEvent.press(screen.getByText('Picture 1'), { preventDefault: jest.fn() });
  expect(screen.queryByText('Picture 1')).toBeNull();
  fireEvent(screen.getByLabelText('Picture 1'), 'error', { nativeEvent: { error: 'gone' } });
  screen.getByText('Picture 1');
});

test('a text is kept when it is drawn for the second time, and the least used one makes room', () => {
  const draw = (text: string, from = config) => renderMarkdown(from, text);
  const texts = Array.from({ length: 200 }, (_, index) => `text ${index}`);
  const first = draw('first');
  expect(draw('first')).not.toBe(first);
  const kept = draw('first');
  expect(parse).toHaveBeenCalledTimes(2);
  for (const text of [...texts, ...texts.slice(0, 199)]) draw(text);
  expect(draw('first')).toBe(kept);
  draw('text 199');
  draw('text 0');
  expect(parse).toHaveBeenCalledTimes(203 + 200);
  expect(draw('first', getChatMarkdownConfig(THEME_PALETTES.dark))).not.toBe(kept);
  expect(getChatMarkdownConfig({ ...THEME_PALETTES.light })).toBe(config);
});

test('what somebody had time to read needs no parsing when it comes back, unlike the steps of a reply that grows', async () => {
  const realNow = Date.now;
  let later = 0;
  const now = jest.spyOn(Date, 'now').mockImplementation(() => realNow() + later);
  const view = (text: string) => <ChatMarkdown config={config}>{text}</ChatMarkdown>;
  const { rerender } = await renderInApp(view('read'));
  later = 1000;
  rerender(view('read step'));
  rerender(view('read'));
  expect(parse).toHaveBeenCalledTimes(2);
  rerender(view('read step'));
  expect(parse).toHaveBeenCalledTimes(3);
  now.mockRestore();
});

test('code can be copied, and says so until a moment after the last time', async () => {
  const copy = jest.spyOn(Clipboard, 'setStringAsync').mockResolvedValue(true);
  await renderInApp(<CodeBlock code="let a;" language=" " />);
  jest.useFakeTimers();
  screen.getByText('code');
  const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await press('Copy code');
  expect(copy).toHaveBeenCalledWith('let a;');
  act(() => jest.advanceTimersByTime(1000));
  await press('Copied');
  act(() => jest.advanceTimersByTime(1499));
  screen.getByRole('button', { name: 'Copied' });
  act(() => jest.advanceTimersByTime(1));
  copy.mockRejectedValue(new Error('refused'));
  await press('Copy code');
  screen.getByRole('button', { name: 'Copy code' });
  jest.useRealTimers();
});
