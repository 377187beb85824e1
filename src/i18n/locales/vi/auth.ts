export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'Email',
      password_placeholder: 'Mật khẩu',
      login_button: 'Đăng Nhập',
      forgot_password: 'Quên Mật Khẩu?',
      error: {
        network: 'Lỗi mạng, bạn kiểm tra kết nối rồi thử lại nhé',
        unknown: 'Chưa đăng nhập được, bạn thử lại sau nhé',
        user_not_found: 'Email này chưa được đăng ký',
        invalid_password: 'Mật khẩu không đúng',
        server_error: 'Máy chủ gặp lỗi, bạn thử lại sau nhé',
        fields_required: 'Vui lòng điền đủ các mục bắt buộc',
        google_failed: 'Đăng nhập Google không thành công, vui lòng thử lại',
      },
    },
    register: {
      subtitle: 'Tham gia Corvanta và bắt đầu hành trình tập trung của bạn',
      email_label: 'Email',
    },
    social: {
      or: 'hoặc',
      google: 'Tiếp tục với Google',
    },
    email_code: {
      continue: 'Tiếp tục',
      sending: 'Đang gửi...',
      code_title: 'Kiểm tra email của bạn',
      code_sent: 'Nhập mã 6 số đã gửi đến {{email}}',
      code_placeholder: 'Mã 6 số',
      resend: 'Gửi lại mã',
      resend_in: 'Gửi lại sau {{seconds}} giây',
      change_email: 'Dùng email khác',
      use_password: 'Đăng nhập bằng mật khẩu',
      use_code: 'Đăng nhập bằng mã gửi qua email',
      error: {
        invalid_email: 'Hãy nhập địa chỉ email hợp lệ',
        send_failed: 'Chưa gửi được mã. Bạn thử lại sau một phút nhé',
        invalid_code: 'Mã chưa đúng. Bạn kiểm tra rồi thử lại nhé',
        expired: 'Mã đã hết hạn. Bạn hãy lấy mã mới',
        too_many_attempts: 'Đã thử quá nhiều lần. Bạn hãy lấy mã mới',
      },
    },
  },
};
