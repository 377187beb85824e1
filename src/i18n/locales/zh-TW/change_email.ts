/**
 * Describes two ways of changing an email address. Unsuffixed notices explain confirming at the
 * current address before verifying the new one, while the _unverified variants describe a direct
 * change; mixing the sets would promise the wrong mail.
 */
export default {
  change_email: {
    description_title: '修改信箱地址',
    description: '修改信箱後，我們會先向您的目前信箱發送確認郵件，確認後再向新信箱發送驗證郵件。',
    description_unverified: '您當前的郵箱尚未驗證，可以直接修改為新的郵箱地址。',
    new_email: '新信箱地址',
    security_notice_title: '安全提示',
    security_notice:
      '為了帳戶安全，修改信箱需要雙重驗證：先通過目前信箱確認，再驗證新信箱。請確保您能夠存取兩個信箱。',
    security_notice_unverified: '修改後，我們會向新郵箱發送驗證郵件，請確保您能夠訪問新郵箱。',
    success_title: '請求已發送',
    success_title_unverified: '修改成功',
    success_message: '請查收您目前信箱中的確認郵件，點擊確認後將向新信箱發送驗證郵件。',
    success_message_unverified: '郵箱已更新，請查收新郵箱中的驗證郵件。',
    current_email: '目前信箱',
    error: {
      invalid_email: '請輸入有效的信箱地址',
      same_email: '新信箱不能與目前信箱相同',
      email_exists: '該信箱已被其他帳戶使用',
      failed: '修改信箱失敗，請稍後重試',
    },
  },
};
