/*
 * Keeps the spirit's panel in step with the duel's controls. `updataDuelPlayer` reads score,
 * experience, next skill and fight value afresh and writes them to the view; the block itself
 * remembers only the last fight value, to tell whether it has changed. `skillReleased` plays the
 * attack once and falls back to the idle figure. Timers run on the block and its counter, so
 * `dispose` must be called when the panel goes.
 */
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemDuelPlayerInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { scoreSoFar } from '@/modules/game_hunting_match/result/scoreSoFar'
import { setting } from '@/modules/utils/setting'
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import type { CSVDuelMatchFigthPlayer } from '@/staticdata/matches'
import { VOPveControl } from '../base/vos/VOPveControl'
import { animDamageChange } from '../battle_mod/ui/panel_battle_main/animDamageChange'
import { ReleaseDuelPlayerSkillControl } from './duel_warn/ReleaseDuelPlayerSkillControl'
import { PveDuelMatchControl } from './PveDuelMatchControl'
import { PveDuelMatchLevelControl } from './PveDuelMatchLevelControl'
import { PveDuelMatchSkillControl } from './PveDuelMatchSkillControl'

const SKILL_INFO_MS = 4000

/** The spirit on the battle's panel: its figure, experience and fight value, and the skill that comes next. */
export class DuelPlayerBlock {
  /**
   * Undefined when no row fits the id, which is why the animations are read with `?.`.
   */
  private readonly avatar = CSVHeroAvataTableData.getData(VOPveControl.getInstance().setup.duel?.evilId ?? 0)
  private fightValue = 0

  constructor(private readonly view: UI_ItemDuelPlayerInfo) {
    view.m_click.onClick(this, () => this.showSkillInfo(view.c_skill_info.page === 'hidden'))
    this.rest()
    this.updataDuelPlayer()
  }

  updataDuelPlayer(): void {
    this.view.m_text_score.text = scoreSoFar()
    this.updataDuelPlayerExp()
    this.updataDuelMatchSkillInfo()
    this.anmDuelMatchFigthValue()
  }

  skillReleased(row: CSVDuelMatchFigthPlayer): void {
    this.figure.update(this.avatar?.animationIdAttack.right, true, () => this.rest())
    new ReleaseDuelPlayerSkillControl(this.view).show(row)
  }

  dispose(): void {
    // This drops a pending hiding of the skill info; the next line drops timers that are keyed to
    // the counter's text.
    timer.clearAll(this)
    timer.clearAll(this.view.m_txt_figthValue)
    ItemBoneBase.recoverOnHide(this.view)
  }

  private get figure(): ItemBoneBase {
    return this.view.m_bone_player as ItemBoneBase
  }

  private rest(): void {
    this.figure.update(this.avatar?.animationIdIdle.right)
  }

  /** At the last level the bar is full, and warns of nothing. */
  private updataDuelPlayerExp(): void {
    const { c_warn: warning, m_progress_exp: bar, m_bone_warn: sign } = this.view
    const levels = PveDuelMatchLevelControl.getInstance()
    const section = levels.getCueLevelExpSection()
    // Read before `pageIf` below changes the page, so that the sign's animation starts only on
    // crossing the threshold and isn't restarted by each update.
    const wasWarning = warning.page === 'warning'
    // A section of 0 means that there is no further level: 1 of 1 shows a full bar and avoids a
    // maximum of 0.
    bar.max = section || 1
    bar.value = section ? Math.min(levels.getCueLevelExpSurplus(), section) : 1
    bar.title = word('common_level', levels.curLevel + 1)
    // The setting is a percentage: with 80, a section of 200 warns from 161 on, as 160 is exactly
    // 80 and not above it.
    const isNear = section > 0 && (100 * bar.value) / section > setting('fight_duelmatch_warn_value')
    warning.pageIf('warning', isNear)
    if (isNear && !wasWarning) (sign as ItemBoneBase).update(setting('fight_duelmatch_warn_anm'))
    if (!isNear) (sign as ItemBoneBase).recover()
  }

  private updataDuelMatchSkillInfo(): void {
    const { view } = this
    const next = PveDuelMatchSkillControl.getInstance().getNextDuelSkillTableData()
    view.m_loader_skill.url = next?.skillIcon ?? ''
    // The icon needs only a row, but name and description also need `duleSkill`; a row without it
    // gets the words for no skill.
    view.m_txt_skill_name.text = next?.duleSkill
      ? word('duel_match_next_skill', word(next.skillName))
      : word('duel_match_no_skill')
    view.m_txt_skill_info.text = next?.duleSkill ? word(next.skillDes) : ''
  }

  private anmDuelMatchFigthValue(): void {
    const { m_txt_figthValue: counter, t_rise: arrow } = this.view
    const before = this.fightValue
    this.fightValue = PveDuelMatchControl.getInstance().getDuelMatchPlayerFigthValue()
    // With no earlier value, or one of 0, the number is written at once. Later changes, up or
    // down, play the arrow and let the counter run: 300 to 500 is animated, 0 to 500 is not.
    if (!before) counter.text = this.fightValue
    if (!before || before === this.fightValue) return
    arrow.play()
    animDamageChange(counter, this.fightValue)
  }

  private showSkillInfo(isShown: boolean): void {
    this.view.c_skill_info.pageIf('shown', isShown)
    // The timer calls this same method with false, which hides the info and sets no further timer.
    if (isShown) timer.once(SKILL_INFO_MS, this, this.showSkillInfo, [false])
  }
}
