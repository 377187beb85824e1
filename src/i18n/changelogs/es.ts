/**
 * Holds the Spanish release notes as one Markdown string, loaded for the locale `es`. It is a
 * template literal, so a backtick in the text would end it and a dollar sign before an opening
 * brace would start an expression; both need a backslash. The title follows the opening backtick
 * directly, which keeps an empty line from the start of the text.
 */
export const CHANGELOG_ES = `# Registro de cambios

## v1.21.0 (2026-12-24)
### Escribe a otras personas y a nuestro equipo
- **Mensajes** con otras personas y con nuestro equipo, también con imágenes. Lo que escribes sin conexión sale después, en su orden.
- Las **notificaciones** abren aquello de lo que tratan, aunque la aplicación estuviera cerrada.
- Novedades del equipo, una guía de consejos breves y un lugar para tus deseos.
- Los objetivos, las suscripciones, la salud y la nevera tienen sus propias pantallas.

---

## v1.20.0 (2026-12-24)
### Tiempo que se ve
- El **temporizador de concentración** es un anillo sobre un reloj. Gira la esfera para fijar la duración y el teléfono para verlo a pantalla completa.
- El **calendario** muestra el día, la semana y el mes, y las tareas se mueven arrastrándolas.
- Los **hábitos** tienen sus días, el año de un vistazo y recordatorios; un día perdido es solo un día perdido.

---

## v1.19.0 (2026-12-23)
### Dilo y despeja la mente
- Cuéntale al **chat** lo que se te ocurra, por escrito o de voz, y será una tarea, un hábito o una sesión de concentración.
- ¿Demasiado grande para empezar? Corvanta divide una tarea en **pasos pequeños**.
- Todo se abre al instante y funciona **sin conexión**.
`;
