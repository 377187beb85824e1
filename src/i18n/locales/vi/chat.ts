/**
 * Covers the AI chat in Vietnamese, from greetings, permission requests and voice quota notices to
 * previews of tasks and subscriptions and the status lines shown while a reply is produced. Many
 * strings are sentence frames whose double-brace slots must survive translation. Elapsed time is
 * built in two steps: 3 minutes and 5 seconds give "3 phút 5 giây", which fills `worked_for` as
 * "Đã xử lý 3 phút 5 giây". `process.separator` carries its own trailing space, so joined parts
 * need no extra one. The focus praise text and the plan and brainstorm prompts speak as the user,
 * while `initial_message` and `voice_picker_sample` speak as the assistant.
 */
export default {
  chat: {
    title: 'Corvanta AI',
    input_placeholder: '@nhiệm vụ',
    initial_message: 'Xin chào! Tôi là trợ lý AI của bạn. Hôm nay bạn cần hoàn thành gì?',
    focus_completion_prompt:
      'Tuyệt! Bạn vừa hoàn thành phiên tập trung cho "{{taskTitle}}". Hãy cho tôi biết bạn đã làm được gì chỉ trong một câu.',
    mic_permission_desc:
      'Corvanta cần truy cập microphone của bạn để nhập giọng nói. Vui lòng bật quyền trong cài đặt hệ thống.',
    voice_picker_sample:
      'Bạn đến rồi à! Mình là {{name}}. Hôm nay của bạn thế nào? Muốn tâm sự hay cùng làm xong việc gì, cứ nói với mình nhé.',
    voice_session_call_duration: 'Thời lượng cuộc gọi {{duration}}',
    voice_session_view_details: '(chạm để xem nội dung trò chuyện)',
    image_permission_message:
      'Corvanta cần truy cập ảnh của bạn để gửi hình ảnh. Vui lòng bật quyền trong cài đặt hệ thống.',
    attach_camera: 'Camera',
    camera_permission_message:
      'Corvanta cần truy cập camera của bạn để chụp ảnh. Vui lòng bật quyền trong cài đặt hệ thống.',
    plan_prompt: 'Giúp tôi lập kế hoạch',
    brainstorm_prompt: 'Hãy cùng động não tìm ý tưởng',
    quote_ai: 'AI',
    quote_image: '[Hình ảnh]',
    feedback: 'Phản Hồi',
    feedback_feature_ai_chat: 'Chat AI',
    feedback_feature_quillbeam: 'Công việc',
    focus_default_praise:
      'Mình vừa hoàn thành một phiên tập trung. Bạn tóm tắt lại giúp mình và động viên mình một chút nhé!',
    voice_quota_today_remaining: 'Hôm nay còn {{time}}',
    voice_quota_daily_used_title: 'Đã hết thời gian giọng nói hôm nay',
    voice_quota_daily_used_max: 'Sẽ đặt lại vào ngày mai. Trong lúc đó bạn có thể nhắn tin tiếp.',
    preview: {
      task: {
        overdue: 'Quá Hạn',
        today: 'Hôm Nay',
        tomorrow: 'Ngày Mai',
        days_later: '{{days}} ngày nữa',
        invalid_date: 'Ngày không hợp lệ',
      },
      recurring: {
        timezone: 'Múi giờ: {{timezone}}',
      },
      decomposition: {
        subtasks_created: 'Đã tạo {{count}} nhiệm vụ phụ',
        and_more: 'và {{count}} thêm...',
      },
      subscription: {
        starts_in_days: 'Bắt đầu sau {{days}} ngày',
        renews_in_days: 'Gia hạn sau {{days}} ngày',
        renews_on_date: 'Gia hạn {{date}}',
      },
    },
    new_chat_greeting: {
      late_night: 'Khuya rồi, {{name}}',
      morning: 'Chào buổi sáng, {{name}}',
      noon: 'Chào buổi trưa, {{name}}',
      afternoon: 'Chào buổi chiều, {{name}}',
      evening: 'Chào buổi tối, {{name}}',
    },
    model_desc: {
      gemini_3: 'Tổng Thể Tốt Nhất',
      gemini_3_thinking: 'Suy Luận',
      gpt_5_6_terra: 'Suy Luận',
      gpt_6_sol: 'Mới Nhất',
    },
    conversation: {
      search_match_count: '{{count}} kết quả',
    },
    quillbeam_tags: {
      used_tools: 'Đã dùng {{count}} công cụ',
      tool_generic: 'Công cụ: {{name}}',
      more_count: '{{count}} thêm',
    },
    streaming_status: {
      tool_start: 'Đang bắt đầu {{tool}}...',
      tool_done: 'Đã hoàn thành {{tool}}',
      tool_retry: 'Đang thử lại {{tool}}...',
      tool_chain: 'Tiếp tục với {{tool}}...',
    },
    streaming_tool: {
      send_sticker: 'Gửi sticker',
    },
    weather: {
      title: 'Thời Tiết',
      rain_chance: 'Mưa {{value}}%',
      feels_like: 'Cảm giác {{value}}',
      daily: '7 ngày tới',
    },
    ux: {
      reconnecting: 'Đang kết nối lại…',
      thinking: 'Đang suy nghĩ',
      waiting_1: 'Vẫn đang suy nghĩ kỹ',
      waiting_2: 'Hơi nhiều nội dung, đang sắp xếp',
      waiting_3: 'Sắp xong rồi, cảm ơn bạn đã chờ',
      code: 'mã',
      image_uploading_hint: 'Đang tải ảnh lên…',
    },
    process: {
      worked_for: 'Đã xử lý {{duration}}',
      seconds: '{{count}} giây',
      minutes: '{{count}} phút',
      minutes_seconds: '{{minutes}} phút {{seconds}} giây',
      separator: ', ',
      tool: {
        sendSticker: 'Chọn nhãn dán',
      },
    },
    reaction: {
      a11y: 'AI đã phản hồi {{emoji}}',
    },
  },
};
