import { Sprite } from '@/engine/Sprite'
import {
  UI_ItemHeroCloneCD,
  UI_ItemHeroGrowUpCD,
  UI_ItemToowerCombos,
  UI_ItemTowerEnergy,
} from '@/guicode/viewuicode/game_pve'
import type { UIObject } from '@/uikit/UIObject'
import { StringUtils } from '@/utils/StringUtils'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { EffectType } from '../skilleffect/effectTypes'
import type { BOTower } from '../tower/BOTower'
import type { TowerSkillRefresher } from '../tower/TowerSkillRefresher'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { BattleFrames } from './BattleFrames'

/** The effects whose skill's clock shows as a bar: on pieces of both camps, and on own pieces only. */
const BARS = {
  growUp: {
    both: [EffectType.growsUp, EffectType.turnsIntoHero],
    own: [EffectType.growsUpWithOdds, EffectType.vampireSkill],
  },
  increaseLv: { both: [], own: [EffectType.growsHigher] },
  clone: { both: [EffectType.summonsInTime], own: [EffectType.gourd] },
} as const
type Bar = (typeof BARS)[keyof typeof BARS]

/** Above the feet, where the first gauge stands; further ones stand below it. */
const TOP = 78
const LINE = 13

/** The bars and counters that the pieces of some heroes wear. Most wear none, so each is made when it is needed. */
export class TowerGauges extends Sprite implements ITick {
  private readonly views: UIObject[] = []
  /** One for each gauge that follows the tower by itself. */
  private readonly updates: (() => void)[] = []
  private m_itemEnergy: UI_ItemTowerEnergy | undefined
  private tower: VOTower | undefined

  reset(bo: BOTower): void {
    const tower = bo.voRole
    this.tower = tower
    this.touchable = false
    for (const name of ['growUp', 'increaseLv'] as const)
      if (clockOf(bo, BARS[name])) this.addGrowUpBar(timeLeftOf(bo, BARS[name]), name)
    const cloning = clockOf(bo, BARS.clone)
    if (cloning) this.addCloneBar(timeLeftOf(bo, BARS.clone), cloning.has(EffectType.gourd), tower)
    if (tower.skillEffectMap.has(EffectType.gathersEnergy)) this.updates.push(() => this.followEnergy())
    if (tower.skillEffectMap.has(EffectType.combos)) this.addCombos(tower)
    this.refresh()
    if (this.updates.length) BattleFrames.getInstance().add(this)
  }

  refresh(): void {
    for (let i = 0; i < this.updates.length; i++) this.updates[i]()
  }

  setEnergyIsSleep(isAsleep: boolean): void {
    this.energy.c_type.pageIf('asleep', isAsleep)
    this.energy.visible = isAsleep || this.tower!.skillEffectMap.has(EffectType.gathersEnergy)
  }

  /** Without a value, as the record says. */
  refresh_energy_num(percent?: number): void {
    if (percent === undefined) this.followEnergy()
    else this.energy.m_progress_energy1.value = percent
  }

  clear(): void {
    BattleFrames.getInstance().remove(this)
    for (const view of this.views.splice(0)) view.dispose()
    this.updates.length = 0
    this.m_itemEnergy = this.tower = undefined
    this.removeSelf()
  }

  private get energy(): UI_ItemTowerEnergy {
    this.m_itemEnergy ??= this.wear(UI_ItemTowerEnergy.createInstance(), 'energy')
    return this.m_itemEnergy
  }

  /** The hit that follows a full bar begins it anew. */
  private followEnergy(): void {
    const tower = this.tower!
    const full = tower.getSkillEffectDataByType(EffectType.gathersEnergy)?.p2
    this.energy.m_progress_energy.value = full ? (100 * (tower.m_energy_num % (full + 1))) / full : 100
  }

  private addGrowUpBar(percentLeft: () => number, name: string): void {
    const { m_progress: bar } = this.wear(UI_ItemHeroGrowUpCD.createInstance(), name)
    this.updates.push(() => {
      bar.value = percentLeft()
    })
  }

  /** It stands full once no copy is left to make. */
  private addCloneBar(percentLeft: () => number, isGourd: boolean, tower: VOTower): void {
    const view = this.wear(UI_ItemHeroCloneCD.createInstance(), 'clone')
    const gourds = isGourd ? tower.getSkillEffectDataByType(EffectType.gourd)?.p3 : undefined
    let shown: number | undefined
    this.updates.push(() => {
      const left = gourds === undefined ? tower.m_summonNum : gourds - tower.m_summonGourdNum
      view.m_progress.value = left > 0 ? percentLeft() : 100
      if (left !== shown) view.m_txt_num.text = left > 0 ? `${left}` : ''
      shown = left
    })
  }

  private addCombos({ campId }: VOTower): void {
    const view = this.wear(UI_ItemToowerCombos.createInstance(), 'combos')
    view.c_is_show_combos.page = 'shown'
    let shown: number | undefined
    this.updates.push(() => {
      const { combosNum } = VOPveControl.getInstance().getPlayerInfoByCamp(campId)
      if (combosNum === shown) return
      if (shown !== undefined && combosNum > shown) view.t_grown.play()
      view.m_combos_num.text = StringUtils.formatCombos(combosNum)
      shown = combosNum
    })
  }

  private wear<View extends UIObject>(view: View, name: string): View {
    view.name = name
    view.setXY(-view.width / 2, LINE * this.views.length - TOP)
    this.addChild(view.displayObject)
    this.views.push(view)
    return view
  }
}

/** In percent. A tower's skills may be replaced, and then their clocks go to other towers. */
function timeLeftOf(bo: BOTower, bar: Bar): () => number {
  let seen: readonly TowerSkillRefresher[] | undefined
  let clock: TowerSkillRefresher | undefined
  return () => {
    if (seen !== bo.getskillRefresher()) clock = clockOf(bo, bar)
    seen = bo.getskillRefresher()
    return clock ? (100 * clock.getRemainTime()) / clock.cd : 100
  }
}

function clockOf(bo: BOTower, { both, own }: Bar): TowerSkillRefresher | undefined {
  const { campId } = bo.voRole
  const types: readonly number[] = campId === Camp.own ? [...both, ...own] : both
  const isFed = (): boolean => VOPveControl.getInstance().getPlayerInfoByCamp(campId).getIsHavaVampire()
  return bo
    .getskillRefresher()
    .find(clock => types.some(type => clock.has(type) && (type !== EffectType.vampireSkill || isFed())))
}
