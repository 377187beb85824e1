/**
 * Describes the Vietnamese voice input settings, pairing options with a longer "_desc" text.
 * Streaming converts while the user speaks but lists fewer languages; batch waits until recording
 * ends. The curly quotes around filler words need no escaping inside the single-quoted string.
 */
export default {
  voice_settings: {
    title: 'Cài đặt giọng nói',
    intro_title: 'Độ chính xác chuyển giọng nói thành văn bản hàng đầu thế giới',
    intro_line_languages: 'Hỗ trợ 99 ngôn ngữ',
    intro_line_auto_detect: 'Tự động nhận diện và chuyển ngôn ngữ khi bạn nói',
    intro_line_dialects: 'Bao gồm tiếng Trung phồn thể và nhiều phương ngữ Trung Quốc',
    mode_streaming: 'Nhanh nhất',
    mode_streaming_desc:
      'Chuyển văn bản theo thời gian thực khi nói · Chỉ hỗ trợ tiếng Trung, tiếng Anh, tiếng Trung phồn thể',
    mode_batch: 'Chính xác nhất',
    mode_batch_desc: 'Chuyển văn bản sau khi ghi âm xong',
    section_advanced: 'Nâng cao',
    enable_punc: 'Dấu câu',
    enable_punc_desc: 'Tự động thêm dấu câu vào kết quả',
    enable_ddc: 'Làm mượt từ đệm',
    enable_ddc_desc: 'Loại bỏ ‘ừm’, ‘à’ và từ lặp để văn bản gọn hơn',
  },
};
