import type { Phone } from '../../tests/phone/phone';

interface MainScreen {
  area: string;
  address: string;
  /** Seen once the screen shows the user's own records. */
  shows: string | RegExp;
  /** Milliseconds: a tenth more than it took when this was written, and never over 150. */
  goal: number;
  /** What users do there most, if it is much work. */
  acts?: Act[];
}

interface Act {
  what: string;
  act: (phone: Phone) => Promise<void>;
  /** Seen when it is done; left out, it is done when the app's thread has rest. */
  shows?: string | RegExp;
  /** Milliseconds: a tenth more than it took when this was written, or a frame. */
  goal: number;
  /** The service has to answer for it. */
  asksService?: true;
}

/** The main screen of each area, in the order in which the bench opens them. */
export const MAIN_SCREENS: readonly MainScreen[] = [
  {
    area: 'tasks',
    address: '/tasks',
    goal: 130,
    shows: /^Plan the/,
    acts: [
      { what: 'the figures of the week', act: (phone) => phone.press('Weekly Progress'), goal: 16 },
      {
        what: 'showing 532 upcoming tasks',
        act: (phone) => phone.press('Upcoming'),
        shows: /^Plan the heating/,
        goal: 100,
      },
      {
        what: 'ticking one of them',
        act: (phone) => phone.tick('Pay for the dentist (78)'),
        shows: 'Task Completed',
        goal: 36,
      },
      {
        what: 'the projects with their tasks',
        act: (phone) => phone.press('Projects'),
        shows: /^Feel at home/,
        goal: 55,
      },
    ],
  },
  {
    area: 'habits',
    address: '/habits',
    goal: 90,
    shows: /^To Do/,
    acts: [
      {
        what: 'the heat maps of 30 habits',
        act: (phone) => phone.press('Show as calendar'),
        shows: /checked in/,
        goal: 60,
        asksService: true,
      },
    ],
  },
  { area: 'goals', address: '/goals', goal: 50, shows: /^Feel at home/ },
  { area: 'goals', address: '/pages', goal: 65, shows: /^Balcony garden/ },
  {
    area: 'calendar',
    address: '/calendar',
    goal: 75,
    shows: /^Plan the talk/,
    acts: [
      {
        what: 'the way home from there',
        act: async (phone) => phone.open('corvanta:/home'),
        shows: "What's next?",
        goal: 16,
      },
    ],
  },
  { area: 'home', address: '/whats-next', goal: 30, shows: 'I Did It' },
  {
    area: 'chat',
    address: '/chat',
    goal: 135,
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
  { area: 'focus', address: '/focus', goal: 90, shows: ':' },
  {
    area: 'focus',
    address: '/data-insights',
    goal: 60,
    shows: /^Total: /,
    acts: [
      {
        what: 'a step back by a day among 1,500 sessions',
        act: (phone) => phone.press('Previous day'),
        shows: 'Yesterday',
        goal: 20,
      },
    ],
  },
  {
    area: 'household',
    address: '/fridge',
    goal: 110,
    shows: /^Spinach/,
    acts: [
      {
        what: 'a unit less among 500 kinds of food',
        act: (phone) => phone.press('Decrease: Spinach (491)'),
        shows: '499',
        goal: 50,
      },
    ],
  },
  {
    area: 'household',
    address: '/cabinet',
    goal: 100,
    shows: /^Cough syrup/,
    acts: [
      {
        what: 'a unit less among 500 supplies',
        act: (phone) => phone.press('Decrease: Cough syrup (500)'),
        shows: '499',
        goal: 60,
      },
    ],
  },
  {
    area: 'subscriptions',
    address: '/subscription-tracker',
    goal: 95,
    shows: /^Film club/,
    acts: [
      { what: 'hiding the amounts of 300 bills', act: (phone) => phone.press('Hide amounts'), goal: 16 },
      {
        what: 'what 300 bills have cost',
        act: (phone) => phone.press('Spending'),
        shows: 'By subscription',
        goal: 100,
      },
    ],
  },
  { area: 'health', address: '/health', goal: 80, shows: /^Today \d+\/70$/ },
  {
    area: 'health',
    address: '/cycle',
    goal: 100,
    shows: 'Cycle day 13',
    acts: [
      {
        what: 'a day of the period among 800',
        act: (phone) => phone.turn('Period'),
        shows: 'Period day 1',
        goal: 40,
      },
    ],
  },
  { area: 'reports', address: '/journal', goal: 55, shows: /^You finished/ },
  { area: 'companion', address: '/ai-memory-memories', goal: 85, shows: /^I like/ },
  { area: 'profile', address: '/profile', goal: 85, shows: 'Task Trail' },
  { area: 'messages', address: '/messages', goal: 100, shows: /unread$/ },
  { area: 'profile', address: '/settings', goal: 60, shows: 'Theme Mode' },
];
