export default {
  companion: {
    title: 'Look del compagno',
    settings_entry: 'Look del compagno',
    intro_desc:
      'Carica una foto di qualcosa che ami: il tuo animale, un peluche, un personaggio preferito. Corvanta la trasformerà in un look unico per il tuo compagno, che ti accompagnerà in chat. E forse arriverà anche una piccola sorpresa.',
    remaining: '{{count}} generazioni rimaste questo mese',
    error_title: 'Ops',
    error_too_large: 'La foto è troppo grande (max 5MB). Scegline una più piccola.',
    personality: {
      title: 'Personalità',
    },
    stickers: {
      title: 'Sticker personalizzati',
      intro:
        'Dal tuo avatar attuale nasce un set di 12 sticker personalizzati. Quando è pronto, il tuo compagno li userà in chat.',
      generating: 'Creazione sticker… {{done}}/{{total}}',
      emotions: {
        celebrate: 'Festa',
        cheer: 'Forza',
        tired: 'Stanco',
        focused: 'Concentrato',
        sleeping: 'Nanna',
        hug: 'Abbraccio',
        thumbsup: 'Pollice su',
        surprised: 'Sorpreso',
        aggrieved: 'Imbronciato',
        angry: 'Arrabbiato',
        eating: 'Gnam',
        exercising: 'Sport',
      },
    },
    ai_profile: {
      title: 'Dettagli del profilo',
      name_placeholder: 'Corvanta AI',
    },
    setup: {
      name_placeholder: 'Corvanta AI',
      avatar_desc:
        'Carica una foto di qualcosa che ami: il tuo animale, un peluche, un personaggio preferito. Corvanta la trasforma in un look unico per il tuo compagno.',
      done_desc: '{{name}} è pronto a tenerti compagnia.',
      done_generating_desc: '{{name}} sta cambiando look. Ti avviseremo quando sarà pronto.',
    },
  },
};
