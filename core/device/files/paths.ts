export const toPath = (url: string) => url.replace(/^file:\/\//, '');

export const toFileUrl = (path: string) => `file://${toPath(path)}`;
