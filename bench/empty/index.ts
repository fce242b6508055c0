import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// What any app on this framework costs: the measure for ours.
registerRootComponent(() => createElement(Text, null, 'Empty'));
