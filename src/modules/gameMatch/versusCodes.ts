// What client and server agree on before a versus battle.

export const ENCOURAGE_ADVERT = 821001
export const WRONG_ANSWER = 3
