import { SceneControl } from '@/common/scene/SceneControl'
import { browser } from '@/engine/browser'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { FightType } from '@/modules/battle/base/fightTypes'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { matchScenes } from '../scenes'
import { BY_INVITATION, ServiceMatchControl } from '../vos/ServiceMatchControl'
import type { VOMatchRoom } from '../vos/VOMatchRoom'
import { joinWarned, roomHooks } from './roomHooks'

/** From a link or from the chat. Nothing of it can be trusted. */
export interface Invitation {
  readonly fightType: number
  readonly longRoomID: string
  readonly roomID?: string
  /** As the mode's `extra` has written it. */
  readonly extra?: string
}

const me = () => MeControl.getInstance().voRole

function fieldsOf(extra: string, ...names: string[]): number[] {
  const fields = JSON.parse(extra || '{}')
  return names.map(name => fields[name] ?? 0)
}

const byActivity = (extra: string): number[] => [Number(extra.split(',')[0]), 0]

/** Co-op from anywhere but its own page: more rewards cost diamonds, and only that page says so. */
export function forOneReward(): number[] {
  return [Number(me().speedup), 1]
}

/** By fight type: the guest's parameters. No other rooms take invitations. */
const PARAMS: Readonly<Record<number, ((extra: string) => number[]) | undefined>> = {
  [FightType.cooperation]: forOneReward,
  [FightType.roomDuel]: () => [],
  [FightType.bountyBoss]: () => [],
  [FightType.cooperationActivity](extra) {
    const [activity, hostsGroup] = fieldsOf(extra, 'activityID', 'teamGroup')
    // A stream's invitation names no activity: it is the one that runs.
    if (!activity) return roomHooks.modes[FightType.cooperationActivity]?.joinParams?.() ?? []
    return [activity, hostsGroup === 0 ? 1 : 0, Number(me().activeSpeedup)]
  },
  [FightType.huntingRace]: byActivity,
  [FightType.duelMatch]: byActivity,
  [FightType.mythicPlus]: extra => fieldsOf(extra, 'pos', 'power', 'key', 'level'),
}

/** Nothing for an invitation that makes no sense. */
export function paramsOf({ fightType, extra = '' }: Invitation): number[] | undefined {
  try {
    const params = PARAMS[fightType]?.(extra)
    return params?.every(param => param === (param | 0)) ? params : undefined
  } catch {
    return undefined
  }
}

/** The one way into a room to which the player was invited. The battle begins with the server's match. */
export function joinSharedRoom(invitation: Invitation): void {
  const { fightType, roomID = '', longRoomID } = invitation
  const params = paramsOf(invitation)
  // A request without ids would make a room.
  if (!params || !(roomID || longRoomID)) hint('room_bad_invitation')
  else if (isSearching()) hint('match_fail_1')
  else if (roomHooks.modes[fightType]?.mayJoin?.(params) ?? true)
    joinWarned(fightType, params, () =>
      ServiceMatchControl.getInstance().requestMatch_duel_fight(
        fightType,
        roomID,
        longRoomID,
        BY_INVITATION,
        false,
        params,
      ),
    )
}

const isSearching = (): boolean =>
  SceneControl.getInstance()
    .scenes()
    .some(({ sceneId }) => sceneId === matchScenes.matching.id)

/** A plain page has no host that would tell it of the link by which it was opened. */
export function readLinkOfPage(): void {
  const query = new URL(browser.address).searchParams
  if (query.get('intoGameType') !== String(BY_INVITATION) || !query.has('longRoomID')) return
  tellPage({
    __intoGameType: BY_INVITATION,
    __fightType: Number(query.get('fightType')),
    __longRoomId: query.get('longRoomID'),
    __extraParams: query.get('extraParams') ?? '',
  })
}

export const invitationOfPage = (): Invitation => ({
  fightType: PageGlobals.getFightType(),
  roomID: String(PageGlobals.getRoomID() || ''),
  longRoomID: PageGlobals.getLongRoomID(),
  extra: PageGlobals.getExtraParams(),
})

export const extraOf = ({ fightType }: VOMatchRoom): string => roomHooks.modes[fightType]?.extra?.() ?? ''

/** The query of the link that brings a friend into the room. */
export const linkTo = (room: VOMatchRoom): string =>
  `fightType=${room.fightType}&longRoomID=${room.longRoomID}&intoGameType=1` +
  `&shareDeedFriendMasterID=${me().strId}&extraParams=${extraOf(room)}`
