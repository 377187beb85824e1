/*
 * Derives the Hong Kong table by walking the Taiwan one recursively. At each text, an override
 * from a small table wins; otherwise the string goes through convertDeepToHongKong. Tables and
 * lists are rebuilt on the way, so the input is left unchanged and the result keeps its keys.
 */
import { convertDeepToHongKong } from '../convertDeepToHongKong';
import type { Entry, LanguageTable } from '../translator';

/** The texts in Traditional Chinese as used in Hong Kong: Taiwan's, with the words that differ. */
export default function fromTaiwan(taiwan: LanguageTable): LanguageTable {
  return reworded(taiwan, OWN_TEXTS) as LanguageTable;
}

/**
 * Overrides must sit at the same path as in the Taiwan table. A key that is absent there is
 * dropped, because only Taiwan's keys are walked. The constant may stand below the exported
 * function since it is read only when that function is called, after this module has loaded.
 */
const OWN_TEXTS: LanguageTable = {
  app: { language_code: 'zh-HK' },
  profile: {
    wish: {
      content_placeholder: '想要甚麼功能？說說看',
      add_image: '加入圖片',
      send: '傳送',
      send_failed: '傳送失敗，請重試',
    },
  },
  routine: { item_types: { fridge: '冰箱提醒' } },
  smart_reminders: {
    description:
      '這裡展示所有已新增的裝置。當有提醒發送時，將會發送到所有已啟用的裝置，確保您絕不錯過任何一個重要提醒。',
  },
};

function reworded(entry: Entry, own?: Entry): Entry {
  // Tested first so that an override is kept word for word and not converted. It also wins where
  // the Taiwan entry is a table or list, replacing it whole.
  if (typeof own === 'string') return own;
  if (typeof entry === 'string') return convertDeepToHongKong(entry);
  // List items get no override, so a list in OWN_TEXTS has no effect. The check must come before
  // Object.entries, which would turn a list into an object keyed "0", "1" and so on.
  if (Array.isArray(entry)) return entry.map((text) => reworded(text) as string);
  const parts = Object.entries(entry as LanguageTable);
  // Both tables are descended in step by name. Where a branch has no overrides, own is undefined
  // and the optional access passes that down. For profile.wish.send the override "傳送" is found; a
  // profile entry not listed there is converted instead.
  return Object.fromEntries(
    parts.map(([name, part]) => [name, reworded(part, (own as LanguageTable | undefined)?.[name])]),
  );
}
