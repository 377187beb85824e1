/**
 * Holds the English release notes as one Markdown string, and doubles as the fallback:
 * `getChangelogContent` takes it for a locale that has no entry of its own. Vietnamese, for
 * example, can be chosen as a language but has no notes, so `vi` ends up here. What stands in this
 * text therefore reaches more than English readers.
 */
export const CHANGELOG_EN = `# Changelog

## v1.21.0 (2026-12-24)
### Write to people, and to us
- **Messages** with other people and with our team, with pictures. What you write without a network goes out later, in its order.
- **Notifications** open what they are about, also when the app was closed.
- News from the makers, a guide with short tips, and a place for your wishes.
- Goals, bills, health and the fridge have screens of their own.

---

## v1.20.0 (2026-12-24)
### Time that you can see
- The **focus timer** is a ring on a clock. Turn its dial to set the length, and turn the phone for the full screen.
- The **calendar** shows your day, week and month, and tasks move by a drag.
- **Habits** have their own days, a year at a glance and reminders, and a missed day is only a missed day.

---

## v1.19.0 (2026-12-23)
### Say it, and it is off your mind
- Tell the **chat** what comes up, by text or voice, and it becomes a task, a habit or a focus session.
- Too big to start? Corvanta breaks a task into **small steps**.
- Everything opens at once and works **without a network**.
`;
