/**
 * Names the app's screens in German for navigation. The values are plain labels without
 * placeholders, so they can be reworded freely while the keys stay as they are.
 */
export default {
  navigation: {
    home: 'Home',
    chat: 'KI-Chat',
    tasks: 'Aufgaben',
    focus: 'Fokus',
    profile: 'Profil',
    subscription_tracker: 'Abo-Tracker',
    habits: 'Meine Gewohnheiten',
    fridge: 'Mein Kühlschrank',
    task_detail: 'Aufgabendetails',
    recurring_task_detail: 'Vorlage wiederkehrender Aufgaben',
    cabinet: 'Schrank',
    health: 'Gesundheit',
    routine: 'Tagesablauf',
    goals: 'Ziele',
  },
};
