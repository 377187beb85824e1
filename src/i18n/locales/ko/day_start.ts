export default {
  day_start: {
    title: '하루 시작 시간',
    what_is_this: '이게 뭐예요?',
    description:
      '"하루"가 시작되는 시간을 맞춤 설정하세요. 야행성인 분들은 오전 3시를 새 하루의 시작으로 설정해서, 오늘 오전 3시부터 내일 오전 3시까지가 할 일 필터링과 일일 리포트에서 같은 날로 계산돼요.',
    select_time: '새 하루가 시작되는 시간 선택',
    current_setting: '현재 설정',
    preview_text: '새 하루는 {{startTime}}에 시작해서 다음 날 {{startTime}}에 끝나요',
    use_cases_title: '사용 사례',
    use_case_1: '할 일 필터링: "오늘 할 일"을 볼 때 설정한 시작 시간 기준이에요',
    use_case_2: '일일 리포트: 일일 요약이 설정한 시작 시간부터 모든 할 일을 계산해요',
    use_case_3: '습관 추적: 습관의 "매일" 주기도 이 시작 시간 설정을 따라요',
    save_success: '설정 업데이트됨',
    save_success_desc: '하루 시작 시간이 {{time}}(으)로 업데이트되었어요',
    save_failed: '업데이트 실패',
    save_failed_desc: '하루 시작 시간 설정을 저장할 수 없어요. 나중에 다시 시도해 주세요',
  },
};
