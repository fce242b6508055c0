import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Corvala',
  slug: 'corvala',
  scheme: 'corvala',
  version: '6.3.0',
  experiments: { reactCompiler: true },
  plugins: ['expo-audio', 'expo-video'],
};

export default config;
