/**
 * Provides Vietnamese text for tracking household stock: item counts, alerts, units, consumption
 * periods and form titles. Double-brace names are slots filled at lookup, so a translation must
 * keep them exactly as spelled. Vietnamese nouns do not change with number, so one string serves
 * any count; `one_day_left` reads the same as `days_left` filled with 1, "Còn 1 ngày". The
 * consumption keys are quoted because an identifier cannot start with a digit.
 */
export default {
  cabinet: {
    total_items: '{{count}} mục',
    alerts_critical: '{{count}} mục cần chú ý',
    alerts_warning: '{{count}} mục sắp hết',
    daysRemaining: 'Còn {{days}} ngày',
    units: {
      piece: 'cái',
      item: 'mục',
      box: 'hộp',
      bottle: 'chai',
      bag: 'túi',
      pack: 'gói',
      tube: 'tuýp',
      roll: 'cuộn',
      set: 'bộ',
    },
    consumption_options: {
      '1_week': '1 tuần',
      '2_weeks': '2 tuần',
      '1_month': '1 tháng',
      '2_months': '2 tháng',
      '3_months': '3 tháng',
      '6_months': '6 tháng',
      '1_year': '1 năm',
    },
    item: {
      one_day_left: 'Còn 1 ngày',
      days_left: 'Còn {{days}} ngày',
      depletes_in_days: 'Còn {{days}} ngày là hết',
      expires_in_days: 'Hết hạn sau {{days}} ngày',
    },
    form: {
      add_title: 'Thêm Vật Phẩm',
    },
    category_form: {
      edit_title: 'Sửa Danh Mục',
    },
  },
};
