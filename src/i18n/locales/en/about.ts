export default {
  about: {
    title: 'About Corvanta',
    tagline: 'AI companion designed specifically for ADHD and busy minds',
    version: {
      label: 'Version {{version}}',
    },
    mission: {
      title: '🎯 Our Mission',
      description:
        "Corvanta is an AI companion for ADHD and busy minds: you chat, and it helps you manage your tasks and find your focus.\n\nHi, I'm Robin, and I have ADHD. For years I bought planners, filled three pages and lost them under the next good intention. I knew what I wanted to do; beginning was the hard part, and so was forgiving myself when I didn't.\n\nSo I built the companion I'd been missing: someone who remembers what I say, hands me one small step at a time and never judges. I hope it feels just as warm to you.",
    },
    features: {
      title: '✨ How Corvanta AI Helps',
      clear_mind:
        '• Clear your mind\nSay or type whatever comes up, the way you\'d text a friend. "Remind me to call the dentist tomorrow at ten" is all it takes, and your head is free again.',
      crush_procrastination:
        '• Crush procrastination\nSome tasks are just too big to start. AI breaks them into small, clear steps, and you only ever need to look at the next one.',
      find_flow:
        '• Find your flow\nWork the "Side by Side" way: a focus screen without distractions, and an AI that cheers you on from the first minute to the last.',
      life_copilot:
        "• A co-pilot for daily life\nThe subscription tracker speaks up before the next charge, and the fridge shows what wants eating first. That's two things fewer to keep in mind.",
      visualize_progress:
        "• See how far you've come\nHeatmaps and statistics show the work you've really done, especially on days when it feels like nothing.",
    },
    personal_note: {
      title: '💪 Personal Note',
      description:
        "Building Corvanta changed my own days first. I used to manage about two good hours of work; with small steps and someone beside me, it's now closer to six.\n\nI wish you the same: more done, less guilt, and an evening that's really yours.",
    },
    changelog: {
      title: '📝 Changelog',
      load_failed: 'Load failed, please try again later',
    },
    contact: {
      title: '📧 Contact Us',
      description:
        "We'd love to hear your feedback, questions and suggestions. Write to us any time; we read every message.",
      website_label: 'Website:',
      email_label: 'Email:',
      email: 'support@corvanta.example',
      website_copied: 'Website copied to clipboard',
      email_copied: 'Email copied to clipboard',
      copy_failed: 'Copy failed',
    },
  },
};
