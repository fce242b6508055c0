// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { createElement, type ReactElement } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { openNamedRoute } from '@/core/navigation';
import { nameIn, SpokenLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { VipForAlbums } from '@/shared/showcase/Sections';
import type { MusicPackageRecord } from '@/shared/musicPackages/records';
import { VipForChatYinyin } from './VipForChatYinyin';
import { VipForMusicPackages } from './VipForMusicPackages';

vi.mock('react-native', () => vi.importActual('react-native-web'));
vi.mock('@/core/navigation', () => ({ openNamedRoute: vi.fn() }));

const draw = (section: ReactElement, value: Language = 'CHS') =>
  render(createElement(SpokenLanguage, { value }, section)).container;

afterEach(cleanup);

test('music packages open with a press, under their name in the listener’s language', () => {
  const item = { music_package_id: 15, title: '晨光', title_cht: '', title_eng: '' };
  const musicPackages = [item as MusicPackageRecord];
  expect(draw(createElement(VipForMusicPackages), 'ENG').textContent).toContain(
    'No music packages',
  );
  const shown = draw(createElement(VipForMusicPackages, { musicPackages }), 'CHT');
  expect(shown.textContent).toBe('音樂包內容晨光');
  fireEvent.click(screen.getByText('晨光'));
  expect(openNamedRoute).toHaveBeenCalledWith(
    'MusicPackage',
    expect.objectContaining({ id: 15 }),
    item,
  );
});

test('members read how often they may talk to Yinyin', () => {
  const count = { chs: '一百次', cht: '', eng: 'A hundred times' };
  expect(nameIn(count, 'CHT')).toBe('一百次');
  const content = nameIn(count, 'ENG');
  expect(draw(createElement(VipForChatYinyin, { content })).textContent).toContain(content);
  expect(draw(createElement(VipForChatYinyin)).textContent).toBe('茵茵对话次数暂无任何内容');
});

test.each([
  [undefined, '原创专辑内容'],
  [0, '配乐原声'],
  [1, '原创专辑'],
])('albums of type %s stand under %s', (albumType, label) => {
  draw(createElement(VipForAlbums, { albums: [], albumType }));
  expect(screen.getByRole('heading').textContent).toBe(label);
});
