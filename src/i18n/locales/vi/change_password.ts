/**
 * Gives the password change screen its Vietnamese labels, requirement list, error messages and
 * strength ratings. The minimum of 8 characters is written out as plain text in four places: the
 * description, the new password placeholder, `requirement_length` and `error.too_short`. The
 * maximum of 128 appears just in `requirement_longest`. None of these numbers is a placeholder, so
 * a change to the limits has to be repeated by hand in each string.
 */
export default {
  change_password: {
    description_title: 'Bảo Mật Mật Khẩu',
    description:
      'Để bảo vệ tài khoản của bạn, chúng tôi khuyến nghị thay đổi mật khẩu thường xuyên. Mật khẩu mới phải có ít nhất 8 ký tự.',
    current_password_placeholder: 'Nhập mật khẩu hiện tại của bạn',
    new_password_placeholder: 'Nhập mật khẩu mới (tối thiểu 8 ký tự)',
    confirm_password: 'Xác Nhận Mật Khẩu Mới',
    confirm_password_placeholder: 'Nhập lại mật khẩu mới của bạn',
    requirements_title: 'Yêu Cầu Mật Khẩu',
    requirement_length: 'Ít nhất 8 ký tự',
    requirement_longest: 'Tối đa 128 ký tự',
    requirement_match: 'Mật khẩu khớp nhau',
    success: 'Đổi mật khẩu thành công',
    current_password: 'Mật Khẩu Hiện Tại',
    new_password: 'Mật Khẩu Mới',
    error: {
      mismatch: 'Mật khẩu không khớp',
      too_short: 'Mật khẩu phải có ít nhất 8 ký tự',
      wrong_current: 'Mật khẩu hiện tại không đúng',
      failed: 'Không thể thay đổi mật khẩu. Vui lòng thử lại.',
    },
    strength: {
      weak: 'Yếu',
      medium: 'Trung Bình',
      strong: 'Mạnh',
    },
  },
};
