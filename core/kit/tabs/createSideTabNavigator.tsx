import { createNavigatorFactory, type TypedNavigator } from '@react-navigation/native';
import {
  ScrollView,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Image } from '../Image';
import type { ImageProps, ImageSource } from '../images';
import { Pressable } from '../Pressable';
import { useContentBottomPad } from '../safeArea';
import { partOfWidth, scale } from '../scale';
import { Text } from '../Text';
import { useTabRouter, type TabRouterProps, type TabTypeBag } from './useTabRouter';

type SideTabOptions = {
  /** The tab's label; without it, the route's name. */
  title?: string;
  icon?: ImageSource;
};

type SideTabNavigatorProps = TabRouterProps<SideTabOptions> & {
  style?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  focusedButtonStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  labelStyle?: StyleProp<TextStyle>;
  focusedLabelStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  decorationOptions?: { url?: string; source?: ImageSource; resizeMode?: ImageProps['resizeMode'] };
  decorationStyle?: StyleProp<ImageStyle>;
};

/** Tabs in a column at the left; at the right the focused screen, which opens afresh each time. */
function TabNavigator({
  style,
  tabBarStyle,
  buttonStyle,
  focusedButtonStyle,
  iconStyle,
  labelStyle,
  focusedLabelStyle,
  contentStyle,
  decorationOptions: { url, source, resizeMode = 'stretch' } = {},
  decorationStyle,
  ...router
}: SideTabNavigatorProps) {
  const { state, descriptors, render, focus } = useTabRouter(router);
  const focusedKey = state.routes[state.index]?.key ?? '';
  const decoration = url || source;
  const paddingBottom = useContentBottomPad();

  return render(
    <View style={[styles.row, style]}>
      {decoration && <Image source={decoration} resizeMode={resizeMode} style={decorationStyle} />}
      <View role="tablist" style={[styles.column, tabBarStyle]}>
        <ScrollView
          contentContainerStyle={[styles.tabs, { paddingBottom }]}
          showsVerticalScrollIndicator={false}
        >
          {state.routes.map(({ key, name }, index) => {
            const isFocused = key === focusedKey;
            const { title, icon } = descriptors[key]?.options ?? {};
            return (
              <Pressable
                key={key}
                role="tab"
                aria-selected={isFocused}
                onPress={() => focus(index)}
                style={[
                  styles.button,
                  isFocused && styles.focusedButton,
                  buttonStyle,
                  isFocused && focusedButtonStyle,
                ]}
              >
                {icon && <Image source={icon} style={[styles.icon, iconStyle]} />}
                <Text
                  style={[
                    styles.label,
                    isFocused && styles.focusedLabel,
                    labelStyle,
                    isFocused && focusedLabelStyle,
                  ]}
                >
                  {title || name}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
      <View key={focusedKey} style={[styles.content, contentStyle]}>
        {descriptors[focusedKey]?.render()}
      </View>
    </View>,
  );
}

export const createSideTabNavigator: () => TypedNavigator<
  TabTypeBag<SideTabOptions, SideTabNavigatorProps>
> = createNavigatorFactory(TabNavigator);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', marginTop: scale(5) },
  column: { flex: 1.7, flexShrink: 0, maxWidth: partOfWidth(0.2) },
  tabs: {
    minHeight: scale(390),
    paddingTop: scale(15.3),
    borderRightWidth: scale(0.5),
    borderRightColor: '#f2f2f2',
  },
  button: {
    paddingVertical: scale(15),
    borderTopRightRadius: scale(3),
    borderBottomRightRadius: scale(3),
    alignItems: 'flex-end',
  },
  focusedButton: { backgroundColor: '#6e6e6e' },
  icon: { width: scale(30), height: scale(30), marginRight: scale(9.36) },
  label: {
    marginRight: scale(9.36),
    textAlign: 'right',
    fontSize: scale(13.65),
    fontWeight: 'bold',
    color: 'black',
  },
  focusedLabel: { color: 'white' },
  content: { flex: 8.3 },
});
