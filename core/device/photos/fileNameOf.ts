const known = /\.(jpe?g|png|gif|webp|heic|avif|svg|mp4|mov)$/i;

/** Names the copy of a picture or film. Phones tell by its ending what it is. */
export function fileNameOf(address: string) {
  const name = new URL(address).pathname.split('/').pop() || 'picture';
  return known.test(name) ? name : `${name.replace(/\W/g, '_')}.jpg`;
}
