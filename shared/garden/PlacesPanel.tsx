import { StyleSheet, View } from 'react-native';
import { Image } from '@/core/kit/Image';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import type { Destinations } from './GardenMap';
import { C, GardenIcon, inkOf, Touch } from './look';
import { GARDEN_MAPS, type Destination, type MapName } from './maps';
import { texts } from './texts';

interface PlacesPanelProps {
  shown: MapName;
  destinations: Destinations;
  onMap: (name: MapName) => void;
  onVisit: (page: Destination) => void;
}

const maps = Object.keys(GARDEN_MAPS) as MapName[];

/** Where one chooses a map, or a place to walk to. */
export function PlacesPanel({ shown, destinations, onMap, onVisit }: PlacesPanelProps) {
  const t = useTexts(texts);
  const names = { default: t.title, beijing: t.beijing };
  const labels = useTexts(destinations as Required<Destinations>);
  return (
    <>
      <View style={styles.maps}>
        {maps.map((name) => (
          <Touch
            key={name}
            label={names[name]}
            isChosen={name === shown}
            onPress={() => onMap(name)}
            style={[styles.map, name === shown && styles.shown]}
          >
            <Image source={GARDEN_MAPS[name].icon} style={styles.icon} />
            <Text look="body" style={inkOf.ink}>
              {names[name]}
            </Text>
          </Touch>
        ))}
      </View>
      <Text look="note" style={inkOf.muted}>
        {t.mapHint}
      </Text>
      <Text look="heading" role="heading" style={[inkOf.ink, styles.heading]}>
        {t.takeAWalk}
      </Text>
      {(Object.keys(destinations) as Destination[]).map((page) => (
        <Touch key={page} label={labels[page]} onPress={() => onVisit(page)} style={styles.row}>
          <Text look="body" style={[inkOf.ink, styles.name]}>
            {labels[page]}
          </Text>
          <GardenIcon name="chevron" size={15} />
        </Touch>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  maps: { flexDirection: 'row', gap: space[12], marginBottom: space[12] },
  map: {
    flex: 1,
    alignItems: 'center',
    gap: space[8],
    padding: space[12],
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: C.line,
    backgroundColor: C.white,
  },
  shown: { borderColor: C.green, backgroundColor: C.pale },
  icon: { width: 64, height: 64 },
  heading: { marginTop: space[24] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: C.line,
  },
  name: { flex: 1 },
});
