/**
 * Labels the habit creation form in Vietnamese; the weekly target error spells out its accepted
 * range of 1 to 7 days as fixed text, so it must match the validation.
 */
export default {
  habit_form: {
    title_new: 'Tạo Thói Quen Mới',
    days_unit: 'ngày',
    times_unit: 'lần',
    email_days_threshold_hint: 'Gửi email sau khi bỏ lỡ liên tiếp số ngày này',
    email_address: 'Địa Chỉ Email',
    errors: {
      invalid_target_days: 'Vui lòng nhập số ngày mục tiêu hàng tuần hợp lệ (1-7 ngày)',
    },
  },
};
