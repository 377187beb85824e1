export default {
  timezone_reminder: {
    title: '⏰ Zeitzonen-Abweichung erkannt',
    timezone_updated: 'Deine Zeitzone wurde auf {{timezone}} aktualisiert',
  },
};
