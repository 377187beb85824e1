export default {
  calendar_sync: {
    title: '캘린더 동기화',
    never_synced: '없음',
    sync_success_detail:
      '가져오기 {{imported}}, 내보내기 {{exported}}, 업데이트 {{updated}}, 삭제 {{deleted}}, 건너뜀 {{skipped}}',
    sync_failed_items: '{{count}}개 항목을 동기화하지 못했습니다',
  },
};
