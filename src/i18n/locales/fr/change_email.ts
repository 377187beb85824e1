/**
 * French texts for changing the account's e-mail address, in two variants. With a verified
 * address, the change is confirmed from the current mailbox first and then verified from the new
 * one, so success only says that a request was sent. Keys ending in "_unverified" describe the
 * direct path, where the address changes at once and only the new mailbox gets a message. Pick the
 * description, notice and success texts from the same variant, or the screen would promise the
 * wrong e-mails.
 */
export default {
  change_email: {
    description_title: "Changer l'adresse e-mail",
    description:
      'Après la demande de changement, nous enverrons un e-mail de confirmation à votre adresse actuelle, puis un e-mail de vérification à la nouvelle adresse.',
    description_unverified:
      "Votre adresse e-mail actuelle n'est pas vérifiée. Vous pouvez la modifier directement.",
    new_email: 'Nouvelle adresse e-mail',
    security_notice_title: 'Avis de sécurité',
    security_notice:
      "Pour des raisons de sécurité, le changement d'e-mail nécessite une double vérification : d'abord une confirmation via votre e-mail actuel, puis une vérification de votre nouvel e-mail. Assurez-vous d'avoir accès aux deux.",
    security_notice_unverified:
      'Après la modification, nous enverrons un e-mail de vérification à votre nouvelle adresse.',
    success_title: 'Demande envoyée',
    success_title_unverified: 'E-mail modifié',
    success_message:
      'Veuillez vérifier votre e-mail actuel pour un lien de confirmation. Après confirmation, un e-mail de vérification sera envoyé à votre nouvelle adresse.',
    success_message_unverified:
      'Votre e-mail a été mis à jour. Veuillez vérifier votre nouvelle boîte de réception.',
    current_email: 'E-mail actuel',
    error: {
      invalid_email: 'Veuillez saisir une adresse e-mail valide',
      same_email: "Le nouvel e-mail ne peut pas être identique à l'actuel",
      email_exists: 'Cet e-mail est déjà utilisé par un autre compte',
      failed: "Échec du changement d'e-mail. Veuillez réessayer.",
    },
  },
};
