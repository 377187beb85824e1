export default {
  day_start: {
    title: 'Tagesstart-Zeit',
    preview_text: 'Ein neuer Tag beginnt um {{startTime}} und endet um {{startTime}} am nächsten Tag',
    save_success_desc: 'Tagesstart-Zeit wurde auf {{time}} aktualisiert',
  },
};
