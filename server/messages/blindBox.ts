import { activity } from '@/modules/protocol/activity'
import { luckystar } from '@/modules/protocol/luckystar'
import { FIGURE_MAIL, series } from '../../content/blindBox'
import { dice } from '../dice'
import { answeringIn } from '../events/runs'
import type { Feature } from '../features'
import { addLast } from '../history'
import { kept } from '../kept'
import { sendMail } from '../mailbox'
import { tell } from '../roles'

// The boxes are a board like the others (`eventLayerDraw.ts`). Each figure that comes out of one gets a code.

const SIGNS = [...'ABCDEFGHJKLMNPQRSTUVWXYZ23456789']

/** They outlast the round in which they were won: so many of them. */
const MOST_CODES = 300
const codes = kept('figure codes', (): { activityID: number; showID: number; prizeKey: string }[] => [])

const block = (): string => Array.from({ length: 4 }, () => dice.anyOf(SIGNS)).join('')

const messages = answeringIn('LAYER_POS_LUCKDRAW', activity, {
  __cs__p_activity_blindboxsyncdata: (_, role, run) => ({
    prizes: codes(role).filter(({ activityID }) => activityID === run.id),
  }),
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'gained') return
    const won = series
      .flatMap(({ id, figures }) => figures.map(figure => ({ activityID: id, ...figure })))
      .find(({ id }) => id === deed.item)
    if (!won) return
    const { activityID, name } = won
    const figure = { activityID, showID: deed.item, prizeKey: [block(), block(), block()].join('-') }
    addLast(codes(role), figure, MOST_CODES)
    tell(role, luckystar.Role_GainLimitBox, { activityID, prizes: [figure] })
    // The page with the codes closes with its event.
    sendMail(role, { mailID: FIGURE_MAIL, values: [name, figure.prizeKey] })
  },
}
