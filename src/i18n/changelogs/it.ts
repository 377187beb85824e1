/**
 * Holds the Italian release notes as one Markdown string, loaded for the locale `it` and returned
 * as it stands. Line breaks and leading spaces in the literal are part of the text, so its lines
 * start at the margin: indenting them with the code could turn headings and points into a code
 * block once the Markdown is rendered.
 */
export const CHANGELOG_IT = `# Registro delle modifiche

## v1.21.0 (2026-12-24)
### Scrivere agli altri, e a noi
- **Messaggi** con altre persone e con il nostro team, anche con immagini. Ciò che scrivi senza rete parte più tardi, nel suo ordine.
- Le **notifiche** aprono ciò di cui parlano, anche se l’app era chiusa.
- Le novità dal team, una guida di brevi consigli e un posto per i tuoi desideri.
- Obiettivi, abbonamenti, salute e frigorifero hanno schermate proprie.

---

## v1.20.0 (2026-12-24)
### Il tempo che si vede
- Il **timer di concentrazione** è un anello su un orologio. Gira il quadrante per la durata e il telefono per lo schermo intero.
- Il **calendario** mostra giorno, settimana e mese, e le attività si spostano trascinandole.
- Le **abitudini** hanno i loro giorni, l’anno in uno sguardo e promemoria; un giorno saltato è solo un giorno saltato.

---

## v1.19.0 (2026-12-23)
### Dillo, e la mente è libera
- Racconta alla **chat** ciò che ti viene in mente, a voce o per iscritto: diventa un’attività, un’abitudine o una sessione di concentrazione.
- Troppo grande per cominciare? Corvanta divide un’attività in **piccoli passi**.
- Tutto si apre subito e funziona **senza rete**.
`;
