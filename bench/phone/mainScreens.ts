import type { Phone } from '../../tests/phone/phone';

interface MainScreen {
  area: string;
  address: string;
  /** Seen once the screen shows the user's own records. */
  shows: string | RegExp;
  /** What users do there most, if it is much work. */
  acts?: Act[];
}

interface Act {
  what: string;
  act: (phone: Phone) => Promise<void>;
  /** Seen when it is done; left out, it is done when the app's thread has rest. */
  shows?: string | RegExp;
  /** Milliseconds; left out, that of a screen. */
  goal?: number;
  /** The service has to answer for it. */
  asksService?: true;
}

/** The main screen of each area, in the order in which the bench opens them. */
export const MAIN_SCREENS: readonly MainScreen[] = [
  {
    area: 'tasks',
    address: '/tasks',
    shows: /^Plan the/,
    acts: [
      { what: 'the figures of the week', act: (phone) => phone.press('Weekly Progress') },
      { what: 'showing 532 upcoming tasks', act: (phone) => phone.press('Upcoming'), goal: 100 },
      {
        what: 'the projects with their tasks',
        act: (phone) => phone.press('Projects'),
        shows: /^Feel at home/,
      },
    ],
  },
  {
    area: 'habits',
    address: '/habits',
    shows: /^To Do/,
    acts: [
      {
        what: 'the heat maps of 30 habits',
        act: (phone) => phone.press('Show as calendar'),
        shows: /checked in/,
        asksService: true,
      },
    ],
  },
  { area: 'goals', address: '/goals', shows: /^Feel at home/ },
  { area: 'goals', address: '/pages', shows: /^Balcony garden/ },
  {
    area: 'calendar',
    address: '/calendar',
    shows: 'Mon',
    acts: [
      {
        what: 'the way home from there',
        act: async (phone) => phone.open('corvanta:/home'),
        shows: "What's next?",
      },
    ],
  },
  { area: 'home', address: '/whats-next', shows: 'I Did It' },
  {
    area: 'chat',
    address: '/chat',
    shows: /^Yesterday/,
    acts: [
      {
        what: 'a key press in the chat',
        act: (phone) => phone.type('@task', 'a long day'),
        shows: 'a long day',
        goal: 16,
      },
    ],
  },
  { area: 'focus', address: '/focus', shows: ':' },
  {
    area: 'focus',
    address: '/data-insights',
    shows: /^Total: /,
    acts: [
      {
        what: 'a step back by a day among 1,500 sessions',
        act: (phone) => phone.press('Previous day'),
        shows: 'Yesterday',
      },
    ],
  },
  {
    area: 'household',
    address: '/fridge',
    shows: /^Spinach/,
    acts: [
      {
        what: 'a unit less among 500 kinds of food',
        act: (phone) => phone.press('Decrease: Spinach (491)'),
        shows: '499',
        goal: 16,
      },
    ],
  },
  {
    area: 'household',
    address: '/cabinet',
    shows: /^Cough syrup/,
    acts: [
      {
        what: 'a unit less among 500 supplies',
        act: (phone) => phone.press('Decrease: Cough syrup (500)'),
        shows: '499',
        goal: 16,
      },
    ],
  },
  {
    area: 'subscriptions',
    address: '/subscription-tracker',
    shows: /^Film club/,
    acts: [
      { what: 'hiding the amounts of 300 bills', act: (phone) => phone.press('Hide amounts'), goal: 16 },
      {
        what: 'what 300 bills have cost',
        act: (phone) => phone.press('Spending'),
        shows: 'By subscription',
      },
    ],
  },
  { area: 'health', address: '/health', shows: /^Today \d+\/70$/ },
  {
    area: 'health',
    address: '/cycle',
    shows: 'Cycle day 13',
    acts: [
      {
        what: 'a day of the period among 800',
        act: (phone) => phone.turn('Period'),
        shows: 'Period day 1',
        goal: 16,
      },
    ],
  },
  { area: 'reports', address: '/journal', shows: /^You finished/ },
  { area: 'companion', address: '/ai-memory-memories', shows: /^I like/ },
  { area: 'profile', address: '/profile', shows: 'Task Trail' },
  { area: 'messages', address: '/messages', shows: /unread$/ },
  { area: 'profile', address: '/settings', shows: 'Theme Mode' },
];
