/**
 * Marks sizes, colours and shadows that come with a screen or paint a picture:
 * `const sizes = given({ cover: 138, title: 15.5 })`. All others are roles of the theme.
 */
export const given = <Value>(value: Value): Value => value;
