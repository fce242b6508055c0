// What stands around the pages is drawn a few times only: remembering its values would cost the
// start more than it ever saves.
const drawnOnce =
  /\/(core\/navigation|core\/kit\/(tabs|pager)|phone\/(home\/(Home|Scene|HomeTopTabs)|BottomTabs|Root|skins\/AppTheme)|pad\/(shell|home|Root))[/.]/;

module.exports = (api) => {
  api.cache(true);
  const compiler = { sources: (file) => !/node_modules/.test(file) && !drawnOnce.test(file) };
  return {
    presets: [['babel-preset-expo', { 'react-compiler': compiler }]],
    plugins: ['./scripts/directImports.js'],
  };
};
