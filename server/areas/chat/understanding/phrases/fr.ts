import type { Phrases } from './taskPhrases';

export const fr: Phrases = [
  ['wake', /^(?:réveille[- ]moi|mets (?:moi )?(?:un |le )?réveil)(?<what>.*)$/],
  [
    'undo',
    /^(?:annule(?:r)?(?: (?:ça|cela|la dernière (?:action|chose)|le dernier truc))?|défais(?: ça)?|reviens en arrière)$/,
  ],
  [
    'finish',
    /^(?:j'ai )?(?<what>tout) (?:est |c'est )?(?:déjà )?(?:fait|fini|terminé),? (?<more>(?:sauf|à part|excepté) .+)$/,
  ],
  ['finish', /^(?:pas )?(?:le |la |les |l')?(?<what>[^,]{2,40}), c'est (?:déjà )?(?:fait|fini|réglé)$/],
  ['finish', /^(?:je l'ai|c'est) (?:déjà )?fait(?<what>)$/],
  ['review', /^je n'ai (?:encore |absolument )?rien fait(?: aujourd'hui)?$/],
  ['list', /^(?:quoi d'autre|qu'est-ce qu'il (?:y a d'autre|me reste)|il reste quoi)(?: .*)?$/],
  [
    'suggest',
    /^(?:(?:je )?sais pas[,\s]+)?(?:choisis,? toi|à toi de (?:voir|choisir)|toi,? choisis|dis-moi,? toi)$/,
  ],
  ['suggest', /^(?:je faisais quoi|qu'est-ce que je faisais)(?: déjà)?$/],
  [
    'review',
    /^(?:j'ai fait quoi|(?:qu'est-ce que j'ai|qu'ai-je|montre(?:-moi)? ce que j'ai)\s+(?:déjà |vraiment )?(?:fait|fini|terminé|accompli|réussi))(?!\p{L}).*$/u,
  ],
  [
    'check',
    /^(?:est-ce que j'ai|ai-je) (?:déjà |bien )?(?:fait |fini |appelé |payé |envoyé |acheté )?(?<what>.+)$/,
  ],
  [
    'suggest',
    /^(?:(?:je fais quoi|qu'est-ce que je (?:fais|dois faire)|que (?:faire|dois-je faire)|par (?:quoi|où) (?:je commence|commencer|est-ce que je commence))(?: (?:maintenant|d'abord|ensuite|en premier))?|choisis(?:-en une?)?(?: pour moi)?|je n'arrive pas à (?:choisir|me décider)|et (?:après|ensuite|maintenant))$/,
  ],
  [
    'finish',
    /^(?:c'est |je l'ai )?(?:déjà )?(?:fait|fini|terminé)(?:,? (?:(?:pour )?aujourd'hui|ce (?:matin|midi|soir)|à l'instant|tout à l'heure|maintenant))?(?<what>)$/,
  ],
  ['list', /^(?:qu|quoi|quel|montre|affiche|liste|donne).*(?:tâches?|liste|prévu|programme|à faire|aujourd)/],
  ['list', /^(?:ma (?:liste|journée)|mes tâches|aujourd'hui|demain|cette semaine)$/],
  [
    'list',
    /^(?:qu'est-ce que j'ai|j'ai quoi) (?:aujourd'hui|demain|ce soir|cette semaine|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche)$/,
  ],
  ['rename', /^renomme[rz]?\s+(?<what>.+?)\s+en\s+(?<title>.+)$/],
  ['rename', /^(?:change|remplace|corrige)[rz]?\s+(?<what>.+?)\s+(?:en|par)\s+(?<title>.+)$/],
  ['rename', /^(?:appelle ça|(?:re)?nomme(?:-l[ea]| ça))\s+(?:en )?(?<title>.+)$/],
  ['rename', /^je voulais dire\s*:?\s+(?<title>.+)$/],
  [
    'rank',
    /^(?:mets|mettre|marque[rz]?|passe[rz]?|rends|rendre)[\s-]+(?<what>.+?)\s+(?:comme |en |très |plus |moins |pas |priorité )*(?:urgente?s?|importante?s?|prioritaires?|(?:haute|basse|faible|normale)(?: priorité)?)$/,
  ],
  ['rank', /^ce (?:n'est pas|n'est plus) (?:très |si )?(?:urgent|important)(?<what>)$/],
  ['rank', /^c'est (?:très |vraiment |pas |plus |super )*(?:urgent|important)(?<what>)$/],
  [
    'rank',
    /^(?<told>.{2,60}?),?\s+(?:est|sont|c'est|n'est pas)\s+(?:très |vraiment |pas |plus |si )*(?:urgente?s?|importante?s?|prioritaires?)$/,
  ],
  [
    'remove',
    /^(?:supprime|efface|annule|enlève|retire|vire|oublie(?!r? pas\b)|raye)[rz]?[\s-]+(?<what>.+?)(?: de (?:ma|la) liste)?$/,
  ],
  [
    'finish',
    /^(?!termine[rz]? .+ (?:avant|d'ici|pour|demain|ce soir)\b)(?:marque|coche|termine|valide)[rz]?[\s-]+(?<what>.+?)(?:\s+(?:comme\s+)?(?:faite?s?|terminée?s?|finie?s?))?$/,
  ],
  ['finish', /^j'ai (?:déjà |enfin |bien )?(?:fini|terminé|fait)(?: de| avec)?\s+(?<what>.+)$/],
  [
    'finish',
    /^(?!(?:je|j'ai|tu|il|elle|on|nous|rien|ce|c'est|ça|comment|quand|pourquoi|si|pas)(?!\p{L}))(?<what>.{2,60}?)(?<!(?<!\p{L})en)\s*,?\s+(?:(?:est|sont|c'est) )?(?:faite?s?|terminée?s?|finie?s?)$/u,
  ],
  [
    'report',
    /^j'ai (?:déjà |enfin |bien )?(?:acheté|appelé|envoyé|payé|écrit|répondu à|lavé|nettoyé|rangé|réservé|commandé|lu|cuisiné|sorti|récupéré|réparé|arrosé)\s+(?<what>.+)$/,
  ],
  [
    'move',
    /^(?<what>.+?) (?:(?:est |a été )?(?:déplacée?|décalée?|reportée?|repoussée?)|(?<=^tout )(?:déplac|décal|report|repouss)er) (?:d[eu] .+? )?(?<more>(?:à|au) .+)$/,
  ],
  [
    'move',
    /^(?!remets? .+ (?:sur|dans) (?:ma|la) liste$)(?:déplace|reporte|décale|repousse|remets|change(?!r )|changer(?= .*(?:rendez-vous|heure|date|réunion|cours|(?<!\p{L})(?:à|au|pour) (?:\d|demain|lun|mar|mer|jeu|ven|sam|dim)))|avance)[rz]?[\s-]+(?<what>.+)$/u,
  ],
  // "Mets tout au four" is a thing to do.
  [
    'move',
    /^(?:mets|mettre|passe)[rz]?\s+(?<what>(?:tout|le reste)(?!\p{L}).* (?:à|au|pour|sur) (?:après-)?(?:demain|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche|la semaine|le? \d).*)$/u,
  ],
  ['add', /^(?:nouvelle tâche|tâche)\s*:?\s+(?<what>.+)$/],
  [
    'add',
    /^(?:ajoute|rajoute|crée|note|inscris|(?:re)?mets)[rz]?[\s:-]+(?:moi )?(?:la tâche |une tâche |un rappel (?:pour )?)?(?<what>.+?)(?: (?:à|sur|dans) (?:ma|la) liste)?$/,
  ],
  [
    'add',
    /^(?:rappel(?:le)?[- ]moi|rappelez-moi|prévenez-moi|préviens-moi|(?:(?:tu|vous) )?(?:me |m')(?:rappell?e[rsz]?|prévien[st]|prévenez|prévenir)(?! (?:m(?:on|a|es)|un|une|l[ae]s?|quelqu) )|dis[- ]moi(?= (?:\S+ ){1,3}avant )(?= .*(?:min\w*|heures?|jours?) avant )|(?:tu )?me di(?:re|s)(?= (?:à \d|dans |demain |ce soir ))|(?:n')?oublie pas|fais-moi penser|ne me laisse pas oublier|(?:je |il )?(?:ne )?(?:dois|veux|faut) pas (?:que j')?oublie[rz]?)\s+(?<what>.+)$/,
  ],
  [
    'mention',
    /^(?:je dois|(?:il )?(?:me |va )?fau(?:t|dra|drait)(?: que)?|je devrais|j'ai besoin de)\s+(?:encore |aussi |absolument )*(?!(?:pas|plus|rien|dormir|parler|pleurer|respirer|me reposer|dire|savoir)(?!\p{L}))(?<what>.+)$/u,
  ],
  [
    'mention',
    /^j'ai (?:un |une |mon |ma |le |la )?(?<what>(?:\p{L}+ )?(?:rendez-vous|rdv|examen|réunion|entretien|cours|vol|fête|appel)(?!\p{L}).*)$/u,
  ],
  [
    'mention',
    /^(?<what>(?:appeler|acheter|payer|écrire|envoyer|répondre|nettoyer|laver|ranger|réserver|commander|réparer|arroser|sortir|récupérer|imprimer|rendre|chercher|prendre|faire) (?!quoi).{2,60})$/,
  ],
  // "Call mum", said as to somebody else
  [
    'mention',
    /^(?<what>(?:appelle|achète|paie|paye|réserve|commande|récupère|prends (?:un )?(?:rdv|rendez-vous)) (?!(?:-|moi)).{2,60})$/,
  ],
];
