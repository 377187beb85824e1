/**
 * Holds the French heading shown for a new habit, under `habit_form`.
 */
export default {
  habit_form: {
    title_new: 'Nouvelle habitude',
  },
};
