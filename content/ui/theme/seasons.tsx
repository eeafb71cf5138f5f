import type { ComponentOptions } from '#views'
import { seasons } from '../../seasons'
import { facesBy } from './events'

/** For `eventPage`: what belongs to a season wears its colour and its sign, and its hero is there. `more` are the page's other controllers. */
export const seasonFaces = (more: ComponentOptions['controllers']) =>
  facesBy(
    'season',
    Object.fromEntries(
      seasons.map(({ id, drawing, colour, hero }) => [
        `season ${id}`,
        { colour, host: hero, picture: drawing, motif: ['star', 'sparkles'] as const },
      ]),
    ),
    more,
  )
