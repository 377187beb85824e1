/**
 * Supplies the Hong Kong Traditional Chinese wording for subscription tracking, from list and form
 * to the event history and spending figures. Double-brace slots are filled by name, so days 3 and
 * time 09:00 turn reminder.summary into 將在續費日前 3 天的 09:00 提醒你; renaming a slot here without its
 * caller leaves it unfilled. billing_cycles and per share the keys monthly, yearly and once, and
 * only the two recurring ones gain a slash in per, because a one-off price has no period.
 * countdown words today and tomorrow separately, which leaves its days template for longer waits.
 * detail.change takes a field label and two values: 價格從 10 改為 12.
 */
export default {
  subscription: {
    title: '訂閱追蹤',
    active_subscriptions: '{{count}} 個活躍訂閱',
    cost_converted_note: '費用已按當前匯率換算為 {{currency}}',
    billing_in_days: '{{days}}天後續費',
    categories: {
      entertainment: '娛樂',
      productivity: '效率工具',
      education: '教育',
      ai: '人工智能',
      cloud: '雲端服務',
      health: '健康',
      shopping: '購物',
      other: '其他',
    },
    overview: {
      renewing_soon: '7天內扣款',
    },
    actions: {
      subscription_status_updated: '訂閱已{{status}}',
    },
    form: {
      add_title: '記錄訂閱',
      delete_confirm_message: '確定要刪除訂閱"{{name}}"嗎？此操作不可撤銷。',
    },
    reminder: {
      lead_placeholder: '0-30',
      summary: '將在續費日前 {{days}} 天的 {{time}} 提醒你',
    },
    billing_cycles: {
      monthly: '月付',
      yearly: '年付',
      once: '一次性',
    },
    currency_names: {
      usd: '美元',
      cny: '人民幣',
      eur: '歐元',
      jpy: '日圓',
      gbp: '英鎊',
      krw: '韓元',
      hkd: '港幣',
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
      description: '直接告訴 Corvanta 你訂閱了什麼服務、什麼時候續費，Corvanta 會提醒你，幫你節省開支。',
      prompt: '幫我新增訂閱：',
    },
    detail: {
      reminder_value: '提前 {{days}} 天 · {{time}}',
      saved: 'Corvanta 幫你省下',
      charges: '{{count}} 次扣款',
      change: '{{field}}從 {{from}} 改為 {{to}}',
      ends_ahead: '服務將於 {{date}} 結束',
      event: {
        started: '開通了 {{name}}',
        purchased: '購買了 {{name}}',
        created: '新增了記錄',
        paused: '取消了 {{name}} 會員',
        resumed: '重新開通了 {{name}} 會員',
        ended: '{{name}} 訂閱已結束',
      },
      fields: {
        name: '名稱',
        price: '價格',
        currency: '貨幣',
        billingCycle: '週期',
        startDate: '開始日期',
        category: '分類',
        notes: '備註',
      },
      cancel_sheet: {
        title: '取消 {{name}}',
        hint: '{{date}} 之前的費用計入支出，之後的續費計入已節省。',
      },
    },
    stats: {
      title: '支出',
      window: '近 {{count}} 個月',
      uncategorized: '未分類',
    },
  },
};
