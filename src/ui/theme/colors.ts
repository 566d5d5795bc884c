/** The palette. A larger shade is not always a darker one; screens use the shades by name. */
export const colors = {
  deepDumping: '#9B461A',
  background: {
    50: '#F2ECE4',
    100: '#FFF1DE',
    200: '#F8E7CF',
    300: '#E4D3BC',
    400: '#957D5B',
    500: '#F7F2EF',
  },
  primary: {
    100: '#FFF0E6',
    500: '#FF6D03',
  },
  secondary: '#9B461A',
  gray: {
    50: '#F9FAFB',
    100: '#F3F4F6',
    150: '#E2E8F0',
    200: '#EDF2F7',
    300: '#D1D5DB',
    400: '#9CA3AF',
    500: '#6B7280',
    600: '#718096',
    700: '#4A5568',
    800: '#1F2937',
    900: '#111827',
    1000: '#1A202C',
  },
  border: '#DAD4CD',
  blue: '#2971F0',
  bluer: {
    100: 'rgba(41, 113, 240, 0.1)',
    500: '#2971F0',
    600: '#007AFF',
  },
  white: 'white',
  green: {
    200: '#C0DEAE',
    500: '#48BB78',
    600: '#38A169',
    700: '#48BB78',
  },
  chartreuse: '#A1CA38',
  indigo: {
    600: '#5A67D8',
  },
  purple: {
    600: '#805AD5',
    700: '#6B46C1',
  },
  yellow: '#FFB700',
  red: {
    100: '#E53E3E1A',
    600: '#E53E3E',
    700: '#B42318',
  },
  transparent: 'rgba(0, 0, 0, 0)',
  dark: '#313955',
} as const;

/** The name by which screens know the palette. */
export const COLOR = colors;
