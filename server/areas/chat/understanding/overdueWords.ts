/** In each language what is meant, and what is to be done with it. */
export const OVERDUE: [RegExp, RegExp][] = [
  [
    /\b(?:overdue|past due|late tasks?|missed tasks?)\b/i,
    /\b(?:reschedul\w*|move|push|shift|postpone|sort|handle|plan|spread|deal with|new (?:dates?|times?|plan))\b/i,
  ],
  [
    /überfällig|liegen ?geblieben|verpasste\w* aufgabe/i,
    /termin|verschieb|verleg|verteil|neu|plan|sortier|kümmer/i,
  ],
  [
    /(?:tâches?|choses).*en retard|en retard.*tâches?/i,
    /replanif|reprogramm|déplac|report|décal|organis|gérer/i,
  ],
  [/tareas? (?:vencid|atrasad)|vencidas/i, /reprogram|mueve|mover|reorganiz|organiz|aplaz|planific/i],
  [/scadut|arretrat|attività in ritardo/i, /riprogramm|spost|organizz|ripianific|rimand|gestir/i],
  [/quá hạn/i, /sắp xếp|dời|chuyển|lên lịch|lên kế hoạch|xử lý/i],
  [/期限切れ|期限(?:が|を)過ぎ|過ぎたタスク/, /予定|対処|リスケ|組み直|変更|移|延期|ずらし|整理|考え/],
  [/逾期|过期|過期/, /安排|处理|處理|改|推|移|挪|整理|计划|計劃/],
  [/기한(?:이)? ?지난|밀린 ?(?:할 ?일|일)/, /처리|조정|옮|미뤄|다시|바꿔|정리|잡아/],
];
