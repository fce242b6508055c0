/**
 * Writes the opacity of shapes and groups as that of each fill and stroke, as older iPhones may
 * crash at any other. What overlaps within a pale group shines through then.
 */
export function spreadOpacity(svg) {
  if (!svg.includes(' opacity=')) return svg;
  const above = [1];
  return svg.replace(/<(\/?)(\w+)([^>]*?)(\/?)>/g, (tag, isEnd, name, attributes, isAlone) => {
    if (isEnd) {
      above.pop();
      return tag;
    }
    const valueOf = (key) => new RegExp(` ${key}="([^"]*)"`).exec(attributes)?.[1];
    const opacity = above.at(-1) * Number(valueOf('opacity') ?? 1);
    if (!isAlone) above.push(opacity);
    if (opacity === 1) return tag;
    if (name === 'g') return tag.replace(/ opacity="[^"]*"/, '');

    const paints = [
      valueOf('fill') !== 'none' && 'fill',
      // A shape that names no paint has that of its group.
      (valueOf('stroke') || !valueOf('fill')) && 'stroke',
    ].filter(Boolean);
    const written = paints.map((paint) => {
      const value = opacity * Number(valueOf(`${paint}-opacity`) ?? 1);
      return ` ${paint}-opacity="${+value.toFixed(3)}"`;
    });
    const others = attributes.replace(/ (fill-|stroke-)?opacity="[^"]*"/g, '');
    return `<${name}${others}${written.join('')}${isAlone}>`;
  });
}
