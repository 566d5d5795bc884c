import { networkInterfaces } from 'node:os';

/** `PHONES=1` opens the service to the local network. */
export const servesPhones = (): boolean => process.env.PHONES === '1';

/** Where to listen. IPv4 alone gives each caller one spelling. */
export const listeningAddress = (): string => (servesPhones() ? '0.0.0.0' : '127.0.0.1');

/** The machine's own addresses in its networks, with the names of these; none unless phones are served. */
export const networkAddresses = (): { network: string; address: string }[] =>
  Object.entries(servesPhones() ? networkInterfaces() : {}).flatMap(([network, addresses = []]) =>
    addresses
      .filter(({ family, internal }) => family === 'IPv4' && !internal)
      .map(({ address }) => ({ network, address })),
  );
