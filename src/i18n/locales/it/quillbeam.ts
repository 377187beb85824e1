/**
 * Gives Italian setup instructions for linking the desktop app with a token. The trailing space in
 * step2_prefix separates it from step2_link, and the ** markers and \n are part of the text.
 */
export default {
  quillbeam: {
    title: 'Lavoro',
    step1: 'Assicurati di poter eseguire **Claude Code** sul tuo computer',
    step2_prefix: 'Scarica ',
    step2_link: 'Quillbeam Desktop',
    step4: 'Incolla il token in Quillbeam Desktop',
    token_generated_desc:
      'Incolla questo token nelle impostazioni di Quillbeam Desktop.\nIl token viene mostrato solo una volta!',
    offline_badge: 'Offline',
    directory_switched_notice: 'Directory cambiata in: {{directory}}',
  },
};
