import type { SmallTalk } from '.';

export const fr: SmallTalk = {
  crisis: [
    'Merci de me l’avoir dit, et je suis désolé que ce soit si douloureux. Tu mérites d’avoir une vraie personne à tes côtés, maintenant. Appelle les urgences ou une ligne d’écoute, ou va voir quelqu’un en qui tu as confiance, et dis-lui ce que tu m’as dit. Es-tu en sécurité en ce moment ?',
  ],
  safe: [
    'Je suis soulagé que tu sois en sécurité. Parle quand même à quelqu’un aujourd’hui : un proche, un médecin ou une ligne d’écoute. Et entre-temps, je suis là.',
  ],
  unsafe: [
    'Appelle maintenant, avant toute chose : les urgences, ou quelqu’un qui peut être près de toi en quelques minutes. Pas besoin de tout expliquer, « je suis en danger » suffit.',
  ],
  picture: [
    'Merci pour la photo ! Mes yeux ne sont pas encore assez bons pour la voir. Qu’est-ce qu’il y a dessus, et qu’est-ce qu’on en fait ?',
  ],
  greeting: [
    'Bonjour{name} ! Content de te voir. Qu’est-ce qui te trotte dans la tête ?',
    'Salut{name} ! On regarde ta journée, ou on discute simplement ?',
  ],
  howAreYou: ['Bien, merci de demander ! Et toi, honnêtement, de zéro à dix ?'],
  thanks: ['Avec plaisir. Je suis là pour ça.', 'De rien ! Le plus dur, c’est toi qui l’as fait.'],
  goodNight: ['Bonne nuit ! Ce qui reste peut attendre sur la liste.'],
  abilities: [
    'Je retiens tes tâches, pour que ta tête n’ait pas à le faire. Écris comme tu parles :\n\n- « Ajoute acheter du lait demain à 9h »\n- « Qu’est-ce qui est prévu aujourd’hui ? »\n- « Reporte le dentiste à vendredi »\n- « J’ai fini la lessive »\n\nEt quand tout est de trop, on peut simplement parler.',
  ],
  stuck: [
    'Commencer, c’est le plus dur, et ce n’est pas de la paresse. Rendons-le minuscule : quel est le tout premier geste ? Rien que celui-là.',
  ],
  overwhelmed: [
    'C’est trop pour une seule tête. Vidons-la : écris-moi tout, une chose par ligne. Je le mets sur ta liste, et on en choisit une seule.',
  ],
  tired: [
    'Alors pas d’exploits aujourd’hui. De l’eau, quelque chose à manger, dix minutes de rien. Qu’est-ce qui peut attendre demain ?',
  ],
  sad: [
    'Je suis désolé que ce soit lourd en ce moment. Tu n’as pas à tout régler tout de suite. Tu veux me raconter ?',
  ],
  question: [
    'Ça, je ne le sais pas, et je préfère ne rien inventer. Je le note sur ta liste, pour que tu cherches tranquillement ?',
  ],
  okay: ['Très bien. On regarde quoi ensuite ?'],
  no: ['Pas de souci. Je suis là si quelque chose te vient.'],
  laugh: ['Ha, tant mieux si ça te fait rire !'],
  listening: [
    'Je suis là. Qu’est-ce qui rendrait les dix prochaines minutes un peu plus faciles ?',
    'Merci de me le dire. On en fait un petit pas, ou tu préfères simplement parler ?',
    'Ça fait beaucoup pour une seule tête. Qu’est-ce qui prend le plus de place en ce moment ?',
  ],
  buttons: ['Qu’est-ce qui est prévu aujourd’hui ?', 'Que peux-tu faire ?'],
};
