export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'Email',
    },
    register: {
      subtitle: 'Tham gia Corvanta và bắt đầu hành trình tập trung của bạn',
      email_label: 'Email',
    },
    email_code: {
      code_sent: 'Nhập mã 6 số đã gửi đến {{email}}',
      resend_in: 'Gửi lại sau {{seconds}} giây',
    },
  },
};
