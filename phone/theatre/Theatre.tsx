import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { Header } from '@/core/kit/explore/Header';
import { useList } from '@/core/loading';
import { inLanguages, maybe, needed, number, record, text, type Read } from '@/core/loading/read';
import { localized, useLanguage } from '@/core/state/language';
import { PosterTile } from '@/shared/shortVideos/PosterTile';
import { TheatreFrame } from '@/shared/theatre/TheatreFrame';
import { fileOf, playable } from '@/shared/video/playable';
import { PlainVideo } from '@/shared/video/PlainVideo';
import { useVideo } from '@/shared/video/useVideo';

/** A film in the programme. */
const readScreening = record({
  screen_schedule_id: maybe(number()),
  cover: text(),
  ...inLanguages('title'),
  video: needed(record({ video_url: text() })),
});
type ScreenScheduleRecord = Read<typeof readScreening>;

const idOf = ({ screen_schedule_id, title, video }: ScreenScheduleRecord) =>
  screen_schedule_id ?? `${title} ${fileOf(video.video_url)}`;

/** A cinema in which everybody chooses what to watch. */
export default function Theatre() {
  const list = useList({
    request: { path: ['screen_schedule'], query: { limit: 9 } },
    read: readScreening,
    idOf,
  });
  const language = useLanguage();
  const [chosen, choose] = useState<ScreenScheduleRecord>();
  const latest = list.items.find((item) => chosen && idOf(item) === idOf(chosen)) ?? chosen;
  return (
    <TheatreFrame
      header={
        <Header
          headerType={1}
          title="岚看影片"
          titleCHT="岚看影片"
          titleENG="zivraMovie"
          barStyle="light"
        />
      }
      load={list}
      idOf={idOf}
      screen={
        latest && ((place) => <Screening screening={latest} renew={list.loadNow} place={place} />)
      }
      renderItem={({ item }) => (
        <PosterTile
          cover={item.cover}
          title={localized(item, 'title', language)}
          ratio={400 / 566}
          ink="onNight"
          isChosen={chosen && idOf(item) === idOf(chosen)}
          onPress={() => choose(item)}
        />
      )}
    />
  );
}

interface ScreeningProps {
  screening: ScreenScheduleRecord;
  renew: () => Promise<unknown>;
  place: ViewStyle;
}

function Screening({ screening, renew, place }: ScreeningProps) {
  const addresses = [playable(screening.video.video_url)];
  const video = useVideo({ subject: idOf(screening), addresses, renew });
  return <PlainVideo video={video} fullscreen="landscape" style={place} />;
}
