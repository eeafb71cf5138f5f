import { FightType } from '../src/modules/battle/base/fightTypes'
import type { Drop } from '../src/modules/item_datas/itemKinds'
import type { TaskRule } from './tasks'

/** What the tasks of festivals ask for. `type` leads to where it is done; the word is `task_aim_<name>`. */
const AIMS = {
  come: { counts: { deed: 'came' } },
  fight: { counts: { deed: 'fought' }, type: 45 },
  win: { counts: { deed: 'won', where: { fightType: FightType.ladder } }, type: 45 },
  cooperate: { counts: { deed: 'fought', where: { fightType: FightType.cooperation } }, type: 21 },
  summon: { counts: { deed: 'summoned' }, type: 45 },
  merge: { counts: { deed: 'merged' }, type: 45 },
  raise: { counts: { deed: 'raisedHero' }, type: 8 },
  open: { counts: { deed: 'openedChest' }, type: 6 },
} as const satisfies Record<string, Partial<TaskRule>>

export type FestivalAim = keyof typeof AIMS

export const festivalTask = (
  id: number,
  aim: FestivalAim,
  finishCount: number,
  ...prize: Drop[]
): TaskRule => ({
  id,
  order: id,
  finishCount,
  prize,
  info2: `task_aim_${aim}`,
  ...AIMS[aim],
})
