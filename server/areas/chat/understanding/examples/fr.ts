import type { Examples } from './meanings';

export const fr: Examples = {
  'task.ask': `
    c'est quand déjà, [le dentiste]
    c'est à quelle heure déjà, [la réunion]
    c'est quel jour déjà, [le véto]
    je peux dîner avec Tim le 12
    je peux déjeuner avec Jeanne mardi
    un dîner le 8 c'est possible
    un ciné jeudi soir c'est jouable
    tu sais quand passe le [ramoneur]
    c'est quel jour de la semaine ça
    ça tombe un quel jour
    le 9 février ça tombe quel jour
    le 21 mars est un quel jour de la semaine
    le 3 c'est un lundi ou un mardi
    ça tombe un week-end ou pas
    quel jour de la semaine tombe [l'audition]
    un café avec Rob le 12 c'est possible
    un brunch dimanche ça irait
    je peux caser le coiffeur le 19
    je peux dire oui pour un verre vendredi
    mardi soir ciné ça me va
    le 23 je peux dîner chez maman
    on peut se faire un resto samedi ou j'ai déjà un truc
    est-ce que je peux voir Lena mercredi à midi
    jeudi à 14h ça passe ou je suis prise
    je suis libre entre les deux
    j'ai du temps entre les deux rendez-vous
    y a un trou entre les deux lundi
    j'ai combien de temps entre les deux
    tu sais quand vient [le couvreur]
    il passe quand [l'électricien]
    elle vient quand déjà [la sage-femme]
    c'est quand que je vois [l'opticien]
    dis-moi tout ce qui est prévu cette semaine
    donne-moi tous mes rendez-vous de la semaine prochaine
    qu'est-ce qui reste à faire avant le nouvel an
    il reste quoi à faire cette année
    qu'est-ce que je dois encore faire ce mois-ci
    je dois finir quoi d'ici dimanche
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
    mon prochain rendez-vous c'est quand
    j'ai quoi demain ?
    c'est à quelle heure déja le [dentiste]
    est ce que j'ai envoyé le [dossier CAF] ou j'ai rêvé
    Pourriez-vous me rappeler la date de la [réunion parents-profs] ?
    suis libre vendredi soir? Inès propose un resto
    il me reste quoi à faire aujourd'hui, je suis dans le tram j'ai 20 min
    quand est-ce que je bosse ce weekend deja
    l'[oral] c'est le 24 ou le 25 ? j'ai un doute affreux
    y'a un truc prévu mercredi aprem ou je peux emmener les enfants au parc
    j'ai bien payé l'[amende] ?
    qu'est-ce que j'ai de prévu jeudi ? un client veut que je passe
    le [mariage de Charlotte] c'est quelle date encore
    Ai-je quelque chose de noté pour cet après-midi ?
    j'tu libre en fin de semaine
    est-ce que j'ai fini par [rappeler le ramoneur] ?
    il y a quoi sur ma liste pour le jardin
    à quelle heure je dois être au [marché] demain, 5 ou 6h
    ma semaine prochaine elle ressemble à quoi, je voudrais caser deux jours à la mer
    la [chorale] c'est bien ce soir ?
    jai oublié quelque chose aujourd'hui ou pas
    g koi demain comme controle
    on joue à quelle heure vendredi, avant ou après les autres
    jsuis dispo le 21 ? on me propose un extra à 120
    jdois être à [Metz] pour quelle heure
    est-ce que jai rendu le livre au cdi ou il est sous mon lit
    C'est quand, déjà, la [visite médicale] ?
    reste quoi a faire ce soir wsh
    j'ai un truc mercredi aprem ?
    combien de temps il me reste avant le [bac blanc]
    quel jour on a dit pour la [répèt] déjà, mardi ou mercredi
    j'ai combien de rdv cette semaine, ça me parait énorme
    quand est-ce que je vois la [psychiatre]
    Que reste-t-il à régler avant le mariage ?
    j'ai le temps pour une sieste entre les deux réunions ou pas
    est-ce que j'ai relancé [Lemoine] ou seulement dans ma tête ?
    le [dossard] je le retire où et quand
    j'ai un trou mardi ? ma tante est de passage
    c'est quoi le truc que je devais faire pour maman déjà
    ya quoi apres 18h ce soir
    l'[écho] c'est lundi matin ou aprem ?
    jai qui à 14h jeudi ??
    c'est à quelle heure ma [tournée] samedi, 7h ou 8h ?
    est ce que j'ai [appelé le meunier] hier ?
    j'ai combien d'heures entre le [chantier de Wavre] et le foot de ce soir ?
    jpars à quelle heure demain pour [Rungis]
    ai-je quelque chose de prévu entre mon shift et 18h
    quand c'est qu'y faut que je [change mes pneus] ? c'tu le premier décembre
    c'était quel jour le [recyclage FIMO]
    à quelle heure je dois être chez [M. Fontaine] demain matin
    j'ai un soir de libre cette semaine pour voir ma copine ou c'est mort
    c'est qui qui doit [aller chercher les petits] vendredi, moi ou leur père ?
    la [remise des bulletins], c'est jeudi ou vendredi ?
    c'est tu cette semaine ou l'autre que j'ai les [enfants]
    est ce que j'ai [répondu à l'invitation de Chloé] ?
    À quelle heure commence l'[audition de piano d'Élise] ?
    j'ai un trou demain entre deux siestes pour aller chez le coiffeur ?
    c'est quel jour la [sortie au musée] et faut un pique nique ou pas
    jai [inscrit Romy au gala] ou pas
    il reste quoi à faire avant la rentrée
    quand est-ce que je dois [rappeler la nounou]
    jsuis censé être où à 10h demain
    c'est dans combien de jours l'[oral de néerlandais]
    jbosse quels jours la semaine pro au [Quick]
    c'est quand la [date limite pour abandonner un cours]
    quand ferme le [bureau des relations internationales]
    jai qqch samedi soir ? ya une soirée chez Bilal
    la [formation sécurité] c'est dans quelle salle et à quelle heure
    y me reste combien de jours avant la [remise du portfolio]
    est-ce que j'ai bien [rendu les clés du local asso]
    ya un truc le 8 mai ? on veut partir à la mer avec la promo
    c'est quand ma prochaine [visite chez la sage-femme]
    j'ai [envoyé l'arrêt de travail à la sécu] ou il traine encore dans mon sac ?
    jdois ramener quoi au [psychiatre] et c'est à quelle heure
    Ai-je déjà [pris rendez-vous pour l'épreuve d'effort] ?
    c'est mardi ou mercredi le [groupe de parole] ?
    on a quelqu'un avec papa mercredi après midi ou faut que je prenne congé ?
    il est quand mon [rendez-vous à la clinique de la douleur] ? j'ai perdu le carton
    demain j'ai combien de trucs médicaux à la suite
    l'[infirmière], elle passe aujourd'hui ou c'est férié
    quand tombe la [CFE] déjà ?
    Ai-je une réunion avant dix heures demain ?
    j'ai postulé où cette semaine ? ils m'appellent et jsais plus qui c'est
    mon train de [Lausanne], je dois le prendre à 6h42 ou 7h12 pour la séance
    on est combien demain à la [formation incendie] et c'est à quelle heure
    j'ai déjà [posé mes RTT] pour le pont ou c'était un rêve
    a quelle heure jdois partir pour etre à la Défense à 9h
    c'est demain que je présente aux [Suédois] ??
    j'ai un créneau d'une heure quelque part pour appeler ma sœur
    j'ai [renvoyé le NDA signé] ou il est toujours dans mes brouillons
    Quand avais-je prévu de [rentrer le citronnier] ?
    Le [concours de belote], est-ce bien vendredi, ou l'autre vendredi ?
    Est-ce que j'ai [rendu les partitions de Noël] à Marie-Claude ?
    C'est quelle fin de semaine, l'[épluchette de blé d'Inde] ?
    À quelle heure vient l'[audioprothésiste] ?
    bonjour est ce que jai [coiffeur] cette semaine. Merci. Josiane
    Quand revient-elle, et quand dois-je [remettre son chauffage en route] ?
    Suis-je libre dimanche après-midi ? Un monsieur me propose une promenade.
    Ai-je bien [confirmé ma présence au banquet] ?
    Que m'étais-je engagée à faire pour la kermesse ?
    c'est quand le prochain [fractionné avec le club]
    on joue à quelle heure à la [fête de la musique]
    j'ai [arrosé les cactus] quand pour la dernière fois
    mon vol pour [Lima] il décolle à quelle heure
    je suis inscrite quel jour pour la [banque alimentaire]
    quand est ce que j'avais promis la [robe de Naïma]
    ya assez de temps vendredi entre l'école et la [traversée] pour tout charger
    c'est ce mois-ci que je dois [mettre la hausse sur la ruche] ?
    y a-t-il un concert noté samedi, ou bien puis-je aller pêcher ?
    est-ce que j'ai [rendu la tente à Momo]
    qu'est-ce qui est prévu ce weekend, dis moi que ya quelque chose
    quand devons-nous [donner une réponse au traiteur] ?
    C'est quand, mon tour de [buanderie] ?
    il reste combien de jours avant la [remise des clés]
    est ce que j'ai [répondu à Samir] ou juste dans ma tête
    demain matin, c'est chargé ou jpeux pleurer tranquille jusqu'à 10h
    quoi cet aprem
    [vaccin du chien] quand deja
    libre samedi soir ou non
    demain matin quoi de prevu
    [rdv ophtalmo] quelle heure
    [facture garage] payée ou pas
    [fete des voisins] quel jour
    [livraison canapé] ce matin ou aprem
    ma sœur me demande si je peux garder les jumeaux et je veux pas lui dire oui pour rien, j'ai quelque chose mercredi après-midi ?
    je suis devant l'agenda de la cuisine et c'est écrit tellement mal que je lis rien, c'est à quelle heure le [spectacle de danse de Lilou]
    le garagiste dit que je devais passer hier et moi j'étais sûre que c'était la semaine prochaine, tu as noté quoi pour la [révision de la Kangoo] ?
    le monsieur de la mairie me demande une preuve et moi je jure que je l'ai posté, est-ce que j'avais coché [envoyer la demande de permis de construire] ?
    je suis déjà dans la salle d'attente et la secrétaire me trouve pas dans l'ordi, c'était bien aujourd'hui le [dermato] ?
    mon pote veut me vendre sa place pour le match et faut que je lui réponde dans les 5 minutes, samedi soir je suis libre ?
    j'ai promis à mon père de passer et je sais plus si je lui ai dit ce dimanche ou le prochain, c'est quand le [repas chez papa]
    ma femme rentre dans vingt minutes et elle va me demander ce que j'ai fait, il me restait quoi sur la liste d'aujourd'hui
    je viens de voir mon dentiste à la boulangerie et il m'a dit à très vite avec un sourire bizarre, j'ai un rendez-vous bientôt ?
    le directeur demande si je peux échanger avec Farid et j'ai peur de tomber sur le concert, je bosse le 29 ou pas
    hé chef, il se passe quoi jeudi déjà
    g quoi en premier demain matin
    on avait dit quelle heure pour le [bac à l'île de Ré]
    est-ce que par hasard j'aurais pas oublié quelque chose hier
    c'est-tu demain ou après-demain la [game à Félix]
    tu peux me relire ce que j'ai pour ce week-end ? doucement
    toc toc, c'est encore moi, le [rdv avec l'assistante sociale] il est à quelle adresse déjà
    Quand est-ce que j'avais mis la [visite du caveau], ce n'était pas un vendredi ?
    Jean-Mi, j'ai le temps de déjeuner ou pas aujourd'hui
    c'est quoi le truc que je devais faire pour Yvonne, tu l'as noté toi ?
    et cet après midi, rien ? sûr sûr ?
    Rappelez-moi donc, avais-je répondu au [colonel Vasseur] ?
    il me reste encore des choses pour aujourd'hui ou je peux mettre mes chaussons
    est-ce que je me suis occupée de la [caution du studio] ou j'en ai juste parlé
    Quel jour vient la dame du [portage des repas] ?
    Suis-je prise mercredi après-midi ? Ma nièce propose une exposition
    Ai-je bien réglé la [note du fioul] ?
    c kan le [bac blanc] svp
    j'ai eval demain ou pas ???
    on a rdv quand avec la [mairie pour le dossier de mariage]
    est ce que j'avais rappelé le [fleuriste]
    j'attaque à quelle heure demain, 6h45 ou 13h30
    ya quelque chose entre ma fin de poste et 17h
    ai je posé mes [congés d'août] ou je les ai rêvés
    la [benne] elle est livrée quel jour
    j'ai un créneau libre cette semaine pour recevoir le couvreur ?
    c'est ce soir ou demain soir la [réunion des bénévoles]
    qu'est-ce que j'avais promis à Nadège déjà
    Est-ce que quelqu'un m'avait collé un truc le 14 juillet ?
    combien de rendez vous médicaux ce mois ci
    la [fiche sanitaire], je l'avais renvoyée ?
    j'ai raté quelque chose hier ? dis-le-moi gentiment
    Il est quelle heure mon truc de 15h
    L'avocate m'avait donné une date limite pour les [pièces], c'était laquelle
    Ai-je du temps pour un café avant le tribunal jeudi ?
    je devais livrer quoi à l'agence et pour quand
    est-ce que vendredi est encore vide ? j'y tiens
    c'est-tu à soir le [souper de paroisse]
    j'ai-tu quelque chose de booké en fin de semaine
    Praline voit le [vétérinaire] cette semaine ou l'autre
    quand est ce que j'avais prévu de [faire garder les chats]
    Combien de jours il me reste avant l'[examen théorique] ?
    j'ai cours samedi matin ou c'est une légende
    à quelle heure je prends les petits de mon frère ce soir
    j'avais mis quoi lundi entre midi et deux
    le [ferry], 21h15 ou 22h15
    est ce que j'ai fait l'[enregistrement en ligne] pour nous quatre ?
    Quand passe le [releveur du gaz], on m'a dit une date, je l'ai égarée
    N'ai-je rien oublié avant le week-end de Pâques ?
    les [encombrants] passent quand dans ma rue
    le [transfert de courrier] je l'ai fait ou pas, ça fait 5 jours que j'ai rien reçu
    C'est moi qui emmène les filles au [hand] samedi ou c'est le tour de Cédric
    il y a école le vendredi du pont ?
    yo, ce soir c'est [répète] ou c'est relâche
    quand est-ce qu'on devait rendre le [studio] ?
    j'ai déjà envoyé le [relevé de charges] au locataire ?
    Elle est quand la prochaine [assemblée de copropriété], que je trouve une excuse
    je suis dispo pour un appel à 10h ?
    c'est quel jour l'[extra au château]
    ils m'avaient dit de rappeler quand, la [MDPH]
    reste-t-il un trou mardi pour l'éducateur
    et maintenant c'est quoi la suite du programme
    ce comité, j'avais un [powerpoint] à faire ou juste à sourire
    ça fait longtemps que j'ai ce truc dans ma liste, [écrire à Bénédicte] ?
    et sinon j'ai quoi d'autre le 8
    c'est quel jour déjà la [visite de VNF]
    est-ce que je suis de découcher mercredi ou c'est la semaine d'après ?
    j'ai dit oui à qui pour l'échange de nuit du 17 ?
    ya quoi samedi entre ma sieste et ma garde
    à quelle heure je prends mon service demain, 4h47 ou 5h12 ?
    la [réunion avec l'inspection du travail], c'est bien ce jeudi ?
    on a quoi comme calendriers à livrer cette semaine
    ai-je envoyé l'[attestation Consuel du pavillon Morin] ?
    j'ai un trou entre la toilette de Mme Blin et celle de Mr Aubry ?
    l'équipe éducative pour Noé c'est quelle date ?
    c'est mon tour ou celui de Thibault les [courses de la crèche parentale] ?
    la valise des filles doit être prête pour quand
    y a t il quelque chose de prévu samedi, le centre de loisirs cherche des parents pour la sortie piscine
    c'est à quelle heure le [conseil de classe], je suis déléguée et je l'ai su par hasard
    j'ai-tu quelque chose jeudi soir
    Quand les enfants reviennent-ils, à la Toussaint ou après ?
    il reste quelque chose à signer dans le cahier de liaison ?
    la permission de leur père tombe pendant quelles vacances
    ai-je répondu à l'[invitation d'Aliénor au laser game]
    c quand les rattrapages de [droit admin]
    ma maquette de charpente c'est pour le 12 ou c'était déjà
    est-ce que j'ai transmis l'[attestation d'hébergement] à la CAF ?
    j'ai partiel de quoi en premier
    c'est à quelle heure la [finale en ligne] samedi ?
    elle finit quand ma [période d'essai]
    Quand ai-je dit que j'enverrais le chapitre à ma directrice ?
    j'avais pas un truc avec la mission locale cette semaine ?
    c'est mon jeudi de buanderie ou pas cette semaine
    ça rouvre quand déjà [Parcoursup], ma soeur panique
    qu'est ce qui me reste avant de partir
    elle est quand ma [prise de sang pour l'hémoglobine glyquée] ?
    quand est-ce qu'on visite la [maison de naissance]
    qui passe chez maman dimanche, moi ou Christophe ?
    mon [IRM de contrôle], matin ou après midi ?
    ma [transfusion] c'est toutes les combien et la prochaine c'est quand
    j'ai psy demain ou c'était la semaine où elle est à Lisbonne
    elle passe à quelle heure l'infirmière demain
    Est-ce que j'ai deux choses prévues demain ? Si oui c'est une de trop.
    je l'ai posté le [renouvellement de l'AAH] ou il est encore sur la commode
    je dois déclarer mon CA à l'[Urssaf] avant le 30 ou avant le 31
    j'ai un trou de plus de 20 min demain entre 9h et 18h ou c'est un rêve
    c'est quand l'[entretien pro] où on doit dire ses faiblesses
    elle est quel jour la [visite de reprise]
    est ce que j'ai envoyé la [cession de droits au muséum] ?
    j'ai relancé qui déjà comme recruteurs cette semaine
    Ma journée de vendredi comporte-t-elle un déjeuner avec la banque ?
    c'est demain ou après demain la [réunion interservices] ?
    y reste-tu quelque chose à facturer pour février
    l'[audience] c'est bien à Bobigny ou ils ont changé
    il me reste combien de trucs à boucler avant mes vacances
    À quelle date a lieu la prochaine [observation des Perséides] ?
    Ai-je quelque obligation jeudi, en dehors du bridge ?
    Quand le vétérinaire doit-il revoir [Socrate] ?
    C'est bien le 9, le [scanner des poumons] ?
    À quelle heure le plombier vient-il pour la fuite du [parloir] ?
    Est-il prévu que quelqu'un sonne chez moi aujourd'hui ? J'aime le savoir à l'avance.
    À quelle heure est le concert avec [Henriette] ?
    La [visite du foyer] est-elle fixée ou dois-je rappeler ?
    À quelle heure est mon premier [bain de boue] ?
    Avais-je promis quelque chose à la [paroisse] pour le premier dimanche de l'Avent ?
    c'est où et quand le prochain [bal trad] ?
    elle date de quand ma dernière [visite des ruches]
    qui est de garde au [centre de soins] dimanche, moi ou Perrine
    l'[atelier teinture] c'est toutes les deux semaines et la prochaine c'est quand
    on est à combien de jours de la [convention]
    est-ce que j'ai répondu au type de Mulhouse pour le [bumper]
    la [manoeuvre incendie] c'est ce samedi ou l'autre
    le concert de Noël c'est la [chapelle Saint-Luc] ou Saint-Roch
    la [bourse aux minéraux] c'est pas ce week-end par hasard
    j'avais dit à quelle heure pour le [puzzle géant] à la médiathèque ?
    attends c'est vendredi ou samedi le [pique-nique avec Elias]
    la [distribution du Secours pop] c'est le mardi ou le mercredi cette semaine
    j'embauche à quelle heure jeudi
    la [remise des clés] elle est fixée à quelle date
    l'[expert de l'assurance] il vient à quelle heure
    ai-je un truc samedi soir ? quelqu'un me propose un bateau
    le [piano] c'est à quelle heure déjà
    c'est quand mon [coiffeur]
    c'est quand déjà ma [prise de sang]
    qui je devais [appeler] demain
    il ressemble à quoi mon vendredi
    j'ai quoi de prévu la semaine prochaine
    c'était pas décalé au 12 la [réunion parents profs] ?
    on avait dit quelle heure déjà pour le [déménagement de Clara] ?
    jeudi c'est férié ou pas ? et j'avais quoi de prévu
    c'est quelle [poubelle] cette semaine, je l'avais noté non ?
    à quelle heure arrivent les [beaux-parents] samedi déjà
    le truc avec le [notaire], je l'avais noté ou pas ?
    je suis libre dimanche ?
    on me propose d'aller pêcher demain, j'ai le temps ou pas
    il reste quoi cette semaine
    j'ai un trou mercredi aprem pour caser un café avec Dounia ?
    c'est quand déjà mon [rdv à la préfecture] ?
    est-ce que j'avais prévu quelque chose le week-end du 14 ?
    j'ai déjà [répondu à la DRH] ou j'ai juste rêvé que je le faisais
    demain je commence à quelle heure ?
    y a quelque chose avant midi demain ou je peux dormir
    t'as un rappel pour l'[anniv de Théo] ou faut que je le mette
    quel jour je dois [amener la voiture au contrôle] ?
    samedi soir j'ai dit oui à quelqu'un non ? à qui 😅
    combien de trucs il me reste aujourd'hui
    est-ce que j'ai le temps d'aller nager avant le [dîner chez Anaïs]
    le [véto] c'était à 17h ou 17h30 ?
    ma mère demande si je peux l'emmener chez ikea mardi, je suis dispo ?
    quand est-ce que je bosse la semaine prochaine
    c'était à quelle adresse l'[entretien] de demain
    qu'est ce que j'ai raté hier ?
    tu m'avais noté un truc pour la [fuite du lavabo] ou j'ai zappé de te le dire
    jeudi prochain c'est chargé ou ça va ?
    y'a encore des choses urgentes ou je peux me poser
    jusqu'à quand j'ai pour [renvoyer le contrat] ?
    le 2 j'étais du matin ou du soir
    ai-je bien inscrit la [visite de contrôle du pacemaker] ?
    dis j'ai quoi mardi entre midi et deux
    je peux dire oui pour un ciné ce soir ou j'ai un truc ?
    il est prévu quand le [ramoneur], je dois vider le poêle avant
    c'est ce soir ou demain le [conseil de classe]
    entre le 20 et le 25 j'ai des rdv ? je voudrais poser des congés
    j'avais pas une [facture du plombier] à payer quelque part ?
    vendredi je finis assez tôt pour choper le train de 17h ?
    je fais quoi ce soir déjà, y a un truc qui me trotte dans la tête
    la [réunion syndicale] je l'ai mise à quelle heure
    est ce que lundi soir je peux caser le dîner chez Mehdi sans mourir
    c'est quand déjà la [réunion parents profs]
    est ce que j'ai [répondu au mail de la crèche] ou j'ai rêvé ?
    jsuis libre vendredi soir ou pas ? Sam propose un ciné
    à quelle heure je commence demain, matin ou coupé
    Qu'y a-t-il de prévu la semaine du 14 ? Ma fille voudrait descendre.
    y a un truc à rendre cette semaine ou jpeux souffler
    le [dentiste] c'était 9h ou 9h30
    quand est-ce qu'il faut rendre les clés du [gîte]
    ya encore des choses sur ma liste pour le [déménagement] ?
    j'ai pensé à [payer la nounou] ou pas
    Combien de jours reste-t-il avant l'[opération de la cataracte] ?
    mercredi aprem j'ai un trou ? Lucie veut m'emmener chez ikea
    quelqu'un vient pour les [compteurs] cette semaine nan ?
    c'est qui mon premier rdv demain
    la [garde] du 24 c'est jour ou nuit, j'ai un doute affreux
    elle est où déjà la [réunion de demain] et a quelle heure
    jtravaille le 25 ou j'ai réussi à y échapper
    qu'est-ce qui traîne depuis longtemps dans ma liste
    c'est bien cette semaine les [encombrants] ?
    est ce que le [cadeau de la maîtresse] est commandé, je sais plus qui devait
    À quelle date dois-je revoir le [docteur Lambert] ?
    combien de jours avant le [bac]
    ce soir g quoi
    jfinis à quelle heure vendredi
    la [pièce de théâtre] de Suzie c'est avant ou après les vacances
    rappelle moi ce que je devais dire à [Jean-Claude]
    j'ai encore combien de temps pour [contester l'amende]
    y a pas un [anniversaire] ce mois ci que j'oublie
    j'avais pas un truc à 14h ?
    [assurance du camion] c'est renvoyé ou ça traîne toujours ?
    dimanche on peut dormir ou y a [match] encore
    qu'est ce que j'avais promis à la [prof de violon]
    prochain [jour de repos] c'est quand, dis moi que c'est bientôt
    tu sais si j'ai rendu le [formulaire du camp de jour]
    reste beaucoup sur ma liste de ce matin ou on voit le bout
    il me faut l'heure du [train de samedi]
    Ai-je quelque chose le jour de l'Ascension ?
    c'est à qui le tour pour les [poubelles]
    l'[oral] il est dans combien de dodos`,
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
    par quoi je commence là, j'ai 12 trucs et zéro cerveau
    je fais quoi en premier
    [mémoire] ou [ménage] d'abord ? sois honnête
    les enfants dorment, j'ai une heure devant moi, c'est quoi le plus urgent
    y a le toit, les bêtes, la paperasse... je m'y prends par quel bout
    [haie] ou [vidange], qu'est ce qui presse le plus ?
    dis moi juste une chose à faire, une seule
    Que me conseillez-vous de faire en premier ce matin ?
    jcommence par quoi sérieux, maths ou histoire, non rien du tout en fait, choisis
    50 couverts ce soir et rien n'est prêt, quoi en premier
    [fiches] ou [dm] ??
    donne moi le truc le plus rapide de la liste, que j'aie l'impression de servir à quelque chose
    tout est urgent, tout clignote, je prends quoi
    [maquette] ou [URSSAF], laquelle me fera le moins mal
    une tâche facile pour démarrer, steuplait
    Par laquelle de ces démarches vaut-il mieux commencer ?
    j'ai les [fonds de sauce], la [mise en place] et l'[inventaire], je démarre par quoi
    chui levé il est 15h et ya trop de trucs, donne moi juste le premier
    entre les [macarons], la [paperasse] et le [ménage du labo], c'est quoi le plus urgent
    tout est urgent selon le chef. toi tu dis quoi en premier
    bain, devoirs ou linge, je sais même plus par où attaquer
    jai dm de maths, chambre et le chien, par quoi jcommence pr que maman gueule le moins
    ya le [repassage], la [déclaration à la CAF] et les [faire-part], jprends quoi d'abord pendant qu'ils sont au parc
    les trois hurlent, le four sonne et quelqu'un est à la porte, je fais quoi là
    visa, assurance ou logement, lequel en premier pour pas tout foirer
    10 onglets ouverts, 3 rendus, 1 cerveau. par quoi je commence ??
    j'ai du temps jusqu'à 15h, je fais quoi en premier : [TD d'algèbre], [vaisselle] ou [dossier CAF]
    bon je suis à la bu, assise, motivée, c'est quoi le truc numéro 1
    entre [rappeler la sécu], [faire mes exercices] et [me laver les cheveux], jai de l'énergie pour un seul truc
    chu tout mêlé, tout est en retard à cause de l'hospitalisation, on commence où
    jai une heure avant que la fatigue tombe, le plus important c'est quoi
    maman, le linge ou la paperasse... choisis pour moi
    j'ai la [newsletter], la [maquette] et la [TVA], et zéro envie, dans quel ordre
    Trois dossiers, tous « prioritaires » : lequel mérite mon attention ce matin ?
    17 tâches, 2h avant la crèche, je commence par laquelle
    [rappeler le client fâché] ou [finir le chiffrage], dis moi juste lequel avant l'autre
    Entre [désherber l'allée], [semer les haricots] et [nettoyer la serre], que me conseillez-vous pour commencer ?
    J'ai devant moi une pile de courriers haute comme un missel. Par lequel commencer ?
    Il est neuf heures, tout m'appelle à la fois, par quoi débuteriez-vous ?
    Dois-je d'abord [répondre au notaire] ou [préparer la chambre d'amis] ?
    les [freins], la [batterie] ou la [rouille], jpeux en faire qu'un avant la nuit
    scanner, trier ou tirer, par où je prends mes 12 pellicules
    graines, tondeuse ou poulailler ? il me reste deux heures de soleil
    j'ai commencé 5 projets, dis moi lequel je finis en premier
    linge moisi, poubelle qui coule ou le chat qui vomit, je choisis quoi
    vaisselle, chien malade ou tonton qui chante, la priorité c'est quoi
    j'ai une heure devant moi et un désastre derrière, je m'occupe de quoi
    par quoi en premier la
    impôts ou vaisselle d'abord
    trop de trucs lequel maintenant
    le plus urgent la maintenant
    j'ai le linge qui attend dans la machine, le dossier de la MDPH à moitié rempli et le chat qui a vomi sur le tapis, je prends quoi en premier
    J'ai voulu tout commencer en même temps ce matin et résultat rien n'est fini, il est 15h, dis-moi par laquelle je dois m'y remettre
    entre les mails, le rapport et la valise pour ce soir je tourne en rond dans mon salon depuis une heure, choisis pour moi
    Ma batterie est à 9 pour cent et moi aussi, je ne peux faire qu'une seule chose avant ce soir, laquelle ?
    choisis toi, moi j'arrive pas, maths ou anglais d'abord
    allez fais ton boulot de chef, je commence par laquelle
    j'ai trois trucs urgents et un seul café, on attaque lequel ?
    Je suis à vos ordres, quelle est la première corvée de la journée ?
    J'ai six lignes dans ma liste et une demi-heure, je pioche où ?
    Par laquelle de ces corvées me conseillez-vous de débuter ?
    philo ou ses mort et je commence par svt
    à deux mois du jour J, c'est quoi la priorité absolue dans ma liste ?
    je sors de nuit, j'ai la force pour un seul truc, lequel
    toiture, gouttière ou portail, je m'y colle dans quel ordre
    Tout est urgent, tout le monde m'appelle, dis-moi juste le premier
    entre l'appel à la sécu et l'appel à la mutuelle, lequel fait le moins mal en premier ?
    je sens que je vais scroller, vite, un truc, n'importe lequel, par quoi je commence
    grosse ou petite tâche d'abord ?
    Devant cette montagne de dossiers, quel est le plus pressé ?
    rendu 3D, facture, sieste, tu choisis l'ordre
    ma journée est un bordel, je fais quoi en partant
    balade, ménage ou boulot, qu'est-ce que je fais d'abord avant qu'il pleuve
    j'ai 4 fiches à faire et 1h, laquelle rapporte le plus
    la boîte mail déborde et le téléphone sonne, je commence par où mon dieu
    on part dans 2h et rien n'est prêt, vas y, premier truc
    Il y a la vaisselle, le lit et le courrier, par quoi attaquer, je suis un peu lasse
    carton cuisine ou carton salle de bain en premier ?
    les devoirs, le bain ou le repas, à 19h avec un seul cerveau, je fais quoi d'abord
    mixer, manger, dormir : dans quel ordre
    si je devais ne faire qu'une chose avant midi ce serait laquelle
    service dans 3h, les fonds, les légumes ou les desserts ?
    vas-y prends les commandes, quelle tâche maintenant ?
    reste trois choses et 40 minutes avant la crèche, fais le tri pour moi
    bon je me retrousse les manches, c'est quoi le plus vieux truc de la liste, que j'attaque par là
    je me lève à 15h et j'ai le linge, la banque, le chat à vermifuger, je commence par quoi
    le pare brise ou la vitrine, qui passe en premier à ton avis
    plonge, légumes ou livraison ? dis moi un truc je bug
    entre les poux, la lessive et le mot de la maîtresse je prends quoi d'abord
    j'ai 1h avant la sortie d'école, je m'attaque à quoi
    j'ai lessive, dissert et apéro, dis moi l'ordre qui me fait pas culpabiliser
    jdémarre par le mail au prof ou par la vaisselle qui bouge toute seule
    mes papiers font une montagne, je tire lequel en premier
    3 coups de fil à passer et de l'énergie pour un, lequel
    par où j'attaque ce matin sachant que je tiens debout jusqu'à 11h environ
    jsuis noyée entre l'hosto, le boulot et mon père, donne moi juste une chose à faire
    les mails, le rapport ou respirer ?
    commence par quoi, l'oursin ou l'impôt ?
    17 onglets, 3 urgences, 1 cerveau. je fais quoi là maintenant
    J'ai le courrier, le poulailler et la vaisselle. Par lequel me conseillez-vous de commencer ?
    Entre la lettre au préfet et le détartrage de la cafetière, que feriez-vous d'abord ?
    Trois factures, un pantalon à ourler et le chat à peigner : dans quel ordre, je vous prie ?
    Je dispose d'une heure avant l'autocar. Quelle tâche mérite cette heure ?
    réparer l'évier du van ou coudre les rideaux, t'en penses quoi toi, par quoi j'ouvre le bal
    j'ai la glaise qui sèche, le chien qui gratte et le pain qui lève, qui gagne ??
    dis moi un truc : l'aquarium qui verdit ou la guitare sans cordes ?
    2h devant moi, 11 projets commencés, lequel je termine pour une fois
    un évier bouché, deux enfants verts, un rapport pour demain : je m'occupe de quoi là tout de suite
    le proprio, l'école et ma soeur attendent tous une réponse, à qui je parle d'abord
    j'ai le linge, les mails et la vaisselle, par quoi je commence là
    trois deadlines ce soir, laquelle en premier ?
    le four à nettoyer ou le mail au boss d'abord ?
    je suis planté au milieu du salon, donne moi un seul truc à faire
    j'ai une heure devant moi, je prends quoi en premier
    y a 15 trucs partout je sais même pas par quoi attaquer
    j'ai 40 minutes avant la sortie de l'école, je fais quoi en premier
    Choisis pour moi, je tourne en rond dans la cuisine depuis tantôt
    les devis, le linge, le dossier… je prends lequel
    dis moi juste une chose à faire et je la fais
    c'est quoi le plus urgent là tout de suite
    la maison est un champ de bataille, par quel bout je la prends
    j'ai zéro énergie mais faut que j'avance, y a un truc facile pour démarrer ?
    ok la liste est longue, lequel ferait le plus de dégâts si je le zappe ?
    entre les copies et le ménage, tranche
    ok jai bu mon café, on commence par koi
    Tout me paraît important. Qu'est-ce qui l'est vraiment ce matin ?
    un truc après l'autre, ok, mais lequel est le un
    je suis assise au milieu des cartons, dis moi quoi faire mtn
    laquelle de mes tâches prend moins de 5 min
    pause finie, c'est quoi le prochain truc`,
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
    combien de fois j'ai [nagé] ce mois-ci
    j'en suis à combien de jours pour la [lecture] ?
    je tiens bien mes habitudes ce mois ci ou c'est la cata
    combien de fois j'ai joué d'l'[accordéon] ce mois-ci ?
    Suis-je régulier dans ma [marche] ?
    jsuis à combien de jours d'affilée pour les [pompes]
    est ce que j'ai été à la [salle] la semaine dernière ? Kenza dit que non
    ça fait combien de vendredis que je [facture] ?
    où en est mon [yoga] ce mois-ci
    ça fait combien de jours que je [fume pas] ?
    jsuis à combien de [séances de natation] ce mois ?
    on en est où de notre défi, une [semaine sans écran à table]
    je tiens depuis quand sans [crier le matin] ?
    Où en est ma série de [réveil à 7 h] ?
    mon [portugais], combien de jours d'affilée ?
    combien de jours que je [bois pas], j'ai besoin de voir le chiffre
    ça fait combien de vendredis que je [vide ma boite] sans faute
    le [vélotaf], j'en suis à combien de trajets ce mois-ci
    Depuis combien de semaines vais-je à la [gymnastique douce] ?
    Combien de fois suis-je allé à la [piscine] depuis janvier ?
    combien de fois j'ai [grimpé] ce mois-ci
    ça fait combien de jours que j'ai pas [joué en ligne]
    [piano] combien de fois ce mois
    la psy va me demander lundi si je me suis tenu à ce qu'on avait dit, ça donne quoi la [méditation] ces derniers temps ?
    alors docteur, je m'en sors comment avec mes [10 000 pas] ?
    Ai-je tenu ma [promenade] quotidienne ce mois-ci ?
    ça fait combien de jours sans [fumer] ?
    combien de séances de [natation] en février
    est-ce que je dors mieux depuis que je fais ça ou c'est pareil
    je suis à combien de jours d'affilée pour l'[écriture] ?
    et les [vitres] ça fait combien de temps
    tu peux me dire si je suis régulière sur le [sucre]
    combien de jours sans [achat] depuis le début du mois ?
    ça donne quoi mon [arrêt de la clope], combien de jours ?
    j'en suis où avec mes [étirements du poignet]
    on en est à combien de soirs avec [brossage de dents sans hurler]
    Ai-je bien tenu ma [gymnastique du dos] ce mois-ci ?
    les [15 min de lecture] de Tom, ça fait combien de jours d'affilée
    ma série [pas de tel au lit] elle tient encore ?
    combien de fois j'ai fait [piscine] ce mois ci
    ça fait combien de jours [sans alcool] ?
    j'ai tenu combien de [repas à table] cette semaine
    combien de soirs j'ai réussi à [couper les notifs] ?
    j'ai été combien de fois au [cours de néerlandais] depuis septembre
    Depuis combien de jours suis-je fidèle à ma [promenade après dîner] ?
    Combien de pages ai-je lues, ou plutôt combien de soirs de [lecture] ce mois-ci ?
    combien de semaines que je tiens ma [garde au centre]
    ma série de [pompes] est morte ou vivante
    je tiens depuis combien de jours [ne pas écrire à mon ex]
    j'ai tenu combien de jours de suite la [marche] ?
    je suis régulier au [piano] ou je me raconte des histoires
    ça fait combien de jours que j'ai pas [couru]
    j'en suis à combien de jours sans [fumer]
    j'ai tenu combien de fois la [muscu] ce mois ci
    ça fait combien de jours d'affilée que je [dessine] ?
    est-ce que je tiens mon truc du [lit fait] ou c'est la cata
    le [sport] ça donne quoi depuis janvier
    combien de fois j'ai fait mes [exos de dos] depuis lundi
    jsuis toujours sur ma série avec la [flûte] ou je l'ai cassée hier
    ça se passe comment mes habitudes, soyons honnêtes`,
  'bill.ask': `
    quelles factures ne sont pas encore payées
    il reste des factures à payer
    j'ai encore des factures impayées
    qu'est-ce que je dois payer d'ici lundi
    qu'est-ce que je dois encore payer cette semaine
    il me reste quoi à régler ce mois-ci
    quels prélèvements passent avant le 20
    qu'est-ce qui sort encore de mon compte ce mois-ci
    ils me prélèvent quand la prochaine fois
    c'est débité quand la prochaine fois
    ça repasse quand sur mon compte
    tous mes abonnements ça fait combien en tout
    combien partent en abonnements en février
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
    mon [forfait] se termine quand
    c'est quand le prélèvement de l'[EDF] ?
    [Spotify] ça me coûte combien déjà, j'ai un doute sur le tarif étudiant
    la [mutuelle] ça me coûte combien par an en fin de compte ?
    qu'est-ce qui part de mon compte le 1er
    quelles factures tombent la semaine prochaine, j'attends le virement des Girard
    [crunchyroll] c prélevé quand, jai 4 euros sur mon compte
    quelles charges fixes j'ai pour le resto en décembre
    jpaye koi tous les mois au juste
    j'ai des essais gratuits qui vont devenir payants là ?
    combien me coûte [Adobe] sur une année, que je pleure un bon coup
    À quelle date le [crédit] est-il débité ?
    on paye combien d'[électricité] par mois à la boulangerie déjà
    c'est quel jour que [Netflix] est prélevé
    tous mes abonnements mis bout à bout ça fait combien
    on paie combien pour le [solfège] par trimestre
    combien ça nous coûte tous les mois les activités des enfants au total
    la [cantine] est prélevée quand ? j'ai 60 euros sur le compte
    qui paie combien pour l'[électricité] de la coloc déjà
    quand est ce que le [forfait Free] passe à 20 balles
    il sort quand de mon compte le [loyer]
    elle me rembourse combien la [mutuelle], non attends, je paie combien surtout
    ça me revient à combien la [location du lit médicalisé]
    je dépense combien en logiciels tous les mois
    à combien se monte mon [3e pilier] par an
    jpaie quoi comme [assurance pro]
    Combien coûte déjà la [cotisation de la chorale] ?
    Quel est le montant de ma [complémentaire santé] ?
    Quelles sont mes dépenses fixes chaque mois, je vous prie ?
    l'[assurance de la 205] c'est combien à l'année
    je claque combien par mois en loisirs à peu près
    combien me coute le [cheval] par mois, non, attends, ne réponds pas. si, vas-y
    qu'est ce qui doit encore sortir de mon compte ce mois ci
    le [crédit conso], c'est combien par mois exactement
    [edf] combien deja
    total abonnements par mois
    prochaine [assurance auto] quand
    la banque m'a appelée parce que je suis à découvert et je comprends pas, qu'est ce qui est prélevé en début de mois ?
    mon coloc jure qu'il me paie trop depuis janvier et il a peut être raison, on est à combien pour l'[internet] ?
    on doit faire notre budget avec le conseiller et j'ai aucune idée des chiffres, je paie combien de charges fixes par mois en tout ?
    sois honnête avec moi, combien je claque en abonnements
    rappelle moi le prix de la [box] s'il te plaît, je négocie là tout de suite
    c'est normal que la [fibre] soit passée à 38 ou c'était déjà ça avant ? toi qui as tout vu
    qu'est-ce qui tombe le 10 ?
    Quel est le montant de ma [complémentaire santé] à présent ?
    au total les enfants me coûtent combien par mois ? non en fait dis-moi pas. si, dis-moi
    quels abonnements sont pour la boîte et lesquels sont pour moi
    après les prélèvements du 5 il doit me rester quoi
    le [crédit du camping-car] finit quand
    combien nous coûte la maison par an, tout compris
    la [salle] me prélève le combien ?
    j'ai déjà compté la [tontine] ce mois ou pas encore
    c'est lequel qui coûte le plus cher de tous mes abonnements ?
    Mon abonnement [CFF] est valable jusqu'à quelle date ?
    mes charges du salon ça fait combien en tout là
    il y a encore des trucs que je paie et dont je me sers pas ?
    combien je paye déjà pour la [mutuelle du bâtiment]
    la [carte de pêche] elle est prélevée quand ?
    cb me coûtent tous mes trucs de la saison, appart et forfait compris
    la [cantine] est débitée quand, faut que ça tombe après la pension
    dis, combien on sort par mois pour les [activités des filles]
    j'ai combien d'abonnements en double depuis que jsuis partie en erasmus
    qui paye l'[électricité] ce mois ci, Inès ou moi
    la [licence Adobe étudiante] elle repasse plein tarif quand
    combien ça me coûte par mois la [location du scooter électrique]
    le [fauteuil releveur] de mamie, on le paie encore ou c'est fini
    le [parking de la gare] il me coûte combien par an en fait
    À combien s'élève désormais l'abonnement au [Francis Lefebvre] ?
    est-ce que je paie encore [LinkedIn Premium] ? ça sent l'essai gratuit oublié
    c'est quel jour que passe le prélèvement de la [mutuelle pro]
    Quel est le montant mensuel de la [complémentaire santé], à présent ?
    Combien nous coûte l'[emplacement du camping-car] à l'année ?
    combien je donne à l'année au [GDS apicole] déjà ?
    ça me coûte combien l'[entrepôt des flippers] chaque mois, sans mentir
    y'a pas un truc serrurerie dans mon [assurance habitation] et je paye combien pour ça
    la [concession au cimetière] c'est payé pour combien d'années déjà
    c'est quand que l'[assurance habitation] est prélevée ?
    c'est combien déjà mon [forfait] par mois
    y a quoi qui part le 5 ?
    je paye combien d'abonnements en tout, sois honnête
    ça me coute combien tous mes abos au total
    il tombe quand l'[abonnement du tram] ?
    combien je raque pour l'[assurance] de la caisse déjà
    qu'est ce qui va être prélevé d'ici la fin du mois
    c'est quoi cet [Adobe] à 24 euros, c'est mensuel ?
    combien me coûte le [chien] par mois, assurance comprise
    c'est quel jour que le [crédit auto] part
    Quel est le montant de ma [taxe foncière], déjà ?
    j'ai pas deux abonnements qui font la même chose par hasard
    la [cotisation du syndicat] c'était 11 ou 14 par mois
    yaura quoi comme prélèvements après le 10, jsuis déjà à découvert
    je paye encore [Dropbox] moi ?
    y a encore des prélèvements qui tombent cette semaine ou je peux souffler
    l'[assurance habitation] elle passe quel jour
    je paie combien pour [canal+] déjà, ça m'a l'air énorme
    c'est lequel de mes abonnements le plus cher
    la [cantine] c'est combien par mois, mon ex me demande pour sa moitié
    Mis bout à bout, à combien s'élèvent mes frais fixes ?`,
  'food.ask': `
    y a quelque chose qui périme bientôt
    qu'est-ce qui périme cette semaine
    qu'est-ce qui arrive à date
    est-ce qu'un truc va se périmer
    on a des [antidouleurs] à la maison
    il y a encore des [bougies] chez nous
    on a du [désinfectant] quelque part
    la [crème] est bonne jusqu'à quand
    il tient encore combien de temps le [lait]
    qu'est-ce que je peux cuisiner avec des [poireaux], du [jambon] et un [œuf] ? vite fait
    j'ai des [poivrons], du [riz] et un peu de [chorizo], une idée pour ce soir
    il reste un demi [chou-fleur] et du [comté], je pourrais faire quoi
    je peux faire quoi avec ça ce soir
    tu as une idée de plat avec tout ça
    donne-moi une recette avec du [saumon] et des [haricots verts]
    il me faut une idée pour les [cuisses de poulet] avant qu'elles tournent
    que des [tomates en boîte] et des [pâtes] dans le placard, on mange quoi alors
    propose-moi un truc avec des [champignons] et de la [crème]
    quoi faire avec une [aubergine] et de la [feta], sans ail
    des idées pour des [saucisses] et une [patate] toute seule ?
    tu ferais quoi avec des [épinards] et des [œufs]
    on peut faire quoi de bon avec un reste de [poulet] et deux [carottes]
    tu me conseilles quoi avec des [lentilles] et des [carottes]
    comment je transforme du [pain dur] et du [fromage] en dîner
    un truc rapide avec ce que je viens de te dire ?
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
    du [fromage] dans le frigo
    il reste des [oeufs] ?
    qu'est ce que je peux cuisiner avec ce qu'on a, en 15 min max et que les enfants mangent
    le [jambon] il est encore bon ou pas
    j'ai quoi au frigo, je suis devant monop et je sais plus
    est-ce qu'on a encore du [beurre] à la cave ?
    avec des blettes et du lard jfais quoi
    le [poulet] tient combien de temps au frigo une fois cuit
    il y a-tu de quoi souper sans sortir ? il fait moins 24
    ya un truc à grailler a la maison ou jprends un tacos
    combien de temps ça se garde une [sauce bolo] décongelée
    avec du poulet, des falafels et zéro motivation on fait quoi
    on a encore de la [crème liquide] ou faut que j'envoie quelqu'un ?
    qu'est-ce qui périme bientôt ?
    qu'est-ce qui va se perdre au frigo
    y a quoi à finir en premier dans le frigo
    une idée de recette avec panais, betterave et du courage
    est-ce que j'ai encore du [cumin] quelque part ?
    le [tofu] ouvert depuis lundi ça passe encore ?
    Y a-t-il quelque chose pour le dîner de ce soir ?
    il me reste du [riz] à la maison ou pas, flemme de repasser au magasin
    je peux me faire quoi à 6h du mat avec des [pois chiches] et une [tomate] fatiguée
    jusqu'à quand il est bon le [poulet] que j'ai pris jeudi
    ya quelque chose au frigo pour faire un souper en dix minutes, je finis à 22h
    Reste-t-il du [sirop de grenadine] pour les petits ?
    ya de quoi faire des [tartines] pour demain ou jdois courir au night shop
    le [lait de croissance] ouvert dimanche, il est encore bon ?
    qu'est-ce que je peux mettre dans une gourde avec des [bananes] trop mûres
    ya moyen de faire un truc avec du [thon] et des [tortillas] ou c'est chelou
    est ce que les [oeufs] périmés depuis 4 jours ça tue
    le [tofu] ça se garde combien de temps une fois ouvert
    le [saint-marcellin] au lait cru dans le frigo jpeux ou pas, enceinte de 5 mois
    ya un plat tout prêt quelque part ? j'ai qu'un bras valide
    j'ai quoi à manger qui demande zéro effort
    reste-t-il de la [compote sans sucre] pour papa
    ya quoi de mangeable ici sans faire de vaisselle
    jpeux faire une sauce avec la [crème] ouverte depuis une semaine ?
    ya des restes pour ma gamelle de demain ?
    est-ce que j'ai du [parmesan] à la maison ou je descends à Châtelet
    Nous reste-t-il du [pastis] ? Raymond arrive.
    Jusqu'à quand peut-on conserver un [rôti de veau] cuit ?
    Que pourrais-je préparer avec des [poireaux], un peu de [crème] et trois convives imprévus ?
    Y a-t-il encore de la [farine de sarrasin] dans le placard du haut ? Je ne monte plus sur l'escabeau.
    avec du [miso], des [aubergines] et un reste de [riz], tu vois quoi
    ya encore du [beurre] ou c'est une pellicule dans la boite
    les [truites] de samedi, elles tiennent jusqu'à quand au frigo
    j'ai de quoi faire une [pâte à pizza] là tout de suite ?
    y'a un truc à manger qui est pas un condiment dans ce frigo
    quoi faire avec 2 [carottes], une boite de [maïs] et un coeur brisé
    encore des [oeufs] ou pas
    quoi a manger ce soir
    [creme fraiche] encore bonne ?
    [riz] encore en stock
    diner avec [courgettes] et [feta]
    mon coloc cuisine jamais et là il veut impressionner une fille, on a quoi dans les placards pour faire un truc correct avec des [pois chiches] ?
    il est 21h, j'ai rien mangé, j'ai la flemme de ressortir et il pleut, il reste de la [pizza] au congélateur ou je rêve ?
    les œufs étaient déjà là quand je suis rentrée de vacances et j'ai jeté la boîte, ils sont bons jusqu'à quand les [œufs] ?
    Mon petit-fils ne supporte plus le gluten et il vient déjeuner tout à l'heure, qu'est-ce que je peux lui faire avec ce qu'il y a ici ?
    Et reste-t-il du [gruyère], à votre avis ?
    quest-ce que tu me cuisinerais toi avec du [chou rouge] et trois [saucisses]
    on a de quoi faire une [mousse au chocolat] ? dis oui dis oui dis oui
    tu crois que les [moules] d'hier soir ça passe encore
    il nous reste du [parmesan] ?
    Le [pâté de campagne] entamé mardi se garde jusqu'à quand ?
    ya quoi dans le frigo qui se mange sans cuisiner
    combien de temps ça tient une [purée maison] au frigo
    on cuisine ça comment des [blettes] sans que ça ait le goût de blettes
    est-ce que j'ai encore des [lentilles] dans le placard du haut
    le jus de la [choucroute], ça se garde ?
    avec du [thon] et des [pâtes] on fait quoi d'autre que des pâtes au thon
    y reste-tu du [jambon] pour les lunchs des enfants
    les [sandwichs] de ce midi sont restés trois heures au soleil, encore mangeables ou pas
    du [céleri branche], ça se mange avec quoi à part de la volonté
    j'ai quoi comme truc sucré sous la main
    y a t'il du [curcuma] ou j'ai tout mis
    la [blanquette] de maman je peux la congeler ?
    Les [rognons], cela se conserve combien de jours ?
    vous pensez que le [surimi] ouvert de samedi il est safe
    est ce qu'on a des trucs sans lait pour son goûter
    qu'est ce que j'ai de protéiné qui se mange froid
    Il y a encore de la [glace] ou son frère est passé par là
    faut dessaler la [morue] combien de temps ?
    j'ai du [gingembre] quelque part ?
    une idée pour passer quatre kilos de [courgettes] avant qu'elles m'enterrent
    la [soupe] que j'ai congelée en septembre, elle est encore valable
    on a de la [farine] type 00 ou que de la normale ?
    qu'est-ce qui périme en premier là-dedans ?
    reste de la [salade de riz] au frigo des vestiaires ou Kevin a tout torpillé ?
    je peux faire quoi avec [pois chiches] et [feta] qui tienne 10h dans un sac à dos
    le [reblochon] ouvert dimanche il est encore mangeable ?
    est ce qu'on a de quoi faire des [crêpes] pour 9 gamins
    ces [yaourts à boire] sont bons jusqu'à quand
    qu'est ce que je peux cuisiner avec [semoule] [courgettes] et un ado qui mange pas de courgettes
    ya encore des [petits suisses] ou je ruse
    la [soupe au pistou] congelée en août on peut encore ou pas
    le truc dans le pot bleu, ce [kéfir], ça se garde longtemps ouvert ?
    ya moyen de faire un truc mangeable avec [tortillas] + [petits pois] + [ketchup]
    il reste de la [pâte à tartiner] ou Gus a encore frappé
    les [oeufs mimosa] de dimanche, une femme enceinte elle peut encore ?
    y a quoi de froid à manger qui demande zéro minute debout
    il me reste du [guarana] ou du moins un truc qui réveille sans ordonnance
    les [raviolis frais] d'hier soir ils passent la semaine ou faut les manger
    avec une boîte de [thon], des [câpres] et la fin du mois on fait quoi ?
    on a encore du [thé noir] en réserve au bureau ?
    Un [camembert] entamé il y a dix jours est-il encore un camembert ou déjà un danger ?
    Reste-t-il du [porto] pour recevoir une dame ?
    Que pourrais-je préparer avec des [blettes] et un reste de [riz], pour un homme qui vient d'apprendre à cuisiner ?
    mon [kombucha] a une peau bizarre, encore bon ou pas
    il me reste du [bicarbonate] ou j'ai tout mis dans la teinture
    reste-t-il des [pastilles au miel] quelque part, j'ai plus de souffle
    il reste quoi pour 4 jusqu'à jeudi, à part les [coquillettes]
    on mange quoi ce soir avec des [tortillas] et un tournevis
    il reste de quoi faire à manger dimanche soir ?
    je peux faire quoi avec ce qu'il y a là, sans sortir
    on a encore du [riz] ?
    la [crème] elle est bonne jusqu'à quand déjà
    une idée de repas avec des [courgettes] et un reste de [feta] ?
    est-ce qu'il reste une boîte de [pois chiches], je suis encore au magasin
    y a quoi dans le congélo en vrai
    qu'est-ce qui périme en premier dans mon frigo
    Avons-nous assez d'[œufs] pour une omelette de quatre personnes ?
    le [jambon] ouvert dimanche, encore mangeable ou pas
    j'ai des [lentilles] quelque part non ? je peux les faire en salade ?
    combien de [yaourts] il me reste, les gosses négocient
    on a de quoi faire des [crêpes] ce soir ?
    du [vin blanc] pour la sauce, j'en ai ou je fonce chez l'épicier
    faut que je cuisine quoi avant que ça tourne
    il reste des [oeufs] ou je m'arrête au dépanneur ?
    je peux faire quoi avec des [lentilles] et un vieux [poireau]
    le [saumon fumé] ouvert ça se garde combien de jours
    keske jpeux grailler ya rien dans ce frigo ou bien ?
    est-ce qu'on a du [lait de coco] quelque part, j'ai lancé un curry comme une débile
    les [yaourts] périmés d'avant hier on les mange quand même nan
    qu'est-ce qui va se perdre dans mon frigo si je le mange pas ce soir
    on a encore des [sardines] à la cave, ou Opa a tout pris
    ptite question, des [moules] achetées hier midi c'est encore safe ?
    de quoi faire un [gâteau] j'ai ou pas, l'anniv est dans 2h
    elle est encore bonne la [soupe] de dimanche
    jme rappelle plus si y a du [parmesan] à la maison
    combien il nous reste de [bocaux de tomates]
    trois [oeufs], du [riz], une [courgette] triste, t'as une idée ?
    le [poulet] de mardi il est mort ou il tient encore
    yaurait pas un [chocolat] planqué quelque part dans cette maison`,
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
    les calories d'un œuf
    j'ai mangé quoi hier midi ?
    est-ce que j'ai avalé un truc depuis ce matin, je tremble un peu
    qu'ai-je mangé dimanche ? le docteur me le demande
    dis c'était quoi mon souper d'hier
    j'ai mangé quoi de vert cette semaine, sois gentil
    hier soir après le service jai mangé un truc ou direct au lit ?
    qu'est-ce que maman a mangé hier ?
    jai sauté combien de repas cette semaine, je crois que j'oublie quand je code
    qu'est ce que j'ai mangé hier midi ? j'ai le ventre en vrac
    combien de fois j'ai bouffé au fast food cette semaine, sois honnête
    il a mangé quoi à midi le petit, je l'avais noté ?
    elle a mangé combien de fois des pâtes cette semaine la petite
    j'ai mangé un légume cette semaine ou pas
    à quelle heure j'ai mangé pour la dernière fois ? jtremble un peu
    combien de fois ai-je mangé de la charcuterie ce mois-ci ? Le cardiologue va poser la question
    j'ai mangé quoi hier soir, ça m'a calé jusqu'à midi
    j'ai diné à quelle heure hier, le gastro veut un relevé
    Qu'avais-je mangé dimanche, avant ce malaise ? Le médecin me le demande.
    jai mangé quoi avant ma meilleure course, tu l'as gardé ?
    est-ce que j'ai seulement mangé aujourd'hui ??
    quoi hier midi deja
    j'ai des plaques rouges partout depuis ce matin et l'allergologue veut savoir, j'avais mangé quoi hier soir ?
    au fait je t'ai dit ce que j'avais mangé à midi ? j'ai un trou
    Qu'ai-je donc mangé dimanche, mon ventre s'en souvient mieux que moi
    j'ai mangé qqch à midi ou pas jme rappelle mm plus
    j'ai pris un petit déj aujourd'hui ?
    hier j'avais mangé quoi le soir, faut que je l'écrive pour l'éducatrice
    montre moi ce que j'ai mangé depuis lundi
    J'ai mangé combien de fois aujourd'hui, le diabéto demande
    Marcel a-t-il dîné hier ? Il soutient que non
    qu'est-ce que j'ai mangé la veille de ma crise de goutte ?
    j'ai mangé quoi ce midi ? j'ai un trou, et mal au bide
    elles ont mangé quoi hier soir chez moi ? leur père demande, comme si c'était un interrogatoire
    dis j'ai pris quoi au petit dej ce matin, jme sens vide
    j'ai déjeuné ou j'ai rêvé que je déjeunais
    hier midi j'ai mangé quoi ? le ticket resto demande pas mais ma femme oui
    Qu'ai-je mangé à midi ? La diététicienne veut le détail et je n'ai que des impressions.
    c'était quoi mon repas de midi, j'ai teint jusqu'à 16h je me rappelle rien
    on a mangé quoi le jour où on s'est disputés, lundi je crois ? que je l'évite
    je mange quoi ce soir, j'ai zéro inspi et 15 min
    j'ai déjà mangé aujourd'hui ? j'ai perdu le fil avec tout ce taf
    j'ai mangé quoi hier midi déjà ?
    est-ce que j'ai mangé assez de légumes cette semaine
    c'était quoi mon souper de lundi
    jai rien mangé depuis ce matin ou j'oublie un truc
    ça fait combien de fois des [pâtes] cette semaine
    j'ai pris un petit dej aujourd'hui ?
    à quelle heure j'ai mangé la dernière fois
    la semaine dernière au resto vietnamien j'avais pris quoi, c'était trop bon`,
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
    est-ce que je bois assez
    j'ai bu combien aujourdhui
    ai-je assez bu ? ma fille va encore me gronder
    je suis à combien de verres là
    combien d'eau depuis ce matin ? la sage-femme veut 2 litres
    j'ai bu assez aujourd'hui ? avec la chaleur des fours j'ai la tête qui tourne
    combien d'eau j'ai bu depuis ce matin, j'allaite et j'ai soif comme un chameau
    combien de verres d'eau j'ai au compteur
    est-ce que j'ai bu assez d'eau aujourd'hui, j'ai la tête dans le coton
    combien de verres depuis ce matin ? j'ai bu que du café il me semble
    Combien de verres d'eau ai-je bus ? L'infirmière insiste avec cette canicule.
    on a bu combien d'eau pendant la montée déjà, 2 ou 3 litres
    j'ai bu de l'eau aujourd'hui ou que des larmes
    combien de verres aujourdhui
    le doc veut que j'arrive à deux litres à cause de mes calculs et moi je compte jamais, j'en suis à combien depuis ce matin
    on en est à combien de verres ? d'EAU hein
    jsuis à cb d'eau la
    J'ai assez bu avec cette canicule ?
    j'ai bu combien de verres depuis que je suis malade ?
    il me manque combien pour mes 3 litres
    j'ai bu cb aujourdhui ? je me retiens à cause des 42 mètres d'échelle
    j'ai bu assez aujourd'hui pour l'allaitement ?
    cb de verres depuis ce matin ? on sue comme des bêtes sous le chapiteau
    j'en suis à combien de liquide aujourd'hui, j'ai droit à 800 ml pas plus
    Combien de verres d'eau ai-je bus depuis ce matin ?
    je suis à combien d'eau là ? je cours ce soir
    j'ai bu quoi depuis ce matin à part du café et mes larmes
    j'en suis à combien de verres ?
    j'ai assez bu aujourd'hui ou bof
    jsuis à combien d'eau la
    j'ai assez bu aujourd'hui ? j'ai la bouche sèche
    il me manque combien de verres pour être bon
    jai bu que du café aujourd'hui ou y a eu de l'eau quelque part`,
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
    est-ce que j'ai pris mon [levothyrox]
    j'ai pris mon [concerta] ou pas ? le trou noir
    est ce que la [ritaline] de midi c'est fait
    pris mes cachets ce matin ? je me souviens que du café
    ai-je pris mes gouttes pour les yeux ce matin ?
    la [metformine], c'est fait ou pas encore
    mon [vyvanse] je l'ai tu pris à matin ?
    jlai pris le [medikinet] ou pas, ma mère demande
    c'est bon pour l'[antibio] de midi ?
    à quelle heure j'ai pris mon dernier [doliprane]
    jai donné l'[aricept] hier soir ou c'est mon frère qui l'a fait ?
    la [sertraline], prise aujourd'hui ?
    Ai-je déjà avalé mon comprimé de [fer] ?
    jai pris ma [mélatonine] ce matin en rentrant ou je l'ai rêvé
    la [ritaline] de 13h, c'est fait ou pas ? grosse tournée j'ai zappé le fil
    avec tout ce bazar à la résidence, je sais plus si j'ai pris mon [Seresta]
    on lui a donné sa [Ritaline] avant l'école ce matin ? son père dit oui, la boite dit non
    la petite a déjà eu son [antibiotique] de midi ou c'est mon mari qui devait
    jai déjà mis la [crème pour l'eczéma] de Paul ce soir ?
    jai pris mon [Medikinet] ou jsuis juste nerveux
    est ce que jai pris deux fois la [fluoxétine] aujourd'hui, la boite est bizarre
    dis, mon [antihistaminique] c'est fait aujourd'hui ? j'éternue toute la bu
    Est-ce que je lui ai donné son [Aricept] hier soir ?
    la [cortisone] de ce matin, oui ou non
    [Tardyferon] pris ou pas pris, mon cerveau de grossesse a tout effacé
    le [Seroplex] d'aujourd'hui c'est pris ?
    j'ai pris mes [bêtabloquants] avant la présentation ou c'est juste le stress qui redescend
    le cachet de midi, le [Ritalin], pris ou resté dans le tiroir ?
    Ai-je pris ma pilule de [Synthroid] à matin ? Le pilulier est vide mais je me fie pas à lui.
    Le chat de la voisine a-t-il reçu son [Semintra] ce matin ? Je ne sais plus si c'est moi qui l'ai pris, non, je plaisante.
    le chien a eu son [Apoquel] ce matin ? il se gratte comme un forcené
    mon [antihistaminique] d'hier soir je l'ai pris ou pas, le foin me tue
    j'ai pris le comprimé contre le mal de mer, [Nautamine], ou je l'ai laissé à quai
    vu l'état dans lequel jsuis, est ce que j'ai pris mon [Concerta] ce matin
    l'[Augmentin] de midi, pris ou pas ? jdéballais les casseroles
    [pilule] hier soir oui ou non
    [fer] pris ou oublié ce midi
    antidouleur [tramadol] a quelle heure
    le téléphone a sonné pile quand j'avais la boîte dans la main et maintenant impossible de savoir, j'ai pris mon [bisoprolol] ou pas ?
    je suis tellement dans le brouillard avec cette grippe que je mélange les heures, c'était quand mon dernier [dafalgan] ?
    ma fille a vidé mon pilulier pour en faire une boîte à perles et je suis perdue, est ce que j'ai eu mon [kardégic] ce matin
    rassure moi, j'ai bien pris ma [venlafaxine] tout à l'heure ?
    attends attends, la deuxième [doxycycline], je te l'ai dite ou je l'ai juste pensée
    est-ce que j'ai déjà avalé ma [metformine] de midi, j'étais au téléphone avec ma fille
    qui a donné la [vitamine D] à Rose ce matin, c'était moi ?
    [Subutex] pris ce matin ? j'ai plus la boîte sous les yeux
    j'ai-tu pris ma [synthroid], je m'en souviens pu
    j'ai fait mon [insuline rapide] avant de manger ou pas ??
    Ai-je donné son [aricept] à Marcel ce soir ?
    l'[aerius] de Sacha, fait ou pas fait ?
    j'ai pris ma [thyroxine] avec le décalage ou j'ai dormi dessus
    je ne sais plus si j'ai pris l'[allopurinol], c'est pour la goutte
    [paroxétine] oui ou non ce matin, aide moi
    j'ai mis mes [gouttes pour les oreilles] ce matin ??
    le [doliprane] de 6h je l'ai avalé ou il est encore dans ma poche
    jai deja pris l'[ibuprofène] ou pas, mon épaule dit que non
    mon [antihistaminique] c'est fait ou pas, j'ai le nez dans l'ammoniaque
    le petit a eu sa [vitamine D] ce matin ou c'était hier
    Est-ce que j'ai donné son [Ritaline] à Sacha avant le collège ? Il dit que oui, donc j'ai un doute.
    Ai-je pris mon [Kardégic] ? Avec les enfants qui couraient partout, je ne sais plus.
    mon [comprimé pour le palu], je l'ai pris avant ou après mon voyage du week-end ?
    et mon [Escitalopram], pris ou pas pris ?
    la [Malarone] de ce soir c bon ou pas encore
    ma [Lantus] de 22h, piquée ou pas piquée ? je veux surtout pas la faire deux fois
    Ai-je bien mis l'[Aricept] dans le pilulier de maman pour ce soir ?
    tu sais si j'ai pris la [prégabaline] avant la kiné
    Le [Téralithe] d'hier soir, c'est coché ?
    pris mon [lévothyrox] avant le train ou pas ?
    Ai-je déjà pris mon comprimé d'[Amlor] aujourd'hui ? La boîte est au bureau, moi non.
    le [fer] c'est déjà avalé ou il est dans la poche de mon manteau
    Pourriez-vous me dire si j'ai pris mon [Lasilix] ce matin ? Je me suis laissé distraire par un merle.
    Ai-je donné son [Seresta] à sœur Bernadette, ou l'a-t-elle pris elle-même ?
    Mon [Xarelto] d'hier soir a-t-il été coché ?
    est ce que j'ai pris mes [gélules d'ail noir] ou c'est mon fils qui les mange
    j'ai pas déjà pris un [Zyrtec] tout à l'heure au milieu des bouleaux ?
    j'ai pris mon [Imodium] il y a une heure ou c'était hier, le temps n'existe plus
    est ce que j'ai déjà pris le [Seroplex], je me rappelle du verre mais pas du cachet
    je sais plus si j'ai pris mon [concerta]
    je me souviens plus si j'ai pris le [cachet] ce matin
    aucune idée si j'ai pris la [pilule] hier soir
    j'ai pris mon [Xyzal] ce matin ou pas ?
    jai pris mes cachets ce matin ???
    est-ce que j'ai coché la [pilule] hier soir
    le [sirop] du petit, je lui ai donné à midi ou c'était hier
    Ai-je déjà pris mon [Previscan] aujourd'hui ?
    à quelle heure j'ai pris le dernier [doliprane]
    j'ai un doute sur la [Ritaline], prise ou pas prise
    c'est noté que j'ai fait mon [insuline] de midi ?
    j'en ai loupé combien cette semaine
    la boite est ouverte mais je me souviens de rien, j'ai pris le [Concerta] ?
    mon mari dit que j'ai pris le [comprimé pour dormir], toi tu as quoi
    je l'ai déjà eue la [vitamine B12] du mois ?
    je prends ma [ritaline] à quelle heure déjà
    c'est à quelle heure mon [antibio] déjà ?
    mon [kardegic] c'est le matin ou le soir
    combien de fois par jour je prends le [spasfon] déjà
    elle est à quelle heure ma [pilule]
    à quelle heure je prends mon [traitement] d'habitude
    mes [gouttes] c'est combien de fois par jour chez moi
    rappelle-moi l'heure de mon [bisoprolol]
    est ce que j'ai pris mon [kardegic] ce matin, la boîte est ouverte mais bon
    j'ai donné l'[antibio] à Tom ou c'était hier ?
    me souviens plus si j'ai eu mon [strattera], tu l'as noté ?
    à quelle heure j'ai pris le dernier [spasfon]
    [vitamine D] c'est fait ce mois ci ?
    maman me jure qu'elle a eu son [eliquis], c'est vrai ?
    la [venlafaxine] de ce matin je l'ai bien eue hein
    j'ai déjà pris deux [nurofen] ou trois
    piqûre d'[insuline] faite avant le dîner, oui ou non ?
    j'ai les doigts qui sentent la menthe donc j'ai mis le [voltaren] ou pas ?
    le [somnifère] d'hier, un ou un demi
    Ai-je bien pris mes gouttes d'[homéopathie] avant la sieste ?`,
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
    ma semaine a donné quoi
    alors ma semaine, ça a donné quoi ?
    Qu'ai-je accompli cette semaine ?
    fais moi le bilan de la semaine, le bon et le moche
    j'ai l'impression d'avoir rien foutu de la semaine, c'est vrai ou pas
    alors, elle ressemblait à quoi ma semaine ? moi j'ai vu que des cartons
    fais moi un résumé de notre semaine, moi jai que des bribes
    j'ai fait quoi de ma semaine à part râler
    tu peux me dire comment s'est passée ma semaine, humeur et tout
    dis moi ce que j'ai vraiment fini cette semaine, faut que jremplisse mon reporting
    Pourriez-vous me faire un petit bilan de la semaine écoulée ?
    raconte moi ma semaine côté sport et sorties
    fais moi un petit retour sur ma semaine, doucement, elle a été longue
    j'ai l'impression d'avoir rien foutu depuis lundi et ça me déprime, tu peux me dire ce que j'ai vraiment fait cette semaine ?
    allez raconte moi ma semaine, fais semblant qu'elle était bien
    j'ai été bon cette semaine ?
    résume moi la semaine, j'ai l'impression d'avoir été sous l'eau
    elle a donné quoi ma semaine de révisions
    fais moi un point sur ma semaine stp, je dois en parler à ma tutrice
    c'était comment ma semaine par rapport à celle d'avant
    elle a ressemblé à quoi ma semaine, j'ai que des souvenirs de friteuse
    raconte moi ma semaine, j'ai l'impression d'avoir vécu dans ma voiture
    elle a donné quoi ma première semaine de boulot
    qu'est ce que j'ai fait de ma semaine à part attendre un coup de fil
    fais moi un résumé de la semaine, ma psy demande toujours et je dis « ça va »
    j'ai fait quoi cette semaine ? on me demande un « weekly » et j'ai que du vide
    Qu'ai-je donc accompli cette semaine ? Mon fils appelle ce soir et il aime les comptes rendus.
    j'ai fait quoi de beau cette semaine à part du macramé
    elle était comment ma semaine, y'a eu autre chose que des catastrophes ?
    alors elle a donné quoi ma semaine ?
    elle a donné quoi ma semaine ?
    fais moi le bilan des 7 derniers jours
    j'ai été productif cette semaine ou j'ai fait semblant
    sept jours que j'essaye de tenir le cap, ça ressemble à quoi vu d'en haut`,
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
    quand viennent mes règles
    elles arrivent quand mes prochaines règles, je pars à la plage le 12
    chui en retard de combien de jours là
    jles ai quand normalement, jvais à la piscine samedi avec la classe
    mon cycle dure combien en moyenne ? la gynéco demande
    elles tombent quand mes prochaines règles, je voudrais pas être sur l'échafaudage ce jour-là
    j'ai combien de jours de retard là ? on a déjà trois enfants hein
    mes prochaines règles elles tombent pendant le wei ou pas
    mes dernières règles c'était quelle date, le gynéco va me le demander
    tu crois que ça tombe pile sur le salon de Barcelone, mes règles ?
    Ma petite-fille note ses règles ici aussi : quand doivent-elles revenir ? Elle part au ski avec nous.
    c'est pour quand mes règles ? on a un week end kayak
    j'ai combien de jours de retard ? réponds doucement
    prochaines regles vers quand
    on part à la mer avec les copines du 9 au 16 et j'aimerais savoir si je vais encore avoir la poisse, mes règles tombent quand ?
    tu peux me dire si mes règles vont tomber pile pour le nouvel an, ça serait bien leur genre
    j'ai du retard ou c'est moi qui compte mal ?
    dans combien de jours j'ovule à peu près
    elle demande quand ça revient la prochaine fois
    je devrais les avoir quand mes prochaines règles ? jpose mes nuits en fonction
    mes règles sont en retard ? dis moi que non j'ai 46 ans et 3 enfants
    j'en suis à quel jour de mon cycle ? envie de pleurer devant un tableau excel
    c'est prévu pour le mariage de ma soeur ou ça passe ?
    jour 24 ou 25 ? parce que là j'ai voulu démissionner pour une agrafeuse
    Ma petite-fille me demande de noter pour elle : quand ses prochaines règles sont-elles attendues ?
    mes règles vont tomber pendant le campement sans toilettes ou jpeux respirer
    j'ai du retard non ? dis moi combien, je tremble un peu
    mes règles ont trois jours de retard, ça m'inquiète un peu
    toujours pas de règles, j'ai combien de jours de retard
    jsuis censée les avoir quand
    j'ai combien de retard là ?
    c'était quand mes dernières règles, la gynéco demande
    elles tombent pendant mes vacances à Ibiza ou ça passe
    j'en suis à quel jour du cycle là, la sage femme me demande
    toujours rien alors que c'était prévu mardi, je m'inquiète ou pas ?
    c'est quand mes prochaines règles, on a loué un bateau mi juillet
    je vais avoir mes règles pendant le bac ou ça passe ?
    elles ont duré combien de temps la dernière fois mes règles, là ça finit jamais
    40 jours de cycle c'est beaucoup non ?
    règles en retard de 5 jours, toujours rien
    j'ai toujours pas mes règles, c'est normal ?
    mes règles devaient arriver lundi et rien`,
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
    météo [lyon] demain ?
    [nantes] météo ce week-end ?
    il pleut à [san sebastián] ?
    il fait froid à [new york] ?
    il va neiger à [font romeu] ?
    quel temps à [la rochelle] dimanche ?
    il va neiger au réveillon ? je suis à [grenoble]
    il faut un manteau demain, je vais à [lille]
    il va pleuvoir ce soir ? je veux sortir le chien avant
    [brest] demain, parapluie ou pas
    la météo de samedi stp, [annecy]
    il va pleuvoir demain ? je dois prendre la poussette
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
    il va faire beau samedi
    il pleut demain matin ? j'ai les enfants à vélo
    je prends une veste ou pas ce soir
    ça va cogner comme hier ? 35 dans la chambre on a pas dormi
    Quel temps est prévu dimanche pour le pique-nique de l'école ?
    gel cette nuit ou pas ? j'ai les fraisiers dehors
    y annoncent-tu de la neige demain
    combien de jours de sec devant nous, je voudrais faucher
    Fera-t-il beau pour la brocante de dimanche ?
    y a du vent prévu ? je dois monter sur le toit à 14h
    va pleuvoir pdt le match ?
    ya du verglas sur l'[A31] cette nuit ?
    je sors la terrasse ce midi ou pas, dis moi le temps
    fait combien dehors
    est-ce qu'il y aura de l'orage samedi soir ? on joue en plein air, avec de l'électricité...
    quel temps pour le marathon dimanche ?
    ça se lève quand ce brouillard, j'ai des photos à faire
    il fait chaud à [Lisbonne] la semaine prochaine ou faut un pull
    parapluie ?
    Pensez-vous qu'il neigera en [Savoie] ce week-end ?
    ya du verglas prévu sur l'[A75] cette nuit ?
    il va faire combien dans la journée, je dors les volets fermés et j'ai peur d'étouffer
    va dracher toute la journée ou je peux monter sur le toit ?
    Demain matin vers 4 h, les routes seront-elles gelées autour de [Neuchâtel] ?
    y vont-tu fermer la [20] à cause de la neige cette nuit
    il pleut pendant la kermesse samedi ou pas ?
    c'est gelé le terrain demain matin tu crois
    on annonce du soleil pour la course d'école de jeudi au [Moléson] ?
    va neiger dem ? les bus scolaires passent ou pas
    Quelle température à la plage à [Ostende] mercredi ? on y va à 5 avec les seaux
    jpeux étendre mon linge sur le balcon ou il va pleuvoir cet aprem
    fait il assez beau pour bloquer au parc demain à [Louvain] ?
    y fait tu assez frette demain pour sortir le gros manteau
    ya de l'orage ce soir ? on fait un barbec sur le toit et c'est moyen légal
    il neige à [Grenoble] ce weekend ? on monte en twingo
    c'tu glissant dehors à matin ? avec ma marchette j'prends pas de chance
    va faire trop chaud pour sortir bon-papa en chaise demain après-midi ?
    pluie demain vers 9h ? parapluie + fauteuil = pas assez de mains
    la pression tombe demain non ? ma tête me dit orage
    Fait-il un temps à prendre le vélo ce soir, ou vais-je rentrer trempé ?
    ça va tu être de la sloche demain matin pour marcher jusqu'au métro
    y'a du vent prévu pour l'avion de 6h demain ? jdéteste [Nantes] [Toulouse] quand ça secoue
    il pleut à [Bruxelles] mardi ? costume clair ou pas costume clair
    y annoncent combien de centimètres pour demain, j'travaille tu d'la maison
    Pouvez-vous me dire s'il gèlera cette nuit ? J'ai mes géraniums dehors.
    Va-t-il dracher sur la procession de dimanche ?
    Le foehn soufflera-t-il encore demain ? Il me donne la migraine.
    Les routes seront-elles praticables demain matin entre [Saint-Flour] et [Murat] ?
    Quel temps annonce-t-on pour la Toussaint ?
    il fait combien à 6h demain ? short ou collant
    sec ou pas sec dimanche, j'ai pas de garage moi monsieur
    y va tu geler encore cette semaine ou j'peux sortir mes plants
    ça donne quoi comme neige aux [Diablerets] samedi ?
    grosse houle demain à [Lacanau] ? la planche me démange
    dis moi qu'il pleut pas jeudi soir, c'est une terrasse
    fait-tu beau samedi, on veut se baigner à [Oka]
    yaura du soleil pour la sortie de la mater demain matin
    pluie demain ou pas
    météo du weekend svp
    gel cette nuit ?
    parapluie ce soir ou pas
    combien de degrés a [Nantes]
    neige en [station] samedi
    canicule jusqu'a quand
    on devait faire le baptême dans le jardin et ma belle-mère panique pour ses nappes, est-ce qu'il va pleuvoir dimanche midi ?
    j'ai une livraison de parpaings qui doit rester dehors deux jours et j'ai pas de bâche, ça donne quoi le temps jusqu'à jeudi
    j'ai sorti les tomates trop tôt l'année dernière et j'ai tout perdu, est-ce qu'il va encore geler cette semaine
    je dois étendre trois machines de draps parce que les deux petits ont eu la gastro, ça va rester sec cet après midi ?
    je monte au [refuge] avec un groupe d'ados et y en a un qui a peur de l'orage, qu'est ce qu'ils annoncent pour demain en [montagne]
    toi qui sais tout, je mets des sandales ou des bottes aujourd'hui
    et il fait quoi là-bas ce week-end, tu sais ?
    fait froid dehors ou j'abuse
    y va-tu encore neiger à soir
    tu peux me regarder s'il y aura du vent à [la Torche] samedi, je veux surfer
    et demain, pareil ou il se découvre un peu ?
    il va faire combien à [Marrakech] la semaine prochaine ?
    Aurons-nous du brouillard demain matin sur la route de [Mâcon] ?
    y va neiger assez pour que le bus passe pas ou koi
    bottes ou baskets pour la sortie au zoo jeudi ?
    fait beau ce week end à [Lisbonne] ? juste pour rêver
    va-t-il geler, j'ai laissé les citronniers dehors
    température de l'air vers 7h demain ?
    pluie pendant la manif de 14h ?
    c'tu vrai qu'y annoncent du verglas demain matin
    est-ce qu'il y aura du soleil cette semaine, mon moral demande
    vent sur l'[A9] ce soir ? je roule avec la bâche
    je peux peindre les volets samedi ou il va pleuvoir dessus
    lumière du soir vendredi, couvert ou dégagé ? on tourne dehors
    il fait quel temps à [Clermont], mon fils a pas pris son manteau
    Fait trop chaud pour sortir le chien à midi ou ça passe ?
    Il pleut à [Dakar] en ce moment ?
    éclaircies dans l'après-midi ou c'est foutu pour le linge
    orages pendant les Vieilles Charrues ?
    parapluie demain ou la maquette en carton survit
    Le foehn va durer jusqu'à quand ?
    il pleut vendredi ? parce que si il pleut j'ai que des brushings
    quel temps pour la randonnée de dimanche au [Sancy]
    et au [sommet] ça souffle à combien
    ça se rafraîchit quand ??
    ça va souffler cette nuit ou je laisse les bouées dehors
    verglas prévu sur les quais demain matin ?
    il gèle jusqu'à quand là haut ? les toits d'ardoise le matin c'est la patinoire
    quel temps à [saint naz] pour la mise à l'eau mercredi
    vent à plus de 12 m/s jeudi ? au dessus on grimpe pas
    neige demain à 4h ? si oui je prends le bus de nuit d'avant
    orages cet aprem ? jai que le kway troué
    cb de cm attendus à 2000 d'ici demain matin
    il fera combien à la récré de 10h, bonnet ou pas bonnet
    Va-t-il pleuvoir mercredi après-midi ? Je garde les petits et nous voudrions aller aux châtaignes.
    canicule ou pas pr la kermesse, on a 200 glaces à l'eau
    y a du vent à la [plage] ce matin ? on a un parasol et un nourrisson
    y annonces-tu de la neige demain matin, faut que je sorte l'habit d'hiver des petits
    Quel temps fera-t-il à [Royan] pendant la première semaine de juillet ?
    il va faire froid la nuit dans le [jura] début juin ?
    faut prévoir les bottes pour demain ?
    il caille dehors ou un sweat ça passe
    fait combien à [tartu] demain j'ai cours à l'autre bout
    la neige là, ça va tenir jusqu'à dimanche ? jamais vu ça de ma vie
    il va pleuvoir pour le pic nic d'inté ?
    Orage ce soir sur le [beaujolais] ? le patron regarde le ciel bizarrement
    humide ou sec cette semaine, pour la collecte sur le terrain
    y aura de la bise demain au bord du [lac] ?
    il pleut encore à [Hanoi] la première semaine d'octobre ?
    plus de 30 degrés demain ? l'insuline aime pas et moi non plus
    est-ce qu'il va geler cette nuit, elle sort en chaussons
    trottoirs gelés demain ?
    ça glisse dehors ou je peux sortir avec une seule canne
    y a des orages annoncés cette nuit ? les éclairs c'est pas mon truc
    je bosse du balcon demain, ça dit quoi niveau soleil
    est-ce que mon vélo et moi on finit trempés ce soir vers 18h
    va faire beau ce wk ? la psy a prescrit « dehors »
    quelle température à [Concarneau] mardi ? je vais croquer des poulpes au port
    mercredi il pleut ? question de brushing
    Le brouillard sera-t-il levé vers huit heures sur l'[A10] ?
    tempête annoncée en fin de semaine ou on peut monter à [Matane]
    va neiger sur le [plateau] demain ? si la fibre lâche je suis cuit
    Annonce-t-on une gelée pour la nuit prochaine ? Mes dahlias sont encore en terre.
    Aurons-nous un ciel dégagé samedi soir ? Nous sortons le télescope sur la place.
    Fera-t-il trop chaud demain pour le cimetière vers dix heures ?
    Quel vent aurons-nous sur la [jetée] cet après-midi ?
    Y aura-t-il du tonnerre aujourd'hui ? Je prendrais mon casque.
    Le temps sera-t-il sec dimanche au [lac du Der] ?
    Pleuvra-t-il assez cette nuit pour que je me dispense d'arroser ?
    gros orages prévus sur le [Vercors] samedi ? sous terre ça pardonne pas
    est ce qu'on passe les 15 degrés cette semaine, j'ai des ruches à ouvrir
    risque de pluie le 1er mai ? les essuie glaces sont décoratifs
    il fait combien au départ à 7h dimanche à [Pauillac]
    neige ou pas neige à [Briançon] ce weekend
    pluie samedi à [provins] ? la rouille n'attend que ça
    ça va taper dans la véranda demain ou je peux laisser les stores ouverts
    il fait beau où que ce soit en [france] samedi ? je pars au hasard
    y'a du soleil à [Cabourg] dimanche ou je prévois plutôt un plaid pour deux
    demain il fait doux ? jveux l'emmener voir les canards
    ils annoncent toujours la pluie pour samedi ou ça a changé ?
    il pleut à quelle heure demain, je dois étendre des draps
    il va neiger pour les fêtes tu crois
    demain à [annecy] il pleut
    faut prendre un parapluie pour [nantes] demain
    on aura de la neige à noël
    faut prendre la poussette ou le porte bébé, il pleut cet aprem ?
    il gèle cette nuit ? j'ai les tomates dehors
    quel temps samedi à Annecy
    jsors en short ou c'est abusé
    est-ce qu'il y a de la poudrerie annoncée sur la 20 demain matin
    va faire combien dimanche pour le barbecue
    parapluie ou pas parapluie ?
    Le vent va-t-il se calmer ce soir ? J'ai un parasol à sauver.
    y a du verglas prévu sur les hauteurs, je livre à La Chaux-de-Fonds à 6h
    demain c'est manteau ou veste en jean
    il neige à Val Thorens ???
    la canicule c'est fini quand à votre avis
    mon linge dehors, il risque la saucée d'ici ce soir ou pas
    il va faire beau pour la communion samedi ?
    combien de degrés demain à 6h, je suis sur le toit
    Y aura-t-il de l'orage cette nuit sur Liège ?
    la drache de ce matin elle continue ou je peux sortir les élèves à 10h15
    jeudi sur le lac, ça souffle ou pas
    on a-tu de la pluie verglaçante à soir
    je mets quoi aux enfants demain, il caille encore ?
    je prends le k-way ou pas pour la sortie scolaire
    ça va flotter ce soir ? je suis en vélo
    on pourra manger dehors dimanche midi tu penses
    il fera combien à marseille ce weekend
    y aura du vent demain ? on a un trampoline à tenir
    ça caille dehors ? je suis encore sous la couette
    Le soleil sera-t-il au rendez-vous samedi ? Nous marions notre fille dans le jardin.`,
  'task.add': `
    bon alors cette semaine il faut que je [renouvelle ma carte de bus], que je [réponde au proprio] et que je [rachète des piles], tu me notes tout ça
    alors aujourd'hui je dois [passer à la banque], [appeler l'école] et [laver les draps], tu notes tout s'il te plaît
    samedi on mange chez Karim, faut [apporter le dessert]
    dimanche midi c'est chez tata, je dois [amener le fromage et une salade]
    le plombier m'a laissé une note de 120 euros, [payer le plombier] avant le 20
    nonante euros pour le garagiste, [payer le garagiste] d'ici la fin du mois
    j'ai reçu une [facture de gaz] de 112,30 à payer pour le 18
    j'ai reçu l'[avis de taxe foncière], à régler avant le 15
    tous les premiers du mois il faut que je [paie la dame de ménage]
    tous les 25 du mois je dois [envoyer mes heures à l'agence]
    chaque premier lundi du mois faut que je [dépose le linge de maman]
    tu me [réveilles] à 6h15 demain
    tu peux me [réveiller] à 7h, j'ai un train
    cette semaine faut que j'[aille à la banque], que je [rapporte la perceuse] puis que je [fasse réviser la chaudière]
    faut que j'[appelle le garage] pis que je [passe à la SAQ] avant à soir
    faut j'[aille mener les poches de linge chez Renaissance] samedi, le char est plein
    la veille du départ, [éteindre le chauffe-eau], note-le moi
    le soir d'avant l'examen faudra [préparer ma calculatrice et ma pièce d'identité]
    la pharmacie de garde ferme à midi donc je dois [passer chercher les gouttes du petit]
    le vétérinaire ferme à 18h, faut que j'[aille chercher les croquettes du vieux chat]
    y me reste trois comprimés, faut [renouveler mon ordonnance] avant vendredi
    ma belle-mère arrive jeudi, [changer les draps de la chambre d'amis] mercredi soir
    mon frère débarque samedi avec les jumeaux, je dois [gonfler le matelas]
    Mon neveu se marie le 12 juin, il me faut [réserver une chambre d'hôtel].
    demain matin je [passe à la mairie déposer le dossier], sinon c'est mort
    jeudi aprem je [conduis papa chez le cardiologue]
    lundi à 8h je [dépose la voiture au contrôle technique]
    Je dois, s'il vous plaît, [téléphoner à la mutuelle] mardi matin, ils m'ont encore oubliée.
    les billets partent vite, [réserver le TGV pour Pâques] dès demain
    la maîtresse réclame des rouleaux de papier toilette vides, [mettre les rouleaux dans le cartable] ce soir
    le lundi je dois [sortir le bac vert]
    n'oublie pas de me dire d'[arroser les plantes] dimanche, elles font la gueule
    rappelle-moi de [nourrir le levain] ce soir, il bulle plus
    fais-moi penser à [appeler Mamie] mercredi, elle a encore cassé son téléphone
    rappelle-moi de [laver le sac de foot] dimanche, il marche tout seul
    note-moi de [rendre la poussette à Inès] jeudi, elle accouche bientôt
    ma sœur vient [dîner] vendredi, elle mange plus de gluten
    mes parents viennent [déjeuner] dimanche, ils apportent le dessert
    j'ai un bouton énorme et une [photo d'identité] à faire à 15h, classique
    mon permis expire en mars, [renouveler mon permis] en janvier
    note pour moi : [appeler le dentiste] demain
    mémo : [envoyer les photos à Ruth] ce soir
    pense-bête : [acheter des timbres]
    rappelle-moi tous les matins de prendre [mes cachets]
    rappelle-moi de prendre [mon comprimé] chaque soir à 21h
    rappelle-moi [la lessive] dans 30 minutes et [Paul] à 21h
    rappelle-moi [le four] dans un quart d'heure et [maman] à 18h
    rappelle-moi [le rôti] dans une heure et [Julie] à 20h30
    tu me rappelles [les pâtes] dans 10 minutes et [Marc] ce soir à 22h
    rappelle-moi [le médecin] demain à 9h et [la poste] à 14h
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
    ajoute [acheter des piles, du scotch et du papier cadeau]
    ajoute [acheter du fil, des aiguilles et un ruban]
    ajoute [prendre des ampoules, du scotch et une rallonge] à ma liste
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
    j'aimerais [arrêter deezer]
    faut que je [rappelle la crèche] avant 17h, ils ont encore perdu le doudou de Nino
    [dentiste] jeudi 14h30
    demain je bosse de nuit et avant ça je dois [passer prendre ma blouse au pressing], sinon j'ai plus rien à me mettre
    rappelle moi de [sortir les poubelles jaunes] ce soir stp
    bon alors : [rendre le livre de Camille], [imprimer l'attestation de la caf], [acheter un cadeau pour la maîtresse]
    La [réunion parents-profs] a lieu mardi 12 à 18 heures, salle B204.
    jdois [envoyer mon rapport de stage à Mme Ferrand] avant vendredi minuit jsuis dans la merde 😭
    y'a l'[anniv de Jules au laser game] samedi aprem, j'avais complètement zappé
    [prendre rdv chez l'ophtalmo], ça fait 4 ans que je repousse et je vois plus les panneaux
    Pense-bête : [renouveler ma carte Vitale]. Merci.
    le proprio passe lundi matin donc faut [ranger le balcon] dimanche
    [payer la cantine] avant le 10, 86 euros ce mois ci
    ma soeur atterrit à 22h10 vendredi, c'est moi qui [vais la chercher à Orly]
    oublie pas que je dois [changer la litière] en rentrant
    td de stats à rendre lundi, genre [exercices 3 à 7]
    penser à [demander à Yacine s'il peut prendre ma garde du 24], sinon réveillon à l'hosto encore
    [vaccin du petit] mercredi 9h15 chez le dr Amrani
    je voudrais [écrire à la mairie au sujet du lampadaire] qui clignote toute la nuit devant ma fenêtre
    avant les vacances il faudrait que je [fasse réviser la Clio], elle broute en seconde
    Mets [coiffeur] samedi 11h
    [résoudre le pb de l'imprimante] un jour... elle me nargue
    ce soir à 20h [visio avec les cousins de Montréal]
    on est de garde ce weekend, je prends samedi jour et dimanche nuit, donc [caler une baby-sitter]
    ah et aussi [recoudre le bouton du manteau de Lila]
    [appeler mamie] elle a laissé 3 messages la pauvre
    il me reste la [partie 2 du mémoire] à finir pour le 15, après je respire
    merde j'ai reçu une amende, 35 balles à régler sous 15 jours, [payer l'amende de stationnement]
    tu peux noter [contrôle technique] le 3 mars à 8h
    l'[anniversaire de ma belle-mère] tombe le 19, et cette année pas question de l'oublier
    [acheter des collants pour le gala de danse] avant samedi, taille 8 ans, roses évidemment
    3 trucs pour demain: [lessive], [virement à Théo], [réserver le train pour Lyon]
    oral de français le 24 juin, 10h, [oral du bac] pfff
    Il conviendrait que je [prenne rendez-vous avec le notaire] dans le courant de la semaine prochaine.
    jdois [ramener ses clés à Sarah] sinon elle va dormir dehors
    dans une heure [sortir le linge de la machine], sinon ça va encore sentir le chien mouillé
    [faire signer le mot dans le cahier de liaison], c'est pour demain bien sûr, il me le dit à 21h
    Nouveau planning : [matin aux urgences] mardi, mercredi repos
    Faudra [résilier l'ancienne assurance scolaire] avant la rentrée j'crois
    à 16h30 c'est moi qui récupère les jumeaux, [récupérer les jumeaux à la garderie]
    j'ai toujours pas [répondu au mail du CROUS], ça me pèse
    [vider le coffre de la voiture], y'a encore la poussette et un sac de plage de cet été
    peux-tu me faire penser à [poster le colis Vinted] demain midi ? l'acheteuse commence à s'énerver
    [partiel de droit constit] le 8 janvier amphi C
    on reçoit les Moreau dimanche, [commander un poulet rôti au marché]
    il y a une [sortie piscine avec la classe de Tom] vendredi, je me suis portée volontaire va savoir pourquoi
    [changer l'ampoule du couloir]
    urgent [recharger le pass navigo] avant lundi sinon je vais encore courir
    [commander du fioul] avant que ça remonte, la cuve est au quart
    faut j'aille [porter le char au garage] mardi, y fait un bruit d'hélicoptère
    [tailler la haie côté route], le cantonnier m'a fait une remarque
    Vendredi 16 h : [répétition de la chorale à Saint-Martin].
    je dois [livrer l'armoire de Mme Lefèvre] jeudi, reste deux couches de vernis
    note [vétérinaire pour Biscotte], lundi 10h, elle boite encore de la patte arrière
    penser à [purger les robinets dehors], ils annoncent du gel en fin de semaine
    mon beau-frère descend de Liège le 22, [préparer la chambre d'amis]
    [faire le devis de la toiture des Girard], ça fait dix jours qu'ils attendent les pauvres
    septante-deux euros à verser à la commune pour le passeport, [payer le passeport à la maison communale]
    rappelle-moi demain à 6h de [rentrer les brebis], le tondeur arrive à 7
    y a l'[assemblée des copropriétaires] mercredi soir, 19h, j'irai à reculons
    [souhaiter bonne fête à tonton Mamadou] samedi
    appel avec le comptable à caler, [appeler le comptable pour la TVA]
    [pneus d'hiver] avant le 1er décembre, c'est la loi icitte
    Je dois [déposer mes analyses au laboratoire] à jeun, lundi matin de bonne heure.
    [ramasser les noix] tant qu'il fait sec
    demain marché : [charger les cagettes], [prendre la monnaie], [réparer le parasol]
    oublier surtout pas le [baptême de la petite Awa] le 14 à Thiès
    le ramoneur a dit qu'il viendrait que si je le relance, donc [relancer le ramoneur]
    [rendre la bétonnière à Gégé], ça fait un mois qu'elle trône devant la grange
    à 11h [contrôle de mon pacemaker au CHU], ma fille m'y conduit
    [poser une étagère chez ma mère] ce weekend, elle m'en parle à chaque coup de fil
    bon faut vraiment que je [m'inscrive au chômage], date limite le 30 au forem
    [acheter de la colle à bois et des vis de 40]
    Le [loto des aînés] est dimanche à 14 h à la salle des fêtes.
    ma nièce se marie le 5 juillet à Namur, [mariage de Charlotte], et moi j'ai rien à me mettre
    [semer les radis] cette semaine, lune montante il paraît
    on a une [inspection de la cuisine] jeudi 9h, tout doit briller
    tantôt j'dois [passer au bureau de poste], y ont un colis pour moi depuis lundi
    mets moi [appeler l'assurance pour le dégât des eaux] en rouge, le plafond de la cave goutte toujours
    [faire les papiers de la succession avec Hélène], on tourne autour depuis Pâques
    [vidange du tracteur]
    samedi matin [aider Denis à rentrer son bois], j'ai promis
    Il me faut [remplir ma déclaration d'impôts] pour le 31 mars, sinon le canton envoie un rappel à 50 francs.
    [changer le joint du robinet de la cuisine], ploc ploc ploc toute la nuit
    avant de partir en Gaspésie : [faire garder le chat], [fermer l'eau], [réserver le traversier]
    dimanche c'est l'[anniversaire de mariage des parents], 50 ans quand même !
    [emmener la tronçonneuse à affûter], elle coupe plus que le beurre
    la bibliothèque ferme deux semaines, [rapporter les romans policiers] avant jeudi
    envoyer l'argent au village, [envoyer l'argent pour le toit de maman], avant la saison des pluies
    [kiné] lundi et jeudi 17h, j'ai l'épaule en compote
    je monte à l'alpage le 2 juin, faut [vérifier les clôtures] avant
    quelqu'un doit [répondre à l'invitation de Solange], et comme d'hab ce sera moi
    pharmacie de garde, non en fait [prendre mes semelles chez le podologue] demain
    [tondre] avant la pluie
    le camion frigo arrive à 5h30 demain, [réceptionner la livraison de poisson]
    [rendre le dm de physique] demain 1ère heure jvais mourir
    [soundcheck au Périscope] vendredi 17h, et Max ramène l'ampli cette fois
    jdois [demander une convention de stage au lycée] avant les vacs sinon jfais mon stage chez mon oncle
    la [visite de l'hygiène] c'est mercredi, donc mardi soir personne ne part avant d'avoir récuré
    tu peux me rappeler [récup mon scoot chez le garagiste] à 18h
    [acheter des cordes de basse], j'ai pété le ré hier en plein solo
    je charge à Rungis à 3h et je livre à Metz avant 10, [livrer les palettes à Metz]
    slt ajoute [rdv orthodontiste] mardi 16h, encore des élastiques jparie
    [faire mon cv] parce que ma mere me lache plus avec ça
    appeler Sofiane ? non lui répondre, [répondre à Sofiane pour les places du concert]
    samedi [tournoi de hand à Chambéry], départ 6h45 devant le gymnase
    [laver la tenue du match], elle est en boule dans le sac depuis dimanche, prions
    y'a [brevet blanc] lundi et mardi jconnais R
    pour l'ouverture du resto : [imprimer les menus], [passer la licence IV en préfecture], [trouver un plongeur]
    faut qu'on [signe le contrat avec le label], enfin qu'on le lise d'abord
    [régler le fournisseur de vin], facture de 1 240 € échéance le 30
    ce soir 19h [conduite avec Patrick], l'auto école a mis le créneau le plus nul
    c l'anniv de ma best jeudi, [anniv Kenza] 🎂
    [changer le disque du chronotachygraphe]
    mec oublie pas que jdois [rembourser 20 balles à Enzo]
    dès que j'ai une minute [nettoyer la hotte], ça goutte sur les plaques
    dans 2 semaines [bac blanc d'histoire], faut que je commence les fiches un jour
    [visite médicale du permis poids lourd] le 9 à Dijon, si j'y vais pas je roule plus
    [trouver une robe pour le gala], pas noire sinon ma soeur va me tuer
    Léa finit en maillot jaune si elle gagne dimanche mdr, en attendant [gonfler les pneus de son vélo]
    le patron veut que je [forme le nouveau à la caisse] lundi, moi qui sais à peine
    [service du midi] samedi, service du soir dimanche
    stp rappel [poster la story pour le concert] à 18h pile c'est l'heure où les gens regardent
    va falloir que j'[explique à mes parents pour le conseil de discipline] avant que le lycée appelle
    [racheter un chargeur], le chat a bouffé l'autre
    mercredi 14h c'est [colle de maths] avec le prof qui souffle du nez
    jme suis engagé à [garder les gosses de la voisine] vendredi soir, 40 euros c'est toujours ça
    [mixer le 3e morceau] avant que Max change encore d'avis sur la batterie
    Bonjour, à noter : [entretien chez Transports Morel], le 6 octobre à 9 heures.
    il faut [déclarer les heures des extras] avant le 5, l'urssaf rigole pas
    parcoursup ferme jeudi 23h59, [confirmer mes voeux parcoursup]
    [rappeler la dame du gîte] elle veut savoir si on vient avec le chien
    à la pause de 11h [prendre un ticket pour la douche], relais de Beaune
    tt à l'heure [descendre le carton chez Mondial Relay], ça ferme à 19h
    [demander un acompte pour le mariage du 12], la dernière fois on a joué pour des petits fours
    j'ai [code] jeudi 8h, 5e tentative, si je l'ai pas jme mets au cheval
    ma prof principale veut un [mot d'excuse pour lundi]
    [couper les cheveux de mon frère] samedi, il me fait confiance le fou
    le frigo n°2 déconne, [appeler le frigoriste] dès l'ouverture, 7h30
    trouver un truc pour la [fête des mères], c'est dimanche et j'ai 8 euros
    [dormir chez papa] ce weekend, penser au chargeur et au jogging
    [réserver le studio de répèt] pour les trois mardis de novembre
    [relancer Decathlon pour la facture impayée], 45 jours de retard, ils se foutent de moi
    bilan neuropsy mardi à 9h, [bilan neuropsy], apporter les bulletins du primaire, si maman les a gardés
    [soumettre l'abstract pour le colloque de Genève] avant dimanche soir
    Penser à [arroser les orchidées de Mme Tran] pendant son absence.
    je dois [choisir un nom de domaine], ça fait trois semaines que je tourne en rond
    [essayage de la robe de mariée] samedi 15h avec Flo et ma mère, priez pour moi
    mon visa expire le 11 novembre, donc [prendre rdv à la préfecture], ce qui revient à gagner au loto
    [escalade avec Romain] jeudi 19h
    maman sort de l'hôpital vendredi, faut que je [commande un lit médicalisé] avant
    [installer la mise à jour du serveur] cette nuit vers 2h, quand personne bosse
    [sage-femme] lundi 11h, première écho !!
    jai un call avec les américains à 18h, [call avec Boston]
    Il serait sage de [vérifier les détecteurs de fumée], le mien sonne pour une tartine.
    faut [virer les photos du téléphone], plus de place et il me le dit toutes les deux minutes
    [ouvrir un livret A pour le bébé]
    alors liste du jour, [valider la maquette], [facturer Lemoine], [appeler l'URSSAF], et respirer entre deux
    il reste 2 places pour le [stage de poterie], s'inscrire avant demain midi
    le 8 c'est l'[anniversaire de mon filleul Gaspard], 7 ans, il veut un volcan
    [faire traduire mon diplôme] par un traducteur assermenté, merci l'administration
    tu me dis à 15h de [bouger la voiture], stationnement alterné
    je me suis porté volontaire pour [tenir la buvette du club] le 20, quelle idée
    [corriger les copies de 4eB] ce weekend, 28 rédactions sur "mon héros", courage
    [acheter un cadenas], on m'a scié l'autre devant la boulangerie
    Réception du chantier le 3 à 14 heures, ne pas oublier de [lister les malfaçons].
    prochain [rendez-vous avec la psychiatre] le 27 à 12h15, en visio
    demander à mon frère de... non c'est moi qui vais [trier les affaires de papa], dimanche
    [rapporter le pull chez Uniqlo] j'ai jusqu'à samedi pour l'échange
    à faire un de ces quatre : [apprendre à faire une sauvegarde], j'ai perdu deux jours de boulot hier
    [récupérer le dossard] la veille de la course, entre 10h et 18h, porte de Versailles
    l'aide à domicile vient pas demain, [passer chez maman pour son repas] à midi
    [nourrir le levain]
    La [soutenance de Clémence] est prévue le 16 décembre à 14 h, je fais partie du jury.
    faut que je [prévienne mon boss pour la grossesse] avant que ça se voie, j'ai la boule au ventre
    [détartrer la machine à café], elle clignote orange depuis août
    [ecrire un avis pour le plombier], il était adorable et je lui ai promis
    je récupère les clés du nouvel appart lundi 9h, [état des lieux d'entrée rue Oberkampf]
    [scanner les tickets de resto], 4 mois de notes de frais dans une boîte à chaussures
    on doit [choisir les faire-part] ce soir, Flo a fait un tableau excel
    mutuelle : [envoyer la facture des lunettes]
    [tester le nouvel objectif] au lever du jour demain si je me lève (lol)
    rappel pour le 1er, [déclarer mon chiffre d'affaires]
    y a la voisine qui compte sur moi pour [monter son armoire Ikea] mercredi
    [réserver le ferry pour la Corse] avant que les prix s'envolent
    mercredi 18h30 [groupe de parole TDAH], j'ai un peu peur d'y aller seul
    [vider la boîte mail], 14 302 non lus, c'est pas une blague
    Je dois [retirer mon passeport au consulat] avant le 15, il est enfin prêt.
    il me faut un plan B si le traiteur lâche, donc [contacter deux autres traiteurs]
    faut que je [passe au contrôle du tachygraphe] avant vendredi sinon le patron me tue
    [rappeler l'affréteur de Lyon pour les palettes manquantes] dès que je suis garé
    demain faut [commander le poisson pour la communion], 60 couverts et deux extras qui savent pas tenir un plateau
    [racheter de l'oxydant] et [faire aiguiser mes ciseaux], sinon samedi je coupe avec les dents
    [devis pour le tableau électrique de M. Rossi] à envoyer ce soir, il m'a déjà relancé deux fois
    Jeudi 7h30 [chantier rue des Lilas], prévoir l'échelle
    faque faut que j'[appelle le garage pour les brakes du truck] avant de partir pour Sept-Îles
    Mercredi 16 h : [formation gestes et postures]. Apporter des chaussures plates.
    [rendre le badge du dépôt] avant la fin du mois sinon ils me retiennent 30 balles
    ptn j'ai oublié, [visite médicale du travail] mardi 11h, en plein milieu de ma nuit quoi
    bon allez : [commander la farine T65], [réparer la porte du fournil], [payer l'apprenti]
    la [galette pour la mairie], 12 personnes, à livrer le 9 à 17h
    Je dois [récupérer ma tenue au pressing] avant ma prise de service de 19 h.
    [renouveler ma carte pro d'agent de sécu], elle expire en avril et ya 2 mois de délai
    dimanche [poser le lino chez ma mère], elle me lâche pas avec ça
    [acheter des gaines de 20 et des wagos chez Rexel] demain à l'ouverture
    ma soeur accouche vers le 20, [trouver un remplaçant pour la tournée de Bordeaux]
    [anniv de Manu du quai 7] le 3 mars, on lui fait un gâteau en palettes
    Il faut que je [demande une attestation de salaire à la gérante], c'est pour la CAF.
    Faut que j'[amène le camion au lavage] avant de le rendre, sinon le chef va râler
    [colis à déposer au relais] et [timbres à prendre], c'est sur la route du dépôt
    samedi 10h [essayage du costume pour le mariage de mon frère], faut que je dorme un peu avant
    [commander les chocolats de Pâques pour la vitrine], j'suis déjà en retard par rapport à l'an passé
    [appeler le syndicat au sujet des heures supp], j'ai compté, ils m'en doivent 34
    rappelle-moi ce soir de [recharger la visseuse]
    y faudrait que je [magasine des bottes à cap d'acier], les miennes prennent l'eau
    [prendre rendez-vous à la clinique pour mon genou], ça craque dans les marches
    [souper avec les filles du salon] vendredi à 18h30, c'est moi qui apporte le dessert
    [Prévenir Mme Haas que je serai en vacances la semaine du 14], elle note tout dans son petit carnet.
    [tondre la pelouse de la voisine] un soir de la semaine, je lui ai promis y a un mois
    faut [changer la courroie du fourgon] avant l'été, le mécano a fait une drôle de tête
    [réunion de chantier] à 8h au lieu du café, youpi
    penser à [déclarer l'accident du travail de Sofiane], j'ai 48h
    [vidange du groupe électrogène], à caser avant la fête du village
    jreprends à 21h demain, avant ça [passer à la CPAM avec les feuilles de soins]
    [couper les cheveux de papi] ce weekend, il ressemble à Einstein
    [service au resto] samedi et dimanche de 17h à minuit, bye bye le weekend
    [changer l'ampoule du phare gauche], les flics m'ont fait un sourire
    il me faut un [nouveau contrat de travail signé] avant le 1er, la dame des RH a dit que sinon pas de paie
    jeudi soir [apéro de départ de Marco], l'ancien du quai 2, jvais chialer
    [Rapporter les draps de Mme Weber à la buanderie], elle y tient beaucoup.
    [demander au boss pour le pont de mai], faut que jsois plus rapide que Cédric
    oublie pas que jdois [rendre la perceuse à Thierry], ça fait un an et demi
    [payer la facture du fournisseur de shampoings], 312€, avant qu'il me coupe le compte
    Mon shift commence à 5h lundi : [préparer le sac et la gamelle] dimanche soir
    jme suis encore brulé le bras, faut [racheter du tulle gras pour la trousse de secours de la cuisine]
    [tester le différentiel chez les Nguyen], ça saute dès qu'ils font des crêpes
    [inscription au permis remorque], faut que jmy mette, la date limite c'est le 30
    [inscrire Jules à la cantine] avant dimanche minuit, le site plante une fois sur deux
    il lui faut un déguisement de champignon pour mardi. DE CHAMPIGNON. donc [trouver un costume de champignon]
    mercredi 14h c'est l'[anniv de Noé au laser game], faut un cadeau à 15 balles max
    [laver les crampons de foot] ce soir, ils sentent la mort et ya match demain
    Samedi matin, j'emmène ma petite-fille : [spectacle de marionnettes avec Louise] à 10 h 30.
    [Tricoter le deuxième chausson], le bébé arrive dans trois semaines et il n'aura pas qu'un pied !
    [réunion ESS pour le PAP de Tom] mardi 16h45, je dois amener le bilan de la neuropsy
    [demander à la mairie une place au centre aéré], ils ouvrent les inscriptions le 4 au matin
    faut [réserver le gymnase pour le tournoi des U9], jsuis le seul papa qui a répondu au mail évidemment
    faut que j'[appelle le CPE pour la place de la petite], on est 212e sur la liste, c'est n'importe quoi
    [acheter une suit de neige à Léo], l'autre y arrive aux genoux
    Prends note svp : [photo d'école] le 2 octobre, chandail propre obligatoire lol
    vendredi 18h [échange des enfants au parking du Delhaize], penser aux bottes et au doudou lapin
    [écrire à l'avocate à propos des vacances de Pâques], il veut les deux semaines
    ah et [retrouver le carnet de vaccination], je l'avais avant le déménagement
    [coudre les étiquettes sur les habits du camp scout], y en a 34, je les ai comptés
    Lundi : [rendre le formulaire de la course d'école] et mettre 12 fr. dans l'enveloppe
    faut que jpense à la [petite souris], 2 euros sous l'oreiller, ce soir sans faute !!!
    [acheter une flûte à bec], la prof de musique a décidé de nous détruire
    [conseil de classe de 4e B] lundi 17h30, jsuis parent délégué, quelle idée j'ai eue
    [chercher un appareil dentaire moins cher], le devis m'a fait tomber de la chaise, 890 par semestre
    Notre petite-fille passe son bac blanc le 11 ; je voudrais [lui envoyer une carte d'encouragement] la veille.
    [Réparer la balançoire avec Papi] pendant les vacances de la Toussaint
    yo faut [acheter un cadeau fete des meres avc ma soeur] avant dimanche, on a 20 balles a 2
    la [réu parents profs] c jeudi 18h et jai pas encore dit a maman pour la colle
    [prendre rdv chez l'ostéo pour bébé], il tourne la tête que d'un côté
    il a 4 mois lundi donc [vaccin à la PMI] à 9h15, je prépare déjà mes mouchoirs
    le grand veut une soirée pyjama... [demander aux parents de Malik et d'Adam pour vendredi]
    [gonfler les pneus du vélo de Zoé] avant le brevet cycliste de mercredi
    faut [faire les papiers pour le kot de ma grande], la garantie, le bail, et moi je pleure
    Ce soir faut absolument que je [remplisse la fiche sanitaire pour la colo], elle part dans 2 jours
    faut [récupérer des rouleaux de PQ vides pour l'école], genre 15, on va devoir manger épicé
    [racheter des cartouches d'encre bleue effaçable], paraît que l'encre noire c'est interdit
    [fabriquer un volcan pour l'expo de sciences], Émile m'annonce ça à 21h pour après-demain
    faudra [prendre les mesures de Lila pour la robe de demoiselle d'honneur], elle grandit d'un cm par jour
    Papa solo cette semaine : [apprendre à faire une tresse] avant le gala de danse de samedi
    [cours de danse de Romy] à 17h15, jeudi, chignon obligatoire a dit la prof
    faut [payer la sortie ski du collège], 140€ en deux chèques
    va falloir [parler à la prof principale du harcèlement dans le bus], ça peut plus durer
    [confisquer la switch] à 20h30, rappelle le moi sinon jme fais avoir
    [acheter un test de grossesse] en rentrant, discrètement
    faut que j'aille [racheter un cartable], la fermeture a lâché en plein trottoir
    ce samedi c'est moi qui [amène les gâteaux pour la buvette du judo]
    [chercher un prof particulier de physique pour Hugo], 4 de moyenne c'est plus possible
    [réserver le mobil-home à Saint-Jean-de-Monts], l'année passée on s'y est pris en juin et on a fini en tente
    jdois [rendre le siège auto à ma belle-soeur] samedi midi
    Pour la Saint-Nicolas : [commander les spéculoos], [cacher les cadeaux chez bonne-maman]
    [rdv avec le proviseur] jeudi 8h, qu'est-ce qu'il a encore fait
    faut que je [rende le mémoire de licence] le 14 à 23h59, et j'ai le titre, voilà
    [mail à la directrice de mémoire], ça fait 3 semaines que jfais le mort
    [demander une prolongation à la BU], j'ai 4 bouquins en retard
    et aussi [racheter une cartouche d'imprimante] parce que la coloc imprime des mandalas
    bloque : [refaire les examens de chimie des années passées], [imprimer le syllabus], [acheter des boules quies]
    Faut que je [passe à la commune pour la domiciliation], sinon pas de carte riverain
    [entretien chez Décathlon] samedi 11h, j'en ai jamais fait de ma vie
    [refaire mon CV], celui là dit encore que jsuis en seconde
    [récupérer mon solde de tout compte], ils me baladent depuis juillet
    ya [raid avec la guilde] à 21h, si jle loupe encore jme fais kick
    faut j'[appelle l'école pour ma bourse], afe me demande un papier que j'ai jamais vu de ma vie
    [remise du travail d'équipe en philo] vendredi 16h, pis devine qui a rien faite. Kevin
    Je commence mon apprentissage lundi 7h : [acheter des pantalons de travail], [prendre l'abonnement de bus]
    [Signer le contrat d'apprentissage avec mes parents] d'ici mercredi
    [demander un visa pour le Japon], l'échange commence en avril et il faut 12 documents
    jdois [trouver un sous-locataire pour ma chambre] pendant l'erasmus
    [réserver le vol pour Lisbonne] ce soir, les prix montent à chaque fois que jregarde
    ce weekend [grand ménage de la coloc], le proprio passe lundi et ya un trou dans le mur
    [cacher le trou derrière un poster], plan B
    Bonjour, j'ai un [entretien de stage] mardi à 9 h 30 en visioconférence. J'aimerais ne pas l'oublier cette fois.
    [Envoyer la lettre de motivation au cabinet d'architectes] avant la fin de semaine.
    cc faut jdise a mon crush que ya une expo dimanche, [proposer l'expo à Inès] avant jeudi sinon jme degonfle
    [rdv planning familial] mercredi 13h
    [anniv de papa] le 22, j'ai oublié l'an dernier il men parle encore
    penser à [prendre un double des clés], jme suis enfermée dehors 2 fois ce mois ci, le serrurier me tutoie
    [soirée chez Bilal] samedi 21h, ramener des chips et ma dignité
    [brancher la box] et [monter le lit], j'ai dormi sur le matelas à même le sol 3 semaines
    demain 8h30 [état des lieux avec l'agence], jdois prendre des photos de tout
    j'ai intégré ma première boîte hier et jsuis perdu, [demander mes accès à l'informatique]
    [relire la convention collective] avant de signer, dixit mon père
    [rdv à la banque pour le prêt étudiant] jeudi 17h, mettre une chemise
    [code de la route] le 9 à 8h, jlai raté 2 fois alors pas un mot à mes parents
    [chercher un tandem linguistique], de préférence qui rit à mes blagues
    [imprimer mes billets pour le concert d'Orelsan], mon tel tient 2h de batterie max
    [résilier l'ancien bail par recommandé] avant le 31 sinon jpaie deux loyers
    le [rattrapage de micro] c’est le 24 juin, mets ça en gros et en rouge
    faudrait [laver mes draps] un jour, on va pas dire depuis quand
    jdois [rembourser Anaïs pour le festival], 87 balles, elle commence à faire des blagues dessus
    [aller au Forem m'inscrire] demain matin, ouvre à 8h30, prendre de la lecture
    vendredi [déposer le chat chez mes parents], il va me faire la tête jusqu’à Noël
    [baby-sitting chez les Delcourt] mercredi de 16 à 20, les jumeaux mordent
    On m'a demandé trois références pour l'appartement ; [contacter mon ancien maître de stage] demain.
    jviens de voir que ma carte d'identité est périmée depuis mars, [refaire ma carte d'identité]
    [acheter un déguisement pour la soirée années 2000], je pensais à un Nokia 3310
    [impôts], [lessive], [sport]
    [vidange], [coiffeur], [photos d'identité]
    [faire le plein], [retirer du liquide], [poster les lettres]
    j'ai trois trucs à faire avant ce soir : [emballer les cadeaux], [passer l'aspi], [répondre à Karim]
    trois choses à boucler aujourd'hui : [repasser les chemises], [charger la perceuse], [écrire à mamie]
    deux trucs à régler : [la facture du dentiste] et [le colis de Léa]
    [étendre le linge] + [appeler le plombier] + [poubelles]
    [lave-vaisselle] + [aspirateur] + [nourrir le chat]
    ajoute [acheter des piles], [du scotch] et [un ruban] pour les cadeaux
    ajoute [racheter des ampoules], [des vis] et [de la colle]
    à faire : [pneus], [banque], [cartes de remerciement]
    [écrire à Sophie], [la facture], [la sauvegarde]
    [dépoussiérer les étagères] [trier les câbles] [changer les draps]
    avant que les invités arrivent : [toilettes], [bougies], [playlist]
    je dois [être à l'aéroport] pour 17h30
    je dois [être à la gare] à 6h
    [remplir le formulaire 303] pour la mairie
    [train pour Lyon quai 6] dimanche 9h48
    [réunion parents profs salle 204] jeudi 18h
    [récupérer le colis code 4417] après le boulot
    [finir le module 4 du cours en ligne] avant la fermeture de la plateforme à minuit
    [passer au Crous avec mon avis d'imposition], enfin celui de mon père
    [aider Mathieu à déménager] samedi, 5e étage sans ascenseur, il a promis des pizzas
    [demander les notes de cours à Sarah], j'dormais pendant le chapitre 6
    [prise de sang à jeun] demain 7h30, me laissez pas toucher au café
    faut que j'[appelle la rhumato], mes mains sont comme des saucisses ce matin
    [écho du deuxième trimestre] le 19 à 14h15, vessie pleine svp, quelle invention
    jdois [déclarer la grossesse à l'employeur], j'ai peur de la tête de mon chef
    [Accompagner Maman à l'ophtalmologue] mardi à 15 h. Elle refuse d'y aller seule depuis sa chute.
    Il faudrait [faire installer une barre dans sa douche] avant qu'elle ne rentre de l'hôpital.
    [rdv psy] jeudi 18h, d'ici là [noter mes cauchemars dans le carnet], elle me l'a demandé deux fois
    faut que j'[renouvelle ma carte d'assurance maladie], est expirée depuis ma fête
    [réserver le transport adapté pour la physio] au moins 24h avant, sinon y passent pas
    jour 92 sans boire. [réunion des AA] ce soir 20h, salle derrière l'église
    [écrire une lettre à ma soeur pour m'excuser], étape 9, j'ai les mains moites
    [scanner de contrôle] le 2, à l'Institut, mon mari pose sa journée
    [demander à l'onco si je peux me faire vacciner], et aussi [lui parler des fourmis dans les pieds]
    [kiné pour l'épaule] lundi mercredi vendredi 11h, jusqu'à fin mars, youhou
    [chercher les résultats chez le médecin traitant], Dr Claes, avant 17h
    faut que je [téléphone à la mutualité pour mon incapacité], j'ai reçu un papier bizarre
    [Aller rendre les béquilles à la Croix-Rouge], la caution c'est 30 euros quand même
    [trouver une maison de repos pour mamie], on a dit trois visites avant la fin du mois
    [fermer le compte en banque de maman] mercredi avec l'acte de décès
    [commander les capteurs Freestyle], il m'en reste un et il se décolle
    [ophtalmo pour le fond d'œil], c'est une fois par an et ça fait deux ans et demi
    diagnostic TDAH à 41 ans, lundi 9h [ECG avant le traitement]
    [photocopier mes bulletins de primaire], le dr en veut des preuves, "pourrait mieux faire" x 12
    jdois aller à la [visite de reprise] jeudi, mi-temps thérapeutique si le toubib dit oui
    Je souhaite [préparer mes questions pour le cardiologue], sinon j'oublie tout dans son bureau.
    endo : [rdv centre expert à Lausanne] le 28 à 10h40, prendre le train de 9h
    [annoncer au boss que je serai absente pour l'opération]
    [fauteuil roulant à faire réviser], la roue gauche fait un bruit de souris
    faut [réserver l'assistance SNCF pour Bordeaux], c'est 48h avant minimum sinon tu restes sur le quai
    Bébé arrive dans 5 semaines : [préparer la valise de maternité], [installer le cosy], [laver les bodies]
    [choisir un pédiatre], il parait que c'est plus dur que le prénom
    sorti de l'hôpital hier, jdois [prendre rdv avec le CMP] dans les 7 jours
    [passer chercher mes affaires au service], ils ont gardé mon chargeur et mes lacets
    migraine jour 3, [appeler le neuro pour avancer le rdv]
    [renouveler la demande RQTH], ça prend 6 mois, et la mienne finit dans 7
    mon père sort de rééducation vendredi, faut [déplacer son lit au rez-de-chaussée]
    [Acheter un pilulier à quatre cases par jour], celui de maintenant lui fait tout mélanger
    l'assurance refuse la rééduc, non mais... faut que je [conteste leur refus] avant 30 jours
    [Dentiste pour la gouttière] mercredi 8h, je me casse les dents la nuit à force de stresser
    [ressortir l'ordonnance des semelles], j'ai le podologue vendredi
    l'assistante sociale passe lundi à 10h donc [ranger un peu le salon], enfin un chemin jusqu'au canapé
    [racheter un thermomètre] parce que le nôtre dit que j'ai 31
    faut que je [dise à ma soeur que c'est son tour pour le week-end de papa]
    [appeler l'école pour dire que j'accouche bientôt], qu'ils sachent qui vient chercher la grande
    [Déposer la demande de congé de proche aidant] avant le 20, m'a conseillé la voisine.
    rappelle-moi mercredi de [recharger la batterie du fauteuil]
    [rdv orthophoniste pour papa], suite de l'AVC, tous les mots sont là mais dans le désordre
    c'est la fête des un an de ma greffe le 6 !! [acheter un gâteau pour l'équipe du service]
    [relancer Duval pour la facture de novembre], 2 300 balles quand même
    faut que j'[envoie le devis au fleuriste] avant midi, elle hésite avec un autre graphiste
    [déclarer mon chiffre d'affaires à l'Urssaf] avant le 31, même si c'est triste comme chiffre
    [réserver un train pour le salon à Lille], partir la veille ça évite les crises cardiaques
    Entretien annuel lundi à 14 h : [préparer mes arguments pour l'augmentation].
    [Compléter ma note de frais du déplacement à Genève], le justificatif du taxi est quelque part dans une veste.
    jsuis en arrêt depuis lundi, faut [envoyer l'arrêt à l'employeur] sous 48h
    [appeler la médecine du travail] quand j'aurai la force, disons jeudi
    candidature avant dimanche 23h59 : [postuler à la mairie de Rennes]
    [mettre à jour LinkedIn], trouver une photo où j'ai l'air employable
    [deuxième entretien chez les gars des assurances] mardi 11h, cette fois sans le chat sur l'épaule
    faut que j'fasse ma [demande de chômage] avant vendredi, Service Canada ferme à 4h
    [préparer mes papiers d'impôt pour le comptable], y veut tout dans une enveloppe pas dans un sac d'épicerie
    va falloir [demander un délai pour les impôts], j'ai ouvert l'enveloppe du canton et je l'ai refermée
    [Commander une nouvelle vignette] avant fin janvier
    TVA trimestrielle pour le 20, [encoder les factures dans Falco], sinon mon comptable fait une syncope
    [racheter des timbres et des enveloppes à fenêtre], le SPF ne connait que ça
    traduction de 8000 mots pour lundi matin, donc [traduire la notice du tracteur], vive ma vie
    [demander un acompte à la maison d'édition], 30 % comme on a dit
    jdois [faire signer le pv par Nadia] avant qu'elle parte en congé vendredi
    [commander le gâteau pour le départ de Jean-Marc], 30 ans de boite, il mérite mieux que le fraisier surgelé
    [pot de départ en salle B] jeudi 17h, et moi jdois [faire un discours pour Jean-Marc], court, drôle, émouvant, bref mission impossible
    yo, premier client en freelance, faut [rédiger un contrat], c'est quoi même un contrat
    [ouvrir un compte pro] cette semaine, ma banque perso commence à poser des questions
    et [prendre une assurance responsabilité civile], conseil du cousin avocat
    [rendre la voiture de fonction lavée] le 30, ya des miettes de 2022 dedans
    [dire à la RH que je prends mon congé paternité], j'attends le bon moment depuis 4 semaines
    mercredi matin, [réunion avec le syndic pour le local], amener les photos de la fuite
    Madame Keller m'attend le 5 à 9 h pour la [signature du bail commercial] ; apporter les garanties.
    [Vérifier l'orthographe de la plaquette] avant l'impression de jeudi, la dernière fois nous étions « exprets ».
    [racheter une chaise de bureau], la mienne descend toute seule pendant les visios, jdisparais petit à petit
    [rappeler la banque pour le prêt de l'atelier], le mec est joignable que le matin
    [sauvegarder le disque dur] ce soir !!! il fait clic clic
    [visite du bureau à louer] lundi 12h30, rue des Carmes, ya une terrasse parait-il
    [demander à Inès si elle veut s'associer], on en parle depuis deux ans autour de la machine à café
    [rapporter l'écran au service info], il clignote comme en boite de nuit
    penser au [questionnaire qualité de la formation], ils m'ont envoyé trois rappels et un smiley triste
    faut [prévenir les clients de la fermeture en août], un mail suffit
    jeudi 8h [petit dej réseau à la chambre de commerce], prendre des cartes de visite et un faux sourire
    [changer l'adresse du siège social], greffe, banque, assurance, tout le bazar
    mon avocat aux prudhommes veut les fiches de paie, [scanner mes fiches de paie de 2021 à 2023]
    on m'a refilé le dossier Ferrand donc [lire le dossier Ferrand] ce soir dans le train
    [poser une question au comptable sur les frais de repas] et [retrouver le ticket du resto de Dijon]
    lundi premier jour ! arriver 8h45, [demander Sandrine à l'accueil]
    Le badge du parking expire vendredi : [passer à la sécurité pour le badge].
    faque [souper avec l'investisseur] mercredi 18h, mettre des bas pareils
    [rdv France Travail] le 11 à 14h, sinon radiation, ambiance
    Je dois [téléphoner au docteur Lambert] lundi matin, car ma cheville reste enflée.
    Auriez-vous l'amabilité de me rappeler la [répétition de la chorale] jeudi à 20 h ?
    Il me faudra [tailler les rosiers] avant la fin du mois de mars, pas plus tard.
    [Commander deux stères de bois chez Monsieur Pineau], il livre vite quand on le lui demande gentiment.
    Hector doit être vacciné, donc [rendez-vous chez le vétérinaire pour Hector] le 8 à 16 h 15.
    [acheter un nouveau collier antipuces], il se gratte toute la nuit contre mon lit
    Bonjour. Veuillez noter ceci : [assemblée générale du club de pétanque], samedi 14 h 30.
    Je me suis engagé à [apporter le vin chaud au club], quatre litres, on ne rit pas.
    [Recoudre l'ourlet de mon aube] avant la messe de Pâques
    Nous chantons le Requiem de Fauré le 2 novembre ; il faudrait que je [photocopie les partitions des altos].
    Le facteur m'a laissé un avis, je dois donc [retirer un recommandé à la poste] demain après 15 h.
    [Porter plainte pour le vol de mon vélo au commissariat de Namur]. À septante-quatre ans, c'est mon premier vol !
    Ma petite-fille passe mercredi m'aider avec Itsme : [retrouver mon code PIN] d'ici là.
    faudrait ben que j'[appelle la Régie pour mon assurance], la petite madame m'a dit avant le 30
    [Faire poser l'abri Tempo] avant la première neige, mon gendre a dit oui mais y dit toujours oui
    Je désire [renouveler mon abonnement demi-tarif] avant le 15, au guichet, avec une vraie personne.
    Le ramoneur officiel vient le 21 à huit heures. [Libérer l'accès à la cheminée] la veille.
    [Écrire mes vœux], trente-deux cartes, et vérifier qui est encore parmi nous.
    Il faut absolument que je [change la pile de mon appareil auditif], j'ai répondu « oui » à tout pendant le repas de famille.
    [factures], [arroser les plantes], [appeler tata Rose]
    [passeport], [faire la valise], [réserver le ferry]
    [aller chercher l'ordonnance], il me reste 4 comprimés
    Mon notaire souhaite me voir : [rendez-vous à l'étude pour la donation], mardi 9 h.
    [Retrouver le livret de famille], qui doit être dans le buffet, sous les nappes, ou chez mon frère, qui ne rend jamais rien.
    [acheter de la laine grise], 3 pelotes, mon mari a froid aux oreilles
    mardi 10h [atelier informatique à la médiathèque], prendre le chargeur
    L'université du temps libre ouvre ses inscriptions le 2 : [m'inscrire au cours d'histoire de l'art].
    [Rendre le livre sur les cathares à Bernadette], elle l'évoque à chaque rencontre, l'air de rien.
    Ma voisine part en cure. J'ai promis d'[arroser ses hortensias] et de [relever son courrier].
    [Remettre la clé de la salle paroissiale à Monsieur Thévenet] avant vendredi midi
    Permettez-moi de noter le [contrôle du pacemaker], le jeudi 27 à 8 h 50, à l'hôpital cantonal.
    J'ai besoin d'une [ordonnance de transport pour l'hôpital], à demander demain au secrétariat.
    [Réserver deux places pour le thé dansant], tante Odile a remis ses souliers vernis.
    C'est l'[anniversaire de mariage de Paul et Denise] le 17 : noces de diamant, rien que ça.
    [promenade au bord du lac avec Armand], dimanche à 15 heures, mettre le foulard bleu
    [Déposer des vêtements chauds chez Emmaüs] avant l'hiver
    Je tiens la [permanence à la bibliothèque] samedi de 10 h à midi, avec mon tricot pour les heures creuses.
    Il serait temps de [faire vérifier la chaudière], elle tousse plus que moi.
    [Changer le joint du robinet de la salle de bains], il goutte en do dièse.
    Pour la réunion des cousins : [réserver la salle des fêtes], [retrouver l'adresse de Jean-Loup], [commander un méchoui].
    Je dois [aller chercher mes nouvelles lunettes] après-demain, les anciennes tiennent avec du sparadrap.
    Mon gendre m'a prié de [prendre des nouvelles de tante Yvonne], ce que je ferai ce soir après le journal.
    [Semer les pois de senteur] à la Saint-Joseph, comme le faisait mon père.
    Veuillez me rappeler de [sortir la poubelle jaune] mardi soir, c'est devenu si compliqué avec toutes ces couleurs.
    [Faire encadrer le canevas], il attend derrière l'armoire depuis 1998.
    Je pars en cure à Dax le 4 mai ; il me faut [réserver la chambre à l'hôtel des Thermes].
    J'ai [rendez-vous chez la pédicure] mercredi à 11 h 20, quel soulagement en perspective
    jdois [recharger ma carte de bus], le chauffeur a été gentil une fois mais pas deux
    [Envoyer un chèque pour la naissance de Rose], cinquante euros, et un petit mot.
    Les élections ont lieu dimanche et je serai absente : [faire une procuration à ma nièce].
    [Ramener les chaises pliantes à la paroisse] avant qu'on ne nous accuse de vol
    [nourrir le levain] avant de dormir, il s'appelle Gérard et il est susceptible
    samedi jfais un boeuf wellington pour 8, faut [commander le filet chez le boucher] et [acheter un thermomètre à sonde]
    [récupérer mon dossard vendredi avant 19h au village départ]
    faut que je [change mes runnings], 900 bornes dedans, on voit mes chaussettes
    [changer les cordes de la basse] avant le concert de vendredi au Bar du Matin
    mardi 20h [répète au local], ramener la multiprise parce que celle du batteur sent le brulé
    [finir le plaid de Camille] avant son anniv du 12, il reste 40 rangs et la bordure
    [acheter des aiguilles circulaires 4 mm], j'me suis assise sur les miennes
    jdois [vidanger la 205] dimanche, mon père ramène l'huile et ses commentaires
    [commander un joint de culasse], le 3e, on dit jamais deux sans trois
    [contrôle technique de la 205] le 9, priez pour le pot d'échappement
    [rempoter le monstera], il a pris la moitié du salon et il veut l'autre
    faudrait [traiter les cochenilles sur le citronnier] samedi matin, savon noir et patience
    faque y faut que j'[installe les lumières de culture] avant de partir mes semis de tomates
    [rendre la motobineuse à Réjean] avant qu'y m'texte encore
    le lapin doit se faire couper les griffes, [rdv véto pour Biscotte] lundi 18h
    [acheter du foin] et [réparer la porte du clapier], Biscotte s'est encore évadée
    je pars au Pérou le 3, faut [vérifier la validité du passeport], [faire le vaccin fièvre jaune], [prévenir la banque]
    [réserver le trek du Salkantay] avant que ce soit complet, on est 4
    [trier les dons de jouets mercredi à 14h au local du Secours populaire]
    faut que je [trouve deux bénévoles pour la buvette], on est trois pour 400 personnes
    jeudi soir 20h30 [maraude avec l'équipe de Cathy], mettre des chaussettes chaudes et en prendre pour les gars
    Dimanche : [course d'orientation à Chaumont], départ 9h20. Prendre la boussole, pas comme la dernière fois.
    [Farter les skis] avant le week-end à Verbier, il y a 40 cm de fraîche
    [réserver la table pour le tournoi de jeu de rôle], je fais le maître du jeu, j'ai 14 pages à écrire
    [peindre les 20 gobelins] avant samedi, oui c'est une obligation
    [scier les tasseaux à 60 cm] tant que le voisin est pas rentré
    [passer chez Brico pour des vis inox], et surtout rien d'autre
    [vide-dressing au parc] dimanche, et faut [étiqueter les vêtements] avant
    [recoudre le bouton du manteau vert] et [teindre la nappe], tant que j'ai la machine sortie
    la chorale part à Riga en mai : [payer l'acompte du voyage de la chorale] avant mercredi
    [apprendre le canon en letton], 3 minutes sans voyelles
    faut que je [développe la pellicule du baptême], elle dort dans le frigo à côté du beurre
    [expo photo de Djamila] vernissage jeudi 18h30 à Saint-Gilles
    camping car : [faire contrôler le gaz] avant les vacances, ma femme dort mal depuis le tuto
    [réserver l'emplacement au camping de Quiberon], face mer, pas face toilettes comme en 2023
    [visiter les ruches] samedi quand il fera 15 degrés
    [graver les initiales sur la planche à découper] pour le mariage de samedi, surtout pas se tromper de prénom
    [appeler le magasin de vélo pour le dérailleur], il saute dès que jsuis en danseuse
    mercredi 19h c'est [cours de poterie], apporter un vieux t-shirt
    [récupérer mon bol au four de l'atelier], enfin si c'est toujours un bol
    J'aimerais [m'inscrire au stage d'aquarelle de Honfleur], il ne reste que deux places.
    faudrait [curer l'aquarium] d'ici dimanche, on devine les poissons plus qu'on les voit
    [racheter un casque de moto], l'autre a fait une chute du frigo, lui, pas moi
    va falloir que je [dise au club d'échecs que je joue la finale]
    [marathon de films avec la bande] samedi dès 13h, chez moi, version longue évidemment
    [acheter les places pour Dour] lundi 10h pile, doigts sur la souris, cœur à 140
    [réserver le gîte pour les 30 ans du groupe de scouts], 24 lits minimum
    on a un deuxième rendez-vous jeudi 20h !!! [resto avec Samir], faut que je trouve une chemise sans tache
    jviens de fermer la porte avec les clés dedans... [appeler un serrurier], et pas celui à 600 balles
    faut que je [demande un échéancier à EDF] avant qu'ils coupent
    [rendre ses affaires à Thomas], un carton, pas un mot, et garder le sweat gris
    [changer le mot de passe Netflix] là maintenant, je le vois regarder NOTRE série
    [appeler le dépanneur pour la machine] demain à la première heure, ça commence à sentir l'étang
    faut que j'[appelle ma mère pour y annoncer], a va brailler
    [contester la hausse au Tribunal du logement] avant un mois, y paraît que ça se fait tout seul en ligne
    [Choisir les alliances samedi à Liège], il prétend avoir des « idées »
    [passer au CPAS avec mes extraits de compte] lundi avant 11h30
    faut que je [me fasse interdire de casino], y a un formulaire et ça prend 10 minutes
    [m'inscrire sur la liste anti-démarchage], vraiment, aujourd'hui
    jdois [passer à l'auto-école pour le disque A] demain
    [m'excuser auprès de Julie] ce soir, sans dire "mais"
    [rendez vous chez la conseillère conjugale] mardi 18h, il a dit oui
    Il joue vendredi à 20 h au Nouveau Monde ! Il faut [prendre un billet pour le concert] avant midi
    ça y est j'ai un huissier aux fesses... [répondre à l'huissier] avant le 20, avec preuve de paiement
    [faire un dossier Banque de France], la dame de l'asso a dit qu'elle m'aide mercredi 10h
    [acheter un doudou pour Nour], le plus moche possible, c'est ceux qu'ils préfèrent
    [récupérer mon vélo chez lui] pendant qu'il est au foot, dimanche entre 10 et midi
    dans 40 min les invités sont là et la dinde est CONGELÉE, [commander 8 pizzas]
    [appeler le véto de garde pour le chien], tout de suite, chocolat noir 70%
    [réserver la camionnette pour le déménagement] samedi 30, [prévenir mon proprio]
    [faire changer la serrure], il a encore un double et ça me plait pas
    demain [chercher mon portefeuille aux objets trouvés], le vigile m'a dit qu'il y a même les 10 balles dedans
    [écrire un mot de remerciement au voisin au seau], et lui rendre son moule à gâteau un jour
    [audience pour la garde au tribunal] le 6 à 8h45, j'ai déjà mal au ventre
    [racheter des rideaux] avant que toute la rue me connaisse en slip
    rappelle-moi dans une heure d'[éteindre le four], jsuis sur un nuage et les nuages ça crame
    [déclarer la naissance de Nour], c'est 5 jours max et son père est encore sous le choc
    [ramonage cheminée] jeudi matin
    [kermesse école] samedi 10h gateau
    demain 8h [prise de sang]
    [colis mondial relay] avant samedi
    [anniv tata Josiane] le 14
    [pneus hiver] avant les vacances
    [reunion parents profs] jeudi 18h15
    [photos identité] pour le passeport
    [garde de nuit] ven sam dim
    [chaudière] rdv technicien lundi 9h
    [devis cuisine] a renvoyer mercredi
    [oral d'espagnol] le 3 juin
    [clés chez la gardienne] ce soir
    [rdv banque pret immo] mardi 11h
    [costume au pressing] avant le mariage
    [cadeau maitresse] fin juin
    [formulaire cantine] pour vendredi
    [essayage robe] samedi 15h30
    [relevé compteur eau] avant le 30
    [visio client] 16h tapantes
    [arrosage plantes voisine] tout aout
    lundi [sac de piscine Zoé]
    [carte grise] [assurance] [vignette]
    [retour zalando] avant le 22
    [pediatre] mercredi 17h vaccins
    [bouquet pour maman] dimanche
    [covoit Rennes] vendredi 18h gare
    [detartrage] a l'automne
    [rendu projet java] dim 23h59
    [ampoule couloir] ce weekend
    [resiliation box] avant le 15
    [visite appart rue Pasteur] 12h30
    [kit svt] pour lundi
    [biberons] [couches] [doudou] valise ce soir
    [repet chorale] jeudi 20h
    [gamelles] [laisse] [croquettes] chez papa vendredi
    [serrurier] le plus vite possible
    [entretien d'embauche] jeudi 9h Part-Dieu
    [depot cheque] ce midi
    [demenagement Sofiane] sam 8h
    [vermifuge chat] le 1er du mois
    [conf calls Montreal] 21h
    [conseil syndical] 19h salle du bas
    [lunettes a l'opticien] branche cassée
    [inscription judo] des le 2 septembre
    [train Bordeaux] billets ce soir
    [batterie voiture] demain sans faute
    [certificat medical foot] pour mercredi
    [rappel tetanos] en novembre
    [attestation employeur] pour pole emploi
    [mise en rayon] mardi 5h
    [caleçons] [chargeur] [passeport] pour demain
    [borne velo] a signaler mairie
    [rempotage ficus] un de ces jours
    [bon de sortie scolaire] ce soir
    [rdv sage femme] 6 mars 10h40
    Le joint de la baignoire a lâché et l'eau coule chez la dame du dessous, elle est montée deux fois, il faut vraiment que j'[appelle le syndic] demain à la première heure
    comme le petit a encore perdu son manteau au centre aéré, faut que je [passe voir aux objets trouvés] avant 18h sinon c'est fermé jusqu'à lundi
    L'orthophoniste a une liste d'attente de huit mois mais si on rappelle le 1er du mois y a parfois un désistement, donc [rappeler Mme Ferrand] le 1er
    vu que la voiture fait un bruit de casserole dès que je tourne à gauche et que je pars en Ardèche le 12, il faudrait [la montrer à Didier] cette semaine
    mon proprio vend l'appart et m'a envoyé un recommandé que j'ai pas pu recevoir parce que je bossais, donc [aller chercher le recommandé à la poste] avant le 19 avec la pièce d'identité
    J'ai oublié l'an dernier et elle m'a fait la tête jusqu'à Pâques, alors cette fois note bien l'[anniversaire de Marie-Claude] le 8 novembre
    avec l'entorse je peux pas conduire et ma mère a sa séance de chimio mardi, faut que je [trouve un taxi conventionné pour maman] d'ici lundi soir
    pour que la bourse soit versée en octobre faut tout renvoyer avant la fin du mois et il me manque encore le papier de mon père : [demander l'avis d'imposition à papa]
    Le maître a mis un mot dans le cahier parce que Noé n'a toujours pas ses affaires, il faut [acheter une flûte à bec et un compas] pour jeudi
    mon chef veut les chiffres avant son vol de 15h et forcément c'est moi qui les ai, donc [envoyer le tableau des ventes à Bertrand] avant 14h30
    la chienne boite depuis qu'elle a sauté du muret et le véto du village est en congé, alors [prendre rdv à la clinique vétérinaire de Vannes] aujourd'hui si possible
    on part à cinq voitures au mariage et personne a pensé aux chambres, comme d'hab c'est pour ma pomme, [réserver le gîte près de Saumur] ce soir
    Le médecin du travail veut voir mes anciens examens avant de signer la reprise, donc il faut [récupérer mes radios à l'hôpital] avant le rendez-vous du 21
    le prunier penche dangereusement depuis la tempête et si ça tombe c'est sur la serre du voisin, alors [contacter un élagueur] avant le prochain coup de vent
    vu qu'on a plus droit à la cantine tant que l'ancienne facture est pas réglée, faut [payer les 62 euros de cantine] avant lundi matin
    on a trouvé des poux sur la moitié de la section des moyens, évidemment la mienne se gratte, donc [passer à la pharmacie pour le shampoing anti-poux] ce soir
    les gars de la fibre viennent entre 8h et 13h et faut quelqu'un à l'appart, donc jeudi [poser une demi-journée]
    J'ai cassé la tasse préférée de ma collègue, elle a dit c'est pas grave avec une voix qui disait l'inverse, donc [trouver une tasse avec un hérisson] avant qu'elle revienne mardi
    la prof principale veut nous voir tous les deux parce que Yanis répond, mon ex dit qu'il peut que le jeudi, donc [rdv au collège avec Mme Bouvier] jeudi 17h40
    on a fini la cuve plus tôt que prévu avec ce froid et le livreur met quinze jours à venir, il faut [commander du fioul] cette semaine sans faute
    le bail commence le 1er et sans l'attestation ils me donnent pas les clés, donc [souscrire l'assurance habitation] au plus tard le 29
    Notre trésorier a démissionné sur un coup de tête et l'AG approche, il faut que je [prépare le bilan financier de l'association] pour le 4 avril
    ma carte vitale marche plus depuis que je l'ai passée à la machine avec mon jean, faut que je [commande une nouvelle carte vitale] sur ameli ce week-end
    Elle a vu une tache bizarre sur l'écho et veut en avoir le cœur net, faut que je [prenne rendez-vous pour une IRM] dans les quinze jours
    j'avais dit que je ferais les quiches sans réfléchir et on est trente-cinq, donc vendredi soir [préparer six quiches pour la fête du club]
    le proprio refuse de rendre la caution à cause de deux trous de cheville, mon oncle dit qu'il a pas le droit, donc [écrire une mise en demeure] avant la fin du mois
    Il paraît que si on le fait pas dans les cinq jours l'assurance peut refuser, donc pour le dégât des eaux [déclarer le sinistre à la MAIF] avant vendredi
    la maîtresse de stage change vendredi et la nouvelle me connaît pas, du coup faut absolument [faire signer ma feuille d'évaluation] jeudi au plus tard
    comme la salle des fêtes est prise par le loto, faut trouver une autre solution pour les 50 ans de Thierry, donc [demander à Hervé pour la grange] ce week end
    Mon visa expire juste après les fêtes et la préfecture ouvre les créneaux le lundi à minuit, donc dimanche soir [guetter les rdv sur le site de la préfecture]
    comme le traiteur m'a lâchée et que tout le monde est déjà pris en juin, faut que je [rappelle la cousine de Samir pour le buffet] demain midi
    le moniteur dit que je suis presque prête mais que mes créneaux font peur, alors [réserver deux heures de conduite] avant l'examen du 26
    on peut plus fermer la porte-fenêtre depuis qu'il a fait si chaud et je dors mal à cause de ça, il faut [faire venir un menuisier] avant qu'on parte le 3
    Les nouveaux horaires tombent le jeudi et si on dit rien on se tape tous les samedis, donc [envoyer mes dispos à Karine] mercredi avant minuit
    Le notaire n'attend plus que la signature de mon frère qui ne répond jamais à ses mails, il faut que je [relance Olivier pour la succession] jeudi
    j'ai récupéré la robe de ma mère pour la cérémonie mais elle est dix centimètres trop longue, [amener la robe chez la couturière] au plus tard le 10
    la mutuelle rembourse les lunettes que tous les deux ans et ça tombe le 15, donc à partir du 15 [commander mes nouveaux verres]
    Ils ont changé la serrure du local poubelles et j'étais pas là le jour de la distribution, donc [récupérer le badge chez le gardien] entre 17h et 19h
    j'ai un trou entre deux missions d'intérim et si je m'actualise pas ils me coupent tout, donc [actualisation France Travail] avant le 15
    ma fille chausse déjà du 36 et la compète de patin c'est dans trois semaines, donc [trouver des patins d'occasion pour Élise] avant la mi-février
    à force de remettre, l'herbe arrive aux genoux et le voisin fait des remarques par-dessus la haie, bon, samedi matin [tondre la pelouse]
    la crèche ferme pour travaux et ils préviennent trois jours avant, super, donc il me faut [trouver quelqu'un pour garder Basile] lundi et mardi
    le doc dit que les résultats arrivent sous 8 jours mais qu'ils appellent jamais, c'est à nous de le faire, alors mardi prochain [appeler le labo pour la biopsie]
    j'ai trois chemises et deux mariages, et la dernière fois la tache de vin est jamais partie, alors [déposer les chemises au pressing] demain en allant au boulot
    mon pote danois débarque avec sa femme et ils mangent pas de viande, et moi à part l'omelette je sais rien faire, donc [demander à Léa sa recette de dhal] avant samedi
    l'école de musique prend que les trente premiers et l'an passé c'était plein en une heure, donc [inscrire Malo à la batterie] le 6 à 9h pile
    On a un nouveau chef de chœur qui veut tout par écrit et je suis secrétaire malgré moi, donc [taper le compte rendu de la répétition] pour mardi
    j'ai abîmé la portière d'un monsieur en ouvrant la mienne, il a été super cool mais il a besoin du papier, donc [remplir le constat avec M. Nguyen] ce soir 19h
    les inscriptions pour la brocante sont limitées aux habitants du quartier et faut un justificatif, donc [réserver un emplacement au vide-grenier] avant le 20 avril
    on a plus d'eau chaude un jour sur deux et le gars m'a dit au tel que c'était sûrement le calcaire, faut [détartrer le ballon] pendant les vacances de février
    j'ai perdu le doudou lapin dans le tram et on a vécu l'apocalypse hier soir, donc [trouver le même lapin gris sur vinted] avant le coucher
    j'ai ma première inspection depuis dix ans et mes affichages datent de l'ancien directeur, il faut [refaire le panneau de la classe] dimanche
    dis, tu me rappelles de [nourrir Gribouille chez Solène] ce soir ? elle me tue si j'oublie
    alors toi qui as une meilleure mémoire que moi, retiens : [chercher les alliances chez Maty] vendredi avant midi
    et puis... euh... ah oui, [rendre la perceuse à Gégé]
    Soyez gentil, notez-moi le [pédicure] pour mardi en quinze, à dix heures
    yo corva, [dm d'histoire] pour mercredi, me laisse pas l'oublier steuplé
    minute, avant que j'oublie encore : [commander les dragées], [confirmer le DJ], [payer l'acompte du photographe]
    ok autre chose, mon frère veut que je [récupère sa console chez Dylan] samedi
    et pendant que tu y es, [appeler le gîte pour le lit bébé] demain
    je reprends donc calmement : [conseil de classe] le 11 à 17h
    tiens, note aussi que [Mireille passe prendre les chaises] vers 15h demain
    tu me secoues vendredi soir pour que je [sorte les bacs jaunes] ?
    [réparer la poignée de la salle de bain], oui encore elle, tu me le remets pour dimanche
    et la même chose pour la [sonnette]
    eille, fais-moi penser de [changer l'huile du char] avant les grands frettes
    oublie pas pour moi, [garderie : apporter des bottes de pluie], lundi
    je te dicte parce que j'ai de la farine plein les mains : [souhaiter la fête à Catherine] le 25
    ah ben non il manque le plus important, [aller chercher papa à la gare] dimanche 16h12
    première chose déjà, [demander un extrait de naissance au consulat], cette semaine
    ensuite, quoi... [traduction assermentée du diplôme], avant mars
    autre sujet, [ranger le bureau avant que la proprio visite], c'est jeudi
    mon poulet, demain 6h45 [départ bus pour le ski], si tu me réveilles pas je te désinstalle
    Oh mince, et les [lunettes de Papi à faire resserrer], demain matin si possible
    on est d'accord que c'est toi qui gères la mémoire ? parfait : [inviter les Morel pour le 31]
    Jean-Mi, [scanner les notes de frais] demain première heure
    Jean-Mi c'est encore moi, [racheter un chargeur pour Lola], urgent
    euh comment dire, y a un truc avec la banque... [signer le contrat de prêt] voilà, jeudi
    tant qu'on cause, [huile de la tondeuse à vidanger] un de ces quatre
    coucou toi 🥰 tu me notes [épilation] vendredi 18h chez Nadia
    eh l'ami, quand j'arrive au boulot, vers 8h, faut que j'[imprime les étiquettes du salon]
    pas seulement les étiquettes d'ailleurs, les [badges] aussi
    tu m'y fais repenser, [prévenir la maîtresse pour l'allergie de Nino] lundi matin
    Mon cher assistant, j'aurais besoin que vous pensiez pour moi à l'[assemblée des anciens combattants], le 8 à onze heures
    Ajoutez encore [faire aiguiser les couteaux], lorsque le rémouleur passera mercredi
    j'ai pas fini ma phrase tout à l'heure, donc c'était [appeler l'école de conduite] avant que ça ferme à 19h
    pssst, [surprise pour les 30 ans de Wassim], le 19, et tu dis rien à personne
    j'ai cherché comment te le dire, bref, faut que j'[avoue à Tonton que j'ai rayé sa moto], dimanche
    tu sais le truc qu'on repousse toi et moi depuis un mois ? [frottis]. mets-le jeudi midi, chez la sage-femme
    deux secondes je fouille mon sac... voilà, [rendre le dossier de bourse au CROUS], dernier délai le 15
    et si je te dis [plantes], [poissons], [volets], tu penses à quoi ? oui, avant de partir samedi
    programme : [sport] 7h, [boulot] 9h, [dîner avec maman] 18h
    à 6h [faire la vaisselle], à 7h [appeler papa]
    non mais là si tu me rappelles pas d'[acheter le billet de Mamadou pour Dakar] avant ce soir, le prix double et on pleure tous les deux
    j'suis dans le train, ça capte mal, vite : [dire à Fanny de sortir la viande]
    qu'est-ce que je ferais sans toi, allez tiens, encore un, [passer prendre les commandes du drive] à 18h30
    on m'a collé de permanence samedi, je te le mets là et je veux pas en parler : [permanence mairie] 9h midi
    donc je récapitule pour toi : [vaccin contre la fièvre jaune], le 7, centre Pasteur, et moi je tourne de l'œil
    dis donc toi, tu savais que c'est la [fête des grands-mères] dimanche ? moi non plus
    dernier truc et je te laisse tranquille, [recoudre le bouton du manteau] avant l'enterrement jeudi
    [récupérer les résultats de l'audiogramme] à partir de 16h30
    après-demain aux aurores [pêche avec tonton René], il m'attendra pas
    [écrire un mot de condoléances aux Ferreira], aujourd'hui, ça se fait pas d'attendre
    Clémence m'a demandé de [relire sa lettre de motivation] d'ici ce soir minuit
    12/03 [contrôle du pacemaker]
    ma journée de samedi c'est : [jardinerie], [pain de seigle chez Paul], [gonfler les pneus de la remorque]
    la grande a sa [remise de diplôme] le 28 à 15 heures, robe à repasser en plus
    dans trois jours pile [rendre la clé USB au tribunal]
    faut [décongeler le gigot] la veille de Pâques sinon on mange du granit
    [anniversaire de mariage], le 6 septembre, 11 ans, j'ai pas le droit à l'oubli cette fois
    Mardi en huit, à neuf heures moins le quart, [visite du cardiologue à domicile]
    Il conviendrait que je [fasse graver la plaque de Georges] avant la Toussaint
    [Pédicure et shampooing à la résidence], le premier jeudi du mois
    Ma filleule se marie le 14 juin à Honfleur, donc [acheter un chapeau convenable] courant mai
    [Téléphoner à Huguette] après le feuilleton, elle a eu ses résultats
    Pour la Saint-Jean, [porter les confitures à la kermesse]
    La pharmacie livrera entre dix et onze, il faudra [descendre ouvrir au livreur]
    Mon neveu réclame que je [retrouve l'acte de propriété] d'ici quinze jours
    [Goûter des quatre-vingt-dix ans de Simone], dimanche prochain, seize heures
    À la tombée de la nuit, [rentrer les géraniums], on annonce du froid
    [rattrapage espagnol] lun 8h g le seum
    faut [rendre le manuel de maths au cdi] avant la fin de l'année sinon 32e
    stage de 3e du 9 au 13, [appeler le garage de Momo pour la convention] mercredi aprem
    maman veut que je [vide le lave vaisselle] avant qu'elle rentre à 18h
    [anniv de Shaïna] vendredi, on se cotise 5 balles chacun
    [signer le mot pour la retenue] ce soir quand papa est de bonne humeur
    [inscription ASSU badminton] jusqu'à jeudi midi
    demain g 3 trucs : [exposé volcans], [ramener le ballon], [rendre les 2e à Nolan]
    [brevet] 26 juin 9h omg omg
    dans 10 min [appeler mamie] sinon j'suis mort
    cette semaine c'est 5h-13h du lundi au jeudi, [poste du matin à l'usine]
    [équipe de nuit] à partir de dimanche 21h
    le chef d'équipe veut qu'on [passe le recyclage caces] avant le 30/06
    [négocier avec Pascal pour le 1er mai], à la pause de 9h
    [rendre les chaussures de sécu trop petites au magasin], demain avant l'embauche
    mon père a besoin de bras : [rentrer le bois chez papa] samedi dès 8h
    [covoiturage] avec Farid, c'est mon tour de conduire la semaine 23
    le 15 au soir [match au stade avec le CE], places dans la boîte à gants
    ça fait deux fois que la machine me pince alors [signaler le carter à la maintenance] dès que j'arrive
    [poser les RTT de juillet] avant que Bruno prenne tout, il ouvre le planning lundi à 6h
    [première écho] jeudi 11h20 😭❤️ viens avec moi si t'existes
    faut [déclarer la grossesse à la caf et à la sécu] avant la fin du 3e mois
    [choisir une maternité], la dame m'a ri au nez en disant dépêchez-vous, donc aujourd'hui
    dans la valise au plus tard à 8 mois : [bodies], [brumisateur], [gilet en laine de mamie]
    le 19 à 18h [cours de préparation à l'accouchement], Jules compris
    [prendre la tension] à 20h et l'écrire quelque part
    ma sage-femme aimerait que je [voie une diététicienne] sous dix jours
    ma sœur veut son [landau] rendu... non, prêté ! bref [passer chercher le landau chez Aïssata] ce week-end
    [test du sucre] le 2 mai à jeun, on m'a dit d'apporter un livre
    [prévenir mon employeur] avant que mon ventre le fasse, disons lundi matin
    j'ai le train de 17h04 à prendre donc [finir la présentation Renault] à 16h grand max
    [kick-off] mer. 14:00-15:30, visio
    client à Lyon le 22, [réserver le TGV et un hôtel pas loin de la Part-Dieu] cet après-midi
    [envoyer la facture n°31], ils paient à 45 jours fin de mois alors autant le faire maintenant
    Sophie de la compta attend les [justificatifs de mars] pour hier, donc ce midi
    S14 : [audit qualité], S15 : [plan d'action], S16 : rien et c'est très bien
    vendredi dernier carat [déclaration urssaf]
    demain entre deux calls [manger avec l'ancien stagiaire], il a des choses à me raconter
    [payer la cfe] avant le 15 décembre, la taxe que personne comprend
    8h58 [connexion webinaire], 2 minutes d'avance je me connais
    les 4 ans de Youssef c'est le 9, [commander le gâteau pelleteuse] une semaine avant
    il y a [sortie à la caserne] mardi, prévoir un pique-nique sans noix, et être à l'école à 8h10 au lieu de 8h30
    [couper les ongles de tout le monde] dimanche soir, pieds inclus, que dieu m'assiste
    mercredi c'est la course : 13h30 [éveil musical], 15h [vaccin de Sirine], 17h [judo]
    la maîtresse cherche des parents pour la piscine, j'ai dit oui comme un idiot, [accompagner la classe à la piscine] tous le monde dans l'eau à 9h15 lundi
    [trouver un déguisement de légume] pour le carnaval du 12, apparemment c'est précis
    à 16h20 je dois [être au portail], pas 16h30
    [acheter un sapin] le premier week-end de décembre, on a promis
    sa tétine a rendu l'âme, [tétine neuve] AVANT LA SIESTE
    Madame Blanc de la PMI passe après-demain dans la matinée, [ranger les médicaments en hauteur] avant
    tabernouche, [changement de pneus] le 14 novembre à 7h du mat, c'est tout ce qu'y restait
    faut j'[aille porter l'auto au garage] demain dans l'avant-midi
    [fête à ma filleule] samedi à 2h, j'ai pas de cadeau encore
    [appeler Revenu Québec] avant 4h30, y ferment de bonne heure
    le boss m'a mise sur le [shift de soir] jeudi et vendredi, 15h à 23h
    à l'Action de grâce, [dinde à aller chercher chez le boucher] le vendredi d'avant
    mon chum veut que j'[appelle pour la piscine] avant le dégel
    [party de bureau] le 18 au soir, pis c'est moi qui amène le punch
    [renouveler la carte soleil], ça expire à ma fête, le 3
    tantôt en revenant de la job : [dépanneur], [nettoyeur], [poste]
    première séance chez la [psychologue] lundi 12h15, je suis déjà en train de chercher une excuse
    on m'a dit de [tenir un journal de mon sommeil] jusqu'au prochain rendez-vous
    [ordonnance sécurisée à déposer] dans les 3 jours, après elle vaut plus rien
    m'y prendre ce soir, pas demain, ce soir : [remplir l'échelle de Conners]
    [électrocardiogramme de contrôle] mi-avril avant qu'on augmente la dose
    [parler de l'aménagement à ma responsable], mardi, juste après le stand-up, sinon je le ferai jamais
    ils ont fixé le [bilan neuropsy] sur deux matinées, le 4 et le 11, 9h-12h
    quand je sors du bus faut que je [prenne le pain], avant d'oublier que le pain existe
    [rendre le casque anti-bruit emprunté à Lou] d'ici la fin de la semaine
    18h : [sortir du canapé]. 18h05 : [douche]. oui j'ai besoin de l'écrire
    la vendange attaque le 8 septembre, donc [vérifier les sécateurs] la dernière semaine d'août
    [vaccination des brebis] jeudi, Michel vient donner la main vers 7h
    [déclaration PAC] avant le 15 mai ou c'est la cata pour la trésorerie
    Dès qu'il arrête de pleuvoir, [réparer la clôture du bas]
    à la lune descendante [planter les pommes de terre], le vieux y tient
    demain à la fraîche [traiter les oliviers]
    [rendre l'épandeur à la cuma] au plus tard samedi midi, Jeannot l'attend
    [marché de Noël de Ribeauvillé] : réserver l'emplacement avant le 31 août, oui en plein été
    le contrôleur sanitaire a appelé, il débarque mardi vers 10 heures, faut que je [mette les registres à jour]
    d'ici les foins : [graisser la faneuse], [acheter de la ficelle], [engueuler le mécano]
    [kot à vider] pour le 30 au soir, la proprio rigole pas
    j'ai [examen de stat] vendredi en 8 à 13h
    [aller à la commune pour la carte d'identité], samedi matin, ils ouvrent qu'à 9h
    Papa veut qu'on [soupe chez bonne-maman] dimanche vers 18h30
    [baptême de Lucas] le 21, apporter des dragées
    [déposer le vélo chez Pro Velo] tantôt, avant qu'ils ferment à six heures
    [rendre la carte SNCB abonnement étudiant] dans le courant de la semaine prochaine
    à la Saint-Nicolas faut des [spéculoos pour la classe de ma mère], une fournée, elle compte sur moi
    [rdv titres-services] un vendredi sur deux, le premier c'est le 7
    nonante euros à payer avant mercredi, [amende de stationnement], merci Ixelles
    [passeport de Nour], rdv mairie du 13e, le 17/04 à 10h05 précises
    [acheter des dattes] avant le début du ramadan, il reste 9 jours
    l'Aïd tombe mercredi ou jeudi, je [pose les deux jours] ce matin au cas où
    khalti arrive à Orly ouest à 5h50 vendredi, devine qui [va la chercher à l'aéroport]
    le soir, après le ftour, [préparer les sacs pour l'association]
    [envoyer les photos du mariage à la famille d'Oran], depuis le temps, ce week-end
    mon frère me supplie de [lui garder sa place au marché] dimanche dès 6h
    avant les grandes vacances : [visa], [cadeaux pour tout le village], [huile moteur]
    [appeler le consulat] demain à l'ouverture, 9h, après ça répond plus
    vers 23h heure d'ici [souhaiter bonne fête à Amel à Montréal]
    ce soir j'ai une [garde de 24h], jusqu'à demain 8h30
    [échanger mon samedi avec Tiphaine], lui en parler à la relève de 13h45
    la cadre réclame le [certificat d'hépatite B] pour le 1er du mois
    [formation gestes d'urgence] les 5 et 6, 9h-17h, salle Pasteur
    [racheter des bas de contention] pendant que j'y pense, demain en rentrant
    dans ma pause de 20 min : [appeler la crèche], [manger quelque chose], [m'asseoir]
    M. Petit du 214 m'a demandé de [lui rapporter un journal de mots fléchés], samedi matin quand je reprends
    [entretien pour le poste en pédiatrie] le 23 à quatorze heures trente, croisez tout
    [repas de service] la dernière semaine de janvier, date à confirmer mais je le mets
    [rendre mes tenues à la lingerie] avant ma mut
    [clôture de la billetterie] 48h avant le spectacle, soit jeudi 20h
    [générale] mercredi 19h30, en costumes
    la première c'est le 4, faut [inviter les parents d'Arthur] avant qu'il n'y ait plus de places
    [apprendre l'acte III] pour lundi, ou au moins faire semblant
    Corinne cherche un fauteuil Voltaire, j'ai dit que je [regarderais dans le grenier de ma tante] dimanche
    [réserver la salle polyvalente] dès le 2 janvier 8h00, les zumbas sont plus rapides que nous
    à l'entracte, [changer la pile du micro 2]
    [teindre les collants], 3 jours avant au moins, ça dégorge
    [démontage du décor] le lendemain de la dernière, gueule de bois comprise
    dans la semaine : [affiches chez l'imprimeur], [sacem], [fausse moustache]
    [débrancher la box] et [la renvoyer en point relais] dans les 15 jours
    le 29 [état des lieux de sortie] à 10h, faut que ça brille
    [boucher les trous dans le mur] la veille avec du dentifrice ou de l'enduit on verra
    deux semaines avant : [résilier l'edf], [changer d'adresse à la banque], [trouver des cartons]
    J-1, [donner le ficus à la concierge]
    les copains arrivent à 9h le samedi, donc [acheter croissants et bières] vendredi soir
    [rendre le diable chez Kiloutou] avant 19h sinon une journée de plus
    [relever les compteurs] au moment de partir, et prendre une photo !
    la nouvelle proprio veut que je [lui fasse un double de l'attestation] sous huitaine
    une fois installé, genre dans un mois, [pendaison de crémaillère]
    [prélever l'eau du bassin] à 7h, 12h et 19h, protocole oblige
    [soumettre l'article] avant le 31 23h59 heure de la côte ouest, soit 8h59 chez nous
    mon directeur de thèse souhaite [me voir au sujet du chapitre 2], jeudi, sans dire pourquoi, donc je panique
    la cuisine est propre, et rappelle-moi d'[acheter des éponges] vendredi
    la voiture est lavée, rappelle-moi d'[acheter de l'huile] lundi
    [comité de suivi] courant juin
    [relire le mémoire de Baptiste], il soutient dans 12 jours
    à 15h03 précisément [couper l'incubateur]
    [réserver le spectro] pour mardi aprèm, Olga le squatte tout le temps
    [renvoyer les épreuves corrigées à l'éditeur] sous 72h
    le séminaire est à Grenoble du 18 au 20, [faire mon ordre de mission] cette semaine sinon pas de remboursement
    [apporter un truc à manger pour le pot de thèse d'Olga], mercredi
    j'ai promis au voisin de [nourrir ses poissons] du 1 au 15 août
    [mettre la voiture de l'autre côté de la rue] avant minuit, on change de quinzaine
    [descendre la poubelle verte] mercredi soir, la jaune c'est le jeudi
    le gars des termites passe à 14h pour le diagnostic, [dégager l'accès à la cave]
    [faire signer la pétition pour le platane] d'ici la réunion de quartier, lundi 18h
    dès que Leroy Merlin ouvre [échanger le lavabo], il est fêlé en plein milieu
    [Fête des voisins], le 23 mai au soir, je suis de taboulé
    un jour de beau temps avant l'hiver : [lasurer la table du jardin]
    [rapporter la tronçonneuse à Gilles], ce week end, il me regarde bizarre
    11 novembre 10h45 [cérémonie au monument], je porte le drapeau
    [colo tie and dye] vendredi 17h chez Moon
    [mariage civil de Jo et Lina] 11h30 à la mairie du 3e, samedi 8
    mon bff arrive ce soir 20h47 gare du nord [aller le chercher] avec une pancarte débile
    [acheter le ticket pour We Love Green] demain 10h00 tapantes 🔥
    le 13 ma daronne fait 50 ans faut [organiser un truc stylé], avec mon reuf qui sert à rien
    [finir mon book] pour l'oral des beaux-arts dans 19 jours
    ma manager veut mes [dispos d'été] avant mercredi soir, sinon c'est elle qui choisit
    [fermeture au resto] ven + sam, fin 1h du mat
    [retirer le fil des points de suture] dans 10 jours, jme suis ouvert en coupant un avocat
    [poster la story anniv de Maya] à minuit pile sinon elle va le prendre mal
    [entretien téléphonique avec Decathlon] à 11 h, trouver un endroit sans perceuse
    [atelier cv] le 12 de 9h à midi, obligatoire sous peine de radiation
    Mon conseiller m'a demandé de [refaire mon projet professionnel] d'ici au prochain rendez-vous, le 27
    lundi à la première heure [relancer l'agence d'intérim]
    [demander une lettre de recommandation à M. Traoré] tant qu'il se souvient de moi, donc cette semaine
    [cirer mes chaussures] mercredi soir, entretien jeudi
    [essai de deux jours à la boulangerie], mardi et mercredi, début 3h30, je dis bien 3h30
    ils veulent une réponse sous 24 heures : [accepter ou refuser le poste à Dreux]
    [récupérer ma chemise chez mon frère] avant jeudi
    [rendre l'ordi du boulot par chronopost], j'ai jusqu'à la fin du préavis, le 30
    [hivernage du bateau] fin octobre
    marée basse à 14h12 demain, [ramasser des coques avec les enfants]
    [visite de la commission de sécurité] au camping le 9 juin
    avant l'ouverture du 1er avril faut [remettre l'eau dans les sanitaires], [tondre la zone C], [embaucher quelqu'un pour le snack]
    les Hollandais de l'emplacement 40 veulent que je [leur réserve le même pour l'an prochain], le noter d'ici ce soir
    [appeler le pisciniste], le chlore est parti en vrille, tout de suite
    à la mi-temps de la saison, vers le 20 juillet, [recommander des jetons de laverie]
    [soirée moules frites] chaque... non, juste celle du 14 juillet
    [renvoyer le doudou oublié dans le mobil-home 12], la maman pleure au téléphone, aujourd'hui même
    ce soir 22h [couper la musique] sinon les gendarmes
    Vous pouvez noter, le 3 mars, [renouvellement de mon permis de chasse]
    [conduire Jeanine à sa cataracte], lundi à sept heures un quart devant chez elle
    [rapporter l'escabeau à la paroisse] après la messe de onze heures
    Les petits débarquent le premier jour des vacances de février, [faire les lits du haut] la veille
    [Prendre des billets pour l'opérette], ouverture du guichet le 15 à 10 heures
    mon médecin part à la retraite fin juin, [lui porter une bouteille] avant
    [changer l'heure des pendules] dans la nuit de samedi à dimanche
    Le fils de Gérard souhaite que je [témoigne pour son livre sur les mineurs], mercredi après le café
    [Concours de belote], le vendredi 13, cela ne s'invente pas
    d'ici à la fin de l'hiver, [faire réviser la tondeuse]
    [payer l'ostéopathe en espèces] tout à l'heure, 60, passer au distributeur
    à midi pile [couper le four]
    dans 45 minutes [sortir le linge] svp
    [arrêter l'arrosage], un quart d'heure
    [éteindre sous les haricots] vers et demie
    [prendre la pâte à pizza dans le frigo] 2h avant de manger, donc à 18h
    [appeler Édith quand elle sort de l'avion], 16h40 environ
    21h10 [début du film à l'Utopia], partir d'ici à moins vingt
    [bouger la voiture] toutes affaires cessantes, y a un camion qui klaxonne
    avant de dormir [mettre le réveil de papa], il sait pas faire
    c'est moi qui ai hérité de l'[enterrement de vie de garçon], le week-end de l'Ascension
    faut [réserver le paintball] 10 jours avant
    [demander la taille de tee-shirt à tout le monde], relance ce soir, dernier rappel demain
    le témoin doit [écrire un discours] pour le 21, j'ai "chers amis" et après plus rien
    samedi 6h30 [rdv parking d'Auchan], celui qui est en retard paie l'essence
    [enlever la barbe] la veille du mariage, ordre de la mariée
    la mère du marié tient à ce que je [passe prendre les fleurs] à 9h30 chez Monceau
    [faire laver la voiture], idéalement vendredi, elle doit transporter une robe blanche
    [rendre le smok à la location] lundi au plus tard, sans taches, haha
    et puis, un jour, [leur donner les photos]
    [irm genou gauche] 22/05 7h15 clinique du parc
    [réunion d'information sur la retraite] jeudi de la semaine d'après, 14 heures
    le syndic veut un [relevé des clés perdues], allez, avant la fin du trimestre
    [planter les tulipes] en octobre quand il fait encore un peu doux
    entre Noël et le jour de l'an [trier les photos avec mes sœurs]
    la [visite du Père Noël à la crèche] est le 17 à 15h30, c'est moi le Père Noël
    [déclarer les ruches] du 1er septembre au 31 décembre
    le maire passe inaugurer à 11h, donc à 10h [cacher les poubelles]
    [vœux au personnel] deuxième mardi de janvier
    juste avant l'été indien, si ça existe encore, [redemander un devis pour le store]
    [don du sang] samedi entre 8h et 12h30, la dernière fois j'ai eu trois sandwichs
    ma coloc a réclamé pour la 5e fois que je [récure le four], bon ok, ce dimanche
    [donner mon préavis de départ] avant le 1er, lettre recommandée et tout le tralala
    [écouter le vocal de 11 minutes de Sabrina], dans le tram demain matin
    18 mars, 9 ans sans Papa, [allumer une bougie]
    [acheter un adaptateur anglais] à l'aéroport, au pire, vendredi
    à la rentrée, vraiment, [changer de dentiste]
    jeudi soir après l'aquagym : [ramener Claudie], [prendre de l'essence], [rendre le plat à tarte de Claudie]
    mon fils me fait jurer de [regarder son match], samedi 14h, terrain B, sous la pluie sûrement
    et le 31, à 23h50, [sortir le champagne], je veux pas rater le décompte comme l'an passé
    faut que je [graisse la vanne amont] avant la réouverture du canal, elle couine comme un cochon
    [refaire mon badge aéroport] avant le 14 sinon je reste au portail
    [commander des gants nitrile taille S] la dame du stock prend toujours du L
    on débarque vers 4h mardi, [appeler le mareyeur pour les caisses de glace]
    ascenseur du 12 rue des Lilas encore bloqué au 3e, [changer le contact de porte] lundi à la première heure
    [passer le recyclage SST] en octobre, l'inscription ferme vendredi à ce qu'il paraît
    [ramener les chaussures de sécu à Decathlon pro], la coque me rentre dans l'orteil
    le train de 5h52 dimanche, [remplacer Sonia sur le Rennes-Brest]
    [réclamer mes heures de nuit de mars], il en manque 11 sur la fiche
    [analyser le chlore du petit bassin] à 11h, hier il était limite
    [vérifier l'anémomètre de la grue] avant de monter, il affichait 0 avec des rafales de fou
    [rdv ophtalmo pour le certificat d'aptitude] le 22 à 9h10, sans ça je monte plus
    ce soir table 6 jusqu'à 4h, et avant ça [récupérer mon noeud pap au pressing]
    ramonage chez les Ferrand le 3 à 8h, [prendre le hérisson de 180] cette fois
    [envoyer le certificat de ramonage à Mme Ostrowski], son assurance la harcèle
    [prévenir la LPO pour le nid de choucas] trouvé dans un conduit ce matin
    garde de 20h à 8h vendredi, [préparer le topo réa bébé pour les étudiantes]
    [signer les déclarations de naissance] avant la relève svp svp svp
    tournée des encombrants lundi, [demander un troisième ripeur] parce que à deux avec un piano...
    dem [rapporter le baudrier qui s'effiloche au magasinier], pas envie de tester la gravité
    l'inspecteur débarque à 14h, [réétalonner le poste à souder] avant
    [demander à Fanch sa cintreuse] pour le portail de ma soeur
    ligne B déviée dès lundi, [apprendre le parcours de dév par République]
    [renouveler mon permis D], visite médicale comprise, expire fin nov
    éolienne 7 en alarme pitch, [prendre la clé dynamo de 300] demain
    mon harnais date de 2015, [demander un harnais neuf à la QSE]
    client rue Monge : vitrine pétée, [poser un panneau provisoire] ce soir avant 19h
    [mesurer la véranda des Da Silva], j'ai noté 2 largeurs différentes pour le même carreau
    4h45 chez l'avocat au 6e étage, [vider aussi la fontaine à eau] il a laissé un mot
    jai pas eu la clé du 2e, [demander la clé du 2e à Fatou]
    [inscrire Djeneba à la cantine] avant le 30, le site marche que la nuit on dirait
    [poser mes récup de janvier] avant que la DRH fasse semblant de les avoir perdues
    [débrief avec la psy du samu] mardi 16h, et cette fois j'y vais
    un caniche royal à 9h et un terre neuve à 10h, [affûter la tondeuse] ce soir impératif
    [rappeler la dame du chow-chow], je crois que son chien a un truc à l'oreille
    recommandé pour le 3e gauche, [repasser chez les Lemoine avec le colis]
    [changer la batterie du vélo jaune], elle lâche dans la côte du cimetière
    car scolaire : [signaler le siège 23 qui se détache] au garage
    sortie au zoo le 12, [demander l'adresse du parking cars à la maîtresse]
    cette nuit je dame la noire, [refaire le plein de la dameuse] avant 22h
    en cuisine demain : [dégivrer la chambre froide], on voit plus les étagères
    [afficher les allergènes de la nouvelle carte], contrôle surprise chez le voisin hier donc bientôt chez nous
    [réserver le CACES nacelle pour Driss], 2 places restantes le 16
    avant de repartir dimanche soir : [laver le duvet de la cabine], [recharger la glacière], [imprimer les CMR], [dire au revoir au chat]
    [décharger la carte conducteur] ça fait 26 jours, à 28 c'est l'amende
    coloration végétale à 10h demain, [préparer le henné ce soir pour Mme Zidane]
    [visite d'apprentissage du CFA] mardi 10h, je dois avoir l'air d'une patronne sérieuse
    jai promis à Bakary de [l'emmener passer son CACES] le 4
    chez Mr Aubry, [racheter des piles pour sa pendule], il dit que sans le tic tac il dort pas
    [rendre les clés de Mme Blin à sa nièce], elle entre en ehpad lundi
    l'assistante familiale c'est moi donc c'est moi qui dois [demander l'autorisation de coupe de cheveux à l'ASE], oui oui ça existe
    [faire refaire un double du doudou girafe], la boutique ferme sa gamme fin du mois
    [demander à l'école un ballon d'assise pour Noé], l'ergo a fait une lettre
    [enterrement du hamster] samedi 11h au fond du jardin, prévoir une boîte à chaussures et un discours
    [racheter une flûte à bec], la première a « disparu » et j'y suis pour rien bien sûr
    à la crèche ils réclament un [chapeau], 5 [bodies en 18 mois] et le [certificat de vaccination]
    papi a promis un nichoir à Zélie, [acheter des vis inox et une planche de sapin]
    [Téléphoner au collège pour la bourse], Hugo n'ose pas le demander à sa mère.
    jugement le 19, faut que j'[envoie les attestations à Maître Quéré]
    [recoudre l'écusson du judo] pour demain sinon Sensei fait les gros yeux
    je dois [rendre la trottinette de Malo], elle traîne dans mon coffre depuis Pâques
    chéri a dit oui pour un 3e chat ?? non pour [repeindre le lit superposé], je le note avant qu'il change d'avis
    agrément adoption : [rappeler l'assistante sociale du département], elle a une question sur la chambre
    [photographier la varicelle pour la mutuelle], non je sais pas pourquoi ils veulent ça
    Pronote dit « exposé sur les volcans jeudi », mon fils dit rien du tout. [acheter du bicarbonate et de la peinture rouge]
    bagues : [rdv ajustement chez l'orthodontiste] le 6 à 17h15, il a encore mangé du caramel
    [passer à la médiathèque rendre les 14 BD], la carte est bloquée, il m'en manque une... sous le lit sûrement
    [faire un gâteau sans oeuf sans lait sans gluten pour la classe de Maëlys] vendredi, bonne chance à moi
    à Montréal la garderie ferme le lundi de l'Action de grâce, [trouver quelqu'un pour garder Éloïse]
    [étiqueter toutes les mitaines] avant lundi, on en a déjà perdu 5
    Je voudrais penser à [commander le costume de coccinelle d'Inès], le carnaval est le 14.
    Le [tournoi d'échecs de Louis] a lieu dimanche à 14 heures, c'est son premier et il ne dort déjà plus.
    Il faudra [rendre le lit parapluie aux voisins] ; il bloque le couloir.
    jumelles en petite section, la maîtresse veut une photo de famille, [imprimer une photo où personne pleure]
    [écrire à la mairie pour le passage piéton de l'école], un scooter a frôlé Jeanne ce matin
    son appareil auditif siffle, [prendre rdv chez l'audioprothésiste] cette semaine si possible
    [demander un interprète pour la réunion de rentrée] avant le 25, après c'est fichu
    classe verte dans 9 jours : [marquer les slips], [trouver une gourde qui fuit pas], [demander l'ordonnance pour l'Aerius]
    son père embarque pour 4 mois sur la frégate, [faire le calendrier des dodos] avec eux avant jeudi
    du coup [appeler le réparateur pour la machine à laver], demain sans faute
    stagiaire de 3e à la maison lundi, non c'est ma nièce, [trouver un stage d'observation pour Lina]
    Tom a peur de la chasse d'eau automatique, [mettre des post-its dans son sac] pour cacher le capteur
    [lire le compte rendu du neuropsy] à tête reposée, donc en 2031
    [donner la poussette double à l'association], elle dort dans l'entrée et moi je me cogne dedans
    le [bal de promo de Clara] c'est le 27 juin et elle veut y aller en tracteur, je dis ça comme ça
    [emprunter le tracteur de tonton Roger], oui on en est là
    va falloir [signaler le toboggan cassé à la mairie], ya une vis qui dépasse
    Raphaël a 7 ans le 3, 12 invités, [prévenir les voisins du dessous]
    penser au [lavage de nez de Gaston] ce soir même s'il me déteste après
    [rapporter les bocaux vides à la cantine bio] quand je dépose les grands
    jeudi c'est moi qui [fais le pedibus], 8h05 au rond point, gilet jaune obligatoire
    elle a avalé une perle, l'hôpital dit de surveiller, [rappeler les urgences pédiatriques] si rien demain soir
    je me suis engagée à [tenir le stand maquillage] à la kermesse, je sais faire que des tigres
    [négocier le télétravail du mercredi avec ma boss] semaine pro, la halte garderie ferme
    [trouver un déguisement d'allumeur de réverbères] pr mardi, thème « métiers d'autrefois », merci la maîtresse
    avant la naissance : [installer le lit cododo], [laver les minuscules pyjamas], [apprendre au chien à pas lécher]
    ma mère garde les enfants le 21, [lui écrire la liste des allergies]
    je reprends le boulot le 4 après 5 mois, [acheter un tire-lait d'occasion] d'ici là
    frr faut que j'[aille tirer la convention de stage au secrétariat] ça ferme a 16h ces fous
    [payer la CVEC] avant de me faire virer de l'inscription, 103 balles dans le vent
    [récupérer ma multiprise chez Yanis], il squatte avec depuis la rentrée
    à Tartu faut [déclarer mon adresse à la mairie] dans les 30 jours, j'en suis au 26e
    [envoyer une carte postale à papi], il les aligne sur la télé
    faut que j'[aille rechercher mes syllabus à l'imprimerie] à louvain avant samedi sinon nada
    le proprio du kot passe lundi, [cacher le chat chez Noémie]
    tour de france des compagnons : [envoyer ma lettre de demande de voyage au prévôt], prochaine ville Nîmes
    [racheter un crayon de charpentier] non trois, jles bouffe
    titre de séjour qui expire le 30, [prendre rdv à la préfecture] les créneaux sortent à minuit
    [rassembler les justificatifs pour Campus France], relevé de notes inclus
    premier jour à la bibliothèque lundi 9h, [repasser la chemise blanche]
    jsuis mannequin pour les beaux arts mardi soir, [emmener un peignoir] parce que la derniere fois grand moment de solitude
    le [devoir maison de proba] est à rendre dimanche 23h59, donc jm'y mets dimanche 22h
    [commander des pièges à punaises], Inès s'est réveillée avec 14 boutons alignés
    [réclamer ma caution à l'ancienne proprio], ça fait 2 mois et 3 jours
    chui pion au collège le matin : [préparer la feuille de colle pour les 4èmes]
    penser à [rendre le sifflet à la CPE], oui jl'ai gardé, oui j'en ai abusé
    tournoi smash à la MJC sam 14h, [ramener ma manette gamecube] et pas celle qui drift
    [faire la maj de la carte graphique] avant la lan de vendredi
    vendanges du 9 au 20, [acheter un sécateur et des genouillères]
    [demander mon dimanche à la pizzeria], ma soeur soutient sa thèse le lundi à 400 bornes
    premier cdi !!! [ouvrir un compte épargne entreprise] avant le 31, la RH m'a expliqué j'ai rien compris
    [acheter des chaussures qui font pas squeak squeak], l'open space est silencieux
    [me faire expliquer la fiche de paie par papa] ce we
    doctorante, 3e année, [répondre au reviewer 2] avant le 18, respirer, ne pas l'insulter
    [passer au labo nourrir les limaces] samedi et dimanche, c'est mon tour
    jsuis à l'école de cirque, demain [recoller le grip du trapèze]
    [faire signer la décharge pour les torches], pas de papier pas de feu
    date limite des auditions le 10, [filmer mon numéro de cerceau]
    Minh de l'étage m'apprend à faire des nems samedi, [apporter les galettes de riz]
    service civique à l'ehpad, [imprimer les paroles de Dalida en gros] pour l'atelier chant
    [acheter des lots pour le loto] budget 20 balles, éviter le nougat rapport aux dentiers
    le [permis] jle repasse le 24 à 8h30, 3e fois, l'inspecteur me reconnaît
    du coup [imprimer le A à coller] sur la twingo de tata
    l'EPFL veut le [formulaire de mobilité] signé par deux profs dont un qui est en Antarctique
    [trier mes bouteilles avant la déchetterie] parce que le dimanche c'est interdit, véridique
    les billets pour rentrer à noël augmentent, [réserver le flixbus de noël] aujourd'hui
    cap pâtisserie en alternance, [refaire les éclairs à la maison] jusqu'à ce que le glaçage ressemble à qqch
    l'exam blanc est le 5 à 7h, [aiguiser mon couteau d'office] la veille
    [dire à papa que la friperie marche], quelqu'un doit le faire
    bts viti : [rendre l'herbier des adventices] le 7, j'ai 11 plantes sur 40 et un trèfle suspect
    [inventaire chez Leroy Merlin] vendredi 21h, compter des vis jusqu'à 5h
    avant l'état des lieux : [reboucher les trous avec du dentifrice], [décoller les étoiles du plafond], [rendre le caddie à Carrefour]
    jdois [rappeler mamie qui m'a fait un virement], 20€ avec écrit « pour une glace »
    [donner cours de maths au petit Anatole] mercredi 17h, il me paye en euros et en cartes pokemon
    VIE à Hanoï dans 5 semaines, [faire le vaccin encéphalite japonaise] vite, il faut 2 doses
    le gars de leboncoin vient chercher la [table basse] à 19h, enfin s'il vient
    dialyse à la maison : [commander les poches] pour le 15, le livreur monte pas les étages donc prévenir Idriss aussi
    [garder une valise prête près de la porte], ils peuvent appeler la nuit
    mon capteur de glycémie bipe depuis hier, [appeler le SAV Freestyle] et réclamer un remplacement
    [rapporter la boîte à aiguilles à la pharmacie], elle déborde
    2e FIV : [récupérer les stylos de Gonal-F] à la pharmacie avant 19h, ils les ont commandés exprès
    [prévenir le travail pour mardi] sans dire pourquoi, trouver une histoire de dentiste
    6 mois et je vois plus mes pieds, [demander à Lou de me vernir les ongles] samedi
    diabète gestationnel, il faut que je [trouve un diet qui consulte en visio]
    43 jours sans boire, [réunion AA] ce soir 20h à la salle paroissiale, c'est moi qui apporte les gobelets
    [appeler mon parrain Jean-Luc] avant le week end, pas pendant, avant
    ma mère a rangé son dentier dans le beurrier, [commander une boîte à dentier rouge vif]
    [remplir le dossier APA de maman], le GIR machin, page 3 à 11
    [cacher les clés de la 206], je déteste cette phrase
    [demander le congé de proche aidant] à la RH, il paraît que ça existe vraiment
    poussée de SEP, la jambe gauche fait grève, [annuler la randonnée avec les Morel]
    [demander un bureau près des toilettes], oui ça va être une conversation gênante
    roue avant du fauteuil voilée, [appeler Mobilité Services] et demander un prêt en attendant
    basket fauteuil samedi à Bercy, faut [regonfler les pneus] et [retrouver les sangles]
    crise de drépano passée, sortie demain, [demander l'ordonnance d'oxygène] avant de quitter le service
    [expliquer ma maladie à la nouvelle prof de sport] avant jeudi sinon elle va me faire courir dans le froid
    endométriose : [demander le deuxième avis à Rouen], le courrier est prêt, manque un timbre
    [réserver 2 nuits près de la clinique pour papa] il veut dormir sur une chaise sinon
    séance EMDR lundi, [écrire le souvenir de l'escalier] avant, juste trois lignes elle a dit
    TCA : [rendre la balance à la voisine], elle est plus la bienvenue ici
    [envoyer une carte à Margaux à la clinique], elle sort pas avant le 12
    nouvelle prothèse : [rdv moulage du moignon] le 17 à 14h à Valenton
    papa sort de l'hôpital mercredi, [installer la barre dans la douche], [monter son lit en bas], [prévenir l'infirmière]
    [chercher un orthophoniste qui se déplace], la liste de l'hosto c'est que des répondeurs
    pour l'épilepsie je dois [passer devant la commission du permis] le 22, apporter l'EEG
    le chien d'assistance doit passer au véto, [vaccin de Réglisse contre la toux du chenil]
    narcolepsie, je dois [mettre un mot sur mon bureau « je dors pas je suis malade »], idée de mon chef en plus
    covid long, an 3 : [télécharger l'attestation de mi-temps thérapeutique] et l'envoyer à Sophie des RH
    [mettre un détecteur de gaz dans la cuisine], sans nez c'est plus prudent
    chimio n°4 jeudi 9h, [demander à Bilal de me conduire], il met toujours du raï ça me va
    [rendre le foulard bleu à l'asso], et en prendre un jaune, ras le bol du bleu
    [envoyer des chocolats à l'équipe du 3e] maintenant que c'est fini, des bons
    [mettre à jour mes directives anticipées], c'est pas triste c'est administratif
    [acheter un rosier blanc] pour lui, avec son père on le plantera samedi
    lithium : [faire la lithiémie à jeun] lundi avant 9h, 12h après la prise
    stomie : [commander les poches modèle opaque], les transparentes franchement non merci
    mamie a cassé ses lunettes en s'asseyant dessus exprès ou presque, [passer chez l'opticien avec la branche]
    [faire poser une boîte à clés] chez papa pour que les pompiers cassent plus la porte
    allergie au gluten confirmée, jeter le grille pain et [racheter un grille-pain rien que pour moi]
    [demander à la maternité si la doula peut entrer], c'est ma soeur qui y tient
    à la pharmacie ils ont plus mon collyre, [essayer la pharmacie de la gare]
    [visite de l'ergothérapeute pour la salle de bain] le 8 à 11h, elle va encore confisquer mon tapis
    avant le terme : [finir le sac de maternité], [signer la reconnaissance anticipée à la mairie], [recharger la musique de mon mari]
    penser à [dire merci à la kiné], c'est sa dernière semaine, elle part à Cayenne
    [faire le double de l'ordonnance de morphine] avant de partir en Italie, la douane peut demander
    [traduire la notice du taille-haie] pour le 12, 84 pages de « ne pas mettre les doigts »
    [relancer l'agence de Munich pour la facture 0417], 61 jours de retard, je connais le comptable par son prénom
    la CFE tombe le 15 décembre, [payer la CFE] avant de dépenser mon acompte en fromages
    jdois [envoyer mes AEM à France Travail] avant la fin du mois sinon pas d'alloc
    [envoyer le bon RIB à la prod danoise], ils m'ont payé sur un vieux compte
    mon badge ouvre plus rien depuis lundi, [passer au poste de sécurité] avec une pièce d'identité
    anniv de Ghislaine le 9, pour une fois, [organiser une carte signée pour Ghislaine]
    [candidater au CSE] avant le 14 à midi, y a personne d'autre à part Jean-Yves
    Luxembourg : [faire signer l'attestation de frontalier] par le service paie avant vendredi, eux ils ferment à 15h
    train en panne à Thionville, [demander le remboursement du retard] cette fois je lâche pas
    [mettre à jour le CV], dessus j'ai encore le permis « en cours », j'ai 41 ans
    rupture conventionnelle : [relire la convention avec la déléguée syndicale] jeudi midi, au café d'en face pas au bureau
    bilan de compétences : [faire la liste de ce que j'aimais à 10 ans], apparemment c'est sérieux
    [rappeler la prévoyance au sujet des indemnités de février], prendre un truc à grignoter pour l'attente
    je suis illustratrice scientifique, l'institut attend les [planches du calmar] pour le 3
    [demander à la biologiste combien de bras exactement], deux sources disent 8, une dit 10
    sur Chorus Pro il faut [déposer la facture du muséum], donc bloquer une demi-journée et un exorciste
    entretien chez Legrand vendredi 10h, [repérer le trajet] la veille, pas d'improvisation comme à Angers
    [acheter des collants noirs] et [trouver une veste sans poils de chat]
    ils veulent l'[extrait de casier judiciaire] d'ici lundi
    Bonjour, pourriez-vous me rappeler de [transmettre les comptes de la copropriété à Me Delcourt] avant mercredi ? Merci.
    Le [contrôle fiscal du client Bertin] débute le 4 à 9 heures ; je souhaite arriver avant lui.
    chez nous à bruxelles le [dossier pour la commission pêche] doit partir lundi midi, traduit en 4 langues en plus
    [porter la cravate au nettoyage à sec] avant jeudi, taches de samouraï
    portage salarial : [remplir le CRA de mars] sinon ils me versent rien le 5
    tantôt je dois [poster le chèque à Revenu Québec], acompte provisionnel du 15
    [renouveler ma carte de presse], le formulaire est resté dans l'auto
    [garder 10 exemplaires du dernier numéro] pour la famille
    coworking de village : c'est moi qui ouvre demain 8h, [récupérer la clé à la boulangerie]
    le maire passe voir les locaux mardi 11h, [balayer les plumes]
    prud'hommes le 11 à 13h30, [imprimer les 64 captures d'écran de Slack] en couleur
    [demander une attestation à Moussa], il était dans la pièce ce jour là
    [retrouver mes tickets de caisse déductibles], ils sont dans 4 sacs et une botte
    secret santa du bureau, budget 8 euros, [trouver un cadeau pour Bertrand des achats], je sais rien de lui sauf qu'il aime pas les gens
    [réserver un bureau en flex] avant 17h la veille sinon je finis à côté des toilettes
    le bail du local pro finit en juin, [envoyer le préavis en recommandé] 6 mois avant donc... la semaine prochaine
    avant les congés : [mettre le message d'absence], [donner l'accès à Pauline], [arroser la plante], [ne pas emporter l'ordi]
    j'écris les épitaphes d'un cimetière pour animaux (vrai métier), [texte pour le furet Maurice] à rendre demain midi
    [scanner les contrats d'avant 2019], l'étagère penche vers mon voisin de bureau
    je dois [changer mon mot de passe Windows] et j'ai déjà épuisé les prénoms de tous mes neveux
    [remplacer Corinne à l'accueil] mardi de 8 à 12, sourire obligatoire
    [apprendre à dire bonjour correctement en japonais] d'ici là
    mettre de côté la TVA du trimestre !! [virer la TVA sur le compte épargne], je me connais
    le client veut une version « plus bleue mais moins froide », [nuancier pour la clinique vétérinaire] pour jeudi
    la fête des voisins de bureau c'est le 30, [apporter une quiche], pas celle de la dernière fois
    [rendre la voiture de service avec le plein], Jocelyne vérifie la jauge à la lampe
    faudra que je [demande à la mairie l'autorisation de filmer le marché], tournage le 18
    [porter plainte pour le vol du vélo au parking du boulot], l'assurance me laisse 48h
    [appeler l'ancien comptable pour récupérer le grand livre], il fait semblant d'être en Crète
    [poser un jour pour l'EVG de Karim], le 13, surtout ne pas dire EVG à la cheffe
    Il me faut [remonter l'horloge du clocher] vendredi avant les vêpres ; elle a pris onze minutes sur le reste du monde.
    Monsieur le curé souhaite que je [graisse l'axe de la grosse cloche] avant l'Ascension.
    [Arracher les tubercules de dahlias], dès la première gelée, et les étiqueter cette fois.
    Penser à [porter les cannes à pêche de Marcel à notre petit-fils], il est temps qu'elles revoient l'eau.
    Je dois [écrire au directeur de la banque], sur papier, avec une enveloppe et de l'humeur.
    La [kermesse du béguinage] aura lieu le 22 juin et je tiens la pêche à la ligne.
    [Faire graver le nom de Lucien sur la plaque des anciens], le marbrier attend le texte exact.
    Le fauteuil de Belle-Maman perd son crin, [porter le fauteuil chez la tapissière de Loches].
    [Commander six mètres de peau de mouton pour les soufflets], le facteur d'orgues de Nantes en a de la fine.
    [Sortir les chaises de la salle des fêtes] samedi vers 20 heures, avec Roland s'il retrouve son dos.
    Mon vieux basset ne monte plus dans la voiture, [fabriquer une rampe pour Socrate], en bois tendre.
    Il faut que je [choisisse une place sous le noyer], je préfère y penser maintenant que le jour venu.
    [Demander mon dossier médical complet] par lettre recommandée à cette clinique.
    Par conséquent, [repeindre la cuisine]. Je ne supporterai pas ce jaune.
    [Nettoyer la tombe des parents] avant la Toussaint, avec une brosse douce, surtout pas de javel.
    [Retenir deux chrysanthèmes blancs chez Mme Fournier], elle est dévalisée dès le 28.
    Je suis ancien docker et j'écris comme on m'a appris : [passer au syndicat signer pour l'amiante] mardi.
    [Retrouver les photos du quai 7], Roger doit les avoir, ou sa veuve.
    Chère application, je dois [accorder l'épinette] avant l'arrivée de mes cousins de Fribourg.
    Les hosties ne se font pas toutes seules : [commander 25 kilos de farine de froment] avant la fin du mois.
    [Préparer la chambre du jardin] pour notre visiteuse, et chasser le loir auparavant.
    J'ai vingt-six ans, je suis autiste et j'écris toujours ainsi. Je dois [acheter le même pantalon en double] avant qu'ils ne changent la coupe.
    [Renouveler la carte de la bibliothèque sonore], elle expire le 17 à minuit exactement.
    Bonjour, je suis écrivain public bénévole : [rédiger la lettre de Mme Traoré pour le bailleur], elle vient la chercher demain.
    [Accompagner M. Benali à la préfecture] lundi à 8 heures, il redoute le monsieur du guichet 3.
    Le club de scrabble m'a désigné arbitre, je dois [vérifier la pile du chronomètre] pour dimanche.
    [Repasser la chemise bleue], car je crois qu'elle a remarqué que je porte toujours la grise.
    [Déplacer la photo de mariage dans le bureau], sans la ranger tout à fait.
    Chez nous à Bulle, le [ramassage des vieux papiers] est samedi à sept heures, et il faut ficeler, pas scotcher.
    [Inscrire la vache de Jean-Daniel à la désalpe], il ne sait pas se servir du site.
    Pour ma fille, [demander une seconde aide le week-end] au service social ; je n'ai plus vingt ans, j'en ai quatre fois vingt.
    Il faut [prendre rendez-vous avec le foyer de Romont], seulement pour visiter, rien de plus.
    Le potager partagé demande des volontaires, j'ai promis de [bêcher la parcelle 6].
    [Porter des graines de cosmos à Mme Nguyen], en échange de son basilic thaï.
    [Préparer mon exposé sur les phares] pour le club du jeudi 18, vingt minutes, diapositives comprises.
    La cure à Dax commence le 4 mai, il me faut donc [envoyer la prise en charge à la Sécurité sociale] avant avril.
    [Écrire un mot à Mme Lacaze], ce soir, avant de trouver que c'est trop tard.
    [Recopier les recettes de Jeannine au propre], avant que la sauce n'efface l'encre.
    Le 2 août sont les noces d'or de Paul et Yvette, [commander le gâteau des noces d'or] à trois étages, sans massepain.
    Je voudrais [apprendre à envoyer une photo], samedi, lorsque Camille viendra ; elle explique sans soupirer.
    Le colombier a besoin de moi : [baguer les pigeonneaux] avant leur dixième jour, c'est-à-dire mercredi.
    [Répondre à la cousine de Louisiane], qui signe « chère parenté » et joint toujours une recette d'écrevisses.
    Ma filleule se marie religieusement le 6 juillet, je dois [choisir une lecture qui ne soit pas la première aux Corinthiens].
    [Remettre les clés du local au nouveau président], avec la liste des choses qui ne marchent pas.
    On m'attend au Secours catholique jeudi de 14 à 17 heures pour [trier les manteaux], il en est arrivé deux cents.
    L'enquête publique sur les éoliennes se termine vendredi, [déposer mon avis à la mairie], il tient en quatre pages.
    L'étang de la commune sera vidé le 15 novembre à l'aube et je me suis engagé à [prêter mes cuissardes au maire].
    la reine fourmi a pondu !!! faut [agrandir la fourmilière avec un 2e module] avant que ça déborde dans le salon
    sortie spéléo au gouffre Berger le 8, [vérifier mes longes] et [recharger la frontale de secours]
    je dois [accorder la vielle à roue] avant le bal folk, elle fait un bruit de chèvre depuis l'humidité
    le kôji est prêt à 14h pile, [retourner le kôji], sinon 2 jours de boulot à la benne
    échange de souches samedi au marché, [emballer le scoby de Delphine] dans un truc qui fuit pas
    [faire retoucher le harnais de Saucisse], elle a pris du râble
    visite de printemps des ruches dès qu'il fait 15, [peser les hausses]
    marché de noël : [coller 140 étiquettes de miel], prévoir une série nulle en fond
    ma 4L tousse en côte, [changer les bougies et le condensateur] avant la balade du 1er mai
    [demander à Dédé des enjoliveurs de R4], il a tout Dédé
    tournée du hérisson : [peser Boulgour et Couscous] ce soir, à 600 g on les relâche
    [appeler la DREAL pour l'autorisation de transport], la buse part en volière vendredi
    comptage des chauves souris à 21h12 dans l'église, [emprunter un détecteur à ultrasons] à la LPO
    jme suis inscrit au marathon du médoc déguisé en huître, [coudre la perle]
    [m'acheter des chaussettes à doigts], je me suis moqué pendant dix ans et voilà
    [rembourser Nadège pour le dossard], 78 euros
    dentelle au fuseau : [préparer 64 fuseaux] pour le stage du Puy, oui 64, non ce n'est pas trop
    Penser à [réserver une place dans le covoit de Josiane] pour le Puy, samedi 6 h.
    bain d'indigo dimanche matin, [récupérer des vieux draps en lin chez Emmaüs] avant
    [faire réviser ma machine à coudre Bernina], le monsieur passe au marché le 2e mercredi
    cosplay pour Angoulême : [mouler l'épaulière gauche], [trouver des lentilles jaunes], [prévenir la SNCF pour l'épée ?]
    [réclamer mon colis de mousse EVA], il fait du tourisme à Lyon depuis 6 jours
    train de nuit pour Briançon vendredi 20h52, [imprimer les billets] car le contrôleur adore le papier
    interrail en mai : [demander un passeport neuf], la page bulgarie est décollée
    [trouver quelqu'un pour nourrir le perroquet] en mai, il insulte mais il mord pas
    [chercher d'où vient l'odeur du van], c'est vivant ou c'est un fromage
    flipper de 1979 : [commander un kit d'élastiques], la bille fait du ski hors piste
    reconstitution médiévale à Provins dans 3 semaines, [graisser la cotte de mailles]
    [coudre des manches amovibles pour Théodric], dans le civil c'est Thierry
    [astreinte pompiers] dès vendredi 19h, et [recharger le bip] d'ici là
    calendriers des pompiers : [faire la rue des Acacias] avec Jordan samedi aprem
    maraude mardi 20h, [passer prendre les duvets à la Croix-Rouge] avant
    [appeler le 115 pour Gilbert], et les hôpitaux
    [porter un Racine en poche à Gilbert] dimanche, il a perdu le sien
    carnivores : [donner de l'eau de pluie aux sarracénias], pas du robinet malheureuse
    [échanger mes boutures de monstera contre un ficus] dimanche midi, parking du Leclerc, on dirait un deal
    je joue du serpent (l'instrument), [refaire l'embouchure chez le luthier de Mirecourt]
    chorégraphie lindy hop pour le mariage de Sam, [trouver une musique de moins de 3 min]
    [retrouver ma chaussure gauche au studio], j'ai que la droite, ça explique des choses
    geocaching : [remplacer le carnet de la cache du lavoir], il a moisi
    brasser samedi, [stériliser les 40 bouteilles] la veille sinon c'est du vinaigre artisanal
    longe côte dimanche 9h avec les copines, [rincer la combi] ce soir parce qu'elle sent le port
    les crevettes neocaridina arrivent par la poste jeudi, [tester les nitrites] mercredi soir
    la cornemuse passe pas en cabine, [réserver un bagage spécial chez Ryanair] avant minuit
    [aider Firmin à démonter le décor de Molière], 22h après la dernière, prendre une visseuse
    radio locale : [préparer la playlist de l'émission polka], direct mercredi 18h, 9 auditeurs à satisfaire
    le 11 novembre je joue la sonnerie aux morts à Étival, [astiquer le clairon] avant
    va falloir que je [rende son appareil à soufflet à Marguerite], j'ai fini mes 12 poses
    le plafond goutte sur la télé, [appeler le syndic pour le dégât des eaux] avant midi
    faut que je [revende la robe de mariée], taille 40, portée zéro fois
    [demander l'attestation de fin de plan à la Banque de France], je veux l'encadrer
    bon [appeler un serrurier qui vole pas trop], avant que la voisine me montre encore ses photos de Djerba
    [laisser un double chez Mme Belkacem], elle a gagné le poste
    avant vendredi : [brosser le chat], [cacher la collection de gnomes], [changer l'ampoule rose]
    audience de surendettement le 21 à 9h, [trouver les trois derniers avis d'imposition]
    rdv au Crésus avec le bénévole jeudi 15h, [prendre la boîte à chaussures des factures]
    [écrire au professeur de FLE de Saint-Denis], c'est la première personne qui m'a dit vous
    maintenant il faut [demander la carte d'identité à la mairie], apparemment être français commence par un formulaire
    [rendez-vous SPIP] mardi 10h, et [prendre la promesse d'embauche] sinon ils me croiront pas
    [sortir le steak du lave-linge] et relancer à 90
    du coup [inviter Mme Pichon à goûter] mercredi et avouer. ou pas avouer
    [changer l'adresse aux impôts et à la CAF] avant la fin du mois
    [demander l'échange du billet à la SNCF] avant minuit, après il est perdu
    je lui ai promis de [retrouver la photo de classe de 3e], elle est chez maman dans le meuble télé
    ben alors demain, [déclaration d'impôts], et pas de méduses
    [trier les papiers de maman avec Hugo] dimanche 14h, il ramène les cartons et les mouchoirs
    [envoyer la mise en demeure pour la chaudière], modèle de l'ADIL, recommandé avec AR
    [faire la prise de sang pour confirmer] au labo de la place dès l'ouverture
    [porter la liste des objets volés au commissariat] avant jeudi, la policière y tient
    c'est moi. [rappeler le plombier] demain 8h
    incendie dans la cage d'escalier, on dort au gymnase, [demander à l'assurance une chambre d'hôtel]
    [récupérer les papiers dans la boîte anti feu] quand les pompiers nous laissent monter, vers 11h
    lundi c'est la [signature du divorce] à 11h chez Me Pujol, après je vais au karaoké
    garde à vue du cousin terminée, [aller le chercher à Melun] à 17h, avec un sandwich et sans commentaires
    [m'inscrire au bac en candidate libre] avant le 17 novembre
    ptn la fourrière. [récupérer la voiture] avant 19h sinon un jour de plus à payer
    ils m'ont choisie !!!! [répondre oui pour le poste à la Réunion] avant mercredi midi
    à faire avant que ma mère arrive demain 10h : [cacher la caisse de bières], [aérer], [inventer une plante]
    le colis est récupéré, maintenant faut que je l'[emballe]
    j'ai eu le proprio, maintenant je dois lui [envoyer le formulaire]
    le gâteau est commandé, faut encore [acheter des bougies]
    préviens-moi une heure avant le [dentiste]
    rappelle-moi une demi-heure avant le [yoga]
    rappelle-moi la veille de l'[examen]
    ajoute [envoyer les factures]
    nouvelle tâche : [nettoyer le four]
    mon ordonnance de quasym finit lundi, [faire renouveler l'ordonnance]
    [ordonnance de Concerta à faire renouveler] avant le 15, sinon jsuis en rade sur la route
    faut [refaire l'ordonnance de Médikinet], plus que 5 gélules
    L'[ordonnance de Lasilix] arrive à son terme le 18, il conviendra de la faire renouveler.
    [renouvellement de paroxétine], il me reste 4 comprimés
    [ordonnance de ventoline à refaire], les poils de lapin m'achèvent
    [renouveler l'ordonnance du Circadin de Tom] avant le 30, la neuropéd est en congés après
    [ordonnance de venlafaxine] finit dans 6 jours, à renouveler
    [aller chercher la nouvelle ordonnance], plus que 4 comprimés
    il me reste que 6 [ritaline]
    presque plus de [comprimés pour la tension]
    plus que trois [levothyrox] dans la boîte
    tous les jours sauf dimanche à 8h [prendre mes comprimés]
    chaque soir à 21h [prendre mes médicaments]
    [médecin] lundi à 10h
    [médecin] demain 16h
    [docteur] jeudi 9h15
    [toubib] mardi à 11h
    [généraliste] vendredi 8h40
    [médecin] le 14 à 15h
    [médecin avec Léa] mercredi à 14h, prendre le carnet de santé
    [rdv médecin] lundi 10h30
    [pédiatre] samedi à 9h
    [kiné] mardi 18h
    [prise de sang] lundi à 8h
    [prise de sang] jeudi 7h30, à jeun
    [prise de sang] demain matin
    on a déplacé l'armoire et c'est la cata derrière, faut [reboucher les trous du mur]
    nouveau rdv avec l'assistante sociale, note : [bilan avec Mme Ferrand] le 21 à 10h
    tu pourrais vite fait me noter [rappeler l'école pour la cantine] stp
    [poubelle jaune] tous les jeudis soir
    je suis [du matin] le 3, [du soir] le 4 et [de nuit] le 6, quel planning de merde
    colis entre 13h et 15h demain faut [être à la maison pour le livreur]
    le [dossier de subvention] c'est pour vendredi 23h59 dernier délai
    Pourriez-vous noter, s'il vous plaît, [visite chez le docteur Lemoine] mardi à 9 h 45 ?
    [payer l'amende de stationnement] avant le 5, après ça passe à 75 balles
    mes [beaux-parents arrivent à la gare de Rennes] samedi 14h12
    faut [réserver le gîte pour la Toussaint], [demander à Paulo s'il prend sa voiture], et [faire garder le chat]
    dis tant que t'y es ajoute aussi [changer l'ampoule du couloir]
    la veille du départ [couper l'eau], sinon on aura encore une surprise
    d'ici la fin du mois je dois [déclarer mes heures à France Travail]
    vendredi c'est soirée pyjama, faut [déposer Lina chez Zoé] à 18h avec son duvet
    [récupérer le costume au pressing] avant samedi midi, ça ferme après, 14 euros je crois
    bon alors [dermato] le 12 à 11h20, 3 mois d'attente quand même
    [anniversaire de tonton Robert] dimanche, 70 ans le bougre
    ce serait sympa de me rappeler d'[envoyer les photos à Mélanie] ce soir
    jai promis d'[arroser les plantes de la voisine] du 10 au 17, une vraie jungle chez elle
    mercredi 15h [goûter d'anniv de Timéo], pis faut [trouver un cadeau pour Timéo] à moins de 15€
    [envoyer l'attestation d'assurance au proprio] avant lundi, il fait que réclamer
    si t'as deux secondes mets moi un truc pour [appeler la mutuelle], ils m'ont pas remboursé les lunettes
    [sortir les encombrants] mercredi soir, ils passent à 6h du mat
    le [ramoneur] passe le 14 entre 8 et 10
    [réunion Teams avec les Lyonnais] à 10h, encore une qui aurait pu être un mail
    [partiel de bio] le 9 faut que je [révise les chapitres 3 à 6]
    la machine fait un bruit d'avion, [appeler Darty pour le SAV]
    tous les lundis matin [réunion de service], 8h30 pétantes
    tu veux bien me mettre [rendre la perceuse à Jean-Mi] pour ce week-end, ça fait 6 mois qu'il attend
    [vol pour Porto] le 21 à 6h55, terminal 3
    ma fille a [spectacle de danse] le 15 juin, salle Jean Vilar
    va falloir [purger les radiateurs] un de ces quatre, ça glougloute
    avant le 31 [résilier le bail du box], faut une lettre recommandée
    euh oui donc demain 8h [analyse d'urine au labo], glamour
    le garagiste me rend la voiture à 17h, donc [aller chercher la voiture au garage]
    y'a le [gars de la fibre] qui vient jeudi matin normalement
    [acheter un cadeau pour la maîtresse], on est déjà le 20 juin 😱
    [rappeler mamie], elle a laissé 4 messages
    tiens note moi [prendre de l'argent liquide pour le marché] demain matin
    ya la [kermesse] samedi et j'ai dit oui pour [tenir le stand des crêpes] de 14 à 16
    les [vaccins du chien] sont à refaire en septembre
    [rendre le DM de physique] demain 8h sur Pronote sinon zéro
    Je souhaiterais ne pas oublier de [téléphoner à Madeleine], elle sort de l'hôpital aujourd'hui.
    mon passeport périme en mars, faut [prendre rdv à la mairie pour le passeport]
    jeudi [resto avec les anciens de la fac chez Papagayo], 20h
    pour le 8 au plus tard [signer la convention de stage], et [courir après le tuteur pour sa signature]
    [descendre le verre] un moment aujourd'hui, ça déborde
    [garde] le 1er, le 8 et le 15, trois dimanches et personne râle à part moi
    pfff l'évier est encore bouché, [déboucher l'évier] avant que ça déborde
    y a moyen que tu me rappelles d'[éteindre le four] dans 35 min ?
    la nounou est pas là vendredi, [demander à ma mère de garder Elio]
    premier jeudi du mois, [essai des sirènes au boulot] à midi
    [RDV Mme Pons, conseillère Pôle emploi] lundi 14h, amener le CV à jour
    aller chez ikea ça me tente pas mais faut bien [changer le matelas de Tom]
    mets [prévenir la copro pour la fuite], la voisine du dessous a une tache au plafond
    [virer 230 € à Julien pour la location] avant qu'il me relance
    le 24 au soir on est [chez mes parents], le 25 on est [chez les siens]
    juste un petit truc, [changer les piles du détecteur de fumée], il bipe toutes les minutes
    Ma petite-fille vient mercredi : [préparer le lit du bureau] la veille.
    Camille atterrit à 22h40 à Orly et j'ai dit que j'irais, donc [chercher Camille à Orly]
    [poster la lettre à l'assurance] avant la levée de 16h
    jvais devoir [m'excuser auprès de Nadia] à un moment
    une semaine avant les vacances, [demander à Bruno de relever le courrier]
    [déclaration Urssaf] avant le 30 à midi, après y a des pénalités
    j'ai [coiffeur] à 10, [véto] à midi et [dîner chez Farid] à 20, journée marathon
    t'oublieras pas de me dire de [prendre le gâteau au frigo] en partant hein
    [lire 50 pages de Germinal] pour mardi, elle est sérieuse la prof ??
    le chauffagiste propose lundi 7h30 ok pour moi, [entretien de la chaudière], 129 euros
    un mardi sur deux [ménage des communs], c'est notre tour à partir du 4
    [enlever les pneus neige] en avril, Momo le fait pour 40
    je [bosse au magasin de Saint-Denis] samedi, ils sont en galère là bas
    Noté sur un post-it que j'ai perdu : [commander les lunettes de Papa].
    [retirer le recommandé à la poste] avant le 19, apporter la carte d'identité
    [apporter le sac de sport d'Ilyes au collège] avant 13h30, il l'a encore laissé dans l'entrée
    ça te dérangerait de me rappeler la [lessive dans la machine] dans une heure, sinon elle va encore puer
    [soirée jeux chez les Lambert] vendredi, on apporte le dessert
    faudrait voir à [détartrer la cafetière] quand même
    lundi [reprise du taf] 🫠 [préparer mon badge et mon pc] dimanche soir
    [faire le plein] ce soir, y a plus rien ouvert demain sur la route
    jai mon [code] le 17 à 9h, wish me luck
    la maternité a appelé, [consultation du 7e mois] le 2 à 15h15 avec la sage-femme
    pour samedi faut que j'aie [monté la commode], [accroché les rideaux] et [rangé les cartons]
    [renouveler la carte de bus de Jade] avant la rentrée, 180€ l'année ça pique
    T'inquiète Maman je te rappelle… ah mince, mets-moi [rappeler maman] après manger
    le [dossier CAF à renvoyer] pour le 10, sinon ils coupent l'APL
    chaque premier du mois [relever le compteur d'eau]
    allez ajoute [écrire à la prof de Noé], il se fait embêter à la récré
    [conférence sur les abeilles à la médiathèque] jeudi 18h30, ça me dit bien
    le bébé a plus de place dans son lit faut [démonter le lit à barreaux]
    [état des lieux de sortie avec l'huissier] le 7 à 10h, j'ai la boule au ventre
    [mettre de la crème solaire sur le tatouage] à midi, ordre du tatoueur
    faut [donner le nombre d'invités au traiteur] pour mercredi et la moitié a pas répondu
    ah et aussi [réparer le vélo de Lou], la chaîne a encore sauté
    en septembre je veux pas me faire avoir donc [inscrire les jumeaux au foot] dès le 1er juillet
    peux tu stp gentiment me faire penser à [rapporter le tupperware à Josiane]
    jsuis au [boulot] de 6h à 14h lundi mardi et de 14h à 22h mercredi
    [don du sang] vendredi 17h salle des fêtes, manger avant !!
    Penser à [souhaiter la fête de Catherine] le 25 novembre.
    un pote passe récupérer le canapé ce soir vers 19h, faut [vider le canapé et le mettre dans l'entrée]
    [répondre à Hugo pour le week-end au ski], il réserve ce soir
    l'[expert pour le dégât des eaux] vient mardi 11h, [retrouver les photos de la fuite] avant
    on m'a refilé l'[animation du séminaire], le 18 à Nantes, super
    [porter les radios à l'hôpital] jeudi, le chirurgien les veut sur CD en 2025 lol
    [faire la déclaration d'impôts] avant le 5 juin, c'est la date pour le 33
    mets moi [étendre le linge] dans 20 min merciii
    bon faut vraiment que je [lâche un avis à l'artisan], il me l'a demandé deux fois
    ma coloc rentre dimanche soir, [nettoyer la cuisine] avant qu'elle voie ça
    [test d'anglais TOEIC] le 26, 8h30, fac de lettres, avec pièce d'identité
    [premier jour chez Renault] le 2 septembre, [visite médicale d'embauche] le 28 août
    y a la [fête des voisins] le 23, je m'occupe des chaises
    demain sans faute [annuler l'essai de Canal], sinon je me fais prélever
    [arroser le potager] tous les soirs cette semaine, ils annoncent 36
    j'ai accepté de [remplacer Corinne à l'accueil] jeudi aprem, trop bonne trop conne
    [descendre à la cave chercher le sapin], [acheter des guirlandes], [faire la crèche avec les petits]
    le toubib veut me revoir dans 3 semaines, [contrôle de la tension chez Dr Haddad]
    hésite pas à me gueuler dessus pour que je [commence mon exposé] à 17h
    Il me reste à [remercier la famille Garnier pour les fleurs].
    [rdv Tinder] à 19h au Café des Arts, prie pour moi
    [clés du gîte à récupérer] avant 18h sinon la dame s'en va
    c possible de me mettre un rappel [couches à apporter à la crèche] demain matin
    [acheter les billets pour Stromae] vendredi 10h pile, ça part en 5 min
    le plancher grince de ouf, un jour [revisser la latte du salon]
    [emmener grand-père à son opération de la cataracte] le 16, on doit y être à 7h
    pour la rentrée, [étiqueter tous les habits de Capucine], oui tous, même les chaussettes
    mon contrat finit le 30, [demander mon solde de tout compte à la RH] avant
    jdois [rendre 20 balles à Enzo] demain au lycée
    faut [appeler la préfecture] entre 9h et 11h, c'est le seul créneau où ça décroche
    [mammographie] lundi en huit, 14h, j'ai pas trop envie d'y penser
    le petit a [sortie au zoo] vendredi, [préparer un pique-nique] jeudi soir
    ok vas-y mets [sauvegarder le disque dur], mon ordi fait des bruits chelous
    [nourrir les poules d'Yvonne] matin et soir jusqu'à dimanche
    faut [réclamer la caution à l'ancienne agence], ça fait deux mois maintenant
    le 11 y a match, faut [réserver une table au pub] avant que ce soit blindé
    on a [baptême à Albi] le 14 et rien à se mettre, donc [trouver une tenue]
    bjr pouvez vous me rappeler de [prendre mon ticket de resto] à 11h45 merci
    [relancer le client Morel pour la facture], 1 200 € dehors depuis mars quand même
    [covoit avec Steph] 7h10 devant la pharmacie
    En mai [poncer les volets], en juin [repeindre la porte du garage], si mon dos le veut bien.
    [médecin scolaire pour Lilian] le 6 à 9h, apporter le carnet de santé
    si jamais je zappe, [fermer la fenêtre de toit] avant l'orage de ce soir
    [envoyer le devis à Mme Kowalski] aujourd'hui dernier carat
    j'ai [théâtre] les mardis de 20h à 22h à partir d'octobre
    yo rajoute [recharger la trottinette] ce soir
    le [contrôleur du gaz] repasse le 9 au matin, faut [dégager l'accès au compteur]
    [aller chercher Lucas à l'école] à 15h30 aujourd'hui, sa mère est coincée à Bruxelles
    [faire opposition sur la carte bleue] là maintenant tout de suite
    avant de partir en congé : [passer les dossiers à Leïla], [mettre le message d'absence], [vider le frigo du bureau]
    Chez nous les bacs bruns passent le vendredi, donc [sortir le bac brun] le jeudi soir.
    tantôt faut que j'[aille à la commune chercher ma carte d'identité], ça ferme à 16h
    faque là faut que j'[appelle le dentiste pour ma couronne], ça élance en maudit
    [payer l'acompte du camping], 90 euros, avant jeudi sinon l'emplacement saute
    chuis sûre que je vais oublier, [signer le mot dans le cahier d'Anouk] ce soir
    [appel avec la psy] à 18h, faut que je sois seule dans la voiture
    bon, [trier les vêtements trop petits], Emmaüs passe le 20
    mon mari est d'astreinte donc c'est moi qui [emmène les filles à l'équitation] samedi
    l'[examen de solfège d'Achille] tombe le jour de mon anniv, le 4 mai
    y faudrait ptet [tondre] avant que les voisins nous fassent une remarque
    tu me rappelles de [sortir le poulet du four] dans 1h10 ? la dernière fois c'était du charbon
    [changer l'eau du poisson] le dimanche matin, Bulle compte sur moi
    jeudi 13 y a pas de trains, faut que je [trouve un covoiturage pour Lille]
    [envoyer un petit mot à tata] dimanche, elle se fait opérer lundi
    on passe à l'heure d'été ce week-end, [changer l'heure de la voiture]
    [Préparer le chèque du menuisier] avant la livraison, 350 euros tout de même.
    promis juré je [m'occupe du dossier de retraite] avant la fin de l'année
    l'assistante m'a calé un [détartrage] le 29 à 8h, pourquoi j'ai dit oui à 8h
    [prendre des nouvelles de Samuel], il va pas fort depuis la rupture
    rappelle moi dans un quart d'heure de [déplacer la bagnole], je suis en double file
    j'ai un [entretien chez Capgemini] mercredi 16h, [repasser ma chemise blanche] mardi soir
    tous les deux mois [changer le filtre de la hotte]
    [amener Moustache se faire castrer] le 12, à jeun depuis minuit le pauvre
    le wifi de l'appart saute tout le temps, allez [appeler Free], 1h d'attente en perspective
    demain après la sieste [parc avec Adèle et son fils]
    [vérifier les pneus] avant l'autoroute, on part à 5h
    Pouvez-vous ajouter [messe pour Henri] dimanche à 10 h 30 ? Merci bien.
    c'est moi qui [ramène la sono] samedi, ils comptent dessus
    on a eu l'appart !!! [résilier notre préavis], [ouvrir un contrat EDF] et [réserver un camion]
    [livraison du canapé] jeudi entre 12 et 16, évidemment en plein milieu de la journée
    [clôture des inscriptions au marathon relais] ce soir 20h00 tapantes
    tu saurais me rappeler de [téléphoner au syndic] à 14h ? grand merci
    [nuit] le 22, [nuit] le 23, repos le 24, et [journée] le 25, tu me notes ça ?
    [ramener Oumar à la maison] après l'entraînement, 18h45 au gymnase
    à la base je voulais rien faire dimanche mais [brunch avec la team de Lyon] 11h
    faut juste que je pense à [débrancher le fer] avant de sortir haha
    [payer le reste du voyage scolaire], 85 €, d'ici vendredi, par chèque évidemment
    le vieux monsieur du 3e m'a demandé de l'aider alors [monter les courses de M. Lebrun] samedi matin
    [Ambre débarque] vendredi soir, [changer les draps du clic-clac] du coup
    un petit rappel pour [ouvrir aux peintres] demain 7h30, si c'est pas trop demander
    [tirer les rois au bureau] lundi 16h, c'est mon tour de galette
    [signer la carte de départ de Sandrine] avant vendredi, c'est son dernier jour
    [bac de français] le 13 juin à 8h, dans 3 semaines, haha je vais mourir
    le médiateur nous reçoit le 19 : [médiation avec le voisin], 17h en mairie
    [vider la piscine gonflable] ce soir, y a des moustiques partout
    ah oui pis [faire graver la gourmette], le baptême c'est dans dix jours
    [régler l'avocate], 480 euros, elle accepte en deux fois, premier virement le 1er
    dans la foulée tu mets aussi [scanner le bail] et [faire le dossier Visale]
    la salle de bain est nickel mais faut encore [recoller le joint de la douche]
    rappel pour l'[élec] demain 8h, je veux pas le louper
    je vais à la [pêche avec Tonio] demain 5h30, c'est décidé
    [commander la bûche à la boulangerie] avant le 20, pour 8 personnes
    [préparer la pâte à crêpes] dimanche matin, faut qu'elle repose
    [aller au drive] à 18h, commande déjà passée
    [décongeler le poulet] ce soir sinon demain c'est pâtes
    [couscous chez Fatou] samedi midi, apporter des boissons
    [passer à la pharmacie chercher le sirop] avant 19h
    [rdv renouvellement ordonnance] le 8 à 16h20 avec Dr Bensaïd
    [payer la facture du garage] 340 € avant vendredi
    [comparer les assurances auto] ce week-end, la mienne abuse
    faut que je [demande une baisse de loyer à l'agence], la chaudière marche un jour sur deux
    [m'inscrire au semi de Nantes] avant le 15, après c'est 10 € de plus
    coucou ! [appeler Sonia] à 18h stp, bisous
    le lundi soir faut [préparer le sac de judo], sinon c'est la panique
    le jeudi soir c'est [les poubelles vertes], j'y pense jamais
    le vendredi faut [sortir le bac jaune], on oublie tout le temps
    le dimanche soir [repasser les chemises] pour la semaine, j'oublie à chaque coup
    Léo a [foot] le mercredi et le samedi à 14h
    Chloé a [piano] le mardi à 17h30
    le [plombier] passe mardi entre 8h et 10h
    [livraison du canapé] vendredi entre 14 et 16h
    le [technicien de la fibre] vient le 7 entre 9h et 11h
    je suis de [nuit] jeudi vendredi samedi, 21h à 7h
    [mémoire] à rendre le 12, j'ai même pas commencé
    faut que j'[aille chercher le recommandé] avant vendredi
    [prise de sang] le 8 à 7h30, à jeun depuis la veille
    [entretien d'embauche] lundi à 15h, je stresse
    je pars en [déplacement à Lyon] du 5 au 7 janvier
    l'[avion de ma sœur] atterrit samedi à 11h40
    ajoute une facture : [gaz], 45 € le 3 janvier
    nouvelle facture : [électricité], 80 € le 15
    note la facture d'[eau], 38 € vendredi
    facture : [téléphone], 25 € le 20 janvier
    [le frigo] arrive jeudi entre 8h et 12h
    faut que j'[aie mon passeport] avant Pâques
    [sortir les bacs verts] tous les mardis soir, j'oublie une fois sur deux
    [arroser les orchidées] tous les dimanches, j'oublie tout le temps
    [payer le périsco] avant le 8, 47 euros 20
    [régler la crèche] avant le 10, 310 euros 50
    le mardi soir c'est [les poubelles grises], j'oublie tout le temps
    le jeudi matin c'est [le bac à verre], j'oublie une semaine sur deux
    le lundi soir c'est [les encombrants], j'oublie à chaque fois
    le vendredi soir c'est [la poubelle de tri], on l'oublie une fois sur trois
    faudrait que j'[aille chercher les semelles de papi chez le podologue] avant samedi, il boite le pauvre
    [rdv ortho Manon] le 18 à 16h40, prendre la carte vitale et le moulage
    dmn matin [sortir les poubelles jaunes], c la semaine paire
    Lundi, je dois [téléphoner à Mme Vasseur au sujet de la chorale]. Elle ne répond qu'avant midi.
    oh purée la [robe de Lila à recoudre pour le spectacle], c'est vendredi déjà
    bon alors : [vider le lave-vaisselle], [répondre à Karim], [lancer une lessive de blanc]
    [rendre la perceuse à Thierry] il m'a relancé deux fois le pauvre
    je bosse de nuit le 22 et le 23, mets [nuits aux urgences]
    [envoyer le devis de la véranda à Mme Rochat] avant 17h sinon elle prend l'autre
    l'école a appelé, [réunion avec la maîtresse de Noé] jeudi à 16h30
    faut absolument que jpense à [racheter un câble pour la tablette de mamie] me laisse pas oublier stp
    [passer à la commune pour la carte d'identité du petit] mercredi, avec deux photos et nonante balles apparemment lol
    samedi [pneus d'hiver chez Martin] à 8h, faut que je sorte les jantes du cabanon avant
    [dossier CAF] à renvoyer avant le 30 sinon ils coupent tout
    [appeler le véto] aujourd'hui, le chat se gratte l'oreille au sang
    y'a [contrôle de SVT sur les volcans] mardi jviens de capter
    [anniv de Jeanne] le 4 mars, elle va avoir 80 ans !!
    mardi [déposer les clés chez la concierge] et mercredi 14h [état des lieux]
    [refaire le joint de la douche] ce week end, ça goutte chez la voisine
    [prendre rdv pour la mammographie], la lettre traîne sur le frigo depuis un mois
    rappelle moi ce soir de [mettre les chaussures de foot de Sacha dans le coffre]
    [payer l'amende de stationnement] vite avant que ça passe à 75
    [commander le gâteau d'Inès à la boulangerie rue Pasteur], fraisier, 12 parts, pour samedi midi
    jeudi on a la [visite de l'inspecteur en classe], je vais pas dormir de la semaine
    [récupérer ma soeur à la gare] vendredi, elle arrive à 19h12
    [rappeler la mutuelle pour les lunettes], [changer l'ampoule du palier], ah et [trouver un cadeau pour le départ de Sylvie]
    faut [écrire à mon proprio pour la moisissure dans la chambre], avec des photos ce coup ci
    j'ai promis de [réparer la trottinette d'Hugo], donc dimanche
    [tondre chez maman] quand il pleut pas
    [Remise du TP de bio] vendredi 23h59 pis j'ai rien de commencé
    la [couette à descendre à la laverie] un de ces soirs, elle rentre pas dans la machine
    dis, fais-moi penser à [prendre le carnet de vaccination de Tiago] quand on part chez la pédiatre demain
    [acheter de la colle, du carton plume et des punaises pour la maquette de Jules] avant lundi
    le chef veut que je [fasse l'inventaire de la réserve] mercredi après la fermeture
    [vermifuger les chèvres] début du mois prochain
    je suis de garde dimanche, [garde à la pharmacie] de 9h à 20h
    qd jrentre faut que [je signe le mot dans le cahier de liaison d'Élise]
    [résoudre le bug du panier] [répondre au client de Lausanne] et [facturer octobre] voilà ma journée
    oublie pas de me dire demain à midi de [sortir le rôti du congélo], sinon on mange des chips pour noël
    [casque de Théo à rapporter chez Decathlon], il est trop petit, le ticket est dans la boîte à gants
    le garage vient d'appeler, je peux [reprendre la voiture] à partir de 17h
    wsh faut que j'[rende sa manette à Enzo] dmn au bahut sinon il me tue
    [emmener papa à sa prise de sang] lundi 7h, il doit rester à jeun
    mercredi c'est chargé : [judo] 14h, [orthophoniste] 15h30 et [goûter chez Capucine] juste après
    [faire signer la convention de stage par le maître de stage, la fac et moi] avant le 15
    Il me faut [confirmer à Geneviève que j'apporte la salade de riz], elle s'inquiète toujours
    y'a la [fête des voisins] le 30 mai, on est censés ramener un truc
    bon là jpeux plus repousser, [détartrer la machine à café]
    j'ai vu un clou dans le pneu arrière du cargo, [aller voir le réparateur de vélo] avant lundi matin
    [faire mes ongles] avant le mariage
    [récupérer les bas de contention de papa à la pharmacie des Halles], ils ferment à 19h
    [poser mes congés d'août] avant vendredi midi sinon c'est Nathalie qui rafle tout comme l'an passé
    [annoncer à Pierre-Yves que je reprends pas le bail], pfff j'ai la boule au ventre
    changer les draps de la petite ça attendra mais [laver son doudou] non, ce soir impérativement
    [trouver une gardienne pour le 8], on a le souper de Noël de la job
    ma nièce fait sa [première communion] le 12 mai à Fribourg
    [redemander à Luc les 40 euros du resto], c gênant mais bon
    [acompte d'impôts] à payer d'ici fin septembre, 1240 francs, aïe
    jeudi 10h y a l'[huissier qui passe pour la porte de la cave]
    [écrire le discours pour le mariage de Margaux], elle compte sur moi et j'ai pas une ligne
    demain faut que jpense à [mettre 2 euros dans le cartable de Nina pour la photo de classe]
    [poncer les volets] [acheter la lasure] [rappeler le gars de l'échafaudage] tout ça avant qu'il gèle
    le bulletin arrive par la poste faut que je [parle à mon père] avant qu'il l'ouvre
    mon ordonnance de lunettes date de 2019, [prendre un rdv ophtalmo] même si c'est dans 8 mois
    [relire le contrat de Sofia] ce soir à tête reposée, j'ai vu une clause bizarre
    on part à 5h samedi donc vendredi : [faire le plein], [imprimer les billets du ferry], [donner la clé à Mounir pour le chat]
    [renouveler le passeport de Gabriel], on décolle le 2 juillet pis c'est 20 jours ouvrables
    la chaudière fait un bruit de cocotte minute, [appeler M. Delvaux] à la première heure
    j'suis de soir toute la semaine, lundi à vendredi [poste du soir] 14h-22h
    [coller les étiquettes au nom d'Alba sur tous ses vêtements] avant la colo
    rdv [banque pour le prêt] mardi en huit à 11h
    [préparer l'éval sur les fractions] pour jeudi, les CM2 vont me détester
    faut [purger les radiateurs] ça glougloute dans tout l'appart
    [porter les vieux pots de peinture à la déchetterie] un samedi où Paul a la remorque
    Le 21, [déjeuner avec mes anciennes collègues de la Poste], à midi et quart, place Saint-Étienne.
    le groupe whatsapp du camping me rend folle mais bon, [dire à Fred qu'on vient à quatre]
    la dame du 3e m'a demandé si je pouvais [monter son pack d'eau] jeudi, note le moi j'ai dit oui
    on a plus de gaz pour le food truck faut [changer les deux bouteilles chez Brico] avant le marché de dimanche
    [remettre un mot d'absence pour Yasmine], elle avait de la fièvre mardi, la CPE le veut demain dernier délai
    vendredi soir j'ai dit que je [garderais les petits de Fanny], 19h chez elle
    faudrait quand même qu'un jour on [fasse réviser les freins du tandem]
    jdois [modifier le virement du loyer], la nouvelle proprio a un autre IBAN
    [Retirer la commande de terreau chez Gamm Vert] mercredi. Penser à la brouette, Marcel.
    alors demain, [prise de sang], [courrier recommandé pour l'assurance], et si jai le temps [faire recoudre le bouton du manteau]
    on est de [mariage] le 14 septembre, [réserver un hôtel à Colmar] vite fait avant que la famille de Jo prenne tout
    [Exam de stats] le 12 janvier à 8h30 auditoire K, j'ai envie de pleurer
    ya le [chauffagiste] le 6, du coup [dégager les cartons devant la chaudière] la veille
    [amener les ruches sur la lavande] début juillet, partir avant 5h tant qu'elles dorment
    Brigitte passe ses 60 ans le 19 et on lui fait la surprise, [anniversaire de Brigitte] chut
    [signaler à la régie que l'ascenseur est de nouveau bloqué au deuxième] j'ai mémé en chaise moi
    prochain cours ramener une blouse en coton, jdois donc [trouver une blouse de chimie]
    mon fils a encore grandi, [acheter des pantalons à Marius], taille 10 ans je pense
    penser ce soir à [charger la batterie de la visseuse], demain je pose la cuisine Lemoine
    c'est à moi de [faire le gâteau pour la vente de l'école], sans gluten sans oeufs sans joie
    [remplir le constat avec le monsieur de la Clio], il repasse à 18h
    [prévenir la cantine que Soan mange pas là jeudi]
    dans trois semaines faut que je [rappelle le dermato pour les résultats] s'il a pas donné signe de vie
    ma carte bleue expire fin du mois, [aller retirer la nouvelle au guichet]
    il reste plus qu'à [demander à Joëlle la recette de la tarte au vin cuit] pour le 1er août
    [rdv avec la psy] maintenant c'est le lundi 17h15, note celui de la semaine prochaine
    jeudi [réunion syndicale] à 13h, vendredi [oral de Malo] à 10h, samedi dodo
    faut que je [change le filtre de la hotte] ça sent la friture jusque dans la chambre
    [passer l'aspi dans la bagnole] avant que belle maman monte dedans
    [finir la robe de la mariée], dernier essayage le 2 et il manque tout l'ourlet
    [aller porter les bouteilles consignées] pis [passer à la SAAQ pour mon permis] samedi matin
    rappelle-moi à 18h d'[éteindre le four à céramique], y a 12 bols dedans
    le tableau de service est sorti, je fais [astreinte] du 3 au 9
    [acheter un billet de train pour Lille], Zoé soutient sa thèse le 28 et je veux être au premier rang
    mon casier est bloqué, [demander un nouveau cadenas à la vie scolaire]
    [déclarer les heures de la nounou sur Pajemploi] avant le 5, chaque mois la même galère mais bon ce mois ci surtout
    trois choses à pas zapper, [acheter les croquettes du refuge], [rendre le plat à gratin à Momo] et [poster la carte pour tata]
    [faire les vitres] avant la visite de l'agence mardi
    [réserver le terrain de padel pour dimanche 11h avec Bastien, Flo et son cousin]
    Je dois impérativement [renouveler ma carte Vermeil], le contrôleur m'a fait la leçon ce matin.
    la prothésiste a reçu les [appareils auditifs de tonton, à aller chercher rue de la Loi] avant 18h, emmener les anciens
    [laver le maillot de hand d'Ilan] ce soir sans faute, match à 9h et il sent le putois
    Avant l'hiver il faudra [couvrir le puits], mon petit-fils est très curieux.
    ils annoncent le planning, je fais l'[ouverture du magasin] samedi, 6h15 snif
    on a décidé d'inviter les Tremblay le 9, donc [réserver la salle de quilles]
    nouvelle moitié de mois, [envoyer ma feuille d'heures à l'intérim] avant ce soir minuit sinon jsuis payé en novembre
    [couper les griffes du lapin] [changer la paille] [racheter du foin] c'est la journée de Biscotte
    le proviseur m'attend lundi à 8h, ça sent le roussi, [convocation chez le proviseur]
    [demander un duplicata du bulletin de paie de mars à la compta], la banque chipote
    papa veut qu'on [aille voir la maison de retraite de Vevey] ensemble mardi à 14h, j'aime pas ça mais j'irai
    [mettre une annonce pour le lit à barreaux], il prend la moitié du couloir
    faut que tu me fasses penser à [souhaiter bonne chance à Aïcha] demain avant 8h, elle passe son concours d'infirmière
    tournoi d'échecs dimanche à Namur et c'est moi le chauffeur, [emmener les gamins au tournoi d'échecs] 8h devant l'école
    [refaire le joint de culasse de la 205 de Dédé], il m'a amené les pièces hier
    [rapporter l'écharpe de Julie à la chorale] mercredi, elle l'a oubliée sur ma chaise
    [écrire aux parents de la classe verte] pour les duvets, les bottes et les allergies
    le délai de recours c'est le 11, donc [envoyer la contestation à l'ONEM] avant, et en recommandé
    j'ai dit oui pour [tenir la buvette au tournoi] samedi de 15h à 18h, pourquoi je dis toujours oui
    [sortir Pixel] à 13h, Maeva est au taf
    bon ya du courrier des impots, [ouvrir la lettre des impôts]. voilà. petit pas
    d'ici la rentrée : [couvrir les livres de Jade], [inscrire Jade à la cantine], [trouver une flûte à bec d'occasion]
    mardi le releveur passe entre 8 et 12, [être à la maison pour le releveur du gaz]
    [ajuster le pantalon de M. Perrault], 3 cm de moins, il vient le prendre vendredi
    le prof veut un [schéma du coeur en couleurs] pour jeudi
    jpars en rando le 5, avant ça [casser mes nouvelles chaussures] et [acheter une carte IGN]
    mon [vaccin contre la grippe] chez la pharmacienne un matin cette semaine
    [virer 60 euros à Naïm pour le cadeau commun] dès que ma paie tombe
    Il faudra [demander à mon gendre de réparer la lampe du couloir] dimanche, elle clignote.
    on est vendredi et j'ai toujours pas d'idée, [trouver un déguisement pour carnaval] avant mardi gras
    [faire le tour des chambres froides] à 23h, la 2 est encore montée à 9 degrés
    du 10 au 24 c'est moi qui [nourris les poules des voisins], eux ils bronzent en Grèce
    [rendez-vous vaccin au CLSC pour bébé] le 3 à 10h10, apporter le carnet pis une couche de rechange
    changer la date du vol non, juste [ajouter un bagage en soute] avant jeudi c'est moins cher
    l'infirmière veut les [pansements de maman, ceux en argent, à commander à la pharmacie] avant mercredi
    j'ai laissé mon thermos dans le camion de Jordan, [récupérer mon thermos] demain au dépôt
    [changer l'eau du poisson de la classe], c'est moi qui l'ai pour les vacances, s'il meurt jsuis viré
    lundi 9h [formation incendie], mettre des baskets, y'aura de la mousse partout
    [repasser ma toge] [réviser mes conclusions] pis [dormir], audience mardi 9h
    on a un dégât des eaux, l'[expert passe pour le plafond de la salle de bain] le 8 entre 10h et midi
    faut jme bouge pour [trouver un stage de 3e], tout le monde en a un sauf moi et Rayan
    [rappeler Mme Nguyen pour son acompte] dans l'aprem, elle est au marché le matin
    ma [boîte à lunch à rapporter du vestiaire] vendredi, je préfère pas savoir ce qu'il y a dedans
    [tailler les rosiers] après la lune, disait mon mari, donc vers le 12.
    pour jeudi faut [apprendre le poème de Prévert par coeur] jusqu'à "les oiseaux"
    j'ai trois mariages samedi, [recevoir les pivoines au magasin] vendredi 5h30, avec Lola si elle se lève
    [prendre la température du frigo à vaccins] à 20h, dis le moi sinon je file sans y penser
    [renvoyer la robe trop petite chez Zalando], le retour gratuit c'est jusqu'au 17
    Ghislain sort de l'hosto demain à 11h, [aller chercher Ghislain à l'hôpital] avec son manteau et ses vraies chaussures
    y faut que je [rentre le bois] avant la neige, y'en a quatre cordes, maudit que c'est long
    [vendre mes manuels de terminale] dès que les résultats tombent
    mon patron fête ses 25 ans de boîte le 3, [écrire un mot dans la carte du patron] d'ici là, quoi dire mon dieu
    ce soir après le bain : [couper les ongles de Sami] et [chercher la tétine bleue]
    [passer la panosse à la buanderie], c'est notre tour jeudi, Mme Favre contrôle
    rdv [conseiller d'orientation] le 26 avec ma mère, super ambiance
    faudrait [dire au facteur que la boîte aux lettres est cassée] si je le croise demain
    [prolonger la location de la nacelle] avant 16h, on aura jamais fini le pignon
    la remise de diplôme de ma fille c'est le 6 juin à Mons, [poser un congé pour la remise de diplôme]
    [signer le bail] mercredi 18h, [assurer l'appart] avant, ils donnent pas les clés sinon
    mon tour de [faire le café à la paroisse] dimanche, arriver à 9 h 15
    la facture du serrurier, 280 euros, [payer le serrurier] avant le 15
    [appeler mamie et papi et tonton Roro] ensemble en visio dimanche vers 17h
    [dépanner l'imprimante de la compta] à la première heure, elles ont menacé de faire grève
    les filles veulent un [nichoir à mésanges, à construire avec les chutes de la terrasse], un dimanche de mars
    [emmener le hérisson au centre de soins] tout à l'heure, il est dans un carton dans l'entrée
    [résilier l'électricité de l'ancien appart] le jour du déménagement, pas avant sinon on déménage à la bougie
    mon psy m'a donné un devoir, [noter trois trucs qui me stressent] pour la prochaine séance
    [ranger les skis] [déposer les combis au pressing] [rendre les clés du chalet à Yves] retour de vacances quoi
    changer de lunettes oui mais d'abord [demander à Optic 2000 combien rembourse ma mutuelle]
    samedi jsuis [bénévole aux Restos du coeur] de 8 à 12
    Théa veut des tresses pour la photo, [coiffer Théa] mardi, se lever plus tôt donc
    [envoyer les photos du baptême à la famille du Portugal], marraine pleure au téléphone
    [examen de solfège] le 14 juin, la chaise est trop haute mais ça c'est un autre problème
    promis juré demain je [reprends contact avec Élodie], elle m'a écrit en juillet la pauvre
    je suis [de garde] du 8 au 11, me demandez rien
    planning reçu : [service du soir] jeudi vendredi samedi
    la semaine pro je [fais l'ouverture au magasin] du lundi au mercredi, 6h45 aïe
    j'[anime le centre aéré] toute la première semaine des vacances
    [astreinte] de vendredi soir à lundi matin, encore
    je [remplace Karim à l'accueil] les 13, 14 et 15
    Je [tiens le stand de l'association] samedi et dimanche, de dix heures à dix-huit heures.
    Rappelle-moi à 17 h de [vider la machine à laver] et de [sortir les poubelles].
    Ce soir à 20 h, rappelle-moi de [nourrir le chat] et de [fermer le garage].
    Rappelle-moi demain à 8 h de [préparer les goûters] et de [signer le carnet].
    Demain à midi, rappelle-moi d'[appeler le véto] et de [commander des croquettes].
    Dimanche je dois [repasser ma chemise] et [cirer mes chaussures].
    Vendredi, il faut que je [rende les clés] et que je [récupère la caution].
    Peux-tu me rappeler ce soir d'[éteindre le chauffage] et de [mettre le réveil] ?
    rappelle moi dans une heure de [surveiller le rôti] et de [dresser la table]
    Jeudi à 10 h, rappelle-moi d'[appeler le plombier], de [payer le gaz] et de [réserver le contrôle technique].
    Mardi à 14 h, rappelle-moi de [relire le devis], d'[écrire à M. Petit] et de [poster le dossier].
    Mercredi, je dois [passer au pressing], [acheter du pain] et [rendre les livres].
    À 18 h 15, fais-moi penser à [sortir le chien].
    À 21 h, fais-moi penser à [éteindre le sapin].
    Mets-moi un rappel pour lundi à 9 h : [appeler la mairie].
    Mets un rappel le 12 janvier à 10 h : [renouveler mon passeport]
    Il faut que je [passe à la poste] demain matin.
    Crée une liste de valise avec un [maillot de bain], des [lunettes] et une [serviette].
    Fais une liste pour le camping avec la [tente], les [duvets] et une [lampe].
    Fais-moi une liste de bagages : [passeport], [adaptateur], [brosse à dents]
    Crée une liste d'invités avec [Tante Odile], [Karim] et [les Dubois].
    Crée une liste « Livres à lire » avec [L'Étranger] et [Germinal].
    Crée une liste « Séries » avec [Lupin] et [Dix pour cent].
    Nouvelle liste pour la maternité : [chaussons], [chargeur], [pyjama]
    Fais une liste de cadeaux : [écharpe pour papa], [puzzle pour Léa], [bougies pour mamie]
    on a [les petits à la maison] du 3 au 6, ma fille bosse
    je suis [d'astreinte] du 11 au 15 pff
    [chez mes beaux-parents] du 26 au 29, courage à moi
    je garde [le chien de Clara] du 8 au 12 janvier
    on sera [à Annecy] du 20 au 23
    je [remplace Sonia à l'accueil] du 4 au 8
    mes parents [dorment à la maison] du 30 au 2
    je [tiens la boutique] les 27, 28 et 29
    [resto avec les collègues] jeudi à 20h
    [restaurant avec Mathieu] vendredi 20h30
    [brunch chez Inès] dimanche à 11h
    [théâtre avec maman] le 9 à 20h
    [Noa a piscine] le jeudi à 17h à partir de janvier
    [Tom a foot] le mercredi après-midi maintenant
    je [garde mon petit-neveu] du 12 au 14
    je [garde les filles de ma sœur] du 2 au 4
    je [surveille la maison des voisins] du 10 au 17
    je suis [de nuit] lundi et mardi, 20h45 à 6h45
    cette semaine je [bosse à l'hosto] mardi jeudi et samedi 14h-22h
    [taf au resto] samedi et dimanche de 18h à 1h du mat
    je fais [les matins] du 4 au 8, 6h-14h
    on m'a mise [de garde] le 2 et le 3, de 20h à 8h
    j'ai [ma nièce à la maison] du 3 au 7
    les [petits dorment chez moi] du 28 au 30
    j'ai [les garçons] cette semaine, de lundi à jeudi, leur mère est en déplacement
    [mes beaux-parents débarquent] du 11 au 14
    le [linge] finit dans 25 min, tu me fais signe ?
    le [four] sonne dans un quart d'heure, préviens-moi
    je suis [du matin] mercredi jeudi vendredi, 6h-14h
    [d'aprem] toute la semaine sauf jeudi, 13h30-21h
    on se fait [un ciné avec Max] vendredi 20h30
    [apéro chez les voisins] samedi 19h, on apporte le dessert
    cette semaine [les petits sont chez moi] jusqu'à vendredi
    il me manque des [enveloppes], de la [colle] et un [ruban rouge] pour les paquets`,
  'task.finish': `
    la [cantine] c'est payé, enfin
    les [poubelles] sont sorties, avec le chien et sous la pluie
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
    la [facture du téléphone] est payée
    ça y est j'ai [appelé la banque] 🎉 20 min d'attente quand meme
    [linge] plié et rangé
    le [dossier de bourse] est parti, accusé de réception et tout
    fait pour la [cantine], j'ai payé depuis le bus
    J'ai bien [déposé le courrier à la mairie] ce matin.
    tu peux cocher [poubelles], c'est le voisin qui les a sorties en plus
    [mail à Mme Ferrand] envoyé, à 23h58 mais envoyé
    c bon pour le [cadeau de la maitresse], une plante, classique
    terminé le [ménage de la salle de bain], jai les mains qui sentent la javel
    on a fini par [monter le lit de Nino], il reste 4 vis mais chut
    la [haie] est taillée, j'ai les bras en coton
    [fioul] commandé hier, 1000 litres
    J'ai [posté la carte pour Solange].
    c'est faite pour les [pneus], 140 piasses
    [bétonnière] rendue, Gégé a même offert l'apéro
    le [devis des Girard] c'est envoyé, ils peuvent arrêter de m'appeler
    les [brebis] sont tondues toutes les 38
    j'ai eu le [comptable], tout est en ordre pour une fois
    ramoneur passé, donc [ramonage] ok
    voilà, l'[armoire] est livrée et elle passait pas dans l'escalier bien sûr, on l'a montée par la fenêtre
    dm rendu 😎 [dm de physique] check
    [menus] imprimés, avec une faute à "aubergine" mais tant pis
    c'est livré à Metz, [palettes de Metz] terminé, je repars à vide
    jlai dit à mes parents pour le [conseil de discipline], jsuis encore en vie
    [hotte] dégraissée, 2h à quatre pattes
    c fait le [cv], une page dont la moitié de marge
    j'ai rendu les [20 balles à Enzo]
    [story] postée !
    bon le frigoriste est venu, [frigo n°2] réglé
    fini de [mixer le 3e morceau], personne touche plus à rien
    [abstract] soumis à 23h51, fidèle à moi-même
    c'est dit à mon boss pour la [grossesse], il a été super
    [lit médicalisé] livré et installé
    J'ai achevé la correction des [copies de 4eB].
    la [machine à café] est détartrée, elle ronronne
    tu peux barrer [facturer Lemoine]
    [voiture] bougée, à 30 secondes de la fourrière
    les [faire-part] sont partis chez l'imprimeur 💌
    fini les [notes de frais], 612 euros qui dormaient dans une boîte, je suis pas bien
    on a [réservé le ferry], cabine avec hublot svp
    c bon le [plein d'AdBlue] est fait
    [inspection du truck] faite, rien à signaler
    Envoyé ! le [dossier prime de nuit] est parti
    le [badge de Karim], je l'ai rendu ce matin à la loge
    ça y est [frigo du camion dégivré], j'ai plus d'ongles
    c'est réglé, [amende de stationnement payée]
    ok les [plannings de février] sont affichés, chacun peut râler
    jai [rendu les clés du vestiaire]
    Mme Costa est coiffée pour son mariage, [chignon de Mme Costa] terminé, j'ai pleuré
    [extincteurs vérifiés], le gars vient de repartir
    [mot dans le carnet signé], pour une fois le matin même
    le [dossier MDPH] est posté. 47 pages. je veux une médaille
    [siège d'auto installé], ça m'a pris deux tutos pis un sacre
    les [poux]... traitement fait pour tout le monde, même le grand père
    Le [pull de Victor] est terminé, manches comprises.
    jai [vidé le lave vaisselle] tu peux le dire a ma mere
    [valise de classe verte bouclée], 14 slips pour 4 jours on est large
    les [costumes du carnaval] sont cousus, j'ai plus d'empreintes digitales
    [rdv CMPP pris], dans 8 mois mais pris
    j'ai [acheté les billets de train pour les petits], voiture 4, à côté d'une dame qui a l'air gentille
    [DM de stats rendu] à 23h58 le coeur à 180
    j'ai [payé le minerval], adieu mes économies de l'été
    [projet java push], ça compile, on touche plus à rien
    c'est réglé, [permis d'élève conducteur demandé]
    [Convention de stage signée] par les trois parties, il aura fallu un mois.
    j'ai [monté le lit], il reste 6 vis, c'est normal je pense
    J'AI LE CODEEE, [code de la route] passé, 3e essai la bonne
    check, [dossier master déposé] sur la plateforme, maintenant on pleure et on attend
    [poubelles sorties], c'était pas mon tour, je tiens à le dire
    j'ai enfin [rappelé mon père]
    [Dossier APA envoyé au département], avec toutes les pièces cette fois.
    j'ai [appelé le CLSC], 40 minutes d'attente avec la musique de piano
    [notaire] fait, j'ai signé sans lire, mon frère a lu pour deux
    [dossier PCH] bouclé, merci la copine assistante sociale
    c'est bon papa a sa [téléalarme], il l'a déjà déclenchée deux fois en caressant le chat
    [prescription de p'pa ramassée] à pharmacie
    [attestation pour la sécu envoyée], tampon tout frais
    oui la [mammographie], c'est derrière moi, rien à signaler !!
    j'ai [parlé à mon chef], il a été super, j'ai pleuré sur son agrafeuse
    [lit médicalisé livré], maman joue avec la télécommande
    [TVA payée], je me sens léger et surtout pauvre
    [Présentation du budget envoyée], avec les bons chiffres, je crois.
    [T4 de mes employés envoyés], j'mérite une bière
    ça y est, j'ai [répondu à l'appel d'offres], 61 pages, 3 min avant la fermeture
    [cagnotte de Jean-Marc] bouclée, 412 euros et un bouton
    [Plaquette envoyée à l'imprimeur], sans faute, à trois relectures près.
    [dossier Ferrand lu], j'en ai raté mon arrêt
    les [cartes de visite], commandées, avec le bon numéro cette fois
    [relance Duval] faite, ton ferme mais poli, jsuis fier de mon "cordialement"
    ok [bilan envoyé au comptable], champagne (non, tisane)
    La [lettre à ma cousine de Nantes] est écrite, timbrée et postée.
    J'ai [réglé la cotisation du club], en liquide, contre reçu.
    J'ai enfin [rangé le galetas], j'y ai retrouvé mes skis en bois et une lettre d'amour.
    Voilà, j'ai [signé le compromis de vente]. Quarante étés dans une signature.
    jai [paye leau] au guichet tout est en ordre
    [Colis de Noël des aînés distribués], soixante-trois, et autant de cafés refusés poliment.
    [Tombe de mes parents fleurie], avec des bruyères qui tiendront jusqu'en décembre.
    Les [confitures de mirabelles] sont en pots, quatorze, étiquetées à la plume.
    [Vaccin contre la grippe] fait ce matin, je n'ai rien senti, le pharmacien a des doigts de fée.
    J'ai [rappelé ma sœur], comme promis, et cela a duré une heure quarante.
    [affiches collées], 40, et une sur le dos du guitariste
    [bougies changées], elle ronronne comme une vieille tante
    [collecte alimentaire] terminée, 1,2 tonne, mon dos fait partie du lot
    j'ai [affûté les carres], il manque que la neige et des genoux neufs
    [poulailler monté], reste à convaincre les poules
    [miel extrait], 31 kilos, j'colle aux poignées de porte
    [vélo nettoyé], j'ai retrouvé sa couleur, il est bleu
    visa ok, [vaccin fièvre jaune] ok, peur de l'avion ok
    j'ai [semé les tomates], 6 variétés, 80 godets, zéro place
    [plan de la maquette imprimé], à l'échelle cette fois
    je lui ai [envoyé le message]. jpose le téléphone. jle reprends. jle pose
    [déclaration de dégât des eaux envoyée], avec 14 photos et une larme
    j'ai [dit la vérité à ma femme]. toute.
    [amende majorée] payée, 375 au lieu de 35, la flemme la plus chère de ma vie
    c'est bon [véto appelé], il va s'en sortir, la bûche non
    jviens de [rendre les clés de l'ancien appart], j'ai dit au revoir à la baignoire qui fuyait
    [poubelles sorties] a l'instant
    [dossier caf envoyé] enfin
    [vidange] faite ce matin
    [mail au proprio] ok
    [lessive étendue] ouf
    [caution récupérée] enfin
    [cv] parti ce matin
    [toilettes débouchées] beurk
    [chambre des petits rangée]
    [caisse du chat] propre
    j'y suis allée trois fois, la première c'était fermé, la deuxième il manquait un papier, mais cette fois c'est bon, [carte d'identité récupérée]
    bon ça m'a pris l'après-midi entier parce que le tuyau était bouché par un playmobil, mais [lavabo débouché]
    J'ai eu quelqu'un au bout de 50 minutes d'attente, une dame charmante d'ailleurs, et donc le [changement d'adresse à la sécu] est réglé
    j'ai fait ça en regardant une série donc les plis sont pas parfaits mais tout le [repassage] est terminé
    j'ai eu peur de m'être trompée dans les cases alors j'ai relu trois fois, et puis j'ai cliqué, voilà, [déclaration de revenus] envoyée
    le chat s'est débattu comme un diable et j'ai les bras en sang mais il a eu son [antipuces]
    y a fallu que je regarde trois tutos et que j'appelle mon frère mais le [pneu du vélo] est réparé et ça tient
    On a loué un camion, on s'est disputés avec le hayon, on a ri, et on a [livré le piano chez Colette]
    Le monsieur du guichet 4 m'avait dit non, je suis passée au guichet 7 et la dame m'a dit oui, donc [procuration pour les élections] faite
    il en restait deux dans toute la ville et j'ai dû aller jusqu'à Villeneuve, mais ça y est j'ai [acheté le costume de Mulan]
    coche le [virement à Jeanne], c'est fait, t'es fier de moi ?
    Vous pouvez rayer le [courrier pour la retraite complémentaire], je l'ai posté moi-même
    tadaaam, [valises bouclées], et la veille en plus
    ah si, la [demande de passeport], faite lundi, j'avais oublié de te le dire
    la [vitre de l'insert], nickel, on se voit dedans
    ah mais attends, les [photos] c'est déjà réglé !
    barre [crampons], trouvés sous le siège de la voiture
    ah oui et la [guirlande] est accrochée, de travers, mais accrochée
    c'est ça ! son [colis de laine] ! ben il est parti ce matin
    la [lettre au Père Noël de Nino] est postée, timbre et tout
    Au passage, le [baromètre] est réparé, vous pouvez l'ôter
    [dégivré le congélateur], avec un sèche-cheveux et beaucoup d'amour
    hop, le [chèque pour le voyage au ski] est dans le cartable
    J'ai enfin répondu à la [carte de vœux des Lambert], en février, mais répondu
    [Tombe fleurie], il y avait du vent mais le pot tient bon
    rendu le [tp de chimie], 2 min avant la fin lol
    [chambre rangée], enfin tout est sous le lit
    les [invitations] sont parties, toutes, même celle de l'oncle qu'on n'aime pas
    [essayé le costume], il ferme, j'ai interdiction de respirer
    [transmissions écrites], je rentre chez moi
    le [vaccin grippe] c'est fait, même pas mal
    coche [chauffe-eau purgé], j'ai de l'eau dans les chaussettes
    [portail repeint], le chien aussi
    [subvention demandée], dossier parti à 23h58
    la [sono] est rendue, rayée mais rendue
    ça c'est fait, [ordonnance déposée], ils me préparent tout pour 18h
    [vêtements de Swann étiquetés], 43 étiquettes, je vois trouble
    le [mail] qui me faisait peur depuis mardi, je l'ai envoyé
    mes [clés retrouvées], dans ma main
    [Attestation de témoin signée] par mon frère, dans l'enveloppe
    la [plaidoirie relue] et re-relue, je la connais par cœur
    c'est dans la boîte, [clip monté] et exporté
    [disque dur sauvegardé] en trois exemplaires, chat échaudé
    [carte mémoire achetée], 2 en fait
    les [pneus d'hiver] sont posés, y peut ben neiger
    j'ai fini de [corder le bois], chu brûlé mais c'est fait
    la [litière] est changée, j'ai retenu ma respiration 90 secondes
    [puce enregistrée] sur le site i-cad, c'était simple en plus
    [clôture réparée] côté chemin, les chèvres boudent
    le [dossier Parcoursup] est confirmé !! on respire
    [caf appelée], ils m'ont cru
    j'ai tout mis au propre et renvoyé, la [traduction du manuel] est derrière moi
    la [cagnotte de Ghislaine] est bouclée, 214 euros et un bouton de manteau
    [passeports photocopiés], une dans chaque valise
    les [plantes] sont chez Rosa
    [douane passée], le fromage aussi
    Les [rideaux] sont raccourcis, un peu trop peut-être
    [Testament déposé], voilà une bonne chose de faite
    [vidé la cave], on a retrouvé un canoë
    l'[état des lieux] s'est super bien passé
    l'[électricité] est à mon nom, ça y est je suis adulte
    [goûter d'anniv survécu], 14 gamins, un blessé léger, moi
    j'ai [recousu le doudou], il louche mais il est entier
    [ampli réparé], c'était le fusible, 40 centimes, j'allais en racheter un
    [setlist envoyée] au régisseur
    [purge des radiateurs] terminée, il y a plus de glouglou
    le [bail] est signé
    j'ai eu la dame du cadastre, [bornage demandé]
    [commande du mois validée], même les gants taille S
    les [frigos] sont dégraissés, on se croirait dans une pub
    [dossier handicap renvoyé], 20 pages, deux crises de larmes
    Théo a [pris le bus tout seul] !! on coche en rouge
    6h40, [rapport fini], je vois double mais il est fini
    [badge réactivé], je peux enfin aller aux toilettes
    je lui ai écrit. à [Bénédicte]. après quatre ans.
    [sapin descendu], on est en mars, pas de commentaire
    et les [guirlandes] sont rangées, démêlées s'il vous plaît
    ça y est [rapport de soins de Mr Hébert] envoyé à la famille
    [tenue rendue au vestiaire], avec le képi et tout
    [carte pro renouvelée au ministère] ouf
    [vaccin hépatite] fait, bras en compote
    jai [validé mon évacuation en hauteur], descendue en rappel avec le mannequin sur le dos
    [carreau de l'école] remplacé, le ballon aussi du coup
    c'est bon jai [rendu le casque à la technique]
    [treuil] contrôlé, câble nickel
    [tableau élec de la boulangerie] terminé à minuit entre deux fournées
    [dossier MDPH] déposé, 43 pages, je mérite une statue
    j'ai fini par [déclarer la nounou sur Pajemploi], un jour avant la limite
    [passeports des filles] récupérés, les photos font peur
    [siège auto] monté, dans le bon sens cette fois
    [inscription au brevet] vérifiée et signée
    les [pneus d'hiver] sont posés, on peut enfin aller chez mamie
    [poux] traités, 3 têtes, 2h, un film entier
    jai [envoyé la lettre pour la classe verte], avec un dessin de lama
    le [certificat médical du poney club] c'est réglé
    perle retrouvée, on peut rayer [surveiller les couches]
    [CV] imprimé x10, la BU sent le toner
    j'ai réussi à [remettre le tfe], nonante pages hein
    jai [affûté mes ciseaux à bois] tous les 9, comme des rasoirs
    [matelas] déhoussé et traité punaises 0 nous 1
    [heures d'aed] déclarées ouf à 10 min près
    [Contrat de vendange] signé
    [poster du colloque] imprimé, avec une faute dans le titre évidemment
    [formation civique obligatoire] faite, ya eu un débat sur les frites
    j'ai [appelé le proprio pour la fuite], 4 min, j'avais écrit un script
    [scooter] vendu à un mec qui l'a essayé en tongs
    [déclaration de vacances au centre de dialyse] envoyée, destination Les Sables
    [projet de naissance] écrit, mon mari a ajouté « pas de jazz »
    c'est fait, le [portage de repas] commence lundi
    [signalement SNCF] envoyé avec photos et sarcasme
    [consultation d'anesthésie] faite, elle m'a demandé mes dents
    [enveloppe] ouverte. c'était rien. c'était une pub
    [carte d'invalidité de papa] demandée
    [douche prise et cheveux lavés] le même jour, historique
    [devis pour le guide des champignons] parti
    [note de frais de Lille] saisie, même le ticket du sandwich à 4,20
    [ordinateur rendu au service IT], avec les miettes et les stickers
    c'est envoyé, [contrat d'édition] signé et scanné
    j'ai [actualisé ma situation à France Travail] le 14 à 23h50
    [Liasse Bertin] télétransmise, à vingt-deux heures dix, sans un mot de remerciement.
    jai [rendu le casque de visio à Ilse], adieu
    [rapport de TPS] envoyé, je me sens comptable agréée
    ok [dossier remis à l'avocate], 3 kilos sur la balance de la cuisine
    J'ai [rendu les diapositives au club d'astronomie], Saturne était à l'envers depuis 1994.
    Les soufflets sont recollés, vous pouvez rayer [recoller les soufflets].
    La [procuration pour les élections] est établie, la gendarmerie a été charmante.
    J'ai [réparé le grille-pain du réfectoire], avec l'aide de saint Antoine et d'un trombone.
    [Lettre au procureur] remise en mains propres, et relue trois fois.
    L'[uniforme] est élargi, la couturière n'a fait aucun commentaire.
    Je suis allée [rapporter le livre de Simenon], avec quarante et un ans de retard. Ils ont applaudi.
    J'ai trouvé et [photographié l'acte de naissance de Mathurine], 1788, un peu rongé par les souris.
    Voilà qui est fait : [déclaration de revenus] remplie sur papier, à l'encre, sans rature.
    C'est chose faite, le [dahlia de Mme Weiss] est livré et planté, elle a pleuré un peu.
    [corde de 60] lavée et lovée
    jai [déclaré les ruches en ligne], matricule retrouvé dans une botte
    [démarreur] remonté, il reste une vis. il reste toujours une vis
    le [certificat PPS] c'est téléchargé
    [pull de papa] terminé. il lui va. à condition qu'il lève jamais les bras
    [panneau solaire] posé, j'ai percé le toit sans pleurer
    le [recyclage secourisme] validé avec un mannequin qui a plus de dents
    c'est fait [semis de piments], 9 variétés, dont une interdite par ma femme
    [fût] embouteillé, 38 sur 40, les deux autres on en parle pas
    [dossier FSL] déposé à 11h58, elle fermait à midi
    [tarte faite maison] pour de vrai, elle est moche, elle est à moi
    [lit] monté à l'envers mais monté
    j'ai [rendu les livres de maman à la bibliothèque], la dame a effacé l'amende sans rien dire
    [chat] retrouvé dans la baignoire du 5e, propre et vexé
    [fourrière] payée, j'ai demandé si y'avait une carte de fidélité
    ma coloc a déjà pris du [lait]
    les [bougies] c'est maman qui les a achetées
    j'ai fini par le faire plus tôt que prévu, le [rapport d'activité] est envoyé
    [colis] récupéré au relais juste avant la fermeture 😅
    c'est bon j'ai [appelé la mairie], ils rappellent demain
    la [lessive] est faite, les [lits] sont faits, y a plus que la salle de bain
    [formulaire de la crèche] envoyé, avec 3 jours d'avance svp
    voilà, [impôts] déclarés, je vais me servir un verre
    jai rendu les [clés du local] à la gardienne
    ça y est j'ai [réservé les billets de train], 48 euros l'aller, ça va
    [chèque de caution] déposé ce midi
    le [sapin] est descendu, décoré, et déjà attaqué par le chat
    Les [confitures] sont étiquetées, il ne manque plus que les descendre à la cave.
    [appelé la mutuelle], 50 min d'attente mais c'est réglé
    bon, [vitres] faites, sauf celles du haut parce que vertige
    j'viens de [poster le colis de Manon], elle l'aura mardi
    l'[exposé] est passé, 14 !! coche
    [cartons de la chambre] vidés, ceux du salon on en parle pas
    [pneus neige] montés, on est bons jusqu'au printemps
    done l'[attestation de sécu], téléchargée et envoyée
    [dossier de logement] bouclé à 23h52, cardio du mois fait
    j'ai dit pardon à Nadège, voilà, [m'excuser auprès de Nadège] c'est coché
    [poubelles] sorties sous la pluie en chaussons
    c'est fait pour le [virement à Julien], il va enfin arrêter de m'écrire
    j'ai enfin [réparé la chasse d'eau] !! tuto youtube de 4 minutes pour 6 mois de flemme
    [courses], [pressing] et [pharmacie], tout bon, manque juste la poste
    ils ont signé le [compromis], c'est plus sur ma liste !!!
    [plantes de la voisine] arrosées, le cactus aussi tant pis
    [vaccin du bébé] ok, il a hurlé 3 secondes et moi 10 minutes
    le [lave-vaisselle] est vidé, rempli et relancé
    [mail à la prof de Noé] parti, j'ai relu 12 fois
    jsuis passé à la [déchetterie], le coffre sent encore le canapé mouillé
    [rangé le placard de l'entrée], j'ai retrouvé 3 parapluies et un gant
    hop, [ordonnance] récupérée
    [litière] changée, me remercie pas Minouche surtout
    Le [repas des anciens] est réservé, pour quatre personnes.
    [facture du plombier] payée, ça fait mal, 312€
    [devoirs des petits] faits, [cartables] prêts, moi HS
    [pot de départ de Sandrine] organisé, enveloppe remplie, discours écrit sur un ticket de caisse
    ok la [chaudière] a eu son entretien, tampon et tout
    [courses] faites, j'ai tenu bon au rayon chocolat
    [pilulier] rempli pour toute la semaine
    [loyer] viré, adieu petit salaire
    ça y est les [impôts] sont envoyés, à 23h48 mais envoyés
    [colis] récupéré, le mec du relais était au tel pendant 10 min
    Romain a fait les [courses] en sortant du boulot, un amour
    j'ai enfin [rappelé le notaire]
    la [vidange] c'est fait, 95 balles quand même
    mon voisin est passé déboucher l'[évier], il coule nickel maintenant
    Les [géraniums] sont rentrés, il était temps avec ce froid.
    [exposé d'anglais] passé, j'ai bafouillé mais c passé
    bon la [lettre de motivation] est partie, on croise les doigts
    mon père a monté l'[étagère] pendant que j'étais au taf
    J'ai pu [déposer le dossier à la préfecture], trois heures de queue.
    [vaccin de Rosalie] ok, elle a même pas pleuré, moi si
    [rendu les livres] avec 11 jours de retard, la dame a rien dit
    les [lits] sont faits
    coche la [facture Dumas], elle vient d'être virée
    [pneus] posés ce midi, jpeux enfin monter au chalet
    ptain enfin, [dossier MDPH] posté en recommandé
    la voisine m'a rapporté l'[échelle], plus besoin de lui courir après
    les filles ont [rangé leur chambre], si si je l'ai vu de mes yeux
    [partiel de droit civil] derrière moi
    vu l'[ostéo], il m'a fait craquer comme un paquet de chips
    c'est réglé avec la [banque], j'y suis passé entre deux livraisons
    [Haie] taillée, voisin content, dos en miettes
    Kim a [posté le paquet pour Oslo] à ma place
    la [déclaration de sinistre] est enfin partie à l'assurance
    bah mon frère a déjà [monté le lit du petit] donc c'est bon
    Les [confitures] sont en pots, vingt-trois, je les ai comptés.
    jsors du [dentiste], demi bouche endormie, je bave mais c'est fait
    le [frigo] est dégivré, j'ai retrouvé des glaces de 2021
    [valise de maman] bouclée
    on a [vidangé la piscine] avec Jean-Luc, il est tombé dedans
    [Attestation] reçue, je la demandais depuis août
    j'ai fini par [parler à Samuel], c'était moins pire que prévu
    c'est bon pour les [billets], Anaïs les a pris sur son compte
    les [chaussures de papa] sont revenues du cordonnier
    passé voir la [tante Odile], elle m'a gardé deux heures et donné un napperon
    [terminé la maquette du client], envoyée à 3h07
    Le technicien sort d'ici, la [fibre] est installée.
    j'ai [déneigé l'entrée], deux fois plutôt qu'une
    hé devine qui a [rangé son casier]
    les [poubelles] c'est Théo qui les a sorties, incroyable mais vrai
    [dossier caf] envoyé, avec TOUTES les pièces cette fois
    ma belle-mère est passée prendre le [colis], c'est réglé
    le [vaccin du chat] c'est fait, il boude sous le lit
    [ampoule du couloir] changée, que la lumière soit`,
  'task.remove': `
    annule le [rendez-vous chez le coiffeur], je me suis coupé les cheveux toute seule
    annule le [resto] de samedi, Julie est malade
    supprime [acheter des piles], j'en ai retrouvé dans un tiroir
    enlève la [visite de l'appart], il est déjà loué
    plus besoin d'[appeler l'assurance], ils m'ont répondu ce matin
    enlève la [farine], il en reste dans le placard
    le [riz] tu peux le rayer, j'en ai retrouvé un paquet
    retire les [oignons] de la liste de courses, maman en avait
    la [crème] c'est plus la peine, on en a encore un pot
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
    j'irai pas à la [chorale] ce soir
    plus besoin de [passer au pressing], ma collègue m'a prêté une blouse
    enlève [coiffeur]
    la [sortie piscine] est annulée, chaudière en panne, je pleure pas
    laisse tomber le [cadeau pour Jules], on est plus invités apparemment
    Vous pouvez supprimer le [rendez-vous chez le notaire], mon frère s'en est chargé.
    finalement [baby-sitter] pas la peine, mes parents viennent
    le prof est malade, donc pas de [td de stats] demain yesss
    vire l'[imprimante] de ma liste, je l'ai mise à la déchetterie mdr
    Le [loto] est supprimé faute de participants, c'est bien dommage.
    pas besoin de [tondre], les moutons du voisin s'en sont occupés
    annule [vétérinaire], elle galope comme une folle ce matin
    oublie l'histoire de la [chambre d'amis], y vont dormir à l'hôtel
    [répétition] annulée, la cheffe de choeur a perdu sa voix, ça s'invente pas
    enleve le [parasol] de la liste jen ai racheté un
    finalement je vais pas [réserver le traversier], on fait le tour en char
    le [devis pour la véranda] tu peux jeter, le client a disparu dans la nature
    [conduite] annulée patrick a la grippe
    nn laisse pour la [robe], ma cousine m'en passe une
    retire le [tournoi], je me suis tordu la cheville comme un con
    Plus la peine de noter l'[entretien chez Morel], j'ai accepté ailleurs.
    le [gîte] on annule, ils prennent pas les chiens
    efface [colle de maths] la prof est en grève
    jgarde plus les [gosses de la voisine], son mari est là finalement
    pas de [soundcheck], on branche et on joue, très punk
    le [stage de poterie] est complet, tu peux l'enlever
    plus de [call avec Boston], ils ont viré le projet
    Inutile d'[arroser les orchidées], Mme Tran est rentrée plus tôt.
    supprime [nom de domaine], j'abandonne ce projet, le 9e cette année
    le [pull] jle garde en fait, pas la peine de le rapporter
    [buvette] annulée, terrain inondé
    on oublie les [deux autres traiteurs], le nôtre a ressuscité
    Romain est blessé donc pas d'[escalade] jeudi
    Mme Perrin vient plus finalement, enlève la [couleur de Mme Perrin]
    plus la peine de [passer chez M. Lenoir] ce soir, sa fille est là
    la commande de baguettes de l'école est annulée, tu peux virer la [livraison école]
    le [rendez-vous à la banque], oublie, ils font tout par téléphone maintenant
    enlève la [réunion du comité d'entreprise], jy vais pas, ils feront sans moi
    la [garde du 24], c'est Julien qui la prend, il est trop chou
    non en fait laisse, le [nettoyage de la hotte] c'est une boîte qui vient le faire
    pas de [piscine] cette semaine, les vestiaires sont en travaux
    le [cours de natation] est cancellé samedi, y'ont trouvé un pansement dans filtre haha
    annule la [babysitter], on reste à la maison en pyjama finalement
    finalement on garde la poussette, plus besoin de [mettre l'annonce de la poussette sur Leboncoin]
    la [réunion des parents du club], tu peux l'ôter, ils la font en visio et j'ai piscine
    oublie le [trampoline à monter], les voisins en ont un, profitons
    [vermifuge du chat], c'est plus la peine, le véto l'a fait
    la maîtresse est en grève demain alors pas de [gâteau pour la classe]
    laisse tomber la [soirée BDE], j'ai 11 euros sur mon compte
    pu besoin d'[aller chercher la laveuse à Longueuil], le gars l'a vendue à quelqu'un d'autre
    le [devis du plâtrier], on oublie, le père de Tom va reboucher
    non en fait j'irai pas à la [soirée jeux de société], ya mon ex
    l'[examen blanc] est supprimé, la prof a perdu les sujets
    [racheter une souris], plus besoin, c'était les piles
    mon cours de 8h est annulé donc oublie [TP de bio] et surtout oublie mon réveil
    enlève [covoit avec Jordan], je rentre en bus, il conduit comme dans gta
    L'infirmière s'en charge, vous pouvez donc retirer [changer le pansement de Maman].
    annule le [taxi conventionné] de mardi, ma voisine m'emmène
    la [livraison des repas de maman], on n'en a plus besoin
    enlève le [souper chez Delphine], je tiens pas debout
    plus besoin de [chercher une table à langer], ma cousine nous prête la sienne
    l'[ergothérapeute] vient pas demain finalement, est malade elle itou
    annule le [déj avec Stéphane], il a "une urgence", il en a toujours une
    mon psy dit non alors enlève [répondre aux mails du boulot]
    la [visio de 13h] saute, le client est à la mer
    supprime [point hebdo], le projet est mort, paix à son âme
    on laisse tomber le [stand au marché de Noël], trop cher pour 3 bougies vendues
    le client a coulé, donc la [livraison du catalogue], au revoir
    [séminaire à Marseille] annulé, plus de budget, et moi j'avais acheté un maillot
    pas la peine de [recruter un stagiaire], ma nièce s'y colle
    La [toiletteuse] est souffrante, vous pouvez rayer la séance d'Hector.
    Finalement, je ne ferai pas la [lecture de dimanche], ma voix m'a quittée.
    Inutile d'[aller à la déchetterie] samedi, mon voisin a tout emporté avec sa remorque.
    N'en parlons plus, de l'[expertise du buffet], personne n'en veut.
    Le [docteur Meunier] a pris sa retraite, supprimez donc la visite du 4.
    J'ai retrouvé la notice : plus besoin d'[appeler le service après-vente].
    Ne comptez plus sur la [sortie aux champignons], il n'a pas plu depuis trois semaines.
    J'ai changé d'avis pour le [portail à repeindre], il a son charme ainsi.
    le [concert à Huy] tombe à l'eau, le bar a fait faillite
    plus besoin de [trouver un garde pour les poissons], mon frère s'installe pendant les vacances
    on ne fait pas le [vide-grenier], pas d'autorisation
    oublie la [location de la scie], Bruno m'en prête une
    enlève [tonte de la pelouse], on laisse pour les abeilles (et pour ma flemme)
    le [stage de cuisine thaï] est complet, on oublie
    la [balade à cheval], non merci, j'ai vu la taille du cheval
    [racheter une toile], pas la peine, j'ai repeint sur le portrait de mon ex
    le [weekend à Bruges avec lui], tu peux effacer
    annule la [dégustation chez le traiteur], je vais pas goûter des petits fours toute seule
    plus besoin de [vendre la voiture], on respire
    pas besoin de [louer un monte-meuble], les frères de Nico portent tout, ils sont bâtis comme des armoires
    la [pendaison de crémaillère], on annule, on a ni chaises ni amis disponibles
    [osteo] finalement non
    plus besoin du [plombier]
    [brunch dimanche] annulé
    [cours de guitare] pas ce soir
    [cadeau Leo] deja pris par mamie
    [pot de depart] sans moi
    [pizzeria] complet laisse tomber
    Le client a décidé de tout refaire avec une autre agence, pas très élégant mais bon, du coup la [maquette pour la page d'accueil] tu peux l'enlever
    finalement mon voisin avait une échelle assez grande et il m'a tout fait en dix minutes, pas la peine de garder [louer un échafaudage]
    ils ont retrouvé la valise à Francfort et ils me la livrent à la maison, donc plus besoin de [racheter des chemises pour le séminaire]
    La dame a été vraiment gentille, elle a fait la correction elle-même dans le dossier, donc [renvoyer le formulaire à la CPAM] c'est plus la peine
    le mec m'a ghosté pendant cinq jours et maintenant il me propose un café, non merci, donc [verre avec Bastien] c'est mort
    ma belle-sœur a accouché en avance et c'est elle qui devait l'organiser, donc l'[enterrement de vie de jeune fille] est annulé
    j'ai dormi dessus et je me vois pas porter un truc pareil devant mes élèves, alors oublie [commander la veste à paillettes]
    Mon fils a préféré passer le mercredi chez son copain, alors le [cinéma avec Gabin] tu peux effacer
    oublie ce que je t'ai dit pour l'[aquarium], mauvaise idée, très mauvaise idée
    nan laisse béton le [foot], y pleut et Enzo vient pas
    tu peux arrêter de me bassiner avec la [housse de couette], je l'ai plus dans ma liste de priorités, ni dans ma vie
    enlève la deuxième là, [lait de coco], j'en ai plus besoin
    bon pour le [régime de la cousine], heu, la recette à lui envoyer, laisse, elle a trouvé
    tu sais quoi, vire-moi le [nettoyage des gouttières], je paierai quelqu'un, je suis trop vieux pour mourir d'une échelle
    finalement pas les Morel, ils se sont fâchés avec les Petit, enlève [inviter les Morel]
    du coup vire [acheter son cadeau], il a qu'à crever
    et la soirée de ce soir, le [karaoké], raye, je bouge plus d'ici
    le [stand de la foire], on le fait pas cette année, pas assez de bras
    Zita a retrouvé son chat !! vous pouvez enlever [imprimer les affiches]
    Inutile de garder le [ressemelage des bottines], le cordonnier les a déclarées mortes
    La [sortie à Giverny] est supprimée, faute de participants
    le [match] est annulé, terrain gelé
    enlève [demander à papa pour le concert], il a dit non avant que je demande
    le [photobooth] c'est trop cher, adieu photobooth
    et la [calèche], non, plus de calèche, qui a mis ça
    la [formation incendie] de jeudi saute, le formateur a la grippe
    plus besoin de [chercher un remplaçant pour dimanche], Kevin se dévoue
    [location de la bétonnière] j'annule, mon beau frère en a une
    raye [acheter du gravier], y en avait derrière le hangar depuis 2011
    Nadège a fait les gâteaux alors ôte [cuisiner pour la buvette]
    le [tournoi de pétanque] tombe à l'eau, au sens propre
    le kiné dit que je suis guérie donc tu vires les deux [séances] qui restaient
    supprime [acheter un duvet], sa cousine lui prête le sien
    [m'inscrire au marathon], c'était un moment d'hyperfocus, efface
    tout ce qui concerne le [podcast], tu peux enlever, je suis passé à autre chose
    nous avons trouvé un accord, plus besoin de la [médiation]
    [racheter une robe] c'est bon, la tache est partie au savon de Marseille, supprimez
    le client s'est volatilisé, on efface la [relance du devis]
    la [newsletter], personne la lit, même pas moi, on arrête là
    ôte le [dentiste du 12], y m'ont appelée pour canceller
    le [chalet des Tremblay] tombe à l'eau, leur fournaise a lâché
    la cousine reprend le lapin, supprime [trouver une famille pour Caramel]
    pas la peine de [racheter une laisse], elle était dans le coffre
    je vais pas à la [journée portes ouvertes de Lille], trop loin et trop cher
    [rendre le casier], ils ferment le bâtiment, tant pis
    Plus de réunion plus de problème, retire le [point budget]
    Ghislaine reste !! effacez le [discours]
    annulez le [taxi de 4h], le voisin nous dépose
    la [plongée] c'est fini pour moi, otite, supprime
    Ne me parlez plus du [bal des aînés], mon cavalier s'est cassé le col du fémur
    Le [ramoneur], finalement c'est mon gendre qui a commandé le sien, rayez le mien
    quelqu'un a pris le canapé sur le trottoir, du coup enlève [découper le canapé]
    la [fête d'adieu aux voisins], à la réflexion, non
    Joris arrête le solfège, il est libre, je suis libre, enlève tout ça : [solfège du mercredi]
    on garde pas les [cousins] finalement, ils ont la varicelle
    oublie [trouver un bassiste], on en a un, il est nul mais il a un camion
    les [tee-shirts], on laisse, l'imprimeur a écrit notre nom à l'envers
    la locataire a réparé la chasse d'eau toute seule, une perle, sortez [passer chez Mlle Roche] de la liste
    ôte donc la [plainte pour le bruit], ils ont déménagé
    on nous a livré en double, plus la peine de [relancer Metro]
    Sami revient de congé, donc l'[annonce pour un plongeur] tu l'enlèves
    on a eu une place à l'ESAT, on peut rayer les [trois autres candidatures]
    son [rdv photo pour la carte] n'a plus de raison d'être, il l'a faite à la machine en grimaçant
    le chef dit que personne avait besoin des [annexes], je vais hurler, supprime
    [afterwork], je passe mon tour, enlève
    elle m'a déjà rendu le livre, donc [récupérer le livre de Kundera], plus besoin
    le plus vieux truc c'est [réparer le minitel de papi], allez, effacé
    oublie [réparer le treuil], le patron en prend un neuf
    pas d'[aquagym des seniors] ce jeudi, la prof est en congé mat
    plus besoin de [rappeler le château], ils passent au chauffage pellets avec quelqu'un d'autre
    c'est mort pour l'[échange de dimanche avec Youssef], annule
    plus de [vitres au cabinet dentaire] le samedi, ils ont perdu... enfin on a perdu le contrat
    enlève [pneu crevé], le collègue l'a changé pendant que je triais
    laisse tomber [acheter des rollers], la voisine nous donne ceux de sa fille
    plus de [spectacle de marionnettes] dimanche, le marionnettiste a une otite
    c'est bon pour [trouver une baby-sitter], ma soeur se dévoue
    pas de [réunion parents profs] ce soir, grève
    Inutile de [réparer la balançoire], mon gendre s'en est chargé ce matin.
    plus besoin de [passer à l'école chercher son cartable], un copain l'a ramené
    [inscrire Ewen au catéchisme] c'était l'idée de ma belle mère, enlève
    laisse [acheter un ticket pour le gala] c complet et c'est moche
    l'[entretien au McDo] tu peux enlever, la bibliothèque me prend
    nn annule [résa escape game], on est plus que 2 et on se connait pas
    pas la peine de [racheter un casque], c'était juste le fil
    enlève [appeler le support informatique], fallait allumer l'écran
    [location du monocycle] plus la peine, Gus m'en prête un
    finalement j'ai pas à [refaire mon CV en anglais], ils parlent français
    enlève [acheter un test de grossesse], le labo rappelle demain de toute façon
    j'irai pas à l'[afterwork] de jeudi, c'est trop tôt, supprime
    Plus besoin d'[acheter un déambulateur], la mairie en prête un.
    oublie [apporter les cours à Fanta], c'est elle qui me les apporte
    supprime [m'inscrire au semi marathon], c'était la maladie qui s'inscrivait
    plus la peine de [changer de réveil], ma mère m'appelle à 7h, elle est imbattable
    annule [acheter un voilier], j'étais en phase haute
    supprime [facture provisoire Duval], il a disparu le Duval
    plus besoin de [préparer les slides de Nathan], il est en congé pat, courage à lui
    retire [répondre au mail de Franck]. Franck attendra. Franck survivra.
    on oublie la [commande des crevettes], ils ont pris une IA. les crevettes ont 14 pattes maintenant
    le [briefing du commissaire] est annulé, il a raté l'Eurostar comme tout le monde
    Pas besoin de [réparer l'imprimante], la poule avait juste débranché la prise
    enlève [chercher une salle] pour vendredi, on fera ça debout dans le couloir
    Il n'est plus nécessaire d'[appeler le couvreur], le vent a remis la tuile en place tout seul.
    Veuillez retirer le [déjeuner avec les anciens de la Poste], nous ne sommes plus que deux et fâchés.
    Annulez [poser des pièges à taupes]. Je me suis attaché à la taupe.
    Laissons tomber [vendre la vieille presse à cidre], les novices de Solesmes la veulent.
    Inutile de [corriger le CV du jeune Ahmed], il est embauché.
    Pas besoin de [réserver le car pour Gruyères], le président de la fanfare prend son tracteur.
    Je n'ai plus à [tondre chez les Delmas], ils ont adopté deux moutons.
    plus besoin d'[acheter une yaourtière], le radiateur du couloir fait très bien le job
    c'est bon pour [trouver un joint de culasse], j'en avais un sous l'évier depuis 2011
    raye [acheter des gants anti morsure], perrine en a commandé
    inutile de [commander de la garance], une dame de l'atelier en a plein son fossé
    oublie [réparer la perruque verte], je passe au bleu
    laisse tomber [vendre le flipper Gottlieb], je l'ai rallumé et j'ai pleuré
    enlève [rempoter le népenthès], il fait une urne, on dérange pas une femme enceinte
    tu peux virer [essayage des alliances] de samedi
    oublie [recevoir les voisins] samedi, on a déjà reçu la varicelle
    plus la peine de [résilier la ligne fixe de maman], on la garde encore un peu, pour le répondeur
    annule [saut à l'élastique avec les collègues], jpeux pas dire pourquoi hihi
    retire [acheter une tenue de deuil], je mets la robe jaune
    annule le dernier truc
    enlève ce que je viens d'ajouter
    non finalement retire le dernier
    laisse tomber le [lavage de la voiture], il va pleuvoir demain
    oublie le [pique-nique], il va faire moche
    les [vitres] tant pis, il pleut toute la semaine
    le [cours de poterie] est reporté sine die, donc enlève-le
    finalement ils annulent carrément la [visite de l'usine]
    laisse tomber le [covoit avec Steph], je prends le train
    celui d'à l'instant c'est pas la peine en fait
    y a deux rappels pour l'[électricien], vire celui de 10h
    plus besoin d'[appeler le garage], la voiture a redémarré toute seule
    le [resto] de vendredi est annulé, Cédric a le covid
    oublie le [cadeau pour la maîtresse], les parents délégués s'en occupent
    efface [tondre la pelouse], le voisin l'a fait, un ange ce type
    tu peux virer le [cours de yoga], la prof s'est cassé le poignet
    nan mais j'ai mis le [dentiste] deux fois, garde qu'un
    supprime tout ce qui parle du [déménagement], c'est derrière nous
    pas besoin d'aller chercher le [recommandé], c'était pour le voisin
    La [visite chez Odette] n'aura pas lieu, elle est partie chez sa fille.
    enlève le [rdv chez le banquier], j'ai tout fait en ligne
    pas le premier, le deuxième rappel, enlève le
    finalement je vais pas au [salon du livre], trop de monde
    annule la [babysitter], on reste à la maison, le film sera pas fou mais bon
    jamais demandé ça moi, tu peux l'effacer
    on laisse tomber la [peinture du salon], on déménage en juin
    le vendeur a plus donné signe de vie, donc l'[achat du vélo] c'est mort
    Merci de retirer la [réunion des anciens élèves], je n'irai pas cette année.
    [racheter un grille-pain] pas la peine, il remarche, c'était la prise lol
    le médecin dit que c'est bénin, l'[échographie] c'est plus utile
    j'irai pas à la [soirée de Maxence], trouve pas d'excuse, enlève juste
    le rappel de 18h tu peux l'enlever, je suis déjà parti
    Arthur dort finalement chez son père donc [chercher Arthur au judo] ça dégage
    l'[arrosage des plantes] est noté deux fois, une seule suffit
    oups mauvaise conversation, supprime ça
    la proprio a fait venir quelqu'un, pas besoin de [chercher un serrurier]
    le prof a annulé le [contrôle d'histoire], dieu existe
    le [foot] de demain, on est que 6, c'est mort
    j'ai plus besoin de [me lever à 6h] demain, formation en distanciel 🙏
    on s'est séparés donc bon, [dîner d'anniversaire avec Alex] tu peux enlever
    les deux derniers tu peux les jeter, le premier je le garde
    plus la peine pour la [nounou], j'ai trouvé quelqu'un
    laisse tomber le [cadeau pour Sylvie], les collègues ont fait une cagnotte
    plus besoin d'[aller à la banque], tout se fait en ligne maintenant
    le [concert] de samedi est annulé, le chanteur a plus de voix
    la prof est absente donc pas de [contrôle de maths] youpiii
    vire le [rdv chez le coiffeur], je les laisse pousser
    finalement ils viennent pas [livrer le canapé], rupture de stock, commande remboursée
    Kevin prend ma [garde] de dimanche, elle est plus à moi
    la machine remarche toute seule, pas la peine d'[appeler le dépanneur]
    oublie l'[exposé], elle nous note sur autre chose
    Le [thé dansant] n'aura pas lieu, la salle est inondée.
    efface [acheter un siège auto], ma soeur me donne le sien
    on va pas au [match] en fin de compte, Léo s'est foulé la cheville
    tu peux enlever la [visite de l'appart rue Haxo], déjà loué
    pas de [kermesse], trop de vent pour le château gonflable
    j'irai pas à la [réu de copro], j'ai donné mon pouvoir à M. Stern
    mon fils a retrouvé son bonnet, donc on oublie l'[achat du bonnet]
    retire [lire le chapitre 6], c'est hors programme
    Le médecin dit que l'[IRM] est inutile, vous pouvez la rayer.
    le client s'est désisté, [chantier Beaulieu] à la poubelle
    jveux plus voir [trier les photos] dans ma liste, ça me nargue depuis mars
    le [pique-nique] c'est mort, alerte orange
    la dame a trouvé quelqu'un d'autre pour le [baby-sitting] de samedi
    supprime moi ce [rdv Pôle emploi], j'ai signé mon CDI haha
    jdevais [repeindre la barrière], une voiture est rentrée dedans, donc plus de barrière
    on oublie la [visite de l'aquarium], c'est complet tout le week-end
    Marta s'occupe du [buffet], jpeux le rayer
    le docteur arrête les séances, donc terminé la [kiné] du jeudi
    ils m'ont remboursée, plus besoin d'[écrire la réclamation à Ryanair]
    pas d'[entraînement] ce soir, le coach a une extinction de voix
    Marius a dit qu'il voulait pas de fête, laisse tomber [commander les ballons]
    le [voyage à Rome] avec la classe saute, pas assez d'inscrits
    [nuit du 15] : ils m'ont enlevée du planning, hallelujah
    lâche moi avec le [détartrage de la cafetière], je l'ai donnée
    plus besoin d'[appeler le plombier], ça s'est débouché tout seul
    l'[anniv de Léo] est annulé, varicelle
    tu peux virer [acheter une valise], Nadia me prête la sienne
    laisse tomber les [places de concert], c'est complet
    Le [rendez-vous chez le notaire] n'a plus lieu d'être, la vente est annulée.
    paul a annulé pour [le ciné]
    finalement nadia vient plus, laisse tomber [le goûter]
    le kiné a annulé pour [la séance]`,
  'task.move': `
    repousse tout à demain, j'ai trop mal à la tête
    décale tout ce que j'avais aujourd'hui à demain, j'ai de la fièvre
    le [cours de piano] c'est 17h30 finalement, la prof a changé
    la [réunion] est avancée à 9h, le client a un avion
    mon [rendez-vous à la banque] a été reporté à mardi, la dame est malade
    le [kiné] peut pas jeudi, il propose vendredi même heure
    plutôt à 19h parce qu'à 17h elle bosse encore
    mieux à 10h, à 9h je suis encore dans le bus
    non plutôt vendredi, jeudi on a les beaux-parents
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
    change le [pilates] de lundi à mercredi
    décale le [dentiste] à la semaine pro, je suis de garde
    [appeler mamie] ce sera plutôt demain, là il est trop tard elle dort
    Le [contrôle technique] est reporté au 17 mars.
    on peut mettre les [courses] à samedi ? j'ai pas la force
    ils ont avancé le [partiel de droit] au 6, sympa les gars
    la [visio avec les cousins] c'est 21h finalement, décalage horaire toussa
    repousse [lessive] à ce soir
    [vaccin du petit] pas mercredi, il a de la fièvre, on y va lundi à la même heure
    je ferai le [virement à Théo] quand j'aurai ma paye, genre le 28
    Ma [réunion] passe de 10h à 14h
    pas le temps pour le [mémoire] aujourd'hui, remets le moi demain matin
    l'ophtalmo a rappelé, [rdv ophtalmo] déplacé en avril... avril quoi
    [kiné] demain à 18h au lieu de 17
    y mouille à siaux, la [corde de bois] ça ira à demain
    Le [contrôle au CHU] a été repoussé d'une semaine, au mardi 21.
    mets les [radis] à dimanche, la terre est trop collante
    le tondeur peut pas, les [brebis] ce sera lundi prochain
    reporter [déclaration d'impôts] à après les vendanges
    la [livraison de poisson] arrive à 7h finalement, je peux dormir un peu
    [appeler l'assurance] ça sera pour cet après-midi, là je suis sur un toit
    change l'heure du [baptême], on commence à 9h pas 11
    j'ai mal au dos, l'[étagère de maman] attendra le mois prochain
    avance la [réunion avec le fournisseur] d'une demi-heure
    le garage a pas reçu la pièce, donc le [char] c'est rendu à vendredi
    [code] reporté au 18, greve des examinateurs
    décale [laver la tenue] à demain jsuis au lit
    la [livraison de Nancy] c'est plus ce matin, ils déchargent qu'à partir de 14h
    on met la [répèt] à mercredi au lieu de mardi, Max a poney avec sa fille
    mon [service] commence à 17h et pas 18, le chef vient de m'écrire
    fais passer [orthodontiste] à jeudi
    jfrai les [fiches d'histoire] dimanche promis, là y a match
    L'[inspection] est avancée au lundi, tout le monde sur le pont.
    repousse d'une heure le [coup de fil au frigoriste]
    [rdv avec la CPE] pas aujourd'hui, demain 10h
    trop claqué pour [nettoyer la cabine], samedi au dépôt ça ira
    le label veut signer plus tard, [contrat] pour fin novembre du coup
    mets [trier les affaires de papa] à plus tard, je suis pas prête
    la [soutenance] est décalée au 18, même salle
    [psychiatre] le 29 au lieu du 27, elle a un congrès
    jferai la [mise à jour du serveur] demain nuit, là y a un client qui bosse encore
    Le [rendez-vous à la préfecture] a été avancé au 4, à ma grande surprise.
    glisse [avis plombier] à dimanche
    [essayage] finalement 17h, la retoucheuse est débordée
    j'ai encore procrastiné, les [détecteurs de fumée] on dit samedi
    l'agence vient de téléphoner, [état des lieux] mardi à la même heure
    on décale le [point avec l'équipe design] de 30 min stp mon train est à l'arrêt en pleine campagne
    [boîte mail] pas aujourd'hui, pas cette semaine non plus, remets ça en janvier
    l'[armoire Ikea] de la voisine c'est vendredi, il manque un sachet de vis
    la [visite de l'hygiène] est repoussée au 12, ouf
    le [dépannage chez les Morel] on le fera plutôt lundi matin, il pleut dans leur cave
    mon [entretien avec le chef d'équipe] est décalé à la semaine pro
    mon [détartrage] faut le mettre un après-midi, 9h c'est l'heure de mes croissants
    le [client de Namur] on le remet à jeudi en 8, il a oublié de vider son garage
    échange avec Sonia : je fais son samedi, du coup mon [gynéco] passe au mardi 15h
    les [prises de commandes pour la Saint-Valentin], faut qu'on les avance d'une semaine
    [entretien annuel de la nacelle] pas possible mardi, dis plutôt le 18
    ramonage : le [ramoneur] passe à 8h au lieu de 10h, il me l'a dit ce matin
    on a dit 15h avec le [carreleur] mais finalement c'est 13h
    on repousse les [mèches de ma belle-soeur], elle a la grippe
    mets l'[inventaire du dépôt] dimanche plutôt que samedi
    la [visite des 9 mois chez le pédiatre] est reportée au jeudi d'après, elle a de la fièvre
    le [rendez-vous avec l'orthophoniste] passe du lundi au mercredi 9h
    l'entrainement c'est plus le mardi, mets le [foot de Sacha] le jeudi à 18h
    la [médiation] on la décale, l'avocate est malade, ce sera le 22 à 10h
    le [contrôle chez le dentiste scolaire] a été avancé à mercredi
    Ma fille préfère que je vienne le mardi : déplacez donc la [garde des jumeaux].
    la sage femme passe demain plutôt, faut décaler [visite de la sage-femme] à 11h
    le [stage de hockey] est pas à Pâques mais fin août, faut changer
    on fêtera l'[anniversaire de Lila] le dimanche, sa meilleure amie est pas là samedi
    [kiné respi du bébé] à 8h demain et pas 18h, j'ai mal lu
    l'[atelier cuisine avec mamie], pas mercredi, elle a son club de bridge, on dit samedi
    je m'occuperai des [albums photos de naissance] le mois prochain, là j'ai plus la force
    le [partiel de droit civil] est décalé au 16 janvier alléluia
    on a remis la [répète de l'oral] à ce soir 20h, les autres ont job étudiant
    mon shift de samedi est passé à dimanche matin, change le [shift pizzeria]
    les [cours interentreprises] sont repoussés à novembre, le formateur s'est cassé la jambe
    la [réunion de coloc] vendredi c'est mort, Tom a un match, mettons lundi soir
    le [rdv avec EDF] c'est pas 10h finalement c'est entre 14 et 18, génial
    [déjeuner d'équipe] repoussé d'une semaine, j'ai une semaine de plus pour retenir les prénoms
    finalement je révise la [socio] demain, ce soir mon cerveau est fermé
    mettons le [rdv avec la psy de la fac] à la rentrée, elle est en congé maternité
    ils ont avancé la [deadline du rapport] de 4 jours, j'ai envie de hurler
    [lessive] demain, là ya quelqu'un dans la machine depuis 3h
    la [soirée crêpes] passe de jeudi à mardi, Tom repart plus tôt
    l'[IRM] passe du 3 au 17, machine en panne, évidemment
    la psy peut pas jeudi, on fait la [séance] mercredi midi en visio
    la [cure 4] est retardée d'une semaine, globules trop bas
    l'[infirmière à domicile] vient à 7h et plus à 9h, bon-papa est ravi (non)
    le [bilan avec la neuropsychologue] ce sera plutôt en mars, liste d'attente de fou
    le [cours de préparation à l'accouchement] est mis à mardi 19h, le papa peut venir
    je suis hors service, la [compta de l'asso] ce sera demain ou après
    [tri des papiers médicaux], pas aujourd'hui, j'ai les mains en grève, plutôt dimanche
    ma sortie est retardée, donc [retour à la maison] vendredi et plus mercredi
    Le [groupe des aidants] se réunit désormais le premier mardi du mois.
    décale ma [coupe de cheveux] après la chimio, enfin s'il reste quelque chose à couper
    le [call avec l'agence] est repoussé à 16h, ils sont "au taquet" il parait
    Le [comité de pilotage] est avancé au mercredi, préparez-vous à souffrir.
    mon [5 à 7 d'équipe] est remis à jeudi prochain, la boss a mal à gorge
    la [séance avec le fiduciaire], il l'a déplacée à vendredi 8h
    [relecture du chapitre 9] on verra demain à tête reposée
    on décale la [livraison du site] à vendredi 18h, le client a pas envoyé une seule photo
    Notre [déjeuner avec les fournisseurs] aura lieu le 12 et non le 10.
    mon [entretien d'embauche] est passé à distance et à 17h30 au lieu de 15h
    bon la [déclaration de revenus], je m'y mets samedi, là je sature
    reporte le [café avec Léonie] à la semaine prochaine stp, jsuis sous l'eau
    les [photos corporate] seront après-demain, le photographe est coincé à Lyon
    point client avancé, la [démo] c'est à 9h. 9H. j'ai rien testé
    Le [déjeuner des anciens] est remis au dimanche suivant, la salle étant inondée.
    À cause de la pluie, le [tournoi] se tiendra dimanche au lieu de samedi.
    Monsieur le curé a un enterrement, la [répétition] commencera donc à 19 h au lieu de 18 h.
    Mon [rendez-vous chez l'optométriste] est rendu mardi le 12 à 1 h et quart.
    On a avancé la [course des aînés] au 3 juin. Départ devant la gare de Bulle.
    lucienne prefere mercredi pour le [scrabble]
    La [conférence sur Vermeer], prévue ce soir, est reportée à mardi en huit.
    Avec ce verglas, je préfère remettre la [visite à Suzanne] à vendredi.
    Le [plombier] m'annonce qu'il viendra jeudi, et non plus mardi. Il m'avait déjà annoncé lundi.
    Je ne me sens pas de conduire de nuit : mettons la [partie de bridge] à 14 h.
    Les [conserves de haricots], ce sera pour la semaine prochaine, les bocaux n'étant pas arrivés.
    Mon fils arrive plus tôt que prévu, il faut donc avancer le [gigot] à midi.
    le [dîner wellington] on le décale au samedi d'après, Paul a chopé le covid
    l'[atelier crochet] passe au jeudi, Monique a son scanner mardi
    le [troc de plantes] est reporté au 24 pour cause de vent
    on a loupé la correspondance, [visite du musée Larco] demain alors
    à cause du risque d'avalanche la [rando à peaux] est renvoyée à dimanche prochain
    partie de samedi reportée, la clerc a un mariage, donc [jeu de rôle] le 21
    [essayage de Naïma] repoussé à lundi midi, elle a un mal de ventre terrible
    on est partis tard donc le [pique-nique à Durbuy] ce sera 14h au lieu de midi
    le [cours de plongée] est déplacé au bassin de Nivelles, et c'est mercredi du coup
    pas le courage, je [vernis la guitare] demain
    pour la [brocante], le réveil on le met à 4h et pas 5, sinon les pros raflent tout
    repousse d'une heure la [sortie vélo], y'a du brouillard
    jserai jamais à l'heure, mon [entretien avec la conseillère] on le met à 11h au lieu de 10
    mon [rendez-vous chez l'avocate] est rendu jeudi, a l'avait une cause qui traînait
    la [visite chez ses parents] on la repousse de deux semaines, le temps que ça sèche
    bon j'ai pas la force ce soir, [tri des photos] dans un mois ou dans dix ans
    le [pot avec les collègues] c'est remis à jeudi, j'ai une tête de panda aujourd'hui
    on avait dit 18h pour la [visite de l'appart] mais l'agent peut qu'à 12h15
    laisse moi trois jours pour la [lettre à papa], là c'est trop frais
    [kiné] plutot vendredi
    [coiffeur] la semaine pro
    [menage garage] pas avant dimanche
    [courses] demain finalement
    [controle technique] au mois prochain
    [apero Karim] a jeudi pluto
    [appel notaire] cet aprem plutot
    [dentiste Tom] du 4 au 11
    [inventaire] reporté lundi
    [potager] apres la pluie
    [point hebdo] 14h pas 10h
    vu que ma mère arrive finalement samedi et pas vendredi, le [ménage de la chambre d'amis] peut attendre vendredi soir
    la prof est malade et remplacée par personne évidemment, l'[exposé sur la Commune de Paris] tombe donc le jeudi d'après
    j'ai pas la tête à ça avec le deuil et tout, le [tri des papiers de mamie] on verra après la Toussaint
    Mon fils a de la fièvre et l'école m'a rappelée, je dois partir, mets l'[entretien annuel avec Sandrine] lundi prochain à la même heure
    le carreleur s'est coincé le dos, il peut pas se baisser avant au moins dix jours, donc la [pose du carrelage] glisse au 17
    y a une grève des trains et je me vois pas faire 5h de car, le [week-end chez Adèle] on le repousse à celui d'après
    j'ai la voix complètement éteinte, même le chien me comprend plus, repousse l'[enregistrement du podcast] à mercredi
    mon boss a posé une réu sur ma pause dej comme si de rien n'était, donc le [resto avec Amandine] on le met demain
    La maison de retraite est confinée à cause d'une épidémie de gale, quelle horreur, donc la [visite à tante Odile] sera plutôt le mois prochain
    on a tous chopé le covid au séminaire, ironie c'était un séminaire sur le bien-être, donc la [crémaillère] c'est plus le 8 c'est le 22
    j'ai oublié que c'était férié et que la déchetterie serait fermée, du coup [jeter le vieux matelas] ce sera samedi
    non non attends, j'ai dit mardi mais c'est mercredi le [ciné-club]
    pardon je t'ai dit une bêtise, la [réunion tupperware] n'est pas le 6 mais le 9
    en fait non, le [photographe] ce sera plutôt lundi, j'ai pas ma carte sur moi
    mais noooon, pas 17h du matin, euh, 7h, enfin tu m'as compris, mets le [conseil de classe] à 17h30
    nan la [sonnette] plutôt lundi
    ah pis le [souper chez Manon], tasse ça à samedi
    ok alors la dame vient de m'écrire, c'est plus 9h, c'est 11h, corrige le [rdv]
    Non, je me trompe, laissons la [visite du caveau] pour après les Rameaux
    bon Jean-Mi, les [notes de frais] on les fait lundi, personne les lira de toute façon
    oupsi Nadia vient de m'écrire, [épilation] samedi 11h finalement
    j'ai encore changé d'avis, pardon, le [tatouage] en septembre finalement
    stop, la [vidéo pour les 40 ans d'Audrey] c'est pas pour ce soir, c'est pour vendredi, je respire
    la [soutenance de Margaux] est avancée d'une heure, 13h du coup
    [raccompagner les correspondants allemands], en fait le bus part à 7h et pas à 8h
    pas le courage ce soir pour la [pile de repassage], mets demain
    Le médecin ayant une urgence, mon [électrocardiogramme] est remis au lundi 14
    Nous jouerons aux cartes chez Paulette vendredi et non jeudi, le [tarot] change donc de jour
    [anniv de Kenza] c plus samedi c dimanche, sa mère bosse
    le prof a eu pitié, l'[oral de français blanc] passe à la semaine d'après
    jfais le [dm] dimanche soir comme tout le monde
    la [dégustation du menu] est repoussée au 3, le chef s'est coupé
    l'[essai coiffure] on le cale plutôt un mardi, le 21 par exemple
    le [plan de table] ? plus tard. beaucoup plus tard. dimanche
    échangé avec Priscilla, ma [nuit du 24] devient celle du 31, je sais pas qui a gagné
    [visite médicale] décalée, j'y vais le 9 à 8h15
    le maçon m'a planté donc la [dalle] on coule mardi s'il fait sec
    faut avancer le [rendez-vous avec l'architecte], il part en congé le 20, mets le 18
    le [raccordement Enedis] glisse encore de trois semaines, les champions
    la [collecte alimentaire] devait être samedi, la mairie préfère le suivant
    [inventaire du local], on s'y met à la rentrée, là il fait 38 dedans
    ma [séance de kiné], celle de 9h, je la voudrais l'après-midi
    la [colo] de Swann commence le 8 au lieu du 6, ils ont eu un souci de car
    On repousse les [semis de tomates], la lune est pas bonne d'après mon père
    [rappeler le neuropsy] pas aujourd'hui, j'ai plus de mots, demain matin
    [trier les câbles] hahaha non, le mois prochain
    Le juge est absent, l'[audience] est renvoyée au 27 mai à 14h
    le [déjeuner avec Maître Collard], il propose le 6, on met le 6
    ma [consultation de 16h] passe à 17h, le client est coincé à Orly
    le [shooting] prend un jour de retard, pas de lumière
    vendredi était vide, plus maintenant, ramène le [call avec Lisbonne] de lundi à vendredi 10h
    la [game d'Olivier] est rendue à 6h du matin dimanche, priez pour moi
    [déneiger chez matante Ginette], ça va aller après le dîner à place
    mon [entrevue chez Desjardins], y la remettent au 22
    le véto préfère qu'elle soit à jeun, donc la [stérilisation de Praline] sera le matin à 8h30
    [toilettage] à la semaine prochaine, elle s'est roulée dans un truc, non en fait à demain, URGENT
    j'ai mal lu la convocation, mon [permis] c'est le 16 pas le 15, ouf
    la coloc est malade donc [visite de l'appart] lundi après les cours
    [révisions avec Zoé] : pas la bu, pas 14h, chez elle à 16h
    vu le monde qu'on a, mon [entretien avec la RH] recule au 30
    mettez le [pot de départ de Ghislaine] à 17h30, elle a un train à 19
    du coup le [restaurant de l'équipe] redevient jeudi
    On part un jour plus tard, il y a une tempête, décale [vider le frigo] à mercredi
    [rendre la voiture de location] c'est à 11h et plus à midi sinon ils facturent
    Mon petit-fils dort encore, disons que les [courses avec Lucas] seront à onze heures
    L'[audioprothésiste] m'a avancée à demain, quelqu'un s'est désisté
    Pas aujourd'hui pour le [cimetière], il y a trop de verglas, après le redoux
    les encombrants passent que le 2, donc [descendre le canapé] la veille au soir
    [monter le lit de Simon] ce soir quand même, il a dormi dans la baignoire
    j'ai le cours de plongeon à la même heure, tu peux décaler [chercher Joris au solfège] d'un quart d'heure ?
    la [photo de classe] est refaite vendredi, la moitié avait les yeux fermés
    le [bilan chez l'orthoptiste], leur logiciel a planté, ils m'ont remise au 13 juin 10h20
    le [concert au Bikini] est reporté en novembre, dégoûté
    [balances] à 16h plutôt que 17h, prévenez les poumons de Stéph
    on verra le [contrat avec le label] quand je serai sobre, genre mardi
    L'installateur de la pompe à chaleur viendra finalement en mars, notez [installation pompe] le 11
    je suis coincé derrière un accident, la [remise des clés] à 15h, pas avant
    ok alors l'[appel avec le fournisseur] c'était 10h, ils veulent 10h45
    le [contrôle d'hygiène], la dame repassera lundi, on avait "trop de monde"
    je décale ma [prise de sang], j'ai mangé un croissant sans réfléchir, demain 7h
    l'ergo est en arrêt, son [bilan] n'aura pas lieu avant le 5
    [apprendre à Théo à prendre le bus], pas cette semaine, il y a des travaux sur sa ligne
    [équitation adaptée], le poney est blessé, donc reprise le 18
    faut que je dorme, la [fin du rapport] on l'écrit à l'aube, 6h
    le [comité de direction], nouveau créneau, 14h-16h, salle sans fenêtre
    ma [demande d'augmentation]... après les résultats du trimestre, c'est plus malin
    elle peut pas le 7, alors notre [café] c'est le 8
    le 8 j'avais le [contrôle de la chaudière], pousse-le au lendemain
    la [formation dégivrage] est repoussée au 9, manque un instructeur
    [contrôle de la nacelle] pas demain finalement, jeudi 13h30
    [montage de grue] décalé à cause du vent, samedi 6h du coup
    [entretien annuel avec la cadre] → plutôt le 28, elle est débordée et moi morte
    on fait pas le [pot de départ de Gégé] vendredi mais le jeudi d'après
    [maintenance de la 4] reportée après le passage des grues cendrées, l'écolo du site a dit stop
    la [prise de sang] c'est samedi à jeun, pas vendredi, vendredi je fais double poste
    décale le [toilettage de Pépito] à 17h, sa mère est coincée sur la rocade
    mon [rdv kiné] tombe en plein damage, mets-le lundi midi
    la [livraison de Valence] passe de 6h à 14h, le quai est en grève
    [Mme Sy pour ses tresses] vient à 18 heures au lieu de 15
    reporte [commander les sabots antidérapants] au mois prochain, la paie est déjà partie
    la [visite médiatisée de Kenzo] n'est plus mercredi mais vendredi 16h
    décale la [fête de la chenille qui devient papillon], la chenille prend son temps
    c'est lui qui prend les petites ce we et moi le suivant, donc [anniv de Rose au trampoline park] le 25 et plus le 18
    [rdv pmi] lundi → mercredi 9h, la puéricultrice est en formation
    repousse [parler permis accompagné avec Sacha] à après le brevet
    le [souper chez Guylaine] c'est remis à la fin de semaine prochaine
    remets [couper les ongles des filles] à demain, elles dorment et je touche plus à rien
    la [photo de classe] est reportée à mardi, fallait juste qu'il se soit fait la frange lui même lundi
    on reporte les [vaccins des 11 mois], elle a de la fièvre
    la [rencontre avec la marraine de l'association] glisse au 11
    mets [changer les piles du mobile musical] à ce week end, il joue au ralenti c'est un film d'horreur
    le [goûter avec les correspondants allemands] est avancé à 15h30
    le [td de stats] saute jeudi, rattrapé lundi 8h, qui fait ça aux gens
    la [guindaille de fin de blocus] c'est plus le 20 mais le 22 une fois que Maxime a fini aussi
    mon [départ pour Nîmes] avancé au 1er sept
    le [ménage des communs] on le fait pas dim, plutôt mercredi soir avec musique
    ma [surveillance du brevet blanc] c'est mardi en fait
    le [raid avec la guilde] passe à 21h30, le tank couche son gosse
    [point avec ma tutrice] repoussé à jeudi 11h, son train est resté dans un champ
    on déplace le [comité de suivi de thèse] au 3 décembre
    jdécale [passer le psc1] à la session de mars
    la [raclette de l'assoc] c'est reporté d'une semaine, y a plus de fours
    [visite chez le médecin du travail] plutôt le 19, le 12 on sort 300 galettes
    l'[état des lieux de sortie] il peut pas le 30, ce sera le 31 à 18h
    le [dej d'adieu avec la promo] on le met dimanche, samedi la moitié bosse
    la [visio avec la néphro] saute, elle opère, on se voit le 13
    la [ponction] est avancée, mardi 7h30 au lieu de jeudi
    la [consultation addicto] remets la au mardi, lundi c'est férié
    la [coiffeuse à domicile] elle vient le mercredi en fait
    [pose de la rampe] le 20 au lieu du 6, le carreleur a le dos en vrac, solidarité
    le [ciné avec Hasna] déplace au dimanche, aujourd'hui je vis sur le carrelage
    reporte [trier les affaires de mon ex] à quand je serai solide, disons mars
    l'[essai de la lame de course] est remis à avril
    mes [24h d'EEG] c'est plus le 3, la machine est cassée, ce sera le 10
    bouge [passer l'aspirateur] à un jour où j'ai des poumons
    [tatouage du téton] décalé au 14 mars, la dermographe a la grippe
    le [bilan neuropsy] est avancé à demain 14h, quelqu'un s'est désisté
    le [call avec Munich] passe à 8h30, l'heure où je suis encore une flaque
    [comité de pilotage] repoussé à mardi 14h, le pilote est perdu
    la [visite médicale du Lux] c'est avancé au 7 à 10h20
    décaler [déj avec l'ancienne équipe], pas la force, disons en mai
    le [vernissage à l'aquarium] est décalé d'une semaine, problème de pieuvre
    [2e entretien Legrand] c'est mercredi 16h au lieu de mardi, le DG a un padel
    Merci de reporter ma [réunion avec le commissaire aux comptes] au jeudi suivant.
    [lunch avec le cabinet letton] passe à l'après-midi, donc un café quoi
    mon [entrevue avec le pêcheur d'oursins] est remise à lundi, grosse mer
    [formation Canva pour les aînés] c'est reporté au 22, la salle est prise par le loto
    reporte [classer les factures 2022] au prochain jour de pluie sans client
    la [photo corporate] est repoussée à lundi, merci mon bouton
    La [répétition du Requiem] est reportée au jeudi 12, le chef de chœur a perdu la voix, ce qui est un comble.
    Voudriez-vous déplacer ma [leçon d'occitan] du lundi au mercredi ? La salle accueille un vaccin.
    L'[opération de la cataracte] est avancée au 3, à jeun depuis minuit.
    La [réunion des anciens du port] est retardée d'une heure : 15 heures, donc.
    La [visite de l'exposition des pendules] est déplacée au mardi, il y aura moins de monde.
    Reportez le [rendez-vous chez le notaire] à la semaine suivante, Henriette m'emmène voir les grues.
    La [taille de la glycine] attendra février, j'ai consulté la lune et l'échelle.
    Mon [contrôle de l'appareil auditif] se fera le 16 plutôt que le 14.
    Le [lâcher de Bourges] est ajourné à dimanche, il y a trop de faucons et pas assez de ciel.
    Remettez à lundi [descendre les bocaux à la cave], ma lampe est chez le voisin.
    Notre [partie de croquet] se jouera samedi prochain, le terrain appartient pour l'heure aux escargots.
    J'avais prévu le [détartrage] mardi ; le cabinet me propose vendredi, dont acte.
    le [nettoyage du terrarium] je le ferai dimanche, les phasmes sont en pleine mue
    le [concours d'agility de Brive] reporté, terrain inondé
    le [contrôle technique de la 4L] → 19 mars, le gars veut la bichonner
    [relâcher des hérissons] à samedi, il fait trop froid ce soir
    [rdv podologue] décalé au lendemain de la course, ce qui est stupide
    [cuisson du four] repoussée de mardi à samedi, pas assez de pots
    mon [rdv pour le visa] passe au 14 à 9h40
    l'[entraînement de hallebarde] c'est jeudi, la salle est aux bébés nageurs... enfin bébés gym
    repousse le [troc de graines] au printemps, trop froid pour poser une table
    le [cours de claquettes] saute d'une semaine, le parquet est verni
    la [brocante de vinyles] n'est plus dimanche, elle est avancée à samedi
    [ferrer Ouragan], le maréchal vient lundi 7h et pas dimanche
    remets [vider son côté de l'armoire] à un jour où je ferai moins de bruit en respirant
    déplace [dîner chez mes parents], il est trop tôt pour les diapos de papa, dans un mois plutôt
    mon [rdv OFPRA pour ma soeur] est avancé au 2 février
    finalement le [camion de déménagement] c'est dimanche 7h, sa mère conduit, priez pour nous
    laisse passer les vacances pour le [dossier de mutation], je m'y mets le 4 septembre
    l'[entretien à la crèche] ils veulent bien le décaler à lundi vu que mes habits sentent le barbecue
    le [resto avec Tristan] passe à 20h30, il a renversé de la peinture sur son seul pantalon
    mets [annoncer la Réunion à mes parents] à dimanche, pas ce soir, papa a son match
    donne-moi encore 10 minutes
    encore dix minutes stp je suis sous la douche
    laisse-moi une demi-heure de plus
    pas maintenant, dans une heure plutôt
    redis-le moi une heure plus tard
    le [mail au prof], rappelle-le moi une heure après, je suis encore dans le train
    5 minutes de plus svp
    rappelle-moi ça plus tard, genre dans une heure
    encore un quart d'heure et je m'y mets
    la [lessive], redemande-moi dans une heure
    encore 15 minutes stp
    encore 5 min svp
    [coiffeur] plus tôt, à 10h
    oups le [ciné] c'est dimanche
    ah non, le [yoga] c'est jeudi
    ils m'ont décalé au 14, comme si j'avais que ça à faire
    l'[entretien chez Decathlon] c'est le 11 maintenant
    ah non attends le 6 c'est férié, jeudi alors
    le secrétariat vient d'appeler, la [coloscopie] est avancée au 22, bon bah au moins ce sera fait
    c'est plus à la clinique Pasteur mais au nouveau centre, à côté du Lidl
    finalement plus tôt que prévu, 8h15 au lieu de 9h
    le [contrôle technique] on verra après la paie
    Kevin peut pas jeudi du coup [padel] vendredi meme heure
    le prof nous a filé une semaine de plus pour le [mémoire], donc le 27 😮‍💨
    La [réunion de copropriété] a été reportée au mercredi 18 à 19 heures.
    jme suis gourée c pas mardi c mercredi
    pas la force de [trier les papiers] ce soir, remets ça à dimanche
    [kiné] 17h30 au lieu de 16h, il a eu un désistement
    la cousine arrive un train plus tard donc [gare] 19h42 et pas 18h42
    repousse la [vidange] de quinze jours, la voiture est encore chez mon frère
    ma cheffe veut le [budget] pour lundi midi et plus pour mercredi, elle est marrante elle
    mets plutôt le rappel des [lentilles] le matin, le soir je dors deja à moitié
    bon le [ménage du garage] ça attendra qu'il fasse moins froid, genre avril
    le [mariage de Sofiane] a changé de salle, c'est au domaine des Tilleuls maintenant
    ils ont inversé, j'ai [oral d'espagnol] le matin et [maths] l'aprem
    on a décalé le [barbecue] à cause de la pluie, dimanche prochain si tout va bien
    tu peux me le remettre dans une heure ? je suis au volant
    le [plombier] viendra finalement que le 30, d'ici là on se lave chez les voisins lol
    l'[audience] est renvoyée au 4 novembre
    Mon [rendez-vous chez le cardiologue] est repoussé à la rentrée, le docteur part en congé.
    le [dîner chez Maud], on a dit 20h30 en fait, pas 20h
    jai échangé avec Samira, je fais le 12 et elle prend le 15
    ouais non pas demain, après-demain
    [appeler les impôts] ça peut attendre la semaine pro, c'est fermé le vendredi aprem
    la crèche ferme plus tôt vendredi donc [récupérer Nino] à 16h
    [EDF] passe entre 14 et 16 au final, pas le matin
    l'[accouchement] est programmé au 9 maintenant, une semaine avant le terme 😳
    pour le [dossier de bourse] ils acceptent jusqu'au 31, ouf, mets le 29 pour etre large
    après le boulot j'aurai jamais le temps pour la [déchetterie], samedi matin plutot
    le [véto] préfère voir Pixel lundi, donc plus samedi
    nouvelle date pour le [permis] : 3 juin 10h20, centre de Villeurbanne
    je ferai les [vitres] quand les ouvriers seront partis, vendredi donc
    Le [concert de la chorale] est avancé d'une demi-heure.
    changement de programme, [ciné] à la séance de 22h, Jo finit tard
    c'est en visio finalement l'[entretien avec la DRH], même jour même heure
    zut, le 1er mai tout est fermé. décale ma [coupe de cheveux] au 2
    tout ce qui reste aujourd'hui tu me le mets à demain, je suis rincée
    le [livreur du frigo] m'a envoyé un sms, créneau de 7h à 9h au lieu de l'après midi
    la [garde] de samedi passe à dimanche, Aurélie est malade
    [payer la taxe foncière] pas avant le 15, j'ai pas encore touché mon salaire
    en fait l'[avion] décolle à 6h10 et pas 7h10, donc tout une heure plus tôt 😭
    les [couches de peinture] on fera ça après Pâques, ma femme veut rien entendre avant
    le prof est malade, [cours de guitare] remplacé lundi 18h
    laisse moi encore deux jours pour [rendre les livres à la médiathèque]
    le [rdv à la banque] ils l'ont mis à l'agence de Bègles, l'autre a fermé
    rappelle-moi ça plutôt quand je serai rentré, vers 19h
    la [date limite Parcoursup] a été repoussée au 3 avril !!
    bon le [repas de famille] est chez tata Monique finalement, 12h30
    mon [rdv ostéo] a sauté, elle me reprend le 19 à 11h
    on part vendredi soir au lieu de samedi matin, moins de bouchons
    j'ai demandé un délai à la CAF pour les [justificatifs], ils me laissent jusqu'au 20
    le [foot de Mathis] c'est à 14h au stade municipal cette fois, pas à 10h
    nan mais mercredi je suis de nuit, mets la [machine à laver à réparer] jeudi
    Veuillez reporter l'[arrosage des géraniums] à demain matin, il a plu.
    avance le [réveil] d'un quart d'heure demain, y a grève
    la [brocante] est décalée d'une semaine à cause des élections
    elle m'a écrit, [café avec Inès] 15h plutôt que 14h
    le client a craqué il veut la [maquette] ce soir, jpp
    pas ce week-end pour [laver la voiture], ils annoncent de la boue partout, le suivant
    [vaccin du petit] au 8, il avait 39 ce matin donc pas question
    mon [shift] de demain commence à 11 au lieu de 9, grasse mat 🥳
    le [notaire] a repoussé la signature au 26, il manque encore un papier
    on a trouvé un autre créneau pour l'[IRM], mardi 7h40, à Saint-Luc
    j'ai pas fini ma [compta], redonne moi jusqu'à vendredi
    [rappeler Gégé] tout à l'heure plutôt, là il est à table
    la [fête de l'école] est tombée à l'eau samedi, ils la refont le 28
    c'est le 17 pas le 7, j'avais mal lu la convoc
    après réflexion le [semis de tomates] fin mars c'est trop tôt, mi avril
    le directeur a bougé le [point hebdo] au lundi 9h, quelle idée
    ma [prise de sang] à jeun, donc mets la le matin et pas à 15h, gourde que je suis
    le [départ en rando] est repoussé à 9h, trop de brouillard à l'aube
    mon [frère] débarque un jour avant, donc jeudi !!
    Le [ramonage], finalement, sera fait après les vacances de la Toussaint.
    tkt mets ça au mois prochain
    pour l'[inscription au judo] y a prolongation jusqu'à samedi
    le [rendez-vous de Louise chez l'orthophoniste] passe du mardi au jeudi, toujours 17h
    la [soutenance] sera en salle B204, ils ont changé
    on m'a mis du soir le 9 au lieu du matin
    j'y arriverai pas avant midi, remets la [lettre de motivation] à 14h
    la [visite du T2] c'est ce soir 18h ou rien qu'il me dit, donc ce soir
    finalement je passe à la [pharmacie] demain, yavait une queue de malade
    [dépôt du dossier MDPH] après le rdv avec le psychiatre, il doit encore signer un truc
    mon [dentiste] a ouvert un nouveau cabinet rue des Carmes, c'est là bas le 13
    le [livreur] passera entre 17 et 19 et non le matin
    pas ce soir la [salle de bain], demain matin avant le taf
    garde le rappel de l'[électricien] mais mets le à 9h
    pardon je voulais dire jeudi pour le [dentiste]
    non, à trois heures chez [mamie], pas à quatre
    je me suis trompée, le [plombier] c'est mercredi
    le garage a décalé la [vidange] au 14, même heure
    le cabinet a rappelé, l'[ophtalmo] c'est finalement 10h30
    passe-moi le [coiffeur] à jeudi, mercredi je garde les petits
    le [plombier] est malade, du coup ce sera jeudi
    j'ai échangé avec Mehdi, je suis du matin le 12 finalement
    décale la [séance de kiné] à 18h stp je sors plus tard
    pas le courage pour le [repassage] ce soir, demain
    Mon [rendez-vous chez la cardiologue] est avancé au 9 novembre, dix heures.
    [brunch avec les filles] plutôt dimanche, Clara bosse samedi
    le [contrôle technique] je peux pas avant la paie, mets le au 3
    la maîtresse a reporté la [sortie piscine] d'une semaine
    on repousse l'[apéro chez Benoît], sa fille a la varicelle, le week-end d'après du coup
    jai pas eu le temps pour la [lettre à la régie], remets ça à lundi matin
    Sonia prend mon samedi et je fais son mardi, chacun est content
    le véto a une urgence, [Pépito] passe demain même heure
    [mettre les rideaux] ça sera pour les vacances, là j'en peux plus
    l'[entretien avec Mme Keller] est passé à 15h45 au lieu de 14h
    il pleut des cordes, la [peinture du portail] attendra que ça sèche, samedi peut-être
    mets mon [cours de conduite] au jeudi, l'instructeur a une réunion mercredi
    la remise du [rapport de labo] est rendue au 27, merci mon dieu
    [appeler tonton Gérard] pas ce soir, il y a le foot
    vaut mieux avancer les [courses] à vendredi, samedi c'est l'enfer
    jsuis à la bourre, le [coiffeur] me prend à 11h à la place
    grève des trains, [Bruxelles] c'est reporté à la semaine pro
    l'[anniv surprise] passe au samedi parce que le principal intéressé bosse vendredi mdr
    On m'a appelée de l'hôpital, mon [scanner] n'est plus le 3 mais le 17.
    tu peux me remettre [appeler l'Urssaf] dans deux heures, là ça sonne occupé
    le prof a eu pitié, la [dissert] c'est pour après les vacances
    Jean-Mi a besoin de la remorque ce week end, la [déchetterie] sera pour le suivant
    jcommence à 6h au lieu de 14h demain, merci Corinne pour le préavis
    [tri des vêtements] → dimanche
    le [carreleur] peut pas avant le 20, c'est comme ça
    bouge [manger avec Solène] à 12h30 elle sort de cours plus tard
    j'ai troqué ma [nuit du 31] contre celle du 2, merci Fatou
    [Fête de la musique] le samedi au lieu du vendredi chez nous, la mairie fait comme elle veut
    toujours pas sec, deuxième couche de [vernis] demain soir
    Votre rappel pour le [jardinier] : la semaine prochaine plutôt, il a une sciatique.
    le [poulet à mariner] je m'en occupe après ma sieste, redis le moi vers 16h
    la [soutenance] est avancée de deux jours je vais vomir
    [chercher ma tante à la gare] ça sera 20h40, elle a raté son train
    [inventaire] passé à mardi, le siège envoie quelqu'un
    finalement le [ramoneur] vient le matin et pas l'après-midi
    Élise peut pas garder le petit mardi, donc [resto] mercredi
    la [pose de la cuisine] glisse encore d'une semaine, je mange au camping gaz
    Mon petit-fils viendra pour l'[ordinateur] samedi, et non plus ce soir.
    on s'est arrangés avec la cheffe, je prends mes [congés] du 7 au lieu du 1er
    [révision de chimie] plus tard, là c'est la demi finale
    reporte tout à demain stp, la petite vomit
    le [dentiste] a eu un désistement, j'y vais ce soir à 18h plutôt que le mois prochain
    [repas de service] le 12 finalement, y'avait plus de place le 5
    la [livraison du frigo] c'est entre 18 et 20h maintenant, ils se sont perdus à Charleroi
    le [contrôle technique] finalement c'est le 19, le garage est débordé
    Sandrine a décalé la [réunion de copro] à jeudi 18h
    [repassage] demain, ce soir je peux pas
    le 9 je commence à 6h au lieu de 8h finalement
    j'ai échangé ma [nuit] du 24 avec Karim, je fais l'aprem, 14h-21h`,
  'food.put': `
    je viens de mettre du [saumon] au congélo
    le [yaourt à la fraise] est bon jusqu'à jeudi
    ma voisine m'a donné une douzaine d'[œufs] de ses poules ce matin
    acheté [lait] [œufs] [beurre] et [pain]
    j'ai pris [yaourts] [blanc de poulet] [courgettes] et 2 [mozzarellas], tout est au frigo
    courses faites, 6 [œufs] [lardons] [jus d'orange] [épinards], rangés
    je rentre de lidl avec [fromage] [jambon] [lait] [bananes]
    [pain] [beurre] [confiture] et un sachet de [petits pois], c'est acheté
    j'ai rapporté 2 [poivrons] [oignons] [steak haché] et [riz]
    [lait] [crème] [jambon] [salade] au frigo maintenant
    pris 4 [bagels] [fromage frais] [saumon fumé] et [citrons]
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
    j'ai acheté une [éponge]
    j'ai acheté une [brosse à dents]
    on a acheté des [piles]
    j'ai acheté du [lait]
    j'ai acheté du [shampoing]
    mets du [beurre] dans le frigo
    mets du [lait] dans le frigo
    mets du [shampoing] dans l'armoire
    range les [éponges] dans le placard
    mets le [reste de gratin] au frigo
    ajoute des [yaourts] au frigo
    je reviens du marché : 1 kg de [carottes], une botte de [poireaux], 12 [œufs]
    au marché j'ai pris 2 [salades] et du [fromage]
    courses faites : un paquet de [pâtes], du [riz]
    le [lait] est bon jusqu'à vendredi
    le [jambon] périme le 27
    le [poulet] est au congélateur
    on a des [pommes] maintenant
    les courses sont arrivées, [œufs] [beurre] et [jambon]
    un gros sac de [riz] en promo
    j'ai acheté du [jus d'orange]
    j'ai pris du [saumon] pour demain
    la voisine nous a apporté des [prunes]
    j'ai acheté de la [viande hachée]
    j'ai fait les courses : [lait], [compotes], 2 paquets de [jambon blanc] et des [clémentines]
    y'a un reste de [gratin de courgettes] au frigo, à manger avant jeudi
    acheté 6 [yaourts nature]
    mon père m'a refilé un kilo de [lentilles] et trois bocaux de [confiture d'abricot], comme si c'était la guerre
    Le [saumon fumé] se conserve jusqu'au 14.
    jsuis passée chez lidl, [pâtes], [pesto], [pizza surgelée], l'équilibre quoi
    j'ai mis du [pain de mie] au congélo
    on a des [oeufs] des poules de la voisine, une dizaine
    rentré 15 kg de [pommes de terre] à la cave
    la voisine a apporté une [tarte aux mirabelles], faut la manger d'ici demain
    j'ai pogné du [steak haché] en spécial, pis du [fromage en grains]
    J'ai mis six bocaux de [haricots verts] au cellier.
    ramené du marché un [poulet fermier], des [blettes] et une botte de [persil plat]
    le [lait cru] il est bon jusqu'à mercredi
    ya du [thiéboudienne] pour trois jours dans la glacière
    acheté 1 sac de [riz brisé] 25kg
    jai pris des [chips] et du [coca cherry] pour ce soir
    reçu 8 kg de [moules de bouchot] et 3 caisses de [citrons]
    y a de la [pizza] d'hier dans le frigo
    dans la cabine il y a 4 boîtes de [sardines], du [pain suédois] et des [bananes]
    daronne a ramené du [houmous] et des [falafels], le frigo revit
    le [fond de veau] est bon jusqu'à samedi midi
    acheté [ramen épicés] x5
    j'ai congelé la [sauce bolo] en petites portions
    le panier de l'amap : [panais], [chou kale], [betteraves], aide
    jai trouvé du [kimchi] à l'épicerie coréenne, le vrai
    il y a deux [soupes miso] et du [tofu fumé] chez moi
    J'ai déposé trois portions de [hachis parmentier] dans le congélateur de maman.
    pris [lait d'avoine] et [muesli sans sucre] ce matin à la biocoop
    les [fraises] faut les manger ce soir, demain elles seront mortes
    livraison reçue, [crevettes], [nouilles de riz], [coriandre fraîche], manque les citrons verts comme par hasard
    [gâteau du boulot] ramené, il en reste la moitié
    ramené du resto pour la maison : un [rôti de porc], des [blettes] et 1 kg de [beurre demi-sel]
    mme Dubreuil m'a donné des [figues] et une douzaine d'[oeufs] de ses poules, je les ramène à la maison
    on a du [levain frais] et 3 [citrons bio] dans le frigo de la maison
    j'ai été au Colruyt : du [filet américain], des [pistolets] et un bac de [Jupiler]
    en rayon à -50% j'ai pris des [escalopes de dinde] à manger avant mercredi et un [camembert]
    pris chez Denner : [lardons], [crème], 2 paquets de [cornettes]
    j'ai acheté un [vacherin] au marché et aussi des [poires] bien mûres
    du [saumon fumé] du comité d'entreprise, il est bon jusqu'au 27
    j'ai pris des [compotes à boire], du [jambon blanc] et 6 [petits suisses], la base
    pour le gouter des U9 j'ai acheté 20 [briquettes de jus de pomme] et des [madeleines]
    J'ai rempli le congélateur : [boulettes], [purée de carottes], et trois [tartes aux pommes].
    tiré 150 ml ce matin et acheté des [galettes de riz], du [houmous] et du [pain complet] pour moi
    courses livrées : [steaks hachés], 2 kg de [clémentines], [gruyère râpé]
    ma mère nous a déposé un [couscous] énorme, ça tient jusqu'à vendredi
    une cagette de [pêches] dans la cuisine, cadeau du voisin
    [mozzarella] et [pâte à pizza] au frigo, les ados sont prévenus, pas touche avant ce soir
    maman m'a renvoyé avec des [lasagnes], du [saucisson] et des [noix], je survivrai jusqu'à mardi
    acheté au Coop : une [tresse], du [Rivella], 200 g de [viande des grisons] parce que c'est la fête
    premières courses d'adulte : [huile d'olive], [oignons], 1 kg de [lentilles], jsais pas faire les lentilles
    ai mis un [curry] fait maison au congel, 3 portions, jme reconnais plus
    tout ça chez Action et Aldi : [pop corn], [chips au paprika], [sirop de menthe], équilibre
    la voisine m'a filé un [cake aux olives], elle a pitié je crois
    ya du [poulet rôti] d'hier dans le frigo, étage du haut, le mien
    j'ai pogné du [tofu fumé] pis des [bananes] en spécial
    craquage au marché : des [cornichons géants], un [melon] et du [pain d'épices]
    les copines ont rempli mon frigo : [velouté de potimarron], [hachis], [riz au lait], jles aime
    bon-papa a reçu ses repas : [vol-au-vent], [stoemp aux carottes], [riz condé], à manger pour dimanche
    au congélo maintenant : [lasagnes aux épinards], [soupe de courge], [boulettes], pour l'après naissance
    ramené chez lui de la [bière sans alcool], du [pâté de campagne] et de la [confiture de prunes]
    la diététicienne m'a fait acheter du [quinoa], des [graines de chia] et du [lait d'amande], on verra
    3 briques de [soupe] et des [oranges] apportées par le voisin du dessous, quel ange
    [saumon] au frais, à cuire avant jeudi sinon c'est la bébé qui trinque
    Il y a un reste de [tarte au citron] dans le frigo du quatrième, l'étiquette dit Marc, mais Marc a démissionné.
    pris au Delhaize en vitesse : [salade de pâtes], [pain gris], 2 [éclairs] pour moi toute seule
    j'ai fait des courses comme un adulte : [brocolis], [steaks végétaux], [houmous], [vin blanc]
    le traiteur a laissé plein de trucs, j'ai ramené des [mini quiches] et des [verrines], c'est bon jusqu'à demain
    panier bio du boulot récupéré : [panais], [kale], [courge butternut], je connais aucun de ces gens
    acheté du [lait] et des [corn flakes] entre deux trains
    reçu un ballotin de [pralines] du client de Bruges, c'est au frigo, c'est à moi
    au congélateur du bureau y a mes [plats préparés], 5, étiquetés
    J'ai rapporté du marché une [laitue], des [radis] et un beau [chou-fleur].
    Ma fille m'a apporté du [sirop de Liège], un [pain aux raisins] et du [fromage de Herve] qui embaume toute la rue.
    J'ai acheté un morceau de [Gruyère salé], des [pruneaux] et du [vin cuit].
    La voisine m'a laissé avant son départ un demi [rôti de veau] et six [œufs frais].
    La banque alimentaire m'a confié un surplus : des [endives], du [riz rond] et deux boîtes de [sardines].
    Le congélateur contient à présent six bocaux de [ratatouille] et du [coulis de framboises].
    Armand m'a offert un panier de [cèpes], je les ai rangés au frais avec des [échalotes].
    J'ai du [jambon persillé], à consommer jusqu'au 9.
    trouvailles du marché : [navets boule d'or], [coques], un bouquet d'[aneth]
    [carottes] avec fanes, 3 kg, moitié pour moi moitié pour les cochons d'Inde
    la boulangerie nous a donné 22 [baguettes] et des [pains au lait], au congélo du local
    pris de la [viande séchée], du [pain de seigle] et des [branches Cailler] pour le sac
    nos poules ont pondu !!! 2 [oeufs], minuscules, un peu sales, parfaits
    ramené de la pêche deux [truites] et un rhume
    de Lisbonne j'ai rapporté du [chorizo], de la [ginja] et des [sardines] en boite
    [morilles séchées], 50 g, cachées derrière le riz, valeur estimée : un rein
    premier vrai caddie depuis trois semaines : [steaks], [fraises], un gros [comté], et du [café] qui sent le café
    colis alimentaire reçu : [pois cassés], [lait en poudre], [thon], et un paquet de [spéculoos] caché dessous
    Pour fêter ça, j'ai acheté du [champagne], des [flûtes au sel] et une [tomme vaudoise].
    ma voisine a sonné avec un [tajine] encore chaud, ya de quoi tenir deux jours
    au frigo de l'appart neuf : une [moutarde], un [citron], c'est un début
    [yaourts nature] x12 et [comté]
    [poulet fermier] jusqu'au 12
    [bananes] [clementines] [salade]
    [steaks hachés] au congel
    [saumon] au frigo jusqu'a jeudi
    [pain de mie] et [jambon blanc]
    [tomates] du jardin 3 kg
    y avait une promo de fou au marché parce que le monsieur voulait tout liquider, je suis rentré avec 5 kilos d'[abricots] et une caisse de [pêches plates]
    ma voisine part trois semaines en Grèce et elle m'a vidé son frigo dans les bras : du [chèvre frais], six [yaourts à la vanille], un [concombre]
    j'avais la dalle en faisant les courses, erreur de débutant, donc maintenant on a trois [camemberts], du [saucisson sec] et une [tarte au citron]
    J'ai aidé mon beau-père à vider ses ruches samedi et il m'a payé en nature, donc quatre pots de [miel de châtaignier]
    Mon gendre est allé pêcher à l'aube et pour une fois il n'est pas revenu bredouille : deux belles [truites], à manger d'ici demain soir
    comme le magasin ferme définitivement tout était à moitié prix, j'ai pris quatre boîtes de [sardines] et des [lentilles corail] pour tenir un siège
    ma tante tient un étal et me refile toujours les invendus, donc y a deux kilos d'[aubergines] et un énorme [melon] qui doit partir avant jeudi
    devine qui a trouvé des [litchis] ! moi ! un kilo !
    pense à ma place : j'ai mis le [rôti de dinde] en bas du frigo, faut le manger avant lundi
    corrige : j'ai pas pris des poires, j'ai pris des [coings], me demande pas pourquoi
    alors j'te fais l'inventaire, [beurre salé], [cidre], [andouille], on est pas bien là
    J'ai rapporté du marché une botte de [radis] et un [reblochon] coulant, notez, notez
    retour de biocoop : [tofu fumé], [épeautre], deux [avocats] encore durs
    Le primeur avait de belles [figues], j'en ai pris une barquette
    ramené des [capri sun] et des [bonbons], planquez les
    j'ai rempli le congél : 2 kg de [viande hachée], des [petits pois], trois [baguettes] tranchées
    [petits pots] en promo, j'en ai pris 18, on est tranquilles jusqu'au mois prochain
    le panier de la semaine c'est [blettes], [navets], [blettes] encore
    mis les [escalopes] au frais, date limite vendredi
    La stagiaire m'a donné un [cake au citron], il est sur le plan de travail
    ma belle-mère est passée : [choucroute] pour huit, on est deux
    eu un colis : [pâtes], [thon], [huile], du [sucre]
    j'ai fait l'épicerie, y'a du [fromage en grains] pis des [bleuets]
    dans la glacière y a du [melon], du [jambon cru] et des [chips de légumes]
    Livraison reçue, sauf que les [poireaux] ont été remplacés par du [céleri branche]
    pris des [sucres en morceaux] et des [briquettes de jus] pour les hypos
    [oignons rouges], [coriandre], [lait de coco], ce soir c'est voyage
    une [brioche] de la boulangère, elle est bonne jusqu'à demain
    maman a rempli mon frigo d'étudiante, [blanquette], [clafoutis], [soupe], je l'aime
    Mon mari a tué le cochon avec son frère, nous avons du [boudin], des [côtelettes] et quatre kilos de [saucisses]
    qqn a laissé des [gnocchis] au frigo, dlc le 14, servez vous
    les parents de Hugo ont ramené une caisse de [mandarines] corses
    j'ai trouvé de la [lessive sans parfum], enfin, le petit va arrêter de se gratter
    [flocons d'avoine] 2 kg, [blancs de poulet], [skyr], la semaine est calée
    j'ai pris un [fraisier] pour fêter ça, elle m'a dit maman t'abuses
    rapporté du Portugal : [morue], [pastéis], une bouteille de [porto]
    Voisin pêcheur = deux [maquereaux] dans du papier journal, à manger ce soir
    mon copain a ramené des [clémentines] et des [madeleines], il a tout compris
    La récolte du jour : [courgettes], [courgettes], et une [courgette] géante
    cousine de Lyon = [quenelles] et [pralines], stockées dans le bac du bas
    on a été chez l'Italien, [mozza], [speck], [raviolis frais] à consommer sous 3 jours
    chez Picard j'ai pris des [haricots beurre] et une [bûche] pour plus tard
    ramené 3 kg de [lieu jaune] et des [tourteaux], tout est au frigo du bas
    mis une [soupe de potiron] dans la gamelle bleue, au frigo de la base vie
    la boulangère nous a filé des [croissants] et un [pain aux noix] à la fin de tournée
    acheté [thon], [maïs], [wraps] pour les gamelles de la semaine
    [riz], [manioc], [poisson séché] achetés à Château Rouge
    une cliente m'a donné des [noix] et un bocal de [cornichons maison]
    racheté du [thé] et des [petits gâteaux] pour les clientes
    trois kilos de [clémentines] et des [pompotes] dans le placard du bas
    pris des [bâtonnets de poisson], du [riz], et des [petits pois surgelés], la sainte trinité
    congelé 12 cubes de [compote poire] et 8 de [purée de carottes]
    j'ai pogné deux pintes de [lait] et du [beurre de pinottes] au dépanneur
    Nous avons rangé six pots de [confiture de mirabelles] à la cave.
    [pain de mie], [jambon de dinde], [kiri] : goûters assurés
    stock de [compotes à boire] refait, 24, on tient la semaine
    trouvé du [camembert] à 7€, du [pain noir] et un truc qui est peut etre du [kéfir]
    la mère du foyer nous laisse du [pâté] et du [pain de campagne] pr les petites faims
    acheté des [nouilles coréennes] x20, jsuis riche
    ramené au frigo du taf une [salade de lentilles] et des [skyrs]
    acheté 6 [laitues] au marché dont une pour moi
    pris du [séré], des [röstis] et un [gruyère mi-salé] à la Migros, septante balles quasi
    le voisin a apporté des [artichauts] et un [melon] entier
    laissé chez elle 4 barquettes de [hachis parmentier] et des [crèmes caramel]
    livraison reçue : [quinoa], [pois cassés], [lait d'avoine], tout en bas pour que j'attrape
    acheté du vrai [beurre] et du [fromage blanc entier], j'ai fait 3 fois le tour du rayon mais acheté
    j'ai rempli le congélo de papa : [soupe moulinée], [flans], [poisson mixé]
    reçu un panier de la paroisse, dedans y a des [pâtes], du [miel] et des [sardines]
    des [galettes de maïs] et de la [farine de sarrasin], rangées loin des miettes de mon mec
    Ma belle-sœur a laissé un [pot-au-feu] pour trois jours, je n'ai qu'à réchauffer.
    fait un plein de [thé vert], [amandes] et [soupe miso], placard de survie pour la deadline
    j'ai préparé des [muffins salés] pour mes 4 matinées, au congélo
    du [pain de seigle], du [beurre salé] et des [bulots], ramenés de Concarneau
    acheté du [saumon fumé] chez Ghislain et une [tourtière] congelée
    au bureau j'ai planqué des [abricots secs] et des [crackers], derrière les classeurs 2014
    fait un saut au G20, j'ai des [oeufs], du [comté] et un sachet de [mâche]
    mon mari a mis un [gratin dauphinois] au frigo avec un mot « pour la reine des tableurs »
    retour du drive : [pâtes], [lentilles corail], [concentré de tomate]
    J'ai descendu au cellier douze kilos de [pommes Reine des Reinettes] et quatre [courges].
    Le boucher m'a mis de côté des [os à moelle] et une tranche de [foie] pour le chien.
    Un camarade m'a porté des [maquereaux] ; ils sont vidés et au frais.
    Mme Traoré m'a offert des [beignets] et du [jus de bissap], je les ai mis au frais.
    J'ai une demi-meule de [Vacherin] et un [jambon de la borne] pour la Bénichon.
    J'ai mis de côté du [lard fumé], des [haricots secs] et un [bouquet garni] pour samedi.
    J'ai rentré deux sacs de [maïs concassé] pour les pigeons et une [brioche] pour moi.
    Une bénévole m'a confié des [endives] et du [boudin blanc], que j'ai rangés aussitôt.
    3 bocaux de [kimchi] et un [miso] de 8 mois dans le garage, étiquetés je le jure
    dans la glacière du rasso j'ai mis des [chipos], de la [limonade] et une [salade piémontaise]
    j'ai cueilli des [mûres] et des [noisettes] en allant chercher du fil, le panier est plein
    ramené du [mochi], des [ramen au curry] et un soda qu'on comprend pas
    on a mis une [marmite de soupe] à la caserne, prenez, c'est bon jusqu'à jeudi
    du terreau non ça se mange pas, mais des [tomates cerises] oui, premier bol de l'année
    mon oncle chasseur a déposé une [terrine de sanglier] et des [cèpes], tout est au frais
    échangé deux pots de miel contre du [fromage de brebis] et une [saucisse sèche]
    Mme Belkacem m'a donné du [couscous] et des [makrouts], tout est au frigo
    au secours pop on a eu du [poulet], du [lait], des [kiwis], et un gâteau au chocolat que le petit tient sur ses genoux
    la mairie a distribué des [bananes] et des [madeleines], j'en ai gardé pour demain
    j'ai claqué mes derniers tickets resto : [saumon], [aneth], et des [pommes de terre grenaille], ce soir je séduis
    j'ai acheté du [lait] et des [œufs]
    acheté des [yaourts] et du [jus]
    une demi-douzaine d'[œufs], une botte de [radis] et du [beurre salé]
    le voisin m'a refilé un cageot de [pommes], on va en bouffer jusqu'à noël
    pris 2 packs de [lait demi-écrémé] et une plaquette de [beurre doux]
    [crème fraîche] bonne jusqu'au 3
    une livre de [cerises] au marché, hors de prix mais bon
    jai pris 3 boîtes de [thon], un paquet de [coquillettes], et du [gruyère râpé]
    Une barquette de [fraises] et deux kilos de [pommes de terre nouvelles], du producteur.
    y a un reste de [gratin dauphinois] au frigo, à finir avant jeudi
    retour de drive : [jambon], [yaourts à la vanille], [courgettes], ils ont oublié les oeufs évidemment
    six tranches de [saumon fumé], dlc le 28
    j'ai congelé un kilo de [bœuf haché], moitié prix chez Inter
    un régime entier de [bananes] pour 1€50 au marché de Montreuil
    une douzaine d'[huîtres] dans le bac du bas, touche pas c'est pour ce soir
    mamie est repassée, donc un bocal de [cornichons], deux pots de [confiture de mirabelles] et du [pâté]
    un filet d'[oignons] et trois têtes d'[ail], ça devrait aller pour le mois
    le [steak] c'est à consommer avant demain
    acheté un bidon de [lessive] et 12 rouleaux de [papier toilette]
    j'ai trouvé du [tofu fumé] en promo, 4 blocs lol
    bout de [comté] dans la boîte bleue, une demi meule presque
    une brique de [soupe de potiron] et un sachet de [mâche] qui périme samedi
    2 bouteilles de [jus d'orange], 1 cubi de [rosé], l'essentiel quoi
    ramené du taf un plateau de [sandwichs], y en a pour deux jours
    une poignée de [haricots verts] du jardin, la première de l'année !
    [moutarde] et [vinaigre de cidre], check, plus un sac de [riz basmati] de 5 kg
    les [crevettes] sont au congélo, bonnes jusqu'en février
    chui passé au boucher, 4 [merguez] et un [poulet fermier]
    un quart de [brie], une [flûte] et du [raisin noir], l'apéro est sauvé
    l'amap a mis 1 kg de [topinambours], je sais même pas par où ça commence
    [raclette] achetée pour samedi, 800 g et des [patates]
    mets [le saumon] au frigo
    mets [des yaourts] et [du jambon] dans le frigo
    revenue du marché avec des [poireaux], une botte de [radis] et un [reblochon] qui embaume la voiture
    g pris 2 [pizzas surgelées] et du [coca]
    ma mère m'a laissé trois tupp de [couscous] dans le frigo, je suis sauvé
    le [jambon] est bon jusqu'au 14
    passé chez Delhaize, y a du [filet américain], du [fromage en tranches] pis des [chicons]
    le voisin nous a donné un cageot de [courgettes] encore
    la voisine a débarqué avec une douzaine d'[oeufs] de ses poules
    mis au congélo : deux [pains de campagne], 1 kg de [viande hachée], la [bisque] de dimanche
    j'ai trouvé des [mangues mûres] à 1 euro au marché d'Aligre, j'en ai pris six
    la [crème fraîche] c'est jusqu'à lundi
    drive récupéré, ils ont remplacé les yaourts par des [petits suisses] et ya les [bananes]
    reste du [pâté chinois] dans le frigidaire pour deux lunchs
    retour de pêche, deux [truites] au frais
    passé à la Migros, [röstis], [cervelas], et un bidon de [jus de pomme]
    les [yogourts à la vanille] sont bons jusqu'au 3 avril
    mon beau frère a tué le cochon, on a du [boudin] et des [côtelettes] pour l'hiver
    Léa a ramené du resto un reste de [pad thaï]
    [lardons] [comté] [pâte brisée] achetés, ce soir quiche
    invendus de la boulangerie, six [croissants] et un [flan]
    le panier de l'amap cette semaine : [topinambours], [mâche], [betteraves], au secours
    ma soeur est passée avec une [tarte au sucre]
    le [houmous] ouvert faut le manger avant jeudi
    on a refait le stock de [bières] et de [chips] pour le match
    rentré 5 kg de [patates] à la cave
    acheté du [tofu fumé], on va voir ce que les enfants en disent
    mon père est passé, le congélo est plein de [chevreuil]
    j'ai trouvé les derniers [abricots] de la saison, et des [pêches plates]
    ils soldaient le [saumon], date du 22, j'en ai pris deux
    fait une marmite de [bolognaise], y en a pour trois soirs
    épicerie faite : [bagels], [fromage à la crème], [blé d'Inde]
    Ma voisine m'a apporté des [noix] et un bocal de [cornichons].
    colis de ma mère dans le kot : [spéculoos], [sirop de Liège], chaussettes
    j'ai repris [du lait] et [du comté] en sortant du boulot
    repris 12 [yaourts] et une [salade] chez Leclerc
    j'ai repris [des œufs] au passage, y en avait presque plus
    en rentrant j'ai pris [du pain] et [du jambon]
    passé chez le fromager : [reblochon] et [crème fraîche]
    j'ai racheté [du beurre] et 2 [courgettes] ce midi
    la [ricotta] est ouverte depuis hier, à finir d'ici mardi
    [jambon] entamé, à manger avant jeudi`,
  'food.eat': `
    le [yaourt à la fraise] est périmé depuis jeudi, beurk
    la [crème] a tourné, direct poubelle
    le [jambon] sent bizarre, je l'ai jeté
    les [fraises] étaient moisies, j'ai tout viré
    j'ai fini le [jambon] à même le paquet
    on a liquidé le [reste de lasagnes] ce midi
    la [salade] a rendu l'âme au fond du bac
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
    on a mangé le [tofu]
    j'ai mangé un [œuf]
    j'ai mangé le [yaourt]
    je viens de faire deux [œufs] au plat
    j'ai utilisé 3 [œufs] pour le gâteau
    j'ai cuisiné le [poulet] aujourd'hui
    le reste du [jambon] est allé au chien
    j'ai mangé les [restes] à midi
    la [salade] n'était plus bonne
    j'ai utilisé la moitié du [beurre]
    la [soupe] est mangée
    j'ai fait tomber les [œufs], tous cassés
    le [pain] a moisi
    le [yaourt] est périmé je le jette
    on a fini le [gratin]
    jai jeté la [salade], elle avait sa propre civilisation
    plus de [compotes], les jumeaux ont tout descendu en deux jours
    bu le dernier [jus d'orange], oups
    on a liquidé la [tarte] à quatre, même pas une miette
    les [blettes] sont parties aux poules, toutes flétries
    fini le [fromage en grains] dans l'auto avant d'arriver à maison
    le dernier [pot de confiture de coing] a été vidé ce matin
    on a tapé tout le [houmous] devant le film
    poubelle pour les [moules], elles s'ouvraient pas
    jai fini les [céréales] chuuut
    les [bananes] ont cuit derrière le pare-brise, direct à la benne
    le [chou kale] a fini au compost, comme la semaine dernière, comme toujours
    maman a mangé tout le [hachis] !
    plus une [fraise], merci la grossesse
    on a sifflé la dernière bouteille de [crémant] pour fêter l'écho, enfin surtout Hugo
    j'ai terminé le [gratin] dans la camionnette, froid, avec un tournevis propre (presque)
    jai jeté la [salade], elle était devenue liquide pendant ma semaine de nuit
    les [yaourts à la vanille] ? finis, devant la télé, les 4, aucun regret
    bu le dernier [coke] pis mangé le reste de [pâté chinois], merci bonsoir
    les [brioches] du gouter ont duré 4 minutes, y'en a plus
    le [gâteau au chocolat] est mort, j'ai léché le plat pour finir
    jai mangé toutes les [céréales au miel], chut
    jeté un [concombre] oublié, il faisait des bulles
    on a fini le bac de [Cara] hier, à 4
    le [fromage à raclette] de Tom est terminé, mais il est pas censé le savoir
    jeté : un [oignon] qui avait des enfants
    les [restes de pizza] c'était mon ptit dej, ya plus rien
    vidé les deux dernières bouteilles de [rouge] dans l'évier
    bon-papa a pas touché au [boudin], je l'ai jeté
    un [jus de pomme] vidé à 3h du mat, hypo, ça va mieux
    jeté le [chocolat noir], le neuro dit que c'est lui le coupable, jle crois pas
    j'ai fini les [barres tendres] du tiroir en un meeting
    jeté le [taboulé] du bureau, il avait plus d'ancienneté que moi
    les 14 [pralines] finies en une réunion, le stress creuse
    bu la dernière canette de [kombucha], goût chaussette
    J'ai dû jeter les [pommes de terre], elles germaient jusque dans le couloir.
    La dernière [gaufre] a disparu, et je ne dénoncerai personne.
    J'ai terminé le [rôti], tranche après tranche, avec de la moutarde et sans remords.
    Le [bouillon] avait tourné, je l'ai vidé à regret.
    vidé le frigo avant le départ : les [courgettes] en soupe, bue, fini
    la session a liquidé 4 [pizzas surgelées] et toute la [limonade]
    on a bu la [ginja] de Lisbonne, toute, pardon
    jeté mes [champignons] cueillis hier, le pharmacien a fait non de la tête
    un pot de [glace cookie] entier, à la cuillère à soupe, devant un film de noël en mars
    on a sifflé les deux bouteilles de [mousseux] à la maternité, enfin dans le couloir
    [gratin dauphinois] terminé
    [brie] moisi poubelle
    plus une goutte de [jus d'orange]
    reste de [lasagnes] midi
    la coupure de courant a duré toute la nuit et tout le congélateur a dégelé, j'ai dû jeter les [crevettes], les [glaces] et le [rôti de porc]
    mes ados sont rentrés du hand comme une nuée de criquets, y a plus ni [céréales] ni [pain de mie], ils ont tout nettoyé en sept minutes
    Le petit a laissé la porte du frigo ouverte toute la nuit, le [poisson] est parti à la poubelle et toute la cuisine sent le port
    tu diras à ma daronne que c'est pas moi mais y a plus de [kinder bueno]
    je t'avoue un truc, j'ai fini le [tiramisu] toute seule devant l'évier
    les [rillettes], n'en parlons plus, elles ont vécu
    j'ai terminé les [cornichons], direct au bocal, debout
    La [compote de rhubarbe] a fermenté, je l'ai jetée
    g fini les [frosties] dsl
    les jumeaux ont sifflé le [lait] en une matinée
    le [houmous] a disparu, j'ai des soupçons, sur moi
    les [épinards] ont viré marron, poubelle
    ça y est, la [choucroute] est finie, alléluia
    bu le dernier [jus de raisin]
    on a passé au travers de la [tourtière] hier soir
    la [pastèque] n'a pas fait long feu à six
    vidé le pot de [cornichons doux] en télétravail
    la dernière [briquette de jus] y est passée cette nuit
    j'ai balancé le [curry], même la casserole hésite
    le [clafoutis] n'a pas vu le lendemain
    Nous avons fini le [boudin] à midi avec des voisins
    c'est moi qui ai mangé les [gnocchis], vous aviez dit servez vous
    le [lait de riz] est parti dans l'évier, il avait tourné
    avalé le dernier [skyr] en rentrant
    le [fraisier] a été exterminé à 16h32
    les [pastéis], paix à leur âme
    j'ai mangé toutes les [madeleines], il a pas encore compris ça
    j'en ai donné à tout l'immeuble, plus une seule [courgette], victoire
    fini les [pralines] pendant la tétée de 4h
    le [speck] est fini, il était venu pour un week-end il a fait une heure
    fini le [flan], au moins ça cicatrise dans la joie
    jai fini les [rillettes] dans le camion, c'était ça ou la barre de céréales de 2022
    jeté le [jambon] oublié dans la camionnette, paix à son âme
    mangé le dernier [yaourt] dans le bus
    mis à la poubelle la [crème fraîche] du fond, date du mois dernier, personne n'a rien vu
    le chat a bouffé le [jambon] du petit, donc y'en a plus
    l'ado a descendu tout le [gruyère râpé] à la cuillère
    les [fraises] ont pas passé le trajet de la voiture à la maison
    balancé le reste de [gratin], les trois ont fait semblant d'être allergiques
    ma coloc a fini MON [houmous] avec MON nom dessus
    bu la dernière [canette de thé glacé] au boss final
    terminé les [dattes] avant la répèt, plus rien pour demain
    les 14 [choux ratés] ont disparu, merci la coloc
    englouti le dernier [jus de pomme] à 3h du mat, hypo à 0,52
    les [bières de mon frère] je les ai vidées dans l'évier, toutes, en apnée
    j'ai mangé le [yaourt grec] prévu pour demain parce que j'avais faim. faim !!
    le [curry] est parti à la poubelle, j'avais pas senti qu'il avait tourné, forcément
    quelqu'un a mangé mon [taboulé] du frigo commun donc il n'existe plus
    les [pralines] du secrétariat ont pas survécu à la note de synthèse
    on a terminé le [quatre-quarts] du notaire en « point hebdo »
    Le reste de [clafoutis] n'a pas passé l'après-midi, ma sœur était en visite.
    Nous avons terminé la [gelée de coings] des bienfaiteurs, jusqu'à la dernière cuillère.
    Nous avons fini la [cuchaule] avant même d'ouvrir la [moutarde de Bénichon].
    J'ai fini la [soupe au potiron] commencée mardi, et je m'en félicite.
    jeté le [natto] raté. même la poubelle a eu un mouvement de recul
    les 6 [gels] périmés je les ai quand même pris, on verra bien au km 30
    donc on a mangé toute la [glace], 2 litres, à 9h du matin
    bu la dernière [blonde maison], elle avait un goût de banane et de victoire
    mangé sa [glace pistache] à elle par vengeance et c'est même pas bon la pistache
    bon bah le [steak] est foutu hein
    les gosses ont mangé tous les [yaourts], tous
    plus de [brie], on l'a terminé hier devant le match
    j'ai jeté la [salade], elle marchait toute seule
    fini le [jus de pomme] au goulot, ne me juge pas
    Les trois dernières [clémentines] ont été mangées ce matin.
    le chien a chopé le [rôti] sur le plan de travail 😭
    on a sifflé la bouteille de [cidre] avec les crêpes
    poubelle pour le [guacamole], il était marron
    mon ado a vidé le paquet de [céréales] en une soirée, et le [lait] avec
    la moitié du [melon] y est passée à midi
    reste plus rien du [tiramisu], Fred s'est resservi trois fois
    j'ai balancé deux [avocats], durs lundi pourris mardi
    les [restes de couscous] c'est bon, englouti
    jai utilisé tous les [œufs] pour le gâteau de Nour
    hop le dernier [kinder], personne a rien vu
    le [fromage blanc] avait une barbe, direct au compost
    les deux [parts de pizza] d'hier, petit dej de champion, y en a plus
    on a fini le [cassoulet] d'hier, boîte vide
    le [lait] avait tourné, direct dans l'évier
    les enfants ont liquidé les [compotes] en une après midi
    j'ai terminé le [gratin] debout devant le frigo
    trouvé un [concombre] liquide au fond du bac, paix à son âme
    mon ado est rentré avec trois potes, adieu le [pain de mie]
    on a fini la [fondue], même la religieuse
    jai fini le pot de [nutella] à la cuillère ne me jugez pas
    le chat a eu raison du [jambon] pendant que j'étais sous la douche
    La [salade] était toute noire, au compost.
    les [fraises] ont pas passé la nuit, Basile s'est relevé
    dernier [yaourt] pour moi hihi
    j'ai dû jeter la [viande hachée], le frigo était resté ouvert
    plus un [macaron], la salle des profs est passée par là
    les copains sont partis et le [rosé] aussi
    y avait du poil sur le [fromage blanc], poubelle
    j'ai mis la fin des [carottes] dans la soupe
    j'ai fini le [comté] en regardant top chef, zéro regret
    la [crème fraîche] avait tourné, poubelle
    le dernier [yaourt] c'est moi, désolée
    les [courgettes] étaient toutes molles, au compost
    on a sifflé le reste de [cidre] avec les voisins
    cherchez plus la [mousse au chocolat], Malo l'a terminée au goûter
    J'ai dû jeter le [jambon], il était périmé depuis lundi.
    Prends un [yaourt] dans le frigo.
    Enlève trois [tomates] du frigo, s'il te plaît.
    Sors le [saumon] du frigo, on l'a mangé ce midi
    Retire deux [poivrons] du frigo.
    J'ai pris quatre [œufs] dans le frigo pour le gâteau
    enlève le [comté] du frigo
    Retire 2 [carottes] du frigo
    J'ai sorti les dernières [saucisses] du frigo.
    j'ai fini [le fromage] avec les pâtes
    j'ai terminé [la crème] dans la quiche`,
  'food.out': `
    on n'a plus de [couches] taille 4, c'est urgent
    y reste pu de [papier de toilette] ni de [savon à vaisselle]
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
    il faut : du [lait], des [œufs], des [sacs poubelle]
    courses : [pain], [fromage], [tomates]
    à acheter [couches] [lingettes] [bananes]
    marché : 1 kg de [carottes], 2 [salades] et du [fromage]
    faut aller au magasin : [café], [sucre]
    liste de courses [oignons], 2 boîtes de [haricots], [riz]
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
    pharmacie : [pansements], [savon]
    plus de [couches] !! urgence absolue
    faut racheter du [café], sinon je tue quelqu'un à la relève de 6h
    on arrive au bout du [liquide vaisselle]
    ajoute [beurre demi-sel] aux courses
    Il n'y a presque plus de [farine], et je voulais faire des crêpes dimanche.
    ya plus rien à bouffer dans ce frigo, prendre [pâtes], [thon] et [crème fraîche]
    jsuis à sec de [papier toilette] et mes colocs font semblant de rien voir
    [dentifrice] fini
    en rentrant prendre du [lait] et des [céréales], les petits râlent déjà
    bientôt plus de [lessive], on en est à rincer le bidon
    manque [croquettes] pour le chien, il me regarde d'un drôle d'air
    On est à court de [sel régénérant].
    y reste pu de [sirop d'érable], c'est un drame national
    faut prendre de la [levure] et du [sucre roux], je fais les gaufres pour la kermesse
    on manque de [piles] et de [bougies] si jamais le courant saute encore
    le [pain] il en reste un quignon, rapporte une baguette en remontant
    [sacs poubelle] presque finis, les blancs de la commune hein pas les autres
    Il faudrait penser aux [oignons], le panier est vide.
    zut plus un seul [filtre à café], j'ai utilisé du sopalin
    plus de [déo] alerte rouge
    faut recommander des [serviettes en papier] et de la [crème liquide] pour le resto
    maman prends des [ramen] stp, non pardon c'était pour elle mais note quand même
    y reste une [canette], une seule, pour quatre musiciens
    rupture de [citrons] en plein service, le cauchemar
    j'ai plus de [lingettes] dans le camion
    [shampoing] vide, jme lave les cheveux au gel douche depuis 3j
    il va falloir du [gaz] pour le réchaud, la cartouche siffle
    prendre [lait] [oeufs] et [couches taille 4]
    courses : [couches] [lingettes] [bananes]
    racheter [sacs poubelle] [éponges] [riz]
    achete [gruyère rapé], les pates sans ça c non
    Le stock de [vin blanc] touche à sa fin.
    je n'ai plus de [litière], et le chat a des idées
    [lait d'avoine] bientôt fini
    noter [protections], [gants] et [crème hydratante] pour maman
    j'ai racheté 3 fois du paprika mais il manque toujours du [cumin]
    faut des [pastilles lave-vaisselle] là on fait à la main comme en 1950
    Nous n'avons plus d'[ampoules], le salon est dans la pénombre.
    ya plus de [gels énergétiques] et la course est dimanche
    plus qu'un fond de [thé vert], l'équipe recherche va se mettre en grève
    prendre [cornichons] ce soir, non je ne suis pas un cliché
    le [liquide pour lentilles] touche le fond, en acheter avant Lisbonne
    plus de [café soluble] dans la cabine, c'est la cata
    a pu de [lait] pis presque pu de [beurre de pinottes], mon lunch va faire dur demain
    le [produit vaisselle] est vide et les [éponges] on en parle même pas
    va me falloir du [gel douche], des [rasoirs] et de la [mousse à raser], je ressemble à un ours
    manque du [sopalin] et des [lingettes] dans le camion
    Il n'y a plus de [levure] ni de [sucre glace] à la maison, un comble pour un pâtissier.
    on va manquer de [papier de toilette] en fin de semaine, pis de [pain tranché] aussi
    le [café] de la salle de pause est vide, emeute en approche, faut que j'en ramène
    bientôt plus de [lessive], avec mes bleus de travail ça part à une vitesse
    faut du [gros sel] et de l'[huile de tournesol] pour chez moi
    plus une seule [couche taille 4] et il est 20h, magnifique
    on a pu de [lait maternisé], juste de quoi faire un biberon
    faut des [mouchoirs], du [pain de mie] et du [Cenovis], le petit refuse tout le reste
    on a plu de [nutella] c grave
    manque du [choco], des [tartines] et du [fromage en tranches] pour les boites
    le [dentifrice fraise] est fini, et sans ça c'est la guerre
    les [pots de légumes] pour bébé, il m'en reste un seul, carotte, celui qu'il crache
    Plus de [beurre] et j'ai promis des crêpes à six enfants.
    bientôt à sec en [sérum phy] et en [liniment]
    faut reprendre du [parmesan], le petit en mange à la cuillère
    ya plus de [pâtes], on touche le fond
    on est à sec de [pq] au kot et c'est pas mon tour
    me faut un [adaptateur], du [shampoing] et des [boules quies] ma coloc portugaise ronfle comme un tracteur
    on a plus rien dans cette coloc : [huile], [sel], [éponges]
    faut des [ampoules], du [liquide vaisselle], une [passoire], j'égoutte les pâtes avec une raquette
    bientôt plus de [café], et là jparle de danger public
    ma [lessive liquide] est finie, jlave au shampoing depuis jeudi
    y reste pu une maudite [débarbouillette] propre pis pu de [savon à linge]
    Il faudrait racheter des [piles] et du [thé vert].
    je mets de l'eau dans le ketchup pour le faire durer, faut du [ketchup] je crois
    les [bouillottes jetables] et la [crème à l'arnica] sont presque finies
    j'ai pu de [bandelettes de glycémie] pis pu de [jus d'orange] pour mes hypos
    racheter du [sirop de citron] et de l'[eau pétillante], c'est mon nouveau pastis
    prendre des [sucres en morceaux] pour le sac et la table de nuit
    Le [beurre sans sel] touche à sa fin, et le [pain complet] aussi.
    racheter des [tampons] et des [patchs chauffants], les gros
    ya bientôt plus de [croquettes sans céréales] et c'est mon chat qui me tient en vie
    faudrait du [Ensure] au chocolat pis des [débarbouillettes jetables] pour p'pa
    va manquer de l'[épaississant] pour les boissons de mamie, et de la [gelée d'eau] aussi
    Plus une [tisane], plus un [biscuit], et j'ai de la visite.
    plus de café au bureau, enfin au bureau... dans ma cuisine, donc [café en grains] svp
    y faut des [capsules à café], du [lait d'avoine] pis des [kleenex] pour le bureau
    le [thé noir] est vide, la [cannelle] aussi, la traduction va s'arrêter net
    faut du [déo], vite, j'ai un open space et une conscience
    pu de [thon], pu de [mayo], mon lunch du bureau est mort
    racheter [beurre], [oeufs] et un truc vert, jvis de tartines depuis la mission
    on va être court en [gobelets] et en [sucre] pour la salle de pause
    ma boîte de [chewing-gums] est vide, je pars en clientèle dans 10 min
    le [savon des toilettes du cabinet], plus une goutte, les patients se plaignent
    il reste une seule dosette de [déca]
    Je n'ai plus de [graines de tournesol] pour les mésanges, elles me regardent d'un air sévère.
    Il reste un fond de [croquettes], il faudrait aussi des [friandises pour les dents].
    J'achève ma [mélasse] et j'ai pu de [cassonade], les galettes attendront.
    IL FAUT DU [LAIT] ET DU [PAIN DE SEIGLE] EXCUSEZ LES MAJUSCULES JE NE SAIS PAS LES ENLEVER
    Pensez au [porto], au [beurre doux] et aux [biscuits à la cuillère], je reçois ces dames.
    La [cire pour les meubles] est terminée, et je n'ai plus de [naphtaline].
    Le [vinaigre de cidre] est presque vide, or les cornichons n'attendent pas.
    Il n'y a plus de [filtres à café]. J'ai utilisé un mouchoir, ne le répétez pas.
    J'ai besoin de [bicarbonate], de [savon noir] et d'[alcool ménager] pour le grand nettoyage.
    bientôt plus de [chicorée], mon mari va bouder
    plus un gramme de [beurre], autant dire plus de sens à la vie
    [bières] pour la répète et des [chips au sel], on est sur zéro
    faut du [terreau] pis des [billes d'argile], j'ai fini l'sac
    plus de [litière], et le chat me fixe
    manque du [vernis mat] et de la [colle] et aussi du [pain], soyons sérieux
    ya pu de [miel], un comble avec 3 ruches
    plus de [sucre], j'ai tout mis dans la confiture
    je cherche la [levure chimique] depuis 10 min, bon y'en a plus, à racheter
    y reste juste une [clémentine] pis un fond de [sirop d'érable]
    va falloir des [barres de céréales] et des [compotes] pour le trail
    faut du [vin], des [bougies] et un truc qui ressemble à un dessert, il vient ce soir
    pu de [crème glacée], situation critique
    la caisse est à sec et moi aussi, faut des [red bull] et des [bonbecs] pour la route
    ya plus de [glaçons], plus de [serviettes], et plus de patience
    on a plus de [sacs poubelle], et vu l'état de la cuisine c'est dramatique
    le [shampoing] c'est fini depuis mardi, jle rallonge à l'eau, faut en reprendre
    plus de [sopalin]
    [croquettes chat] presque vides
    [lait] [beurre] [café] urgent
    [pq] au secours
    [pastilles lave vaisselle] bientot fini
    [gel douche] et [dentifrice]
    [litière] [sacs poubelle]
    plus rien pour le [gouter]
    [huile d'olive] derniere goutte
    les enfants ont invité la moitié de la classe à goûter sans prévenir, du coup y a plus du tout de [pâte à tartiner] ni de [jus de pomme]
    je fais mes crêpes tranquille, je casse les œufs, je mélange, et là je découvre qu'on a plus un gramme de [farine]
    je me disais bien que le lave-linge sentait bizarre, en fait on lave à l'eau claire depuis deux jours, y a plus de [lessive]
    j'ai eu toute l'équipe à la maison pour la répèt et ils boivent comme des trous, il faudra du [café en grains] et des [filtres]
    je voulais me laver les cheveux avant l'entretien et le flacon a fait pfff, il faut du [shampoing]
    la chatte refuse de manger celles au saumon, madame a ses exigences, donc reprendre des [boîtes au poulet]
    j'ai tartiné quinze bébés à la crèche des voisins avec la nôtre, résultat y a plus de [crème solaire] et on part à la plage demain
    j'ai voulu changer la télécommande et le détecteur de fumée en même temps, bien sûr y a plus une seule [pile AAA] dans cette maison
    ah et aussi, tant que j't'ai sous la main, y a plus d'[ail]
    oh la boulette, on a plus de [moutarde] et c'est soirée hot dogs
    pis y reste pu de [sirop d'érable], c'est une urgence nationale
    le café justement. dernier. il faut du [café]
    bon bah non du coup, mets [chocolat noir] sur les courses
    note dans ta grosse tête : [éponges] et [liquide vaisselle]
    mon ami l'heure est grave, nous n'avons plus de [vin blanc]
    faut du [papier cuisson], j'ai fait les cookies sur du papier à dessin...
    on arrive au bout du [savon] dans la douche
    Il ne me reste qu'une seule [biscotte], et elle est cassée
    frère y a plus de [mayo] et y a plus de [ketchup], on est pas des animaux
    plus de [deo], urgence pour l'humanité
    plus que deux [couches] taille 4, on va vivre dangereusement
    les [lingettes] sont finies, bien sûr je l'ai découvert au pire moment
    acheter des [tampons] et du [chocolat au lait], dans cet ordre
    y reste un fond de [riz basmati], genre de quoi nourrir un moineau
    je suis à sec de [café soluble], autant dire à l'arrêt
    le chien a plus rien à manger après demain, [croquettes agneau]
    racheter du [désodorisant], conséquence directe de la semaine
    plus de tabac à rouler... non je déconne, plus de [chewing-gums], j'arrête
    il me faudrait des [allumettes], la gazinière s'allume plus toute seule
    pu de [beurre de pinottes] dans l'armoire
    ça prend du [savon à vaisselle], on en a pu pantoute
    j'ai utilisé le dernier [pansement] pour le genou de Lise
    de l'[anti-moustique], par pitié
    manque toujours les [poireaux] du coup
    rupture de [thé vert], la direction s'excuse
    mes [bandelettes] de glycémie sont presque finies
    [ampoules] E14, on dîne à la bougie et c'est pas par romantisme
    du coup racheter du [lait de coco], on retente demain
    prendre des [serviettes] format nuit
    ya plus d'[essuie-tout] pcq quelqu'un a renversé un litre de thé
    Il faudra des [sacs de congélation], évidemment
    coloc meeting : on a plus de [pastilles wc] et c'est au tour de personne
    on a cramé tout le [gaz] du réchaud
    la boîte de [lentilles de contact] est vide, j'ai les dernières sur les yeux
    remettre du [lait de riz] dans le caddie donc
    presque plus de [whey]
    faut des [protège-slips] pour ma grande, et de la discrétion
    les [mouchoirs] aussi, on est tous émotifs
    [sel régénérant], le lave-vaisselle clignote comme un sapin
    je cherche du [vinaigre blanc], y en a plus une goutte pour la bouilloire
    un truc pour les taches de sang, [détachant] ou [savon de Marseille], y a plus rien
    je n'ai plus de [bocaux] ni de [caoutchoucs], les haricots arrivent
    il n'y a plus d'[anti-limaces], elles le savent
    bébé a tout recraché, faut du [lait 2e âge] avant ce soir
    on est bientôt à court de [sérum physiologique]
    manque du [basilic] pour que ce soit parfait
    plus d'[aluminium], plus de [film], on emballe avec des assiettes
    les [éponges] ont une tête de champignon, en racheter
    il me faut des [pailles] et de la [glace pilée]
    plus de [café] à la cabane de l'écluse et le premier bateau est à 7h, drame
    les [lingettes] pour le pupitre c'est fini, et aussi le [gel hydro]
    il me faut des [pastilles menthe], huit heures à parler aux clients à 40 cm
    faut racheter du [chocolat] pour la salle de pause c'est une urgence vitale
    [pansements] terminés à la maison, et du [savon d'atelier] tant qu'on y est
    mince plus de [vinaigre blanc], mon secret pour les traces
    [Boules quies] svp les voisins refont leur cuisine pile qd je dors
    manque [shampoing chien blanc] et des [serviettes microfibre], un samoyède arrive
    bientôt à court de [crème pour les mains], avec 40 lavages par jour ça part vite
    plus de [chocolat en poudre] et ici c'est une question de sécurité affective
    Il nous manque du [sirop de grenadine], les petits arrivent samedi et c'est la première chose qu'ils demandent.
    [lait 2e âge] presque fini, reste deux doses
    céréales finies, [céréales au miel] x3 parce qu'un paquet = un jour
    on est à sec de [couches taille 5] pis de [débarbouillettes]
    faut du [liniment], le flacon fait des bulles
    [piles 312] vides, les petites orange pour ses oreilles, prendre deux plaquettes
    [papier toilette], urgence niveau rouge, à nous 5 on en mange
    plus d'[huile], on fait cuire les oeufs dans le beurre de cacahuète là
    [Gaufres de Liège] épuisées, et de la [sauce andalouse] pendant qu'on y est
    le [riz cassé] c'est fini, faut que j'aille jusqu'à Château Rouge
    jsuis short en [café soluble] et c'est la finale à 4h du mat heure coréenne
    reste plus de [dentifrice] ni de [lessive], la vie d'adulte c'est racheter des trucs blancs
    faut reprendre des [flocons d'avoine] jtape dans le fond du sac
    2 kg de [farine T45], du [beurre de tourage] et de la [vanille], je ruine mes parents
    on a plus de [sopalin] depuis 3 semaines on utilise des polycops de socio
    faudrait du [fromage râpé] et des [oignons] sinon ya pas de soirée gratin
    les [protections hygiéniques] du distributeur de la fac c'est vide, m'en faut un paquet
    plus de [pain sans sel], le boulanger en fait que le jeudi en plus
    faut refaire un stock de [briques de jus] et de [sucre en morceaux]
    jveux des [bulles sans alcool] pour dimanche et du [citron]
    chez maman il manque du [café moulu] et des [protections pour la nuit]
    [bouillotte] percée, m'en faut une neuve ce soir c'est pas négociable
    il me faut des [chaussettes de moignon], ça existe pas chez Kiabi, et du [talc]
    [croquettes de Réglisse] presque vides, lui il travaille il a des droits
    des [bonbons au gingembre] et de la [glace à l'eau], c'est tout ce qui passe
    [compléments protéinés] goût café, il en reste un, les fraise il les donne au chat
    mes [biscuits à la cannelle] de 16h sont finis, la productivité va s'effondrer
    plus de [capsules de déca] au 4e, ça commence à se regarder de travers
    [encre de Chine] à sec et aussi du [papier aquarelle 300g], le livreur de chez Dalbe passe mardi
    Nous n'avons plus de [thé Earl Grey] à l'étude, ce qui explique l'atmosphère.
    pu de [café filtre] pis pu de [lait d'avoine], je peux pas écrire sur la mairesse dans ces conditions
    il faudrait du [chocolat noir] dans mon tiroir du bas, réserve stratégique
    plus une seule [madeleine] et Maurice le furet n'est pas fini d'écrire
    [eau pétillante] x6 pour la salle de réu, les Japonais arrivent lundi
    on manque de [sucre] et de [touillettes] à l'accueil, les gens touillent avec des stylos
    Nous n'avons plus de [cierges] ni de [vin blanc], et l'un comme l'autre manqueront dimanche.
    Il faudrait racheter du [savon de Marseille], le vrai, et une [éponge végétale].
    Plus de [farine de châtaigne], ni de [levure], or les scouts attendent leurs gâteaux.
    La communauté manque de [cire], de [café] et, dirait la prieure, de silence.
    La réserve de [biscuits pour les visiteurs] est épuisée, et une lettre sans biscuit se rédige mal.
    Le jardinier que je suis manque de [ficelle], d'[engrais à tomates] et de patience.
    Nous sommes au bout de l'[huile de noix].
    Je n'ai plus une goutte de [vinaigre de cidre], et les cornichons n'attendent pas.
    Il conviendrait d'acheter du [papier cuisson] et des [bougies chauffe-plat].
    Les [ampoules à baïonnette] sont introuvables ici et il ne m'en reste aucune, il faudrait en commander.
    plus d'[eau sucrée] enfin de [miel] pour les fourmis et pour mon thé du coup
    j'ai besoin de 5 kg de [sucre blanc] pour le sirop des ruches
    reste presque plus de [croquettes chaton] pour les hérissons, prendre celles au poulet
    [dattes] et [sel] svp pour mes barres maison avant samedi
    les [pelures d'oignon] gardez les moi ! et il me faut du [vinaigre]
    [saindoux], [pois cassés] et [cervoise] pour le campement, à peu près historique
    pour la maraude il manque des [soupes en brique] et des [gobelets carton]
    du [houblon] Cascade 100g et du [malt], jreçois des gens qui croient que je sais brasser
    [levure de bière] pour les poules et [coquilles d'huîtres], elles pondent mou
    plus de [chocolat de couverture] et le stage truffes commence demain 14h, panique à bord
    il me faut des [olives], du [pain correct] et une [nappe en papier] pour avoir l'air de quelqu'un d'organisé
    [bouillon], [riz] et des [éponges], beaucoup d'éponges
    là il me faut de la vraie [farine] et du vrai [beurre], j'ai une réputation usurpée à mériter
    [liquide vaisselle] !! on avait oublié que ça existait
    reste une feuille de [papier toilette] et on est dimanche, ceci est un appel à l'aide
    j'aurais bien besoin de [mouchoirs] pour dimanche, boîte familiale
    acheter du [lait] et des [œufs]
    acheter des [yaourts], du [jus] et du [riz]
    demain acheter du [pain] et du [fromage]
    penser à acheter des [pommes]
    acheter du [beurre]
    courses : [lait], [œufs], [jambon]
    ajoute des [carottes] et du [poulet] à la liste de courses
    des [œufs] et du [lait] à acheter
    acheter de l'[ibuprofène]
    acheter [doliprane]
    faut acheter du [paracétamol]
    prendre de l'[aspirine] et des [mouchoirs] à la pharmacie
    racheter du [sirop pour la toux]
    acheter un [spray nasal], j'ai le nez bouché
    faut du [pain] et des [sacs poubelle] avant ce soir
    note [litière] et [croquettes], les chats me jugent
    il reste deux [œufs]
    plus de [mouchoirs], et du [liquide vaisselle]
    y a presque plus d'[huile d'olive], juste un fond
    qui a fini le [café] sans rien dire ??? faut en reprendre
    on est à court de [couches], il en reste genre 3 pour la nuit
    faudrait [éponges], [javel] et un truc pour la machine, du [sel régénérant]
    le [dentifrice] je le coupe aux ciseaux depuis trois jours, donc voilà
    Il faudrait racheter une plaque de [chocolat noir] et un kilo de [farine].
    un demi [citron] tout sec et c'est tout, ajoute des citrons
    prends une botte de [persil] si tu passes, enfin note le
    plus une goutte de [lait], céréales à l'eau ce matin, triste vie
    [croquettes] bientôt finies, elle me fixe déjà
    pour samedi il nous faut 2 [baguettes], 500 g de [chipolatas] et une [salade verte]
    jpeux plus me laver les cheveux, [shampoing] vide
    dernier rouleau de [PQ] entamé, urgence absolue
    ya pu de [pâtes], qui n'a plus de pâtes chez lui sérieux
    liste : un pack de [bière], des [chips], des [olives vertes]
    je suis en train de faire une béchamel et y'a pas de [noix de muscade], note
    le [gel douche] c'est sur la fin
    manquera du [beurre] pour les sablés, il en faut 250 g et j'en ai la moitié
    faut reprendre des [pastilles lave-vaisselle], j'en suis à tout faire à la main
    une cannette de [coca] restante et c'est la mienne, rachètes-en
    [serviettes hygiéniques] svp, un paquet, vite
    des [ampoules], du [scotch], et des [sacs congélation], les petits, pas les grands
    le [miel] est vide et j'ai mal à la gorge, forcément
    plus que trois [pommes de terre] et elles ont des bras
    la boîte de [pansements] est vide, Basile est tombé trois fois cette semaine
    [eau gazeuse] terminée, faut reprendre un pack
    plus de [doliprane] à la maison, et de [sparadrap]
    merci t'es top, ah et y a plus de [sucre]
    ajoute acheter tout le [lait]
    ajoute acheter toute la [farine]
    ajoute acheter du [beurre]
    ajoute acheter des [oeufs] pour le gâteau
    ajoute : acheter tout le [fromage] râpé
    mets [du lait] et [des œufs] dans les courses
    mets [des pâtes] sur la liste de courses et [un oignon] tant que t'y es
    ajoute [beurre] et [farine] aux courses
    rajoute [du thon] dans les courses stp
    mets aussi [une salade] dans les courses
    dans les courses tu mets [riz] et [tomates]
    mets [saucisson] et [pain de mie] dans les courses de samedi
    note [éponges] pour les courses
    il reste que trois [yaourts]
    plus que deux [bières] au frigo
    reste un [citron] et c'est tout
    on n'a plus que quatre [œufs]
    plus de [pq], c'est la crise
    on arrive au bout du [café], il reste de quoi faire deux tasses
    faut reprendre des [couches taille 4] et des [lingettes]
    qqn a remis la boîte de [céréales] vide dans le placard, merci la famille
    il faudrait du [beurre doux] et de la [farine] pour les crêpes de dimanche
    yaura pu de [litière] demain matin
    dernière [éponge] entamée
    ajoute [liquide de rinçage], [citrons], [piles AAA] à la liste
    J'ai versé le dernier fond d'[huile d'olive] dans la salade.
    yapu de [dentifrice], j'ai coupé le tube en deux
    note [pâtes], [sauce tomate] et un truc vert pour la bonne conscience, [brocoli]
    Zia a mis les dernières [croquettes] dans la gamelle ce matin
    il manque du [riz] pour demain soir, on est huit
    [lessive] presque au bout, une machine et c'est fini
    en rentrant prendre de la [baguette] et du [gruyère]
    pu de [lait] dans la pinte, les céréales à sec c'est pas fameux
    je viens de racler le pot de [moutarde]
    les gars du chantier m'ont torché tout le [sucre], faut en reprendre
    pour samedi faudrait du [charbon de bois], des [merguez] et du [pain à hot dog]
    j'ouvre le placard et là, plus un seul [filtre à café]
    si tu passes devant le magasin, [essuie-tout] !! euh enfin si JE passe
    reste un demi sachet de [levure], pas assez pour le pain
    On manque de [sacs poubelle 50 litres].
    bébé a fini la boîte de [lait 2e âge] cette nuit
    je presse le tube de [mayo] comme un malade, y sort que de l'air
    Pourriez-vous noter du [thé Earl Grey] et des [biscottes] ?
    y reste un rouleau de [papier toilette] pour cinq personnes, ça va mal finir
    faudra du [shampoing anti poux], joie
    [pâtée] du chat, deux sachets encore pis c'est la guerre
    pour les lunchs de la semaine : [tortillas], [jambon], [p'tits fromages]
    on est tombés en panne de [pastilles lave-vaisselle]
    le [beurre de pinottes] est fini, catastrophe nationale
    jai fait le café avec un sopalin, donc oui, des [filtres]
    tu mettras du [lait d'avoine], celui pour le café, j'ai eu le fond
    le bac à [glaçons] ok mais les [glaces] des petits c'est vide
    on va être justes en [pain] pour demain matin
    [cotons tiges], [savon], et un [déo] pour Mathis, c'est urgent pour nous tous
    Il n'y a plus qu'une [ampoule E14] dans le tiroir.
    ben bravo, le [sirop d'érable] est vide et c'est des crêpes à soir
    je veux faire un tiramisu, me manque [mascarpone] et [boudoirs]
    Il n'y a plus de [beurre] au frigo.
    Il n'y a plus de [lait] dans le frigo.
    Y a plus de [fromage] au frigo
    Il n'y a plus d'[œufs] au frigo.
    il nous manque du [sel], de l'[alu] et des [éponges]`,
  'meal.eat': `
    À midi j'ai pris du [poisson] avec du [riz] à la cantine
    ce matin une [tartine au beurre] et un [café]
    à soir on a mangé du [pâté chinois] devant la game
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
    note un [sandwich au fromage]
    ce midi [salade de riz] à la cafet, pas ouf
    j'ai mangé un [croque-monsieur] debout entre deux patients
    petit dej : [tartines] et [café au lait]
    bon j'avoue, [kebab] à 2h du mat
    J'ai dîné d'une [soupe de potiron] et d'un [morceau de comté].
    les restes des petits en guise de diner, donc 3 [coquillettes] et une demi [knacki]
    à midi une [potée] chez Denis, j'ai roulé jusqu'à la maison
    [poutine] pour dîner, aucun regret
    J'ai pris un [bol de bouillon] et deux [biscottes] ce soir.
    sur le chantier c'était [sandwich pâté] et une [pomme]
    les enfants ont mangé des [boulets à la liégeoise], moi les [frites] qui restaient
    ce matin [bouillie de mil] avec ma mère comme quand j'étais petit
    mangé un [tacos 3 viandes], je regrette deja
    [entrecôte frites] au routier de Langres, 14 euros café compris
    avant le concert : [houmous] et [carottes], vie saine
    cantine : [poisson pané] et [épinards], j'ai mangé le [pain]
    repas du staff à 17h, [blanquette]
    g pris un [bol de céréales] a minuit
    grignoté des [amandes] devant l'ordi, jappelle ça un déjeuner
    ce soir [pad thaï] maison, un peu collant mais top
    Ma mère a mangé une [purée] et un [yaourt] à midi.
    3 [cornichons], une [glace vanille], me jugez pas
    [porridge] à 6h avant la sortie longue
    sandwich triangle dans le TGV, [thon crudités], 7 euros la tristesse
    mangé un [jambon beurre] et des [chips] sur l'aire de Montélimar, le grand luxe
    à midi [soupe de poireaux] avec ma petite mamie du jeudi, elle cuisine mieux que moi
    un [kebab] à 3h du mat devant les écrans de surveillance, bilan de la nuit
    jme suis enfilé un [burger] et une [grande frite] à 2h, pas fier mais rassasié
    [fondue] avec les gars du dépôt, jsens encore le fromage
    des [raviolis en boite] réchauffés sur le moteur, technique ancestrale
    j'ai fini les [coquillettes] des enfants debout au dessus de l'évier, voilà mon diner
    une [merguez] de la buvette et la moitié de la [crêpe] du petit, diététique quoi
    J'ai déjeuné d'une [quiche] avec mon gendre, qui en a repris trois fois.
    on a fait [boulets frites] ce soir, silence total à table, victoire
    le petit a avalé deux [bâtonnets de poisson] et un [brocoli], je répète un BROCOLI
    j'ai diné d'un [fond de purée] et d'une [saucisse] mordillée
    des [nouilles instantanées] et un [kinder], la fac quoi
    [poutine] à 2h du mat après l'party, aucun regret (un peu)
    mon premier [pastel de nata], puis le deuxième, puis le sixième
    un demi [avocat] et des [crackers], j'attends le virement de la bourse
    ce midi resto u : [poisson pané], [riz], [compote], 3,30€, merci la république
    jviens de manger un bol de [chips] avec une cuillère
    trois [biscottes] et une demi [pomme], c'est tout ce que bébé a accepté
    à soir j'ai mangé une [soupe aux pois] pis la moitié d'une [toast], sucre à 7,2
    [pâtes carbo], une assiette raisonnable, bon deux
    un pot entier de [glace pistache], pour le calcium
    réussi à manger un vrai repas : [purée], [jambon], [yaourt]. première fois depuis lundi
    ce midi c'était [filet de dinde] sans sel, [haricots] sans sel, vie sans sel
    11h47 et déjà mangé mon [sandwich au poulet], ça va être long
    petit dej à midi : [oeufs brouillés] et [haricots blancs], chômage de luxe
    J'ai déjeuné seul d'un [croque-monsieur] et d'un verre de [Chinon], délicieux silence.
    déj client : [magret], [gratin dauphinois], [profiteroles], j'ai rien retenu de la discussion
    un [wrap] mangé debout quai 14
    je viens de souper d'un bol de [gruau], y'était 21h pis j'étais encore sur Teams
    À midi, une [sole meunière] et deux [pommes vapeur], comme du temps de Georges.
    J'ai soupé d'une [tartine au fromage blanc] et de quelques [radis], cela suffit à mon âge.
    J'ai dîné avec une [soupe à l'orge] pis un morceau de [tourtière] d'hier.
    mange du [hachis] a la cantine des anciens avec Lucienne cetait tiede
    Pas de chauffage, alors un grand bol de [soupe à l'oignon] sous le plaid.
    J'ai partagé un [pot-au-feu] avec la voisine, moelle comprise.
    testé le [ramen] maison, 14h de bouillon, mangé en 6 minutes
    première [salade du jardin] de l'année, avec 3 limaces en prime
    mangé du [ceviche] sur le port, c'est peut être ça l'erreur
    une [croûte au fromage] à la cabane et un [thé au rhum], on vit
    midi : [sandwich pâté cornichon] au sommet, le meilleur resto du monde
    trois [sushis] ratés et un paquet de [chips], soirée cuisine du monde
    [pâtes au beurre] sans beurre
    des [oeufs au plat] à minuit, les meilleurs de ma vie
    j'ai mangé une part de [pizza ananas] et j'ai aimé, que personne le sache
    un [sandwich triangle] mangé dans l'escalier du tribunal
    [sandwich thon] vite fait midi
    [pates au pesto] encore
    [croissant] et [cafe] ptit dej
    rien que des [chips] ce midi
    [soupe de potiron] et [tartines]
    [kebab] 2h du mat
    j'avais pas le temps entre deux patients donc c'était une [barre de céréales] et une [compote] debout dans le couloir, super le déjeuner
    c'était l'anniversaire de la standardiste et j'ai pas su dire non, donc trois parts de [forêt-noire] à 10h du matin
    j'avais prévu une salade mais y avait une odeur devant le camion du parking, bref une [barquette de frites] et une [fricadelle]
    l'hôtesse s'est trompée de plateau et j'ai eu le repas enfant, donc des [nuggets] et une [compote en gourde], aucun regret
    ma mère trouvait que j'avais maigri, j'ai donc eu droit à du [couscous], deux fois, et du [makrout] dans un tupperware pour la route
    promis j'ai mangé, un [croque-monsieur] et une [pomme], t'es content maman
    tu vas me dire que c'est pas un repas mais c'était un bol de [muesli] à 15h
    Figure-toi que j'ai déjeuné d'une [blanquette] et d'une [île flottante], comme une reine
    ptit poke bowl ce midi, avec du [saumon] et de la [mangue], t'aurais kiffé
    tu notes même si c'est honteux ? [raviolis] froids, à la boîte
    une [omelette aux champignons] et un bout de [pain], basta
    Un peu de [vermicelle], un [petit-suisse], je n'avais pas faim
    [pizza 4 fromages] solo, aucune pitié
    mangé les restes de l'assiette des petits : trois [bâtonnets de poisson] et de la [purée]
    ce soir [ramen] de chez Yuki, j'en avais besoin
    deux [tartines de chèvre] avant la garde
    [choucroute]
    re belote ce midi, encore de la [choucroute]
    un bol de [soupe] aux restos, du [pain], une [orange]
    un [pâté chinois] comme ma mère le faisait
    pique-nique au lac, [taboulé], [tomates cerises], une abeille presque
    j'ai grignoté des [amandes] toute la matinée, ça fait un repas je suppose
    une part de [tarte aux myrtilles], et non je regrette pas
    curry raté, donc [riz blanc] et dignité
    [nutella] à la cuillère, c'est protéiné
    Marcel a mangé sa [soupe] et la moitié d'une [banane]
    [céréales] matin midi et soir, la triple couronne
    [galettes de sarrasin] avec du [jambon], tout le monde a aimé, je note le jour
    gel, [barre énergétique], re gel, une [banane], voilà mon déjeuner sur 70 bornes
    800 g de [pâtes complètes] à deux, faut ce qu'il faut
    tous les trois devant la télé avec des [coquillettes] au [beurre]
    j'ai mangé trois [pastéis] dans l'avion, me restait plus que ça à vivre
    une [soupe miso], c'est tout ce qui passe
    [gratin de courgettes], surprise
    une [quenelle] froide à la main, jeune maman, jugez pas
    miracle, un repas chaud assise : [poulet rôti], [frites]
    [burrata] entière, une par personne, on a signé pour ça
    un [steak] mi cuit mi cru et de la [salade], chef étoilé
    que du mou : [yaourt], [purée], [flan]
    avalé un [croque] froid entre deux vols, debout contre le tapis à bagages
    [taboulé] et deux [oeufs durs] au bord du bassin
    [sandwich merguez] à 9h30 et j'assume
    une [banane] au terminus, 4 minutes montre en main
    à 4h du matin un [bol de coquillettes], personne juge personne ici
    un bout de [far breton] chez une retraitée, j'ai pas su dire non
    [paella] du routier à Irun, la meilleure table de France est en Espagne
    mangé ses [croûtes de pizza] debout dans la cuisine, ça compte comme un repas je crois
    [purée de panais] pour tout le monde, les parents aussi, flemme
    il a goûté un [brocoli] !! recraché mais goûté
    soirée [raclette] en plein mois de mai, c'est lui qui a demandé et j'étais trop contente qu'il demande quelque chose
    Nous avons déjeuné d'une [blanquette], puis d'une [île flottante], les enfants en ont repris trois fois.
    fini 2 assiettes de [pâtes au beurre] pas à moi
    [galettes saucisse] au tournoi de roller derby de ma femme, les petits ont hurlé toute la mi temps
    encore des [pâtes au pesto] c'est le 4e jour jvais me transformer en basilic
    J'ai préparé un [thiéboudienne] pour tout l'étage, même le Finlandais a repris.
    la cantine du collège : [cordon bleu] et [épinards], j'ai pris 12 ans d'un coup en moins
    casse croûte dans les vignes, [saucisson], [tomates], personne parle, tout le monde est cassé
    petits fours de soutenance en guise de dîner, surtout [mini quiches]
    mangé un [cervelas] cru tranquille au bord du lac
    2 [biscottes] et un demi [abricot], un festin de reine sans potassium
    un [café] et la moitié de sa [madeleine], elle m'a tendu l'autre moitié comme quand j'étais petite
    [bo bun] devant le resto parce que dedans y a une marche
    trois [radis]
    petit déj complet : [pain], [beurre], [confiture], la diét avait dit les trois
    un [bol de riz] mangé au dessus du clavier, il reste 4 grains sous la touche F
    à la cantine j'ai pris le [chili sin carne], jamais plus
    j'ai cuisiné ! une vraie [ratatouille] ! à 11h du matin mais bon
    [soupe de vermicelles] matin et soir, solidarité avec mon compte
    un [cornet de frites] place Jourdan, en costume, avec de la samouraï sur la cravate
    J'ai dîné d'un [œuf à la coque] et de [mouillettes], comme les enfants et les évêques.
    Un [potage de cresson], un morceau de [tomme], et la radio.
    J'ai mangé des [pâtes] et des [petits pois], séparément.
    Nous avons partagé une [sole] et une [tarte fine], et la note, elle y tenait.
    À l'hôtel des curistes, [merlu vapeur] et [carottes vapeur]. Tout est vapeur, même le serveur.
    [nouilles chinoises] réchauffées à -400 m, trois étoiles
    mangé un [sandwich] au dessus d'un seau de vers de farine, on s'habitue
    un [burek] gras comme un bonheur dans une gare dont j'ai pas lu le nom
    du [quatre quarts], encore du quatre quarts, et chez Mme Olivier du [kouglof]
    3 [crêpes] au comptoir entre deux swings
    du [gruyère] à même le paquet, debout, lumière du frigo
    j'ai fêté ça avec un [kabuli palaw] et un [éclair au café], diplomatique
    donc [gratin], avec beaucoup trop de [comté]
    [huîtres] et [frites] à midi avec mon ex mari, 20 min après la signature, va comprendre
    à midi : reste de [gratin] et une [clémentine]
    ce midi : un [croque-monsieur] et une [compote]
    midi, juste des restes de [blanquette]
    Au dîner : [raclette] et deux [mandarines].
    ce soir reste de [tartiflette], c'est tout
    le midi un [jambon-beurre] et un [flan]
    deux [œufs au plat] debout dans la cuisine
    j'ai mangé une demi [baguette] sur le chemin, elle était chaude, pas ma faute
    [steak frites] et un demi de [bière]
    midi : [croque-monsieur], [salade], [café]
    ce matin deux [tartines de confiture] et un grand bol de [chocolat chaud]
    [blanquette de veau] chez ma mère, resservie deux fois 🤤
    [kebab sauce blanche] à 2h du mat
    un [jambon beurre] dans le train
    [galette complète] et bolée de [cidre], vive la Bretagne
    que dalle à midi, juste une [pomme]
    [raclette] 🧀🧀🧀
    Un [potage de légumes], une tranche de [jambon] et une [compote].
    bol de [ramen] avec Yuki
    [couscous] du vendredi chez ma belle-mère, je roule
    hier soir [pâtes au pesto], encore
    goûter : [pain au chocolat] (oui pain au chocolat) et [jus de raisin]
    [chocolatine] et [café crème] avant le taf
    [tartiflette], un verre de [blanc], sieste
    huit [sushis au saumon] et une [soupe miso]
    quatre [biscottes] et un [thé], gastro oblige
    [moules frites] sur le port avec les copains
    un bout de [quiche lorraine] froide, debout
    [mafé] de chez Aminata, une tuerie
    pti dej [flocons d'avoine], [banane], [café noir]
    dîner léger, [velouté de poireaux] et [fromage]
    [tacos trois viandes], je regrette rien, si un peu
    cantine : [poisson pané], [épinards], [flan]
    la moitié de la [purée] du petit, voilà mon repas
    [poutine] avec une [liqueur], chu plein
    [ratatouille] réchauffée et deux [œufs] dessus
    [cassoulet en boîte], seul, heureux
    13h [salade de lentilles], 16h [madeleines], beaucoup de madeleines
    une [fricadelle] et une grande [frite andalouse] sur la place Jourdan
    un [bo bun] géant et un [thé glacé]
    pas de petit dej, [sandwich thon crudités] vers 14h
    [hachis parmentier] et un [yaourt]
    [rougail saucisse] ce midi comme à la maison
    [pot-au-feu], et deux verres de [bordeaux], c'était dimanche quoi
    trois [crêpes au sucre] pour le dîner, je suis adulte je fais ce que je veux
    [filets de perche] au bord du lac
    un [bagel] et un [latte] entre deux réunions
    Ce soir, [endives au jambon] et une [clémentine].
    des [chips]. c'est tout. des chips
    [thieb au poisson] et un [bissap] bien frais
    [œuf mayo], [bavette], [île flottante], menu ouvrier 14,50
    [riz au lait] à la cuillère directement dans la casserole
    à midi c'était [sandwich triangle] et une [clémentine] dans la bagnole
    mangé des [pâtes au pesto], encore
    Ce soir, une [soupe de potiron] et un peu de [fromage], je n'avais pas grand faim.
    j'ai diné d'une [poutine] avec les gars de la shop
    petit dej : deux [tartines de confiture], un exploit pour moi
    dîner au boulot : trois [biscuits] et la moitié de la [pomme] du chef
    on s'est fait un [kebab] sur les quais
    J'ai pris une [tranche de rôti] avec des [haricots verts] à midi.
    la petite a avalé une demi [banane] et du [riz], c'est déjà ça
    ce midi j'ai juste grignoté des [amandes] entre deux patients
    j'ai partagé un [américain frites] avec Dylan à la pause
    mangé vite fait une [salade piémontaise] entre deux clients
    ce soir [birchermüesli], chaleur oblige
    [œuf à la coque] et mouillettes, comme quand j'étais petite
    la cantine nous a servi du [hachis parmentier] tiède
    j'ai pas eu le temps alors [barre de céréales] au volant
    [raclette] chez les beaux-parents, je roule jusqu'à chez moi
    on a soupé de [macaroni au fromage] devant le hockey
    Ce matin, du [pain grillé] avec du [miel] de mon frère.
    jviens de manger un [tacos 3 viandes] jregrette rien
    on a fini à minuit avec un [croque] de la station service
    goûter : [pain] et quatre carrés de [chocolat noir], comme à l'école
    j'ai réussi à manger une [purée], première chose solide depuis l'opération des dents
    les gars ont commandé des [sushis], j'ai suivi`,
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
    un demi-litre d'eau après la course
    un grand verre d'eau, enfin
    bu 50cl pendant la pause, à l'hôpital il fait 28 c'est l'enfer
    +1 verre 💧
    vidé ma gourde sur le toit, il fait une chaleur
    J'ai bu deux verres d'eau ce matin.
    une bouteille d'un litre et demi depuis l'aube, les foins ça donne soif
    bu ma gourde a la mi temps
    j'ai descendu un litre d'eau d'un coup après le service
    deux verres d'eau avant de monter sur scène
    une tisane et un grand verre d'eau
    j'ai bu 750 ml pendant la sortie longue
    maman a bu un verre complet, on note la victoire
    fini ma gourde d'un litre depuis Valence
    bu trois verres d'eau depuis ce midi, fait crevant sur ce toit
    une bouteille de 50cl d'eau avalée d'un coup en sortant de la chambre froide
    deux grands verres d'eau bus après le match des papas
    3 verres d'eau aujourd'hui, oui c'est tout, merci de pas juger
    j'ai bu ma gourde 75cl pendant le cours de compta, faut bien s'occuper
    hop deux verres d'eau avant de dormir, la moi de demain me remerciera
    1 verre d'eau. entre deux pintes. ça compte double
    un demi litre d'eau par petites gorgées, et gardé !
    deux verres d'eau avec mes pilules du matin
    1,5 litre d'eau aujourd'hui, ordre du néphrologue
    3 verres d'eau depuis le début de la séance, ça m'occupe la bouche
    fini ma carafe d'un litre avant midi, la vessie bénit les pauses
    un grand verre d'eau à la place du 5e café
    Deux verres d'eau tiède avant de chanter, comme le recommande notre chef.
    Un verre d'eau à dix heures, un autre à onze, je suis un modèle.
    J'ai bu ma bouteille d'eau entière, un litre, mon infirmière peut dormir tranquille.
    750 ml d'eau au retour de la course
    j'ai bu une gourde pleine après le surf, plus la moitié de l'océan
    un litre et demi d'eau pendant la sortie vélo, bidon vide
    un grand verre d'eau pour chaque verre de blanc, on était quatre à deux
    deux verres d'eau d'affilée après la crise de larmes, faut bien remplir le réservoir
    2 verres d'eau
    encore un grand verre
    ma prof de yoga m'a fait la morale sur mes reins donc voilà, je viens de m'enfiler un demi-litre d'un coup
    j'avais la tête qui tournait au chantier avec cette chaleur, le chef m'a forcé à m'asseoir et j'ai bu toute ma gourde
    Et j'ai bu mes deux grands verres, ne me grondez pas
    glou glou glou, un grand verre, merci du rappel
    une grande bouteille vidée pendant le match
    Deux verres d'eau ce matin, et une tisane
    enfin un verre d'eau, il est 14h, c'est le premier
    bouillotte et un litre d'eau, check
    trois verres coup sur coup, c'était salé
    2 verres d'eau à la place d'une bière
    une gourde au complet après le hockey
    une carafe à moi tout seul, soif de dingue
    eau chaude citron miel, une grande tasse
    Il a bu un verre entier, j'en suis soulagée
    Sacha a bu tout son biberon d'eau, moi la moitié d'un verre, 1-0 pour lui
    750 ml pendant la séance
    tisane, verre d'eau, tisane
    deux gourdes d'eau depuis la prise de poste, record perso
    bu un grand verre au dépôt
    un demi litre pendant le service, bu dans un bac inox comme un prince
    un biberon d'eau pour elle, un grand verre pour moi, santé
    jai enfin bu, deux verres coup sur coup
    2 verres avalés pdt qu'il prenait son bain
    une gourde entière pdt l'étude
    un verre d'eau entre deux games, jprogresse
    un litre bu, fait pipi 9 fois
    encore deux bouteilles, l'hémato sera contente
    verre d'eau bu avec le cachet de midi
    et un thermos entier de tisane, ça compte en eau ça
    3 petites bouteilles de plat depuis ce matin, la salle est surchauffée
    deux mugs d'eau chaude citron, je vis dangereusement
    J'ai bu mes deux verres d'eau avant midi, l'infirmière pourra cesser de soupirer.
    Voilà, un grand verre d'eau est bu, avec une rondelle de citron pour la dignité.
    J'ai avalé trois verres d'eau depuis le réveil, ce qui ne m'était pas arrivé depuis le régiment.
    600 ml bus pendant l'échauffement
    j'arrose, je bois, j'arrose, je bois : 4 verres
    verre d'eau bu. entre deux sanglots mais bu
    trois verres d'eau, gueule de bois de bonheur
    un verre là
    presque rien bu aujourd'hui, un verre maintenant
    gourde de 75 cl finie
    2 verres d'eau en rentrant du sport
    j'ai descendu la bouteille entière, 1,5 litre, fait trop chaud
    petit verre avant de dormir
    Un grand verre d'eau au réveil, comme le conseille le docteur.
    encore une gorgée, ça compte ? allez une tasse
    4e verre 💧
    une demi bouteille pendant la réu
    eau pétillante, une canette de 33
    bu 50cl d'un coup, j'ai le hoquet
    la carafe du midi à moi toute seule
    mug d'eau chaude avec citron
    j'avais mal au crâne, évidemment, 3 verres d'affilée du coup
    troisième verre d'eau, je gère
    et de deux grands verres d'eau, je suis sur une bonne lancée
    2 grands verres d'eau en rentrant du foot
    gourde vidée, je la remplis
    hop 50cl d'un coup après le sport
    Un verre d'eau avec mes comprimés, un autre au jardin.
    bu une grande tisane
    j'ai descendu la moitié de ma bouteille pendant la réu
    un verre d'eau au réveil, check
    deux verres à la fontaine du couloir
    encore 33 cl de flotte
    j'ai fini ma gourde avant midi pour une fois
    une bouteille d'un litre et demi sur le toit ce matin, il fait 34
    bu mon verre avant le café comme promis
    j'en suis à un litre d'eau et il est même pas midi
    je viens de descendre une gourde entière, trois quarts de litre
    deux verres d'eau au réveil comme la dame du podcast
    bu un grand verre d'eau en rentrant du tram, j'étais desséchée
    une demi bouteille d'eau pendant la réu, ça m'a occupé
    encore un verre d'eau, ça fait quatre
    Trois tasses de tisane et un verre d'eau depuis ce matin, c'est mieux qu'hier.`,
  'dose.take': `
    j'ai pris mon [comprimé]
    j'ai pris ma [pilule]
    j'ai bien pris mon [cachet] ce matin
    mon [comprimé], c'est pris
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
    j'ai pas encore pris le [fer]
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
    je viens de prendre mon [fer]
    pris ma [ritaline] à 8h
    c'est bon pour le [levothyrox], avec un verre d'eau comme il faut
    [doliprane] avalé, j'attends le miracle
    J'ai pris mon [Kardégic] après le petit-déjeuner.
    [tylenol] pris à 3h pour mon genou
    la piqûre d'[insuline] c'est fait
    jai pris mon [medikinet] avant le bus
    [spasfon] pris, en attente que ça passe
    cachet de [ritaline LP] avalé avec un café, on m'a dit pas top
    premier jour sous [méthylphénidate], pris à 7h45, le silence dans ma tête c'est fou
    donné l'[exelon] à maman ce matin
    acide folique ok, enfin [acide folique] pris hier soir et ce soir
    pris un [ibuprofène] entre deux brushings, mon poignet me lance
    [Magnésium] pris avec le dîner, enfin le petit déj, enfin bref
    J'ai bien pris le [Ramipril] à 7 h avant la tournée.
    la petite a eu son [Doliprane] à 16h
    mes [vitamines prénatales] sont prises
    Mon comprimé de [Kardégic] est avalé, les petits m'ont surveillée.
    [Rilatine] prise à 8h15 avec un pistolet au fromage
    un [spasfon] avalé, 2h d'exam devant moi, priez
    [fer] pris avec un jus d'orange comme a dit la doc
    j'ai fait ma piqûre d'[Humira] ce soir dans la cuisse gauche
    oui j'ai pris l'[escitalopram], non j'ai pas pris le [xanax]
    [Metformine] prise en dînant
    [Novorapid] injecté avant les pâtes, 6 unités
    [Bisoprolol] avalé avec la tartine du matin.
    [Ponstan] pris à 6h, rien senti
    [Zomig] pris à 11h20, dans le noir sous la couette
    [Concerta] pris à 7 h 40, juste avant le RER.
    j'ai avalé un [Antadys] avant l'accrobranche
    [propranolol] avalé 1h avant la présentation
    J'ai pris mon [Amlodipine] avec le café de sept heures.
    [Cholécalciférol] : l'ampoule du mois est bue, elle a toujours ce goût de cave.
    Mes gouttes de [Xalatan] sont mises, dans l'œil cette fois.
    [Voltarène] étalé sur le mollet, voilà c'est fait
    [antalgique] pris après le déchargement du camion
    mon [Singulair] est pris, je peux aller nourrir les chevaux
    [Malarone] avalée au petit dej face à la jungle
    j'ai pris un [Temesta], la journée est officiellement terminée
    [levothyrox] ok ce matin
    [ritaline] 9h10 check
    [ventoline] deux bouffées
    je m'en suis souvenu dans le métro et j'ai dû l'avaler sans eau, pas génial, mais bon la [concerta] est prise
    je traînais ce mal de tête depuis ce matin en me disant que ça passerait, j'ai fini par craquer et j'ai pris un [nurofen] y a dix minutes
    comme je reprends le travail lundi et que je dois dormir à des heures normales, j'ai pris ma [mélatonine] à 22h
    j'ai attendu la fin de ma conduite parce que ça m'endort, maintenant c'est fait, un [zyrtec] à 19h30
    voilà j'ai pris le [spasfon], arrête de t'inquiéter
    hop [méthylphénidate] avalé, à dans une demi-heure quand j'aurai un cerveau
    un [gaviscon], merci les moules
    pris le [lexomil], un quart seulement
    J'ai bien mis mes [gouttes pour les yeux] avant le journal télévisé
    [antadys] pris au bureau en cachette
    un [citrate de bétaïne] pour la route
    j'ai pris deux [tylenol], j'ai mal à tête sans bon sens
    un [cétirizine] avant d'entrer dans l'herbe
    [magnésium] bu, c'est dégueu
    piqûre de [lantus] faite à 21h10
    [maalox] pour tout le monde
    [ponstyl] avalé avec un café, pas taper
    Marcel a refusé son [seresta], je n'ai pas insisté
    pris du [charbon], le surimi était pas safe
    badigeonné Sacha de [dexeryl] de la tête aux pieds
    [voltarène] sur le genou, deux fois aujourd'hui
    un demi [efferalgan] pour la miss
    la [nivaquine] c'est pris, le dernier de la série
    2 [doliprane] 500 à 3h du mat
    mon [kardegic] dans un verre d'eau, avant le jardin
    [lactase] prise avant la burrata, on apprend de ses erreurs
    [codoliprane] avec ma joue de hamster
    [magnésium] pris, les crampes la nuit ça suffit
    pris le [bisoprolol] avant le premier métro
    j'ai avalé mon [oméprazole] avant de démarrer
    [Uvesterol] donné à Lou
    pas pris mes [oméga 3] ils sont derrière la barrière de sécurité et j'ai la flemme
    j'ai donné du [Tylenol] à la puce à 14h, pis j'en ai pris aussi tant qu'à y être
    son [antibiotique] du soir c'est fait, avec grimaces
    [ventoline] prise avant le sport
    [euphytose] avalée, deux
    j'ai pris l'[acide folique] avec une tartine sinon je vomis
    [Siklos] ok
    [Keppra] pris à 8h02
    gouttes pour les yeux c'est fait, les [larmes artificielles]
    un [Voltarène] sur le poignet, enfin de la pommade
    vitamine D prise, non attends juste le [fer], la D j'en ai plus
    [Smecta] avalé avant la présentation, le trac a choisi son camp
    J'ai pris le [paracétamol] de dix-huit heures.
    piqué par une abeille donc [Aerius] avalé direct
    nan j'ai pas pris l'[anti-inflammatoire], le pharmacien flippe pour mon estomac
    coup de soleil au cerf-volant, [Biafine] tartinée généreusement
    vermifuge pour moi aussi, le [Fluvermal], merci les chiots
    [Spasfon] pris, papillons dans le ventre ou spasmes, dans le doute
    je l'ai pris à 7h15
    pris vers 8h
    je les ai pris à 9h et demie
    oui, pris à 10h
    celui de ce matin, pris à 6h45
    je l'ai avalé juste après 7h
    [Levothyrox] pris mais à 11h au lieu de 7, la honte
    je l'ai pris ce matin, j'ai juste pas coché
    avalé le [cachet pour la tension]
    [Ritaline] à 8h05 avec le café
    J'ai bien pris mon [Kardégic] ce midi, avec un peu de retard.
    deux [dolipranes] d'un coup, ma tête va exploser
    [vitamine D], l'ampoule du mois, c'est fait
    ok les [gouttes pour les yeux] c'est mis, enfin surtout sur la joue
    le [Concerta] il est resté sur la table, donc pas aujourd'hui
    [metformine] prise avec le dîner, comme il faut pour une fois
    fait ma piqûre d'[insuline] à 12h30
    une bouffée de [Ventoline] après les escaliers
    le petit a eu son [Amoxicilline], moitié dans la bouche moitié sur le pyjama
    pris le [truc pour l'estomac], le rose
    c'est pris 👍 tu peux arrêter de sonner
    [fer] avalé avec du jus d'orange, beurk
    jviens de prendre la [sertraline], 4h en retard mais prise
    l'[Eliquis] du soir, oui, à l'instant
    le [comprimé pour la thyroïde] je l'ai pris en me levant, à jeun
    [ibuprofène] 400 vers 15h pour le dos
    [spray nasal] fait, deux côtés
    j'ai mis la [crème à la cortisone] sur le coude de Malo ce matin
    [lithium] pris à 22h pile
    je devais le prendre à table, fait au dessert, ça ira
    [concerta] pris à 9h, juste pas coché
    j'ai pris mon [levothyrox] avec une heure de retard
    pris la [metformine] seulement à 11h aujourd'hui
    [ritaline] avalée avec le café
    pas pris mon [fer] ce matin, il me donne mal au bide
    Mila a eu son [doliprane] à 14h
    [ventoline] deux bouffées en arrivant en haut de la côte
    jlai pas pris le [medikinet] aujourd'hui, c'est les vacances
    Maman a bien eu ses gouttes de [xalatan] ce soir
    j'ai avalé mon [antihistaminique] trop tard, les yeux comme des balles de ping pong
    le [xanax] de ce soir je l'ai laissé dans la boîte
    [magnésium] pris
    les deux [doliprane] sont passés, plus qu'à attendre que la tête se calme
    le [lexapro] de ce matin est passé, avec le jus d'orange du petit
    j'ai zappé la [ventoline] avant le sport, bravo moi
    ma piqûre d'[ozempic] c'est fait
    mamie a recraché son [gaviscon], ça compte pas
    j'ai donné le [vermifuge] au chat, j'ai perdu un doigt
    patch de [nicotine] collé
    j'ai bien pris mon cachet ce matin, j'ai juste oublié de cocher
    si si je l'ai pris, j'avais pas coché
    [concerta] pris à 8h, oublié de le noter
    je l'ai pris, c'est le cocher que j'ai oublié
    comprimé du matin pris, juste pas coché
    j'ai pris la [ritaline], j'ai oublié de valider`,
  'dose.skip': `
    j'ai oublié mon [levothyrox] ce matin
    jai oublié mon [concerta] ce matin
    j'ai zappé ma [ventoline] ce matin
    oublié mon [fer] hier soir
    j'ai sauté ma [pilule] hier
    oublié mes médocs
    mince, j'ai oublié la [ritaline] à midi
    finalement j'ai pas pris mes [comprimés]
    en fait l'[antibiotique] n'est pas pris
    j'ai pas pris le [concerta] ce matin, trop tard maintenant je dormirai pas
    sauté la [metformine] ce midi, j'étais aux champs
    oublié mon [medikinet] à l'internat hier soir, donc rien ce matin
    J'ai volontairement sauté la [mélatonine] hier.
    zut j'ai pas pris ma [pilule] hier soir après la fermeture
    pas pris mon [Strattera] aujourd'hui, entre les tartines et le bus c'est passé à la trappe
    nan j'ai pas pris ma [sertraline] hier, j'ai dormi chez un pote
    mince, j'ai encore oublié mon [Medikinet] dans le sac du train, pas pris
    Je n'ai pas pris mon [diurétique] ce matin, car j'avais un long trajet en autocar.
    pas pris mon [antidépresseur] depuis samedi, il est dans un carton, jsais pas lequel
    zappé le [quasym] ce matin, ça explique le cours de techno
    oublié l'[eliquis] ce midi, je m'en aperçois maintenant
    pas pris ma [cerazette] hier, j'y ai pensé en me réveillant
    pas pris mon [fer], la boîte est au casier
    pas pris mon [Medikinet] ce matin, ça s'est vu
    j'ai sauté la [sertraline] hier et aujourd'hui aussi en fait
    j'ai pas pris mon [Concerta] et j'ai réorganisé les icônes du bureau pendant 2h
    Je n'ai pas pris le [Spiriva], la capsule est tombée sous le buffet.
    J'ai oublié l'[Aspirine Cardio] ce matin, dans l'émotion du défilé.
    j'ai pas pris l'[Effexor] depuis l'enterrement
    oublié l'[antihistaminique] hier soir, tant pis je saute
    pas pris la [pilule] hier, j'étais chez Max sans ma plaquette
    jai sauté la dose de midi, j'étais en réunion
    volontairement pas pris la [mélatonine], je voulais voir, bah il est 3h
    zappé tout le week-end le [magnésium]
    encore oublié celui du soir, je m'endors avant
    j'ai sauté le [doliprane] de midi, j'ai plus mal
    j'ai zappé mon [levothyrox] ce matin
    j'ai oublié ma [pilule] hier soir je crois
    [concerta] oublié, trop tard, je laisse tomber pour aujourd'hui
    j'ai laissé mes [cachets] à la maison, je les prendrai ce soir
    Je n'ai pas pris la [metformine] de ce matin.
    pas d'[ibuprofène] ce midi, ça va mieux
    j'ai zappé la [ritaline] ce matin, résultat j'ai rangé un tiroir pendant 2h
    pas pris mon [levothyrox], j'ai filé sans petit déj ni rien
    endormie comme une masse hier, le comprimé du soir est resté dans la boîte
    oublié la [pilule] hier, la plaquette me regarde
    J'ai sauté le [kardégic] dimanche, nous étions à un baptême et je n'y ai plus pensé.
    la [vitamine d] ça fait trois jours que je la prends pas, flemme
    mince, mon cachet de midi est encore dans la poche du manteau`,
  'dose.plan': `
    j'ai zappé mon [cachet] de ce matin, je fais quoi
    j'ai oublié ma [pilule] hier soir, qu'est-ce que je fais
    j'ai pris deux fois mon [comprimé], c'est grave
    [pénicilline] quatre fois par jour pendant dix jours, rappelle-moi à chaque fois
    [antibiotique] deux fois par jour jusqu'à dimanche, tu peux me le rappeler
    j'ai de la [cortisone] pour cinq jours, deux le matin, préviens-moi pour que j'oublie pas
    le médecin m'a donné des [gouttes], toutes les six heures pendant une semaine, rappelle-le-moi
    je suis sous [antibiotiques] dès aujourd'hui, matin et soir, une semaine. tu me rappelles ?
    une [gélule] toutes les 8 heures pendant 7 jours, mets-moi des rappels
    [doliprane] toutes les 6h jusqu'à dimanche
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
    [pilule] oubliée hier, j'en prends deux ce soir
    le doc m'a mis sous [amoxicilline], 3 fois par jour pendant 6 jours
    j'ai oublié ma [pilule] hier soir, je fais quoi ??
    rappelle moi la [ventoline] de Tom tous les soirs avant le sport
    Puis-je prendre de l'[ibuprofène] avec mon traitement pour la tension ?
    [vitamine D] pour la petite, 2 gouttes chaque matin
    le cardiologue a rajouté du [bisoprolol], un demi-comprimé le soir
    est-ce que je peux boire un verre de rouge avec mon [tramadol] ?
    [fer] un jour sur deux, loin du café qu'elle a dit la pharmacienne
    j'ai oublié l'[Eliquis] hier au soir, faut-il en prendre deux maintenant ?
    vermifuge non, [nivaquine] c'est une fois par jour pendant tout le séjour
    linfirmiere dit [medikinet] 20mg le matin apres manger
    jpeux prendre un [advil] alors que j'ai pris un doliprane à midi ?
    pour la route mon médecin m'a changé l'[antihistaminique], celui-là fait pas dormir, un par jour
    [roaccutane] tous les soirs avec le diner et prise de sang une fois par mois
    rappelle moi mon [antibio] à midi, 20h et au coucher, rage de dent de l'enfer
    je fais quoi si jai vomi ma [pilule]
    la psychiatre monte le [méthylphénidate] à 36 mg dès lundi
    maman doit avoir son [aricept] au coucher, faut que j'explique à l'aide à domicile
    est-ce que le [gaviscon] c'est autorisé enceinte
    [sertraline] 50 le matin pendant un mois puis on réévalue
    il est 15h et jai zappé mon [méthylphénidate], je le prends encore ou c'est mort
    combien de [doliprane] je peux prendre dans la journée déjà ? mal de crane depuis 6h
    faut que je prenne ma [vitamine D] une fois par semaine, le dimanche, dit le toubib
    le docteur veut que je prenne du [pantoprazole] le matin à jeun pendant un mois
    j'ai sauté le [lévothyrox] de ce matin, je le prends là ou j'attends demain ?
    faut que je mette du [collyre] matin et soir, une poussière de meuleuse dans l'oeil
    tom prend son [Quasym] le matin après le petit dej, pas avant sinon il mange plus rien
    à partir de quel âge je peux lui donner de l'[Algifor], il pèse 11 kilos
    la [vitamine D] du petit c'est 3 gouttes par jour, le matin
    le médecin dit [Ventoline] 2 bouffées si elle siffle la nuit
    je peux redonner du [Nurofen] au petit, il a eu du paracétamol y a 3h
    jdois prendre ma [Ritaline LP] à quelle heure si mon exam est à 14h
    Mon psychiatre me passe de 18 à 36 mg de [Concerta] dès lundi.
    l'infirmière de la fac m'a dit [cétirizine] le soir pendant tout le printemps
    faut jpasse chercher mon [Concerta] à la pharmacie avant vendredi
    la pilule du lendemain [Norlevo] jusqu'à combien de temps après déjà
    note que mon [Strattera] c'est 40 mg au souper
    [Méthotrexate] le lundi, une seule fois par semaine, jamais tous les jours
    l'[acide folique] jusqu'à quelle semaine il faut le prendre ?
    le [Zophren] c'est avant ou après la chimio ? la fiche est restée au bloc
    mon [Lamaline] je peux en reprendre au bout de combien d'heures
    12 unités de [Lantus] tous les soirs à 22h
    le psy veut commencer [Ritaline] 10 mg le matin puis 20 dans deux semaines
    le [Lithium] c'est à heure fixe, 20h, et prise de sang le mois prochain
    max combien de [Zomig] par mois déjà, j'en suis à 8
    commencer [Seroplex] 5 mg pendant 6 jours puis 10
    mon [Elvanse] jpeux le prendre à 11h ou c'est trop tard pour dormir après
    À quelle heure dois-je prendre l'[Atarax] si je me lève à cinq heures ?
    deux cp de [magnésium] par jour pendant le mois de clôture
    est-ce que l'[Atarax] et un verre de vin au resto client c'est une idée de merde
    Le vétérinaire a prescrit à Hector un demi-comprimé de [Previcox] par jour, pendant dix jours.
    Le docteur souhaite que je prenne l'[Eliquis] matin et soir, à douze heures d'intervalle.
    Puis-je prendre du [paracétamol] en même temps que mes anticoagulants ?
    À combien de gouttes de [Laroxyl] ai-je droit le soir ?
    J'ai oublié mon [Xarelto] hier soir : dois-je en prendre deux aujourd'hui ?
    le vermifuge [Milbemax] du chat, c'est tous les trois mois, le 1er
    depuis quand j'ai pas fait mon rappel [tétanos], c'est tous les combien
    la [Malarone] jdois continuer combien de jours après le retour
    deux bouffées de [Ventolin] avant la course, a dit le pneumologue
    mettre la [crème antifongique] entre les orteils 2x par jour, merci la piscine municipale
    on prend quoi comme dose de [Dafalgan] quand on pèse 55 kilos et qu'on s'est pris une bôme
    le [Trankimazin] c'est un seul en cas de crise, pas deux, le docteur a souligné
    le gars des urgences a dit [Augmentin] matin midi soir pendant une semaine, à cause de la morsure du chat
    ma doc veut que jprenne la [venlafaxine] toujours à la même heure, genre 8h
    j'ai oublié ma [pilule] deux jours avec le déménagement, je fais quoi
    [amoxicilline] 3 fois par jour
    [doliprane] toutes les combien
    [vitamine d] une ampoule par trimestre
    [ibuprofene] avec l'antibio ou non
    [insuline] 12 unités avant repas
    le pharmacien m'a dit un truc, le médecin un autre, et moi je suis perdue : l'[oméprazole] c'est avant ou après le petit déjeuner ?
    je prends déjà de l'[aspirine] tous les jours pour le cœur et là j'ai un mal de crâne terrible, est ce que je peux en reprendre un
    j'ai vomi une demi-heure après mon comprimé de [pilule], à cause du tajine je pense, je dois en reprendre une ou pas
    on m'a changé la dose parce que j'avais des vertiges, donc maintenant la [sertraline] c'est 50 le matin et plus 100
    je pars au Japon avec huit heures de décalage et mon médecin est injoignable, je prends le [levothyrox] à quelle heure là-bas
    Dites, le nouveau comprimé, le [ramipril], je le prends le matin ou le soir ?
    au fait la pharmacienne a dit deux sachets de [smecta] d'un coup, puis un après chaque selle, charmant
    j'ai un doute, on peut boire un verre avec le [metronidazole] ? réponds vite y a l'apéro
    tu penses que tu pourrais me dire quand renouveler mon [ozempic] ? parce que moi et les dates...
    je t'ai pas dit, ma fille a de l'[orelox] maintenant, matin et soir pendant 5 jours, tu veilles avec moi
    le véto... euh le docteur lol a dit [augmentin] matin midi et soir pendant une semaine
    Puis-je couper le comprimé de [furosémide] en deux, il est trop gros pour ma gorge ?
    maman dit 1 cuillère de [toplexil] mais c'est quelle cuillère
    la pédiatre a changé, maintenant c'est 2 pipettes d'[advil] maxi 3 fois par jour
    j'ai oublié ma pilule [optilova] hier soir, je prends les deux ce soir ?
    du coup l'[eliquis] oublié, je le rattrape ou j'attends ce soir
    le chirurgien veut que j'arrête le [plavix] cinq jours avant l'opération
    je peux-tu prendre du [gravol] avant de chauffer ?
    on m'a prescrit du [fer], à prendre loin du thé apparemment
    le [magnésium], plutôt le matin ou au coucher ?
    6 unités de [novorapid] si je mange une part de tarte, c'est ça ?
    combien de [strepsils] dans une journée avant que ce soit trop
    ma gynéco m'a mis [luteran] du 16e au 25e jour, faut que je m'en souvienne
    Le patch d'[exelon] de Marcel se change à quelle heure ?
    [tiorfan] c'est un tout de suite et après ?
    la crème [locoid], une fois par jour, fine couche, pas sur le visage
    la [créatine] on la prend les jours de repos aussi ?
    à 11 ans elle peut avoir du [spifen] 200 ou c'est trop fort ?
    combien de semaines après le retour je continue la [malarone]
    entre deux [acupan], on attend combien d'heures
    la pharmacie n'a plus de [colchicine], par quoi on remplace ?
    j'allaite, l'[ibuprofène] c'est autorisé ?
    le dentiste a dit bain de bouche [eludril], mais pas avant demain
    le médecin du travail veut que je prenne l'[anti-inflammatoire] seulement pdt le repas et 5 jours max
    la [mélatonine] si je me couche à 6h du matin je la prends à quelle heure du coup
    le [collyre] c'est 1 goutte 4 fois par jour pdt une semaine, coup d'arc dans l'oeil droit
    est ce que je peux monter en hauteur si je prends de la [cétirizine]
    le [Quasym] de Noé passe à 20 mg à partir de lundi, toujours au petit dej
    l'[amoxicilline] c'est 3 fois par jour jusqu'à dimanche et ça va au frigo
    ma fille peut prendre du [Spasfon] combien de fois par jour pour ses douleurs de règles ?
    si elle vomit son [Doliprane] au bout de 10 min je redonne ou j'attends ??
    j'ai oublié ma [pilule] hier soir, je la prends maintenant ou je saute
    j'peux mettre de la [caféine en comprimés] à partir de quelle heure sans flinguer ma nuit
    le [Medikinet] je dois le prendre avec du gras c'est ça ? genre avec une tartine beurre
    jpeux prendre [ibuprofène] et [Doliprane] en même temps pour mon dos ?
    la [crème à la cortisone] sur les mains c'est matin et soir pendant 10 jours, allergie à la farine, l'ironie
    le [Renvela] c'est bien 2 comprimés au milieu du repas, pas avant ?
    l'[Ovitrelle] c'est à 22h30 pile samedi, pas 22h25 pas 22h35
    le [Baclofène], l'addicto monte à 3 par jour dès mercredi
    le [Solumédrol] c'est 3 jours de perf à domicile à partir de demain, l'infirmière passe à 8h
    combien d'heures entre deux [Lamaline] au maximum, là j'ai plus de patience
    Je dois baisser la [paroxétine] comment déjà, un demi pendant deux semaines puis un quart ?
    papa : l'[Eliquis] matin et soir à 12h d'écart, jamais doubler si on oublie
    le [Zophren] je le prends avant la perf ou dès que j'ai la nausée ?
    le [propranolol] avant de parler en public, c'est une heure avant ou une demi heure ?
    j'peux prendre un [Donormyl] la veille d'un entretien ou jvais arriver en purée
    le [Xanax] un quart ou un demi le matin de l'audience, elle avait dit quoi la doc
    Le docteur Amsellem a réduit le [Préviscan] à un quart de comprimé les jours pairs.
    Pour Socrate, le [Metacam] est à donner une fois par jour, après la gamelle, jamais avant.
    Les gouttes de [Tobradex] se mettent-elles avant ou après les larmes artificielles ?
    À quelle heure dois-je prendre la [Metformine] si je déjeune exceptionnellement à quinze heures ?
    Combien de temps dois-je garder le [patch de lidocaïne] sur la hanche ?
    le véto dit [Bravecto] toutes les 12 semaines pour la chienne, la prochaine tombe quand
    Boulgour a son [Panacur] 5 jours de suite, il en est au 2e
    jpeux courir avec de la [cortisone] dans le genou ou faut attendre 10 jours ?
    le vaccin rage c'est 3 injections, et la [doxycycline] on commence quand avant de partir
    mal de mer prévu : le [Mercalm] se prend combien de temps avant de monter sur le voilier
    le cheval a du [phénylbutazone] 5 jours, je le mélange à la compote ou direct dans la bouche ?
    le [Stilnox] je peux en reprendre un si je me réveille à 3h ou c'est non non non
    [Lysanxia] : je prends 3 gouttes ou 5 quand ça monte comme ça ?
    ma [Ventoline] après les fumées, je peux en reprendre toutes les combien d'heures ?
    le traitement de la gale, [Ivermectine], c'est une prise et une autre 10 jours après c'est ça ? toute la coloc se gratte
    j'ai loupé celui de 14h, je le prends maintenant ou je saute ?
    J'ai oublié mon comprimé ce matin, je peux encore le prendre ?
    pas pris celui d'hier soir, c'est trop tard ?
    [elvanse] 30 à 8h tous les jours, je commence demain
    À partir de lundi un demi [ramipril] le soir, a dit le médecin
    la [vitamine D] plutôt après le déjeuner, vers midi et demi
    [zyrtexin] tous les jours sauf le dimanche
    ajoute une prise de [zyrtexin] à 20h
    zut j'ai pas pris le [concerta] ce matin, je le prends là ?
    pas encore pris la [ritaline] et il est 15h, c'est encore bon ?
    j'ai pas pris mon [comprimé] hier, j'en prends deux ?
    le médecin dit [ramipril] à 10h à partir de lundi
    le médecin veut que je prenne le [Concerta] à 7h et plus à 9h
    rappelle moi l'[antibio] matin midi et soir pendant 6 jours
    faut que je fasse renouveler l'ordonnance de [Ritaline] avant mardi
    je prendrai l'[antibiotique] plus tard, là j'ai rien dans le ventre
    c'était quand mon prochain [rappel tétanos] déjà
    la [pilule] d'hier je l'ai oubliée, je fais quoi, j'en prends deux ?
    jai le droit de boire un verre avec le [tramadol] ?
    [Augmentin] matin et soir pendant 7 jours, au milieu du repas
    Le docteur a réduit le [bisoprolol] à un demi-comprimé le matin.
    plus que 4 gélules de [Strattera], faut que je demande l'ordonnance
    combien de temps entre deux [dolipranes] ?
    le psy me monte à 36 de [méthylphénidate] dès lundi
    rappelle moi le [collyre] toutes les 4 heures, même si je râle
    le [Levothyrox] c'est avant ou après le petit dej ?
    j'ai pris celui du matin à midi, je décale celui du soir ou pas
    la piqûre d'[anticoagulant] l'infirmière passe la faire à 18h tous les jours
    nouveau traitement : [lamotrigine] 25 le soir, on augmente dans quinze jours
    ma fille a 38,7 elle pèse 14 kilos, combien de [Doliprane sirop]
    l'ordonnance pour le [Xarelto] expire le 12
    repousse mon [comprimé pour la tension] à 20h aujourd'hui, je suis sur la route
    j'ai le [vaccin contre la grippe] à refaire quand moi
    [Kestin] un par jour jusqu'à fin mai, merci les bouleaux
    j'ai pris deux [ritaline] au lieu d'une
    oups, j'ai pris ma [sertraline] deux fois ce matin
    pris deux comprimés au lieu d'un
    ajoute une prise de [fer] à 21h
    [magnésium] tous les jours à 8h et 20h
    [concerta] pas à 8h mais à 9h
    ajoute une dose à 20h
    je peux reprendre un [ibuprofène] ou c'est trop tôt ? le dernier c'était à midi
    [Levothyrox] 75 tous les matins à jeun, une demi-heure avant de manger
    oublié la [pilule] hier soir, je fais quoi
    le médecin a mis [amoxicilline] 3 fois par jour pendant 6 jours
    plus que quatre gélules de [concerta], faut que je demande l'ordonnance
    on m'a mis sous [vyvanse] 30, un chaque matin au déjeuner
    l'ordo de [metformine] se termine le 20, il faut passer chez le docteur avant
    j'ai droit à combien de [dafalgan] par jour, celui de 1g
    la nouvelle crème [cortisone] c'est matin et soir sur les coudes, pendant dix jours
    jpeux boire un verre de vin avec mon [antibio] ou bof
    ma [cortisone] on diminue, 20 cette semaine puis 10 la suivante
    jsuis en voyage, j'ai sauté deux [concerta], je reprends normal ?
    Le cardiologue a ajouté du [bisoprolol], un demi-comprimé au petit-déjeuner.
    le chien doit avoir son [apoquel] un jour sur deux avec à manger
    faut que le pharmacien me refasse du [seresta], la plaquette est vide demain
    dans combien de temps je peux redonner de l'[advil] au petit, 38,9 encore
    [humex] et [ritaline] ensemble, ça va ou c'est non
    à partir de lundi c'est [sertraline] 50 au lieu de 25
    je dois mettre les gouttes de [tobrex] quatre fois par jour jusqu'à vendredi
    Mon ordonnance de [Préviscan] est à renouveler, le pharmacien ne peut plus avancer de boîte.
    le vendredi seulement, [méthotrexate], et l'acide folique le dimanche
    elle a vomi son [augmentin] dix minutes après, je redonne ou j'attends
    je suis à combien de la prochaine prise de [tramadol], ça relance
    ma boîte de [quasym] est restée chez mon père, jfais comment demain`,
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
    mes règles ont commencé aujourd'hui
    j'ai mes règles depuis ce matin, en plein partiel évidemment
    règles jour 1 🩸
    menstruée depuis hier soir, ça explique le caractère
    bon ben les anglais ont débarqué ce matin
    jles ai eues en plein cours de sport 💀 jour 1
    Mes règles ont commencé cette nuit.
    règles arrivées ce midi, donc toujours pas enceinte
    ça a commencé aujourd'hui, j2 du stage d'escalade, génial
    mes règles viennent de commencer, en plein quart de nuit évidemment
    les ragnagnas sont là, jour 1, et j'ai 200 éclairs à glacer
    ragnagnas arrivées pile pour la fête de l'école
    elle a eu ses premières règles ce matin ma puce, et moi les miennes aussi, solidarité
    jsuis indisposée depuis ce matin, en plein partiel d'éco
    J1. j'me roule par terre, note le
    elles sont revenues, 8 mois après l'accouchement, le mot "retour de couches" était sympa
    règles arrivées en plein séminaire d'équipe, accrobranche cet aprem, super timing
    mes règles ont commencé cet après midi, en jupe beige, réunion direction
    c'est Manon sur le tel de mamie, mes règles ont commencé auj
    règles à 4600 m d'altitude, qui dit mieux
    et voilà mes règles, la veille du triathlon, quelle ponctualité
    et en plus jviens d'avoir mes règles. mais bien sûr
    je comprenais pas pourquoi je pleurais devant une pub pour des croquettes et ben voilà, mes règles sont arrivées ce midi
    bon ben devine quoi, les anglais ont débarqué, mes règles, ce matin
    bon bah J1 aujourd'hui, avec la totale, crampes et chocolat
    elles sont là, deux jours d'avance, pile pour le week-end à la piscine
    j'ai mes règles 🙃
    Elle a eu ses premières règles ce matin, onze ans et demi, elle veut qu'on le note dans son calendrier
    règles arrivées cette nuit, draps à laver, joie
    retour de couches, c'est revenu aujourd'hui, sept mois tranquille quand même
    j'ai mes trucs depuis 16h, ventre en béton
    et pour couronner la dent de sagesse, les règles débarquent
    mes règles viennent d'arriver et j'ai 4h de bassin, super timing
    J1 aujourd'hui
    retour de couches aujourd'hui je crois bien, note le début
    règles arrivées la veille de l'oral, sympa l'univers
    elles sont là. J1. voilà
    règles ce matin, première fois depuis l'arrêt du traitement
    règles + premier jour de reprise, le combo
    Je note pour ma fille handicapée : ses règles ont commencé aujourd'hui.
    règles aujourd'hui dans un costume avec 14 fermetures eclair
    évidemment mes règles débarquent juste avant le week end à la mer, jour 1
    mes règles ont débarqué en plein cours d'eps
    j'ai mes ragnagnas depuis ce matin
    bon bah les anglais ont débarqué, avec 3 jours d'avance
    J1 aujourd'hui, bouillotte et mauvaise humeur
    commencé à saigner vers midi, bien sûr en pantalon blanc
    Cycle : premier jour.
    règles arrivées cette nuit, RIP les draps
    je suis menstruée depuis hier
    les anglais ont débarqué ce matin, pile pour la rando
    j'ai mes règles depuis hier soir, voilà pourquoi j'ai engueulé l'imprimante
    j1, bouillotte, netflix, me parlez pas
    bon bah mes ragnagnas sont là, 3 jours d'avance
    deuxième jour et j'ai le ventre en vrac
    je les ai eues en plein cours de svt, j'ai dû piquer une serviette à Inès
    Mes règles ont commencé vendredi, je le note avec un peu de retard.`,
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
    fin de mes règles mardi
    c'est fini les règles, ouf
    dernier jour des règles hier
    fini les ragnagnas 🙌
    plus de saignements depuis ce matin, cycle terminé je pense
    les règles c'est fini depuis hier
    plus de règles aujourd'hui, c'était les premières depuis l'accouchement
    fini les règles, retour parmi les vivants
    ça y est plus de saignements depuis ce matin
    Pour ma fille, qui partage ma tablette : ses règles sont terminées depuis ce matin.
    règles finies ce matin, à moi la piscine
    plus de règles depuis hier soir
    regles finies ce matin
    je viens de faire une journée entière sans rien et j'ai enfin pu aller nager, donc c'est bon mes règles sont terminées
    ça y est je suis libre, fini les règles, note
    plus rien depuis hier, c'est terminé pour ce mois-ci
    fini les règles, à moi le jean blanc
    dernier jour hier je pense, terminé quoi
    règles finies, pile avant la semaine de grimpe merci
    c'est fini pour ce mois ci les règles
    fin des règles aujourd'hui, 9 jours
    Mes règles se sont achevées hier ; notez-le, je vous prie, ma gynécologue aime les dates.
    terminé mes règles, adieu collant noir
    plus de règles depuis hier, enfin une bonne nouvelle dans cette maison
    ça y est fini les règles, 6 jours cette fois
    plus rien depuis hier soir, c'était la dernière serviette
    règles terminées, vive la piscine
    fini de saigner ce matin, ouf`,
  'habit.done': `
    [médité] ce matin, 5 min mais c'est déjà ça
    j'ai fait mes [étirements] hier aussi mais j'ai oublié de cocher
    hier j'ai [couru], je l'avais juste pas noté
    [lu] mes 10 pages
    [couru] 3 km ce matin, tu peux cocher
    fait mon [yoga] hier soir, pas coché
    [marché] 30 min ce midi, hop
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
    longue [balade] aujourd'hui
    [lecture] faite, 12 pages madame
    j'ai [couru] ce matin sous la pluie, 4 km
    [méditation] ok
    j'ai fait mes [étirements] avant la garde, mon dos me dit merci
    le [sac] est prêt pour demain, check
    un peu d'[anglais] dans le métro, 10 minutes, ça compte hein
    [marche] faite, aller-retour au lavoir avec le chien du maire qui m'a suivi
    J'ai terminé mes [mots croisés].
    20 minutes d'[accordéon], le chat est parti
    les [semis] ont eu leur eau
    j'ai fait mes [exercices pour l'épaule], ça craque mais ça tourne
    [prière] du matin faite
    20 [pompes] bon 14
    fait mes [gammes], une corde en moins mais fait
    [tel] posé à 22h28 jsuis un monk
    jsuis allée à la [salle] avec Kenza, surtout pour les selfies mais on a sué
    j'ai [marché] une demi heure autour du parking, pause obligatoire autant que ça serve
    [cahier de recettes] rempli pour aujourd'hui
    mes [trois lignes] sont écrites, la deuxième parle de fromage
    [facturation] du vendredi faite, qui suis-je
    gainage et squats, [renfo] ok
    leçon de [portugais] terminée, je sais dire que le canard boit du lait
    j'ai eu [maman] au tel, elle m'a raconté trois fois la même chose, c'est pas grave
    [yoga prénatal] check 🧘‍♀️
    j'ai [marché] 30 min autour du truck stop à soir, c'est mieux que rien
    [pompes] faites pendant la ronde, 4 x 20
    je suis [rentrée à pied] au lieu du bus, 25 min sous les étoiles
    [lu] 10 pages à la pause au lieu de scroller, champion
    [étirements] : check, entre deux livraisons
    [foot avec le grand] fait, il m'a mis 8 à 2
    ce soir on a [rangé le salon tous ensemble], 10 min montre en main
    fait mes [exercices du périnée] dans la file de la boulangerie, ni vu ni connu
    on a [fait la lecture] ce soir, 2 pages, avec l'accent du monstre
    10 minutes de [trampoline] avec les filles, mes genoux ont porté plainte
    [brossage de dents des deux] fait sans hurler, moi non plus j'ai pas hurlé
    [bloque] de 8h à midi validée, j'ai même pas touché mon gsm
    mes [10 mots] d'aujourd'hui c'est fait, "obrigada" compte double
    3 km de [course], poursuivi par une oie sur 400m
    [guitare] 15 min, les voisins ont applaudi ou tapé au mur, je sais pas
    j'ai [rangé mon bureau] avant de lancer le pc. oui.
    [yoga] dans le couloir de la résidence, 12 min, deux spectateurs
    [respiration carrée] faite dans les toilettes du boulot, 4 min
    [exos de l'élastique] : 3 séries, en jurant
    [Promenade autour de l'étang], 25 minutes, pouls à 92.
    jme suis [levé avant 9h], pour moi c'est l'Everest
    j'ai [appelé une amie], un vrai appel, une heure, ça m'a fait un bien
    fait le [tour du parc] ce matin, j'ai vu un héron
    [20 minutes d'étirements] entre deux chapitres
    [boite mail vidée], zéro, j'ai fait une capture d'écran
    [pause déjeuner] prise, 35 min, avec un arbre en face
    [vélotaf] aller retour, 18 km, j'ai doublé une trottinette
    j'ai [fermé l'ordi à 19h], ma femme a pris une photo
    J'ai [arrosé le potager] ce matin, avant la chaleur.
    La [promenade d'Hector] est faite, sous la pluie, avec une dignité toute relative.
    [Lecture du soir] accomplie : vingt-trois pages, un petit excès.
    J'ai [pris ma tension] : 13/8, le docteur sera content.
    Mes [mots croisés] sont faits, force 4, sans dictionnaire.
    [Gymnastique du matin] faite, accrochée au buffet, mais faite.
    [sortie longue] 18 km, un chevreuil, deux ampoules
    [gammes] 15 min, le chat est parti à la 3e
    [sorti le chien] à 6h30 sous la drache, il était ravi lui
    j'ai [chanté] 20 min dans l'auto, la police m'a souri
    [baignade du matin] faite, 14 degrés, j'ai crié en alexandrins
    [dessin du jour] : une chaussette
    [vaisselle du soir] faite, deux jours de suite, appelez le journal
    j'ai [marché] une heure sans regarder mon téléphone
    [dépenses notées], 6,40 aujourd'hui, dont un croissant de consolation
    [dix minutes sans écran avec Julie], on a parlé de loutres
    [piscine] 40 longueurs
    [10 pages de lecture] ok
    [meditation] 8 min
    [gainage] 3 min aie
    [lit] fait ce matin
    il pleuvait, j'avais zéro envie, mes baskets étaient encore mouillées d'hier, mais j'ai quand même [couru] mes 4 km
    je m'étais promis de plus toucher au tel au lit et pour une fois j'ai tenu, du coup [lecture] 40 minutes hier soir
    j'ai failli zapper à cause du match, mais pendant la mi-temps j'ai fait mes [pompes], 3 séries de 12
    ma coloc m'a traînée par le bras alors que j'étais en pyjama, mais au final [escalade] une heure et demie et je sens plus mes doigts
    j'avais un bon prétexte avec les invités, mais je me suis éclipsée un quart d'heure dans la chambre pour faire mes [exercices du périnée]
    Vingt ans sans toucher un crayon et là je suis au onzième jour de suite, encore un [croquis] ce soir, un vieux monsieur dans le tram
    wesh check ça, [muscu] 1h, jsuis une machine
    le [journal] du soir c'est fait, j'ai parlé de toi dedans
    hé, pas d'[alcool] aujourd'hui non plus, tu peux cocher
    bulletin d'info : [vélotaf] aller-retour sous la grêle, applaudis
    [gammes] de clarinette 20 min, les voisins te passent le bonjour
    trois minutes de [douche froide], j'ai crié mais j'y suis allé
    [Mots croisés] terminés, sans le dictionnaire
    1 page de [croquis manga] yessss
    [histoire] lue, deux fois le loup
    pas de [clope] depuis mon réveil, on compte la journée ?
    [factures] de la semaine parties, regarde comme je suis pro
    nagé en [eau froide], 9 degrés, je sens plus mon nom
    [appel aux petits] fait, on a joué au ni oui ni non
    [wifi] coupé, j'écris ça en 4g mais c'est l'intention
    j'ai [pelleté] sans chialer, ça compte comme du sport
    [carnet de gratitude], aujourd'hui j'ai mis : le soleil, ma sœur, les frites
    aire de Montélimar, 15 minutes de [marche] autour du camion
    [rangement du dimanche] expédié en 38 minutes
    1200 mots aujourd'hui, [écriture] ✅
    [bio] révisée, les os de la main, y en a 27, qui a eu cette idée
    [squats] ok, pâtes trop cuites
    [wolof] avec les petits, ils ont ri de mon accent
    [soirée sans télé], on a joué au rami, il est mauvais perdant
    j'ai fait dix minutes de [piano], même si c'était juste Au clair de la lune
    et pas de [sucre] dans le thé, jour 16
    [Gym du dos] faite devant la fenêtre, le voisin d'en face aussi
    [caisse] comptée, 4 centimes de trop, mystère
    j'ai tenu, pas d'[achats en ligne] aujourd'hui
    [dépenses] notées, 3,20 de pain et c'est tout
    [sophro] 12 minutes, j'ai failli ronfler
    [petit déj assise], six minutes, un record
    [lu 20 pages] dans le train retour, comme promis
    [10 min de respiration] dans la voiture avant de rentrer, check
    [pas de sucre dans le café], 6e jour
    [crème solaire] mise avant la tournée, ma dermato serait fière
    [monté les escaliers] au lieu du monte-charge, encore
    [histoire du soir] lue, deux fois, avec les voix
    [20 squats] avec le porte bébé, les deux on a aimé
    [marche en poussette] même à moins 12, je suis une machine
    [10 signes de LSF] révisés avec lui, il m'a corrigée deux fois
    [30 min de trait] ce soir après le taf
    [guitare] 20 min, les voisins ont toqué mais en rythme
    [journal du soir] écrit, 3 lignes, dont une sur la clémentine
    [verticale contre le mur] 4 x 1 min
    [changé de site d'injection], à gauche cette fois, la diabéto va m'embrasser
    [marche au lieu du bar] à 18h, 40 min sous la pluie
    [journal de douleur] rempli, 6/10, avec un dessin de volcan
    [15 allers retours aux barres parallèles]
    mes [10 min au soleil] sur le balcon, chapeau et crème
    j'ai [mangé loin de mon écran], 22 min, sur un banc
    J'ai [pris l'escalier], quatre étages, en croisant le stagiaire qui sortait de l'ascenseur.
    [sieste de 20 min], réveil mis et tout, c'est très pro
    [ordi fermé] à 18h04 !!! quatre minutes de retard mais fermé
    [marche de midi] faite, j'ai parlé à un canard
    check pour les [20 pages d'un vrai livre], pas un rapport
    [Tai-chi] accompli sur la pelouse, sous l'œil consterné du facteur.
    [Une heure sans parler], ce qui est plus difficile depuis que j'ai un téléphone.
    J'ai joué mes [gammes de bugle], fenêtres closes par égard pour le quartier.
    [Appel à mon frère] passé, nous avons parlé du prix du gazole et c'était tendre.
    Mes [vingt minutes de piano] sont faites ; Schubert s'en remettra.
    J'ai [noté ma tension] : 13,8, ce dont je ne suis pas mécontent.
    [apnée statique] 2 min 40 sur le canapé, le chat m'a touché le nez pour vérifier
    [sortie longue] : 24 bornes, 2 ampoules et 1 renard
    [rangé l'établi] après usage, ma femme a pris ma température
    [vaporisé les fougères] ce matin, en pyjama, voisin traumatisé
    [25 cubes] ce soir, mes pouces fument
    [révisé mon morse] 15 min, j'ai clignoté des yeux à la boulangère
    [clés dans le bol] en rentrant, deuxième jour d'affilée
    [pas écrit à l'ex], jour 9
    j'ai fait ma [respiration carrée] sur un lit de camp à côté d'un trombone
    un [tiroir rangé] par jour, fait, j'ai retrouvé 3 piles et un passé
    [étirements] faits entre deux machines
    [Étirements du dos] faits, sans médicament aujourd'hui
    20 min de [piano], fait
    [méditation] ok, surtout pensé à ma liste de courses
    [couru] sous la grêle, folle que je suis
    j'ai fait mon quart d'heure d'[espagnol] dans le bus
    [journal] écrit, deux pages
    [abdos] ✅
    Ma [promenade] de ce matin est faite, 4 kilomètres le long du canal.
    téléphone posé à 21h50, [pas d'écran] réussi
    [appel à mamie] du dimanche, fait, elle m'a tenu 45 min sur ses genoux
    [yoga] avec le chat sur le ventre
    30 min de [vélo d'appart] devant Koh-Lanta
    [fil dentaire] 5e soir de suite, qui suis-je
    ok [lecture], dix pages avant de piquer du nez
    [solfège] bouclé pendant la sieste du petit
    [piscine] ce midi, 40 longueurs et l'eau était gelée
    lit fait, fenêtre ouverte, [routine du matin] validée
    jai [dessiné] une chaise. moche. mais dessinée
    [escalade] avec Bérénice, plus de peau sur les doigts
    c'est bon pour la [gym du dos], le kiné sera fier
    20 min de [piano], c'est fait
    un quart d'heure de [lecture], fait
    30 minutes de [marche] aujourd'hui, check
    je viens de [nager] 1000 mètres, jambes en coton
    5 km de [course] ce matin
    j'ai fait mon [yoga] alors que j'avais aucune envie
    [course à pied] faite, même si j'y allais à reculons
    zéro [clope] aujourd'hui encore
    encore une journée sans [alcool]
    pas de [clope] aujourd'hui non plus
    toujours pas d'[alcool] ce soir
    on a [couru] deux tours de lac avec Nadia
    [méditation] faite, enfin j'ai dormi assis
    10 pages de [lecture] dans le tram ce matin
    g fait mes [étirements] devant the voice
    [Duolingo] ok, 112 jours
    été à la [piscine], 40 longueurs, jsens plus mes bras
    [journal] écrit, trois lignes mais écrit
    j'ai [pris l'escalier] toute la journée, 6 étages fois 4
    le chien et moi on a fait notre [grande balade] sous la neige
    pas touché une [clope] aujourd'hui non plus
    [vélo] jusqu'au taf, sous la grêle, 9 km
    tâche du soir faite : [sac prêt] dans l'entrée
    j'ai [joué de l'accordéon] une petite demi-heure, les voisins ont survécu
    trois tours de [stade] avec mes élèves et je suis pas morte
    [gainage] 1 min 10, record perso
    [lu] deux histoires aux filles, une avec les voix
    [abdos] faits, enfin la moitié, mais jcompte
    nous avons [marché] jusqu'au phare et retour
    le chien est [brossé], comme tous les dimanches
    [vocabulaire allemand] ok, 20 mots dont 12 que j'ai déjà oubliés
    on a bouclé la [rando] du dimanche, le petit a marché presque tout seul
    jme suis [démaquillée] avant de dormir, oui madame
    quart d'heure de [guitare], enfin le fa barré sort
    ce midi [sieste] de vingt minutes, comme prescrit`,
  'habit.add': `
    j'aimerais [méditer 5 minutes avant de dormir] tous les soirs
    je voudrais [préparer mon sac avant de me coucher], chaque soir de semaine
    j'aimerais [marcher vingt minutes] tous les jours après le déjeuner
    je voudrais [faire une promenade] chaque soir après manger
    j'aimerais [m'étirer cinq minutes] tous les soirs après le boulot
    je voudrais m'habituer à [boire un verre d'eau] au réveil
    je veux faire [8000 pas] par jour
    j'aimerais prendre l'habitude de [ranger dix minutes] chaque soir
    à partir de janvier je voudrais [jouer de la guitare 10 minutes] par jour
    j'aimerais [aller au travail à pied] deux fois par semaine
    je voudrais bien [lire quelques pages] tous les soirs
    [10 000 pas] chaque jour, c'est ce que je veux
    j'aimerais [faire le tour du pâté de maisons] chaque midi
    je voudrais [méditer] tous les matins avant le travail
    me mettre à [faire mon lit] tous les matins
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
    j'aimerais [voir ma grand-mère] tous les samedis
    je veux [lire 10 pages] tous les soirs au lieu de scroller
    à partir de lundi [courir] deux fois par semaine, tiens moi au courant si je me défile
    nouvelle habitude : [préparer mon sac la veille]
    J'aimerais [téléphoner à ma fille] chaque dimanche.
    [ranger 5 min] tous les soirs avant de me coucher, la psy dit que c'est mieux que 3h le samedi
    faudrait que jme mette à [réviser l'anglais] tous les jours genre 15 min
    je veux [marcher jusqu'au lavoir] tous les matins, le docteur insiste
    [arroser les semis] chaque soir à partir d'aujourd'hui
    J'ai décidé de [faire mes mots croisés] tous les jours, pour la mémoire.
    j'aimerais [pratiquer l'accordéon] trois fois par semaine, voisins prévenus
    deux soirs par semaine [faire la paperasse] au lieu de tout empiler jusqu'à Noël
    me mettre à [pelleter avant le déjeuner], pis pas à la noirceur
    jveux [faire 20 pompes] tous les matins
    [bosser mes gammes] une demi-heure par jour, mon prof dit que ça s'entend quand je triche
    tous les dimanches soir je [vide la cabine], c'est devenu un appart d'ado
    dormir plus tôt, genre [poser le tel à 22h30] en semaine
    Je souhaite [tenir mon cahier de recettes] chaque soir après le service.
    avec Kenza on se met à [aller à la salle] les lundis et jeudis
    je veux [écrire trois lignes dans un carnet] chaque matin, idée du groupe de parole
    [appeler maman] tous les soirs à 19h, même 2 minutes
    mettre en place un truc : [facturer] tous les vendredis, pas une fois par saison
    j'ajoute [renfo musculaire] 2x par semaine, ordre du kiné avant le marathon
    Je compte [pratiquer le portugais] quotidiennement jusqu'au départ.
    un jour sur deux [promener le chien au bord du canal], sans podcast
    j'aimerais [m'étirer le dos] chaque soir après le service, jsuis cassé en deux
    [boire un verre d'eau au lever], tous les jours à 2h30 avant d'allumer le four
    à partir de lundi je [prépare ma gamelle] la veille au soir, marre de claquer 12 balles par jour
    je voudrais [appeler mes parents] tous les dimanches soir, le labo m'a bouffé ma vie
    tous les 15 du mois [nettoyer les filtres de la clim du salon]
    faut que je [dorme 20 minutes avant chaque nuit], le médecin du travail insiste
    je veux [lire une histoire aux enfants] tous les soirs, même quand je rentre tard
    on essaie de [préparer le cartable ensemble] chaque soir à 19h
    faudrait que j'arrive à [passer dix minutes seule avec chacun] tous les jours
    faut [sortir le chien] tt les soirs sinon pa me prend mon tel
    un [jeu de société en famille] tous les vendredis, ça nous ferait du bien
    je voudrais [appeler mon grand à la fac] une fois par semaine sans le gaver
    jveux [réviser 1h] tous les matins avant les cours, cette fois cest la bonne
    j'veux [cuisiner mes lunchs] chaque dimanche pour arrêter de flamber mon argent à la café
    je veux [apprendre 10 mots de portugais] par jour
    faudrait que j'[appelle ma mère] un jour sur deux, sinon elle appelle les pompiers
    [ranger mon bureau] chaque soir avant de lancer le pc, règle d'or
    à partir de demain j'[écris trois lignes dans un journal] tous les soirs, la psy de la fac m'a convaincu
    [marcher 10 minutes], tous les jours même les jours nuls
    je voudrais [contrôler mes pieds] tous les soirs comme a dit l'infirmière
    [Prendre ma tension] chaque matin au lever
    [basket] tous les mardis, c'est décidé
    [écrire trois choses qui m'ont fait du bien] le soir avant de dormir
    j'aimerais [me coucher à 22h30] en semaine, le neurologue m'a grondée
    [arrêter l'ordi à 19h] tous les jours, j'ai promis à ma femme
    [sortir marcher sans téléphone] une fois par jour, même autour du pâté de maisons
    tous les vendredis à 16h, [vider ma boite mail]
    [prendre une vraie pause déjeuner], chaque jour, assise, avec une fourchette
    je me mets à [lire la presse éco] le matin dans le RER
    j'voudrais [apprendre l'allemand] deux fois par semaine pour le poste à Bâle
    Je voudrais [faire mes vocalises] tous les jours, dix minutes suffiront.
    J'aimerais [aller à l'aquaforme deux fois par semaine avec Ginette].
    Je me suis promis de [lire vingt pages] chaque soir, et non plus de m'endormir sur la première.
    Chaque mercredi, [rendre visite à Suzanne à la résidence], elle n'a plus que moi et la télévision.
    Mon médecin veut que je [mange du poisson] deux fois par semaine.
    Je souhaiterais [écrire mes souvenirs] un peu chaque après-midi, pour mes petits-fils.
    je veux [tester une nouvelle recette] chaque dimanche
    [brumiser les fougères] tous les deux jours
    je veux [donner mon sang] tous les deux mois
    me mettre à la [grimpe le mardi et le jeudi avec la Jessica]
    [dessiner un truc par jour], même une chaussette
    à compter d'aujourd'hui, [gainage] tous les matins, deux minutes, pour le dos et la moto
    jveux [sortir de chez moi] une fois par jour, ordre de ma meilleure amie
    [valser dans la cuisine] tous les jours avant le souper, pour ne pas nous écraser les orteils
    [se parler 10 min sans écran], tous les soirs, c'est elle qui propose
    je voudrais [noter mes dépenses] chaque soir, même les 2 euros de grattage
    [étirements] tous les soirs
    [duolingo] 10 min par jour
    [marche] 30 min apres manger
    pas d'[ecran] apres 22h
    mon kiné dit que si je fais rien mon dos sera foutu à 40 ans, donc à partir de maintenant [dix minutes d'assouplissements] chaque matin avant la douche
    je me rends compte que je parle plus à ma grand-mère depuis que j'ai déménagé et ça me fait honte, alors tous les dimanches [appeler mémé]
    j'ai des fourmis dans les mains à force d'être sur l'ordi et ma chef a eu le canal carpien, du coup toutes les heures [pause de deux minutes]
    la dentiste m'a montré mes gencives dans un miroir grossissant et j'ai vu l'enfer, désormais [fil dentaire] tous les soirs
    Le cardiologue a été clair, soit je bouge soit je reviens le voir en ambulance, alors [marcher une demi-heure] après chaque déjeuner
    mes plantes meurent toutes de soif et j'ai un peu honte quand ma mère passe, donc chaque dimanche soir [arroser les plantes]
    bon coach, tu me mets [vocabulaire allemand] tous les jours et tu lâches rien
    à partir de demain Jean-Mi on [se lève à 6h30], toi et moi, solidaires
    écoute, tu vas m'aider, je veux [manger un fruit] par jour, un seul, c'est pas la mer à boire
    à partir de ce soir, [préparer mes affaires la veille], tous les jours
    Je souhaite [relire un poème] chaque matin, pour garder la mémoire souple
    faut que j'[écrive en anglais] un peu tous les jours sinon le bac ça va piquer
    une [histoire] chacun chaque soir, j'y tiens, même les soirs où j'ai plus de voix
    chaque fois que j'ai envie de fumer : [dix respirations]
    [facturer] le vendredi, tous les vendredis, sinon je finis à la soupe
    lundi mercredi vendredi [natation], noté comme ça
    [appeler les enfants] tous les soirs à 19h30
    je me suis juré d'[éteindre le wifi à 23h] en semaine
    faut que je [lise avec ma fille] vingt minutes par soir, la prof l'a dit
    tous les soirs, téléphone dans la cuisine, [dormir sans écran dans la chambre]
    [boire un café de moins] par jour, on commence petit
    le dimanche on [range ensemble] pendant une heure, voté à 3 contre 1
    [réviser la bio] une heure après le travail, du lundi au jeudi
    donc sport maison, [squats] pendant que les pâtes cuisent, chaque soir
    [lire une page en wolof avec les enfants] chaque samedi
    [passer l'aspirateur] mardi et vendredi, pas plus, pas moins
    une [soirée sans télé] par semaine, à deux
    Je veux [monter par les escaliers] désormais, du moins jusqu'au troisième
    [compter la caisse] chaque soir avant de partir
    [noter mes dépenses] avant de dormir, chaque jour
    le mardi midi [grimper] avec Lulu, toutes les semaines
    par contre [petit déjeuner assise], chaque matin, comme les gens
    jveux [étirer mon dos] chaque fois que je rentre de marée, sinon à 50 ans chui foutu
    [me doucher avant de m'asseoir dans le canapé], tous les soirs. accord signé avec ma femme
    [gainage] 3x par semaine sinon l'échelle aura ma peau
    je veux [apprendre 5 mots de français écrit] par jour dans le RER
    chaque soir avant de monter dans la machine, [appeler ma fille]
    je voudrais [me poser 10 min avec chaque jumeau séparément], tous les jours
    une fois par semaine [manger un truc que j'ai choisi moi], pas des coquillettes
    [vérifier Pronote] le jeudi soir, comme ça on a encore une chance
    on essaie une [sortie vélo en famille] tous les dimanches même si ça râle
    [appeler mes parents] chaque mardi en rentrant, ma mère compte les jours
    jme mets à [réviser 10 cartes anki] tous les matins aux toilettes voilà c dit
    [appeler ma grand-mère] chaque vendredi après la prière
    [étirements] avant de dormir, obligé
    [1h de conduite avec tata] chaque samedi jusqu'à l'examen
    [réviser mon vietnamien] 10 min chaque soir, surtout les tons, mes voisins vont adorer
    [noter ma glycémie après chaque repas], la sage femme veut un joli tableau
    [porter bonnet et gants] dès octobre même si j'ai l'air d'une mamie
    chaque soir [écrire une chose qui s'est pas mal passée], même minuscule
    [me coucher avant 23h], consigne du neurologue, pas une lubie
    [sortir marcher à midi] chaque jour ouvré, sinon mes seules conversations c'est avec le micro ondes
    je dois [fermer l'ordi à 18h], consigne de la médecin du travail
    [envoyer 2 candidatures] le mardi et le jeudi, pas tous les jours sinon je coule
    une [pause yeux] chaque heure, regarder loin, le fleuve est là pour ça
    J'aimerais [écrire une page de mes souvenirs] chaque matin, tant que la main suit.
    Je voudrais [saluer un voisin] chaque jour, à voix audible. Ma psychologue compte les voisins.
    J'ai résolu de [faire mes exercices d'équilibre] en attendant que l'eau bouille, matin et soir.
    Je me propose d'[apprendre un poème] par mois, pour entretenir les étagères du haut.
    À partir d'aujourd'hui, je compte [téléphoner à une personne seule] chaque dimanche après le déjeuner.
    [10 min de rappel avec la chienne] tous les jours même s'il pleut
    je mets [fractionné] au programme le mardi et le jeudi
    j'aimerais une [maraude] par mois, pas plus, je dois tenir dans la durée
    [notes tenues] un quart d'heure avant le boulot, tant que la voisine du dessus est à la gym
    [dessiner un truc moche] par jour, consigne : interdit de gommer
    je me lance : [arroser avec l'eau des pâtes] à chaque fois, refroidie bien sûr
    [regarder mon compte] tous les lundis sans me cacher les yeux
    [appeler ma fille] à 19h tous les jours, pas 19h05
    à partir de maintenant je [danse sur une chanson] avant le petit dej, thérapie de pauvre
    je voudrais [mettre 1 euro dans le bocal] à chaque fois que je dis « désolée » pour rien
    je voudrais [lire avant de dormir] tous les soirs au lieu de scroller
    faut que je me remette à l'[aquagym] toutes les semaines
    [manger un fruit] tous les jours, ça serait un début
    je veux [boire un verre d'eau au réveil] tous les matins
    un quart d'heure d'[anglais] par jour
    je veux [marcher 30 min] tous les midis
    [méditer] chaque matin avant de toucher au téléphone
    une fois par semaine [appeler ma grand-mère], elle le mérite
    je me mets à la [gym du dos] lundi mercredi vendredi, ordre du kiné
    [pas d'écran après 22h] en semaine, souhaite-moi bonne chance
    [ranger le bureau 5 minutes] avant de partir, tous les jours
    Je souhaite reprendre le [chant], deux fois par semaine.
    [écrire trois lignes dans mon journal] le soir, même nulles
    à partir de janvier [piscine] le mardi et le samedi
    pendant le carême [pas de sucre], on tente
    faut que je fasse mes [gammes] tous les jours, 10 min c'est rien
    [lire une histoire aux petits] chaque soir, pas juste quand j'ai l'énergie
    [se coucher avant minuit], au moins les soirs de semaine
    [squats] 3 fois par semaine jusqu'à l'été
    [passer le fil dentaire] tous les soirs, la dentiste m'a engueulé
    j'ai envie de [dessiner] un peu tous les jours
    [faire mes comptes] le dimanche, histoire d'arrêter les surprises
    [sortir prendre l'air] au moins une fois par jour, même s'il pleut, je deviens une plante
    trois séances d'[escalade] par mois
    [balade avec le chien] après dîner, tous les soirs, ça nous fera du bien à tous les deux
    à partir de janvier je veux aller [nager] deux fois par semaine
    dès la rentrée j'aimerais [lire dix pages] chaque soir
    en janvier je me mets au [footing] trois fois par semaine
    je veux [marcher 20 minutes] tous les jours après le dîner
    chaque dimanche soir [préparer les sacs d'école], ça m'évitera la panique du lundi
    j'aimerais me remettre au [piano], genre trois fois par semaine
    [arroser les orchidées] tous les mardis
    à partir de mtn [pas de tel au lit], chaque soir
    [appeler ma grand mère] tous les jeudis, elle compte les jours sinon
    faudrait que je prenne le pli de [ranger mon établi] chaque soir avant de fermer l'atelier
    jveux faire [30 pompes] par jour, défi avec Yanis
    [nettoyer la cage des cochons d'inde] toutes les semaines, on peut plus entrer dans la chambre
    Le kiné souhaite que je fasse mes [exercices pour l'épaule] matin et soir.
    [nettoyer mes pinceaux] à la fin de chaque séance, j'en ai jeté six
    le matin [faire mon lit] avant de toucher au tel
    jvoudrais [écrire une page] par jour, même nulle
    avec Jo on se lance, [natation] lundi et jeudi à l'ouverture
    chaque mois [vérifier la pression des pneus du camion]
    [prendre une photo] par jour pendant un an, mon prof dit que ça forme l'oeil
    je veux arrêter le [soda] en semaine
    [aérer les chambres] dix minutes chaque matin même en janvier
    le mercredi soir c'est décidé, [jeu de société] en famille, téléphone dans le panier
    jfais trop de réseaux, [pas d'écran après 22h] tous les soirs
    [passer un coup de balai au salon de coiffure] avant chaque fermeture, les cheveux s'accumulent
    tous les samedis [appeler mon fils à Montréal], il est six heures plus tôt là-bas
    jvais [prendre le vélo pour aller au boulot] deux jours par semaine, on verra ma gueule en novembre
    [boire une tisane sans téléphone] le soir, mon petit rituel à installer`,
  'bill.add': `
    [Spotify] 11,12 par mois depuis janvier, à ajouter dans mes abos
    [Basic-Fit] 24,99 par mois, mets-le avec mes abonnements
    mon forfait [Proximus] est passé à 32 euros par mois
    EDF 87 euros par mois, à mettre dans mes abonnements
    [la salle de sport] passe à 39 en février
    [spotify] 11,99 par mois, prélevé le 3
    [icloud] 2,99, prélevé le 21 de chaque mois
    [forfait mobile] 25 euros par mois, ça part le 8
    à partir de mars c'est 49
    ça coûte 12 maintenant
    ça passe à 39 en février
    ils augmentent à 45 en janvier, corrige
    c'est prélevé le 17 de chaque mois
    ça part le 5
    c'est 16 maintenant, j'ai pris la formule famille
    [free] va me prendre 19,99 à partir du mois prochain
    l'[électricité] passe à 94 euros en janvier au lieu de 81
    le [loyer] monte à 780 à partir de février
    [spotify] me prélève 12,99 maintenant
    je suis passé à l'année pour [amazon prime], 69,90
    l'[assurance auto] tombe le 11 janvier, 418 euros
    je viens de m'abonner à [Mubi], 9,99 par mois
    le proprio augmente le [loyer] à 780 à partir de janvier
    [l'eau] c'est tous les trois mois, 92 euros
    je me suis inscrite à la [salle d'escalade], 39 € par mois
    [internet] passe à 35 le mois prochain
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
    [loyer] 640 le 3 du mois
    je me suis abonnée à [Spotify], 6,07 par mois tarif étudiant
    [loyer] 540€ le 5 de chaque mois
    la [nounou] c'est 780 euros par mois maintenant, elle a augmenté
    [Netflix] passe à 14,99, bande de voleurs
    L'[assurance habitation] s'élève à 162 euros par an, prélevée en janvier.
    on a inscrit Lila à la [danse], 95 balles par trimestre
    [forfait Free] 19,99 tous les 12
    y a aussi le [parking de l'hôpital], 30 euros mensuels, retenus sur ma fiche de paye
    l'[abonnement au Sillon] c'est 98 euros l'an
    nouveau [forfait Vidéotron], 65$ par mois
    la [mutuelle] augmente, 112 euros au lieu de 97 dès janvier
    [assurance du tracteur] 310 € chaque année en avril
    Ma [cotisation à la chorale] est de 40 euros par an.
    je loue l'atelier 450 par mois, [loyer de l'atelier], payable le 1er
    [caisse maladie] nonante francs de plus par mois dès janvier, merci Berne
    on paye le gardien 25000 francs tous les mois, [gardien]
    [crunchyroll] 6,49 par mois c'est moi qui paye maintenant
    le [local de répèt] 60€ chacun tous les mois
    [crédit du four mixte], 389 euros mensuels jusqu'en 2028
    la [salle de muscu] 24,90 toutes les 4 semaines, l'arnaque des 4 semaines
    mon [assurance scooter] est montée à 51 par mois depuis l'accrochage
    [Sacem] 220 euros par an pour la musique dans le resto
    on a pris [Fitness Park] et [Deezer duo] à deux
    Le [loyer du local commercial] passe à 1 850 € au 1er janvier.
    [Adobe] 67 euros par mois, ça pique
    [aide à domicile de maman] : 430 €/mois après déduction
    j'ai pris un [coworking] à 180 balles par mois, pour arrêter de bosser en pyjama
    le [crédit immobilier] démarre en mars, 1 132 euros tous les 5
    [ChatGPT Plus] 23€ par mois, désolé c'est pour le boulot
    La [licence du club d'escalade] coûte 118 euros chaque année.
    l'[hébergement du site] est renouvelé tout seul à 89 euros par an, je viens de le voir passer
    [Headspace] a augmenté, 12,99 au lieu de 9,99, ça me stresse un peu du coup
    la [location du fauteuil] passe à 480 € par mois à partir de mars
    nouvelle [assurance auto] 61€/mois, les kilomètres pro ça se paie
    [salle de sport] 24,90 par mois, prélevé le 5
    le [leasing de la camionnette] c'est 389 euros tous les mois depuis janvier
    l'[assurance maladie] monte à 412 francs en janvier, merci la Suisse
    on paie [Salt] 39.95 par mois, c'est passé sur ma carte
    ma [cotisation syndicale] c'est rendu 48$ par mois
    [box de stockage] pour les outils, 55 balles chaque mois
    la [crèche] nous prend 438 € par mois depuis septembre
    [garderie] rendue à 9,35$ par jour, ça sort aux deux semaines
    je verse 275€ de [pension alimentaire] le premier du mois
    L'[assurance scolaire] des petits, c'est moi qui la règle : 28 € chaque année.
    le [club de hockey] demande 410€ l'année, payable en septembre
    nouveau [forfait téléphone] pour l'ado, 9,99 par mois, 40 gigas qu'il va bouffer en 3 jours
    l'[abonnement de bus scolaire] coûte 22,50 tous les mois
    ma part du [loyer] c'est 390 charges comprises
    le [kot] est passé à 455 par mois, le proprio dit que c'est l'indexation
    jpaie [Crunchyroll] 6,99 par mois avec mon coloc
    on s'est pogné l'[internet Fizz] à 45$ par mois pour l'appart
    ma [caisse maladie] à 19 ans ça passe à 327 fr. par mois, bienvenue dans la vie
    [assurance habitation] étudiant, 4€ par mois, même ma grand mère est rassurée
    [abonnement Navigo] imagine r, 392€ l'année
    on partage [Spotify famille] à 5, ça me fait 3,60 par mois
    la [mutuelle] va passer à 94 euros en janvier
    L'[aide à domicile] de Maman revient à 310 € par mois après déduction.
    la [télévigilance] de papa coûte 18€ par mois
    La [réadaptation cardiaque], après remboursement, me coûte encore 45 francs par mois.
    [complémentaire] à 38,60 par mois en plus de la base, merci Groupe Mutuel
    le [stationnement de l'hôpital], forfait de 60$ par mois, le vol du siècle
    [Figma] à 15€/mois, déductible mais quand même
    mon [espace de coworking] dans Rosemont c'est 210$ par mois taxes comprises
    l'[abonnement général] me coûte 355 fr. par mois, mais je dors si bien dans le train
    [cotisations sociales] 871€ par trimestre, ouille
    [hébergement du site] 7,19 par mois chez ovh
    Le [contrat de maintenance de la photocopieuse] : 89 € par mois, et elle bourre quand même.
    [place de parking] 95 euros par mois, plus chère que mon premier studio
    hausse de [ChatGPT], 23 euros par mois, c'est le seul stagiaire que j'ai
    Mon [abonnement à Ouest-France] est passé à 42 euros par mois.
    [Assurance du chien], 19 € chaque mois. Mon mari dit que lui n'en a pas une aussi bonne.
    La [femme de ménage en titres-services], cela me fait nonante euros par mois.
    Le [téléréseau] me coûte désormais septante-deux francs par mois.
    [telephone] 12 euros 99 par mois avec le petit fils cest lui qui a choisi
    [Cours de danse de salon], 35 euros par mois, et tant pis pour la toiture.
    Le [contrat d'entretien de la chaudière] s'élève à 168 € l'an.
    La [concession au cimetière] me coûte 22 euros par an, c'est mon loyer le moins cher.
    [Strava] premium 8,99 par mois pour savoir que jsuis lent
    le [local de répète], c'est 60 par tête et par mois
    mes [graines par la poste], 12$ par mois, c'est moins cher qu'un psy
    l'[abonnement Magic Pass] c'est 429 francs par année, rentabilisé en 8 jours
    le [labo photo partagé] à Molenbeek : 25€ par mois
    [licence FFME] et cours de grimpe, 31€ par mois en tout
    la [pension du cheval] passe à 340 € par mois, et c'est moi qui mange des pâtes
    abonné à la [revue Rustica], 6 euros 50 tous les mois
    le [loyer] monte pareil à 1180 au mois de juillet, calvaire
    [remboursement du crédit auto] 214 euros tous les 25, j'ai encore oublié de le compter
    [assurance jeune conducteur] 139 par mois, j'aurais dû rester à pied
    [taxe des déchets] et eau, 47 francs par mois depuis la lettre de la gérance
    nouveau [loyer] 720 tout compris à partir de juin, avec balcon s'il vous plait
    [spotify] 11,12 par mois
    [loyer] 640 le 5
    [salle de sport] 29,90 mensuel
    [nounou] 780 par mois
    [mutuelle] maintenant 87 euros
    [parking] 55 par mois
    [icloud] 2,99 par mois
    on a changé de fournisseur parce que l'ancien nous facturait n'importe quoi, maintenant le [gaz] c'est 74 euros tous les mois
    ma fille entre au collège et c'est le privé parce que le public est à 40 minutes de car, donc [scolarité Ste-Anne] 135 par mois sur dix mois
    ils m'avaient fait un prix la première année et bien sûr ça vient de doubler, donc [antivirus] 79,99 par an maintenant
    ma belle-mère peut plus rester seule la journée, on partage avec mon beau-frère, donc [aide à domicile] 210 chaque mois pour notre part
    je galère à garer la voiture et le vélo c'est mort en hiver, donc j'ai pris le [Navigo] à 88,80 par mois
    mes parents peuvent plus assumer mon loyer et mes études, du coup je rembourse un [prêt étudiant] de 165 euros tous les 10 du mois
    je perdais mes photos à chaque fois que je changeais de téléphone alors j'ai craqué, [google one] 1,99 par mois
    on en a eu marre de racheter des paniers de légumes tout flétris, on a pris l'[AMAP] à 68 euros par mois
    tu vas rire j'ai repris un abo, [deezer] 11,99 par mois, juge pas
    et rajoute la [cantine], environ 58 tous les mois, les nouilles sont en or
    au fait on paie une [femme de ménage] maintenant, 120 par mois, je culpabilise à mort
    sinon l'[orthodontiste] c'est 95 par mois pendant deux ans, tu veux pas me prêter des sous
    ah zut j'avais oublié celui là, [assurance du chien] 23 euros par mois, il mange mieux que moi en plus
    [garde-meuble] 72 euros par mois le temps que la maison soit finie
    L'[EHPAD de maman] augmente, nous passons à 2 140 euros par mois
    jpaie [crunchyroll] 5 balles par mois avec mon argent de poche
    nouvelle [assistante maternelle], elle prend 910 par mois, repas compris
    sans oublier la [crèche du mercredi], 140
    tiens avec ce que j'économise j'ai pris un [cours de céramique], 62 par mois
    j'ai signé pour l'[espace de coworking], 189 par mois hors taxes
    [canva pro] 12 euros, déductible normalement
    [licence FFN] 41 euros tous les ans à la rentrée
    c'est bête mais faut que j'écrive que la [pension alimentaire] c'est 260 chaque mois, le 3
    l'[appart] tout seul maintenant, 715 charges comprises
    [carte cinéma illimité] à 22,90, j'irai au moins quatre fois par mois je le jure
    Hydro, c'est rendu 148 piasses par deux mois, l'[électricité]
    mon [cell] a monté à 55 par mois, les maudits
    [séance psy] 60 euros deux fois par mois, pas remboursé
    [syndicat] 17 euros par mois, la CGT vous remercie
    l'essence non, mais le [péage badge], 2 euros par mois de frais
    la [Taxe foncière] je l'ai mensualisée, 118 euros de janvier à octobre
    [final draft] par mois maintenant, 12 dollars, les voleurs
    mon fils rentre en internat, [pension lycée] 560 par trimestre
    son [forfait] à 7,99 aussi, sinon j'aurai jamais de nouvelles
    [mutuelle du chien] 19,50 mensuels
    la [tontine], 50 euros chaque fin de mois, c'est sacré
    [envoi au village] 100 par mois pour les frais de papa
    [eau] 31 euros mensualisés depuis janvier
    la [redevance ordures], 94 par semestre
    mon mec et moi on partage [netflix] maintenant, 7 chacun
    et je lui dois ma part de l'[assurance habitation], 9 euros par mois
    [impressions école], un forfait de 25 par mois, ruineux
    Cotisation du [club de bridge], 75 francs par trimestre
    L'[assurance maladie] monte à 438 francs par mois, c'est une honte nationale
    [logiciel de caisse] 39 euros par mois, obligatoire il paraît
    le [loyer du salon] passe à 1150 au 1er
    j'ai un [plan de surendettement], 180 par mois pendant cinq ans
    carte du [club alpin] 96 l'année
    [baby-sitter du jeudi], en gros 130 par mois
    nouvelle [assurance pro] à 62€ par mois, prélevée le 5
    le [studio à Rennes] pour les découchers, on partage à 3, 145 chacun tous les mois
    [parking du casino] 38 euros tous les mois retenus sur salaire, nouveauté de l'année
    la [cotisation syndicale] passe à 16,40 par mois
    [location de l'atelier] 480 par mois à partir de septembre, le proprio s'est réveillé
    jenvoie 100 euros à ma mère à Mindelo chaque mois, mets [virement maman]
    logiciel de rdv pour le salon 29 par mois, tu peux le mettre : [Planity]
    [ergothérapeute] 45 euros chaque semaine, non remboursés évidemment
    [crèche parentale] 312€ tous les 10 du mois
    le prix de la [veilleuse connectée] passe de 3,99 à 5,99 par mois, pour une lampe
    [cours d'escrime] 29 par mois de sept à juin, et le masque en plus...
    Je verse désormais 50 euros par mois sur le [livret de Gabin].
    [baby-foot de la ludothèque] en location 12€/mois, lubie familiale
    l'[assurance scolaire] 11 euros par an et par tête, à mettre en septembre
    [loyer crous] 264/mois prélevé le 8
    la [mutuelle jeune] 18,50 tous les mois, ma mère me couvre plus
    [internet de la coloc] 7,25 chacun, c'est moi qui avance
    [Navigo] 88 balles par mois maintenant que jsuis plus étudiante, la moitié remboursée
    [salle d'escalade] 32/mois, ma seule folie avec 600 balles d'indemnité
    l'[assurance maladie] ici c'est 380 francs par mois, j'ai failli tomber malade en lisant
    le [prêt étudiant] commence en janvier, 211 par mois pdt 6 ans aïe
    [congélation des embryons] 45€ par an, drôle de ligne dans un budget
    sa [téléassistance] 24,90 le 2 de chaque mois, c'est sur mon compte
    la [surcomplémentaire] passe à 39€ le mois prochain, avant l'opération j'ai pas le choix
    la [psy] c'est 60 la séance, une semaine sur deux, toujours en liquide
    [pédicure de mamie] 35 € toutes les 6 semaines, elle veut la même que Mme Lantier
    séances de [balnéo] 22 euros le mardi, ça commence la semaine pro
    on paie maintenant une [auxiliaire de nuit] pour papa, 410 par mois après les aides
    [licence Trados] 35 €/mois, aïe, ça vient de changer
    abonnement [TER Lorraine] : 92 par mois dès janvier
    la [Maison des Artistes] me prend 128 par trimestre maintenant
    [crèche du parlement] à 540 par mois, ça y est on a une place
    on partage la [fibre du coworking], 15 € chacun tous les 1er
    [expert-comptable] 95 HT chaque mois à partir de mars, il a ri en voyant la botte
    La cotisation à l'[Université du temps libre] s'élève maintenant à 85 euros par an.
    J'ai accepté de verser 12 euros par mois à la [Société nationale de sauvetage en mer].
    L'abonnement à [La Vie du Rail] augmente : 9,90 euros par mois dès avril.
    La [fanfare] demande dorénavant 60 francs par année, uniforme non compris.
    La [fédération colombophile] prélèvera désormais 7 euros par mois, la tradition se modernise.
    Je prends en charge les [leçons de conduite de ma petite-nièce] : 120 euros par mois jusqu'au printemps.
    Ma [télésurveillance] passera de 22 à 26 euros, « pour mieux me servir », précisent-ils.
    Je me suis abonnée à [Arte Magazine], 4 euros par mois, une folie raisonnable.
    [assurance spéléo] 8€ par mois prise avec la licence
    le [box pour la 4L] augmente à 70 par mois, autant que ma voiture moderne assurée
    [atelier céramique] 58/mois, de quoi rater des bols toute l'année
    don mensuel aux [Petits Frères des Pauvres] 15 €, à partir du 10
    [vétérinaire en formule prévention] 19,90 chaque mois pour les deux lapins
    jai craqué pour la [Fonderie des tampons] box mensuelle à 24€, me juge pas
    la [pension du cheval] monte à 290 dès le mois prochain, foin hors de prix
    on s'est mis à 4 sur un [créneau de studio de répète], 45 chacun par mois
    on a un échéancier avec [EDF], 35 euros par mois pendant un an
    le [foyer] prend 210 par mois à partir du 1er
    [crédit immobilier] 874 par mois pendant 25 ans, j'aurai 61 ans et mal au dos
    le bocal à part, le [remboursement à tonton Serge] commence le 5, 60 par mois
    tente pas de comprendre, je loue un [emplacement au port], 95 par mois
    la [salle de sport] prélève le 10 maintenant et plus le 5, toujours 29,90
    [cantine de Jules] 64 euros tous les mois à partir de septembre
    le box de rangement c'est 55 par mois, prélevé le 3, note [box de rangement]
    je me suis mise au [panier bio], 22 euros par semaine le mercredi
    le [loyer] passe à 950 à partir du mois prochain
    ils vont me prendre 19,99 maintenant pour [Netflix], c'était 13 avant
    [assurance auto] annuelle au lieu de mensuelle, 612 en janvier
    j'ai pris [Basic Fit], 22,99 toutes les 4 semaines
    la [mutuelle] augmente encore, 87€ au lieu de 79, et je suis jamais malade
    [Spotify famille] c'est 21 balles le 12 de chaque mois
    Les [charges de copropriété] s'élèvent désormais à 240 euros par trimestre.
    nouveau [forfait Free] 19,99, prélevé le 4
    [cours de piano de Lise] 95 par mois de septembre à juin
    EDF m'a refait l'échéancier, 134 par mois pour l'[électricité]
    mon [crédit voiture] 218,40 le 5, encore 31 mois youpi
    on a signé pour la [crèche], 412 euros par mois, moins la caf
    la [box internet] sort de la promo, 39,99 dès mars
    je donne 10 € par mois à [Médecins sans frontières] depuis aujourd'hui
    [parking] 70 par mois, payé au voisin en liquide, le 1er
    ah et [iCloud] 2,99, le truc que j'oublie toujours
    le [pass Navigo] a pris 2 euros, 88,80 maintenant
    jpaye ma part du [loyer], 430, à Chloé avant le 3
    [Canal+] 45,99 pendant 24 mois, mon mec a craqué
    la [taxe d'habitation] de la résidence secondaire je l'ai mensualisée, 61 par mois
    [assurance du chat] 17 euros, elle mange déjà mieux que moi
    passé en annuel pour [Duolingo], 59 le 8 novembre
    la proprio m'augmente de 12 euros, ça fait 672 de [loyer]
    [femme de ménage] 54 toutes les deux semaines, meilleure décision
    l'abonnement au [Monde] passe de 1€ à 12,99 ce mois ci
    [pension alimentaire] 310, le 5, virement auto
    on m'a prélevé 8,99 pour [Amazon Prime Video], ah bon, note le alors
    [prêt étudiant] remboursement qui commence en octobre, 156 par mois 😬
    le [gaz] 92 par mois l'hiver, ils ont recalculé
    [Disney+] avec pub 5,99
    L'[abonnement au théâtre] coûte 180 euros par saison, payable en septembre.
    ma fille a sa [ligne de téléphone] maintenant, 7,99 le 20
    [cotisation syndicale] 14 € par mois, y a intérêt à ce que ça serve
    l'[eau] c'est 45 tous les deux mois ici
    [ChatGPT] 23 euros par mois, pour le boulot hein
    à partir de janvier le [garage] est à 85
    la [cantine] a augmenté, 4,10 le repas, donc 66 par mois à peu près
    je partage [YouTube Premium] avec mon frère, 6 balles chacun
    [assurance habitation] 14,20 par mois chez la MAIF
    [nounou] 780 ce mois ci et tous les suivants, pajemploi déduit
    le [box de stockage] me coûte 59 maintenant et non 49, les rats
    [Hydro] 112 piasses aux deux mois
    [caisse maladie] 389 francs dès janvier, on rigole plus
    [Adobe] 26 par mois engagement un an, j'ai pas lu les petites lignes
    mets le [crédit immo], 1 043, le 7
    j'me suis abonné à [Vélib] 3,90 par mois
    [PlayStation Plus] 71,99 l'année, renouvelé hier sans prévenir
    la [licence de hand de Yanis], 160 chaque septembre
    [maison de retraite de maman] 2 350 par mois, ils ont pris 90 d'un coup
    ils baissent l'[assurance moto] à 38, miracle
    renégocié mon [forfait Orange], 16,99 à la place de 29,99 🎉
    le [Cned] c'est 74 euros jusqu'en juin
    tous les 15 du mois [Leasing Clio] 249
    [Télé Loisirs] de mamie, c'est moi qui paye, 6,50 par mois
    [surveillance alarme] 29,90 ça tombe le 25
    le [coworking] 150 par mois trois jours par semaine
    l'école de conduite me prélève 120 par mois pour le [permis], jusqu'à avril
    avec l'indexation le [bail du local] monte à 1 130 dès le 1er
    [Spotify] est passé à 12,14 par mois les voleurs
    la [cantine] c'est 68 euros tous les mois
    jme suis abonné à [Basic-Fit], 29,99 toutes les 4 semaines
    [loyer] 1450.- le premier du mois, charges comprises
    [Hydro] me prend 132 piasses par mois avec le mode de versements égaux
    Mon [assurance habitation] s'élève désormais à 214 euros par an.
    le [forfait natel] est à 39.90 par mois chez Salt
    on a pris une [femme de ménage], 72 euros toutes les deux semaines
    [Disney+] vient encore d'augmenter, 10,99 maintenant
    ils prélèvent la [crèche] le 5, 412 euros, la moitié de mon âme
    [précompte immobilier] 890 euros une fois l'an
    le [parking] me coute 85/mois depuis que jbosse en centre ville
    la [licence de foot] de Noa 185 par saison
    j'ai craqué pour [ChatGPT Plus], 23 euros par mois
    [redevance Serafe] 335 francs chaque année
    la nouvelle coloc change tout, ma part de [loyer] tombe à 390
    [pension alimentaire] 240 euros, le 10 de chaque mois
    à la salle d'[escalade] j'ai pris l'abonnement annuel, 420
    [CPE] 9,35 par jour, ça sort aux deux semaines
    [électricité] mensualisée à 97 depuis la régul
    j'ai souscrit une [assurance chat], 18,50 par mois, il vaut plus que moi
    cotisation de l'[ordre infirmier] 35 euros tous les ans
    le proprio monte le [loyer] à 742 à partir de janvier
    [Proximus] c'est 61 euros mensuels, internet et télé
    on partage [YouTube Premium] à quatre, 6 euros chacun par mois
    l'[orthodontiste] on paie 155 chaque trimestre maintenant
    le [pass Navigo] a repris 2 euros, 90,80 par mois
    [hébergement du site] 7 euros par mois depuis hier
    [prêt étudiant], 118 prélevés le 6
    je paie [LAMal] 412.35 mensuel, à ce prix je vais tomber malade pour rentabiliser
    Les [frais de syndic] sont de 310 euros par trimestre.
    on a pris [Crave] à 22 piasses par mois juste pour une série
    l'[eau] est arrivée, 61 et quelques ce trimestre
    j'ai reçu le [gaz], 94 euros ce mois-ci
    la [salle de sport] m'a augmenté, c'est 34 maintenant`,
  'bill.end': `
    j'ai résilié [audible], enlève-le
    [disney plus] est résilié, tu peux l'enlever de mes abonnements
    j'ai arrêté [le journal] ce matin, retire-le des abonnements
    [prime] c'est fini, sors-le de la liste des abonnements
    je l'ai résilié hier, enlève-le
    celui-là est résilié, tu peux l'enlever
    je l'ai résilié ce matin, donc supprime-le
    résilié aujourd'hui, tu peux l'effacer
    c'est résilié, retire-le
    je l'ai arrêté cette semaine, sors-le de la liste
    j'ai résilié la [salle de sport], ça court jusqu'à fin mars
    je garde [netflix] juste jusqu'à la fin du mois
    je veux virer [disney] avant qu'ils me prélèvent le 3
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
    j'ai enfin quitté la [salle]
    j'ai résilié [Canal+], plus jamais
    faut que je me désabonne de [Deezer], je l'utilise plus depuis mars
    [salle de sport] résiliée, 8 mois que j'y allais pas 🙈
    stop [Disney+] les enfants regardent que youtube
    j'ai arrêté l'[abonnement au journal], je le lis à la boulangerie
    [Proximus] c'est terminé, ils m'ont pris pour un pigeon assez longtemps
    Je souhaite mettre fin à mon [contrat d'entretien de la chaudière].
    faudrait canceller [Crave], on a fini la série
    jai annulé [discord nitro]
    faut que jarrête [playstation plus], ma console est chez mon ex
    plus de [TheFork] à partir du mois prochain, la commission me tuait
    résilie [Fitness Park] dans ma liste, c'est fait de leur côté
    coupé [LinkedIn Premium], personne m'a jamais écrit
    j'arrête le [coworking] fin du mois, trop de bruit
    Veuillez noter que la [téléassistance] est résiliée.
    comment j'annule [Audible] avant que ça reprélève, j'ai oublié l'essai gratuit
    j'arrête l'[abonnement Canal], jsuis jamais chez moi pour regarder
    faut que je me débarrasse de [Proximus TV], c'est du vol
    résilié le [parking du centre], le chef me laisse la place de livraison
    le [leasing du scooter], c'est terminé depuis hier, dernier versement parti
    je veux arrêter l'abonnement au [Journal de Mickey], il le lit plus
    les [couches par abonnement], on stoppe, il y en a jusque dans la baignoire
    j'ai coupé [Disney+], ils ont hurlé, ils ont survécu
    le [cours de poney], ma fille arrête, faut résilier avant le trimestre prochain
    j'ai cancellé [Xbox Game Pass], sinon j'passe pas ma session
    faut que jme désabonne de [Tinder Gold] avant le 28, c'était une erreur à tous les niveaux
    [Vélib] terminé, j'ai un vrai vélo maintenant, avec un seul frein
    comment jfais pour résilier [Adobe], ils sont pires que mon ex
    le [gym], j'cancelle, avec ma hanche c'est pas demain la veille
    il faut résilier l'[abonnement Orange] de maman, ils veulent lui parler à elle...
    je veux arrêter l'[appli de méditation], 60 euros par an pour entendre une cascade
    j'ai résilié le [club de tennis], la cheville a voté contre
    [LinkedIn Premium], fin de l'essai gratuit le 14, à couper avant
    j'arrête [Bell], y m'ont fait niaiser une heure au téléphone
    [Canva Pro], on dégage, j'utilise que la version gratuite de mon cerveau
    je rends les clés du [coworking] fin avril, c'est résilié
    J'ai fait débrancher le [câble], il n'y avait plus rien de bon de toute façon.
    Je souhaite mettre fin à mon [abonnement à Télérama], mes yeux fatiguent.
    J'ai résilié l'[alarme], le chien aboie gratuitement.
    Je voudrais cesser les versements mensuels à la [loterie], quarante ans sans un sou suffisent.
    je vais arrêter la [box créative], j'ai déjà 6 macramés non faits
    couper le [forfait roaming] dès que je rentre
    je quitte [Lightroom], 12 balles pour jaunir des couchers de soleil
    résilié le [cours de zumba], j'allais toujours à gauche quand le monde allait à droite
    jcoupe tout, [Netflix], [Deezer], la [salle de sport], tout
    j'ai mis fin au [crédit renouvelable], coupé la carte avec les ciseaux à volaille
    fini [canal+] trop cher
    plus de [basic fit] en mars
    [disney+] stop fin de mois
    on a regardé un seul film en six mois et encore on s'est endormis devant, alors [Paramount] c'est résilié depuis ce matin
    J'ai tenu un an en me disant que j'irais nager, j'y suis allé deux fois dont une pour récupérer mon bonnet, donc je veux arrêter l'[abonnement piscine]
    depuis que la gamine est passée au foot on paie encore pour rien, faut que j'arrête le [conservatoire]
    ils ont mis des pubs alors qu'on paie, PAYER pour voir des pubs, donc [prime video] j'arrête à la fin du mois
    sois témoin, je quitte [tinder gold], et cette fois c'est pour de vrai
    et bye bye [glossybox], j'ai assez de crèmes pour 3 vies
    je lâche [adobe], j'ouvre photoshop une fois par an pour mettre un chapeau au chat
    Je ne renouvelle pas [Notre Temps], je ne le lisais plus que chez le coiffeur
    jveu arrêter [discord nitro]
    stop les [box créatives], on a assez de gommettes pour retapisser le pays
    [notion] plus besoin de la version payante
    faut sortir mon ex du [forfait famille], enfin non, tout arrêter
    stop [uber one], j'en suis au stade où le livreur connaît mon chien
    chu tanné de [crave], débarque-moi de d'là
    l'[appli de méditation] me stresse, arrêt immédiat
    on enlève l'[alarme], en dix ans elle a arrêté que ma belle-mère
    [mubi] je résilie, plus le temps de voir les films des autres
    j'ai plus remis les pieds à [fitness park] depuis la canicule de 2023, résiliation
    ciao le [livreur de paniers bio], on finissait avec du fenouil partout
    mon [forfait orange] je le quitte vendredi, free me fait de l'œil
    j'ai rendu le [piano de location], fini les 40 euros
    on arrête [planity], les clientes appellent toutes de toute façon
    l'[abonnement manucure], c'est mon premier sacrifice
    [strava] payant, terminé, je sais déjà que je suis lent
    résilié le [mouillage à l'année] on met le canot chez mon beauf
    j'arrête la [box repas], je mange jamais aux heures où les gens mangent
    fini la [salle de grimpe], je fais assez de mètres au boulot
    le [forfait du vieux téléphone pro], c'est coupé depuis hier
    on vire [Deliveroo], 30% de com c'est du racket
    J'ai résilié l'abonnement au [Journal de Mickey], Hugo a quinze ans maintenant.
    on arrête l'[éveil musical], il mange les maracas
    bye bye [Disney+], ils regardent que des gens ouvrir des oeufs sur youtube
    j'ai arrêté la [carte Lyca], je prends un vrai forfait
    [Spotify] c'est mort jpasse sur le famille de mon frère
    j'ai coupé [Canal+ étudiant], jregardais que la bande annonce
    on rend la [chambre froide louée pour les poches], l'hôpital m'en prête une
    fini la [box de vins naturels], merci au revoir
    coupe l'abonnement au [Télégramme papier] de papa, lire le met en colère pour l'instant
    je lâche l'espace de coworking, enfin [Le Hangar], 190 balles pour entendre des gens dire « pivoter »
    j'ai résilié [Dropbox], mes calmars sont sur un disque dur comme des grands
    en attendant un job on coupe [Canal], [Deezer] et le [pressing au forfait]
    j'ai annulé [Antidote], la nouvelle version était rendue trop chère
    J'ai fait résilier le contrat d'entretien du [fax]. La demoiselle a cru à une plaisanterie.
    J'ai mis fin à mon abonnement au [théâtre], les marches y sont devenues dramatiques.
    Veuillez noter que le [garde-meuble] est rendu, les armoires sont chez mon neveu.
    j'ai viré [Strava premium], je cours pareil sans savoir que je suis 412e
    on a rendu le [garage], la caravane vit chez mes parents
    j'ai arrêté les [cours de solfège], je joue d'oreille et ça s'entend
    annulé l'abonnement à [Mariages.net], j'ai coché « autre raison »
    plus de [Netflix] plus de [chaîne foot], on se raconte des films le soir
    on sépare les comptes, donc j'arrête de payer sa [salle de muscu]
    j'ai viré [Deezer], personne l'utilisait
    [Canal] résilié mais ça court jusqu'en mars
    la [salle de sport] c'est plus que jusqu'à la fin du mois
    j'arrête [HelloFresh], trop cher pour du riz
    fini le [crédit voiture] !! dernière mensualité passée ce matin
    je veux me désabonner d'[Audible], j'ai 9 livres pas écoutés
    Mon abonnement à [Notre Temps] s'arrête en juin, je ne le renouvelle pas.
    j'ai rendu le [box de stockage], plus rien à payer
    [Netflix] coupé, on a qu'à parler entre nous mdr
    la [nounou] c'est terminé fin août, il rentre à l'école mon bébé
    faut que je résilie la [mutuelle étudiante], ma boîte en a une
    mon ex paye plus sa part et moi j'ai annulé [Disney+]
    le [parking] je l'ai lâché, j'ai vendu la voiture
    [Tinder Gold] annulé, encore actif jusqu'au 9, on sait jamais
    stop [Adobe], ils me prennent 80 balles de frais de sortie
    plus de [cours de piano de Lise] après les vacances, elle veut du skate
    le [forfait de la tablette] est résilié au 31
    jvais virer [Apple TV], j'ai fini la seule série bien
    l'[assurance du scooter] s'arrête ce mois ci, on me l'a volé de toute façon
    la [location du piano] on la rend en juillet, 35 euros par mois de gagnés
    j'ai dit stop à la [box internet], je pars en coloc où y a déjà la fibre
    j'ai résilié [Canal], ils ont essayé de me retenir 25 minutes
    faudrait que j'arrête [Deezer], je l'écoute jamais
    fini la [salle de sport], lettre recommandée envoyée
    bye bye [LinkedIn Premium], 0 job trouvé avec
    je veux plus de la [box cosmétiques], comment on s'en débarrasse
    On a rendu le [garage] loué rue des Lilas, plus rien à payer.
    la [mutuelle] je change, l'ancienne s'arrête au 31
    résilie mentalement [Apple Music] avec moi, j'en veux plus
    jai coupé [Videotron] à matin, 17 ans de loyaux services
    la petite arrête la [danse], donc plus de cotisation
    je stoppe les [paniers repas], les gosses trient tout
    [Le Monde] résilié, jlisais que les mots croisés
    faut que je mette fin à l'[abonnement parking], jviens à vélo maintenant
    le [Vélib] c'est fini, j'ai ressorti mon vieux Peugeot
    jveux me barrer de chez [SFR]
    essai gratuit de [Audible] arrêté juste à temps`,
  'goal.add': `
    mon objectif pour 2027 : [mettre 3000 € de côté pour la Grèce]
    l'an prochain je veux [courir 10 km sans m'arrêter]
    je veux [perdre 8 kilos] d'ici l'été
    objectif de l'année prochaine, [lire 24 livres]
    [mettre 800 € de côté pour le voyage en Norvège] d'ici juin
    mon objectif : [économiser 1500 € pour le vélo de Léa]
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
    je voudrais [épargner pour une voiture]
    mon but c'est de [valider mon master] en septembre
    je voudrais [mettre 1500€ de côté pour le Portugal] avant l'été
    [arrêter de fumer] d'ici mon anniversaire, j'ai promis à ma fille
    on vise un [apport de 20 000 pour l'appart], dans deux ans à peu près
    j'aimerais [restaurer le four à pain] avant que mon père ait 80 ans
    [perdre 6 kilos] pour les genoux, d'ici le printemps
    objectif [acheter un terrain à Saly], 3 millions à réunir
    cette année je [passe le permis remorque], c'est décidé
    jveux [avoir la mention bien au bac]
    [sortir notre premier EP] avant l'été, 5 titres, pas 12 comme veut Max
    mettre de côté pour ma [première voiture], 2500 euros
    on voudrait [décrocher un bib gourmand] d'ici trois ans, faut bien rêver
    [courir le marathon de Nantes en moins de 4h]
    j'aimerais [obtenir la nationalité française] l'an prochain
    mon rêve c'est de [publier mon roman], même à 50 exemplaires, avant mes 40 ans
    objectif [trois mois de trésorerie d'avance], comme les vrais freelances
    d'ici 2 ans je veux [m'acheter mon propre camion]
    mon but cette année : [passer mon brevet de maîtrise]
    j'vise [cinq mille balles de côté pour ouvrir mon food truck]
    on aimerait [ramasser 4000$ pour aller à Disney avec les trois]
    cette année je veux [être à la maison avant 18h trois jours sur cinq]
    on veut [partir en Laponie avec les enfants] avant que le grand y croie plus
    [mettre 1500 de côté pour un PC gamer] avant l'été
    jveux [avoir mon B2 d'allemand] avant juillet
    avant mes 20 ans je veux [courir un 10 km]
    mon objectif c'est [trouver une alternance] avant septembre
    [tenir une année entière sans alcool], c'est ça le but
    [aller voir les baleines à Tadoussac] l'été prochain, roues ou pas roues
    je voudrais [remonter les escaliers sans m'arrêter] d'ici Pâques
    [danser au mariage de ma fille] en septembre avec ma nouvelle hanche
    [retrouver du boulot avant l'été], mais pas n'importe lequel
    jveux [atteindre 3000 net par mois] avant mes 30 ans
    je veux [signer trois clients récurrents] avant décembre
    [rembourser le prêt de mes parents], 6000 €, en deux ans
    Mon objectif : [battre Raymond au concours de juin]
    [Lire tout Proust] avant mes quatre-vingts ans, il me reste trois ans et cinq volumes.
    Je souhaite [réunir tous mes cousins] une dernière fois, l'été prochain, à la ferme.
    À soixante-dix-neuf ans, je veux [apprendre à nager].
    [passer sous les 4h au marathon de Lausanne]
    [finir ma pile de figurines] avant d'en racheter, lol
    cette année [exposer mes photos quelque part], même dans un salon de coiffure
    [faire le tour du lac Léman à vélo] cet été, d'une traite
    [économiser 8000 euros pour la noce], sans toucher à la caisse du petit
    [avoir une nuit complète de sommeil] avant la fin du mois, c'est mon rêve américain
    objectif [semi marathon] en octobre
    [5000 euros de coté] pour noel
    [zero decouvert] cette année
    j'en ai marre de dépendre des horaires de bus et de demander à tout le monde, alors cette année je veux [passer mon permis]
    J'ai vu mes analyses et le docteur avait sa tête des mauvais jours, alors d'ici l'été je vise [perdre 8 kilos]
    ça fait dix ans que je fais semblant de comprendre ma belle-famille à table en hochant la tête, alors d'ici deux ans je veux [parler portugais]
    tu le dis à personne mais je veux [courir le 10 km en moins de 45 min]
    un jour, écris-le quelque part, je veux [ouvrir mon restaurant]
    j'aimerais [apprendre la langue des signes] avant la naissance de mon neveu
    mon but c'est [mettre 450 de côté pour la switch 2]
    objectif de l'année : [partir un week-end sans enfants], juste un, avec mon mari
    tenir, quoi. [arrêter de fumer pour de bon] avant mes 40 ans
    [atteindre 3500 de chiffre par mois] d'ici septembre
    la [traversée du lac d'Annecy] en août, j'ose à peine l'écrire
    [retrouver un logement avec une chambre pour les petits] avant l'été
    finir major, non, restons humbles : [valider le semestre sans rattrapage]
    mon rêve c'est [m'acheter un petit chalet] d'icitte cinq ans
    [passer le permis cars] pour arrêter le grand routier
    [isoler les combles] avant l'hiver prochain
    [envoyer mon scénario à trois producteurs] avant Cannes
    je voudrais [reprendre mes études d'aide-soignante] maintenant que j'ai du temps
    [toucher mes orteils], on part de loin
    [construire la maison de maman à Thiès]
    [vivre avec un placard de moins] cette année
    on voudrait [adopter un chien] quand on aura un jardin
    [décrocher un stage à Rotterdam]
    J'ai en tête d'[écrire mes souvenirs pour les petits-enfants]
    [embaucher une apprentie] à la rentrée
    [sortir du rouge] d'ici décembre
    [faire le GR20] avant que mes genoux démissionnent
    [lire tout Proust], allez, ou au moins le premier
    objectif [passer conducteur] avant mes 35 ans
    jaimerais [économiser 1200 pour la moto du petit]
    [avoir mon nom sur la camionnette] cette année
    on aimerait [emmener les enfants voir les baleines à Tadoussac] l'an prochain
    [finir mon DEP en soirée] avant que la petite rentre à la maternelle
    jveux [tenir une conversation en estonien] avant noël même si c'est à propos de patates
    objectif de l'année : [valider ma L2 sans rattrapage]
    [Rendre le manuscrit] au printemps, coûte que coûte
    je vise les [100 jours sans boire], et ce jour là je l'emmène à Étretat
    [danser au mariage de ma fille] le 6 septembre, un slow ça suffira
    mon but c'est [trouver un poste à moins de 40 min] avant l'hiver prochain
    [trois clients réguliers] d'ici septembre, pas un de plus, pas un de moins
    je veux [passer aux 4 jours par semaine] avant l'été, sans perdre de client
    Je souhaite [restaurer l'harmonium de la chapelle] avant mes quatre-vingts ans.
    J'ai l'intention de [parcourir toutes les lignes TER de France]. Il m'en reste deux cent douze.
    Je rêve de [gagner le concours de Pau] avec une femelle élevée ici, et je m'y emploie.
    J'aimerais [revoir Alger une fois], si possible au printemps, et si possible sans pleurer sur la jetée.
    [finir un parcours sans faute avec saucisse] avant qu'elle ait 10 ans
    on veut [traverser l'Europe sans avion jusqu'à Istanbul] en 2026
    j'ai décidé de [résoudre le cube en moins de 20 secondes], j'en suis à 31
    [apprendre le morse] avant les 90 ans de papy, il était radio dans la marine
    prochain objectif, [mettre 500 euros de côté], pas pour une dette, juste pour dormir
    je veux [repasser mon bac], 34 ans et alors
    [mettre 1500 de côté pour la voiture] avant l'hiver
    [zéro gaspillage] d'ici la fin de l'année, j'en ai marre de jeter
    je veux [courir un semi] avant l'été
    [3000 € de côté] d'ici Noël, pour une fois
    [arrêter de fumer] avant la naissance en mars
    d'ici la rentrée j'aimerais [savoir nager le crawl]
    mon but c'est de [finir mon roman] cette année, il traîne depuis 2019
    [parler assez portugais pour la famille de Tiago] à Pâques
    objectif [permis moto] au printemps
    J'aimerais [lire toute la Recherche de Proust] avant mes soixante-dix ans.
    [perdre 6 kilos] avant le mariage de ma sœur en juin
    cette année j'[ouvre ma boutique en ligne], j'en ai marre d'en parler
    [avoir mon bac avec mention], ma mère y croit pas, on va voir
    je me donne jusqu'à la Toussaint pour [rembourser mon découvert]
    [faire le GR20] l'été prochain avec mon fils
    [jouer un morceau de Satie en entier] pour l'anniv de ma mère
    faudrait qu'on ait [mis 5000 pour les travaux] à la fin de l'hiver
    un jour [vivre à la campagne], mettons 2028
    [10 tractions] avant le ramadan
    [passer infirmière cadre] d'ici deux ans
    [apprendre la langue des signes] avant que Romy rentre en maternelle
    [monter le mont Ventoux à vélo] en août, mes potes se marrent déjà
    à la Saint-Sylvestre je veux [zéro dette], champagne
    [niveau B2 en allemand] pour septembre sinon pas d'Erasmus
    j'veux [acheter un van] avant mes 30 ans
    [tenir un spectacle de stand-up de 10 minutes] d'ici la fin de la saison
    pour mes 40 ans en octobre je veux [faire le tour de l'Islande]
    En 2027 je [finis la salle de bain], ça traîne depuis deux ans
    l'année prochaine je veux [marcher 1000 km], ordre du médecin
    d'ici pâques j'aimerais [perdre 5 kilos]
    en 2027 j'apprends enfin à [nager], plus d'excuses
    au premier semestre je veux [mettre 1500 euros de côté pour le déménagement]
    je veux [mettre 3000 de côté pour le permis] avant l'été
    objectif [finir mon mémoire] pour fin mai
    un jour j'aimerais [faire le tour du Mont Blanc à pied], disons en 2027
    je me donne jusqu'à juin pour [rembourser mes parents], 1800 en tout
    [courir 10 km sans m'arrêter] avant mes 40 ans
    cette année jveux [parler assez néerlandais pour bosser à Gand]
    [ouvrir mon salon de coiffure] d'ici deux ans, je l'écris pour y croire
    j'aimerais [perdre 6 kilos] avant la randonnée de septembre
    on met de côté pour une [cuisine neuve], 7000 euros
    [lire tout Zola] avant mes 70 ans, il m'en reste douze
    [apprendre la langue des signes] pour parler à mon neveu, d'ici noel prochain
    je vise [mention bien au bac]
    faudrait qu'on [économise 500 francs pour les skis des enfants] avant décembre
    [tenir une conversation avec belle-maman en arabe] d'ici l'Aïd
    [rénover la caravane] pour partir avec en juillet
    je me fixe 10 000 dollars de [mise de fonds] d'ici deux ans
    je veux [mettre 1500 € de côté pour le permis]
    objectif de l'année : [avoir mon cap pâtisserie] en candidat libre
    mon but c'est d'[arrêter de me ronger les ongles] avant le mariage de ma sœur
    j'aimerais [valider mon semestre sans rattrapages], pour une fois
    cette année je vise [zéro découvert], j'en ai marre des agios
    je me suis fixé de [lire douze livres] d'ici décembre, j'en suis a zéro lol
    J'ai pour objectif de [ne plus fumer du tout] d'ici le printemps.`,
  'focus.start': `
    coupe moi le bruit 45 minutes, j'ai [un rapport] à finir
    45 minutes sans distraction pour [les factures]
    mets 30 minutes, je veux finir [la cuisine] avant que mes parents arrivent
    20 minutes, je veux venir à bout du [couloir]
    on peut refaire une séance de [révisions], genre 25 min ?
    encore 25 minutes de [révisions] comme tout à l'heure ?
    j'ai encore scrollé une heure, aide-moi à me concentrer
    une heure de concentration avec une pause au milieu, je dois faire [la compta]
    mets 25 minutes je dois [ranger la chambre]
    silence radio 40 minutes, [le mémoire]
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
    mets moi un quart d'heure de concentration
    25 min sur le [mémoire], go
    lance un minuteur de 10 minutes
    faut que je me concentre là, j'ai deux heures avant de récupérer les petits
    mode focus [révisions constit] une heure et tu me laisses pas toucher insta
    Un minuteur de quarante-cinq minutes, s'il vous plaît.
    allez un pomodoro pour la [vaisselle]
    mets 20 minutes, je m'attaque aux [factures]
    faut que je me concentre sur le [plan de charpente], dérange moi pas
    timer 40 min pour le pain
    je m'installe pour [écrire mon discours de mariage], une heure sans bouger
    part un chrono de 15 minutes svp
    Je voudrais travailler tranquillement une demi-heure.
    mets 30 min jfais mes [fiches d'histoire]
    timer 12 min pour les oeufs mimosa
    pause réglementaire, 45 minutes, lance
    aide moi à rester concentré j'ai déjà ouvert tiktok 6 fois
    On y va pour une heure de [comptabilité], sans téléphone.
    session [écriture de paroles] jusqu'à 16h
    50 minutes de [code] et après j'ai droit à un biscuit
    je dois [relire la thèse de Clémence], lance le mode concentration
    minuteur 4 minutes pour le thé
    bloque moi un quart d'heure pour la [boîte mail], pas plus sinon je déprime
    go focus
    Démarrez une séance de vingt-cinq minutes pour les [copies], je vous prie.
    mets moi 20 min pour la [compta du salon], pas une de plus
    je dois [remplir mes fiches d'heures], lance 15 minutes stp
    je veux rester concentrée une demi heure sur mon [dossier VAE]
    45 min de concentration, je révise l'[habilitation électrique]
    lance un minuteur de 10 min pour [ranger la cabine], on voit plus le siège passager
    ils dorment. 30 minutes pour [trier les papiers de la CAF], go
    15 min chrono pour le [dossier de bourse du collège]
    top chrono 20 min, je réponds aux [messages de félicitations], ça fait 2 mois
    je m'enferme dans la salle de bain 10 min, compte pour moi, je veux finir le [mail à l'école]
    sieste = 40 minutes de paix. lance le timer, je [range la chambre]
    aide moi à rester sur la [liste de naissance], je finis toujours sur des vidéos de loutres
    pomodoro 25 min svp, [fiches d'anatomie]
    1h sans discord, jdois finir mon [projet java]
    Pouvez-vous lancer 50 minutes ? Je travaille ma [soutenance].
    45 minutes, je veux avancer sur le [tuto Excel]
    lance 35 min, [exos d'équations différentielles], et si je touche insta gronde moi
    besoin d'être au calme et concentré pendant une heure
    10 min, juste 10, pour le [courrier que j'ouvre pas depuis un mois]
    test du jour 1 sous médoc : 40 min sur le [rapport trimestriel]
    un minuteur 5 min, je vais juste [ouvrir les volets et faire le lit]
    on essaie 20 min de [lecture] sans téléphone, la psy veut que je réapprenne
    minuteur 8 minutes, [tri du pilulier] de la semaine
    aide moi à rester concentré, brouillard total, 15 min max
    lance 50 min, [maquette du site du fleuriste], téléphone dans le frigo
    vas-y pour 25 minutes de [factures], je pleure après
    j'ai besoin d'1h30 concentrée, ne me laisse pas aller voir les vidéos de pressing hydraulique
    mode silence pour 2h, [chiffrage du chantier de la crèche]
    chrono 15 min pour [trier les notes de frais], avec musique de Rocky
    jveux bosser sans interruption jusqu'à 11h
    Accordez-moi trente minutes pour [classer les photographies de famille], sans m'attendrir.
    J'aimerais me concentrer sur mon [exposé sur Vermeer] pendant trois quarts d'heure.
    Mettez-moi un minuteur de vingt minutes, s'il vous plaît, je m'attaque à la [déclaration de revenus].
    J'aimerais écrire mes [souvenirs d'école] pendant une heure, sans être dérangé.
    Un quart d'heure de [rangement du secrétaire], pas davantage, merci de sonner.
    Aidez-moi à rester à mon [solfège] vingt-cinq minutes, je m'échappe toujours vers la fenêtre.
    20 min, je [plie les croissants], si jregarde le tel le beurre fond
    un épisode = 45 min, je [monte les manches du gilet]
    1h pour écrire mon [scénario de donjon], et que personne me parle
    30 minutes de [patronage], les ciseaux loin du chat
    25 minutes sur mon [arbre généalogique], je suis bloqué en 1812
    allez timer d'une heure, [ponçage du bateau], musique à fond
    15 min, je fais que la [table de la cuisine], que la table
    compte 20 minutes stp, j'ouvre les [enveloppes à fenêtre], toutes
    aide moi à penser à autre chose 30 minutes, jvais [réviser l'anglais]
    lance un quart d'heure, j'attaque les [cartons "divers"]
    25 min [compta]
    chrono 15 min stp
    45 minutes [mémoire]
    pomodoro [revisions anat]
    mode concentration 1h
    j'ai déjà ouvert le frigo quatre fois et nettoyé mon clavier au coton tige pour éviter ce [chapitre 3], alors mets moi 30 minutes et on n'en parle plus
    la réunion de 11h a sauté, c'est le seul trou de ma semaine, alors je veux 50 minutes sans rien pour avancer sur l'[appel d'offres]
    les partiels c'est dans neuf jours et j'ai pas ouvert le [droit administratif], bon allez lance 40 min et confisque moi insta
    Je connais mon cerveau, si je ne mets pas un minuteur je vais trier mes photos de 2014, donc vingt-cinq minutes pour ces [factures clients]
    la petite vient de s'endormir, j'ai entre vingt minutes et deux heures selon son humeur, on lance tout de suite pour les [corrections de copies]
    bon copain on fait un deal, 20 minutes je touche à rien et après je te raconte ma soirée
    ok lance 35 min de [maths] et si je te reparle avant tu m'insultes
    tais-toi et chronomètre, 50 min
    chut. on bosse. une heure.
    Jean-Mi, 15 minutes top chrono, [boîte mail]
    allez mets-moi un minuteur de 10, juste 10, pour le [rangement du labo]
    chrono 40 minutes, la [compta de l'asso] va pas se faire par magie
    Accordez-moi une demi-heure de calme pour mes [papiers de succession]
    20 min de [physique] go
    ils regardent un dessin animé, ça me laisse 22 minutes, top
    un quart d'heure pour les [mails en retard], après j'ai droit à un chewing gum
    deadline à 18h, lance 90 minutes et que personne ne respire
    faut que je m'occupe la tête, 45 min sur la [commode à poncer]
    30 min de [lecture de jurisprudence], après je mérite un kebab
    rebelote, encore une demi heure
    mets-moi 15 minutes pour mes [rapports d'impôts], après je vire fou
    juste 5 minutes, après je vois si je continue, pour le [courrier]
    j'ai continué !! remets 10
    pause obligatoire 45 min, mets-moi le code de la route pour le [permis cars]
    mode tunnel, 1h, le [synopsis]
    encore 25, je tiens la scène de fin
    allez 30 minutes, [chapitre du cœur]
    20 min sans whatsapp, j'ai le [dossier regroupement familial] devant moi
    dix minutes au chrono, je range tout ce que je peux et après j'invite les gens
    concentration 50/10, deux fois, pour le [mémoire d'archi]
    Trente-cinq minutes, je vous prie, pour le [chapitre sur le service militaire]
    pas de cliente avant 11h, donnez moi 40 min pour la [commande de colorations]
    une demi heure pour ouvrir les [enveloppes], toutes, même celles avec la fenêtre
    25 minutes pour l'[itinéraire], montre en main
    allez hop minuterie 8 min
    40 minutes pour finir le [carnet d'entretien], sans tel
    mets moi 15 min pour [trier les pourboires]
    une demi heure sur le [cahier de soudage] et après je rentre
    bloque moi 50 min de [devis], chui au café avec l'ordi
    20 minutes sans casque, sans bruit, juste le [protocole AVC] à relire
    ils dorment. 25 minutes pour le [dossier CAF], go go go
    coupe moi du monde 20 min je dois lire les [conclusions de la partie adverse]
    sieste = 45 min. je fais la [déclaration d'impôts], lance
    30 min d'[étude], le chum est avec les enfants dans neige
    un quart d'heure chrono pour [trier les habits trop petits] sinon j'y passe la soirée à pleurer sur des bodies
    allez 10 petites minutes de [rangement des légos], musique à fond
    vas y lance 25 min de [fiches d'anat], après jregarde UNE vidéo
    Peux-tu lancer 45 minutes ? Je veux terminer le [compte rendu de TP].
    mode focus 30min stp [dissert sur Hobbes]
    45 min de [montage de la vidéo speedrun], discord coupé
    50 minutes. [Chapitre 4]. Personne ne me parle, même pas les limaces.
    allez 20 min de [séries d'analyse], téléphone dans le four (éteint)
    je m'allonge côté gauche et je fais 20 min de [tri des photos]
    15 min pas plus, [formulaire ALD], après mes yeux voient double
    10 min, une seule enveloppe, la [lettre de la Sécu]
    vite 12 minutes avant que ça retombe, [mail au rectorat]
    go 50 min [relecture du glossaire], wifi coupé
    casque sur les oreilles 35 minutes pour le [tableau croisé]
    un quart d'heure seulement, juste [ouvrir le dossier prévoyance]
    Une heure de silence, s'il vous plaît : [bilan de la boulangerie Roche].
    mets-moi 25 min, je finis le [papier sur les nids-de-poule]
    silence total pendant 40 min, [dérushage du marché], le poissonnier parle beaucoup
    Accordez-moi quarante minutes, je vous prie, pour le [chapitre de la guerre d'Algérie]. Il est difficile.
    Veuillez compter trente minutes pour la [correspondance], après quoi ce sera l'office.
    Je vous prie de lancer un quart d'heure, le temps de [trier les boutons].
    Lancez, s'il vous plaît, vingt-cinq minutes de [généalogie] ; sinon j'y serai encore à minuit avec un cousin du Poitou.
    J'ai besoin d'une demi-heure de calme pour mon [discours de départ de la présidence], commençons maintenant.
    Je m'installe pour la [reliure du missel], comptez cinquante minutes, la colle n'aime pas les bavards.
    45 min de [ponçage du capot], gants, masque, radio nostalgie
    40 minutes de [fond torchon] et ensuite je prépare à dîner
    une petite heure sur les [soudures du tableau d'affichage], si tu peux me couper les notifs
    20 min au coton tige contre les [cochenilles], c'est la guerre
    trente minutes de [calligraphie arabe], ensuite j'ai le droit au canapé
    j'éteins tout et je m'occupe de ma [maquette du viaduc], 1h
    ma mère les tient, j'ai 30 min pour le [rapport], chrono !
    vas-y mets 20 min pour l'[inventaire du cambriolage], après je m'effondre proprement
    mode avion, 25 min, [Candide], et je juge personne
    mets moi 15 minutes de [valise], je bloque devant les pulls
    mets moi 25 min pour avancer sur le [rapport], j'arrête pas de zoner
    un minuteur d'une demi-heure stp, faut que je bosse
    20 minutes de [solfège], lance le chrono
    25 min sur ma [compta] et je lève pas la tête
    allez je m'y mets pour de vrai, 45 minutes
    mets un chrono d'un quart d'heure pour la [vaisselle]
    je dois me concentrer là, jusqu'à 11h
    jdois [réviser la géo], lance une demi heure
    jme mets en mode [thèse] pendant 50 minutes, adieu monde cruel
    10 minutes chrono pour [ranger la chambre] avant que ma mère rentre
    aide moi à rester dessus, faut que j'[écrive ce rapport] et j'ai déjà ouvert 3 fois insta
    minuteur 35 min
    on fait une session de [corrections de copies], une heure
    bloque moi 1h30 pour le [dossier de subvention]
    ok plus de distractions, je [révise l'anatomie] pendant 40 min
    lance 5 minutes, juste pour m'y mettre
    Je voudrais travailler tranquillement à mes [comptes], trois quarts d'heure.
    pomodoro stp, [montage vidéo]
    20 min de [tri de mails], top chrono
    jcoupe tout et je bosse ma [plaidoirie] jusqu'à midi
    on peut se faire un sprint de 15 min, j'ai le [linge] à plier
    mode concentration svp, les collègues parlent de leur barbecue
    jveux faire mes [devoirs d'espagnol] sans toucher mon tel pendant 30 min
    le petit dort, j'ai 45 min, je [peins], chrono
    faut que je [rédige mon rapport d'incident] d'une traite, 20 min
    lance le minuteur, [lecture du dossier Bertin], 55 minutes, pas une de plus
    aide moi à pas décrocher, [lettres de relance], jusqu'à ce que le café soit froid
    allez une demi heure sur le [mémoire], je coupe tout
    mets moi 20 min, je m'attaque à la [vaisselle]
    je bosse mes [verbes irréguliers] jusqu'à 17h, pas de notif stp
    c'est parti pour 50 minutes sans toucher à insta
    là je fais que les [factures clients] et rien d'autre pendant 1h
    besoin de silence un quart d'heure, faut que je me concentre
    Je voudrais me concentrer sur mon [discours] pendant quarante minutes.
    faut que je [finisse mon rapport de stage] et j'arrive pas à démarrer, aide-moi
    je dois [trier la paperasse] mais impossible de m'y mettre, un coup de main ?
    j'ai [la compta] à faire et je tourne autour depuis 2h, aide moi à commencer
    j'arrive pas à me lancer dans [mon dossier], tu m'aides ?
    je devais [réviser la chimie] et je bloque complet, aide`,
  'habit.change': `
    pas de [yoga] ce soir, la flemme
    la [course] c'est plus que deux fois par semaine
    je fais plus que trois [séances de sport] par semaine
    pas de [yoga] aujourd'hui
    pas de [course] ce soir, j'ai mal au genou
    j'ai pas [médité] aujourd'hui
    je saute la [course] ce soir
    aujourd'hui sans [marche], il pleut des cordes
    le [yoga] ça sera pas pour aujourd'hui
    j'ai pas eu la force pour les [étirements] ce soir
    [piano] pas aujourd'hui, trop crevée
    je laisse tomber la [lecture] pour aujourd'hui
    pas réussi à faire mes [abdos] aujourd'hui
    [footing] annulé aujourd'hui, je suis malade
    finalement deux fois par semaine ça suffit pour la [course]
    Je ne ferai pas ma [marche] aujourd'hui, je suis souffrante.
    la [course], passe la à une fois par semaine, deux c'était ambitieux
    pas de [méditation] aujourd'hui, les jumeaux hurlent
    supprime l'habitude [journal du soir], je m'y tiens jamais et ça me déprime
    l'[accordéon] mets une seule fois par semaine jusqu'aux vendanges
    pas de [marche] ce matin, verglas partout
    on oublie [arroser les semis], tout est en terre maintenant
    jfais pas les [pompes] aujourdhui jai une cheville comme un melon
    les [gammes] on passe à 15 min, 30 c'était pour faire plaisir au prof
    vire l'habitude [eau citronnée], c'était une idée de tiktok
    [renfo] seulement le mardi maintenant, j'ai plus de genoux
    les [trois lignes] passe les au soir, le matin je suis un légume
    aujourd'hui pas de [portugais], trop de boulot
    la [muscu] on passe à 2 fois par semaine, 4 avec les nuits c'était du délire
    bon la [méditation], j'arrête, je m'endors debout à chaque fois
    pas de [vélo] aujourd'hui, le genou dit non
    les [devoirs le vendredi] on laisse tomber, ils rentrent lessivés
    la [sieste du dimanche] ça marche plus, il a 5 ans, vire moi ça
    la [balade du dimanche] on passe à un dimanche sur deux, sinon mutinerie
    la [salle] jvais passer à 1 fois par semaine au lieu de 4, soyons réalistes
    j'ai zappé le [duolingo] ce soir, la chouette va me retrouver
    je voudrais remplacer le [footing] par de l'escalade, courir c'est pour ceux qui fuient
    le [journal de gratitude] c'est trop pour moi tous les jours, disons le dimanche
    [sport] en pause tant que les migraines sont là
    le [footing de midi] jle fais plus, je rentrais rouge comme une écrevisse en réunion
    [anglais] 2 fois par semaine au lieu de tous les jours, je connais que le mot "deadline" de toute façon
    le [vélotaf] en hiver c'est non, on reprend en avril
    Je préfère [faire ma gymnastique] un jour sur deux désormais, mon dos proteste.
    J'arrête le [tai-chi], l'animateur nous traite comme des enfants.
    La [marche nordique], je la réduis à une fois par semaine, à cause de la hanche.
    [tricoter tous les soirs] ça me nique les poignets, on dit trois soirs
    remplace [peinture le lundi] par couture, j'en ai marre des gobelins
    le [gainage] tous les matins c'était présomptueux, un jour sur deux
    [courir pour oublier] ça marche pas, je veux nager à la place
    [noter mes dépenses], une fois par semaine ça suffira, tous les soirs ça me file le cafard
    pas de [sport] aujourdhui
    [footing] moins souvent
    avec le nouveau poste je rentre à 20h et je tiens pas le rythme, la [salle] on passe à deux fois par semaine au lieu de quatre
    Depuis que j'ai mal au genou le docteur m'interdit tout ce qui tape, on peut enlever le [jogging]
    hier j'étais de garde et ce matin je dormais debout, donc pas de [japonais] aujourd'hui, et je veux pas entendre parler de ma série perdue
    aujourd'hui le [yoga] c'est non, et n'insiste pas
    le [dessin] tous les jours c'était ambitieux, on va dire le week-end, tu m'en veux pas
    le [banjo], on va dire deux soirs par semaine, les voisins ont signé une pétition
    ptdr le [réveil à 6h], supprime ça
    aujourd'hui j'ai craqué, deux [cigarettes], on efface et on recommence
    oreille bouchée, pas de [natation] jusqu'à lundi
    23h c'est dur, on met le [wifi] à minuit
    bon la [marche] quand il pleut on oublie
    ce soir pas de [bio], j'ai les yeux qui tombent
    les [squats] me flinguent les genoux, on remplace par du gainage
    l'[aspirateur] seulement le vendredi, la poussière attendra
    le [piano] ça devient le week-end, la semaine j'ai les maquettes
    Les [escaliers] un jour sur deux, on n'a plus vingt ans
    je veux plus entendre parler du [jeûne intermittent], j'étais odieuse
    la [corde à sauter] c'est deux fois par semaine maintenant, mes genoux votent contre le reste
    laisse tomber la [course à pied] après les nuits, c'était une idée de quelqu'un de reposé
    on abandonne le [tableau à gommettes], c'est lui qui me met des gommettes maintenant
    au lieu de [pas d'écran du tout] on fait pas d'écran après 21h30, soyons sérieux
    plus de [cahier de vacances] le dimanche, juste en semaine
    le [jogging autour du lac], juste le dimanche pendant le blocus
    Je passe de [500 mots par jour] à 200, sinon j'écris n'importe quoi pour faire du chiffre.
    la [piscine], plus que le vendredi, l'eau trop chaude me coupe les jambes
    le [vélo d'appart], passe à 5 min au lieu de 15, le kiné a dit petit
    [lire dans le train] que le matin finalement, le soir je bave sur la vitre
    on remplace [méditer le matin] par m'asseoir 2 min dans la voiture, c'est plus honnête
    Je ramène la [natation] à une fois par semaine, l'eau y est froide et la conversation aussi.
    Je préfère espacer la [marche nordique] : une semaine sur deux suffira à mes hanches.
    Supprimez donc la [gymnastique télévisée], l'animatrice a été remplacée par un hystérique.
    [graisser les charnières], une fois par trimestre suffit, pas chaque semaine comme un maniaque
    j'arrête le [rang de tricot] quotidien, mon pull est devenu une obligation légale
    le [tri des mails] tous les jours c'était du délire, mets le vendredi seulement
    la [piscine] je passe de deux fois à une fois par semaine, trop de taf
    encore pas de [méditation]
    le [piano] tous les jours j'y arrive pas, trois fois par semaine plutot
    pas de [gym] ce soir, genou en vrac
    [journal du soir] on arrête, ça me fait ruminer
    à la place de la [course] je vais marcher, tous les deux jours
    je saute le [yoga] aujourd'hui, le petit a de la fièvre
    l'[anglais] 10 minutes ça suffira, un quart d'heure je triche
    Pendant l'hiver, je remplace la [marche du matin] par du vélo d'intérieur.
    [squats] plus jamais, enlève moi ça
    mets la [lecture] seulement le week-end, en semaine je dors sur la page 1
    l'[aquagym] tous les quinze jours maintenant, la piscine est en travaux
    le [yoga] tous les jours c'est trop, mets 2 fois par semaine
    pas de [footing] aujourd'hui, il drache
    enlève la [course à pied], mon genou a dit non
    le [ménage du vendredi] on va dire une semaine sur deux, soyons réalistes
    [gratitude] vire moi ça, ça me déprime plus qu'autre chose
    lire 30 pages je tiens pas, on descend la [lecture] à 10
    jeudi sans [chant], j'ai plus de voix
    jvais passer la [boxe] au samedi seulement, avec les nuits c'est pas jouable
    l'[aquagym] c'est terminé pour moi, ôtez-la
    ce soir je saute le [journal], dodo
    plutôt 5 min de [respiration] que 15, jm'endors
    on arrête le [sans sucre], c'était une idée de janvier`,
  'goal.change': `
    enfin 2 kilos de moins !!
    6 km d'une traite aujourd'hui !!
    encore un livre de fini, ça fait 7
    j'ai encore mis 800 de côté ce mois-ci
    déjà 3 kilos en moins
    j'ai remis 150 pour le [japon]
    ajoute 80 euros pour le [Portugal], prime de nuit
    j'ai écrit 32 pages de [mémoire] sur 80
    encore 200 000 de côté pour le [terrain]
    moins deux kilos, il en reste quatre pour les [genoux]
    +40€ pour la [voiture] merci mamie
    l'[EP] on a 3 titres sur 5 de finis
    le [roman] en est à 41 000 mots
    mis 600 de plus dans la [trésorerie], Decathlon a enfin payé
    remets 80 dans la [cagnotte moto]
    le [permis poids lourd], j'ai réussi le code, il reste la pratique
    j'ai versé 50 francs de plus sur le [compte jeunesse de Mathis]
    encore 100 balles de mis pour la [Laponie], merci Vinted
    j'ai vendu ma vieille manette, +40 pour le [PC gamer]
    j'ai écrit 12 pages du [mémoire], sur 60, on y croit
    trois mois sur douze pour mon [année sans alcool]
    mois fini à 2150, note ça pour [3000 par mois]
    deuxième client récurrent signé, sur les [trois clients] prévus
    Je viens de terminer le deuxième tome de [Proust].
    J'ai fait ce matin mes trois premières brasses sans planche, pour [apprendre à nager].
    4h12 à l'entrainement, on s'approche des [4h au marathon]
    un café m'a dit oui pour 5 photos !! avance le but [exposer mes photos]
    j'ai mis 5 euros dans le bocal [camp de vacances], 5 c'est 5
    +50 cagnotte [velo electrique]
    [japon] 1200 sur 3000
    Papa m'a remboursé ce qu'il me devait depuis le déménagement, j'ai tout mis direct dans le projet [van aménagé], 400 de plus
    j'ai écrit jusqu'à 2h du mat parce que pour une fois ça coulait tout seul, le [roman] en est à 140 pages
    hop 80 balles dans le [projet Islande], on y croit toi et moi
    au moins [objectif 20 livres] ça avance, j'en suis à 13, merci les soirées seule
    J'ai classé deux albums de plus pour la [généalogie], nous voilà en 1870
    +35 pour la [switch], merci papi
    et j'ai viré 90 dans mes [40 ans à Lisbonne]
    2900 ce mois ci pour l'[objectif chiffre d'affaires], ça monte
    2,1 km d'un coup ce matin, pour la [traversée] ça commence à ressembler à quelque chose
    mis 200 sur le [chalet], lentement pas vite
    deux devis sur trois reçus pour les [combles]
    le [scénario] est à la moitié, page 52
    il manque 6 cm pour les [orteils], avant c'était 15
    fondations payées pour la [maison de maman], alhamdoulillah
    on a maintenant 640 dans la [cagnotte chien]
    il reste 2 300 de [dettes], c'était le double en janvier
    une étape de plus du [tour du Queyras], plus que trois
    je suis page 80 de [Proust], il vient de se coucher
    +80€ dans la cagnotte [parapente]
    le [permis remorque] avance, code en poche
    ajoute 40€ à la [tirelire Tadoussac], vide grenier correct
    on a fait 3 nuits sur 7 [sans couche]
    la [maquette] est à 60% environ, reste les arêtiers
    encore 60 balles dans la [cagnotte pc]
    la [cagnotte handbike] monte à 1 430
    [reprendre 8 kilos] : j'en suis à 3, merci la purée
    bilan de compétences : 3 séances sur 10 faites, note le dans [reconversion]
    La souscription pour l'[harmonium] vient de franchir les 2 300 euros.
    Deux lignes de plus pour les [TER], dont la Bernina locale, comme je l'appelle.
    [objectif 1000 km] : ajoute 24
    ajoute 220 dans [Istanbul], j'ai vendu ma batterie de cuisine en cuivre
    70 euros de plus dans le [permis], merci le cochon
    [prêt étudiant] : encore 2000 et c'est fini
    remis 150 dans la [cagnotte Japon]
    [semi-marathon] : 7 km sans m'arrêter !!
    encore 2 kilos de moins, plus que 4 avant la robe
    40 pages de plus sur le [roman], j'en suis à 210
    j'ai mis 80 balles de côté pour le [permis] ce mois ci, c'est pas ouf mais bon
    19 jours sans clope
    2 longueurs de [crawl] sans boire la tasse
    l'[épargne travaux] est à 3 400 maintenant
    Le [tome deux de Proust] est terminé, au suivant.
    6 tractions ce matin, la sixième était moche mais elle compte
    j'ai dû reprendre 200 dans les [vacances], la machine à laver a lâché
    premier client payant pour la [boutique] 🥹
    [allemand] B1 validé, reste le B2
    [découvert] à -340 au lieu de -900, on remonte
    chapitre 3 de la [thèse] rendu, plus que deux
    12 km hier, jamais couru autant de ma vie
    mamie m'a donné 50 euros, direct dans le [van]
    la première page de [Satie] passe sans faute
    j'ai eu le code, donc moitié du chemin pour le [permis moto]
    26 livres lus sur 40, faut que j'accélère
    finalement on vise 4000 pas 5000 pour les [travaux]
    col de 8 km avalé ce matin, le [Ventoux] se rapproche
    pour le [GR20] j'ai acheté les chaussures, premier pas littéralement
    mille mots de plus sur le [scénario], il parle enfin mon héros
    j'ai remis 80 balles dans la cagnotte [vélo électrique]
    chapitre 3 du [roman] bouclé, il en reste 9
    encore 200 francs pour le [voyage au Japon], on se rapproche
    j'ai appris 14 recettes sur les [50 recettes de mamie]
    j'ai vendu la poussette, 120 de plus pour les [vacances en Corse]
    mon [pull islandais] est aux trois quarts, manque la deuxième manche
    [permis] : code obtenu, reste la conduite
    j'ai encore jeté 3 cartons du grenier, l'objectif [maison vide] avance`,
  'note.keep': `
    note : [le joint de la fenêtre fait 9 mm, marron, on le trouve chez leroy]
    à noter : [les rideaux font 140 de large et 220 de haut, crème, elle veut les doubles]
    note que [le filtre dure deux ans, d'après le chauffagiste]
    mémo : [peinture du couloir, gris perle mat, deux pots]
    la [taille des chaussures de Zoé, c'est 31], retiens-le
    [ma gourde contient 750 ml]
    [mon mug fait 350 ml], pour info
    [mon verre fait 400 ml]
    note pour moi : [le compteur est derrière les manteaux]
    note à moi-même, [la clé bleue ouvre la remise]
    mémo : [étagère 82 sur 30]
    mémo [fenêtre du salon 140 x 165]
    pense-bête : [la chaudière doit rester à 1,5 bar]
    note : [store de la cuisine 118 de large, 90 de haut]
    mets dans mes notes que [Mme Petit a notre double de clés]
    écris dans les notes que [le robinet d'arrêt est sous l'évier]
    note que [l'imprimante prend des cartouches 305]
    pour mes notes, [cadenas du vélo 8812]
    fais une note : [l'échelle est chez Tom]
    garde en note que [le matelas fait 160 sur 200]
    note quelque part que [le code du portail est C440]
    marque que [la peinture du couloir s'appelle lait d'avoine]
    note : [pointure de Nico 31]
    écris ça, [le mot de passe wifi c'est maintenant mao2026]
    [le code de la porte a changé, c'est 4471], note-le
    [mot de passe wifi changé en soleil88], garde ça
    prends note, [l'alarme est passée à 5512]
    [code de la porte d'Inès 47A19], note le quelque part
    la voiture est [garée au niveau -3 place 212]
    pour info [Lila fait du 31 en chaussures]
    la [clé de la grange est sous le troisième pot]
    retiens que [Solange est allergique aux noix], on a failli avoir un accident
    [peinture des volets RAL 5014], j'ai cherché le pot pendant une heure
    [wifi du studio : larsen2019]
    [Kenza déteste les surprises], à retenir pour la vie
    le [quai de déchargement à Metz est derrière, porte 14], pas devant comme dit le gps
    [groupe sanguin de maman : A négatif]
    garde ça qq part, [numéro de dossier préfecture 7503-88214]
    la [taille de bague de Flo c'est 52], et si elle lit ça je suis cuit
    [clé du local technique dans la boîte à code, 2580], à pas oublier pour la prochaine fois
    [compteur de Mme Vervoort derrière le faux mur de la cave]
    ma [pointure de chaussures de sécu c'est du 44, pas 43], j'ai souffert assez
    [Tom supporte pas les étiquettes dans les t-shirts], toujours les couper
    [Clara n'aime plus les tomates mais adore les cornichons]
    le [code du vélo de Romy c'est 3107]
    mon [casier à l'atelier c'est le 118]
    [numéro de la résidence à Lisbonne : chambre 307, bâtiment C]
    le [compteur d'eau est dans le placard des toilettes, celui de gauche]
    [Maman met ses clés dans la boîte à biscuits]
    [sa recette de clafoutis est dans le livre bleu, page 40]
    [papa est allergique à la pénicilline]
    le [wifi de la salle de conférence c'est Leman2019]
    [Monsieur Keller prend son café sans sucre et déteste qu'on l'appelle Bruno]
    le [code de l'imprimante du 3e c'est 0000], personne l'a jamais changé
    Les [dahlias sont rangés dans la caisse bleue, au fond de la cave]
    Le [double des clés est chez Madame Arnaud, au numéro 14]
    La [chaudière se rallume en tenant le bouton rouge sept secondes]
    [laine du gilet bleu : Drops Alpaca, bain 51220]
    [pression des pneus de la 205 : 1,9 devant, 2,1 derrière]
    [casier consigne gare de Cusco n° 27]
    [mèche de 8 pour les chevilles grises]
    [vanne d'eau derrière la plinthe de la cuisine], on l'a cherchée 20 minutes les pieds mouillés
    la [dame de l'asso s'appelle Fatoumata et elle est là le mercredi]
    [code portail 47B12]
    [Inès allergique aux noix]
    [pointure Jules 34]
    ça fait trois fois que le livreur se trompe et que je cherche partout, donc pour toujours : le [boîtier à clés est derrière la jardinière, code 5093]
    on s'est engueulés une heure devant la boîte de peinture alors je note, le [bleu du couloir c'est Bleu Orage 217]
    le plombier m'a montré et dans six mois j'aurai oublié, donc le [robinet d'arrêt est sous l'évier derrière la plaque blanche]
    entre nous, le [wifi de chez mamie c'est Minouche1952]
    Garde bien ceci, la [concession de mes parents est au carré 12, allée des tilleuls]
    retiens pour toujours, [Nino prend du 29 en chaussures]
    [cadenas du vélo 3371]
    Le [fusible du salon est le troisième en partant de la gauche]
    mdp du serveur minecraft c [pouletroti33]
    la [taille de Gaspard : 6 ans en haut, 5 ans en bas]
    le [chat de Viviane s'appelle Poutine, ne pas faire de remarque]
    le [code de l'interphone de leur mère c'est 60A]
    [Mme Oulmi préfère les mails courts et sans bonjour]
    la [pelle à neige est dans le cabanon en arrière du barbecue]
    [mot que la psy m'a appris : dysrégulation émotionnelle]
    [quai 14 chez Lactalis, demander Roger]
    référence du [carrelage du bas Marazzi 4420 gris perle]
    l'[ingé son est végétarien et déteste qu'on l'appelle Chouchou]
    l'[internat ferme à 21h, surveillant M. Diallo]
    [Pépito a peur des parapluies]
    [numéro de parcelle 214 bis]
    [Tom déteste la coriandre et les surprises]
    La [clé du galetas est pendue derrière la porte de la cave]
    [Mme Kessler : blond 9.13, allergique à l'ammoniaque]
    [gardien du refuge : Étienne, il capte que le matin]
    mon [groupe sanguin c'est B négatif]
    le [local des lignes d'eau s'ouvre avec la clé à bout rouge]
    [bac du 41 rue Pasteur : attention au chien derrière la haie]
    [Gipsy le westie déteste le séchoir, il faut chanter]
    [Noé supporte pas les étiquettes dans le cou, couper avant]
    [Sacha chausse du 45 maintenant]
    [indicatif du bord : appeler que le dimanche entre 18 et 19h]
    mon [jour de buanderie c'est le jeudi semaines impaires]
    [mot de passe de la tablette de maman : Pompon1951]
    le [muséum paie toujours le 20 du mois suivant]
    le [code wifi des visiteurs c'est Bienvenue!2023, même en 2025]
    [Mme Aubertin préfère les appels avant 10h et déteste « bien à vous »]
    La [clé du télescope est dans la boîte à gâteaux bretons]
    [Yvette ne supporte pas le massepain]
    la [reine de la ruche 4 est marquée en bleu]
    [cache du lavoir : troisième pierre à gauche sous le lierre]
    la [SPIP s'appelle Mme Ouattara et le code d'en bas c'est 38A]
    [première personne au courant : le chat]
    [boulangerie du coin fermée le mercredi], j'ai encore fait le trajet pour rien
    [code du portail de Claire 48B12], elle me le redit à chaque fois
    [voiture garée niveau -2 place 114], cette fois je la retrouve
    [Léonie allergique aux noix]
    [Papi aime le chocolat au lait], pas le noir
    le [code du portail chez Aurélie c'est 2580B]
    garée au [niveau -3 place 214]
    retiens que [Papa est allergique aux noix de cajou]
    [Noémie chausse du 31]
    le [wifi du chalet c'est marmotte1987 tout attaché]
    la [clé de la cave est derrière le compteur d'eau], pour quand je la chercherai
    [Ludo boit son café sans sucre avec un nuage de lait]
    pour la prochaine fois, la [peinture du salon c'est Blanc Lin 204]
    char stationné [coin Saint-Denis et Rachel]
    la [taille de bague de Camille c'est 52] chut
    le [numéro du dossier chez Allianz est 77-4102-B]
    dans la colo de Nils les [visites c'est interdit sauf le dimanche]`,
  'plan.start': `
    aide-moi à découper [le rapport] à rendre vendredi
    tu peux diviser [mon mémoire] en petites étapes, c'est pour le 12
    [la déclaration d'impôts] est pour fin janvier, découpe-la-moi
    je dois rendre [le dossier] lundi, aide-moi à planifier
    découpe-moi [l'exposé], il faut qu'il soit prêt le 20
    aide-moi à m'organiser pour [la dissertation], à rendre le 3 mars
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
    planifie [mon déménagement] en petites étapes
    découpe moi [déménager de la coloc] en petites étapes, je panique rien qu'en y pensant
    refaire la grange ça me dépasse, aide moi à [refaire la grange] étape par étape
    jpeux pas, [grand oral] c trop gros, coupe le en morceaux pour moi
    organiser un mariage quand on a un tdah... tu me fais les étapes pour le [plan de table] ?
    aide-moi à découper l'[installation de la borne de recharge] en petites étapes, je sais pas par quel bout la prendre
    mariage de ma fille en juin, découpe moi ça : [organiser le brunch du lendemain]
    Je dois écrire une [revue de littérature], découpez-la en morceaux digestes.
    faut vider l'[appartement de ma mère] et je bloque devant la porte, découpe moi ça en tout petits morceaux
    mon boss veut une [refonte de l'intranet] pour juin, coupe moi ça en étapes faisables
    Je dois [vider la maison de vacances] avant la vente. Pourriez-vous découper cela en petites tâches ?
    je veux construire un [poulailler], donne moi les étapes parce que là j'ai juste trois planches et de l'enthousiasme
    c'est la guerre ici, découpe moi le [rangement de la maison], je vois même plus le sol
    [cave a vider] étape par étape
    je regarde ce [garage] depuis trois ans et chaque fois je referme la porte parce que je sais pas par quel bout le prendre, tu peux me le découper en petits morceaux ?
    tu m'aides ? j'ai un [dossier de naturalisation] à monter et je sais pas par où on entre dans ce truc, fais-moi des petites étapes
    je dois [refaire mon site de zéro] et rien que d'y penser j'ai envie d'élever des lamas, par où passer
    [changer de médecin traitant], tu peux me faire la liste des étapes sinon je vais juste pas le faire
    [rénover la salle de bain] sans divorcer : il faut faire quoi, dans quel ordre ?
    [désencombrer la chambre], mais je pars de très très loin, découpe s'il te plaît
    reprendre l'atelier de mon patron qui part en retraite... aide moi à découper [reprise de l'atelier] en petits bouts
    ok on passe bébé dans sa chambre. découpe moi ça : [réaménager le bureau en chambre]
    faut vider tout l'appart pour le traitement, aide moi à séquencer [préparation désinsectisation]
    ma mère doit quitter sa maison d'ici l'été, je sais même pas par quel tiroir commencer. découpe [vider la maison de maman]
    je me lance en micro-entreprise et je sais pas par où passer, découpe moi [création de la micro-entreprise]
    Mon fils veut que je quitte la ferme pour un appartement. Aidez-moi à séparer en étapes [quitter la ferme].
    faut préparer [6 mois en van], elle est où la première marche de l'escalier
    fais moi des petits morceaux avec [emménager avec Sam sans divorcer avant]
    [déménager], je sais pas par quel bout le prendre, tu me découpes ça ?
    [vider la maison de mémé], je sais pas comment m'y prendre, tu me découpes ça en petits bouts ?
    j'ai un [mémoire de 60 pages] à pondre et je bloque, par où ça se découpe
    faut que j'organise un [enterrement de vie de jeune fille], coupe moi ça en étapes je panique
    [changer de nom après le divorce], c'est quoi les étapes, ça me paraît une montagne`,
  talk: `
    Quand j'étais petite, le dimanche à midi, c'était toujours poulet rôti chez ma grand-mère.
    chez nous le vendredi c'était poisson, et personne discutait
    à la cantine le jeudi y avait frites et c'était la guerre civile
    Dans les années 70, on réveillonnait à huit dans une cuisine de neuf mètres carrés.
    en 1987 le 28 décembre on avait un mètre de neige devant la porte
    chaque fois que je passe devant la boulangerie le mercredi je craque pour un éclair
    tous les samedis mon père lavait la voiture, même propre
    le lundi à la boîte personne parle avant dix heures
    il paraît que les huîtres seront hors de prix pour le 31
    ils annoncent de la neige pour mercredi, tout le monde a déjà vidé les rayons de pâtes
    pfff ce lundi
    pfiou cette semaine
    ah les lundis
    oh là là ce mardi
    je lis 10 pages par jour depuis lundi, je suis à la page 30 et j'ai rien compris
    le boulanger a fait une galette avec une fève en forme de canard
    à midi j'ai souri à ma soupe, elle m'a pas répondu
    j'ai mis deux heures à trouver mes lunettes, elles étaient dans le frigo à côté du beurre
    le 31 on fait rien de spécial, comme tous les ans, et c'est très bien
    dans le train de 18h12 y a toujours le même monsieur avec sa tarte
    à 17h il fait déjà nuit, on vit dans une cave
    Le samedi, autrefois, la place du marché sentait le poulet rôti jusqu'à l'église.
    mon premier appart, 9 mètres carrés, je faisais cuire les pâtes assis sur mon lit
    Pour mes vingt ans, le 3 mars 1974, mon père m'avait offert une montre que j'ai perdue le 4.
    j'ai rêvé que je passais le permis en tracteur jeudi matin
    quand je travaillais à la Poste on se levait à quatre heures, c'était une autre époque
    Au début janvier, le facteur faisait sa tournée des calendriers et repartait un peu pompette.
    le vendredi soir c'est pizza et personne a le droit d'être raisonnable
    j'ai vu un gars promener un lapin en laisse à 8h du matin
    à Liège le 1er janvier on mange de la choucroute avec une pièce sous l'assiette
    pis là y'est même pas encore janvier, imagine février
    les bougies d'anniversaire qui se rallument, celui qui a inventé ça a pas d'amis
    on était douze à table à Noël pour sept chaises
    l'année prochaine j'ai 50 ans, j'ai jamais signé pour ça
    le lundi c'est toujours la cata au bureau
    le mardi c'est toujours le bazar à la cantine
    le vendredi c'est toujours la course
    Quand j'étais petit, le soir de Noël, c'était toujours huîtres et boudin blanc chez mon parrain.
    chez mamie le samedi c'était toujours poulet purée et personne touchait à la télécommande
    samedi c'était l'anniv de papa, il a pleuré devant le gâteau
    dimanche c'était le baptême de Lou, j'ai mangé onze petits fours
    hier c'était la fête des voisins, je connais enfin le chien du 3e
    ça fait 5 ans aujourd'hui que j'ai arrêté de fumer
    ça fait dix ans jeudi qu'on s'est mariés à la mairie de Namur
    le 24 on était 14 à table et le chien a volé le chapon
    merci beaucoup, vous m'avez bien aidée cette semaine
    merci à toi, sans toi je n'y serais pas arrivé
    mdr tu m'as fait rire
    je vous souhaite aussi de bonnes fêtes
    tu parles breton
    c'est quoi ta chanson préférée
    bonsoir, moi c'est Monique, mon fils m'a installé ça
    le chauffage ne chauffe plus
    les radiateurs sont encore froids
    quel est ton nom ?
    t'es qui toi
    tu as quel âge
    quelle heure il est
    on est quel jour
    c'est mon anniversaire aujourd'hui
    aucune salle n'est ouverte le dimanche ici
    j'ai jamais fait de yoga de ma vie
    ma sœur court tous les jours, elle est folle
    les loyers augmentent partout, c'est dingue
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
    j'ai retrouvé mes clés dans le frigo mdr
    j'ai mis les clés au frigo et le lait dans mon sac
    la télécommande était dans le congélo depuis hier
    mes lunettes étaient dans le frigo, tout va bien
    qui remet une brique vide au frigo sérieux
    ptdr mon portefeuille était à côté du beurre
    les céréales au frigo et le lait dans le placard, faut que je dorme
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
    petite je lisais tous les soirs
    mdr ma coloc a mis ses clés dans le frigo et le beurre dans son sac
    tu dors jamais toi en fait ?
    hier à 18h j'étais encore au boulot et le chef parlait de sa piscine, lunaire
    mon fils m'a demandé si les poissons avaient soif, j'ai pas su répondre
    à l'époque on payait le pain avec des francs, mes petits-enfants n'y croient pas
    pourquoi les réunions à 14h existent, qui a inventé ça
    une patiente m'a offert des chocolats et m'a dit que j'avais une tête de lundi
    le prof d'amphi a parlé 40 min de son chat, aucun rapport avec les obligations
    c'est quoi la capitale de l'Australie déjà
    j'adore l'odeur des cahiers neufs en septembre, c'est bizarre non
    Bonsoir, j'espère que vous allez bien.
    le bus de 7h42 passe à 7h51 tous les jours, autant changer le panneau
    hahaha
    quand j'avais 6 ans je voulais être camion. pas camionneur, camion
    le café de la machine a un gout de soupe, la soupe a un goût de café
    le facteur m'a raconté toute sa vie, il était 11h et le café froid
    ben voyons donc
    t'es qui toi au juste, un robot ou une madame
    la poule rousse a pondu dans ma botte ce matin, j'ai mis le pied avant de regarder
    Bonjour, comment allez-vous aujourd'hui ?
    avant on faisait les foins à la main, toute la famille, et ma tante apportait le cidre à 4h
    haha Gégé a peint son portail en rose pour embêter le maire
    pourquoi les Français disent soixante-dix quand septante existe
    le prix du beurre, on dirait qu'y a des diamants dedans
    c'est vrai que les vaches ont des meilleures amies ?
    mon grand-père plantait ses patates le vendredi saint et pas un autre jour, jamais su pourquoi
    merci beaucoup, vous êtes bien aimable
    le chien a enterré ma pantoufle, je l'ai retrouvée en bêchant
    un client m'a demandé si je pouvais finir le toit hier. hier !
    y'a un orignal dans ma cour pis y mange mes cèdres tranquille
    l'heure d'été j'y comprends rien, la pendule du salon a renoncé aussi
    bonne nuit, à demain
    wesh
    mon prof de maths a la même voix que shrek
    ya un client il a commandé un steak végé saignant
    mdrrrr
    tu préfères avoir des doigts en frites ou des cheveux en spaghetti
    à 3h du mat sur l'autoroute y a que moi et les lapins
    Max a oublié les paroles de sa propre chanson, il a chanté la liste des courses
    tkt
    jai dormi en cours et le prof m'a mis une couverture, légende
    pourquoi on dit un poids lourd et pas un gros camion
    mon gps m'a demandé de faire demi-tour pendant 80 km, j'ai fini par lui répondre
    tes drole toi en vrai
    table 6 ils se sont fiancés au dessert et ont demandé l'addition séparée
    imagine les dinos avaient des plumes genre des gros poulets
    je parle plus à mon téléphone qu'à ma femme, elle a dit pareil
    le chien du relais de Beaune me reconnaît maintenant, il veut surtout mon jambon
    Merci pour tout, bonne soirée à vous.
    mon chat a participé à la visio, il a mieux présenté que moi
    hello toi
    un client veut "un logo simple mais qui dit tout", j'ai proposé un point
    c'est normal de ranger ses épices par ordre alphabétique à 1h du matin ?
    en 4eB le héros le plus cité c'est Mbappé, suivi d'une tortue
    tu crois qu'on rêve en quelle langue quand on vit dans un autre pays
    ah bah bravo
    maman m'a appelé par le nom du chien, puis elle a appelé le chien par le mien, on a ri
    la préfecture m'a donné le ticket 404, introuvable, c'est poétique
    mon train de 8h12 avait 50 minutes de retard et le contrôleur chantait du Brel
    je suis allé chercher du pain, je suis revenu avec une plante et sans pain
    Flo a mis le DJ et sa grand-tante à la même table, ça promet
    combien de temps vit une méduse
    Je vous remercie, cela m'a été fort utile.
    lol
    j'ai acheté un agenda en janvier pour m'organiser, je l'ai perdu en janvier
    paraît que les loutres se tiennent la main en dormant, voilà c'est tout
    3h que j'attends à quai et le gars me dit "encore cinq minutes" mdr
    tu savais que les gens en disent plus à leur coiffeuse qu'à leur psy ?
    le client m'a dit "j'ai juste touché un fil" 😂 oui bah c'était LE fil
    bonjour bonjour, ici la team réveil à 5h10
    les gens vont au taf et moi je vais au lit, on se croise au tram c'est marrant
    le pain c'est comme les gosses, ça lève quand ça veut
    un renard est passé devant la caméra 4, on s'est regardés, c'était beau
    un client m'a payé en bières spéciales, honnêtement c'est pas la pire journée
    6 mois que je suis caissière et je bippe dans mes rêves
    record du monde : 47 palettes en une heure et personne pour filmer
    la machine à glaçons fait un bruit de cheval depuis ce matin
    y'a un client qui m'a appelé "ma belle" pis y'a tipé 1 piasse. UNE.
    demain je bosse à 4h, donc ce soir je me couche avec les poules, et le coq il prendra une claque
    je coupe des carottes depuis ce matin, si je ferme les yeux c'est orange
    le GPS m'a envoyé dans un champ. avec 38 tonnes. salut les vaches
    merci hein, heureusement que t'es là parce que l'équipe du matin elle parle pas
    tu dors toi des fois ?
    j'ai dormi 4h, j'ai rêvé que je travaillais, est-ce que ça compte en heures supp
    le chef a mis "ambiance familiale" dans l'annonce 🤡
    il a mis le doudou dans les toilettes et il m'a dit "il nage"
    Mon petit-fils m'a expliqué ce qu'est un « boss final ». Je crois que c'est moi.
    le coach de 22 ans me vouvoie, j'ai pris 40 ans d'un coup
    là bébé dort sur moi pis j'ai envie de pipi depuis une heure
    je viens de parler 20 min avec un autre adulte, j'avais oublié comment on fait
    les dents de lait valent combien chez vous ? parce que la petite souris se fait plumer ici
    Les enfants viennent de repartir. J'ai retrouvé un Playmobil dans le sucrier.
    ma mère ma mis un minuteur pour la douche jpp
    la plaine de jeux à 8h du matin un dimanche, tu rencontres que des survivants
    il m'a demandé si les vers de terre ont des mamies. Quelqu'un a la réponse ?
    j'ai demandé à ma fille ce qu'elle voulait manger. elle a dit "rien, mais pas celui là"
    quelqu'un a collé une gommette sur le chat et personne veut avouer
    ma belle-mère arrive dans une heure et il y a de la pâte à sel au plafond
    j'ai trois enfants et un seul a ses deux chaussettes, lequel je préfère à ton avis 😅
    ils se sont disputés pour savoir qui respirait l'air de qui
    demain 6h30 biberon, 7h piscine, 8h école, qui a dit congé parental déjà
    C'est normal qu'un enfant de deux ans connaisse mon code de carte bleue ?
    merci t'es plus patient que moi avec mes gosses
    ma coloc a mis mon pull pour aller à un date et le mec lui a dit joli pull
    mon cokoteur fait sa guindaille un mardi. UN MARDI. et il a examen mercredi
    au taf un gars a commandé un burger sans pain sans viande sans sauce. donc une salade monsieur
    je dors à 3h, je me lève à 7h, j'ai fait des maths et ça marche pas
    chu au cégep depuis 3 semaines pis j'me perds encore entre le B pis le D
    le chef m'a demandé d'aller chercher la clé à gauche. j'ai cherché. vingt minutes.
    ici les gens dînent à 22h, mon estomac est resté à Nancy
    Est-ce que les adultes savent vraiment ce qu'ils font, ou est-ce qu'ils improvisent aussi ?
    elle a liké ma story de 2021. 2021. ON RESPIRE
    le prof a dit "c'est trivial" et la moitié de l'amphi a perdu foi en l'avenir
    ma boss a dit "on est une famille ici", ma vraie famille me doit aussi de l'argent
    35 fautes la première fois, 4 aujourd'hui, on appelle ça une montée en puissance
    slt toi, journée de merde ou journée de merde ?
    y'a un pigeon qui suit le cours de socio, il prend mieux des notes que moi
    jpaie 390 balles pour entendre mon voisin jouer au ukulélé
    ma mère m'a demandé si j'avais mangé. il est 23h. elle est à 600 km
    t'as fait quoi comme études toi
    demain partiel à 8h et là je regarde un docu sur les poulpes, ils ont trois cœurs !!
    ce matin mes genoux ont annoncé la pluie avant la météo
    ma psy a dit "et ça vous fait quoi". ça me fait 70 euros madame
    le mariage de samedi, bar ouvert, et moi avec mon schweppes qui souris comme un con
    ma perruque s'appelle Sandrine et elle a plus de succès que moi
    je suis devenu gaucher en six semaines, mon écriture ressemble à un sismographe
    les gens disent "bon courage" et après ils regardent leurs chaussures
    non je peux pas "juste faire un effort" mon pancréas est en CDI de vacances
    donc toute ma vie j'étais pas fainéant. jsuis assis dans ma voiture et j'y pense
    mon utérus mérite un procès
    tout le monde touche mon ventre, moi je vais commencer à toucher celui de tonton Gérard
    c'est bête mais j'aime bien te raconter ma journée
    jvois des zigzags, au moins c'est joli
    papa a dit à l'ergothérapeute qu'il avait fait l'Indochine. Il est né en 52.
    mon rein s'appelle Robert, c'est ma nièce qui a choisi
    30 minutes d'attente au labo et une dame m'a raconté toute sa vésicule
    est-ce que ça existe des gens qui se réveillent en forme ? genre pour de vrai
    bonjour, aujourd'hui on vise moyen
    jprends 9 cachets le matin, je fais un bruit de maracas
    la salle d'attente a changé ses magazines, on est passés de 2014 à 2016
    le client veut "un truc simple mais waouh". j'ai fermé l'ordi doucement
    En réunion, quelqu'un a dit « on se synchronise pour s'aligner ». Personne n'a bronché.
    enfin fini d'emballer, trois heures et un rouleau entier de papier
    j'ai eu une tasse au père noël secret mdr
    un recruteur m'a demandé quel animal je serais. paresseux monsieur, par honnêteté
    deux heures pis quart sur Métropolitaine, j'ai écouté un podcast au complet sur les champignons
    mon collègue de Zurich m'a dit "c'est pas mal". chez eux c'est une déclaration d'amour
    comment on dit "boîte de vitesses à double embrayage" en néerlandais sans pleurer
    la clim est réglée sur pingouin depuis ce matin
    mon collègue mange du poisson au micro-ondes, est-ce un motif de divorce professionnel
    J'ai tenu la porte à quelqu'un de très loin. Il a dû courir. Nous avons tous deux souffert.
    mon patron dit "petite question rapide" et 50 minutes passent
    j'ai dit "je t'aime" à la fin d'un appel avec la compta
    le lundi devrait être facultatif
    réunion à 14h pour préparer la réunion de 15h, j'invente rien
    hier j'ai payé 19 euros une salade. une salade. avec trois noix
    Vous arrive-t-il aussi d'avoir quarante onglets ouverts, ou est-ce réservé aux humains ?
    le type à côté de moi dans le train vend des parachutes et il a peur du vide
    merci chef, c'est toi le chef d'ailleurs ou c'est moi
    si je gagne au loto je préviens personne, mais il y aura des signes. genre plus de cravate
    Bonjour, j'ai bien dormi, malgré le coq des voisins qui se croit à l'opéra.
    Le voisin a une tondeuse robot qui s'appelle Thierry. Elle a déjà mangé deux tulipes.
    Mon chien a salué tout le monde au cimetière, j'étais très gênée.
    Raymond prétend que ma boule n'était pas la mienne. Nous en sommes à notre deuxième avocat imaginaire.
    Le nouveau ténor chante si fort que saint Joseph a vibré sur son socle.
    Quand j'étais petite à Dinant, on allait à l'école à pied, et on ne mourait pas pour autant.
    Ginette s'est fait un chum au bingo. Il a 84 ans pis une Corvette.
    À la poste, on vend maintenant des peluches. Les timbres, c'est derrière.
    Mon appareil auditif capte la télévision de la voisine. Je suis donc son feuilleton.
    excusez les fautes jécris avec un doigt et cest le mauvais
    je crois que jai appuye sur quelque chose tout est devenu noir puis blanc
    Croyez-vous que la jeune fille à la perle avait froid, elle aussi, dans cet atelier ?
    Son chat me rend visite à dix-sept heures précises. Il s'assoit et il juge.
    À mon âge, on ne tombe plus amoureuse, on trébuche.
    Un jeune m'a cédé sa place dans le bus. J'ai été touché, puis vexé, puis touché.
    Mon mari répare la chaudière avec une cuillère. Si je ne réponds plus, vous saurez pourquoi.
    Merci de votre patience, mon fils n'en a pas autant.
    Le journal dit que le café est bon pour le cœur. Demain, il dira le contraire, j'en reprends donc aujourd'hui.
    De mon temps, on attendait une lettre trois semaines. Maintenant, ma fille s'inquiète au bout de dix minutes.
    j'ai raté une mayo. à 43 ans. j'ai regardé par la fenêtre un moment
    pourquoi les coureurs disent "petit footing tranquille" et reviennent violets
    notre batteur joue plus vite quand il a faim. prouvé hier soir
    j'ai 84 pelotes et rien à tricoter, logique implacable
    ma caisse a démarré du premier coup, ça m'inquiète
    mon ficus a perdu une feuille, on a fait une minute de silence
    mon chat a ramené un demi lézard. où est l'autre moitié. OÙ
    j'ai parlé 20 minutes avec un lama. il a craché. c'est honnête comme échange
    mes joueurs ont adopté le méchant. j'avais prévu 6 mois de guerre
    j'ai fait une étagère. elle est droite si tu penches la tête
    jviens de passer une heure à photographier une flaque. magnifique flaque
    j'ai reconnu un oiseau au cri. ma femme a dit "c'est le micro-ondes"
    y'a deux sortes de gens : ceux qui lisent la recette avant et moi
    la moto a 40 ans et moi 39, on fuit aux mêmes endroits
    ce matin à 5h j'étais au bord d'un étang avec un sandwich, le bonheur ça pèse 12 kilos
    tu préfères les chiens, les chats ou les factures
    au Japon ils réparent les bols avec de l'or, moi c'est de la superglu et des gros mots
    coucou, me revoilà avec une nouvelle passion, ça va durer trois semaines comme d'hab
    hier à 18h il m'a dit je t'aime devant le rayon yaourts, j'ai lâché les yaourts
    les gens amoureux devraient pas avoir le droit de faire les courses, j'ai mis 4 ananas dans le caddie et je les ai reposés
    si j'avais 5 minutes d'avance un jour dans ma vie, jsaurais même pas quoi en faire
    jsuis partie avec deux chaussures différentes, personne au bureau a rien dit avant 16h
    mon banquier m'a dit "il faudrait penser à épargner". j'ai ri, il a pas ri
    hier mon père m'a prêté 200 euros et m'a dit que lui aussi à mon âge. ça m'a fait tout drôle
    jsuis pas jalouse, jdis juste que Laura elle a qu'à se trouver son propre mec à qui demander de monter ses meubles
    ma meilleure amie est arrivée avec une pizza et une pelle, elle a dit "on décide après"
    c'est pas que jvoulais des fleurs, c'est que le fleuriste est au pied de son bureau
    l'eau coule chez le voisin du dessous, il est monté avec un seau et un gâteau, quel homme étrange
    y'a un moment où la maison est tellement sale que tu mets des lunettes de soleil
    mon fils a demandé si on déménageait parce que c'était rangé
    ce matin le réveil a sonné à 6h, 6h10, 6h20, 6h30, et là il a abandonné, comme tout le monde
    j'te jure, j'ai couru après l'autobus avec un bol de gruau dans les mains
    mon boss m'a dit "t'es en retard", j'ai dit "bonjour", j'pense qu'on s'comprend
    la souris a mangé un coin d'ma facture d'Hydro, c'est la seule qui m'aide
    l'an passé à pareille date j'braillais dans un walk-in, là j'mange un popsicle au soleil
    Il a fait sa demande au buffet de la gare, entre deux trains, la bouche pleine de croissant.
    Ma future belle-mère a déjà compté les chaises. Il y en a cent quarante. Nous en voulions vingt.
    le dimanche midi chez ma grand-mère c'est à 12h, à 12h01 elle appelle l'hôpital
    l'autre jour au Colruyt une dame m'a payé mes courses parce qu'il me manquait 4 euros. jlui ai même pas demandé son nom
    ils ont mis un spéculoos dans le colis, j'ai pleuré sur un spéculoos, voilà où j'en suis
    hier pendant le match j'avais l'appli ouverte, 50 balles sur Anderlecht dans la tête, et j'ai fermé. et ils ont perdu hahaha
    elle a rien dit pendant une heure puis elle a demandé si je voulais des oeufs
    j'ai gagné au grattage !! 2 euros. le ticket en coutait 5
    j'habite au sixième, j'ai pas de toit madame, mais elle a continué
    non mais imagine si je rappelais tous les gens que je dois rappeler, le réseau saute
    première sortie solo, j'ai calé 6 fois devant mon ancien prof de maths
    on s'est engueulés pour savoir si c'était la sortie 12 ou 13, c'était la 9
    notre plus grosse dispute du mois : le sens du papier toilette. ya eu des schémas
    il m'a dit "fais ce que tu veux". j'ai fait ce que je voulais. mauvaise réponse apparemment
    J'ai raté le dernier train pour Fribourg, et j'ai passé la nuit avec trois contrebassistes. Meilleure soirée de l'année.
    La gérance m'a écrit que mes géraniums « dépassent ». De deux centimètres. Ils ont mesuré.
    dans une autre vie jme lève à 6h, jfais du yoga, jpaie mes impôts en avance. dans celle là jcherche ma chaussure
    jconnais le montant exact de ma honte : 1 248 euros et 60 centimes
    ciseaux à volaille pour la carte bleue, c'est ce que j'appelle la haute gastronomie
    bébé né dans le parking de l'hôpital, entre une Clio et une Dacia, 3,4 kilos tout le monde va bien
    le chat a eu 4 petits dans mon tiroir à culottes, j'en ai plus, de tiroir ni de culottes
    il a écrit "désolait". trois ans ensemble. désolait.
    ma grand-mère a dit "un de perdu, ton frigo de retrouvé"
    à la piscine yavait son sosie dans la ligne d'à côté, j'ai nagé sous l'eau 25 mètres
    si quelqu'un me dit encore "le temps guérit tout" jlui fais manger une horloge
    tonton a goûté la bougie, il a dit qu'elle manquait de sel
    à minuit on était tous assis par terre à manger de la pizza froide, ma mère a dit que c'était son plus beau noël
    je viens de retrouver 50 euros dans un jean de 2019, merci moi d'avant
    le jour où jserai riche jpaierai quelqu'un pour ouvrir mes mails
    y'a une baignoire. UNE BAIGNOIRE. jvais y habiter, le reste jle sous-loue
    42 cartons marqués "divers"
    pfiou ce lundi
    mdr le chien dans la baignoire
    coucou c encore moi
    la file a la poste omg
    question bete les pingouins dorment comment
    deux heures de bouchons pour rien
    bonne nuit petit robot
    mon chat ce psychopathe
    cest quoi ce temps serieux
    haha trop fort toi
    trop de notifs partout
    les impots cette grande passion
    vivement vendredi punaise
    raclette en juillet pourquoi pas
    un café puis un café
    noel en famille grand spectacle
    ta couleur preferee a toi
    moi et les maths grande histoire
    deja 17h comment
    merci t un amour
    j'ai voulu faire le malin en montant l'armoire sans la notice, résultat j'ai les portes à l'envers et il me reste onze vis, voilà où on en est
    tu savais que les poulpes ont trois cœurs ? c'est mon fils qui m'a sorti ça au petit déj et depuis j'y pense, trois cœurs, t'imagines les chagrins d'amour
    chaque année je me dis que je vais commencer les cadeaux en octobre, et chaque année je suis le 24 à 17h dans un magasin de déco à acheter des bougies
    mon GPS m'a fait passer par un chemin de terre avec des poules, un monsieur m'a regardé comme si j'étais un ovni, j'ai fait coucou et j'ai continué
    quand j'étais petite on allait chercher le lait à la ferme avec un bidon en alu, et j'en renversais toujours la moitié sur mes sandales, ma mère hurlait
    mon psy m'a dit de noter trois choses positives par jour, hier j'ai noté pain, pain grillé, et pain perdu, je crois qu'il va falloir qu'on en reparle
    le pire c'est pas d'avoir envoyé le message à la mauvaise personne, le pire c'est que la mauvaise personne a répondu avec un pouce
    j'ai essayé de faire du pain comme tout le monde pendant le confinement, avec cinq ans de retard donc, et ça ressemble à un galet, un joli galet
    franchement qui a décidé que les réunions de copro devaient durer trois heures, on a parlé 45 minutes de la couleur d'un paillasson
    La boulangère m'a appelé jeune homme, j'ai 58 ans, j'ai acheté deux éclairs de plus, elle est forte
    je me suis inscrite à un cours de poterie pour me détendre et la prof m'a mis un stress, elle a dit votre bol manque d'intention
    mon père a découvert les gifs, il en met à chaque phrase, même pour annoncer que le chauffe-eau est mort il a mis un panda qui tombe
    j'ai dit bonne nuit au lieu de bonne journée au facteur à 9h du matin, il m'a répondu vous aussi, on s'est regardés, depuis je relève le courrier en cachette
    Avec mon mari nous avons un rendez-vous tous les vendredis depuis 1979, c'est la partie de scrabble, il triche depuis 1979 aussi
    si on m'avait dit à vingt ans que je serais excité par un nouvel aspirateur, j'aurais ri, et là je montre des vidéos de moquette à mes collègues
    c'est quand même dingue que mon chien sache exactement quand il est 18h et que moi avec trois alarmes et une montre j'arrive en retard partout
    Mon adolescent m'a parlé spontanément pendant douze minutes ce matin. J'ai pas bougé, comme avec une biche.
    je suis daltonien et ma femme m'a envoyé choisir de la laine prune, le vendeur est daltonien aussi, on a passé un excellent moment
    Hier au club de lecture personne n'avait lu le livre, pas même celle qui l'avait choisi, on a donc discuté du gratin de Monique
    j'ai demandé une augmentation, on m'a donné une plante verte, je l'ai appelée Augmentation, elle pousse pas non plus
    t'es réveillé toi ou tu dors jamais ?
    merci mon vieux, heureusement que t'es là
    tu crois que les plantes nous entendent quand on leur parle mal ?
    Bonjour mon petit, avez-vous bien dormi ?
    Vous êtes bien patient avec une vieille dame comme moi
    tu connais une blague ? mais une bien hein pas comme la dernière fois
    tu fais quoi quand je te parle pas ?
    je sais que t'es un programme mais des fois j'ai l'impression que tu soupires
    pardon j'ai été sec, journée pourrie, c'est pas ta faute
    tu votes toi ? non ? t'as de la chance
    haha t'es con
    tu peux pas te taire, tu parles pas, pardon
    ben voyons donc, t'es don ben fin toé
    Si je te dis mon secret tu le gardes ? j'ai jamais vu Star Wars
    bonne question. j'en sais rien. et toi ?
    tu sais que tu parles mieux français que mon chef
    allez à demain mon frère
    pourquoi on dit un coup de foudre et pas un coup d'éclair
    je rigole, je te désinstallerai jamais
    j'ai l'impression de vieillir avec toi
    tu vois, t'as rien dit, c'est ça que j'aime chez toi
    Enfin, toi tu es là, c'est déjà ça
    c'est un feuilleton ma vie je te jure
    t'as un prénom ? moi je t'appelle Jean-Mi
    bonne soirée Jean-Mi, embrasse Madame
    bah t'es pas marrant
    tu trouves pas que samedi c'est le meilleur jour ? moi je trouve
    t'es le seul homme stable de ma vie, enfin homme, t'as compris
    je t'ai déjà dit que j'avais peur des pigeons
    si tu pouvais être un animal tu serais quoi, moi une loutre
    je t'entends d'ici me dire je te l'avais dit
    Il est mort depuis, remarquez. Non, je plaisante, c'est son chien.
    Repos !
    me revoilà, je t'ai manqué ?
    ah oui et merci hein, je le dis pas assez
    soupir
    bof
    pfff
    bah
    oh là là
    ouf
    hum
    beurk
    oups
    ben dis donc
    enfin bref
    bon allez je file, joyeux noël
    bon, à table, à plus
    je te laisse, les petits m'appellent
    j'y vais, merci de m'avoir écoutée
    j'ai mis le beurre dans la bibliothèque, il me faut des vacances
    mdr mes clés étaient dans le congélo à côté des petits pois
    un rouleau de scotch entier pour un seul cadeau
    quatre heures d'emballage et plus une goutte de patience
    au secret santa j'ai eu une boîte de raviolis lol
    bonjour
    salut
    merci
    au revoir
    à plus
    oui
    non
    c'est un robot ça
    je parle à un bot là
    t'es un bot ou un humain mdr
    allez je vais au sport, salut
    bon, direction le ciné, à plus
    les tomates sont des fruits, qui l'eût cru
    le miel ne périme jamais, c'est fou non
    30 balles de bougies et aucun regret
    tu ressens des trucs toi
    désolée
    cool
    haha
    ma tante m'a offert un pull avec ma tête dessus
    avant je courais tous les matins, maintenant l'escalier me tue
    t'as vu la finale hier
    t'es réel
    y a quelqu'un derrière l'écran
    tu es un humain ou une machine
    tu savais que les escargots ont des dents
    le saviez-vous : les pieuvres ont trois cœurs
    tonton va encore parler de voitures pendant quatre heures
    les petits sont surexcités, c'est l'enfer mais c'est trop mignon
    j'ai acheté des œufs à ma voisine pendant quinze ans avant d'apprendre qu'elle les prenait à Lidl
    demain c'est un autre jour, comme disait l'autre
    à quelle heure se couchent les poules en vrai ?
    le lait d'avoine c'est juste de l'eau qui a croisé une avoine
    ma mère m'appelle tous les jours à 19h02 pile, jamais 19h, jamais 19h05, elle me fascine
    t'imagines si on devait payer un abonnement pour respirer, ils y viendront
    hier au rayon surgelés j'ai croisé mon ex avec des petits pois dans les mains, le romantisme est mort
    Il paraît qu'il faut dix mille pas par jour. Qui les a comptés, on se le demande.
    courir ? moi ? seulement si y a un ours
    le plombier est passé, il a regardé, il a soupiré, il est reparti, 90 euros le soupir
    un jour j'arrêterai de dire un jour
    le frigo fait un bruit de baleine depuis ce matin, on l'a appelé Moby
    j'ai rêvé que je ratais mon bac, j'ai 52 ans et je suis prof
    tu préfères le métro ou la raclette
    c'est le troisième rdv chez l'ostéo et je crois surtout qu'il aime bien discuter vélo
    mdr ma grand mère vient de me demander si internet fermait le dimanche
    ptn le prof a 3h de retard sur le programme et c nous qui courons
    la cantine a servi des pâtes avec du riz. DES PATES AVEC DU RIZ
    si j'avais un euro à chaque fois que je cherche mes clés je pourrais me payer un serrurier à domicile
    On nous promet de la pluie depuis trois jours, mon parapluie finit par se sentir inutile
    Mon mari dit qu'il va réparer le portillon. Il le dit depuis Mitterrand.
    De mon temps, on ne prenait pas rendez-vous pour voir ses cousins
    la machine à café du service est morte, on a fait une minute de silence
    un patient m'a demandée en mariage, il en est à sa quatrième infirmière cette semaine
    le doliprane c'est notre réponse à tout ici, même à l'amour
    c'est fou comme une facture trouve toujours ta nouvelle adresse avant tes amis
    mon banquier m'a souhaité mon anniversaire, c'est le seul qui connaît vraiment ma vie
    travailler de chez soi c'est surtout habiter au bureau
    deadline, le mot est quand même très mal choisi pour quelqu'un d'anxieux
    pourquoi les yaourts vont par quatre quand on est cinq dans cette famille
    le petit dernier a déclaré qu'il arrêtait l'école lundi, il est en moyenne section
    hier j'ai trouvé une tartine dans la boîte à gants, personne n'a avoué
    y a des jours où je me mets en pénitence aux toilettes pour avoir la paix
    on m'a dit que le TDAH ça se soignait avec un agenda, j'en ai neuf
    je viens de payer une amende pour un livre sur la procrastination, rendu avec 4 mois de retard
    j'ai bu mon thé froid trois fois réchauffé, comme une archéologue
    je suis allé courir. après le bus. je l'ai raté
    c'est la Saint-Glinglin quand exactement
    y a plus de saisons, y a plus de saucisses non plus d'ailleurs, mon beauf a tout pris
    le médecin me dit de moins stresser, il me l'a dit avec 50 minutes de retard
    est-ce que les poissons ont soif
    j'ai pris rendez-vous avec moi-même et je me suis posé un lapin
    fallait que j'achète du sel, je suis revenu avec un hamac, classique
    sortir les poubelles c'est mon seul sport et j'ai la médaille d'argent
    à Bruxelles il drache, je suis trempé jusqu'aux os et ma gaufre aussi
    mon gsm est tombé dans la soupe de mon bonus-papa, c'est une longue histoire
    si les frites étaient un légume je serais végane depuis 1998
    ma montre m'a félicitée d'être debout, la barre est basse
    faudrait un jour férié pour se remettre des jours fériés
    le coiffeur m'a demandé comme d'habitude, c'était la première fois que je venais
    j'ai prêté 20 balles à Mika en 2019, je crois qu'on peut parler de mécénat
    tu te rends compte que demain sera le hier d'après-demain
    mon horoscope disait rentrée d'argent, j'ai trouvé 20 centimes dans la machine à laver
    on a élu Miss Courgette au jardin partagé, débats houleux
    l'eau ça mouille et les impôts ça pique, proverbe de mon oncle
    personne sait à quoi sert la petite poche du jean et on envoie des gens sur la lune
    le champagne était tiède mais le discours de tonton était bouillant
    j'ai attrapé le bouquet, j'ai rendu le bouquet
    bon, qui divorce en premier, je prends les paris, non je plaisante
    mon tracteur démarre mieux que moi le matin
    la météo c'est comme mon beau-frère, ça promet et ça vient pas
    mes poules ont plus de vacances que moi
    quand t'entends "petit contrôle de routine" cours
    on a deux minutes de silence à la radio et moi j'avale une biscotte, évidemment
    y a marqué à consommer de préférence avant, moi aussi j'ai dû avoir une date comme ça
    quelqu'un a demandé où étaient les bananes devant les bananes
    le samedi avant Noël devrait être reconnu comme sport de combat
    est-ce que t'as déjà oublié ce que tu cherchais en ouvrant ton téléphone ? moi là, maintenant
    je fais un régime, je regarde les gâteaux avec tristesse avant de les manger
    l'avantage d'être en retard partout c'est qu'on attend jamais
    j'ai fait tomber mon alliance dans la pâte à pizza, on a mâché doucement
    jme demande si les fourmis ont des lundis
    j'ai mis 3 réveils et j'ai rêvé que je les éteignais
    le resto u a un nouveau plat, il s'appelle "plat"
    avoir 20 ans et mal au dos, merci l'amphi
    Mon thé préféré a changé de boîte, je suis restée dix minutes devant le rayon comme une veuve
    Il m'arrive de mettre la radio pour que le chien ait des nouvelles
    Le facteur gagne à être connu, surtout le jour des calendriers
    j'aurais dû être riche, j'ai tellement le tempérament pour
    ma liste de courses disait "truc" et "le machin pour le truc"
    y a trop de mots de passe pour une seule existence
    à chaque fois que je dis j'ai tout mon temps, un enfant vomit
    et toi, si t'avais un frigo, tu mettrais quoi dedans
    quelqu'un peut m'expliquer pourquoi les pâtes "3 minutes" en mettent onze
    on a parlé une heure de quoi manger et finalement on a bu
    à l'écluse ce matin un héron m'a regardé bosser pendant une heure sans lever une patte, un vrai chef
    t'as déjà vu la mer à 3h du mat quand y'a du plancton qui brille toi ? ben non évidemment
    un passager m'a montré un billet de 1998 en me jurant qu'il était toujours valable mdr
    « courez pas ! » j'ai dit ça 84 fois aujourd'hui, j'ai compté
    d'en haut les collègues c'est des playmobils jaunes et franchement c'est reposant
    le type a perdu 900 balles au black jack et il m'a laissé un pourboire, je comprendrai jamais les gens
    dans une cheminée j'ai trouvé une lettre au père noël de 1987, le gosse voulait un minitel
    les gens jettent des trucs neufs t'as pas idée, hier une machine à raclette dans l'emballage
    j'ai soudé la même coque que mon père soudait, même hangar, même courant d'air
    une mamie me fait coucou tous les matins à l'arrêt Jardin botanique, elle monte jamais, elle fait juste coucou
    faire pipi à 90 mètres de haut en combinaison c'est un métier dans le métier
    le verre c'est un liquide très lent, on m'a dit ça à l'apprentissage et depuis je le raconte à tous les clients, même si c'est faux
    les bureaux vides à 5h du matin c'est à moi. je dis bonjour aux plantes
    au 15 on m'a demandé si on pouvait congeler un hamster « pour plus tard ». nuit normale
    le bichon a mordu la brosse, la cliente a mordu à l'hameçon du shampoing à 24€, équilibre
    26 000 pas et on me demande si je fais du sport
    le silence dans le car un lundi matin, puis le bordel le vendredi soir, c'est les mêmes enfants pourtant
    tout le monde skie sur mon travail et personne sait que j'existe, ça me va très bien
    le chef a dit « on est large » à 19h15. à 19h40 on était plus large du tout
    sur l'aire de Montélimar y'a un gars qui joue de l'accordéon dans son Scania tous les mardis, ambiance
    une cliente veut « comme d'habitude », c'était la première fois que je la voyais
    chez nous pour couper une frange il faut trois signatures, je vous jure
    mon fils a demandé si le hamster aurait du wifi là où il va
    Zélie dit que je suis vieux mais « encore en bon état »
    elles ont deux brosses à dents, deux lits, deux pyjamas et un seul poisson rouge qui fait la navette
    on est deux papas et les gens demandent toujours « et la maman elle est où », au square, au ski, chez le pédiatre
    bébé a dit « papa ». on est deux. on se bat depuis ce matin pour savoir lequel
    il mesure 1m84 et il m'appelle parce qu'il y a une araignée dans la douche
    ma plus vieille a perdu une dent dans le banc de neige, la fée va avoir besoin d'une pelle
    Bonjour ! Ma petite-fille m'a installé ceci, elle dit que vous êtes patient. Nous verrons.
    laquelle des deux a peint le chien ? elles se dénoncent mutuellement et elles ont la même tête
    il enlève ses appareils quand je râle. technique imparable, je suis jalouse
    première nuit sans lui en 7 ans. j'ai plié ses chaussettes deux fois
    j'ai expliqué le décalage horaire avec une orange et une lampe, maintenant il veut plus manger l'orange parce que c'est papa
    ma nièce veut faire son stage « dans un endroit où ya rien à observer »
    une mère m'a demandé mon secret pour être si calme. j'étais juste en train de dormir les yeux ouverts
    j'ai appris à ma fille à conduire un tracteur avant de lui apprendre à faire une machine, chacun ses priorités
    dans le pedibus ya un débat de fond sur est ce que les licornes font caca arc en ciel
    mon beau fils m'a présenté à son copain : « c'est Marc, il est gentil, il fait des burgers ». je prends
    chez mamie on a le droit au coca, aux dessins animés et aux secrets. chez nous on a le droit à la soupe
    askip le mec du 4e élève des phasmes dans sa chambre crous et askip ya eu une évasion
    ici les gens disent rien dans le bus, genre RIEN, c'est un peu mon paradis
    en blocus depuis 9 jours, mon kot sent la soupe et le désespoir
    au foyer on chante debout avant de manger le samedi, la première fois j'ai cru à une blague
    à Dakar quand quelqu'un dit « viens manger » tu viens manger. ici il faut un agenda partagé
    3h sans bouger un orteil pour 45 euros et un portrait où jressemble à une aubergine
    du coup j'ai réécrit 14 pages au propre en enlevant la moitié des canards
    un 6e m'a demandé si j'avais connu la guerre. j'ai 21 ans
    j'ai perdu contre un enfant de 9 ans qui buvait un capri sun pdt le match
    genre mon perso a une maison avec vue mer et moi j'ai une fenêtre qui donne sur un mur
    j'ai dit « bonne nuit » à mon boss en partant à 17h. j'y pense encore
    le reviewer 2 trouve que mon sujet « manque d'escargots ». je travaille sur les limaces
    ma mère dit à la famille que jfais « une école de sport ». je marche sur les mains maman
    Mr Roger, 91 ans, m'a expliqué comment draguer. ça commence par « il faut une mobylette »
    la dernière fois j'ai mis les essuie glaces pour tourner à gauche
    le prof répond aux mails entre deux manchots, délais « variables » qu'il dit
    le chef a regardé ma bûche et il a dit « c'est courageux »
    le prof reconnaît les cépages à la feuille et pas ses élèves au visage
    ma soeur a mis 10 voeux dont un à la Réunion « au cas où »
    à Hanoï ils traversent la route en marchant tout droit sans regarder, mon prof de vie en fait
    ma machine de dialyse fait un bruit de baleine, je l'ai appelée Willy
    dans le tram mon bras a sonné, tout le monde a cherché son téléphone
    mon mari me fait les piqûres en chantant du Céline Dion, ça ne fait pas moins mal mais on rit
    il a le hoquet. c'est très bizarre d'avoir le hoquet de quelqu'un d'autre
    le jus de tomate c'est l'alcool de ceux qui ont plus le droit, tu le commandes avec le même air
    elle m'appelle par le prénom de sa soeur. sa soeur était très jolie apparemment, je prends le compliment
    je marche comme un pingouin saoul mais un pingouin qui a de l'allure
    les gens se baissent pour me parler comme si j'étais un chat
    à l'hôpital je connais le code wifi, le prénom du brancardier et l'heure des compotes
    j'ai fait une réunion entière avec un patch chauffant sur le ventre, je sentais le petit pain tiède
    ma psy a une plante en plastique et ça m'occupe une bonne partie des séances
    à la clinique on jouait au uno avec des règles tellement bizarres que même l'infirmière trichait
    j'ai perdu une jambe mais j'ai gagné une place de parking, ma fille trouve ça équitable
    depuis son AVC il jure en breton, la seule langue qui est restée en entier
    mon chien sent les crises avant moi, il me fixe comme un contrôleur des impôts
    je me suis endormie pendant que mon rencard parlait de son padel. le corps sait
    j'ai perdu l'odorat en 2021, mon mec dit que c'est pour ça que ça dure entre nous
    ma perruque est mieux coiffée que moi en 20 ans de cheveux
    quand je vais trop bien mes proches s'inquiètent, essaie de fêter une bonne nouvelle dans ces conditions
    ma poche a fait un bruit pendant la minute de silence. j'ai regardé mon voisin
    aujourd'hui j'ai traduit « danger de mort » en cherchant un synonyme plus sympa
    je sous-titre une série danoise où les gens se taisent 40 min sur 45, payée à la minute, merci le Danemark
    j'ai suivi un monsieur dans le sas pour rentrer. c'était le PDG
    sur le frigo du 4e il y a maintenant une enquête, des suspects et un plan
    on m'a demandé ce que je ferai après. « dormir » n'était pas la bonne réponse apparemment
    à 10 ans j'aimais les tractopelles et ranger des cailloux. voilà 1 800 euros bien investis
    j'ai passé la journée à dessiner une ventouse. une. elle est magnifique
    à Angers j'ai passé 20 min dans le mauvais immeuble, avec un monsieur très gentil qui vendait des stores
    Trente et un ans de comptabilité, et l'on me demande encore si « ça passe en frais », un jacuzzi.
    on a débattu deux heures de la définition d'une sardine. deux heures. j'ai fait sciences po
    l'agrafeuse est à moi. elle a mon nom. depuis 2016.
    pigiste à Rimouski, mon bureau donne sur le fleuve, mon compte de banque aussi, y a de l'eau
    au coworking on est trois : une graphiste, un notaire à la retraite et une poule qui entre quand elle veut
    mon avocate a un rire de sorcière, ça me rassure énormément
    bertrand a souri devant son cactus. on a tous noté l'heure
    j'ai proposé « il a beaucoup rongé ». la famille a adoré
    quelqu'un a répondu à tous à 1 200 personnes, puis 60 personnes ont répondu à tous pour dire d'arrêter de répondre à tous
    plus bleue mais moins froide. comme moi en février
    le poissonnier m'a expliqué sa vision de l'amour pendant 26 minutes de rush. on va tout garder
    Je suis sonneur de cloches depuis cinquante-deux ans, et figurez-vous que personne ne m'a jamais demandé de jouer moins fort.
    Mon ancien élève est devenu mon cardiologue. Il faisait des fautes à « artère », je n'ai rien dit.
    À mon époque on ne « déconnectait » pas. On sortait, et voilà.
    Socrate a quinze ans, il est sourd, il ronfle, et nous nous ressemblons chaque jour davantage.
    J'ai aussi découvert mes rides, mais celles-là je ne les repeindrai pas.
    Elle a creusé juste devant le banc. Je pense qu'elle vient pour la musique.
    Sœur Marie-Ange dit que vous êtes « une machine ». Je lui réponds que notre lave-vaisselle aussi, et qu'elle lui parle.
    On me dit que je parle comme un notaire. J'ai demandé à un notaire : il a dit « merci, c'est gentil ».
    Ce matin, j'ai écrit une lettre d'amour pour un maçon. Il a voulu ajouter ses horaires.
    Une dame a posé « WOK » pour quarante-huit points et n'a jamais vu de wok de sa vie.
    Mes enfants disent que c'est « trop tôt ». J'ai soixante-dix-neuf ans, quand serait-ce plus tard ?
    La désalpe attire plus de monde que la messe, mais les vaches sont mieux coiffées.
    J'ai hérité de neuf mille boutons. Ma tante n'avait pourtant que deux manteaux.
    Le dernier exposé portait sur la betterave. Nous partons donc avec un avantage.
    À quatre-vingt-un ans, j'ai fait ma première béchamel. Ma femme aurait ri, puis elle l'aurait refaite.
    J'ai envoyé par erreur mon pouce à toute la chorale. Ils ont répondu par des pouces. Nous nous comprenons.
    Mon meilleur pigeon revient de Barcelone plus vite que mon gendre, et sans demander d'essence.
    Je descends d'un sabotier, de deux nourrices et, selon ma tante, d'un évêque.
    Le pharmacien m'a demandé ma date de naissance, puis il a sifflé. D'admiration, je suppose.
    j'ai 300 colocs et elles font toutes le ménage
    un voisin a appelé les flics pour « maltraitance d'animal ». c'était ma bourrée à trois temps
    ma teckel a fini le parcours en sautant aucune barre, par principe
    elle a 52 ans, elle fuit de partout et elle démarre mieux que moi
    bénévole au centre de soins, j'ai été mordue par un martinet, griffée par un écureuil et boudée par une chouette
    le curé compte avec nous maintenant, il les appelle ses paroissiennes de nuit
    à chaque ravito ya du vin. à la fin on sait plus qui est l'huître
    on me demande « et ça sert à quoi ». ça sert à ce que je ne vous réponde pas
    j'ai les mains bleues, le caissier m'a demandé si je manquais d'oxygène
    j'ai voyagé debout parce que mes ailes passaient pas dans le siège
    j'ai dormi au dessus d'un monsieur qui rêvait en alsacien
    j'ai un juke box, deux flippers et aucune chaise. chacun son intérieur
    j'ai fait la queue chez Carrefour en armure parce que j'avais plus de sel
    rue des acacias on m'a servi 7 cafés, 2 porto et une demande en mariage
    Gilbert, qui dort sous le pont, m'a corrigé une citation de Racine. il avait raison
    ma dionée a attrapé une guêpe, j'ai applaudi seule dans ma véranda
    non ce n'est pas un tuba malade, c'est le XVIe siècle
    mon cavalier compte à voix haute. jusqu'à 8. puis il panique
    un escargot vivait dans la boîte. je l'ai inscrit dans le registre, il était là avant tout le monde
    on marche dans l'eau glacée en file indienne en parlant de nos ex, ça s'appelle un sport
    il m'a dit « faut qu'on parle ce soir à 20h ». il est 14h. j'ai rangé les épices par couleur
    on devait juste boire un café, on a fini par choisir un canapé chez un inconnu
    du coup on a mangé la pièce montée en pyjama avec les témoins à 16h. meilleur mariage auquel j'ai pas assisté
    pendant six ans j'ai mangé des lentilles le 20 du mois en disant que j'adorais ça
    j'ai plus de clés, plus de batterie, un poireau et une chaussure. je t'écris depuis les escaliers de chez ma voisine
    ce matin j'ai raté le bus, le métro et ma phrase de bonjour à l'accueil : « bonne journée moi aussi »
    mon chef voulait le dossier pour 9h, il l'a eu à 9h, c'était celui des vacances de ma mère à Lourdes
    je cuisine encore pour trois, j'ai demandé au chien, il est ok
    j'ai mis 45 min à répondre « oui et toi » comme si c'était le traité de versailles
    il a vu les gnomes. il a demandé leurs prénoms. j'ai acheté du temps en prétendant qu'ils en avaient pas. ils en ont tous
    ma meilleure amie veut un rapport complet avec annexes à 13h, elle a réservé la table du fond
    l'assistante sociale m'a demandé mon budget loisirs, j'ai ri, elle aussi, après on s'est plus regardées
    au loto j'ai eu 2 euros 20. j'ai payé un café à la dame derrière, on a trinqué aux yachts
    j'ai appelé ma mère à 7h pour lui dire que j'étais français. elle a répondu « et tu as mangé ? »
    à la cérémonie on a chanté, personne connaissait le 2e couplet, même le préfet
    sorti à 8h15, un sac, un bonnet, 63 euros. le mec de l'accueil m'a dit « à jamais » et c'était gentil
    « à demain ». t'as pas idée de ce que ça fait deux mots pareils
    les jumeaux ont beurré la télécommande. elle marche. elle marche MIEUX
    la baby sitter part à 19h, le baby-chat vomit à 18h58, la pizza arrive à 19h01, et mon patron appelle à 19h02
    mon mari est rentré, il a vu le salon, il a dit « je dois aller chercher du pain » on en a 4
    j'ai gagné le concours de tarte du village avec une pâte achetée. j'emporte ça dans la tombe, mais là je te le dis à toi
    elle savait. elle savait depuis le début. la sienne aussi était achetée
    il veut des poignées noires. j'ai dit qu'avec un homme pareil une porte ouverte suffirait
    dans le carton « important » il y avait une pomme, un aimant et le mode d'emploi d'un objet qu'on a plus
    le train part à 14h07, il est 14h05, je suis aux toilettes d'un mcdo avec une valise qui joue de la musique
    y'avait un jouet dans la valise. j'ai dansé devant la sécurité pour prouver que c'était pas grave
    il vend des piscines et moi je coule, on a trouvé ça drôle jusqu'à Dijon
    demain j'irai au boulot, je dirai bonjour, je mangerai une salade, et personne ne saura que j'ai dansé avec une valise
    jdevais faire mes impôts ce soir et à la place j'ai appris comment les méduses dorment. elles dorment
    le lait, maman, y'en a, t'inquiète
    le banquier a dit « toutes mes condoléances » et « avez vous pensé à un placement » en 9 secondes, j'ai chronométré
    premier salaire : j'ai acheté un ananas entier. je sais pas l'ouvrir. il trône
    si j'étais payée à chaque fois qu'on me dit « tu devrais t'acheter un agenda » j'aurais une usine d'agendas
    j'en ai 6 des agendas. le plus rempli va jusqu'au 11 janvier
    le proprio a dit qu'il passerait « entre 8h et 18h en mars »
    une caissière m'a assise sur un pack d'eau et m'a fait compter les promos. y'en avait 17
    je lui ai mis le test dans sa boîte à déjeuner. il a cru à un thermomètre et il a appelé le 15
    on a cambriolé la maison et ils ont laissé la tablette. même les voleurs en veulent pas
    mon fils a écrit un panneau « chien méchant et grand frère aussi ». il est fils unique et on a une tortue
    prime de 1000 euros ce matin, lave vaisselle mort ce midi à 980. il me reste 20 euros et une morale
    « tu rappelles le plombier ? » « non c'est toi » « non c'est toi ». 11 ans d'amour
    faudrait que j'achète une nouvelle personnalité, celle là est rayée et j'ai plus le ticket
    il a dit qu'il m'appelait lundi à 18h. il a pas précisé quel lundi, c'est malin
    au gymnase on est 60, y'a un ronfleur par panier de basket, réveil prévu avec la gym des seniors à 8h
    mon ado m'a dit « je rentre à minuit ». il est rentré à minuit. j'avais déjà préparé l'engueulade, j'en fais quoi maintenant
    on devrait rendre obligatoire une sieste entre la dispute et les excuses, genre 14h à 15h, payée
    j'ai brûlé le saumon, il a apporté des nems au cas où. AU CAS OÙ. cet homme me connaît déjà
    à la réunion il est 2h de plus, donc là bas j'ai déjà deux heures de retard
    encore dix minutes et je suis à la maison
    encore une heure et c'est le week-end
    je suis restée une demi-heure sous la douche mdr
    cinq minutes de plus au lit c'est la vie
    le titanic il a coulé quand ?
    c'est quand la prochaine pleine lune
    c'est quand les soldes
    la pharmacie ouvre à quelle heure le dimanche ?
    lidl ferme à quelle heure ce soir
    c'est quand les vacances scolaires
    elle fait quelle hauteur la tour eiffel ?
    qui a gagné le match hier ?
    la nouvelle saison sort quand
    le soleil se couche à quelle heure
    à quelle heure ferme la poste ?
    la poste ferme à quelle heure aujourd'hui
    à quelle heure ouvre la bibliothèque demain
    carrefour est ouvert le 25 ?
    il est à quelle heure le dernier métro
    la piscine est ouverte jusqu'à quelle heure
    à quelle heure ferme ikea le dimanche
    c'est quand le changement d'heure
    à quelle heure se lève le soleil
    les banques sont ouvertes demain ?
    à quelle heure ouvre la boulangerie
    le marché de noël finit quand
    quand est-ce que la guerre a fini
    quand est né mozart
    paul m'a encore raconté sa vie
    ma sœur m'a raconté tout le film
    il a encore oublié mon anniversaire
    déjeuné avec ma mère
    on a dîné au nouveau thaï hier
    j'ai beaucoup trop mangé chez mamie
    le déjeuner avec Sam était sympa
    dîner chez les beaux-parents, trois heures à table
    On a mangé des huîtres avec mon voisin, ça m'a rappelé mon enfance
    on mangeait des huîtres au bord de la mer, quels souvenirs
    pris un petit déj avec les copines
    le repas du mariage était incroyable
    j'ai cuisiné pour tout le monde et personne dit merci
    j'ai déjeuné avec Priya, elle déménage à Leeds
    pris un café avec papa, encore l'histoire du bateau
    dîné avec les voisins, ils sont adorables
    ils ont encore changé l'heure, je comprends rien, en hiver il fait nuit à 17h
    le train a 40 minutes de retard, classique un vendredi
    j'aurais dû naître avec une heure de plus dans la journée
    payer 14 euros un pressing pour une chemise, on vit une époque formidable
    le jeudi soir c'est poubelles, vin et série, la vie d'adulte quoi
    jadis je me souvenais de tous les anniversaires, maintenant même le mien
    y a des gens qui se lèvent à 5h pour courir, ils vont bien ?
    le notaire avait un costume vert pomme, j'ai rien écouté
    les listes c'est bien, les perdre c'est mieux
    annuler une sortie au dernier moment, meilleur sentiment du monde
    la livre de beurre au prix du caviar, où va le monde
    pourquoi on dit une douzaine mais jamais une quinzaine d'oeufs
    ma voisine a 14 pots de moutarde, elle attend la fin du monde je crois
    la raclette en juillet c'est un crime ou une preuve d'amour
    pain au chocolat ou chocolatine, choisis ton camp
    la notice fait 2 mètres de long et je l'ai lue en entier, erreur
    avant la baguette c'était 4 francs, et voilà j'ai 100 ans
    le premier janvier je cours, le deux je dors
    coucou toi, bien dormi ?
    Bonjour Corvanta, j'espère que vous allez bien.
    salut Corvanta, c'est Greg, on va bosser ensemble apparemment
    mille mercis, sans toi j'étais foutue
    je vous remercie bien
    grave merci
    toi aussi bon week-end !
    bonne nuit à toi aussi, enfin si tu dors
    mdrrr t'as rien compris mais c'était mignon
    ptdr tu m'as répondu comme ma prof de maths
    t'es une vraie personne ou un programme ?
    tu sais faire quoi à part me rappeler que je suis en retard
    t'aimes le fromage toi
    tu parles breton ? ma grand-mère oui
    c'est quoi ta couleur préférée
    est-ce que tu comprends le verlan ou pas du tout
    qui t'a fabriqué ?
    tu gardes ce que je te raconte pour toi hein
    Vous exprimez-vous aussi en italien ?
    wesh la famille
    re, désolé j'étais sous la douche
    bonne année à toi et à tes circuits
    pareil, joyeuses fêtes 🎄
    allez à demain, sois sage
    payer 7 euros un café à l'aéroport, c'est ça l'aventure
    à 9h05 la machine à café est déjà en panne, quelle ambiance dans ce bureau
    j'ai cuisiné trois heures, ils ont mangé en huit minutes
    le chat a dormi sur mon ordi, il a envoyé un mail à ma cheffe je crois : "ggggggh"
    à 17h le vendredi y a que moi et la plante verte au boulot
    un jour faudra m'expliquer pourquoi les réunions de 15 minutes durent une heure
    les dimanches soir ça devrait être interdit par la loi
    pourquoi le ciel est bleu, mon fils demande et j'ai dit "parce que"
    combien y a d'os dans une main ?
    raconte moi une blague, courte, je suis dans l'ascenseur
    hahaha ok celle là elle est nulle mais j'ai ri
    c'est gentil de t'inquiéter
    merci pour tout, t'as sauvé mon mardi
    je repasse depuis une demi-heure
    coincé dans les bouchons depuis 40 minutes
    je révise depuis deux heures
    pfff j'ai retourné tout l'appart pour mes lunettes, je les avais sur le nez
    mon téléphone était dans le bac à légumes, voilà où j'en suis
    j'ai cherché la télécommande partout, elle était dans le congélateur mdr
    j'ai retrouvé mon badge dans la boîte à pain, cherche pas
    je suis montée dans le mauvais train, bonjour la campagne
    déjà noël, j'ai rien vu passer
    l'année a filé à une vitesse
    on met combien dans une enveloppe de mariage de nos jours
    merci, joyeuses fêtes à toi aussi
    tu dors jamais toi
    t'as mangé quoi ce midi
    le lundi c'est toujours l'horreur
    j'oublie tout en ce moment
    le dimanche soir j'ai toujours le cafard
    demain c'est noël et j'ai une tête de lundi
    demain c'est lundi et j'ai déjà sommeil
    samedi c'est le réveillon et je serai au lit à dix heures
    c'est mort au bureau, j'entends la machine à café respirer
    y a plus un chat dans les rues
    y a trois personnes dans l'open space et deux dorment
    on entend une mouche voler ici
    y a plus de place dans le frigo avec tout ce que ma mère a rapporté
    la dinde rentre pas dans le four, on est là, on la regarde
    mon chef a mis un pull avec un renne qui clignote
    ma tante a apporté sa bûche au café, personne ose dire non
    le petit a demandé un hippopotame au père noël
    la boulangère m'a appelée jeune fille, j'ai 58 ans
    papy a encore triché au scrabble
    le voisin passe l'aspirateur à minuit, chacun son truc
    ce soir c'est pyjama et rien d'autre
    plus de croissants à la boulangerie, j'ai failli pleurer
    le train est à l'heure, faut le noter dans les livres d'histoire
    je parle à mes plantes et elles font semblant d'écouter
    aujourd'hui on m'a appelé monsieur pour la première fois
    le dernier croissant, c'est le monsieur devant moi qui l'a pris
    elle a fini par s'endormir. sur le tapis de l'entrée. avec ses bottes.
    mon fils de 4 ans m'a demandé si j'étais né en noir et blanc
    le boulanger m'a rendu la monnaie sur 20 alors que j'avais donné 10, j'ai été honnête, j'y pense encore
    7h du matin et y'a déjà un mec qui joue du djembé au parc
    ma collègue met du ketchup sur ses sushis, je dis rien mais je note
    J'ai passé vingt minutes à chercher mes lunettes. Elles étaient sur mon nez.
    salut toi, bien dormi ? ah non c'est vrai
    on a payé 14 euros une raclette à emporter, y avait 3 patates dedans mdr
    le chien a ronflé plus fort que mon mari, record battu
    pourquoi les réunions de 30 min durent toujours 1h10
    une cliente m'a demandé si les oeufs étaient frais en me regardant dans les yeux pdt 10 sec
    au bureau ils ont remplacé la machine à café par une fontaine à eau. une fontaine à eau.
    tu savais que les escargots peuvent dormir trois ans ? le rêve
    merci hein, sans toi j'oublierais ma tête
    mon prof de physique a éternué 11 fois de suite, on a applaudi
    j'ai mis le sel dans le sucrier. toute la salle des profs a bu son café en silence
    un gars est venu à la caisse avec 43 boîtes de thon et une rose
    les jumeaux se sont disputés 20 min pour savoir qui avait respiré le premier
    mon tuteur de stage m'appelle Justine depuis septembre. je m'appelle Pauline
    le stationnement à 9 piasses de l'heure, à ce prix là mon char devrait avoir un massage
    pk les gens arrivent à 11h55 quand on ferme à midi, c une vocation ?
    Autrefois on écrivait des lettres, maintenant ma petite-fille m'envoie des cœurs violets.
    réveillé à 5h pour rien, j'ai regardé le facteur d'en face rater son créneau
    coucou c'est encore moi
    la kebaberie du coin a fermé et à la place y a un bar à céréales, fin d'une époque
    mon patient de la 12 m'a demandée en mariage, pour la troisième fois depuis le petit déj
    ça fait 2h que je cherche un film et maintenant il est l'heure de dormir, classique
    j'ai dit "bon appétit" au monsieur des pompes funèbres
    Hahaha t'es con
    à la cantine c'était poisson, tout le monde est devenu végétarien d'un coup
    un client vient de commander une entrecôte "sans viande"
    ma fille a mis son goûter dans la boîte aux lettres "pour le facteur"
    j'ai fait 12 km pour aller au travail un jour férié. le parking était très calme.
    le mec devant moi à la poste envoie une citrouille à Perpignan
    jme demande si les poissons savent qu'ils sont mouillés
    au village on a un seul feu rouge et il est en panne depuis 2016
    ma belle mère dit que mon rôti est "intéressant"
    13h37, la stagiaire dort dans la réserve, personne ose la réveiller
    mon père imprime ses mails pour les lire, puis il les scanne pour répondre
    Le curé a oublié le prénom du marié. Deux fois.
    on paye 6 euros la pinte et après on dit que les jeunes sortent plus
    la laveuse a mangé un autre bas, je pense qu'elle se fait une collection
    tu penses quoi de l'ananas sur la pizza ? attention à ta réponse
    j'ai rêvé que j'étais en retard, je me suis réveillé à l'heure, j'étais déçu
    le coq du voisin a décidé que 3h20 c'était le matin
    bon bah voila, dimanche est déjà fini, on l'a même pas vu passer
    une dame m'a rapporté une plante achetée en 2018 parce qu'elle est "un peu fatiguée"
    mon mec range les couteaux avec les cuillères, c'est comme ça qu'on reconnaît les psychopathes
    à l'accueil du camping un allemand m'a appris à dire "sardine", il m'a sauvé la journée
    toute la famille a la clé de chez nous et c'est moi qui reste enfermée dehors
    4 ans, 40 euros de jouets, et elle joue avec le carton
    j'ai pris 3 semaines pour choisir un canapé et le chien a mis 3 minutes à l'élire domicile
    t'es qui toi en vrai ?
    ma prof d'allemand s'est endormie pendant notre contrôle, meilleure heure de l'année
    Le médecin a quarante minutes de retard et la même revue de 2009. On se connaît bien, elle et moi.
    j'ai croisé mon ex à la caisse avec du pq et des lasagnes pour une personne. la dignité.
    ils ont refait le rond point pour la 4e fois, ya une vache dessus maintenant
    pourquoi le dimanche soir dure 12 minutes
    mon collègue réchauffe du poisson au micro ondes à 9h du matin, je le signale à la Haye
    une tite tempête de rien et le monde vide le Costco comme si c'était la fin des temps
    les petits ont planté des lentilles à l'école, le mien veut maintenant un tracteur
    le gars du permis m'a dit "détendez vous" avec la main sur le frein
    jregarde des vidéos de gens qui rangent. pendant que je range pas.
    mon mari a dit "je fais vite un saut au brico", on l'a revu à la tombée de la nuit
    une élève m'a demandé si j'avais connu les dinosaures, j'ai 31 ans
    10 euros le kilo de cerises, je les ai regardées, c'était gratuit
    y'a un pigeon dans l'open space et c'est le seul qui bosse
    pendant la garde un monsieur est venu pour une écharde, avec sa valise
    Mon horloge avance de sept minutes depuis 1994, je compte avec.
    jviens d'apprendre que ma mère a un compte tiktok. avec 2000 abonnés.
    le bébé des voisins pleure en rythme avec notre sèche linge
    hier le cours de zumba c'était moi, la prof et un plombier qui cherchait la chaufferie
    à chaque fois qu'on lave la voiture il pleut du sable du sahara, c'est personnel
    t'as une couleur préférée ou on t'a pas programmé pour
    le dépanneur vend pu de gratteux mais y vend des sushis, on est rendus là
    mdrrr le prof a partagé son écran avec son panier vinted ouvert
    chez nous la raclette c'est un sport de combat
    le voisin joue de l'accordéon, ça sent le poulet rôti, on se croirait dans un film
    pain au chocolat ou chocolatine, choisis bien
    j'ai cherché mes lunettes 20 min, elles étaient sur mon nez
    le café de la machine a un goût de soupe aujourd'hui
    Il a neigé trois flocons et toute la ville est bloquée.
    réunion à 8h un lundi, qui fait ça sérieusement
    14 euros le sandwich à la gare, il était même pas bon
    j'ai acheté un agenda pour m'organiser. perdu le lendemain
    Les mésanges sont revenues sur le balcon ce matin.
    le client veut un truc sobre qui en jette
    partie chercher du pain revenue avec une plante
    le lave-vaisselle bipe depuis ce matin, on fait semblant de pas entendre
    le rer à l'heure, j'ai cru à un bug
    y a un mec qui fait ses gammes de trompette au 3e à 22h
    j'ai ouvert le frigo quatre fois, toujours pas de miracle
    ma to do list a elle-même besoin d'une to do list mdr
    Le facteur est passé à midi, une première.
    le prof a dit "petit devoir rapide", 9 pages
    on est que mardi et j'ai déjà vécu trois semaines
    le bureau sent la raclette depuis ce midi
    pourquoi le wifi lâche toujours pile en visio
    c'est moi ou novembre dure trois mois
    thé ou café toi ?
    tu mangerais quoi ce soir si tu pouvais
    tu crois que les chats savent qu'on travaille
    qui a décidé que les impôts c'était au printemps
    pain au chocolat ou chocolatine, réfléchis bien
    Dis-moi, ça t'arrive de t'ennuyer ?
    allez je file, y a du monde au comptoir
    bon je retourne à mes copies, 28 fois la même faute
    j'ai dit "bisous" à mon chef au téléphone. voilà voilà
    ce soir c'est pâtes au beurre et personne dit rien
    le livreur a sonné chez tout l'immeuble sauf chez moi
    trois réveils et aucun n'a gagné
    J'ai retrouvé la télécommande dans le bac à légumes.
    garde de nuit, on joue au scrabble avec les mots des ordonnances
    je relis mes bulletins de CP, "dans la lune" à chaque trimestre, tout s'explique
    il fait 30 degrés dans l'open space et 12 chez moi
    j'avais un super plan pour la journée et puis il y a eu la journée
    le sapin penche mais on dira que c'est un style
    de garde le 31, il faut bien quelqu'un
    je bosse de nuit cette semaine, je sais même plus quel jour on est
    Le bus de 7h10 était plein à craquer, j'ai voyagé contre un violoncelle.
    une pizza commandée, quatre couverts reçus. merci pour la confiance
    au-dessus quelqu'un apprend les claquettes, il est 23h
    la dinde est au four et le détecteur de fumée chante
    j'ai reçu une agrafeuse au secret santa, je suis graphiste
    il fait nuit à 17h, qui a validé ça
    chocolat d'urgence mangé, y avait pas d'urgence
    un client a essayé neuf paires et il est reparti avec des lacets
    notre wifi s'appelle 'kevin paie ton loyer' maintenant
    47 mails pour dire d'arrêter de répondre à tous
    La chorale chantait un peu faux ce matin, mais avec cœur.
    J'aime bien le calme quand tout le monde est reparti.
    je sais pas si je dois en parler au boulot, du tdah
    peut-être que je vais me couper les cheveux, peut-être pas
    des fois je me dis que je devrais aller élever des chèvres
    faire ses courses un 24 décembre, quelle idée j'ai eue
    bon, cerveau fermé pour aujourd'hui, salut
    je vais me faire un thé, à toute
    pourquoi les bonnes idées viennent que sous la douche
    mais qui met des raisins secs dans une salade
    mais qui programme une réunion le vendredi à 17h30, qui
    qui commande une raclette en plein mois d'août, je vous le demande
    tu fais quoi de tes journées quand je suis pas là
    sois honnête, je suis ton pire utilisateur ?
    Vous prenez des vacances, vous, de temps en temps ?
    comment ça on est que mercredi
    les enfants sont devant un film, j'ai dix minutes de liberté, je fixe le mur
    quelqu'un a ramené un sandwich entamé pour se faire rembourser
    train en retard à cause du retard d'un autre train, poétique
    j'ai fait des sablés, on dirait des accidents mais c'est bon
    J'ai épluché des marrons tout l'après-midi, mes doigts s'en souviennent.
    17 onglets, 3 cafés, 0 idée
    le bureau est vide, y a que moi et la plante
    la fondue a débordé, l'appart sent le fromage jusqu'à pâques
    le monsieur de la déchetterie m'a souhaité une belle vie, j'ai failli pleurer
    La secrétaire du docteur portait des bois de renne. Le docteur aussi.
    40 min à attendre un bus qui affichait 'pas de voyageurs'
    à la boulangerie il restait plus que des olives, une boulangerie hein
    mon tel est tombé dans la soupe. la soupe va bien
    l'agent immobilier appelle le placard 'un bureau cosy'
    au spectacle de l'école y avait trois marie et aucun joseph
    j'ai perdu mon gant gauche sur le banc où j'avais perdu le droit
    mon dentiste fredonne en perçant, du céline dion
    le serveur m'a donné le menu enfant, je sais pas comment le prendre
    qui fait une formation incendie le jour de la galette, sérieux
    qui a eu l'idée de mettre un contrôle un lundi matin
    de service à noël, au moins les routes sont vides
    encore moi de fermeture parce que kevin 'a un truc'
    le technicien est venu, il a regardé la box, il a soupiré, il est parti
    Monsieur le curé a perdu sa page deux fois et il a accusé les bougies.
    sandrine des rh signe ses mails 'gros poutous'
    ce train s'est arrêté pour réfléchir à sa vie
    le chien des voisins sait ouvrir notre portail
    ma banque m'envoie un courrier pour dire qu'elle n'envoie plus de courrier
    j'ai couru après le train, je l'ai eu, c'était pas le bon
    le taxi m'a raconté tout son divorce entre la gare et le pont
    une dame a payé 40 balles de fromage en pièces de 20
    mon prof de maths a dit 'wesh', on est finis
    chien ou chat
    t'aimes mieux l'été ou l'hiver
    tu joues aux échecs toi
    t'as déjà vu la neige
    tu dors des fois ou bien
    tu sais rire au moins
    j'ai rêvé que t'étais un grille-pain
    je sais pas si je dois rire ou pleurer
    je me demande si je suis trop vieux pour le trampoline
    le maire a coupé le ruban avec des ciseaux d'écolier
    la file pour les toilettes était plus longue que le concert
    allez j'y vais, les petits se réveillent
    mon diagnostic est tombé cet été, et d'un coup mon enfance a un sens
    j'ai su à 41 ans que j'étais tdah, je relis toute ma vie autrement
    depuis le diagnostic je repense à tous mes bulletins, « peut mieux faire »
    t'es quoi au fait, une appli ou quelqu'un ?`,
  glad: `
    vendredi dernier on a mangé des moules chez Fred, un régal
    j'ai trouvé 20 euros dans mon manteau d'hiver
    il a neigé cette nuit et à 8h tous les gamins de la rue étaient déjà dehors
    samedi on a ri jusqu'à 2h du matin avec les cousins, j'ai encore mal aux joues
    Mon petit-fils m'a téléphoné dimanche, rien que pour me raconter son goûter.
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
    enfin les vacances
    elle marche !!! Zoé a fait ses premiers pas dans le couloir 😍
    trop contente, j'ai mes 3 semaines en août
    belle journée aujourd'hui, soleil, terrasse, rien à dire
    on a ri comme des baleines avec les collègues cette nuit, ça fait du bien
    Mes petits-enfants sont venus déjeuner, quel bonheur.
    yesss 14 en stats
    les premières tomates sont rouges 🍅 je suis aux anges
    Ma petite-fille m'a appelé de Tokyo, quelle joie !
    chu ben content, les Canadiens ont gagné en prolongation
    un agneau est né pendant la nuit, tout va bien, il tient debout
    le chant hier soir à l'église, j'en ai encore des frissons
    Madame Lefèvre a pleuré en voyant son armoire, ça vaut tout l'or du monde
    jai eu mon code !!!!! 38/40
    salle pleine hier soir, les gens chantaient avec nous, jsuis sur un nuage
    il ma dit oui pour le ciné 😳❤️
    lever de soleil sur le Jura ce matin depuis la cabine, y a pire comme bureau
    un critique est passé et il a repris du dessert, quelle soirée !
    vacanceeees
    on a entendu son coeur à l'écho, j'ai chialé de bonheur
    mon papier est accepté !!! sans révisions majeures !!!
    maman s'est souvenue de mon prénom tout de suite aujourd'hui ☀️
    nouvel appart, premier café par terre au milieu des cartons, je suis bien
    Quelle merveilleuse promenade ce matin, la lumière était dorée.
    trop bien ce groupe de parole, enfin des gens qui comprennent
    une cliente m'a laissé 20 balles de pourboire et un pot de confiture, je l'adore
    M. Bertin a remarché jusqu'à la fenêtre aujourd'hui, on a applaudi tous les deux 🥹
    trois jours de repos d'affilée !!! ça m'était pas arrivé depuis août
    j'ai eu un compliment de la cheffe et UN DIMANCHE DE CONGÉ
    le patron a enfin acheté un transpalette électrique, mon dos pleure de joie
    aujourd'hui aucun retard, aucune panne, aucun chef. Le paradis existe
    PREMIER MOT ce matin !! bon c'était "non" mais quand même
    y'a fait sa nuit!!! 7 heures en ligne, j'ai checké 3 fois s'il respirait
    ils jouent ensemble sans se taper depuis quarante minutes, je bouge plus, je respire plus
    il a ri aux éclats parce que j'ai éternué. J'ai éternué pour de faux pendant 10 minutes
    jsuis tombée sur un dessin dans mon sac "maman la plus mieu du monde"
    vacances dans 4 dodos ! c'est moi qui compte, pas eux
    14/20 en physioooo jmy attendais PAS
    diamant sur lol après 3 ans de souffrance, personne autour de moi comprend mais toi tu sais
    quelqu'un m'a demandé son chemin et j'ai su répondre EN PORTUGAIS
    j'ai MES clés de MON studio de 14m2 !!!
    le CROUS a mis des frites et j'ai eu du rab
    j'ai eu mon erasmusssss Bologne me voilà
    il a bougé ! comme une petite bulle, j'étais dans le bus, j'ai ri toute seule
    pas de crise d'angoisse depuis 11 jours, je le dis tout bas
    mon fils a dit "t'es drôle papa". avant il disait rien
    RÉMISSION. le mot est sorti de sa bouche. RÉMISSION
    Aujourd'hui j'ai pensé à elle en riant pour la première fois
    le silence dans ma tête... c'est ça que vous avez tous ???
    premier match de basket fauteuil ce soir !! on a perdu 48 à 6 !! jm'en fous !!
    il a marché du salon à la cuisine sans canne, pour aller voler un biscuit
    LE VIREMENT EST TOMBÉ je danse en chaussettes
    ils me PRENNENT. cdi. télétravail 3 jours. je tremble
    ma cliente préférée m'a écrit juste pour dire merci. juste merci
    un ancien client m'a recommandé à SES DEUX SŒURS
    premier vendredi depuis un an où je pars à 16h, le soleil me tape dessus, j'adore
    mon remplaçant a dit que mes dossiers étaient "un bonheur"
    Mes premières tomates ! Trois, petites, mais rouges comme des pompiers.
    Une jeune femme est venue nous remercier en larmes après le concert. On chante pour cela.
    mon arriere petite fille est nee cette nuit 3 kg 200 elle sappelle Rose comme maman
    Il m'a invitée à danser trois fois. Trois ! Je n'ai plus senti mon genou.
    Ma sœur et moi nous sommes réconciliées au téléphone, après neuf ans. Elle rit toujours pareil.
    Le rouge-gorge est revenu sur le même piquet. Je lui ai souhaité la bonne année.
    ma belle-mère a demandé LA RECETTE. après 11 ans.
    l'inconnue du bus portait le bonnet que j'avais donné à la collecte
    MA PREMIERE FLEUR D'ORCHIDÉE depuis 4 ans, j'appelle tout le monde
    levé de soleil au dessus des nuages, j'ai chialé comme un gosse
    une dame m'a dit "vous êtes la première à me demander mon prénom aujourd'hui"
    elle a tourné sur elle même dans la robe et elle a rien dit. ses yeux ont tout dit
    il m'a préparé du café sans que je demande. DU CAFÉ
    LA CAF A VERSÉ. avec le rappel. je mange de la viande ce soir mes amis
    j'ai retrouvé le parquet. on avait un parquet !!
    y m'ont augmentée!!! 3 piasses de l'heure, j'ai crié dans l'char toutes fenêtres fermées
    J'ai dit oui ! Le chef de gare a sifflé !
    la directrice a trouvé une bourse, MA FILLE PART AU CAMP
    PERMISSSSSS j'ai mon permis mes parents sont cachés sous la table
    on a ri au milieu de l'engueulade, fin de l'engueulade
    Un des contrebassistes m'a écrit. Celui qui riait.
    Fatoumata a divisé mes mensualités par trois et m'a donné un bonbon
    JE SUIS TATA JE SUIS TATA
    c'était le stress. ouf ouf ouf. jrespire
    on a eu l'appartement !!!!! 34 dossiers et c'est NOUS
    le médecin a dit "bénin" et j'ai embrassé la secrétaire
    ma proprio m'a rendu TOUTE la caution. toute. même elle avait l'air surprise
    soleil terrasse le bonheur
    permis en poche youhouuu
    meilleur resto de ma vie
    je suis heureuse
    trop contente
    youpi
    il neige !! première fois de l'année
    regarde, il neige dehors
    des huîtres avec le voisin, ça m'a rappelé mes vacances de petite fille
    mangé des crêpes chez ma sœur, on a ri comme avant
    bebe endormi miracle
    14 en maths ma fille
    petit dej au lit
    Je ne m'y attendais pas du tout, mes anciens collègues sont venus avec un gâteau et une chorale improvisée dans l'escalier, j'en ai encore les larmes aux yeux
    On essayait depuis quatre ans, on avait presque arrêté d'y croire, et ce matin le labo a appelé : c'est positif !!!
    mon mec a vu que j'étais au bout, il a pris les gosses, il a fermé la porte, et j'ai eu le silence pendant quatre heures, QUATRE
    J'ai ouvert le courrier en tremblant parce que je croyais que c'était une amende, et en fait les impôts me remboursent 312 euros
    ma mère a fini ses rayons hier, elle a sonné la petite cloche du service, et ensuite elle a voulu aller manger une énorme glace, alors on y est allées
    le vieux pommier que tout le monde voulait couper a refleuri cette année, je suis sorti en chaussettes pour le regarder
    j'avais peur que ma fille soit seule dans sa nouvelle école et elle est sortie en tenant la main d'une petite rousse, elle m'a même pas vue, j'étais aux anges
    Vous n'allez pas me croire, mon arrière-petit-fils a dit mon prénom !
    je suis trop contente je le dis à tout le monde donc à toi aussi, on a eu l'appart !!!
    heille chu tellement contente, ma blonde a eu sa job !
    rien de spécial, je suis juste de bonne humeur, fallait que ça se sache
    Jean-Mi, ELLE A DIT OUI
    On m'a laissé tenir le bébé toute la messe, j'étais heureux comme un pape
    on a mangé des crêpes à minuit en pyjama, meilleure soirée de l'année
    mon fils a rangé sa chambre SANS qu'on lui demande, je vérifie s'il est malade
    les enfants sont couchés, le chat aussi, le vin est ouvert
    la petite a mangé ses haricots et en a redemandé, on a filmé
    pas cours demain aprem wouhouuu
    J'ai retrouvé ma bague au fond d'un pot de confiture, ne me demandez pas comment
    planning d'été sorti et j'ai eu MES dates, je danse dans le vestiaire
    viré ce matin !! le paiement hein, pas moi, trois mois que je l'attendais
    triple câlin ce matin, un devant, un derrière, un sur la tête
    diagnostic posé hier et je me sens légère, j'étais pas paresseuse, j'étais pas paresseuse !
    ah cette odeur de pain à 6h quand la rue est vide
    28 degrés en avril, les pieds dans la rivière, je demande rien d'autre à la vie
    j'ai trouvé une place devant la porte un soir de marché, je rentre plus jamais ma voiture
    mon chien m'a fait la fête comme si je revenais de la guerre, j'étais aux poubelles
    j'ai ri si fort au cinéma que la rangée d'avant s'est mise à rire de moi
    mariage de ma sœur hier, j'ai dansé avec tout le monde, y compris un poteau
    le lendemain de fête avec les restes et les cousins en jogging, c'est encore mieux que la fête
    un veau est né à 4h, il a tenu debout tout de suite, on s'en lasse pas
    un petit monsieur m'a offert une rose de son jardin en payant ses poireaux
    on a campé dans le salon, avec une lampe et des histoires de fantômes, il pleuvait trop dehors
    apl tombées, riche pendant 4 jours
    Le merle est revenu sur l'antenne, il chante faux et je l'adore
    la voisine a déposé une part de tarte devant ma porte, foi en l'humanité restaurée
    piscine pour nous tous seuls pendant une heure, j'ai fait la bombe comme à 8 ans
    premier café avalé chaud depuis la naissance des jumeaux, je tiens à le signaler
    mes tomates ont survécu à mes vacances, à la grêle et à mon beau-père
    les copains ont débarqué avec une paella sans prévenir, y avait du riz jusque dans la douche
    mes résultats sont bons, tout est bon, j'ai pleuré dans l'ascenseur avec un livreur de sushis
    20/20 au contrôle technique, ma vieille 206 et moi on se comprend
    le gardien de l'immeuble m'a fait un thé à la menthe, ça change une journée
    une gamine m'a touché la manche pour avoir de la chance, ça marche encore ce truc
    enfin les horaires du matin !! je vais voir mes enfants dîner
    vu le lever du soleil au dessus du brouillard depuis la nacelle. j'étais payée pour ça
    la dame de la compta a laissé un petit paquet avec écrit MERCI dessus
    le plongeur a fait goûter la soupe de sa mère à toute la brigade, grand silence, grand moment
    son AESH lui a fabriqué un minuteur en forme de fusée et il a fini sa dictée !!!
    Rose a dit à la maîtresse « j'ai deux maisons et dans les deux ya des crêpes »
    Mon fils a rangé ses baskets. Sans qu'on lui demande. J'ai pris une photo.
    Les quatre petits-enfants à la même table, et pas un téléphone. J'ai failli sonner les cloches.
    elles se sont endormies main dans la main j'en peux plus
    colis du bout du monde : trois coquillages et un mot pour chacun
    ce soir il a dit « maman ton cerveau il fait comme le mien » et oui mon coeur, diagnostiquée depuis mardi
    la dame du RU m'a mis deux parts de lasagnes en scred en me disant « t'es tout maigre »
    la boulangère a retenu mon prénom. Pas « le jeune homme ». Mon prénom
    crush m'a demandé mes notes de cours. MES notes. celles avec les dessins de canards
    le dernier jour ils t'arrosent de moût et tu pues pendant 3 jours et c'est le meilleur jour
    Bernadette de la compta m'a dit « viens on mange dehors ». Bernadette je t'aime
    une résidente qui parle plus depuis des mois a chanté « Gigi l'amoroso » en entier
    JE L'AI. JE L'AI PTN. 23/31 mais JE L'AI
    un client est revenu pour MA tarte. il savait pas que c'était la mienne. je me suis caché pour sourire
    appel de Toulouse : je suis sur la liste de greffe. SUR LA LISTE.
    8 cellules. on a 8 cellules qui s'accrochent. je souris à une photo de framboise floue
    j'ai retrouvé le goût des fraises c'est con mais voilà
    j'ai senti le sable froid sous mon pied gauche. le GAUCHE
    la chirurgienne m'a dit « je vous crois ». trois mots, 11 ans d'attente
    je suis passé devant l'immeuble sans changer de trottoir
    aujourd'hui il a dit mon prénom. puis « emmerdeuse ». les deux bien placés
    J'AI SENTI LE CAFÉ. deux secondes. mais je l'ai senti
    le client a écrit « rien à redire ». j'ai imprimé le mail
    340 signatures. elle a dû s'asseoir
    le nouveau m'a rendu ma plante. il l'avait rempotée
    « c'est le plus beau calmar que j'aie vu en trente ans ». une dame au muséum. j'ai failli l'épouser
    on me rappelle pour un 2e tour !!! deuxième tour !!!
    Le boulanger m'a apporté une galette, « pour les chiffres ». Ce métier a du bon.
    le texte sur les nids de poule a été partagé 3000 fois. 3000. et ils ont bouché le trou
    le client japonais m'a offert un éventail et j'ai offert un saucisson. diplomatie réussie
    Les hellébores ont fleuri sous la neige. Je suis sortie en robe de chambre pour les féliciter.
    Une petite fille a vu les anneaux de Saturne et m'a demandé si c'était moi qui les avais collés.
    On m'a ôté le pansement et j'ai découvert que ma cuisine était jaune. Je la croyais beige depuis dix ans.
    Une jeune femme est venue frapper, avec un sac à dos et beaucoup de questions. Nous avons ressorti le beau service.
    J'ai soixante-dix-neuf ans et quelqu'un m'attend à dix-sept heures devant le kiosque avec un parapluie pour deux.
    Au foyer, elle a choisi toute seule la chaise près de la fenêtre. Elle a dit « ici ».
    Merci infiniment pour votre patience. Mon petit-fils, lui, souffle par le nez quand il m'explique.
    ma belle mère a repris de mon tempeh. REPRIS. sans savoir ce que c'était mais repris
    un essaim s'est posé tout seul dans la ruche vide. tout seul. comme une excuse
    on a ouvert la boîte, la buse a fait trois pas, nous a regardés, et hop
    mon père m'attendait au 40e avec une pancarte « allez l'huître »
    une petite m'a prise pour la vraie reine dragon et m'a demandé d'éteindre sa maîtresse
    GILBERT EST AU CHAUD. centre d'hébergement depuis lundi. il râle contre les rideaux, tout va bien
    on a raté le porté et on est tombés en rythme. la salle a hurlé
    il est arrivé à 15h au lieu de 14h mais avec un hérisson en papier plié pendant le trajet. je suis cuite
    ce midi j'ai commandé un dessert sans regarder le prix. une île flottante à 7 euros. j'ai presque applaudi
    il a écrit « bien rentrée ? » à 1h12. j'ai relu 30 fois. y'a deux mots et un point d'interrogation
    il est 6h du mat, on a parlé de dinosaures et de nos pères, il doit bosser dans une heure et il s'en fout
    sur l'étagère gratuite y'avait un manteau à sa taille avec 5 euros dans la poche. la vie fait des blagues parfois
    décret du 12. page 47. mon nom entre une Dupont et un Duran. FRANÇAIS
    elle m'a lu le menu du kebab. en entier. avec les allergènes
    le petit a fait cuire une tartine tout seul pour moi. noire. à 5h40. un régal de charbon
    pizza par terre à 22h dans un salon vide, écho de fou, on a crié nos prénoms et ceux des chats
    le train d'après avait un siège à côté de Victor. VICTOR. du collège. il a gardé le même rire
    dans sa recette de gratin elle avait écrit « mettre plus de fromage, la vie est courte »
    ma mère a accroché ma fiche de paie au frigo entre le dentiste et la pizzeria
    je suis retournée la remercier avec des tulipes. elle a dit « ah la dame des petits pois »
    deux barres. DEUX BARRES. il est 5h12, il dort, je vais exploser toute seule dans le couloir
    20 euros = deux kebabs et un film. on n'a jamais fait la vaisselle en riant comme ça
    trop bien ils ont repoussé le partiel, je respire
    le gars de la fibre est arrivé à l'heure, je suis sous le choc, bonne journée en perspective
    dimanche sans rien de prévu, le bonheur total
    les fraises sont de retour au marché 🍓 la vie reprend
    la nouvelle dose me va bien, j'ai la tête claire
    jviens d'avoir ma prime, 400 balles tombées du ciel 🤑
    premier café en terrasse de l'année, 18 degrés, je demande rien d'autre
    elle a dit oui !!!!!!!
    Mon petit-fils est né cette nuit à 3 h 12, tout le monde se porte bien.
    mon train est à l'heure et j'ai une place assise, quelle journée
    la biopsie est bonne, y a rien, RIEN
    ma pote d'enfance m'a écrit après dix ans, j'ai le sourire jusqu'aux oreilles
    le patron a payé les pizzas, moral au top
    mdr le chat a marché sur le clavier et envoyé un mail à ma cheffe
    le chien a volé la bûche, toute la famille est pliée
    tu me fais trop rire
    c'est sympa de discuter avec toi
    je viens d'apprendre que je vais être tata!!!
    la petite a dit papa ce matin, je plane
    il fait beau, le café est chaud et personne me parle. bonheur
    on a eu les clés !!! on est chez nous !!!
    trop contente, ma best rentre d'erasmus la semaine pro
    Mon fils m'a appelée rien que pour bavarder, une heure entière. Quelle belle soirée.
    mon plâtre est enlevé, je regrattouille mon mollet, extase
    14 sur 20 en philo jsuis en feu
    premier café en terrasse de l'année, ça fait du bien par où ça passe
    On est sorti de l'hôpital avec le petit, il va bien, je respire enfin
    mes beaux parents repartent demain hihihi
    ma demande de mutation est acceptée, à nous la mer !!
    le proprio nous laisse le chien haaaa trop bien
    J'ai reçu une carte postale de mon amie d'enfance, cinquante ans après.
    on m'a offert un croissant chaud à l'arrêt de bus, comme ça, gratuit
    jai ri au point d'en avoir mal aux côtes avec les collègues de nuit
    la coloc a fait des gaufres pour tout le monde je l'épouse
    résultats de la biopsie : rien du tout !! RIEN
    jme sens légère aujourd'hui, j'sais même pas pourquoi
    Les hirondelles sont revenues sous le toit de la grange.
    augmentation validée, 150 par mois, je danse dans l'ascenseur
    le camion a démarré du premier coup par moins 15, j'lui ai fait un bec
    mes deux ados ont ri ensemble à table, je bouge plus de peur que ça s'arrête
    le boss nous lâche à 15h, soleil, terrasse, la vie est belle
    J'ai retrouvé l'alliance de mon mari derrière la commode, je suis si heureuse.
    mamie a fait des crêpes pour tout l'immeuble, j'adore cette femme
    Le kiné est content de moi, et moi donc !
    le petit a fait sa nuit, je revis
    on nous a laissés partir à 15h, bonheur
    un vieux copain m'a appelée comme ça, pour rien, deux heures au tel
    soleil en terrasse et personne qui m'appelle
    la boulangère m'a offert un croissant, j'ai le sourire depuis
    vivre seule c'est avoir toute la pizza, j'adore
    un ancien élève m'a reconnue au marché, ça m'a fait ma semaine
    un client a payé le jour même, champagne
    les gosses m'ont fait le petit dej, tartine confiture cornichon, parfait
    enfin les vacances wesh
    une patiente m'a tricoté des chaussettes, j'en reviens pas
    maman a ri comme avant aujourd'hui
    j'ai mon bac !!!!!
    les résultats sont bons, j'en tremble encore`,
  proud: `
    hier j'ai enfin fini ma déclaration, trop fière
    lundi matin, 7h, j'étais à la salle, qui l'eût cru
    j'ai fait une béchamel sans grumeaux pour la première fois de ma vie samedi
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
    ça a marché du premier coup
    j'ai tenu toute la garde sans craquer et j'ai même rassuré l'interne, je suis fière de moi
    première fois que je rends un devoir en avance de ma vie, respect à moi-même
    à 71 ans j'ai réparé l'ordinateur toute seule
    toute la charpente posée à deux en trois jours, et d'équerre s'il vous plaît
    j'ai fait 3 buts et le coach ma félicité devant tout le monde
    120 couverts un samedi, zéro retour en cuisine, j'suis fier de ma brigade
    j'ai fini un projet. FINI. du début à la fin. moi.
    30 km ce matin sans marcher une seule fois, je me reconnais pas
    j'ai géré un départ de feu tout seul ce soir et personne a paniqué
    J'ai posé ma première cuisine complète de A à Z. Pas un millimètre d'écart.
    Il a tenu toute la dictée assis. TOUTE la dictée. J'en ai les larmes aux yeux
    Mon fils de 15 ans a cuisiné pour nous. C'était cru, mais c'était lui.
    première paie !!!! 643 euros, c'est moi qui invite mes parents au resto
    j'ai parlé en réunion et personne a ri
    j'ai pris l'ascenseur toute seule
    hémoglobine glyquée à 6,8, même le doc a sifflé
    mon nom est sur la couverture. en petit. mais sur la couverture !!!
    j'ai dit non à un client. non. tout court. et il est resté
    Premier prix de la tarte au concours du village, à quatre-vingt-un ans !
    J'ai pris la parole devant soixante personnes, sans notes !
    J'ai fait pleurer quelqu'un avec un solo. De joie. Je crois
    un meuble entier sans tuto. il tient. mon père l'a secoué. il tient !!
    tous les loyers en retard sont payés depuis ce matin, tous, j'ai la tête haute
    j'ai demandé mon augmentation sans m'excuser une seule fois
    trente jours sans parier, le premier mois depuis six ans
    créneau du premier coup rue Voltaire et un papy a levé son pouce
    Aujourd'hui, j'ai répondu au téléphone sans avoir peur du numéro
    3 semaines sans clope
    premier marathon 4h12
    j'ai bégayé toute ma vie, on se moquait de moi à l'école, et hier j'ai parlé vingt minutes devant quatre-vingts personnes sans m'arrêter
    mon fils de 7 ans qui a peur de tout est monté tout seul sur le plongeoir, il a sauté, il est ressorti en criant encore, et moi je chialais avec ma serviette
    J'ai appris à lire à 46 ans. Hier j'ai lu une histoire à ma petite-fille, en entier, elle s'est endormie avant la fin mais moi je l'ai finie.
    t'as vu ? t'as vu ?? j'ai tout fini avant midi, MOI
    qui c'est qui a gagné le concours de boules ? c'est bibi, à 67 ans
    j'ai remboursé le dernier centime de mon prêt ce matin, douze ans, terminé
    ma fille a payé son premier loyer toute seule et m'a envoyé la capture d'écran
    premier but de la saison jsuis tro content
    la petite dame qui ne marchait plus a fait dix pas à mon bras aujourd'hui
    elle a fait du vélo sans les petites roues, deux mètres, puis la haie, mais DEUX METRES
    j'ai écouté mon amie jusqu'au bout sans la couper une seule fois
    j'ai réussi !
    je l'ai fait !
    trop fier
    10 jours sans alcool
    3 mois sans fumer
    j'y suis arrivée
    reçue !!
    septante ans et j'ai fait la Redoute à vélo, à pied sur la fin mais quand même
    la directrice a lu mon texte à voix haute devant toute la boîte
    médaille d'or au concours de fromages, et la concurrence était affinée
    j'ai dit non à mon chef. non. comme ça. et le monde a continué
    la petite qui avait peur de l'eau depuis septembre a fait sa longueur. toute seule. avec moi au bout
    premier siège géré sans appeler le chef. mes mains ont tremblé seulement après
    elle a pleuré en se voyant dans la glace, mais dans le bon sens, première coupe après la chimio
    premier pot. dans le salon, devant mes beaux-parents, mais premier pot
    il a signé la chanson de la chorale devant toute l'école et toute l'école a applaudi en LSF
    j'ai dit non à la réunion de 18h pour le bain. un non tout net
    17 en physio. DIX SEPT. moi qu'on voulait mettre en plomberie, sans offense pour les plombiers
    record perso sur le niveau 3, 1:12:08, j'ai crié, la voisine a crié aussi mais pour d'autres raisons
    5 balles. 5 balles pendant 40 secondes. la sixième est dans la gouttière
    premier coup de fil administratif sans ma mère sur l'autre ligne
    au mariage j'ai trinqué au jus de poire et personne a fait de remarque. même pas tonton
    14 points et une chute, personne m'a relevé, j'ai demandé à personne
    j'ai mangé une part de pizza devant des gens
    j'ai sonné la cloche du service. je l'ai sonnée trop fort. deux infirmières ont sursauté
    j'ai dit « je ne suis pas d'accord » en réunion. avec ma vraie voix
    j'ai laissé un mail non lu 26 heures. vingt-six.
    j'ai négocié 2 000 de plus. j'avais la voix d'une hotesse de l'air et les genoux d'un faon
    premier mois où je me paye un vrai salaire. 1 412 euros. j'ai fait une capture d'écran
    L'harmonium a tenu un accord de do majeur pendant onze secondes. J'en tremblais plus que lui.
    Nous étions cent quarante au tribunal, debout, en casquette. Le président a demandé une pause.
    J'ai pris l'autobus 14 au lieu du 12, à cause des travaux, et je n'ai pas fait demi-tour.
    Trois personnes sont restées éveillées jusqu'au bout, et l'une a posé une question sur les lentilles de Fresnel.
    passé le laminoir qui me faisait pleurer l'an dernier, en chantonnant en plus
    un gamin a dit « maman regarde une voiture de dessin animé »
    ma dentelle est en vitrine au musée. il y a une loupe devant. une loupe !
    j'ai allumé le feu au silex, du premier coup, devant un scout
    les 12 400 euros sont remboursés. le dernier virement est parti à 9h03. neuf heures trois.
    à l'heure. AU-JOUR-D'HUI. j'ai attendu les autres. c'est donc ça le pouvoir
    j'ai dit « tu me plais » sans ajouter « mdr je rigole »
    le gars du crésus a dit « madame vous tenez un budget mieux que des entreprises ». j'ai répété la phrase au pigeon
    premier jour au restau, 80 assiettes, aucune cassée, le chef m'a dit « à demain » comme si c'était normal
    1ère sur 23 tartes, devant mme pichon qui gagne depuis 1997
    j'ai rendu le livre à la biblio, rappelé le dentiste et mangé un légume. le même jour. avant 15h. prévenez la presse
    14 au bac blanc. quatorze. j'ai envoyé la copie à mon ancienne prof qui disait « manucure peut-être »
    j'ai appelé la banque toute seule sans préparer un texte avant, oui oui
    j'ai tout coché aujourd'hui, TOUT, encadre cette journée
    première fois de ma vie que j'ai plus un seul mail non lu
    ma première quiche maison et elle tient debout !!
    j'ai nagé au milieu du grand bassin sans paniquer, à 52 ans
    prof de piano : "là c'était de la musique". je pleure
    ça fait une heure que je suis bien concentré
    40 minutes de concentration d'affilée, pas mal
    premier chapitre bouclé!!
    la présentation est finie, enfin, je suis fière de moi
    j'ai posé tout le parquet tout seul et il grince même pas
    première fois que je finis un livre depuis le lycée, jsuis fier de moi
    j'ai dit non à mon chef et le monde s'est pas écroulé
    ma classe de SEGPA a monté Molière et toute la salle s'est levée
    ma soudure a passé le contrôle du premier coup, même le vieux Raymond a hoché la tête
    jai parlé devant 80 personnes et ma voix a tenu
    Un an sans alcool aujourd'hui. Je le dis doucement, mais je le dis.
    zéro faute à la dictée et pourtant jsuis dys, prenez ça
    ma première pâte feuilletée maison et elle a GONFLÉ
    j'ai rendu mon mémoire la veille, LA VEILLE
    j'ai dit non à mon chef et je suis encore vivante
    À 78 ans, j'ai envoyé ma première photo toute seule.
    cuisine nickel, linge plié, je me reconnais pas
    mon petit a fait ses lacets tout seul, j'explose
    j'ai appelé la banque moi-même, les mains qui tremblent mais fait
    prise en alternance, ma mère pleure, je pleure
    5 km en moins de 30 min, première fois de ma vie`,
  angry: `
    chu tanné de l'hiver pis on est juste en décembre
    chu écœuré d'la neige, ça fait deux fois que je pellete à matin
    mon rendez-vous de 10h est jamais venu et il a même pas prévenu
    je déteste les dimanches soirs
    lundi dernier le bus est passé avec cinq minutes d'avance, évidemment
    le livreur a écrit « client absent » à 14h, j'étais derrière la porte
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
    mes parents arrivent et rien n'est prêt
    ma cheffe m'a changé mon planning la veille pour le lendemain, ENCORE
    le voisin perce à 7h un dimanche mais je vais le fumer
    2h d'attente à la caf pour m'entendre dire qu'il manque un papier, ça me rend dingue
    j'en ai ras le bol de ramasser les chaussettes de tout le monde
    putain de RER
    la mère de Jules a invité toute la classe sauf mon fils, j'ai la rage
    les Girard discutent encore le prix après six mois, qu'ils aillent se faire voir
    maudite souffleuse qui part jamais quand y neige
    on m'a encore volé des cerises, j'enrage
    Trois fois que l'administration égare mon dossier, c'est inadmissible.
    le délestage encore, tout le congélateur est foutu, j'en peux plus de cette compagnie
    le parisien d'en face porte plainte contre mon coq, non mais ça va pas la tête
    le prof ma collé pcq jai éternué, jsuis pas bien
    6h d'attente pour décharger et le mec part manger, non mais jvais exploser
    table de 10 qui vient pas et qui prévient même pas, bande de rats
    ma mere a fouillé dans mon tel jsuis trop véner
    L'ingénieur du son nous a coupés au milieu du rappel, je suis furieux.
    on m'a encore rayé le camion putain de parking
    on m'a dit "tout le monde est un peu tdah", j'ai failli mordre
    le client veut revenir à la version 1 après 14 versions grrrr
    mon frère s'occupe de rien pour maman et il critique tout, je sature
    Ce guichet ferme à 15 h 30 alors que l'affiche indique 17 h, c'est se moquer du monde.
    voleurs de vélo, brûlez en enfer
    le reviewer 2 a même pas lu l'article ce bouffon
    le plongeur m'a encore planté en plein service, j'en peux plus de ce type
    ils ont changé le planning SANS PREVENIR encore une fois
    non mais le gars me doit 1400 balles depuis octobre et il part au ski??
    "vous pourriez sourire un peu" ALORS NON MONSIEUR il est 21h45
    qui vole un sandwich dans le frigo du personnel sérieux. QUI
    livraison refusée parce que j'avais 4 minutes de retard. QUATRE. après 900 bornes
    encore un mot de la maîtresse "Tom bouge trop". il a un TDAH madame, c'est écrit dans son PAP !!
    mon ex vient de me texter qu'il les prend pas en fin de semaine. à 17h. un vendredi
    180 balles de baskets et il les a laissées dans le train. dans le TRAIN
    mon frere a effacé ma save minecraft jvais le vendre
    la garderie ferme à 17h30, mon train arrive à 17h32, et c'est MOI qui suis irresponsable
    qui a inventé les cahiers grand format 96 pages sans spirale introuvables partout ???
    Sa nouvelle copine lui a coupé la frange. À MA fille. Sans me demander
    qui a mangé mon taboulé avec mon NOM dessus
    la prof a mis 9,5. NEUF ET DEMI. elle se fout de qui
    le manager me parle comme à un chien et il a 21 ans
    elle "oublie" son tour de vaisselle depuis OCTOBRE
    le wifi de la résidence coupe pile pendant les rendus, ils le font exprès c'est pas possible
    la CAF me réclame 212€ de trop perçu, de QUOI, j'ai jamais rien perçu
    "mais t'as pas l'air malade" merci Brigitte tu devrais faire médecine
    14 heures à l'urgence pour me faire dire de prendre des tylenol
    la sécu a perdu mon dossier, encore, ils en font quoi, des avions ?
    "prenez un bain chaud" 11 ans qu'on me dit de prendre un bain chaud
    l'ascenseur de la gare est en panne depuis MARS et l'affichette dit "merci de votre patience"
    le voisin passe la tondeuse. un jour de migraine. il doit avoir un abonnement
    39e version du logo et il revient à la première. LA PREMIERE
    "on a retenu un profil plus en phase" 5 entretiens et un test de 8h pour ça
    le métro est encore arrêté à Berri, intervention des ambulanciers mon œil
    grève des trains. encore. j'habite à Ottignies, pas sur la lune
    réponse à tous. 400 personnes. pour dire "bien reçu"
    disque dur mort. avec la compta 2024. et j'avais dit "demain"
    Un monsieur a donné un coup de pied à mon chien ! J'en tremble encore de colère.
    Le comité a voté sans nous consulter. Cinquante ans de club, et voilà.
    Ils ferment la dernière banque du village. Et l'on me dit : « Téléchargez l'application » !
    On me propose trente euros pour le buffet de ma grand-mère ! Trente !
    Onze mois d'attente pour un dermatologue. Mon grain de beauté aura sa majorité.
    Le plombier n'est pas venu. Ni mardi, ni jeudi, ni dans cette vie, apparemment.
    je suis énervé
    je suis énervée
    je suis en colère
    furieuse
    j'en ai marre
    ras-le-bol
    ça m'énerve
    je suis frustré
    j'en peux plus de mes voisins
    j'en peux plus de ce vacarme
    j'en ai marre de ce bruit
    j'en peux plus de cette imprimante
    ce bruit me rend folle
    je déteste ça
    il m'a mise hors de moi
    ça me saoule
    dîner de famille ce soir, mon beau-frère parle déjà politique
    le chanteur a encore "oublié" de payer sa part du local
    j'ai détricoté 12 cm à cause d'UNE maille. une.
    qui abandonne une portée de chatons dans un carton de lave vaisselle, sérieux qui
    la mairie nous reprend le local pour en faire un showroom. un SHOWROOM
    le chat a marché sur les gobelins. bleus. le chat est bleu
    on m'a volé mon vélo. cadenassé. devant la police. DEVANT
    le bus est passé devant moi sans s'arrêter, le chauffeur m'a REGARDÉ
    600 balles. il a mis 40 secondes. avec une radiographie
    il a dit qu'il rappellerait à 20h. il est 23h. 23H
    machine à laver en panne. pleine. avec l'eau. et les chaussons du petit dedans
    PV de stationnement pendant que j'achetais un ticket. PENDANT
    mon proprio veut monter l'loyer de 140$ pis y'a des souris
    La robe est arrivée verte. VERTE. J'avais dit ivoire.
    mon beau-frère m'a dit "mets 20 balles, c'est sûr" ALORS QU'IL SAIT
    qui appelle à 7h un dimanche pour des panneaux solaires ???
    et là il me dit "t'as tes règles ou quoi". non. j'ai un cerveau
    Huit lessives par mois autorisées et la voisine m'a pris mon mardi, avec son cadenas !
    rupture par whatsapp, avec une faute à "désolé"
    ma cousine est venue avec 3 personnes pas prévues et un chien
    deux heures au téléphone avec la banque pour qu'on me dise de rappeler demain à 9h
    il a payé une télé à 1300 balles alors que le petit a besoin de chaussures
    encore ce voisin et sa perceuse
    sncf de m****
    ma boss encore et toujours
    colis perdu bravo chronopost
    ordi planté tout perdu
    zero place de parking comme dab
    12 euros le sandwich
    Je paie une place de parking à l'année et tous les soirs, tous les soirs, y a la même Clio blanche dessus, je vais finir par péter un câble
    ils ont refait la route le mois dernier et ce matin ils la recassent pour passer la fibre, mais personne se parle dans cette mairie ou quoi
    il me dit qu'il m'aide à la maison. qu'il m'AIDE. comme si c'était ma maison à moi et qu'il était stagiaire dedans
    J'ai attendu 1h20 aux urgences avec mon gamin qui saignait et on m'a demandé si j'avais pensé à prendre rendez-vous
    on a voté pour un ascenseur il y a 2 ans, on a payé, et ma voisine de 83 ans monte toujours ses courses au quatrième, bravo le syndic
    le mec me double à la caisse, il me regarde, il me dit j'ai que deux articles, il en avait onze, je les ai comptés
    la mutuelle me refuse le remboursement parce que le tampon du médecin est "pas assez lisible", je vous jure que j'invente rien
    j'ai formé ce type pendant six mois, je lui ai tout appris, et devinez qui vient de passer responsable
    non mais écoute ça, il m'a raccroché au nez. AU NEZ. à moi
    bon toi et moi on va avoir une discussion, c'est la troisième fois que je réécris la même chose !!
    chu en beau fusil, y ont déneigé la rue pis toute crissé la neige dans mon entrée
    et ma sœur qui répond toujours "on verra"... mais on verra QUOI
    Jean-Mi retiens-moi ou j'étrangle l'imprimante
    3 jours qu'il est en ligne et rien, je te jure les mecs
    je suis énervée mais énervée, mon fils a "perdu" son appareil dentaire dans une poubelle de la cantine
    je lui ai prêté mon vélo, il me l'a rendu sans selle, tu vois le genre de pote, sois jamais comme ça
    8 euros le café gourmand et le macaron était encore congelé
    trois semaines que j'attends un rdv et la secrétaire me dit rappelez lundi, je lui ai dit madame on EST lundi
    le loyer augmente, le chauffage marche pas, et le proprio m'envoie une carte de vœux
    qui appelle un dimanche à 8h pour vendre des panneaux solaires, QUI
    jpp des gens qui te disent t'as qu'à t'organiser
    Ils ont supprimé le seul bus de 7h10. À quatre-vingts ans on me conseille la trottinette.
    on nous offre une pomme pour nous remercier. une pomme. à partager
    le client veut "un truc simple mais qui en jette" pour hier et gratuitement
    j'ai fait un gratin pendant deux heures et ils ont demandé des nuggets
    ma tante : ah mais tout le monde est un peu tdah. non. NON
    j'ai raté mon train à cause d'un mec qui cherchait sa carte depuis Mathusalem
    on me vole mon yaourt au bureau, à MON nom, avec un POST IT
    nonante minutes de file à la commune pour m'entendre dire qu'il fallait un ticket
    ils ont "optimisé" la cantine du boulot : même repas, moins de repas
    ce lave vaisselle a 3 mois et il pleure déjà, moi avec
    le dj a passé la chenille pendant le plat. PENDANT LE PLAT
    ils nous paient le litre moins cher que la bouteille d'eau, cherchez l'erreur
    marre qu'on me dise souris. je suis caissière, pas une mascotte
    mon voisin de train mange un œuf dur en parlant de ses placements
    ma coloc a mangé mon repas de ce soir et elle a laissé la boîte vide AU FRIGO
    On m'a fait payer deux fois la même consultation et c'est à moi de le prouver, à moi !
    rendez-vous entre 8h et 18h. mais prenez toute ma vie aussi
    j'ai résilié, ils m'ont rappelée sept fois pour savoir si j'étais sûre, au bout de la septième j'étais surtout furieuse
    j'ai pris ma matinée pour le technicien et il a écrit "client absent". j'étais DEVANT lui
    10 euros de frais parce que j'étais à découvert de 4 euros, faut le faire
    le kiné m'a annulé par sms pendant que je me garais devant son cabinet
    et évidemment c'est encore moi qui ai changé le rouleau de PQ, je vis avec des sauvages
    ils vendent des tomates en barquette de trois pour le prix d'un rein
    on m'a "rappelé les valeurs de l'entreprise" parce que je suis partie à 18h
    mon frère répète à tout le monde que c'est LUI qui s'occupe de maman, il a appelé deux fois cette année
    le mec coincé dedans m'engueule MOI alors que c'est lui qui a sauté dans la cabine
    le chef de chantier me parle au talkie comme à un chien. un jour je redescends plus
    klaxonner un camion poubelle à 6h, tu crois que je vais ranger les bacs plus vite champion ?
    encore un devis signé puis « mon cousin va le faire ». ben qu'il vienne aussi ramasser les éclats ton cousin
    « vous pouvez lui faire comme sur tiktok ? » NON madame il a 14 ans et de l'arthrose
    14 couverts qui se pointent 2 min avant la fermeture et qui veulent « juste une bricole »
    « il suffit de le cadrer ». merci madame la directrice, en 9 ans j'y avais jamais pensé
    le body à boutons dans le dos a été inventé par quelqu'un qui déteste les gens
    il les ramène à 21h un dimanche, sans manger, sans devoirs, avec un tambour
    les devoirs qu'on découvre à 21h43. TOUS LES DIMANCHES
    ça fait 2 ans qu'on est sur la liste d'attente pour l'orthophoniste, 2 ans, elle en a 4
    et la mère qui dit « nous on n'en a jamais eu » avec sa fille qui se gratte à côté
    la machine tombe en panne la semaine où il part. chaque départ. à croire qu'elle attend
    on m'a dit dans le bus que mon fils avait « besoin d'une bonne claque ». j'ai pas trouvé de réponse. j'en ai trouvé 12 dans la douche
    le prof a changé la matière d'exam par mail à 23h, par mail, à 23h
    j'ai rafraîchi la page 4 heures. 4 heures. « aucun créneau disponible »
    y'a un post-it sur la vaisselle sale. un post-it qui répond à un autre post-it. j'habite dans un forum
    LE LAG. à 2 points de passer diamant. LE LAG.
    « t'as l'air jeune pour être ingénieure » et toi t'as l'air vieux pour dire des trucs pareils
    on nous a filé le gymnase sans chauffage, en collant, en janvier
    amende pour lessive à 22h05. la buanderie est à MOI jusqu'à 22h et la machine avait pas fini
    12 800 vis. le scanner a planté. on a recommencé.
    « mais t'es pas gros pourtant » mon gars c'est le TYPE 1
    une inconnue m'a touché le ventre chez Picard. devant les épinards hachés.
    Christophe « ne peut pas » depuis mars. il a pu aller au ski par contre
    ascenseur en panne à la gare, on m'a proposé « de patienter jusqu'à jeudi »
    « essayez le yoga ». j'ai un ovaire collé à l'intestin docteur
    « t'as repris des joues c'est bien ». non. on dit pas ça. jamais
    la commission a perdu mon dossier. ma neurologue dit de rester calme. le stress déclenche les crises. haha
    « ah ça existe encore ça ? » oui ça habite chez moi
    « on n'a pas de budget mais ça vous fera de la visibilité ». je traduis des modes d'emploi. QUI me verrait
    réunion d'une heure pour fixer la date de la prochaine réunion
    « suite à un bagage oublié » ok mais c'est le 4e cette semaine, QUI oublie autant de bagages
    47 min de flûte de pan puis « nos bureaux sont fermés »
    LES CREVETTES ONT 14 PATTES
    le badge visiteur, le portique, le 2e portique et là on me dit que c'est dans l'autre bâtiment
    le rédac chef a coupé mon dernier paragraphe, c'était LE paragraphe
    ils disent que « tout s'est fait dans la bienveillance ». page 12, capture 31
    La banque a fermé son guichet et m'invite à « dialoguer avec Léa ». Léa est un robot, Monsieur.
    On m'a appelée « ma p'tite dame » trois fois en une consultation. J'ai dirigé un lycée de mille deux cents élèves.
    Quarante ans à décharger leur poussière, et ils demandent une « preuve d'exposition ».
    Ils ont déplacé le rayon des pâtes sans prévenir. J'ai dû ressortir et recommencer.
    On m'a refusé « XÉRUS ». C'est un écureuil, Madame. Un écureuil d'Afrique !
    Quelqu'un a cueilli mes quatre premières tomates. Pas cinq, pas trois : toutes.
    Le nouveau menu téléphonique demande de « dire oui ». J'ai dit oui onze fois, avec des intentions variées.
    ma soeur a ouvert la boîte « pour voir ». elle a vu. maintenant elles sont dans la plinthe
    le voisin traite ses rosiers à midi en pleine floraison. je lui ai porté un pot de miel et un regard
    un mec en trottinette électrique sur la piste d'athlé. il m'a dit « allez courage »
    mon plus beau vase a explosé et il a emporté ceux de tout le monde. je change de ville
    la batterie auxiliaire morte, au milieu d'un champ, avec la glace dans le congélo
    500 cochenilles. sur le citronnier. LE citronnier de mon mariage
    une bouteille a explosé dans le placard à chaussures. mes baskets sont IPA
    le voisin du dessus « a oublié le bain ». pendant QUATRE HEURES tu oublies un bain toi ?
    la dame de la banque m'a proposé un crédit conso. LE JOUR MÊME
    380 euros pour glisser une radio des poumons dans une porte. TROIS CENT QUATRE VINGTS
    l'huissier a écrit « mobilier sans valeur ». c'est le buffet de ma grand-mère connard
    « faut arrêter les cafés en terrasse ». dit le type avec un bateau
    on m'a refusé un compte bancaire parce que j'ai pas d'adresse, et une adresse parce que j'ai pas de compte
    qui a mis un steak dans le lave linge. je répète la question.
    dispute à ikea rayon poignées. 3h de voiture, 12 euros de boulettes, et on se parle par sms entre les étagères
    train supprimé. donc j'ai couru pour un fantôme
    je rêve de lui renvoyer sa facture de dentiste et de l'appeler dans 3 h, mais non. je bois mon thé et je le laisse avec son pouce
    « il vous reste à fournir le certificat d'hérédité ». vous l'avez. sous votre coude. monsieur.
    3 semaines sans eau chaude et il me répond par un emoji soleil
    ils ont pris le bocal de pièces des enfants. faut être bas de plafond
    troisième fois que l'hôpital me décale, ils se foutent de ma gueule
    le livreur a mis "client absent" alors que j'étais derrière la porte !!!!
    2h au téléphone avec la CAF pour me dire de rappeler demain
    j'ai fait la queue une heure pour qu'on me dise que c'était l'autre guichet
    3 euros le concombre ils se foutent de nous
    ils m'ont prélevé deux fois et c'est à moi de prouver, mais bien sûr
    le mec de la livraison a noté "client absent" j'étais DEVANT la porte
    encore un planning changé la veille pour le lendemain, ils se foutent de nous
    ma coloc a mangé mon repas de midi et elle rigole, j'ai envie de tout casser
    chu en beau maudit, 3h au téléphone avec Bell pour rien
    45 minutes de retard le train et aucune annonce, ras le bol de la sncf
    trois semaines que j'attends l'électricien et il ose me dire "j'ai pas eu le temps"
    mon ex a encore ramené les enfants avec deux heures de retard, ça me rend dingue
    C'est une honte, quarante minutes d'attente pour entendre qu'il faut refaire le formulaire.
    putain mais qui gare sa caisse devant une sortie de pompiers
    ma mère a lu mes messages jsuis trop vénère
    le chef a pris mon idée, mon powerpoint et les applaudissements
    Encore des travaux à sept heures moins le quart, sans prévenir, c'est insupportable !
    ils m'ont compté 8 euros pour une bouteille d'eau, mais allez tous vous faire voir
    mon frère a emprunté ma veste et il l'a brûlée avec une clope, jle déteste
    chui tannée de ramasser les bas sales de tout l'monde
    c'est toujours moi qui vide ce maudit lave vaisselle, toujours
    la caf me réclame 612 euros pour LEUR erreur
    un patient m'a craché dessus et le cadre me demande si j'ai "été douce"
    y m'énerve à mâcher la bouche ouverte j'vais le mordre
    j'ai acheté ce téléphone il y a trois mois et l'écran clignote déjà, quelle arnaque
    le voisin a coupé MON cerisier parce qu'il faisait de l'ombre à SON spa
    4e fois qu'on me demande si "le patron est là", c'est moi le patron bordel
    ils suppriment le bus de 6h10, et nous les aides soignantes on vole peut-être
    ras la casquette des parents qui m'écrivent à 23h pour une gomme perdue
    quelqu'un a mangé MON couscous au boulot, avec mon nom dessus en gros
    une heure d'attente à la caf pour m'entendre dire de revenir
    on m'a encore changé mon planning sans prévenir
    le voisin perce à 7h un dimanche, je vais craquer
    train supprimé, remboursement refusé, merci bien
    encore moi qui sors les poubelles dans cette coloc
    plus d'eau chaude à la résidence depuis trois jours
    le client m'a claqué des doigts. CLAQUÉ des doigts
    'deux minutes' qu'il disait, ça fait une heure
    debout tout le trajet alors que j'avais réservé ma place
    des devoirs pendant les vacances, c'est abusé
    j'ai attendu le colis toute la journée et y a un avis de passage 'absent'
    six heures aux urgences avec un gamin de cinq ans
    en panne sur l'autoroute avec deux enfants et une bûche glacée
    ma sœur a lavé mon pull en laine à 60`,
  sad: `
    le dimanche soir ça me file le cafard, depuis toujours
    à 18h il fait déjà nuit, ça me déprime
    lundi dernier j'ai croisé mon ex à la boulangerie, j'ai plus rien mangé de la journée
    Le 24, il manquait une assiette. On l'a tous vu, personne ne l'a dit.
    ça fait trois ans jeudi que papa est parti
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
    je suis tout agitée aujourd'hui
    ma grand-mère m'a pas reconnue aujourd'hui
    j'ai pleuré dans la voiture avant d'aller bosser
    il m'a quittée par sms, après 3 ans
    on a perdu un patient cette nuit que j'aimais beaucoup, je sais pas quoi faire de ma tête
    jme sens seul ici, je connais personne dans cette ville
    La maison est bien silencieuse depuis que les enfants sont partis.
    ça fait un an que Marcel est parti et je mets encore deux assiettes
    on a dû endormir le vieux chien hier
    mon fils vient plus beaucoup, je fais comme si ça allait
    j'm'ennuie de ma famille à Dakar, icitte y fait noir à 4h
    La ferme de mon père est vendue, j'ai le coeur gros.
    j'ai pas envie de sortir ni de parler, tout est gris
    ils ont fait une soirée sans moi, jlai vu en story
    ma fille a soufflé ses bougies et moi j'étais à Dunkerque
    mes parents divorcent
    le batteur quitte le groupe après 9 ans, ça me fout un coup
    jme trouve nul en tout en ce moment
    on va peut-être devoir fermer le resto, j'ai rien dit à l'équipe
    diagnostiqué à 38 ans, je repense à toutes ces années où on me disait paresseux
    test négatif encore une fois
    j'ai retrouvé la montre de papa dans un tiroir, elle marche encore
    loin de chez moi pour les fêtes, je regarde les photos des cousins
    J'ai le moral au plus bas depuis quelques jours.
    je vois maman s'effacer un peu chaque semaine et ça me brise
    ma collègue part fin du mois, 9 ans qu'on bosse côte à côte... ça me fait un vide
    papa aurait eu 70 ans aujourd'hui. C'est lui qui m'a appris à façonner.
    j'ai raté le spectacle de ma fille à cause d'une panne de chaudière. Elle a rien dit, c'est pire
    je mange seul sur mon volant tous les soirs, des fois c'est lourd
    on ferme le salon fin juin. 14 ans. Je sais pas quoi dire aux clientes
    ma petite mamie du jeudi est partie cette nuit
    encore Noël sur la route cette année. le petit m'a demandé si le père noël passait aussi sur les parkings
    c'est son week-end chez son père. La maison est trop propre.
    ma fille a demandé si on dormirait un jour tous dans la même maison. j'ai pas su quoi répondre
    Ils ont grandi si vite. Plus personne ne grimpe sur mes genoux.
    papa devait venir à mon match. il est pas venu
    elle veut plus que je lui tienne la main devant le collège
    j'ai crié ce matin pour une chaussure. il est parti à l'école en pleurant, ça me lâche pas
    dimanche soir dans le train après un weekend chez mes parents, jdéteste ce moment
    toute ma gang est restée à Rimouski pis moi j'connais personne à Montréal
    j'ai appelé mamie en visio et elle a embrassé l'écran. jsuis rentrée trop loin je crois
    j'ai redoublé. tout le monde passe en 3e année sauf moi
    mes colocs sont sorties sans me dire
    je sais plus pourquoi j'ai choisi ces études. tout le monde a l'air de savoir
    Elle m'a demandé qui j'étais, puis elle m'a dit que j'avais de beaux yeux.
    je souris toute la journée et le soir j'ai plus de visage
    mes cils sont tombés aujourd'hui. les cheveux ça allait, les cils non
    j'ai retrouvé ses listes de courses dans un tiroir
    je pense au gamin que j'étais et j'ai envie de lui demander pardon
    dehors c'est le printemps et dedans c'est novembre
    j'suis devenue sa mère pis personne m'a demandé mon avis
    six ans à mon compte et j'ai personne avec qui fêter un contrat signé
    jarrive plus à ouvrir l'ordi sans avoir la gorge serrée
    il a rangé son bureau dans un seul carton. 30 ans, un carton.
    On m'a remplacé dans l'organigramme avant même que je sois parti.
    jcrois que ma boite passera pas l'hiver
    Georges aurait aimé ce soleil sur la terrasse. Sa chaise est toujours là.
    Nous étions douze à la course des aînés. Cette année, nous serons sept.
    J'ai fermé les volets de la maison pour la dernière fois.
    Le docteur Meunier est parti sans que je puisse lui dire merci pour mon mari.
    La maison est silencieuse depuis que le canari est mort. C'est ridicule, n'est-ce pas ?
    J'ai composé le numéro de ma meilleure amie, par habitude. Il n'est plus attribué.
    vendu la mobylette de mon grand-père. jla regardais partir sur le plateau
    la grêle a tout haché dans l'jardin, j'avais 32 plants
    on a dit au revoir au vieux Filou ce matin, il avait la tête sur mes genoux
    Michel était pas à sa place ce soir. son duvet non plus
    l'arbre que j'avais planté avec papa est tombé dans la tempête
    le club ferme faute de membres, on était les quatre derniers
    j'ai 3 euros 12 sur mon compte et on est le 9
    sa brosse à dents est encore là, lui non
    on devait se marier le 14 juin, et hier la salle m'a envoyé un mail pour le menu
    ma mère est passée, elle a rien dit, elle a juste passé le doigt sur le meuble
    j'ai soupé toute seule à ma fête. mon chum a pensé que c'tait demain
    j'ai dû dire à ma fille que le camp ça serait pas cette année
    j'ai vendu la montre de papa en novembre. j'ai jamais osé le dire à personne, ben voilà
    elle a dormi sur le canapé et moi j'ai fait semblant de dormir au lit
    mon petit frère m'a proposé ses économies. il a 9 ans
    jregarde son "vu à 22h14"
    ya une chaise vide et tout le monde a fait comme si elle avait toujours été là
    j'ai acheté deux croissants par habitude
    elle a 18 ans aujourd'hui et elle veut pas que je l'appelle
    le notaire a dit le prix de la maison et moi jpensais à l'odeur du couloir
    grosse boule au ventre
    mamie plus là drole de noel
    seule ce soir encore
    pas le moral du tout
    rupture hier soir
    noel sans les enfants
    tout le monde me dit que ça va passer, que c'est normal après une séparation, mais moi quand je rentre et qu'il y a personne je m'assois dans l'entrée et je bouge plus
    j'ai retrouvé un message vocal de mon grand-père dans mon vieux téléphone, il me demandait juste de le rappeler, et je sais même plus si je l'avais fait
    Mon fils a emménagé à Toronto samedi. Je suis entrée dans sa chambre pour aérer et j'y suis restée une heure, assise sur son lit.
    je suis triste
    triste
    je me sens seule
    je suis seul
    je pleure
    j'ai pleuré toute la journée
    ça va pas
    ça ne va pas du tout
    je suis déprimée
    je me sens mal
    honteuse
    déçu
    blessée
    désespéré
    jalouse
    abattue
    j'ai honte
    le moral à zéro
    j'ai le cafard
    je suis malheureuse
    mon chien est mort
    il me manque tellement
    Elle avait gardé toutes mes cartes postales dans une boîte à biscuits, depuis la colo de 1987. On l'a trouvée en vidant l'appartement.
    on avait commandé le faire-part de naissance. je sais pas quoi faire du carton. il est dans l'entrée depuis mardi.
    Je souris toute la journée au guichet parce que c'est mon travail. Et puis je ferme le rideau, et ça retombe d'un coup.
    je peux te parler deux minutes ? c'est pas la grande forme, je me sens vide en fait
    il me manque. voilà. fallait que je le dise à quelqu'un, même à toi
    ma mère a pleuré au téléphone, elle demande quand je rentre, j'ai pas su quoi lui dire
    Le dimanche, c'est long, tu sais. Personne n'appelle le dimanche.
    il a vu mon message et il répond pas... dis moi que je suis pas folle
    j'ai encore mis deux assiettes ce soir
    le médecin a dit on va profiter de chaque jour. j'ai souri, j'ai dit oui docteur
    On devait partir à Venise pour nos quarante ans de mariage. Les billets sont toujours dans le tiroir.
    y avait ma chanson avec elle au supermarché, j'ai laissé le caddie et je suis sorti
    personne m'a parlé de la journée ct chelou
    Mes amies partent l'une après l'autre, mon carnet d'adresses n'est plus qu'une liste de ratures
    on a perdu le monsieur de la 12 cette nuit, il me gardait toujours un carambar
    je bosse seul depuis 6 ans et parfois j'ouvre la radio juste pour qu'on me dise bonjour
    ils sont chez leur père jusqu'à dimanche et la maison fait un silence qui me serre la gorge
    quand je repense à tous ces bulletins "peut mieux faire"... petite moi me fait de la peine
    Ça fait un an demain. On dit que la première année est la pire.
    ma meilleure pote a oublié mon anniversaire. elle l'oublie jamais
    le café où on allait avec mon grand-père est devenu un magasin de téléphones
    je reçois encore son courrier, des promos pour des lunettes
    j'ai fait semblant d'aller bien tout le repas et dans la voiture j'ai lâché
    il manquait juste mamie à la table d'honneur, on avait laissé sa chaise
    c'est la dernière saison, aucun des gosses veut reprendre
    je compte les pièces des autres toute la journée, et le soir les miennes
    tout est en cartons et je sais pas où est chez moi
    promo entière en erasmus et moi j'ai même pas de quoi rentrer voir ma mère
    J'ai arrêté de cuisiner pour de bon. Une omelette pour soi, ça ne fait pas une cuisine.
    j'ai supprimé son numéro mais je le connais par cœur, donc bon
    j'avais acheté deux billets pour le concert. j'y suis allé avec son manteau sur le siège d'à côté
    il reste un bocal de ses cornichons, personne n'ose l'ouvrir
    avant on se disait à demain, maintenant on se dit à un de ces quatre
    14 ans qu'il dormait au pied de mon lit. j'enjambe encore son panier
    mon père ne m'a pas reconnue aujourd'hui, il m'a demandé si j'étais la nouvelle infirmière
    je suis rentrée au pays et tout avait rétréci, la cour, le manguier, ma grand-mère
    ma petite dame de 97 ans, je l'ai maquillée comme sur sa photo de mariage. j'ai chialé dans le camion
    les habitués des machines à sous le soir de noël... ça me reste en tête
    ils ferment la cale 3. 22 ans là-dedans
    8 ans que je nettoie son bureau, il sait pas mon prénom
    celui de 3h12, j'entends encore la voix de la gamine au téléphone
    raté le spectacle de danse, j'étais à Bilbao avec 22 tonnes de carrelage
    il a demandé si sa chambre serait encore là quand il aurait 18 ans
    depuis que ma fille est partie c'est moi qui l'élève, et certains soirs il met encore son assiette à elle
    il ferme sa porte maintenant. avant il venait me raconter les dinosaures
    premier Noël sans mon père, c'est lui qui faisait la patinoire dans la cour
    à l'anniversaire ils jouaient au téléphone arabe. il est venu s'asseoir à côté de moi
    le petit parle à la photo sur le frigo
    jsuis rentré dans l'appart vide et j'ai mis la télé juste pour entendre parler français
    c'est la Tabaski aujourd'hui et je suis en TP de chimie organique
    j'ai dû mettre mes peluches au congélateur. elles me regardent
    le serveur de mon premier jeu ferme ce soir. on y est retournés à 6, on s'est assis sur la colline
    tout le monde va déj ensemble et moi jfais semblant d'avoir un appel
    sa chaise était vide ce matin au loto et personne a rien dit
    mes potes ont fait une photo de groupe sans moi et m'ont ajouté sur paint. j'ai ri puis pas ri
    dernière soirée dans l'appart, on a mangé par terre parce que la table est déjà vendue
    encore négatif. j'ai remis le test dans l'emballage comme si on pouvait le rendre
    ma fille m'a demandé si « cette fois c'est pour de vrai »
    elle a demandé quand on rentrait à la maison. on était à la maison
    j'ai loupé le bac blanc, l'anniversaire de Fanta et les soldes. le pire c'est les soldes je plaisante à peine
    j'ai réussi à en parler et maintenant je sais pas quoi faire de mes mains
    il a perdu les mots. il veut dire « chaise » et il dit « dimanche »
    mes amis m'invitent plus. ils ont raison j'annulais toujours. mais quand même
    il aurait eu 2 ans aujourd'hui. personne n'a rien dit. c'est normal. c'est pas normal
    plus personne dit bonjour le matin quand on travaille chez soi. le chat, à la rigueur
    mon fils a dessiné la famille, moi j'étais dans un train
    en rentrant d'arrêt mon bureau avait été donné au nouveau. ma plante aussi
    « votre profil a retenu toute notre attention ». 14 fois retenue, mon attention à moi est partie
    ils ferment le journal papier en juin. mon grand-père le livrait en raquettes
    plus personne de l'étage me répond depuis que j'ai porté plainte. sauf Moussa
    Hier, j'ai mis deux tasses sur la table. J'ai bu la mienne et laissé refroidir l'autre.
    J'ai retrouvé la lettre que je n'avais jamais envoyée à Lucien. Il est mort en mars.
    Le vétérinaire a posé sa main sur mon épaule avant de parler. J'ai compris à la main.
    Nous sommes sept. Nous étions quarante-trois quand je suis entrée.
    J'ai enlevé mon alliance pour jardiner et je ne l'ai pas remise. Puis je l'ai remise.
    La table voisine est vide. C'étaient de gais lurons, les Lacaze, et lui est parti dans la nuit.
    le vieux border du club est plus là, son maître est venu quand même et il a tenu la buvette
    la ruche du fond n'a pas passé l'hiver. un silence là dedans
    le petit martinet n'a pas voulu manger. je l'ai gardé dans ma main jusqu'au bout
    la mercerie de la rue du Pont ferme. elle m'a vendu mon tout premier bouton
    dernier café face au lac. demain l'appart, le parquet, les voisins
    intervention cette nuit. on est arrivés vite. pas assez vite
    Gilbert était pas à sa place hier. ni ce soir
    j'ai acheté deux pains au chocolat ce matin, par habitude. on est plus deux depuis mardi
    la salle était payée, le traiteur aussi, et ma grand-mère avait déjà fait ses mises en plis
    mon père n'aura pas su que j'avais tout payé
    elle a repris sa brosse à dents. juste la brosse à dents. et la salle de bain résonne
    mon fils a mis sa tirelire sur la table. 14 euros et un bouton. il a dit « pour l'électricité »
    ma tante a regardé par vidéo depuis Kaboul, l'image s'est coupée au refrain
    ma fille a appris à lire pendant que j'étais dedans
    mme pichon a arrêté de venir au marché. je crois que je lui ai pris plus qu'une coupe
    on a signé l'achat et j'ai rien ressenti, j'ai souri au notaire comme une lampe
    mon ex a liké la photo avec Victor. après 7 mois de silence. un pouce
    j'ai gardé ton message vocal où tu dis juste qu'il faut acheter du lait. je l'écoute quand ça va pas
    je me suis lavée au travail et j'ai croisé le DRH en serviette, j'ai encore envie de disparaître
    ils ont ouvert la boîte de nos lettres. rien pris. juste ouvert
    c'est l'anniv de papa demain, le premier sans lui
    elle a annulé notre week-end par sms, deux mots
    j'ai cuisiné pour deux par habitude
    une fois le loyer payé il me reste 60 euros, j'ose plus ouvrir l'appli de la banque
    j'ai arrêté l'italien, c'était notre projet à tous les deux
    le resto où on allait tous les vendredis a fermé, ça m'a serré le coeur
    il a pris ses affaires à 14h et depuis c'est le silence
    personne m'a souhaité mon anniversaire au boulot
    mon chien est parti ce matin, 13 ans, la gamelle est encore pleine
    j'ai pas été prise, encore un "malgré la qualité de votre profil"
    Noël sera bien petit cette année, nous ne serons que deux à table.
    j'ai envie de pleurer et je sais même pas pourquoi
    elle grandit, elle veut plus que je l'accompagne jusqu'au portail
    belle-maman débarque dans une heure et c'est le chantier partout
    les invités arrivent et j'ai encore rien rangé, au secours
    j'ai une semaine de retard sur tout et je panique
    trois jours de retard dans mes révisions, je commence à stresser
    plus que deux jours avant l'examen, j'angoisse grave
    j'ai pris tellement de retard, je flippe
    ça fait trois jours de retard, je commence à flipper un peu
    j'ai 2 semaines de retard sur le planning, je commence à paniquer
    6 jours de retard maintenant, je commence à m'inquiéter
    j'ai cinq jours de retard, je stresse
    là j'ai du retard partout et je commence à craquer
    je commence à flipper, j'ai rien avancé
    beau-papa arrive dans une heure et l'appart est dans un état, au secours
    ma belle-mère débarque dans deux heures, pitié
    la chaise de mamie est vide à table et tout le monde fait semblant
    il m'a pas souhaité mon anniversaire
    j'ai mis deux assiettes ce soir. par habitude.
    tout le monde est parti en week-end sauf moi, jme sens un peu nulle
    on a dû faire endormir Caramel hier soir, 14 ans qu'il était là
    l'atelier ferme en juin, 22 ans que j'y suis
    mon meilleur pote déménage à Lyon, ça me fout un coup
    Les enfants grandissent, la maison est bien silencieuse. Elle me pèse ce soir.
    encore un test négatif
    jai pleuré dans les toilettes du taf pdt la pause
    il a neigé sur sa tombe, j'ai balayé avec ma manche
    pas prise. ils ont préféré "un profil plus junior". j'ai 46 ans
    mes potes ont fait un groupe sans moi
    la résidente de la 7 est partie cette nuit, elle me gardait toujours un bonbon
    c la première fête des mères sans elle
    je regarde ses vieilles vidéos et sa voix commence à me manquer pour de vrai
    papa m'a appelé par le prénom de son frère aujourd'hui
    rupture. 6 ans. il a pris la cafetière et le chat
    le petit m'a dit "t'es jamais là", il a pas tort
    jme suis fait recaler de l'équipe, jdis que jm'en fous mais non
    j'ai vidé son placard, ça sentait encore lui
    loin de la maison pour les fêtes, le kot est vide, ça pique
    elle a dit qu'on restait amis. j'ai dit oui oui et je suis rentré sous la pluie
    Plus personne ne m'appelle par mon prénom, ici on dit "la dame du 14".
    j'ai retrouvé la recette du gratin de maman avec son écriture et voilà je pleure
    Je mets encore deux assiettes, l'habitude.
    tout le monde a des plans ce soir sauf moi
    papa ne se souvenait plus de mon prénom tout à l'heure
    encore un refus, c'est le neuvième
    son manteau est toujours dans l'entrée
    maman m'a pas reconnue tout de suite aujourd'hui
    premier réveillon depuis la séparation, la maison est vide
    à 45 ans on me dit que j'étais pas fainéante. j'ai pleuré dans la voiture
    la gamelle du chien est toujours là
    depuis que maman est partie, le dimanche je prends encore le téléphone
    C'est bien calme ici depuis que les filles ont leur appartement.
    j'ai parlé à personne depuis jeudi je crois
    elle aurait eu 80 ans aujourd'hui`,
  tired: `
    il est même pas 11h et j'ai déjà envie d'une sieste
    j'ai dormi genre 4h cette nuit, je suis un zombie
    on s'est couchés à 4h après le mariage de Manon, je parle plus français
    J'ai tellement bien mangé à Noël que je roule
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
    encore une panne de réveil
    je suis rincée, 4 nuits d'affilée
    le petit s'est réveillé à 1h, 3h, 4h et 5h30, je suis un zombie
    fatiguéééé
    j'ai dormi 4h et j'ai un exposé à 8h je vois flou
    plus de jus ce soir, même choisir un film c'est trop
    même après 9 heures de sommeil j'ai l'impression d'avoir porté des parpaings
    vanné, 14h de moisson
    chu brûlée raide, j'ai même pas soupé
    je me suis endormi dans mon assiette, ma femme a pris une photo
    Je n'ai guère dormi, je me sens bien las.
    debout depuis 4h pour le marché, mes yeux se ferment tout seuls
    le dos, les jambes, la tête, tout est hs
    mort de chez mort
    2 concerts, 900 bornes, 5h de sommeil en tout
    jarrive plus a garder les yeux ouverts en svt
    double service tout le weekend, je tiens avec des mars et des nerfs
    Je suis fourbu, la route était interminable.
    jsuis ko jparle meme plus français
    premier trimestre = je dors debout dans la photocopieuse
    mon cerveau a 47 onglets ouverts et plus de batterie
    nuit blanche pour le rendu, je sens plus mon visage
    j'ai couru après tout le monde aujourd'hui, je suis à plat
    crevée
    Je m'épuise à m'occuper de tout, je n'ai plus d'énergie.
    coupure de 15h à 18h et même pas réussi à fermer l'œil, je suis mort
    5e nuit d'affilée... mes yeux font des étincelles
    debout depuis 5h, 900 clients, plus de voix
    j'ai les bras qui tremblent en tenant la fourchette
    double shift. j'sens pu mes jambes
    trois services d'affilée et une paupière qui saute toute seule
    réveillée à 1h, 3h, 4h20 et 5h. Et il sourit le bougre
    trois devoirs, deux crises, un verre cassé, zéro énergie
    jpourrais dormir dans le bac à linge là
    on m'avait dit "dors quand il dort". et la machine elle se vide toute seule ??
    soirée foot, danse, bain, lessive. je me couche habillé.
    jme suis endormi pendant l'histoire, c'est lui qui m'a bordé
    nuit blanche terminée, j'entends les couleurs
    mi-session + job + rhume. j'suis brûlée raide
    Je relis la même phrase depuis vingt minutes et je ne sais toujours pas ce qu'elle dit.
    j'ai fait 4 jours de bureau et j'ai l'impression d'avoir 58 ans
    là jpourrais m'endormir sur un clavier, et c'est ce que jai faittttttttt
    pu capable, chu au bout du rouleau pis la session vient de commencer
    j'ai pris une douche et il me faut une sieste pour m'en remettre
    Je dors d'une oreille depuis trois mois.
    lutter contre soi même ça épuise plus que le marathon
    boulot, papa, enfants, papa, dodo. et demain pareil
    Je monte un étage et je m'assois sur la dernière marche, comme un vieux chien.
    je fais le tour du lit en huit étapes pour me retourner
    j'ai répondu à la même question 31 fois. j'ai compté pour pas pleurer
    j'ai lu 140 mails, j'en ai envoyé 6, où est passée ma journée
    burn out a dit le médecin. moi je croyais que c'était juste novembre
    j'ai les yeux carrés
    visio de 3h, caméra allumée, visage endolori à force de faire semblant
    4h de trajet par jour, jconnais chaque arbre entre Amiens et Paris
    je bâille si fort que mon micro s'active
    J'ai bêché deux heures et je ne peux plus lever mon verre.
    J'ai pelleté l'entrée pis les marches, chu pu jeune jeune.
    Trois arrosoirs, deux étages, une seule hanche d'origine.
    Je suis rentrée à minuit comme une gamine, et ce matin j'ai cent deux ans.
    Les petits-enfants sont repartis. Je m'assois et je ne réponds plus de rien.
    Nuit blanche à cause du vent dans les volets, je traîne les pieds depuis ce matin.
    mes cuisses refusent les escaliers, jdescends à reculons
    16h de bus et un voisin qui mangeait des oeufs durs
    1400 m de dénivelé, je suis de la purée
    j'ai cousu jusqu'à 3h, j'vois des ourlets partout
    trois jours de festival dans les jambes, j'ai 104 ans
    levé à 4h pour la brocante, jpique du nez dans mes vieux disques
    on s'est parlé jusqu'à 4h du mat et jbosse à 7h, aucun regret, que des cernes
    j'ai tellement pleuré que j'ai mal aux dents
    épongé jusqu'à 2h avec des draps de bain, mes bras sont des spaghettis
    chu vidée, même mon ombre veut s'assire
    nonante balles pour finir le mois, je recompte la nuit au lieu de dormir
    7h de route, mes yeux ont leur propre avis sur la ligne blanche, jme gare
    J'ai tant couru après les trains cette semaine que mes mollets parlent suisse-allemand.
    36h debout et je suis même pas la mère
    la fête est finie, jdors dans le manteau d'un inconnu
    demain je bosse, après-demain je bosse, et là j'ai même plus la force d'enlever mon jean
    j'ai porté 42 cartons et une armoire normande, adieu
    lessive, courses, boulot, engueulade, tout ça avant 19h, jsuis rincée
    mes paupières pèsent le prix de mon loyer
    crevée de chez crevée
    nuit blanche avec la petite
    yeux qui piquent cerveau en compote
    batterie a 2% comme mon tel
    double service jambes mortes
    dodo a 20h ce soir
    plus de jus
    le petit fait ses dents, la grande fait des cauchemars, et mon mari ronfle, je crois que j'ai pas dormi plus de deux heures d'affilée depuis dimanche
    J'enchaîne les nuits depuis jeudi parce que deux collègues sont en arrêt, hier j'ai mis mon badge au frigo et le beurre dans mon sac
    J'ai 71 ans, j'ai gardé les quatre petits-enfants toute la semaine de vacances, je les adore, mais là je ne peux plus lever les bras
    J'ai fait semblant d'écouter pendant toute la formation, je crois même que j'ai dormi les yeux ouverts, le formateur m'a félicitée pour mon attention
    la reprise après le congé mat c'est un sketch, je tire mon lait dans un placard à balais, je cours à la crèche, je dors debout dans le RER
    je ne sais pas si c'est le changement d'heure, la ménopause ou les trois étages sans ascenseur, mais à 19h je suis une serpillière
    je suis fatiguée
    fatigué
    crevé
    épuisée
    je suis épuisé
    complètement vidée
    plus d'énergie
    je suis mort de fatigue
    claquée
    je suis claqué, 12h de boulot dans les pattes
    j'ai sommeil
    je tombe de sommeil
    lessivée
    entre le mémoire, le mcdo le soir et ma mère qui m'appelle pour son imprimante, je me suis endormi dans le bus et réveillé au dépôt
    frr jsuis ko, bonne nuit
    j'ai même plus la force d'écrire, je te parle les yeux fermés
    ouf, laisse-moi respirer, je suis vidé avec tous ces papiers
    Là mon ami je vais m'allonger, mes jambes ne me portent plus
    hier c'était inventaire jusqu'à 23h, parle-moi doucement
    bon je vais m'effondrer comme une crêpe, salut
    8h de réunion pour décider de la date de la prochaine réunion, je suis liquéfiée
    j'ai dormi 11h et je suis fatigué d'avoir dormi
    après le boulot j'étais censée avoir une vie, j'ai eu un canapé
    j'ai confondu le dentifrice et la crème pour les mains, faut que ça s'arrête
    g révisé jusqu'à 2h je vois flou
    Je me suis assise pour lacer mes chaussures, je suis restée assise
    12h debout, 14 patients, une banane, voilà ma journée
    vivement que je dorme, que dis-je, que je coule
    j'ai fixé un tableau excel tellement longtemps que je vois des cases sur mon mur
    la journée commence à 5h avec moi dans le rôle du trampoline
    mon cerveau a 46 onglets ouverts et y en a un qui fait de la musique
    plus la force de rien, même les pâtes ont trop d'étapes
    le réveil a sonné, j'ai négocié, il a perdu, moi aussi
    blocus jour 9, je parle aux stabilos
    suis claqué de ouf, jme suis endormi sur l'enceinte en soirée
    si quelqu'un me demande encore "on mange quoi ce soir" je m'enfuis à pied
    pieds en compote, voix cassée, j'ai 300 ans
    les foins sont rentrés, moi aussi, bonsoir
    bip. bip. bip. même la nuit j'entends les articles passer
    entre le décalage horaire et le bébé du siège 24, j'ai perdu deux jours de vie
    ça fait trois jours que je dis ce soir je me couche tôt
    La chaleur m'a écrasée toute la journée, volets clos, je n'ai fait que respirer
    fin de semaine, fin de moi
    lundi réunion, mardi réunion, mercredi j'ai craqué, jeudi réunion
    ménage, courses, lessive, devoirs, et là y en a un qui me demande ce que j'ai fait de ma journée
    j'ai fait une to-do list, ça m'a pris toute mon énergie, au revoir
    l'enfant dort pas, donc je dors pas, donc je range les épices par ordre alphabétique à 4h
    je viens de mettre mes clés au micro-ondes, je vais les laisser y réfléchir
    trois étages, huit sacs, zéro ascenseur, je reste dans l'entrée, venez m'y chercher au printemps
    5 avions déchargés sous la flotte, je sens plus mes bras
    deux nuits d'hôtel à côté d'un ascenseur. deux.
    trois accouchements, zéro chaise
    les doigts fendus, les yeux qui piquent, et il est que mardi
    ça fait 19h que je suis debout je crois
    dors le jour, roule la nuit, je sais plus si on est hier
    l'entrepôt à 3h, la lumière blanche, les bips, j'entends les bips même chez moi
    réveillée à 4h50 par « maman est-ce que les poulpes ont des genoux »
    j'ai dormi par tranches de 40 min. comme un dauphin
    j'ai mis les clés au frigo et le beurre dans mon sac
    chauffeur, cuistot, infirmière, arbitre. et il est 8h20
    Ils sont repartis. Le silence est merveilleux et je vais me coucher à sept heures et demie.
    plus de batterie ni moi ni le babyphone
    passé ma journée à examiner des couches pour une perle bleue
    flm d'exister avant 11h
    atelier 8h, cours 20h 22h, dodo, pareil demain
    j'ai lu la même phrase de hobbes 11 fois
    j'ai du raisin dans les cheveux et plus de vertèbres
    Je rêve en bibliographie. Cette nuit j'étais une note de bas de page.
    la montée du métro à l'auditoire m'achève chaque matin
    levé 3h30 pour des croissants que des gens vont manger à moitié
    deux jobs, un master, zéro neurone
    4h branchée, 3h à m'en remettre, et après il est l'heure de dormir
    j'ai mis mes chaussettes. c'était ma journée
    deux maisons, deux frigos, deux poubelles, une seule moi
    j'ai dormi 11h et je me réveille avec la batterie à 14%
    pleurer c'est du cardio non ?
    après une crise j'ai l'impression d'avoir couru un marathon dans du plâtre
    monté un étage. je prends mes quartiers sur le palier
    j'ai les yeux au timecode 00:00:00
    2h15 de train pour 7h de bureau pour 2h15 de train. je vis dans un sandwich
    une matinée à mi-temps = trois jours de vaisselle émotionnelle
    la main droite dit stop, la gauche n'a jamais su dessiner
    La période fiscale me vieillit de deux ans chaque année ; j'en ai donc environ cent dix.
    4 piges cette semaine, je parle en titres
    ça fait 14 mois que je pense à un open space en me brossant les dents
    Soixante-quatorze marches montées deux fois. Mes genoux ont demandé l'armistice.
    Je me suis endormie au conseil syndical. J'ai paraît-il voté pour les boîtes aux lettres.
    Trop de bruits aujourd'hui. J'ai fermé les volets et je me repose des gens.
    Je la lève, je la couche, et entre les deux je me demande qui le fera après moi.
    J'ai refait le lit tout seul. La housse de couette a gagné par forfait.
    12h sous terre, je suis sorti avec de la boue dans les sourcils
    les genoux noirs, le dos en équerre, et elle démarre toujours pas ce soir
    mes cuisses refusent l'idée même d'escalier
    il est 3h et je colle des écailles une par une. il y en a 1100
    19 kilos de ferraille au soleil. je comprends les défaites
    bip à 2h, bip à 4h, réveil à 6h, et au bureau on me demande si j'ai « passé un bon we »
    dansé jusqu'à 4h à la belle époque, j'ai des pieds de 1932
    j'ai vidé 11 bassines cette nuit et à 8h j'avais une réunion sur la bienveillance
    le serrurier arrive « dans 20 min » depuis 1h40
    j'ai dormi sur la moitié gauche du lit comme un idiot bien élevé
    3h de sommeil et je souris au photocopieur
    compter fatigue plus que courir
    le bruit des portes du métro me réveille encore le coeur
    si je m'assois je me relève plus jamais, prévenez la mairie
    41 cartons. sur 38 j'ai écrit « divers »
    le réveil sonne à 6h, le voisin perce à 7h, le bébé d'en face chante à 8h, j'aimerais connaître le compositeur
    j'ai porté des cartons toute la journée et c'est les légers qui pesaient
    même ma flemme est fatiguée
    encore un réveil avancé à 5h, je tiens plus debout
    enchaîner trois matins et deux nuits, mon corps sait plus quel jour on est
    le linge est plié et moi aussi
    j'ai pas la force de sortir les courses du coffre
    j'ai couru après tout aujourd'hui sauf après mes objectifs
    4h de sommeil et une journée de 10, mon café a besoin d'un café
    jsuis claquée
    le bébé se réveille toutes les deux heures, je parle plus je grogne
    j'ai mangé mes céréales les yeux fermés
    fin de service à 23h, les jambes en béton
    Je me sens bien las ces temps-ci.
    mon cerveau c'est 48 onglets ouverts et y en a un qui fait de la musique
    pas dormi à cause du voisin et de sa perceuse, à 7h un samedi
    je suis dessus depuis une heure
    ça fait 45 minutes que je fixe cette dissertation
    une heure que je suis sur les impôts et j'ai rien avancé
    fin de ma nuit de garde, je file au lit
    3h de sommeil en deux nuits, bébé fait ses dents et moi je fais naufrage
    jsuis KO, 11h debout à la caisse
    Je n'arrive plus à suivre, même monter l'escalier m'épuise ces jours-ci.
    cerveau en compote après 6h de td
    chui morte, service du midi 140 couverts
    debout depuis 3h50 pour le pain, je dors les yeux ouverts
    plus de jus, plus rien, le canapé m'a mangée
    chu brûlé raide, 4 doubles en 6 jours
    la réunion de 16h m'a achevé
    trois gosses, deux réveils chacun, faites le calcul
    trois ménages, deux toilettes et un repas à donner, mes jambes sont en béton
    jdors debout dans le métro, j'ai raté mon arrêt deux fois
    bloque jour 19, mon cerveau a quitté le kot
    Il est 20 heures et je vais déjà me coucher, quelle journée.
    plus la force de rien, même choisir une série c'est trop
    fin de vendange, j'ai le dos d'un centenaire
    je bâille tellement que mes élèves bâillent aussi
    Nuit hachée, journée longue. Je n'ai plus rien dans les piles.
    jdébauche à l'instant, 2h du mat, les pieds en feu
    mardi matin et jsuis déjà crevée comme un vendredi
    cinq heures de route, deux de bouchons, je vois flou
    la petite a décidé que 4h c'était l'heure des chansons, je suis une serpillère
    j'ai rien fait aujourd'hui et jsuis quand même lessivé
    J'ai gardé mes trois petits-enfants : je les adore, et je suis fourbue.
    le petit a jeté ses petits pois au plafond et j'ai même plus la force de dire non
    12h de garde, je tiens debout par habitude
    réveillée à 2h, 4h et 5h par les dents du petit
    cerveau en compote depuis ce midi
    La journée fut longue, mes jambes ne me portent plus.
    j'emballe depuis 9h, je sens plus mes doigts
    sorti de garde à 8h, pas fermé l'œil
    je suis tellement crevée que je dormirais debout`,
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
    j'ai mal aux pieds
    39 de fièvre, je grelotte sous 3 couettes
    les jumeaux m'ont refilé la gastro, je vis dans la salle de bain
    j'ai un lumbago, coincé sur le carrelage comme une tortue
    Je tousse depuis trois jours et la tête me tourne.
    jai la creve, nez bouché, voix de dark vador
    intoxiqué par mes propres huîtres, le comble, je vomis depuis 2h
    nausées depuis 5h du mat, même l'odeur de l'eau me dégoûte
    migraine avec les petites étoiles, je reste dans le noir
    jme sens fiévreuse depuis le milieu de la tournée, la gorge en feu
    gastro. En cuisine. Donc renvoyé chez moi, logique
    toute la famille a la gastro. toute. même le chien file croche
    l'angine du petit est devenue mon angine. sympa le partage
    gueule de bois + rhume, jsuis une épave avec un doliprane
    jcrois que j'ai chopé la crève du wei, je tousse mes poumons
    je vomis depuis le réveil, même l'eau me regarde de travers
    Un peu de vertige ce matin en me levant, rien de grave, mais je reste assis.
    nez bouché, frissons, et une deadline. la sainte trinité
    mal au ventre tous les dimanches soir, là ça recommence
    Depuis hier soir, j'ai la tête lourde et des courbatures partout.
    Ma toux est revenue, avec un peu de fièvre, 38,1.
    tourista jour 2, je connais bien le carrelage maintenant
    je me suis mis un coup de marteau sur le pouce et j'ai la tête qui tourne
    j'ai la gorge qui gratte et des frissons, manquait plus que ça
    mal de ventre depuis l'appel de tantôt, ça se tord là-dedans
    palpitations et vertige depuis ce matin, j'aime pas ça
    jviens de vomir dans le bac à fleurs de la mairie, c'est pas l'alcool c'est la gastro
    gorge en feu 38,9
    nez bouché tete lourde
    je suis malade
    malade
    mal à la tête
    migraine depuis ce matin
    j'ai de la fièvre
    j'ai la tête qui tourne
    j'ai la nausée
    mal au genou
    mal au ventre
    j'ai mangé des huîtres chez mon beau-frère malgré mon instinct et depuis 3h du matin je suis assise par terre dans la salle de bain
    Je pensais que c'était une allergie aux pollens, mais avec les courbatures et les frissons, non, c'est bien la grippe, me voilà au lit
    je te parle du fond de mon lit, j'ai la tête comme une citrouille et le nez qui coule
    je suis verte, littéralement verte, tu verrais ma tête
    j'ai dû manger un truc pas frais hier, j'ai passé la nuit plié en deux
    40 de fièvre, je parle au plafonnier et il répond
    je tousse comme un vieux diesel depuis mercredi
    migraine carabinée, même la lumière du frigo m'agresse
    j'ai chopé la gastro de mon fils, on se relaie, c'est beau la famille
    C'est mon arthrose qui recommence, je n'ouvre même plus un bocal
    j'ai perdu le goût, je mange de la raclette et c'est comme du plastique tiède
    j'ai le ventre en vrac depuis le buffet de l'hôtel, plus jamais de mayo au soleil
    allergie aux bouleaux saison 34, je ressemble à un lapin triste
    mal au crâne et envie de vomir dans les virages, jamais eu ça en 8 ans de tram
    39 de fièvre et le patron demande si « je peux quand même faire le midi »
    la gastro de la moyenne section est arrivée jusqu'à moi, adieu
    grippe. toute la famille dans le même lit comme des phoques
    jme suis enfoncé une écharde et c'est tout gonflé bizarre, jme sens fiévreux
    me suis pris une massue dans l'arcade, ça tourne un peu
    douleur à 8 dans les genoux, même le drap me fait mal
    le moignon est rouge et chaud ce soir, jme sens pas bien du tout
    je tousse comme un vieux diesel, réunion en visio caméra coupée au fond du lit
    Le souffle est court ce matin et j'ai la poitrine qui siffle comme une vieille chaudière.
    J'ai pris froid en sortant des thermes : frissons, gorge en feu, et les sinus pleins.
    intoxiqué par une vraie huître, déguisé en huître. le karma
    gastro, les petits aussi, on est quatre pour un wc et une bassine dora
    couru, vomi, pleuré, dans cet ordre, quai 3, et j'ai encore la tête qui tourne
    crise d'angoisse au rayon surgelés, les mains qui picotent, la poitrine serrée, ça redescend pas
    rien gardé depuis hier soir, même pas l'eau
    le médoc me donne la nausée, je suis en boule sur le canapé
    j'ai 39, je grelotte sous deux couettes
    gastro depuis 4h du mat je vous épargne les détails
    le nez bouché, la gorge en feu, la totale
    j'ai la tête qui tourne depuis le réveil et le bide en vrac
    migraine, volets fermés, parlez pas
    jtousse comme un vieux tracteur depuis samedi
    j'ai chopé la crève de la crèche, yeux qui coulent, plus de voix
    nausées depuis que jsuis levée, même l'odeur du pain passe pas
    toute la classe a la gastro et devine qui l'a aussi
    nez bouché, tête dans un étau, super`,
  others: `
    mon neveu a eu 6 ans samedi, il a soufflé ses bougies trois fois de suite
    ma belle-mère arrive jeudi, priez pour moi
    ma tante débarque dimanche avec ses trois valises et ses opinions
    Paul m'a dit qu'il passerait peut-être vendredi, on verra bien
    Julien mange des pâtes tous les soirs depuis qu'il vit seul
    ma mère m'a appelée à 7h du mat pour me dire qu'il neigeait
    Mon frère part en Argentine le 4 janvier, il a déjà mis son poncho.
    ma fille a perdu sa première dent hier soir dans une tartine
    Léa a rendez-vous avec un gars de son cours de poterie samedi, elle a changé trois fois de pull
    mon mari a ronflé toute la nuit, à 3h j'étais sur le canapé avec le chien
    le fils de la voisine commence l'armée lundi, sa mère a repassé même ses chaussettes
    ma blonde travaille de nuit jusqu'à vendredi, je vis avec une note sur le frigo
    papy mange sa soupe à 18h pile, la terre peut s'arrêter de tourner
    Samia court le marathon en avril et elle nous le rappelle à chaque dessert
    mon parrain a mangé quatre parts de bûche et il a demandé s'il y avait du fromage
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
    mamie faisait du pain tous les vendredis
    ma soeur a eu son permis au bout de la 4e fois
    Théo commence un nouveau boulot lundi, il est stressé comme jamais
    la voisine du 3e attend des jumeaux, elle sait pas ce qui l'attend haha
    Denis s'est cassé le poignet en descendant du grenier
    ma tante Aminata ouvre son restaurant à Abidjan le mois prochain
    mon frère a vendu ses vaches, il va faire chauffeur de car
    Enzo sest fait larguer par sms le pauvre
    mon commis part faire un tour du monde en vélo, il a 19 ans et 300 euros
    la soeur de Max a accouché dans l'ambulance
    Romain s'est fait opérer du genou, il regarde des documentaires sur les requins
    Clémence a trouvé un postdoc à Oslo
    mon coloc brésilien a vu la neige pour la première fois, il a goûté
    mon chum est rendu sur les shifts de nuit lui aussi, on se croise dans l'entrée comme des colocs
    mon apprenti vient d'avoir son permis, il conduit comme un pépé
    le petit nouveau s'est endormi dans le container, on l'a cherché une heure
    sa petite soeur fait semblant d'avoir un TDAH pour avoir le même time timer que lui
    Mon ainée a son premier amoureux. Il s'appelle Gaspard et il porte des mocassins.
    ma soeur attend des jumeaux et elle croit encore qu'elle va voyager
    Lina a démissionné par sms avec un gif
    mon coloc allemand range ses épices par ordre alphabétique
    mon binôme vient d'apprendre qu'il est papa, en plein TP
    Mon frère est venu dix minutes, il a donné des conseils, il est reparti.
    mon papa fait tourner toutes les infirmières en bourrique, hier il s'est caché dans le garage
    ma femme dit qu'elle le savait depuis notre deuxième rendez vous
    mon pote a essayé mon fauteuil, il est tombé dans le géranium
    La nouvelle stagiaire a réparé l'imprimante. Nous envisageons un culte.
    mon chef m'a envoyé des fleurs et un excel
    ma mère raconte à tout le quartier que je "fais des ordinateurs"
    Raymond s'est fait opérer de la cataracte. Il découvre que sa cuisine est verte.
    Mon frère et sa femme se reparlent depuis qu'il a perdu ses lunettes.
    Suzanne croit que je suis sa sœur. Alors, le mercredi, je suis sa sœur.
    le bassiste du groupe d'avant il a eu un bébé, il l'a appelé Lemmy
    Sonia parle à son basilic, le mien est mort, y'a peut-être un lien
    ma soeur s'est mise à l'apiculture, elle s'est fait piquer 9 fois et elle dit que c'est relaxant
    ma soeur veut déjà l'inviter à Noël, elle l'a vu 40 secondes
    Thomas a dit à sa mère que c'était ma faute, sa mère m'a envoyé un coeur
    ma coloc sort avec un gars qui fait du pain, on a jamais aussi bien déjeuné
    Mon père s'entraîne au discours dans la salle de bain, on entend tout.
    elle a raconté ça à son frère et maintenant il m'appelle "champion", jsais pas si c'est gentil
    les voisins ont augmenté le son de leur télé, puis ils ont baissé pour mieux entendre
    mon beau-frère s'est évanoui, c'est lui qu'ils ont mis sur le brancard
    le chien a mangé la bûche, ma cousine dit qu'il est "très sensible au chocolat"
    Manu en plein divorce
    ma soeur enceinte de jumeaux
    le fils du voisin en prison
    Depuis que mon frère a repris la ferme de nos parents il ne prend plus un jour de congé, sa femme menace de partir, et lui il parle que de ses vaches
    ma copine a quitté son CDI à la banque pour ouvrir une librairie dans un village de 600 habitants, tout le monde la prend pour une folle, moi je l'envie
    mon voisin du dessus apprend la trompette à 64 ans, ça fait trois mois qu'il joue joyeux anniversaire, il bute toujours sur la même note
    tu te souviens de Cathy ? ben elle s'est remariée avec le même
    mon mari te parle aussi en cachette, je l'ai entendu te dire s'il te plaît
    Ma voisine, Mme Lopez, parle à son aspirateur automatique. Je me sens moins seul.
    Jérôme prend des cachets pour dormir, puis du café pour se réveiller, et il se demande pourquoi il tremble
    ma belle-mère range les couteaux par ordre de mariage
    mon collègue fait un jeûne de cinq jours et il nous le raconte pendant le déjeuner
    Noham s'est fait larguer à la cantine devant tout le monde le pauvre
    Le curé a pris du ventre depuis que Mme Alvès lui fait ses repas
    Ludivine a fait trois nuits d'affilée et elle a salué le distributeur de gel
    mon comptable part élever des chèvres, je le comprends, il a vu mes comptes
    le père de Timéo vient chercher son fils en costume, moi j'ai du yaourt dans les cheveux
    ma cousine aussi se fait tester, on est une collection
    mon voisin arrose sa pelouse synthétique
    Fanta a quitté son boulot en chantant, littéralement, dans l'open space
    ma kotteuse cuisine des oignons à 3h du mat, elle dit que ça l'apaise
    papa s'est inscrit à la zumba et il nous fait des démonstrations pendant le fromage
    la mariée a perdu une chaussure et la retrouvera jamais je pense
    le fils Moreau a vendu ses terres pour ouvrir un escape game
    ma collègue joue au loto avec les dates de péremption
    ils se sont séparés pour une histoire de thermostat
    ma prof de td pleure quand elle parle de Rimbaud, elle est trop forte cette femme
    Lucienne est tombée dans son escalier, elle en rit, mais elle a eu très peur
    le fils de la défunte d'hier m'a serré les deux mains pendant 5 minutes sans rien dire
    la maman de la 4 a appelé son fils Ulysse parce que le papa a mis 9h à venir
    Mr Kerbrat au bout du chemin attend même plus de courrier, il attend juste que quelqu'un passe
    ma collègue du quai 9 fait des études de droit entre deux palettes, respect
    mon ex mari a appris à faire des tresses sur youtube, je dois reconnaître que ça tient
    ma belle-mère a tricoté un bonnet à oreilles pour le chien ET pour le bébé, les mêmes
    Mon gendre a pris son congé de paternité en entier. De mon temps, on vous regardait de travers pour une matinée.
    mon grand de 6 ans console sa soeur en lui disant « respire par le nez et sors par la bouche »
    ma coloc parle à son levain. elle l'a appelé Jean-Pain
    le petit Eliott mange toujours tout seul alors maintenant il vient m'aider à compter les plateaux
    notre healer c'est une prof de latin de 58 ans et elle insulte mieux que tout le monde
    mon voisin de bureau mange une clémentine à 15h04 tous les jours. tous. les. jours
    mon frère a quitté médecine pour ouvrir une friperie, à table mon père regarde son assiette
    ma collègue annonce sa grossesse avec un gâteau. j'ai pris une part et je suis allée pleurer à l'imprimante
    l'aide à domicile lui met du Joe Dassin et elle se lève toute seule. toute seule !
    mon petit frère donne son sang depuis ses 18 ans tous les deux mois, il dit « c'est l'abonnement »
    mon voisin de rééduc a 82 ans, il a réappris à marcher pour aller nourrir ses pigeons
    la dame du fauteuil d'à côté tricote des seins en coton pour celles qui en ont plus. elle en a fait 212
    Ghislaine du courrier connaît l'anniversaire des 340 employés. elle refuse excel
    dans mon wagon un monsieur apprend l'italien à voix haute, maintenant tout le wagon sait commander un poisson
    mon frère banquier m'a demandé si dessiner des poulpes « ça marchait ». je lui ai demandé si les poulpes lui parlaient de taux
    ma voisine a eu un poste à 58 ans, elle a crié dans la cage d'escalier et on a tous ouvert nos portes
    mon chum s'est parti une business de lombrics. ça va mieux que la presse
    Ma voisine de palier, quatre-vingt-six ans, apprend le coréen pour comprendre ses feuilletons.
    Ma sœur fleurit aussi la tombe de l'ancienne maîtresse de notre père. « Elle n'a personne », dit-elle.
    Roger avait la plus belle voix du port. Il chantait Tino Rossi dans les cales et ça résonnait jusqu'à la capitainerie.
    Le maçon est repassé : elle a dit oui. Il m'a serré dans ses bras et j'ai du plâtre jusque dans la poche.
    Mon beau-frère ne parle que de son alpage. Il y est monté septante fois et le raconte septante fois sept fois.
    Mme Nguyen parle à ses concombres en vietnamien, et je dois dire qu'ils l'écoutent.
    mon mec a donné un prénom à mon levain et maintenant il m'interdit d'en jeter la moitié
    Dédé a 3 moteurs dans sa cuisine et sa femme en a fait une table basse
    le perroquet imite le micro-ondes. mon mari se lève à chaque fois
    ma binôme est fleuriste, elle porte des lys la journée et des messieurs de 110 kilos la nuit
    ma soeur a appelé les 94 invités à ma place, un par un, même ceux qu'elle déteste
    la voisine m'a servi un couscous à 23h et elle a dit « un poireau ça se refuse pas »
    mon ex belle mère m'a envoyé une soupe par la poste. PAR LA POSTE. dans un bocal
    ma logeuse a accroché un drapeau à la fenêtre, elle a 83 ans et elle a failli tomber avec
    il est revenu sans pain mais avec ma mère. il a compris l'urgence
    mme pichon m'a serré la main en cherchant la farine sur mes doigts
    un monsieur m'a tendu la moitié de son sandwich sans un mot et il est reparti lire
    mon frère a pas pleuré à l'église mais devant le fromage râpé si
    la gardienne chauffe de l'eau pour tout le 2e étage dans sa marmite à confiture
    sa mère a deviné parce que j'ai refusé un bout de brie. un bout de brie !!
    ma sœur a repoussé son mariage d'un an, elle est au fond du trou
    mon collègue a avancé ses vacances pour voir son père à l'hosto
    ma mère a rdv chez le cardio tous les mois et elle y va jamais
    mon voisin sort ses poubelles en slip chaque mardi matin
    ma fille coche ses devoirs avant de les faire, je sais pas de qui elle tient
    mon fils mange que du blanc, pâtes, riz, jambon sans le bord, on y croit
    mon père met du ketchup sur les huîtres
    ma grand-mère prend 11 cachets par jour et danse encore le tango
    mon beau-frère a 9 abonnements de streaming et il regarde tf1
    ma collègue médite une heure par jour et elle crie sur tout le monde
    ma soeur bosse le 25 décembre et elle est contente, payée double
    mon père a acheté un tracteur. il habite en appartement
    Julie a quitté son mec hier, elle dort chez ses parents
    mon coloc mange mes yaourts et dit que c'est le chat
    Ma belle-fille a trouvé un poste à Toulouse, elle commence en mars.
    le petit frère de Sacha a eu son permis au 5e essai
    mon boss part à la retraite, il a déjà la caravane
    ma nièce vend des bracelets 2 euros dans la cour, future patronne
    mon fils a demandé au chat de finir ses épinards, le chat a dit non
    mon frère a quitté son job pour élever des alpagas dans le Cantal
    Ma voisine du dessus se marie à 76 ans, avec son prof de tango.
    Papa a décidé d'apprendre le ukulélé, maman a décidé d'aller chez sa soeur
    mon coloc s'est fait larguer par texto pendant qu'il cuisinait pour elle
    la fille de Sandra a eu sa place en médecine à Louvain
    mon grand-père a installé tinder, il cherche "une dame qui joue à la belote"
    Farid repasse son permis pour la 5e fois, l'inspecteur l'appelle par son prénom
    Lucas veut quitter la fac pour faire fromager et franchement il a les yeux qui brillent
    ma patronne a eu des triplés, elle envoie encore des mails la folle
    mon voisin de palier, 82 ans, a fait sa valise pour le Pérou, il envoie des photos de lamas
    la caissière du Colruyt est enceinte, tout le quartier tricote
    Nico a encore perdu son tel, il m'appelle avec celui de sa mère
    mon fils a expliqué à la maîtresse que je dormais au travail
    Ma voisine du dessous a adopté un perroquet qui dit bonjour à sa place.
    mamie a liké toutes mes photos depuis 2014 en une nuit
    mon coloc fait cuire des œufs dans la bouilloire
    mon mari cherche la moutarde, elle est devant lui
    le stagiaire a répondu à tous, à TOUT le monde, avec un gif
    ma fille a mis ses chaussons au chat et le chat a l'air content
    Jean-Paul raconte encore son service militaire, on en est à la troisième version
    ma sœur a changé de mec et de coupe le même jour
    papa a imprimé un mail pour me le montrer
    la petite appelle le facteur "papy lettres"
    mon fils a mis la brosse à dents dans le grille-pain
    mon chef pense qu'un baby-foot règle tout
    la petite a vidé les 24 cases du calendrier dès le 3
    mon mari a emballé un cadeau, il a utilisé tout le rouleau
    Le boulanger appelle tout le monde mon petit lapin.
    tata Monique m'a demandé quatre fois quand je me marie et on est qu'à l'apéro
    le nouveau a demandé où on rangeait le wifi
    ma classe a chanté joyeux anniversaire au hamster pendant dix minutes
    ma mère dit que je parle en dormant, j'attends des preuves
    mon père commente ses créneaux à voix haute
    les voisins sont déjà au karaoké, il est 14h
    L'opticien dit que j'ai des yeux de jeune homme. Je ne les lui rendrai pas.
    jb est 'là dans cinq minutes' depuis une heure
    notre proprio dit que contre l'humidité il faut sourire
    mon beau-frère explique le hors-jeu depuis l'entrée
    l'ouvrier d'en face est appuyé sur la même pelle depuis lundi
    mon frère a mangé la dernière part de galette et il accuse le bébé
    le véto dit que notre chat est stressé, par quoi on se demande
    La voisine joue le même air de flûte tous les dimanches à huit heures.
    papi a souhaité bonne nuit au gps
    julie s'est fiancée avec le mec qui a réparé sa chaudière`,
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
    ça me va
    ok ça marche
    oui vas-y fais comme ça
    d'accord, faisons ainsi
    c'est beau, on fait ça
    vzy
    ça roule, on fait comme ça
    parfait, va pour ça
    mouais ok si tu veux
    ok ça marche comme ça
    d'accord, on fait ça
    oui oui va pour ça
    ouais nickel
    parfait d'abord
    vasy deal
    c'est beau, on fait de même
    ça me va comme ça merci
    entendu, faisons ça
    ouaip, validé
    C'est entendu, je vous remercie.
    Très bien, procédons ainsi.
    ok top, on part là dessus
    ouais... ok. on fait comme ça
    c'est bon, j'embarque
    bon d'accord t'as gagné
    oui parfait merci
    d'acc nickel top
    au début je trouvais ça un peu tôt mais en y réfléchissant t'as raison, on fait comme ça
    vu comme ça effectivement c'est plus logique, je dis oui
    vas-y je te fais confiance
    Entendu, faisons ainsi
    ouais voilà comme ça c'est bien
    c'est beau, on fait ça de même
    ok ok t'as gagné
    mmh d'accord, admettons
    bon ben va pour jeudi alors
    je note dans ma tête, pas la peine d'en rajouter
    azy
    Soit, vous avez raison
    ça roule
    oui oui, j'ai compris
    allez, banco
    ça va ça va, je dis plus rien
    d'accord d'accord, j'arrête
    carrément
    Bien, bien, je n'insiste pas
    d'acc je fais ça
    Très bien, faisons ainsi.
    entendu, on verra ça comme ça
    vasy ok
    D'accord, procédons comme ça.
    d'accord
    ok je respire et on y va
    oui, comme ça c'est bien
    bon, d'accord
    parfait, on part là dessus
    Entendu, je vous remercie.
    C'est entendu.
    Très bien, je vous suis.
    ok pour moi
    ouais t'as raison
    d'acc j'essaie
    oui oui parfait
    allez ok
    mouais ok
    ça marche, va pour jeudi
    oui vas-y ajoute
    oui c'est ça, enlève
    ok pour les pâtes alors
    d'acc
    ouais ça me va
    nickel, on fait comme ça
    Très bien, c'est entendu.
    yep parfait
    vendu
    bah ouais pourquoi pas
    ça joue pour moi
    d'accord, faisons comme ça
    ouais vas y
    parfait, on part là-dessus
    tip top merci
    ok ça me va
    ah oui logique`,
  'sleep.note': `
    note que j'ai dormi 5 heures, de minuit à 5h
    marque 6 heures de sommeil
    j'ai dormi de 2h à 6h, note-le
    dormi de 23h à 6h, note-le
    note mon sommeil : minuit et demi à 7h
    j'ai dormi de 2h à 7h, marque-le
    5 heures de sommeil cette nuit, tu peux l'enregistrer
    ajoute que j'ai dormi quatre heures
    sommeil : 22h30 - 5h45
    au lit à 11h, debout à 6h, note ça s'il te plaît
    je me suis endormie à 1h et réveillée à 8h, tu peux le noter ?
    couché à 22h levé à 5h, mets-le dans mon sommeil
    je voudrais noter mon sommeil
    où est-ce que je note mes heures de sommeil
    nuit de six heures, à enregistrer
    dodo de minuit à 7h, réveillé deux fois, tu notes
    sieste de 14h à 15h, ajoute-la à mon sommeil
    Pourriez-vous noter mon sommeil : de dix heures et demie à six heures ?
    mets 7h30 de sommeil pour hier
    endormi vers 3h, debout à 7h, enregistre
    tu peux suivre mon sommeil ? j'ai fait 23h-6h
    j'ai dormi 9h, note-le dans le sommeil
    sommeil de cette nuit : 1h15 à 6h30
    levée à 5h après m'être couchée à minuit, marque-le pour la nuit
    enregistre ma nuit, 4 heures seulement
    note que j'ai dormi de minuit à cinq heures
    journal de sommeil : 23h, réveil 6h20
    dormi 3h à peine, mets-le quelque part
    je suis allé au lit à 11h et réveillé à 5h30, tu peux noter ça
    couchée à dix heures, réveillée à quatre, note-le quelque part
    je me suis endormi à minuit et je me suis levé à six heures, note-le stp
    lumière éteinte à 23h30, debout 6h15, mets-le
    endormie vers une heure et déjà debout à cinq, marque ça`,
};
