/** Whoever wants to plan a thing says one of these. */
export const PLAN =
  /plan|step|break|split|organi[sz]|prepar|schritt|zerleg|vorbereit|étape|prépar|paso|passi|bước|kế hoạch|chuẩn bị|[计計][划劃画畫]|[规規][划劃]|[筹籌准準][备備]|[步拆]|分成|準備|ステップ|계획|준비|단계/iu;

/** Nothing more belongs to it. */
export const ENOUGH =
  /^(?:that'?s (?:all|it|enough)|done|finished|stop|cancel|no(?: more)?|nothing|das war'?s|das ist alles|fertig|stopp?|abbrechen|nichts mehr|以上|終わり|もうない|やめる|没了|沒了|就这些|就這些|好了|算了|c'est tout|eso es todo|è tutto|thế thôi)[\s.!。！]*$/i;
