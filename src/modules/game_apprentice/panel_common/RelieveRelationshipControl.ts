/*
 * One dialog with three uses, chosen by `page`: ending the relation, graduating early, and a look
 * at the prizes. `openViewByType` stores the page and the graduation type, drawing picks the texts
 * and rewards from them, and the main button acts by the same page. The store is watched, so the
 * dialog follows changes to the pair while it is open and hides when the pair is gone.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import { UI_ViewGraduationTips } from '@/guicode/viewuicode/game_apprentice'
import { showDrops } from '@/modules/panels/drops'
import { fitToLine } from '@/modules/panels/fitToLine'
import { SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ENLARGED_FROM, Identity } from '../apprenticeRules'
import { apprenticeScenes } from '../scenes'
import { compensation, graduationType, isEnlarged, isLeftAlone, prizeOf, rewardRows } from '../vos/lessons'
import { VoApprenticePageControl, type VoPlayerBaseData } from '../vos/VoApprenticePageControl'

/** For each page, what its main button does. */
const ANSWERS = { relieve: 'answer_end', graduate: 'answer_graduate', prize: 'common_ensure' } as const
/**
 * Taken from the keys of `ANSWERS`, so a new page can't be added without its button text.
 */
type Page = keyof typeof ANSWERS

/**
 * Read when the request is made, so the id is that of the present partner.
 */
const otherShowID = () => ({ apprenticeRoleShowID: VoApprenticePageControl.getInstance().role.other?.showID })

/**
 * The type is asked for at the moment of sending, not taken from the `type` that the dialog shows.
 */
export const graduate = (): void =>
  void SendApprenticeSystem.__cs__p_apprentice_apprenticegraduation({
    ...otherShowID(),
    graduationType: graduationType(),
  })

/** Asks before a relation ends, by leaving or by a graduation that could bring more; or shows what a graduation brings. */
export class RelieveRelationshipControl extends PanelControl<UI_ViewGraduationTips> {
  static readonly getInstance = single(
    () => new RelieveRelationshipControl(UI_ViewGraduationTips, apprenticeScenes.tips),
  )

  private readonly store = VoApprenticePageControl.getInstance()
  private page: Page = 'relieve'
  private type = 1

  /** `type`: the graduation whose rewards are shown. */
  openViewByType(page: Page, type = 1): void {
    // Both fields must be set before the scene is shown, since drawing reads them.
    this.page = page
    this.type = type
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_think.onClick(this, this.hideScene)
    this.view.m_btn_ensure.onClick(this, () => {
      // Hiding comes first for every page; on the prize page it is all that the button does.
      this.hideScene()
      if (this.page === 'graduate') graduate()
      else if (this.page === 'relieve') SendApprenticeSystem.__cs__p_apprentice_delapprentice(otherShowID())
    })
  }

  override updateOnShow(): void {
    this.watch(this.store, 'MENTORSHIP_PAGE_CHANGE')
    // Whether leaving means a wait depends on how long the other has been away, and they may be back by now.
    SendApprenticeSystem.__cs__p_apprentice_getapprentice({})
  }

  protected override draw(): void {
    const { view, page, type } = this
    const { other } = this.store.role
    // Also reached when the other player ends the relation while the question is still open.
    if (!other) return void this.hideScene()
    // Types count from 1 and rows from 0: type 1, a graduation, is row 0, and type 2, a perfect
    // one, is row 1.
    const row = rewardRows()[type - 1]
    const rewards = page === 'relieve' ? compensation() : prizeOf(row)
    // Only the look changes to 'compensated'. The field stays 'relieve', so the button still ends
    // the relation.
    view.c_page_type.page = page === 'relieve' && rewards.length ? 'compensated' : page
    // The texts for all three pages are made and one is picked. Names are escaped because players
    // choose them and the text field may read markup.
    view.m_txt_tital.text = {
      relieve: word('apprentice_relieve_info', escapeMarkup(other.nickName)),
      graduate: word('apprentice_graduate_now'),
      prize: word(type === 2 ? 'apprentice_perfect' : 'apprentice_graduate_title'),
    }[page]
    // A perfect graduation has nothing better to wait for, so type 2 gives false here, which is
    // filtered out below.
    const info = {
      relieve: warningFor(other),
      graduate: type === 1 && word('apprentice_graduate_info'),
      prize: word('apprentice_prize_info', row.score),
    }[page]
    const more = page !== 'relieve' && !isEnlarged() && word('apprentice_prize_more', ENLARGED_FROM)
    // A graduation of type 1 without enlarged rewards gets two lines, `more` above `info`. One of
    // type 2 with them gets none, and the field is hidden.
    view.m_txt_info.text = [more, info].filter(Boolean).join('\n')
    view.m_txt_info.visible = !!(more || info)
    view.m_btn_ensure.title = word(ANSWERS[page])
    view.m_btn_ensure.c_tone.page = page === 'relieve' ? 'loss' : 'gain'
    showDrops(view.m_item_reward, rewards)
    fitToLine(view, view.m_txt_tital)
  }
}

/** What ending brings beside the end. */
function warningFor(other: VoPlayerBaseData): string {
  const { isMaster, standing } = VoApprenticePageControl.getInstance()
  // The order matters: an apprentice who has reached the master's trophies gets this text even if
  // the other has long been away. Only after that comes the absence, and the wait is the answer
  // for whoever is left.
  if (!isMaster && standing === Identity.master) return word('apprentice_relieve_outgrown')
  if (isLeftAlone()) {
    const name = escapeMarkup(other.nickName)
    return word(compensation().length ? 'apprentice_relieve_compensated' : 'apprentice_relieve_offline', name)
  }
  const wait = TimeUtils.formaterTwoUnit(setting('apprentice_active_leave_limit_time'))
  return word('apprentice_relieve_wait', wait)
}
