import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  async write(text: string): Promise<void> {
    await setStringAsync(text);
  },
};
