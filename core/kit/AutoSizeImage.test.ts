// @vitest-environment happy-dom
import { cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { settings } from '@/core/device/settings';
import { useImageSize, useMeasured } from './AutoSizeImage';

const size = { width: 300, height: 200 };
vi.mock('./Image', () => ({ measureImage: async () => size }));
afterEach(cleanup);

test('a measured picture has its room at once, whatever way the server names it', async () => {
  const own = settings.host;
  onTestFinished(() => void (settings.host = own));
  settings.host = 'https://corvala.example';
  const photo = 'http://a.example/1.png';
  const { result } = renderHook(() => useMeasured([photo]));
  await waitFor(() => expect(result.current).toBe(true));
  expect(renderHook(() => useImageSize(photo)).result.current).toEqual(size);
});
