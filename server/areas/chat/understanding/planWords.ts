/** Nothing more belongs to it. */
export const ENOUGH =
  /^(?:that['’]?s (?:all|it|enough)|done|finished|stop|cancel|no(?: more)?|nothing|das war['’]?s|das ist alles|fertig|stopp?|abbrechen|nichts mehr|以上|終わり|もうない|やめる|没了|沒了|就这些|就這些|好了|算了|c['’]est tout|eso es todo|è tutto|thế thôi)[\s.!。！]*$/i;
