import { AssetControl } from '@/common/assets/AssetControl'
import { DUEL } from '@/common/subloading/GameSubloadingView'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemMatchPlayer, UI_ViewMatching } from '@/guicode/viewuicode/game_match'
import { bonePicture } from '@/modules/bone/bonePicture'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { dressAvatar } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { LiveControl } from '@/modules/live/LiveControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { showHead, showUnknownHead } from '@/modules/panels/showHead'
import type { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import { RandomUtils } from '@/utils/RandomUtils'
import { matchKind } from '../matchKinds'
import { heroesOf, ownTeam, type Search } from './ownTeam'

const SKELETONS = {
  search: ['m_itemSearch', 'match_seach_bone_id'],
  versus: ['m_item_battleAni', 'match_battle_bone_id'],
  partners: ['m_item_coorAni', 'match_cooper_bone_id'],
} as const

type Skeleton = keyof typeof SKELETONS
type Named = Pick<PTCL_T_MatchRole, 'nickName' | 'level' | 'score'>

/** What the matching screen shows. When it shows what is its control's business. */
export class MatchingStage {
  private tip = 0

  constructor(private readonly view: UI_ViewMatching) {
    for (const { m_list_hero } of [view.m_item_me, view.m_item_other])
      m_list_hero.m_listItemRender = (_, card: UI_ItemHeroIcon, hero?: VOItemHero) => showHeroCard(card, hero)
    view.m_btn_changeTips.onClick(this, this.showTip)
  }

  search(search: Search, isInvitation: boolean): void {
    const { view } = this
    const { showType } = search
    const { show } = matchKind(showType)
    const isPartner = show === 'partners'
    const me = MeControl.getInstance()
    const { playName: nickName, level, score } = me.voRole
    view.c_match_type.selectedIndex = showType
    view.c_share_invitate.pageIf('live invitation', isInvitation)
    view.c_match_state.page = 'searching'
    view.t_match_show.toStart()
    view.m_loader_duel.url = isPartner ? '' : DUEL
    view.m_item_other.c_side.page = isPartner ? 'partner' : 'opponent'
    view.m_itemHead_me.m_loader_head.url = me.getHeadIcon()
    view.m_itemHead_me.m_loader_frame.url = me.getHeadFrameIcon()
    view.m_itemHead_other.m_loader_head.url = view.m_itemHead_other.m_loader_frame.url = ''
    showPlayer(view.m_item_me, { nickName, level, score }, ownTeam(search))
    this.showWaitingRole(showType === TypeMatching.MATCH_TYPE_UNION_FOREVER_RESOUND)
    this.allowCancel(true)
    this.showTip()
    this.play('search')
    // The versus sign. Fetched only when it shows, it would come too late, and hold up the rival's heroes.
    if (show) AssetControl.getInstance().fetchAhead(bonePicture(setting(SKELETONS[show][1])))
  }

  count(seconds: number): void {
    this.view.m_txt_timeCount.text = this.view.m_item_role_info.m_txt_match_num.text = word(
      'timeUtils_seconds',
      seconds,
    )
  }

  /** Gives the time that their entrance takes. */
  present(other: PTCL_T_MatchRole, isAnonymous: boolean): number {
    const { view } = this
    if (isAnonymous) showUnknownHead(view.m_itemHead_other)
    else showHead(view.m_itemHead_other, other)
    view.m_item_other.c_known.page = isAnonymous ? 'anonymous' : 'known'
    showPlayer(view.m_item_other, other, heroesOf(other.heros.values))
    view.c_match_state.page = 'opponent found'
    view.t_match_show.play()
    this.allowCancel(false)
    this.play(undefined)
    return view.t_match_show.duration
  }

  /** One skeleton at a time, from its beginning; or none. */
  play(wanted: Skeleton | undefined): void {
    for (const [name, [member, skeleton]] of Object.entries(SKELETONS)) {
      const holder = this.view[member] as ItemBoneBase
      holder.recover()
      holder.visible = name === wanted && (name === 'search' || !LiveControl.getInstance().together)
      if (holder.visible) holder.update(setting(skeleton))
    }
  }

  /** Never the same twice in a row, or the button would seem dead. */
  private showTip(): void {
    const tips = setting('match_hint_max_num')
    this.tip = (this.tip + RandomUtils.randomMinMaxInt(1, tips - 1)) % tips
    this.view.m_txt_tips.text = word(`match_hint_${this.tip}`)
  }

  private allowCancel(isAllowed: boolean): void {
    this.view.m_btn_cancel.grayed = !isAllowed
    this.view.m_btn_cancel.touchable = isAllowed
  }

  private showWaitingRole(isShown: boolean): void {
    const block = this.view.m_item_role_info
    block.c_state.page = isShown ? 'fight' : 'not signed up'
    block.c_is_matching.selectedIndex = block.c_has_role.selectedIndex = Number(isShown)
    dressAvatar(block.m_item_role, VORoleClosetControl.getInstance().curShowEquipment)
    block.m_txt_player_name.text = MeControl.getInstance().voRole.playName
    block.m_txt_info.text = word('txt_union_forever_matching_waitting')
  }
}

function showPlayer(
  card: UI_ItemMatchPlayer,
  { nickName, level, score }: Named,
  heroes: readonly VOItemHero[],
): void {
  card.m_txt_name.text = nickName
  card.m_txt_level.text = word('common_level', level)
  card.m_txt_score.text = score
  card.m_loader_grade.url = RoleScoreTableDataUtils.getIcon(score)
  card.m_list_hero.dataSource = heroes
}
