/** Whether an address is that of the home page, which needs no table to be read. */
export const opensHome = (address = '?') => /^\/(app)?\/?(\?|$)/.test(address);
