import type { ReportedDay } from '../../../../src/domain/reports/weeklyReport';
import type { ChatLanguage } from '../understanding/languageOf';

type ByMood = Record<ReportedDay['mood'], string>;

interface ReportTexts {
  /** Headings of a day's page; the app knows some of them by their words, and gives them a colour. */
  timeline: string;
  wins: string;
  tasks: string;
  habits: string;
  /** What was done, in a day or in a week. */
  oneTask: string;
  manyTasks: string;
  focus: string;
  focusOn: string;
  oneHabit: string;
  manyHabits: string;
  /** How a day was. */
  day: ByMood;
  /** The headline of a week. */
  week: ByMood;
  /** The focus, against the week before. */
  more: string;
  less: string;
  bestDay: string;
  longest: string;
  everyDay: string;
  /** What the next week brings. */
  oneDue: string;
  manyDue: string;
  free: string;
  /** Of the task that is overdue the longest. */
  waiting: string;
}

const zhTW: ReportTexts = {
  timeline: '日程',
  wins: '成就',
  tasks: '完成的任務',
  habits: '習慣',
  oneTask: '你完成了「{title}」。',
  manyTasks: '你完成了 {count} 項任務，其中有「{title}」。',
  focus: '你專注了 {time}。',
  focusOn: '你專注了 {time}，大部分花在「{title}」上。',
  oneHabit: '你堅持了「{title}」。',
  manyHabits: '你堅持了 {count} 個習慣。',
  day: {
    up: '很有力量的一天，好好享受這份感覺。',
    steady: '平穩踏實的一天。',
    down: '比較安靜的一天，這樣也很好。',
  },
  week: { up: '越來越順的一週', steady: '平穩踏實的一週', down: '比較安靜的一週' },
  more: '專注時間比前一週多了 {percent}%。',
  less: '專注時間比前一週少了 {percent}%。每一週都不一樣。',
  bestDay: '狀態最好的一天：{day}。',
  longest: '最長的一次專注：{time}。',
  everyDay: '「{title}」你每天都做到了。',
  oneDue: '下週到期的是「{title}」。',
  manyDue: '下週有 {count} 項任務到期，第一項是「{title}」。',
  free: '下週還沒有到期的任務。留點空間給會冒出來的事。',
  waiting: '「{title}」等得最久了。先做它，或者放下它。',
};

/** What the assistant writes in its reports beside the app's own words. */
export const REPORT_TEXTS: Record<ChatLanguage, ReportTexts> = {
  en: {
    timeline: 'Timeline',
    wins: 'Wins',
    tasks: 'Tasks Completed',
    habits: 'Habits',
    oneTask: 'You finished “{title}”.',
    manyTasks: 'You finished {count} tasks, among them “{title}”.',
    focus: 'You focused for {time}.',
    focusOn: 'You focused for {time}, most of it on “{title}”.',
    oneHabit: 'You kept up “{title}”.',
    manyHabits: 'You kept up {count} habits.',
    day: {
      up: 'A strong day. Enjoy it.',
      steady: 'A good, steady day.',
      down: 'A quieter day, and that’s fine.',
    },
    week: { up: 'A week that gathered speed', steady: 'A good, steady week', down: 'A quieter week' },
    more: 'That is {percent}% more focus than in the week before.',
    less: 'That is {percent}% less focus than in the week before. Weeks differ.',
    bestDay: 'Your strongest day was {day}.',
    longest: 'Your longest stretch of focus was {time}.',
    everyDay: 'You kept up “{title}” every single day.',
    oneDue: '“{title}” is due next week.',
    manyDue: '{count} tasks are due next week, first of all “{title}”.',
    free: 'Nothing is due next week yet. Leave some room for what comes up.',
    waiting: '“{title}” has been waiting the longest. Do it first, or let it go.',
  },
  de: {
    timeline: 'Tagesverlauf',
    wins: 'Geschafft',
    tasks: 'Erledigte Aufgaben',
    habits: 'Gewohnheiten',
    oneTask: 'Du hast „{title}“ erledigt.',
    manyTasks: 'Du hast {count} Aufgaben erledigt, darunter „{title}“.',
    focus: 'Du warst {time} im Fokus.',
    focusOn: 'Du warst {time} im Fokus, am längsten bei „{title}“.',
    oneHabit: 'Du bist bei „{title}“ drangeblieben.',
    manyHabits: 'Du bist bei {count} Gewohnheiten drangeblieben.',
    day: {
      up: 'Ein starker Tag. Genieß ihn.',
      steady: 'Ein guter, ruhiger Tag.',
      down: 'Ein stillerer Tag, und das ist in Ordnung.',
    },
    week: { up: 'Eine Woche mit Schwung', steady: 'Eine gute, ruhige Woche', down: 'Eine stillere Woche' },
    more: 'Das ist {percent} % mehr Fokus als in der Woche davor.',
    less: 'Das ist {percent} % weniger Fokus als in der Woche davor. Wochen sind verschieden.',
    bestDay: 'Dein stärkster Tag war {day}.',
    longest: 'Am längsten am Stück warst du {time} im Fokus.',
    everyDay: 'Bei „{title}“ bist du jeden Tag drangeblieben.',
    oneDue: 'Nächste Woche ist „{title}“ fällig.',
    manyDue: 'Nächste Woche sind {count} Aufgaben fällig, als erste „{title}“.',
    free: 'Für nächste Woche ist noch nichts fällig. Lass etwas Platz für das, was kommt.',
    waiting: '„{title}“ wartet am längsten. Mach es zuerst, oder lass es los.',
  },
  ja: {
    timeline: 'スケジュール',
    wins: '達成したこと',
    tasks: '完了したタスク',
    habits: '習慣',
    oneTask: '「{title}」を終えました。',
    manyTasks: '「{title}」など、{count}件のタスクを終えました。',
    focus: '{time}集中しました。',
    focusOn: '{time}集中し、その多くを「{title}」に使いました。',
    oneHabit: '「{title}」を続けました。',
    manyHabits: '{count}つの習慣を続けました。',
    day: {
      up: '力強い一日でした。その感覚を楽しんでください。',
      steady: '落ち着いた、よい一日でした。',
      down: '静かな一日でした。それで大丈夫です。',
    },
    week: { up: '勢いのついた一週間', steady: '落ち着いた、よい一週間', down: '静かな一週間' },
    more: '集中時間は前の週より{percent}%増えました。',
    less: '集中時間は前の週より{percent}%減りました。週によって違うものです。',
    bestDay: 'いちばん調子がよかった日：{day}。',
    longest: 'いちばん長い集中：{time}。',
    everyDay: '「{title}」を毎日続けました。',
    oneDue: '来週は「{title}」が期限です。',
    manyDue: '来週は{count}件のタスクが期限を迎えます。最初は「{title}」です。',
    free: '来週が期限のものはまだありません。急な用事のために余白を残しておきましょう。',
    waiting: '「{title}」がいちばん長く待っています。最初に片づけるか、手放しましょう。',
  },
  zh: {
    timeline: '日程',
    wins: '成就',
    tasks: '完成的任务',
    habits: '习惯',
    oneTask: '你完成了“{title}”。',
    manyTasks: '你完成了 {count} 项任务，其中有“{title}”。',
    focus: '你专注了 {time}。',
    focusOn: '你专注了 {time}，大部分花在“{title}”上。',
    oneHabit: '你坚持了“{title}”。',
    manyHabits: '你坚持了 {count} 个习惯。',
    day: {
      up: '很有力量的一天，好好享受这份感觉。',
      steady: '平稳踏实的一天。',
      down: '比较安静的一天，这样也很好。',
    },
    week: { up: '越来越顺的一周', steady: '平稳踏实的一周', down: '比较安静的一周' },
    more: '专注时间比前一周多了 {percent}%。',
    less: '专注时间比前一周少了 {percent}%。每一周都不一样。',
    bestDay: '状态最好的一天：{day}。',
    longest: '最长的一次专注：{time}。',
    everyDay: '“{title}”你每天都做到了。',
    oneDue: '下周到期的是“{title}”。',
    manyDue: '下周有 {count} 项任务到期，第一项是“{title}”。',
    free: '下周还没有到期的任务。给会冒出来的事留点空间。',
    waiting: '“{title}”等得最久了。先做它，或者放下它。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    timeline: '하루의 흐름',
    wins: '해낸 일',
    tasks: '완료한 할 일',
    habits: '습관',
    oneTask: '‘{title}’ 할 일을 끝냈어요.',
    manyTasks: '‘{title}’ 등 할 일 {count}개를 끝냈어요.',
    focus: '{time} 동안 집중했어요.',
    focusOn: '{time} 동안 집중했고, 대부분 ‘{title}’에 썼어요.',
    oneHabit: '‘{title}’ 습관을 이어 갔어요.',
    manyHabits: '습관 {count}개를 이어 갔어요.',
    day: {
      up: '힘찬 하루였어요. 그 기분을 즐기세요.',
      steady: '차분하고 좋은 하루였어요.',
      down: '조용한 하루였어요. 그래도 괜찮아요.',
    },
    week: { up: '탄력이 붙은 한 주', steady: '차분하고 좋은 한 주', down: '조용한 한 주' },
    more: '집중 시간이 지난주보다 {percent}% 늘었어요.',
    less: '집중 시간이 지난주보다 {percent}% 줄었어요. 한 주 한 주는 다르니까요.',
    bestDay: '가장 힘찼던 날: {day}.',
    longest: '가장 길게 집중한 시간: {time}.',
    everyDay: '‘{title}’ 습관을 하루도 빠짐없이 이어 갔어요.',
    oneDue: '다음 주에는 ‘{title}’ 마감이 있어요.',
    manyDue: '다음 주에 마감인 할 일이 {count}개 있어요. 첫 번째는 ‘{title}’예요.',
    free: '다음 주에 마감인 일은 아직 없어요. 생길 일을 위해 여유를 남겨 두세요.',
    waiting: '‘{title}’ 할 일이 가장 오래 기다리고 있어요. 먼저 하거나, 놓아주세요.',
  },
  fr: {
    timeline: 'Au fil de la journée',
    wins: 'Réussites',
    tasks: 'Tâches terminées',
    habits: 'Habitudes',
    oneTask: 'Tu as terminé « {title} ».',
    manyTasks: 'Tu as terminé {count} tâches, dont « {title} ».',
    focus: 'Tu as passé {time} en concentration.',
    focusOn: 'Tu as passé {time} en concentration, surtout sur « {title} ».',
    oneHabit: 'Tu as tenu « {title} ».',
    manyHabits: 'Tu as tenu {count} habitudes.',
    day: {
      up: 'Une belle journée. Profites-en.',
      steady: 'Une bonne journée, tranquille et régulière.',
      down: 'Une journée plus calme, et c’est très bien ainsi.',
    },
    week: {
      up: 'Une semaine pleine d’élan',
      steady: 'Une bonne semaine régulière',
      down: 'Une semaine plus calme',
    },
    more: 'C’est {percent} % de concentration de plus que la semaine précédente.',
    less: 'C’est {percent} % de concentration de moins que la semaine précédente. Les semaines varient.',
    bestDay: 'Ta meilleure journée : {day}.',
    longest: 'Ta plus longue plage de concentration : {time}.',
    everyDay: 'Tu as tenu « {title} » chaque jour.',
    oneDue: '« {title} » est à rendre la semaine prochaine.',
    manyDue: '{count} tâches arrivent à échéance la semaine prochaine, d’abord « {title} ».',
    free: 'Rien n’arrive encore à échéance la semaine prochaine. Garde un peu de place pour l’imprévu.',
    waiting: '« {title} » attend depuis le plus longtemps. Commence par là, ou laisse tomber.',
  },
  es: {
    timeline: 'A lo largo del día',
    wins: 'Logros',
    tasks: 'Tareas terminadas',
    habits: 'Hábitos',
    oneTask: 'Terminaste «{title}».',
    manyTasks: 'Terminaste {count} tareas, entre ellas «{title}».',
    focus: 'Estuviste {time} en concentración.',
    focusOn: 'Estuviste {time} en concentración, sobre todo con «{title}».',
    oneHabit: 'Mantuviste «{title}».',
    manyHabits: 'Mantuviste {count} hábitos.',
    day: {
      up: 'Un gran día. Disfrútalo.',
      steady: 'Un día bueno y constante.',
      down: 'Un día más tranquilo, y está bien así.',
    },
    week: {
      up: 'Una semana con impulso',
      steady: 'Una semana buena y constante',
      down: 'Una semana más tranquila',
    },
    more: 'Es un {percent} % más de concentración que la semana anterior.',
    less: 'Es un {percent} % menos de concentración que la semana anterior. Cada semana es distinta.',
    bestDay: 'Tu mejor día: {day}.',
    longest: 'Tu rato más largo de concentración: {time}.',
    everyDay: 'Mantuviste «{title}» todos los días.',
    oneDue: '«{title}» vence la próxima semana.',
    manyDue: 'La próxima semana vencen {count} tareas; la primera es «{title}».',
    free: 'Nada vence todavía la próxima semana. Deja algo de espacio para lo que surja.',
    waiting: '«{title}» es lo que más tiempo lleva esperando. Hazlo primero o suéltalo.',
  },
  it: {
    timeline: 'Durante la giornata',
    wins: 'Traguardi',
    tasks: 'Attività completate',
    habits: 'Abitudini',
    oneTask: 'Hai completato «{title}».',
    manyTasks: 'Hai completato {count} attività, tra cui «{title}».',
    focus: 'Hai dedicato {time} alla concentrazione.',
    focusOn: 'Hai dedicato {time} alla concentrazione, soprattutto su «{title}».',
    oneHabit: 'Hai portato avanti «{title}».',
    manyHabits: 'Hai portato avanti {count} abitudini.',
    day: {
      up: 'Una giornata forte. Goditela.',
      steady: 'Una giornata buona e costante.',
      down: 'Una giornata più tranquilla, e va bene così.',
    },
    week: {
      up: 'Una settimana in crescendo',
      steady: 'Una settimana buona e costante',
      down: 'Una settimana più tranquilla',
    },
    more: 'È il {percent}% di concentrazione in più rispetto alla settimana prima.',
    less: 'È il {percent}% di concentrazione in meno rispetto alla settimana prima. Ogni settimana è diversa.',
    bestDay: 'La tua giornata migliore: {day}.',
    longest: 'Il tuo tratto di concentrazione più lungo: {time}.',
    everyDay: 'Hai portato avanti «{title}» ogni giorno.',
    oneDue: '«{title}» scade la prossima settimana.',
    manyDue: 'La prossima settimana scadono {count} attività, per prima «{title}».',
    free: 'Niente scade ancora la prossima settimana. Lascia un po’ di spazio agli imprevisti.',
    waiting: '«{title}» aspetta da più tempo. Falla per prima, o lasciala andare.',
  },
  vi: {
    timeline: 'Diễn biến trong ngày',
    wins: 'Thành quả',
    tasks: 'Việc đã hoàn thành',
    habits: 'Thói quen',
    oneTask: 'Bạn đã hoàn thành “{title}”.',
    manyTasks: 'Bạn đã hoàn thành {count} việc, trong đó có “{title}”.',
    focus: 'Bạn đã tập trung {time}.',
    focusOn: 'Bạn đã tập trung {time}, phần lớn cho “{title}”.',
    oneHabit: 'Bạn đã duy trì “{title}”.',
    manyHabits: 'Bạn đã duy trì {count} thói quen.',
    day: {
      up: 'Một ngày thật mạnh mẽ. Hãy tận hưởng nhé.',
      steady: 'Một ngày tốt và đều đặn.',
      down: 'Một ngày yên ả hơn, và như vậy cũng ổn.',
    },
    week: { up: 'Một tuần tăng tốc', steady: 'Một tuần tốt và đều đặn', down: 'Một tuần yên ả hơn' },
    more: 'Thời gian tập trung nhiều hơn tuần trước {percent}%.',
    less: 'Thời gian tập trung ít hơn tuần trước {percent}%. Mỗi tuần mỗi khác.',
    bestDay: 'Ngày tốt nhất của bạn: {day}.',
    longest: 'Lần tập trung dài nhất: {time}.',
    everyDay: 'Bạn đã duy trì “{title}” mỗi ngày.',
    oneDue: '“{title}” đến hạn vào tuần tới.',
    manyDue: 'Tuần tới có {count} việc đến hạn, đầu tiên là “{title}”.',
    free: 'Tuần tới chưa có gì đến hạn. Hãy chừa chỗ cho những việc phát sinh.',
    waiting: '“{title}” đã chờ lâu nhất. Hãy làm nó trước, hoặc buông nó đi.',
  },
};
