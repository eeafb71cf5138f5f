import { PTCL_T_Reconnect_Buff_Struct, type PTCL_T_Reconnect_Skill_Struct } from '@/modules/protocol/fight'
import { CSVPveBuffData } from '@/staticdata/skills'
import { campOfSide } from '../actions/acting'
import type { AbsPveBuff } from '../buff/AbsPveBuff'
import { BuffType, GivenBy } from '../buff/buffTypes'
import type { IPveBuffable } from '../buff/IPveBuffable'
import { PveBuffControl } from '../buff/PveBuffControl'
import { identityOf, restoreVOTower } from '../tower/building'
import { PveTowerControl } from '../tower/PveTowerControl'
import { isTower } from '../vos/roleKinds'
import type { VORole } from '../vos/VORole'

// A unit's skill clocks and buffs in a scene.

interface SkillClock {
  /** Absent where a skill can't be switched off. */
  readonly enable?: boolean
  getSkillData(): { readonly id: number }
  getSkillCurrentCDValue(): number
  /** Where that is not all that a scene tells. */
  readonly keptCD?: number
}

const typeOf = (buffId: number): number => CSVPveBuffData.getData(buffId)?.type ?? 0

/** What monsters shelter themselves with is kept, too. */
export const isOwnShelter = (type: number): boolean =>
  type === BuffType.untouchable || type === BuffType.immune

/** `cdtime` is how much of the cooldown has been counted. */
export const skillRecord = (clock: SkillClock): PTCL_T_Reconnect_Skill_Struct => ({
  skillID: clock.getSkillData().id,
  cdtime: clock.keptCD ?? clock.getSkillCurrentCDValue(),
  enable: clock.enable ?? true,
})

export function buffRecord({
  buffId,
  lifetime,
  source,
  fixedValue,
}: AbsPveBuff): PTCL_T_Reconnect_Buff_Struct {
  const record = new PTCL_T_Reconnect_Buff_Struct()
  record.buffID = buffId
  record.lifetime = lifetime
  record.value = fixedValue ?? 0
  if (!isTower(source)) return record
  if (PveTowerControl.getInstance().getTowerByGid(source.gid)) record.sourceGid = source.gid
  record.towerData = identityOf(source)
  return record
}

/**
 * A buff that the holder has got anew with its return only takes the time that was left. Answers with those that it
 * did not have.
 */
export function restoreBuffs(
  holder: IPveBuffable,
  records: readonly PTCL_T_Reconnect_Buff_Struct[],
  usualSource?: VORole,
): readonly AbsPveBuff[] {
  const buffs = PveBuffControl.getInstance()
  const present = [...buffs.getAllBuffByTarget(holder)]
  // An immune holder would refuse what it has had for longer.
  const immunities = records.filter(({ buffID }) => typeOf(buffID) === BuffType.immune)
  for (const record of [...records.filter(one => !immunities.includes(one)), ...immunities]) {
    const at = present.findIndex(buff => buff.buffId === record.buffID)
    const source = sourceOf(record, holder.voRole) ?? usualSource
    const buff =
      at < 0 ? buffs.addBuff(record.buffID, holder, source, source, true) : present.splice(at, 1)[0]
    if (!buff) continue
    buff.lifetime = record.lifetime
    if (record.value) buff.fixedValue = record.value
  }
  return present
}

/** The holder has just what the scene says. The battle may have gone on since that was written, and given it more. */
export function resetBuffs(
  holder: IPveBuffable,
  records: readonly PTCL_T_Reconnect_Buff_Struct[],
  usualSource?: VORole,
): void {
  for (const { type, gid, csvPveBuffData } of restoreBuffs(holder, records, usualSource))
    if (csvPveBuffData.effectType !== GivenBy.aura) PveBuffControl.getInstance().removeBuff(holder, type, gid)
}

/** The giver itself where it still stands, since some buffs end when it leaves; not another of its kind on its square. */
function sourceOf(
  { buffID, sourceGid, towerData }: PTCL_T_Reconnect_Buff_Struct,
  holder: VORole,
): VORole | undefined {
  const type = typeOf(buffID)
  const camp = campOfSide(towerData.roleIdentity)
  if (type === BuffType.untouchable || (!camp && type === BuffType.immune)) return holder
  if (!camp) return undefined
  const onItsSquare = PveTowerControl.getInstance().getVOTowerByPositionAndCamp(camp, towerData.posIndex)
  return sourceGid && onItsSquare?.heroID === towerData.heroID ? onItsSquare : restoreVOTower(towerData)
}
