import { networkInterfaces } from 'node:os'

/** Tells the player where the game is; also on other devices, if they are let in. */
export function tellAddress(address: string, host?: string): void {
  console.log(`The game runs at ${address} (Ctrl-C ends it)`)
  if (host !== '0.0.0.0') return
  for (const own of Object.values(networkInterfaces()).flat())
    if (own?.family === 'IPv4' && !own.internal)
      console.log(`For other devices: ${address.replace('localhost', own.address)}`)
}
