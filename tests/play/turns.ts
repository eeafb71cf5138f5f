import { isAnybodyWaiting } from '../../server/net/turns'

/** Until the server has done all that waits for its turn. */
export async function turnsTaken(): Promise<void> {
  while (isAnybodyWaiting()) await new Promise(setImmediate)
}
