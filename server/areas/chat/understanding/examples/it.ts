import type { Examples } from './meanings';

export const it: Examples = {
  'task.add': `
    [esame di storia] martedì
    mercoledì ho un [esame]
    [cena con paolo] sabato alle 8
    [serata film] venerdì alle 20
    [chiamata con il team] alle 10
    [visita dal dottor rossi] alle 15
    [yoga] alle 6
    [pranzo con sara] a mezzogiorno
    [corso] martedì dalle 9 alle 12
    [pallamano] ogni lunedì e venerdì alle 18
    [prendere 2 pastiglie] alle 21
    mia ha [calcio] domenica alle 10
    [veterinario] il 19 alle 9:30
    [dentista] venerdì alle 15
    venerdì alle 15 [visita dal dentista]
    domani viene l'[idraulico] alle 8
    ho un [colloquio] lunedì alle 10
    c'è la [riunione dei genitori] martedì alle 19
    devo [chiamare la banca] domani
    mi tocca [mandare quella mail] oggi
    bisogna [lavare la macchina] nel weekend
    dovrei [prenotare dal parrucchiere]
    puoi mettere [comprare francobolli] nella lista
    non farmi dimenticare [il compleanno di mamma] sabato
    [portare fuori la spazzatura] stasera
    [chiamare la nonna] alle 6
    [pagare l'affitto] lunedì
    [comprare un regalo per tom] prima di domenica
    [leggere il capitolo 4] entro venerdì
    devo essere in [aeroporto] alle 5:30
    [pranzo con anna] domani alle 13
    non dimenticare [rinnovare il passaporto]
    mi manca [cambiare le gomme]
    [biglietto di auguri per mia]
    [fototessere]
    [dichiarazione dei redditi]
    [annaffiare le piante]
    il mio [treno] parte alle 7:15
    l'[autobus] passa alle 8
    il mio [volo] è domenica alle 6
    alle 5 [prendere tom a calcio]
    alle 15 [lasciare la macchina]
    [portare mia a scuola] alle 8
    mi vedo con [luca] sabato alle 8
    ho appuntamento con [giulia] giovedì alle 7
    [aperitivo coi vicini] sabato alle 7
    [farmacia] prima delle 18
    [posta] prima che chiuda alle 5
    devo passare in [farmacia]
    mercoledì alle 9 viene il [tecnico della caldaia]
    mi manca di [chiamare l'assicurazione]
    ah e [ordinare le lenti a contatto]
    questa settimana dovevo [scrivere al padrone di casa]
    bisogna [disdire l'hotel] entro venerdì
    [consegnare il modulo] lunedì al massimo
    domenica voglio [sistemare l'armadio]
    ho promesso di [aiutare lucia col trasloco] sabato
    [bambini in piscina] giovedì 16:15
    [parrucchiere] il 22 alle 12
    [revisione caldaia] il 3
    stasera [caricare le cuffie]
    uff devo ancora [rispondere a carla]
    [visita dal medico] 12 gennaio alle 9
    [tirare fuori il pollo dal freezer] prima di pranzo
    sabato vengono [i miei suoceri]
    sabato c'è il [matrimonio di tim]
    il 3 è il [compleanno della nonna]
    dovremmo [sistemare il garage] prima o poi
    domenica siamo invitati dai [rossi]
    domani devo [andare in posta]
    devo [andare in comune] venerdì alle 11
    ricordami stasera di [annaffiare l'orto]
    ricordami domani alle 8 di [riportare il pacco]
    avvisami tra 20 minuti per [il forno]
    metti un promemoria per [la riunione a scuola] mercoledì alle 18
    mettimi un promemoria per [dare da mangiare ai pesci] venerdì
    non farmi dimenticare di [stampare i biglietti]
    domani [prenotare il traghetto], non farmelo dimenticare
    metti [cipolle e aglio] nella lista della spesa
    aggiungi [pile] alla spesa
    aggiungi [riso farina e zucchero] alla lista
    segna [tovaglioli] per la spesa
    segnati [chiedere la scala a papà]
    devo [chiamare la scuola] giovedì
    chiedimi lunedì [del colloquio]
    ricordami di [non mangiare tardi] stasera
    ricordami di [prendere lo sciroppo] alle 8
    dovrei [lavare le tende] prima o poi
    un giorno o l'altro devo [sistemare i cavi]
    bisognerebbe [pulire il forno]
    ricordati che lunedì viene [quello delle finestre]
    ho [nuoto] giovedì alle 4
    ho il [vaccino] venerdì alle 9`,
  'task.finish': `
    [pacco] spedito, fatto
    il [pacco] è partito
    finalmente ho fatto il [bucato]
    i [piatti] sono a posto
    [relazione] finita
    ho consegnato la [relazione]
    sono appena tornato dal [dentista]
    [piante] annaffiate
    ho portato fuori la [spazzatura]
    la [spazzatura] è fuori
    puoi spuntare il [bucato]
    sono riuscito a lavare i [piatti]
    col [bucato] ci siamo
    [banca] chiamata
    ecco la [cucina] è pulita
    la [presentazione] è andata
    [mail] mandata
    [affitto] pagato
    la [macchina] è lavata
    ho sentito la [nonna] prima
    finalmente ho prenotato il [parrucchiere]
    sono passato in [posta]
    [modulo] compilato e spedito
    ho passato l'[aspirapolvere]
    ho riportato i [libri]
    fatta la [lavatrice]
    la [lavastoviglie] è svuotata
    il [bucato] è steso
    ho pagato la [bolletta della luce]
    ho pagato l'[affitto]
    ho pagato la [palestra] di questo mese
    ho pagato il [corso]
    pagata la [palestra]
    [affitto] pagato
    pagata la [bolletta]
    la [scala] l'ho riportata
    i [biglietti] sono stampati
    ho [stirato] tutto
    il [prato] è tagliato`,
  'task.remove': `
    il [pacco] non serve più farlo
    lascia perdere il [parrucchiere]
    il [dentista] ha disdetto
    l'[appuntamento] è annullato
    la [relazione] non serve più
    togli il [parrucchiere] dalla lista
    la [riunione] non si fa
    alla fine niente [cena]
    via il [bucato] dalla lista
    alla fine non devo spedire i [moduli]
    le [scarpe] le tengo, non serve restituirle
    il [parrucchiere] alla fine non serve
    i [piatti] li fa qualcun altro
    niente [yoga] stasera
    non vado più dal [dentista]
    la [festa] è annullata
    tom ha già fatto la [spesa], non devo più
    lascia perdere il [pacco]
    salto il [bucato]
    mollo il [corso di inglese]
    domani non vado in [palestra]
    oggi non devo andare dal [parrucchiere]
    stasera non vado a [yoga]
    togli le [cipolle] dalla lista
    cancella l'[aglio], ce l'ho già
    annulla il promemoria dei [pesci]
    non ricordarmi più della [scala]`,
  'task.move': `
    possiamo spostare il [parrucchiere] a martedì
    il [dentista] meglio venerdì
    preferisco fare la [relazione] lunedì
    il [dentista] adesso è alle 16
    la [riunione] è stata spostata a giovedì
    il [parrucchiere] alla fine è mercoledì
    il [bucato] piuttosto domani
    oggi non riesco con i [piatti], facciamo domani
    la [telefonata] può aspettare lunedì
    mi hanno cambiato l'[appuntamento] al 20
    il [dentista] un'ora dopo
    quella cosa con [maya] la sposto a domani
    il [dentista] è slittato alla settimana prossima
    la [relazione] la faccio domani
    il [bucato] lo faccio domenica
    i [piatti] li lascio a domani
    la [riunione] è alle 3 adesso, non alle 2
    mi hanno messo l'[appuntamento] lunedì
    rimando le [tasse] a venerdì
    oggi non riesco a fare la [chiamata], domani
    [pranzo con sara] un'ora dopo
    il [parrucchiere] mi ha spostata a giovedì
    l'[idraulico] può solo venerdì
    la cosa della [scuola] mettila mercoledì
    l'[orto] facciamolo sabato
    il [tema] meglio martedì
    [stirare] lo faccio sabato`,
  'food.put': `
    aggiungi il [latte] al frigo
    metti il [formaggio] in frigo
    abbiamo comprato le [mele]
    comprato [3 scatolette di tonno]
    ho preso [latte] e [uova]
    ho portato il [formaggio]
    presi [2 litri di latte]
    c'è la [zuppa] in frigo adesso
    ho messo [gli avanzi di curry] in frigo
    mi hanno dato [6 uova]
    torno dalla spesa con [pollo] e [riso]
    ho ripreso il [pane]
    papà ha portato le [mele]
    ci ho regalato il [gelato]
    un'amica mi ha dato [6 uova]
    ho preso [banane] e [yogurt]
    comprato il [latte] tornando a casa
    c'è di nuovo il [riso]
    abbiamo di nuovo le [uova]
    sono tornato con [formaggio] e [prosciutto]
    [fragole] in offerta, ne ho prese due
    ho messo la [pasta avanzata] in frigo
    sono andata a prendere il [pane]
    preso anche il [burro]
    sono arrivati i [pomodori]`,
  'food.eat': `
    abbiamo bevuto il [latte]
    ho mangiato il [formaggio]
    mangiato l'ultimo [yogurt]
    ho buttato il [formaggio], aveva la muffa
    il [latte] era andato a male, buttato
    ho finito il [succo]
    usato [3 uova] per la torta
    l'ultimo [succo] è finito nel frullato
    il [pane] è tutto mangiato
    ho dovuto buttare il [formaggio]
    buttato il [pane] vecchio
    ho finito il [prosciutto]
    i bambini hanno mangiato tutta l'[uva]
    buttata l'[insalata], era marcia
    versato il [latte] nel lavandino
    [yogurt] nella spazzatura
    ho usato le [uova]
    mangiato il resto del [formaggio]
    le [banane] erano nere, buttate
    ho dovuto buttare la [panna]
    la [panna] è andata a male, la butto
    l'[insalata] in frigo è scaduta, via
    il [prosciutto] in frigo è andato, lo butto
    il [formaggio] aveva la muffa e l'ho buttato`,
  'food.out': `
    è finito il [latte]
    non c'è più [burro]
    siamo senza [uova]
    il [formaggio] è finito
    il [latte] è vuoto
    finito il [burro]
    neanche una [banana] rimasta
    non c'è più [caffè]
    niente [pane] in casa
    il [riso] sta finendo
    è finita la [farina]
    era l'ultimo [burro]
    è finita la [vitamina c]
    ho quasi finito le [pastiglie]
    c'è poco [caffè]
    quasi finita la [carta igienica]
    di nuovo senza [uova]
    servirebbe del [pane]
    non ho più [shampoo]
    bisogna prendere le [crocchette]
    è rimasto un goccio di [latte]
    era l'ultimo [pannolino]
    il [dentifricio] è finito
    ci servono i [sacchi della spazzatura]
    il [burro] sta finendo
    siamo senza [sale]
    finito lo [zucchero]
    niente più [olio]
    abbiamo finito le [uova]
    manca la [farina]
    non c'è più [tè]
    è finito il [sale]
    quasi finito il [detersivo]
    siamo senza [marmellata]
    devo prendere [uova] e [pane] al supermercato
    bisogna comprare il [riso]`,
  'meal.eat': `
    stasera [pizza], mangiata
    ho mangiato un [panino] a pranzo
    a colazione ho preso [toast] e [uova]
    ho appena mangiato la [pasta]
    ho mangiato [riso] e [pollo] a pranzo
    a pranzo era [insalata]
    [cereali] stamattina
    a cena una ciotola di [noodles]
    una fetta di [torta] e un [caffè] stamattina
    un [hamburger] a pranzo
    mangiata la [pasta] di ieri
    preso un [cornetto] per strada
    a colazione [avena]
    stasera [pesce] e [patatine]
    ho appena finito una [zuppa]
    ho sgranocchiato delle [noci]
    [uova] stamattina
    due fette di [pizza] a mezzogiorno
    pranzato con [lenticchie]
    stasera [curry] e [riso]
    un [cornetto] e un [caffè] al volo
    oggi solo una [mela]`,
  'water.drink': `
    bevuto 2 bicchieri d'acqua
    ho bevuto un bicchiere d'acqua
    appena bevuto dell'acqua
    ho bevuto 500 ml di acqua
    mezzo litro d'acqua bevuto
    un'altra bottiglia d'acqua
    segna un bicchiere d'acqua
    un altro bicchiere d'acqua
    con questo sono tre bicchieri d'acqua
    finita la borraccia d'acqua
    bevuto un po' d'acqua
    ancora un'acqua
    ho appena bevuto mezzo litro d'acqua
    per ora 2 bicchieri d'acqua
    segna 3 bicchieri d'acqua
    aggiungi mezzo litro d'acqua
    aggiungi mezzo litro d'acqua bevuto`,
  'dose.take': `
    preso il [magnesio]
    ho appena preso la [vitamina d]
    ho preso l'[antibiotico] stamattina
    [pastiglie] prese
    ho già preso le [medicine]
    presa la [pillola]
    [vitamine] fatte per oggi
    [vitamina d] a colazione, fatto
    [pastiglie] fatto
    prese le [medicine] a colazione
    [ferro] preso
    sì la [vitamina d] l'ho presa
    prese le [pastiglie] alle 8
    ho appena preso l'[antibiotico]
    [tachipirina] alle 2, presa
    ho preso il [ferro] a pranzo
    la [pastiglia per l'allergia] è presa
    ho preso il [ferro] alle 9
    presa una [pastiglia] per la schiena
    ho già preso la [vitamina]
    [antibiotico] preso dopo pranzo`,
  'dose.plan': `
    il dottore mi ha prescritto gli [antibiotici]
    devo prendere il [ferro] due volte al giorno
    ho una nuova ricetta per l'[amoxicillina]
    da domani inizio la [sertralina] 50 mg
    devo prendere la [tachipirina] tre volte al giorno
    mi hanno dato la [penicillina] per una settimana
    nuova medicina [ritalin] 10 mg la mattina
    ora prendo l'[eutirox] a stomaco vuoto
    ora prendo il [magnesio] a mezzogiorno
    smetto con il [ferro]
    prenderne una ogni sera
    devo prenderne una ogni mattina
    bisogna prenderne due al giorno
    mi hanno dato la [sertralina]
    una [pastiglia] ogni sera prima di dormire
    ho delle [pastiglie] nuove dal medico
    una a ogni pasto dice il dottore
    la dose è salita a 20 mg
    ho smesso il [ritalin]
    ho ritirato l'[amoxicillina] in farmacia, una al mattino
    ho smesso con il [ferro]
    adesso prendo il [magnesio] la sera invece che la mattina
    posso prendere due [pastiglie]
    si può prendere l'[ibuprofene] con il vino
    ieri ho dimenticato il [ferro]
    ho saltato la [pillola] ieri`,
  'cycle.begin': `
    mi sono venute le mestruazioni
    sono arrivate le mie cose
    ciclo arrivato stamattina
    ho il ciclo da oggi
    primo giorno di ciclo
    mi è iniziato il ciclo
    ho le mie cose`,
  'habit.done': `
    oggi ho fatto la mia [passeggiata]
    fatto [yoga] oggi
    stamattina ho [meditato]
    ho scritto il [diario] stasera
    torno ora dal [nuoto]
    ho fatto [stretching]
    mi sono esercitata al [pianoforte]
    oggi sono andato a [correre]
    oggi ho [camminato] 8000 passi
    stamattina ho [nuotato]
    ho [corso] 5 km
    fatto l'[allenamento]
    sono andata a [correre]
    [meditato] dieci minuti
    stamattina sono stato in [palestra]
    [letto] qualche pagina
    ho fatto i miei [passi]
    [diario] scritto
    mi sono [stirato] appena sveglio
    sono andata a [correre], spunta
    oggi [pilates] fatto`,
  'habit.add': `
    da oggi voglio [correre mezz'ora] ogni giorno
    da domani [studio 20 minuti] al giorno
    voglio [meditare] ogni mattina
    mi piacerebbe [andare a letto prima] ogni sera
    sarebbe bello fare [stretching] tutti i giorni
    dovrei [scrivere il diario] ogni sera
    voglio fare [yoga] tre volte a settimana
    cerco di [camminare] ogni giorno
    devo iniziare a [usare il filo interdentale] ogni sera
    d'ora in poi [rifaccio il letto] ogni mattina
    vorrei abituarmi a [leggere prima di dormire]
    voglio [scrivere il diario] ogni sera alle 10
    vado a [camminare] ogni giorno alle 7
    dovrei [usare il filo interdentale] ogni sera
    cerco di [bere più acqua] ogni giorno
    mi piacerebbe [leggere] ogni sera prima di dormire
    da lunedì [corro] tre volte a settimana
    penso di [fare yoga] ogni mattina
    devo abituarmi a [rifare il letto] ogni giorno
    voglio [suonare la chitarra] tutti i giorni
    [stretching] ogni mattina sarebbe bello
    dovrei [camminare di più], tipo ogni giorno`,
  'bill.add': `
    aggiungi un abbonamento [cineclub] 9,99 € al mese
    nuovo abbonamento [giornale] 5 euro al mese
    [disney plus] 8,99 al mese
    la [palestra] sono 30 euro al mese
    mi sono iscritto a [spotify] per 10 euro al mese
    il mio [contratto del telefono] costa 25 al mese
    pago 12,99 al mese per [audible]
    nuova bolletta [internet] 40 al mese
    [assicurazione auto] 480 euro all'anno
    [netflix] è salito a 15,99
    la [palestra] adesso costa 35 euro
    [spotify] è aumentato a 12 euro
    mi sono abbonato a [now] 10 al mese
    l'[affitto] è 900 al mese
    nuovo [contratto del telefono], 20 euro al mese
    [assicurazione auto] 40 al mese
    [youtube premium] mi costa 12 ogni mese
    mi prendono 15 al mese per il [cloud]
    la [luce] è 80 al mese
    [netflix] sale a 18`,
  'bill.end': `
    ho disdetto la [palestra]
    [netflix] disdetto
    ho cancellato l'abbonamento a [netflix]
    non ho più [spotify]
    non pago più [audible]
    mi sono cancellato da [disney plus]
    ho chiuso l'abbonamento della [palestra]
    il [contratto del telefono] è finito, l'ho chiuso
    basta [spotify] per me
    [audible] non mi serve più
    [spotify] lo tolgo
    ho disdetto il [giornale]
    mi sono tolto [disney plus]
    chiuso il [contratto del telefono]
    non pago più la [palestra]
    cancellato da [audible]
    [spotify] scade, non rinnovo
    finalmente disdetto il [giornale]
    ho fermato la [box pasti]
    cancella l'abbonamento [netflix]`,
  'goal.add': `
    il mio obiettivo per l'anno prossimo è [risparmiare 5000 euro]
    voglio imparare a [suonare il piano]
    il mio obiettivo è [correre una maratona]
    quest'anno voglio [imparare lo spagnolo]
    quest'anno vorrei [leggere più libri]
    nuovo obiettivo [risparmiare 2000 euro]
    un giorno vorrei [scrivere un libro]
    mi sono messo in testa di [smettere di fumare]
    a lungo termine voglio [aprire un'attività]
    il mio grande obiettivo dell'anno è [laurearmi]
    voglio [risparmiare 3000 per un viaggio]
    un giorno voglio [avere una casa mia]
    entro l'estate voglio [perdere 5 chili]
    quest'anno voglio [uscire dai debiti]
    mi piacerebbe tanto [imparare il pianoforte]
    voglio [correre una mezza maratona] in primavera
    voglio [prendere la patente] entro pasqua
    entro l'anno voglio [estinguere il debito]
    mi piacerebbe [parlare spagnolo] l'anno prossimo`,
  'task.ask': `
    ho qualcosa martedì
    ho impegni venerdì
    cosa ho giovedì
    quante attività mi restano
    quanto c'è ancora in lista
    quando ho l'[appuntamento] in banca
    a che ora era il [veterinario]
    quando devo essere in [aeroporto]
    che giorno è il [parrucchiere]
    cosa faccio lunedì
    cosa devo fare domani
    sono libero giovedì pomeriggio
    cosa resta da fare
    cosa viene dopo sulla lista
    quante cose mi restano
    ho già [pagato l'affitto]
    c'è qualcosa in programma domenica
    c'è qualcosa domani
    sono libera sabato
    quand'era il [dentista]
    cosa dovevo fare oggi
    devo andare da qualche parte nel pomeriggio
    a che ora è [yoga]
    cosa ho questa settimana
    ho già chiamato la [banca]
    cosa ho nel weekend
    che programmi ho questa settimana`,
  'habit.ask': `
    oggi ho fatto [stretching]
    ho [letto] questa settimana
    quando è l'ultima volta che ho [corso]
    ho fatto [yoga] lunedì
    quante volte ho [corso] questa settimana
    ho scritto il [diario] l'altro ieri`,
  'bill.ask': `
    quanto costa la [palestra]
    quanto pago per [netflix]
    qual è il prezzo di [spotify]
    che abbonamenti ho
    quanto se ne va al mese in abbonamenti
    quanto fanno tutti i miei abbonamenti
    a quanto sta [netflix]
    quando scade l'[affitto]
    quando si paga la [bolletta del telefono]
    ho bollette da pagare questa settimana
    che bollette scadono questo mese
    quando pago l'[assicurazione della casa]
    è già passata la bolletta dell'[acqua]
    ho pagato [internet] questo mese
    quando devo pagare l'[assicurazione]
    la [luce] è già pagata o no`,
  'water.ask': `
    quanta acqua ho bevuto oggi
    quanto ho bevuto oggi
    ho bevuto abbastanza oggi
    quanti bicchieri d'acqua oggi
    a quanta acqua sono
    acqua di oggi
    quanti ml ho bevuto
    basta l'acqua per oggi`,
  'dose.ask': `
    ho già preso le [medicine] o no
    non so se ho preso la [pillola] oggi
    ho preso il [ritalin] stamattina o no
    non ricordo se ho preso la [pastiglia]
    quali [medicine] devo ancora prendere
    [pastiglie] prese oggi o no`,
  'food.ask': `
    abbiamo il [latte]
    c'è ancora [formaggio]
    abbiamo il [burro]
    ci sono [uova]
    quante [uova] restano
    cosa c'è in frigo
    è rimasto del [pane]
    abbiamo ancora [succo]
    serve il [latte]
    c'è ancora [riso]
    cosa c'è rimasto in frigo
    abbiamo le [cipolle]
    quando scade lo [yogurt]
    c'è ancora qualcosa nel congelatore`,
  talk: `
    ho dormito come un sasso
    il film di ieri era un po' lungo
    il treno era pienissimo alle 8
    le 7 di mattina e già traffico
    lezione alle 9 e sono ancora a letto
    alzato alle 7 e ancora stanco
    sveglia dalle 5 e non riesco a dormire
    la chiamata è durata fino alle 5, sono distrutta
    lavoro alle 8 e zero voglia
    ho dimenticato le [pastiglie] stamattina
    non ho preso il [magnesio]
    ho preso le [pastiglie]?
    non ho obiettivi nella vita
    i miei obiettivi sono così lontani
    non mi piace l'acqua
    sono al verde questo mese
    non ho mangiato niente tutto il giorno
    il cibo era pessimo
    sono stanchissimo
    ho passato una notte terribile
    come va
    grazie mille
    sei simpatico
    non so cosa fare
    non ce la faccio più
    oggi ho litigato con mia madre
    ieri è stato stressante
    stamattina ero in ritardo
    non ho fatto il [bucato]
    non ho comprato il [latte]
    non ho ancora pagato l'[affitto]
    ho saltato il [dentista] lunedì
    dovrei bere più acqua
    perché [netflix] è così caro
    odio la [palestra]
    adoro il [formaggio]
    il [formaggio] ha un sapore strano
    il treno delle 8 era in ritardo
    sono già le 4 e non ho fatto niente
    lunedì è stato orribile
    mi sento uno schifo
    cosa pensi della [pizza]
    cosa mangio stasera
    chi ha vinto ieri
    non riesco a dormire alle 3 di notte
    mi manca il mio [cane]
    ho paura del [dentista]
    la [riunione] è stata tremenda
    il [dentista] oggi è stato gentile
    ho voglia di piangere
    voglio dormire
    domani non voglio [andare al lavoro]
    buonanotte
    a domani
    mi fa male la testa
    ho mangiato troppo
    ieri sera due birre
    piove tutto il giorno
    mi danno tutti fastidio
    il lavoro bene oggi
    mia sorella ha traslocato
    il capo è stato carino oggi
    ho guardato una serie tutta la sera
    ho perso le [chiavi]
    l'autobus era pieno
    ho riso tanto con [anna]
    il film è alle 19
    il negozio chiude alle 18
    la scuola finisce alle 15
    oggi mi sono alzato alle 7
    sono stato sveglio fino alle 2
    ho dormito 10 ore
    lavoro fino alle 17
    il mio turno è finito
    domenica è stata bella
    i giovedì non finiscono mai
    domani sarà terribile
    la prossima settimana andrà meglio
    che giornata
    settimana lunga
    adesso no
    stasera no
    magari più tardi
    forse domani
    ci provo domani
    lo faccio dopo
    niente di nuovo
    come sempre
    sta nevicando
    fuori fa caldissimo
    è già buio
    non finisce mai
    è così e basta
    è quasi weekend
    buona domenica
    un passo alla volta
    ti posso dire una cosa
    fammi pensare
    dimmi di più
    mi sono comprato le [scarpe] nuove
    ho un nuovo [lavoro]
    mio [fratello] è venuto sabato
    il mio [capo] dice che devo riposare
    i miei [vicini] fanno casino
    il mio [compleanno] è a maggio
    ho finito il [libro], bellissimo
    ho passato l'[esame]
    l'[esame] è andato bene
    i bambini dormono
    la casa è un disastro
    il gatto mi dorme addosso
    l'autobus non è passato
    c'era un traffico pazzesco
    sono tornato a piedi
    sono rimasto a letto tutta la mattina
    abbiamo visto un film
    ci ho messo un'eternità
    mi è costato 20 euro
    costa tutto tantissimo
    sono indietro con tutto
    mi è morto il telefono
    ho il cervello in pappa
    ho trovato una vecchia foto
    la mia collega si è licenziata
    la telefonata poteva essere più corta
    doveva essere più facile
    mi sarebbe piaciuto saperlo
    la mia collega ha annullato di nuovo
    passo troppo tempo su internet
    il cane accanto non smette
    la mail era scortese
    speriamo che la riunione finisca
    fantastico, ora nevica pure
    ci mancava solo questa
    non ho dormito per niente
    poteva andare peggio
    lavoro infinito oggi
    spostano sempre tutto
    ho traslocato l'anno scorso
    mia sorella va a vivere a milano
    mi arrendo
    per oggi ho chiuso
    sono distrutta
    sono pienissimo
    c'è acqua dappertutto in cucina
    piove da mezzogiorno
    non finisco mai niente
    rimando sempre tutto
    dimentico sempre tutto
    oggi non ho fatto niente
    non pulisco da settimane
    è una vita che non vado in [palestra]
    non so se ce la faccio
    la mia amica mi ha dato buca
    i bambini mi fanno impazzire
    il capo era di nuovo di cattivo umore
    mi annoio
    sto qui seduta
    non ne ho voglia
    il traffico era un incubo
    magari fosse venerdì
    bella chiacchierata con [mia sorella]
    sono fiera di me
    va un po' meglio
    odio i lunedì
    i prezzi sono assurdi
    la schiena mi uccide
    ho bisogno di ferie
    ho bisogno di una pausa
    sei la migliore
    che ridere
    il wifi non va di nuovo
    non ho più energie
    finita la pazienza
    sono senza parole
    non c'è tempo per niente
    che bella serata
    penso di cambiare lavoro
    il gatto ha rotto un bicchiere
    mi è venuto il ciclo stamattina
    alle 8 il tram era già pieno
    alle 7 di mattina la piscina era vuota
    un'ora di fila alle poste
    mio nipote ha iniziato la scuola oggi
    i vicini prendono un cucciolo
    mia cugina si è fidanzata ieri sera
    mia zia compie 70 anni tra poco
    una collega ha portato la torta, che carina
    il cane si è rotolato nel fango
    il bambino ha riso per la prima volta
    la mia squadra non vince mai
    in tv non c'è niente
    mi hanno regalato dei fiori
    ho perso il tram per un secondo
    sono tornata a casa fradicia
    in ufficio si gela
    il riscaldamento è rotto di nuovo
    la capa ha cambiato tutto all'ultimo
    abbiamo cantato fino a mezzanotte
    mio fratello ha finalmente trovato casa
    l'ascensore è bloccato di nuovo
    la pianta mi sta morendo
    ho una fame da lupi
    mamma mia che sonno
    mi serve un caffè
    ho perso l'ombrello da qualche parte
    la riunione delle 9 era una barzelletta
    a mezzogiorno c'erano 35 gradi
    la fila in farmacia non finiva mai
    la giacca è troppo piccola
    9 euro per un panino
    i lavori iniziano alle 6 ogni mattina
    hanno chiamato da scuola, mio figlio ha la febbre
    ahah vero
    va beh
    boh
    eh già
    non capisco questo modulo
    tutti i giorni uguale
    oggi mi sento un 3 su 10
    umore 4/10
    mio zio russa già alle 6 di mattina
    gli operai mi hanno svegliata alle 7
    l'esame di lunedì mi fa paura
    la presentazione di venerdì mi mette ansia
    che ansia per domani
    non vedo l'ora che sia sabato
    ho mangiato troppi biscotti di nuovo
    ho ordinato da mangiare e non arriva
    i vicini hanno fatto festa fino alle 3
    il tè è di nuovo freddo
    ho bruciato il riso
    ho rotto la mia tazza preferita
    la lavatrice fa rumori strani
    la lampada non ci sta
    mia zia si è rotta il braccio
    i bambini erano svegli alle 5
    ieri l'idraulico non si è visto
    alle 8 erano ancora chiusi
    il concerto di venerdì scorso è stato bellissimo
    mia figlia è raffreddata
    il nuovo vicino è simpatico
    il giardino è pieno di foglie
    piove da stamattina
    piove ancora
    quante calorie ha una banana
    quanto zucchero c'è nella cola
    il caffè fa male`,
};
