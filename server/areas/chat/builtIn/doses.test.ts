import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { setClock } from '../../../core/setClock';
import { type TestServer, testServer } from '../../../testServer';
import { shownToUsers, usersTime } from '../../../testZones';
import { chatDevice } from '../chatDevice';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(async () => {
  await server.close();
  setClock(Date.now());
});

const DAY = '2030-06-04';
const DAY_MS = 86_400_000;

/** Somebody who has had these medicines for days: "Ritalin 08:00 20:00, Seretide (2 puffs) 12:00". */
async function taker(language: string, time: string, plans: string) {
  const start = usersTime(`${DAY} ${time}`);
  setClock(start - 2 * DAY_MS);
  const phone = await chatDevice(server, await server.seed('empty'));
  const userContext = { preferredLanguage: language };
  for (const plan of plans.split(', ').filter(Boolean)) {
    const [, name, dosage = '', times = ''] = /^(.+?)(?: \((.+)\))? (\d\d:.+)$/.exec(plan) ?? [];
    await phone.ask('POST', 'health/medication-plans', { name, dosage, times: times.split(' ') });
  }
  setClock(start);
  let known = 0;
  return {
    phone,
    /** Answers what came back, which may be several messages; "@21:00" only sets the clock. */
    async say(text: string, answeredMessageId?: string) {
      if (/^@\d/.test(text)) {
        setClock(usersTime(text.slice(1).replace(/^(?=\d\d:)/, `${DAY} `)));
        await server.ask('POST', '/test/rituals');
        return [];
      }
      await phone.say(text, { userContext, answeredMessageId });
      const told = (await phone.history('limit=100')).filter(({ role }) => role === 'model');
      const fresh = told.slice(known);
      known = told.length;
      return fresh;
    },
    /** "Ritalin 08:00", and of another day "Ritalin 20:00 06-03" */
    async noted(): Promise<string> {
      const { plans, weekEntries } = (await phone.ask('GET', `health/summary?date=${DAY}`)).medications;
      const nameOf = (entry: { name?: string; planId: number }) =>
        entry.name ?? plans.find(({ id }: { id: number }) => id === entry.planId)?.name;
      return weekEntries
        .map((one: { name?: string; planId: number; timeSlot: string; date: string }) =>
          [nameOf(one), one.timeSlot, one.date === DAY ? '' : one.date.slice(5)].join(' ').trim(),
        )
        .sort()
        .join(', ');
    },
  };
}

type Said = Awaited<ReturnType<Awaited<ReturnType<typeof taker>>['say']>>;

/** The buttons that tick, with the message on which they stand. */
const ticksOn = (answers: Said) =>
  answers.flatMap(({ id, text }) =>
    [...text.matchAll(/^(💊 .+?)\|/gmu)].map(([, label = '']) => ({ id, label })),
  );

const HELENE = 'Levothyrox 07:00, Concerta 07:30, Symbicort 07:30 20:00, Montelukast 22:00';
const BRIGITTE = 'Ramipril 07:00, Metformin 07:00 18:00, Medikinet 07:00 12:00, Amlodipin 18:00';
const TWO = 'Elvanse 08:00, Metformin 08:00';
const PUFFS = 'Flutiform (2 bouffées) 08:00, Zyrtex 08:00';
const PUFFS_AND_ZYRTEX = 'Flutiform 08:00, Zyrtex 08:00';

const ROBIN = 'Elvanse 08:00, Clenil (2 puffs) 08:00 22:30, Sertraline 22:30';

type Row = [language: string, time: string, plans: string, said: string[], noted: string, tapped?: string];

/** What is noted by the words alone, and what by one tap on the button that names the rest. */
const TOLD: Row[] = [
  ['en', '11:30', 'Elvanse 08:00', ['took my elvanse and my iron'], '', 'Elvanse 08:00, Iron 11:30'],
  ['de', '11:30', 'Elvanse 08:00', ['elvanse und eisen genommen'], '', 'Eisen 11:30, Elvanse 08:00'],
  ['ja', '11:30', 'コンサータ 08:00', ['コンサータと鉄剤を飲んだ'], '', 'コンサータ 08:00, 鉄剤 11:30'],
  [
    'fr',
    '11:30',
    'Lévothyrox 06:30, Fer 12:00, Ritaline 08:00',
    ['fer pris, levo ce matin, rita oubliée'],
    '',
    'Fer 12:00, Lévothyrox 06:30',
  ],
  [
    'de',
    '11:30',
    'Medikinet 07:00 12:00, Ramipril 19:00',
    ['beide tabletten drin heute'],
    '',
    'Medikinet 07:00, Medikinet 12:00',
  ],
  [
    'en',
    '11:30',
    'Elvanse 08:00, Sertraline 18:00',
    ['did i take my elvanse?', 'right taken it now'],
    '',
    'Elvanse 08:00',
  ],
  [
    'en',
    '11:30',
    'Elvanse 08:00, Magnesium 11:00, Melatonin 22:00',
    ['I took everything except the melatonin'],
    '',
    'Elvanse 08:00, Magnesium 11:00',
  ],
  ['ja', '11:30', '', ['セルトラリン飲んだ'], '', 'セルトラリン 11:30'],
  [
    'de',
    '11:30',
    '',
    ['Ramipril 5mg, nehm ich jeden Morgen um 7', 'schon genommen heute'],
    '',
    'Ramipril 11:30',
  ],
  [
    'en',
    '11:30',
    '',
    ['I take ramipril 5 mg every morning at 7', 'already had it today'],
    '',
    'Ramipril 11:30',
  ],
  ['zh-HK', '11:30', '', ['氨氯地平5mg，每朝7點食', '今日食咗喇'], '', '氨氯地平 11:30'],
  [
    'en',
    '11:30',
    'Elvanse 08:00, Ritalin 12:30',
    ['elvanse done', 'the lunchtime one too'],
    '',
    'Ritalin 12:30',
  ],
  ['en', '11:30', '', ['took my ramipril 5 mg yesterday'], '', 'Ramipril 11:30 06-03'],
  ['en', '11:30', '', ['took my adderall, dentist at 5 and groceries'], '', 'Adderall 11:30'],
  ['en', '11:30', '', ['took my ritalin at 8 this morning'], '', 'Ritalin 08:00'],
  ['en', '11:30', '', ['took my ritalin at 8 and at 10'], '', 'Ritalin 08:00, Ritalin 10:00'],
  [
    'en',
    '11:30',
    'Ritalin 08:00 11:00, Vitamin D 09:00',
    ['took the 11am ritalin', 'no wait i didnt, thats the vitamin'],
    '',
    'Vitamin D 09:00',
  ],
  ['en', '11:30', 'Ritalin 08:00', ['oh no, I did take it at half past 8'], '', 'Ritalin 08:00'],
  [
    'es',
    '11:30',
    'Metformina 08:00 20:00, Metilfenidato 08:00',
    ['la metformina', 'y el metilfenidato también'],
    '',
    'Metilfenidato 08:00',
  ],
  [
    'es',
    '11:30',
    'Metformina 08:00',
    ['ya metformina', 'no espera, no me la tomé', 'ahora sí'],
    'Metformina 08:00',
  ],
  ['en', '11:30', 'Adderall 16:00, Adderall XR 11:00', ['took the small adderall'], '', 'Adderall XR 11:00'],
  ['en', '11:30', 'Adderall 17:00, Adderall XR 12:00', ['took my adderall'], '', 'Adderall XR 12:00'],
  ['en', '11:30', 'Lamictal 05:00 13:00', ['took my lamictal a bit early just now'], '', 'Lamictal 13:00'],
  ['ja', '11:30', 'リタリン 05:00 13:00', ['リタリンちょっと早めに飲んだ'], '', 'リタリン 13:00'],
  [
    'de',
    '11:30',
    'Ritalin retard 08:00, Ritalin 11:00',
    ['ritalin um 11 genommen', 'das retard hab ich um 8 genommen'],
    '',
    'Ritalin retard 08:00',
  ],
  [
    'en',
    '11:30',
    'Elvanse 08:00, Elvanse Adult 11:00',
    ['change elvanse to 40 mg', 'elvanse adult is 60 mg now', 'no', 'tick the 11am elvanse'],
    '',
    'Elvanse Adult 11:00',
  ],
  ['fr', '11:30', 'Ritaline 11:00, Ritaline LP 05:30', ['coche la ritaline de 11h'], '', 'Ritaline 11:00'],
  ['en', '11:30', 'Ritalin 08:00', ['took ritalin', 'actually i took it at 7:30'], '', 'Ritalin 08:00'],
  ['es', '11:30', 'Concerta 08:00', ['tomé concerta', 'perdón, sí la tomé'], '', 'Concerta 08:00'],
  [
    'it',
    '11:30',
    'Ritalin 08:00 11:00',
    ["il ritalin delle 11 l'ho preso alle 10 e mezza", 'ho preso quella delle 8', 'sì'],
    'Ritalin 08:00',
  ],
  [
    'es',
    '11:30',
    'Ritalina 08:00 11:00',
    ['la ritalina de las 11 me la tome a las 10 y media en realidad'],
    '',
    'Ritalina 11:00',
  ],
  [
    'en',
    '11:30',
    'Ritalin 08:00 11:00',
    ['took my ritalin at 8 and at 11', 'i only took the morning one, not the 11am one'],
    '',
    'Ritalin 08:00',
  ],
  ['en', '11:30', TWO, ['took both', 'no just the elvanse'], '', 'Elvanse 08:00'],
  [
    'en',
    '11:30',
    TWO,
    ['took both', 'forgot my lunch, took the metformin before leaving'],
    '',
    'Metformin 08:00',
  ],
  ['en', '11:30', TWO, ['took the elvanse at 20 past 7 actually not 8'], '', 'Elvanse 08:00'],
  ['de', '11:30', TWO, ['elvanse um 20 nach 7 genommen, nicht um 8'], '', 'Elvanse 08:00'],
  [
    'fr',
    '11:30',
    TWO,
    ['elvanse et metformin pris', 'ah non pas le metformin, juste l’elvanse'],
    '',
    'Elvanse 08:00',
  ],
  ['fr', '11:30', 'Elvanse 08:00', ['elvanse pris là, 8h'], '', 'Elvanse 08:00'],
  ['en', '11:30', 'Ritalin 08:00', ['took both'], '', 'Ritalin 08:00'],
  ['es', '11:30', TWO, ['ya me tomé las dos'], '', TWO],
  ['ja', '11:30', TWO, ['両方飲んだ'], '', TWO],
  [
    'ja',
    '11:30',
    'リタリン 08:00',
    ['リタリン飲んだ。明日10時に歯医者をリマインドして'],
    '',
    'リタリン 08:00',
  ],
  ['de', '11:30', 'Ritalin 08:00 12:00', ['hab die von heute morgen genommen'], '', 'Ritalin 08:00'],
  [
    'en',
    '11:30',
    'Guanfacine 11:00',
    ['took my pill. oh and dr bumped guanfacine to 2mg starting tmrw'],
    '',
    'Guanfacine 11:00',
  ],
  ['en', '11:30', 'Ritalin 08:00 12:00', ['taking my morning ritalin now'], '', 'Ritalin 08:00'],
  [
    'en',
    '11:30',
    '',
    ['i take ritalin 10mg at 8 and at 5', 'buy milk', 'took my ritalin'],
    '',
    'Ritalin 11:30',
  ],
  [
    'de',
    '11:30',
    'Metformin 08:00 20:00',
    [
      'hab ich gestern abend eigentlich die metformin genommen?',
      'hm doch, die hab ich gestern um halb 9 genommen, nur nicht abgehakt',
    ],
    '',
    'Metformin 20:00 06-03',
  ],
  [
    'en',
    '11:30',
    'Metformin 08:00 20:00',
    ['did i take my metformin last night?', 'i did take it, just didn’t tick it'],
    '',
    'Metformin 20:00 06-03',
  ],
  ['en', '11:30', TWO, ['the 2 from this morning i took them'], '', TWO],
  ['fr', '11:30', TWO, ['les 2 de ce matin je les ai prises'], '', TWO],
  [
    'en',
    '11:30',
    TWO,
    ['took all my meds', 'oh wait, not the metformin yet', 'ok now the metformin too'],
    '',
    'Metformin 08:00',
  ],
  ['de', '11:30', TWO, ['metformin ja, elvanse nein'], '', 'Metformin 08:00'],
  [
    'en',
    '11:30',
    'Adderall XR 11:00, Lamictal 11:00',
    ['took the lamictal', 'and the xr'],
    'Lamictal 11:00',
    'Adderall XR 11:00, Lamictal 11:00',
  ],
  ['en', '11:30', TWO, ['took elvanse, metformin after breakfast', 'elvanse'], 'Elvanse 08:00'],
  ['en', '11:30', 'Amoxicillin 08:00', ['ok now i had the antibiotic'], '', 'Antibiotic 11:30'],
  ['de', '11:30', 'Doxycyclin 08:00', ['antibiotikum genommen'], '', 'Antibiotikum 11:30'],
  [
    'en',
    '11:30',
    'Ritalin 08:00',
    ['did i take my ritalin?', 'i think i did yeah. around 8:30'],
    '',
    'Ritalin 08:00',
  ],
  ['en', '11:30', 'Elvanse 05:00, Ritalin 11:00', ['took my pill'], 'Ritalin 11:00'],
  ['en', '11:30', TWO, ['took all my meds'], '', TWO],
  ['en', '11:30', TWO, ['meds: done. now shower then emails'], '', TWO],
  ['en', '21:30', 'Melatonin 22:30', ['taking melatonin early tonight'], '', 'Melatonin 22:30'],
  ['en', '11:30', 'Ritalin 08:00 12:00', ['did i take my ritalin?', 'already had it'], '', 'Ritalin 08:00'],
  ['en', '14:10', 'Ritalin 08:00 13:30', ['took the 1:30 ritalin'], '', 'Ritalin 13:30'],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['took the 1:30 one', 'took my ritalin at 1:30'],
    '',
    'Ritalin 13:30',
  ],
  ['de', '14:10', 'Ritalin 08:00 13:30', ['hab die 1:30 ritalin genommen'], '', 'Ritalin 13:30'],
  ['es', '14:10', 'Ritalin 08:00 14:00', ['ya me tomé el ritalin de las 2'], '', 'Ritalin 14:00'],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['took the 8am ritalin', 'no wait not the 8am one, the 1:30 one'],
    '',
    'Ritalin 13:30',
  ],
  ['en', '14:10', 'Ritalin 08:00 13:30', ['took the 8 one'], '', 'Ritalin 08:00'],
  ['en', '20:10', 'Ritalin 22:30', ['@2030-06-04 20:45', 'had the ritalin at 8.30'], '', 'Ritalin 22:30'],
  [
    'en',
    '14:10',
    'Ritalin 08:00 22:00',
    ['@2030-06-04 08:05', 'took my ritalin', '@2030-06-04 21:00', 'had the ritalin early, about half 8'],
    'Ritalin 08:00',
    'Ritalin 08:00, Ritalin 22:00',
  ],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['@2030-06-04 08:10', 'mark the ritalin as taken'],
    '',
    'Ritalin 08:00',
  ],
  ['de', '14:10', 'Ritalin 08:00 13:30', ['die mittagsdosis hab ich genommen'], '', 'Ritalin 13:30'],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['took my morning and noon ritalin'],
    '',
    'Ritalin 08:00, Ritalin 13:30',
  ],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['missed the morning one but took the 1:30 one'],
    '',
    'Ritalin 13:30',
  ],
  [
    'es',
    '14:10',
    'Ritalin 08:00 14:00',
    ['me salté la de la mañana pero me tomé la de las 14'],
    '',
    'Ritalin 14:00',
  ],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['took my ritalin', 'no wait, i didn’t take it', 'now i did'],
    'Ritalin 13:30',
  ],
  [
    'es',
    '14:10',
    'Ritalin 08:00 14:00',
    ['me tomé el ritalin', 'ay no, no me lo tome', 'ahora si ya'],
    'Ritalin 14:00',
  ],
  ['en', '20:10', 'Ritalin 08:00 20:00', ['took my ritalin at 8'], '', 'Ritalin 20:00'],
  [
    'en',
    '14:10',
    'Ritalin 08:00 13:30',
    ['change my 1:30 ritalin to 2:15', 'undo', 'took the 1:30 ritalin'],
    '',
    'Ritalin 13:30',
  ],
  ['en', '14:10', 'Ritalin 08:00 13:30', ['ok taking the 1:30 one now'], '', 'Ritalin 13:30'],
  ['de', '14:10', 'Ritalin 08:00 13:30', ['nehm jetzt die um 8'], '', 'Ritalin 08:00'],
  [
    'es',
    '20:10',
    'Ritalin 08:00 20:00',
    ['@2030-06-05 08:40', 'ahora si el ritalin, con el desayuno'],
    '',
    'Ritalin 08:00 06-05',
  ],
  [
    'en',
    '23:50',
    'Zyrtexin 08:00 18:00 22:00, Zyrtexinol 08:00 18:00 22:00, Magnesium 12:00',
    ['took my zyrtexin this morning'],
    '',
    'Zyrtexin 08:00',
  ],
  [
    'en',
    '23:50',
    'Zyrtexin 08:00 18:00 22:00, Zyrtexinol 08:00 18:00 22:00, Magnesium 12:00',
    ['took my zyrtexin with dinner'],
    '',
    'Zyrtexin 18:00',
  ],
  [
    'en',
    '23:50',
    'Zyrtexin 08:00 18:00 22:00, Zyrtexinol 08:00 18:00 22:00, Magnesium 12:00',
    ['took my morning pills'],
    '',
    'Zyrtexin 08:00, Zyrtexinol 08:00',
  ],
  ['en', '15:20', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['took my ritalin'], '', 'Ritalin 08:00'],
  ['de', '00:20', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['Ritalin genommen'], '', 'Ritalin 20:00 06-03'],
  ['en', '00:20', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['took my pills'], '', 'Ritalin 20:00 06-03'],
  [
    'en',
    '00:20',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['took my evening ritalin'],
    '',
    'Ritalin 20:00 06-03',
  ],
  [
    'en',
    '09:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['took everything but the zyrtexin'],
    '',
    'Ritalin 08:00',
  ],
  [
    'de',
    '09:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['Alles genommen außer Zyrtexin'],
    '',
    'Ritalin 08:00',
  ],
  ['ja', '09:00', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['Zyrtexin以外全部飲んだ'], '', 'Ritalin 08:00'],
  [
    'es',
    '09:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['me tomé el Ritalin pero el Zyrtexin no'],
    '',
    'Ritalin 08:00',
  ],
  [
    'en',
    '09:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['forgot the zyrtexin, took the ritalin'],
    '',
    'Ritalin 08:00',
  ],
  [
    'en',
    '09:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['worked a double shift, took my meds'],
    '',
    'Ritalin 08:00, Zyrtexin 08:00',
  ],
  [
    'es',
    '18:30',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['ya me tomé el Ritalin de hoy en la mañana'],
    '',
    'Ritalin 08:00',
  ],
  ['en', '08:05', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['took my ritlain'], '', 'Ritalin 08:00'],
  ['en', '08:05', 'Ritalin 08:00 20:00, Zyrtexin 08:00', ['took my ritalin'], 'Ritalin 08:00'],
  [
    'es',
    '21:00',
    'Ritalin 08:00 20:00, Zyrtexin 08:00',
    ['ah no, si me lo tomé a las 8 y media, ya me acordé'],
    '',
    'Ritalin 08:00',
  ],
  [
    'de',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['l-thyroxin genommen', 'medikinet auch'],
    '',
    'Medikinet 12:30',
  ],
  [
    'de',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['medikinet', 'ja hab medikinet genommen'],
    '',
    'Medikinet 12:30',
  ],
  [
    'de',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['hab medikinet grad erst genommen, zu spät'],
    '',
    'Medikinet 12:30',
  ],
  [
    'en',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['medikinet', 'yes, I took my medikinet'],
    '',
    'Medikinet 12:30',
  ],
  [
    'es',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['he tomado el medikinet esta mañana'],
    '',
    'Medikinet 07:00',
  ],
  [
    'ja',
    '13:05',
    'Medikinet 07:00 12:30, L-Thyroxin 06:30',
    ['L-Thyroxin飲んだ', 'Medikinetも'],
    '',
    'Medikinet 12:30',
  ],
  ['en', '23:50', 'Ritalin 08:00 12:00', ['I took my Ritalin', 'no, the morning one'], '', 'Ritalin 08:00'],
  ['en', '23:50', 'Ritalin 08:00 12:00', ['I took my Ritalin', 'no the 8 one'], '', 'Ritalin 08:00'],
  ['it', '23:50', 'Ritalin 08:00 12:00', ['ho preso il Ritalin', 'no, quello delle 8'], '', 'Ritalin 08:00'],
  ['de', '23:50', 'Novaminsulfon 08:00', ['hab vorhin ne nova genommen'], '', 'Novaminsulfon 08:00'],
  ['fr', '23:50', 'Concerta 08:00', ['j’ai pris ma concerta'], '', 'Concerta 08:00'],
  ['en', '23:50', 'Ritalin 08:00', ['I took my Ritalin'], '', 'Ritalin 08:00'],
  ['it', '23:50', 'Concerta 08:00', ['ho preso la medicina'], '', 'Concerta 08:00'],
  ['en', '23:50', 'Concerta 08:00', ['forgot to note my pill, I took it at 8'], '', 'Concerta 08:00'],
  ['zh', '23:50', '降压药 08:00', ['忘了吃药，刚刚补吃了'], '', '降压药 08:00'],
  ['it', '23:50', 'Ritalin 08:00', ['ho preso la vitamina D ma non il Ritalin'], '', 'Vitamina D 23:50'],
  ['zh', '23:50', 'Ritalin 08:00', ['吃了维生素D，但没吃Ritalin'], '', '维生素D 23:50'],
  ['en', '23:50', 'Vitamin D 08:00', ['took my vitamin D at half past 8'], '', 'Vitamin D 08:00'],
  ['en', '23:50', 'Concerta 08:00', ['took an ibuprofen'], '', 'Ibuprofen 23:50'],
  ['en', '23:50', 'Concerta 08:00', ['took it at 7:15'], '', 'Concerta 08:00'],
  ['ko', '23:50', '혈압약 08:00', ['혈압약 아까 8시에 먹었어요'], '', '혈압약 08:00'],
  ['de', '23:50', 'Vitamin D 08:00', ['hab die blutdrucktablette genommen'], '', 'Blutdrucktablette 23:50'],
  [
    'fr',
    '23:50',
    'Vitamine D 08:00',
    ['j’ai pris mon cachet pour la tension'],
    '',
    'Cachet pour la tension 23:50',
  ],
  ['es', '23:50', 'Vitamina D 08:00', ['me tomé la pastilla de hierro'], '', 'Pastilla de hierro 23:50'],
  ['it', '23:50', 'Vitamina D 08:00', ['ho preso la pastiglia di ferro'], '', 'Pastiglia di ferro 23:50'],
  ['vi', '23:50', 'Vitamin D 08:00', ['mình uống thuốc huyết áp rồi'], '', 'Thuốc huyết áp 23:50'],
  ['ja', '23:50', 'ビタミンD 08:00', ['鉄の薬を飲んだ'], '', '鉄の薬 23:50'],
  ['ko', '23:50', '비타민D 08:00', ['혈압약 먹었어'], '', '혈압약 23:50'],
  ['zh', '23:50', '维生素D 08:00', ['降压药吃了'], '', '降压药 23:50'],
  ['zh-TW', '23:50', '維生素D 08:00', ['血壓藥吃了'], '', '血壓藥 23:50'],
  ['zh-HK', '23:50', '維他命D 08:00', ['食咗血壓藥'], '', '血壓藥 23:50'],
  [
    'de',
    '23:50',
    'Ritalin 08:00',
    ['Ritalin hab ich um 8 genommen, nur nicht abgehakt'],
    '',
    'Ritalin 08:00',
  ],
  [
    'en',
    '08:20',
    'Gabapentin 07:30, Lisinopril 07:30',
    ['got the lisinopril after all, there was one in my purse. took it 10 min ago'],
    '',
    'Lisinopril 07:30',
  ],
  [
    'en',
    '23:00',
    'Zyrtexin 08:00, Magnesium 22:30',
    ['did i take my magnesium', 'ok took it'],
    'Magnesium 22:30',
  ],
  [
    'en',
    '23:00',
    'Zyrtexin 08:00, Magnesium 22:30',
    ['forgot my sertraline at dinner, is it too late to take it now', 'took it'],
    '',
    'Sertraline 23:00',
  ],
  ['zh-TW', '23:50', 'Ritalin 08:00 12:00', ['Ritalin早上有吃,中午那顆忘了'], '', 'Ritalin 08:00'],
  [
    'de',
    '23:50',
    'Ritalin 08:00 12:00',
    ['Ritalin morgens vergessen, mittags genommen'],
    '',
    'Ritalin 12:00',
  ],
  [
    'en',
    '23:50',
    'Ritalin 08:00 12:00',
    ['took my ritalin at 8 and at 12'],
    '',
    'Ritalin 08:00, Ritalin 12:00',
  ],
  [
    'en',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['took them', '@2030-06-04 20:10', 'done with my meds for today'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['en', '08:10', 'Zyrtexin 08:00 20:00', ['took it'], 'Zyrtexin 08:00'],
  [
    'en',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['took it', '@2030-06-04 20:10', 'finished my pills for tonight'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['en', '08:10', 'Zyrtexin 08:00 20:00', ['just took them'], 'Zyrtexin 08:00'],
  [
    'en',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['just took them', '@2030-06-04 20:10', 'all my meds done'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['de', '08:10', 'Zyrtexin 08:00 20:00', ['genommen'], 'Zyrtexin 08:00'],
  [
    'de',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['genommen', '@2030-06-04 20:10', 'bin fertig mit meinen medikamenten'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['fr', '08:10', 'Zyrtexin 08:00 20:00', ['je les ai pris'], 'Zyrtexin 08:00'],
  [
    'fr',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['je les ai pris', '@2030-06-04 20:10', "j'ai fini mes médicaments pour aujourd'hui"],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['es', '08:10', 'Zyrtexin 08:00 20:00', ['ya las tomé'], 'Zyrtexin 08:00'],
  [
    'es',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['ya las tomé', '@2030-06-04 20:10', 'ya terminé con mis medicinas por hoy'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['it', '08:10', 'Zyrtexin 08:00 20:00', ['le ho prese'], 'Zyrtexin 08:00'],
  [
    'it',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['le ho prese', '@2030-06-04 20:10', 'ho finito con le medicine per oggi'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['vi', '08:10', 'Zyrtexin 08:00 20:00', ['uống rồi'], 'Zyrtexin 08:00'],
  [
    'vi',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['uống rồi', '@2030-06-04 20:10', 'tôi uống xong thuốc hôm nay rồi'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['ja', '08:10', 'Zyrtexin 08:00 20:00', ['飲みました'], 'Zyrtexin 08:00'],
  [
    'ja',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['飲みました', '@2030-06-04 20:10', '今日の薬は全部終わった'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['ko', '08:10', 'Zyrtexin 08:00 20:00', ['먹었어'], 'Zyrtexin 08:00'],
  [
    'ko',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['먹었어', '@2030-06-04 20:10', '오늘 약 다 끝냈어'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['zh', '08:10', 'Zyrtexin 08:00 20:00', ['已经吃了'], 'Zyrtexin 08:00'],
  [
    'zh',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['已经吃了', '@2030-06-04 20:10', '今天的药都吃完了'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['zh-TW', '08:10', 'Zyrtexin 08:00 20:00', ['已經吃了'], 'Zyrtexin 08:00'],
  [
    'zh-TW',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['已經吃了', '@2030-06-04 20:10', '今晚的藥吃完了'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  ['zh-HK', '08:10', 'Zyrtexin 08:00 20:00', ['食咗'], 'Zyrtexin 08:00'],
  [
    'zh-HK',
    '08:10',
    'Zyrtexin 08:00 20:00',
    ['食咗', '@2030-06-04 20:10', '今日啲藥食晒喇'],
    'Zyrtexin 08:00',
    'Zyrtexin 08:00, Zyrtexin 20:00',
  ],
  [
    'fr',
    '07:45',
    HELENE,
    ['concerta et symbicort pris ✅ je file au boulot, faut que je pense à appeler la banque à midi'],
    '',
    'Concerta 07:30, Symbicort 07:30',
  ],
  [
    'fr',
    '09:45',
    HELENE,
    ['non mais concerta et symbicort je les ai DÉJÀ pris'],
    '',
    'Concerta 07:30, Symbicort 07:30',
  ],
  ['fr', '09:45', HELENE, ['pris symbicort et concerta à 7h30'], '', 'Concerta 07:30, Symbicort 07:30'],
  ['fr', '12:20', HELENE, ['jai mal au crâne, pris un doliprane 1000'], '', 'Doliprane 12:20'],
  [
    'fr',
    '12:20',
    HELENE,
    ["non mais le doliprane là, note que j'en ai pris un à midi"],
    '',
    'Doliprane 12:00',
  ],
  ['fr', '21:20', HELENE, ["zut j'ai oublié mon symbicort de 20h, je le prends là"], '', 'Symbicort 20:00'],
  [
    'fr',
    '22:10',
    HELENE,
    [
      "montelukast ok. demain faut que j'aille chercher léa à l'école à 16h30, elle reste avec moi jusqu'au soir",
    ],
    '',
    'Montelukast 22:00',
  ],
  ['fr', '22:10', HELENE, ['montelukast pris'], 'Montelukast 22:00'],
  ['fr', '09:35', HELENE, ["j'ai pris le concerta en retard, vers 9h30"], '', 'Concerta 07:30'],
  ['fr', '20:35', HELENE, ['symbicort ok, chat aussi'], '', 'Symbicort 20:00'],
  ['fr', '22:35', HELENE, ['pris le montelukast, au dodo'], '', 'Montelukast 22:00'],
  [
    'fr',
    '07:35',
    HELENE,
    [
      'coucou. levothyrox 88 pris à 7h, la nouvelle dose',
      'symbi et concerta faits',
      'symbicort aussi, et le levothyrox',
    ],
    '',
    'Levothyrox 07:00, Symbicort 07:30',
  ],
  [
    'de',
    '07:35',
    BRIGITTE,
    ['so hab jetzt alle drei genommen'],
    '',
    'Medikinet 07:00, Metformin 07:00, Ramipril 07:00',
  ],
  [
    'de',
    '12:40',
    BRIGITTE,
    [
      'mist jetzt hab ich das mittags medikinet vergessen. soll ich das noch nehmen?',
      'apotheke sagt ja bis 14 uhr ist ok. hab sie grad genommen',
    ],
    '',
    'Medikinet 12:00',
  ],
  [
    'de',
    '18:10',
    BRIGITTE,
    ['abendtabletten genommen ✓ und gegessen hab ich auch, käsebrot'],
    '',
    'Amlodipin 18:00, Metformin 18:00',
  ],
  [
    'de',
    '07:40',
    BRIGITTE,
    ['hab ramipril (jetzt 10) und metformin genommen, medikinet lass ich heut mal weg'],
    '',
    'Metformin 07:00, Ramipril 07:00',
  ],
  [
    'de',
    '12:40',
    BRIGITTE,
    [
      'medikinet jetzt genommen',
      'das von 12',
      'stimmt nicht, ich hab sie nur rausgelegt. doch nicht genommen',
      'so jetzt aber, mittagstablette ist drin',
    ],
    '',
    'Medikinet 12:00',
  ],
  [
    'de',
    '08:40',
    BRIGITTE,
    ['moin. alle morgentabletten genommen'],
    '',
    'Medikinet 07:00, Metformin 07:00, Ramipril 07:00',
  ],
  [
    'de',
    '08:10',
    'Ritalin 08:00 13:30',
    ['ritalin genommen', 'hab sie doch nicht genommen, ist ins waschbecken gefallen', 'so jetzt aber'],
    'Ritalin 08:00',
  ],
  [
    'en',
    '08:10',
    'Ritalin 08:00 13:30',
    ['took my ritalin', 'no wait, i didn’t take it', 'now i did'],
    'Ritalin 08:00',
  ],
  [
    'es',
    '08:10',
    'Ritalin 08:00 13:30',
    ['me tomé el ritalin', 'ay no, no me lo tome', 'ahora si ya'],
    'Ritalin 08:00',
  ],
  ['en', '08:10', 'Ritalin 08:00, Elvanse 08:00', ['took it'], '', 'Elvanse 08:00, Ritalin 08:00'],
  [
    'en',
    '08:10',
    'Ritalin 08:00, Elvanse 08:00',
    ['took my ritalin, need to buy milk and call mum at 5'],
    '',
    'Ritalin 08:00',
  ],
  ['en', '08:10', 'Ritalin 08:00', ['took an ibuprofen'], '', 'Ibuprofen 08:10'],
  ['en', '08:10', '', ['took my meds'], '', 'Meds 08:10'],
  ['de', '11:30', TWO, ['so hab jetzt alle drei genommen'], '', TWO],
  ['en', '11:30', TWO, ['did i take my elvanse?', 'i think i did yeah. around 8:30'], '', 'Elvanse 08:00'],
  ['zh-HK', '12:10', 'Ritalin 08:00 12:00', ['今日食咗喇'], 'Ritalin 12:00'],
  // Beside other talk, and beside what is to be bought
  ['fr', '08:10', PUFFS, ['bon café, zyrtex, flutiform, et faut racheter du lait'], '', PUFFS_AND_ZYRTEX],
  ['zh', '08:10', '利他林 08:00', ['咖啡，利他林，还要买牛奶'], '', '利他林 08:00'],
  [
    'fr',
    '08:10',
    PUFFS,
    ["flutiform pris, j'ai oublié de le dire, zyrtex pas encore"],
    '',
    'Flutiform 08:00',
  ],
  ['fr', '08:10', PUFFS, ["les 2 bouffées du matin c'est fait"], '', 'Flutiform 08:00'],
  ['fr', '08:10', PUFFS, ['ibu pris à 7h et les 2 bouffées'], '', 'Flutiform 08:00, Ibu 07:00'],
  ['en', '08:10', 'Ritalin 08:00', ['took an ibuprofen at 7'], '', 'Ibuprofen 07:00'],
  ['fr', '08:10', 'Ritaline 13:00', ["j'ai gobé la ritaline de 13h là, trop tôt"], '', 'Ritaline 13:00'],
  ['en', '08:10', 'Ritalin 08:00', ['finally remembered my meds lol'], '', 'Ritalin 08:00'],
  // Each sentence has its own day, and “just now” is no older question's.
  [
    'en',
    '07:35',
    ROBIN,
    ['took my sertraline last night, fell asleep before i could tell you. elvanse + clenil just now'],
    '',
    'Clenil 08:00, Elvanse 08:00, Sertraline 22:30 06-03',
  ],
  [
    'en',
    '07:35',
    ROBIN,
    ['did i take my sertraline last night?', 'took my elvanse and clenil this morning'],
    '',
    'Clenil 08:00, Elvanse 08:00',
  ],
  [
    'de',
    '07:35',
    ROBIN,
    ['Sertraline gestern Abend genommen, Elvanse gerade eben'],
    '',
    'Elvanse 08:00, Sertraline 22:30 06-03',
  ],
  [
    'en',
    '09:00',
    ROBIN,
    ['took my sertraline last night and the elvanse this morning'],
    '',
    'Elvanse 08:00, Sertraline 22:30 06-03',
  ],
  ['en', '09:00', 'Elvanse 08:00', ['took my elvanse this morning'], '', 'Elvanse 08:00'],
  ['en', '18:10', ROBIN, ['took my inhaler, 2 puffs'], '', 'Clenil 22:30'],
  ['fr', '08:10', PUFFS, ['inhalateur pris'], '', 'Flutiform 08:00'],
  [
    'de',
    '20:05',
    'L-Thyroxin 06:30, Medikinet 07:00, Ramipril 20:00',
    ['meine hab ich grad runtergespült'],
    'Ramipril 20:00',
  ],
];

test('what somebody tells of their doses is one tap from being noted, and “took it” notes the only one that is due', async () => {
  for (const [language, time, plans, said, noted, tapped] of TOLD) {
    const { say, noted: notedNow } = await taker(language, time, plans);
    let answers: Said = [];
    for (const text of said) answers = await say(text);
    const about = `${said.join(' / ')}: ${answers.map(({ text }) => text).join('\n')}`;
    assert.equal(await notedNow(), noted, about);
    if (!tapped) continue;
    const wanted = tapped.split(', ').filter((dose) => !noted.split(', ').includes(dose));
    const isFor = (label: string) =>
      label.split(' + ').length === wanted.length &&
      // An hour that several share is said once.
      wanted.every((dose) => dose.split(/ (?=\d\d[:-])/, 2).every((words) => label.includes(words)));
    const button = ticksOn(answers).find(({ label }) => isFor(label));
    assert.ok(button, about);
    await say(button.label, button.id);
    assert.equal(await notedNow(), tapped, about);
  }
});

test('whoever has taken the dose of 8 and moves it to 7:30 is told of no other one today', async () => {
  const { say, noted } = await taker('en', '08:10', 'Elvanse (40 mg) 08:00');
  for (const text of ['took my elvanse', 'make my elvanse 7.30', 'Yes, please']) await say(text);
  assert.equal(await noted(), 'Elvanse 07:30, Elvanse 08:00');
  assert.doesNotMatch((await say('did i take everything today?')).map(({ text }) => text).join(), /\[ \]|💊/);
  await say('undo');
  assert.equal(await noted(), 'Elvanse 08:00');
});

test('what wasn’t taken after all is open again at once right after it was ticked, and later by a tap', async () => {
  for (const [language, took, ...said] of [
    ['en', 'took my ritalin', 'no wait i didnt take it, it fell in the sink lol'],
    ['en', 'took my ritalin', 'still on the table'],
    ['en', 'took my ritalin', 'not taken'],
    ['en', 'took my ritalin', 'i didn’t after all'],
    ['en', 'took my ritalin', 'wait, its still in my hand, havent swallowed it'],
    ['en', 'took my ritalin', 'undo'],
    ['en', 'took my ritalin', 'thanks', 'i didn’t take the ritalin after all', '↩️ Ritalin · 08:00'],
    ['de', 'ritalin genommen', 'ach nee, hab ich doch nicht'],
    ['de', 'ritalin genommen', 'hab die tablette doch nicht genommen'],
    ['de', 'ritalin genommen', 'hab sie doch nicht genommen, ist ins waschbecken gefallen'],
    ['de', 'ritalin genommen', 'oh nein die liegt ja noch hier auf dem tisch, doch nicht genommen'],
    ['fr', 'ritalin pris', 'ah non pardon le ritalin est encore sur la table, je l’ai pas pris'],
    ['fr', 'ritalin pris', 'mais non!! pas trop, PAS PRIS. décoche ritalin'],
    ['es', 'me tomé el ritalin', 'ay no, no me lo tome'],
    ['ja', 'Ritalin飲んだ', 'やっぱり飲んでない'],
    ['ja', 'Ritalin飲んだ', 'やっぱり飲まなかった、流しに落とした'],
  ] as const) {
    const { say, noted } = await taker(language, '08:10', 'Ritalin 08:00 13:30');
    for (const text of ['remind me of my pills', '@08:10', took]) await say(text);
    assert.equal(await noted(), 'Ritalin 08:00', took);
    for (const text of said) await say(text);
    assert.equal(await noted(), '', said.join(' / '));
  }
});

test('what was taken is offered to be taken back only where it is said that it wasn’t taken', async () => {
  const { say, noted } = await taker('en', '08:10', ROBIN);
  for (const text of ['took my elvanse', '@12:10', 'did i take my clenil?']) await say(text);
  for (const text of ['yeah i think i forgot it', 'no i took the elvanse! its the clenil i missed']) {
    const told = (await say(text)).map((one) => one.text).join('\n');
    assert.match(told, /Clenil · 08:00” stays unticked/, text);
    assert.doesNotMatch(told, /↩️/, text);
  }
  assert.equal(await noted(), 'Elvanse 08:00');
});

test('who goes to bed after telling of a dose is asked about it once', async () => {
  const { say } = await taker('en', '22:50', ROBIN);
  const answers = await say('sertraline done, miso done too (she bit me). going to bed');
  assert.deepEqual(
    ticksOn(answers).map(({ label }) => label),
    ['💊 Sertraline · 22:30'],
  );
});

test('a remark, an errand, a feeling or a change of the plan ticks nothing, offers no tick, and takes none back', async () => {
  for (const [language, ...said] of [
    ['fr', 'je suis nulle, j’ai encore oublié la facture du four et hugo a fait la gueule'],
    ['en', 'it spoils my appetite', 'the ritalin spoils my appetite', 'delete the ritalin task'],
    ['en', 'i have to take my ritalin', 'took my time this morning'],
    ['en', 'i feel sick now', 'not bad today', 'just had breakfast', 'not feeling well'],
    ['en', 'actually the ritalin was at 10:45 not 11:20', 'finally sorted the ritalin thing'],
    ['en', 'need to buy more ritalin', 'is the ritalin ok with beer?', 'bought ritalin'],
    ['en', 'had a nice cup of tea for my cold', 'i took a nap', 'had lunch at 8', 'took the bus at 8'],
    ['en', 'the ritalin is 8am and 1pm', 'they raised my ritalin to 50', 'my son took his Ritalin'],
    ['en', 'doctors office called, ritalin is going to one at night now, not two', 'stop my ritalin'],
    [
      'en',
      'they gave him calpol at 7',
      'gave the cat her tablet',
      'drank my ginger brew for the cold',
      'ritalin also on Thursday',
    ],
    ['de', 'ich hab noch nicht gegessen', 'ich finde meine schlüssel nicht', 'hab den bus um 8 genommen'],
    [
      'de',
      'hab meinen ärger runtergeschluckt',
      'ritalin ab morgen 1000 mg',
      'ritalin nehm ich jetzt abends',
      'hab ein bad genommen',
    ],
    ['de', 'bin bei mama. sie hat ihr ritalin heute morgen nicht genommen, hat sie jetzt nachgeholt'],
    ['fr', "j'ai rien mangé le ritalin me coupe la faim", "j'ai pas dormi", "j'ai pris une douche"],
    ['fr', "j'ai pris le train de 8h", "j'ai pris du poids"],
    ['es', 'me tomé un café a las 8', 'he tomado el sol'],
    ['it', 'ho preso il treno delle 8', 'ho preso un caffè', 'ho preso freddo'],
    ['it', 'segna che leo ha preso la tachipirina 12 ml alle 7:20', 'marta ha preso il ritalin'],
    ['en', 'Leo took 12 ml of Calpol at 7', 'sam says he gave him some calpol at 7 already'],
    ['ja', 'コーヒー飲んだ', '8時にお茶を飲んだ'],
    ['ko', '밥 먹었어', '8시에 커피 마셨어'],
    ['zh', '吃了早饭', '8点吃了饭'],
    ['vi', 'mình uống cà phê rồi', 'uống trà lúc 8 giờ'],
  ] as const) {
    const { say, noted } = await taker(language, '08:10', 'Ritalin 08:00 13:30');
    await say('ritalin genommen');
    for (const text of said) {
      assert.deepEqual(ticksOn(await say(text)), [], text);
      assert.equal(await noted(), 'Ritalin 08:00', text);
    }
  }
});

test('what is said after a reminder of a medicine is said of that one, whose reminder is done with its dose', async () => {
  const adderall = 'remind me to take adderall ir at 1pm every day';
  for (const [language, plans, order, time, said, noted, list] of [
    ['en', 'Adderall IR 13:00, Zyrtexin 13:00', adderall, '13:01', 'took it', 'Adderall IR 13:00', 1],
    ['en', 'Adderall IR 13:00, Zyrtexin 13:00', adderall, '13:01', 'done', 'Adderall IR 13:00', 1],
    ['en', 'Adderall IR 13:00, Zyrtexin 13:00', adderall, '13:01', 'took it at 1:05', 'Adderall IR 13:00', 1],
    [
      'de',
      'Ritalin retard 13:00, Zyrtexin 13:00',
      'erinner mich jeden Tag um 13 Uhr an Ritalin retard',
      '13:01',
      'ok nehm sie jetzt',
      'Ritalin retard 13:00',
      1,
    ],
    [
      'ja',
      'コンサータ 13:00, Zyrtexin 13:00',
      '毎日13時にコンサータを飲むのをリマインドして',
      '13:01',
      '今飲む',
      'コンサータ 13:00',
      1,
    ],
    // Of those that ring together all are meant.
    ['en', TWO, 'remind me of my pills', '08:01', 'took it', 'Elvanse 08:00, Metformin 08:00', 2],
    ['en', TWO, 'remind me of my pills', '08:01', 'done', 'Elvanse 08:00, Metformin 08:00', 2],
    // What has no plan is done on the list, and what has come since is no medicine.
    ['en', '', adderall, '13:01', 'took it', '', 1],
    ['en', '', 'remind me to take sertraline every day at 10 pm', '22:20', 'took the sertraline', '', 1],
    ['en', 'Ritalin 08:00', 'remind me to call mom at 8:05', '08:07', 'done', '', 1],
  ] as const) {
    const { phone, say, noted: notedNow } = await taker(language, '07:00', plans);
    for (const text of [order, `@${time}`]) await say(text);
    const [button] = ticksOn(await say(said));
    if (button) await say(button.label, button.id);
    const { tasks } = await phone.ask('GET', 'tasks?status=COMPLETED');
    assert.deepEqual([await notedNow(), tasks.length], [noted, list], `${order} / ${said}`);
  }
});

test('what is asked about doses is answered from what is noted, with a button for what is open', async () => {
  for (const [language, time, plans, said, answer, ticks] of [
    [
      'en',
      '23:50',
      'Ritalin 08:00',
      ['did i already take my meds today'],
      /^- \[ \] Ritalin.*no second one/s,
      1,
    ],
    ['en', '08:10', 'Ritalin 08:00', ['took it', 'did i take my ritalin?'], /^- \[x\] Ritalin · 08:00$/, 0],
    ['en', '08:10', 'Ritalin 08:00', ['took it', 'took my ritalin'], /^- \[x\] Ritalin · 08:00$/, 0],
    ['en', '08:10', TWO, ['what did i take today?'], /^- \[ \] Metformin · 08:00\n- \[ \] Elvanse/, 2],
    ['en', '11:30', 'Ritalin 08:00 20:00', ['what meds tonight'], /^- \[ \] Ritalin · 20:00$/, 0],
    ['en', '11:30', 'Ritalin 08:00 20:00', ['show me my meds'], /08:00\n.*20:00/, 1],
    ['en', '08:10', 'Ritalin 08:00', ['did i take it?', 'i think so but im not sure'], /no second one/, 1],
    ['en', '08:10', 'Vitamin D 20:00', ['when is my next vitamin d?'], /Vitamin D · 20:00/, 0],
    ['de', '08:10', 'Ritalin 08:00 20:00', ['zeig meine medikamente'], /08:00\n.*20:00/, 1],
    [
      'en',
      '11:10',
      'Ritalin 08:00',
      ['did i take my ritalin?', 'so do i take it now or not?'],
      /pharmacy/,
      0,
    ],
    ['fr', '11:10', 'Ritaline 08:00', ['j’ai zappé ma ritaline'], /pharmacie/, 0],
    ['de', '08:10', 'Ritalin 08:00', ['weiß nicht ob ich das ritalin genommen hab'], /unsicher/, 1],
    [
      'de',
      '09:10',
      'Ritalin 08:00',
      ['kann ich das ritalin jetzt noch nehmen?'],
      /Beipackzettel.*\[ \] Rit/s,
      0,
    ],
    ['fr', '20:35', HELENE, ['il me reste quoi à prendre ce soir?'], /^- \[ \] Symb.*20:00\n- \[ \] Mont/, 1],
    ['fr', '08:10', 'Ritaline 08:00', ['j’ai pris quoi aujourd’hui comme medocs'], /^- \[ \] Ritaline/, 1],
    ['es', '08:10', 'Metformina 08:00', ['a que hora me tome la metformina'], /^- \[ \] Metformina/, 1],
    ['fr', '14:10', 'Ritaline 13:00', ['j’ai pris quoi aujourd’hui au fait ?'], /^- \[ \] Ritaline/, 1],
    ['it', '08:10', 'Ritalin 08:00', ['cosa ho preso oggi?'], /^- \[ \] Ritalin/, 1],
    ['vi', '08:10', 'Ritalin 08:00', ['hôm nay tôi đã uống thuốc gì rồi?'], /^- \[ \] Ritalin/, 1],
    ['ja', '08:10', 'Ritalin 08:00', ['薬を見せて'], /^- \[ \] Ritalin/, 1],
    ['ko', '08:10', 'Ritalin 08:00', ['오늘 무슨 약 먹었어?'], /^- \[ \] Ritalin/, 1],
    ['zh', '08:10', '降压药 08:00', ['我降压药吃了没'], /^- \[ \] 降压药/, 1],
  ] as const) {
    const { say } = await taker(language, time, plans);
    let answers: Said = [];
    for (const text of said) answers = await say(text);
    const text = answers.map((one) => one.text.split('\n[quick-replies]')[0]).join('\n');
    assert.match(text, answer, said.join(' / '));
    assert.equal(ticksOn(answers).length, ticks, said.join(' / '));
  }
});

test('a “yes” is the tap on the doses that were asked about, also after the app has said something by itself', async () => {
  const { say, noted } = await taker('en', '12:00', `${TWO}, Iron 13:00`);
  for (const text of ['remind me to call mom at 12:05', 'took both', '@12:06', 'both']) await say(text);
  assert.equal(await noted(), 'Elvanse 08:00, Metformin 08:00');
  // A button that is tapped the next morning is for the dose of its own day.
  const [button] = ticksOn(await say('took the iron early'));
  await say('@2030-06-05 08:30');
  await say(`${button?.label}`, button?.id);
  assert.equal(await noted(), 'Elvanse 08:00, Iron 13:00, Metformin 08:00');
});

test('a dose that was told without a network is of the time at which it was written', async () => {
  const { phone } = await taker('en', '23:57', 'Ritalin 23:30');
  const timestamp = new Date(usersTime(`${DAY} 23:57`));
  setClock(usersTime('2030-06-05 00:10'));
  await phone.say('I took my Ritalin', { timestamp });
  const { medications } = await phone.ask('GET', `health/summary?date=${DAY}`);
  assert.equal(shownToUsers(medications.entries[0].takenAt), `${DAY} 23:57:00`);
});

test('what others take is theirs, and is ticked off where it stands on the list', async () => {
  for (const [language, order, said] of [
    ['en', 'remind me to give the cat her tablet at 9am', 'took my ritalin, gave the cat her tablet'],
    ['fr', 'ajoute donner le comprimé à moustache à 9h', 'j’ai donné le comprimé de moustache'],
  ] as const) {
    const { phone, say } = await taker(language, '08:40', 'Ritalin 08:00');
    for (const text of [order, said]) await say(text);
    assert.equal((await phone.ask('GET', 'tasks?status=COMPLETED')).tasks.length, 1, said);
  }
});

test('what they take is never a thing to do by its bare name, as that would invite to take one more', async () => {
  for (const [language, said, list] of [
    ['en', 'coffee, ritalin, and need to buy milk', ['Buy milk']],
    ['en', 'buy milk, eggs, ritalin', ['Eggs', 'Milk']],
    ['en', 'add ritalin to the shopping list', ['Buy ritalin']],
    ['de', 'ritalin ist fast leer', ['Ritalin kaufen']],
    ['zh', '咖啡，ritalin，还要买牛奶', ['牛奶']],
  ] as const) {
    const { phone, say } = await taker(language, '08:10', 'Ritalin 08:00');
    await say(said);
    const { tasks } = await phone.ask('GET', 'tasks');
    assert.deepEqual(tasks.map(({ title }: { title: string }) => title).sort(), list, said);
  }
});
