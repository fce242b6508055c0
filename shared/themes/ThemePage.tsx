import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { support } from '@/core/device/settings/support';
import { given } from '@/core/kit/given';
import { ImageViewer } from '@/core/kit/ImageViewer';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { PageTitle } from '@/core/kit/PageTitle';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useKnown, usePageParams } from '@/core/navigation';
import { getLayout, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { MUSICIAN, STAFF } from '@/core/state/records';
import type { AudioRecord } from '@/shared/playback/records';
import { openProfile } from '@/shared/profiles/openProfile';
import { Audios, Pictures } from './Attachments';
import { PersonLine } from './PersonLine';
import { playThemeAudio } from './play';
import { Proposal } from './Proposal';
import {
  readThemePreview,
  WAITS_FOR_REVIEW,
  type ProposalRecord,
  type ThemePreviewRecord,
  type ThemeRecord,
} from './records';
import { texts } from './texts';
import { useDeciding } from './useDeciding';
import { useTheme } from './useTheme';
import { useThemeScript, useThemeText } from './useThemeText';

export type ChangeTheme = (to: (theme: ThemeRecord) => ThemeRecord) => void;

interface ThemePageProps {
  /** What staff can do with the theme, between the request and its positions. */
  tools?: (theme: ThemeRecord, change: ChangeTheme) => ReactNode;
  /** What staff can do with a position for which nobody has applied. */
  positionTools?: (position: ProposalRecord, change: ChangeTheme) => ReactNode;
}

/** A request to create something together, with the people who do. */
export function ThemePage({ tools, positionTools }: ThemePageProps) {
  const { id = 0 } = usePageParams();
  const { load, apply } = useTheme(id);
  const { change } = load;
  const identity = useAppState((state) => state.my_profile.identity);
  const isStaff = identity === STAFF;
  const { ask, dialog } = useDeciding(change);
  const [viewed, setViewed] = useState<{ images: string[]; index: number }>();
  const convert = useThemeText();
  const script = useThemeScript();
  const known = useKnown(readThemePreview);
  const onView = (images: string[], index: number) => setViewed({ images, index });

  return (
    <>
      <Page
        load={load}
        known={known?.title && <Top theme={known} />}
        words={{ loading: contentLoading }}
        style={styles.page}
      >
        {(theme) => {
          const onPlay = (audio: AudioRecord) => void playThemeAudio(theme, audio, script);
          return (
            <>
              <Top theme={theme} />
              <ThemePictures theme={theme} onView={onView} />
              {theme.audios.length > 0 && (
                <View>
                  <Audios audios={theme.audios} onPlay={onPlay} />
                </View>
              )}
              <Text look="reading">{convert(theme.text)}</Text>
              {isStaff && tools?.(theme, change)}
              {theme.proposals.map((proposal) => (
                <Proposal
                  key={proposal.proposal_id}
                  proposal={proposal}
                  onPlay={onPlay}
                  onView={onView}
                  onApply={identity === MUSICIAN ? () => apply(proposal.proposal_id) : undefined}
                  onDecide={
                    isStaff
                      ? (application, decision) =>
                          ask({ proposalId: proposal.proposal_id, application, decision })
                      : undefined
                  }
                  whenFree={isStaff && positionTools?.(proposal, change)}
                />
              ))}
            </>
          );
        }}
      </Page>
      {dialog}
      <ImageViewer
        images={viewed?.images ?? []}
        index={viewed?.index}
        onClose={() => setViewed(undefined)}
      />
    </>
  );
}

/** What lists know of a theme already. */
function Top({ theme }: { theme: Omit<ThemePreviewRecord, 'text'> }) {
  const { title, poster, theme_status } = theme;
  const convert = useThemeText();
  return (
    <View style={styles.top}>
      {theme_status === WAITS_FOR_REVIEW && <PendingNotice />}
      <PageTitle look="title">{convert(title)}</PageTitle>
      {poster.nickname !== '' && (
        <Pressable
          role="link"
          aria-label={poster.nickname}
          hitSlop={space[8]}
          onPress={() => openProfile(poster)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <PersonLine person={poster} />
        </Pressable>
      )}
    </View>
  );
}

function PendingNotice() {
  const { pending } = useTexts(texts);
  const [reviewer] = support;
  return (
    <Text look="note" ink="seal" style={styles.notice}>
      {pending
        .replace('{wechat}', () => reviewer?.wechat ?? '')
        .replace('{qq}', () => reviewer?.qq ?? '')}
    </Text>
  );
}

interface ThemePicturesProps {
  theme: ThemeRecord;
  onView: (images: string[], index: number) => void;
}

function ThemePictures({ theme, onView }: ThemePicturesProps) {
  const width = Math.floor((useContentWidth() - 2 * space[8]) / 3);
  return (
    <Pictures
      images={theme.images}
      size={{ width, aspectRatio }}
      resizeMode={getLayout() === 'phone' ? undefined : 'contain'}
      onView={onView}
    />
  );
}

/** Pictures are five sixths as high as they are wide. */
const aspectRatio = given(6 / 5);

const styles = StyleSheet.create({
  page: { gap: space[24] },
  top: { gap: space[12] },
  pressed: { opacity: 0.6 },
  notice: { padding: space[12], borderRadius: corners.card, backgroundColor: colors.sealMist },
});
