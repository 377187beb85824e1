export default {
  change_email: {
    description_title: 'E-Mail-Adresse ändern',
  },
};
