/** A browser's own back button leads through everything that was shown. */
export const sectionHistory = 'fullHistory';
