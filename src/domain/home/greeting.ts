const MORNING = { key: 'home.greeting_morning', doodle: 'sun' } as const;
const AFTERNOON = { key: 'home.greeting_afternoon', doodle: 'cup' } as const;
const EVENING = { key: 'home.greeting_evening', doodle: 'moon' } as const;

export function greetingAt(hour: number) {
  if (hour < 12) return MORNING;
  return hour < 18 ? AFTERNOON : EVENING;
}
