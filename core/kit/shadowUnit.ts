import { PixelRatio } from 'react-native';
import { info } from '@/core/device/info';

/** The measure of a text's shadow: Android counts it in pixels. */
export const shadowUnit = info.os === 'android' ? PixelRatio.get() : 1;
