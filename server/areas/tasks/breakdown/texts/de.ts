import type { StepTexts } from '../stepTextTypes';

export const de: StepTexts = {
  steps: {
    any: [
      'Schreib in einem Satz auf, woran du merkst, dass es fertig ist',
      'Liste auf, aus welchen Teilen es besteht',
      'Leg bereit, was du für den ersten Teil brauchst',
      'Mach den ersten Teil',
      'Schau, was übrig ist, und such dir den nächsten Teil aus',
    ],
    papers: [
      'Leg alles, was dazugehört, auf den Tisch',
      'Lies, was verlangt wird, und markiere, was fehlt',
      'Füll alles aus, was du schon weißt',
      'Besorg die fehlenden Unterlagen und Nummern',
      'Schau einmal drüber, schick es ab und heb eine Kopie auf',
    ],
    tidying: [
      'Nimm eine Tüte und wirf hinein, was Müll ist',
      'Such dir eine Ecke aus und räum nur die leer',
      'Mach drei Haufen: bleibt, gehört woandershin, kann weg',
      'Wisch die leere Stelle ab',
      'Räum nur zurück, was bleibt',
    ],
    writing: [
      'Öffne eine leere Seite und schreib einen Satz, egal wie schlecht',
      'Notier die drei Punkte, auf die es ankommt',
      'Schreib jeden davon aus, ohne etwas zu verbessern',
      'Lies es durch und streich, was niemand braucht',
      'Gib ihm einen Anfang und ein Ende und schick es ab',
    ],
    call: [
      'Such die Nummer heraus und leg sie vor dich hin',
      'Schreib in einem Satz auf, was du möchtest',
      'Leg Kalender und Stift bereit',
      'Ruf an. Geht niemand ran, leg fest, wann du es wieder versuchst',
      'Trag in den Kalender ein, was ihr ausgemacht habt',
    ],
    study: [
      'Schlag dein Buch oder deine Notizen auf der ersten Seite auf',
      'Markiere, was du schon kannst und was noch nicht',
      'Arbeite 25 Minuten an einem Abschnitt',
      'Klapp das Buch zu und erklär es in eigenen Worten',
      'Notier fürs nächste Mal, was noch unklar ist',
    ],
    shopping: [
      'Schau, was du schon hast, und schreib eine kurze Liste',
      'Leg fest, was es kosten darf',
      'Entscheide dich für den einen Laden, in dem du suchst',
      'Kauf, was auf der Liste steht, und nur das',
      'Räum es weg und heb den Beleg auf',
    ],
    journey: [
      'Schreib auf, wohin es geht, ab wann und bis wann',
      'Prüf Tickets, Papiere und wo du schläfst',
      'Schreib eine Packliste',
      'Pack ein, was du vorher nicht mehr brauchst',
      'Leg Schlüssel, Papiere und Ladegerät an die Tür',
    ],
    exercise: [
      'Zieh Schuhe und bequeme Sachen an',
      'Füll eine Flasche mit Wasser',
      'Fang mit fünf leichten Minuten an',
      'Mach den Hauptteil, langsamer als du könntest',
      'Dehn dich, trink etwas und sei stolz',
    ],
  },
  start: [
    'Stell einen Timer auf fünf Minuten und fang an',
    'Wenn er klingelt, hör auf oder mach weiter: Beides zählt',
  ],
  tips: [
    'Du musst nur anfangen, nicht fertig werden.',
    'Ist dir der erste Schritt noch zu groß, mach die Hälfte davon.',
    'Schlecht gemacht ist ein guter Anfang. Besser wird es später.',
  ],
  done: 'Ich habe „{title}“ in {count} kleine Schritte zerlegt.',
  hasSteps: 'Diese Aufgabe hat schon ihre Schritte',
};
