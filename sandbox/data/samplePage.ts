import { EBrandingImage, EWashTypeServices } from '@/common';
import type { WidgetPageConfig } from '@/customer/widget-pages/WidgetPageConfig';

/** A tab as a tenant may put it together itself, with a part of each kind. */
export const SAMPLE_PAGE: WidgetPageConfig = {
  background: { type: 'COLOR', color: { hexCode: '#eef6fa' } },
  floatingButton: { type: 'ICON', icon: 'car-wash', label: 'Wash now', action: special('START_A_WASH') },
  widgets: [
    {
      type: 'CONTAINER',
      id: 'STATIC',
      background: {
        type: 'IMAGE',
        image: { type: 'CATEGORY_RANDOM', category: 'Home Screen', overlay: { opacity: 0.3 } },
      },
      padding: { top: 24, bottom: 24, left: 16, right: 16 },
      widgets: [
        {
          type: 'IF_ELSE',
          test: { type: 'MEMBER', value: true },
          truthy: [text('Good to see you, member!')],
          falsy: [text('Summer is better as a member')],
        },
      ],
    },
    {
      type: 'CONTENT',
      id: 'BUTTONS',
      margin: { top: 16 },
      configuration: {
        buttons: [
          { type: 'ICON', icon: 'car-wash', label: 'Wash', action: special('START_A_WASH') },
          {
            type: 'ICON',
            icon: 'vacuum',
            label: 'Vacuum',
            condition: { type: 'SERVICES_AT_LOCATION', operator: 'HAS_SOME', values: [EWashTypeServices.Vacuum] },
            action: special('START_A_VACUUM'),
          },
          { type: 'ICON', icon: 'email', label: 'News', action: { type: 'IN_APP_LINK', page: 'MessagesMore' } },
        ],
      },
    },
    {
      type: 'CONTENT',
      id: 'BUTTONS',
      margin: { top: 16, left: 16, right: 16 },
      condition: { type: 'MEMBER', value: false },
      configuration: { buttons: [{ type: 'TEXT', text: 'Become a member', action: special('BECOME_A_MEMBER') }] },
    },
    {
      type: 'CONTENT',
      id: 'DEALS',
      header: {
        type: 'MULTI_TEXT',
        leftText: { value: 'Deals' },
        rightText: { value: 'All', size: 'P', color: 'SECONDARY', action: { type: 'IN_APP_LINK', page: 'Deals' } },
      },
      configuration: { mode: 'HORIZONTAL', limit: 3 },
    },
    {
      type: 'CONTAINER',
      id: 'CARD',
      padding: { top: 16, left: 16, right: 16 },
      widgets: [
        {
          type: 'CONTENT',
          id: 'IMAGE',
          configuration: { image: { type: 'BRAND', key: EBrandingImage.BrandLogo }, width: '60%', fit: 'CONTAIN' },
        },
      ],
    },
    {
      type: 'CONTENT',
      id: 'LOCATIONS',
      margin: { top: 16 },
      header: { type: 'SINGLE_TEXT', text: { value: 'Near you', icon: { id: 'map-marker' } } },
      configuration: { count: 2 },
    },
  ],
};

type SpecialAction = 'RATE_THIS_APP' | 'START_A_WASH' | 'BECOME_A_MEMBER' | 'START_A_VACUUM';

function special(action: SpecialAction) {
  return { type: 'SPECIAL_ACTION', action } as const;
}

function text(value: string) {
  const look = { size: 'H2', bold: true, align: 'center', color: { hexCode: '#063f5c' } } as const;
  return { type: 'CONTENT', id: 'TEXT', configuration: { text: { value, ...look } } } as const;
}
