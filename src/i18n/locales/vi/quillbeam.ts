/**
 * Guides desktop setup in Vietnamese. The second step is split so its link can be separate; the
 * prefix's trailing space keeps the two apart.
 */
export default {
  quillbeam: {
    title: 'Công việc',
    step1: 'Đảm bảo bạn có thể chạy **Claude Code** trên máy tính',
    step2_prefix: 'Tải xuống ',
    step2_link: 'Quillbeam Desktop',
    step4: 'Dán token vào Quillbeam Desktop',
    token_generated_desc: 'Dán token này vào cài đặt Quillbeam Desktop.\nToken chỉ hiển thị một lần!',
    directory_switched_notice: 'Đã chuyển sang thư mục: {{directory}}',
  },
};
