/** Under the signs of a tile's buttons: a camera may show anything behind them. */
export const onPicture = { backgroundColor: 'rgba(0, 0, 0, 0.5)' };
