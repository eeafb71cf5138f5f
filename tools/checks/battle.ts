import { readFile } from 'node:fs/promises'
import { relative } from 'node:path'
import { filesIn } from '../building/cache'
import { BATTLE } from './rooms'

/** What the simulation computes with although it stands elsewhere. */
const HELPERS = /^src\/utils\/(RandomSeed|PointCheat|DistanceUtils)\.ts$/

/** What would make a battle come out differently another time, or on another machine. */
const UNSURE: readonly (readonly [RegExp, string])[] = [
  [
    /\b(Date|performance|setTimeout|setInterval|requestAnimationFrame|DelayCall|ServerTimeControl)\b/,
    'battle time is `later`',
  ],
  [/\bMath\.random\b|\bRandomUtils\b/, 'draws come from `chance` or a `RandomSeed`'],
  [
    /\bMath\.(a?(sin|cos|tan)h?|atan2|pow|exp(m1)?|log\w*|hypot|cbrt)\b|\*\*/,
    'engines differ in its last digit',
  ],
  [/\blocaleCompare\b|\basync\b|\bPromise\b/, 'its order is not fixed'],
]

/** A line that only turns a picture says so: `angle` and `rotation` decide nothing. */
const LOOKS_ONLY = /\b(angle|rotation) = /

/** Comments and plain strings, which compute nothing. */
const WORDS = /\/\*[\s\S]*?\*\/|\/\/.*|'[^'\n]*'/g

export function unsureIn(file: string, text: string): string[] {
  if (/\.test\.ts$/.test(file) || !(BATTLE.test(file) || HELPERS.test(file))) return []
  const lines = text.replace(WORDS, words => words.replace(/.+/g, '')).split('\n')
  return lines.flatMap((line, i) =>
    UNSURE.flatMap(([pattern, why]) => {
      const found = pattern.exec(line)?.[0]
      const isAllowed = found === 'Math.atan2' && LOOKS_ONLY.test(line)
      return found && !isAllowed ? `${file}:${i + 1} uses ${found}: ${why}` : []
    }),
  )
}

/** Finds what keeps the same record from giving the same battle. */
export async function checkBattle(): Promise<string[]> {
  const files = (await filesIn('src')).filter(file => file.endsWith('.ts')).map(file => relative('.', file))
  const found = await Promise.all(files.map(async file => unsureIn(file, await readFile(file, 'utf8'))))
  return found.flat()
}
