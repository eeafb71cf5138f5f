/*
 * Builds, ticks and removes the trainers of the camps, and hands a trainer's lasting buff on to
 * towers. A build takes the player's data and the avatar's place on the map, seeds the record,
 * registers the trainer and then applies attributes and skills. Map and player info must therefore
 * be ready before `begin`. Removal takes the trainer's buffs along.
 */
import { single } from '@/utils/single'
import { VOStrongExtAttributeControl } from '../../battle_pve/ext_attr/VOStrongExtAttributeControl'
import { VOStrongExtSkillControl } from '../../battle_pve/ext_skill/VOStrongExtSkillControl'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { ITick } from '../ITick'
import { CAMPS } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { PveTowerControl } from '../tower/PveTowerControl'
import { Units } from '../Units'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import type { VOTower } from '../vos/VOTower'
import { VOTrainer } from '../vos/VOTrainer'
import { BOTrainer } from './BOTrainer'

/** Keeps one trainer for each camp that brings one. Its skills come from the camp's strength limits. */
export class PveTrainerControl implements ITick {
  static readonly getInstance = single(() => new PveTrainerControl())

  /** By camp. */
  private readonly _boTrainerDic = new Units<BOTrainer>()

  begin(): void {
    for (const camp of CAMPS) this.buildTrainer(camp)
  }

  buildTrainer(camp: number): void {
    const place = PveMapControl.getInstance().getPlayerAvatar(camp)
    const { roleInfo, homeaway } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    // This comes before the check below, so a camp that no longer brings a trainer does not keep
    // its old one.
    this.removeTrainer(camp)
    if (!place || !roleInfo.trainerData) return
    const record = new VOTrainer(roleInfo.trainerData)
    Object.assign(record, { x: place.x, y: place.y, campId: camp, homeaway, gid: PveIDUtils.getIDRole() })
    // `reseed` reads `homeaway`, so it has to follow the assignment above.
    reseed(record)
    this._boTrainerDic.add(camp, new BOTrainer(record))
    // Attributes go before skills: a skill clock reads its cooldown once, when it is built, and
    // would miss an attribute set later.
    VOStrongExtAttributeControl.getInstance().setExtAttributeByTrainer(record)
    VOStrongExtSkillControl.getInstance().setExtSkillByTrainer(record)
  }

  getTrainerByCamp(camp: number): BOTrainer | undefined {
    return this._boTrainerDic.get(camp)
  }

  getTrainerDic(): readonly BOTrainer[] {
    return this._boTrainerDic.list
  }

  refresh(elapsedMs: number): void {
    const trainers = this._boTrainerDic.list
    for (let i = 0; i < trainers.length; i++) trainers[i].refresh(elapsedMs)
  }

  resetTrainerSeed(): void {
    // Trainers stay as they are and only get their seeds anew, along with a reset of the seed map.
    for (const { voRole } of this.getTrainerDic()) reseed(voRole)
  }

  /** A new tower gets what the trainer's lasting buff hands on, and so does the trainer. */
  checkTrainerBuffTowerAddBuff(tower: VOTower, buffType: number): void {
    const buffs = PveBuffControl.getInstance()
    const trainer = this.getTrainerByCamp(tower.campId)
    // Only the first buff found counts, and its `paramInt` is the id of the buff to hand on. A 0
    // there, like no buff at all, ends the method.
    const buffId = buffs.checkRoleBuff(buffType, trainer)?.[0].csvPveBuffData.paramInt
    if (!trainer || !buffId) return
    // Each receiver is passed as its own source as well, so the tower's buff is not tied to the
    // trainer here.
    buffs.addBuff(buffId, PveTowerControl.getInstance().getTowerByGid(tower.gid), tower, tower)
    buffs.addBuff(buffId, trainer, trainer.voRole, trainer.voRole)
  }

  removeTrainer(camp: number): void {
    const trainer = this.getTrainerByCamp(camp)
    // The buffs are taken off while the trainer can still be looked up by its camp.
    if (trainer) PveBuffControl.getInstance().removeAllBuff(trainer)
    this._boTrainerDic.remove(camp)
  }

  destroy(): void {
    for (const camp of CAMPS) this.removeTrainer(camp)
  }
}

/** By its side, which both clients name alike. */
function reseed(trainer: VOTrainer): void {
  trainer.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByIndex(trainer.homeaway)
  trainer.resetRandomSeedMap()
}
