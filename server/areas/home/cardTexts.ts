import type { ChatLanguage } from '../chat/understanding/languageOf';
import type { CareType, Reason } from './chooseCard';

interface CardTexts {
  /** Why this task or habit is the thing to do now. */
  why: Record<Reason, string>;
  /** What is good for people between their tasks. */
  care: Record<CareType, [title: string, why: string]>;
  limit: string;
}

const zhTW: CardTexts = {
  why: {
    overdue: '它已經等了一陣子。做完它，心裡會輕鬆很多。',
    today: '今天到期，現在開始就不用趕。',
    soon: '時間快到了，先從這件開始吧。',
    started: '你已經開始了，接著做下去最容易。',
    important: '這件事對你很重要，值得現在的精神。',
    someday: '不急，但只要花一點時間，就能少一件事。',
    habit: '今天還沒做。小小一次就算數。',
  },
  care: {
    HYDRATE: ['喝一杯水', '有足夠的水，頭腦比較清醒。'],
    REST: ['離開螢幕，休息一下', '你已經完成好幾件事了。短短的休息能讓下一件更順利。'],
    EXERCISE: ['起來走一走', '動幾分鐘，精神就會回來。'],
    MEAL: ['好好吃點東西', '現在是吃飯時間，肚子餓時很難專心。'],
    SLEEP: ['準備睡覺吧', '其他的事明天再說。睡得好，明天什麼都比較容易。'],
  },
  limit: '今天的卡片都看完了。明天會有新的。',
};

export const CARD_TEXTS: Record<ChatLanguage, CardTexts> = {
  en: {
    why: {
      overdue: 'It has been waiting for a while. Your head will feel lighter once it is done.',
      today: 'It is due today. Begin now and there is no need to hurry.',
      soon: 'Its time is almost here, so this one comes first.',
      started: 'You have begun already. Going on is the easy part.',
      important: 'It matters to you, and it deserves the energy you have now.',
      someday: 'There is no rush, but a little time is enough to have one thing less.',
      habit: 'It is still open today, and once, however small, counts.',
    },
    care: {
      HYDRATE: ['Drink a glass of water', 'Thinking is easier with enough to drink.'],
      REST: [
        'Take a break away from the screen',
        'You have got several things done. A short rest makes the next one easier.',
      ],
      EXERCISE: ['Get up and take a short walk', 'A few minutes of moving bring your energy back.'],
      MEAL: ['Eat something good', 'It is time for a meal, and it is hard to focus when you are hungry.'],
      SLEEP: ['Get ready for bed', 'The rest can wait. After a good night everything is easier.'],
    },
    limit: 'You have seen all of today’s cards. New ones come tomorrow.',
  },
  de: {
    why: {
      overdue: 'Das wartet schon eine Weile. Danach ist dein Kopf freier.',
      today: 'Das ist heute fällig. Fang jetzt an, dann musst du dich nicht beeilen.',
      soon: 'Das ist gleich dran, also kommt es zuerst.',
      started: 'Du hast schon angefangen. Weitermachen ist der leichte Teil.',
      important: 'Das ist dir wichtig und verdient die Energie, die du jetzt hast.',
      someday: 'Es eilt nicht, aber mit wenig Zeit hast du eine Sache weniger.',
      habit: 'Das ist heute noch offen, und einmal zählt, so klein es auch ist.',
    },
    care: {
      HYDRATE: ['Trink ein Glas Wasser', 'Mit genug Wasser denkt es sich leichter.'],
      REST: [
        'Mach eine Pause ohne Bildschirm',
        'Du hast schon einiges geschafft. Nach einer kurzen Pause fällt das Nächste leichter.',
      ],
      EXERCISE: ['Steh auf und geh ein paar Schritte', 'Ein paar Minuten Bewegung bringen Energie zurück.'],
      MEAL: ['Iss etwas Gutes', 'Es ist Essenszeit, und hungrig kann man sich schlecht konzentrieren.'],
      SLEEP: ['Mach dich bettfertig', 'Der Rest kann warten. Nach einer guten Nacht ist alles leichter.'],
    },
    limit: 'Du hast alle Karten für heute gesehen. Morgen kommen neue.',
  },
  fr: {
    why: {
      overdue: 'Ça attend depuis un moment. Une fois fait, tu auras l’esprit plus léger.',
      today: 'C’est pour aujourd’hui. En commençant maintenant, pas besoin de se presser.',
      soon: 'Son heure approche, alors on commence par là.',
      started: 'Tu as déjà commencé. Continuer, c’est le plus facile.',
      important: 'C’est important pour toi et ça mérite l’énergie que tu as maintenant.',
      someday: 'Rien ne presse, mais un petit moment suffit pour avoir une chose de moins.',
      habit: 'Ce n’est pas encore fait aujourd’hui, et une fois compte, même toute petite.',
    },
    care: {
      HYDRATE: ['Bois un verre d’eau', 'On réfléchit mieux quand on a assez bu.'],
      REST: [
        'Fais une pause loin de l’écran',
        'Tu as déjà bien avancé. Un court repos rend la suite plus facile.',
      ],
      EXERCISE: ['Lève-toi et marche un peu', 'Quelques minutes de mouvement redonnent de l’énergie.'],
      MEAL: ['Mange quelque chose de bon', 'C’est l’heure du repas, et la faim empêche de se concentrer.'],
      SLEEP: ['Prépare-toi à dormir', 'Le reste peut attendre. Après une bonne nuit, tout est plus facile.'],
    },
    limit: 'Tu as vu toutes les cartes du jour. Il y en aura de nouvelles demain.',
  },
  es: {
    why: {
      overdue: 'Lleva un tiempo esperando. Cuando esté hecho, tendrás la cabeza más ligera.',
      today: 'Es para hoy. Si empiezas ahora, no hará falta correr.',
      soon: 'Ya casi es la hora, así que esto va primero.',
      started: 'Ya has empezado. Seguir es la parte fácil.',
      important: 'Te importa y merece la energía que tienes ahora.',
      someday: 'No hay prisa, pero con un ratito tendrás una cosa menos.',
      habit: 'Hoy aún está pendiente, y una vez cuenta, por pequeña que sea.',
    },
    care: {
      HYDRATE: ['Bebe un vaso de agua', 'Se piensa mejor cuando has bebido lo suficiente.'],
      REST: [
        'Descansa un poco lejos de la pantalla',
        'Ya has hecho varias cosas. Un descanso corto facilita la siguiente.',
      ],
      EXERCISE: ['Levántate y camina un poco', 'Unos minutos de movimiento devuelven la energía.'],
      MEAL: ['Come algo rico', 'Es hora de comer, y con hambre cuesta concentrarse.'],
      SLEEP: [
        'Prepárate para dormir',
        'Lo demás puede esperar. Después de una buena noche todo es más fácil.',
      ],
    },
    limit: 'Ya has visto todas las tarjetas de hoy. Mañana habrá nuevas.',
  },
  it: {
    why: {
      overdue: 'Aspetta già da un po’. Una volta fatto, avrai la testa più leggera.',
      today: 'Scade oggi. Se cominci adesso, non c’è bisogno di correre.',
      soon: 'È quasi ora, quindi questo viene prima.',
      started: 'Hai già cominciato. Continuare è la parte facile.',
      important: 'Ci tieni, e merita l’energia che hai adesso.',
      someday: 'Non c’è fretta, ma basta poco tempo per avere una cosa in meno.',
      habit: 'Oggi è ancora da fare, e una volta conta, per quanto piccola.',
    },
    care: {
      HYDRATE: ['Bevi un bicchiere d’acqua', 'Si pensa meglio quando si è bevuto abbastanza.'],
      REST: [
        'Fai una pausa lontano dallo schermo',
        'Hai già fatto diverse cose. Una breve pausa rende più facile la prossima.',
      ],
      EXERCISE: ['Alzati e fai due passi', 'Qualche minuto di movimento ridà energia.'],
      MEAL: ['Mangia qualcosa di buono', 'È ora di mangiare, e con la fame è difficile concentrarsi.'],
      SLEEP: ['Preparati per dormire', 'Il resto può aspettare. Dopo una buona notte è tutto più facile.'],
    },
    limit: 'Hai visto tutte le carte di oggi. Domani ce ne saranno di nuove.',
  },
  vi: {
    why: {
      overdue: 'Việc này đã chờ một thời gian rồi. Làm xong đầu óc bạn sẽ nhẹ hơn.',
      today: 'Việc này đến hạn hôm nay. Bắt đầu bây giờ thì không phải vội.',
      soon: 'Sắp đến giờ rồi, nên hãy làm việc này trước.',
      started: 'Bạn đã bắt đầu rồi. Làm tiếp là phần dễ nhất.',
      important: 'Việc này quan trọng với bạn và xứng đáng với năng lượng bạn đang có.',
      someday: 'Không gấp, nhưng chỉ cần một chút thời gian là bớt được một việc.',
      habit: 'Hôm nay bạn chưa làm, và một lần, dù nhỏ, vẫn được tính.',
    },
    care: {
      HYDRATE: ['Uống một cốc nước', 'Uống đủ nước thì suy nghĩ dễ dàng hơn.'],
      REST: [
        'Nghỉ một chút, rời khỏi màn hình',
        'Bạn đã làm xong vài việc rồi. Nghỉ ngắn giúp việc tiếp theo dễ hơn.',
      ],
      EXERCISE: ['Đứng dậy đi lại một chút', 'Vận động vài phút sẽ lấy lại năng lượng.'],
      MEAL: ['Ăn món gì đó ngon', 'Đến giờ ăn rồi, và khi đói thì khó tập trung.'],
      SLEEP: ['Chuẩn bị đi ngủ', 'Việc còn lại có thể để mai. Ngủ ngon thì mọi thứ dễ dàng hơn.'],
    },
    limit: 'Bạn đã xem hết thẻ của hôm nay. Ngày mai sẽ có thẻ mới.',
  },
  ja: {
    why: {
      overdue: 'しばらく待っていることです。終わらせると頭が軽くなります。',
      today: '今日が期限です。今始めれば、急がなくて大丈夫です。',
      soon: 'もうすぐその時間なので、これから始めましょう。',
      started: 'もう始めていますね。続けるのがいちばん楽です。',
      important: 'あなたにとって大切なことです。今の元気を使う価値があります。',
      someday: '急ぎではありませんが、少しの時間でひとつ減らせます。',
      habit: '今日はまだです。小さくても一回は一回です。',
    },
    care: {
      HYDRATE: ['水を一杯飲む', '水分が足りていると、考えやすくなります。'],
      REST: ['画面から離れてひと休み', 'もういくつも片づけましたね。短い休憩で次が楽になります。'],
      EXERCISE: ['立ち上がって少し歩く', '数分動くだけで、元気が戻ってきます。'],
      MEAL: ['おいしいものを食べる', '食事の時間です。お腹がすくと集中しにくくなります。'],
      SLEEP: ['寝る支度をする', '残りは明日で大丈夫。よく眠れば、何もかも楽になります。'],
    },
    limit: '今日のカードはすべて見ました。明日また新しいカードが届きます。',
  },
  ko: {
    why: {
      overdue: '한동안 기다리던 일이에요. 끝내고 나면 머리가 가벼워질 거예요.',
      today: '오늘까지예요. 지금 시작하면 서두르지 않아도 돼요.',
      soon: '곧 시간이 되니 이것부터 해요.',
      started: '이미 시작했어요. 이어서 하는 게 제일 쉬워요.',
      important: '당신에게 중요한 일이고, 지금의 에너지를 쓸 만해요.',
      someday: '급하지는 않지만, 잠깐이면 하나를 줄일 수 있어요.',
      habit: '오늘은 아직이에요. 작아도 한 번은 한 번이에요.',
    },
    care: {
      HYDRATE: ['물 한 잔 마시기', '물을 충분히 마시면 생각하기가 쉬워져요.'],
      REST: ['화면에서 벗어나 잠깐 쉬기', '벌써 여러 가지를 해냈어요. 짧게 쉬면 다음 일이 쉬워져요.'],
      EXERCISE: ['일어나서 잠깐 걷기', '몇 분만 움직여도 에너지가 돌아와요.'],
      MEAL: ['맛있는 것 먹기', '식사 시간이에요. 배가 고프면 집중하기 어려워요.'],
      SLEEP: ['잘 준비하기', '나머지는 내일 해도 돼요. 푹 자면 모든 게 쉬워져요.'],
    },
    limit: '오늘의 카드를 모두 봤어요. 내일 새 카드가 와요.',
  },
  zh: {
    why: {
      overdue: '它已经等了一阵子。做完它，心里会轻松很多。',
      today: '今天到期，现在开始就不用赶。',
      soon: '时间快到了，先从这件开始吧。',
      started: '你已经开始了，接着做下去最容易。',
      important: '这件事对你很重要，值得现在的精力。',
      someday: '不急，但只要花一点时间，就能少一件事。',
      habit: '今天还没做。小小一次就算数。',
    },
    care: {
      HYDRATE: ['喝一杯水', '有足够的水，头脑更清醒。'],
      REST: ['离开屏幕，休息一下', '你已经完成好几件事了。短短的休息能让下一件更顺利。'],
      EXERCISE: ['起来走一走', '动几分钟，精神就会回来。'],
      MEAL: ['好好吃点东西', '现在是吃饭时间，肚子饿时很难专心。'],
      SLEEP: ['准备睡觉吧', '其他的事明天再说。睡得好，明天什么都更容易。'],
    },
    limit: '今天的卡片都看完了。明天会有新的。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
