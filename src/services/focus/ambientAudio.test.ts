/*
 * Checks the ambient sound against a fake player that writes its calls into one shared list, so
 * that their order can be compared too. The sound's module keeps its player, track and order
 * number from one test to the next, while the list is emptied before each. The table at the end
 * covers the lock screen's times, which need no player.
 */
import { type LoopPlayer, openLoop } from '@/platform/loopPlayer';
import { buildFocusLockScreenMetadata, focusAmbientAudio } from './ambientAudio';

jest.mock('@/platform/loopPlayer');
jest.mock('@/platform/soundPlayer', () => ({ soundThroughSilence: async () => {} }));
jest.mock('@/platform/pictureAddress', () => ({ pictureAddress: async () => 'file:///logo.png' }));

/** What the player was told, in order. */
const told: string[] = [];
/**
 * An object is noted as JSON, and a call without a value leaves just the name, because the
 * trailing space is trimmed.
 */
const tell =
  (what: string) =>
  (value?: unknown): void =>
    void told.push([what, typeof value === 'object' ? JSON.stringify(value) : value].join(' ').trim());
const metadata = { title: 'Taxes', artist: 'Corvanta Focus', albumTitle: 'Forest' };
const play = (track: 'forest' | 'fire', volume: number) =>
  focusAmbientAudio.play({ track, volume, metadata });

beforeAll(() => {
  const player: LoopPlayer = {
    play: tell('play'),
    pause: tell('pause'),
    rewind: tell('rewind'),
    setVolume: tell('volume'),
    // The file is left out, so the list shows that the track changed but not to which one.
    replace: () => tell('replace')(),
    showOnLockScreen: ({ title, artworkUrl }) => tell('show')(`${title} ${artworkUrl}`),
    leaveLockScreen: tell('leave'),
    release: tell('release'),
  };
  jest.mocked(openLoop).mockReturnValue(player);
});
beforeEach(() => {
  told.length = 0;
});

test('one player goes on through every change, and starts afresh only after an end', async () => {
  await play('forest', 0.4);
  await play('forest', 2);
  await play('fire', 0);
  const show = 'show Taxes file:///logo.png';
  // The second volume, 2, is held at 1, and the same track brings no `replace`; `fire` does,
  // before its volume is set.
  const changes = [
    ['volume 0.4', 'play', show],
    ['volume 1', 'play', show],
    ['replace', 'volume 0', 'play', show],
  ];
  expect(told.splice(0)).toEqual(changes.flat());
  focusAmbientAudio.pause(metadata);
  focusAmbientAudio.stop();
  expect(told).toEqual(['pause', show, 'pause', 'rewind', 'leave']);
  expect(openLoop).toHaveBeenCalledTimes(1);
});

test('a session that ends while its sound is getting ready stays silent', async () => {
  // This runs only up to the first wait. The stop below then raises the order number, so the play
  // finds itself outdated and returns before it reaches the player.
  const starting = play('forest', 0.4);
  focusAmbientAudio.stop();
  await starting;
  expect(told).not.toContain('play');
});

// In the second row 1500 - 1600 gives -100, which is held at 0; in the third nothing is planned,
// so the 300 left count as the whole length.
test.each([
  ['focus', 600, 1500, { duration: 1500, elapsedTime: 900 }],
  ['focus', 1600, 1500, { duration: 1500, elapsedTime: 0 }],
  ['shortBreak', 300, null, { duration: 300, elapsedTime: 0 }],
  ['countup', 600, null, {}],
] as const)('the lock screen shows a %s with %i seconds on the clock', (mode, timeLeft, planned, times) => {
  const item = buildFocusLockScreenMetadata({
    title: 'Taxes',
    albumTitle: 'Forest',
    mode,
    timeLeft,
    plannedDurationSec: planned,
  });
  expect(item).toEqual({ ...metadata, ...times });
});
