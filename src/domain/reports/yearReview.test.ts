import {
  focusTimeText,
  generateFocusId,
  heatDays,
  heatLevel,
  isWholeYear,
  reviewYear,
  type YearReviewData,
} from './yearReview';

/** As the service sends it for somebody who has done nothing yet. */
const EMPTY_YEAR: YearReviewData = {
  year: 2025,
  user: {},
  cover: { totalTasksCompleted: 0, totalFocusTimeSeconds: 0 },
  focus: { totalFocusTimeSeconds: 0, monthlyHeatmap: {} },
  execution: { totalDecompositions: 0 },
  conversation: { totalMessages: 0, topKeywords: [] },
  lifeManagement: { fridgeItemsSaved: 0, subscriptionsManaged: 0, habitsTracked: 0, savedFromADHDTax: null },
  summary: { titleKey: 'rising_star' },
};

test('a year of which a part is missing is not taken for whole, and one in which nothing was done is', () => {
  const { focus, lifeManagement, conversation } = EMPTY_YEAR;
  expect(isWholeYear(EMPTY_YEAR)).toBe(true);
  const broken = [
    null,
    'Bad gateway',
    ...['year', 'user', 'cover', 'focus', 'execution', 'conversation', 'lifeManagement', 'summary'].map(
      (part) => ({ ...EMPTY_YEAR, [part]: null }),
    ),
    ...Object.entries(EMPTY_YEAR).flatMap(([part, figures]) =>
      Object.entries(figures)
        .filter(([, value]) => typeof value === 'number')
        .map(([figure]) => ({ ...EMPTY_YEAR, [part]: { ...figures, [figure]: undefined } })),
    ),
    { ...EMPTY_YEAR, focus: { ...focus, monthlyHeatmap: undefined } },
    { ...EMPTY_YEAR, conversation: { ...conversation, topKeywords: null } },
    { ...EMPTY_YEAR, lifeManagement: { ...lifeManagement, savedFromADHDTax: { amount: 3 } } },
  ];
  expect(broken.filter(isWholeYear)).toEqual([]);
});

test('in January the year behind is told, from February on the one that goes on', () => {
  expect(reviewYear(new Date(2026, 0, 31, 23, 59))).toBe(2025);
  expect(reviewYear(new Date(2026, 1, 1))).toBe(2026);
});

test.each([
  [2026, 365, { week: 0, weekday: 4 }, { week: 52, weekday: 4 }],
  [2028, 366, { week: 0, weekday: 6 }, { week: 53, weekday: 0 }],
])('the days of %i lie in weeks that begin on Sunday', (year, count, first, last) => {
  const days = heatDays(year, { [`${year}-01-01`]: 29, [`${year}-12-31`]: 180 });
  expect(days).toHaveLength(count);
  expect([days[0], days.at(-1)]).toEqual([
    { ...first, level: 1 },
    { ...last, level: 5 },
  ]);
});

test('more minutes never look paler', () => {
  expect([undefined, 0, 1, 29, 30, 59, 60, 119, 120, 179, 180].map(heatLevel)).toEqual([
    0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5,
  ]);
});

test('hours are whole, and minutes stand for less than one', () => {
  expect([0, 3599, 3600, 7199, 4_442_400].map(focusTimeText)).toEqual(['0m', '59m', '1h', '1h', '1234h']);
});

test.each([
  [0, 0, 'CV-2025-00000'],
  [7199, 0, 'CV-2025-00037'],
  [400 * 3600, 120, 'CV-2025-16360'],
  [2000 * 3600, 5000, 'CV-2025-39001'],
  [36 * 3600, 7589, 'CV-2025-99989'],
])(
  '%i seconds of focus and %i tasks are certified as %s',
  (totalFocusTimeSeconds, totalTasksCompleted, number) => {
    const cover = { totalFocusTimeSeconds, totalTasksCompleted };
    expect(generateFocusId({ ...EMPTY_YEAR, cover })).toBe(number);
  },
);
