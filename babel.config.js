// What stands around the pages is drawn a few times only: remembering its values would cost the
// start more than it ever saves.
const drawnOnce =
  /\/(core\/navigation|core\/kit\/(tabs|pager)|phone\/(home\/(Home|Scene|HomeTopTabs)|BottomTabs|Root|skins\/AppTheme)|pad\/(shell|home|Root))[/.]/;

/**
 * React Native for the web sets a style that no current browser knows. The browser's complaint is
 * caught, but finding out where it arose takes a tenth of the start.
 */
const withoutObsoleteStyle = ({ types: t }) => ({
  name: 'without-obsolete-style',
  visitor: {
    StringLiteral(path) {
      if (path.node.value.includes('::-moz-focus-inner')) path.replaceWith(t.stringLiteral('a{}'));
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  const compiler = { sources: (file) => !/node_modules/.test(file) && !drawnOnce.test(file) };
  return {
    presets: [['babel-preset-expo', { 'react-compiler': compiler }]],
    plugins: ['./scripts/directImports.js'],
    overrides: [
      {
        test: (file = '') => /react-native-web.*StyleSheet.dom.index\.js$/.test(file),
        plugins: [withoutObsoleteStyle],
      },
    ],
  };
};
