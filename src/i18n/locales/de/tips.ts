/**
 * Holds short German usage tips and a five-point guide. Tips are grouped by a shared name:
 * group_task_form is the heading for task_form_0 to task_form_3, and the other groups follow the
 * same pattern. Numbering starts at 0 and has no gaps, but the groups differ in length, with three
 * or four tips each, so code that walks through them can't assume one fixed count. The guide
 * subtitle says "Fünf", which matches guide_point_0 to guide_point_4; adding or removing a point
 * means changing that word as well. Point 4 also has a tagline that closes the guide.
 */
export default {
  tips: {
    label: 'Gut zu wissen',
    tab_notifications: 'Benachrichtigungen',
    tab_usage_guide: 'Anleitung',
    guide_title: 'So holst du am meisten aus Corvanta heraus',
    guide_subtitle: 'Fünf Kleinigkeiten, die viel ausmachen',
    guide_point_0: 'Sag es, sobald es dir einfällt. Ein Satz im Chat, und du hast es aus dem Kopf.',
    guide_point_1:
      'Fühlt sich eine Aufgabe zu groß an? Die KI teilt sie in Schritte auf, mit denen du sofort anfangen kannst.',
    guide_point_2: 'Such dir eine Sache aus und starte eine Fokus-Session. Auch zehn Minuten zählen.',
    guide_point_3: 'Sei großzügig mit Erinnerungen, dann musst du nicht alles im Kopf behalten.',
    guide_point_4: 'Einen Tag verpasst? Mach einfach da weiter, wo du gerade bist.',
    guide_point_4_tagline: 'Kleine Schritte sind auch Schritte. Wir machen das zusammen.',
    view_official_guide: 'Ganze Anleitung lesen',
    group_task_form: 'Aufgaben erstellen',
    group_task_reminder: 'Erinnerungen an Aufgaben',
    group_task_repeat: 'Aufgaben wiederholen',
    group_ai_decompose: 'Aufgaben mit KI aufteilen',
    group_habit_form: 'Gewohnheiten aufbauen',
    group_fridge_form: 'Kühlschrank füllen',
    group_cabinet_form: 'Schrank einräumen',
    group_subscription_form: 'Abos im Blick behalten',
    task_form_0: 'Schreib, was zu tun ist: "Zahnarzt anrufen".',
    task_form_1: 'Nur der Titel muss sein.',
    task_form_2: 'Eine Startzeit gibt ihr Platz im Tag.',
    task_form_3: 'Keine Zeit? Sag es einfach im Chat.',
    task_reminder_0:
      'Lass dich schon vor dem Start erinnern, dann kannst du in Ruhe fertig machen, was du gerade tust.',
    task_reminder_1: 'Für Wichtiges nimm zwei: eine zum Vorbereiten und eine zum Loslegen.',
    task_reminder_2:
      'Erinnerungen hängen an der Start- oder Fälligkeitszeit. Verschiebst du die Aufgabe, wandern sie mit.',
    task_repeat_0:
      'Lass alles wiederholen, was du regelmäßig tust, dann musst du es nie wieder aufschreiben.',
    task_repeat_1: 'Wähl die Wochentage, die dir passen. Es muss nicht jeder Tag sein.',
    task_repeat_2: 'Ist es nur für eine Weile? Dann gib der Wiederholung ein Enddatum.',
    ai_decompose_0:
      'Du kommst gar nicht erst rein? Bitte um einen ersten Schritt, der so klein ist, dass er leichtfällt.',
    ai_decompose_1: 'Ein, zwei Sätze in der Beschreibung helfen der KI, passende Schritte vorzuschlagen.',
    ai_decompose_2:
      'Die Schritte gehören dir: Formulier sie um, sortier sie neu oder lösch sie, wie du magst.',
    ai_decompose_3: 'Mach nur den ersten Schritt und schau dann, wie es dir geht.',
    habit_form_0: 'Fang klein an, auch für schwere Tage.',
    habit_form_1: 'Häng sie an etwas, das du schon tust.',
    habit_form_2: 'Drei Tage pro Woche sind ein gutes Ziel.',
    habit_form_3: 'Lass dich erinnern, wenn du Zeit hast.',
    fridge_form_0: 'Trag das Verfallsdatum ein, dann steht oben, was zuerst gegessen werden sollte.',
    fridge_form_1: 'Gerade vom Einkaufen zurück? Sag im Chat alles auf einmal, was du mitgebracht hast.',
    fridge_form_2: 'Eine grobe Menge reicht, ändern kannst du sie jederzeit.',
    cabinet_form_0:
      'Gib an, wie lange ein Artikel meistens reicht, dann zeigt die Liste, für wie viele Tage er noch reicht.',
    cabinet_form_1: 'Füg ein Foto hinzu, dann findest du beim nächsten Mal dasselbe Produkt wieder.',
    cabinet_form_2: 'Fang mit dem an, was dir auf keinen Fall ausgehen darf.',
    subscription_form_0:
      'Trag auch Probeabos ein, mit dem Tag, an dem sie enden. Dann kannst du dich rechtzeitig entscheiden.',
    subscription_form_1:
      'Stell die Erinnerung ein paar Tage vorher ein, dann kannst du noch in Ruhe kündigen.',
    subscription_form_2: 'Fang mit den Abos auf deinem letzten Kontoauszug an.',
  },
};
