import sharp from 'sharp';
import type { Service } from '../../core/area';
import { whenIdle } from '../../core/database';
import { fileOf, storeImage } from '../storage';
import { cutFromGround } from './cutFromGround';
import { planRecords } from './planRecords';

type Plan = NonNullable<ReturnType<ReturnType<typeof planRecords>['find']>>;

/** More than any phone's camera takes; a small file may unfold to far more than memory holds. */
const MOST_PIXELS = 120_000_000;
/** Of the picture that is cut; a pill is shown much smaller. */
const SIDE = 480;
const MARGIN = 6;

/** Cuts a plan's pill out of its photo, and notes how that went. */
export async function cutOutPill(service: Service, { id, userId, fields }: Plan): Promise<void> {
  const { pillPhotoUrl } = fields;
  const file = fileOf(service, userId, pillPhotoUrl);
  const picture = file && (await cutPicture(file).catch(() => null));
  const cutoutUrl = picture
    ? await storeImage(service, new URL(pillPhotoUrl).origin, userId, 'image/png', picture).catch(() => '')
    : '';
  await whenIdle(service.db);
  const plans = planRecords(service);
  const plan = plans.find(userId, id);
  // Another photo may have taken its place meanwhile.
  if (plan?.fields.pillPhotoUrl !== pillPhotoUrl) return;
  // Nobody has changed the plan by that.
  const clientUpdatedAt = plan.changedAt;
  plans.update(plan, { cutoutUrl, cutoutStatus: cutoutUrl ? 'ready' : 'failed', clientUpdatedAt });
}

/** Goes on with what the end of the service broke off. */
export async function finishCutouts(service: Service): Promise<void> {
  const waiting = service.db.prepare<[], { id: number; userId: string }>(
    `SELECT id, user_id AS userId FROM medicines WHERE fields ->> '$.cutoutStatus' = 'pending'`,
  );
  for (const { id, userId } of waiting.all()) {
    const plan = planRecords(service).find(userId, id);
    if (plan) await cutOutPill(service, plan);
  }
}

/** Null when no pill is left over. */
async function cutPicture(file: string): Promise<ArrayBuffer | null> {
  const photo = sharp(file, { limitInputPixels: MOST_PIXELS })
    .rotate()
    .resize(SIDE, SIDE, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: '#ffffff' })
    .toColourspace('srgb')
    .ensureAlpha();
  const { data, info } = await photo.raw().toBuffer({ resolveWithObject: true });
  const box = cutFromGround(data, info.width, info.height);
  if (!box) return null;
  const png = await sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .extract(box)
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#ffffff00' })
    .png()
    .toBuffer();
  return Uint8Array.from(png).buffer;
}
