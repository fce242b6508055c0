/** The system's back button leads back within a section, never to another one. */
export const sectionHistory = 'none';

export const withinSection = <CreateRouter>(createRouter: CreateRouter) => createRouter;

export const closeFirst = (open: () => void) => open();
