import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { word } from '@/globals/word'
import type { UI_ViewApprenticeMain } from '@/guicode/viewuicode/game_apprentice'
import { searchFrom } from '@/modules/game_social/people'
import { hint } from '@/modules/hint/hint'
import { PartControl } from '@/modules/panels/PartControl'
import { isComing } from '@/modules/panels/replies'
import { apprenticesystem, SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { type Offer, showCandidate } from './cards'
import {
  REFRESH_COUNTDOWN,
  VoApprenticePageControl,
  type VoPlayerBaseData,
} from './vos/VoApprenticePageControl'

/** The search for a master or an apprentice: by id, or among those whom the server suggests. */
export class ApprenticePageMainControl extends PartControl<UI_ViewApprenticeMain> {
  private readonly store = VoApprenticePageControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_search.onClick(this, this.search)
    view.m_txt_input.on('enter', this, this.search)
    for (const button of [view.m_btn_refresh, view.m_btn_return]) button.onClick(this, this.suggest)
  }

  override updateOnShow(): void {
    const { role } = this.store
    this.view.m_txt_input.text = ''
    role.found = undefined
    if (!role.suggested.length) SendApprenticeSystem.__cs__p_apprentice_getrecommendapprentice({})
  }

  protected override draw(): void {
    const { view, store } = this
    const { own, found, suggested } = store.role
    const isLocked = GameCDControl.getInstance().getLeftSecond(REFRESH_COUNTDOWN) > 0
    const people = found ? [found] : suggested
    showCandidate(view.m_item_role_info, own, {
      title: word('apprentice_edit'),
      run: () => store.change({ isEditing: true }),
    })
    view.c_state.page = found ? 'found' : isLocked ? 'locked' : 'suggested'
    view.c_empty.pageIf(
      'people',
      people.length || isComing(apprenticesystem.Apprentice_GetRecommendApprentice),
    )
    view.m_tital.text = word(found ? 'apprentice_title_found' : `apprentice_title_${store.isMaster ? 2 : 1}`)
    view.m_item_list.fill(people, (row, player) => showCandidate(row, player, this.offerFor(player)))
    this.redrawAt(own.activeLeave)
    this.countdown(view.m_txt_cd_time, REFRESH_COUNTDOWN, {
      word: 'apprentice_refresh_time',
      ended: () => this.redraw(),
    })
  }

  private offerFor(player: VoPlayerBaseData): Offer {
    const { store } = this
    const { showID } = player
    const hasLeft = store.role.applied.get(showID)
    if (hasLeft !== undefined) return word(hasLeft ? 'UI_describe_163' : 'apprentice_not_sent')
    return {
      title: word(`apprentice_apply_${store.isMaster ? 2 : 1}`),
      isBarred: store.leaveLockLeft > 0 || !store.isFree(player),
      run: () => store.applyTo(showID),
    }
  }

  private suggest(): void {
    this.store.requestApprenticeSuggestList()
    this.store.change({ found: undefined })
  }

  private search(): void {
    searchFrom(this.view.m_txt_input, showID =>
      showID === this.store.role.own.showID
        ? hint('apprentice_search_myself')
        : SendApprenticeSystem.__cs__p_apprentice_getapprenticesimpleinfo({ showID }),
    )
  }
}
