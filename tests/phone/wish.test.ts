import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test('a wish and its pictures outlive that Android ends the app behind the photo library', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://wish');
  await phone.type('Title', 'A widget');
  await phone.press('Add image');
  await phone.see('1/4');
  const { ExponentImagePicker: library } = phone.native;
  const photo = await library.launchImageLibraryAsync();
  library.launchImageLibraryAsync = () => new Promise(() => {});
  await phone.press('Add image');
  const isAsked = () => phone.asked('ExponentImagePicker', 'launchImageLibraryAsync').length > 1;
  await phone.until('the photo library', isAsked);
  phone.leave();
  phone.end();

  library.getPendingResultAsync = async () => photo;
  phone.open('corvanta://wish');
  await phone.see('2/4');
  await phone.see('A widget');
});
