// Whoever sends writes of the request queue says so when its module is loaded. At the start that may happen long
// after the app has found writes of its last run, so all of them are listed here.
import '@/services/commentsService';
import './tasks/taskBatch';
