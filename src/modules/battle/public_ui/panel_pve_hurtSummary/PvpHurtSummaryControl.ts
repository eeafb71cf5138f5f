import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type UI_ItemHeroHurtSummary, UI_ViewHurtSummary } from '@/guicode/viewuicode/game_pve'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { single } from '@/utils/single'
import { Camp } from '../../base/kinds'
import { heroIconOf } from '../end_parts/heroEntry'
import { endScenes } from '../end_parts/scenes'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'
import { damageOf, grown, type HeroShare, partsOf, sharesOf } from './damageShares'

export const SummaryMode = { versus: 0, cooperation: 1 } as const

const STEP_MS = 10

function showPercent(row: UI_ItemHeroHurtSummary, percent: number): void {
  row.m_progress_bar.value = percent
  row.m_txt_hurtPercent_num.text = `${percent}%`
}

/** Which heroes dealt the damage of both sides. */
export class PvpHurtSummaryControl extends PanelControl<UI_ViewHurtSummary> {
  static readonly getInstance = single(
    () => new PvpHurtSummaryControl(UI_ViewHurtSummary, endScenes.hurtSummary),
  )

  private m_role_me_data = new PTCL_T_Role_Abstract()
  private m_role_other_data = new PTCL_T_Role_Abstract()
  private m_isWin = false
  private m_cooprationHarm_me = 0
  private m_homeway = 0
  private m_battle_type: number = SummaryMode.versus
  /** The share to which the bar of each row with a hero grows. */
  private readonly targets = new Map<UI_ItemHeroHurtSummary, number>()

  /** Between partners, `homeShare` is the percent that the home side dealt, and `side` the player's. */
  openPvpHurtSummaryView(
    me: PTCL_T_Role_Abstract,
    other: PTCL_T_Role_Abstract,
    won: boolean,
    homeShare = 0,
    side = 0,
    mode: number = SummaryMode.versus,
  ): void {
    this.m_role_me_data = me
    this.m_role_other_data = other
    this.m_isWin = won
    this.m_cooprationHarm_me = homeShare
    this.m_homeway = side
    this.m_battle_type = mode
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    for (const button of [this.view.m_btn_ensure, this.view.m_btn_close]) button.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    this.updateData()
  }

  /** The bars wait until the panel stands, or nobody would see them grow. */
  override updateOnAnimationComplete(): void {
    timer.frameLoop(1, this, this.growBars)
  }

  override updateOnHide(): void {
    timer.clear(this, this.growBars)
  }

  private updateData(): void {
    const { view, m_role_me_data: me, m_role_other_data: other } = this
    const record = VOPvpEndControl.getInstance()
    const isTogether = this.m_battle_type !== SummaryMode.versus
    const own = damageOf(record.getRoleInfo(Camp.own), me)
    const others = damageOf(record.getRoleInfo(Camp.other), other)
    const [ownTotal, otherTotal] = isTogether
      ? partsOf(own.total, others.total, this.m_cooprationHarm_me, this.m_homeway)
      : [own.total, others.total]
    const written = (total: number): string => (isTogether ? `${total}%` : withCommas(total))
    const isOwnBest = isTogether ? ownTotal >= otherTotal : this.m_isWin

    // Of a match of several rounds, only the last is told.
    const isSeries = VOGameMatchControl.getInstance().isMoreBattleArray()
    view.m_txt_title.text = word(isSeries ? 'pvpend_damage_round' : 'pvpend_damage')
    view.m_me_hurt_num.text = written(ownTotal)
    view.m_other_hurt_num.text = written(otherTotal)
    view.c_battle_type.pageIf('co-op, the totals are shares', isTogether)
    view.c_other_side.pageIf('nobody', isTogether && !other.nickName)
    view.c_me_isWin.pageIf('won', this.m_isWin)
    this.targets.clear()
    this.showSide(
      [view.m_my_0, view.m_my_1, view.m_my_2, view.m_my_3, view.m_my_4],
      isTogether ? sharesOf(own.heroes, ownTotal, true) : sharesOf(own.heroes),
      me,
      isOwnBest,
    )
    this.showSide(
      [view.m_other_0, view.m_other_1, view.m_other_2, view.m_other_3, view.m_other_4],
      isTogether ? sharesOf(others.heroes, otherTotal, true) : sharesOf(others.heroes),
      other,
      !isOwnBest,
    )
  }

  private showSide(
    rows: readonly UI_ItemHeroHurtSummary[],
    shares: readonly HeroShare[],
    role: PTCL_T_Role_Abstract,
    hasBest: boolean,
  ): void {
    for (const [place, row] of rows.entries()) {
      const share: HeroShare | undefined = shares[place]
      const icon = share ? heroIconOf(role, share.heroID) : ''
      row.m_loader_heroImg.url = icon
      row.m_txt_hurtName.text = icon && word('UI_describe_152')
      row.m_progress_bar.title = ''
      row.c_hero_level.pageIf('best hero', hasBest && place === 0)
      showPercent(row, 0)
      if (icon) this.targets.set(row, share.percent)
    }
  }

  /** A slow device draws fewer of the steps, and takes no longer. */
  private growBars(): void {
    const steps = Math.max(1, Math.floor(timer.delta / STEP_MS))
    for (const [row, target] of this.targets) {
      let percent = row.m_progress_bar.value
      for (let step = 0; step < steps; step++) percent = grown(percent, target)
      showPercent(row, percent)
      if (percent === target) this.targets.delete(row)
    }
    if (!this.targets.size) timer.clear(this, this.growBars)
  }
}
