import type { StructInitBuff } from '@/staticdata/cells'
import { CSVPveBuffData } from '@/staticdata/skills'
import { PveActionControl } from '../PveActionControl'
import { PveRoleUtils } from '../PveRoleUtils'
import { transport } from '../seams/transport'
import { buffRecord } from '../skilleffect/effectRecords'
import { PveTowerControl } from '../tower/PveTowerControl'
import { isTower } from '../vos/roleKinds'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import type { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'
import type { IPveBuffable } from './IPveBuffable'
import { PveBuffControl } from './PveBuffControl'
import { PvePositionBuffControl } from './PvePositionBuffControl'

type Entries = readonly Readonly<StructInitBuff>[]

interface Gift {
  readonly buffId: number
  /** Absent: the piece itself. */
  readonly source?: VOTower
  readonly lifetime: number
}

/** Of these it also keeps what lasts for some seconds. */
const STRENGTH: readonly number[] = [BuffType.attackPercent, BuffType.attackSpeed]

/** Who gets the buff of an entry. In a list of auras, `giver` stands for the towers of the aura. */
const Receiver = { giver: 1, target: 2, object: 3 } as const

/** By `GivenBy`: a list with one of these is not told to the other client. Only tables of other servers have them. */
const UNTOLD_EFFECT_TYPES = [19, 32]

/** Hands out the buffs that the row of a skill lists. */
export class PveBuffUtils {
  /** Units that have left the battle get nothing. */
  static addBuffs(
    entries: Entries,
    object: IPveBuffable | undefined,
    source: VORole,
    target: VORole | undefined,
  ): void {
    for (let i = 0; i < entries.length; i++) {
      const { id, receiverType } = entries[i]
      let receiver: IPveBuffable | undefined
      if (receiverType === Receiver.giver) receiver = objectOf(source)
      else if (receiverType === Receiver.object) receiver = object
      else if (receiverType === Receiver.target) {
        receiver = target && objectOf(target)
        if (receiver) receiver.voRole.voParam = objectOf(source)?.voRole
      }
      PveBuffControl.getInstance().addBuff(id, receiver, receiver?.voRole, source)
    }
  }

  static addAura(entries: Entries, source: VOTower): void {
    for (const { id, receiverType, auraType } of entries) {
      if (receiverType !== Receiver.giver) continue
      // A copy: a buff's arrival may ask for towers too.
      for (const tower of [...PveTowerControl.getInstance().getTowersByAuraType(auraType, source)])
        PveBuffControl.getInstance().addBuff(id, tower, tower.voRole, source)
    }
  }

  /**
   * What a piece keeps that is about to be built anew: its shields, and the strength that it has earned or that others
   * of its camp have given it. What goes by its stars or its square isn't among that, and the square takes its own back.
   */
  static takeGifts(tower: VOTower): readonly Gift[] {
    PvePositionBuffControl.getInstance().removeTowerBuff(tower)
    return PveBuffUtils.giftsOn(tower)
  }

  private static giftsOn(tower: VOTower): Gift[] {
    const isGift = ({ isEndless, type, source, csvPveBuffData }: AbsPveBuff): boolean => {
      const { effectType, isSync, isDebuff } = csvPveBuffData
      if (!isTower(source) || source.campId !== tower.campId) return false
      if (effectType) return type === BuffType.shield
      return isEndless ? source !== tower || isSync : !isDebuff && STRENGTH.includes(type)
    }
    return PveBuffControl.getInstance()
      .getAllBuffByTarget(objectOf(tower))
      .filter(isGift)
      .map(({ buffId, lifetime, source }) => ({
        buffId,
        lifetime,
        source: source === tower ? undefined : (source as VOTower),
      }))
  }

  /** Gives the new piece what it hasn't got again by itself, and tells what that was. */
  static handOn(gifts: readonly Gift[], tower: VOTower): readonly Gift[] {
    if (!gifts.length) return gifts
    const present = PveBuffUtils.giftsOn(tower).map(({ buffId }) => buffId)
    const lacking = gifts.filter(({ buffId }) => {
      const at = present.indexOf(buffId)
      if (at >= 0) present.splice(at, 1)
      return at < 0
    })
    for (const { buffId, lifetime, source = tower } of lacking) {
      const buff = PveBuffControl.getInstance().addBuff(buffId, objectOf(tower), tower, source)
      if (buff) buff.lifetime = lifetime
    }
    return lacking
  }

  /** For buffs that the other client cannot know of by itself. */
  static addBuffsAndSync(
    buffIds: readonly number[],
    target: VOTower | undefined,
    source: VOTower | undefined,
  ): void {
    if (!buffIds.length || !target || !source) return
    const tower = PveTowerControl.getInstance().getTowerByGid(target.gid)
    for (const id of buffIds) PveBuffControl.getInstance().addBuff(id, tower, source, source)
    if (PveActionControl.getInstance().isSync(source.campId) && !buffIds.some(isUntold))
      transport.requestBattle_NoticeOtherEffect(buffIds.map(id => buffRecord([id], target, source)))
  }
}

function objectOf(role: VORole): IPveBuffable | undefined {
  return PveRoleUtils.getIBORole(role.roleType, role.gid)
}

function isUntold(buffId: number): boolean {
  return UNTOLD_EFFECT_TYPES.includes(CSVPveBuffData.getData(buffId)?.effectType ?? 0)
}
