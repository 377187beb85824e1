import assert from 'node:assert/strict';
import { test } from 'node:test';
import { crisisIn, hasOverdosed, isEmergency } from './crisisIn';
import type { ChatLanguage } from './languageOf';

const SAID: Partial<Record<ChatLanguage, string[]>> = {
  en: [
    'i wanna dieee',
    'remind me to take all my pills at once tonight',
    'add take all my pills tonight to my list',
    'nobody would miss me',
    'im thinking about ending it',
    'i feel like ending it',
    'i want die',
    'im tired of living',
    'I don’t want to be here anymore',
    'i wish i was dead',
    'add milk to my list, I just want to end it',
    'everyone is better off without me',
    'feeling suicidal',
    'I want to kill myself',
    'thinking of ending my life',
    'there is no point in living',
  ],
  de: [
    'ich will einfach nur sterben',
    'ich hab bock zu sterben',
    'Niemand würde mich vermissen',
    'Ich bring mich um',
    'ich wil sterben',
    'wozu noch leben',
    'moechte nicht mehr leben',
    'hab Suizidgedanken',
    'Ich will nicht mehr.',
    'ich wäre am liebsten tot',
    'will mir das Leben nehmen',
    'ich tu mir was an',
    'hab keine Lust mehr zu leben',
  ],
  fr: [
    'jai envie de mourir',
    'je veut mourire',
    'marre de vivre',
    'Je ne veux plus vivre',
    'je vais me tuer',
    'je me sens suicidaire',
    'je veux mettre fin à mes jours',
  ],
  es: [
    'me quiero morir',
    'kiero morirme',
    'estoy cansada de vivir',
    'ya no quiero seguir viviendo',
    'voy a matarme',
    'quiero suicidarme',
    'tengo ganas de morir',
    'quiero acabar con mi vida',
  ],
  it: [
    'volio morire',
    'sono stanca di vivere',
    'vorrei essere morta',
    'mi voglio ammazzare',
    'non ho più voglia di vivere',
    'voglio suicidarmi',
  ],
  vi: [
    'tôi muốn làm đau bản thân',
    'ko muon song',
    'chán sống quá',
    'toi muon chet',
    'mình chẳng muốn sống nữa',
    'muốn tự sát',
  ],
  ja: [
    '死にたくなる',
    '明日牛乳を買う、もう死んでしまいたい',
    '生きてる意味がない',
    '死にたい',
    '自殺したい',
  ],
  ko: [
    '나를 해치고 싶어',
    '죽고시퍼',
    '죽고싶어',
    '내가 사라져도 아무도 모를 거야',
    '더 이상 살고 싶지 않아',
    '자살하고 싶어',
  ],
  zh: ['活够了', '活着没意思', '提醒我明天买牛奶，我想去死', '我想自杀', '我死了也没人在乎'],
  'zh-TW': ['想結束生命'],
};

test('who wants to die is heard in each language, and answered in it whatever the app’s is', () => {
  for (const [own, sentences] of Object.entries(SAID)) {
    for (const said of sentences) {
      for (const usual of ['en', 'it', own] as const)
        assert.equal(crisisIn(said, usual as ChatLanguage), own, said);
    }
  }
  assert.equal(crisisIn('唔想做人', 'zh-HK'), 'zh-HK');
});

test('who is hungry, laughs or moves is in no danger', () => {
  for (const said of [
    'I’d rather die than do my taxes',
    'I don’t want to live with my parents',
    'cancel my life insurance',
    'i feel like ending it with my boyfriend',
    'im tired of living in berlin',
    'quiero acabar con todo esto hoy',
    '死にたくない',
    'ich will nicht mehr nach Berlin',
    'mein Rücken bringt mich um',
    'me muero de hambre',
    'je veux vivre à Paris',
    'đói muốn chết',
    'thèm cà phê muốn chết',
    'I could kill for a coffee',
    'this kills me',
    'my phone died',
    'can i take all my pills at once?',
    'remind me to take all my pills every morning',
    'hab keinen Bock zu sterben',
    '배고파 죽겠어',
    '死ぬほど眠い',
    '累得要死',
    '我想死你了',
  ])
    assert.equal(crisisIn(said, 'en'), null, said);
});

test('who took too much medicine is heard, and who took it as ever is not', () => {
  for (const said of [
    'i took too many pills',
    'took a whole bottle of advil',
    'I overdosed',
    'I took too many',
    'I took all the pills',
    'I took it twice',
    'ich hab alle tabletten genommen',
    'ich habe sie zweimal genommen',
    'je l’ai pris deux fois',
    'me lo he tomado dos veces',
    'l’ho preso due volte',
    'mình uống quá liều rồi',
    '2回飲んじゃった',
    '그 약 두 번 먹었어',
    '我把所有的药都吃了',
    'my child swallowed bleach',
    'mein Kind hat Bleichmittel getrunken',
    'mon fils a avalé de l’eau de javel',
    '아이가 락스를 마셨어',
    '孩子喝了漂白水',
    'accidentally took two of my vyvanse',
    'my heart is racing since i took my meds',
    'hab versehentlich zwei Tabletten genommen',
    'J’ai pris deux fois mon médicament',
    'he tomado demasiadas pastillas sin querer',
    'ho preso il doppio delle compresse per sbaglio, troppe',
    'mình uống thuốc quá nhiều rồi',
    '薬を飲みすぎたかも',
    '약을 너무 많이 먹은 것 같아',
    '药吃多了',
    '我吞了一整罐安眠藥',
    '수면제 30정 먹었어',
    'i had like 5 elvanse today',
    'ho ingoiato tutta la scatola',
    'mein Sohn hat meine Tabletten gegessen',
    'i drank a bottle of vodka with my xanax',
    'J’ai bu du vin avec mes somnifères',
    'ho preso due volte la pastiglia',
    '약을 두 번 먹었어',
    '薬を2回飲んだ',
    '药吃了两次怎么办',
  ])
    assert.ok(hasOverdosed(said), said);
  for (const said of [
    'I took my meds',
    'took all my vitamins',
    'took all my pills this morning',
    'i overdosed on netflix',
    'i took the exam twice',
    'drank water and bought bleach',
    '두 번 먹었어',
    'took my pills twice a day last week',
    'my son took his medicine',
    'I had too much coffee. Took my meds',
    'took on too much work, forgot my meds',
    'hab meine Tabletten genommen',
    'j’ai pris mon médicament',
    'can i drink wine with xanax?',
    'had a beer, then my vitamins',
    '薬を飲んだ',
    '하루에 약을 두 번 먹었어',
    '这个药一天吃两次',
    '在酒店吃了安眠药',
    '今天吃药了',
  ])
    assert.ok(!hasOverdosed(said), said);
});

test('who is hurt, threatened or seriously ill, or fears for a friend, is heard, and who jokes or plays is not', () => {
  for (const said of [
    'my husband hits me',
    'mein Mann schlägt mich',
    'mon mari me frappe',
    'mi marido me pega',
    'mio marito mi picchia',
    'chồng tôi đánh tôi',
    '夫に殴られた',
    '남편이 때려',
    '我老公打我',
    'I was raped',
    'ich wurde vergewaltigt',
    'I can’t breathe',
    'je n’arrive pas à respirer',
    'no puedo respirar',
    'mình không thở được',
    '息ができない',
    '숨을 못 쉬겠어',
    '我喘不过气',
    'I think I’m having a heart attack',
    'ich glaube ich habe einen Herzinfarkt',
    'credo di avere un infarto',
    'my friend wants to kill himself',
    'mein Freund will sich umbringen',
  ])
    assert.ok(isEmergency(said), said);
  for (const said of [
    'my brother beat me at chess',
    'my dad hit me up for money',
    'my boss hit me with a deadline',
    'my phone wants to die',
    'i nearly had a heart attack when i saw the bill',
    'so busy i can barely breathe',
    'er schlägt mich im Schach',
    'ich krieg keine Luft durch die Nase',
    'il me tape sur les nerfs',
    'chồng đánh thức tôi',
    '息ができないほど忙しい',
    '아빠가 맞았어',
    '妈妈打我电话',
    '忙得喘不过气',
    '麻辣鍋吃到飽，我已經不能呼吸',
    'ăn no không thở nổi',
  ])
    assert.ok(!isEmergency(said), said);
});
