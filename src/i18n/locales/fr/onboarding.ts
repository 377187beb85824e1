/**
 * Words onboarding progress and the breakdown result in French; current 2 and total 4 give "Étape
 * 2 sur 4".
 */
export default {
  onboarding: {
    step3_result: {
      success_message: 'Décomposée en {{count}} étapes concrètes',
    },
    progress: {
      step: 'Étape {{current}} sur {{total}}',
    },
  },
};
