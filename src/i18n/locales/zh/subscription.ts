export default {
  subscription: {
    title: '订阅追踪',
    active_subscriptions: '{{count}} 个活跃订阅',
    cost_converted_note: '费用已按当前汇率换算为 {{currency}}',
    billing_in_days: '{{days}}天后续费',
    categories: {
      entertainment: '娱乐',
      productivity: '效率工具',
      education: '教育',
      ai: '人工智能',
      cloud: '云服务',
      health: '健康',
      shopping: '购物',
      other: '其他',
    },
    overview: {
      renewing_soon: '7天内扣费',
    },
    actions: {
      subscription_status_updated: '订阅已{{status}}',
    },
    form: {
      add_title: '记录订阅',
      delete_confirm_message: '确定要删除订阅"{{name}}"吗？此操作不可撤销。',
    },
    reminder: {
      lead_placeholder: '0-30',
      summary: '将在续费日前 {{days}} 天的 {{time}} 提醒你',
    },
    billing_cycles: {
      monthly: '月付',
      yearly: '年付',
      once: '一次性',
    },
    currency_names: {
      usd: '美元',
      cny: '人民币',
      eur: '欧元',
      jpy: '日元',
      gbp: '英镑',
      krw: '韩元',
      hkd: '港币',
    },
    per: {
      monthly: '/月',
      yearly: '/年',
      once: '一次性',
    },
    countdown: {
      today: '今天',
      tomorrow: '明天',
      days: '{{days}} 天',
    },
    ai_tip: {
      description: '直接告诉 Corvanta 你订阅了什么服务、什么时候续费，Corvanta 会提醒你，帮你节省开支。',
      prompt: '帮我添加订阅：',
    },
    detail: {
      reminder_value: '提前 {{days}} 天 · {{time}}',
      saved: 'Corvanta 帮你省下',
      charges: '{{count}} 次扣费',
      change: '{{field}}从 {{from}} 改为 {{to}}',
      ends_ahead: '服务将于 {{date}} 结束',
      event: {
        started: '开通了 {{name}}',
        purchased: '购买了 {{name}}',
        created: '添加了记录',
        paused: '取消了 {{name}} 会员',
        resumed: '重新开通了 {{name}} 会员',
        ended: '{{name}} 订阅已结束',
      },
      fields: {
        name: '名称',
        price: '价格',
        currency: '货币',
        billingCycle: '周期',
        startDate: '开始日期',
        category: '分类',
        notes: '备注',
      },
      cancel_sheet: {
        title: '取消 {{name}}',
        hint: '{{date}} 之前的费用计入支出，之后的续费计入已节省。',
      },
    },
    stats: {
      title: '支出',
      window: '近 {{count}} 个月',
      uncategorized: '未分类',
    },
  },
};
