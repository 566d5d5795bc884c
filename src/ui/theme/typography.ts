const fonts = {
  spaceGrotesk: {
    light: 'spaceGroteskLight',
    normal: 'spaceGroteskRegular',
    medium: 'spaceGroteskMedium',
    semiBold: 'spaceGroteskSemiBold',
    bold: 'spaceGroteskBold',
  },
  helveticaNeue: {
    thin: 'HelveticaNeue-Thin',
    light: 'HelveticaNeue-Light',
    normal: 'Helvetica Neue',
    medium: 'HelveticaNeue-Medium',
  },
  courier: { normal: 'Courier' },
  sansSerif: { thin: 'sans-serif-thin', light: 'sans-serif-light', normal: 'sans-serif', medium: 'sans-serif-medium' },
  monospace: { normal: 'monospace' },
  /** The names stand one step above the faces, and `black` is lighter than `bold`. */
  manrope: { normal: 'Manrope-Medium', medium: 'Manrope-Bold', bold: 'Manrope-ExtraBold', black: 'Manrope-SemiBold' },
} as const;

export const typography = {
  fonts,
  primary: fonts.manrope,
  secondary: fonts.sansSerif,
  code: fonts.monospace,
} as const;
