import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { space } from '@/core/kit/theme';
import type { LoadedRecord } from '@/core/loading';
import { useTexts } from '@/core/state/language';
import { AudioDramaSeason } from './AudioDramaSeason';
import { Introduction } from './Introduction';
import type { AudioDramaCompRecord } from './records';
import { hasTabs } from './rules';
import { SeasonTabs } from './SeasonTabs';
import { compilationTexts } from './texts';

/** An audio drama with its seasons. */
export function AudioDramaPage({ load }: { load: LoadedRecord<AudioDramaCompRecord> }) {
  const { failed } = useTexts(compilationTexts);
  const scroller = useRef<ScrollViewInstance>(null);
  const [chosen, setChosen] = useState(0);
  const [purchases, setPurchases] = useState(0);
  return (
    <Page
      load={load}
      words={{ failed, loading: contentLoading }}
      scroller={scroller}
      style={styles.page}
    >
      {(compilation) => {
        const { audio_drama_comp_id, audio_dramas: seasons } = compilation;
        const selected = Math.min(chosen, seasons.length - 1);
        const hasTabBar = hasTabs(compilation);
        return (
          <>
            <Introduction compilation={compilation} place="page" />
            <View>
              {hasTabBar && (
                <SeasonTabs seasons={seasons} selected={selected} onSelect={setChosen} />
              )}
              {seasons.map((season, index) => (
                <AudioDramaSeason
                  key={season.audio_drama_id}
                  audioDrama={season}
                  audioDramaCompId={audio_drama_comp_id}
                  active={index === selected}
                  hasTabBar={hasTabBar}
                  scrollToTop={() => scroller.current?.scrollTo({ y: 0, animated: true })}
                  loadDrama={load.loadNow}
                  purchases={purchases}
                  onUnlockedCallback={async () => {
                    await load.loadNow();
                    setPurchases((count) => count + 1);
                  }}
                />
              ))}
            </View>
          </>
        );
      }}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space[24] } });
