import type { Picture } from '#views'
import { boot, hand, torso } from '../skeletons/limbs'
import { peopleFaces, PLAYER_SKIN as SKIN } from '../skeletons/peopleFaces'
import { theme } from '../theme'
import { line, painted } from './lit'
import { moved } from './strokes'
import { darker, picture } from './svg'

type Sex = 'man' | 'woman'

const LEATHER = '#8a5a34'
const pair = (shape: string) => `${shape}<g transform="translate(140 0) scale(-1 1)">${shape}</g>`

/** Drawn so much larger than home needs it, since the closet shows it large. */
const LARGER = 1.5

/** Of a figure that is 140 by 190. */
const drawn = (key: string, height: number, body: string): Picture =>
  picture(key, 140 * LARGER, height * LARGER, `<g transform="scale(${LARGER})">${body}</g>`)

const belt = `<path d="M40 126Q70 131 100 126V134Q70 139 40 134z" fill="${LEATHER}"/><rect x="64" y="127" width="12" height="10" rx="2.5" fill="${theme.tints.gold[0]}"/>`

/** The player's body in the plain clothes of a beginner. What is worn comes between it and the head, and covers them. */
export const roleBody = (): Picture =>
  drawn(
    'role-body',
    190,
    pair(line('M79 150V164', 9, darker(SKIN, 0.08)) + moved(boot(LEATHER, 3), 80, 172, 1.05)) +
      painted('M53 134H87L88 155C84 157 77 157 73 155L70 147 67 155C63 157 56 157 52 155z', '#3f62b8') +
      pair(line('M86 107L100 126', 11, SKIN) + moved(hand(SKIN), 102, 130, 1.1)) +
      torso(
        theme.tints.red[1],
        'M58 97C50 99 50 107 53 115 54 124 54 134 52 141 62 146 78 146 88 141 86 134 86 124 87 115 90 107 90 99 82 97 76 94 64 94 58 97z',
        belt,
      ),
  )

export const HEAD_HEIGHT = 106
export const roleHead = (sex: Sex): Picture =>
  drawn(`role-head-${sex}`, HEAD_HEIGHT, moved(peopleFaces[sex](), 70, 102, 1.25))
