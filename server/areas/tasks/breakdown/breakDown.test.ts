import assert from 'node:assert/strict';
import { test } from 'node:test';
import { learnAll } from '../../chat/understanding/meaningOf';
import { breakDown } from './breakDown';
import { kindOf, type TaskKind } from './kindOf';
import { STEP_TEXTS } from './stepTexts';

const TITLES: Record<TaskKind, string> = {
  papers:
    'Do my taxes|Steuererklärung machen|Remplir le formulaire|Pagar las facturas|Rinnovare il passaporto|Nộp hồ sơ bảo hiểm|確定申告をする|보험 서류 내기|交报销单的发票|填表格',
  tidying:
    'Tidy the garage|Küche putzen|Faire la vaisselle|Ordenar el armario|Pulire il bagno|Dọn phòng|部屋の片付け|설거지하기|收拾房间|整理抽屜',
  writing:
    'Write to the landlord|Bericht schreiben|Répondre à Paul|Preparar la presentación|Scrivere la relazione|Viết báo cáo|レポートを書く|이력서 작성|写邮件|寫報告',
  call: 'Call the dentist|Beim Arzt anrufen|Prendre rendez-vous|Llamar a mamá|Chiamare il medico|Gọi điện cho Lan|歯医者の予約|병원 예약하기|给牙医打电话|打電話給房東',
  study:
    'Study for the exam|Vokabeln lernen|Réviser les maths|Estudiar historia|Ripassare chimica|Ôn thi toán|試験勉強|시험 공부|复习考试|學習法文',
  shopping:
    'Buy milk|Geschenk besorgen|Faire les courses|Comprar pan|Fare la spesa|Mua quà|買い物に行く|우유 구매|买菜|買禮物',
  journey:
    'Pack for Rome|Urlaub planen|Faire ma valise|Planear el viaje|Trasloco|Chuyến đi Huế|旅行の準備|여행 짐 싸기|收行李|搬家',
  exercise:
    'Go for a run|Joggen|Faire du sport|Hacer ejercicio|Andare in palestra|Tập thể dục|ジムに行く|요가 하기|去跑步|去健身',
  any: 'Find a lamp|Überlegen, was ich will|Repotter le ficus|Poner la lámpara|Aggiustare la bici|Thay bóng đèn|電球を替える|전구 갈기|换灯泡|換燈泡',
};

test('steps fit the title, in whichever language it is', () => {
  for (const [kind, titles] of Object.entries(TITLES)) {
    for (const title of titles.split('|')) assert.equal(kindOf(title), kind, title);
  }
});

test('somebody who can’t get started gets a first step and no more than the will to begin', () => {
  const [{ steps: all }, { steps: few, message }] = [
    breakDown('Do my taxes', 'complex', 'de'),
    breakDown('Do my taxes', 'atomic', 'de'),
  ];
  assert.deepEqual([all.length, few.length, few[0]], [5, 3, all[0]]);
  assert.deepEqual(few.slice(1), STEP_TEXTS.de.start);
  assert.match(message, /„Do my taxes“ in 3 /);
});

test('what the description lists are the steps, and else it tells what the task is about', async () => {
  await learnAll('en');
  const steps = (description: string) => breakDown('Prepare Saturday', 'auto', 'en', description).steps;
  assert.deepEqual(steps('Birthday party: bake a cake, invite 8 children'), [
    'Bake a cake',
    'Invite 8 children',
  ]);
  assert.deepEqual(steps('We have to pack for Rome'), STEP_TEXTS.en.steps.journey);
  assert.deepEqual(steps('The blue gate, on the left'), STEP_TEXTS.en.steps.any);
});
