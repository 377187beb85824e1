/** Turns a text as Taiwan writes it into one of Hong Kong: the words that differ; everything else stays. */
export const convertDeepToHongKong = (text: string): string =>
  text.replace(TAIWAN_WORDS, (word) => WORDS[word] ?? word);

const WORDS: Record<string, string> = {
  電子郵件: '電郵',
  信箱: '電郵',
  冰箱: '雪櫃',
  網路: '網絡',
  帳號: '帳戶',
  軟體: '軟件',
  智慧: '智能',
  使用者: '用戶',
  計畫: '計劃',
  方案: '計劃',
  裡: '裏',
  全螢幕: '全屏幕',
  品質: '質素',
  速食: '快餐',
  著: '着',
  部落格: '網誌',
  行事曆: '日曆',
};

const TAIWAN_WORDS = new RegExp(Object.keys(WORDS).join('|'), 'g');
