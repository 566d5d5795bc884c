import { permissions } from '../permissions';

/** One that was never asked for is asked for here. After a refusal Android would ask again with every attempt. */
export async function hasMicrophone(): Promise<boolean> {
  const known = await permissions.readMicrophone();
  return (known === 'undecided' ? await permissions.askMicrophone() : known) === 'granted';
}
