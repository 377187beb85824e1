import type { SmallTalk } from '.';

export const it: SmallTalk = {
  crisis: [
    'Grazie di avermelo detto. Mi dispiace che faccia così male. In questo momento meriti una persona vera accanto a te. Chiama il numero di emergenza o una linea di ascolto, oppure vai da qualcuno di cui ti fidi, e digli quello che hai detto a me. Sei al sicuro adesso?',
  ],
  safe: [
    'Sono sollevato che tu sia al sicuro. Parla comunque con qualcuno oggi: un amico, un medico o una linea di ascolto. Nel frattempo io sono qui.',
  ],
  unsafe: [
    'Chiama adesso, prima di ogni altra cosa: il numero di emergenza, o qualcuno che possa essere da te in pochi minuti. Non serve spiegare molto, basta «non sono al sicuro».',
  ],
  picture: [
    'Grazie per la foto! I miei occhi non sono ancora abbastanza buoni per vederla. Cosa c’è e cosa ne facciamo?',
  ],
  greeting: [
    'Ciao{name}! Che bello vederti. Cos’hai per la testa?',
    'Ciao{name}! Guardiamo la tua giornata o facciamo due chiacchiere?',
  ],
  howAreYou: ['Bene, grazie di averlo chiesto! E tu, sinceramente, da zero a dieci?'],
  thanks: ['Sempre. Sono qui per questo.', 'Prego! La parte difficile l’hai fatta tu.'],
  goodNight: ['Buonanotte! Quello che resta può aspettare nella lista.'],
  abilities: [
    'Ricordo io le tue attività, così la tua testa non deve farlo. Scrivi come parli:\n\n- «Aggiungi comprare il latte domani alle 9»\n- «Cosa c’è oggi?»\n- «Sposta il dentista a venerdì»\n- «Ho finito il bucato»\n\nE quando è tutto troppo, possiamo semplicemente parlare.',
  ],
  stuck: [
    'Iniziare è la parte più difficile, e non è pigrizia. Rendiamolo minuscolo: qual è il primissimo gesto? Solo quello.',
  ],
  overwhelmed: [
    'È troppo per una testa sola. Svuotiamola: scrivimi tutto, una cosa per riga. Lo metto nella lista e ne scegliamo una sola.',
  ],
  tired: [
    'Allora oggi niente imprese. Acqua, qualcosa da mangiare, dieci minuti di niente. Cosa può aspettare domani?',
  ],
  sad: ['Mi dispiace che ora sia così pesante. Non devi risolverlo subito. Vuoi raccontarmi cos’è successo?'],
  question: [
    'Questo non lo so, e preferisco non inventare. Lo metto nella tua lista, così lo cerchi con calma?',
  ],
  okay: ['Bene. Cosa guardiamo adesso?'],
  no: ['Nessun problema. Sono qui se ti viene in mente qualcosa.'],
  laugh: ['Ah, che bello farti ridere!'],
  listening: [
    'Sono qui con te. Cosa renderebbe un po’ più facili i prossimi dieci minuti?',
    'Grazie di avermelo detto. Ne facciamo un piccolo passo, o preferisci solo parlare?',
    'È tanto per una testa sola. Qual è la cosa che si fa sentire di più adesso?',
  ],
  buttons: ['Cosa c’è oggi?', 'Cosa sai fare?'],
};
