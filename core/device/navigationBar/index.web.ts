export const navigationBar = {
  makeTransparent() {},
};
