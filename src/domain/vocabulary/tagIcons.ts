import { wordMap } from './wordMap';

/**
 * The drawing for a task's tag, in the words that people file their tasks under.
 * "hourglass" marks words that are known but tell nothing about the activity.
 */
export const TAG_ICON_MAP = wordMap({
  apple: 'diet, eating, fast food, food, health, nutrition, snack, vegetables',
  baby: 'child, parenting',
  bag: 'accessories, accessory, buy, coupon, errand, errands, purchase, shopping',
  bath: `
    bath, bathing, bathroom, grooming, hair, haircare, haircut, hand hygiene, hygiene, personal care,
    self-care, selfcare, shower, toilet, toothbrush`,
  battery: 'charging, energy, power',
  bell: 'alarm, alert, announcement, notification, reminder',
  bike: 'bike',
  book: `
    book, book reading, books, chapter, ebook, guide, history, knowledge, learning, library, literature,
    memorization, memorize, memory, novel, philosophy, read, reading, study, theory`,
  box: `
    archive, collection, delivery, item, items, logistics, materials, package, packaging, pickup, resource,
    return, shipping, storage, upload`,
  briefcase: `
    business, career, company, consultant, employment, entrepreneurship, interview, job, job search, leave,
    linkedin, portfolio, professional, recruiting, recruitment, startup`,
  broom: `
    chore, chores, clean, cleaning, cleanup, dishwasher, dishwashing, disinfection, floor, housekeeping,
    housework, mess, sterile cabinet, tidy`,
  brush: 'art, banner, calligraphy, drawing, illustration, painting, poster',
  bubble: `
    assistant, chat, communication, consultation, conversation, dialogue, discussion, feedback, follow-up,
    followup, greeting, inquiry, interaction, introduction, lark, message, negotiation, question,
    recommendation, reply, request, response, sharing, support, voice, wechat`,
  bulb: `
    creativity, decision, idea, inspiration, logic, problem solving, side, solution, strategy, structure,
    vision`,
  calculator: 'accounting, calculation, calculus, expense, math, mathematics, tax, tax filing',
  calendar: `
    appointment, arrangement, booking, calendar, deadline, event, monthly, plan, planning, reservation,
    schedule, ticket, week, weekly`,
  camera: `
    camera, image, instagram, media, photo, photography, photos, recording, screenshot, shooting, video`,
  car: 'car, commute, driving, parking, transport, transportation, vehicle',
  card: `
    bank, banking, bill, billing, bills, cancel, cancellation, card, cards, credit, credit card, fee,
    invoice, membership, payment, reimbursement, renewal, repayment, statement, stripe, subscription,
    utilities, voucher`,
  cart: 'e-commerce, groceries, grocery, grocery shopping, milk, order, supermarket, supplies',
  chart: `
    advertising, analysis, analytics, campaign, dashboard, data, data analysis, economics, market,
    marketing, monitoring, performance, progress, promotion, quarterly, report, reporting, revenue, seo,
    statistics, survey, tracking`,
  checklist: `
    action, admin, administration, attendance, breakdown, checklist, completion, confirmation, control,
    daily task, end, evaluation, execution, list, management, miscellaneous, organization, organizing,
    preparation, priority, process, processing, review, selection, standards, task, task completion,
    task management, task-completion, task_management, tasks, todo`,
  clock: 'daily, daily routine, hours, routine, time, time management, timezone, watch',
  code: `
    agent, ai, algorithm, api, architecture, automation, backend, bug, bug fix, bug fixing, bugfix, build,
    cache, cloud, code, codex, coding, database, debugging, development, feature, frontend, function,
    github, implementation, integration, interface, java, langchain, leetcode, machine learning, migration,
    model, platform, programming, prompt, python, refactor, rendering, software, software development,
    synchronization, technical, technology, ui, web app, web development, website`,
  coin: `
    balance, budget, cash, crypto, debt, finance, financial, grant, income, investment, loan, money, price,
    pricing, salary, saving, sell, selling, stock, student finance, trading, transfer, withdrawal`,
  cup: 'break, coffee, rest, tea',
  document: `
    application, brief, case, certificate, document, documentation, documents, evidence, file, filing, form,
    formatting, forms, insurance, license, material, page, paper, papers, permit, policy, printing, proof,
    proposal, records, requirements, resume, sheets, sop, submission, table, template`,
  drop: 'drink, hydration, water',
  dumbbell: 'exercise, fitness, gym, sports, tennis, workout',
  film: 'animation, anime, movie, series, video editing, watching, youtube',
  firstaid: `
    checkup, dental, dentist, diagnosis, doctor, gynecology, health check, healthcare, hospital, infection,
    infection control, infection-control, injection, medical, nursing, treatment`,
  flask: 'chemistry, experiment, lab, physics, sample, science, simulation, test, testing',
  footprints: 'activity, marathon, movement, outdoor, running, walk',
  gamepad: 'entertainment, fun, game',
  gift: 'birthday, gift, invitation, reward, wedding',
  globe: `
    culture, domain, english, google, grammar, ielts, japanese, language, localization, location, n1,
    network, online, spanish, toefl, translation, vocabulary, web`,
  gradcap: `
    academic, assignment, certification, class, course, courses, education, exam, graduation, homework,
    lecture, school, thesis`,
  headphones: 'audio, listening, podcast, sound',
  heart: 'care, comfort, date, donation, family, parent, relationship, volunteer',
  hourglass: 'adhd, avoidance, focus, other, pending, session, timer',
  house: `
    home, house, household, household task, housing, moving, real estate, real-estate, rent, rental,
    residence, room, viewing`,
  key: `
    account, activation, authentication, id, identity, login, onboarding, password, registration, safety,
    security, trial, verification`,
  laptop: `
    backup, computer, data entry, desk, desktop, display, download, input, office, project, remote, revit,
    side project, system, work`,
  lotion: 'beauty, blush, cosmetics, makeup, skincare',
  magnifier: `
    assessment, audit, check, comparison, filter, glasses, information, inspection, overview, problem,
    research, search`,
  mail: 'email, email management, inbox, letter, mail, mailing, newsletter, send',
  moon: 'bed, bedding, evening, sleep',
  newspaper: `
    article, blog, blogging, news, politics, post, posting, rss, social media, social_media, tweet, twitter`,
  note: 'music',
  palette: '3d modeling, creation, creative',
  paw: 'cat, pet, pet care',
  pencil: `
    change, content, content creation, copywriting, design, draft, edit, editing, essay, figma, journal,
    journaling, layout, log, modify, note, notes, outline, record, revision, script, sketch, summary, text,
    ui design, writing`,
  people: `
    client, collaboration, community, conference, connection, coordination, friend, friends, group, meeting,
    networking, party, roster, social, staff, staffing, team, user, visit, zoom`,
  phone: `
    1.19.0, android, app, app-update, call, contact, corvanta, device, ios, mobile, phone, socialmedia,
    xiaohongshu`,
  pill: 'hormone, medication, medicine, prescription, supplement, vitamin',
  plane: 'airport, departure, flight, visa',
  plantpot: 'gardening, plant, plant care, watering',
  pot: `
    breakfast, cooking, dining, dinner, dishes, fridge, kitchen, lunch, meal, menu, noodles, recipe,
    refrigerator, restaurant, takeout`,
  presentation: `
    demo, lesson, lesson-plan, ppt, presentation, speaking, speech, teacher, teaching, training, tutorial`,
  rocket: `
    deployment, launch, product, production, publication, release, space, start, update, upgrade, version`,
  scale: 'agreement, compliance, contract, court, harassment, law, legal, legal document, rules',
  shirt: 'clothes, clothing, drying, laundry, outfit, shoes, washing',
  sofa: 'furniture, leisure, living room, relax, relaxation',
  sparkle: 'efficiency, improve, improvement, optimization, productivity, quality, workflow',
  sprout: `
    meditation, mindfulness, mindset, posture, recovery, reflection, self care, self-reflection, stretching,
    taoism, therapy, wellness, yoga`,
  star: `
    challenge, competition, experience, goal, growth, habit, habits, highlight, motivation, personal,
    practice, self improvement, self-improvement, selfimprovement, skill, skills`,
  suitcase: `
    camping, destination, holiday, japan, journey, luggage, packing, passport, train, travel, travel plan,
    trip`,
  sun: 'day, life, morning, morning routine, wake up, weather',
  trash: 'declutter, decluttering, disposal, garbage, removal, trash, waste, waste disposal',
  wrench: `
    adjustment, appliance, configuration, electronics, engineering, equipment, fix, install, installation,
    issue, joinery, maintenance, maker, modification, renovation, repair, replacement, service, setting,
    settings, setup, sync, tool, tools, treehouse`,
});
