/** Stands in the place of what was said, where nothing understands speech: the app shows it as its text. */
export const DEAF: Record<string, string> = {
  en: '(This service runs on your own computer and can’t understand speech. Please type what you said.)',
  de: '(Dieser Dienst läuft auf deinem eigenen Computer und versteht keine gesprochenen Worte. Bitte tippe, was du gesagt hast.)',
  ja: '（このサービスはお使いのパソコンで動いていて、話し言葉を聞き取れません。話した内容を入力してください。）',
  zh: '（这个服务运行在你自己的电脑上，听不懂语音。请把刚才说的话打出来。）',
  'zh-TW': '（這個服務在你自己的電腦上執行，聽不懂語音。請把剛才說的話打出來。）',
  'zh-HK': '（這個服務在你自己的電腦上運行，聽不懂語音。請把剛才說的話打出來。）',
  ko: '(이 서비스는 내 컴퓨터에서 돌아가고 있어 말을 알아듣지 못해요. 말한 내용을 직접 입력해 주세요.)',
  fr: '(Ce service tourne sur votre propre ordinateur et ne comprend pas la parole. Écrivez ce que vous avez dit.)',
  es: '(Este servicio funciona en tu propio ordenador y no entiende la voz. Escribe lo que has dicho.)',
  it: '(Questo servizio gira sul tuo computer e non capisce la voce. Scrivi quello che hai detto.)',
  vi: '(Dịch vụ này chạy trên máy tính của bạn và không hiểu được lời nói. Hãy gõ lại điều bạn vừa nói.)',
};
