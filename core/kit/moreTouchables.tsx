import {
  TouchableHighlight as PlatformTouchableHighlight,
  TouchableWithoutFeedback as PlatformTouchableWithoutFeedback,
  type TouchableHighlightProps,
  type TouchableWithoutFeedbackProps,
} from 'react-native';
import { fixed } from './touchables';
import { usePress, type Switch } from './usePress';

// Apart from the other touchables, as the first screen needs none of these.

function TouchableHighlight(props: TouchableHighlightProps & Switch) {
  return <PlatformTouchableHighlight {...props} onPress={usePress(props)} />;
}

function TouchableWithoutFeedback(props: TouchableWithoutFeedbackProps & Switch) {
  return <PlatformTouchableWithoutFeedback {...props} onPress={usePress(props)} />;
}

/** @public */
export const FixedTouchableHighlight = fixed(TouchableHighlight);
/** @public */
export const FixedTouchableWithoutFeedback = fixed(TouchableWithoutFeedback);
