export default {
  weekly_report_example: {
    days: {
      mon: '周一',
      tue: '周二',
      wed: '周三',
      weekend: '周末',
    },
    summary: {
      greeting: '本周总结准备好了',
      what_happened: '你的周报正在准备中。重新生成一份，就能看到完整分析。',
      data_insight: '生成成功后，这里会出现数据洞察。',
      highlight_1: '专注时长创下本周新高',
      highlight_2: '作息稳定，每天都跟上了节奏',
    },
    projects: {
      main: '主要项目',
      learning: '学习计划',
    },
    daily: {
      day_1: '开局不错，忙起来之前就完成了两个任务。',
      day_2: '深度专注的一天，完成了本周最长的一次专注。',
      day_3: '精力差了点，重要的事还是往前推进了。',
    },
    insights: {
      pattern_title: '早上是你的黄金时间',
      pattern_content: '大部分专注都在中午之前完成。',
      strength_title: '你总能重新开始',
      strength_content: '状态不好的那天过后，第二天一早你就接着做了。',
    },
    data_insights: {
      top_task_1: '起草方案',
      top_task_2: '评审设计稿',
      top_task_3: '学完第三课',
    },
    next_week: {
      summary: '下周有两件要紧事，其他时间都留了余地。大块任务之间，记得给自己喘口气。',
      task_1: '发出方案',
      task_2: '准备演示',
      task_3: '好好散个步',
      suggestion_1: '把最难的任务放在早上第一个小时。',
      suggestion_2: '空出一个下午，留给临时冒出来的事。',
      reminder: '一步一步来，你做得很好。',
    },
  },
};
