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

export default {
  ...about,
  ...aiMemory,
  ...aiNotebookSnapshot,
  ...app,
  ...auth,
  ...batchCabinet,
  ...batchConsume,
  ...batchFridge,
  ...batchTasks,
  ...buttons,
  ...cabinet,
  ...calendar,
  ...calendarSync,
  ...changeEmail,
  ...changePassword,
  ...chat,
  ...chatActions,
  ...chatBubble,
  ...chatResponses,
  ...common,
  ...companion,
  ...controls,
  ...dailyReport,
  ...dayStart,
  ...dm,
  ...emailNotifications,
  ...errors,
  ...focus,
  ...fridge,
  ...goals,
  ...habitForm,
  ...habits,
  ...health,
  ...home,
  ...journal,
  ...language,
  ...launchPage,
  ...messages,
  ...navigation,
  ...network,
  ...notebook,
  ...notifications,
  ...onboarding,
  ...pages,
  ...plans,
  ...profile,
  ...projects,
  ...pushBanner,
  ...quillbeam,
  ...recurring,
  ...recurringDialogs,
  ...rituals,
  ...routine,
  ...smartReminders,
  ...statusPanel,
  ...subscription,
  ...supervision,
  ...taskBreakdown,
  ...taskForm,
  ...tasks,
  ...theme,
  ...timezone,
  ...timezoneReminder,
  ...tips,
  ...translator,
  ...updates,
  ...voiceSettings,
  ...weeklyReport,
  ...weeklyReportExample,
  ...whatsNext,
  ...yearReview,
};
