/** All that the navigation library asks of `react-is`. */
exports.isValidElementType = (type) =>
  ['string', 'function'].includes(typeof type) || (typeof type === 'object' && type !== null);
