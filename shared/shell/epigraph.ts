import type { Texts } from '@/core/state/language';

/**
 * The motto above all that there is to discover; phones show it on the page, tablets in the top
 * bar.
 */
export const epigraph = {
  epigraphTitle: ['从音乐到生活之道', '從音樂到生活之道', 'From Music to a Way of Living'],
  epigraphNote: [
    '让岚栖曲陪伴你，打开不同的生活方式',
    '讓嵐棲曲陪伴你，打開不同的生活方式',
    'Discover new ways to live, with Corvala by your side',
  ],
} satisfies Texts;
