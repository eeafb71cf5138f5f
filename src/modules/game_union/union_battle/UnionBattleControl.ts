import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { word } from '@/globals/word'
import { type UI_ItemUnionBattleRoom, UI_ViewUnionBattle } from '@/guicode/viewuicode/game_union_war'
import { openRules } from '@/modules/activity_common_info/openInfo'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { hint } from '@/modules/hint/hint'
import { showPlace } from '@/modules/panels/players'
import type { PTCL_S_Sociaty_War_RoleGetData } from '@/modules/protocol/sociaty'
import { SociatyFlagTableData, SociatyGradeTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { GuildTabPage } from '../GuildPanel'
import { showBar, showFlag } from '../showGuild'
import { UnionPrincesWarMainControl } from '../UnionPrincesWarMainControl'
import { Purpose, UnionRequestControl } from '../UnionRequestControl'
import { VoUnionBorrowHeroOutControl } from '../vo/VoUnionBorrowHeroOutControl'
import { picturesOfBoss } from '../war_boss/showBoss'
import { warScenes } from './scenes'
import { gradeName } from './showWar'
import { UnionWarGradePrizeControl } from './UnionWarGradePrizeControl'
import { UnionWarPrizeControl } from './UnionWarPrizeControl'
import { UnionBattleCheatControl } from './union_battle_cheat/UnionBattleCheatControl'
import { UnionBattleRankControl } from './union_battle_rank/UnionBattleRankControl'
import { VOUnionWarControl } from './VOUnionWarControl'
import { WAR_RULES, WarStep } from './warKinds'

/** By step: its word, and the time at which it ends. */
const STEPS = {
  [WarStep.gather]: ['txt_union_war_state_1', 'toFightTime'],
  [WarStep.fight]: ['txt_union_war_state_2', 'toBalanceTime'],
  [WarStep.count]: ['txt_union_war_state_3', 'toEndTime'],
} as const

/** The server must be sure to have seen the step end. */
const SLACK_SECONDS = 1

/** The war's tab: the race of the guilds in the room. */
export class UnionBattleControl extends GuildTabPage<UI_ViewUnionBattle> {
  static readonly getInstance = single(() => new UnionBattleControl(UI_ViewUnionBattle, warScenes.tab))

  protected readonly tab = 'battle'
  private readonly war = VOUnionWarControl.getInstance()
  private readonly lending = VoUnionBorrowHeroOutControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, war } = this
    view.m_btn_help.onClick(this, () => openRules(WAR_RULES))
    view.m_btn_rank.onClick(this, () => UnionBattleRankControl.getInstance().scene.showScene())
    view.m_btn_grade_prize.onClick(this, () => UnionWarGradePrizeControl.getInstance().scene.showScene())
    view.m_btn_cheat.onClick(this, () => UnionBattleCheatControl.getInstance().refreshMyUnionList())
    view.m_btn_prize.onClick(this, () => UnionWarPrizeControl.getInstance().scene.showScene())
    view.m_btn_union_enter_war.onClick(this, () => {
      if (!war.whyBarred) return void UnionPrincesWarMainControl.getInstance().scene.showScene()
      hint(war.whyBarred)
      // A new war may have begun since the server last told of it.
      this.refresh()
    })
    this.redPoint(view.m_btn_union_enter_war, () => war.hasPrizes)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.war, 'WAR_CHANGE')
    this.watch(this.lending, 'LOAN_CHANGE')
    this.watch(this.guilds, 'CHANGE_UNION_DATA')
    this.lending.requestRoleGetBorrowOutHero()
    this.keepFresh(this.refresh)
  }

  protected override drawPage(): void {
    const { view } = this
    const war = this.war.data.unionWarRoleData
    const grade = war?.warRoom.roomGrade ?? 0
    view.c_prize.pageIf('waits', this.guilds.ServiceVOSociatyData?.m_canWarPrizeReceive)
    view.m_loader_dan.url = SociatyGradeTableData.getData(grade)?.dan_icon ?? ''
    view.m_txt_grade_rank.text = gradeName(grade)
    view.m_btn_union_enter_war.grayed = !!this.war.whyBarred
    this.drawStep(war)
    this.drawRoom(war)
    // A tap leads to them.
    AssetControl.getInstance().fetchAhead(pictureFiles(this.war.bosses.flatMap(picturesOfBoss)))
  }

  /** The guild's data tell whether a prize waits. */
  private refresh(): void {
    this.war.requestC_Sociaty_War_RoleGetData()
    this.guilds.requestServiceUnion()
  }

  private drawStep(war: PTCL_S_Sociaty_War_RoleGetData | undefined): void {
    const { m_txt_state: text } = this.view
    const step = STEPS[war?.warStep as keyof typeof STEPS]
    if (war && step)
      this.countdown(text, war[step[1]] + SLACK_SECONDS, { word: step[0], ended: () => this.refresh() })
    else if (war?.warStep === WarStep.rest)
      this.countdown(text, this.war.nextFightTime, {
        word: 'txt_union_war_next_seaspn',
        ended: () => this.refresh(),
      })
    else {
      this.countdown(text, undefined)
      text.text = word('txt_union_war_state_0')
    }
  }

  /** The server lists the best first; here each guild keeps its lane, by its id. */
  private drawRoom(war: PTCL_S_Sociaty_War_RoleGetData | undefined): void {
    const ranked = war?.warRoom.sociatys ?? []
    this.view.m_list_room.fill(
      ranked.toSorted((a, b) => a.sociatyID - b.sociatyID),
      (row, guild) => {
        const { sociatyID, warScore } = guild
        const isOwn = sociatyID === war?.warSocity.sociatyID
        showFlag(row.m_item_loder_union, guild)
        waveFlag(row, warScore > 0 && SociatyFlagTableData.getData(guild.sociatyFlag)?.boneID)
        showPlace(row, warScore ? ranked.indexOf(guild) + 1 : 0)
        showBar(
          row.m_progress_score,
          warScore,
          ranked[0].warScore || 1,
          word('txt_union_war_score', warScore),
        )
        row.m_progress_score.c_tint.page = isOwn ? 'green' : 'blue'
        row.c_is_me.pageIf('own', isOwn)
        row.m_txt_name.text = guild.sociatyName
        row.setClick(row, () =>
          UnionRequestControl.getInstance().request_C_Sociaty_RoleGetSociatyData(sociatyID, Purpose.show),
        )
      },
    )
  }
}

/** Without an animation the flag hangs still. */
function waveFlag(row: UI_ItemUnionBattleRoom, boneID?: number | false): void {
  const bone = row.m_bone_flag as ItemBoneBase
  row.m_item_loder_union.m_loader_union.visible = !boneID
  if (boneID) bone.update(boneID)
  else bone.recover()
}
