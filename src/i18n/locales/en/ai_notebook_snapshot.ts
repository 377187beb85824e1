/**
 * Words the weekly notebook snapshot in English, from its card and archive list to the single
 * snapshot screen. The error texts keep a missing week parameter, an unknown snapshot and a failed
 * load apart.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 Weekly Notebook Snapshot',
    view_snapshot: 'View Snapshot',
    archive_button: '📚 Snapshot Archive',
    archive_title: 'Notebook Snapshot Archive',
    archive_empty_title: 'No snapshots yet',
    archive_empty_subtitle: 'Your first weekly snapshot will arrive next Monday.',
    snapshot_screen_title: 'Notebook Snapshot',
    highlights_label: 'Week Highlights',
    error_missing_week: 'Missing week parameter',
    error_not_found: 'Snapshot not found',
    error_load_failed: 'Failed to load snapshot',
    button_back: 'Back',
  },
};
