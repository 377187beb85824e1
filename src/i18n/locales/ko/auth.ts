export default {
  auth: {
    login: {
      title: 'Corvanta',
    },
    email_code: {
      code_sent: '{{email}}(으)로 보낸 6자리 코드를 입력하세요',
      resend_in: '{{seconds}}초 후 다시 보낼 수 있어요',
    },
  },
};
