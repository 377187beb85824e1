/**
 * Holds the German release notes as one Markdown string, which `getChangelogContent` hands out for
 * the locale `de` after a dynamic import. Each version has a `##` heading with its date, a `###`
 * motto and a list of points, and a `---` line parts it from the next. New versions go on top,
 * below the title, in the same shape.
 */
export const CHANGELOG_DE = `# Änderungsprotokoll

## v1.21.0 (2026-12-24)
### Anderen schreiben, und uns
- **Nachrichten** mit anderen und mit unserem Team, auch mit Bildern. Was du ohne Netz schreibst, geht später in der richtigen Reihenfolge hinaus.
- **Mitteilungen** öffnen, worum es geht, auch wenn die App geschlossen war.
- Neues von den Machern, kurze Tipps und ein Ort für deine Wünsche.
- Ziele, Abos, Gesundheit und der Kühlschrank haben eigene Seiten.

---

## v1.20.0 (2026-12-24)
### Zeit, die man sieht
- Der **Fokus-Timer** ist ein Ring auf einer Uhr. Stelle die Dauer am Zifferblatt ein, und drehe das Handy für den Vollbildmodus.
- Der **Kalender** zeigt Tag, Woche und Monat, und Aufgaben lassen sich ziehen.
- **Gewohnheiten** haben eigene Tage, ein Jahr auf einen Blick und Erinnerungen, und ein ausgelassener Tag ist nur ein ausgelassener Tag.

---

## v1.19.0 (2026-12-23)
### Sag es, und der Kopf ist frei
- Erzähl dem **Chat**, was dir einfällt, getippt oder gesprochen: Daraus wird eine Aufgabe, eine Gewohnheit oder eine Fokuszeit.
- Zu groß zum Anfangen? Corvanta teilt eine Aufgabe in **kleine Schritte**.
- Alles öffnet sich sofort und läuft auch **ohne Netz**.
`;
