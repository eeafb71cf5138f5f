/*
 * Runs the streamer's side of a shared room. `startInvitationMatch` asks the server for a room,
 * `keepRoom` stores it when it is made, and `updateCreateRoomActivityID` then builds the join
 * query, gives it to server and host, and shows the confirmation panel. Confirming opens the
 * waiting panel; cancelling gives the room up. The steps share `roomData`, so the room must have
 * arrived before the activity id does. `follow` shows or hides the id label and closes the panels
 * when the stream ends.
 */
import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ItemLiveID } from '@/guicode/viewuicode/basic_component'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOCoopActivityControl } from '@/modules/cooperationActivity/vos/VOCoopActivityControl'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import type { Team } from '@/modules/gameMatch/panel_matching/matchParts'
import { SelectMatchControl } from '@/modules/gameMatch/panel_matching/SelectMatchControl'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'
import { ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import type { VOMatchRoom } from '@/modules/gameMatch/vos/VOMatchRoom'
import { toldGem } from '@/modules/herocultivatemain/legendstone/gemWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { heroAt } from '@/modules/playassemble/kit/showTeam'
import { type PTCL_S_Role_WXGetLiveCreateRoomActivityID, SendRole } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { root } from '@/uikit/root'
import { Int64 } from '@/utils/Int64'
import { LiveControl } from './LiveControl'
import { liveHost } from './liveHost'
import { liveScenes } from './scenes'

// What only a streamer needs: the label with their id, and the room that viewers join with one tap.

const KINDS = {
  [FightType.roomDuel]: ['live_share_invitate_subtitle_pvp', TypeMatching.MATCH_TYPE_BATTLE],
  [FightType.cooperation]: ['live_share_invitate_subtitle_pve', TypeMatching.MATCH_TYPE_COOPER],
  [FightType.cooperationActivity]: [
    'live_share_invitate_subtitle_coop',
    TypeMatching.MATCH_TYPE_NEWYEAR_COOPERATION,
  ],
} as const
/**
 * Taken from the keys of `KINDS`, so a further fight needs its subtitle and match type there
 * before it can be started.
 */
export type LiveFight = keyof typeof KINDS

const LIVE_SHARE = 3
const ONE_TAP_JOIN = 3

/**
 * Created on first use and kept; later streams only show or hide it.
 */
let m_itemLiveId: UI_ItemLiveID | undefined
let roomData: VOMatchRoom | undefined

export function follow(isLive: boolean): void {
  showLiveID(isLive)
  // Its button that invites viewers comes and goes with the stream.
  SelectMatchControl.getInstance().redraw()
  if (isLive) return
  SceneControl.getInstance().popSceneByID(liveScenes.invite.id)
  const [confirmation, matching] = [SelectMatchNewControl.getInstance(), MatchingControl.getInstance()]
  // Both panels are left through their own close handlers, as if the player had tapped close,
  // instead of just being taken off the stage.
  if (confirmation.isOnStage) confirmation.__on_btn_close_clickHandler()
  if (matching.isOnStage) matching.__close_clickHandler()
}

function showLiveID(visible: boolean): void {
  m_itemLiveId ??= UI_ItemLiveID.createInstance()
  m_itemLiveId.m_txt_id.text = `ID:${Int64.NumberToShowID(MeControl.getInstance().voRole.roleId)}`
  // The second setting is a distance from the bottom edge: with a root height of 1000 and a
  // setting of 80, the label sits at y 920.
  m_itemLiveId.setXY(setting('live_ID_text_x'), root.height - setting('live_ID_text_y'))
  m_itemLiveId.visible = visible
  LayerControl.getInstance().addToHintLayer(m_itemLiveId)
}

export function startInvitationMatch(fightType: LiveFight, params: number[] = []): void {
  const service = ServiceMatchControl.getInstance()
  // Forgets the former room first. An activity id that comes before the new room is made then
  // finds nothing and is dropped, instead of being paired with the old room.
  roomData = undefined
  // `liveHost` serves here only as the caller under which the listener is registered, so that
  // `keepRoom` can remove it again.
  service.on('ROOM_MADE', liveHost, keepRoom)
  service.requestMatch_duel_fight(fightType, '', '', 0, true, params)
}

function keepRoom(room: VOMatchRoom): void {
  // One room for each request: without this, rooms made later for other reasons would replace
  // `roomData` too.
  ServiceMatchControl.getInstance().offAllCaller(liveHost)
  roomData = room
}

export function updateCreateRoomActivityID({
  longRoomID,
  activityID,
}: PTCL_S_Role_WXGetLiveCreateRoomActivityID): void {
  const room = roomData
  if (!room) return
  const { fightType, roomID } = room
  // Relies on the room's `fightType` being a key of `KINDS`; for another value the destructuring
  // would throw.
  const [subTitle, showType] = KINDS[fightType as LiveFight]
  // Values are encoded so that they can't break the query apart: `roomID` 12 and `longRoomID`
  // "a&b" become `roomID=12&longRoomID=a%26b`.
  const query = Object.entries({ fightType, roomID, longRoomID, intoGameType: ONE_TAP_JOIN })
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')
  // Bound to the ids of this room, so it cancels the right one even if `roomData` has changed by
  // the time a panel calls it.
  const cancelCreateRoom = (): void =>
    ServiceMatchControl.getInstance().request_match_duel_cancel(roomID, longRoomID)
  // The stream has ended meanwhile.
  if (!LiveControl.getInstance().getIsLiveing()) return void cancelCreateRoom()
  // Runs only when the confirmation panel calls it. The waiting panel gets the same cancel
  // function, so the room can still be given up there.
  const invite = (): void => {
    liveHost.setFightType(fightType)
    MatchingControl.getInstance().showScene(showType, 0, 0, cancelCreateRoom, true)
  }
  SendRole.__cs__p_role_live_syncquery({ longRoomID, queryStr: query })
  liveHost.setActivityID({ query, activityId: activityID, subTitle: word(subTitle) })
  SceneControl.getInstance().popSceneByID(liveScenes.invite.id)
  SelectMatchNewControl.getInstance().showPopView(
    LIVE_SHARE,
    0,
    invite,
    cancelCreateRoom,
    0,
    0,
    word('match_view_tips'),
    0,
    fightType === FightType.cooperationActivity ? eventTeam() : undefined,
  )
}

/** The event gives each partner a team of its own. */
function eventTeam(): Team {
  const store = VOCoopActivityControl.getInstance()
  const { heroMap, gemMap } = store.getData(store.currentID)
  // Only the first gem counts. With an empty map `gem` stays undefined, and heroes that `heroAt`
  // doesn't find are left out of the team.
  const [gem] = gemMap.values
  return {
    heroes: heroMap.values.flatMap(hero => heroAt(hero) ?? []),
    gem: gem && toldGem(true, gem.gemID, gem.level, gem.star),
  }
}
