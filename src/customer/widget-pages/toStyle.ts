import type { WidgetSpacing } from './WidgetPageConfig';

export const toPadding = (space?: WidgetSpacing | null) => ({
  paddingTop: space?.top,
  paddingBottom: space?.bottom,
  paddingLeft: space?.left,
  paddingRight: space?.right,
});

export const toMargin = (space?: WidgetSpacing | null) => ({
  marginTop: space?.top,
  marginBottom: space?.bottom,
  marginLeft: space?.left,
  marginRight: space?.right,
});
