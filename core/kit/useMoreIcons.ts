import { moreIconPaths } from './moreIconPaths';

export const loadMoreIcons = async () => {};

export const useMoreIcons = () => moreIconPaths;
