/** Days to an expiry where the clocks change, which device and assistant have to tell alike. */
export const COUNTDOWN_CASES: [about: string, zone: string, now: string, expiryDate: string, days: number][] =
  [
    ['late before a short day', 'Europe/Berlin', '2026-03-28T22:30:00.000Z', '2026-03-29T22:00:00.000Z', 2],
    ['early on a long day', 'Europe/Berlin', '2026-10-24T22:30:00.000Z', '2026-10-25T23:00:00.000Z', 1],
    ['late on a long day', 'Europe/Berlin', '2026-10-25T22:30:00.000Z', '2026-10-24T22:00:00.000Z', 0],
    ['in the evening', 'America/New_York', '2026-07-02T02:30:00.000Z', '2026-07-02T04:00:00.000Z', 1],
  ];
