/**
 * Words the email change flow in Vietnamese for two cases, split by whether the current address is
 * verified. The plain keys describe a double check: confirm through the current mailbox first,
 * then verify the new one. The `_unverified` keys describe a direct change followed by a
 * verification mail to the new address. Description, security notice, success title and success
 * message each come in both forms, so a screen should take all four from the same set or it will
 * promise mails in the wrong order.
 */
export default {
  change_email: {
    description_title: 'Thay Đổi Địa Chỉ Email',
    description:
      'Sau khi yêu cầu thay đổi email, chúng tôi sẽ gửi email xác nhận đến email hiện tại của bạn, sau đó gửi email xác minh đến email mới của bạn.',
    description_unverified: 'Email hiện tại chưa được xác minh. Bạn có thể thay đổi trực tiếp.',
    new_email: 'Địa Chỉ Email Mới',
    security_notice_title: 'Thông Báo Bảo Mật',
    security_notice:
      'Vì lý do bảo mật, việc thay đổi email yêu cầu xác minh kép: trước tiên xác nhận qua email hiện tại, sau đó xác minh email mới. Vui lòng đảm bảo bạn có quyền truy cập cả hai.',
    security_notice_unverified: 'Sau khi thay đổi, chúng tôi sẽ gửi email xác minh đến địa chỉ mới của bạn.',
    success_title: 'Yêu Cầu Đã Gửi',
    success_title_unverified: 'Đã cập nhật email',
    success_message:
      'Vui lòng kiểm tra email hiện tại để tìm liên kết xác nhận. Sau khi xác nhận, email xác minh sẽ được gửi đến email mới của bạn.',
    success_message_unverified: 'Email đã được cập nhật. Vui lòng kiểm tra hộp thư mới để xác minh.',
    current_email: 'Email Hiện Tại',
    error: {
      invalid_email: 'Vui lòng nhập địa chỉ email hợp lệ',
      same_email: 'Email mới không được giống email hiện tại',
      email_exists: 'Email này đã được sử dụng bởi tài khoản khác',
      failed: 'Không thể thay đổi email. Vui lòng thử lại.',
    },
  },
};
