/**
 * Words the path from an overwhelming task to small steps. Spoken input passes through recording,
 * speech recognition and breakdown, each with its own progress and failure text, while typed input
 * needs only the last stage. The result count has a singular form, so 1 gives "1 actionable step"
 * and 4 gives "4 actionable steps". An unfinished breakdown shows progress such as "2 of 5 steps
 * done".
 */
export default {
  task_breakdown: {
    title: 'Task Breakdown',
    instruction:
      'Speak or type a task that feels overwhelming, and AI will break it down into actionable steps',
    hold_to_speak: 'Hold to speak your task',
    recording: 'Recording...',
    transcribing: 'Recognizing speech...',
    decomposing: 'Breaking down task...',
    or_type: 'Or type instead',
    placeholder: 'Enter a task to break down...',
    success: 'Task breakdown complete',
    recording_failed: 'Recording failed, please try again',
    transcribe_failed: 'Could not recognize speech, please try again',
    process_failed: 'Processing failed, please try again',
    coach_tip: 'AI Coach Tip',
    decomposed_count: {
      one: 'Broken down into {{count}} actionable step',
      other: 'Broken down into {{count}} actionable steps',
    },
    new_task: 'Break down new task',
    start_action: 'Start Now',
    target_label: 'TARGET',
    breakdown_label: 'BREAKDOWN',
    continue_last: 'Pick up where you left off',
    continue_progress: '{{done}} of {{total}} steps done',
    view_task: 'View Task',
  },
};
