import type { Examples } from './meanings';

export const fr: Examples = {
  'task.add': `
    demain j'ai [rendez-vous] à 10h
    [edf] 72 euros prélevé le 10
    l'[eau] part le 15, 31 euros
    faut que je [rappelle maman] ce soir
    rappelle moi de [payer la cantine] avant le 5
    tu peux me rappeler d'[acheter un cadeau pour léa] avant samedi
    faut que je pense à [renouveler ma carte d'identité]
    [rdv ophtalmo] le 22 janvier à 9h15
    faut que je [rende les livres a la biblio] avant samedi
    rappelle moi le [dentiste] mardi 9h30
    tous les matins sauf le weekend [sortir le chien] a 7h
    faut que je [rappelle la banque] lundi matin
    rappelle moi de [sortir les poubelles] ce soir vers 20h
    [kiné] mardi 17h30
    l'[anniversaire de léa] c'est le 9 février
    rappelle-moi d'[étendre le linge] dans 40 min
    [rdv ophtalmo] le 14 janvier 16h30
    faut que j'[appelle la caf] lundi matin
    [trouver un cadeau pour tom] avant le 3
    rappelle moi d'[appeler la caf] demain matin
    faut que je [rende les livres à la biblio] avant mardi
    [orthophoniste pour le petit] mardi 17h15
    rapelle moi de [sortir les poubelles] ce soir a 20h
    le [plombier] répond pas, rappelle moi dans 1h
    je dois [finir mon rapport de stage] avant lundi
    [rdv chez le kiné] mardi à 17h15
    je veux [résilier canal+], rappelle-le moi lundi
    faut que je [refasse ma carte d'identité] avant fin janvier
    rappelle moi les [poubelles] ce soir a 21h
    rappelle moi d'[appeler le plombier] demain à 9h
    [rdv chez le coiffeur] mercredi à 16h30
    rappelle moi de [sortir le gratin du four] ds 40 min
    l'[anniv de manon] c'est le 14 février, me laisse pas oublier
    faut que je [récupère le colis au relais] avant 19h
    [rdv pédiatre] le 7 janvier 16h15 pour lina
    rappelle moi ds 1h de [sortir la bûche du congel]
    faut que j'[aille chercher le colis] demain
    faut que je [fasse ma valise] avant dimanche
    faudrait vraiment que je [porte les manteaux au pressing]
    le [ramoneur] passe jeudi entre 8h et midi
    [goûter pour la kermesse] vendredi
    le [contrôle technique] expire le 9
    dois encore [faire un virement à flo]
    demain 8h pile [appeler la pédiatre]
    [sac de piscine] pour emile tous les mardis
    mets dans un coin [détartrer le pommeau de douche]
    faut que je sois à [la préfecture] mardi 8h45, pas le droit d'être en retard
    [contrôle de la vue] le 17 à 16h20
    hannah vient [visiter l'appart] vendredi vers 18h
    dis-moi à 21h de [lâcher la télé et prendre ma douche]
    il me manque [la signature de mon ex] pour le dossier
    j'ai complètement oublié [le gâteau de l'école], c'est pour vendredi
    le premier samedi du mois [brocante]
    [don du sang] le 23 à 10h15
    demain avant 8h [bouger la voiture], y'a le marché
    [chercher mamie à la gare] samedi 12h35
    il me faut une [baby-sitter] samedi prochain
    on voit [l'agent immobilier] demain à 17h30
    [lettre de démission] à poster avant le 30
    [pot de départ de pierre] jeudi après le taf
    [vermifuge du chat] le 1er
    on nous livre la [machine à laver] demain entre 7h et 11h
    ah mince [le congé parental], faut envoyer le papier
    [rappeler les objets trouvés] pour le bonnet
    tout à l'heure [ramener les consignes]
    le 18 on a un [baptême] à nantes
    j'aimerais [envoyer les justificatifs au comptable] cette semaine
    lina a [gala de danse] vendredi 18h30
    [renouveler le pass navigo] avant la fin du mois
    note bien [relever le compteur] le 31
    quand j'ai deux minutes [regarder les billets d'avion]
    [entretien annuel] lundi 15h, au secours
    laisse-moi pas sortir demain sans [le cadeau de la maîtresse]
    l'[assistante maternelle] veut le planning pour mercredi
    à faire : [mettre à jour la carte vitale]
    [bac jaune] un vendredi sur deux
    j'ai dit à papa que je [passerais tailler la haie] dimanche
    [vaccin du chien] à refaire en mars
    tu me fais penser à [racheter des ampoules] demain
    mercredi aprem [judo de sacha] à 14h
    l'[anniversaire de papa] c'est le 12 mai
    [réunion] lundi à 10h
    [réunion de parents] jeudi de 18h à 19h
    [réunion d'équipe] demain à 9h30
    [examen de maths] mardi
    j'ai un [examen] mercredi
    j'ai encore oublié de [payer la cantine]
    j'ai oublié d'[écrire à paul]
    [nettoyer la cuisine] toutes les semaines
    [dîner avec paul] samedi à 19h
    [soirée ciné] vendredi 20h
    [appel avec l'équipe] à 10h
    [rendez-vous chez le docteur roy] à 15h
    [yoga] à 18h
    [déjeuner avec lise] à midi
    [stage] mardi de 9h à 12h
    [handball] tous les lundis et vendredis à 18h
    [prendre 2 comprimés] à 21h
    mia a [foot] dimanche à 10h
    [véto] le 19 à 9h30
    [dentiste] vendredi 15h
    vendredi 15h [rendez-vous chez le dentiste]
    le [plombier] passe demain à 8h
    j'ai un [entretien] lundi à 10h
    y'a la [réunion parents profs] mardi prochain à 19h
    faut que j'[appelle la banque] demain
    je dois [envoyer ce mail] aujourd'hui
    faut [laver la voiture] ce week-end
    il faudrait que je [prenne rdv chez le coiffeur]
    tu peux mettre [acheter des timbres] sur ma liste
    me laisse pas oublier [l'anniversaire de maman] samedi
    [sortir les poubelles] ce soir
    [appeler mamie] à 18h
    [payer le loyer] lundi
    [acheter un cadeau pour tom] avant dimanche
    [lire le chapitre 4] d'ici vendredi
    je dois être à [l'aéroport] à 5h30
    [déjeuner avec anna] demain midi
    penser à [renouveler le passeport]
    pas oublier [les affaires de sport]
    faut que je [change les pneus] un de ces jours
    [carte d'anniversaire pour mia]
    [photos d'identité]
    [déclaration d'impôts]
    [arroser les plantes]
    mon [train] part à 7h15
    le [bus] est à 8h
    mon [vol] est dimanche à 6h
    à 17h [chercher tom au foot]
    15h [déposer la voiture]
    [emmener mia à l'école] à 8h
    je vois [sam] vendredi à 8h
    j'ai rendez-vous avec [julie] jeudi à 19h
    [apéro chez les voisins] samedi à 7h
    [pharmacie] avant 18h
    [poste] avant que ça ferme à 17h
    faut passer à la [pharmacie]
    le [chauffagiste] vient mercredi entre 8h et 10h
    dois encore [appeler l'assurance]
    ah et [commander des lentilles]
    je devais [écrire au proprio] cette semaine
    faut [annuler l'hôtel] avant vendredi
    [rendre le formulaire] lundi dernier délai
    dimanche je veux [trier mon armoire]
    j'ai promis d'[aider lucie à déménager] samedi
    [piscine des enfants] jeudi 16h15
    [coupe de cheveux] le 22 à midi
    [entretien de la chaudière] le 3
    ce soir [charger le casque]
    pfff faut encore que je [réponde à karine]
    [visite chez le généraliste] 12 janvier 9h
    [sortir le poulet du congélo] avant midi
    [mes beaux-parents] viennent samedi
    mes parents passent [dîner] dimanche à 19h
    samedi c'est le [mariage de tim]
    le 3 c'est l'[anniversaire de mamie]
    on devrait [ranger le garage] un jour
    on est invités chez les [martin] dimanche
    rappelle-moi ce soir d'[arroser le jardin]
    rappelle-moi demain à 8h de [rendre le colis]
    préviens-moi dans 20 minutes pour [le four]
    mets un rappel pour [la réunion de l'école] mercredi à 18h
    mets-moi un rappel pour [nourrir les poissons] vendredi
    ne me laisse pas oublier d'[imprimer les billets]
    [réserver le ferry] demain, faut pas que j'oublie
    mets [des oignons et de l'ail] sur la liste de courses
    ajoute [des piles] aux courses
    note que je dois [demander l'échelle à papa]
    faut que j'[appelle l'école] jeudi
    il faut que je [change les draps] samedi
    demande-moi lundi comment s'est passé [l'entretien]
    rappelle-moi de [ne pas manger tard] ce soir
    n'oublie pas d'[appeler paul] demain
    rappelle-moi de [prendre mes cachets] à 8h
    [prendre mon sirop] tous les soirs
    penser à [laver les rideaux]
    penser à [détartrer la bouilloire]
    faudrait que je [range les câbles] un de ces jours
    il faudrait [nettoyer le four] un de ces quatre
    n'oublie pas que lundi [le laveur de vitres] passe
    j'ai [piscine] jeudi à 16h
    j'ai un [vaccin] vendredi à 9h
    prendre [2 comprimés] à 21h
    déjeuner avec [anna] demain midi
    [changer les draps] ce week-end
    [détartrer la bouilloire] un de ces jours
    [nettoyer l'aquarium] samedi
    il faudrait que je [rappelle ma tante]
    quelqu'un doit [emmener le chien au toilettage] vendredi
    [babysitting chez nina] jeudi 18h à 21h
    [prise de sang] le 12 à 8h15
    [garagiste] lundi 8h
    [récupérer le colis] avant 19h
    [spectacle de l'école] mercredi soir
    [répétition] dimanche 16h
    [kiné] tous les mardis à 17h
    [annuler l'essai de la salle] avant le 30
    [envoyer les notes de frais] vendredi midi au plus tard
    faut que j'[imprime les billets] avant dimanche
    je dois [rendre la perceuse à marc]
    penser à [acheter une carte pour ella]
    ne pas oublier d'[arroser le basilic]
    je dois être à [la gare] à 6h40
    demain je dois être au [bureau] à 9h
    j'ai [coiffeur] mardi à 14h
    ma [leçon de conduite] est lundi à 16h
    l'[électricien] passe demain entre 10h et 12h
    le [propriétaire] vient vendredi à 17h
    [nouveau filtre pour la cafetière]
    [piles pour la télécommande]
    [cadeau pour la maîtresse]
    [renouveler le permis de stationnement]
    [papiers de l'assurance]
    [répondre au propriétaire]
    [rappeler le véto]
    [réparer la lampe de la salle de bain]
    [laver les rideaux]
    [commander un gâteau pour samedi]
    [sortir le recyclage] ce soir
    [apporter les formulaires] demain au travail
    retrouver [omar à la bibliothèque] à 16h
    [appel vidéo avec maman] ce soir à 20h
    ce soir [repasser les chemises]
    demain matin [récupérer les clés]
    mardi prochain [état des lieux]
    le 5 [chercher les nouvelles lunettes]
    note [demander à jo pour les clés]
    mets [appeler la mairie] sur ma liste
    ah oui [prendre un parapluie] demain
    avant que j'oublie [écrire au coach]
    et aussi [nettoyer le four]
    j'ai besoin d'un [rendez-vous chez le coiffeur]
    on doit [parler à la banque] ce mois-ci
    je veux [finir les diapos] ce soir
    dimanche je [tonds la pelouse]
    je devrais [voir un médecin pour mon genou]
    les [livres de la bibliothèque] sont à rendre mardi
    la [déclaration d'impôts] doit partir avant le 31
    la [candidature] ferme vendredi
    le [loyer] est à payer demain
    rappelle-moi d'[appeler le plombier] demain
    rappelle-moi dans 20 minutes de [sortir les pâtes]
    rappelle-moi lundi d'[envoyer le formulaire]
    tu peux me rappeler de [fermer à clé] ce soir
    ajoute [appeler le garage] à ma liste
    mets [dentiste] dans mon agenda vendredi à 15h
    mets un rappel pour [la réunion] à 9h
    nouvelle tâche [acheter une lampe]
    prévois [déjeuner avec mia] mardi à midi
    faut que je [passe à la poste] demain
    chaque jeudi rappelle-moi de [sortir les poubelles]
    rappelle-moi de [payer la crèche] avant le 5
    prendre [mes comprimés] tous les matins à 8h
    prendre [mes médicaments] tous les soirs à 21h
    rappelle-moi [maman] ce soir
    faut que j'[appelle papa] ce soir
    je veux [résilier le journal]
    je voudrais [résilier mon forfait]
    j'aimerais [arrêter deezer]`,
  'task.finish': `
    j'ai fini le [rapport pour julien]
    c'est bon j'ai arrosé les [plantes]
    au fait les [plantes] c'est fait je les ai arrosées ce matin
    c bon j'ai appelé la [banque]
    [lessive] faite, enfin
    j'ai fini le [rapport]
    le [mail] c'est bon c'est envoyé
    c bon le [mail] est parti
    le [ramoneur] est passé, tout va bien
    [flo] a eu son virement
    [voiture] bougée avant le marché
    j'ai eu la [pédiatre] au téléphone, rdv pris
    les [consignes] sont ramenées
    [contrôle technique] ok, rien à refaire
    la [valise] est enfin défaite
    [mamie] est récupérée, elle est déjà à table
    les [lits] sont refaits
    [arrêt de travail] envoyé à la sécu
    j'ai glissé le [dossier] dans la boîte ce matin
    les [cadeaux] sont tous emballés
    sorti de la [préfecture] avec mon récépissé, victoire
    le [vélo] roule à nouveau
    [justificatifs] transmis au comptable
    ça y est l'[étagère] tient au mur
    la [cage du lapin] est nettoyée
    [compteur] relevé
    j'ai débouché l'[évier]
    la [haie] est taillée, papa est content
    [colis] envoyé, c'est bon
    le [colis] est parti
    j'ai enfin fait la [lessive]
    la [vaisselle] c'est fait
    [rapport] terminé
    j'ai rendu le [rapport]
    je reviens du [dentiste]
    [plantes] arrosées
    j'ai sorti les [poubelles]
    les [poubelles] sont sorties
    tu peux cocher la [lessive]
    j'ai réussi à faire la [vaisselle]
    ça y est pour la [lessive]
    [banque] appelée
    voilà la [cuisine] est propre
    la [présentation] c'est derrière moi
    le [mail] est parti
    [loyer] payé
    la [voiture] est lavée
    j'ai eu [mamie] au téléphone tout à l'heure
    j'ai enfin pris le rdv [coiffeur]
    je suis passé à la [poste]
    [formulaire] rempli et envoyé
    l'[aspirateur] c'est passé
    j'ai rendu les [livres]
    j'ai déposé le [dossier]
    le [lave-vaisselle] est vidé
    le [linge] est étendu
    la [facture de téléphone] est payée
    c'est bon j'ai appelé le [garage]
    ça y est j'ai appelé le [dentiste]
    voilà j'ai envoyé le [dossier]
    l'[échelle] est rendue
    les [billets] sont imprimés
    j'ai [repassé]
    la [pelouse] est tondue
    les [chemises] sont repassées
    les [courses] c'est fait
    j'ai enfin rendu la [déclaration d'impôts]
    j'ai réglé l'histoire de l'[assurance]
    j'ai appelé [le véto]
    je viens de raccrocher avec la [banque], tout est bon
    [notes de frais] envoyées
    [candidature] envoyée aujourd'hui
    j'ai récupéré l'[ordonnance]
    j'ai déjà pris les [enfants]
    la [voiture] est au garage
    la [salle de bain] est nickel
    la [clôture] est peinte
    l'[étagère] est réparée
    le [ferry] est réservé
    le [gâteau] est commandé
    j'ai rendu la [perceuse] à marc
    j'ai remboursé [lisa]
    les [diapos] sont enfin finies
    une chose de moins, la [facture] est payée
    les [vitres] sont faites
    la [lettre] est postée
    j'ai parlé au [propriétaire], c'est réglé
    le [chien] est sorti
    le [garage] est vidé
    [pelouse] tondue
    [poubelles] sorties
    [documents] signés et scannés
    coche [appeler la banque]
    la [facture de gaz] je l'ai payée
    marque [la lessive] comme faite
    le [repassage] c'est fait
    les [fenêtres] sont finies
    le [plombier] est passé
    les [enfants] sont déposés
    je viens de finir [les diapos]
    [contrat] renvoyé
    les [courses] sont rangées
    j'ai enfin appelé [tante rita]
    je reviens du [véto]
    j'ai déjà payé la [piscine]
    j'ai payé la [facture d'eau]
    la [facture du téléphone] est payée`,
  'task.remove': `
    annule le rappel pour la [pharmacie]
    enleve le [beurre] de la liste, j'en ai encore
    finalement le [dîner avec julien] c'est annulé
    le [resto] de samedi est annulé
    finalement je vais pas au [resto] samedi, enlève le
    annule le [kiné]
    enlève les [oeufs] de la liste j'en ai déjà
    finalement pas de [piscine] samedi, tom est malade
    enlève le [ciné] de samedi j'y vais plus
    la [pédiatre] c'est plus la peine, il va mieux
    la [brocante] tombe à l'eau, tu peux virer
    le [baptême] n'a plus lieu
    les [bougies] tu peux les rayer de la liste de courses
    le [ramoneur] vient plus
    supprime le rappel du [pass navigo]
    pas de [judo] aujourd'hui, le prof est malade
    trop tard pour renvoyer la [robe], laisse tomber
    l'[agent immobilier] c'est mort, l'appart est parti
    ma soeur récupère [les enfants], j'ai plus à y aller
    je sèche le [club de lecture] ce soir
    retire le truc de la [baby-sitter]
    le moniteur a annulé ma [leçon] de demain
    lina est malade donc pas de [gala]
    la [cave] je la fais plus, on déménage
    pas la peine de me rappeler le [dentiste]
    inutile de me rappeler les [poubelles] ce soir
    le [pain], tu peux l'enlever de la liste, il en reste
    plus besoin de faire le [colis]
    laisse tomber le [coiffeur]
    le [dentiste] a annulé
    le [rendez-vous] est annulé
    le [rapport] c'est plus la peine
    enlève le [coiffeur] de ma liste
    la [réunion] n'aura pas lieu
    finalement on fait pas le [dîner]
    vire la [lessive]
    finalement j'ai pas à envoyer les [papiers]
    je garde les [chaussures], pas besoin de les rendre
    le [coiffeur] finalement non
    quelqu'un d'autre fait la [vaisselle]
    pas de [yoga] ce soir
    je vais plus chez le [dentiste]
    la [fête] est annulée
    tom a déjà fait les [courses], plus besoin
    tant pis pour le [colis]
    oublie la [lessive]
    j'abandonne le [cours d'espagnol]
    demain je vais pas à la [gym]
    je dois plus aller chez le [coiffeur]
    j'irai pas au [yoga] ce soir
    enlève les [oignons] de la liste
    raye l'[ail], j'en ai trouvé
    annule le rappel pour les [poissons]
    plus besoin de me rappeler l'[échelle]
    pas besoin de [gâteau], ella en fait un
    la [fête] n'a plus lieu
    la [réunion parents profs] est annulée
    l'[électricien] a annulé
    on a annulé le [voyage]
    pas de [leçon] demain finalement
    je ne vais plus au [concert]
    le [foot] est annulé à cause de la pluie
    pas de [chorale] cette semaine
    plus besoin d'appeler la [banque], ils m'ont rappelé
    le [déjeuner avec sue] tombe à l'eau
    j'ai changé d'avis pour la [clôture], laisse
    tu peux enlever les [vitres] de la liste
    oublie l'[étagère]
    finalement je n'ai pas à envoyer la [lettre]
    marc a déjà récupéré le [colis]
    on laisse tomber le [barbecue]
    j'ai décidé de ne pas faire le [cours]
    supprime [le plombier]
    enlève les [œufs] de la liste
    annule le rappel pour [le véto]
    annule mon [rendez-vous chez le kiné]
    tu peux effacer [appeler le garage]
    raye [le dentiste], plus besoin
    annule le [pressing]
    oublie [le ferry], on prend la voiture
    pas de [piscine] cette semaine
    le [concert] est annulé
    je n'ai plus besoin du [rendez-vous]
    j'irai pas à la [chorale] ce soir`,
  'task.move': `
    une heure plus tard
    décale d'une demi-heure
    30 minutes plus tôt
    décale le [rdv chez le coiffeur] à samedi 11h
    mets le [dîner avec paul] à 20h30 au lieu de 20h
    par contre le [mail] c'est pour demain
    le [mail] je le ferai demain à 10h
    décale le [ménage] à samedi
    l'[ostéo] a décalé à lundi 10h
    le [kiné] a décalé à lundi même heure
    marie a décalé le [café] à lundi 10h
    le [contrôle de la vue] passe au 24
    la [salle de bain] ce sera dimanche, j'ai pas la force
    le [ramoneur] a échangé avec lundi
    l'[entretien annuel] glisse d'une semaine
    le [gala] démarre à 19h et pas 18h30
    je déferai la [valise] demain matin
    on peut récupérer [mamie] dix minutes plus tôt
    le [club de lecture] c'est le 8 chez moi du coup
    hannah peut pas vendredi donc la [visite] c'est samedi 18h
    le [vélo] attendra la semaine prochaine
    colle les [justificatifs] à jeudi plutôt
    le labo préfère vendredi pour la [prise de sang]
    exceptionnellement [judo] jeudi cette semaine
    la [haie] on la fera quand il pleuvra plus, dimanche prochain
    les [consignes] après-demain alors
    j'arriverai pas à finir le [rapport]
    le [ménage] ce sera pas pour aujourd'hui
    je n'ai pas le temps pour la [lessive]
    on peut décaler le [coiffeur] à mardi
    je préfère faire le [dentiste] vendredi
    je ferai plutôt le [rapport] lundi
    le [dentiste] est maintenant à 16h
    la [réunion] a été déplacée à jeudi
    le [coiffeur] c'est finalement mercredi
    la [lessive] plutôt demain
    pas le temps pour la [vaisselle] aujourd'hui, demain
    l'[appel] peut attendre lundi
    ils ont changé mon [rendez-vous] au 20
    le [dentiste] une heure plus tard
    le truc avec [maya] je le décale à demain
    le [dentiste] est repoussé à la semaine prochaine
    je fais le [rapport] demain
    la [lessive] je la ferai dimanche
    je laisse la [vaisselle] pour demain
    la [réunion] est à 15h maintenant, pas 14h
    mon [rendez-vous] a été mis lundi
    je repousse les [impôts] à vendredi
    j'aurai pas le temps pour l'[appel] aujourd'hui, demain alors
    [déjeuner avec lise] une heure plus tard
    le [coiffeur] m'a mis jeudi
    le [plombier] peut que vendredi
    le [dentiste] c'est à 16h finalement
    la [réunion] finalement c'est à 11h
    le truc de l'[école], mets-le mercredi
    décale le [jardin] à samedi
    le [rendez-vous] passe à 11h
    la [dissertation] plutôt mardi
    le [repassage] je le fais samedi
    je peux faire les [vitres] la semaine prochaine plutôt
    le [concert] est le 14 maintenant
    la [réunion parents profs] est avancée à mardi
    ils ont mis ma [leçon de conduite] à 17h
    le [déjeuner] sera une demi-heure plus tard
    on décale le [dîner] à 20h
    le [foot] commence une heure plus tôt demain
    j'appellerai le [véto] demain plutôt
    je ne peux pas aller chez le [kiné] mardi, mercredi ça va
    mon [train] est à 8h40 maintenant
    la [répétition] c'est vendredi pas jeudi
    je n'arrive pas au [repassage] aujourd'hui, samedi alors
    le [garage] on verra le week-end prochain
    la [réunion] commence à 10h au lieu de 9h
    le [coiffeur] est reporté à la semaine prochaine
    trop fatigué pour la [vaisselle], je la fais demain matin
    les [impôts] peuvent attendre le week-end
    déplace [le plombier] à jeudi
    décale le [dentiste] à samedi 11h
    reporte [le colis] à demain
    mets le [coiffeur] à 16h
    le truc de la [banque] passe-le à lundi
    mets le [déjeuner avec kim] à 13h30 au lieu de 13h
    change le [pilates] de lundi à mercredi`,
  'food.put': `
    gros plein de courses, [steaks hachés] [poivrons] et [tortillas]
    il reste du [gâteau] de l'anniv, je l'ai mis au frigo
    belle-maman nous a refilé du [boeuf bourguignon]
    j'ai mis une [baguette] au congélo
    le drive est fait : [haricots] [thon] et [compotes]
    j'ai cuisiné d'avance, 4 portions de [chili] au congélateur
    j'ai pris des [clémentines] aussi tant que j'y étais
    y'a du [gel douche] neuf dans la salle de bain
    trouvé du [lait d'avoine], j'en ai pris trois
    le [lait] du frigo tient jusqu'au 4
    le voisin m'a donné une [courge]
    [2 paquets de saucisses] en promo, hop dans le panier
    la [sauce] d'hier est dans un tupperware au frigo
    retour du marché avec de la [mâche] et un [comté]
    ajoute du [lait] au frigo
    mets le [fromage] au frigo
    on a acheté des [pommes]
    acheté [3 boîtes de thon]
    j'ai pris du [lait] et des [oeufs]
    j'ai ramené du [fromage]
    pris [2 litres de lait] au magasin
    y'a de la [soupe] au frigo maintenant
    j'ai mis le [reste de curry] au frigo
    on m'a donné [6 oeufs]
    je reviens des courses avec du [poulet] et du [riz]
    j'ai racheté du [pain]
    papa a apporté des [pommes]
    je nous ai offert de la [glace]
    une amie m'a donné [6 oeufs]
    j'ai pris des [bananes] et du [yaourt]
    [lait] acheté en rentrant
    j'ai refait le stock de [riz]
    on a de nouveau des [oeufs]
    rentré avec du [fromage] et du [jambon]
    les [fraises] étaient en promo, j'en ai pris
    [reste de pâtes] au frigo
    je suis passé prendre du [pain]
    vite fait acheté du [beurre]
    les [tomates] ont été livrées
    j'ai pris un sac de [pommes de terre]
    je viens d'acheter des [oignons] et des [carottes]
    il y a de nouveau du [yaourt] dans le frigo
    acheté du [papier toilette] et du [savon]
    maman nous a donné de la [soupe]
    les voisins nous ont donné des [tomates]
    je reviens des courses, [lait], [pain] et [fromage]
    j'ai congelé la moitié des [lasagnes]
    le [poulet] est au congélateur
    on a des [pommes] maintenant
    les courses sont arrivées, [œufs] [beurre] et [jambon]
    un gros sac de [riz] en promo
    j'ai acheté du [jus d'orange]
    j'ai pris du [saumon] pour demain
    la voisine nous a apporté des [prunes]
    j'ai acheté de la [viande hachée]`,
  'food.eat': `
    le [yaourt] dans le frigo est périmé je le jette
    les [courgettes] sont pourries jles ai jetées
    on a fini les [yaourts] hier soir
    les gosses ont dévalisé les [clémentines]
    plus rien du [gâteau], je l'ai fini en pleine nuit
    le [houmous] faisait des bulles, poubelle direct
    j'ai saucé le reste du [bourguignon]
    la [crème fraîche] était verte, beurk, jetée
    toute la [viande hachée] est passée dans les lasagnes
    le chien a chopé les [saucisses]
    la [roquette] s'est transformée en soupe, je l'ai balancée
    avec les dernières [bananes] j'ai fait un cake
    tom a torché le [chocolat]
    une portion de [chili] en moins au congélo, on l'a mangée ce soir
    les deux derniers [oeufs] ont fini en crêpes
    la [baguette] était dure comme du bois, pour les canards
    [lait d'avoine] vidé dans l'évier, il sentait bizarre
    on a bu le [lait]
    j'ai mangé le [fromage]
    mangé le dernier [yaourt]
    j'ai jeté le [fromage], il était moisi
    le [lait] avait tourné, poubelle
    j'ai fini le [jus]
    utilisé [3 oeufs] pour le gâteau
    le dernier [jus] est passé dans le smoothie
    le [pain] est tout mangé
    j'ai dû jeter les [pommes], pourries
    jeté le vieux [pain]
    j'ai fini les [cerises]
    fini le [jambon]
    les enfants ont mangé tout le [raisin]
    la [salade] était pourrie, à la poubelle
    vidé le [lait] dans l'évier
    [yaourt] à la poubelle
    j'ai utilisé les [oeufs]
    mangé le reste de [fromage]
    les [bananes] étaient noires je les ai jetées
    j'ai dû jeter la [crème]
    la [crème] a tourné, je la jette
    la [salade] du frigo est périmée, poubelle
    le [jambon] au frigo est plus bon, poubelle
    le [fromage] a moisi je m'en débarrasse
    on a mangé toutes les [fraises]
    quelqu'un a fini le [beurre de cacahuète]
    j'ai bu le dernier [jus d'orange]
    j'ai mis les [tomates] dans la sauce
    l'[avocat] était pourri, poubelle
    j'ai cuisiné le [poulet] aujourd'hui
    le reste du [jambon] est allé au chien
    j'ai mangé les [restes] à midi
    la [salade] n'était plus bonne
    j'ai utilisé la moitié du [beurre]
    la [soupe] est mangée
    j'ai fait tomber les [œufs], tous cassés
    le [pain] a moisi
    le [yaourt] est périmé je le jette`,
  'food.out': `
    acheter [des tomates]
    plus de [café] au secours
    y a plus de [café] ni de [beurre]
    j'ai plus de [dentifrice] du tout
    y a plus de [café] ni de [lessive]
    y a plus de [café] ni de [papier toilette]
    y'a plus de [café] ni de [filtres]
    faut que je rachète du [café] et des [filtres]
    ajoute du [beurre] et des [pâtes] stp
    y'a plus de [café]
    ajoute du [café] et des [pâtes] à la liste de courses
    rajoute du [pain] et des [couches] stp
    plus de [couches] ni de [lait 2e âge]
    plus de [lait] ni de [couches]
    pas une miette de [pain]
    on attaque le dernier [sac poubelle]
    plus rien ne sort du tube de [dentifrice]
    qui a vidé le [ketchup], y'en a plus
    pour l'apéro il manque des [chips] et du [jus]
    il me reste une seule [couche]
    aux prochaines courses prends des [citrons]
    le flacon de [savon] est à sec
    pas de [liquide vaisselle] donc la vaisselle attend
    dernier rouleau de [pq]
    tu peux caler des [pois chiches] sur la liste de courses
    sans [litière] on tiendra pas le week-end
    j'ai mis le dernier [pansement]
    le [beurre] c'était la dernière plaquette, faut en reprendre
    l'[huile] est à deux doigts d'être finie
    mets des [glaces] sur la liste, les petits me harcèlent
    carrefour : [farine], [petits pois], [essuie-tout]
    encore en rade de [bouillon cube]
    faudrait reprendre du [thé]
    y manque du [papier cuisson] et je suis en plein gâteau
    plus de [savon], et plus de [beurre] non plus
    plus de [lait]
    y'a plus de [beurre]
    on n'a plus d'[oeufs]
    le [fromage] est fini
    la bouteille de [lait] est vide
    fini le [beurre]
    plus une seule [banane]
    plus de [café]
    y'a plus de [pain] à la maison
    bientôt plus de [riz]
    la [farine] est finie
    c'était le dernier [beurre]
    plus de [vitamine c]
    mes [cachets] sont presque finis
    presque plus de [café]
    bientôt à court de [papier toilette]
    encore plus d'[oeufs]
    faudrait du [pain]
    j'ai plus de [shampoing]
    faut racheter des [croquettes]
    il reste qu'un fond de [lait]
    c'était la dernière [couche]
    le [dentifrice] est vide
    il nous faut des [sacs poubelle]
    le [beurre] se termine
    on est à court de [sel]
    on a fini les [pâtes]
    on a terminé le [café]
    plus d'[huile]
    plus de [litière]
    j'ai plus de [lessive]
    on a plus de [liquide vaisselle]
    j'ai plus de [dentifrice]
    il manque de la [farine]
    y a plus de [thé]
    y a plus ni [sel] ni [poivre]
    la [confiture] est finie
    presque plus de [lessive]
    faut que je prenne des [oeufs] et du [pain] au marché
    je dois acheter du [riz]
    il n'y a plus de [pain]
    le [shampoing] est fini
    on n'a pas d'[oignons]
    bientôt plus de [filtres à café]
    c'était la dernière [éponge]
    dernier [œuf] parti
    le [riz] diminue
    plus de [sucre] à la maison
    [thé] sur la liste de courses
    il nous faut des [œufs] et du [lait]
    je dois acheter du [déodorant]
    prends du [fromage] la prochaine fois
    pas de [céréales] ce matin
    le chat n'a plus de [croquettes]
    y a plus de [sucre] ni de [farine]
    ajoute [du riz] à la liste de courses
    il faut du [dentifrice]
    quelqu'un doit acheter du [lait]
    plus d'[oignons]
    prends du [beurre] en rentrant
    [pâtes] sur la liste de courses
    on a terminé l'[huile]
    il me faut des [oignons]
    j'ai besoin de [pâtes]
    faut du [riz]
    besoin de [pommes] et de [jambon]
    j'ai besoin de [beurre]
    il manque du [fromage] et de la [farine]
    lidl : [tomates], [papier alu], [croquettes]
    pharmacie : [pansements], [savon]`,
  'meal.eat': `
    ce midi [salade césar]
    ce midi j'ai mangé un [sandwich au thon]
    j'ai mangé une [salade] et un [yaourt] ce midi
    [salade] et [yaourt] ce midi
    ce midi [quiche] et [salade]
    g mangé des [pâtes] au [pesto] ce midi
    ce midi [kebab] [frites]
    2 parts de [pizza] ce midi oups
    ce midi j'ai mangé une [salade] et du [pain]
    ce midi [salade césar] et un [café gourmand]
    avalé un [jambon beurre] dans le train
    ce soir [purée] et [saucisse]
    encore des [coquillettes] pour le dîner
    petit dej dans la voiture, une [barre de céréales]
    deux [papillotes] mangées debout
    on s'est fait livrer un [thaï] et on a tout mangé
    j'ai que [un biscuit] dans le ventre depuis ce matin
    j'ai fini les [nuggets] des enfants
    chez maman à midi, [blanquette] et [riz]
    un [bol de soupe] au bureau vers 15h
    après le sport [fromage blanc] et [miel]
    à la cantine y'avait [hachis parmentier]
    une énorme part de [galette] au goûter
    un [pain au chocolat] en partant
    mangé une [pizza] ce soir
    j'ai mangé un [sandwich] à midi
    au petit dej j'ai pris des [tartines] et un [oeuf]
    je viens de manger des [pâtes]
    j'ai eu du [riz] et du [poulet] à midi
    le midi c'était [salade]
    des [céréales] ce matin
    un bol de [nouilles] pour le dîner
    un [burger] à midi
    j'ai mangé les [pâtes] d'hier
    pris un [croissant] en route
    petit dej [porridge]
    ce soir c'était [poisson] et [frites]
    je viens de finir une [soupe]
    grignoté des [noix]
    mangé des [oeufs] ce matin
    j'ai bouffé une [pizza] à midi
    deux parts de [quiche]
    ce soir c'était [curry] et [riz]
    un [croissant] et un [café] en route
    juste une [pomme] aujourd'hui
    je mange une [banane]
    je viens de manger un [burrito]
    à midi [sushis]
    [crêpes] au petit-déj
    j'ai mangé du [poulet] avec du [riz]
    ce soir [soupe de lentilles]
    une [pomme] en collation
    un [croissant] et un [café] ce matin
    j'ai mangé un paquet de [chips] entier
    un [yaourt] avec des [fruits rouges]
    je me suis fait une [omelette]
    des restes de [ragoût] à midi
    juste une [salade] aujourd'hui
    deux [tartines] ce matin
    un [kebab] en rentrant
    note un [sandwich au fromage]`,
  'water.drink': `
    bu un grand verre d'eau
    j'ai bu deux verres d'eau
    jvien de boire un grand verre d'eau
    et un verre d'eau, un
    j'ai vidé ma bouteille de 75 cl
    deuxième demi litre de la journée
    un verre d'eau en mangeant
    cul sec un verre d'eau
    environ 200 ml d'eau depuis ce matin
    j'ai fini une autre gourde à la salle
    bu 2 verres d'eau
    j'ai bu un verre d'eau
    je viens de boire de l'eau
    j'ai bu 500 ml d'eau
    un demi litre d'eau de bu
    encore une bouteille d'eau
    note un verre d'eau
    encore un verre d'eau
    ça fait mon troisième verre d'eau
    j'ai fini ma gourde d'eau
    bu un peu d'eau
    un verre d'eau de plus
    je viens d'avaler un demi litre d'eau
    2 verres d'eau pour l'instant
    note 3 verres d'eau
    ajoute un demi-litre d'eau
    note trois verres d'eau
    j'ai bu un litre d'eau
    j'ai bu un peu d'eau
    un verre d'eau
    déjà 3 verres d'eau
    je viens de finir une bouteille d'eau
    note 300 ml d'eau
    encore 250 ml
    une grande bouteille d'eau finie
    un demi-litre d'eau après la course`,
  'dose.take': `
    j'ai pris mon [doliprane] à 14h
    c bon j'ai pris ma [ritaline]
    j'ai pris ma [ritaline] ce matin
    jai pris mon [doliprane] ya 1h
    pouvez-vous noter que j'ai pris mon [kardegic] à 8h
    j'ai pris mon [concerta]
    oui [medikinet] pris à 7h30
    [collyre] mis
    l'[antihistaminique] est avalé
    pris deux [advil] pour le dos
    [statine] prise avant de dormir
    l'[acide folique] c'est fait
    je me suis fait la [piqûre] ce soir
    ouf j'y ai pensé, [anticoagulant] pris
    [oméprazole] avalé avant le petit dej
    le [sirop pour la toux] je l'ai eu ce midi
    [cachets du matin] avec le thé, ok
    pris mon [fer] au petit déj
    j'ai pris mon [cachet] à midi
    finalement j'ai pas pris mes [comprimés]
    j'ai pas encore pris le [fer]
    en fait l'[antibiotique] n'est pas pris
    pris mon [magnésium]
    je viens de prendre ma [vitamine d]
    j'ai pris l'[antibiotique] ce matin
    [cachets] pris
    j'ai pris mes [médicaments]
    c'est bon j'ai pris mon [traitement]
    [vitamines] avalées
    [vitamine d] au petit dej, fait
    [cachets] c'est fait
    j'ai pris mes [médocs] au petit dej
    [fer] pris
    oui la [vitamine d] c'est pris
    avalé mes [comprimés] à 8h
    je viens d'avaler l'[antibiotique]
    pris un [antidouleur] à 14h
    j'ai pris mon [fer] à midi
    le [cachet pour l'allergie], c'est pris
    j'ai pris mon [sirop] à 9h
    j'ai déjà pris l'[antibio] ce matin
    j'ai pris mon [fer] à 9h
    pris un [cachet] pour le dos
    j'ai déjà pris mes [vitamines]
    [médicament] pris après le repas
    j'ai pris mon [antidépresseur]
    j'ai eu ma [pilule] pour aujourd'hui
    [médicaments] du matin pris
    j'ai pris un [ibuprofène]
    [ventoline] faite
    [comprimés] du soir pris
    j'ai pensé à mes [cachets] aujourd'hui
    [insuline] faite
    oui les [médicaments] sont pris
    j'ai pris l'[antidouleur] à midi
    j'ai pris mes [vitamines] ce matin
    j'ai pris mon [antibiotique] à midi
    pris mon [fer] ce soir
    j'ai bien pris ma [pilule] hier soir
    j'ai pris le [sirop] tout à l'heure
    oublié mon [eutirox] ce matin, je viens de le prendre
    oublié mon [thyroxol], je viens de le prendre
    j'avais zappé mon [levothyrox], c'est pris
    oublié ma [thyroxine] tout à l'heure, je viens de la prendre
    oublié mon [traitement] ce matin, je viens de le prendre
    j'ai pris mon [spasfon] ce matin
    oublié la [ventoline] ce matin, je viens de la prendre
    oublié mes [cachets] tout à l'heure, je viens de les prendre
    oublié mon [fer] à midi, pris à l'instant
    j'avais oublié mon [fer], je viens de le prendre
    oublié la [pilule] tout à l'heure, je l'ai prise maintenant
    j'ai pris ma [sertraline]
    pris un [dafalgan] pour la tête
    je viens de prendre mon [fer]`,
  'dose.plan': `
    [doliprane] toutes les 6h jusqu'à dimanche
    j'ai oublié mon [levothyrox] ce matin
    jai oublié mon [concerta] ce matin
    j'ai zappé ma [ventoline] ce matin
    j'ai pris mes [médocs] deux fois je crois
    deux semaines d'[oméprazole], un avant le petit dej
    ils ont monté mon [medikinet] à 30
    la [codéine] faut que j'arrête d'ici vendredi
    j'ai loupé ma [statine] hier, je double ce soir
    [advil] et [doliprane] ensemble c'est possible
    l'infirmière veut que je fasse l'[inhalateur] deux fois par jour
    nouveau [collyre], quatre fois par jour pendant une semaine
    de l'[acide folique] tous les jours à partir de maintenant
    j'ai dormi trop tard pour mes [cachets du matin], c'est foutu
    sauter l'[anticoagulant] une fois c'est grave
    je diminue le [seroplex], un demi par jour
    je passe l'[antihistaminique] au soir
    à partir de quelle heure je peux reprendre un [advil]
    les antibiotiques seulement jusqu'à dimanche
    ibuprofène plus que jusqu'à demain
    le docteur m'a prescrit des [antibiotiques]
    je dois prendre du [fer] deux fois par jour
    j'ai une nouvelle ordonnance pour de la [cortisone]
    je commence la [sertraline] 50 mg demain
    je dois prendre du [doliprane] trois fois par jour
    on m'a donné de la [pénicilline] pour une semaine
    nouveau médicament [ritaline] 10 mg le matin
    je prends maintenant du [levothyrox] à jeun
    je prends mon [magnésium] à midi maintenant
    j'arrête le [fer]
    en prendre un tous les soirs
    je dois en prendre un chaque matin
    il faut en prendre deux par jour
    on m'a mis sous [sertraline]
    un [comprimé] le soir avant de dormir
    j'ai de nouveaux [cachets] du médecin
    un à chaque repas dit le docteur
    la dose est passée à 20 mg
    j'ai arrêté la [ritaline]
    j'ai récupéré l'[amoxicilline] à la pharmacie, un le matin
    j'ai arrêté le [fer]
    je prends le [magnésium] le soir maintenant au lieu du matin
    je peux prendre deux [cachets]
    l'[ibuprofène] avec du vin ça va
    oublié mon [fer] hier soir
    j'ai sauté ma [pilule] hier
    le médecin m'a donné des [antibiotiques] pour une semaine
    nouveaux [comprimés], deux chaque matin
    je dois prendre de la [vitamine d] une fois par jour maintenant
    je suis sous [metformine]
    ma [dose] est passée à 40 mg
    un à 8h et un à 20h
    trois fois par jour en mangeant
    j'ai arrêté mon [antidépresseur]
    une [goutte] dans chaque œil tous les soirs
    le pharmacien a dit un toutes les six heures
    un demi [comprimé] avant le dîner dès demain
    j'ai récupéré les [comprimés] à la pharmacie, un chaque soir
    un [comprimé] après chaque repas
    nouvelles [gouttes], deux fois par jour
    4 [cachets] c'est trop
    deux [comprimés] d'un coup c'est trop
    j'ai oublié mon [cachet] tout à l'heure, je le prends maintenant
    j'ai oublié mon [fer] à midi, je peux encore le prendre
    [pilule] oubliée hier, j'en prends deux ce soir`,
  'cycle.begin': `
    j ai mes regles depuis hier
    mes règles ont commencé hier
    mes règles ont commencé le 20 décembre
    super, mes règles qui débarquent au boulot
    règles arrivées avec deux jours d'avance
    je me suis réveillée avec mes règles
    les anglais ont débarqué ce matin
    mes règles ont débuté avant-hier
    mes règles sont là depuis hier
    elles ont commencé hier, mes règles
    j'ai mes règles, je suis à plat
    j'ai mes règles et mal au dos
    premier jour des règles, plein de crampes
    mes règles ont commencé
    j'ai eu mes règles
    règles depuis ce matin
    premier jour des règles
    mes règles sont arrivées
    je viens d'avoir mes règles
    j'ai mes ragnagnas
    j'ai mes règles depuis hier
    mes règles sont venues ce matin
    mes règles ont débuté lundi
    j'ai eu mes règles avant-hier
    mes règles sont là
    hier premier jour de règles
    mes règles viennent de commencer
    mes règles ont commencé cette nuit
    mes règles ont commencé avant-hier
    mes règles ont commencé aujourd'hui`,
  'habit.done': `
    ce matin j'ai fait mon [yoga]
    j'ai déjà [couru] ce matin
    ma séance de [sport] est faite
    j'ai fait ma [méditation] ce matin
    j'ai fait mes 10 pages de [lecture]
    ça y est je suis allée [courir]
    [méditation] faite
    [duolingo] fait dans le bus
    petite [marche du midi], check
    j'ai tenu la [planche] une minute
    [exercices du kiné] faits comme une grande
    j'ai noté mes [trois trucs positifs]
    pas de [téléphone] avant 9h aujourd'hui, j'ai tenu
    j'ai pris les [escaliers] toute la journée
    [longueurs] faites à 6h du mat
    j'ai gratté un peu de [ukulélé] après manger
    [vocabulaire] révisé comme prévu
    mes [dix minutes de rangement] sont faites
    sortie [vélo] ce matin, 20 km
    j'ai fait ma [marche] aujourd'hui
    [yoga] fait ce matin
    j'ai [médité] ce matin
    j'ai écrit dans mon [journal] ce soir
    je rentre de la [piscine]
    j'ai fait mes [étirements]
    j'ai travaillé mon [piano]
    je suis allé [courir] aujourd'hui
    [marché] 8000 pas aujourd'hui
    j'ai [nagé] aujourd'hui
    [couru] 5 km ce matin
    j'ai fait ma séance de [sport]
    je suis allé [courir]
    [médité] dix minutes
    passé à la [salle] ce matin
    [lu] quelques pages
    j'ai fait mes [pas]
    [journal] écrit
    je me suis [étiré] au réveil
    [pilates] fait aujourd'hui
    je suis allée [courir], tu peux cocher
    j'ai [couru] aujourd'hui
    j'ai [lu] avant de dormir hier
    [entraînement] fait
    j'ai fait mes 10000 [pas]
    j'ai [dessiné] une demi-heure
    vingt minutes d'[espagnol] de faites
    je suis allé [nager] aujourd'hui
    [marche] du matin faite
    [exercice de respiration] fait
    [douche froide] prise
    pas de [sucre] aujourd'hui
    un peu de [guitare]
    mon [yoga] est fait
    j'ai écrit mon [journal] ce matin
    je suis allée à la [salle] aujourd'hui
    j'ai fait quelques [pompes]
    enfin refait du [sport]
    j'ai [peint] une demi-heure
    j'ai [lu] dans le train
    j'ai fait mon [pilates]
    longue [balade] aujourd'hui`,
  'habit.add': `
    ajoute [lire 10 pages] par jour dans mes habitudes
    j'aimerais [lire 10 pages] tous les soirs
    j'aimerais [marcher] tous les soirs après le dîner
    [méditer 5 min] tous les soirs
    jvoudrais [boire plus d'eau], genre 8 verres par jour
    je veux [lire un peu] chaque soir
    j'ai envie de [faire duolingo] chaque jour dans le bus
    dès ce soir [plus de grignotage après 20h]
    j'aimerais [appeler mamie] tous les dimanches
    en semaine [une marche le midi] ça me ferait du bien
    à partir de janvier [pas d'alcool] la semaine
    chaque soir [préparer mes affaires du lendemain]
    faut que je prenne le pli d'[ouvrir mon courrier]
    les [exercices du kiné] deux fois par jour, je m'y tiens
    [faire la vaisselle juste après manger], tous les jours
    je le dis tout le temps mais [dix minutes de rangement] chaque soir
    on peut mettre [la planche] dans ma routine du matin
    je veux [poser mon téléphone à 22h] tous les soirs
    à partir d'aujourd'hui je [cours une demi-heure] tous les jours
    je veux commencer à [nager] deux fois par semaine
    je veux [méditer] tous les matins
    j'aimerais [me coucher plus tôt] tous les soirs
    ce serait bien de [m'étirer] chaque jour
    je devrais [écrire mon journal] chaque soir
    je veux faire du [yoga] trois fois par semaine
    j'essaie de [marcher] tous les jours
    il faut que je commence à [lire] chaque soir
    à partir de maintenant je [fais mon lit] chaque matin
    je voudrais prendre l'habitude de [lire avant de dormir]
    je veux [écrire mon journal] tous les soirs à 22h
    je vais [marcher] chaque jour à 7h
    je devrais [passer le fil dentaire] tous les soirs
    j'essaie de [boire plus d'eau] chaque jour
    j'aimerais [lire] tous les soirs avant de dormir
    à partir de lundi je [cours] trois fois par semaine
    je pense à [faire du yoga] chaque matin
    faut que je me mette à [faire mon lit] tous les jours
    je veux [jouer de la guitare] tous les jours
    [m'étirer] tous les matins ce serait bien
    je devrais [marcher plus], genre tous les jours
    je veux [faire des pompes] tous les matins
    j'aimerais [écrire un journal] chaque soir
    je veux [aller à la salle] deux fois par semaine
    je dois [boire plus d'eau] chaque jour
    à partir de maintenant [pas de téléphone au lit]
    tous les dimanches je veux [appeler mes parents]
    [dix minutes d'espagnol] par jour ce serait bien
    aide-moi à [passer le fil dentaire] tous les jours
    je veux [lire] quelques pages chaque soir
    essayons [une douche froide] chaque matin
    j'aimerais [dessiner] un peu tous les jours
    je vais [cuisiner] trois fois par semaine
    je veux que la [méditation] devienne une routine
    je devrais [m'étirer] après le travail
    nouvelle année, [courir] tous les matins
    je voudrais commencer à [tenir un journal]
    mon médecin dit que je devrais [marcher] tous les jours
    en semaine je veux [être au lit à 22h]
    tous les jours [20 minutes de piano]
    je veux [manger des légumes] tous les jours
    ajoute [lire] à mes habitudes
    ajoute [méditer] tous les jours dans mes habitudes
    je veux [écrire 200 mots] par jour
    je veux [faire 30 squats] tous les matins
    je veux continuer à [nager] chaque semaine
    chaque soir j'aimerais [apprendre 5 mots]
    je voudrais [écrire 3 lignes] chaque soir avant de dormir
    j'aimerais [voir ma grand-mère] tous les samedis`,
  'bill.add': `
    le [gaz] est passé à 60 euros par mois
    la [box internet] c'est 29,99 le 5 de chaque mois
    mon [loyer] passe à 640 en janvier
    le [loyer] c'est 650€ le 5 de chaque mois
    le [loyer] tombe le 5, 720€
    [salle de sport] 29,90 par mois le 5
    [canal] c'est 46 par mois à partir de mars
    [mutuelle] 58 euros le 1er
    ils ont passé ma [box] à 38
    j'ai pris [un panier de légumes], 14 euros la semaine
    [assurance scolaire] 25 euros par an
    tout juste abonnée à [deezer], 11,99 par mois
    la [crèche] monte à 420 par mois
    [pass navigo] 88,80 par mois
    la [salle] a baissé à 19,99
    la [salle de sport] a encore augmenté
    [netflix] est devenu plus cher
    ajoute un abonnement [ciné club] 9,99 € par mois
    nouvel abonnement [journal] 5 euros par mois
    [disney plus] 8,99 par mois
    la [salle de sport] c'est 30 euros par mois
    j'ai pris [spotify] à 10 euros par mois
    mon [forfait téléphone] coûte 25 par mois
    je paie 12,99 par mois pour [audible]
    nouvelle facture [internet] 40 par mois
    [assurance auto] 480 euros par an
    [netflix] passe à 15,99
    la [salle de sport] coûte 35 euros maintenant
    [spotify] a augmenté, 12 euros
    je viens de m'abonner à [canal] 20 par mois
    mon [assurance habitation] c'est 15 euros par mois
    nouveau [forfait], 20 euros par mois
    [youtube premium] me coûte 12 chaque mois
    on me prélève 15 par mois pour le [cloud]
    l'[électricité] c'est 80 par mois maintenant
    [netflix] monte à 18
    je paye 40 par mois pour la [crèche]
    [canal plus] c'est 25 par mois
    je paie 60 par mois pour [la salle]
    mon [forfait] coûte 15 par mois
    [internet] c'est 35 par mois
    nouvel abonnement, [le monde] 12 par mois
    mon [loyer] est passé à 950
    [spotify] est à 11,99 maintenant
    je me suis abonné à [une appli de langues], 7 par mois
    l'[assurance] coûte 300 par an
    l'[électricité] a augmenté à 90 par mois
    la [salle] est moins chère, 25 par mois
    [amazon prime] 69 par an
    le [parking] c'est 90 euros le 1er du mois
    le [loyer] c'est 800 euros par mois
    la [cantine] c'est 60 euros tous les mois
    le [loyer] c'est 700 le 5 de chaque mois
    la [piscine] a encore augmenté
    [internet] 29,90 prélevé le 3
    le [loyer] 800 le 2 de chaque mois
    [loyer] 640 le 3 du mois`,
  'bill.end': `
    résilie [canal]
    tu peux annuler [deezer] pour moi
    j'ai viré [canal] aujourd'hui
    le [panier de légumes] je l'ai arrêté
    appelé et résilié la [mutuelle]
    je paie plus [deezer]
    [audible] c'est enfin terminé
    on a coupé la [ligne fixe]
    je ne suis plus adhérente au [club]
    l'essai gratuit de [paramount] est annulé à temps
    j'ai résilié la [salle de sport]
    [netflix] résilié
    j'ai annulé mon abonnement [netflix]
    j'ai plus [spotify]
    je paie plus pour [audible]
    j'ai arrêté [disney plus]
    j'ai supprimé mon compte [spotify]
    le [forfait téléphone] c'est terminé, j'ai rompu le contrat
    fini [spotify] pour moi
    j'ai plus besoin d'[audible]
    [spotify] peut partir
    j'ai résilié l'abonnement au [journal]
    je me suis débarrassé de [disney plus]
    terminé le [forfait téléphone]
    je paye plus la [salle de sport]
    désabonné d'[audible]
    [spotify] se termine, je renouvelle pas
    enfin résilié le [journal]
    j'ai stoppé la [box repas]
    supprime l'abonnement [netflix]
    je suis sorti de mon [forfait]
    [canal plus] est résilié
    j'ai résilié le [magazine]
    je ne paie plus pour le [cloud]
    j'ai arrêté mon [abonnement à la salle]
    on a annulé [amazon prime]
    [netflix] c'est fini, j'ai résilié
    j'ai résilié l'[assurance]
    je ne renouvelle pas l'[appli de langues]
    annule mon [spotify]
    j'ai enfin quitté la [salle]`,
  'goal.add': `
    je voudrais [économiser 2000 euros pour les vacances]
    je veux [courir un semi] en avril
    je veux [mettre 2000 euros de côté] pour cet été
    j'aimerais [arrêter de fumer] d'ici l'été
    j'aimerais [apprendre la guitare] cette année
    jveux [arreter de fumer] avant mon anniv
    je voudrais [économiser 1000 euros] avant l'été
    je veux [avoir mon code] d'ici mars
    cette année je veux [sortir du découvert]
    [nager un kilomètre] avant l'été ce serait mon objectif
    mon but c'est [six mois sans alcool]
    j'ai trop envie d'[apprendre la langue des signes] cette année
    un jour j'aurai [mon potager]
    je vise [deux tailles de moins] pour le mariage
    objectif [1200 euros de côté pour noël]
    je veux [rendre ma thèse] d'ici mai
    mon objectif pour l'année prochaine c'est d'[économiser 5000 euros]
    mon but c'est de [courir un marathon]
    mon objectif est d'[apprendre l'espagnol]
    cette année je veux [lire plus de livres]
    nouvel objectif [économiser 2000 euros]
    un jour j'aimerais [écrire un livre]
    je me suis fixé comme objectif d'[arrêter de fumer]
    à long terme je veux [monter ma boîte]
    mon grand objectif cette année c'est [finir mes études]
    je veux [mettre 3000 de côté pour un voyage]
    un jour je veux [avoir ma maison]
    d'ici l'été je veux [perdre 5 kilos]
    cette année je veux [sortir des dettes]
    j'adorerais [apprendre le piano]
    je veux [courir un semi] au printemps
    je veux [passer le permis] avant pâques
    d'ici l'été je veux [rembourser ma carte]
    j'aimerais [parler italien] l'an prochain
    je veux [économiser pour une voiture]
    d'ici la fin de l'année je veux [parler allemand]
    mon rêve est d'[ouvrir un café]
    cette année je veux [passer mon permis]
    cette année je vais [finir mon livre]
    je veux [gravir une montagne] un jour
    ma résolution c'est de [moins boire]
    l'objectif est de [rembourser mon prêt] d'ici décembre
    j'espère [courir un marathon] l'an prochain
    je veux [apprendre à nager]
    je compte [écrire un roman]
    j'adorerais [voyager au japon] un jour
    je veux [perdre du poids]
    je veux [être en forme] cet été
    je voudrais [économiser 3000 euros pour un voyage]
    j'aimerais [mettre de l'argent de côté pour une voiture]
    nouvel objectif [lire 30 livres]
    je veux [acheter une maison]
    je veux [apprendre à conduire]
    ajoute [apprendre à surfer] à mes objectifs
    mets [écrire une nouvelle] dans mes objectifs
    je veux [mettre 1500 de côté pour un vélo] d'ici mars
    en août je veux [faire 100 km à vélo]
    je voudrais [mettre 500 euros de côté]
    je voudrais [épargner pour une voiture]`,
  'task.ask': `
    qu'est-ce que j'ai pas encore fait
    c quoi le programme demain
    c'est quand mon prochain rdv
    c'est quoi ma liste de courses déjà
    il me reste quoi à faire aujourd'hui
    c'est quoi mes trucs à faire aujourd'hui
    j'ai quoi sur ma liste de courses
    jai quoi demain
    c'est quand déjà mon rdv [coiffeur]
    c quand deja mon rdv [ophtalmo]
    j'ai quoi aujourd'hui
    j'ai quoi de prévu ce soir
    j'ai quoi samedi
    le [train de mamie] arrive à quelle heure
    est-ce que j'ai écrit aux [rh] finalement
    faut que je me lève à quelle heure demain
    le [ramoneur] c'est demain ou jeudi
    y'a un truc ce week-end ou pas
    j'ai pas fait quoi aujourd'hui
    y avait quoi d'autre sur la liste de courses
    c'est quel jour le [sac de piscine]
    je fais quelque chose le 18
    c'était quoi déjà le truc à faire avant vendredi
    c'est pas cette semaine la [sortie scolaire]
    un dernier truc à faire avant d'aller au lit
    le [mot de l'école] je l'ai rendu ou pas
    je vois l'[agent immobilier] à quelle heure
    je dois être où demain
    il est chargé comment mon jeudi
    qui je voulais rappeler déjà
    avec qui j'ai rendez-vous jeudi
    j'ai quoi mardi
    j'ai un truc vendredi
    il me reste combien de tâches
    combien de tâches j'ai encore
    c'est quand mon [rendez-vous] à la banque
    le [véto] c'était à quelle heure
    je dois être à l'[aéroport] quand
    c'est quel jour le [coiffeur]
    je fais quoi lundi
    qu'est-ce que je dois faire demain
    je suis libre jeudi après-midi
    qu'est-ce qui reste à faire
    c'est quoi la suite sur ma liste
    j'ai combien de choses à faire
    j'ai déjà [payé le loyer]
    y'a quelque chose de prévu dimanche
    y'a quoi demain
    je suis libre samedi
    c'est quand déjà le [dentiste]
    je devais faire quoi aujourd'hui
    je dois aller quelque part cet aprem
    c'est à quelle heure le [yoga]
    j'ai quoi cette semaine
    j'ai déjà [appelé la banque]
    j'ai quoi de prévu ce week-end
    c'est quoi le planning cette semaine
    c'est quoi ma journée demain
    qu'est-ce qui est prévu ce week-end
    j'ai quelque chose mercredi
    je suis libre vendredi après-midi
    quand est-ce que je vois [anna]
    c'est quand la [réunion parents profs]
    c'est quel jour ma [leçon de conduite]
    à quelle heure est le [concert]
    qu'est-ce qu'il me reste à faire
    j'ai oublié quelque chose aujourd'hui
    il y a quelque chose d'important demain
    qu'est-ce que je devais acheter
    j'ai déjà [envoyé la facture]
    est-ce que j'ai [appelé le véto]
    mon [coiffeur] c'est cette semaine
    mon [train] part à quelle heure
    c'est quoi le prochain rendez-vous
    un truc urgent
    c'était quel jour le [véto]
    c'est quoi le programme demain
    c'est quoi le programme aujourd'hui
    il me reste quoi à finir aujourd'hui
    montre mes tâches
    montre-moi la liste
    lis-moi ma liste de courses
    qu'est-ce qu'il y a sur ma liste
    mon prochain rendez-vous c'est quand`,
  'task.first': `
    tout s'empile, laquelle maintenant
    file-moi une seule chose et je la fais
    j'ai 20 min avant la sortie de l'école je peux faire quoi
    ok je suis levée, c'est quoi en premier
    j'arrive pas à choisir, décide pour moi
    par quel bout je prends ma journée
    j'ai trop de trucs, je commence par quoi
    je ne sais pas par quoi commencer aujourd'hui
    je sais plus où commencer
    c'est le bazar dans ma tête, quoi en premier
    dis-moi juste quoi faire maintenant
    choisis un truc pour moi
    je fais laquelle en premier
    qu'est-ce que je dois faire en premier
    je ne sais pas quoi faire d'abord
    par où je dois commencer
    mais par où commencer
    donne-moi un petit truc pour démarrer
    sur quoi je devrais travailler là
    et maintenant je fais quoi, je suis perdue
    je saute d'une chose à l'autre, quoi d'abord
    trop de choses sur ma liste, choisis-en une
    aide-moi à choisir la suite
    tout est urgent, je fais quoi en premier
    j'ai une demi-heure, je fais quoi
    aucune idée de par où commencer
    dis-moi une seule chose à faire
    je suis éparpillée, je commence où
    il y a tellement à faire, par où j'attaque
    je sais pas quoi faire en premier
  `,
  'habit.ask': `
    j'en suis à combien de jours de [duolingo]
    mes [exercices du kiné] je les ai faits aujourd'hui
    combien de [séances] ce mois-ci
    hier j'ai réussi le [sans téléphone]
    est-ce que j'ai fait mes [étirements] aujourd'hui
    j'ai [lu] cette semaine
    la dernière fois que j'ai [couru] c'était quand
    j'ai fait du [yoga] lundi
    combien de fois j'ai [couru] cette semaine
    est-ce que j'ai écrit mon [journal] hier
    est-ce que j'ai [médité] hier
    j'ai fait du [vélo] hier ou pas
    j'ai [médité] hier
    est-ce que j'ai fait du [sport] aujourd'hui
    ma série de [yoga] en est où
    c'était quand ma dernière [course]
    combien de jours de suite j'ai [lu]
    combien de fois je suis allé à la [salle] ce mois-ci
    est-ce que j'ai écrit mon [journal] dimanche
    combien de fois j'ai [nagé] ce mois-ci`,
  'bill.ask': `
    combien je paye d'abonnements par mois
    je paye combien d'abonnements par mois en tout
    combien me coûtent mes abonnements en tout
    [canal] est prélevé quand
    la [mutuelle] c'est combien déjà
    qu'est-ce qui part le 1er
    tous mes prélèvements ça monte à combien
    l'[assurance scolaire] court toujours
    y'a encore une facture avant la paie
    la [box] est passée à combien
    combien coûte la [salle de sport]
    je paie combien pour [netflix]
    c'est quoi le prix de [spotify]
    j'ai quels abonnements
    combien part chaque mois en abonnements
    ça fait combien tous mes abonnements
    [netflix] me coûte combien
    c'est quand le [loyer]
    le [loyer] est prélevé quand
    j'ai des factures à payer cette semaine
    quelles factures tombent ce mois-ci
    quand est-ce que je paye l'[assurance maison]
    la [facture d'eau] est déjà passée
    j'ai payé [internet] ce mois-ci ou pas
    quand est-ce que je dois payer l'[assurance]
    est-ce que j'ai payé l'[électricité]
    combien je paie pour mes abonnements
    la [salle] me coûte combien
    c'est quand le prochain prélèvement
    mon [loyer] est de combien
    qu'est-ce que je paie chaque mois
    quand est prélevé [spotify]
    [netflix] est toujours actif
    quel abonnement est le plus cher
    mon [forfait] se termine quand`,
  'meal.ask': `
    j'ai mangé quoi hier soir
    j'ai avalé quelque chose depuis ce matin
    y'a combien de calories dans une papillote
    j'ai mangé quoi jusqu'ici
    qu'est-ce que j'ai pris à midi
    combien de calories j'ai mangé
    j'ai mangé quoi hier
    calories du jour
    montre mes repas
    c'était quoi mon petit déj
    combien de calories dans une banane
    combien de calories a un bol de riz
    les calories d'un œuf`,
  'water.ask': `
    combien d'eau j'ai bu aujourd'hui
    j'en suis où avec l'eau
    j'ai bu de l'eau aujourd'hui au moins
    encore combien de verres
    combien j'ai bu aujourd'hui
    j'ai bu combien d'eau aujourd'hui
    est-ce que j'ai assez bu
    combien de verres d'eau aujourd'hui
    j'en suis à combien d'eau
    l'eau aujourd'hui
    j'ai bu combien de ml
    c'est assez d'eau pour aujourd'hui
    j'ai assez bu d'eau
    il me reste combien d'eau à boire
    combien de verres j'ai bus
    est-ce que je bois assez`,
  'dose.ask': `
    j'ai déjà mis mon [collyre]
    j'ai eu mon [medikinet] ou je l'ai rêvé
    je l'ai pris à quelle heure le [doliprane]
    j'ai encore des [cachets] à prendre ce soir
    quels [médicaments] je prends
    c'était quand mon dernier [cachet]
    j'ai déjà pris mes [médicaments] aujourd'hui ou pas
    est-ce que j'ai bien pris mon [traitement] ce matin
    ai-je pris mes [vitamines]
    est-ce que j'ai pris ma [pilule]
    j'ai pris le [doliprane] ce matin ou pas
    je sais plus si j'ai pris mon [cachet]
    il me reste quels [médicaments] à prendre
    [médocs] pris aujourd'hui ou pas
    est-ce que j'ai pris mes [vitamines]
    quels [médicaments] il me reste à prendre
    c'est quand le prochain [comprimé]
    je ne sais plus si j'ai pris ma [pilule]
    j'ai pris ma [concerta] ou pas
    est-ce que j'ai pris mon [levothyrox]`,
  'food.ask': `
    le [poulet] il est encore bon jusqu'à quand
    le [saumon] est encore bon jusqu'à quand
    qu'est ce qu'il reste dans le frigo
    il reste du [jambon]
    il reste de la [sauce]
    on a un truc à manger pour ce soir
    le [houmous] se garde combien de temps
    combien de [couches] il reste
    le [gâteau] est encore mangeable
    faut racheter du [thé] ou y'en a
    y'a quoi au congélo
    la [viande hachée] c'est jusqu'à quand
    on a encore du [lait]
    il reste du [fromage]
    on a encore du [beurre]
    est-ce qu'il y a des [oeufs]
    il nous reste combien d'[oeufs]
    y'a quoi dans le frigo
    on a du [pain]
    reste-t-il du [jus]
    il faut du [lait]
    il reste du [riz]
    il reste quoi au frigo
    on a des [oignons]
    le [yaourt] périme quand
    il reste quelque chose au congélateur
    il y a du [lait]
    on a des [pommes de terre]
    qu'est-ce qu'on a à manger
    qu'est-ce qui périme bientôt
    le [poulet] est encore bon combien de temps
    je dois acheter des [œufs]
    le [jambon] est encore bon
    il reste des [pâtes]
    du [fromage] dans le frigo`,
  'week.ask': `
    alors j'ai été comment cette semaine
    la semaine dernière a ressemblé à quoi pour moi
    j'ai fait mieux que la semaine dernière
    comment s'est passée ma semaine dans l'ensemble
    comment était la semaine dernière
    fais-moi un résumé de ma semaine
    je peux voir mon rapport hebdomadaire
    rapport de la semaine s'il te plaît
    comment je m'en suis sorti cette semaine
    c'était une bonne semaine
    j'ai été productif cette semaine
    résume ma semaine
    ma semaine en chiffres
    montre le bilan de la semaine dernière
    bilan de la semaine
    ma semaine s'est bien passée
    montre-moi le bilan de ma semaine
    qu'est-ce que j'ai accompli cette semaine
    j'ai fait quoi la semaine dernière
    ma semaine a donné quoi`,
  'focus.start': `
    lance 15 min, juste la [vaisselle] et après je me pose
    mets moi un minuteur de 10 minutes pour les [pâtes]
    lance un pomodoro
    mets moi 30 min de concentration sans pause
    lance 45 min de concentration, je [révise]
    lance 45 min de concentration pour [le mémoire]
    15 min de concentration stp
    faut que je me concentre 30 minutes, lance un minuteur
    jme lance 45 min de [révisions] la
    lance 30 minutes de concentration
    lance un minuteur de 45 minutes pour [réviser]
    20 min de [ménage] là maintenant
    reste avec moi 20 min, je fais [la vaisselle]
    bon, 15 minutes sur [ma boîte mail], top chrono
    faut que je [bosse mes cours], mets 45
    tu me mets une demi-heure au chrono
    dix minutes de [cuisine] à fond les ballons
    j'[écris] jusqu'à la demie, surveille-moi
    minuteur 20 min pour les [patates]
    deux fois 25 sur [la thèse]
    je veux [coder] une heure sans qu'on me dérange
    je vais [étudier] pendant 45 minutes
    je [fais le ménage] 20 minutes maintenant
    30 minutes de [lecture] maintenant
    laisse-moi [écrire] une heure
    je veux me concentrer sur [le rapport] une demi-heure
    chronomètre 15 minutes de [rangement]
    je m'y mets, [les diapos], 25 minutes
    aide-moi à rester concentré 40 minutes
    juste dix minutes de [vaisselle]
    une demi-heure pour [les mails]
    aide-moi à me concentrer sur [la facture]
    on fait 20 minutes de [devoirs]
    il faut que je me concentre maintenant
    reste avec moi pendant que je [nettoie la cuisine]
    lance un minuteur de 25 minutes pour [la dissertation]
    mets un minuteur de 10 minutes
    minuteur 15 min s'il te plaît [la lessive]
    démarre une session de travail pour [les maths]
    pomodoro pour [les impôts]
    tu peux lancer le minuteur, je dois faire [mes devoirs]
    mets le chrono pendant que je [passe l'aspirateur]
    concentration 25
    encore un minuteur de 5 minutes
    pas de téléphone pendant 30 minutes, c'est parti
    une demi-heure sans téléphone à partir de maintenant
    lance-moi 20 minutes de concentration sans interruption
    25 minutes pour [réviser] et ensuite une petite pause
    40 minutes à fond, dès maintenant
    allez 15 minutes de [tri des papiers]
    mets-moi 25 min de focus
    mets moi 40 minutes de [lecture] au calme
    mets moi un quart d'heure de concentration`,
  'plan.start': `
    [mon rapport de stage], tu peux me le découper en petites étapes
    comment je m'attaque [au grenier], c'est énorme
    tu peux couper [les préparatifs de noël] en petits bouts
    [parcoursup] me fait flipper, aide-moi à planifier
    aide-moi à organiser [l'anniv de lina]
    aide-moi à préparer [le voyage à rome]
    je ne sais pas par où commencer avec [le garage]
    comment je commence [mon mémoire]
    découpe [le grand ménage] en étapes
    tu peux me découper [cette candidature] en petites étapes
    [le déménagement] c'est trop gros, aide-moi à planifier
    planifions [le week-end]
    il me faut un plan pour [mon examen]
    fais-moi un plan étape par étape pour [les impôts]
    aide-moi à organiser [mon mariage]
    [la présentation] est énorme, je commence par quoi
    on peut organiser ensemble [l'anniversaire de papa]
    j'ai besoin d'aide pour organiser [les vacances]
    planifie [mon déménagement] en petites étapes`,
  'cycle.ask': `
    c'est quand mes prochaines regles déjà
    je vais avoir mes règles cette semaine
    j'ai combien de jours de retard
    c'est quand mes prochaines règles
    quand est-ce que j'aurai mes règles
    mes règles arrivent quand
    mes règles sont en retard
    dans combien de jours mes règles
    mes règles c'est pour quand
    quand viennent mes règles`,
  'weather.ask': `
    il pleut à [lille]
    ça caille dehors
    il va pleuvoir ce week-end
    il fait combien dehors
    il fait combien à [lyon] là
    il va faire quel temps demain
    il va pleuvoir demain
    il va faire combien demain a [lyon]
    il fait quel temps demain
    il fait froid à [strasbourg] aujourd'hui
    faut un manteau ou pas
    il va faire quoi à [marseille] demain
    le linge va sécher dehors aujourd'hui
    y'a du verglas ce matin
    il fera combien samedi
    les petits ont besoin des bottes aujourd'hui
    il fera beau dimanche pour le barbecue
    de la pluie à [brest] ce soir
    je prends mon blouson
    je prends un pull
    il fait beau dehors
    il pleut demain à [rennes]
    il neige demain à [annecy]
    météo [strasbourg]
    météo [rennes]
    météo [marseille] ce week-end
    météo
    il pleut à [rennes] demain
    il fait combien à [lille]
    il fait froid à [strasbourg] là
    quel temps il fait à [le havre]
    météo [bordeaux] demain
    il neige à [grenoble]
    il va pleuvoir demain à [toulouse]
    [nantes] météo
    je prends un manteau demain
    faut des bottes demain
    il me faut un parapluie demain
    il va pleuvoir plus tard
    il va faire froid ce soir
    il fait quel temps dehors
    je prends une veste
    il fait combien aujourd'hui
    il pleut demain
    de la neige ce week-end
    la météo de samedi
    météo à [lyon]
    quel temps fait-il à [nice] demain
    quel temps fait-il
    météo demain
    il fera chaud dimanche
    il y aura du vent ce soir
    il fait froid ce matin
    je prends un parapluie ou pas
    faut un manteau aujourd'hui
    ça va rester sec cet après-midi
    il y a de l'orage prévu
    il gèle cette nuit
    il va faire beau samedi`,
  talk: `
    mon casier c'est le 12
    c'est normal d'être aussi fatiguée en décembre
    j'en ai déjà marre du rapport
    on a regardé un vieux film hier soir
    t'es drôle toi
    on a trop mangé hier soir
    avant je faisais du piano
    mon ex m'a écrit je sais pas quoi penser
    t'es sympa toi
    j'avais les clés dans la main pendant que je les cherchais ptdr
    mdr t'es marrant toi
    merci bcp
    mdr j'ai encore mis mes clés dans le frigo
    cest gentil merci
    jétais tellement bien en vacances cet été
    t'es trop mignon merci
    tu fais quoi pour noël toi
    tu fais quoi pour le réveillon toi
    merci t'es un amour
    on a mangé une raclette hier soir, c'était top
    jai limpression de parler dans le vide parfois
    mon petit-fils m'a appris à envoyer des emojis
    mdr mon chat est dans le sapin
    avant l'école je distribuais des journaux
    chez mamie y'avait toujours des gâteaux dans la boîte en fer
    maman a fait des crêpes
    endormie sur le canapé de mes parents après le repas
    je suis passée devant mon ancienne école
    ici les poubelles c'est le mercredi, quelle aventure
    on a juste regardé la télé en mangeant des chips
    ça fait dix minutes que je fixe le frigo
    tu crois que les plantes nous entendent
    c'est quoi ton gâteau préféré
    déjà presque le nouvel an
    j'ai onze tasses à moitié pleines dans l'appart
    le lait était dans le placard et les céréales au frigo mdr
    j'ai 40 onglets ouverts dans la tête
    mon tapis de yoga de 2019 est encore emballé
    petite j'avais danse tous les samedis
    la salle est pleine de gens de janvier
    montée chercher le chargeur, redescendue avec une chaussette
    je te raconterai plus tard
    je suis encore dans la voiture devant le boulot
    pas grand chose de neuf ici
    on va peut-être prendre un chien
    j'ai encore sauté le petit dej
    y'a vraiment des gens qui aiment les choux de bruxelles
    mon pote prend les mêmes cachets que moi
    j'ai lu quatre fois la même page
    mon téléphone était dans le bac à légumes
    j'ai rêvé que je ratais mon avion
    c'est calme sans les enfants
    tu ferais quoi si tu gagnais au loto
    je voulais ranger et je suis tombée sur de vieilles photos
    40 minutes que j'attends la banque au téléphone
    le dentiste me pose des questions avec les mains dans ma bouche
    bon assez parlé de moi
    merci à toi
    bonne nuit à toi
    coucou
    je reviens tout de suite
    le plombier s'appelle comme mon ex
    ça fait neuf ans qu'on vit ici
    j'écoute la pluie
    après la piscine on avait droit à des frites
    salut toi
    tu t'ennuies parfois
    on fait aller
    que peux-tu faire pour moi
    à quoi tu peux m'aider
    demain à 6h
    à 9h
    vendredi
    l'autre
    un peu plus grand
    plus petit
    comme toujours
    le vert
    mes règles sont finies depuis ce matin
    règles terminées hier soir
    petite je faisais du judo tous les mercredis
    avant je courais tous les matins
    à l'école on avait piscine tous les jeudis
    étudiante, je travaillais dans un bar tous les week-ends
    quand j'étais petite on allait chez mamie chaque dimanche
    mes règles sont enfin finies
    plus de règles depuis ce matin
    le film était un peu long
    j'ai oublié mes [cachets] ce matin
    j'ai pas pris mon [magnésium]
    est-ce que j'ai pris mes [cachets]
    j'aime pas l'eau
    j'ai rien mangé de la journée
    ça va
    merci beaucoup
    t'es drôle
    j'ai pas fait la [lessive]
    j'ai pas acheté de [lait]
    j'ai toujours pas payé le [loyer]
    j'ai oublié le [dentiste] lundi
    je devrais boire plus d'eau
    j'adore le [fromage]
    le [fromage] a un goût bizarre
    il est déjà 16h et j'ai rien fait
    tu penses quoi des [pizzas]
    je mange quoi ce soir
    qui a gagné hier
    bonne nuit
    à demain
    j'ai trop mangé
    deux bières hier soir
    j'ai regardé une série toute la soirée
    le film débute à 19h
    le magasin ferme à 18h
    l'école finit à 15h
    je me suis levé à 7h
    j'étais réveillé jusqu'à 2h
    j'ai dormi 10 heures
    je bosse jusqu'à 17h
    mon service est fini
    les jeudis sont si longs
    pas maintenant
    pas aujourd'hui
    peut-être plus tard
    peut-être demain
    j'essaierai demain
    je ferai ça plus tard
    rien de neuf
    comme d'hab
    il neige
    il fait déjà nuit
    ça s'arrête jamais
    c'est comme ça
    bientôt le week-end
    une chose à la fois
    je peux te dire un truc
    laisse-moi réfléchir
    raconte
    j'ai acheté de nouvelles [chaussures]
    mon [anniversaire] est en mai
    je suis rentré à pied
    on a regardé un film
    l'appel aurait pu être plus court
    j'aurais aimé le savoir
    je passe trop de temps sur internet
    vivement que la réunion finisse
    j'ai déménagé l'an dernier
    j'ai fini pour aujourd'hui
    j'ai trop le ventre plein
    j'ai pas fait le ménage depuis des semaines
    ça fait longtemps que j'ai pas été à la [salle]
    je m'ennuie
    je fais rien là
    si seulement on était vendredi
    t'es la meilleure
    j'ai pas les mots
    je pense changer de boulot
    mes règles ont commencé
    à 7h du matin la piscine était vide
    j'ai une faim de loup
    il faisait 35 degrés à midi
    il fait déjà nuit ici
    j'ai encore mangé trop de biscuits
    les enfants étaient debout à 5h
    il y a du sucre dans le riz
    le café c'est mauvais pour la santé
    je suis parti plus tôt du travail
    j'ai fait un rêve bizarre
    j'ai trop faim
    j'ai mangé trop tard hier
    courir c'est ennuyeux
    avant je courais beaucoup
    le livre est ennuyeux
    j'ai encore raté le yoga
    je déteste prendre des médicaments
    l'eau n'a pas de goût
    j'ai froid
    j'ai regardé netflix toute la nuit
    j'ai oublié ce que je voulais dire
    l'examen était trop dur
    demain est un grand jour
    je me suis couché à 3h
    je veux du chocolat
    devine ce qui s'est passé
    tu ne vas pas le croire
    longue histoire
    laisse tomber
    je rigole
    ce n'est pas ce que je voulais dire
    un peu
    c'est compliqué
    ma liste ne finit jamais
    toute la journée sur le canapé
    je suis sur le chemin du retour
    je suis dans le train
    je suis en réunion
    j'attends le bus
    à 8h le bus était plein
    raconte-moi une blague
    encore une
    raconte-moi une histoire
    écris-moi un poème
    chante-moi une chanson
    on joue à un jeu
    donne-moi un conseil
    remonte-moi le moral
    dis-moi quelque chose de gentil
    à 21h il faisait encore jour
    à minuit il faisait encore 25 degrés
    7h30 et je suis encore en pyjama
    c'est quoi ton prénom
    comment tu t'appelles
    quel âge as-tu
    quelle est ta couleur préférée
    je prépare une surprise pour ma femme
    j'ai marché sous la pluie
    j'ai encore commandé une pizza
    ce soir je ne fais rien
    l'année est passée si vite
    on n'est que mardi
    déjà décembre
    avant je nageais tous les mardis
    petite je lisais tous les soirs`,
  glad: `
    le bébé a dit papa
    ma voisine m'a apporté une tarte c'est gentil
    le petit a enfin dormi toute la nuit
    on a bien rigolé hier soir avec les filles
    mon fils a eu 17 en maths
    trop contente de ma nouvelle coupe
    ma fille a eu 18 en maths
    trop hâte de revoir les copains
    ma voisine m'a apporté un gâteau
    on a gagné 3-1
    mon fils a fait ses premiers pas
    pas d'école à cause de la neige, les petits sont fous
    mon frère a débarqué par surprise
    une place assise dans le métro, miracle
    la chatte m'aime enfin
    mon petit m'a lu un livre en entier
    les examens de maman sont rassurants
    meilleur rôti depuis longtemps
    quelqu'un a rapporté mon portefeuille, y'a des gens bien
    on a gagné le quiz au bar
    le soleil est sorti pile pour la balade
    mon petit-fils m'a appelée comme ça, pour rien
    draps propres ce soir, le bonheur
    quel concert de dingue
    la compagnie m'a remboursé le vol
    les nouveaux voisins nous ont apporté des biscuits
    j'ai fait ma nuit pour une fois
    en congé jusqu'à lundi youpi
    le mariage de mon pote était trop beau
    un billet de dix dans mon vieux manteau
    la galette était à tomber
    mon père est sorti de l'hôpital
    maman est guérie, quel soulagement
    on a eu l'appart
    les résultats sont bons, ouf
    j'ai dormi comme un bébé
    le [dentiste] était sympa aujourd'hui
    le boulot ça allait aujourd'hui
    mon chef a été sympa aujourd'hui
    on a bien rigolé avec [anna]
    dimanche c'était chouette
    la semaine prochaine ira mieux
    bon dimanche
    mon [frère] est passé samedi
    les enfants dorment
    le chat dort sur moi
    j'ai retrouvé une vieille photo
    ça aurait pu être pire
    bien parlé avec [ma soeur]
    ça va un peu mieux
    c'était marrant
    quelle belle soirée
    mon neveu est entré à l'école aujourd'hui
    les voisins vont avoir un chiot
    ma cousine s'est fiancée hier
    ma tante va avoir 70 ans
    une collègue a apporté un gâteau, adorable
    le bébé a ri pour la première fois
    on m'a offert des fleurs
    on a chanté jusqu'à minuit
    mon frère a enfin trouvé un appart
    vivement samedi
    le concert de vendredi dernier était génial
    le nouveau voisin est sympa
    mon chien est trop mignon
    mon fils a perdu sa première dent
    ma fille a eu une bonne note en maths
    le chat sait ouvrir les portes
    j'adore les dimanches
    enfin vendredi
    le médecin était gentil
    il fait beau
    on a gagné le match
    les enfants dorment enfin
    je suis amoureux
    je me sens super bien aujourd'hui
    quelle belle journée
    j'ai hâte d'être à samedi
    hier c'était marrant
    enfin à la maison
    j'ai reçu mon salaire
    le concert était génial
    le mariage était magnifique
    ma grand-mère a 80 ans la semaine prochaine
    mon frère se marie samedi
    ma collègue m'a apporté un gâteau
    ma fille est entrée à l'école aujourd'hui
    notre propriétaire est sympa
    la réunion est enfin finie
    j'ai dansé toute la nuit
    j'ai vu un renard ce matin
    j'ai croisé un vieil ami
    on est allés au lac dimanche
    on a tellement ri hier
    on a parlé jusqu'à deux heures
    c'était une bonne journée
    demain je peux dormir
    quel beau temps
    il a fait beau hier
    mdr mon neveu s'est déguisé en carotte
    ma meilleure amie vient me voir, trop contente
    la soupe de mamie était délicieuse
    ce coucher de soleil, waouh
    on a pleuré de rire à table
    une vieille copine m'a écrit un message adorable
    quelqu'un m'a offert un café, trop gentil
    le chiot s'est endormi dans ma chaussure haha
    la visite s'est mieux passée que prévu
    enfin du soleil
    j'ai eu des places pour le concert, j'y crois pas
    j'adore cette chanson
    l'après-midi était tellement agréable
    trop contente pour ma cousine
    le gâteau était trop bon
    le dîner était délicieux
    quelle soirée agréable
    la pièce était super
    le spectacle était incroyable
    la meilleure journée depuis longtemps
    c'était à mourir de rire
    il a été adorable
    le nouvel appart est magnifique
    il y a une super ambiance ici
    je suis contente du résultat
    ça s'est mieux passé que je pensais
    le médecin était vraiment gentil
    mon chien est trop câlin aujourd'hui
    ça sent trop bon ici
    des lumières partout, c'est joli
    génial
    top
    ensoleillé
    magnifique
    elle a eu son bébé
    enfin les vacances`,
  proud: `
    mon fils a eu 18 en maths trop fière
    j'ai eu mon partiel de droit
    j'ai fait toute la présentation sans mes notes
    la cheffe a trouvé le rapport nickel
    j'ai eu mon code
    aujourd'hui j'ai répondu au téléphone au lieu de laisser sonner
    30 jours sans clope
    j'ai demandé une augmentation et je l'ai eue
    tout le courrier ouvert, même les lettres des impôts
    ma prof a adoré ma rédaction
    ma cheffe m'a fait un compliment
    on m'a remercié devant toute l'équipe
    j'ai eu une augmentation
    j'ai été promue
    j'ai un nouveau [boulot]
    j'ai fini mon [livre], il était top
    j'ai eu mon [examen]
    l'[examen] s'est bien passé
    je suis fière de moi
    mon chef m'a félicité
    j'ai eu le poste
    j'ai eu mon permis
    j'ai atteint mon objectif, trop contente
    aujourd'hui j'ai osé dire ce que je pense
    ma présentation a cartonné
    ma cheffe m'a dit que j'avais assuré
    l'entretien s'est super bien passé
    j'ai dit non pour une fois et ça fait du bien
    j'ai été courageuse aujourd'hui
    cette fois je suis resté calme
    tout le monde a applaudi après mon exposé
    j'ai parlé devant tout le monde et j'ai survécu
    j'ai enfin osé lui demander
    j'ai eu la meilleure note
    j'y suis arrivée toute seule
    ça a marché du premier coup`,
  angry: `
    il fait un froid de canard ici
    j'en ai marre des réunions qui servent à rien
    le métro était encore blindé ce matin
    y a un monde fou au supermarché
    ma collègue m'a encore piqué ma chaise
    il fait nuit trop tot en hiver
    mon fils refuse de manger ses légumes
    j'ai encore raté mon bus
    le chat a encore renversé ma tasse
    j'en ai marre de ce dossier
    ma mère m'a encore fait une réflexion sur mon appart
    un monde fou au supermarché, j'ai cru mourir
    mon voisin refait sa cuisine depuis 3 mois jpp
    ma mère m'a encore fait la morale à table
    le film d'hier était nul
    j'ai encore perdu mon badge
    ma collègue a encore parlé pendant toute la réunion
    pff les gens dans le métro
    mon chien ronfle plus fort que mon mec
    j'ai encore perdu mon téléphone
    mon chef m'a encore saoulé en réunion
    j'en peux plus des repas de famille
    encore une grève des trains, ras le bol
    pfff journée de merde
    mon chef a encore déplacé la réunion, typique
    je hais les lundis
    les voisins ont mis la musique jusqu'à 3h
    encore un lapin pour le café, sympa
    le technicien est jamais venu et j'avais posé ma journée
    un abruti s'est garé devant chez nous
    38 euros le t-shirt de l'école
    deux heures aux urgences avec le petit, une honte
    train supprimé, on nous met dans un bus
    l'imprimante lâche 5 minutes avant la réunion
    il laisse toujours sa serviette mouillée sur le lit
    la salle augmente et les douches sont toujours froides
    le groupe whatsapp des parents va m'achever
    il manque la moitié de ma commande
    j'ai marché sur un lego
    elle dit jamais merci
    une amende pour 4 minutes
    le repas a refroidi pendant qu'ils s'engueulaient
    ma cheffe répond avec un pouce, c'est tout
    marre de cette pluie
    le lait a coulé dans mon sac
    sixième démarchage de la journée
    word a planté, une heure de boulot perdue
    personne change le rouleau de pq dans cette maison
    une heure d'attente chez le dentiste avec rdv
    c'était censé être mon jour de congé
    marteau piqueur sous la fenêtre depuis 7h
    le train était bondé à 8h ce matin
    7h du mat et déjà des bouchons
    c'était dégueu ce midi
    j'étais en retard ce matin
    pourquoi [netflix] est si cher
    je déteste la [salle de sport]
    le train de 8h était en retard
    la [réunion] était horrible
    il pleut toute la journée
    tout le monde m'énerve
    j'ai perdu mes [clés]
    le bus était plein
    il fait trop chaud dehors
    mes [voisins] sont trop bruyants
    l'appart est un bazar
    le bus est pas venu
    y'avait trop de bouchons
    ça m'a pris une éternité
    ça m'a coûté 20 euros
    tout est cher
    mon téléphone est mort
    ça aurait dû être plus simple
    ma collègue a encore annulé
    le chien d'à côté arrête pas
    le mail était sec
    super, maintenant il neige
    il manquait plus que ça
    on arrête pas de tout décaler
    y'a de l'eau partout dans la cuisine
    il tombe des cordes depuis midi
    ma copine m'a planté au dernier moment
    les enfants me rendent fou
    le chef était encore de mauvaise humeur
    la circulation c'était l'enfer
    je déteste les lundis
    les prix c'est n'importe quoi
    le wifi marche plus
    le chat a cassé un verre
    à 8h le tram était déjà plein
    une heure de queue à la poste
    le chien s'est encore roulé dans la boue
    mon équipe a encore perdu
    y a rien à la télé
    j'ai raté le tram d'une seconde
    je suis rentrée trempée
    on se gèle au bureau
    le chauffage est encore en panne
    la cheffe a tout changé au dernier moment
    l'ascenseur est encore bloqué
    j'ai perdu mon parapluie quelque part
    la réunion de 9h était une blague
    la file à la pharmacie était sans fin
    la veste est trop petite
    9 euros pour un sandwich, n'importe quoi
    les travaux commencent à 6h tous les matins
    je comprends rien à ce formulaire
    il fait super froid dans cette maison
    il fait une chaleur à crever
    il pleut des cordes depuis ce matin
    les ouvriers m'ont réveillée à 7h
    j'ai commandé à manger et ça n'arrive pas
    les voisins ont fait la fête jusqu'à 3h
    mon thé est encore froid
    j'ai brûlé le riz
    j'ai cassé ma tasse préférée
    la machine à laver fait un drôle de bruit
    la lampe ne va pas du tout
    le plombier n'est jamais venu hier
    à 8h c'était encore fermé
    le jardin est plein de feuilles
    il pleut depuis ce matin
    il pleut encore
    le chien a mangé ma chaussure
    les lundis c'est le pire
    le café est froid
    j'ai renversé du café sur mon ordi
    la pizza était froide
    j'ai encore brûlé le repas
    la salle était bondée
    il pleut des cordes
    mon train est annulé
    j'ai raté mon train
    coincé dans les bouchons
    tout est devenu cher
    il n'y a rien sur netflix
    mon téléphone rame
    je ne trouve pas mes lunettes
    j'ai oublié mon parapluie
    mon chef m'a crié dessus
    la réunion a duré des heures
    les enfants se disputent
    ma sœur m'énerve
    internet ne marche plus
    mon ordi a planté
    le magasin était fermé
    le lave-vaisselle est cassé
    j'ai cassé une assiette
    ma chambre est en bordel
    il fait un froid glacial
    quelle chaleur ici
    quel temps pourri
    rien de bien à la télé
    samedi j'ai glissé dans l'escalier
    mardi la chaudière est tombée en panne
    lundi c'était le chaos
    dîner à 22h, n'importe quoi
    hier à 17h plus de courant
    dimanche on s'est perdus en forêt
    mon coloc ne nettoie jamais
    le plombier était en retard évidemment
    la voiture fait un drôle de bruit
    le cours est annulé, dommage
    la banque était fermée
    j'ai cassé mes lunettes
    j'ai renversé du lait partout
    le resto était trop cher
    il a encore annulé
    elle ne répond jamais
    mes cheveux sont affreux
    j'ai les chaussures trempées
    cette réunion est d'un ennui
    la piscine a encore augmenté ses prix
    le loyer augmente chaque année
    mon opérateur a augmenté ses tarifs
    le métro est bondé en ce moment
    le bus est encore arrivé en retard
    impossible de se garer aujourd'hui
    le voisin du dessus perce encore
    l'appli a planté et j'ai perdu mon texte
    ma cheffe m'en a encore rajouté
    le livreur a jeté le colis par-dessus la clôture
    cette imprimante va me rendre folle
    des travaux partout, quelle plaie
    ils ont perdu ma valise, génial
    ma belle-mère a encore critiqué ma cuisine
    le client a été odieux avec moi
    les invités arrivent et c'est le bazar partout
    à la tombola j'ai gagné un truc affreux
    ma tante m'a encore fait une remarque
    le dîner était horrible
    la pièce était nulle
    trop énervant
    n'importe quoi
    elle était d'une humeur massacrante
    le pire service de ma vie
    ça n'a servi à rien
    quelle perte de temps
    beaucoup trop de bruit ici
    ma soeur me rend folle
    ma cheffe est impossible
    une heure entière pour rien
    ça pue ici
    cette réunion aurait tenu en deux lignes
    le chien a volé mon sandwich
    mon coloc a mangé mes restes
    elle m'a appelée à 2h du matin
    il m'a réveillé à 4h du matin
    je déteste faire la vaisselle
    je supporte pas l'aspirateur
    je déteste payer des impôts
    typique
    dégueu
    demain ça va être l'enfer
    mes parents arrivent et rien n'est prêt`,
  sad: `
    je me sens un peu seul en ce moment
    le repas de ce soir me stresse un peu
    je suis un peu stressée en ce moment
    mon père me manque beaucoup aujourd'hui
    ils sont tous sortis sans moi
    j'ai crié sur les enfants et je m'en veux
    aucune réponse à mes candidatures
    le chat est pas rentré depuis deux jours
    premier anniversaire sans elle
    les autres s'en sortent tous, pas moi
    j'ai pleuré dans les toilettes au travail
    ma meilleure amie part vivre au canada
    j'ai zappé la réunion de l'école, mère indigne
    je redoute les factures de janvier
    j'ai gâché la surprise, comme d'habitude
    semaine pas facile franchement
    j'ai la trouille pour l'irm de lundi
    je me sens nulle
    je me sens vide ces jours-ci
    je sers à rien
    ils ne m'ont pas pris
    le voyage est annulé, j'étais si content d'y aller
    j'ai perdu mon poste
    on a dû faire piquer notre chien
    ma grand-mère est morte dimanche
    notre lapin est mort ce matin
    ma copine m'a quitté
    on s'est séparés après cinq ans
    encore un refus
    j'ai raté mon contrôle
    mon amie est à l'hôpital
    personne ne m'a écrit aujourd'hui
    pas trop le moral
    il ne m'aime plus
    j'ai aucun but dans la vie
    mes objectifs sont si loin
    je suis fauché ce mois-ci
    je sais pas quoi faire
    je me suis disputé avec ma mère aujourd'hui
    lundi c'était l'horreur
    je me sens nul
    mon [chien] me manque
    j'ai peur du [dentiste]
    j'ai envie de pleurer
    demain ça va être affreux
    je suis en retard sur tout
    j'abandonne
    je finis jamais rien
    je repousse toujours tout
    j'oublie toujours tout
    j'ai rien fait aujourd'hui
    je sais pas si je vais y arriver
    ma plante est en train de mourir
    aujourd'hui je suis à 3/10
    moral 4/10
    l'examen de lundi me fait peur
    l'exposé de vendredi me stresse
    j'appréhende demain
    j'ai oublié son anniversaire
    j'ai raté mon examen
    dispute avec mon copain
    mes amis me manquent
    je me sens seul
    personne ne me comprend
    je stresse pour demain
    j'ai peur de l'examen de lundi
    je n'arrive à rien
    je suis trop paresseux
    j'ai procrastiné toute la journée
    le boulot me tue
    mes plantes meurent
    je suis fauché
    j'ai pleuré aujourd'hui
    les vacances sont finies
    vendredi soir et je suis seule à la maison
    personne n'est venu à la fête
    tout le monde a oublié mon anniversaire
    noël me stresse
    je ne sais même pas quels sont mes objectifs
    je me suis ridiculisée devant tout le monde
    je déçois toujours tout le monde
    je gâche toujours tout
    papi ne va pas bien
    personne ne me demande comment je vais
    je me sens inutile
    j'ai tellement honte
    on s'est dit au revoir à l'aéroport
    mon ancienne vie me manque
    je ne suis à ma place nulle part
    je me sens mise à l'écart
    j'ai le coeur lourd aujourd'hui
    ce qu'elle a dit m'a fait mal
    ma meilleure amie est si loin
    cette histoire m'a fait pleurer
    je suis un peu triste
    j'ai le mal du pays
    l'orage d'hier m'a fait peur
    affreux
    hélas
    mauvais
    je suis un peu tristounette
    je suis tout agitée aujourd'hui`,
  tired: `
    pfff quelle journée
    j'ai mal dormi, 4h à tout casser
    j'ai la tête ailleurs depuis ce matin
    j'en peux plus de cette journée
    j'ai la tête comme une passoire en ce moment
    pfff la flemme de tout
    trop la flemme aujourd'hui
    jai mal dormi cette nuit
    j'en peux plus de ce boulot
    pas fermé l'oeil à cause du voisin
    debout avec le bébé à 1h, 3h et 5h
    vivement mon lit
    la vaisselle ce soir c'est au dessus de mes forces
    je baille depuis midi
    double journée, j'ai les pieds en feu
    on est mardi et je suis déjà morte
    mon cerveau veut pas démarrer
    j'en pleurerais tellement je suis crevée
    je me suis assise une seconde et l'aprem a disparu
    trop énervée pour dormir, trop naze pour le reste
    je tiens au café et aux biscottes
    trois soirs de suite à finir à minuit
    je suis rincée
    cours à 9h et je suis encore au lit
    levé à 7h et toujours crevé
    réveillé depuis 5h impossible de dormir
    l'appel a duré jusqu'à 17h, j'en peux plus
    boulot à 8h et zéro envie
    je suis crevé
    j'ai passé une sale nuit
    j'en peux plus
    hier c'était trop stressant
    j'arrive pas à dormir à 3h du matin
    j'ai envie de dormir
    j'ai pas envie d'[aller bosser] demain
    quelle journée
    longue semaine
    je suis resté au lit toute la matinée
    j'ai le cerveau en bouillie
    pas dormi du tout
    longue journée au boulot
    je suis au bout du rouleau
    j'ai la flemme
    j'ai besoin de vacances
    j'ai besoin d'une pause
    j'ai plus d'énergie
    plus de patience
    plus le temps de rien
    plus envie de rien
    j'ai besoin d'un café
    tous les jours pareil
    cette semaine est interminable
    j'ai la tête pleine
    je n'arrive pas à réfléchir
    lire me fatigue
    le bébé n'a pas dormi
    réveillé à 5h sans raison
    j'ai encore trop dormi
    j'ai mal dormi
    il me faut du sommeil
    j'ai besoin de temps
    il faut que je me détende
    je veux rentrer
    je veux qu'on me laisse tranquille
    tellement de choses à faire
    retour au travail demain
    à 3h le bébé était encore réveillé
    le voyage était épuisant
    j'ai la tête ailleurs aujourd'hui
    j'ai la tête en vrac
    j'ai le cerveau en compote
    j'aurais dû rester au lit aujourd'hui
    presque pas dormi, 3 heures peut-être
    j'ai les yeux qui se ferment
    la tête dans le brouillard aujourd'hui
    je tourne à vide
    je suis complètement à plat
    rien ne marche aujourd'hui, je suis ailleurs
    impossible de m'endormir hier
    trois cafés et je dors encore debout
    je veux juste m'allonger
    cette journée n'en finit pas
    j'ai fixé le mur pendant une heure
    je voulais juste regarder un message et une heure a filé
    je voulais ranger et j'ai fini sur le canapé
    j'ai la tête dans les nuages
    dormi 5 heures à peine
    mal dormi à cause de la chaleur
    j'ai la tête comme une soupe
    j'arrive à rien aujourd'hui
    pas la force de voir du monde
    trop claquée pour tout
    les courses m'ont vidée
    trop sommeil
    6 heures de sommeil, pfff
    quelle journée je vis
    encore une panne de réveil`,
  sick: `
    je suis un peu patraque depuis ce matin
    j'ai vomi toute la nuit
    gros rhume, le nez qui coule
    j'ai une rage de dents
    je me suis bloqué le dos en portant la poussette
    38,5 de fièvre
    migraine, volets fermés
    toute la maison a la gastro
    j'ai super mal au ventre
    j'ai la tête qui explose
    j'ai mal à la gorge
    j'ai envie de vomir
    mon genou me refait mal
    je couve un truc
    j'ai mal à la tête
    j'ai mal au dos
    l'école a appelé, mon fils a de la fièvre
    ma tante s'est cassé le bras
    ma fille est enrhumée
    j'ai mal au ventre
    j'ai mal au dos après la salle
    j'étais chez le dentiste et ça fait mal
    les cachets me donnent le vertige
    je me suis coupé le doigt
    je crois que je tombe malade
    j'ai un rhume
    j'ai mal aux pieds`,
  others: `
    mdr mon frère a raté son train
    mon pote fait le dry january
    papa s'est encore acheté une perceuse
    ma belle-soeur court des marathons pour le plaisir
    mamie a 92 ans et fait ses courses toute seule
    le collègue mange du thon à son bureau
    mon neveu veut devenir véto
    ceux du dessus divorcent
    maman va au yoga le jeudi maintenant
    ma coloc s'est remise au régime
    ma soeur vient de déménager
    mon [chef] dit que je devrais faire une pause
    ma collègue a démissionné
    ma soeur part vivre à lyon
    mon oncle ronfle dès 6h du matin
    le voisin joue de la batterie
    ma collègue s'en va
    maman a appelé et parlé une heure
    mon ex m'a écrit
    les voisins font la fête
    mon père appelle tous les matins à 8h
    mon dentiste part à la retraite
    ma sœur vient d'emménager à lyon
    ma tante me demande tout le temps quand je vais me marier
    ma mère veut que j'apprenne le violon
    mon frère veut courir un marathon
    mon oncle ne parle que de son jardin
    le voisin s'est acheté une télé énorme
    ma soeur s'est teint les cheveux en bleu
    ma coloc apprend la trompette
    papa s'est mis à la poterie
    mon collègue part vivre en norvège
    ma cousine a lancé un podcast
    maman me lit mon horoscope tous les jours
    mon beau-frère ne parle que de foot
    ma copine fait une cure de jus
    le nouveau au bureau est très discret
    mamie a découvert les emojis
    papa lavait toujours la voiture le dimanche
    mamie faisait du pain tous les vendredis`,
  okay: `
    je m'y mets
    je le fais là
    bon bah on verra
    mdr t'as raison
    bon bah voilà
    vas-y alors
    j'imagine
    ouais c'est à peu près ça
    haha c'est vrai
    bon d'accord
    mouais
    c'est pas faux
    tu as raison
    bonne idée
    pas vraiment
    ça va ça va
    mdr oui
    c'est pas faux ça
    exactement
    pareil pour moi
    grave
    ok cool
    haha bien vu
    rien à redire
    haha oui c'est tout moi
    logique
    ça me va`,
  'cycle.end': `
    fin des règles, enfin
    je saigne plus depuis aujourd'hui
    mes règles se sont arrêtées jeudi
    mes règles sont finies
    mes règles se sont arrêtées hier
    fini les règles depuis dimanche
    dernier jour de mes règles aujourd'hui
    mes règles sont terminées
    je ne saigne plus depuis hier
    fin de mes règles mardi`,
};
