/** Of a ban-pick room. The first role of its data bans first. */
export const RoomState = { meeting: 1, firstBan: 2, secondBan: 3, pick: 4, show: 5, ended: 6 } as const
