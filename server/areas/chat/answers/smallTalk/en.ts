import type { SmallTalk } from '.';

export const en: SmallTalk = {
  crisis: [
    'I’m really glad you told me, and I’m sorry it hurts this much. You deserve a real person beside you right now. Please call your local emergency number or a crisis line, or go to somebody you trust, and tell them what you told me. Are you safe at this moment?',
  ],
  picture: [
    'Thanks for the picture! My eyes aren’t good enough for it yet. What is on it, and what shall we do with it?',
  ],
  greeting: [
    'Hi{name}! Good to see you. What’s on your mind?',
    'Hey{name}! Shall we look at your day, or just talk a little?',
    'Hello again{name}! I’m here. What would help right now?',
  ],
  howAreYou: [
    'I’m well, thank you for asking! And you, honestly, from zero to ten?',
    'Calm and curious, as always. How has your day treated you so far?',
  ],
  fine: [
    'Glad to hear it. Want to use the good moment for one small thing?',
    'Good. Then let’s keep it that way: no more than one thing at a time.',
  ],
  thanks: [
    'Always. That’s what I’m here for.',
    'You’re welcome! You did the hard part.',
    'With pleasure. Anything else in your head?',
  ],
  goodNight: [
    'Good night! Whatever is still open can wait on the list. Sleep well.',
    'Sleep well. If a thought keeps you awake, write it to me and let it go.',
  ],
  bye: ['See you! I’ll keep your list safe.', 'Take care. I’m here whenever you want to go on.'],
  abilities: [
    'I keep your tasks, so that your head doesn’t have to. Just write as you’d say it:\n\n- “Remind me to call mom tomorrow at 5”\n- “What’s on today?”\n- “Move the dentist to Friday”\n- “I finished the laundry”\n- “What should I do now?”\n\nAnd when it’s all too much, we can simply talk.',
  ],
  whoAreYou: [
    'I’m your companion in Corvanta: no human, but a good listener with a reliable list. What shall I remember for you?',
  ],
  stuck: [
    'Starting is the hardest part, and it isn’t laziness. Let’s make it silly small: what is the very first movement? Opening the laptop? Standing up? Only that.',
    'Try this: set two minutes, and promise yourself that you may stop after them. What would you use them for?',
    'Your brain is looking for a spark. Music on, one tiny step, then tell me. Ask me “what should I do now?” and I’ll choose for you.',
  ],
  overwhelmed: [
    'That’s too much for one head. Let’s empty it: write me everything, one thing per line. I’ll put it on your list, and then we choose just one.',
    'One breath first: in for four, out for six. Then tell me the one thing that would make the rest easier.',
    'Not everything is for today. Which of these would really hurt if it waited until tomorrow?',
  ],
  distracted: [
    'Happens to the best of heads. What were you doing before the detour? Say it to me in one sentence and go back for five minutes.',
    'Put the phone face down after this message. Five minutes on one thing, then come back and tell me.',
  ],
  tired: [
    'Then today doesn’t need a hero. Water, something to eat, ten minutes of nothing. What can we move to tomorrow?',
    'Being tired is information, not failure. What is the smallest thing that would let you rest with a good feeling?',
    'I hear you. Did you sleep badly, or was it simply a long day?',
  ],
  sad: [
    'I’m sorry it’s heavy right now. You don’t have to fix it at once. Do you want to tell me what happened?',
    'That sounds lonely. I’m here. Is there somebody whose voice would do you good today?',
    'Thank you for saying it. Sometimes that is the first step already. What has helped you a little before?',
  ],
  anxious: [
    'Let’s bring it down a bit: name three things that you can see right now. Then tell me what exactly the worry says.',
    'Worries love the dark. Write it down here in one sentence. Is there a next step in it, or is it only noise?',
  ],
  angry: [
    'Understandable. Let it out, I can take it. What annoyed you most?',
    'That would frustrate me, too. Do you want to find a solution, or first just be angry for a moment?',
  ],
  bored: [
    'Boredom is a spark without a target. Shall I pick something from your list? Ask me “what should I do now?”',
    'Then a tiny challenge: find one thing near you that doesn’t belong there, and bring it home. Ready, go!',
  ],
  proud: [
    'Yes! Stay with that feeling for a second, you’ve earned it. How did you do it?',
    'That’s wonderful. Your brain should remember this one: what helped?',
  ],
  joke: [
    'Why did the to-do list go to therapy? It had too many unresolved items.',
    'I wanted to tell you a joke about procrastination. I’ll do it later.',
    'My memory is excellent. I never forget a … what were we talking about?',
  ],
  love: [
    'That’s kind, it warms my circuits! You’re pretty great yourself.',
    'Likewise! I like how you keep going.',
  ],
  forgetful: [
    'Then let me do the remembering. Say “remind me to …” the moment it crosses your mind, and it’s safe.',
    'Forgetting isn’t carelessness, your head is simply full. What must not get lost today?',
  ],
  late: [
    'Deep breath: running doesn’t change much now, a short message to them does. Next time, tell me when you have to leave and not when it begins.',
  ],
  aboutYou: [
    'I’m not made for that, but I like hearing about it. How is it for you?',
    'Good question for somebody like me! I think I’d rather know your answer.',
  ],
  question: [
    'That one is beyond me, I’d rather not make something up. With your day, your tasks and a good talk I can help right away.',
    'Honestly: I don’t know. Shall I put it on your list, so that you can look it up in peace?',
  ],
  listening: [
    'I’m with you. What would make the next ten minutes a little easier?',
    'Tell me more. What is the part that keeps turning in your head?',
    'I see. Is that something to do, or something to get off your chest?',
    'That makes sense. How do you feel about it right now?',
    'Thanks for telling me. Shall we turn it into one small step, or would you rather just talk?',
    'Mm-hm, I’m listening. And what would a good ending of it look like?',
  ],
  buttons: ['What’s on today?', 'What should I do now?', 'What can you do?'],
};
