import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp({ chatPace: 0 });

test('the assistant’s question what to focus on starts a session, whose clock runs in the chat', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat' });
  await page.getByTestId('chat-input').fill('scene:focus target');
  await page.locator('[data-testid="chat-send-button"]:enabled').click();
  const card = page.getByTestId('card-focusTarget');
  await card.getByText('Continue').waitFor();
  await card.getByText('Start a different task').click();
  await card.getByText('Start a timer').click();
  await page.getByRole('slider', { name: 'Select Duration' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await card.getByText(/^25:5\d$/).waitFor();
});
