/** What the road is drawn in. */
export const ROAD = { width: 1007, height: 508 };

export const LINE = {
  /** From the lower left along the bottom, up at the right, and back along the top. */
  d:
    'M7 404C60 470 180 503 310 503C480 503 660 490 800 465C920 443 1002 390 1002 305' +
    'C1002 170 900 17 785 17C720 17 670 62 600 62C500 62 400 69 300 69C220 69 180 4 120 4C90 4 60 10 34 23',
  fill: 'none',
  stroke: '#DCD4CA',
  strokeWidth: 8,
  strokeLinecap: 'round',
  strokeDasharray: '24 24',
} as const;
