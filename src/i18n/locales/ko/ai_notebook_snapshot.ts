/**
 * Words the weekly notebook snapshot card, its archive and its errors in Korean. The errors
 * separate a missing week parameter, a snapshot that does not exist and a failed load. The empty
 * archive promises the first snapshot next Monday.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 이번 주 노트북 스냅샷',
    view_snapshot: '스냅샷 보기',
    archive_button: '📚 지난 스냅샷',
    archive_title: '노트북 스냅샷 아카이브',
    archive_empty_title: '아직 스냅샷이 없습니다',
    archive_empty_subtitle: '첫 주간 스냅샷은 다음 주 월요일에 도착합니다.',
    snapshot_screen_title: '노트북 스냅샷',
    highlights_label: '이번 주 하이라이트',
    error_missing_week: '주 매개변수가 누락되었습니다',
    error_not_found: '스냅샷을 찾을 수 없습니다',
    error_load_failed: '스냅샷을 불러오지 못했습니다',
    button_back: '뒤로',
  },
};
