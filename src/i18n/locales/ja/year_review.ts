/**
 * Words the yearly review slides and the honorary titles a user can receive. Some strings are only
 * the tail of a phrase: message_count has no placeholder and reads on from a number displayed
 * before it, as does hours_unit. The greeting attaches さん to the nickname, so the value should
 * come without an honorific. The closing line says goodbye until the given year, so year there is
 * the coming one.
 */
export default {
  year_review: {
    title: '年間レビュー',
    banner_subtitle: '{{year}}年の軌跡を見る',
    share_title: '私の{{year}}年間レビュー',
    focus_certificate: '集中の認定証',
    cover: {
      greeting: '{{nickname}}さん、こんにちは',
      subtitle: 'これがあなたの{{year}}年',
    },
    focus: {
      mainly_on: '主な作業：',
      hours_unit: '時間',
      tasks_per_day: '1日あたりのタスク',
    },
    execution: {
      time_saved: '約{{hours}}時間の意思決定コストを節約',
    },
    conversation: {
      message_count: '回の対話',
    },
    life: {
      adhd_tax_saved: 'ADHD税を節約',
      adhd_tax_source: '{{count}}件の停止中サブスクから',
    },
    summary: {
      closing: '集中力を保ち、自分を超え続けよう。{{year}}年にまた会いましょう！',
    },
    titles: {
      focus_master: '集中マスター',
      task_crusher: 'タスククラッシャー',
      habit_warrior: '習慣ウォリアー',
      conversation_pioneer: '会話パイオニア',
      life_organizer: 'ライフオーガナイザー',
      voice_pioneer: 'ボイスパイオニア',
      decompose_expert: '分解エキスパート',
      rising_star: 'ライジングスター',
    },
  },
};
