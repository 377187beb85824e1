/**
 * Words direct messaging: the entry point, the conversation list, user search and a feedback chat.
 * Feedback types and automatic replies pair up by suffix, so feedback_bug goes with
 * auto_reply_bug, and a new type needs both strings. The bug and feature replies hold numbered
 * questions inside one string, and their line breaks keep the questions apart. An empty list, an
 * empty conversation and a search without results each have their own text, so none of them reads
 * like a load failure.
 */
export default {
  dm: {
    entry_title: 'Direct Messages',
    entry_desc: 'Chat with other Corvanta users.',
    list_title: 'Direct Messages',
    list_empty_title: 'No conversations yet',
    list_empty_subtitle: 'Search for users to start a conversation.',
    list_load_failed_title: 'Unable to load messages',
    list_load_failed_desc: 'Please try again later.',
    unknown_user: 'Unknown user',
    no_messages: 'No messages yet',
    search_placeholder: 'Search by name or email',
    search_no_results: 'No users found',
    create_failed_title: 'Unable to start conversation',
    create_failed_desc: 'Please try again later.',
    feedback_bug: 'Report Bug',
    feedback_feature: 'Feature Request',
    feedback_other: 'Other',
    auto_reply_bug:
      'Thanks for your feedback! Please describe the issue in detail:\n\n1. What is the problem?\n2. How can we reproduce it?\n3. What is the expected behavior?\n\nScreenshots are welcome!',
    auto_reply_feature:
      "Thanks for your suggestion! Please describe the feature you'd like:\n\n1. What do you want to achieve?\n2. What problem would this solve for you?\n\nYour ideas matter to us!",
    auto_reply_other: 'Hi! How can I help you? Feel free to share your questions or thoughts.',
    select_feedback_type: 'Select feedback type',
  },
};
