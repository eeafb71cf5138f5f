import type { CSVSkillTableData } from '@/staticdata/skills'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { hud } from '../seams/hud'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { effectsOf } from './effectsOf'
import type { VOBattleHero } from './VOBattleHero'

/** The bars on a hero's card, by the effect type that fills them; the first one that a skill has. */
const BARS = [
  [EffectType.gundamGauge, 'gundam'],
  [EffectType.levelUpGauge, 'mixLevel'],
] as const

export type DeckBar = (typeof BARS)[number][1]

/** A skill of a deck entry: whenever its time has run out, all its effects act. */
export class BattleHeroSkillRefresher implements ITick {
  enable = true
  private _cdTimePass = 0
  private readonly bar: DeckBar | undefined

  constructor(
    private readonly skill: CSVSkillTableData,
    private readonly hero: VOBattleHero,
  ) {
    const types = effectsOf(skill).map(effect => effect.type)
    this.bar = hero.camp === Camp.own ? BARS.find(([type]) => types.includes(type))?.[1] : undefined
  }

  refresh(elapsedMs: number): void {
    const { skill, hero } = this
    if (!this.enable) return
    if (
      !skill.ignoreOnBattle &&
      !PveTowerControl.getInstance().getTowerIsOnBattleByIDAndCamp(hero.camp, hero.heroID)
    )
      return
    if (PveStateControl.getInstance().isPlay()) {
      this._cdTimePass += elapsedMs
      if (this._cdTimePass >= skill.cdTimeMax) {
        this._cdTimePass = 0
        this.checkSkillEffect()
      }
    }
    this.showProgress(this._cdTimePass)
  }

  checkSkillEffect(): void {
    const { skill, hero } = this
    const weapon = hero.voHeroWeapon
    PveSkillEffectControl.getInstance().checkAllEffectBySkill(weapon, weapon, skill, hero.camp, hero)
  }

  getSkillData(): CSVSkillTableData {
    return this.skill
  }

  getRemainTime(): number {
    return Math.max(0, this.skill.cdTimeMax - this._cdTimePass)
  }

  getSkillCurrentCDValue(): number {
    return this._cdTimePass
  }

  setHeroCDSkillPass(passMs: number): void {
    this._cdTimePass = passMs
    // While the hero is off its board the clock stands, and nothing else would show it.
    if (passMs) this.showProgress(passMs)
  }

  resetSkillCD(): void {
    this._cdTimePass = 0
  }

  resetCDProgress(): void {
    this.showProgress(0)
  }

  private showProgress(passMs: number): void {
    if (this.bar) hud.updateDeckBar(this.hero.heroID, this.bar, passMs, this.skill.cdTimeMax)
  }
}
