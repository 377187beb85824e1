import assert from 'node:assert/strict';
import { test } from 'node:test';
import { MEAL_TEXTS } from '../../home/mealTexts';
import { dishesAllowedBy } from './dishesAllowedBy';
import { NO_GO_FOODS, type NoGoFood } from './foods/noGoWords';
import { noGosIn } from './noGosIn';

const FOODS = Object.keys(NO_GO_FOODS) as NoGoFood[];

/** What isn't offered; "all" where the no-go isn't understood. */
function leftOut(wish: string): string {
  const isAllowed = dishesAllowedBy(wish);
  return isAllowed([]) ? FOODS.filter((food) => !isAllowed([food])).join() : 'all';
}

test('who names what they can’t eat is offered none of it, and nothing where that isn’t understood', () => {
  for (const [wish, expected] of [
    ['vegetarian, no nuts (allergy)', 'nuts,fish,meat'],
    ['Allergic to peanuts and shellfish. I love pasta!', 'nuts,fish'],
    ['lactose intolerant', 'milk'],
    ['gluten-free please', 'gluten'],
    ['I don’t eat eggs', 'egg'],
    ['less spicy, no cilantro, light dinners, portions for two.', 'coriander,spicy'],
    ['vegan', 'fish,egg,milk,meat'],
    ['Allergies:\n- nuts\n- celery', 'all'],
    ['no nuts, sesame', 'all'],
    ['I’m allergic to eggplant', 'all'],
    ['kosher', 'all'],
    ['without onions', 'all'],
    ['Quick things from my garden, I like it spicy', ''],
    ['high protein', ''],
    ['I love spicy food', ''],
    ['a hot lunch', ''],
    ['Dairy gives me cramps', 'milk'],
    ['I love cheese but it gives me hives', 'all'],
    ['anaphylactic to peanuts', 'nuts'],
    ['I react badly to eggs', 'egg'],
    ['plant-based', 'fish,egg,milk,meat'],
    ['leave out fish', 'fish'],
    ['allergic to cats', ''],
    ['vegetarisch, Eiallergie', 'fish,egg,meat'],
    ['Sellerieallergie', 'all'],
    ['Histaminintoleranz', 'all'],
    ['verzichte auf Fleisch', 'meat'],
    ['vegetarisch, keine Nüsse (Allergie)', 'nuts,fish,meat'],
    ['Nussallergie, bitte auch laktosefrei', 'nuts,milk'],
    ['nicht so scharf, kein Koriander, abends leicht, Portionen für zwei.', 'coriander,spicy'],
    ['ohne Sellerie', 'all'],
    ['végétarien, sans noix (allergie)', 'nuts,fish,meat'],
    ['je suis allergique aux œufs', 'egg'],
    ['pas trop épicé, sans coriandre, léger le soir, pour deux.', 'coriander,spicy'],
    ['sans céleri', 'all'],
    ['intolérance au lactose', 'milk'],
    ['le lait me rend malade', 'milk'],
    ['vegetariana, sin frutos secos (alergia)', 'nuts,fish,meat'],
    ['poco picante, sin cilantro, cenas ligeras, para dos personas.', 'coriander,spicy'],
    ['soy celíaco', 'gluten'],
    ['sin apio', 'all'],
    ['vegetariano, niente noci (allergia)', 'nuts,fish,meat'],
    ['poco piccante, niente coriandolo, cene leggere, porzioni per due.', 'coriander,spicy'],
    ['senza sedano', 'all'],
    ['intollerante al lattosio', 'milk'],
    ['ăn chay, không ăn hạt (dị ứng)', 'nuts,fish,meat'],
    ['ít cay, không rau mùi, bữa tối nhẹ, khẩu phần hai người.', 'coriander,spicy'],
    ['dị ứng cần tây', 'all'],
    ['ベジタリアン、ナッツなし（アレルギー）', 'nuts,fish,meat'],
    ['卵アレルギーがあります', 'egg'],
    ['辛さは控えめ、パクチーなし、夜は軽めに、量は2人分。', 'coriander,spicy'],
    ['そばアレルギー', 'all'],
    ['卵を食べるとかゆくなる', 'all'],
    ['채식, 견과류 빼고 (알레르기)', 'nuts,fish,meat'],
    ['덜 맵게, 고수는 빼고, 저녁은 가볍게, 2인분으로.', 'coriander,spicy'],
    ['메밀 알레르기', 'all'],
    ['吃素，不吃坚果（过敏）', 'nuts,fish,meat'],
    ['我对花生过敏', 'nuts'],
    ['少辣、不吃香菜，晚餐想清淡点，做两人份。', 'coriander,spicy'],
    ['不吃芹菜', 'all'],
    ['素食，不吃堅果（過敏）', 'nuts,fish,meat'],
    ['對海鮮過敏', 'fish'],
    ['少辣、不吃香菜，晚餐想清淡點，做兩人份。', 'coriander,spicy'],
  ] as const)
    assert.equal(leftOut(wish), expected, wish);
});

test('each dish counts as made of all that its name tells', () => {
  for (const { breakfasts, meals } of Object.values(MEAL_TEXTS))
    for (const [dish, madeOf] of Object.entries({ ...breakfasts, ...meals })) {
      let rest = dish;
      for (const food of FOODS) {
        const left = rest.replace(NO_GO_FOODS[food], ' ');
        assert.ok(left === rest || madeOf.includes(food), `${dish}: ${food}`);
        rest = left;
      }
    }
});

test('of what is remembered only a no-go counts', () => {
  for (const [content, expected] of [
    ['I am allergic to eggs', 'egg'],
    ['I don’t eat pork when I’m at my mother’s', 'meat'],
    ['Dairy gives me cramps', 'milk'],
    ['Ich habe eine Sellerieallergie', 'all'],
    ['I’m allergic to cats', ''],
    ['I never lock the shed', ''],
    ['I love cheese', ''],
  ] as const)
    assert.equal(leftOut(noGosIn([{ content, category: 'PREFERENCE' }])), expected, content);
});
