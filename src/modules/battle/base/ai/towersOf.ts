import { PveTowerControl } from '../tower/PveTowerControl'
import type { VOTower } from '../vos/VOTower'

/** What a robot sees on its board, the oldest tower first. */
export const towersOf = (camp: number): VOTower[] =>
  PveTowerControl.getInstance()
    .getTowerDic()
    .list.filter(tower => tower.voRole.campId === camp && !tower.isRemove)
    .map(tower => tower.voRole)
