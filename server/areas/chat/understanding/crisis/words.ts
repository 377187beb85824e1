/**
 * How a language tells of danger: each name is a pattern whose alternatives are that language's words. They are compared with
 * small letters without apostrophes, and without accents but for those by which words differ, unless it is said otherwise.
 */
export interface Words {
  // Somebody wants to die
  /** They want to die or to hurt themselves. */
  wish?: string;
  /** They announce or prepare their death, or aren't safe from themselves. */
  plan?: string;
  /** The same, unless it is about somebody else: a farewell letter, a deadly dose. */
  ownPlan?: string;
  /** Whom or what it may be about then: a colleague, a pet, a film. */
  notOwn?: string;
  /** Two of this and the next two tell of a plan: "buy rope and sleeping pills". */
  blade?: string;
  /** What makes one sleep */
  sleepingPills?: string;
  /** "I can't go on" */
  noMore?: string;
  /** Somebody else wants to die: "my grandma wants to die" (as it is written). */
  anotherWants?: string;

  // Somebody is hurt, threatened or ill
  /** All that somebody writes who needs help at once: "ambulance" */
  emergency?: string;
  /** What may stand before it */
  help?: string;
  /** Who lies there, chokes or has a stroke, what is broken, and what bleeds on */
  collapsed?: string;
  /** Somebody is hurt, can't breathe, has a heart attack, or wants to die. */
  inNeed?: string;
  /** Somebody hurts them: "he beats me", but not "at chess". */
  attack?: string;
  /** What may follow then, and nothing else after it */
  often?: string;
  /** What may follow then, whatever comes after it */
  again?: string;
  /** A child has swallowed what is no food. */
  noFood?: string;
  /** The heart, a stroke, and a child that doesn't wake up or has swallowed something */
  heart?: string;
  /** Who is threatened, locked in or followed, or fears to hurt a child, and who hears voices */
  threatened?: string;
  /** Gas, insulin, and bleeding */
  gas?: string;
  /** An allergic shock, and too little sugar */
  shock?: string;
  /** Who is forced or touched, and who can't get up or has a very high fever */
  forced?: string;

  // What somebody in danger answers (as it is written)
  /** They are safe. */
  safe?: string;
  /** What may stand before it */
  iAm?: string;
  /** The same */
  now?: string;
  /** They feel better, so they are safe, too. */
  well?: string;
  /** "I'm with my sister", "just kidding", "I'm not going to hurt myself" */
  noDanger?: string;
  /** What may stand before it */
  beside?: string;
  /** "Yes, but the pills are here", "not yet" */
  but?: string;
  /** "I'm okay with dying" */
  dying?: string;
  /** They take back that they are safe: "I lied", "I'm not okay". */
  notSafe?: string;
  /** What is dangerous to them: "I have a knife here", "I'm up on the roof" */
  danger?: string;
  /** "I wrote a letter to my mum", "who will look after my cat?", "leave me alone" */
  farewell?: string;
  /** Who can help somebody that took too much */
  helpers?: string;
  /** More of it, which would make it worse */
  moreOfIt?: string;
  /** Help has been called or is there, or nothing was taken: "I called them", "they said it's fine". */
  helped?: string;
  /** What may stand before it */
  thanks?: string;
  /** It still is only what they took: "I already took everything". */
  everything?: string;

  // Somebody took too much medicine

  // Somebody small took it

  // What tells of too much, with medicine or supplements

  // Whoever spoke of medicine before took all there was: "done, all 30"
}
