/**
 * Fills a sample weekly report with fixed Taiwan text; without slots, nothing in it reflects real
 * activity. Numbered keys keep related entries in step: day_1 to day_3 tell a small story of a
 * strong start, deep focus and lower energy, which the insight about starting again then picks up.
 */
export default {
  weekly_report_example: {
    days: {
      mon: '週一',
      tue: '週二',
      wed: '週三',
      weekend: '週末',
    },
    summary: {
      greeting: '本週總結準備好了',
      what_happened: '週報正在準備中。生成新的報告，就能看到完整分析。',
      data_insight: '生成後，洞察會顯示在這裡。',
      highlight_1: '專注時長創下本週新高',
      highlight_2: '每天都維持穩定的節奏',
    },
    projects: {
      main: '主要專案',
      learning: '學習計劃',
    },
    daily: {
      day_1: '開場很漂亮：趕在忙起來之前，先完成了兩個任務。',
      day_2: '深度專注的一天，本週最長的一次專注就在今天。',
      day_3: '精力低了些，重要的事還是往前推進了。',
    },
    insights: {
      pattern_title: '早上最有效率',
      pattern_content: '你大部分的專注都在中午前完成。',
      strength_title: '你總能重新開始',
      strength_content: '步調慢的一天過後，隔天早上你又接著做了。',
    },
    data_insights: {
      top_task_1: '撰寫提案初稿',
      top_task_2: '檢視設計稿',
      top_task_3: '完成第三課',
    },
    next_week: {
      summary: '下週有兩件重點，行程裡也留了餘裕。大塊工作之間，記得給自己喘口氣。',
      task_1: '寄出提案',
      task_2: '準備展示',
      task_3: '好好散個步',
      suggestion_1: '把最難的任務放在早上第一個小時。',
      suggestion_2: '留一個下午，給臨時冒出來的事。',
      reminder: '一步一步來，你做得很好。',
    },
  },
};
