/**
 * Words archiving, deletion and details of recurring tasks. reminder_chip puts value and unit side
 * by side, so the unit must arrive already in Japanese.
 */
export default {
  recurring: {
    archive_confirm_message:
      '「{{title}}」をアーカイブすると、新しいインスタンスは生成されなくなります。既存のアクティブなインスタンスは影響を受けません。',
    archived_screen_title: 'アーカイブした繰り返しタスク',
    detail: {
      delete_message: '「{{title}}」を削除してよろしいですか？この操作で繰り返しスケジュールが削除されます。',
      timezone: 'タイムゾーン：{{timezone}}',
      reminder_chip: '{{relativeTo}}の{{value}}{{unit}}前に通知',
    },
  },
};
