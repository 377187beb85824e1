import type { TaskPriority } from '../../../../src/domain/tasks/task';

const NOT = "not |n't |nicht |un|pas |plus si |no (?:es |son )?|non (?:è )?|không |不|안 ";

/** The first that fits counts. */
const PRIORITIES: [TaskPriority, RegExp][] = [
  [
    'LOW',
    new RegExp(
      `(?:${NOT})(?:(?:that|so|very|really|sehr|so|très|si|muy|tan|molto|così|quá) )*(?:urgent|important|wichtig|dringend|eilig|gấp|khẩn|quan trọng|急|重要|급|중요)|(?:重要|急ぎ|緊急|大事)(?:じゃない|ではない)|(?:급하지|중요하지)|急がない|後回し|(?<!\\p{L})(?:low|lowest|niedrig|basse|faible|baja|bassa|thấp|moins|menos|meno|weniger)(?!\\p{L}{3})|低|낮`,
      'iu',
    ),
  ],
  ['URGENT', /urgent|critical|dringend|eilig|eilt|prisa|khẩn|gấp|急|긴급|급/iu],
  ['MEDIUM', /medium|normal|mittel|media(?!\p{L})|trung bình|bình thường|普通|中|보통/iu],
];

export const ONLY_PRIORITY =
  /^(?:an? )?(?:(?:very |sehr |très |muy |molto |rất )?(?:urgent|important|dringend|wichtig|urgente?|importante?|gấp|quan trọng|緊急|紧急|重要|급함|중요)|(?:(?:high|highest|top|low|lowest|normal|medium|hohe|höchste|niedrige|mittlere|normale|haute|basse|alta|baja|bassa|media|高|低|높은|낮은)[ -]?)?(?:priority|priorität|priorité|prioridad|priorità|ưu tiên|优先级?|優先(?:級|度)?|우선순위)(?: (?:alta|baja|bassa|media|haute|basse|élevée|faible|cao|thấp|hoch|niedrig))?)$/iu;

/** How urgent somebody says that a thing is. */
export const priorityIn = (text: string): TaskPriority =>
  PRIORITIES.find(([, words]) => words.test(text))?.[0] ?? 'HIGH';
