import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// What any app on this framework costs: the measure for ours. Both need a Chinese font.
registerRootComponent(() => createElement(Text, null, '空白'));
