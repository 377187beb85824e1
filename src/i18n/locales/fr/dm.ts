/**
 * French texts for direct messages between users and for sending feedback. The feedback kinds bug,
 * feature and other each pair a choice label with an automatic reply of the same suffix, so a new
 * kind needs both. The bug and feature replies are single strings whose "\n" escapes lay out
 * numbered questions, three for a bug and two for a suggestion; the third reply is one open
 * question. Failures to load the list and to start a conversation are worded apart.
 */
export default {
  dm: {
    entry_title: 'Messages directs',
    entry_desc: "Discutez avec d'autres utilisateurs Corvanta",
    list_title: 'Messages directs',
    list_empty_title: 'Aucune conversation',
    list_empty_subtitle: 'Recherchez des utilisateurs pour démarrer une conversation.',
    list_load_failed_title: 'Impossible de charger les messages',
    list_load_failed_desc: 'Veuillez réessayer plus tard.',
    unknown_user: 'Utilisateur inconnu',
    no_messages: 'Pas de messages',
    search_placeholder: 'Rechercher par nom ou email',
    search_no_results: 'Aucun utilisateur trouvé',
    create_failed_title: 'Impossible de démarrer la conversation',
    create_failed_desc: 'Veuillez réessayer plus tard.',
    feedback_bug: 'Signaler un bug',
    feedback_feature: 'Suggestion',
    feedback_other: 'Autre',
    auto_reply_bug:
      "Merci pour votre feedback ! Veuillez décrire le problème en détail :\n\n1. Quel est le problème ?\n2. Comment le reproduire ?\n3. Quel est le comportement attendu ?\n\nLes captures d'écran sont les bienvenues !",
    auto_reply_feature:
      'Merci pour votre suggestion ! Veuillez décrire la fonctionnalité souhaitée :\n\n1. Que souhaitez-vous réaliser ?\n2. Quel problème cette fonctionnalité résoudrait-elle ?\n\nVos idées comptent pour nous !',
    auto_reply_other:
      "Bonjour ! Comment puis-je vous aider ? N'hésitez pas à partager vos questions ou idées.",
    select_feedback_type: 'Sélectionnez le type de feedback',
  },
};
