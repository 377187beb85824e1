/**
 * Supplies the German about screen text as one static nested object under `about`, with nothing
 * computed. Long passages carry their own layout: `\n\n` parts the paragraphs of the mission and
 * the personal note, while each feature entry holds a bullet heading and its body in one string,
 * split by a single `\n`. Dropping that newline would run heading and body together. `{{version}}`
 * stays in the label as a token, so 1.4 would read "Version 1.4". The personal note's figures
 * depend on each other: going from two hours to six adds four, which is 200 % of two, so they must
 * change together.
 */
export default {
  about: {
    title: 'Über Corvanta',
    tagline: 'Dein KI-Begleiter für ADHS und volle Köpfe',
    version: {
      label: 'Version {{version}}',
    },
    mission: {
      title: '🎯 Unsere Mission',
      description:
        'Corvanta ist ein KI-Begleiter für Menschen mit ADHS und vollem Kopf: Du schreibst einfach drauflos, und er hilft dir, deine Aufgaben zu ordnen und in den Fokus zu finden.\n\nHi, ich bin Robin, und ich habe ADHS. Jahrelang habe ich Planer gekauft, drei Seiten gefüllt und sie unter dem nächsten guten Vorsatz begraben. Was ich tun wollte, wusste ich. Schwer war das Anfangen, und schwer war es auch, mir zu verzeihen, wenn es nicht geklappt hat.\n\nAlso habe ich den Begleiter gebaut, der mir gefehlt hat: einen, der sich merkt, was ich erzähle, mir einen kleinen Schritt nach dem anderen reicht und nie urteilt. Ich hoffe, er fühlt sich für dich genauso warm an.',
    },
    features: {
      title: '✨ Wie Corvanta AI hilft',
      clear_mind:
        '• Kopf frei\nSag oder tipp, was dir gerade einfällt, wie in einer Nachricht an gute Freunde. "Erinner mich morgen um zehn daran, beim Zahnarzt anzurufen" reicht schon, und dein Kopf ist wieder frei.',
      crush_procrastination:
        '• Raus aus dem Aufschieben\nManche Aufgaben sind einfach zu groß zum Anfangen. Die KI teilt sie in kleine, klare Schritte auf, und du musst immer nur auf den nächsten schauen.',
      find_flow:
        '• Rein in den Flow\nArbeite nach der Methode "Side by Side": ein Fokus-Bildschirm ohne Ablenkung und eine KI, die dich von der ersten bis zur letzten Minute anfeuert.',
      life_copilot:
        '• Copilot für den Alltag\nDer Abo-Tracker meldet sich vor der nächsten Abbuchung, und der Kühlschrank zeigt, was zuerst wegmuss. Schon zwei Dinge weniger, an die du denken musst.',
      visualize_progress:
        '• Sieh, wie weit du schon bist\nHeatmaps und Statistiken zeigen dir, was du wirklich geschafft hast, gerade an Tagen, die sich nach nichts anfühlen.',
    },
    personal_note: {
      title: '💪 Persönliche Anmerkung',
      description:
        'Corvanta hat zuerst meinen eigenen Alltag verändert. Früher habe ich am Tag vielleicht zwei gute Stunden geschafft. Mit kleinen Schritten und jemandem an meiner Seite sind es heute eher sechs: 200 % mehr.\n\nDas wünsche ich dir auch: mehr geschafft, weniger schlechtes Gewissen und einen Feierabend, der wirklich dir gehört.',
    },
    changelog: {
      title: '📝 Änderungsprotokoll',
      load_failed: 'Laden fehlgeschlagen, bitte später erneut versuchen',
    },
    contact: {
      title: '📧 Kontaktiere uns',
      description:
        'Wir freuen uns über Feedback, Fragen und Ideen. Schreib uns jederzeit, wir lesen jede Nachricht.',
      website_label: 'Website:',
      email_label: 'E-Mail:',
      email: 'support@corvanta.example',
      website_copied: 'Website in die Zwischenablage kopiert',
      email_copied: 'E-Mail-Adresse in die Zwischenablage kopiert',
      copy_failed: 'Kopieren fehlgeschlagen',
    },
  },
};
