import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

onBothSystems(({ open }) => {
  test.each(['phone', 'tablet'] as const)(
    'a music card on a %s names its song as it is written, and is saved as a picture',
    async (layout) => {
      const path = '/api/v1/smart_list/';
      const list = await server.read<{ objects: { audio: object }[] }>(path);
      const [row] = list.objects;
      const audio = { ...row!.audio, filename_without_suffix: 'Tom & <Jerry>' };
      await server.rule({ path, body: { ...list, objects: [{ ...row, audio }] } });

      const drawn = ({ props }: { props: { content?: string } }) =>
        props.content === '配乐 · Tom & <Jerry>';
      const { tap, visible, says } = await open({ layout, path: 'MusicCards' });
      await tap('3');
      await tap('Tom & <Jerry>');
      await expect.poll(() => visible(drawn)).not.toEqual([]);
      await tap('预览并分享');
      await tap('保存图片');
      await says('贺卡图片已保存到相册');
    },
  );
});
