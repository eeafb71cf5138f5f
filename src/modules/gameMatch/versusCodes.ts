// What client and server agree on before a versus battle.

export const WRONG_ANSWER = 3
