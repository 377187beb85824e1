/**
 * Holds the French release notes as one Markdown string, loaded for the locale `fr`. The versions
 * and the order of their points match the English notes, so a change to one point has its
 * counterpart at the same place there. Nothing checks this: the constant is a plain string, and a
 * version left out here would simply not be shown to French readers.
 */
export const CHANGELOG_FR = `# Journal des modifications

## v1.21.0 (2026-12-24)
### Écrire aux autres, et à nous
- Des **messages** avec d’autres personnes et avec notre équipe, images comprises. Ce que vous écrivez sans réseau part plus tard, dans l’ordre.
- Les **notifications** ouvrent ce dont elles parlent, même si l’application était fermée.
- Les nouvelles de l’équipe, un guide de conseils courts et un endroit pour vos souhaits.
- Les objectifs, les abonnements, la santé et le frigo ont leurs propres écrans.

---

## v1.20.0 (2026-12-24)
### Le temps devient visible
- Le **minuteur de concentration** est un anneau sur une horloge. Tournez le cadran pour régler la durée, et le téléphone pour le plein écran.
- Le **calendrier** montre le jour, la semaine et le mois, et les tâches se déplacent du doigt.
- Les **habitudes** ont leurs jours, une vue de l’année et des rappels ; un jour manqué n’est qu’un jour manqué.

---

## v1.19.0 (2026-12-23)
### Dites-le, et l’esprit se libère
- Confiez au **chat** ce qui vous vient, à l’écrit ou à voix haute : cela devient une tâche, une habitude ou une séance de concentration.
- Trop gros pour commencer ? Corvanta découpe une tâche en **petites étapes**.
- Tout s’ouvre aussitôt et fonctionne **sans réseau**.
`;
