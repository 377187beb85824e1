/**
 * Covers subscription tracking in Vietnamese: list, form, reminders, costs, history and
 * cancelling. Billing cycles and price suffixes share the keys monthly, yearly and once, so a new
 * cycle needs an entry in both groups. Some entries are fragments worded to sit inside others: the
 * paused action in the status slot gives "Đăng ký đã tạm dừng", and the price field changing from
 * 10 to 12 gives "Đổi giá từ 10 sang 12". This is why they start in lower case. The cancel hint
 * states the accounting rule: charges before the date count as spending, later renewals as
 * savings.
 */
export default {
  subscription: {
    title: 'Theo Dõi Đăng Ký',
    active_subscriptions: '{{count}} đăng ký đang hoạt động',
    cost_converted_note: 'Chi phí được quy đổi sang {{currency}} theo tỷ giá hiện tại',
    billing_in_days: 'Gia hạn sau {{days}} ngày',
    categories: {
      ai: 'AI',
    },
    overview: {
      renewing_soon: 'Trong 7 ngày',
    },
    actions: {
      reactivated: 'đã kích hoạt lại',
      paused: 'đã tạm dừng',
      subscription_status_updated: 'Đăng ký {{status}}',
    },
    form: {
      add_title: 'Theo dõi gói đăng ký',
      name_label: 'Tên Đăng Ký *',
      price_label: 'Giá *',
      start_date_label: 'Ngày Bắt Đầu *',
      purchase_date_label: 'Ngày mua *',
      delete_confirm_message:
        'Bạn có chắc chắn muốn xóa đăng ký "{{name}}" không? Hành động này không thể hoàn tác.',
    },
    reminder: {
      lead_placeholder: '0-30',
      summary: 'Chúng tôi sẽ nhắc bạn {{days}} ngày trước lúc {{time}}',
    },
    billing_cycles: {
      monthly: 'Hàng Tháng',
      yearly: 'Hàng Năm',
      once: 'Một lần',
    },
    report_email: {
      title: 'Email báo cáo đăng ký',
    },
    currency_names: {
      usd: 'Đô la Mỹ',
      cny: 'Nhân dân tệ',
      eur: 'Euro',
      jpy: 'Yên Nhật',
      gbp: 'Bảng Anh',
      krw: 'Won Hàn Quốc',
      hkd: 'Đô la Hồng Kông',
    },
    per: {
      monthly: '/tháng',
      yearly: '/năm',
      once: 'một lần',
    },
    countdown: {
      days: '{{days}} ngày',
    },
    ai_tip: {
      description:
        'Chỉ cần nói với Corvanta bạn đang đăng ký dịch vụ nào và khi nào gia hạn. Corvanta sẽ nhắc bạn và giúp bạn tiết kiệm.',
      prompt: 'Thêm gói đăng ký: ',
    },
    detail: {
      reminder_value: 'Trước {{days}} ngày · {{time}}',
      saved: 'Tiết kiệm nhờ Corvanta',
      charges: '{{count}} lần trừ tiền',
      change: 'Đổi {{field}} từ {{from}} sang {{to}}',
      ends_ahead: 'Kết thúc vào {{date}}',
      event: {
        started: 'Đăng ký {{name}}',
        purchased: 'Mua {{name}}',
        created: 'Đã thêm bản ghi',
        paused: 'Đã hủy {{name}}',
        resumed: 'Đăng ký lại {{name}}',
        ended: 'Gói {{name}} đã kết thúc',
      },
      fields: {
        name: 'tên',
        price: 'giá',
        currency: 'tiền tệ',
        billingCycle: 'chu kỳ',
        startDate: 'ngày bắt đầu',
        category: 'danh mục',
        notes: 'Ghi chú',
      },
      cancel_sheet: {
        title: 'Hủy {{name}}',
        hint: 'Các khoản phí trước {{date}} được tính là chi tiêu; các lần gia hạn sau đó được tính là tiết kiệm.',
      },
    },
    stats: {
      title: 'Chi tiêu',
      window: '{{count}} tháng gần đây',
    },
  },
};
