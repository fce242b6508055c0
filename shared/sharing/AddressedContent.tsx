import { use, useEffect } from 'react';
import { settings } from '@/core/device/settings';
import { usePageExtras, usePageParams, usePublish } from '@/core/navigation';
import { Pending } from '@/core/frame/Pending';
import { RowContext } from '@/core/navigation/row';
import { kinds, type ContentKind, type SharedKind } from './kinds';

/**
 * Stands in for a content page that isn't built. The address is enough to share, copy and report
 * the content, so that the header's menus work.
 */
export default function AddressedContent() {
  const row = use(RowContext);
  const publish = usePublish();
  const { kind: name = 'article' } = usePageExtras<{ kind: ContentKind }>();
  const { id = 0, title, title_cht, title_eng } = usePageParams();
  const titles = title ? [title, title_cht, title_eng] : (row.title ?? []);

  useEffect(() => {
    const kind: SharedKind = kinds[name];
    const fields =
      typeof kind.title === 'string' ? ['title', 'title_cht', 'title_eng'] : kind.title;
    publish({
      [name]: {
        [kind.idField]: id,
        [kind.picture]: settings.emptyCoverUrl,
        ...Object.fromEntries(fields.map((field, index) => [field, titles[index]])),
      },
    });
  });

  return <Pending row={row} reason="unbuilt" retry={() => {}} />;
}
