import { PanelControl } from '@/common/scene/PanelControl'
import { serverSeconds } from '@/common/time/serverClock'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import {
  type UI_ItemFightLog,
  type UI_ItemFightLogRole,
  UI_ViewFightLog,
} from '@/guicode/viewuicode/game_fightlog'
import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import { Side } from '@/modules/battle/base/kinds'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { toldGem } from '@/modules/herocultivatemain/legendstone/gemWays'
import { toldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { MeControl } from '@/modules/me_data/MeControl'
import { fitToList } from '@/modules/panels/fitToList'
import { showPlayer } from '@/modules/panels/players'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import {
  fightlog,
  type PTCL_T_FightRecord_Battle,
  type PTCL_T_FightRecord_Cooperation,
  type PTCL_T_RoleShow,
  type PTCL_T_RoleShow_Gem,
} from '@/modules/protocol/fightlog'
import { go } from '@/modules/utils/go'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { fightLogScenes } from '../scenes'
import { VOFightLogControl } from '../vos/VOFightLogControl'
import { changeText, sharesOf } from './figures'

const MINUTE_SECONDS = 60
/** How the player came to a hero's page. */
const FROM_LOG = 5

/** All others are events. */
const KINDS: Readonly<Record<number, WordKey | undefined>> = {
  [FightType.ladder]: 'UI_describe_94',
  [FightType.cooperation]: 'UI_describe_93',
  [FightType.cooperationGuide]: 'UI_describe_93',
  [FightType.roomDuel]: 'fight_log_friendly',
  [FightType.goldLeague]: 'fight_log_league',
  [FightType.kingsLeague]: 'fight_log_league',
  [FightType.foreverResound]: 'fight_log_league',
  [FightType.unionWarBoss]: 'union_war',
  [FightType.mythicPlus]: 'mythic_name',
  [FightType.randomArena]: 'event_1',
  [FightType.cooperationActivity]: 'event_24',
  [FightType.copyArena]: 'event_41',
  [FightType.limitChallenge]: 'event_51',
  [FightType.winStreak]: 'event_61',
  [FightType.bountyBoss]: 'event_10103',
  [FightType.huntingRace]: 'event_10201',
  [FightType.duelMatch]: 'event_10401',
  [FightType.godVsDemon]: 'event_10700',
}

/** The player's last versus and co-op battles. */
export class FightLogControl extends PanelControl<UI_ViewFightLog> {
  static readonly getInstance = single(() => new FightLogControl(UI_ViewFightLog, fightLogScenes.main))

  private readonly store = VOFightLogControl.getInstance()
  declare private tabs: Tabs<'battle' | 'cooperation'>
  /** Of the highest list since it was opened. */
  private height = 0

  triggerOpenPanel(): void {
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { store } = this
    this.tabs = new Tabs(
      this,
      {
        battle: { title: 'UI_describe_94', opened: () => store.requestLogFight() },
        cooperation: { title: 'UI_describe_93', opened: () => store.requestLogCooperation() },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.height = 0
    this.tabs.open('battle')
    this.watch(this.store, 'LOG_CHANGE')
    CommonTipsSever.getInstance().sendReportMsg()
  }

  protected override draw(): void {
    const { view } = this
    const { m_list_log: list, c_nodata } = view
    const { m_dataListFight: fights, m_dataListCooperation: cooperations } = this.store
    const isBattle = this.tabs.current === 'battle'
    const count = (isBattle ? fights : cooperations)?.length
    if (isBattle) list.fill(fights ?? [], showBattle)
    else list.fill(cooperations ?? [], showCooperation)
    const asked = fightlog[isBattle ? 'Role_Get_Fight_Record_Battle' : 'Role_Get_Fight_Record_Cooperation']
    c_nodata.pageIf('rows', count || isComing(asked))
    fitToList(view, list, undefined, this.height)
    this.height = view.height
    list.openAt(0, true, this.tabs.current)
    // The rows tell how long ago they were.
    this.redrawAt(serverSeconds() + MINUTE_SECONDS)
  }
}

function showBattle(row: UI_ItemFightLog, record: PTCL_T_FightRecord_Battle): void {
  const { fightType, isWin, score, scoreChange } = record
  showFight(row, record)
  row.c_result.page = isWin ? 'won' : 'lost'
  row.m_txt_result.text = word(isWin ? 'fight_log_won' : 'fight_log_lost')
  if (fightType === FightType.ladder)
    row.m_item_me.m_txt_score.text = `${withCommas(score)} ${changeText(scoreChange, isWin)}`
}

function showCooperation(row: UI_ItemFightLog, record: PTCL_T_FightRecord_Cooperation): void {
  const [own, other] = showFight(row, record).map(role => role?.totalHarm.toNumber() ?? 0)
  const [ownShare, othersShare] = sharesOf(own, other, record.roleIdentity === Side.home)
  row.c_result.page = 'co-op'
  // A great boss has no waves: what counts is the harm that it took.
  row.m_txt_result.text = FIGHT_RULES[record.fightType]?.isUnionBoss
    ? word('fight_log_share', StringUtils.simplifyNumber(own + other))
    : word('pve_battle_wave', record.round)
  row.m_item_me.m_txt_score.text = word('fight_log_share', `${ownShare}%`)
  row.m_item_other.m_txt_score.text = word('fight_log_share', `${othersShare}%`)
}

/** Gives the player's record, and the other one's. */
function showFight(
  row: UI_ItemFightLog,
  { fightType, fightTime, roleInfo }: PTCL_T_FightRecord_Battle | PTCL_T_FightRecord_Cooperation,
) {
  const [own, other] = [true, false].map(isOwn =>
    roleInfo.values.find(({ showData }) => MeControl.getInstance().isMe(showData.roleID) === isOwn),
  )
  const ago = Math.floor(serverSeconds()) - fightTime
  row.m_txt_type.text = word(KINDS[fightType] ?? 'fight_log_event')
  row.m_txt_time.text = TimeUtils.formater13(ago, setting('fightrank_outtime_num'))
  updateRoleBase(row.m_item_me, own?.showData)
  updateRoleBase(row.m_item_other, other?.showData)
  row.m_btn_report.setClick(row, () => {
    if (!other) return
    CommonTipsControl.getInstance().openCommonTipsView(TypeCommonTips.Common_Tips_type_2)
    CommonTipsControl.getInstance().setFightMsgData(fightType, other.showData, fightTime)
  })
  return [own, other]
}

function updateRoleBase(card: UI_ItemFightLogRole, role: PTCL_T_RoleShow | undefined): void {
  card.visible = !!role
  if (!role) return
  // A robot has no profile to open.
  showPlayer(card, { ...role, roleID: role.bRobot ? undefined : role.roleID })
  card.m_loader_level.url = RoleScoreTableDataUtils.getIcon(role.score)
  card.m_txt_score.text = role.score
  const isOwn = MeControl.getInstance().isMe(role.roleID)
  showGem(card, role.gems.getObj(0), isOwn)
  card.m_list_hero.fill(role.heros.values, (cell, { heroID, heroLevel, heroSkinGroupID }) => {
    const hero = toldHero(isOwn, heroID, heroLevel, heroSkinGroupID)
    cell.m_loader_icon.url = hero?.getIconInSkin(heroSkinGroupID) ?? ''
    cell.m_txt_level.text = heroLevel
    cell.setClick(cell, () => hero && go.heroInfo(hero, FROM_LOG))
  })
}

function showGem(
  { c_gem, m_item_gem: cell }: UI_ItemFightLogRole,
  worn: PTCL_T_RoleShow_Gem | undefined,
  isOwn: boolean,
): void {
  const gem = worn && toldGem(isOwn, worn.gemID, worn.gemLevel, worn.gemStar)
  c_gem.pageIf('gem', gem)
  if (!gem) return
  cell.m_loader_icon.url = gem.getIcon()
  cell.m_txt_level.text = worn.gemLevel
  cell.setClick(cell, () => go.legendGem(gem))
}
