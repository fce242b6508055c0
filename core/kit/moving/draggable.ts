/** Keeps browsers from scrolling the page or marking its words while a finger drags. */
export const draggable = { touchAction: 'none', userSelect: 'none' } as object;
