/**
 * German text for the daily report screen, including the message sent along when the cover is
 * shared.
 */
export default {
  daily_report: {
    title: 'Tagesbericht',
    share_cover_message: 'Ich habe gerade das heutige Journal-Titelbild in Corvanta erstellt',
    generated_at: 'Erstellt am: {{date}}',
    copy_markdown: 'Markdown kopieren',
  },
};
