import { announcer } from '@/core/kit/announcer';
import { askToSignIn } from '@/shared/payments/prompts';
import { buyingTexts } from './texts';

export const { words, say } = announcer(buyingTexts);

export const showLoginAlert = () => askToSignIn(words());
