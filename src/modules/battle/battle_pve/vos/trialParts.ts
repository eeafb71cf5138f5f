import { game } from '@/modules/utils/game'
import { extras } from '../../base/seams/extras'
import { parts } from '../../base/seams/parts'
import { transport } from '../../base/seams/transport'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { EquipOffer } from '../equip/EquipOffer'
import { VOPveEquipControl } from '../equip/VOPveEquipControl'
import { PveTrophyControl } from '../trophy/PveTrophyControl'
import { VOBattlePveFigthControl } from './VOBattlePveFigthControl'

// A roguelike battle computes, so its parts must be there without a display too: `PveControl` imports this file.

/** The fight value that adds a percent to the damage, and the most that it can add. */
const POWER_PER_PERCENT = 500
const MOST_PERCENT = 100

const bag = () => VOPveEquipControl.getInstance()
const trophies = () => PveTrophyControl.getInstance()
const run = () => VOBattlePveFigthControl.getInstance()
const isRoguelike = (): boolean => VOPveControl.getInstance().isRoguelikeMod()

parts.equipment = {
  begin() {
    if (isRoguelike()) bag().reset()
  },
  destroy() {
    bag().destroy()
    EquipOffer.getInstance().close()
  },
}

parts.trophies = {
  begin() {
    if (!isRoguelike()) return
    trophies().reset()
    run().reset()
  },
  refresh(elapsedMs) {
    if (isRoguelike()) run().refresh(elapsedMs)
  },
  destroy: () => trophies().destroy(),
}

game.offersMoreLevels = equipID => bag().m_moreLevelMap.has(equipID)
extras.addTrophies = (monster, count) => run().addSpAddByPosition(monster.x, monster.y, count)
extras.roguelikeLost = () => transport.requestRoguelikeEnd()
extras.outOfFightDamagePercent = () =>
  Math.min(
    VOPveControl.getInstance().m_playerInfoMe.roleInfo.fightPower ?? 0,
    POWER_PER_PERCENT * MOST_PERCENT,
  ) / POWER_PER_PERCENT
