import { GUILD_DAYS } from '../../src/modules/activity_god_and_demon/godRules'
import type { Numbers } from '../numbers'
import { duels } from '../tables/matchEvents'

export default {
  tickets: duels.rows[0].initItems![0].dropNum,
  guildDays: GUILD_DAYS,
} satisfies Numbers
