/* Runs in a browser page: turns a layered drawing into the frames of a film that ends as it began. */

const TURN = 2 * Math.PI;

async function paint(svg, content, scale) {
  const layer = svg.cloneNode(false);
  layer.append(
    ...[svg.querySelector('defs'), content].filter(Boolean).map((n) => n.cloneNode(true)),
  );
  const { width, height } = svg.viewBox.baseVal;
  layer.setAttribute('width', Math.round(width * scale));
  layer.setAttribute('height', Math.round(height * scale));
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(layer.outerHTML)}`;
  await image.decode();
  return createImageBitmap(image);
}

/** Petals, snow or lights that drift over the picture and are back in their places at the end. */
function drift(context, { kind, bits }, part, { width, height }) {
  const rounds = { petals: 1, snow: 2, lights: -1 }[kind];
  for (const { x, y, size, speed, phase } of bits) {
    const fallen = (((y + part * rounds * speed) % 1) + 1) % 1;
    const swing = Math.sin(TURN * (part * 2 + phase)) * 0.02;
    const at = [(x + swing) * width, (fallen * 1.1 - 0.05) * height];
    const glow = kind === 'lights' ? 0.35 + 0.35 * Math.sin(TURN * (part * 3 + phase)) : 0.8;
    context.save();
    context.globalAlpha = glow;
    context.translate(...at);
    context.rotate(TURN * (part * speed + phase));
    context.scale(1, kind === 'petals' ? 0.5 : 1);
    context.beginPath();
    context.arc(0, 0, size * height, 0, TURN);
    context.fillStyle = { petals: '#f6c9cf', snow: '#ffffff', lights: '#ffe2a0' }[kind];
    context.fill();
    context.restore();
  }
}

/** Prepares a film; `frame(part)` then gives its picture at a part of its length, as a JPEG. */
globalThis.openFilm = async ({ drawing, width, height, weather }) => {
  const svg = new DOMParser().parseFromString(drawing, 'image/svg+xml').documentElement;
  const scale = height / svg.viewBox.baseVal.height;
  const parts = [...svg.children].filter(({ tagName }) => tagName !== 'defs');
  const layers = [];
  for (const content of parts) layers.push(await paint(svg, content, scale));

  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  return async (part) => {
    const sway = Math.sin(TURN * part);
    const zoom = 1.1 + 0.035 * Math.cos(TURN * part);
    layers.forEach((layer, index) => {
      // Layers in front move further than those behind.
      const depth = index === 0 ? 0 : index / Math.max(1, layers.length - 1);
      const near = index === 0 ? 1.12 : zoom + depth * 0.02;
      const x = sway * depth * width * 0.035;
      const y = Math.sin(TURN * (part * 2 + depth)) * depth * height * 0.004;
      const size = [width * near, height * near];
      context.drawImage(layer, (width - size[0]) / 2 + x, (height - size[1]) / 2 + y, ...size);
    });
    drift(context, weather, part, { width, height });
    const bytes = new Uint8Array(
      await (await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.92 })).arrayBuffer(),
    );
    let text = '';
    for (let at = 0; at < bytes.length; at += 32768) {
      text += String.fromCharCode(...bytes.subarray(at, at + 32768));
    }
    return btoa(text);
  };
};
