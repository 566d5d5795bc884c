/** Picture addresses of the service name no size: it is asked for by width, and the height follows. */
export const toImageURI = (address: string, width: number): string =>
  address.replaceAll('_width_x_height_', `${width}x0`);
