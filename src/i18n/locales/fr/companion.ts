/**
 * French texts for the AI companion's look, name and stickers. Setup runs from naming through
 * photo upload to generation; the user is asked to stay during the upload but may leave while the
 * look is being made. That is why there are two closing texts, one for a companion that is ready
 * and one for a look still in progress. Sticker progress takes two numbers, so 4 of 12 ends in
 * "4/12", matching the twelve emotions named here.
 */
export default {
  companion: {
    title: 'Look du compagnon',
    remaining: '{{count}} générations restantes ce mois-ci',
    personality: {
      title: 'Personnalité',
    },
    stickers: {
      title: 'Stickers personnalisés',
      generating: 'Création des stickers… {{done}}/{{total}}',
      emotions: {
        celebrate: 'Fête',
        cheer: 'Encouragement',
        tired: 'Fatigué',
        focused: 'Concentré',
        sleeping: 'Dodo',
        hug: 'Câlin',
        thumbsup: 'Pouce levé',
        surprised: 'Surpris',
        aggrieved: 'Boudeur',
        angry: 'Fâché',
        eating: 'Miam',
        exercising: 'Sport',
      },
    },
    ai_profile: {
      title: 'Détails du profil',
    },
    setup: {
      welcome_title: 'Rencontre ton compagnon IA',
      name_title: 'Donne-lui un nom',
      name_desc: "Il l'utilisera pour se présenter dans le chat.",
      name_placeholder: 'Corvanta AI',
      avatar_title: 'Donne-lui un look',
      uploading_title: 'Envoi de ta photo...',
      uploading_desc: "C'est presque fini. Reste un instant sur cet écran.",
      generating_title: 'Création du look...',
      generating_desc:
        'Cela prend généralement 2 à 5 minutes. Tu peux retourner au chat, on te préviendra quand ce sera prêt.',
      done_title: 'Tout est prêt !',
      done_desc: '{{name}} est prêt à te tenir compagnie.',
      done_generating_desc: '{{name}} change de look. On te préviendra quand ce sera prêt.',
    },
  },
};
