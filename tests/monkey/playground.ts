import type { SceneName } from '../../server/core/area';

export interface Game {
  ground: 'phone' | 'browser';
  seed: number;
  scene: SceneName;
  /** The screen to begin at, and to come back to again and again; without one, all screens are visited. */
  start?: string;
}

/** What a user can do, with something on the screen or with the phone itself. */
export type Deed =
  | 'press'
  | 'pressTwice'
  | 'hold'
  | 'type'
  | 'submit'
  | 'swipe'
  | 'act'
  | 'back'
  | 'leave'
  | 'end'
  | 'network'
  | 'weak'
  | 'turn'
  | 'dark'
  | 'link';

/** One thing done, with all that it takes to do it again. */
export interface Step {
  do: Deed;
  /** The label of what it is done with, and which one of several. */
  on?: string;
  nth?: number;
  /** The next step comes before this one has shown anything. */
  inHaste?: boolean;
  text?: string;
  /** How far the finger moves. */
  by?: [x: number, y: number];
  /** What a screen reader offers. */
  action?: string;
  ms?: number;
  online?: boolean;
  fault?: { kind: 'delay' | 'drop' | 'lose'; ms: number; times: number };
  wide?: boolean;
  scheme?: 'light' | 'dark';
  to?: string;
}

type Deeds = Partial<Record<Deed, (step: Step) => unknown>>;

/** Something that a finger can reach. */
export interface Target {
  label: string;
  deeds: Deeds;
  /** Pressing it has to do something: it is a button, say, and no choice that is made already. */
  promises: boolean;
  /** What a screen reader can do with it. */
  actions?: string[];
}

/** The screen as its user sees it. */
export interface Sight {
  address: string;
  targets: Target[];
  texts: string[];
  /** Changes with all that a user could notice. */
  picture: string;
  /** Something lies over the screen, such as a dialog. */
  hasLayer: boolean;
  /** The app asks for patience. */
  isWaiting: boolean;
  /** It says what is wrong with the input, and goes on saying so. */
  isRefusing: boolean;
}

/** Where the monkey plays: the built app with a service of its own. */
export interface Playground {
  /** What can be done with the phone itself. */
  deeds: Deeds;
  isOnline: boolean;
  /** How the screen that took the place of a failed one begins. */
  failedScreen: string;
  /** The back key always leads somewhere; a browser's only closes what lies over a screen. */
  backAlwaysLeads: boolean;
  /** Starts the app on a new device of a new account. */
  begin(address?: string): Promise<void>;
  look(): Promise<Sight>;
  /** Waits until the screen stands. */
  rest(): Promise<Sight>;
  /** Tells of what only this kind of playground can see, once the screen stands. */
  inspect?(step: Step, sight: Sight): Promise<void>;
  close(): Promise<void>;
}

export type TellFault = (kind: string, about: string, more?: object) => void;
