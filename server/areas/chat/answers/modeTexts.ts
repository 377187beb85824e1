import type { ChatLanguage } from '../understanding/languageOf';

interface ModeTexts {
  /** After a focus session, with its minutes and what it was for. */
  focused: string;
  focusedFreely: string;
  brainstorm: string;
  /** Questions that keep ideas coming. */
  ideas: string[];
  plan: string;
  nextStep: string[];
  enough: string;
  planned: string;
}

const zhTW: ModeTexts = {
  focused: '{minutes} 分鐘都給了「{title}」，真了不起！先喝口水，伸個懶腰吧。',
  focusedFreely: '專注了 {minutes} 分鐘，真了不起！先喝口水，伸個懶腰吧。',
  brainstorm: '好啊，來發想！沒有蠢點子，先求多再求好。主題是什麼？',
  ideas: [
    '不錯！如果錢和時間都不是問題，會變成什麼樣？',
    '記下了。那最小、最簡單的版本呢？',
    '有意思。要是反過來做呢？',
    '誰會最喜歡這個點子？他會再加上什麼？',
    '再來三個，不用多想，想到什麼寫什麼！',
  ],
  plan: '一起來計畫「{title}」。最開頭的一步是什麼？越小越好。',
  nextStep: ['好。然後呢？', '記下了。接下來呢？'],
  enough: '就這些',
  planned: '計畫好了：「{title}」分成 {count} 步，已經在你的清單上。先做「{first}」就好。',
};

export const MODE_TEXTS: Record<ChatLanguage, ModeTexts> = {
  en: {
    focused:
      '{minutes|minute|minutes} for “{title}”: that’s real focus! Have a sip of water and stretch, you’ve earned it.',
    focusedFreely:
      '{minutes|minute|minutes} of focus, well done! Have a sip of water and stretch, you’ve earned it.',
    brainstorm: 'Yes, let’s! There are no silly ideas, and many beat good ones for now. What is it about?',
    ideas: [
      'Nice! And if money and time didn’t matter, what would it become?',
      'Noted. What would the tiniest version of it look like?',
      'Interesting. What if you did the exact opposite?',
      'Who would love this most, and what would they add?',
      'Three more, without thinking. Go!',
    ],
    plan: 'Let’s plan “{title}”. What is the very first step? The smaller, the better.',
    nextStep: ['Good. And then?', 'Got it. What comes next?'],
    enough: 'That’s all',
    planned:
      'There’s your plan: “{title}” is on your list, step by step. For now only this one counts: “{first}”.',
  },
  de: {
    focused:
      '{minutes|Minute|Minuten} für „{title}“, das ist echte Konzentration! Trink einen Schluck und streck dich, das hast du dir verdient.',
    focusedFreely:
      '{minutes|Minute|Minuten} Fokus, stark! Trink einen Schluck und streck dich, das hast du dir verdient.',
    brainstorm:
      'Ja, gern! Dumme Ideen gibt es nicht, und viele sind erst einmal besser als gute. Worum geht es?',
    ideas: [
      'Schön! Und wenn Geld und Zeit egal wären, was würde daraus?',
      'Notiert. Wie sähe die allerkleinste Version aus?',
      'Spannend. Was, wenn du genau das Gegenteil machst?',
      'Wer fände das am tollsten, und was würde diese Person ergänzen?',
      'Noch drei, ohne nachzudenken. Los!',
    ],
    plan: 'Planen wir „{title}“. Was ist der allererste Schritt? Je kleiner, desto besser.',
    nextStep: ['Gut. Und dann?', 'Hab ich. Was kommt danach?'],
    enough: 'Das ist alles',
    planned:
      'Da ist dein Plan: „{title}“ steht Schritt für Schritt auf deiner Liste. Jetzt zählt nur dieser: „{first}“.',
  },
  ja: {
    focused: '「{title}」に{minutes}分も集中できましたね、すごい！水を飲んで、ぐっと伸びをしましょう。',
    focusedFreely: '{minutes}分も集中できましたね、すごい！水を飲んで、ぐっと伸びをしましょう。',
    brainstorm: 'いいですね、やりましょう！変なアイデアも大歓迎、まずは数を出しましょう。テーマは何ですか？',
    ideas: [
      'いいですね！お金も時間も気にしなくていいなら、どうなりますか？',
      'メモしました。いちばん小さくするとしたら？',
      '面白いですね。まったく逆にしてみたら？',
      '誰がいちばん喜びそうですか？その人なら何を足すでしょう？',
      'あと三つ、考えずに出してみましょう。どうぞ！',
    ],
    plan: '「{title}」の計画を立てましょう。いちばん最初の一歩は何ですか？小さいほどいいですよ。',
    nextStep: ['いいですね。その次は？', 'わかりました。それから？'],
    enough: '以上です',
    planned:
      '計画ができました。「{title}」を{count}つのステップに分けてリストに入れました。今は「{first}」だけで大丈夫です。',
  },
  zh: {
    focused: '{minutes}分钟都给了“{title}”，真了不起！喝口水，伸个懒腰吧。',
    focusedFreely: '专注了{minutes}分钟，真了不起！喝口水，伸个懒腰吧。',
    brainstorm: '好啊，来头脑风暴！没有傻点子，先求多再求好。主题是什么？',
    ideas: [
      '不错！如果钱和时间都不是问题，会变成什么样？',
      '记下了。那最小、最简单的版本呢？',
      '有意思。要是反过来做呢？',
      '谁会最喜欢这个点子？他会再加上什么？',
      '再来三个，不用多想，想到什么写什么！',
    ],
    plan: '一起来计划“{title}”。最开头的一步是什么？越小越好。',
    nextStep: ['好。然后呢？', '记下了。接下来呢？'],
    enough: '就这些',
    planned: '计划好了：“{title}”分成{count}步，已经在你的清单上。先做“{first}”就好。',
  },
  'zh-TW': zhTW,
  'zh-HK': {
    ...zhTW,
    plan: '一起計劃「{title}」吧。第一步是什麼？愈小愈好。',
    planned: zhTW.planned.replace('計畫', '計劃'),
  },
  ko: {
    focused: '‘{title}’에 {minutes}분이나 집중했어요, 대단해요! 물 한 모금 마시고 기지개를 켜요.',
    focusedFreely: '{minutes}분이나 집중했어요, 대단해요! 물 한 모금 마시고 기지개를 켜요.',
    brainstorm: '좋아요, 해 봐요! 이상한 아이디어도 환영이에요. 일단 많이 내 봐요. 주제가 뭐예요?',
    ideas: [
      '좋아요! 돈과 시간이 상관없다면 어떻게 될까요?',
      '적어 뒀어요. 가장 작은 버전은 어떤 모습일까요?',
      '흥미롭네요. 정반대로 하면 어떨까요?',
      '생각하지 말고 세 개만 더!',
    ],
    plan: '‘{title}’ 계획을 세워 봐요. 맨 첫걸음은 뭐예요? 작을수록 좋아요.',
    nextStep: ['좋아요. 그다음은요?', '적었어요. 그리고요?'],
    enough: '이게 다예요',
    planned:
      '계획이 완성됐어요. ‘{title}’ 일을 {count}단계로 나눠 목록에 넣었어요. 지금은 이것만요: ‘{first}’.',
  },
  fr: {
    focused:
      '{minutes|minute|minutes} pour « {title} », voilà de la concentration ! Bois une gorgée d’eau et étire-toi, c’est mérité.',
    focusedFreely:
      '{minutes|minute|minutes} de concentration, bravo ! Bois une gorgée d’eau et étire-toi, c’est mérité.',
    brainstorm:
      'Avec plaisir ! Aucune idée n’est bête, et pour l’instant la quantité prime. C’est à quel sujet ?',
    ideas: [
      'Pas mal ! Et si l’argent et le temps ne comptaient pas ?',
      'C’est noté. À quoi ressemblerait la toute petite version ?',
      'Intéressant. Et si tu faisais exactement le contraire ?',
      'Encore trois, sans réfléchir. C’est parti !',
    ],
    plan: 'Planifions « {title} ». Quel est le tout premier pas ? Plus il est petit, mieux c’est.',
    nextStep: ['Bien. Et ensuite ?', 'C’est noté. Et après ?'],
    enough: 'C’est tout',
    planned:
      'Voilà ton plan : « {title} » est sur ta liste, étape par étape. Pour l’instant, une seule compte : « {first} ».',
  },
  es: {
    focused:
      '{minutes|minuto|minutos} para «{title}», ¡eso es concentración! Bebe un poco de agua y estírate, te lo has ganado.',
    focusedFreely:
      '{minutes|minuto|minutos} de concentración, ¡bien hecho! Bebe un poco de agua y estírate, te lo has ganado.',
    brainstorm: '¡Vamos allá! No hay ideas tontas, y por ahora cuantas más, mejor. ¿De qué se trata?',
    ideas: [
      '¡Bien! ¿Y si el dinero y el tiempo no importaran?',
      'Apuntado. ¿Cómo sería la versión más pequeña?',
      'Interesante. ¿Y si hicieras justo lo contrario?',
      'Tres más, sin pensar. ¡Ya!',
    ],
    plan: 'Vamos a planear «{title}». ¿Cuál es el primer paso? Cuanto más pequeño, mejor.',
    nextStep: ['Bien. ¿Y luego?', 'Apuntado. ¿Qué viene después?'],
    enough: 'Eso es todo',
    planned:
      'Ya tienes tu plan: «{title}» está en tu lista, paso a paso. Por ahora solo cuenta este: «{first}».',
  },
  it: {
    focused:
      '{minutes|minuto|minuti} per «{title}», questa sì che è concentrazione! Bevi un sorso d’acqua e stiracchiati, te lo meriti.',
    focusedFreely:
      '{minutes|minuto|minuti} di concentrazione, ben fatto! Bevi un sorso d’acqua e stiracchiati, te lo meriti.',
    brainstorm: 'Volentieri! Non esistono idee sciocche, e per ora conta la quantità. Di cosa si tratta?',
    ideas: [
      'Bello! E se soldi e tempo non contassero?',
      'Segnato. Come sarebbe la versione più piccola?',
      'Interessante. E se facessi l’esatto contrario?',
      'Altre tre, senza pensarci. Via!',
    ],
    plan: 'Pianifichiamo «{title}». Qual è il primissimo passo? Più è piccolo, meglio è.',
    nextStep: ['Bene. E poi?', 'Segnato. E dopo?'],
    enough: 'È tutto',
    planned:
      'Ecco il tuo piano: «{title}» è nella tua lista, passo dopo passo. Per ora conta solo questo: «{first}».',
  },
  vi: {
    focused:
      '{minutes} phút cho “{title}”, tập trung thật tuyệt! Uống ngụm nước và vươn vai đi, bạn xứng đáng mà.',
    focusedFreely: '{minutes} phút tập trung, giỏi lắm! Uống ngụm nước và vươn vai đi, bạn xứng đáng mà.',
    brainstorm: 'Bắt đầu thôi! Không có ý tưởng nào ngớ ngẩn cả, cứ thật nhiều đã. Chủ đề là gì?',
    ideas: [
      'Hay đấy! Nếu tiền bạc và thời gian không thành vấn đề thì sao?',
      'Ghi lại rồi. Phiên bản nhỏ nhất trông thế nào?',
      'Thú vị. Nếu làm ngược lại hoàn toàn thì sao?',
      'Thêm ba ý nữa, đừng nghĩ nhiều. Nào!',
    ],
    plan: 'Mình cùng lên kế hoạch cho “{title}” nhé. Bước đầu tiên là gì? Càng nhỏ càng tốt.',
    nextStep: ['Tốt. Rồi sao nữa?', 'Ghi rồi. Tiếp theo là gì?'],
    enough: 'Thế thôi',
    planned: 'Xong kế hoạch: “{title}” với {count} bước đã vào danh sách. Bây giờ chỉ cần làm: “{first}”.',
  },
};
