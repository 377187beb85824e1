export default {
  about: {
    title: 'About Corvanta',
    tagline: 'AI companion designed specifically for ADHD and busy minds',
    version: {
      label: 'Version {{version}}',
    },
    mission: {
      title: '🎯 Our Mission',
      description: 'Description',
    },
    features: {
      title: '✨ How Corvanta AI Helps',
      clear_mind: 'Clear mind',
      crush_procrastination: 'Crush procrastination',
      find_flow: 'Find flow',
      life_copilot: 'Life copilot',
      visualize_progress: 'Visualize progress',
    },
    personal_note: {
      title: '💪 Personal Note',
      description: 'Description',
    },
    changelog: {
      title: '📝 Changelog',
      load_failed: 'Load failed, please try again later',
    },
    contact: {
      title: '📧 Contact Us',
      description: 'Description',
      website_label: 'Website:',
      email_label: 'Email:',
      email: 'Email',
      website_copied: 'Website copied to clipboard',
      email_copied: 'Email copied to clipboard',
      copy_failed: 'Copy failed',
    },
  },
};
