import { serverSeconds } from '@/common/time/serverClock'
import { type Gear, gearsOf, hasStock } from '@/modules/activitys/gears'
import { tasksOf, waitsInTasks } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Position } from '@/modules/game_hunting_match/huntRules'
import { VoEmailControl } from '@/modules/game_setting/panel_email/vos/VoEmailControl'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { countIn } from '@/modules/item_datas/unclaimed'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { type Step, stepOf } from '@/modules/playassemble/steps'
import { PTCL_S_Activity_DuelMatch_SyncData } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { TaskState } from '@/modules/task/taskKinds'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { ActivityDuelMatchRewardTableDataUtils } from '@/modules/utils/matches'
import { ownedOf } from '@/modules/utils/owned'
import { ActivityDuelMatchTableData } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { battleBonus, windowOf } from '../duelRules'

export const DUEL_RANKS = Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_DUEL_MATCH

export const duelRowOf = (activityID: number): ActivityDuelMatchTableData =>
  ActivityDuelMatchTableData.getData(activityID)!

/** Also in the mailbox: there come, at midnight, those of finished tasks that were not claimed. */
const ticketsHeld = (ticket: Drop): number =>
  ownedOf(ticket) + countIn(VoEmailControl.getInstance().annexes, ticket)

export class VoDuelMatchControl extends ModeStore<PTCL_S_Activity_DuelMatch_SyncData> {
  static readonly getInstance = single(() => new VoDuelMatchControl(PTCL_S_Activity_DuelMatch_SyncData))

  /** What the match panel was left on. */
  position: number = Position.either

  get createRoomParam(): number[] {
    return [this.currentID, this.position]
  }

  getServerData(activityID: number) {
    return this.getData(activityID).duleMatchData
  }

  /** It follows from the clock whenever it is asked. */
  checkCurrentTimeInfo({ m_atyID, endTime }: VOActivityInfo) {
    return windowOf(duelRowOf(m_atyID), endTime, Math.floor(serverSeconds()))
  }

  stepsOf(activityID: number): Step[] {
    const { battleTimes, reward } = this.getServerData(activityID)
    return ActivityDuelMatchRewardTableDataUtils.getRewardsByActivityID(activityID).map(
      ({ battleTimes: need, rewards }) => stepOf(need, rewards, battleTimes, reward.getObj(need)?.received),
    )
  }

  /** The first that is not claimed; none when all are. */
  nextReward(activityID: number): Step | undefined {
    return this.stepsOf(activityID).find(({ state }) => state !== 'claimed')
  }

  teamOf(activityID: number): Team {
    const bag = VOItemControl.getInstance()
    const { heroMap, gemMap } = this.getServerData(activityID)
    const fightType = FightType.duelMatch
    return {
      fightType,
      arrayID: BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(fightType)?.arrayID ?? 0,
      heroes: heroMap.values.flatMap(
        ({ heroID }) => (bag.getItemByStaticId(heroID) as VOItemHero | undefined) ?? [],
      ),
      gem: bag.getItemByStaticId(gemMap.values[0]?.gemID ?? 0),
    }
  }

  /** 0 without a team. */
  fightValue(activityID: number): number {
    const { battleTimes } = this.getServerData(activityID)
    const team = this.teamOf(activityID)
    if (!team.heroes.length) return 0
    const ofTeam = VOHeroFightValueControl.getInstance().getTeamFightValue(team).total
    return ofTeam + battleBonus(duelRowOf(activityID), battleTimes)
  }

  /** When the duels are over, nobody is to pay for tickets any more. */
  gearsOnSale(activity: VOActivityInfo): Gear[] {
    const isOver = this.checkCurrentTimeInfo(activity).state !== 'battle'
    return gearsOf(this.shopOf(activity.m_atyID)?.clientType ?? 0).filter(gear => gear.isFree || !isOver)
  }

  /** One is at hand, or can still be had today. Who joins gets some, too. */
  hasTicket(activity: VOActivityInfo): boolean {
    const { m_atyID: id } = activity
    const [ticket] = duelRowOf(id).cost
    return (
      !this.getServerData(id).isEnter ||
      ticketsHeld(ticket) >= ticket.dropNum ||
      waitsInTasks(id, ticket.dropID) ||
      hasStock(this.gearsOnSale(activity))
    )
  }

  /** How many duels the player can still fight, with all tickets that can be had until they are over. */
  duelsToCome(activity: VOActivityInfo): number {
    if (this.checkCurrentTimeInfo(activity).state !== 'battle') return 0
    const { m_atyID: id, daysToCome } = activity
    const { cost, initItems } = duelRowOf(id)
    const [ticket] = cost
    const ticketsIn = (drops: readonly Drop[]): number => countIn(drops, ticket)
    const packs = this.gearsOnSale(activity).map(
      ({ prize, leftNum, maxNum }) => ticketsIn(prize) * (leftNum + daysToCome * maxNum),
    )
    const tasks = tasksOf(id).map(
      ({ state, tableData }) =>
        ticketsIn(prizesOf([tableData])) * (Number(state !== TaskState.taken) + daysToCome),
    )
    const held = ticketsHeld(ticket) + (this.getServerData(id).isEnter ? 0 : ticketsIn(initItems))
    return [...packs, ...tasks].reduce((sum, tickets) => sum + tickets, held)
  }

  shopOf(activityID: number): VOActivityInfo | undefined {
    return VOActivityControl.getInstance().getVOActivityInfo(duelRowOf(activityID).shopVec[0])
  }
}
