import { single } from '@/utils/single'
import { chance } from '../../base/chance'
import { VOPvePoolControl } from '../drop/pool/VOPvePoolControl'
import type { VOPvePoolItem } from '../drop/pool/VOPvePoolItem'
import { PveTrophyControl } from '../trophy/PveTrophyControl'
import { trialHud } from '../vos/trialHud'
import { VOBattlePveFigthControl } from '../vos/VOBattlePveFigthControl'
import { VOPveEquipControl } from './VOPveEquipControl'

const OFFERED = 3
/** The source of the strength limits that chosen pieces bring. */
const CHOSEN = 1

/** The pieces among which the player chooses after a trophy level. */
export class EquipOffer {
  static readonly getInstance = single(() => new EquipOffer())

  /** Empty while there is nothing to choose. */
  equipIds: readonly number[] = []

  /** By weight, and none twice. Those of `avoided` come only where there are no others. */
  open(avoided: readonly number[] = []): void {
    const candidates = VOPvePoolControl.getInstance().getEquipVOPoolArray()
    const fresh = candidates.filter(({ equipId }) => !avoided.includes(equipId))
    const seen = candidates.filter(({ equipId }) => avoided.includes(equipId))
    const drawn: number[] = []
    for (const left of [fresh, seen]) while (left.length && drawn.length < OFFERED) drawn.push(takeOne(left))
    this.equipIds = drawn
    trialHud.offerChanged()
  }

  drawAgain(): void {
    const run = VOBattlePveFigthControl.getInstance()
    if (!this.equipIds.length || run.refreshTimes <= 0) return
    run.refreshTimes--
    this.open(this.equipIds)
  }

  choose(equipId: number): void {
    if (!this.equipIds.includes(equipId)) return
    this.close()
    VOPveEquipControl.getInstance().addEquip(CHOSEN, equipId)
    // What was left over may be another level.
    PveTrophyControl.getInstance().addExp(0)
    if (!this.equipIds.length) trialHud.offerChanged()
  }

  close(): void {
    this.equipIds = []
  }
}

function takeOne(left: VOPvePoolItem[]): number {
  let lot = chance.random() * left.reduce((sum, { weight }) => sum + weight, 0)
  let at = 0
  while (at < left.length - 1 && lot >= left[at].weight) lot -= left[at++].weight
  return left.splice(at, 1)[0].equipId
}
