export const shadowUnit = 1;
