import { filesLike } from '../building/inputs'
import { command, list, part, type Result } from '../testing/parts'
import { checkBattle } from './battle'
import { checkLoading } from './loading'
import { checkRooms } from './rooms'

/** What the sources alone can tell, once their views are written. */
export const checkSources = (): Promise<void>[] => [
  part('types', async () => withoutConsequences(await command('tsc', ['-p', '.']))),
  part('style', () => command('biome', ['check', '--colors=off'])),
  part('rooms', () => list(checkRooms(), checkBattle(), checkLoading())),
]

const LACKING = /guicode.* has no exported member (?:named )?'UI_(\w+)'/

/** Where a view could not be built, its panel is full of errors that say nothing of the panel: they are only counted. */
export function withoutConsequences({ details = '' }: Result): Result {
  const errors = details.split(/\n(?=\S)/)
  const fileOf = (error: string): string => error.split('(')[0]
  const isUnbuilt = (view?: string): boolean => !!view && filesLike(`content/ui/*/${view}.tsx`).length > 0
  const panels = new Set(errors.filter(error => isUnbuilt(LACKING.exec(error)?.[1])).map(fileOf))
  if (!panels.size) return { details }
  const own = errors.filter(error => !panels.has(fileOf(error)) && !error.startsWith('src/guicode/'))
  return {
    details: [...own, `and ${errors.length - own.length} more, since views could not be built`].join('\n'),
  }
}
