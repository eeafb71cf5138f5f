import { randomBytes, randomInt } from 'node:crypto'
import { MatchRefusal } from '@/modules/protocol/match'
import { settings } from '../../content/settings'
import { tellFeatures } from '../features'
import { areAtOdds } from '../people'
import { hears, type Role, worldOf } from '../roles'
import { after } from '../time'
import { mapOf } from '../wire'
import { type Entrant, modeOf } from './Mode'
import { playAlone } from './queue'
import { fighterFor, refusalOf } from './start'

/** A player who waits for a chosen one. It lasts as long as its host is there. */
export interface Room {
  readonly host: Entrant
  /** What players type. */
  readonly roomID: string
  /** What invitations carry. */
  readonly longRoomID: string
  readonly stop: () => void
}

const NUMBERS = [100_000, 1_000_000] as const

/** Where nobody is logged in who might come, nobody is waited for long. */
const ALONE_MS = 3000

const patience = (host: Role, ms: number, mayCome: (guest: Role) => boolean): number =>
  worldOf(host).online.some(guest => guest !== host && mayCome(guest)) ? ms : ALONE_MS

/** The war of guilds lets in mates only. */
const fitsHost =
  (host: Entrant) =>
  (role: Role): boolean =>
    modeOf(host.wish).fits?.(host, { role, wish: host.wish }) ?? true

const rooms = new Map<Role, Room>()

/** In place of the one that the host has open. A streamer's is for viewers: no robot comes, and it stays open. */
export function openRoom(host: Entrant, isLive = false): Room {
  closeRoom(host.role)
  let roomID: string
  do roomID = String(randomInt(...NUMBERS))
  while (findRoom(host.role, { roomID }))
  const { roomWaitMs: usualMs, canFillIn } = modeOf(host.wish)
  const roomWaitMs = isLive || canFillIn?.(host.role) === false ? undefined : usualMs
  const waitMs = roomWaitMs && patience(host.role, roomWaitMs, fitsHost(host))
  let stop = (): void => {}
  const closeIn = (ms: number): void => {
    stop = after(ms, close)
  }
  function close(): void {
    // No battle begins without its host, who may be calling a friend by another app.
    if (roomWaitMs && !hears(host.role)) {
      closeIn(ALONE_MS)
      return
    }
    closeRoom(host.role)
    if (roomWaitMs) playAlone(host)
  }
  if (!isLive) closeIn(waitMs ?? settings.createRoom_auto_close_time.value * 1000)
  const room = { host, roomID, longRoomID: randomBytes(8).toString('hex'), stop: () => stop() }
  rooms.set(host.role, room)
  return room
}

export function closeRoom(host: Role): void {
  const room = rooms.get(host)
  if (!room) return
  room.stop()
  rooms.delete(host)
  tellFeatures('roomClosed', host, room.longRoomID)
}

/** A room that would only close if no player came is given a partner after so long. `hasHeard`: who was invited. */
export function fillLater(room: Room, ms: number, hasHeard: (guest: Role) => boolean): void {
  const { role, wish } = room.host
  const { roomWaitMs, fillIn } = modeOf(wish)
  if (roomWaitMs || !fillIn) return
  after(patience(role, ms, hasHeard), () => {
    if (rooms.get(role) !== room) return
    if (!hears(role)) return fillLater(room, ALONE_MS, hasHeard)
    closeRoom(role)
    playAlone(room.host)
  })
}

export const roomOf = (host: Role): Room | undefined => rooms.get(host)

/** In the role's zone. The long id counts where there is one, since numbers are given again. */
export const findRoom = (role: Role, ids: { roomID?: string; longRoomID?: string }): Room | undefined =>
  [...rooms.values()].find(
    room =>
      worldOf(room.host.role) === worldOf(role) &&
      (ids.longRoomID ? room.longRoomID === ids.longRoomID : room.roomID === ids.roomID),
  )

/** Where somebody calls already for what the role is about to call for. */
export const callLike = (entrant: Entrant): Room | undefined =>
  modeOf(entrant.wish).hasCalls ? [...rooms.values()].find(room => !refusalAtDoor(room, entrant)) : undefined

/** The error code by which the guest can't come in; nothing if they can. */
export function refusalAtDoor(room: Room | undefined, guest: Entrant): number | undefined {
  if (!room || refusalOf(room.host.role, room.host.wish)) return MatchRefusal.noRoom
  // Whom a player has blocked can't follow them into battles.
  if (areAtOdds(room.host.role, guest.role)) return MatchRefusal.noRoom
  if (room.host.role === guest.role) return MatchRefusal.ownRoom
  if (room.host.wish.fightType !== guest.wish.fightType) return MatchRefusal.otherMode
  const fits = () => modeOf(guest.wish).fits?.(room.host, guest) ?? true
  return refusalOf(guest.role, guest.wish) ?? (fits() ? undefined : MatchRefusal.otherMode)
}

/** As its host is told of it, and invitations repeat it. */
export function recordOf({ host: { role, wish }, roomID, longRoomID }: Room) {
  const { heroes, gem } = fighterFor(role, wish)
  const gems = mapOf(gem ? [[0, gem]] : [])
  const heros = mapOf(heroes.map(({ id }, at) => [at + 1, { heroID: id }]))
  return { fightType: wish.fightType, roomID, longRoomID, team: { heros, gems } }
}
