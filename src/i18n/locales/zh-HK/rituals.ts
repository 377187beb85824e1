/**
 * Describes rituals agreed between the user and a named companion, with schedules, styles and
 * sample instructions. Weekday keys run from 1 for Monday to 7 for Sunday, so Sunday is 7 here,
 * not 0. The same name slot can occur wherever the companion is mentioned. An every-third-day
 * greeting at 09:00 reads "每 3 天 09:00". The hints carry the limits of six whole hours for presets
 * and three times for custom rituals, and say that choosing no weekday means every day.
 */
export default {
  rituals: {
    title: '約定',
    description: '這些是你和 {{name}} 的約定。TA 會在約定的時間來找你；關掉某項約定，對應的內容就不再生成。',
    schedule_every_day: '每天 · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: '週一',
    weekday_short_2: '週二',
    weekday_short_3: '週三',
    weekday_short_4: '週四',
    weekday_short_5: '週五',
    weekday_short_6: '週六',
    weekday_short_7: '週日',
    empty_custom: '和 {{name}} 立一條新約定，比如「每天 22:30 提醒我覆盤今天」。',
    daily_report: {
      title: '每日日記',
    },
    meal_recipe: {
      title: '食譜推薦',
      description: '飯點前 1 小時來給你支招吃什麼。',
    },
    checkin: {
      title: '問候',
      summary_daily: '每天 {{times}}',
      summary_every_x_days: '每 {{days}} 天 {{times}}',
      summary_weekly: '每週 {{times}}',
      edit_hint: '想調整問候的時間或語氣？在聊天裏直接告訴 {{name}} 就行。',
    },
    preset: {
      hours_hint: '每天最多 6 個整點時間，按你的時區觸發。',
      style_warm: '溫暖',
      style_professional: '專業',
      style_minimal: '簡潔',
      style_motivational: '鼓勵',
      push_channel: '應用內通知',
      daily_report_instruction_placeholder:
        '告訴 TA 你想要什麼樣的日記，比如：多寫寫情緒變化，少列流水帳，結尾給我一句明天的小建議。',
      meal_recipe_instruction_placeholder:
        '告訴 TA 你的口味和忌口，比如：少辣、不吃香菜，晚餐想清淡點，做兩人份。',
      checkin_instruction_placeholder:
        '告訴 TA 問候時聊什麼，比如：早上幫我確認今天最重要的一件事，晚上就隨便聊聊天。',
    },
    form: {
      times_hint: '每條約定最多 3 個時間點，按你的時區觸發。',
      weekdays_hint: '不選 = 每天。',
    },
  },
};
