/**
 * Contains the Italian text of the about screen: mission, features, a personal note, changelog and
 * contact. Long texts carry their layout inside the string: `\n\n` separates paragraphs, and in
 * the features a single `\n` parts the bulleted heading from its explanation, so the display has
 * to honour line breaks. Quoting follows the content: strings with Italian apostrophes use double
 * quotes, while those that also contain double quotes use single ones and escape the apostrophe,
 * as in "Di\'". The mission and the note are told in the first person and share one story, so they
 * should keep the same voice. The contact address is itself a value here, beside its label and the
 * copy confirmations, so it changes by editing this object.
 */
export default {
  about: {
    title: 'Informazioni su Corvanta',
    tagline: "Compagno IA progettato specificamente per l'ADHD e le menti impegnate",
    version: {
      label: 'Versione {{version}}',
    },
    mission: {
      title: '🎯 La Nostra Missione',
      description:
        "Corvanta AI è un compagno IA per l'ADHD e le menti piene di pensieri: tu chatti, e lui ti aiuta con le attività, la concentrazione e la vita di tutti i giorni.\n\nCiao, sono Robin e ho l'ADHD. Per anni ho comprato agende, ne ho riempite tre pagine e le ho dimenticate sotto il buon proposito successivo. La diagnosi è arrivata tardi, e le app con le loro liste infinite mi facevano solo sentire peggio. Sapevo cosa volevo fare: il difficile era cominciare, e perdonarmi quando non ci riuscivo.\n\nCosì ho creato il compagno che mi mancava: qualcuno che ascolta come un amico, ricorda quello che dico, mi passa un piccolo passo alla volta e non giudica mai. Spero che lo trovi accogliente anche tu.",
    },
    features: {
      title: '✨ Come Corvanta AI Ti Aiuta',
      clear_mind:
        '• Libera la Tua Mente, Semplicemente Chattando\nDi\' o scrivi quello che ti passa per la testa, come a un amico. Basta un "Ricordami di chiamare il dentista domani alle dieci" e la testa è di nuovo libera.',
      crush_procrastination:
        "• Sconfiggi la Procrastinazione con l'IA\nUn'attività è troppo grande per cominciare? L'IA la divide in passi piccoli e chiari, e tu devi guardare solo il prossimo.",
      find_flow:
        '• Trova il Tuo Flusso con il "Fianco a Fianco"\nUna schermata senza distrazioni e un\'IA che ti incoraggia dal primo all\'ultimo minuto.',
      life_copilot:
        '• Il Tuo Copilota di Vita per Menti Impegnate\nLa gestione abbonamenti ti avvisa prima del prossimo addebito, e il frigo mostra che cosa mangiare per primo. Due cose in meno a cui pensare.',
      visualize_progress:
        '• Visualizza i Tuoi Progressi, Alimenta la Tua Motivazione\nMappe di calore e statistiche mostrano quello che hai fatto davvero, soprattutto nei giorni in cui ti sembra di non aver fatto nulla.',
    },
    personal_note: {
      title: '💪 Nota Personale',
      description:
        "Creare Corvanta ha cambiato per prime le mie giornate. Prima riuscivo a lavorare bene un paio d'ore al giorno; con piccoli passi e qualcuno accanto, oggi sono quasi sei.\n\nTi auguro lo stesso: più cose fatte, meno sensi di colpa e una serata che sia davvero tua.",
    },
    changelog: {
      title: '📝 Cronologia Modifiche',
      load_failed: 'Caricamento fallito, riprova più tardi',
    },
    contact: {
      title: '📧 Contattaci',
      description:
        'Le tue idee e i tuoi commenti ci stanno a cuore. Scrivici quando vuoi per una domanda, un suggerimento o per raccontarci come va: leggiamo tutto.',
      website_label: 'Sito Web:',
      email_label: 'Email:',
      email: 'support@corvanta.example',
      website_copied: 'Sito web copiato negli appunti',
      email_copied: 'Email copiata negli appunti',
      copy_failed: 'Copia fallita',
    },
  },
};
