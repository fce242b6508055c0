/*
 * Draws the garden's map at a size that suits the measured room and turns its spots into signs to
 * press. `GardenMap` waits for a layout, then `Land` builds a scene from the map's spots, puts the
 * counts from the garden's state on the signs and sorts presses into activities and pages.
 * Positions on the scene, vertical ones included, are parts of the width.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MetaLoading } from '@/core/kit/explore/MetaLoading';
import { colors } from '@/core/kit/theme';
import type { TextRow } from '@/core/state/language';
import { useStore } from '@/core/store';
import type { Piece, Place } from '@/shared/scenes/pieces';
import { useScene } from '@/shared/scenes/scene';
import { Stage } from '@/shared/scenes/Stage';
import { Petals, Ripple } from './Breeze';
import { gardenGround } from './ground';
import {
  GARDEN_MAPS,
  initialMapOffset,
  isActivity,
  mapCanvasSize,
  mapSpotFrame,
  signShift,
  type Activity,
  type Destination,
  type MapName,
} from './maps';
import type { GardenState } from './state';
import { texts } from './texts';

/**
 * A page without an entry gets no sign on the map.
 */
export type Destinations = Partial<Record<Destination, TextRow>>;

interface GardenMapProps {
  name: MapName;
  garden: GardenState;
  /** The pages that one can walk to, with the words on their signs. */
  destinations: Destinations;
  onOpen: (activity: Activity, slot?: number) => void;
  onVisit: (page: Destination) => void;
}

/** The picture of the garden with its signs, as large as the room that it has. */
export function GardenMap(props: GardenMapProps) {
  const [viewport, setViewport] = useState<Viewport>();
  return (
    <View
      style={styles.viewport}
      onLayout={({ nativeEvent: { layout } }) => {
        // An empty layout is passed over and the last real size kept, as the measures divide by
        // it. A new size or map changes the key of `Land`, which then mounts afresh with pieces
        // measured for it.
        if (layout.width > 0 && layout.height > 0)
          setViewport({ width: layout.width, height: layout.height });
      }}
    >
      {viewport && (
        <Land
          key={`${props.name} ${viewport.width} ${viewport.height}`}
          {...props}
          viewport={viewport}
        />
      )}
    </View>
  );
}

const signs = {
  flowers: texts.flowers,
  fishing: texts.fishing,
  wishes: texts.wishes,
  places: texts.mapTravel,
} satisfies Record<Activity, TextRow>;

/**
 * A count of zero becomes an empty text, not "0"; only the beds show theirs from the start, such
 * as "0/12".
 */
const countsOf = ({ plots, catchCount, wishes }: GardenState) => ({
  flowers: `${plots.filter(Boolean).length}/${plots.length}`,
  fishing: catchCount ? String(catchCount) : '',
  wishes: wishes.length ? String(wishes.length) : '',
  places: '',
});

type Viewport = { width: number; height: number };

/**
 * Lays out the pieces in parts of the canvas width. On a canvas 800 wide, a frame 400 from the top
 * is at 0.5.
 */
function piecesOf(name: MapName, destinations: Destinations, viewport: Viewport) {
  const map = GARDEN_MAPS[name];
  const { width } = mapCanvasSize(map, viewport);
  const pieces: Record<string, Piece> = {
    land: { at: [0, 0], size: [1, map.height / map.width], picture: map.image, fit: 'stretch' },
  };
  for (const spot of map.spots) {
    const text = isActivity(spot.id) ? signs[spot.id] : destinations[spot.id];
    if (!text) continue;
    const frame = mapSpotFrame(spot, width / map.width, width);
    pieces[spot.id] = {
      at: [frame.left / width, frame.top / width],
      size: [frame.width / width, frame.height / width],
      name: text,
      sign: { isMain: isActivity(spot.id), shift: signShift(spot, map, viewport) / width },
      sound: null,
      isCalm: true,
    };
  }
  return pieces;
}

function Land(props: GardenMapProps & { viewport: Viewport }) {
  const { name, garden, destinations, onOpen, onVisit, viewport } = props;
  const map = GARDEN_MAPS[name];
  const canvas = mapCanvasSize(map, viewport);
  const scene = useScene(piecesOf(name, destinations, viewport));
  const isReady = useStore(scene.isReady);

  // The counts come after the pieces, so that a change in the garden touches only the signs. The
  // old sign is spread in to keep its `isMain` and `shift`.
  useEffect(() => {
    for (const [activity, count] of Object.entries(countsOf(garden)))
      scene.change(activity, { sign: { ...scene.get(activity).sign, count } });
  }, [scene, garden]);

  const placeOf = (activity: Activity): Place => {
    // The map must have this spot: fishing on each map, wishes on the default one.
    const { x, y, width, height } = map.spots.find(({ id }) => id === activity)!;
    return { at: [x / map.width, y / map.width], size: [width / map.width, height / map.width] };
  };
  function press(spot: string) {
    if (!isActivity(spot)) return onVisit(spot as Destination);
    // The first empty bed; a full garden gives -1, which becomes bed 0. It is passed along for the
    // other activities as well.
    onOpen(spot, Math.max(0, garden.plots.indexOf(null)));
  }
  // The canvas is shifted sideways by its margin and cut off by the viewport; scrolling goes only
  // up and down.
  return (
    <View style={styles.viewport}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={{ width: canvas.width, marginLeft: -initialMapOffset(map, viewport) }}
      >
        <Stage
          scene={scene}
          width={canvas.width}
          ratio={canvas.height / canvas.width}
          onPress={press}
        >
          {name === 'default' && <Petals tree={placeOf('wishes')} />}
          <Ripple pond={placeOf('fishing')} />
        </Stage>
      </ScrollView>
      <MetaLoading visible={!isReady} color={colors.inkSoft} backgroundColor={gardenGround} />
    </View>
  );
}

const styles = StyleSheet.create({ viewport: { flex: 1, overflow: 'hidden' } });
