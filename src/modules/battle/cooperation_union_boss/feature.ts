/*
 * Supplies the boss for the setup of three kinds of match. The functions are registered once and
 * read the match data only when called, so that data must have arrived by then.
 */
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { FightType } from '../base/fightTypes'

function guildBoss() {
  const data = VOGameMatchControl.getInstance().getUnionBossData()
  if (!data) return {}
  const { bossID, bossLevel, bossHP, bossMaxHP } = data
  // The setup takes plain numbers, so both life values are converted here.
  return { boss: { bossID, bossLevel, bossHP: bossHP.toNumber(), bossMaxHP: bossMaxHP.toNumber() } }
}

/** The match names the boss. */
export function plugIn(): void {
  matchHooks.setup[FightType.unionBoss] = guildBoss
  matchHooks.setup[FightType.unionWarBoss] = guildBoss
  matchHooks.setup[FightType.bountyBoss] = () => {
    const data = VOGameMatchControl.getInstance().getRewardBossData()
    return { boss: data && { bossID: data.bossID } }
  }
}
