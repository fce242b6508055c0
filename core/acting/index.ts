// Code that asks the server without a page imports `act` from its own file.
export { useAct } from './useAct';
export { whileLoading } from './whileLoading';
