export const toPath = (url: string) => url.replace(/^file:\/\//, '');
