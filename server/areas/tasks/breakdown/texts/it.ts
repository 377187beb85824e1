import type { StepTexts } from '../stepTextTypes';

export const it: StepTexts = {
  steps: {
    any: [
      'Scrivi in una frase da cosa capirai che è finito',
      'Fai un elenco delle parti che lo compongono',
      'Tira fuori quello che serve per la prima parte',
      'Fai la prima parte',
      'Guarda cosa resta e scegli la parte successiva',
    ],
    papers: [
      'Metti sul tavolo tutto quello che lo riguarda',
      'Leggi cosa chiedono e segna quello che manca',
      'Compila tutto quello che sai già',
      'Procurati i documenti e i numeri che mancano',
      'Ricontrolla una volta, invia e conserva una copia',
    ],
    tidying: [
      'Prendi un sacchetto e buttaci dentro la spazzatura',
      'Scegli un angolo e svuota solo quello',
      'Fai tre mucchi: resta, va altrove, può andare via',
      'Passa un panno sul posto vuoto',
      'Rimetti a posto solo quello che resta',
    ],
    writing: [
      'Apri una pagina vuota e scrivi una frase, anche brutta',
      'Annota i tre punti che contano',
      'Sviluppali uno per uno senza correggere niente',
      'Rileggi e togli quello che non serve a nessuno',
      'Aggiungi un inizio e una fine, poi invia',
    ],
    call: [
      'Cerca il numero e mettilo davanti a te',
      'Scrivi in una frase che cosa vuoi',
      'Tieni pronti il calendario e una penna',
      'Chiama. Se non risponde nessuno, decidi quando riprovare',
      'Segna sul calendario quello che avete concordato',
    ],
    study: [
      'Apri il libro o gli appunti alla prima pagina',
      'Segna quello che sai già e quello che non sai ancora',
      'Lavora su una sola parte per 25 minuti',
      'Chiudi il libro e spiegala con parole tue',
      'Annota per la prossima volta quello che non è chiaro',
    ],
    shopping: [
      'Guarda che cosa hai già e scrivi una lista breve',
      'Decidi quanto può costare',
      'Scegli l’unico negozio in cui cercare',
      'Compra quello che è sulla lista e nient’altro',
      'Metti tutto a posto e conserva lo scontrino',
    ],
    journey: [
      'Scrivi dove vai, da quando e fino a quando',
      'Controlla i biglietti, i documenti e dove dormirai',
      'Scrivi la lista delle cose da portare',
      'Metti in valigia quello che non ti serve prima di partire',
      'Metti chiavi, documenti e caricatore vicino alla porta',
    ],
    exercise: [
      'Mettiti le scarpe e dei vestiti comodi',
      'Riempi una bottiglia d’acqua',
      'Comincia con cinque minuti facili',
      'Fai la parte principale, più piano di quanto potresti',
      'Fai un po’ di stretching, bevi qualcosa e sii soddisfatto di te',
    ],
  },
  start: [
    'Imposta un timer di cinque minuti e comincia',
    'Quando suona, fermati o vai avanti: valgono tutti e due',
  ],
  tips: [
    'Devi solo cominciare, non finire.',
    'Se il primo passo ti sembra ancora grande, fanne metà.',
    'Fatto male è un buon inizio. A migliorarlo si pensa dopo.',
  ],
  done: 'Ho diviso «{title}» in {count} piccoli passi.',
  hasSteps: 'Questa attività ha già i suoi passi',
};
