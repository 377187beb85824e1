import type { ChatLanguage } from '../understanding/languageOf';

/** For what somebody just wants to say. */
export const LISTENING: Record<ChatLanguage, string[]> = {
  en: [
    'I’m with you. What would make the next ten minutes a little easier?',
    'Thanks for telling me. Shall we turn it into one small step, or would you rather just talk?',
    'That’s a lot to carry in one head. Tell me the part that is loudest right now.',
  ],
  de: [
    'Ich bin bei dir. Was würde die nächsten zehn Minuten ein bisschen leichter machen?',
    'Danke, dass du mir das erzählst. Machen wir einen kleinen Schritt daraus, oder magst du einfach reden?',
    'Das ist viel für einen Kopf. Was davon ist gerade am lautesten?',
  ],
  ja: [
    'そばにいますよ。これからの10分が少し楽になるとしたら、何があるといいでしょう？',
    '話してくれてありがとう。小さな一歩にしてみますか？それとも、もう少しおしゃべりしますか？',
    '頭の中がいっぱいですね。今いちばん気になっているのはどれですか？',
  ],
  zh: [
    '我在呢。接下来的十分钟，做点什么会让你轻松一些？',
    '谢谢你告诉我。要不要把它变成一小步？还是先聊聊也行。',
    '脑子里装了好多事啊。现在最吵的是哪一件？',
  ],
  'zh-TW': [
    '我在喔。接下來的十分鐘，做點什麼會讓你輕鬆一些？',
    '謝謝你告訴我。要不要把它變成一小步？還是先聊聊也可以。',
    '腦袋裡裝了好多事啊。現在最吵的是哪一件？',
  ],
  'zh-HK': [
    '我在這裡。接下來的十分鐘，做些什麼會令你輕鬆一點？',
    '謝謝你告訴我。要把它變成一小步嗎？還是先聊聊也可以。',
    '腦海裡裝了很多事呢。現在最吵的是哪一件？',
  ],
  ko: [
    '저 여기 있어요. 앞으로 10분을 조금 더 편하게 해 줄 게 뭘까요?',
    '말해 줘서 고마워요. 작은 한 걸음으로 만들어 볼까요, 아니면 그냥 이야기할까요?',
    '머릿속이 꽉 찼겠어요. 지금 제일 신경 쓰이는 건 뭐예요?',
  ],
  fr: [
    'Je suis là. Qu’est-ce qui rendrait les dix prochaines minutes un peu plus faciles ?',
    'Merci de me le dire. On en fait un petit pas, ou tu préfères simplement parler ?',
    'Ça fait beaucoup pour une seule tête. Qu’est-ce qui prend le plus de place en ce moment ?',
  ],
  es: [
    'Estoy contigo. ¿Qué haría un poco más fáciles los próximos diez minutos?',
    'Gracias por contármelo. ¿Lo convertimos en un pasito o prefieres simplemente hablar?',
    'Es mucho para una sola cabeza. ¿Qué es lo que más ruido hace ahora mismo?',
  ],
  it: [
    'Sono qui con te. Cosa renderebbe un po’ più facili i prossimi dieci minuti?',
    'Grazie di avermelo detto. Ne facciamo un piccolo passo, o preferisci solo parlare?',
    'È tanto per una testa sola. Qual è la cosa che si fa sentire di più adesso?',
  ],
  vi: [
    'Mình ở đây với bạn. Điều gì sẽ giúp mười phút tới nhẹ nhàng hơn một chút?',
    'Cảm ơn bạn đã kể. Mình cùng biến nó thành một bước nhỏ nhé, hay bạn chỉ muốn trò chuyện thôi?',
    'Nhiều thứ trong đầu quá nhỉ. Lúc này điều gì làm bạn bận tâm nhất?',
  ],
};
