import { command, list, part } from '../parts'
import { checkBattle } from './battle'
import { checkLoading } from './loading'
import { checkRooms } from './rooms'

/** What the sources alone can tell, once their views are written. */
export const checkSources = (): Promise<void>[] => [
  part('types', () => command('tsc', ['-p', '.'])),
  part('style', () => command('biome', ['check', '--colors=off'])),
  part('rooms', () => list(checkRooms(), checkBattle(), checkLoading())),
]
