/*
 * Tests the server from outside, through real requests: as a guest, as a named user, and through
 * the development interface, which changes users, adds rules and reads the log. Many expected
 * numbers come from the content the server starts with, so a change there has to be followed here.
 * Several tests change a user whom others expect unchanged, so each of them counts on starting
 * from the first state.
 */
import { describe, expect, test } from 'vitest';
import { useServer, type Json } from './testing';

const { client, signedIn, develop, url } = useServer();

describe('rights', () => {
  const heard = ({ audios }: Json) => audios.filter((audio: Json) => audio.can_listen).length;

  test('guests, music members and VIPs hear more and more of an album', async () => {
    const counts = [];
    for (const ask of [client(), await signedIn('musicvip'), await signedIn('vip')]) {
      counts.push(heard(await ask('GET', 'album/14/')));
    }
    expect(counts).toEqual([4, 6, 7]);
  });

  test('what may not be heard has no address, only its preview', async () => {
    const { audios } = await client()('GET', 'album/15/');
    expect(audios[0]).toMatchObject({ can_listen: false, mp3_url: '', is_vip_audio: true });
    // The preview is a WAV file: a header of 44 bytes, with the bytes per second at offset 28,
    // lowest byte first. The rest divided by that rate is the length in seconds; at 16000 a
    // second, 32044 bytes would make 2. The comparison is exact, so the stated duration may not be
    // rounded.
    const clip = await fetch(audios[0].audition_audio_url).then((reply) => reply.arrayBuffer());
    const bytesPerSecond = new DataView(clip).getUint32(28, true);
    expect((clip.byteLength - 44) / bytesPerSecond).toBe(audios[0].audition_duration);
  });

  // The same session asks before and after the change without signing in again, so a membership
  // remembered at sign-in would fail here.
  test('a changed membership counts at the next request', async () => {
    const ask = await signedIn('listener');
    const before = await ask('GET', 'album/15/');
    await develop('PATCH', 'users/listener', { is_vip: true });
    const after = await ask('GET', 'album/15/');
    expect([before.is_vip, heard(before)]).toEqual([false, 0]);
    expect([after.is_vip, heard(after)]).toEqual([true, 10]);
    expect(after.vip_expired_time).toBeGreaterThan(Date.now());
  });

  test('only a user’s own profile shows their e-mail address', async () => {
    const path = 'profile/?username=listener';
    const own = await (await signedIn('listener'))('GET', path);
    const strange = await (await signedIn('vip'))('GET', path);
    expect(own.objects[0].user.email).toBe('listener@corvala.test');
    expect(strange.objects[0].user.email).toBe('');
  });
});

describe('lists', () => {
  test('follow meta.next to every album once', async () => {
    const ids: number[] = [];
    let path: string | null = '/api/v1/album/?album_type__in=0,1,2&limit=12&from=app&version=6.3.0';
    // The address in meta.next already carries the query for the next page, so it is fetched as it
    // stands, and an empty one ends the loop. With 12 to a page, 40 albums take four rounds.
    while (path) {
      const page: Json = await fetch(url() + path).then((reply) => reply.json());
      ids.push(...page.objects.map((album: Json) => album.album_id));
      path = page.meta.next;
    }
    // Comparing the whole sorted list finds a skipped album as well as a repeated one. The sort
    // needs its own comparison, because the default would put 10 before 2.
    expect(ids.sort((one, other) => one - other)).toEqual(
      Array.from({ length: 40 }, (_, i) => i + 1),
    );
  });

  test('can be made long for trying how they scroll', async () => {
    await develop('POST', 'albums', { count: 1000 });
    const { meta, objects } = await client()('GET', 'album/?album_type__in=0&limit=1000');
    expect(meta.total_count).toBe(1000);
    expect(new Set(objects.map((album: Json) => album.album_id)).size).toBe(1000);
    // The last album of the long list must also open by itself, with the same title as in the
    // list.
    const last = objects[999];
    expect(await client()('GET', `album/${last.album_id}/`)).toMatchObject({
      album_id: last.album_id,
      chinese_title: last.chinese_title,
    });
  });

  test('labels leave out the seen ones, then start over', async () => {
    const ask = client();
    const seen: number[] = [];
    let reply: Json;
    // The reply that announces the reset is not added to the seen ones, since its labels come
    // round again. At four labels a reply, 28 take seven rounds, and the eighth starts over.
    do {
      reply = await ask('GET', `smart_label/?exclude_ids=${seen.join()}`);
      if (!reply.meta.exclude_reset)
        seen.push(...reply.objects.map((one: Json) => one.smart_label_id));
    } while (!reply.meta.exclude_reset);
    expect(new Set(seen).size).toBe(seen.length);
    expect(seen).toHaveLength(28);
    expect(reply.objects).toHaveLength(4);
  });
});

describe('favourites', () => {
  test('belong to the user who made them', async () => {
    const [listener, vip] = [await signedIn('listener'), await signedIn('vip')];
    expect((await listener('POST', 'favorite/album/12/')).status).toBe(200);
    expect((await listener('GET', 'album/12/')).in_favorites).toBe(true);
    expect((await vip('GET', 'album/12/')).in_favorites).toBe(false);
    expect((await vip('DELETE', 'favorite/album/12/')).status).toBe(404);
    expect((await client()('POST', 'favorite/album/12/')).status).toBe(401);
  });

  // The first four bodies gain one field a row, which also fixes the order of the checks: an empty
  // body is answered with 10004 although the other fields are missing too.
  test.each([
    [{}, { code: 10004 }],
    [{ audio_id: 1 }, { code: 10007 }],
    [{ audio_id: 1, audio_source_type: 'album' }, { code: 10008 }],
    [{ audio_id: 1, audio_source_type: 'album', audio_source_id: 12 }, { code: 10005 }],
    [{ audio_id: 12001, audio_source_type: 'score', audio_source_id: 12 }, { code: 67001 }],
    [{ audio_id: 12001, audio_source_type: 'album', audio_source_id: 99 }, { code: 67002 }],
  ])('of music: %j is answered with %j', async (body, expected) => {
    expect(await (await signedIn('listener'))('POST', 'favorite_music/', body)).toMatchObject(
      expected,
    );
  });

  test('of music are kept in the order the user gives them', async () => {
    const ask = await signedIn('listener');
    const ids: number[] = [];
    for (const audio_id of [12001, 12002, 12003]) {
      const body = { audio_id, audio_source_type: 'album', audio_source_id: 12 };
      const { favorite_music_id } = await ask('POST', 'favorite_music/', body);
      // Adding the same music again must give the code 10006 and the id of the existing entry, not
      // a second entry.
      expect(await ask('POST', 'favorite_music/', body)).toMatchObject({
        code: 10006,
        favorite_music_id,
      });
      // The newest goes to the front, as in the list the server returns. Positions count from 0,
      // so moving the first to 2 turns [a, b, c] into [b, c, a].
      ids.unshift(favorite_music_id);
    }
    await ask('POST', `favorite_music/${ids[0]}/order/`, { to: 2 });
    const { objects } = await ask('GET', 'favorite_music/?username=listener&limit=100');
    const first = objects.slice(0, 3).map((one: Json) => one.favorite_music_id);
    expect(first).toEqual([ids[1], ids[2], ids[0]]);
  });
});

test('messages are deleted by their author and by staff alone', async () => {
  const [author, stranger, staff] = [
    await signedIn('listener'),
    await signedIn('vip'),
    await signedIn('staff'),
  ];
  const write = () => author('POST', 'message/', { context: '好听', album_id: 12, profile_id: 3 });
  // Two messages, because the author and the staff member each delete one. The stranger has to try
  // before the author does, while the first still exists.
  const [first, second] = [await write(), await write()];
  expect(first).toMatchObject({ context: '好听', approved: false, profile: { id: 1 } });
  expect((await stranger('DELETE', `message/${first.message_id}/`)).status).toBe(403);
  expect((await author('DELETE', `message/${first.message_id}/`)).status).toBe(204);
  expect((await staff('DELETE', `message/${second.message_id}/`)).status).toBe(204);
});

test.each([
  ['profile/my_address/', 'address_id'],
  ['shop_car_item/', 'shop_car_item_id'],
  ['coupon_record/', 'coupon_record_id'],
  ['favorite_music/', 'favorite_music_id'],
  ['message/?album__album_id=12', 'message_id'],
])('the ids in %s count from 1, whatever other kinds of things have', async (path, field) => {
  const { objects } = await (await signedIn('vip'))('GET', path);
  expect(objects.map((one: Json) => one[field])).toContain(1);
});

describe('development requests', () => {
  test('a rule answers as often as it says and the log shows it', async () => {
    const ask = client();
    await develop('POST', 'rules', {
      path: '/api/v1/album/*',
      status: 500,
      body: 'broken',
      times: 1,
    });
    const address = `${url()}/api/v1/album/12/?from=app&q=a%26b`;
    expect(await fetch(address).then(async (reply) => [reply.status, await reply.text()])).toEqual([
      500,
      'broken',
    ]);
    expect((await ask('GET', 'album/12/')).album_id).toBe(12);
    await ask('POST', 'message/', { context: 'x' });
    // The query is logged as it was sent, with %26 still encoded. The requests to the development
    // interface are absent, because the platform answers them before it writes to the log.
    expect(await develop('GET', 'requests')).toEqual([
      {
        method: 'GET',
        path: '/api/v1/album/12/',
        query: 'from=app&q=a%26b',
        body: null,
        status: 500,
      },
      { method: 'GET', path: '/api/v1/album/12/', query: '', body: null, status: 200 },
      { method: 'POST', path: '/api/v1/message/', query: '', body: { context: 'x' }, status: 200 },
    ]);
  });

  test('a dropped request fails, a delayed one is judged when it comes', async () => {
    await develop('POST', 'rules', { path: '/api/v1/search_word/', drop: true });
    await expect(fetch(`${url()}/api/v1/search_word/`)).rejects.toThrow();

    const ask = await signedIn('listener');
    await develop('POST', 'rules', { path: '/api/v1/album/12/', delay_ms: 150 });
    const late = ask('GET', 'album/12/');
    const requests = () => develop('GET', 'requests');
    // The platform logs a request, makes its answer and only then waits. Once the entry shows, the
    // listener has been judged without membership, so the change below comes too late for this
    // reply. Without the poll, the change could overtake the request.
    await expect
      .poll(requests)
      .toContainEqual(expect.objectContaining({ path: '/api/v1/album/12/' }));
    await develop('PATCH', 'users/listener', { is_vip: true });
    expect((await late).is_vip).toBe(false);
  });

  test('reset ends sessions and takes back what changed', async () => {
    const ask = await signedIn('listener');
    await develop('PATCH', 'users/vip', { is_vip: false });
    await develop('POST', 'reset');
    expect((await ask('GET', 'user/login_status/')).code).toBe(12202);
    expect((await ask('GET', 'profile/?username=vip')).objects[0].is_vip).toBe(true);
  });
});
