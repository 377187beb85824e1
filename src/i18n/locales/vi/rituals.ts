/**
 * Describes scheduled rituals in Vietnamese, with their summaries, hints and form labels. Weekday
 * keys run from 1 for Monday to 7 for Sunday, while the Vietnamese short names are one ahead: key
 * 1 is "T2", key 6 is "T7", and key 7 is "CN". Days and times arrive as ready-made text, so "T2,
 * T4" and "08:00" give "T2, T4 · 08:00". The limits of six and three times are part of the hints.
 */
export default {
  rituals: {
    title: 'Hẹn ước',
    description:
      'Đây là những hẹn ước giữa bạn và {{name}}. {{name}} sẽ đến vào thời gian đã hẹn; tắt một hẹn ước thì nội dung đó sẽ không được tạo nữa.',
    schedule_every_day: 'Mỗi ngày · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: 'T2',
    weekday_short_2: 'T3',
    weekday_short_3: 'T4',
    weekday_short_4: 'T5',
    weekday_short_5: 'T6',
    weekday_short_6: 'T7',
    weekday_short_7: 'CN',
    empty_custom: 'Tạo một hẹn ước mới với {{name}}, ví dụ "nhắc mình nhìn lại một ngày lúc 22:30".',
    daily_report: {
      title: 'Nhật ký hằng ngày',
    },
    meal_recipe: {
      title: 'Gợi ý món ăn',
    },
    checkin: {
      title: 'Lời chào hỏi',
      summary_daily: 'Mỗi ngày lúc {{times}}',
      summary_every_x_days: 'Mỗi {{days}} ngày lúc {{times}}',
      summary_weekly: 'Mỗi tuần lúc {{times}}',
      edit_hint: 'Muốn đổi giờ hoặc giọng điệu? Cứ nói với {{name}} trong trò chuyện.',
    },
    supervision: {
      title: 'Giám sát công việc',
    },
    preset: {
      hours_hint: 'Tối đa 6 khung giờ mỗi ngày, vào giờ chẵn, theo múi giờ của bạn.',
      email_channel: 'Email',
    },
    form: {
      instruction_label: 'Bạn muốn AI làm gì?',
      times_hint: 'Tối đa 3 mốc giờ cho mỗi hẹn ước, theo múi giờ của bạn.',
      weekdays_hint: 'Không chọn = mỗi ngày.',
    },
  },
};
