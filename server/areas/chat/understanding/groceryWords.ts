/** What a thing that somebody buys is, by the words for it; null for what belongs in neither fridge nor cabinet. */
export function groceryIn(words: string): { kind: 'food' | 'supply'; category: string } | null {
  for (const [kind, category, pattern] of WORDS) if (pattern.test(words)) return { kind, category };
  return null;
}

/** All such things that a text names, in its words. */
export function groceriesIn(text: string): string[] {
  if (!groceryIn(text)) return [];
  const found = WORDS.flatMap(([, category, pattern]) =>
    [...text.matchAll(new RegExp(pattern, 'giu'))].map(({ index, 0: name }) => {
      const [made = ''] =
        (category !== 'beverages' && !/s$/i.test(name) && MADE_OF.exec(text.slice(index + name.length))) ||
        [];
      return { index, words: name + made };
    }),
  );
  let end = 0;
  // Of "oat milk" the milk is no thing of its own.
  const names = found
    .sort((a, b) => a.index - b.index || b.words.length - a.words.length)
    .filter(({ index, words }) => {
      if (index < end) return false;
      end = index + words.length;
      return true;
    });
  // "Jus d'orange" is one.
  return names.flatMap(({ index, words }, at) => {
    const [last, next] = [names[at - 1], names[at + 1]];
    const isWithin = last && OF.test(text.slice(last.index + last.words.length, index));
    const isWhole = next && OF.test(text.slice(index + words.length, next.index));
    return isWithin ? [] : isWhole ? text.slice(index, next.index + next.words.length) : words;
  });
}

/** What is made of a thing and called after it: "orange (juice)", 「トマト(スープ)」, but not "apples juice". */
const MADE_OF =
  /^ (?:juice|soup|salad|sauce|stock|pur[ée]e|paste|crisps|chips|jam|tea|vinegar|oil|noodles|cake|pie|sandwich)(?:e?s)?(?!\p{L})|^(?:ジュース|スープ|サラダ|ソース|ケーキ| ?주스| ?수프| ?샐러드| ?소스|汁|[汤湯]|沙拉|沙律)/iu;
const OF = /^ (?:de |di |d['’])$/iu;

/** Many leave the accents out: "creme", "pates". Short words would be others then. */
const withoutAccents = (latin: string): string =>
  latin.replace(/(?<!\p{L})[a-zà-öø-ÿœ]{5,}/gu, (word) =>
    word.replace(/[éèêëàâîïôûùçíóúñ]/g, (letter) => `[${letter}${letter.normalize('NFD')[0]}]`),
  );

/** Whole words with their endings in Latin letters, and any part of the others. */
const named = (latin: string, eastern: string) =>
  new RegExp(
    `(?<!\\p{L})(?:${withoutAccents(latin)
      .trim()
      .replace(/\s*\n\s*|,\s*/g, '|')})(?:e?s|e?n|er|x)?(?!\\p{L})|${eastern.trim().replace(/\s+/g, '|')}`,
    'iu',
  );

/** In the order in which they are looked for: soy sauce is no soy, and toothpaste no pasta. */
const WORDS: ['food' | 'supply', string, RegExp][] = [
  [
    'supply',
    'personal_care',
    named(
      `shampoo, conditioner, soap, toothpaste, toothbrush, deodorant, razor, shower gel, sunscreen, lotion, hand cream
      shampoing, savon, dentifrice, brosse à dents, déodorant, rasoir, gel douche, crème solaire
      seife, zahnpasta, zahnbürste, deo, rasierer, duschgel, sonnencreme, handcreme
      champú, jabón, pasta de dientes, cepillo de dientes, desodorante, gel de ducha, protector solar
      sapone, dentifricio, spazzolino, deodorante, bagnoschiuma, crema solare
      dầu gội, xà phòng, kem đánh răng, bàn chải đánh răng, sữa tắm, kem chống nắng
      cotton bud, tampon, dental floss, wattestäbchen, damenbinde, zahnseide, coton-tige, serviette hygiénique, fil dentaire
      bastoncillo, compresa, hilo dental, cotton fioc, assorbente, assorbenti, filo interdentale, tăm bông, băng vệ sinh`,
      `綿棒 ナプキン 면봉 생리대 棉签 棉花棒 卫生巾 衛生棉 衛生巾 牙线 牙線 シャンプー リンス 石鹸 石けん 歯磨き粉 歯ブラシ ボディソープ 日焼け止め 샴푸 린스 비누 치약 칫솔 바디워시 선크림
      洗发水 洗髮精 洗頭水 护发素 護髮素 香皂 肥皂 牙膏 牙刷 沐浴露 沐浴乳 防晒 防曬`,
    ),
  ],
  [
    'supply',
    'cleaning',
    named(
      `detergent, washing powder, dish soap, washing-up liquid, sponge, bleach, cleaner, fabric softener
      waschmittel, spülmittel, schwämm, schwamm, putzmittel, weichspüler, lessive, liquide vaisselle, éponge, javel
      detergente, lavavajillas, esponja, lejía, suavizante, detersivo, spugna, spugne, candeggina, ammorbidente
      nước rửa chén, nước rửa bát, bột giặt, nước giặt, miếng rửa bát
      dishwasher tab, dishwasher tablet, dishwasher salt, spüli, spültab, spülmaschinentab, spülmaschinensalz
      tablettes? lave-vaisselle, pastillas del lavavajillas, pastiglie (?:della|per la) lavastoviglie, viên rửa chén`,
      `食洗機 식기세척기 洗碗块 洗碗塊 洗剤 スポンジ 漂白剤 柔軟剤 세제 수세미 표백제 섬유유연제 洗衣液 洗衣粉 洗衣精 洗洁精 洗碗精 海绵 海綿 漂白`,
    ),
  ],
  [
    'supply',
    'medicine',
    named(
      `painkiller, plaster, band-aid, bandage, ibuprofen, paracetamol, aspirin, vitamin, cough syrup, eye drop
      pflaster, schmerztablett, schmerzmittel, hustensaft, augentropf, pansement, vitamine, sirop pour la toux
      tirita, vitamina, jarabe, cerotto, cerotti, vitamine, sciroppo, băng cá nhân, thuốc giảm đau, vitamin
      tylenol, advil, panadol, nurofen, antacid, ibu, ibuprofène, ibuprofeno, ibuprofene, aspirine, aspirina, paracétamol, paracetamolo, tachipirina, doliprane`,
      `イブプロフェン タイレノール ロキソニン バファリン アスピリン 解熱剤 鎮痛剤 胃薬 酔い止め 이부프로펜 타이레놀 아스피린 게보린 해열제 소화제 布洛芬 泰诺 泰諾 阿司匹林 阿斯匹靈 普拿疼 必理痛 退烧药 退燒藥 胃药 胃藥
      絆創膏 痛み止め 風邪薬 ビタミン 目薬 반창고 진통제 감기약 비타민 안약 创可贴 OK繃 止痛药 止痛藥 感冒药 感冒藥 维生素 維他命 眼药水 眼藥水`,
    ),
  ],
  [
    'supply',
    'daily_necessities',
    named(
      `toilet paper, kitchen roll, paper towel, tissue, bin bag, trash bag, batterie, battery, light bulb, candle, foil, dishwasher tab
      klopapier, toilettenpapier, küchenrolle, taschentüch, müllbeutel, müllsäck, glühbirne, kerze, alufolie, spülmaschinentab
      papier toilette, pq, essuie-tout, sopalin, mouchoir, sac poubelle, pile, ampoule, bougie
      papel higiénico, pañuelo, bolsas de basura, pilas, bombilla, vela
      carta igienica, fazzoletti, sacchi della spazzatura, lampadina, candela, carta forno, carta da forno
      giấy vệ sinh, khăn giấy, túi rác, pin, bóng đèn
      cat litter, cat food, dog food, bird food, dog biscuit, hoover bag, vogelfutter, blumenerde, nappy, nappies, diaper, baking paper, coffee filter
      katzenstreu, katzenfutter, hundefutter, windel, backpapier, kaffeefilter, litière, croquette, couche, filtre à café
      arena del gato, arena para gatos, pienso, pañal, filtro de café, lettiera, crocchette, pannolino, pannolini
      cát mèo, thức ăn mèo, thức ăn chó, tã, bỉm`,
      `猫砂 おむつ オムツ キャットフード ドッグフード 기저귀 사료 고양이 모래 貓砂 尿布 尿不湿 猫粮 貓糧 狗粮 狗糧 飼料 トイレットペーパー ティッシュ ゴミ袋 電池 電球 휴지 화장지 쓰레기봉투 건전지 전구 卫生纸 衛生紙 廁紙 纸巾 紙巾 垃圾袋 电池 電池 灯泡 燈泡`,
    ),
  ],
  [
    'food',
    'condiments',
    named(
      `soy sauce, ketchup, mustard, mayo, mayonnaise, vinegar, olive oil, oil, salt, pepper, jam, honey, sauce, peanut butter
      sojasoße, sojasauce, senf, essig, olivenöl, öl, salz, pfeffer, marmelade, honig, erdnussbutter
      beurre de cacahuètes?, mantequilla de cacahuete, burro di arachidi, bơ đậu phộng
      moutarde, vinaigre, huile, sel, poivre, confiture, miel, mostaza, vinagre, aceite, sal, pimienta, mermelada
      senape, aceto, olio, sale, pepe, marmellata, miele, nước tương, nước mắm, dầu ăn, giấm, muối, tiêu, mật ong`,
      `ピーナッツバター 땅콩버터 花生酱 花生醬 醤油 ケチャップ マヨネーズ 酢 油 塩 胡椒 ジャム はちみつ 간장 케첩 마요네즈 식초 식용유 참기름 소금 후추 꿀
      酱油 醬油 豉油 番茄酱 番茄醬 蛋黄酱 醋 油 盐 鹽 胡椒 果酱 果醬 蜂蜜`,
    ),
  ],
  [
    'food',
    'snacks',
    named(
      `ice cream, chocolate, crisps, chips, cookie, biscuit, cake, sweets, candy, nuts, popcorn
      eis, schokolade, keks, kuchen, süßigkeit, nüsse, glace, chocolat, gâteau, bonbon, noix
      helado, galleta, pastel, dulce, nuez, nueces, gelato, cioccolato, cioccolata, biscotti, torta, caramelle, noci
      kem, sô cô la, bánh quy, bánh ngọt, kẹo, hạt`,
      `アイス チョコ ポテトチップス クッキー ケーキ お菓子 아이스크림 초콜릿 과자 쿠키 케이크 사탕
      冰淇淋 雪糕 巧克力 朱古力 薯片 饼干 餅乾 蛋糕 糖果 零食`,
    ),
  ],
  [
    'food',
    'beverages',
    named(
      `milk, oat milk, juice, water, beer, wine, coffee, tea, lemonade, soda, cola, yoghurt, yogurt, smoothie
      milch, hafermilch, saft, wasser, bier, wein, kaffee, tee, limo, limonade, joghurt
      lait, jus, eau, bière, vin, café, thé, yaourt, leche, zumo, jugo, agua, cerveza, vino, té, yogur
      latte, succo, acqua, birra, caffè, tè, sữa, nước ép, nước cam, nước, bia, rượu vang, cà phê, trà, sữa chua`,
      `牛乳 豆乳 ジュース 水 ビール ワイン コーヒー お茶 ヨーグルト 우유 두유 주스 물 맥주 와인 커피 요거트 요구르트
      牛奶 豆浆 豆漿 果汁 啤酒 红酒 紅酒 咖啡 茶 酸奶 優格 乳酪飲品 饮料 飲料`,
    ),
  ],
  [
    'food',
    'fruits',
    named(
      `apple, banana, orange, pear, grape, strawberry, strawberries, blueberry, blueberries, lemon, mango, peach, melon, fruit, kiwi, pineapple, plum, cherry, cherries, ananas, pflaume, kirsche, mandarine, cerise, clémentine, piña, cereza, ciliegia, ciliegie, mandarino, mandarini, clementina, dứa, thơm, dưa hấu, bưởi
      apfel, äpfel, birne, traube, erdbeere, zitrone, pfirsich, obst, pomme, banane, poire, raisin, fraise, citron, pêche
      manzana, plátano, naranja, uva, fresa, limón, limones, melocotón, fruta
      mela, mele, arancia, arance, pera, pere, fragola, fragole, limone, limoni, pesca, pesche, frutta
      táo, chuối, cam, lê, nho, dâu tây, chanh, xoài, đào, trái cây`,
      `りんご リンゴ バナナ みかん オレンジ ぶどう いちご レモン 桃 果物 사과 바나나 오렌지 귤 포도 딸기 레몬 복숭아 과일
      苹果 蘋果 香蕉 橙子 柳橙 橘子 葡萄 草莓 士多啤梨 柠檬 檸檬 芒果 桃子 水果 菠萝 鳳梨 西瓜 柚子 梨 柿 パイナップル スイカ メロン 梨 柿 수박 참외 감귤`,
    ),
  ],
  [
    'food',
    'vegetables',
    named(
      `brocoli, tomato, potato, carrot, onion, lettuce, spinach, cucumber, broccoli, salad, garlic, courgette, zucchini, mushroom, peas, vegetable, bean, lentil, corn, sweetcorn
      bohne, linse, dosenmais, haricot, lentille, maïs, judía, alubia, frijol, lenteja, maíz, fagioli, lenticchie
      tomate, kartoffel, karotte, möhre, zwiebel, salat, spinat, gurke, brokkoli, knoblauch, pilz, erbse, gemüse
      pomme de terre, carotte, oignon, salade, épinard, concombre, ail, champignon, légume
      patata, zanahoria, cebolla, lechuga, espinaca, pepino, ajo, seta, verdura
      pomodoro, pomodori, patate, carota, carote, cipolla, cipolle, insalata, spinaci, cetriolo, aglio, funghi, verdure
      cà chua, khoai tây, cà rốt, hành, rau, dưa chuột, tỏi, nấm
      avocado, leek, rocket, basil, ginger, aubergine, lauch, rucola, basilikum, ingwer, paprika, poireau, roquette, basilic
      gingembre, avocat, puerro, aguacate, albahaca, jengibre, berenjena, porro, porri, basilico, zenzero, melanzana, melanzane
      cabbage, cauliflower, pumpkin, chickpea, asparagus, kürbis, blumenkohl, rotkohl, weißkohl, spargel, kichererbse
      chou-fleur, potiron, citrouille, asperge, pois chiche, calabacín, calabacines, calabaza, coliflor, espárrago, garbanzo
      zucchine, zucchina, zucca, cavolfiore, asparagi, ceci, bí đỏ, bắp cải, súp lơ`,
      `トマト じゃがいも にんじん 玉ねぎ レタス ほうれん草 きゅうり キャベツ かぼちゃ ズッキーニ なす ブロッコリー 野菜 애호박 브로콜리 콩나물 배추 토마토 감자 당근 양파 상추 시금치 오이 양배추 채소
      番茄 西红柿 土豆 馬鈴薯 薯仔 胡萝卜 紅蘿蔔 洋葱 洋蔥 生菜 菠菜 黄瓜 黃瓜 白菜 青菜 蔬菜 南瓜 茄子 西兰花 花椰菜 高麗菜 卷心菜 包菜 青江菜 空心菜 油菜 芹菜 韭菜 地瓜葉 地瓜 红薯 蔥 葱 姜 薑 蒜 蘑菇 香菇 豆芽 玉米 ねぎ ネギ 長ねぎ 大根 もやし 白菜 きのこ しめじ 生姜 にんにく とうもろこし 파프리카 대파 쪽파 마늘 버섯 호박 고구마 콩나물 깻잎 묵은지 깍두기 열무 洋芋`,
    ),
  ],
  [
    'food',
    'meat',
    named(
      `chicken, beef, pork, rasher, meat, fish, salmon, tuna, ham, bacon, sausage, shrimp, mince
      thunfisch, thon, atún, tonno, cá ngừ
      huhn, hähnchen, rind, rindfleisch, schweinefleisch, hackfleisch, fleisch, fisch, lachs, schinken, speck, wurst
      poulet, bœuf, boeuf, lardon, haché, porc, viande, poisson, saumon, jambon, saucisse, pollo, ternera, cerdo, carne, pescado, salmón, jamón, salchicha
      manzo, maiale, pesce, salmone, prosciutto, salsiccia, thịt, thịt gà, thịt bò, cá, cá hồi, tôm, xúc xích, giò, chả
      prawn, turkey, lamb, duck, steak, garnele, krabbe, pute, ente, lamm, crevette, dinde, canard, agneau, langostino, gamba, pavo, cordero, gamberi, gamberetti, gamberoni, tacchino, agnello, cotechino`,
      `豚 鶏(?!卵) 앞다리 뒷다리 목살 안심 등심 닭다리 五花肉 ツナ マグロ 참치 스팸 닭가슴살 삼겹살 鶏肉 鶏むね 鶏もも 牛肉 豚肉 ひき肉 肉 魚 鮭 ハム ソーセージ 닭고기 소고기 돼지고기 고기 생선 연어 햄 소시지
      鸡肉 雞肉 猪肉 豬肉 肉 鱼 魚 三文鱼 火腿 香肠 香腸 虾 蝦 鸡腿 雞腿 鸡翅 雞翅 鸡胸 雞胸 排骨 牛排 培根 エビ 海老 イカ 刺身 ベーコン 새우 오징어 갈치 고등어 베이컨`,
    ),
  ],
  [
    'food',
    'food',
    named(
      `egg, bread, butter, cracker, curd, wrap, bagel, bun, pie, cheese, rice, pasta, noodle, flour, cereal, oats, tofu, cream, toast, food
      eier, ei(?!n), brot, brötchen, käse, reis, nudel, mehl, müsli, haferflocken, sahne
      œuf, oeuf, pain, gruyère, céréale, frite, beurre, fromage, riz, pâtes, farine, crème
      huevo, pan, mantequilla, queso, arroz, fideos, harina, nata
      uovo, uova, pane, burro, formaggio, riso, farina, panna
      trứng, bánh mì, bơ, phô mai, gạo, mì, bột mì, đậu phụ, đậu hũ, bún
      mozzarella, parmesan, parmigiano, gorgonzola, stracchino, ricotta, mascarpone, feta, halloumi, camembert, hummus
      quark, skyr, topfen, rahm, schlagobers, obers, hörnli, milchreis, semmel, gipfeli, knödel, fischstäbchen, apfelmus, frischkäse, aufschnitt, toastbrot, knäckebrot, baguette, lasagne, gnocchi, tortellini, ravioli, pizza`,
      `納豆 ピザ うどん 餃子 김치 만두 라면 피자 饺子 水餃 泡面 泡麵 卵 たまご 玉子 パン バター チーズ 米 パスタ 麺 豆腐 계란 달걀 빵 버터 치즈 쌀 파스타 면 두부
      鸡蛋 雞蛋 蛋 面包 麵包 黄油 奶油 牛油 奶酪 乳酪 乾酪 起司 芝士 大米 白米 面条 麵條 面粉 麵粉 豆腐`,
    ),
  ],
];
