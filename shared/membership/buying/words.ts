import { speaker } from '@/core/kit/speaker';
import { askToSignIn } from '@/shared/payments/prompts';
import { buyingTexts } from './texts';

export const { words, say } = speaker(buyingTexts);

export const showLoginAlert = () => askToSignIn(words());
