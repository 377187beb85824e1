/** The kinds of task for which there are steps of their own; "any" is the rest. */
export type TaskKind =
  'papers' | 'tidying' | 'writing' | 'call' | 'study' | 'shopping' | 'journey' | 'exercise' | 'any';

/**
 * What a task is about, by the words of its title in whichever language, or else of its description; the first that is
 * found counts.
 */
export function kindOf(title: string, description = ''): TaskKind {
  const plain = title.replaceAll('’', "'");
  const kind = KINDS.find(([, latin, east]) => latin.test(plain) || east.test(plain))?.[0];
  return kind ?? (description ? kindOf(description) : 'any');
}

/** Whole words; `*` stands for any ending. */
const words = (text: string) =>
  new RegExp(
    `(?<!\\p{L})(?:${text
      .trim()
      .split(/\s*,\s*|\s*\n\s*/)
      .filter(Boolean)
      .join('|')
      .replaceAll('*', '\\p{L}*')})(?!\\p{L})`,
    'iu',
  );

const KINDS: [TaskKind, latin: RegExp, east: RegExp][] = [
  [
    'exercise',
    words(`
      workout*, work out, exercise*, gym, jogging, go for a run, go running, yoga, stretch*, push-?ups?, swim*
      sport, sport machen, joggen, laufen gehen, trainieren, dehnen, schwimmen*, fitness*
      faire du sport, courir, footing, musculation, étirements, nager, piscine
      hacer ejercicio, deporte, correr, gimnasio, estiramientos, nadar
      allenamento, allenarsi, allenarmi, palestra, correre, nuotare
      tập thể dục, chạy bộ, tập gym, bơi`),
    /運動|运动|健身|跑步|瑜伽|瑜珈|游泳|ジム|筋トレ|ランニング|ストレッチ|ヨガ|운동|헬스|조깅|달리기|요가|수영/,
  ],
  [
    'call',
    words(`
      call, phone, ring up, make an appointment, book an appointment, dentist*, doctor*, hairdresser*
      anrufen, telefonieren, rufe, ruf, zahnarzt*, arzt*, ärztin, termin vereinbaren, termin machen, friseur*
      appeler, téléphoner, dentiste, médecin, rendez-vous, prendre rdv, coiffeur
      llamar, dentista, médico, pedir cita, cita con, peluquer*
      chiamare, telefonare, medico, dottore, prendere appuntamento, parrucchier*
      gọi điện, gọi cho, nha sĩ, bác sĩ, đặt lịch hẹn`),
    /打(?:个|個)?電話|打(?:个|個)?电话|牙医|牙醫|看医生|看醫生|预约|預約|電話|歯医者|病院|予約|전화|치과|병원|예약/,
  ],
  [
    'papers',
    words(`
      tax*, bills?, invoice*, receipts?, forms?, insurance*, contract*, paperwork, passport*, visa, reimbursement*
      steuer*, rechnung*, belege?, formular*, versicherung*, vertrag*, verträge, papierkram, reisepass*, ausweis*, antrag*, anträge
      impôts?, factures?, reçus?, formulaires?, assurances?, contrats?, paperasse, passeport, déclaration*
      impuestos?, facturas?, recibos?, formularios?, seguros?, contratos?, papeleo, pasaporte, trámites?
      tasse, bollett*, fattur*, ricevut*, modul*, assicurazion*, contratt*, scartoffie, passaporto
      thuế, hóa đơn, hoá đơn, biểu mẫu, bảo hiểm, hợp đồng, giấy tờ, hộ chiếu`),
    /税|稅|账单|帳單|发票|發票|报销|報銷|報帳|表格|保险|保險|合同|合約|护照|護照|確定申告|請求書|領収書|書類|保険|契約|パスポート|세금|영수증|청구서|서류|보험|계약|여권|연말정산/,
  ],
  [
    'journey',
    words(`
      trip, travel*, holiday*, vacation*, pack, packing, suitcase*, flight*, move house, moving, hotel*
      reise*, urlaub*, packen, koffer*, flug, umzug*, umziehen, hotel*
      voyage*, vacances, valises?, vol, déménag*, hôtel*
      viaje*, viajar, vacaciones, maletas?, vuelo*, mudanza, mudar*, hotel*
      viaggio, viaggi, vacanz*, valig*, volo, trasloc*, hotel
      du lịch, chuyến đi, hành lý, vali, chuyển nhà, khách sạn`),
    /旅行|旅遊|旅游|出差|行李|机票|機票|搬家|酒店|出張|荷造り|引っ越し|引越し|ホテル|飛行機|여행|짐 ?싸|이사|출장|항공권|호텔/,
  ],
  [
    'study',
    words(`
      study*, learn*, exam*, homework, revise, revision, course, lecture*, thesis, vocabulary, read chapter
      lernen, prüfung*, klausur*, hausaufgabe*, kurs*, vorlesung*, vokabel*, abschlussarbeit*
      étudier, réviser, révisions?, apprendre, examens?, devoirs, cours, mémoire
      estudiar, aprender, examen*, exámenes, deberes, curso*, repasar, tesis
      studiare, imparare, esam*, compiti, corso, ripassare, tesi
      học, ôn thi, ôn tập, bài tập, bài kiểm tra, luận văn`),
    /学习|學習|复习|複習|溫習|考试|考試|作业|作業|功課|课程|課程|论文|論文|勉強|試験|宿題|テスト|単語|공부|시험|숙제|과제|강의|논문/,
  ],
  [
    'writing',
    words(`
      write, writing, e-?mails?, mail, letter*, report*, essay*, slides?, presentation*, article*, cv, résumé, cover letter, reply, answer, speech, blog*
      schreiben, schreib, e-?mails?, mails?, brief*, bericht*, aufsatz, folien?, präsentation*, artikel, lebenslauf, bewerbung*, antworten, rede
      écrire, rédiger, e-?mails?, mails?, lettre*, rapport*, présentation*, diapos?, article*, répondre, discours
      escribir, redactar, correos?, cartas?, informe*, presentaci[oó]n*, diapositivas?, artículo*, currículum, responder, discurso
      scrivere, lettera, relazion*, presentazion*, articol*, curriculum, rispondere, discorso
      viết, thư, báo cáo, bài thuyết trình, trả lời email`),
    /写|寫|邮件|郵件|電郵|报告|報告|简历|簡歷|履歷|演讲|演講|簡報|幻灯片|書く|書き|メール|手紙|レポート|報告書|資料作成|プレゼン|履歴書|쓰기|작성|메일|편지|보고서|발표|이력서|자기소개서/,
  ],
  [
    'shopping',
    words(`
      buy, shop, shopping, groceries, order, presents?, gifts?, get milk
      kaufen, einkauf*, besorgen, bestellen, geschenk*
      acheter, courses, commander, cadeaux?
      comprar, compras?, pedir, regalos?
      comprare, spesa, ordinare, regal[oi]
      mua, đi chợ, siêu thị, quà, đặt hàng`),
    /买|買|购物|購物|礼物|禮物|订购|訂購|買い物|プレゼント|注文|購入|구매|쇼핑|장보기|장 ?보|선물|주문|사기/,
  ],
  [
    'tidying',
    words(`
      clean*, tidy*, declutter*, sort out, drawer*, wardrobe*, closet*, garage, cellar, attic, basement, dishes, laundry, vacuum*, wash*, actions, kitchen, bathroom, bedroom, room, flat, house
      aufräumen, putzen, ausmisten, sortieren, schublade*, kleiderschrank, schrank, garage, keller, dachboden, abwasch*, geschirr, wäsche, staubsaugen, saugen, schreibtisch, küche, bad, zimmer, wohnung
      ranger, nettoyer, ménage, trier, tiroir*, armoire, placard*, garage, cave, grenier, vaisselle, lessive, aspirateur, bureau, cuisine, chambre, salle de bains?
      limpiar, ordenar, recoger, cajon*, cajón, armario*, garaje, trastero, platos, colada, lavar, aspiradora, escritorio, cocina, habitación, baño
      pulire, riordinare, sistemare, cassett*, armadio, garage, cantina, soffitta, piatti, bucato, lavare, scrivania, cucina, camera, bagno
      dọn, dọn dẹp, lau, rửa bát, rửa chén, giặt, hút bụi, ngăn kéo, tủ quần áo, phòng, bếp`),
    /收拾|整理|打扫|打掃|清洁|清潔|洗碗|洗衣|衣柜|衣櫃|抽屉|抽屜|房间|房間|厨房|廚房|片付け|掃除|洗濯|皿洗い|引き出し|クローゼット|部屋|キッチン|청소|정리|빨래|설거지|서랍|옷장|방|주방/,
  ],
];
