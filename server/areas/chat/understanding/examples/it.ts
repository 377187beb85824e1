import type { Examples } from './meanings';

export const it: Examples = {
  'task.add': `
    [bolletta del gas] 63 euro scade il 30
    [bolletta del gas] 74 euro entro il 10 gennaio
    [bolletta del gas] 96,40 scade il 15 gennaio
    [bolletta luce] 67,80 da pagare entro il 10
    l'[acqua] esce il 15, 31 euro
    la [bolletta della luce] è di 62 euro scade il 10
    domani devo [passare in farmacia] prima delle 6
    ricordami tra un'ora di [spegnere il forno]
    ogni mattina alle 7 e mezza [portare fuori il cane]
    fra due settimane scade il [bollo dell'auto]
    segnami la [visita dal dermatologo] il 20 gennaio alle 16
    [comprare il regalo per nonna] entro domenica
    devo [ritirare le analisi] entro lunedi
    ricordami tra un ora di [togliere la torta dal forno]
    [palestra] lunedi mercoledi e venerdi alle 19
    domani devo [passare in farmacia]
    lunedi alle 15 [colloquio con la maestra di leo]
    devo ancora [ridare il trapano a marco]
    tra 20 minuti ricordami il [forno]
    domani [pranzo da nonna] alle 13
    devo [rinnovare la carta d'identità] entro fine gennaio
    ricordami di [pagare la mensa] entro lunedì
    lunedì mattina alle 8 e mezza devo [portare la macchina dal meccanico]
    ricordami di [ritirare il pacco] domani alle 11
    [dermatologo] 20 gennaio ore 16
    devo [pagare il bollo della macchina] entro il 31
    ricordami di [pagare il bollo] domani mattina
    [cena con giulia] sabato alle 8 e mezza
    devo [finire la presentazione] per lunedì
    domani devo [passare in posta] prima delle 12
    ricordami stasera di [chiamare nonna]
    ogni mercoledi alle 18 ho [inglese]
    ricordami di [comprare i biglietti del treno] stasera
    devo [portare la macchina dal meccanico] lunedi
    [visita dall'oculista] giovedi alle 15
    domani devo [passare in posta a ritirare il pacco]
    sabato sera [cena da giulia] 20:30
    tra mezz'ora ricordami di [spegnere il forno]
    domani ricordami di [prendere il panettone da mia zia]
    [visita oculista] 14 gennaio ore 9:40
    il [compleanno di sara] è il 12 marzo
    bisogna che [chiami l'idraulico] domani
    dovrei proprio [portare i cappotti in lavanderia]
    il [tecnico del gas] passa giovedì tra le 8 e mezzogiorno
    [costume per la recita] di tommi entro il 12
    il 9 scade la [revisione]
    devo ancora [fare il bonifico a flo]
    domattina alle 8 in punto [chiamare la pediatra]
    [sacca di nuoto] per tommi ogni lunedì
    segna da qualche parte [decalcificare la macchinetta]
    martedì alle 9 meno un quarto devo essere [all'anagrafe]
    [controllo della vista] il 17 alle quattro e venti
    venerdì verso le 6 vengono a [vedere casa]
    alle 9 dimmi di [alzarmi dal divano e farmi la doccia]
    mi manca [la firma del mio ex] per la domanda
    oddio [la torta per la festa della scuola], serve per venerdì
    il primo sabato del mese [mercatino]
    [donazione del sangue] il 23 alle 10 e un quarto
    ricordami di [spostare la macchina] domani prima delle 8, c'è il lavaggio strade
    [prendere nonna in stazione] sabato 12:35
    sabato prossimo mi serve una [babysitter]
    domani alle 5 e mezza vediamo [l'agente immobiliare]
    la [lettera di dimissioni] va spedita entro il 30
    giovedì dopo il lavoro [aperitivo di saluto per piero]
    il primo tocca [l'antiparassitario al gatto]
    domani tra le 7 e le 11 consegnano la [lavatrice nuova]
    oh no [il congedo parentale], devo mandare il foglio
    [sentire gli oggetti smarriti] per il berretto
    più tardi [buttare il vetro]
    il 18 abbiamo un [battesimo] a lecce
    questa settimana vorrei [mandare le fatture al commercialista]
    viola ha il [saggio di danza] venerdì alle 18 e 30
    [rinnovare l'abbonamento del bus] prima di fine mese
    [lettura del contatore] il 31
    quando ho un attimo [guardare i voli]
    lunedì alle 15 [colloquio annuale] col capo
    domani non farmi uscire senza [il regalo della maestra]
    l'asilo vuole [la delega] entro mercoledì
    [aggiornare lo spid] uno di questi giorni
    ho detto a papà che domenica [gli poto la siepe]
    a marzo [richiamo del cane]
    domani fammi venire in mente di [comprare le lampadine]
    mercoledì pomeriggio [judo di matteo] alle 5
    devo [far vedere il telefono] a quello del negozio sabato
    [bidone della plastica] un venerdì sì e uno no
    il [compleanno di papà] è il 12 maggio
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
    ho il [vaccino] venerdì alle 9
    prendere [2 pastiglie] alle 21
    pranzo con [anna] domani alle 13
    [cambiare le lenzuola] questo weekend
    [pulire l'acquario] sabato
    dovrei [richiamare mia zia]
    qualcuno deve [portare il cane a fare il bagno] venerdì
    [babysitter da nina] giovedì dalle 18 alle 21
    [esami del sangue] il 12 alle 8:15
    [meccanico] lunedì alle 8
    [ritirare il pacco] prima delle 19
    [recita a scuola] mercoledì sera
    [prove] domenica alle 16
    [fisio] ogni martedì alle 17
    [disdire la prova della palestra] entro il 30
    [mandare le spese] entro venerdì mezzogiorno
    devo [stampare i biglietti] prima di domenica
    devo [ridare il trapano a marco]
    ricordarsi di [comprare un biglietto per ella]
    non dimenticare di [innaffiare il basilico]
    devo essere in [stazione] alle 6:40
    domani devo essere in [ufficio] alle 9
    ho il [parrucchiere] martedì alle 14
    la mia [lezione di guida] è lunedì alle 16
    l'[elettricista] viene domani tra le 10 e le 12
    il [padrone di casa] viene venerdì alle 17
    [filtro nuovo per la macchina del caffè]
    [pile per il telecomando]
    [regalo per la maestra]
    [rinnovare il permesso di parcheggio]
    [documenti dell'assicurazione]
    [rispondere al padrone di casa]
    [richiamare il veterinario]
    [aggiustare la luce del bagno]
    [lavare le tende]
    [ordinare una torta per sabato]
    [portare fuori il vetro] stasera
    [portare i moduli] domani al lavoro
    vedere [omar in biblioteca] alle 16
    [videochiamata con mamma] stasera alle 20
    stasera [stirare le camicie]
    domani mattina [ritirare le chiavi]
    martedì prossimo [consegna della casa]
    il 5 [ritirare gli occhiali nuovi]
    segna [chiedere a jo delle chiavi]
    metti [chiamare il comune] sulla lista
    ah già domani [portare l'ombrello]
    prima che mi scordi [scrivere all'allenatore]
    e poi [pulire il forno]
    mi serve un [appuntamento dal parrucchiere]
    dobbiamo [parlare con la banca] questo mese
    voglio [finire le slide] stasera
    domenica [taglio l'erba]
    dovrei [andare dal medico per il ginocchio]
    i [libri della biblioteca] scadono martedì
    la [dichiarazione] va fatta entro il 31
    la [domanda] chiude venerdì
    domani scade l'[affitto]
    ricordami di [chiamare l'idraulico] domani
    ricordami tra 20 minuti di [scolare la pasta]
    ricordami lunedì di [mandare il modulo]
    puoi ricordarmi di [chiudere a chiave] stasera
    aggiungi [chiamare il meccanico] alla lista
    metti [dentista] in calendario venerdì alle 15
    metti un promemoria per [la riunione] alle 9
    nuova attività [comprare una lampada]
    ogni giovedì ricordami di [portare fuori la spazzatura]
    domani devo [passare in posta]
    prendere [le pastiglie] ogni mattina alle 8
    prendere [l'antibiotico] ogni sera alle 21
    segnami il [controllo dall'oculista] il 3 febbraio alle 10
    mettimi [la cena da marta] sabato alle 20
    voglio [disdire la palestra]
    vorrei [disdire il giornale]`,
  'task.finish': `
    le [piante] le ha bagnate mia sorella
    i [piatti] li ha già lavati marco
    la [spazzatura] l'ha buttata papà
    la [bolletta del gas] l'ho pagata
    ho finito i [compiti di inglese]
    la [relazione] è finita
    [relazione] fatta
    finita la [relazione]
    [bucato] fatto
    [idraulico] chiamato
    [affitto] pagato e via
    ho fatto la [lavatrice]
    [relazione] finita finalmente
    il [tecnico del gas] è venuto
    [bonifico] a flo fatto
    [macchina] spostata in tempo
    con la [pediatra] ho parlato, ci vede lunedì
    giù il [vetro]
    [revisione] superata
    disfatta la [valigia], dopo una settimana
    [nonna] recuperata, è già a tavola
    i [letti] sono rifatti
    mandato il [certificato] all'inps
    la [busta] l'ho imbucata stamattina
    ho incartato tutti i [regali]
    uscita dall'[anagrafe] con la carta nuova
    la [bici] va di nuovo
    [fatture] girate al commercialista
    il [quadro] è appeso e pure dritto
    pulita la [gabbia del criceto]
    [contatore] letto
    sturato il [lavandino]
    la [siepe] è potata, papà contento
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
    pagata la [bolletta]
    la [scala] l'ho riportata
    i [biglietti] sono stampati
    ho [stirato] tutto
    il [prato] è tagliato
    le [camicie] sono stirate
    la [spesa] è fatta
    ho finalmente consegnato la [dichiarazione]
    ho sistemato l'[assicurazione]
    ho chiamato [il veterinario]
    ho appena chiuso con la [banca], tutto ok
    [spese] inviate
    [domanda] inviata oggi
    ho ritirato la [ricetta]
    ho già preso i [bambini]
    la [macchina] è dal meccanico
    il [bagno] brilla
    il [recinto] è verniciato
    la [mensola] è aggiustata
    il [traghetto] è prenotato
    la [torta] è ordinata
    ho ridato il [trapano] a marco
    ho ridato i soldi a [lisa]
    le [slide] sono finalmente finite
    una cosa in meno, la [fattura] è pagata
    i [vetri] sono puliti
    la [lettera] è spedita
    ho parlato col [padrone di casa], risolto
    ho portato fuori il [cane]
    [prato] tagliato
    [spazzatura] buttata
    [documenti] firmati e scansionati
    i [panni] sono stesi
    spunta [chiamare la banca]
    ho finito la [relazione per giulio]
    lo [stiro] è fatto
    le [finestre] sono a posto
    l'[idraulico] è passato
    i [bambini] li ho portati
    ho appena finito [le slide]
    [contratto] rispedito
    la [spesa] è sistemata
    finalmente ho chiamato [zia rita]
    la [bolletta dell'acqua] l'ho pagata
    il [pacco] l'ho spedito
    le [camicie] le ho stirate
    ho già pagato la [piscina]
    ho pagato la [bolletta dell'acqua]
    la [bolletta del telefono] è pagata`,
  'task.remove': `
    lascia stare le [piante], ci pensa marco
    annulla la [pizza] di sabato che siamo tutti raffreddati
    la [pediatra] non serve più sentirla, sta meglio
    il [mercatino] salta, toglilo pure
    niente [battesimo] alla fine
    le [candele] levale dalla lista della spesa
    il [tecnico del gas] non viene più
    leva il promemoria dell'[abbonamento del bus]
    oggi [judo] non c'è, il maestro è malato
    per rendere il [vestito] è tardi, lascia perdere
    l'[agente immobiliare] non serve, la casa è andata
    mia sorella va a prendere [i bambini], io sono libera
    stasera il [gruppo di lettura] lo salto
    togli la cosa della [babysitter]
    l'istruttore mi ha annullato la [guida] di domani
    viola è malata quindi niente [saggio]
    la [cantina] non la faccio più, traslochiamo
    i [fiori per la suocera] non servono, li prende lui
    cancella pure lo [yoga] di giovedì, non ci vado
    non serve che mi ricordi il [dentista]
    stasera non ricordarmi la [spazzatura]
    il [pane] puoi toglierlo dalla lista, ne abbiamo ancora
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
    non ricordarmi più della [scala]
    la [torta] non serve, la fa ella
    la [festa] non si fa più
    la [riunione dei genitori] è annullata
    l'[elettricista] ha annullato
    abbiamo annullato il [viaggio]
    domani niente [lezione]
    alla fine non vado al [concerto]
    il [calcetto] è saltato per la pioggia
    questa settimana niente [coro]
    non serve più chiamare la [banca], hanno chiamato loro
    il [pranzo con sue] salta
    ho cambiato idea sul [recinto], lascia stare
    puoi togliere i [vetri] dalla lista
    lascia perdere la [mensola]
    alla fine la [lettera] non devo mandarla
    marco ha già ritirato il [pacco]
    niente più [grigliata]
    ho deciso di non fare il [corso]
    cancella [l'idraulico]
    togli le [uova] dalla lista
    annulla il promemoria per [la farmacia]
    disdici l'[appuntamento dal fisio]
    puoi eliminare [chiamare il meccanico]
    annulla la [tintoria]
    lascia stare [il traghetto], andiamo in macchina
    questa settimana niente [nuoto]
    hanno annullato il [concerto]
    non mi serve più l'[appuntamento]
    oggi niente [pianoforte]`,
  'task.move': `
    un'ora più tardi
    spostalo di mezz'ora
    30 minuti prima
    sposta la [palestra] a mercoledi
    la [riunione] è stata spostata a giovedì alle 15
    le [piante] le annaffio domani
    anna chiede se spostiamo la [cena] a domenica alle 20
    non ce la faccio oggi, sposta la [lavatrice] a domani sera
    sposta la [cena con giulia] a domenica
    la [riunione] è stata spostata a lunedì alle 15
    sposta [pilates] alle 7 di sera
    sposta la [palestra] a domani
    la [riunione] è slittata di un'ora
    spostami la [relazione] a domenica
    il [controllo della vista] passa al 24
    il [bagno] lo faccio domenica, oggi non ho la forza
    il [tecnico del gas] ha fatto cambio con lunedì
    il [colloquio annuale] va avanti di una settimana
    il [saggio] comincia alle 19 non alle 18 e 30
    la [valigia] la disfo domattina
    [nonna] possiamo prenderla dieci minuti prima
    il [gruppo di lettura] è l'8 da me
    venerdì non possono, la [visita alla casa] è sabato alle 6
    la [bici] aspetta un'altra settimana
    le [fatture] mettile a giovedì va
    in laboratorio preferiscono venerdì per il [prelievo]
    questa settimana [judo] è di giovedì
    la [siepe] quando smette di piovere, facciamo domenica prossima
    il [vetro] lo butto dopodomani
    non ce la faccio a finire la [relazione]
    il [bucato] oggi non lo faccio più
    non riesco a fare i [piatti]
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
    [stirare] lo faccio sabato
    i [vetri] posso farli la settimana prossima
    il [concerto] è il 14 adesso
    la [riunione dei genitori] è anticipata a martedì
    mi hanno spostato la [lezione di guida] alle 17
    il [pranzo] sarà mezz'ora più tardi
    facciamo la [cena] alle 20
    il [calcetto] domani comincia un'ora prima
    il [veterinario] lo chiamo domani
    martedì non posso andare dal [fisio], mercoledì sì
    il mio [treno] ora è alle 8:40
    le [prove] sono venerdì non giovedì
    oggi non riesco a [stirare], sabato allora
    il [garage] lo lasciamo al prossimo weekend
    la [riunione] inizia alle 10 invece che alle 9
    il [parrucchiere] è spostato alla settimana prossima
    troppo stanca per i [piatti], li faccio domattina
    la [dichiarazione] può aspettare il weekend
    sposta [l'idraulico] a giovedì
    sposta il [parrucchiere] a sabato alle 11
    rimanda [il pacco] a domani
    metti il [dentista] alle 16
    la cosa della [banca] spostala a lunedì
    il [pranzo con kim] all'una e mezza invece che all'una
    cambia [pilates] da lunedì a mercoledì`,
  'food.put': `
    la [mozzarella] scade il 27
    ho comprato [uova] e [prosciutto], mettili in frigo
    comprato [mozzarella], scade il 30
    spesona fatta, [macinato] [peperoni] e [piadine]
    è avanzata la [torta] del compleanno, l'ho messa in frigo
    mia suocera ci ha riempiti di [polpette]
    ho surgelato [mezzo filone di pane]
    arrivata la consegna: [fagioli] [tonno] e [fette biscottate]
    ho cucinato in anticipo, 4 porzioni di [minestrone] in freezer
    già che c'ero ho preso i [mandarini]
    c'è il [bagnoschiuma] nuovo in doccia
    trovato il [latte d'avena], ne ho presi tre
    il [latte] in frigo è buono fino al 4
    il vicino mi ha regalato una [zucca]
    [2 pacchi di würstel] in offerta, presi
    il [sugo] di ieri è in frigo nel contenitore
    dal mercato ho portato [cicoria] e [pecorino]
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
    sono arrivati i [pomodori]
    ho preso un sacco di [patate]
    ho appena comprato [cipolle] e [carote]
    c'è di nuovo lo [yogurt] in frigo
    ho comprato [carta igienica] e [sapone]
    mamma ci ha dato la [zuppa]
    i vicini ci hanno regalato i [pomodori]
    torno dalla spesa, [latte], [pane] e [formaggio]
    ho congelato mezza [lasagna]
    il [pollo] è nel congelatore
    adesso abbiamo le [mele]
    è arrivata la spesa, [uova] [burro] e [prosciutto]
    un sacco grande di [riso] in offerta
    ho comprato il [succo d'arancia]
    ho preso il [salmone] per domani
    la vicina ci ha portato le [prugne]
    ho comprato la [carne macinata]`,
  'food.eat': `
    ho buttato il [latte], era andato a male
    i bimbi hanno fatto fuori i [mandarini]
    della [torta] non c'è più traccia, l'ho mangiata di notte
    l'[hummus] faceva le bolle, nell'umido
    ho spazzolato le ultime [polpette]
    lo [stracchino] era verde, che schifo, buttato
    il [macinato] è andato tutto nel ragù
    il cane si è preso i [würstel]
    la [rucola] era diventata una poltiglia, via
    con le ultime [banane] ho fatto un dolce
    tommaso si è sbafato la [cioccolata]
    stasera ho scongelato e mangiato il [minestrone]
    le due [uova] rimaste sono finite nelle crepes
    il [pane] era un sasso, ai piccioni
    il [latte d'avena] puzzava, nello scarico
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
    il [formaggio] aveva la muffa e l'ho buttato
    abbiamo mangiato tutte le [fragole]
    qualcuno ha finito il [burro di arachidi]
    ho bevuto l'ultimo [succo]
    ho usato i [pomodori] per il sugo
    l'[avocado] era marcio, buttato
    oggi ho cucinato il [pollo]
    il resto del [prosciutto] al cane
    ho mangiato gli [avanzi] a pranzo
    l'[insalata] era andata a male
    ho usato metà del [burro]
    la [zuppa] è finita in pancia
    mi sono cadute le [uova], tutte rotte
    il [pane] ha la muffa`,
  'food.out': `
    comprare [i pomodori]
    finito il [detersivo per i piatti]
    aggiungi [pane] [uova] e [zucchine] alla spesa
    metti [caffè] e [carta igienica] in lista
    manca il [latte] e anche la [carta igienica]
    manca il [latte] e la [carta igienica]
    è finito il [detersivo]
    mancano [uova] e [parmigiano]
    metti anche le [pile] in lista
    metti in lista [latte] [pannolini] e [detersivo]
    finito il [detersivo]
    aggiungi [latte] e [biscotti] alla lista della spesa
    aggiungi [latte di soia] e [carta forno]
    ho finito le [uova], rimettile in lista
    ho finito il [caffè] aiuto
    mi servono [pile stilo] e un [regalino per la maestra]
    sono finiti [caffè] e [detersivo]
    manca il [caffè]
    neanche una briciola di [pane]
    è l'ultimo [sacchetto dell'umido]
    dal tubetto di [dentifricio] non esce più niente
    chi ha finito il [ketchup], non ce n'è più
    per la festa mancano [patatine] e [aranciata]
    mi resta un solo [pannolino]
    alla prossima spesa i [limoni]
    il [sapone per le mani] è a secco
    senza [detersivo dei piatti] non lavo
    ultimo rotolo di [carta igienica]
    mi metti i [ceci] nella lista della spesa
    senza [lettiera] non arriviamo al weekend
    ho usato l'ultimo [cerotto]
    quello era l'ultimo panetto di [burro], va ripreso
    l'[olio] è agli sgoccioli
    segna i [ghiaccioli] nella spesa, i bimbi insistono
    esselunga: [farina], [piselli], [scottex]
    di nuovo senza [dado]
    ci vorrebbe altra [camomilla]
    non trovo la [carta forno] e sono a metà torta, finita mi sa
    la [moka] piange, zero [caffè]
    mancano [farina] e [burro]
    finito il [sapone], e pure il [burro]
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
    bisogna comprare il [riso]
    non c'è più [pane]
    il [dentifricio] è vuoto
    il [detersivo] è quasi finito
    lo [shampoo] è finito
    non abbiamo [cipolle]
    stanno finendo i [filtri del caffè]
    era l'ultima [spugna]
    finito l'ultimo [uovo]
    c'è poco [riso]
    niente [zucchero] in casa
    [tè] sulla lista della spesa
    ci servono [uova] e [latte]
    devo comprare il [deodorante]
    prendi il [formaggio] la prossima volta
    niente [cereali] a colazione
    il gatto non ha più [crocchette]
    aggiungi [riso] alla spesa
    aggiungi [pane] e [uova] alla lista della spesa
    serve il [dentifricio]
    qualcuno deve comprare il [latte]
    sono finite le [cipolle]
    prendi il [burro] quando torni
    [pasta] sulla lista della spesa
    devo prendere [pane] e [uova]
    mi servono [cipolle]
    mi serve [riso]
    ho bisogno di [pasta]
    mancano [mele] e [prosciutto]
    mancano [cipolle]
    mancano [patate] e [formaggio]
    ho bisogno di [burro]
    serve [formaggio] e [farina]
    conad: [pomodori], [carta stagnola], [crocchette]
    farmacia: [cerotti], [sapone]`,
  'meal.eat': `
    a pranzo [pasta al pomodoro]
    a pranzo [pasta al forno], troppa
    stamattina [cornetto] e [cappuccino]
    a pranzo [insalata di riso]
    a pranzo ho mangiato [riso] e [pollo]
    a pranzo [pasta al pesto]
    un [tramezzino] al volo in stazione
    per cena [uova al tegamino] e [patate]
    di nuovo [pasta in bianco]
    colazione in macchina con una [barretta]
    due [ricciarelli] mangiati in piedi
    abbiamo ordinato [cinese] e mangiato tutto
    da stamattina solo [un biscotto]
    ho finito i [bastoncini] dei bambini
    da mia mamma [lasagne] e [arrosto]
    alle 3 alla scrivania una [zuppetta]
    dopo la palestra [yogurt greco] e [miele]
    in mensa c'erano [gnocchi]
    una fettona di [pandoro] a merenda
    mangiata una [piadina] col [crudo]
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
    oggi solo una [mela]
    sto mangiando una [banana]
    ho appena mangiato un [burrito]
    oggi a pranzo [sushi]
    [pancake] a colazione
    ho mangiato [pollo] con [riso]
    stasera [zuppa di lenticchie]
    una [mela] come spuntino
    [cornetto] e [caffè] a colazione
    ho mangiato un pacco intero di [patatine]
    uno [yogurt] con i [frutti di bosco]
    mi sono fatta una [frittata]
    a pranzo avanzi di [spezzatino]
    oggi solo [insalata]
    due [fette di pane] stamattina
    un [kebab] tornando a casa
    segna un [panino al formaggio]`,
  'water.drink': `
    segna 2 bicchieri d'acqua
    ho bevuto mezzo litro d'acqua
    bevuti 2 bicchieri d'acqua
    bevuto mezzo litro dacqua
    giù un bicchiere d'acqua
    scolata la borraccia da 750
    secondo mezzo litro di oggi
    un bicchiere d'acqua mangiando
    tutto d'un fiato un bicchiere d'acqua
    da stamattina sui 200 ml d'acqua
    un'altra bottiglietta d'acqua in palestra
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
    aggiungi mezzo litro d'acqua bevuto
    ho bevuto un litro d'acqua
    ho bevuto un po' d'acqua
    un bicchiere d'acqua
    già 3 bicchieri d'acqua
    ho appena finito una bottiglia d'acqua
    segna 300 ml d'acqua
    ancora un bicchiere d'acqua
    altri 250 ml
    bottiglia grande d'acqua finita
    mezzo litro d'acqua dopo la corsa`,
  'dose.take': `
    ho preso la [pillola] adesso
    [antibiotico] preso
    presa la [pastiglia della pressione]
    presa la [vitamina d]
    ho preso l'[antibiotico] alle 8
    presa la [pastiglia per la pressione]
    sì [medikinet] preso alle 7 e mezza
    messo il [collirio]
    l'[antistaminico] è andato giù
    due [oki] per la schiena, presi
    presa la [statina] prima di dormire
    [acido folico] ok
    stasera la [puntura] me la sono fatta
    per fortuna mi è venuto in mente, [coumadin] preso
    [pantoprazolo] prima di colazione, fatto
    lo [sciroppo per la tosse] l'ho preso a pranzo
    le [pastiglie del mattino] prese col tè
    presa la [pastiglia]
    ho già preso la [compressa]
    presi la [pastiglia] stamattina
    ho preso la [pastiglia]
    ho preso il [magnesio] a colazione
    alla fine non ho preso le [pastiglie]
    non ho ancora preso il [ferro]
    in realtà l'[antibiotico] non l'ho preso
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
    [antibiotico] preso dopo pranzo
    ho preso l'[antidepressivo]
    la [pillola] di oggi l'ho presa
    [pastiglie] del mattino prese
    ho preso un [ibuprofene]
    [inalatore] fatto
    [pastiglie] della sera prese
    oggi mi sono ricordata delle [pastiglie]
    [insulina] fatta
    sì, le [medicine] le ho prese
    ho preso l'[antidolorifico] a mezzogiorno
    ho preso le [vitamine] stamattina
    ho preso lo [spray] stasera
    ho già preso le [gocce] oggi
    avevo dimenticato il [ferro], l'ho preso adesso
    ho preso la [concerta]
    preso un [moment] per la testa
    ho appena preso l'[eutirox]`,
  'dose.plan': `
    ieri la [pillola] non l'ho presa
    [antibiotico] mattina e sera fino a mercoledì
    da oggi devo prendere l'[antibiotico] ogni 8 ore per 5 giorni
    ho preso due [pastiglie] invece di una
    due settimane di [pantoprazolo], una prima di colazione
    mi hanno portato il [medikinet] a 30
    entro venerdì devo smettere il [tramadolo]
    ieri ho saltato la [statina], stasera doppia
    [oki] e [tachipirina] insieme si può
    l'infermiera vuole lo [spray] due volte al giorno
    [collirio] nuovo, quattro volte al giorno per una settimana
    [acido folico] tutti i giorni da ora in avanti
    mi sono svegliata tardi e le [pastiglie del mattino] sono saltate, che faccio
    saltare il [coumadin] una volta è grave
    sto scalando la [paroxetina], mezza al giorno
    l'[antistaminico] lo sposto alla sera
    da che ora posso riprendere un [oki]
    gli antibiotici solo fino a domenica
    ibuprofene solo fino a domani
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
    ho saltato la [pillola] ieri
    il medico mi ha dato gli [antibiotici] per una settimana
    [pastiglie] nuove, due ogni mattina
    ora devo prendere la [vitamina d] una volta al giorno
    adesso prendo la [metformina]
    mi hanno alzato la [dose] a 40 mg
    una alle 8 e una alle 20
    tre volte al giorno ai pasti
    ho smesso con l'[antidepressivo]
    una [goccia] per occhio ogni sera
    in farmacia hanno detto una ogni sei ore
    mezza [pastiglia] prima di cena da domani
    ho preso le [pastiglie] in farmacia, una ogni sera
    una [pastiglia] dopo ogni pasto
    [gocce] nuove, due volte al giorno
    4 [pastiglie] sono troppe
    due [compresse] insieme sono troppe
    ho dimenticato la [pastiglia] prima, la prendo adesso
    mi sono scordato il [ferro] a mezzogiorno, posso ancora prenderlo
    [pillola] dimenticata ieri, ne prendo due`,
  'cycle.begin': `
    mi è arrivato il ciclo stamattina
    che bello, il ciclo mi è arrivato in ufficio
    ciclo in anticipo di due giorni
    mi sono svegliata col ciclo
    sono arrivate stanotte le mestruazioni
    ho il ciclo e sono uno straccio
    ho il ciclo e mal di schiena
    primo giorno di ciclo, crampi ovunque
    mi sono venute le mestruazioni
    sono arrivate le mie cose
    ciclo arrivato stamattina
    ho il ciclo da oggi
    primo giorno di ciclo
    mi è iniziato il ciclo
    ho le mie cose
    ieri mi è arrivato il ciclo
    mi è venuto il ciclo oggi
    il ciclo è arrivato lunedì
    ho il ciclo da ieri
    mi sono arrivate ieri le mestruazioni
    ieri primo giorno di ciclo
    le mestruazioni sono iniziate l'altro ieri
    ieri mi sono arrivate
    ieri mi è iniziato il ciclo
    mi è venuto il ciclo
    stanotte mi è venuto il ciclo`,
  'habit.done': `
    stamattina ho fatto [yoga]
    oggi 20 minuti di [camminata] fatti
    [duolingo] fatto sul bus
    [passeggiata in pausa pranzo], fatta
    un minuto di [plank], ho retto
    gli [esercizi del fisio] li ho fatti da brava
    scritte le mie [tre cose belle]
    niente [telefono] fino alle 9, ce l'ho fatta
    tutto il giorno [scale] e zero ascensore
    alle 6 ero già a [nuotare]
    ho strimpellato un po' l'[ukulele]
    ripassati i [vocaboli] come previsto
    i miei [dieci minuti di riordino] ci sono
    giro in [bici] stamattina, 20 km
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
    oggi [pilates] fatto
    oggi ho [corso]
    ieri ho [letto] prima di dormire
    [allenamento] fatto
    ho fatto i miei 10000 [passi]
    ho [disegnato] mezz'ora
    venti minuti di [inglese] fatti
    oggi sono andata a [nuotare]
    [passeggiata] del mattino fatta
    [esercizio di respirazione] fatto
    [doccia fredda] fatta
    oggi niente [zucchero]
    un po' di [chitarra]
    lo [yoga] l'ho fatto
    stamattina ho scritto il [diario]
    oggi ero in [palestra]
    ho fatto qualche [flessione]
    ho fatto gli [esercizi]
    finalmente ho fatto [sport]
    ho [dipinto] mezz'ora
    ho [letto] in treno
    ho fatto [pilates]
    bella [camminata] oggi`,
  'habit.add': `
    vorrei [meditare 5 minuti] ogni mattina
    voglio [bere più acqua]
    vorrei [leggere 10 pagine] ogni sera prima di dormire
    voglio [andare a correre] 3 volte a settimana
    vorrei [bere più acqua] ogni giorno
    vorrei [bere più acqua] durante il giorno
    voglio [fare stretching] ogni mattina
    mi piacerebbe [fare duolingo] sul bus ogni giorno
    da stasera [niente snack dopo le 8]
    vorrei [telefonare alla nonna] la domenica, sempre
    mi farebbe bene [una passeggiata in pausa pranzo] nei giorni di lavoro
    da gennaio [niente alcol] in settimana
    ogni sera [preparare i vestiti per il giorno dopo]
    devo prendere l'abitudine di [aprire la posta]
    [esercizi del fisio] due volte al giorno, sul serio
    [lavare i piatti subito dopo cena], tutti i giorni
    lo dico sempre ma [dieci minuti di riordino] ogni sera
    possiamo mettere [il plank] nella routine del mattino
    alle 10 [via il telefono], ogni sera
    vorrei [disegnare 5 minuti] ogni sera prima di cena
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
    dovrei [camminare di più], tipo ogni giorno
    voglio [fare le flessioni] ogni mattina
    mi piacerebbe [scrivere un diario] ogni sera
    voglio [andare in palestra] due volte a settimana
    devo [bere più acqua] ogni giorno
    da adesso [niente telefono a letto]
    ogni domenica voglio [chiamare i miei]
    [dieci minuti di inglese] al giorno sarebbe bello
    aiutami a [usare il filo interdentale] ogni giorno
    voglio [leggere] qualche pagina ogni sera
    proviamo [una doccia fredda] ogni mattina
    vorrei [disegnare] un po' ogni giorno
    voglio [cucinare] tre volte a settimana
    voglio che la [meditazione] diventi una routine
    dovrei [fare stretching] dopo il lavoro
    anno nuovo, [correre] ogni mattina
    vorrei iniziare a [tenere un diario]
    il medico dice che dovrei [camminare] ogni giorno
    in settimana voglio [essere a letto alle 22]
    ogni giorno [20 minuti di piano]
    voglio [mangiare verdura] ogni giorno
    aggiungi [leggere] alle mie abitudini
    voglio [scrivere 200 parole] al giorno
    voglio [fare 30 squat] ogni mattina
    voglio continuare a [nuotare] ogni settimana
    ogni sera vorrei [imparare 5 parole]
    vorrei [scrivere 3 righe] ogni sera prima di dormire
    vorrei [andare dalla nonna] ogni sabato`,
  'bill.add': `
    ogni primo del mese [affitto] 650
    [sky] è 46 al mese da marzo
    la [tari] 142 il primo
    la [fibra] me l'hanno portata a 38
    ho preso [una cassetta di verdura], 14 euro a settimana
    [soccorso stradale] 54 all'anno
    appena fatto [apple music], 10,99 al mese
    il [nido] sale a 420 al mese
    [assicurazione denti] 17,50 al mese
    la [palestra] è scesa a 19,99
    l'[abbonamento del bus] mi viene 38 al mese
    la [palestra] è aumentata di nuovo
    [netflix] costa di più adesso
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
    [netflix] sale a 18
    [sky] costa 25 al mese
    pago 60 al mese per [la palestra]
    il mio [telefono] costa 15 al mese
    [internet] sono 35 al mese
    nuovo abbonamento, [il corriere] 12 al mese
    l'[affitto] è salito a 950
    [spotify] ora è 11,99
    mi sono abbonata a [un'app di lingue], 7 al mese
    l'[assicurazione] costa 300 all'anno
    la [luce] è aumentata a 90 al mese
    la [palestra] costa meno ora, 25 al mese
    [amazon prime] 50 all'anno
    il [garage] sono 60 euro il primo del mese
    l'[affitto] è 700 il 5 di ogni mese
    la [piscina] è aumentata ancora
    [internet] 29,90 viene addebitato il 3
    l'[affitto] sono 800 il 2 di ogni mese`,
  'bill.end': `
    disdici [netflix]
    annulla [spotify]
    puoi disdire [dazn]
    elimina l'abbonamento a [dazn]
    disdetto [netflix] stamattina
    oggi ho dato l'addio a [sky]
    la [cassetta di verdura] non arriva più, disdetta
    ho chiamato e chiuso il [soccorso stradale]
    smesso di pagare [apple music]
    [audible] eliminato una volta per tutte
    abbiamo staccato il [fisso]
    non sono più socia del [circolo], ho dato disdetta
    la prova gratis di [paramount] l'ho annullata in tempo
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
    cancella l'abbonamento [netflix]
    sono uscito dal [contratto del telefono]
    [sky] è disdetto
    ho disdetto la [rivista]
    non pago più il [cloud]
    ho lasciato la [palestra]
    abbiamo disdetto [amazon prime]
    con [netflix] ho chiuso, disdetto
    ho chiuso l'[assicurazione]
    non rinnovo l'[app di lingue]
    disdici [spotify]
    elimina l'[abbonamento a sky]
    ho finalmente lasciato la [palestra]`,
  'goal.add': `
    vorrei [smettere di fumare] entro l'estate
    voglio [smettere di fumare]
    lanno prossimo vorrei [imparare a suonare la chitarra]
    voglio [passare la teoria] entro marzo
    quest'anno voglio [portare a zero la carta]
    [nuotare un chilometro] entro l'estate, questo è l'obiettivo
    il mio traguardo sono [sei mesi senza alcol]
    ho tanta voglia di [imparare la lingua dei segni] quest'anno
    un giorno avrò [un orto tutto mio]
    prima del matrimonio voglio [perdere due taglie]
    obiettivo: [1200 euro per natale]
    voglio [consegnare la tesi] a maggio
    voglio [leggere un libro al mese] quest'anno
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
    mi piacerebbe [parlare spagnolo] l'anno prossimo
    voglio [risparmiare per una macchina]
    entro fine anno voglio [parlare francese]
    il mio sogno è [aprire un bar]
    quest'anno voglio [prendere la patente]
    quest'anno [finisco il mio libro]
    un giorno voglio [scalare una montagna]
    il mio proposito è [bere meno]
    l'obiettivo è [finire di pagare il prestito] entro dicembre
    spero di [correre una maratona] l'anno prossimo
    voglio [imparare a nuotare]
    ho in mente di [scrivere un romanzo]
    mi piacerebbe [andare in giappone] un giorno
    voglio [dimagrire]
    voglio [tornare in forma] per l'estate
    nuovo obiettivo [leggere 30 libri]
    voglio [comprare casa]
    voglio [imparare a guidare]
    voglio [smettere di bere]
    vorrei [mettere da parte 3000 euro per un viaggio]
    aggiungi [imparare a surfare] ai miei obiettivi
    metti [scrivere un racconto] tra i miei obiettivi
    voglio [mettere da parte 1500 per una bici] entro marzo
    ad agosto voglio [fare 100 km in bici]
    voglio [mettere via 100 euro al mese]
    vorrei [risparmiare per una macchina]`,
  'task.ask': `
    cosa non ho ancora fatto
    cosa devo fare oggi
    a che ora ho la [visita] sabato
    cosa mi resta da fare oggi
    che c'è da fare stasera
    a che ora ho il [dentsita] sabato
    quanto manca alla [visita]
    cosa mi manca da fare oggi
    a che ora arriva il [treno di nonna]
    alla fine ho scritto [alle risorse umane]
    domani a che ora mi devo alzare
    il [tecnico del gas] viene domani o giovedì
    ho qualcosa nel fine settimana
    cosa non ho fatto oggi
    cos'altro c'era da comprare
    che giorno serve la [sacca di nuoto]
    faccio qualcosa il 18
    cos'era quella cosa da fare entro venerdì
    non era questa settimana la [gita]
    mi manca qualcosa prima di andare a letto
    la [delega] dell'asilo l'ho data
    a che ora vedo l'[agente immobiliare]
    domani dove devo andare
    quanto è pieno il mio giovedì
    chi volevo richiamare
    con chi mi vedo giovedì
    a chi devo scrivere oggi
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
    che programmi ho questa settimana
    com'è la mia giornata domani
    cosa c'è in programma nel weekend
    ho qualcosa mercoledì
    sono libera venerdì pomeriggio
    quando vedo [anna]
    quand'è la [riunione dei genitori]
    che giorno è la [lezione di guida]
    a che ora è il [concerto]
    cosa mi resta da fare
    ho dimenticato qualcosa oggi
    c'è qualcosa di importante domani
    cosa dovevo comprare
    ho già [mandato la fattura]
    ho [chiamato il veterinario]
    il [parrucchiere] è questa settimana
    a che ora parte il [treno]
    qual è il prossimo appuntamento
    qualcosa di urgente
    che giorno era il [veterinario]
    cosa devo ancora finire oggi
    mostra le mie attività
    fammi vedere la lista
    leggimi la lista della spesa
    cosa c'è nella mia lista
    quand'è il mio prossimo appuntamento
    che devo fare domani
    cosa devo ancora fare stasera`,
  'task.first': `
    si accumula tutto, quale adesso
    dammi una cosa sola e la faccio
    ho 20 min prima di prendere i bimbi cosa riesco a fare
    ok sono sveglia, cosa c'è per primo
    non so scegliere, decidi tu cosa faccio
    da che parte la prendo questa giornata
    ho mille cose, con cosa comincio
    non ho idea di da dove cominciare oggi
    non so con cosa iniziare
    ho la testa in confusione, cosa viene prima
    dimmi solo cosa fare adesso
    scegli qualcosa per me
    quale faccio per prima
    cosa dovrei fare per prima cosa
    non so cosa fare prima
    da dove dovrei partire
    ma da dove parto
    dammi una cosa piccola per cominciare
    su cosa mi metto ora
    e adesso cosa faccio, sono persa
    salto da una cosa all'altra, cosa faccio prima
    troppe cose in lista, scegline una
    aiutami a scegliere cosa fare dopo
    è tutto urgente, cosa faccio per primo
    ho mezz'ora, cosa faccio
    non so nemmeno da dove partire
    dimmi una sola cosa da fare
    sono dispersa, da dove inizio
    c'è così tanto da fare, da dove attacco
    cosa mi conviene fare ora
  `,
  'habit.ask': `
    a quanti giorni sono con [duolingo]
    gli [esercizi del fisio] li ho fatti oggi
    quante [nuotate] a gennaio
    ieri ce l'ho fatta senza [telefono]
    oggi ho fatto [stretching]
    ho [letto] questa settimana
    quando è l'ultima volta che ho [corso]
    ho fatto [yoga] lunedì
    quante volte ho [corso] questa settimana
    ho scritto il [diario] l'altro ieri
    ho [meditato] ieri
    ho fatto [sport] oggi
    a che punto è la serie di [yoga]
    quando ho [corso] l'ultima volta
    quanti giorni di fila ho [letto]
    quante volte sono andato in [palestra] questo mese
    domenica ho scritto il [diario]
    quante volte ho [nuotato] questo mese`,
  'bill.ask': `
    quanto pago di [spotify]
    quanto pago di [palestra]
    quanto spendo di abbonamenti al mese
    quanto pago di [disney+]
    quando esce [sky] dal conto
    la [tari] quant'era
    cosa mi scalano il primo
    tutti gli abbonamenti insieme quanto fanno al mese
    il [soccorso stradale] è ancora valido
    arriva qualche bolletta prima dello stipendio
    a quanto è arrivata la [fibra]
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
    la [luce] è già pagata o no
    quanto pago di abbonamenti
    quanto mi costa la [palestra]
    quand'è il prossimo addebito
    quant'è il mio [affitto]
    cosa pago ogni mese
    quando addebitano [spotify]
    [netflix] è ancora attivo
    qual è l'abbonamento più caro
    quando scade il [contratto del telefono]`,
  'meal.ask': `
    cosa ho mangiato ieri sera
    ho mangiato qualcosa dopo colazione
    quante calorie ha una fetta di pandoro
    cosa ho mangiato finora
    cosa ho mangiato a pranzo
    quante calorie ho fatto
    cosa ho mangiato ieri
    calorie di oggi
    quanto ho mangiato oggi
    mostrami i miei pasti
    cosa avevo a colazione
    quante calorie ha una banana
    quante calorie ha un piatto di riso
    calorie di un uovo`,
  'water.ask': `
    come sono messa con l'acqua
    ho bevuto almeno un po' d'acqua oggi
    quanti bicchieri mi mancano
    quanta acqua ho bevuto oggi
    quanto ho bevuto oggi
    ho bevuto abbastanza oggi
    quanti bicchieri d'acqua oggi
    a quanta acqua sono
    acqua di oggi
    quanti ml ho bevuto
    basta l'acqua per oggi
    ho bevuto abbastanza acqua
    quanta acqua mi manca
    quanti bicchieri ho bevuto
    sto bevendo abbastanza`,
  'dose.ask': `
    ho preso lo [strattera] oggi
    ho gia preso l [antibiotico] o no
    il [collirio] l'ho già messo
    ho preso il [medikinet] o me lo sono sognato
    a che ora ho preso la [tachipirina]
    stasera ho ancora [pastiglie] da prendere
    ho preso la [pillola] oggi o no
    che [medicine] prendo
    quando ho preso l'ultima [tachipirina]
    ho già preso le [medicine] o no
    non so se ho preso la [pillola] oggi
    ho preso il [ritalin] stamattina o no
    non ricordo se ho preso la [pastiglia]
    quali [medicine] devo ancora prendere
    [pastiglie] prese oggi o no
    quali [medicine] devo ancora prendere oggi
    quando tocca la prossima [pastiglia]
    non ricordo se ho preso la [pillola]
    ho preso la [concerta] o no
    non so se ho preso l'[eutirox]`,
  'food.ask': `
    ci restano ancora [uova]
    cosa c'è in frigo che scade
    cosa scade in frigo
    la [tachipirina] ce l'ho ancora
    cosa sta per scadere in frigo
    la [mozzarella] è ancora buona
    c'è qualcosa che scade in frigo
    il [latte] ce l'ho
    il [moment] è ancora buono
    è rimasto [sugo]
    c'è qualcosa per cena in casa
    l'[hummus] aperto quanto dura
    quanti [pannolini] ci sono ancora
    quella [torta] si può ancora mangiare
    serve il [tè] o ce n'è
    cosa ho nel freezer
    il [macinato] fino a quando va bene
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
    c'è ancora qualcosa nel congelatore
    c'è del [latte]
    abbiamo le [patate]
    cosa abbiamo da mangiare
    cosa scade presto
    quanto dura ancora il [pollo]
    devo comprare le [uova]
    il [prosciutto] è ancora buono
    c'è ancora la [pasta]
    c'è il [formaggio] in frigo
    è rimasto [sapone]
    è rimasta [pasta]
    sono rimaste [pile]
    le [pile] ce le abbiamo ancora
    l'[aspirina] ce l'ho ancora
    il [detersivo] ce l'abbiamo ancora`,
  'week.ask': `
    com'è andata la mia settimana
    allora come sono andata questa settimana
    la settimana scorsa com'è stata per me
    ho fatto di più della settimana scorsa
    com'è andata la settimana in generale
    com'è andata la settimana scorsa
    fammi un riassunto della mia settimana
    posso vedere il mio report settimanale
    il resoconto della settimana per favore
    come me la sono cavata questa settimana
    è stata una buona settimana
    sono stata produttiva questa settimana
    riassumi la mia settimana
    la mia settimana in numeri
    mostrami il report della settimana scorsa
    bilancio della settimana
    com'è andata la mia settimana finora
    fammi vedere com'è andata la settimana
    cosa ho combinato questa settimana
    cosa ho fatto la settimana scorsa
    come vado con le abitudini`,
  'focus.start': `
    metti 15 minuti, solo la [cucina], poi smetto
    fai partire un timer da mezz'ora per [studiare]
    mezz'ora di focus e poi pausa
    mi aiuti a stare concentrata mezz'ora? devo [studiare]
    fammi partire 20 minuti di focus che devo [studiare]
    timer 10 minuti x [riordinare la scrivania]
    metti un timer di 20 minuti che devo [studiare]
    mezzora di [studio], via
    fammi partire un timer da 45 minuti
    parti con 45 minuti di [studio]
    metti 15 minuti che [sistemo la cucina]
    stai con me 20 min, faccio [i piatti]
    su, 15 minuti di [posta], via
    devo [ripassare], metti 45
    mi metti mezz'ora
    dieci minuti di [cucina] a tutta birra
    [scrivo] fino alla mezza, controllami
    timer da 20 per le [patate]
    due giri da 25 per [la tesi]
    un'ora per [programmare] senza che nessuno mi disturbi
    adesso [studio] per 45 minuti
    [pulisco] per 20 minuti adesso
    30 minuti di [lettura] adesso
    fammi [scrivere] per un'ora
    voglio concentrarmi su [il report] per mezz'ora
    cronometra 15 minuti di [riordino]
    mi metto su [le slide], 25 minuti
    aiutami a restare concentrato 40 minuti
    solo dieci minuti di [piatti]
    mezz'ora per [le mail]
    aiutami a concentrarmi su [la fattura]
    facciamo 20 minuti di [compiti]
    devo concentrarmi adesso
    resta con me mentre [pulisco la cucina]
    fai partire un timer di 25 minuti per [il tema]
    metti un timer di 10 minuti
    timer 15 min per favore [il bucato]
    avvia una sessione di studio per [matematica]
    pomodoro per [le tasse]
    puoi far partire il timer, devo fare [i compiti]
    metti il timer mentre [passo l'aspirapolvere]
    concentrazione 25
    un altro timer di 5 minuti
    30 minuti senza telefono, si parte
    mezz'ora senza cellulare da adesso
    mettimi 20 minuti di concentrazione senza pause
    25 minuti per [ripassare] e poi una piccola pausa
    40 minuti di fila, da adesso
    dai 15 minuti di [sistemare le carte]`,
  'plan.start': `
    devo fare [il trasloco] e mi viene l'ansia, me lo dividi in pezzetti
    [la presentazione] è enorme e non so da dove partire, me la dividi in pezzetti
    come la affronto [la soffitta], è enorme
    me li spezzetti [i preparativi di natale]
    [il concorso] mi manda nel panico, aiutami a pianificarlo
    aiutami a organizzare [la festa di viola]
    aiutami a preparare [il viaggio a roma]
    non so da dove cominciare con [il garage]
    come inizio [la tesi]
    dividi [le pulizie di primavera] in passi
    puoi dividermi [questa domanda] in piccoli passi
    [cambiare casa] è troppo grande, aiutami a pianificare
    pianifichiamo [la gita]
    mi serve un piano per [l'esame]
    fammi un piano passo per passo per [la dichiarazione]
    aiutami a organizzare [il matrimonio]
    [la presentazione] è enorme, da dove comincio
    possiamo organizzare insieme [il compleanno di papà]
    mi serve aiuto per organizzare [le vacanze]
    pianifica [il trasloco] in piccoli passi`,
  'cycle.ask': `
    mi deve arrivare il ciclo questa settimana
    di quanti giorni sono in ritardo col ciclo
    quando mi arriva il ciclo
    quando ho il prossimo ciclo
    quando mi vengono le mestruazioni
    il ciclo è in ritardo
    quanto manca al ciclo
    per quando è il prossimo ciclo
    quando mi viene il ciclo`,
  'weather.ask': `
    nevica a [bormio]
    nevica domani
    piove a [torino] domani
    che tempo fa domani a [milano]
    piove oggi pomeriggio
    che tempo fa domani a [bologna]
    fa freddo a [bologna]
    è giornata da cappotto
    domani come sarà a [firenze]
    i panni si asciugano fuori oggi
    c'è ghiaccio per strada
    a quanti gradi arriviamo sabato
    ai bimbi servono gli stivaletti oggi
    tiene il tempo domenica per la grigliata
    stasera piove a [trieste]
    mi serve il giubbotto
    mi serve il maglione oggi
    serve l'ombrello
    che tempo fa a [torino]
    piove a [genova] domani
    fa freddo a [bolzano]
    meteo [reggio emilia] domani
    pioverà a [bari] venerdì
    nevica a [trento]
    che tempo farà a [napoli]
    mi serve il cappotto domani
    servono gli stivali domani
    domani piove o no
    venerdì piove secondo te
    piove anche domani
    mi serve l'ombrello domani
    piove più tardi
    farà freddo stasera
    che tempo fa fuori
    prendo la giacca
    quanti gradi ci sono oggi
    domani piove
    nevica nel weekend
    il meteo di sabato
    meteo [milano]
    che tempo fa a [roma]
    che tempo fa domani
    meteo domani
    farà caldo domenica
    c'è vento stasera
    fa freddo stamattina
    prendo l'ombrello o no
    servono i guanti
    pioverà nel pomeriggio
    nevicherà stanotte
    ci sarà il temporale
    sarà bello sabato
    che tempo farà domenica
    ma domani piove
    oggi piove ancora`,
  talk: `
    il mio armadietto è il 12
    quanto manca alla felicità
    ok grazie mille
    ho mangiato troppo al matrimonio
    da ragazzo giocavo a calcio ogni sabato
    quel film mi ha fatto piangere
    ho cercato le chiavi per mezz'ora ed erano in tasca
    mi sa che ho esagerato col panettone
    non so se ho fatto bene a dire di sì a quel lavoro
    stasera si va da mia nonna, mangerò per tre
    boh non so che dire
    il mio ex mi ha scritto di nuovo
    ma tu dormi mai
    stanotte ho sognato che volavo
    ahahah sei forte
    grazie mille davvero
    ma tu ci credi a babbo natale
    che fame madonna
    potevo restare a casa oggi
    da ragazzino consegnavo i giornali prima di scuola
    da nonna c'erano sempre i biscotti nella scatola di latta
    mamma ha fatto le frittelle
    mi sono addormentata sul divano dei miei
    oggi sono passata davanti alla mia vecchia scuola
    qui la spazzatura passa il mercoledì, che vita spericolata
    abbiamo solo guardato la tv e mangiato patatine
    fisso il frigo aperto da dieci minuti
    secondo te le piante ci sentono
    qual è il tuo biscotto preferito
    è già quasi capodanno
    ho undici tazze mezze piene in giro per casa
    il latte era nella dispensa e i cereali in frigo ahah
    ho 40 schede aperte in testa
    il tappetino da yoga del 2019 è ancora incartato
    da piccola danza ogni sabato, che ricordi
    la palestra è piena di gente di gennaio
    salita per il caricatore, scesa con un calzino
    poi ti racconto
    sono ancora in macchina davanti all'ufficio
    qui niente di che
    forse prendiamo un cane
    anche oggi niente colazione
    ma a qualcuno piacciono davvero i cavoletti
    un mio amico prende le stesse pastiglie
    ho letto quattro volte la stessa pagina
    il telefono era nel cassetto della verdura
    ho sognato che perdevo l'aereo
    che silenzio senza i bambini
    cosa faresti se vincessi alla lotteria
    volevo pulire e ho trovato le foto vecchie
    40 minuti in attesa con la banca
    il dentista mi fa domande con le mani nella mia bocca
    va be basta parlare di me
    grazie cara
    notte notte
    ehilà
    torno subito
    cercavo il telefono e ce l'avevo in mano
    l'idraulico si chiama come il mio ex
    sono nove anni che viviamo qui
    ascolto la pioggia
    dopo nuoto c'erano sempre le patatine
    bella
    ti annoi mai tu
    non mi lamento
    cosa puoi fare per me
    in cosa puoi aiutarmi
    non riesco a concentrarmi su niente
    non riesco proprio a stare attento
    oggi non mi concentro per niente
    domani alle 6
    alle 9
    venerdì
    l'altro
    un po' più grande
    più piccolo
    quello verde
    il ciclo è finito stamattina
    ieri mi è finito il ciclo
    una volta correvo ogni mattina
    da bambina facevo danza ogni mercoledì
    a scuola avevamo nuoto ogni giovedì
    da studentessa lavoravo in un bar tutti i weekend
    da piccoli andavamo dalla nonna ogni domenica
    finalmente il ciclo è finito
    da stamattina niente più ciclo
    il film di ieri era un po' lungo
    ho dimenticato le [pastiglie] stamattina
    non ho preso il [magnesio]
    ho preso le [pastiglie]?
    non mi piace l'acqua
    non ho mangiato niente tutto il giorno
    come va
    grazie mille
    sei simpatico
    non ho fatto il [bucato]
    non ho comprato il [latte]
    non ho ancora pagato l'[affitto]
    ho saltato il [dentista] lunedì
    dovrei bere più acqua
    adoro il [formaggio]
    il [formaggio] ha un sapore strano
    sono già le 4 e non ho fatto niente
    cosa pensi della [pizza]
    cosa mangio stasera
    chi ha vinto ieri
    buonanotte
    a domani
    ho mangiato troppo
    ieri sera due birre
    ho guardato una serie tutta la sera
    il film è alle 19
    il negozio chiude alle 18
    la scuola finisce alle 15
    oggi mi sono alzato alle 7
    sono stato sveglio fino alle 2
    ho dormito 10 ore
    lavoro fino alle 17
    il mio turno è finito
    i giovedì non finiscono mai
    adesso no
    stasera no
    magari più tardi
    forse domani
    ci provo domani
    lo faccio dopo
    niente di nuovo
    come sempre
    sta nevicando
    è già buio
    non finisce mai
    è così e basta
    è quasi weekend
    un passo alla volta
    ti posso dire una cosa
    fammi pensare
    dimmi di più
    mi sono comprato le [scarpe] nuove
    il mio [compleanno] è a maggio
    sono tornato a piedi
    abbiamo visto un film
    la telefonata poteva essere più corta
    mi sarebbe piaciuto saperlo
    passo troppo tempo su internet
    speriamo che la riunione finisca
    ho traslocato l'anno scorso
    per oggi ho chiuso
    sono pienissimo
    non pulisco da settimane
    è una vita che non vado in [palestra]
    mi annoio
    sto qui seduta
    magari fosse venerdì
    sei la migliore
    sono senza parole
    penso di cambiare lavoro
    mi è venuto il ciclo stamattina
    alle 7 di mattina la piscina era vuota
    ho una fame da lupi
    a mezzogiorno c'erano 35 gradi
    ho mangiato troppi biscotti di nuovo
    i bambini erano svegli alle 5
    quanto zucchero c'è nella cola
    il caffè fa male
    oggi sono uscita prima dal lavoro
    ho fatto un sogno strano
    muoio di fame
    ieri ho mangiato troppo tardi
    correre è noioso
    una volta correvo tanto
    il libro è noioso
    ho saltato di nuovo yoga
    odio prendere le medicine
    l'acqua non sa di niente
    ho freddo
    ho guardato netflix tutta la notte
    ho dimenticato cosa volevo dire
    l'esame era difficilissimo
    domani è un gran giorno
    sono andata a letto alle 3
    voglio la cioccolata
    indovina cosa è successo
    non ci crederai
    è una lunga storia
    fa niente
    scherzo
    non intendevo questo
    non proprio
    un po'
    è complicato
    la mia lista non finisce mai
    tutto il giorno sul divano
    sto tornando a casa
    sono in treno
    sono in riunione
    aspetto l'autobus
    alle 8 l'autobus era pieno
    raccontami una barzelletta
    ancora una
    raccontami una storia
    scrivimi una poesia
    cantami qualcosa
    giochiamo a qualcosa
    dammi un consiglio
    tirami su
    dimmi qualcosa di bello
    alle 21 era ancora chiaro
    a mezzanotte c'erano ancora 25 gradi
    le sette e mezza e sono ancora in pigiama
    come ti chiami
    quanti anni hai
    preparo una sorpresa per mia moglie
    ho ordinato di nuovo la pizza
    stasera non faccio niente
    l'anno è volato
    è solo martedì
    già dicembre
    una volta nuotavo ogni martedì
    da bambino leggevo tutte le sere
    da bambina andavo a danza ogni martedì
    da piccolo suonavo il piano ogni giorno`,
  glad: `
    il treno era in orario, incredibile
    oggi mi sento più giovane
    la piccola ha dormito fino alle 8
    nevica che bello
    mia figlia ha perso il primo dentino
    ieri siamo stati al mare, bellissimo
    ahah che ridere
    ieri ho visto un film bellissimo
    il mio capo oggi era stranamente gentile
    oggi al lavoro tutto tranquillo
    ieri sera ho riso un sacco con gli amici
    mia figlia ha imparato ad andare in bici
    la cena da mia nonna era buonissima
    è stata una bella giornata
    finalmente ferie
    il bimbo ha dormito tutta la notte, miracolo
    l'inter ha vinto 3 a 0 ieri
    mia figlia ha detto la prima parolaccia ahahah
    scuola chiusa per neve, i bimbi impazziti di gioia
    mio fratello è arrivato a sorpresa
    oggi ho trovato posto a sedere in metro
    finalmente la gatta mi vuole bene
    il mio piccolo mi ha letto un libro intero
    gli esami di mamma sono a posto
    il miglior arrosto da anni
    mi hanno riportato il portafoglio, c'è ancora gente onesta
    abbiamo vinto il quiz al pub
    è uscito il sole giusto per la passeggiata
    mio nipote mi ha chiamata così, senza motivo
    lenzuola pulite stasera, che goduria
    che concerto pazzesco
    la compagnia aerea mi ha rimborsata
    i vicini nuovi ci hanno portato i biscotti
    una volta tanto ho dormito tutta la notte
    libera fino a lunedì evviva
    il matrimonio del mio amico è stato uno spettacolo
    dieci euro nel cappotto vecchio
    buonissimo il pandoro di zia
    mio padre è uscito dall'ospedale
    mamma è guarita, che sollievo
    abbiamo avuto la casa
    le analisi vanno bene, meno male
    ho dormito come un sasso
    il [dentista] oggi è stato gentile
    il lavoro bene oggi
    il capo è stato carino oggi
    ho riso tanto con [anna]
    domenica è stata bella
    la prossima settimana andrà meglio
    buona domenica
    mio [fratello] è venuto sabato
    i bambini dormono
    il gatto mi dorme addosso
    ho trovato una vecchia foto
    poteva andare peggio
    bella chiacchierata con [mia sorella]
    va un po' meglio
    che ridere
    che bella serata
    mio nipote ha iniziato la scuola oggi
    i vicini prendono un cucciolo
    mia cugina si è fidanzata ieri sera
    mia zia compie 70 anni tra poco
    una collega ha portato la torta, che carina
    il bambino ha riso per la prima volta
    mi hanno regalato dei fiori
    abbiamo cantato fino a mezzanotte
    mio fratello ha finalmente trovato casa
    non vedo l'ora che sia sabato
    il concerto di venerdì scorso è stato bellissimo
    il nuovo vicino è simpatico
    il mio cane è troppo carino
    mio figlio ha perso il primo dente
    mia figlia ha preso dieci in matematica
    il gatto sa aprire le porte
    adoro le domeniche
    finalmente venerdì
    il medico era gentile
    c'è il sole
    abbiamo vinto la partita
    i bambini finalmente dormono
    sono innamorata
    oggi mi sento benissimo
    che bella giornata
    ieri è stato divertente
    finalmente a casa
    oggi è arrivato lo stipendio
    il concerto è stato bellissimo
    il matrimonio era stupendo
    mia nonna compie 80 anni la settimana prossima
    mio fratello si sposa sabato
    la collega mi ha portato una torta
    ieri siamo stati al lago, che bello
    mia figlia ha iniziato la scuola oggi
    il padrone di casa è gentile
    la riunione è finalmente finita
    ho ballato tutta la notte
    stamattina ho visto una volpe
    ho incontrato un vecchio amico
    domenica siamo andati al lago
    ieri siamo stati in montagna, stupendo
    ieri abbiamo riso tantissimo
    abbiamo parlato fino alle due
    oggi è stata una bella giornata
    domani posso dormire
    che bel tempo
    ieri c'era bel tempo
    ahah mio nipote si è vestito da carota
    viene a trovarmi la mia migliore amica, che felicità
    la minestra della nonna era buonissima
    che tramonto stasera
    a cena abbiamo riso fino alle lacrime
    una vecchia amica mi ha scritto un messaggio bellissimo
    uno sconosciuto mi ha offerto il caffè, che gentile
    il cucciolo si è addormentato nella mia scarpa ahah
    la visita è andata meglio del previsto
    finalmente un po' di sole
    ho i biglietti per il concerto, non ci credo
    adoro questa canzone
    che pomeriggio piacevole
    che gioia per mia cugina
    la torta era buonissima
    la cena era deliziosa
    che serata piacevole
    lo spettacolo era fantastico
    lo show è stato incredibile
    il giorno più bello da tempo
    c'era da morire dal ridere
    è stato gentilissimo
    la casa nuova è meravigliosa
    che bella atmosfera qui
    sono contenta di come è venuto
    è andata meglio di quanto pensassi
    il medico è stato davvero carino
    il mio cane oggi è coccolone
    che buon profumo qui
    luci dappertutto, che belle
    fantastico
    sole
    soleggiato
    meraviglia
    è nato il suo bambino
    finalmente in vacanza`,
  proud: `
    il colloquio è andato bene
    oggi la prof mi ha fatto i complimenti
    ho fatto tutta la presentazione senza foglietti
    alla capa è piaciuta un sacco la relazione
    passata la teoria
    oggi ho risposto al telefono invece di lasciarlo squillare
    30 giorni senza sigarette
    ho chiesto l'aumento e me l'hanno dato
    aperta tutta la posta, anche quella dell'agenzia delle entrate
    la prof ha lodato il mio tema
    la capa mi ha fatto i complimenti
    mi hanno ringraziato davanti a tutti
    ho avuto un aumento
    mi hanno promosso
    ho un nuovo [lavoro]
    ho finito il [libro], bellissimo
    ho passato l'[esame]
    l'[esame] è andato bene
    sono fiera di me
    il capo mi ha fatto i complimenti
    ho avuto il lavoro
    ho preso la patente
    ho raggiunto il mio obiettivo, che bello
    oggi ho avuto il coraggio di dire la mia
    la presentazione è andata alla grande
    la capa ha detto che sono stata bravissima
    in azienda mi hanno fatto i complimenti
    per una volta ho detto di no e sto bene
    oggi sono stato coraggioso
    stavolta sono rimasta calma
    dopo il mio discorso hanno applaudito tutti
    ho parlato davanti a tutti e sono sopravvissuta
    finalmente ho trovato il coraggio di chiederglielo
    ho preso il voto più alto
    ci sono riuscita da sola
    mi è riuscito al primo colpo`,
  angry: `
    che freddo che fa
    traffico assurdo stamattina sulla tangenziale
    il mio collega parla sempre e non lavora mai
    la juve ha perso ancora
    che noia questa riunione
    mio marito russa come un trattore
    il treno è in ritardo di un'ora
    mia suocera arriva sempre senza avvisare
    il gatto ha rotto un altro vaso
    non sopporto il traffico
    mia suocera è arrivata con tre valigie
    il traffico era assurdo stamattina
    treno di nuovo in ritardo tanto per cambiare
    il vicino suona la batteria di nuovo
    che palle oggi
    mi si è rotto di nuovo il telefono
    mia suocera arriva stasera, aiuto
    che palle sto traffico
    il treno era in ritardo di un'ora
    non trovo mai niente in questa casa
    uff treno in ritardo di nuovo
    il capo ha spostato di nuovo la riunione, tipico
    i lunedì andrebbero aboliti
    i vicini con la musica fino alle 3
    un altro bidone per il caffè, grazie eh
    il tecnico non si è visto e avevo preso ferie apposta
    un furbo ha parcheggiato davanti al passo carraio
    38 euro per la maglietta della scuola
    due ore al pronto soccorso col piccolo, una vergogna
    treno soppresso e ci mettono sul pullman
    la stampante muore 5 minuti prima della riunione
    lascia sempre l'asciugamano bagnato sul letto
    la palestra aumenta e le docce restano fredde
    la chat dei genitori mi farà ammattire
    manca metà dell'ordine
    ho pestato un lego
    non dice mai grazie
    multa per 4 minuti
    la cena si è freddata mentre litigavano
    la capa risponde con un pollice e basta
    non ne posso più di questa pioggia
    mi si è rovesciato il latte nella borsa
    sesta chiamata del call center oggi
    word si è chiuso e ho perso un'ora di lavoro
    in questa casa nessuno cambia il rotolo
    un'ora ad aspettare dal dentista, con l'appuntamento
    oggi doveva essere il mio giorno libero
    martello pneumatico sotto casa dalle 7
    che palle il traffico
    che palle stamattina
    uffa che palle
    che caldo che fa
    che gelo che fa oggi
    il treno era pienissimo alle 8
    le 7 di mattina e già traffico
    il cibo era pessimo
    stamattina ero in ritardo
    perché [netflix] è così caro
    odio la [palestra]
    il treno delle 8 era in ritardo
    la [riunione] è stata tremenda
    piove tutto il giorno
    mi danno tutti fastidio
    ho perso le [chiavi]
    l'autobus era pieno
    fuori fa caldissimo
    i miei [vicini] fanno casino
    la casa è un disastro
    l'autobus non è passato
    c'era un traffico pazzesco
    ci ho messo un'eternità
    mi è costato 20 euro
    costa tutto tantissimo
    mi è morto il telefono
    doveva essere più facile
    la mia collega ha annullato di nuovo
    il cane accanto non smette
    la mail era scortese
    fantastico, ora nevica pure
    ci mancava solo questa
    spostano sempre tutto
    c'è acqua dappertutto in cucina
    piove da mezzogiorno
    la mia amica mi ha dato buca
    i bambini mi fanno impazzire
    il capo era di nuovo di cattivo umore
    il traffico era un incubo
    odio i lunedì
    i prezzi sono assurdi
    il wifi non va di nuovo
    il gatto ha rotto un bicchiere
    alle 8 il tram era già pieno
    un'ora di fila alle poste
    il cane si è rotolato nel fango
    la mia squadra non vince mai
    in tv non c'è niente
    ho perso il tram per un secondo
    sono tornata a casa fradicia
    in ufficio si gela
    il riscaldamento è rotto di nuovo
    la capa ha cambiato tutto all'ultimo
    l'ascensore è bloccato di nuovo
    ho perso l'ombrello da qualche parte
    la riunione delle 9 era una barzelletta
    la fila in farmacia non finiva mai
    la giacca è troppo piccola
    9 euro per un panino
    i lavori iniziano alle 6 ogni mattina
    non capisco questo modulo
    gli operai mi hanno svegliata alle 7
    ho ordinato da mangiare e non arriva
    i vicini hanno fatto festa fino alle 3
    il tè è di nuovo freddo
    ho bruciato il riso
    ho rotto la mia tazza preferita
    la lavatrice fa rumori strani
    la lampada non ci sta
    ieri l'idraulico non si è visto
    alle 8 erano ancora chiusi
    il giardino è pieno di foglie
    piove da stamattina
    piove ancora
    il cane mi ha mangiato la scarpa
    i lunedì sono i peggiori
    il caffè è freddo
    ho rovesciato il caffè sul portatile
    la pizza era fredda
    ho bruciato di nuovo la cena
    la palestra era piena
    piove a dirotto
    hanno cancellato il treno
    ho perso il treno
    sono bloccata nel traffico
    è tutto carissimo
    su netflix non c'è niente
    il mio telefono è lentissimo
    non trovo gli occhiali
    ho dimenticato l'ombrello
    il capo mi ha urlato contro
    la riunione non finiva più
    i bambini litigano
    mia sorella è insopportabile
    internet non va
    mi si è bloccato il portatile
    il negozio era chiuso
    la lavastoviglie è rotta
    ho rotto un piatto
    la mia stanza è un disastro
    fa un freddo cane
    che caldo qui dentro
    che tempo schifoso
    niente di bello in tv
    sabato sono scivolata sulle scale
    martedì si è rotta la caldaia
    lunedì è stato un caos
    cena alle 11, roba da matti
    ieri alle 5 è andata via la luce
    domenica ci siamo persi nel bosco
    che barba questa lezione
    che noia questo corso
    il mio coinquilino non pulisce mai
    l'idraulico era in ritardo ovviamente
    la macchina fa un rumore strano
    il corso è saltato, peccato
    la banca era chiusa
    ho camminato sotto la pioggia
    ho rotto gli occhiali
    ho rovesciato il latte dappertutto
    la cena è costata una fortuna
    ha annullato di nuovo
    lei non risponde mai
    ho i capelli orribili
    ho le scarpe bagnate
    che palle questa lezione
    che noiosa questa lezione
    la piscina ha aumentato di nuovo i prezzi
    l'affitto aumenta ogni anno
    il mio operatore ha alzato le tariffe
    la metro è pienissima in questo periodo
    l'autobus è arrivato di nuovo tardi
    il treno è in ritardo
    l'aereo era in ritardo di due ore
    il treno non arriva mai in orario
    oggi impossibile parcheggiare
    quello di sopra trapana di nuovo
    l'app si è chiusa e ho perso tutto il testo
    la capa mi ha scaricato altro lavoro
    il corriere ha lanciato il pacco oltre il cancello
    questa stampante mi farà impazzire
    lavori dappertutto, che scocciatura
    mi hanno perso la valigia, fantastico
    mia suocera ha criticato di nuovo la mia cucina
    il cliente è stato maleducato con me
    arrivano gli ospiti e la casa fa pena
    alla lotteria ho vinto una cosa orrenda
    mia zia ne ha detta un'altra delle sue
    la cena era orribile
    lo spettacolo era pessimo
    che nervi
    che sciocchezza
    era di pessimo umore
    il peggior servizio di sempre
    non è servito a niente
    che perdita di tempo
    troppo rumore qui
    mia sorella mi fa impazzire
    la mia capa è impossibile
    un'ora intera per niente
    qui puzza
    quella riunione stava in due righe
    il cane mi ha rubato il panino
    il coinquilino ha mangiato i miei avanzi
    mi ha chiamata alle 2 di notte
    mi ha svegliato alle 4 di mattina
    odio lavare i piatti
    non sopporto passare l'aspirapolvere
    odio pagare le tasse
    tipico
    schifo
    domani sarà un inferno
    i miei arrivano a momenti e non c'è niente di pronto`,
  sad: `
    oggi umore sotto i piedi
    ho litigato con mia madre
    ho litigato con giulia e ci sto male
    ho litigato con mio fratello per una sciocchezza
    mi sento sempre in ritardo su tutto
    oggi mi sento proprio giù
    ho litigato con il mio ragazzo
    ho litigato con mia sorella e ci sto male
    ho litigato con marco
    oggi mi manca tanto papà
    sono usciti tutti senza di me
    ho sgridato i bambini e mi sento un mostro
    nessuna risposta ai miei curriculum
    la gatta non torna da due giorni
    primo compleanno senza di lei
    tutti hanno la vita a posto tranne me
    ho pianto nel bagno dell'ufficio
    la mia migliore amica si trasferisce all'estero
    ho dimenticato la riunione di scuola, pessima madre
    mi spaventano le bollette di gennaio
    ho rovinato la sorpresa, sempre io
    settimana pesante devo dire
    ho l'ansia per la risonanza di lunedì
    non mi hanno preso
    il viaggio è saltato, ci tenevo tanto
    ho perso il posto
    abbiamo dovuto far sopprimere il cane
    mia nonna è morta domenica
    stamattina è morto il nostro coniglio
    la mia ragazza mi ha lasciato
    ci siamo lasciati dopo cinque anni
    un altro rifiuto
    ho preso un'insufficienza
    la mia amica è in ospedale
    nessuno mi ha scritto tutto il giorno
    oggi sono un po' giù
    non mi ama più
    non ho obiettivi nella vita
    i miei obiettivi sono così lontani
    sono al verde questo mese
    non so cosa fare
    oggi ho litigato con mia madre
    lunedì è stato orribile
    mi sento uno schifo
    mi manca il mio [cane]
    ho paura del [dentista]
    ho voglia di piangere
    domani sarà terribile
    sono indietro con tutto
    mi arrendo
    non finisco mai niente
    rimando sempre tutto
    dimentico sempre tutto
    oggi non ho fatto niente
    non so se ce la faccio
    la pianta mi sta morendo
    oggi mi sento un 3 su 10
    umore 4/10
    l'esame di lunedì mi fa paura
    la presentazione di venerdì mi mette ansia
    che ansia per domani
    mi sono scordata il suo compleanno
    non ho passato l'esame
    ho litigato col mio ragazzo
    mi mancano i miei amici
    mi sento sola
    nessuno mi capisce
    sono agitata per domani
    ho paura dell'esame di lunedì
    non combino niente
    sono troppo pigro
    ho procrastinato tutto il giorno
    il lavoro mi sta uccidendo
    mi muoiono le piante
    sono al verde
    oggi ho pianto
    le vacanze sono finite
    venerdì sera e sono a casa da sola
    nessuno è venuto alla festa
    tutti hanno dimenticato il mio compleanno
    natale mi stressa
    non so nemmeno quali siano i miei obiettivi
    ho fatto una figuraccia davanti a tutti
    deludo sempre tutti
    rovino sempre tutto
    il nonno non sta bene
    nessuno mi chiede come sto
    mi sento inutile
    che vergogna
    oggi ci siamo salutati in aeroporto
    mi manca la mia vita di prima
    non mi sento a posto da nessuna parte
    mi sento esclusa
    oggi ho il cuore pesante
    quello che ha detto mi ha ferita
    la mia migliore amica è così lontana
    quella storia mi ha fatto piangere
    sono un po' giù
    ho nostalgia di casa
    il temporale di ieri mi ha spaventata
    male
    malissimo
    purtroppo
    oggi sono un po' triste
    oggi sono tutta agitata`,
  tired: `
    non ho proprio voglia di alzarmi
    che giornataccia
    ieri ho dormito malissimo
    uffa che giornata
    non ce la faccio più con queste mail
    oggi ho la testa tra le nuvole
    mi sa che ho dormito storto
    che giornata infinita
    oggi non ho voglia di fare niente
    mamma mia che casino in testa oggi
    sto sul divano da due ore e non riesco ad alzarmi
    sono distrutto ma contento
    che fatica alzarsi stamattina
    che sonno madonna
    mi annoio da morire in questo turno
    che giornata ragazzi
    non ho chiuso occhio per colpa del vicino
    in piedi col bimbo all'una, alle 3 e alle 5
    voglio il mio letto
    stasera i piatti non li guardo neanche
    sbadiglio da dopo pranzo
    doppio turno e mi bruciano i piedi
    è martedì e sono già morta
    il cervello non parte
    piangerei da quanto sono stanca
    mi sono seduta un secondo ed è volato il pomeriggio
    troppo agitata per dormire, troppo cotta per il resto
    vado avanti a caffè e crackers
    tre turni di notte di fila
    sono cotta
    lezione alle 9 e sono ancora a letto
    alzato alle 7 e ancora stanco
    sveglia dalle 5 e non riesco a dormire
    la chiamata è durata fino alle 5, sono distrutta
    lavoro alle 8 e zero voglia
    sono stanchissimo
    ho passato una notte terribile
    non ce la faccio più
    ieri è stato stressante
    non riesco a dormire alle 3 di notte
    voglio dormire
    domani non voglio [andare al lavoro]
    che giornata
    settimana lunga
    sono rimasto a letto tutta la mattina
    ho il cervello in pappa
    non ho dormito per niente
    lavoro infinito oggi
    sono distrutta
    non ne ho voglia
    ho bisogno di ferie
    ho bisogno di una pausa
    non ho più energie
    finita la pazienza
    non c'è tempo per niente
    mamma mia che sonno
    mi serve un caffè
    tutti i giorni uguale
    questa settimana non finisce mai
    ho la testa piena
    non riesco a pensare
    leggere mi fa dormire
    il bimbo è stato sveglio tutta la notte
    mi sono svegliato alle 5 senza motivo
    ho dormito troppo di nuovo
    ho dormito malissimo
    ho bisogno di dormire
    mi serve più tempo
    devo rilassarmi
    voglio andare a casa
    voglio stare in pace
    tantissime cose da fare
    domani si torna al lavoro
    alle 3 il bimbo di nuovo sveglio
    il viaggio è stato faticoso
    oggi dovevo restare a letto
    dovevo andare a letto prima
    ho dormito pochissimo, forse 3 ore
    mi si chiudono gli occhi
    oggi ho la testa nella nebbia
    vado avanti a fatica
    sono a pezzi
    oggi non me ne va bene una, sono altrove
    ieri non riuscivo ad addormentarmi
    tre caffè e dormo ancora in piedi
    voglio solo sdraiarmi
    questa giornata non passa più
    ho fissato il muro per un'ora
    volevo guardare un messaggio ed è volata un'ora
    volevo riordinare e sono finita sul divano
    oggi ho la testa da un'altra parte
    ho dormito solo 5 ore
    ho dormito male per il caldo
    ho la testa come una zuppa
    oggi non combino nulla di buono
    niente forze per vedere gente
    troppo stanca per tutto
    la spesa mi ha distrutta
    che sonno
    dormito 6 ore, uffa
    che giornata sto avendo
    tardi
    di nuovo non ho sentito la sveglia`,
  sick: `
    mal di testa da stamattina
    mi sa che mi sta venendo il raffreddore
    ho vomitato tutta la notte
    raffreddore allucinante
    mi pulsa un dente
    mi sono bloccata con la schiena sollevando il passeggino
    ho 38 e mezzo di febbre
    emicrania, tapparelle giù
    in casa abbiamo tutti l'influenza
    ho un mal di pancia tremendo
    mi scoppia la testa
    ho mal di gola
    mi viene da vomitare
    mi fa di nuovo male il ginocchio
    mi sto ammalando
    mi fa male la testa
    la schiena mi uccide
    hanno chiamato da scuola, mio figlio ha la febbre
    mia zia si è rotta il braccio
    mia figlia è raffreddata
    mi fa male la pancia
    mi fa male la schiena dopo la palestra
    ero dal dentista e mi ha fatto male
    le pastiglie mi fanno girare la testa
    mi sono tagliata un dito
    ho mal di testa
    credo di ammalarmi
    ho il raffreddore
    mi fanno male i piedi`,
  others: `
    un mio amico ha smesso con lo zucchero
    papà si è comprato un altro trapano
    mia cognata corre le maratone per divertimento
    nonna ha 92 anni e la spesa la fa da sola
    il collega mangia tonno alla scrivania
    mio nipote vuole fare il veterinario
    quelli di sopra divorziano
    mamma adesso il giovedì va a yoga
    il mio coinquilino è di nuovo a dieta
    mia sorella ha traslocato
    il mio [capo] dice che devo riposare
    la mia collega si è licenziata
    mia sorella va a vivere a milano
    mio zio russa già alle 6 di mattina
    il vicino suona la batteria
    la mia collega se ne va
    mamma ha chiamato e ha parlato un'ora
    mi ha scritto il mio ex
    i vicini fanno festa
    mio padre chiama ogni mattina alle 8
    il mio dentista va in pensione
    mia zia mi chiede sempre quando mi sposo
    mia madre vuole che impari il violino
    mio fratello vuole correre una maratona
    mio zio parla solo del suo orto
    il vicino si è preso una tv enorme
    mia sorella si è fatta i capelli blu
    la mia coinquilina impara la tromba
    papà si è messo a fare ceramica
    il mio collega va a vivere in norvegia
    mia cugina ha aperto un podcast
    mamma mi legge l'oroscopo ogni giorno
    mio cognato parla solo di calcio
    la mia amica fa una dieta di succhi
    il nuovo in ufficio è molto silenzioso
    la nonna ha scoperto le emoji
    papà lavava sempre la macchina la domenica
    la nonna faceva il pane ogni venerdì`,
  okay: `
    lo sto facendo
    ci sono dietro
    ahah vabbè
    vabbè dai
    e vai allora
    mah sì
    immagino di sì
    sì più o meno così
    ahah vero
    va beh
    boh
    eh già
    hai ragione
    buona idea
    va bene va bene
    ahah sì
    vero anche questo
    esatto
    anche per me è così
    proprio
    ok figo
    ahah giusto
    niente da dire
    ahah sì sono proprio io
    ha senso
    per me va bene`,
  'cycle.end': `
    il ciclo mi è finito ieri
    ciclo finito, era ora
    da oggi non ho più perdite
    giovedì mi sono finite le mestruazioni
    mi è finito il ciclo
    il ciclo è finito ieri
    le mestruazioni sono finite domenica
    oggi ultimo giorno di ciclo
    il ciclo è terminato
    non ho più il ciclo da ieri
    finite le mie cose`,
};
