import type { Examples } from './meanings';

/** What people in Hong Kong write as they speak; the rest is as in Taiwan. */
export const CANTONESE: Partial<Examples> = {
  'task.add': `
    [睇牙]星期五三點
    聽日八點[水喉佬]嚟
    聽日要[打畀銀行]
    今日要[send email]
    記得[續護照]
    唔好畀我唔記得[媽咪生日]
    今晚[倒垃圾]
    星期一[交租]
    聽晚同[安娜]食飯七點`,
  'task.finish': `
    [包裹]寄咗喇
    [啲衫]洗咗
    [份報告]交咗
    [垃圾]倒咗
    睇完[牙醫]返嚟`,
  'task.remove': `
    [包裹]唔使寄喇
    [剪頭髮]算啦
    [牙醫]cancel咗
    [個會]唔開喇`,
  'task.move': `
    [剪頭髮]改去星期二得唔得
    [牙醫]改咗四點
    [洗衫]聽日先啦
    [個會]推到星期四`,
  'food.put': `
    買咗[蘋果]
    啱啱買咗[牛奶]同[雞蛋]
    雪櫃有[湯]喇
    放咗[芝士]入雪櫃`,
  'food.eat': `
    [牛奶]飲晒
    食咗啲[芝士]
    冇[牛油]喇
    [雞蛋]用晒
    [芝士]發霉掉咗`,
  'meal.eat': `
    晏晝食咗[三文治]
    今晚食[薄餅]
    早餐食咗[多士]同[蛋]`,
  'water.drink': `
    飲咗兩杯水
    啱啱飲咗水
    飲咗500ml水`,
  'dose.take': `
    食咗[藥]喇
    [維他命]食咗
    啱啱食咗[藥]`,
  'bill.add': `
    [健身室]一個月400蚊
    [電話費]每月198蚊
    [netflix]加到93蚊`,
  'bill.end': `
    cut咗[健身室]
    [netflix]cancel咗
    冇再俾錢[有聲書]`,
  'goal.add': `
    我嘅目標係[跑馬拉松]
    今年想[學西班牙文]`,
  talk: `
    唔記得食[藥]
    未食[藥]
    好攰呀
    好煩呀
    唔知點算
    今日同阿媽嗌交
    尋日好大壓力
    未洗[啲衫]
    冇買[牛奶]
    我鍾意食[芝士]
    瞓唔着
    想喊
    聽日唔想[返工]
    早唞
    頭好痛
    食得太飽
    仲有冇[牛奶]
    [健身室]幾錢
    今晚食乜好
    落咗成日雨
    今日返工都OK`,
};
