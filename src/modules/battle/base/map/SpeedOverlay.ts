import { TowerMixLvBuffGropeTableData } from '@/staticdata/towers'
import { Camp, Side } from '../kinds'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { VOPveControl } from '../vos/VOPveControl'

type OverlayItem = 'PvpBattleMapSpeedDown' | 'PvpHuntingMapSpeedUp' | 'PvpCBattleMapSpeedUp'

/** What the map shows of changed monster speeds: the view's name, its pages, and how fast its animations run. */
export class SpeedOverlay {
  /** Versus: 1 the other camp has such a hero, 2 the own one, 3 both. Else 1 if anybody has. */
  has_type = 0
  /** The same for the aura, but there 1 is the own camp. */
  exists = 0
  isIdentity = 0
  isUnionBoss = 0
  /** Of the animations "me_effect", "other_effect" and "map_effect". */
  readonly timeScale = { me: 1, other: 1, map: 1 }

  constructor(readonly item: OverlayItem) {}

  static forThisBattle(): SpeedOverlay | undefined {
    const battle = VOPveControl.getInstance()
    if (battle.isBattleMod()) return new SpeedOverlay('PvpBattleMapSpeedDown')
    if (!battle.isCooperationMod()) return undefined
    return new SpeedOverlay(battle.isRace() ? 'PvpHuntingMapSpeedUp' : 'PvpCBattleMapSpeedUp')
  }

  /** A hero acts on the other camp's path. */
  refreshForBattle(): void {
    const [own, other] = [levelOf(Camp.own), levelOf(Camp.other)]
    this.has_type = (own > 0 ? 2 : 0) + (other > 0 ? 1 : 0)
    const ownScale = own > 0 ? scaleOf(own) : this.timeScale.other
    const otherScale = other > 0 ? scaleOf(other) : this.timeScale.me
    if (ownScale !== undefined && otherScale !== undefined) {
      this.timeScale.other = ownScale
      this.timeScale.me = otherScale
    }
    this.exists = (hasAura(Camp.own) ? 1 : 0) + (hasAura(Camp.other) ? 2 : 0)
  }

  refreshForCooperation(): void {
    const battle = VOPveControl.getInstance()
    const level = levelOf(Camp.own) + levelOf(Camp.other)
    this.has_type = level > 0 ? 1 : 0
    this.exists = PveSkillEffectControl.getInstance().getBoTowerFormSkillTypeAll(EffectType.lichKingSlows)
      ? 1
      : 0
    if (this.item === 'PvpHuntingMapSpeedUp') {
      this.isIdentity = battle.getHomeAway() === Side.home ? 1 : 0
      return
    }
    this.isUnionBoss = battle.isUnionBoss() ? 1 : 0
    if (level > 0) this.timeScale.map = scaleOf(level) ?? this.timeScale.map
  }
}

const levelOf = (camp: number): number =>
  PveSkillEffectControl.getInstance().getHeroMixLvFormSkillType(EffectType.monsterSpeed, camp)

const hasAura = (camp: number): boolean =>
  !!PveSkillEffectControl.getInstance().getBoTowerFormSkillType(EffectType.lichKingSlows, camp)

const scaleOf = (level: number): number | undefined => TowerMixLvBuffGropeTableData.getData(level)?.timeScale
