/**
 * French texts for the about screen: mission, features, a personal note, changelog and contact
 * details. Long passages are single strings whose "\n\n" marks a paragraph break, and each feature
 * opens with a bullet and a short heading, then one "\n" before its body; dropping these escapes
 * would run the text together. Strings with straight apostrophes are in double quotes, whereas a
 * typographic apostrophe can sit inside single quotes. Only the version label takes a value, so
 * 2.1.0 gives "Version 2.1.0". Copying the site or the e-mail address is confirmed separately,
 * with one shared failure text.
 */
export default {
  about: {
    title: 'À propos de Corvanta',
    tagline: 'Le compagnon IA pensé pour le TDAH et les esprits en ébullition',
    version: {
      label: 'Version {{version}}',
    },
    mission: {
      title: '🎯 Notre mission',
      description:
        "Corvanta est un compagnon IA pour le TDAH et les esprits en ébullition : vous discutez, il vous aide à gérer vos tâches et à trouver votre concentration.\n\nBonjour, moi c'est Robin, et j'ai un TDAH. Pendant des années, j'ai acheté des agendas, rempli trois pages, puis je les ai perdus sous la bonne résolution suivante. Je savais ce que je voulais faire ; le plus dur, c'était de m'y mettre, et de me pardonner quand je n'y arrivais pas.\n\nAlors j'ai créé le compagnon qui me manquait : quelqu'un qui retient ce que je dis, me tend un petit pas à la fois et ne juge jamais. J'espère qu'il vous fera autant de bien qu'à moi.",
    },
    features: {
      title: '✨ Ce que Corvanta AI fait pour vous',
      clear_mind:
        "• Libérer votre esprit\nDites ou écrivez ce qui vous passe par la tête, comme à un ami. « Rappelle-moi d'appeler le dentiste demain à 10h » suffit, et vous pouvez penser à autre chose.",
      crush_procrastination:
        "• Venir à bout de la procrastination\nCertaines tâches sont trop grosses pour qu'on s'y mette. L'IA les découpe en petites étapes claires, et vous ne regardez que la prochaine.",
      find_flow:
        '• Trouver votre rythme\nTravaillez « côte à côte » : un écran de concentration sans distractions, et une IA qui vous encourage de la première à la dernière minute.',
      life_copilot:
        '• Un copilote au quotidien\nLe suivi des abonnements vous prévient avant le prochain prélèvement, et le réfrigérateur montre ce qu’il faut manger en premier. Deux choses de moins à garder en tête.',
      visualize_progress:
        "• Voir le chemin parcouru\nCalendriers d'activité et statistiques montrent le travail vraiment accompli, surtout les jours où l'on croit n'avoir rien fait.",
    },
    personal_note: {
      title: '💪 Un mot personnel',
      description:
        "Corvanta a d'abord changé mes propres journées. J'arrivais à travailler à peu près deux bonnes heures ; avec de petites étapes et quelqu'un à mes côtés, j'en suis plutôt à six.\n\nJe vous souhaite la même chose : avancer davantage, culpabiliser moins, et des soirées qui soient vraiment à vous.",
    },
    changelog: {
      title: '📝 Journal des modifications',
      load_failed: 'Échec du chargement, veuillez réessayer plus tard',
    },
    contact: {
      title: '📧 Nous contacter',
      description:
        'Vos avis, vos questions et vos suggestions nous font plaisir. Écrivez-nous quand vous voulez, nous lisons chaque message.',
      website_label: 'Site web :',
      email_label: 'E-mail :',
      email: 'support@corvanta.example',
      website_copied: 'Adresse du site copiée',
      email_copied: 'Adresse e-mail copiée',
      copy_failed: 'Échec de la copie',
    },
  },
};
