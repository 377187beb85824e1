/**
 * Supplies French text for tracking subscriptions, from the list and form to reminders, spending
 * and the event history. Category, billing cycle, currency and field labels are nested maps, so a
 * new value needs a matching key here; `fields` uses camelCase keys such as `billingCycle`, and
 * currencies use lowercase three-letter codes. `billing_cycles` names a cycle by itself, while
 * `per` holds the form that follows a price: "/mois" carries its own slash, but "achat unique" has
 * none. Some sentences are assembled from other labels: field "Prix", from 10 and to 12 give "Prix
 * : de 10 à 12", and {{status}} is inserted unchanged after "Abonnement".
 */
export default {
  subscription: {
    title: 'Suivi des abonnements',
    active_subscriptions: '{{count}} abonnements actifs',
    cost_converted_note: 'Coûts convertis en {{currency}} au taux de change actuel',
    billing_in_days: 'Se renouvelle dans {{days}} jours',
    status: {
      paused: 'En pause',
    },
    categories: {
      entertainment: 'Divertissement',
      productivity: 'Productivité',
      education: 'Éducation',
      ai: 'IA',
      cloud: 'Cloud',
      health: 'Santé',
      shopping: 'Achats',
      other: 'Autre',
    },
    actions: {
      subscription_status_updated: 'Abonnement {{status}}',
    },
    empty: {
      title: 'Aucun abonnement enregistré',
    },
    form: {
      add_title: 'Suivre un abonnement',
      delete_confirm_message:
        "Voulez-vous vraiment supprimer l'abonnement « {{name}} » ? Cette action est irréversible.",
    },
    reminder: {
      title: 'Rappel de renouvellement',
      summary: 'Nous vous rappellerons {{days}} jour(s) avant à {{time}}',
    },
    billing_cycles: {
      monthly: 'Mensuel',
      yearly: 'Annuel',
      once: 'Achat unique',
    },
    report_email: {
      title: "E-mail de rapport d'abonnements",
    },
    currency_names: {
      usd: 'Dollar américain',
      cny: 'Yuan chinois',
      eur: 'Euro',
      jpy: 'Yen japonais',
      gbp: 'Livre sterling',
      krw: 'Won sud-coréen',
      hkd: 'Dollar de Hong Kong',
    },
    per: {
      monthly: '/mois',
      yearly: '/an',
      once: 'achat unique',
    },
    countdown: {
      days: '{{days}} j',
    },
    ai_tip: {
      title: "Laissez l'IA les ajouter",
    },
    detail: {
      reminder_value: '{{days}} jours avant · {{time}}',
      charges: '{{count}} prélèvements',
      change: '{{field}} : de {{from}} à {{to}}',
      ends_ahead: 'Prend fin le {{date}}',
      event: {
        started: 'Abonnement à {{name}}',
        purchased: 'Achat de {{name}}',
        created: 'Ajouté au suivi',
        paused: '{{name}} résilié',
        resumed: 'Réabonnement à {{name}}',
        ended: 'Abonnement {{name}} terminé',
      },
      fields: {
        name: 'Nom',
        price: 'Prix',
        currency: 'Devise',
        billingCycle: 'Cycle',
        startDate: 'Date de début',
        category: 'Catégorie',
        notes: 'Notes',
      },
      cancel_sheet: {
        title: 'Résilier {{name}}',
        hint: 'Les paiements avant le {{date}} comptent comme dépenses, les renouvellements suivants comme économies.',
      },
    },
    stats: {
      title: 'Dépenses',
      window: '{{count}} derniers mois',
    },
  },
};
