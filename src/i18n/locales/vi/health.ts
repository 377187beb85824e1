/**
 * Covers the health area in Vietnamese: body energy, meals, water, medication, mood, cycle,
 * workouts and watch sync. Some slots expect finished text: `charge_sub_no_detail` adds no unit,
 * so a duration such as "7 giờ 30 phutes" must be formatted first, whereas `time_sub` takes a bare
 * number. `{{store}}` accepts either store name, giving "Đã kết nối Apple Health". `steps_target`
 * opens with a slash and `year_note` with a separator, since both continue text before them. The
 * goals 8.000 steps and 8h in `history` are fixed strings, so they do not follow a changed target.
 * `hrv_delta` adds no sign, so the value must bring its own.
 */
export default {
  health: {
    body_energy: 'Pin cơ thể',
    battery: {
      charge_sub: '{{duration}} · ngủ lúc {{bed}}',
      charge_sub_no_detail: 'Ngủ {{duration}}',
      time_sub: 'Đã thức {{hours}} giờ',
      activity_sub: '{{steps}} bước · {{min}} phút tập',
      focus_sub: 'Tập trung {{min}} phút',
      recharge_sub: '{{min}} phút',
    },
    duration: {
      minutes: '{{min}} phút',
      hours: '{{h}} giờ',
      hours_minutes: '{{h}} giờ {{m}} phút',
    },
    weekdays: {
      mon: 'T2',
      tue: 'T3',
      wed: 'T4',
      thu: 'T5',
      fri: 'T6',
      sat: 'T7',
      sun: 'CN',
    },
    weekdays_min: {
      mon: 'T2',
      tue: 'T3',
      wed: 'T4',
      thu: 'T5',
      fri: 'T6',
      sat: 'T7',
      sun: 'CN',
    },
    menu: {
      connect: 'Kết nối Apple Health',
    },
    titles: {
      body_battery: 'Pin cơ thể',
    },
    calories: {
      remaining: 'Còn lại: {{kcal}} kcal',
      log_subtitle: 'Hôm nay {{total}} / {{target}} kcal · còn {{remaining}}',
      photo_coming_message: 'Nhận diện calo qua ảnh sắp ra mắt. Bạn hãy ghi thủ công trước nhé~',
      photo_coming_ok: 'OK',
      chooser_footnote: 'Hôm nay đã ghi {{count}} mục · chạm Ghi thủ công để tiếp tục',
      list_title: 'Bữa ăn hôm nay · {{count}}',
      meal_food_count: '{{count}} món',
      meal_macros: 'Đạm {{protein}}g · Béo {{fat}}g · Tinh bột {{carbs}}g',
    },
    foods: {
      latte: 'Latte',
    },
    water: {
      log_subtitle: 'Hôm nay {{intake}} / {{target}} L · đạt {{pct}}% mục tiêu',
      log_subtitle_reached: 'Hôm nay {{intake}} / {{target}} L · Đã đạt mục tiêu 🎉',
      today_logs: 'Hôm nay · {{count}} ly',
    },
    pillbox: {
      title: 'Hộp thuốc tuần',
      today_progress: 'Hôm nay {{done}}/{{required}}',
      today_count: 'Hôm nay {{count}} lần',
    },
    med_log: {
      progress_hint: 'Hôm nay {{done}}/{{required}} lần · uống xong nhấn nút nhé',
      next_dose: 'Tiếp theo: {{med}}',
    },
    mood: {
      today_logs: 'Hôm nay · {{count}} lần',
    },
    medications_page: {
      cutout_generating: '✨ Đang tạo ảnh viên thuốc…',
      freq_weekly_days: 'Hằng tuần {{days}}',
      freq_monthly_days: 'Ngày {{days}} hằng tháng',
    },
    med_form: {
      delete_message: 'Xóa "{{name}}"? Lịch sử điểm danh trước đây vẫn được giữ lại.',
      name_placeholder: 'Tên thuốc / thực phẩm bổ sung, vd. Vitamin D',
      dosage_placeholder: 'vd. 1 viên / 500mg',
      cutout_pending: '✨ Đang tách nền…',
      photos_hint: 'Ảnh hộp thuốc, tờ hướng dẫn... Tối đa 6 ảnh',
    },
    capture: {
      step_progress: 'Ảnh {{current}}/{{total}} · {{title}}',
    },
    med_chat: {
      title: 'Thêm thuốc bằng ảnh',
      subtitle: 'AI đang đọc ảnh của bạn. Nếu có gì chưa đúng, bạn cứ nói luôn, vd. "đổi thành ngày hai lần"',
      first_message: 'Giúp mình thêm thuốc này vào kế hoạch uống thuốc nhé, ảnh có vỏ hộp và viên thuốc',
    },
    meal_chat: {
      title: 'Chụp ảnh ghi bữa ăn',
      subtitle:
        'AI đang xem ảnh để ước tính và ghi lại. Nếu khẩu phần chưa đúng cứ nói, ví dụ "cơm chỉ ăn một nửa"',
      first_message: 'Ghi lại calo của bữa ăn này giúp mình. Ảnh là những món mình đã ăn',
    },
    cards: {
      mood_empty: 'Hiển thị sau khi bạn ghi tâm trạng trong app Apple Health hoặc trên đồng hồ',
      activity_subtitle: 'Mục tiêu {{target}} bước · {{kcal}} kcal',
      sleep_target: 'Mục tiêu 8h',
      hrv_delta: '{{delta}} ms so với hôm qua',
      cycle_predict: 'Dự kiến có kinh sau {{days}} ngày',
      sections: {
        hrv: 'HRV',
      },
      descs: {
        mood: 'Ghi chép tâm trạng từ Apple Health (iOS 17+)',
      },
    },
    cards_page: {
      add_card: 'Thêm {{title}}',
    },
    metrics: {
      hrv: 'HRV',
      vo2max: 'VO₂Max',
      bmi: 'BMI',
      insulin: 'Insulin',
      fvc: 'FVC',
      fev1: 'FEV1',
      uv_index: 'Chỉ số UV',
    },
    units: {
      steps: 'bước',
      times: 'lần',
      per_min: 'lần/phút',
      floors: 'tầng',
      drinks: 'ly',
    },
    cycle: {
      note_placeholder: 'Ghi chú cho ngày này…',
      day_label: 'Ngày {{day}} của chu kỳ',
      period_day: 'Ngày {{day}} của kỳ kinh',
      setup_body:
        'Ghi lại ngày bắt đầu kỳ kinh gần nhất, Corvanta sẽ ước tính giai đoạn hiện tại và kỳ kinh tiếp theo. Dữ liệu chỉ lưu trên thiết bị này.',
      days_value: '{{n}} ngày',
      phase_range: 'Ngày {{start}}-{{end}}',
    },
    workouts: {
      high_intensity_interval_training: 'HIIT',
      yoga: 'Yoga',
      pilates: 'Pilates',
      elliptical: 'Máy elliptical',
      golf: 'Golf',
    },
    activity_page: {
      store_apple: 'Apple Health',
      store_generic: 'kho sức khỏe hệ thống',
      checking: 'Đang kiểm tra {{store}}…',
      coming_soon: 'Đồng bộ dữ liệu đồng hồ sắp có trên thiết bị này. Bạn có thể dùng trên iPhone trước',
      update_required: 'Hãy cập nhật Health Connect để đồng bộ dữ liệu đồng hồ',
      unavailable_ios: 'Thiết bị này không hỗ trợ Apple Health',
      unavailable_android:
        'Thiết bị này không hỗ trợ Health Connect (cần Android 14+ hoặc cài app Health Connect)',
      connect_hint:
        'Kết nối {{store}}, số bước, giấc ngủ và bài tập từ Garmin cùng các đồng hồ khác sẽ tự động đồng bộ về đây',
      connect_button: 'Kết nối {{store}}',
      connected: 'Đã kết nối {{store}}',
      last_sync: 'đồng bộ lần cuối {{time}}',
      minutes_ago: '{{min}} phút trước',
      auth_failed_ios:
        'Hãy cho phép Corvanta đọc dữ liệu trong app Sức khỏe, mục Quyền truy cập dữ liệu và thiết bị, để đồng bộ dữ liệu từ đồng hồ.',
      auth_failed_android:
        'Hãy cho phép Corvanta đọc dữ liệu vận động trong kho sức khỏe hệ thống để đồng bộ dữ liệu từ đồng hồ.',
      open_health_ios: 'Mở app Sức khỏe',
      steps_target: '/ {{target}} bước',
      recent_workouts_count: 'Bài tập gần đây · {{count}}',
      footnote:
        'Dữ liệu lấy từ kho sức khỏe hệ thống. Đồng hồ Garmin: bật chia sẻ Health Connect trong app Garmin Connect, mục Cài đặt → Ứng dụng đã kết nối; các hãng khác bật trong app chính hãng của đồng hồ.',
    },
    history: {
      target_steps: '8.000 bước',
      target_sleep: '8h',
      steps_value: '{{value}} bước',
      target_hint: 'Đường nét đứt là mục tiêu mỗi ngày {{target}}',
      year_note: ' · ở chế độ năm, mỗi cột là trung bình ngày của một tuần',
      stat_avg: 'TB mỗi ngày',
      reached_days: '{{reached}}/{{total}} ngày',
      best_footnote: '{{best}} vào {{date}} · {{days}} ngày có dữ liệu trong khoảng này',
      sleep_footnote: 'Ngủ TB lúc {{bed}} · dậy TB lúc {{wake}} · {{nights}} đêm có dữ liệu giai đoạn',
      timeline_asleep: '{{time}} ngủ',
      timeline_wake: '{{time}} thức dậy',
      stages: {
        rem: 'REM',
      },
    },
  },
};
