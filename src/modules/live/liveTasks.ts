/** `showType` of the tasks around streaming. */
export const LiveTasks = { normal: 17, higher: 20, continuous: 21, comeBack: 22, newPlayer: 23 } as const

/** `clientType` of live tasks: what the client counts for them while the player streams. */
export const LiveCount = { seconds: 1, battles: 2, wins: 3, bosses: 4, cheers: 14, audience: 15 } as const
