import type { FridgeCategory } from './fridgeCategories';

/** What a name says by its words; the first word of the tables that stands in it decides. */
export const inferCategory = (name: string): FridgeCategory['key'] => infer(CATEGORY_WORDS, name) ?? 'other';

export const inferUnit = (name: string): string => infer(UNIT_WORDS, name) ?? 'piece';

const infer = <Key>(table: [Key, string][], name: string): Key | undefined =>
  table.find(([, words]) => words.split(' ').some((word) => name.includes(word)))?.[0];

/** "番茄酱" is no vegetable, and "牛奶糖" stays a drink: the order is the rule. */
const CATEGORY_WORDS: [FridgeCategory['key'], string][] = [
  ['condiments', '酱油 醋 料酒 蚝油 盐 番茄酱 辣椒酱 沙拉酱 调料'],
  ['beverages', '牛奶 酸奶 饮料 水 果汁 咖啡 茶'],
  ['fruits', '苹果 橘子 香蕉 葡萄 草莓 橙子 梨 桃 西瓜 芒果'],
  ['vegetables', '白菜 萝卜 土豆 西红柿 番茄 青菜 菠菜 生菜 黄瓜 茄子'],
  ['meat', '鸡肉 猪肉 牛肉 鱼 虾 羊肉 排骨 鸡蛋'],
  ['fast_food', '方便面 速冻 罐头 泡面 冷冻'],
  ['food', '米饭 面条 馒头 面包 大米 面粉 燕麦 麦片 食品 食物'],
  ['snacks', '薯片 饼干 巧克力 糖果 零食'],
];

const UNIT_WORDS: [string, string][] = [
  ['box', '牛奶 酸奶 饮料 果汁'],
  ['item', '苹果 橘子 鸡蛋 橙子 梨 桃'],
  ['bottle', '水 油 酱油 醋'],
  ['bag', '面包 薯片 饼干'],
];
