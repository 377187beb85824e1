/** Stands in what people write whatever they write about, so it is no keyword. */
export const isFillerWord = (word: string): boolean => FILLERS.has(word);

/** Of each language only what is long enough to be taken for a keyword. */
const FILLERS = new Set(
  [
    // English
    `able above according across actually already afraid afterwards again ahead almost alone along alright although anymore
    anyone anything anyway around aside asked asking away awful badly barely basically became become beginning begin behind
    being below beside besides best better between beyond both bought bring brought called calling came cannot certain certainly clear
    clearly close coming completely cool couldn couple course daily days definitely didn different difficult does doesn
    doing done don down during each early easier easily easy eight either else empty enough entire especially etc
    eventually ever everybody everyone everywhere exactly except fast felt fewer figure finally find fine finish finished
    five forget forgot forgotten forward found four free full further gave gets getting give given gives glad gone gonna gotta
    great hadn happen happened happening happy hard hardly hasn haven having hear heard hello help helped hence here hers
    herself himself honestly hope hoping hours however hundred idea important indeed inside instead isn itself kept kind
    kinda knew largely late lately later latest latter least leave left less lets likely list little longer look looked
    looking looks lots lovely mainly making matter maybe mean means meant meanwhile mere middle might mind mine minute
    minutes moment month months morning most mostly must myself near nearly necessary need needed needs
    neither nice night nine nobody none noon normal normally nothing notice nowhere number often okay once ones onto open
    other others otherwise ours ourselves outside overall pair part particularly past perfect perhaps piece place please
    plenty pretty previous previously probably problem properly quick quickly quiet quite rather ready real really
    reason recently regarding remember remind reminder right roughly round said same says second seconds seem seemed
    seems seen self sense seven several shall share short shortly should shouldn side similar simple simply since six
    slightly slow slowly small somebody somehow someone sometimes somewhat somewhere soon sorry sort stay stayed stop
    stopped stuff such suddenly super sure taken takes taking talk talked tell telling tells ten thank theirs them
    themselves therefore these they third those though thought three through throughout thus till times tiny tired
    together told tonight too top total totally toward towards tried tries true truly trying turn turned twelve twenty
    twice under unless unlike until upon used useful using usual usually various wanna wanted wanting wants wasn watch
    ways weekday weeks weren whatever whenever where wherever whether while whole whom whose wish within without won
    wonder wondering wonderful word words worse worst worth wouldn wrong yeah year years yesterday yours yourself zero
    monday tuesday wednesday thursday friday saturday sunday show tasks task note notes`,
    // German
    `abend abends allein alle allem allen aller alles allerdings also anders andere anderen anfang angefangen bald bekommen
    beide beim bereits besonders besser bestimmt bisher bisschen bleiben bleibt brauche brauchen dabei dafür dagegen daher
    damals damit danach dann daran darauf darf darüber darum dass davon davor dazu deine deinen deshalb dein denn deren
    deswegen diese diesem diesen dieser dieses dinge doch dort drei dringend durch eben ebenfalls eigentlich einfach einige
    einiges einmal endlich erst erste ersten etwa etwas euch euer fast fertig finde finden früh früher fünf fühle ganz
    ganze ganzen gar geben gegen gehen geht gemacht genau genug gerade gern gerne gestern gesagt geschafft gibt gleich
    große größer gut gute guten haben halb hallo halt hast hätte hatte hatten heißt hier hinter hoffe ihnen ihre ihren immer
    jede jeden jeder jedes jemand jetzt kann kannst keine keinen kein klar klein kleine kleinen komme kommen kommt konnte
    könnte könnten kurz lange langsam lassen lässt leicht leider letzte letzten letzter lieber machen macht manchmal mache
    mehr meine meinem meinen meiner meist meistens mich minuten mittag möchte möglich monat morgens muss musste müssen nach
    nachdem nachher nächste nächsten nächster neben nehmen neue neuen nicht nichts nie niemand noch nochmal nächstes nur oben
    oder oft ohne paar passiert plötzlich richtig sache sachen sage sagen sagt schlecht schnell schön schwer sechs sehr seine
    seinen seit selbst sich sicher sieben sind sogar soll sollte sollen sondern sonst soweit später statt stunde stunden
    tage tagen trotz trotzdem tun über überhaupt ungefähr unser unsere unten unter vergessen viel viele vielen vielleicht vier voll
    völlig vorher vorhin wann warum wegen weil weiß weiter weiterhin welche welchen welcher wenig weniger wenigstens werde
    werden wieder wieso will wirklich wissen woche wochen wohl wollen wollte worden wurde wurden würde zehn zeit ziemlich
    zuerst zuletzt zurück zusammen zwar zwei zwischen montag dienstag mittwoch donnerstag freitag samstag sonntag aufgabe
    aufgaben erinnere zeige`,
    // French
    `absolument ainsi aller alors après assez aucun aucune aujourd auquel aussi autant autour autre autres avais avait
    avant avez avoir avons beaucoup besoin bien bientôt bonne cela celle celui cent certain certaine certains ceux chaque
    chez choses chose cinq comme comment complètement contre côté cette dans dehors déjà demande depuis dernier dernière
    derrière dessous dessus deux devant devrais devoir dire dirait dois doit donc donner dont durant elle elles encore
    enfin ensuite entre environ essayer était étaient êtes être exactement facile faire faisait faites fallait faut fini
    finir fois font grand grande gros heure heures hier ici jamais jour jours juste jusqu laisser lequel leur leurs
    lendemain loin longtemps lorsque maintenant mais mal malgré matin mauvais meilleur mercredi même mêmes mettre mieux
    mille minutes mien mois moins moment mon nombre notre nous nouveau nouvelle nuit parce parfois parler parmi partie
    partir partout passé passer pendant penser pense personne petit petite petits peu peur peut peux plein plupart plusieurs
    plutôt possible pourquoi pourrais pourrait pouvoir prendre premier première presque prochain prochaine puis quand quatre
    quel quelle quelque quelques quelqu rappelle rien sans savoir semaine semaines sera serait seul seule seulement soir
    sommes sont souvent suite surtout tard tâche tâches tant tellement temps tous tout toute toutes toujours tôt trois trop
    trouver vers veux veut vite voici voilà voir vois votre vouloir voulais voudrais vraiment lundi mardi jeudi vendredi
    samedi dimanche année années rappel`,
    // Spanish
    `acabo además ahora algo alguien algún alguna algunas algunos allí ambos antes aquel aquella aquí así aunque ayer
    bastante bien bueno buena buenas buenos cada casi cerca cien cinco claro como completamente cosa cosas creo cuando
    cuanto cuatro debe debería debo decir dejar delante demasiado dentro desde después detrás dice días diez diferente
    difícil dónde durante ella ellas ellos empezar empecé encima entonces entre eres esos esas estaba estado están estar
    estas estos estuve fácil falta fuera fueron gran grande hace hacer hacia hago hasta haya hecho hice hora horas igual
    incluso jamás juntos lejos listo luego lugar lunes martes miércoles jueves viernes sábado domingo mayor medio mejor menos
    mientras minutos mismo misma momento mucha muchas mucho muchos nada nadie necesito ninguna ningún noche nosotros nuestra
    nuestro nueva nuevo nunca otra otras otro otros parece parte pasado pasar pequeño peor pienso poco pocos poder podría
    poner pronto próxima próximo pude pueda puede puedo pues querer quería quien quiero quizá quizás rápido realmente
    recordar recuérdame saber sabe seis semana semanas sería será siempre siento siete sino sobre solamente sola solo sólo
    somos suyo tampoco también tanto tarde tarea tareas temprano tener tenía tiempo tiene tienes toda todas todavía todo
    todos tres tuve última último unas unos usted vale vamos varios veces verdad vida voy años aparte`,
    // Italian
    `abbastanza abbiamo accanto adesso alcuni alcune allora almeno altra altre altri altro anche ancora anni appena aspetta
    assolutamente avere aveva avevo avrei bello bene bisogno bravo breve buona buono cento certo chiaro ciascuno cinque
    circa come completamente contro cosa cose così credo cui davanti davvero deve devo dentro dice dico dietro difficile
    dire diverso dopo dove dovrei dovuto dunque dura durante ecco entrambi entro eppure erano essere essi esso facile
    faccio fanno fare fatta fine finalmente finire finito fino forse fuori giorni giorno giusto gran grande grandi ieri
    inizio insieme intanto invece inoltre lavorato lontano loro lunedì martedì mercoledì giovedì venerdì sabato domenica
    magari male mattina meglio meno mentre mese mesi mezzo mila minuti molta molte molti molto momento nessuno nessuna
    niente nostro notte nulla nuova nuovo ogni oltre oppure ora ore ormai ossia parte passato peggio penso perché però
    persino piccola piccolo pochi poco poiché posso possibile potere potrei presto prima primo proprio prossima prossimo
    puoi può pure qualche qualcosa qualcuno quale quali quando quanto quasi quattro quella quelle quelli quello questa queste
    questi qui quindi ricorda ricordami riesco sarà sarebbe sarei scorsa scorso secondo sembra semplice sempre sento senza
    sera serve settimana settimane sicuro siamo solo solito soltanto sono sopra soprattutto sotto spesso stata stato
    stanno stavo stessa stesso sulla subito tanta tante tanti tanto tardi tempo tipo troppo troppa troppi troppe tutta tutte tutti tutto ultima
    ultimo uno vado vedere veloce vero verso vicino viene voglio volta volte vorrei vostro compito`,
    // Vietnamese, syllable by syllable as it is written
    `được không những người nhưng trong nhiều cũng chưa đang phải muốn nhất theo trước thấy thời gian giờ biết công việc
    ngoài giúp khác chúng luôn thường xong nhắc chiều sáng tuần tháng trên dưới giữa thật quá bằng hoặc nếu khoảng vẫn
    nên nữa chỉ như từng cùng hơn rằng đâu điều cách mấy thành`,
    // Chinese
    `現在 现在 已经 已經 还是 還是 但是 因为 因為 所以 如果 时候 時候 觉得 覺得 知道 自己 他们 他們 你们 你們 她们 她們 大家 一些
    一下 一点 一點 一起 一直 一样 一樣 一定 一次 一天 这样 這樣 那样 那樣 这些 這些 那些 那个 那個 这里 這裡 那里 那裡 哪里
    哪裡 怎样 怎樣 为什么 為什麼 因此 然后 然後 而且 或者 虽然 雖然 不过 不過 只是 只有 就是 还有 還有 都是 也是 真的 非常 比较
    比較 特别 特別 有点 有點 有些 有人 有时 有時 起来 起來 出来 出來 过来 過來 开始 開始 结束 結束 完成 需要 应该 應該 可能 必须
    必須 想要 希望 喜欢 喜歡 今年 去年 昨天 后天 後天 早上 上午 中午 下午 晚上 小时 小時 分钟 分鐘 星期 时间 時間 事情 东西 東西
    问题 問題 地方 很多 许多 許多 几个 幾個 两个 兩個 三个 三個 最后 最後 最近 以后 以後 以前 之前 之后 之後 刚刚 剛剛 刚才 剛才
    马上 馬上 终于 終於 其实 其實 当然 當然 好像 感觉 感覺 谢谢 謝謝 不要 不能 不会 不會 不用 没事 沒事 好的 提醒 任务 任務
    帮我 幫我 告诉 告訴 看看 出去 回来 回來 继续 繼續 上周 下周 本周 上週 下週 本週`,
    // Japanese
    `自分 時間 昨日 明後日 今週 来週 先週 今月 来月 先月 今年 去年 来年 毎日 毎週 今朝 今夜 今晩 午前 午後 最近 最後 最初 以上 以下
    以外 全部 全然 一緒 一番 一度 少し 本当 大丈夫 必要 場合 感じ 問題 予定 確認 開始 終了 完了 時々 多分 絶対 結構 普通 何時 何度
    何故 何も 誰か 私達 方法 場所 部分 です ます でした ました ません ください ありがとう やっぱり ちょっと もっと とても だから
    それから そして しかし でも けれど けれども ところ もう一度 お願い おはよう こんにちは こんばんは すみません できました できない
    しました しています したい なりました ありました ありません だいたい たくさん いつも これから それでも なんとか まだまだ
    タスク リマインド`,
    // Korean, where words end in their particles
    `오늘 내일 어제 모레 지금 이제 아직 이미 벌써 다시 계속 항상 자주 가끔 정말 진짜 너무 아주 매우 조금 많이 많은 모두 모든 전부
    그리고 그런데 그래서 그러나 그러면 그럼 하지만 때문에 만약 혹시 아마 함께 같이 대해 위해 통해 나는 나의 내가 나를 저는 제가
    우리 우리는 당신 이것 그것 저것 이거 그거 저거 여기 거기 저기 어디 언제 누가 무엇 뭐가 어떻게 있는 있어 있어요 있다 없는 없어
    없어요 없다 하는 하고 해서 했어 했어요 했다 한다 하기 해야 할게 싶어 싶어요 좋아 좋아요 좋은 같아 같아요 되는 됐어 됐어요
    아침 점심 저녁 오전 오후 시간 이번 다음 지난 주말 하루 매일 매주 먼저 나중에 빨리 천천히 거의 제일 가장 고마워 감사합니다
    안녕 안녕하세요 부탁해 알려줘 알림 할일`,
  ].flatMap((words) => words.split(/\s+/)),
);
