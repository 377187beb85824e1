export default {
  onboarding: {
    step3_result: {
      success_message: '{{count}}개의 실행 가능한 단계로 분해됨',
    },
    progress: {
      step: '{{total}} 중 {{current}}단계',
    },
  },
};
