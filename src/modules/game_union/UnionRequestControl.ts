import { Wish } from '@/common/scene/Wish'
import { Channel, ChatType } from '@/modules/chat/chatKinds'
import { type SharedTeam, VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { codeOf } from '@/utils/typed'

/** What a guild's data are asked for: as the own guild, for a list, or to show them at once. */
export const Purpose = { own: 0, lookUp: 1, show: 2 } as const

const MOST_ID = 2 ** 31 - 1

interface Question {
  readonly sociatyID: number
  readonly purpose: number
  readonly wish: Wish | undefined
}

/** The guild's requests that are more than a message. */
export class UnionRequestControl {
  static readonly getInstance = single(() => new UnionRequestControl())

  private readonly role = perRole(() => ({ asked: [] as Question[] }))

  request_C_Sociaty_RoleGetSociatyData(sociatyID: number, purpose: number = Purpose.own): void {
    const wish = purpose === Purpose.own ? undefined : new Wish(sociaty.Sociaty_RoleGetSociatyData)
    this.role.asked.push({ sociatyID, purpose, wish })
    SendSociaty.__cs__p_sociaty_rolegetsociatydata({ sociatyID })
  }

  /**
   * What the data were asked for. Replies come in the order of their requests, but a request may have been lost. A refusal
   * names no guild.
   */
  takePurpose(sociatyID: number): number | undefined {
    const { asked } = this.role
    const at = sociatyID ? asked.findIndex(each => each.sociatyID === sociatyID) : 0
    const answered = asked.splice(0, at + 1)
    const isWanted = answered.map(({ wish }) => wish?.end()).at(-1)
    const purpose = answered.at(-1)?.purpose
    return purpose === Purpose.show && !isWanted ? Purpose.lookUp : purpose
  }

  /** By the number that the player has typed. Whether it was asked for; if not, they are told why. */
  search(typed: string, purpose: number): boolean {
    const digits = codeOf(typed)
    if (!digits) hint('click_union_client_error1')
    else if (!/^\d+$/.test(digits)) hint('click_union_client_error2')
    else if (Number(digits) > MOST_ID) hint('click_union_server_error2')
    else {
      this.request_C_Sociaty_RoleGetSociatyData(Number(digits), purpose)
      return true
    }
    return false
  }

  /** Posts the player's open room in the guild's chat. */
  requestUnionChatRoomFight(fightType: number, longRoomID: string, team?: SharedTeam): boolean {
    return VOChatControl.getInstance().requestChat(Channel.guild, ChatType.room, longRoomID, fightType, team)
  }
}
