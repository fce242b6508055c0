import { recordsIn } from '@/core/isRecord';
import { request, succeeded } from '@/core/server/request';

/** An item that the server recommends; what `content_object` holds depends on the section. */
export interface RecommendContentRecord {
  title: string;
  title_cht?: string;
  title_eng?: string;
  subtitle?: string;
  subtitle_cht?: string;
  english_title?: string;
  cover_image_url: string;
  copyright_information?: string;
  copyright_information_cht?: string;
  copyright?: string;
  copyright_cht?: string;
  release_date?: string;
  is_new?: boolean;
  content_object?: {
    smart_label_id?: number;
    album_id?: number;
    album_type?: number;
    product_id?: number;
    product_name?: string;
    product_name_cht?: string;
    product_name_eng?: string;
    slogan?: string;
    slogan_cht?: string;
  };
}

export const sectionKeys = ['smart_label', 'ost_album', 'original_album', 'product'] as const;
export type SectionKey = (typeof sectionKeys)[number];
export type Recommends = Record<SectionKey, RecommendContentRecord[]>;

const listOf = (data: unknown) => recordsIn(data) as unknown as RecommendContentRecord[];

async function requestData(...section: SectionKey[]): Promise<{ data: unknown } | undefined> {
  const reply = await request<{ data?: unknown } | null>({
    path: ['recommend_content', ...section],
    cache: 'no-cache',
  });
  return reply.answered && succeeded(reply.status) ? { data: reply.data?.data } : undefined;
}

/** Another batch of one section, or nothing when the server couldn't be asked. */
export async function fetchRecommendContentData(section: SectionKey) {
  const reply = await requestData(section);
  return reply && listOf(reply.data);
}

/** The first batch of every section. */
export async function loadRecommends(): Promise<Recommends | undefined> {
  const reply = await requestData();
  if (!reply) return undefined;
  const data = (reply.data ?? {}) as Partial<Recommends>;
  return Object.fromEntries(sectionKeys.map((key) => [key, listOf(data[key])])) as Recommends;
}
