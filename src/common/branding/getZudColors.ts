import { darken, lighten } from './colorOperations';
import { EkColors } from './EkColors';
import { getReadableTextColor } from './getReadableTextColor';

export type ZudColors = ReturnType<typeof getZudColors>;

/**
 * Every named colour of the screens, from the three colours of a tenant's theme. Give colours in
 * their long form (`normalizeHexString`): no readable text colour is found for short ones.
 */
export function getZudColors(primary: string, accent: string, info: string) {
  return {
    disabled: EkColors.disabled,
    gray900: EkColors.gray900,
    gray800: EkColors.gray800,
    gray700: EkColors.gray700,
    gray600: EkColors.gray600,
    gray500: EkColors.gray500,
    gray400: EkColors.gray400,
    gray300: EkColors.gray300,
    gray200: EkColors.gray200,
    gray100: EkColors.gray100,
    borderGray: EkColors.borderGray,
    error: EkColors.error,
    errorLight: EkColors.errorLight,
    errorDark: EkColors.errorDark,
    successLight: EkColors.successLight,
    success: EkColors.sucess,
    successDark: EkColors.successDark,
    warning: EkColors.warning,
    warningDark: EkColors.warningDark,
    warningLight: EkColors.warningLight,
    information: EkColors.information,
    offWhite: EkColors.offWhite,
    white: '#FFF',
    black: '#000',
    text: '#000',
    purple: EkColors.purple,
    yellow: EkColors.yellow,
    primary,
    primaryDark: darken(primary, 0.1),
    primaryLight: lighten(primary, 0.25),
    primaryLight2: lighten(primary, 0.35),
    primaryMedium: lighten(primary, 0.15),
    primaryMedium2: lighten(primary, 0.2),
    primaryBackground: lighten(primary, 0.95),
    primaryBackground2: lighten(primary, 0.97),
    primaryLoading: lighten(primary, 0.6),
    notification: lighten(primary, 0.25),
    accent,
    accentLight: lighten(accent, 0.35),
    accentDark: darken(accent, 0.1),
    accentLoading: lighten(accent, 0.6),
    info,
    blueBackground: '#E3F2FD',
    blueBorder: '#2196F3',
    blueText: '#1565C0',
    transparentBlack: '#00000000',
    primaryContainer: primary,
    onPrimaryContainer: getReadableTextColor(primary),
    secondaryContainer: accent,
    onSecondaryContainer: getReadableTextColor(accent),
    tertiaryContainer: info,
    onTertiaryContainer: getReadableTextColor(info),
    grayLighter: EkColors.lighterGray,
    grayLight: EkColors.lightGray,
    grayMedium: EkColors.mediumGray,
    grayMedium2: EkColors.mediumGray02,
    gray: EkColors.gray,
    grayDark: EkColors.darkGray,
  };
}
