/**
 * Supplies sample content for a weekly report, written as finished sentences without placeholders.
 * Numbered keys such as day_1 to day_3 and task_1 to task_3 form small lists in order. The pieces
 * describe one imagined week, for example a proposal drafted in data_insights and sent in
 * next_week, so edits should keep them consistent. The summary text says outright that generating
 * a new report brings the detailed analysis.
 */
export default {
  weekly_report_example: {
    days: {
      mon: '月曜日',
      tue: '火曜日',
      wed: '水曜日',
      weekend: '週末',
    },
    summary: {
      greeting: '今週のまとめができました',
      what_happened: '週間レポートを準備しています。新しく生成すると、詳しい分析が見られます。',
      data_insight: 'レポートが生成されると、ここにインサイトが表示されます。',
      highlight_1: '集中時間が今週の最高を記録',
      highlight_2: '毎日続いた、安定したリズム',
    },
    projects: {
      main: 'メインプロジェクト',
      learning: '学習計画',
    },
    daily: {
      day_1: '週の好スタート、タスクが順調に進行。',
      day_2: '深く集中できた日。今週いちばん長いセッションを記録。',
      day_3: 'エネルギーは控えめ。それでも大切なことは前に進めた。',
    },
    insights: {
      pattern_title: '朝が得意な時間',
      pattern_content: '集中した作業の多くは、午前中に終わっています。',
      strength_title: '戻ってこられる力',
      strength_content: 'ペースが落ちた翌朝には、もう再開できています。',
    },
    data_insights: {
      top_task_1: '提案書の下書き',
      top_task_2: 'デザインの確認',
      top_task_3: 'レッスン3を終える',
    },
    next_week: {
      summary: '来週の優先事項は2つ、まわりには余裕あり - 大きな予定の間には、ひと息つける時間を残しておきましょう。',
      task_1: '提案書を送る',
      task_2: 'デモの準備',
      task_3: 'ゆっくり長めの散歩',
      suggestion_1: 'いちばん難しいタスクは、朝の最初の1時間に。',
      suggestion_2: '午後を1回、急な用事のために空けておく。',
      reminder: 'ペースを守って、一歩ずつ進みましょう。',
    },
  },
};
