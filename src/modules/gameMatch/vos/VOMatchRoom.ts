import { TypeMatching as Show } from '@/consts/TypeMatching'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_T_Match_Team } from '@/modules/protocol/match'

/** By fight type. */
const SHOW_TYPES: Readonly<Record<number, number | undefined>> = {
  2: Show.MATCH_TYPE_COOPER,
  6: Show.MATCH_TYPE_RANDOM_ARENA,
  8: Show.MATCH_TYPE_GOLD_LEAGUE,
  9: Show.MATCH_TYPE_NEWYEAR_COOPERATION,
  10: Show.MATCH_TYPE_COPY_ARENA,
  17: Show.MATCH_TYPE_HUNTING,
  22: Show.MATCH_TYPE_MYTHIC_PLUS,
}

/** A room, as its host knows it. */
export class VOMatchRoom {
  fightType = 0
  /** What players type. */
  roomID = ''
  /** What invitations carry. */
  longRoomID = ''
  team = new PTCL_T_Match_Team()
  useRoom = 0
  createUserName = ''

  updateData(fightType: number, roomID: string, longRoomID: string, team: PTCL_T_Match_Team): void {
    Object.assign(this, { fightType, roomID, longRoomID, team })
    this.useRoom = longRoomID ? 1 : 0
    this.createUserName = MeControl.getInstance().voRole.playName
  }

  get showType(): number {
    return SHOW_TYPES[this.fightType] ?? Show.MATCH_TYPE_BATTLE
  }
}
