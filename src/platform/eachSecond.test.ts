import { eachSecond } from './eachSecond';

test('a beat that comes late is followed by one on the whole second', () => {
  jest.useFakeTimers({ now: 10_300 });
  const beats: number[] = [];
  const stop = eachSecond(() => {
    beats.push(Date.now());
    // The app is busy, and then the phone sleeps.
    if (beats.length === 2) jest.setSystemTime(12_450);
    if (beats.length === 4) jest.setSystemTime(3_600_700);
  });
  jest.advanceTimersByTime(5000);
  stop();
  jest.advanceTimersByTime(5000);
  expect(beats.map((beat) => beat % 1000)).toEqual([0, 0, 450, 0, 700, 0]);
  jest.useRealTimers();
});
