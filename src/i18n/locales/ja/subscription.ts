/**
 * Covers subscription tracking in Japanese: list, form, reminders, price units, history and
 * spending. The actions words are fragments for subscription_status_updated, so 再開 yields
 * "サブスクリプションが再開されました"; they must stay nouns that can take されました. Renewal dates have separate
 * wording for today and tomorrow, with a days count for the rest. In detail.event, paused and
 * resumed read as cancelling and subscribing again, unlike the temporary stop in actions.paused.
 * The cancel hint divides money by date: charges before it count as spending, later renewals as
 * savings.
 */
export default {
  subscription: {
    title: 'サブスクリプション管理',
    active_subscriptions: '{{count}}個のアクティブなサブスクリプション',
    cost_converted_note: '費用は現在の為替レートで{{currency}}に換算されています',
    billing_today: '今日更新',
    billing_tomorrow: '明日更新',
    billing_in_days: '{{days}}日後に更新',
    overview: {
      renewing_soon: '7日以内に更新',
    },
    actions: {
      reactivated: '再開',
      paused: '一時停止',
      subscription_status_updated: 'サブスクリプションが{{status}}されました',
    },
    form: {
      add_title: 'サブスクを記録',
      delete_confirm_message:
        'サブスクリプション「{{name}}」を削除してもよろしいですか？この操作は元に戻せません。',
    },
    reminder: {
      title: '更新リマインダー',
      lead_placeholder: '0-30',
      summary: '更新 {{days}} 日前の {{time}} にお知らせします',
    },
    billing_cycles: {
      monthly: '月次',
      yearly: '年次',
      once: '買い切り',
    },
    currency_names: {
      usd: '米ドル',
      cny: '人民元',
      eur: 'ユーロ',
      jpy: '日本円',
      gbp: '英ポンド',
      krw: '韓国ウォン',
      hkd: '香港ドル',
    },
    per: {
      monthly: '/月',
      yearly: '/年',
      once: '買い切り',
    },
    countdown: {
      today: '今日',
      tomorrow: '明日',
      days: '{{days}}日',
    },
    ai_tip: {
      description:
        '契約中のサービスと更新日を Corvanta に伝えるだけ。Corvanta がリマインドし、出費の節約を手伝います。',
      prompt: 'サブスクを追加して：',
    },
    detail: {
      reminder_value: '{{days}} 日前 · {{time}}',
      saved: 'Corvanta で節約',
      charges: '{{count}} 回の請求',
      mark_cancelled: '解約済みにする',
      resubscribe: '再契約',
      change: '{{field}}を {{from}} から {{to}} に変更',
      notes_changed: 'メモを編集',
      ends_ahead: '{{date}} に利用終了',
      event: {
        started: '{{name}} を契約',
        purchased: '{{name}} を購入',
        created: '記録を追加',
        paused: '{{name}} を解約',
        resumed: '{{name}} を再契約',
        ended: '{{name}} の契約が終了しました',
      },
      cancel_sheet: {
        title: '{{name}} を解約',
        hint: '{{date}} より前の料金は支出に、それ以降の更新分は節約額に計上されます。',
      },
    },
    privacy: {
      hide: '金額を隠す',
    },
    stats: {
      title: '支出',
      window: '過去 {{count}} か月',
    },
  },
};
