/** `clientType` of the event's tasks. */
export const ChristmasTask = { signUp: 18, versus: 19, cooperation: 20 } as const
