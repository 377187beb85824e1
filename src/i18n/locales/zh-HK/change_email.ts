/**
 * Explains an email change along two paths. A verified address must first confirm at the current
 * mailbox, then verify the new one. Keys ending in "_unverified" serve the shorter path, where the
 * address changes at once and only the new mailbox is verified.
 */
export default {
  change_email: {
    description_title: '修改電郵地址',
    description: '修改電郵後，我們會先向您的目前電郵發送確認郵件，確認後再向新電郵發送驗證郵件。',
    description_unverified: '您當前的郵箱尚未驗證，可以直接修改為新的郵箱地址。',
    new_email: '新電郵地址',
    security_notice_title: '安全提示',
    security_notice:
      '為了帳戶安全，修改電郵需要雙重驗證：先通過目前電郵確認，再驗證新電郵。請確保您能夠存取兩個電郵。',
    security_notice_unverified: '修改後，我們會向新郵箱發送驗證郵件，請確保您能夠訪問新郵箱。',
    success_title: '請求已發送',
    success_title_unverified: '修改成功',
    success_message: '請查收您目前電郵中的確認郵件，點擊確認後將向新電郵發送驗證郵件。',
    success_message_unverified: '郵箱已更新，請查收新郵箱中的驗證郵件。',
    current_email: '目前電郵',
    error: {
      invalid_email: '請輸入有效的電郵地址',
      same_email: '新電郵不能與目前電郵相同',
      email_exists: '該電郵已被其他帳戶使用',
      failed: '修改電郵失敗，請稍後重試',
    },
  },
};
