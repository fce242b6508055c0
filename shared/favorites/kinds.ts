interface Kind {
  /** The kind's name in addresses of the server. */
  path: string;
  /** The kind's name in the journal on this device. */
  journal: string;
  idField: string;
}

/** What can be a favourite. */
export const kinds = {
  album: { path: 'album', journal: 'albums', idField: 'album_id' },
  musicPackage: { path: 'musicpackage', journal: 'musicPackages', idField: 'music_package_id' },
  musicVideo: { path: 'musicvideo', journal: 'musicVideos', idField: 'music_video_id' },
  animation: { path: 'animation', journal: 'animations', idField: 'animation_id' },
  score: { path: 'score', journal: 'scores', idField: 'score_id' },
  update: { path: 'update', journal: 'updates', idField: 'update_id' },
  book: { path: 'book', journal: 'books', idField: 'book_id' },
} satisfies Record<string, Kind>;

export type FavoriteKind = keyof typeof kinds;
