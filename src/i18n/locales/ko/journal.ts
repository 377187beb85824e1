export default {
  journal: {
    title: '저널',
    loading: '저널을 불러오는 중...',
    subtitle_count: '{{count}}개',
    subtitle_empty: '일일 리포트가 여기에 표시됩니다',
    byline: 'Corvanta 작성',
    footer: '지금까지는 여기까지',
    empty_title: '아직 저널이 없습니다',
    empty_desc: '일일 리포트가 생성되면 여기에 모입니다.',
    empty_excerpt: '오늘의 기록을 준비 중입니다.',
    error_load_failed: '저널을 불러올 수 없습니다',
  },
};
