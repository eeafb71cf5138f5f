/** Client type of the tasks that the gift of their day finishes. */
export const COMEBACK_TASKS = 22
