// Written by `npm run format` from the files beside it.
import about from './about';
import aiMemory from './ai_memory';
import aiNotebookSnapshot from './ai_notebook_snapshot';
import app from './app';
import auth from './auth';
import batchCabinet from './batch_cabinet';
import batchConsume from './batch_consume';
import batchFridge from './batch_fridge';
import batchTasks from './batch_tasks';
import buttons from './buttons';
import cabinet from './cabinet';
import calendar from './calendar';
import calendarSync from './calendar_sync';
import changeEmail from './change_email';
import changePassword from './change_password';
import chat from './chat';
import chatActions from './chat_actions';
import chatBubble from './chat_bubble';
import chatResponses from './chat_responses';
import common from './common';
import companion from './companion';
import controls from './controls';
import dailyReport from './daily_report';
import dayStart from './day_start';
import dm from './dm';
import emailNotifications from './email_notifications';
import errors from './errors';
import focus from './focus';
import fridge from './fridge';
import goals from './goals';
import habitForm from './habit_form';
import habits from './habits';
import health from './health';
import home from './home';
import journal from './journal';
import language from './language';
import launchPage from './launchPage';
import messages from './messages';
import navigation from './navigation';
import network from './network';
import notebook from './notebook';
import notifications from './notifications';
import onboarding from './onboarding';
import pages from './pages';
import plans from './plans';
import profile from './profile';
import projects from './projects';
import pushBanner from './push_banner';
import quillbeam from './quillbeam';
import recurring from './recurring';
import recurringDialogs from './recurring_dialogs';
import rituals from './rituals';
import routine from './routine';
import smartReminders from './smart_reminders';
import statusPanel from './status_panel';
import subscription from './subscription';
import supervision from './supervision';
import taskBreakdown from './task_breakdown';
import taskForm from './task_form';
import tasks from './tasks';
import theme from './theme';
import timezone from './timezone';
import timezoneReminder from './timezone_reminder';
import tips from './tips';
import translator from './translator';
import updates from './updates';
import voiceSettings from './voice_settings';
import weeklyReport from './weekly_report';
import weeklyReportExample from './weekly_report_example';
import whatsNext from './whats_next';
import yearReview from './year_review';

/**
 * Joins the Spanish text modules into one object whose top-level keys are the namespaces used in
 * lookups. Each module exports a wrapper object, and the getter here takes the namespace out of
 * it, so a path goes from this object through a getter straight to the strings. Nothing is read
 * from the wrappers while the object is being built; the lookup happens on each access. The
 * getters are enumerable, so Object.keys lists them and spreading the object calls them all and
 * yields plain values. There are no setters, so assigning to a namespace throws in module code.
 */
export default {
  // The wrapper is unwrapped once here. Returning the import itself would add a level, and callers
  // would have to write about.about to reach a string.
  get about() {
    return about.about;
  },
  // The import is camelCase, but the key keeps the snake_case spelling used inside the module,
  // because that spelling is part of every lookup path.
  get ai_memory() {
    return aiMemory.ai_memory;
  },
  get ai_notebook_snapshot() {
    return aiNotebookSnapshot.ai_notebook_snapshot;
  },
  get app() {
    return app.app;
  },
  get auth() {
    return auth.auth;
  },
  // For example, batch_cabinet.stats.total calls this getter, receives the inner object and ends
  // at 'Total {{count}}'.
  get batch_cabinet() {
    return batchCabinet.batch_cabinet;
  },
  get batch_consume() {
    return batchConsume.batch_consume;
  },
  get batch_fridge() {
    return batchFridge.batch_fridge;
  },
  get batch_tasks() {
    return batchTasks.batch_tasks;
  },
  get buttons() {
    return buttons.buttons;
  },
  get cabinet() {
    return cabinet.cabinet;
  },
  get calendar() {
    return calendar.calendar;
  },
  get calendar_sync() {
    return calendarSync.calendar_sync;
  },
  get change_email() {
    return changeEmail.change_email;
  },
  get change_password() {
    return changePassword.change_password;
  },
  // The chat namespaces are siblings and not nested: chat.title is 'Corvanta IA', while
  // chat_bubble.title is 'Colores de burbujas'.
  get chat() {
    return chat.chat;
  },
  get chat_actions() {
    return chatActions.chat_actions;
  },
  get chat_bubble() {
    return chatBubble.chat_bubble;
  },
  get chat_responses() {
    return chatResponses.chat_responses;
  },
  get common() {
    return common.common;
  },
  // This namespace has no import of its own. It is a second top-level key of the common module, so
  // removing or renaming that import would break both common and sync.
  get sync() {
    return common.sync;
  },
  get companion() {
    return companion.companion;
  },
  get controls() {
    return controls.controls;
  },
  get daily_report() {
    return dailyReport.daily_report;
  },
  get day_start() {
    return dayStart.day_start;
  },
  get dm() {
    return dm.dm;
  },
  // Holds the settings texts for both emails and in-app pushes, and is separate from the
  // notifications namespace below.
  get email_notifications() {
    return emailNotifications.email_notifications;
  },
  // General errors only. Form-specific messages stay with their forms, for example under
  // habit_form.errors and change_password.error.
  get errors() {
    return errors.errors;
  },
  get focus() {
    return focus.focus;
  },
  get fridge() {
    return fridge.fridge;
  },
  get goals() {
    return goals.goals;
  },
  // Form texts are kept apart from the habits namespace, which covers the list, check-ins and
  // details.
  get habit_form() {
    return habitForm.habit_form;
  },
  get habits() {
    return habits.habits;
  },
  get health() {
    return health.health;
  },
  get home() {
    return home.home;
  },
  get journal() {
    return journal.journal;
  },
  get language() {
    return language.language;
  },
  // Unlike the multi-word keys around it, this one is camelCase because the module's own key is.
  // Looking up launch_page would give undefined.
  get launchPage() {
    return launchPage.launchPage;
  },
  get messages() {
    return messages.messages;
  },
  get navigation() {
    return navigation.navigation;
  },
  get network() {
    return network.network;
  },
  get notebook() {
    return notebook.notebook;
  },
  get notifications() {
    return notifications.notifications;
  },
  get onboarding() {
    return onboarding.onboarding;
  },
  get pages() {
    return pages.pages;
  },
  get plans() {
    return plans.plans;
  },
  get profile() {
    return profile.profile;
  },
  get projects() {
    return projects.projects;
  },
  get push_banner() {
    return pushBanner.push_banner;
  },
  get quillbeam() {
    return quillbeam.quillbeam;
  },
  get recurring() {
    return recurring.recurring;
  },
  // The recurring dialogs module supplies two namespaces, this one for editing and the next for
  // deleting. Its import name never becomes a key, so there is no recurring_dialogs to look up.
  get recurring_edit_dialog() {
    return recurringDialogs.recurring_edit_dialog;
  },
  // Reads the same import as the edit dialog, so a change to that module's top-level keys has to
  // be matched in both getters.
  get recurring_delete_dialog() {
    return recurringDialogs.recurring_delete_dialog;
  },
  get rituals() {
    return rituals.rituals;
  },
  get routine() {
    return routine.routine;
  },
  get smart_reminders() {
    return smartReminders.smart_reminders;
  },
  get status_panel() {
    return statusPanel.status_panel;
  },
  get subscription() {
    return subscription.subscription;
  },
  get supervision() {
    return supervision.supervision;
  },
  get task_breakdown() {
    return taskBreakdown.task_breakdown;
  },
  get task_form() {
    return taskForm.task_form;
  },
  get tasks() {
    return tasks.tasks;
  },
  get theme() {
    return theme.theme;
  },
  get timezone() {
    return timezone.timezone;
  },
  get timezone_reminder() {
    return timezoneReminder.timezone_reminder;
  },
  get tips() {
    return tips.tips;
  },
  get translator() {
    return translator.translator;
  },
  get updates() {
    return updates.updates;
  },
  get voice_settings() {
    return voiceSettings.voice_settings;
  },
  get weekly_report() {
    return weeklyReport.weekly_report;
  },
  get weekly_report_example() {
    return weeklyReportExample.weekly_report_example;
  },
  get whats_next() {
    return whatsNext.whats_next;
  },
  // A namespace is reachable through this object only when it has both an import above and a
  // getter here; a text module on its own has no effect on lookups.
  get year_review() {
    return yearReview.year_review;
  },
};
