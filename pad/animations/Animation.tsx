import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { space } from '@/core/kit/theme';
import { openRoute, usePageParams } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { AnimationMenuComponent } from '@/pad/sharing/contentMenus';
import { DetailPage } from '@/pad/shell/DetailPage';
import { AnimationContent } from '@/shared/animations/AnimationContent';
import { useAnimation } from '@/shared/animations/useAnimation';

export default function Animation() {
  const { id, part_index } = usePageParams('Animation');
  const model = useAnimation(id, part_index);
  const width = useContentWidth();
  const [isAsking, setAsking] = useState(false);
  const { record, change } = model.load;
  const setFavorite = (in_favorites: boolean) => change((held) => ({ ...held, in_favorites }));
  return (
    <DetailPage>
      <Page load={model.load} words={{ loading: contentLoading }} style={styles.page}>
        {(animation) => (
          <AnimationContent
            animation={animation}
            model={model}
            width={width}
            onUnlock={() => (isSignedIn() ? openRoute('SubscribeVip') : setAsking(true))}
          />
        )}
      </Page>
      <LoginDialog visible={isAsking} onClose={() => setAsking(false)} />
      <AnimationMenuComponent
        animation={record}
        favoriteCallback={() => setFavorite(true)}
        cancelFavoriteCallback={() => setFavorite(false)}
      />
    </DetailPage>
  );
}

const styles = StyleSheet.create({ page: { gap: space[40] } });
