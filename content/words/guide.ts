import { guideLevels } from '../guide'
import type { Numbers } from '../numbers'

const [, { prize: second }, { prize: third }] = guideLevels

export default {
  gold: second[0].dropNum,
  cards: second[1].dropNum,
  diamonds: third[0].dropNum,
} satisfies Numbers
