/**
 * Carries the Japanese text of the onboarding steps, including sample content. The fridge,
 * subscription and habit items in step4 are finished display strings, with emoji, amounts and days
 * written in rather than filled by placeholders. step3_result reports how many steps a task was
 * split into, and progress.step shows the position, such as "ステップ 2 / 5".
 */
export default {
  onboarding: {
    step1: {
      greeting: 'こんにちは！私はあなたのAI集中パートナーです。',
    },
    step2: {
      title: '今日はどの「脳の穴」を修復しますか？',
      pain_lifeos: '「ADHD税」を避ける',
    },
    step3: {
      hint: '完成したいタスクを教えてください。例：「明日の午後3時に会議」',
      try_these: 'これを試してみて：',
      example_email: '📧 3日も無視してるメール',
    },
    step3_result: {
      success_message: '{{count}}つの実行可能なステップに分解しました',
    },
    step4: {
      fridge_item1: '🥛 牛乳 - 残り3日',
      fridge_item2: '🥚 卵 - 残り5日',
      fridge_item3: '🍎 りんご - 残り7日',
      subscription_item1: 'Netflix - ¥1,500/月',
      subscription_item2: 'Spotify - ¥1,000/月',
      subscription_item3: 'ChatGPT - ¥2,000/月',
      habit_item1: '🏃 ランニング 3km',
      habit_item2: '📚 読書 20分',
    },
    step5: {
      cta_button: 'Rudoモードを開始',
    },
    progress: {
      step: 'ステップ {{current}} / {{total}}',
    },
  },
};
