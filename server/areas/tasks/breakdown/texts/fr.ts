import type { StepTexts } from '../stepTextTypes';

export const fr: StepTexts = {
  steps: {
    any: [
      'Écris en une phrase à quoi tu verras que c’est fini',
      'Fais la liste des parties qui le composent',
      'Sors ce qu’il faut pour la première partie',
      'Fais la première partie',
      'Regarde ce qui reste et choisis la partie suivante',
    ],
    papers: [
      'Pose sur la table tout ce qui s’y rapporte',
      'Lis ce qu’on te demande et note ce qui manque',
      'Remplis tout ce que tu sais déjà',
      'Trouve les papiers et les numéros qui manquent',
      'Relis une fois, envoie et garde une copie',
    ],
    tidying: [
      'Prends un sac et jettes-y ce qui est à jeter',
      'Choisis un coin et vide seulement celui-là',
      'Fais trois tas : à garder, à ranger ailleurs, à donner',
      'Passe un chiffon sur la place vide',
      'Ne remets que ce que tu gardes',
    ],
    writing: [
      'Ouvre une page vide et écris une phrase, même mauvaise',
      'Note les trois points qui comptent',
      'Développe chacun d’eux sans rien corriger',
      'Relis et enlève ce dont personne n’a besoin',
      'Ajoute un début et une fin, puis envoie',
    ],
    call: [
      'Cherche le numéro et pose-le devant toi',
      'Écris en une phrase ce que tu veux',
      'Prépare ton agenda et un stylo',
      'Appelle. Si personne ne répond, choisis quand réessayer',
      'Note dans ton agenda ce qui a été convenu',
    ],
    study: [
      'Ouvre ton livre ou tes notes à la première page',
      'Marque ce que tu sais déjà et ce que tu ne sais pas encore',
      'Travaille une seule partie pendant 25 minutes',
      'Ferme le livre et explique-la avec tes mots',
      'Note ce qui reste flou pour la prochaine fois',
    ],
    shopping: [
      'Regarde ce que tu as et écris une courte liste',
      'Décide combien ça peut coûter',
      'Choisis le seul magasin où tu vas chercher',
      'Achète ce qui est sur la liste, et rien d’autre',
      'Range tout et garde le ticket',
    ],
    journey: [
      'Écris où tu vas, à partir de quand et jusqu’à quand',
      'Vérifie les billets, les papiers et où tu vas dormir',
      'Écris la liste de ce que tu emportes',
      'Mets dans le sac ce dont tu n’as plus besoin avant de partir',
      'Pose clés, papiers et chargeur près de la porte',
    ],
    exercise: [
      'Mets tes chaussures et une tenue confortable',
      'Remplis une bouteille d’eau',
      'Commence par cinq minutes faciles',
      'Fais le plus gros, moins vite que tu ne pourrais',
      'Étire-toi, bois un peu et sois fier de toi',
    ],
  },
  start: [
    'Mets un minuteur sur cinq minutes et commence',
    'Quand il sonne, arrête ou continue : les deux comptent',
  ],
  tips: [
    'Tu dois seulement commencer, pas finir.',
    'Si la première étape te paraît encore grande, fais-en la moitié.',
    'Mal fait, c’est déjà un bon début. Mieux viendra plus tard.',
  ],
  done: 'J’ai découpé « {title} » en {count} petites étapes.',
  hasSteps: 'Cette tâche a déjà ses étapes',
};
