/**
 * Words the yearly recap in Vietnamese, from cover to closing. The year on the cover is the one
 * reviewed, whereas the closing's year is when to meet again. The focus label ends in a space
 * because more text follows it.
 */
export default {
  year_review: {
    title: 'Nhìn Lại Một Năm',
    banner_subtitle: 'Xem hành trình {{year}} của bạn',
    share_title: 'Nhìn Lại Năm {{year}} Của Tôi',
    focus_certificate: 'CHỨNG NHẬN TẬP TRUNG',
    cover: {
      greeting: 'Xin chào, {{nickname}}',
      subtitle: 'Đây là {{year}} của bạn',
    },
    focus: {
      mainly_on: 'Chủ yếu vào: ',
      hours_unit: 'giờ',
    },
    execution: {
      time_saved: 'Tiết kiệm ~{{hours}} giờ mệt mỏi quyết định',
    },
    life: {
      adhd_tax_saved: 'Tiết Kiệm Từ "Thuế ADHD"',
      adhd_tax_source: 'Từ {{count}} đăng ký đã tạm dừng',
    },
    summary: {
      closing: 'Hãy duy trì tập trung, tiếp tục phá vỡ giới hạn của bạn. Hẹn gặp lại vào {{year}}!',
    },
  },
};
