import { expect, test } from 'vitest';
import { useServer } from '../testing';

const { url } = useServer();

test('an uploaded picture is served as it came, anything else refused', async () => {
  const upload = (body: string) =>
    fetch(`${url()}/api/v1/media/upload_base64_image/?from=app`, { method: 'POST', body });
  const picture = Buffer.from('ffd8ffe000104a464946', 'hex');
  const { key } = (await (await upload(picture.toString('base64'))).json()) as { key: string };
  const served = await fetch(`${url()}/media/uploads/${key}`);
  expect(served.headers.get('content-type')).toBe('image/jpeg');
  expect(Buffer.from(await served.arrayBuffer()).equals(picture)).toBe(true);
  expect((await upload(Buffer.from('<svg onload="…">').toString('base64'))).status).toBe(400);
});
