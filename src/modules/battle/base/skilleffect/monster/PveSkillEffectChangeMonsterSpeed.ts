/*
 * Recomputes the speed buff on monsters from the merge levels of the pieces that carry this
 * effect. `check` first decides whether there is anything to do, then takes one of two ways: in
 * versus battles for the single camp passed in `extData`, otherwise for all monsters at once. Both
 * ways swap the old buff for the one of the current level, refresh the map effect, and hand the
 * number on the hero's badge to effects of type `speedLevel`.
 */
import { setting } from '@/modules/utils/setting'
import { TowerMixLvBuffGropeTableData } from '@/staticdata/towers'
import { GivenBy } from '../../buff/buffTypes'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { CAMPS } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { showOnBadge } from '../../showOnBadge'
import { effects } from '../../tower/asking'
import type { BOTower } from '../../tower/BOTower'
import type { VOBattleHero } from '../../vos/VOBattleHero'
import type { VOMonster } from '../../vos/VOMonster'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsSkillEffect } from '../AbsSkillEffect'
import { EffectType } from '../effectTypes'
import { monstersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs, holderOf, piecesOf, playerOfCamp } from '../pieces'

const SPEED_ATTRIBUTE = 6

/** The merge levels of its carriers change the speed of all monsters: in versus battles the rival's, else everybody's. */
export class PveSkillEffectChangeMonsterSpeed extends AbsSkillEffect {
  check(): void {
    const battle = VOPveControl.getInstance()
    const map = PveMapControl.getInstance()
    // It is asked at every build, and most battles never have a carrier.
    const isInPlay =
      map.speedSkillUI ||
      effects().getBoTowerFormSkillTypeAll(this.type) ||
      effects().getBoTowerFormSkillTypeAll(EffectType.lichKingSlows)
    if (battle.isGuideMod() || !isInPlay) return
    map.addSkillSpeedMapEffect()
    if (battle.isBattleMod()) this.inVersus(this.extData as number)
    else this.together()
  }

  private inVersus(camp: number): void {
    const level = effects().getHeroMixLvFormSkillType(this.type, camp)
    const monsters = monstersOn(PveMonsterControl.getInstance().getCampIdMonster(camp))
    // The buff row is looked up by the full level; only the number shown below is capped.
    replaceBuffs(
      monsters,
      TowerMixLvBuffGropeTableData.getData(level)?.battleBuffId,
      effects().getBoTowerFormSkillType(this.type, camp),
    )
    // With a limit of 10, level 14 shows 10 and level 7 shows 7.
    const shown = Math.min(level, setting('battle_change_monster_speed_limit_battle'))
    this.passOn(this.showBadge(camp, shown), shown)
    PveMapControl.getInstance().refreshSpeedMapEffectForBattle()
  }

  private together(): void {
    const level = effects().getHeroMixLvFormSkillTypeAll(this.type)
    replaceBuffs(
      monstersOn(),
      TowerMixLvBuffGropeTableData.getData(level)?.cooperationBuffId,
      effects().getBoTowerFormSkillTypeAll(this.type),
    )
    PveMapControl.getInstance().refreshSpeedMapEffectForCooperation()
    // Outside cooperation the monsters have their buffs by now, but no badge is shown and nothing
    // is passed on.
    if (!VOPveControl.getInstance().isCooperationMod()) return
    const shown = CAMPS.map(camp => {
      // Equipment makes carriers of others, too, to whom the attribute means something else.
      const hero = playerOfCamp(camp).getBattleHeroBySkillEffect(this.type)
      const piece = hero && piecesOf(camp).find(({ heroID }) => heroID === hero.heroID)
      const each = piece?.getCurrentAttributeByType(SPEED_ATTRIBUTE) ?? 0
      // The setting is a lower bound here: if it were -30, level 4 at -10 each would make -40 and
      // show -30.
      return Math.trunc(Math.max(setting('battle_change_monster_speed_limit_Cooperation'), level * each))
    })
    const [own, other] = CAMPS.map((camp, i) => this.showBadge(camp, shown[i]))
    // One hero is enough to pass it on, so the second camp's steps in only where the first has
    // none. The value is the lower of the two camps'.
    this.passOn(own ?? other, Math.min(...shown))
  }

  /** On the card of the deck's hero that has this effect, which it gives back. */
  private showBadge(camp: number, value: number): VOBattleHero | undefined {
    const hero = playerOfCamp(camp).getBattleHeroBySkillEffect(this.type)
    if (hero) showOnBadge(camp, hero.heroID, value)
    return hero
  }

  private passOn(hero: VOBattleHero | undefined, value: number): void {
    if (hero) effects().checkByVOBattleHero(undefined, undefined, hero, EffectType.speedLevel, value, hero)
  }
}

function replaceBuffs(
  monsters: readonly VOMonster[],
  buffId: number | undefined,
  giver: BOTower | undefined,
): void {
  for (const monster of monsters) {
    // Removal comes first and needs no new buff: without a row for the level or without a giver,
    // the monsters just lose the old one.
    PveBuffControl.getInstance().removeAllBuffFormEffectType(holderOf(monster), GivenBy.pace)
    if (buffId && giver) giveBuffs(monster, [buffId], giver.voRole)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectChangeMonsterSpeed, [EffectType.monsterSpeed])
