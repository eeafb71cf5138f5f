import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewUnionMyBeInvited } from '@/guicode/viewuicode/game_union'
import { decideOnce } from '@/modules/panels/decideOnce'
import { fitToList } from '@/modules/panels/fitToList'
import { showGender } from '@/modules/panels/players'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { Answer } from '../guildKinds'
import { guildScenes } from '../scenes'
import { showFlag } from '../showGuild'
import { VOUnionControl } from '../vo/VOUnionControl'

const answer = (dispossType: number, inviteSociatyID = 0): void =>
  SendSociaty.__cs__p_sociaty_roledispossinvitelist({ dispossType, inviteSociatyID })

/** The guilds that have invited the player. */
export class UnionInviteControl extends PanelControl<UI_ViewUnionMyBeInvited> {
  static readonly getInstance = single(
    () => new UnionInviteControl(UI_ViewUnionMyBeInvited, guildScenes.invitations),
  )

  private readonly store = VOUnionControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_del_apply.onClick(this, () => answer(Answer.refuseAll))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'CHANGE_UNION_INVITE_LIST')
    this.hear(this.store, 'CHANGE_UNION_BASICDATA', () => this.store.isMember && this.hideScene())
  }

  protected override draw(): void {
    const { invitations } = this.store
    this.view.c_state.pageIf('some', invitations.length)
    this.view.m_list.fill(invitations, (row, invitation) => {
      const { nickName, sociatyName, sociatyID, sex } = invitation
      showFlag(row.m_item_loder_union, invitation)
      showGender(row.m_item_gender, sex)
      row.m_txt_info.text = word('union_invited_info', nickName, sociatyName)
      row.m_txt_serial_number.text = word('union_serial_number', String(sociatyID))
      decideOnce(row.m_btn_agree, row, () => answer(Answer.accept, sociatyID))
      decideOnce(row.m_btn_refuse, row, () => answer(Answer.refuse, sociatyID))
    })
    fitToList(this.view, this.view.m_list)
  }
}
