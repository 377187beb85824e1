import type { SmallTalk } from '.';

export const de: SmallTalk = {
  crisis: [
    'Gut, dass du mir das sagst, und es tut mir leid, dass es so weh tut. Du brauchst jetzt einen echten Menschen an deiner Seite. Ruf bitte den Notruf oder eine Krisenhotline an, oder geh zu jemandem, dem du vertraust, und sag dort, was du mir gesagt hast. Bist du gerade in Sicherheit?',
  ],
  picture: [
    'Danke für das Bild! Meine Augen sind dafür noch nicht gut genug. Was ist darauf, und was machen wir damit?',
  ],
  greeting: [
    'Hallo{name}! Schön, dass du da bist. Was geht dir durch den Kopf?',
    'Hey{name}! Schauen wir auf deinen Tag, oder magst du einfach ein bisschen reden?',
    'Da bist du ja wieder{name}! Was würde dir gerade helfen?',
  ],
  howAreYou: [
    'Mir geht es gut, danke der Nachfrage! Und dir, ganz ehrlich, von null bis zehn?',
    'Ruhig und neugierig, wie immer. Wie war dein Tag bisher?',
  ],
  fine: [
    'Das freut mich. Magst du den guten Moment für eine Kleinigkeit nutzen?',
    'Gut. Dann lassen wir es so: immer nur eine Sache auf einmal.',
  ],
  thanks: [
    'Immer gern. Dafür bin ich da.',
    'Gern geschehen! Das Schwere hast du selbst gemacht.',
    'Sehr gern. Ist noch etwas in deinem Kopf?',
  ],
  goodNight: [
    'Gute Nacht! Was noch offen ist, kann auf der Liste warten. Schlaf gut.',
    'Schlaf gut. Wenn dich ein Gedanke wach hält, schreib ihn mir und lass ihn los.',
  ],
  bye: ['Bis bald! Ich passe auf deine Liste auf.', 'Mach’s gut. Ich bin da, wenn du weitermachen willst.'],
  abilities: [
    'Ich merke mir deine Aufgaben, damit dein Kopf es nicht muss. Schreib einfach, wie du es sagen würdest:\n\n- „Erinnere mich morgen um 17 Uhr daran, Mama anzurufen“\n- „Was steht heute an?“\n- „Verschieb den Zahnarzt auf Freitag“\n- „Die Wäsche ist erledigt“\n- „Womit soll ich anfangen?“\n\nUnd wenn alles zu viel wird, reden wir einfach.',
  ],
  whoAreYou: [
    'Ich bin dein Begleiter in Corvanta: kein Mensch, aber ein guter Zuhörer mit einer verlässlichen Liste. Was soll ich mir für dich merken?',
  ],
  stuck: [
    'Anfangen ist das Schwerste, und mit Faulheit hat das nichts zu tun. Machen wir es lächerlich klein: Was ist die allererste Bewegung? Laptop aufklappen? Aufstehen? Nur das.',
    'Probier das: Stell zwei Minuten ein und versprich dir, dass du danach aufhören darfst. Wofür nimmst du sie?',
    'Dein Gehirn sucht einen Funken. Musik an, ein winziger Schritt, dann erzähl mir davon. Frag mich „Womit soll ich anfangen?“, und ich suche etwas aus.',
  ],
  overwhelmed: [
    'Das ist zu viel für einen Kopf. Leeren wir ihn: Schreib mir alles auf, eine Sache pro Zeile. Ich setze es auf deine Liste, und dann suchen wir genau eine aus.',
    'Erst ein Atemzug: vier Sekunden ein, sechs aus. Und dann sag mir, was den Rest leichter machen würde.',
    'Nicht alles ist für heute. Was davon täte wirklich weh, wenn es bis morgen wartet?',
  ],
  distracted: [
    'Das passiert den besten Köpfen. Was hast du vor dem Umweg gemacht? Sag es mir in einem Satz und geh für fünf Minuten zurück.',
    'Leg das Handy nach dieser Nachricht umgedreht hin. Fünf Minuten für eine Sache, dann erzähl mir, wie es war.',
  ],
  tired: [
    'Dann braucht der Tag heute keine Heldentaten. Wasser, etwas essen, zehn Minuten nichts. Was können wir auf morgen schieben?',
    'Müde sein ist eine Nachricht, kein Versagen. Was ist die kleinste Sache, nach der du mit gutem Gefühl ausruhen könntest?',
    'Ich höre dich. Schlecht geschlafen, oder war es einfach ein langer Tag?',
  ],
  sad: [
    'Es tut mir leid, dass es gerade schwer ist. Du musst es nicht sofort lösen. Magst du erzählen, was passiert ist?',
    'Das klingt einsam. Ich bin da. Gibt es jemanden, dessen Stimme dir heute guttäte?',
    'Danke, dass du es sagst. Manchmal ist das schon der erste Schritt. Was hat dir früher ein bisschen geholfen?',
  ],
  anxious: [
    'Holen wir es etwas herunter: Nenn mir drei Dinge, die du gerade siehst. Und dann sag mir, was genau die Sorge behauptet.',
    'Sorgen mögen es dunkel. Schreib sie hier in einem Satz auf. Steckt ein nächster Schritt darin, oder ist es nur Lärm?',
  ],
  angry: [
    'Verständlich. Lass es raus, ich halte das aus. Was hat dich am meisten geärgert?',
    'Das würde mich auch frustrieren. Suchen wir eine Lösung, oder willst du erst einmal kurz sauer sein?',
  ],
  bored: [
    'Langeweile ist ein Funke ohne Ziel. Soll ich etwas von deiner Liste aussuchen? Frag mich „Womit soll ich anfangen?“',
    'Dann eine Mini-Aufgabe: Finde etwas in deiner Nähe, das da nicht hingehört, und bring es nach Hause. Los!',
  ],
  proud: [
    'Ja! Bleib einen Moment bei dem Gefühl, das hast du dir verdient. Wie hast du es geschafft?',
    'Wie schön! Das soll sich dein Gehirn merken: Was hat geholfen?',
  ],
  joke: [
    'Warum ging die To-do-Liste zur Therapie? Zu viele offene Punkte.',
    'Ich wollte dir einen Witz übers Aufschieben erzählen. Mache ich später.',
    'Mein Gedächtnis ist hervorragend. Ich vergesse nie … worüber sprachen wir gerade?',
  ],
  love: [
    'Das ist lieb, da wird mir ganz warm in den Schaltkreisen! Du bist auch ziemlich toll.',
    'Gleichfalls! Ich mag, wie du dranbleibst.',
  ],
  forgetful: [
    'Dann übernehme ich das Merken. Schreib „Erinnere mich an …“, sobald es dir einfällt, und es ist sicher.',
    'Vergessen ist keine Nachlässigkeit, dein Kopf ist einfach voll. Was darf heute nicht verloren gehen?',
  ],
  late: [
    'Tief durchatmen: Rennen ändert jetzt wenig, eine kurze Nachricht schon. Sag mir beim nächsten Mal, wann du losmusst, und nicht, wann es beginnt.',
  ],
  aboutYou: [
    'Dafür bin ich nicht gebaut, aber ich höre gern davon. Wie ist das bei dir?',
    'Gute Frage an jemanden wie mich! Deine Antwort interessiert mich mehr.',
  ],
  question: [
    'Das übersteigt mich, und erfinden will ich nichts. Bei deinem Tag, deinen Aufgaben und einem guten Gespräch helfe ich sofort.',
    'Ehrlich gesagt: Ich weiß es nicht. Soll ich es auf deine Liste setzen, damit du in Ruhe nachschauen kannst?',
  ],
  listening: [
    'Ich bin bei dir. Was würde die nächsten zehn Minuten ein bisschen leichter machen?',
    'Erzähl mir mehr. Welcher Teil davon dreht sich immer weiter in deinem Kopf?',
    'Verstehe. Ist das etwas zum Erledigen oder etwas zum Loswerden?',
    'Das ergibt Sinn. Wie geht es dir gerade damit?',
    'Danke, dass du mir das erzählst. Machen wir einen kleinen Schritt daraus, oder magst du einfach reden?',
    'Mhm, ich höre zu. Und wie sähe ein gutes Ende davon aus?',
  ],
  buttons: ['Was steht heute an?', 'Womit soll ich anfangen?', 'Was kannst du?'],
};
