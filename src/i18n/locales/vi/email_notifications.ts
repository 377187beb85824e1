/**
 * Describes the notification switches in Vietnamese, divided into an in-app section and an email
 * section. Keys ending in `_push` belong to the in-app side and the same names without the suffix
 * to email. Daily reports, subscription reports and renewal reminders exist on both sides, while
 * habit inactivity, product updates and blog digests are email only. Subscription reports and
 * renewal reminders carry identical titles in both sections, so the section heading and
 * description are what tell them apart. The descriptions also state limits: turning off one
 * channel leaves the other alone, journals are still created when delivery is off, and per-habit
 * reminder emails are controlled in the habit's own settings.
 */
export default {
  email_notifications: {
    title: 'Thông báo qua email',
    description:
      'Chỉ quản lý thông báo qua email; thông báo trong ứng dụng không bị ảnh hưởng. Email nhắc check-in theo từng thói quen được quản lý trong cài đặt của thói quen đó. Bạn cũng có thể hủy đăng ký bằng một cú nhấp qua liên kết ở cuối mỗi email.',
    toggle_failed: 'Cập nhật cài đặt thất bại',
    hub_title: 'Quản lý thông báo',
    in_app_description:
      'Quản lý tin nhắn trò chuyện và thông báo đẩy; khi tắt, nội dung tương ứng sẽ không được gửi nữa (nhật ký vẫn được tạo). Thông báo qua email không bị ảnh hưởng.',
    section_in_app: 'Thông báo trong ứng dụng',
    section_email: 'Thông báo qua email',
    daily_report_push: {
      title: 'Nhật ký hằng ngày',
      description: 'Gửi nhật ký vào trò chuyện kèm thông báo đẩy.',
    },
    subscription_report_push: {
      title: 'Báo cáo đăng ký',
      description: 'Tóm tắt đăng ký hằng tuần trong trò chuyện kèm thông báo đẩy.',
    },
    renewal_reminder_push: {
      title: 'Nhắc gia hạn',
      description: 'Thông báo đẩy trước khi các gói đăng ký được gia hạn.',
    },
    daily_report: {
      title: 'Email nhật ký hằng ngày',
      description: 'Nhật ký mỗi ngày được gửi đến hộp thư của bạn.',
    },
    habit_inactivity: {
      title: 'Nhắc quay lại thói quen',
      description: 'Nhắc nhẹ khi thói quen của bạn im ắng một tuần.',
    },
    subscription_report: {
      title: 'Báo cáo đăng ký',
      description: 'Tóm tắt hằng tuần về các gói đăng ký và chi tiêu.',
    },
    renewal_reminder: {
      title: 'Nhắc gia hạn',
      description: 'Email trước khi các gói đăng ký bạn theo dõi được gia hạn.',
    },
    product_update: {
      title: 'Cập nhật sản phẩm',
      description: 'Email không định kỳ về các tính năng mới của Corvanta.',
    },
    blog_digest: {
      title: 'Bài viết blog nổi bật',
      description: 'Các bài viết chọn lọc về ADHD, sự tập trung và sống tốt hơn.',
    },
  },
};
