import { shareImage } from './shareImage.web';

const share = jest.fn();
const canShare = jest.fn(() => true);

beforeEach(() => {
  const blob = async () => ({ type: 'image/png' });
  Object.assign(globalThis, {
    navigator: { share, canShare },
    fetch: async () => ({ ok: true, blob }),
    File: Named,
  });
});

/** What the phone's engine lacks. */
class Named {
  constructor(
    _: unknown,
    readonly name: string,
    readonly options: object,
  ) {}
}

test('a browser shares a picture under its name, and whoever closes the choice has not met a fault', async () => {
  const refusal = (name: string) => Object.assign(new Error('No'), { name });
  share.mockResolvedValueOnce(undefined).mockRejectedValueOnce(refusal('AbortError'));
  const picture = () => shareImage('blob:year', { title: 'My year', name: 'corvanta-2026' });
  expect([await picture(), await picture()]).toEqual([true, true]);
  const file = { name: 'corvanta-2026.png', options: { type: 'image/png' } };
  expect(share.mock.calls[0]).toEqual([{ title: 'My year', files: [file] }]);

  share.mockRejectedValueOnce(refusal('NotAllowedError'));
  await expect(picture()).rejects.toThrow('No');
  canShare.mockReturnValueOnce(false);
  expect(await picture()).toBe(false);
  expect(share).toHaveBeenCalledTimes(3);
});
