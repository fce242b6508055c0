import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

onBothSystems(({ open }) => {
  test('a music card names its song as it is written, and is saved as a picture', async () => {
    const path = '/api/v1/smart_list/';
    const list = await server.read<{ objects: { audio: object }[] }>(path);
    const [row] = list.objects;
    const audio = { ...row!.audio, filename_without_suffix: 'Tom & <Jerry>' };
    await server.rule({ path, body: { ...list, objects: [{ ...row, audio }] } });

    // A visitor, as the card belongs to its user and closes when another one signs in.
    const { tap, see, press, visible, says } = await open({ path: 'music_cards', user: '' });
    await tap('3');
    const drawn = ({ props }: { props: { content?: string } }) =>
      props.content === '配乐 · Tom & <Jerry>';
    // A press is lost where the list is drawn anew beneath the finger.
    const choose = async () => {
      const song = await see('Tom & <Jerry>');
      const isDrawn = visible(drawn).length > 0;
      if (!isDrawn) press(song);
      return isDrawn;
    };
    await expect.poll(choose, { interval: 500 }).toBe(true);
    await tap('预览并分享');
    await tap('保存图片');
    await says('贺卡图片已保存到相册');
  });
});
