export default {
  launchPage: {
    title: '시작 페이지',
    description:
      '앱을 시작할 때 열리는 페이지를 선택하세요. 변경 사항은 다음에 앱을 열 때 적용되며 모든 기기에서 동기화됩니다.',
    home: '미니멀 모드',
    chat: '채팅',
    tasks: '작업',
    focus: '집중',
    save_success: '시작 페이지가 업데이트되었습니다',
    save_success_desc: '다음에 앱을 열 때 적용됩니다.',
    shake_sensitivity_title: '흔들어서 미니멀 모드 열기',
    shake_sensitivity_description:
      '앱 어디서나 기기를 흔들면 미니멀 모드가 열립니다. 민감도를 조절하거나 끌 수 있어요.',
    shake_sensitivity_off: '끄기',
    shake_sensitivity_high: '높음 (기본값, 살짝만 흔들어도)',
    shake_sensitivity_medium: '보통',
    shake_sensitivity_low: '낮음 (세게 흔들기)',
    shake_sensitivity_off_short: '끄기',
    shake_sensitivity_low_short: '낮음',
    shake_sensitivity_medium_short: '보통',
    shake_sensitivity_high_short: '높음',
  },
};
