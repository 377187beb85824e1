/**
 * Provides Japanese text for the household cabinet: item types, counting units, usage periods,
 * stock alerts and item states. Units are Japanese counters, so bottle and tube share the same
 * word, and the displayed text cannot identify the unit key. Period keys such as 1_week are quoted
 * because a bare property name cannot start with a digit. With days 5, days_left reads "残り5日".
 */
export default {
  cabinet: {
    total_items: '{{count}}件のアイテム',
    empty_cabinet_title: 'キャビネットは空です',
    alerts_critical: '{{count}}件のアイテムに注意が必要です',
    alerts_warning: '{{count}}件のアイテムが残り少なくなっています',
    daysRemaining: '残り{{days}}日',
    types: {
      daily_necessities: '日用品',
      cosmetics: '化粧品',
      medicine: '薬',
      cleaning: '掃除用品',
      personal_care: 'パーソナルケア',
      office: '文房具',
      other: 'その他',
    },
    units: {
      piece: '個',
      item: '点',
      box: '箱',
      bottle: '本',
      bag: '袋',
      pack: 'パック',
      tube: '本',
      roll: '巻',
      set: 'セット',
    },
    consumption_options: {
      '1_week': '1週間',
      '2_weeks': '2週間',
      '1_month': '1ヶ月',
      '2_months': '2ヶ月',
      '3_months': '3ヶ月',
      '6_months': '6ヶ月',
      '1_year': '1年',
    },
    item: {
      days_left: '残り{{days}}日',
      depletes_in_days: 'あと{{days}}日で使い切り',
      expires_in_days: '{{days}}日後に期限切れ',
    },
    status: {
      active: '使用中',
      empty: '使い切り',
      archived: 'アーカイブ済み',
    },
    form: {
      add_title: 'アイテムを追加',
    },
    category_form: {
      edit_title: 'カテゴリを編集',
    },
  },
};
