import { describe, expect, test, vi } from 'vitest';
import { useServer, type Json } from '../../testing';

const { client, signedIn, develop, url } = useServer();
vi.spyOn(console, 'log').mockImplementation(() => undefined);

const profileOf = async (ask: ReturnType<typeof client>, username: string): Promise<Json> =>
  (await ask('GET', `profile/?username=${username}`)).objects[0];

async function mailedCode(to: string) {
  const mails: Json[] = await develop('GET', `mails?to=${to}`);
  return mails.at(-1)!.code as string;
}

describe('a profile', () => {
  test('is changed by its owner, and others see it', async () => {
    const [owner, other] = [await signedIn('listener'), await signedIn('vip')];
    expect(await owner('PATCH', 'profile/1/', { nickname: '听雪的人' })).toMatchObject({ id: 1 });
    expect((await profileOf(other, 'listener')).nickname).toBe('听雪的人');
    expect((await other('PATCH', 'profile/1/', { nickname: '别人' })).status).toBe(403);
    expect((await client()('PATCH', 'profile/1/', { nickname: '别人' })).code).toBe(15101);
  });

  test.each<[Json, number]>([
    [{ nickname: '  ' }, 14201],
    [{ nickname: '长'.repeat(16) }, 14202],
    [{ music_styles: '' }, 14301],
    [{ interests: '长'.repeat(51) }, 14304],
    [{ signature: '' }, 14305],
    [{ sex: 'male' }, 14401],
    [{ coin_balance: 9999 }, 14401],
  ])('refuses %j with %i', async (body, code) => {
    expect((await (await signedIn('listener'))('PATCH', 'profile/1/', body)).code).toBe(code);
  });

  test('takes an uploaded picture as its avatar', async () => {
    const ask = await signedIn('listener');
    const body = Buffer.from('ffd8ffe000104a464946', 'hex').toString('base64');
    const upload = await fetch(`${url()}/api/v1/media/upload_base64_image/`, {
      method: 'POST',
      body,
    });
    const { key } = (await upload.json()) as Json;
    const { photo } = await ask('PATCH', 'profile/avatar/1/', { oss_temp_url: key });
    expect((await profileOf(client(), 'listener')).photo).toBe(photo);
    expect((await ask('PATCH', 'profile/avatar/1/', {})).status).toBe(400);
  });
});

test('a shielded user’s messages are gone for the one who shields, until they are wanted again', async () => {
  const ask = await signedIn('listener');
  const authors = async () =>
    (await ask('GET', 'message/?album__album_id=12&limit=100')).objects.map(
      (message: Json) => message.profile.id,
    );
  expect(await authors()).toContain(12);
  await ask('POST', 'profile/1/shield/12/');
  expect(await authors()).not.toContain(12);
  expect((await ask('GET', 'profile/1/shield_profile/')).objects).toMatchObject([{ id: 12 }]);
  expect((await profileOf(ask, 'seventhfloor')).shielded).toBe(true);
  expect((await profileOf(client(), 'seventhfloor')).shielded).toBe(false);
  await ask('POST', 'profile/1/unshield/12/');
  expect(await authors()).toContain(12);
});

test('the username changes once a year', async () => {
  const ask = await signedIn('listener');
  const rename = (username: string) => ask('POST', 'user/reset_username/', { username });
  expect((await rename('VIP')).code).toBe(11102);
  expect((await rename('Rain1')).success).toBe(true);
  expect((await rename('Rain2')).code).toBe(15103);
  expect((await profileOf(ask, 'Rain1')).last_updated_Corvala_number_time).toMatch(/^\d{4}-/);
});

test('an address that is proved changes hands', async () => {
  const email = 'vip@corvala.test';
  const ask = await signedIn('listener');
  expect(await ask('GET', `user/check_email/?email=${email}`)).toMatchObject({
    code: 11304,
    data: { nickname: '远航的信' },
  });
  await ask('POST', 'user/send_verification_code_to_reset_email/', { email });
  const reset = (verification_code: string) =>
    ask('POST', 'user/reset_email/', { email, verification_code });
  expect((await reset('')).code).toBe(81104);
  expect((await reset(await mailedCode(email))).success).toBe(true);
  await signedIn(email);
  expect((await profileOf(ask, 'listener')).user.email).toBe(email);
});

test('a forgotten PIN is reset with a code that goes to the user’s own address', async () => {
  const ask = await signedIn('listener');
  const reset = (verification_code: string) =>
    ask('POST', 'user/reset_teenage_mode_password/', { verification_code });
  expect((await reset('123456')).code).toBe(15105);
  const send = () => ask('POST', 'user/send_verification_code_to_reset_teenage_mode/');
  expect((await send()).code).toBe(200);
  expect((await send()).code).toBe(71105);
  expect((await reset('')).code).toBe(15104);
  expect((await reset(await mailedCode('listener@corvala.test'))).code).toBe(200);
});
