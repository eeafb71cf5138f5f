/*
 * Shows one boss of the guild war and starts a battle against it: alone, with a mate called
 * through the chat, or by joining the room of a mate. `openScene` stores the boss and the room,
 * and each draw derives the page's state from these, the running call and the chosen squad. The
 * buttons ask for the same reason of refusal that greys them, then send the boss and the squad to
 * the match service. A refusal from the server ends the call and may close the page.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewUnionWarBossInfo } from '@/guicode/viewuicode/game_union_war'
import { FightType } from '@/modules/battle/base/fightTypes'
import { promisedPrize } from '@/modules/battle/public_ui/end_parts/prizeMedals'
import { chatHooks } from '@/modules/chat/chatHooks'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { expectMatch } from '@/modules/gameMatch/expectMatch'
import { BY_INVITATION, ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { match, RecieveMatch } from '@/modules/protocol/match'
import { setting } from '@/modules/utils/setting'
import { ItemCompanionDropSceneTableData } from '@/staticdata/fashion'
import { SociatyGradeTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { dropOfSetting } from '../dropOfSetting'
import { MateCall } from '../MateCall'
import { showGuildTeam } from '../showGuildTeam'
import { UnionWarBossSquadConfigurationControl } from '../UnionWarBossSquadConfigurationControl'
import { warScenes } from '../union_battle/scenes'
import { WarPanel } from '../union_battle/WarPanel'
import { WarRefusal } from '../union_battle/warKinds'
import { levelOfBoss, rowOfBoss, showBoss } from './showBoss'
import { UnionWarFightDetailsControl } from './UnionWarFightDetailsControl'
import { type Squad, VOUnionWarBattleArrayData } from './VOUnionWarBattleArrayData'

const fightType = FightType.unionWarBoss

/** One boss: to fight it alone, to call a guild mate, or to answer such a call. A call lasts while the page is open. */
export class UnionWarBossInfoControl extends WarPanel<UI_ViewUnionWarBossInfo> {
  static readonly getInstance = single(
    () => new UnionWarBossInfoControl(UI_ViewUnionWarBossInfo, warScenes.boss),
  )

  private readonly squads = VOUnionWarBattleArrayData.getInstance()
  private readonly service = ServiceMatchControl.getInstance()
  private m_bossid = 0
  /** The long id of the room to join; empty for a challenge of one's own. */
  private m_roomid = ''
  /** Absent until the player has chosen. */
  private position: number | undefined
  declare private call: MateCall

  /**
   * The position counts from 1, so position 2 is `squads[1]`. The position is kept rather than the
   * squad, because a reply from the server can replace the squad objects while the page is open.
   */
  private get squad(): Squad {
    return this.position ? this.squads.squads[this.position - 1] : this.squads.defaultSquad
  }

  /**
   * Looked up anew each time, as the war data may change. It is undefined while the data does not
   * list the boss, and `draw` and `refusal` both allow for that.
   */
  private get boss() {
    return this.war.bosses.find(({ bossID }) => bossID === this.m_bossid)
  }

  /**
   * The fields are set before the scene is shown, since drawing reads them. Clearing the position
   * makes each opening start from the default squad instead of the last one chosen.
   */
  openScene(bossID: number, longRoomID = ''): void {
    this.m_bossid = bossID
    this.m_roomid = longRoomID
    this.position = undefined
    this.scene.showScene()
  }

  getBossID(): number {
    return this.m_bossid
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.call = this.addInner(
      new MateCall(this, {
        cd: 'CD_UNION_WAR_ROOM',
        seconds: setting('sociaty_war_room_wait_time'),
        clock: view.m_txt_waiting,
        clockWord: 'union_war_waiting',
        farewell: 'room_left',
        showsTeam: true,
      }),
    )
    view.m_btn_fight_details.onClick(this, () =>
      UnionWarFightDetailsControl.getInstance().openScene(this.m_bossid),
    )
    view.m_btn_one_on_one.onClick(this, this.fightAlone)
    view.m_btn_team_challenge.onClick(this, this.callMate)
    view.m_btn_confirm_to_join.onClick(this, this.join)
    // The call is handed over as an object here, so it must have been made before this line.
    view.m_btn_cancel.onClick(this.call, this.call.giveUp)
    // A function, so that the boss is read when the field is asked for; the page is set up once
    // but opened for different bosses.
    chatHooks.roomFields[fightType] = () => ({ chatParam2: this.getBossID() })
    RecieveMatch.handle({ __sc__p_match_fight: this.refused, __sc__p_match_duel_fight: this.refused })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    watchHeroes(this)
    this.watch(this.squads, 'CHANGE_UNION_WAR_BATTLE_ARRAY')
    this.hear(VOChatControl.getInstance(), 'ROOM_CLOSED', this.callEnded)
    this.keepFresh(() => this.war.requestC_Sociaty_War_RoleGetData())
    expectMatch(fightType)
  }

  protected override draw(): void {
    const { view, boss, call } = this
    const row = boss && rowOfBoss(boss)
    // Mates are called by a line of the chat, which some channels shield.
    view.m_btn_team_challenge.visible = !PageGlobals.isShieldShareAndChat()
    // A running call comes before the room: the page waits while the call is open, offers to join
    // if it was opened with a room id, and otherwise offers the challenge.
    view.c_type_fight.page = call.isOpen ? 'waiting' : this.m_roomid ? 'join' : 'challenge'
    view.m_txt_boss_lv_name.text = boss ? levelOfBoss(boss) : ''
    view.m_loader_name.url = row?.boss_name ?? ''
    view.m_txt_boss_skills.text = row ? word(row.boss_skill) : ''
    if (boss) showBoss(view, boss)
    this.drawRewards()
    this.drawSquad()
  }

  private drawRewards(): void {
    const grade = SociatyGradeTableData.getData(this.guilds.ServiceVOSociatyData?.sociatyGrade ?? 0)
    const dropID = ItemCompanionDropSceneTableData.getData(fightType)?.cond[0]?.companionId
    // A partner is shown only if the table names one for this kind of fight and the war is not yet
    // played out.
    const mayCome = dropID && !this.war.isPlayedOut
    const partner: Drop[] = mayCome ? [{ dropType: DropType.item, dropID, dropNum: 1 }] : []
    const prize = promisedPrize(fightType, grade?.warBalancePrize ?? [])
    // `partner.includes` compares objects, not their contents, so the partner's own drop goes into
    // the list; a copy would not be recognised below.
    this.view.m_list_participation_reward.fill([...prize, ...partner], (cell, drop) => {
      const goods = showItem(cell, drop)
      // A partner comes only by luck, so no number is promised.
      if (goods && partner.includes(drop)) goods.renderSelf.m_txt_num.text = '?'
    })
    showItem(this.view.m_item_beat_reward, dropOfSetting('sociaty_war_boss_kill_prize'))
  }

  private drawSquad(): void {
    const { view, squad: shown } = this
    // Bound to the squad that is shown in this draw. Choosing another position redraws, which
    // makes a new `edit` for that squad.
    const edit = (): void => UnionWarBossSquadConfigurationControl.getInstance().openScene(shown.teamPostion)
    const choose = (position: number): void => {
      this.position = position
      this.redraw()
    }
    showGuildTeam(view.m_item_battle, {
      fightType,
      teams: this.squads.squads,
      shown,
      isPlayedOut: this.war.isPlayedOut,
      choose,
      edit,
      editGem: edit,
    })
    // The squad that waits in a room is the one that will fight.
    view.m_item_battle.touchable = !this.call.isOpen
    // Grey only shows that something stands in the way. The click handlers ask for the reason
    // again and give it as a hint.
    for (const button of [view.m_btn_one_on_one, view.m_btn_confirm_to_join]) button.grayed = !!this.refusal
    view.m_btn_team_challenge.grayed = !!this.whyNoMate
  }

  /**
   * The first reason found wins: the war itself, then a squad that has fought, then an empty slot,
   * then the boss. One empty slot is enough, so four heroes in five slots are refused. A boss that
   * is absent from the war data is answered like a dead one, since a missing HP and an HP of 0
   * both count as false.
   */
  private get refusal(): WordKey | undefined {
    const { war, squad, boss } = this
    if (war.whyNoBattle) return war.whyNoBattle
    if (squad.locked) return 'txt_union_war_boss_have_taken_fight'
    if (squad.heros.includes(undefined)) return 'union_forever_war_match_team_heros_not_enough'
    return boss?.bossHP.toNumber() ? undefined : 'txt_union_war_boss_is_death'
  }

  /**
   * Being alone comes first, since no squad could change it; otherwise a call needs all that a
   * fight alone needs.
   */
  private get whyNoMate(): WordKey | undefined {
    return this.guilds.isAlone ? 'union_alone' : this.refusal
  }

  /**
   * The boss first, then the squad's id, which is not its position. All three ways into a battle
   * send the same pair, read at the moment of the click.
   */
  private get params(): number[] {
    return [this.m_bossid, this.squad.id]
  }

  private fightAlone(): void {
    if (this.refusal) return void hint(this.refusal)
    this.service.requestMatch_fight(fightType, this.params)
    // Reached only after the request has gone out; a refusal found here in the client returns
    // earlier and leaves the page unlocked.
    this.lockUntil(match.Match_Fight)
  }

  private callMate(): void {
    if (this.whyNoMate) hint(this.whyNoMate)
    else this.call.begin(fightType, this.params)
  }

  private join(): void {
    if (this.refusal) return void hint(this.refusal)
    // The squad sent along is the joining player's own, chosen on this page, while the room id
    // says whose call is answered.
    this.service.requestMatch_duel_fight(fightType, '', this.m_roomid, BY_INVITATION, false, this.params)
    this.lockUntil(match.Match_Duel_Fight)
  }

  /** The mate has called it off, or somebody else was quicker. */
  private callEnded(longRoomID: string): void {
    // While the player is on the way into it, it closes behind them.
    if (longRoomID !== this.m_roomid || this.scene.layerMask) return
    hint('chat_share_room_closed')
    this.hideScene()
  }

  /**
   * An arrow function, because it is handed over as a bare reference and still needs the page as
   * `this`. An error code of 0 is no refusal, and while the page is off the stage replies are left
   * alone.
   */
  private readonly refused = ({ errorcode }: { errorcode: number }): void => {
    if (!errorcode || !this.isOnStage) return
    this.call.giveUp()
    // With the boss dead or the room refused there is nothing left to do here. After any other
    // refusal of the player's own challenge the page stays, so that they can try again.
    if (errorcode === WarRefusal.bossDead || this.m_roomid) this.hideScene()
  }
}
