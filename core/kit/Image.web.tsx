import { useEffect, useState, type ImgHTMLAttributes, type Ref } from 'react';
import { StyleSheet, unstable_createElement as createElement, View } from 'react-native';
import { loadPart } from '@/core/loadPart';

import {
  addressOf,
  PICTURE_FADE_MS,
  type ImageProps,
  type ImageSize,
  type ImageSource,
} from './images';
import { useReconnected } from './useReconnected';

/** A picture that comes within this time was at hand already, and doesn't fade in. */
const AT_HAND_MS = 80;

/** Addresses shown before: their pictures are drawn at once when they are shown again. */
const shown = new Set<string>();

/**
 * The app's own pictures never fade: on a busy page the fade would start after they already show.
 */
const isOwn = (address: string) => address.startsWith('/');

/**
 * Keeps a new picture unseen until it is whole, and then fades it in. Called before the first
 * painting, which may have the picture already.
 */
function fadeInWhenWhole(picture: HTMLImageElement) {
  if (picture.complete) return () => {};
  const askedAt = performance.now();
  const fade = picture.animate([{ opacity: 0, offset: 0 }], PICTURE_FADE_MS);
  fade.pause();
  const show = () => {
    if (performance.now() - askedAt > AT_HAND_MS) fade.play();
    else fade.cancel();
  };
  // A large picture arrives some time before it can be painted.
  picture.addEventListener('load', () => picture.decode().then(show, show), { once: true });
  return () => fade.cancel();
}

type ElementProps = Omit<ImgHTMLAttributes<HTMLImageElement>, 'style'> & {
  ref?: Ref<HTMLImageElement>;
  style: unknown;
};
const PageImage = (props: ElementProps) => createElement('img', props);

/** Only a new element fades: one that shows a picture keeps it until the next one is there. */
function FadingImage({ fades, ...props }: ElementProps & { fades: boolean }) {
  const [begin] = useState(() => (fades ? fadeInWhenWhole : undefined));
  return <PageImage {...props} ref={begin} />;
}

/** A browser would draw a frame or a torn page in place of a picture that isn't there. */
const NoPicture = ({ style }: { style: unknown }) => createElement('div', { style });

/** One element of the page per picture; the browser caches it and loads it when it comes near. */
export function Image({ source, ...props }: ImageProps) {
  const address = addressOf(source);
  const isStored = address.startsWith('file:');
  return isStored ? (
    <StoredImage key={address} address={address} {...props} />
  ) : (
    <AddressedImage address={address} {...props} />
  );
}

type AddressedProps = Omit<ImageProps, 'source'> & { address: string };

/** A picture among the app's own files, which the browser knows under another address. */
function StoredImage({ address, ...props }: AddressedProps) {
  const [shownAddress, setShownAddress] = useState('');
  useEffect(() => {
    toShowable(address).then(setShownAddress);
  }, [address]);
  return <AddressedImage address={shownAddress} {...props} />;
}

/** A missing file keeps its name, which the browser then reports as a failed picture. */
const toShowable = (address: string) =>
  loadPart(() => import('@/core/device/files'))
    .then(({ files }) => files.toShowable(address))
    .catch(() => address);

function AddressedImage({
  address,
  style,
  resizeMode = 'cover',
  blurRadius,
  label,
  isAwaited = false,
  onLoad,
  onError,
  testID,
}: AddressedProps) {
  const wasShown = shown.has(address);
  // The address that failed. A missing address is never tried, and so never fails.
  const [failed, setFailed] = useState('');
  useReconnected(failed !== '', () => setFailed(''));

  if (address === failed) return <NoPicture style={[styles.image, style]} />;
  const shape = [styles.image, style];
  const draw = (place: unknown) => (
    <FadingImage
      src={address}
      alt={label ?? ''}
      data-testid={testID}
      loading={wasShown || isAwaited ? 'eager' : 'lazy'}
      decoding={wasShown || isAwaited ? 'sync' : 'async'}
      draggable={false}
      fades={!isOwn(address) && !wasShown}
      style={[place, styles[resizeMode], blurRadius ? { filter: `blur(${blurRadius}px)` } : null]}
      onLoad={() => {
        shown.add(address);
        onLoad?.();
      }}
      onError={() => {
        setFailed(address);
        onError?.();
      }}
    />
  );
  // The ground of a picture stands before the picture does.
  const hasGround = StyleSheet.flatten(style)?.backgroundColor !== undefined;
  return hasGround ? <View style={[shape, styles.ground]}>{draw(styles.whole)}</View> : draw(shape);
}

export async function measureImage(source: ImageSource): Promise<ImageSize | null> {
  const address = addressOf(source);
  const shownAddress = address.startsWith('file:') ? await toShowable(address) : address;
  return new Promise((resolve) => {
    const image = new window.Image();
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
    image.onerror = () => resolve(null);
    image.src = shownAddress;
  });
}

const styles = StyleSheet.create({
  image: { flexShrink: 0, userSelect: 'none' },
  ground: { overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
  contain: { objectFit: 'contain' },
  cover: { objectFit: 'cover' },
  stretch: { objectFit: 'fill' },
});
