import type { DimensionValue, TextStyle } from 'react-native';

/**
 * A page as the tenant has written it, in JSON. The app has only seen that it has widgets: kinds may be unknown here, and
 * any field may be missing.
 */
export interface WidgetPageConfig {
  widgets: WidgetConfig[];
  background?: WidgetBackground;
  floatingButton?: WidgetFloatingButtonConfig;
}

interface WidgetFrame {
  /** Whether it is there at all. */
  condition?: WidgetCondition;
  padding?: WidgetSpacing;
  margin?: WidgetSpacing;
  header?: WidgetHeaderFooterConfig;
  footer?: WidgetHeaderFooterConfig;
}

export type WidgetConfig = WidgetIfElseConfig | WidgetContainerConfig | WidgetContentConfig;

export interface WidgetIfElseConfig extends WidgetFrame {
  type: 'IF_ELSE';
  test?: WidgetCondition;
  truthy?: WidgetConfig[];
  falsy?: WidgetConfig[];
}

export interface WidgetContainerConfig extends WidgetFrame {
  type: 'CONTAINER';
  id: 'SCROLL' | 'STATIC' | 'CARD';
  widgets?: WidgetConfig[];
  width?: DimensionValue;
  maxWidth?: DimensionValue;
  background?: WidgetBackground;
}

export type WidgetContentConfig = WidgetFrame & { type: 'CONTENT' } & (
    | { id: 'BUTTONS'; configuration: { buttons: WidgetButtonConfig[] } }
    | { id: 'DEALS'; configuration: WidgetDealsConfig }
    | { id: 'IMAGE'; configuration: WidgetImageConfig }
    | { id: 'LOCATIONS'; configuration: WidgetLocationsConfig }
    | { id: 'TEXT'; configuration: { text: WidgetTextConfig } }
  );

export interface WidgetSpacing {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

export interface WidgetDealsConfig {
  mode: 'CAROUSEL' | 'VERTICAL' | 'HORIZONTAL';
  filterByLocation?: boolean;
  screenFilter?: string;
  limit?: number;
}

export interface WidgetImageConfig {
  image: WidgetImageSource;
  fit?: 'NONE' | 'CONTAIN' | 'COVER' | 'FILL';
  width?: DimensionValue;
  height?: DimensionValue;
}

export interface WidgetLocationsConfig {
  /** 0 for all. */
  count?: number;
  sortMode?: string;
}

export type WidgetButtonConfig = {
  condition?: WidgetCondition;
  action?: WidgetAction;
  backgroundColor?: WidgetColor;
  textColor?: WidgetColor;
} & (
  | { type: 'TEXT'; text?: string; width?: DimensionValue; maxWidth?: DimensionValue }
  | { type: 'ICON'; icon?: string; iconColor?: WidgetColor; label?: string; size?: number }
);

export interface WidgetTextConfig {
  value?: string;
  size?: 'H1' | 'H2' | 'H3' | 'P' | number;
  color?: WidgetColor;
  bold?: boolean;
  align?: TextStyle['textAlign'];
  icon?: { id: string };
  action?: WidgetAction;
}

export type WidgetColor = 'PRIMARY' | 'SECONDARY' | { hexCode: string };

export interface WidgetBackground {
  type?: 'COLOR' | 'IMAGE';
  color?: WidgetColor;
  image?: WidgetImageSource;
  /** Of the page as a whole, its widgets included. Containers have none. */
  opacity?: number;
}

export interface WidgetImageSource {
  type: 'BRAND' | 'CATEGORY_RANDOM' | 'EXTERNAL';
  key?: string;
  category?: string;
  url?: string;
  overlay?: { color?: WidgetColor; opacity?: number };
}

export type WidgetHeaderFooterConfig =
  | { type: 'SINGLE_TEXT'; text?: WidgetTextConfig }
  | { type: 'MULTI_TEXT'; leftText?: WidgetTextConfig; rightText?: WidgetTextConfig };

export interface WidgetFloatingButtonConfig {
  type: 'ICON' | 'TEXT';
  icon?: string;
  label?: string;
  text?: string;
  action?: WidgetAction;
  backgroundColor?: WidgetColor;
  textColor?: WidgetColor;
}

type SingleValueTest = { operator: 'EQ' | 'NE'; value: string } | { operator: 'IN' | 'NIN'; values: string[] };

export type WidgetCondition =
  | ({ type: 'ACCOUNT_APPROACH' | 'ACCOUNT_TYPE' } & SingleValueTest)
  | { type: 'MEMBER' | 'IN_TRIAL'; value: boolean }
  | { type: 'SERVICES_AT_LOCATION'; operator: 'HAS_SOME' | 'HAS_ALL'; values: string[] }
  | { type: 'GROUP'; operator: 'AND' | 'OR'; conditions: WidgetCondition[] };

export type WidgetAction =
  | { type: 'EXTERNAL_LINK'; url?: string; urlType?: string; headerText?: string }
  | { type: 'IN_APP_LINK'; page?: string }
  | {
      type: 'SPECIAL_ACTION';
      action: 'RATE_THIS_APP' | 'START_A_WASH' | 'BECOME_A_MEMBER' | 'START_A_VACUUM';
    };
