import type { SkinConfigs } from '@/core/state/records';

/** A skin as the server lists it, and as it is kept while it is applied. */
export interface AppThemeRecord {
  app_theme_id: number;
  /** Names the folder of its pictures. */
  app_theme_product_id: string | number;
  app_theme_name_chs: string;
  app_theme_name_cht?: string;
  app_theme_name_eng?: string;
  cover?: string;
  /** 0 ordinary, 1 marked as a VIP skin; anything else needs a newer app. */
  unlock_mode?: number;
  /** Major, minor and patch number; "" sets no limit. */
  app_minimum_version?: string;
  app_maximum_version?: string;
  /** Without them the skin can't be applied. */
  configs?: SkinConfigs | null;
}
