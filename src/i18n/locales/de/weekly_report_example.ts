/**
 * Contains the German sample content of a weekly report: greeting, highlights, projects, daily
 * notes, insights and a plan for the next week. The strings have no placeholders, so the sample
 * reads the same for each user and shows no real activity. Numbered keys such as task_1 to task_3
 * mark list positions, and their count sets how many sample entries exist. Some texts refer to
 * each other: "Angebot entwerfen" among the top tasks leads to "Angebot abschicken" in the next
 * week's plan, and an edit to one should keep that thread.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Montag',
      tue: 'Dienstag',
      wed: 'Mittwoch',
      weekend: 'Wochenende',
    },
    summary: {
      greeting: 'Dein Wochenrückblick ist da',
      what_happened:
        'Dein Wochenbericht ist in Vorbereitung. Erstelle einen neuen Bericht, dann siehst du die ganze Auswertung.',
      data_insight: 'Die Einblicke erscheinen, sobald der Bericht erstellt ist.',
      highlight_1: 'Beste Fokuszeit der ganzen Woche',
      highlight_2: 'Ein ruhiger Rhythmus, Tag für Tag',
    },
    projects: {
      main: 'Hauptprojekt',
      learning: 'Lernplan',
    },
    daily: {
      day_1: 'Starker Start: zwei Aufgaben erledigt, bevor es hektisch wurde.',
      day_2: 'Ein Tag voller Fokus, mit deiner längsten Session der Woche.',
      day_3: 'Weniger Energie, und trotzdem hast du das Wichtige vorangebracht.',
    },
    insights: {
      pattern_title: 'Der Morgen ist deine Zeit',
      pattern_content: 'Die meiste konzentrierte Arbeit hast du vor dem Mittag geschafft.',
      strength_title: 'Du findest zurück',
      strength_content: 'Nach einem zähen Tag hast du gleich am nächsten Morgen weitergemacht.',
    },
    data_insights: {
      top_task_1: 'Angebot entwerfen',
      top_task_2: 'Design durchsehen',
      top_task_3: 'Lektion drei abschließen',
    },
    next_week: {
      summary:
        'Nächste Woche gibt es zwei Schwerpunkte und drum herum viel Platz. Lass dir zwischen den großen Blöcken Luft zum Atmen.',
      task_1: 'Angebot abschicken',
      task_2: 'Demo vorbereiten',
      task_3: 'Einen langen Spaziergang machen',
      suggestion_1: 'Leg deine schwerste Aufgabe in die erste Stunde am Morgen.',
      suggestion_2: 'Halte dir einen Nachmittag frei für alles, was dazwischenkommt.',
      reminder: 'Ein Schritt nach dem anderen. Du machst das gut.',
    },
  },
};
