/**
 * Explains the custom start of a day for Taiwan. preview_text uses startTime twice, since a day
 * ends where the next begins: 03:00 reads as 03:00 until 03:00 the following day.
 */
export default {
  day_start: {
    title: '每日起點',
    what_is_this: '這是什麼？',
    description:
      '自訂您的「一天」從什麼時間開始。對於晚睡的使用者，可以設定凌晨3點作為新一天的開始，這樣凌晨3點到次日凌晨3點算作同一天，用於任務篩選和日報生成。',
    select_time: '選擇新一天的開始時間',
    current_setting: '目前設定',
    preview_text: '新的一天將從 {{startTime}} 開始，到次日 {{startTime}} 結束',
    use_cases_title: '使用場景',
    use_case_1: '任務篩選：查看「今日任務」時，會根據您設定的起點時間來判斷',
    use_case_2: '日報生成：每日總結會統計從起點時間開始的所有任務',
    use_case_3: '習慣打卡：習慣的「每日」週期也會遵循這個起點設定',
    save_success: '設定成功',
    save_success_desc: '每日起點已更新為 {{time}}',
    save_failed: '設定失敗',
    save_failed_desc: '無法儲存每日起點設定，請稍後重試',
  },
};
