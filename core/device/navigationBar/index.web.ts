export const navigationBar = {
  lieOn(_part: 'page' | 'film', _isDark: boolean) {},
};
