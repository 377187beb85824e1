import { CalendarStore } from './calendarStore';

export type StoredValue = string | number | boolean;

/** The run of the app that is going on, as native code sees it. What happens after its end reaches nobody. */
export interface App {
  /** Tells the app of something by one of React Native's own events. */
  hear(event: string, ...payload: unknown[]): void;
  /** Tells it by an event of one of Expo's modules. */
  report(module: string, event: string, payload: unknown): void;
  /** Runs after that time; the background doesn't count. */
  start(run: () => void, ms: number): number;
  stop(id: number): void;
  pause(): void;
  resume(): void;
  end(): void;
  onEnd(run: () => void): void;
}

export interface Gesture {
  kind: string;
  rules: GestureRules;
  /** The number of the view that it is made on. */
  view: number | null;
  /** Which thread hears of it, in the numbers of the gesture library; null before it belongs to a view. */
  hearing: number | null;
}

/** When a touch becomes this gesture, in the words of the gesture library. */
export interface GestureRules {
  activateAfterLongPress?: number;
  minDurationMs?: number;
  maxDurationMs?: number;
  /** Others that must have failed before. */
  waitFor?: number[];
}

/** An alert of the system, which lies over the app until it is answered. */
export interface SystemAlert {
  title: string;
  message: string;
  buttons: string[];
  /** Answers it by a button, or dismisses it. */
  answer(button?: string): void;
}

export interface ServiceAnswer {
  method: string;
  url: string;
  status: number;
  text: string;
  /** What the app had sent. */
  sent?: string;
}

/** A widget of the app on the home screen, in dp. */
export interface PlacedWidget {
  widgetName: string;
  widgetId: number;
  width: number;
  height: number;
  /** What the app has drawn last, for each theme. */
  drawn: { light: WidgetView; dark: WidgetView } | null;
}

export interface WidgetView {
  type: string;
  props: {
    text?: string;
    accessibilityLabel?: string;
    clickAction?: string;
    clickActionData?: { id?: string; uri?: string };
  };
  children?: WidgetView[];
}

/** What belongs to the phone and outlasts a run of the app. */
export class Device {
  readonly secrets = new Map<string, string>();
  readonly stores = new Map<string, Map<string, StoredValue>>();
  colorScheme: 'light' | 'dark' = 'light';
  /** What the app has set for the system's own dialogs. */
  appScheme = 'unspecified';
  fontScale = 1;
  /** Where the service's address leads; without one the phone has no network. */
  service: string | null = null;
  /** What other places on the internet answer, by their addresses. */
  readonly elsewhere = new Map<string, object>();
  /** Hears of each answer of the service. */
  onAnswer: (answer: ServiceAnswer) => void = () => {};
  /** How many messages have come over live connections. */
  liveMessages = 0;
  /** The link that opened the app. */
  link: string | null = null;
  /** The notification whose tap opened the app. */
  tappedNotification: object | null = null;
  readonly gestures = new Map<number, Gesture>();
  alert: SystemAlert | null = null;
  readonly calendar = new CalendarStore();
  /** What hears the user through the microphone now. */
  readonly listeners = new Set<object>();
  /** What the user is yet to say, in samples; null lets them hum whenever somebody listens. */
  voice: Int16Array | null = null;
  /** What can be heard now. */
  readonly sounds = new Set<{ name: string; volume: number }>();
  /** How many sounds have begun: a short one may be over before a test looks. */
  soundsBegun = 0;
  /** What the lock screen says of it. */
  lockScreenItem: string | null = null;
  /** What keeps the screen from going dark. */
  readonly awakeFor = new Set<string>();
  readonly widgets: PlacedWidget[] = [];
  /** Work of the app without screens that is not done yet. */
  readonly tasks = new Set<number>();
  isSplashShown = true;
  /** Whether the app is in front. */
  isActive = false;
  app: App | null = null;

  /** The app goes to the background, where its timers stand still. */
  leave(): void {
    this.isActive = false;
    this.app?.hear('appStateDidChange', { app_state: 'background' });
    this.app?.pause();
  }

  comeBack(): void {
    this.isActive = true;
    this.app?.resume();
    this.app?.hear('appStateDidChange', { app_state: 'active' });
  }
}

/** How the phone answers to the question for a permission. */
export const permission = (isGranted: boolean) => ({
  granted: isGranted,
  status: isGranted ? 'granted' : 'denied',
  canAskAgain: true,
  expires: 'never',
});
export const granted = async () => permission(true);
