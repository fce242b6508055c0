export const navigationBar = {
  lieOn(_part: string, _isDark: boolean) {},
};
