/**
 * Gives the journal of daily reports its Vietnamese text, with separate wording for loading, empty
 * and failed states. `subtitle_count` needs a number, so 12 entries read "12 mục", while
 * `subtitle_empty` replaces it with a sentence when there is nothing to count.
 */
export default {
  journal: {
    title: 'Nhật ký',
    loading: 'Đang tải nhật ký...',
    subtitle_count: '{{count}} mục',
    subtitle_empty: 'Báo cáo hằng ngày của bạn sẽ xuất hiện ở đây',
    byline: 'Bởi Corvanta',
    footer: 'Tạm thời đến đây',
    empty_title: 'Chưa có nhật ký',
    empty_desc: 'Các báo cáo hằng ngày đã tạo sẽ được lưu tại đây.',
    empty_excerpt: 'Một ghi chú hằng ngày đang chờ được viết.',
    error_load_failed: 'Không thể tải nhật ký',
  },
};
