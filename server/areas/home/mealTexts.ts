/*
 * Holds, for each chat language, the words for the hour before a meal and the dishes that can be
 * named in them. A dish name is at once the key of its list and the text to show, so rewording one
 * needs no second change, and its order among the others is the order of writing. The lists share
 * one vocabulary, `NoGoFood`, in every language, so that a food ruled out in any of them can be
 * compared with tags instead of searched for in translated names. The compiler refuses an unknown
 * tag or a missing language, but it can't tell when a dish lacks a tag.
 */
import type { NoGoFood } from '../chat/understanding/foods/noGoWords';
import type { ChatLanguage } from '../chat/understanding/languageOf';

/** Dishes, each with all that is usually in it and that somebody may have to leave out. */
type Dishes = Record<string, NoGoFood[]>;

/**
 * Both texts open with the same news, that it is time to eat in an hour, so one of them is enough
 * for a message. The hour is written out in words and neither text has a placeholder: whoever
 * changes how long before the meal the message goes out has to change both texts in each language
 * too. `ideas` ends in a question that needs dishes after it, while `unsure` is complete without
 * any.
 */
interface MealTexts {
  /** Above some ideas. */
  ideas: string;
  /** In their place, where no dish is sure to fit. */
  unsure: string;
  /**
   * Kept apart from `meals`, because a dish for the morning is seldom one for the evening. With
   * four entries to a language, this list runs out quickly. In English, German, French, Spanish
   * and Italian all four carry `milk`, so going by the tags a reader who avoids milk is left with
   * none, which is the case for `unsure`. In Japanese the same wish still leaves the rice with
   * natto, and in Vietnamese it leaves two dishes.
   */
  breakfasts: Dishes;
  /**
   * Eight to a language. One shared tag is enough to rule a dish out: in English, `fish` and
   * `beans` together take away the baked fish, the tuna salad, the lentil soup and the rice with
   * beans, and four remain. An empty list, as the oven vegetables have in Vietnamese, Japanese and
   * Korean, says that nothing in the dish is known to be a problem, so it fits whatever tags are
   * ruled out. Leave a list empty only if that holds, not because the contents are still unknown.
   */
  meals: Dishes;
}

/**
 * One object in traditional characters that serves both `zh-TW` and `zh-HK`. The two keys hold the
 * same reference, so an edit here reaches both, and a change to one at run time would show in the
 * other. It has to stand above `MEAL_TEXTS`, which reads it as soon as the module loads. Its
 * dishes aren't a mere transcription of those under `zh`: the tofu here comes in miso soup with
 * rice balls and is tagged `fish`, the one there in a plain soup with rice and is not. Tags
 * therefore have to be checked for each list by itself.
 */
const zhTW: MealTexts = {
  ideas: '再一個小時就要吃飯了。這些怎麼樣？',
  unsure: '再一個小時就要吃飯了。我知道的菜裡，沒有一道能確定符合你說的要求，所以就不推薦了。',
  breakfasts: {
    燕麥粥配水果: ['gluten', 'milk', 'fruit'],
    番茄炒蛋配吐司: ['egg', 'tomato', 'gluten', 'milk'],
    優格加堅果和莓果: ['milk', 'nuts', 'fruit'],
    地瓜配水煮蛋: ['potato', 'egg'],
  },
  meals: {
    番茄牛肉麵: ['meat', 'tomato', 'gluten', 'soy'],
    清蒸魚配青菜: ['fish', 'soy'],
    雞肉蔬菜炒飯: ['meat', 'rice', 'egg', 'soy', 'gluten'],
    豆腐味噌湯和飯糰: ['soy', 'rice', 'fish'],
    烤雞腿配花椰菜: ['meat', 'soy'],
    香菇雞湯: ['meat', 'mushrooms'],
    鮪魚沙拉: ['fish', 'egg'],
    蔬菜咖哩飯: ['spicy', 'rice', 'gluten'],
  },
};

/** What the assistant says an hour before a meal. */
export const MEAL_TEXTS: Record<ChatLanguage, MealTexts> = {
  en: {
    ideas: 'It’s time to eat in an hour. How about one of these?',
    unsure:
      'It’s time to eat in an hour. None of the dishes that I know is sure to fit what you told me, so I’d rather name none.',
    breakfasts: {
      'Porridge with fruit': ['gluten', 'milk', 'fruit'],
      'Scrambled eggs on toast': ['egg', 'gluten', 'milk'],
      'Yoghurt with nuts and berries': ['milk', 'nuts', 'fruit'],
      'Bread with cheese and tomatoes': ['gluten', 'milk', 'tomato'],
    },
    meals: {
      'Pasta with tomato sauce': ['gluten', 'tomato'],
      'Baked fish with potatoes': ['fish', 'potato'],
      'Chicken and vegetable stir-fry': ['meat', 'soy', 'gluten'],
      'Lentil soup': ['beans'],
      'Rice with beans and peppers': ['rice', 'beans', 'peppers'],
      'Oven vegetables with feta': ['milk', 'tomato', 'peppers'],
      'A big salad with tuna': ['fish', 'egg'],
      'Vegetable curry': ['spicy'],
    },
  },
  de: {
    ideas: 'In einer Stunde ist Essenszeit. Wie wäre es damit?',
    unsure:
      'In einer Stunde ist Essenszeit. Bei keinem Gericht, das ich kenne, bin ich sicher, dass es zu deinen Wünschen passt. Darum nenne ich lieber keins.',
    breakfasts: {
      'Porridge mit Obst': ['gluten', 'milk', 'fruit'],
      'Rührei auf Toast': ['egg', 'gluten', 'milk'],
      'Joghurt mit Nüssen und Beeren': ['milk', 'nuts', 'fruit'],
      'Brot mit Käse und Tomaten': ['gluten', 'milk', 'tomato'],
    },
    meals: {
      'Nudeln mit Tomatensoße': ['gluten', 'tomato'],
      'Fisch aus dem Ofen mit Kartoffeln': ['fish', 'potato'],
      'Hähnchenpfanne mit Gemüse': ['meat', 'soy', 'gluten'],
      Linsensuppe: ['beans'],
      'Reis mit Bohnen und Paprika': ['rice', 'beans', 'peppers'],
      'Ofengemüse mit Feta': ['milk', 'tomato', 'peppers'],
      'Großer Salat mit Thunfisch': ['fish', 'egg'],
      Gemüsecurry: ['spicy'],
    },
  },
  fr: {
    ideas: 'On mange dans une heure. Que dirais-tu de ceci ?',
    unsure:
      'On mange dans une heure. Parmi les plats que je connais, aucun ne convient à coup sûr à ce que tu m’as dit : je préfère ne rien proposer.',
    breakfasts: {
      'Porridge aux fruits': ['gluten', 'milk', 'fruit'],
      'Œufs brouillés sur toast': ['egg', 'gluten', 'milk'],
      'Yaourt, noix et fruits rouges': ['milk', 'nuts', 'fruit'],
      'Pain, fromage et tomates': ['gluten', 'milk', 'tomato'],
    },
    meals: {
      'Pâtes à la sauce tomate': ['gluten', 'tomato'],
      'Poisson au four et pommes de terre': ['fish', 'potato'],
      'Poêlée de poulet aux légumes': ['meat', 'soy', 'gluten'],
      'Soupe de lentilles': ['beans'],
      'Riz aux haricots et poivrons': ['rice', 'beans', 'peppers'],
      'Légumes rôtis à la feta': ['milk', 'tomato', 'peppers'],
      'Grande salade au thon': ['fish', 'egg'],
      'Curry de légumes': ['spicy'],
    },
  },
  es: {
    ideas: 'En una hora toca comer. ¿Qué te parece algo de esto?',
    unsure:
      'En una hora toca comer. De los platos que conozco, no sé de ninguno que seguro encaje con lo que me dijiste, así que prefiero no proponer nada.',
    breakfasts: {
      'Gachas de avena con fruta': ['gluten', 'milk', 'fruit'],
      'Huevos revueltos con tostadas': ['egg', 'gluten', 'milk'],
      'Yogur con nueces y frutos rojos': ['milk', 'nuts', 'fruit'],
      'Pan con queso y tomate': ['gluten', 'milk', 'tomato'],
    },
    meals: {
      'Pasta con salsa de tomate': ['gluten', 'tomato'],
      'Pescado al horno con patatas': ['fish', 'potato'],
      'Salteado de pollo y verduras': ['meat', 'soy', 'gluten'],
      'Sopa de lentejas': ['beans'],
      'Arroz con alubias y pimientos': ['rice', 'beans', 'peppers'],
      'Verduras al horno con queso feta': ['milk', 'tomato', 'peppers'],
      'Ensalada grande con atún': ['fish', 'egg'],
      'Curry de verduras': ['spicy'],
    },
  },
  it: {
    ideas: 'Tra un’ora si mangia. Che ne dici di una di queste idee?',
    unsure:
      'Tra un’ora si mangia. Tra i piatti che conosco non ce n’è nessuno che vada bene di sicuro per quello che mi hai detto, quindi preferisco non proporne.',
    breakfasts: {
      'Porridge con frutta': ['gluten', 'milk', 'fruit'],
      'Uova strapazzate su pane tostato': ['egg', 'gluten', 'milk'],
      'Yogurt con noci e frutti di bosco': ['milk', 'nuts', 'fruit'],
      'Pane con formaggio e pomodori': ['gluten', 'milk', 'tomato'],
    },
    meals: {
      'Pasta al pomodoro': ['gluten', 'tomato'],
      'Pesce al forno con patate': ['fish', 'potato'],
      'Pollo saltato con verdure': ['meat', 'soy', 'gluten'],
      'Zuppa di lenticchie': ['beans'],
      'Riso con fagioli e peperoni': ['rice', 'beans', 'peppers'],
      'Verdure al forno con feta': ['milk', 'tomato', 'peppers'],
      'Insalatona con tonno': ['fish', 'egg'],
      'Curry di verdure': ['spicy'],
    },
  },
  vi: {
    ideas: 'Một tiếng nữa là đến giờ ăn. Mấy món này thì sao?',
    unsure:
      'Một tiếng nữa là đến giờ ăn. Trong những món mình biết, không món nào chắc chắn hợp với điều bạn đã dặn, nên mình không gợi ý món nào cả.',
    breakfasts: {
      'Cháo yến mạch với trái cây': ['gluten', 'milk', 'fruit'],
      'Trứng chiên với bánh mì': ['egg', 'gluten'],
      'Sữa chua với hạt và quả mọng': ['milk', 'nuts', 'fruit'],
      'Khoai lang với trứng luộc': ['potato', 'egg'],
    },
    meals: {
      'Canh chua cá': ['fish', 'tomato', 'coriander'],
      'Gà xào rau củ': ['meat', 'soy', 'fish', 'gluten'],
      'Đậu phụ sốt cà chua': ['soy', 'tomato'],
      'Cá kho với cơm': ['fish', 'rice', 'spicy'],
      'Bún thịt nướng': ['meat', 'rice', 'nuts', 'fish', 'coriander'],
      'Rau củ nướng': [],
      'Salad cá ngừ': ['fish', 'egg'],
      'Cà ri rau củ': ['spicy'],
    },
  },
  ja: {
    ideas: 'あと1時間で食事の時間です。こんなものはどうですか？',
    unsure:
      'あと1時間で食事の時間です。知っている料理の中に、教えてもらったことに確実に合うものがないので、今日は提案を控えます。',
    breakfasts: {
      果物を入れたオートミール: ['gluten', 'milk', 'fruit'],
      スクランブルエッグとトースト: ['egg', 'gluten', 'milk'],
      ナッツとベリーのヨーグルト: ['milk', 'nuts', 'fruit'],
      ごはんと納豆とみそ汁: ['rice', 'soy', 'fish'],
    },
    meals: {
      トマトソースのパスタ: ['gluten', 'tomato'],
      焼き魚とごはん: ['fish', 'rice'],
      鶏肉と野菜の炒めもの: ['meat', 'soy', 'gluten'],
      豚汁とおにぎり: ['meat', 'soy', 'rice', 'fish', 'potato'],
      親子丼: ['meat', 'egg', 'rice', 'soy', 'fish', 'gluten'],
      野菜のオーブン焼き: [],
      ツナのサラダ: ['fish', 'egg'],
      野菜カレー: ['spicy', 'rice', 'gluten'],
    },
  },
  ko: {
    ideas: '한 시간 뒤면 식사 시간이에요. 이런 건 어때요?',
    unsure:
      '한 시간 뒤면 식사 시간이에요. 제가 아는 요리 중에는 말씀하신 내용에 확실히 맞는 것이 없어서, 추천은 하지 않을게요.',
    breakfasts: {
      '과일을 넣은 오트밀': ['gluten', 'milk', 'fruit'],
      '스크램블드에그와 토스트': ['egg', 'gluten', 'milk'],
      '견과류와 베리 요구르트': ['milk', 'nuts', 'fruit'],
      '달걀프라이와 밥': ['egg', 'rice'],
    },
    meals: {
      '토마토소스 파스타': ['gluten', 'tomato'],
      '생선구이와 밥': ['fish', 'rice'],
      '닭고기 채소볶음': ['meat', 'soy', 'gluten'],
      된장찌개: ['soy', 'beans', 'fish', 'meat', 'spicy'],
      비빔밥: ['rice', 'meat', 'egg', 'soy', 'spicy', 'gluten'],
      '오븐에 구운 채소': [],
      '참치 샐러드': ['fish', 'egg'],
      '채소 카레': ['spicy', 'gluten', 'rice'],
    },
  },
  zh: {
    ideas: '再过一个小时就该吃饭了。这些怎么样？',
    unsure: '再过一个小时就该吃饭了。我知道的菜里，没有一道能确定符合你说的要求，所以就不推荐了。',
    breakfasts: {
      燕麦粥配水果: ['gluten', 'milk', 'fruit'],
      番茄炒蛋配吐司: ['egg', 'tomato', 'gluten', 'milk'],
      酸奶加坚果和莓果: ['milk', 'nuts', 'fruit'],
      红薯配水煮蛋: ['potato', 'egg'],
    },
    meals: {
      番茄牛腩面: ['meat', 'tomato', 'gluten', 'soy'],
      清蒸鱼配青菜: ['fish', 'soy'],
      鸡肉蔬菜炒饭: ['meat', 'rice', 'egg', 'soy', 'gluten'],
      豆腐汤和米饭: ['soy', 'rice'],
      烤鸡腿配西兰花: ['meat', 'soy'],
      香菇鸡汤: ['meat', 'mushrooms'],
      金枪鱼沙拉: ['fish', 'egg'],
      蔬菜咖喱饭: ['spicy', 'rice', 'gluten'],
    },
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
