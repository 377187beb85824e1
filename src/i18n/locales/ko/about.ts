/**
 * Provides the Korean about screen: version, mission, features, update history and contact
 * details. The website and email entries each have a label and a copied confirmation, while
 * copy_failed serves both. The contact text and notices use the polite 해요 style, which new strings
 * here should follow.
 */
export default {
  about: {
    title: 'Corvanta 소개',
    tagline: 'ADHD와 바쁜 마음을 위해 설계된 AI 동반자',
    version: {
      label: '버전 {{version}}',
    },
    mission: {
      title: '🎯 우리의 미션',
    },
    features: {
      title: '✨ Corvanta AI가 돕는 방법',
    },
    personal_note: {
      title: '💪 개인적인 말씀',
    },
    changelog: {
      title: '📝 업데이트 기록',
      load_failed: '불러오기 실패, 나중에 다시 시도해 주세요',
    },
    contact: {
      title: '📧 문의하기',
      description:
        '사용자 피드백과 제안을 매우 소중히 여겨요. 질문, 제안이 있거나 사용 경험을 공유하고 싶다면 언제든 연락해 주세요.',
      website_label: '웹사이트:',
      email_label: '이메일:',
      website_copied: '웹사이트가 클립보드에 복사되었어요',
      email_copied: '이메일이 클립보드에 복사되었어요',
      copy_failed: '복사 실패',
    },
  },
};
