/**
 * Words two dialogs for repeating tasks, each under its own top-level key rather than one named
 * after the file. Editing asks yes or no about future tasks, while deleting names both scopes on
 * its buttons.
 */
export default {
  recurring_edit_dialog: {
    title: 'Update future tasks?',
    yes: 'Yes',
    no: 'No',
  },
  recurring_delete_dialog: {
    title: 'This is a repeating task',
    message: 'Delete just this one, or this and all future ones?',
    this_only: 'Delete this task only',
    all_future: 'Delete all future tasks',
  },
};
