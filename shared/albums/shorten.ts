import { cutText } from '@/core/cutText';

export const shorten = (text: string, length: number) => `${cutText(text, length)}...`;
