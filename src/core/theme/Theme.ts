import type {
  BrandImageOverride,
  ConfigurableTextOverride,
  EHomeScreenOverlayConfigOptions,
  EStatusBarFontColorOptions,
  LottieAnimationOverride,
} from '@/common';

/** A look of the tenant, as the platform keeps it. */
export interface Theme {
  /** The family that the theme's fonts begin with, such as "Roboto". */
  font_key?: string | null;
  primary_color?: string | null;
  secondary_color?: string | null;
  info_color?: string | null;
  button_border_radius?: number | null;
  home_screen_overlay_config?: EHomeScreenOverlayConfigOptions | null;
  home_screen_overlay_color?: string | null;
  home_screen_button_background_color_override?: string | null;
  home_screen_button_font_color_override?: string | null;
  auto_capitalize_home_screen_button_text?: boolean | null;
  status_bar_font_color?: EStatusBarFontColorOptions | null;
  hide_device_status_bar?: boolean | null;
  themeBrandImageOverrides?: BrandImageOverride[] | null;
  themeDynamicTextOverrides?: ConfigurableTextOverride[] | null;
  themeLottieAnimationOverrides?: LottieAnimationOverride[] | null;
}
