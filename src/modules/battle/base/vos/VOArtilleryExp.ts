/*
 * Turns a camp's kills into experience and levels for the hero that carries the artillery effect.
 * `reset` takes the drop list, level cap and scale from that hero, so the hero's skill effects
 * must be grouped before it runs. Gains then pass through `addArtilleryExpByExp`, which updates
 * the shared `curExp` and `curLevel` before the badge and towers are told.
 */
import { word } from '@/globals/word'
import { game } from '@/modules/utils/game'
import { reachedInTurn, rowsOf } from '@/modules/utils/shapes'
import { CSVArtilleryHeroLevel } from '@/staticdata/skills'
import { Camp } from '../kinds'
import { showOnBadge } from '../showOnBadge'
import { EffectType } from '../skilleffect/effectTypes'
import { PveTowerControl } from '../tower/PveTowerControl'
import { LevelByExp } from './LevelByExp'
import type { VOBattleHero } from './VOBattleHero'

/** The hero's trained attributes that matter here. */
const Trained = { highestLevel: 7, expScale: 8 } as const

const levels = rowsOf(CSVArtilleryHeroLevel)
const expOf = (level: number): number | undefined => CSVArtilleryHeroLevel.getData(level)?.exp

/** The level that a camp's artillery hero gains during a battle, from 0. */
export class VOArtilleryExp extends LevelByExp {
  /** What each monster type gives, from type 1. */
  private dropExpVec: readonly number[] = []
  /**
   * While this is 0, as without a hero, `isMaxLv` holds from level 0 and every gain is dropped.
   */
  private m_maxLv = 0
  private m_ExpScale = 1
  private battleHero: VOBattleHero | undefined

  constructor() {
    super(expOf)
  }

  /** The camp has such a hero. */
  get isHasUpdata(): boolean {
    return !!this.battleHero
  }

  reset(hero: VOBattleHero | undefined): void {
    const effect = hero?.skillEffectMapGroup.get(EffectType.artillery)?.[0]
    if (effect) {
      this.battleHero = hero
      this.dropExpVec = effect.structIntVec_ext
      this.m_maxLv = hero.getTrainDataAttributeByType(Trained.highestLevel)
      // Attributes are stored in hundredths: 150 comes back as 1.5, so a gain of 10 adds 15.
      this.m_ExpScale = hero.getTrainDataAttributeByType(Trained.expScale)
    }
    this.beginAnew()
  }

  /** For a restored battle: the level follows from the experience. */
  resetExp(exp: number): void {
    this.curExp = exp
    // With 0 experience the level stays as it was.
    if (exp > 0) this.curLevel = reachedInTurn(levels(), 'exp', exp)?.id ?? this.curLevel
    this.showOnCard()
  }

  addArtilleryExpByMonsterType(monsterType: number): void {
    // Type 1 reads index 0; a type outside the list gives nothing.
    const exp = this.dropExpVec[monsterType - 1]
    if (exp !== undefined) this.addArtilleryExpByExp(exp)
  }

  /** One gain raises one level at most. */
  addArtilleryExpByExp(exp: number): void {
    if (this.isMaxLv()) return
    this.curExp += exp * this.m_ExpScale
    // Taken before the level changes, since `isNextReached` looks at `curLevel + 1`. Surplus stays
    // in `curExp` and can raise the next level at the following gain.
    const isRaised = this.isNextReached
    if (isRaised) {
      this.curLevel++
      // Without that row the next threshold is Infinity, so the level stops here although the cap
      // allows more.
      if (expOf(this.curLevel + 1) === undefined && !this.isMaxLv())
        game.hintError(`CSVArtilleryHeroLevel${this.curLevel + 1}`)
    }
    this.showOnCard()
    if (isRaised) this.showOnTowers()
  }

  isMaxLv(): boolean {
    return this.curLevel >= this.m_maxLv
  }

  getCueExp(): number {
    return this.curExp
  }

  getCueLevelExpName(): string {
    const row = CSVArtilleryHeroLevel.getData(this.curLevel)
    return row ? word(row.expName) : ''
  }

  private showOnCard(): void {
    if (this.battleHero?.camp === Camp.own) showOnBadge(Camp.own, this.battleHero.heroID, 0)
  }

  private showOnTowers(): void {
    for (const { voRole, render } of PveTowerControl.getInstance().getTowerDic().list)
      if (voRole.campId === this.battleHero?.camp && voRole.skillEffectMap.has(EffectType.artillery))
        render?.addArtilleryEffcet()
  }
}
