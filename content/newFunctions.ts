/** The functions that a new level announces, each as a drawing with its name. */
export const newFunctions = {
  signIn: { drawing: 'sun', ch: '每日签到', en: 'Daily gift' },
  chat: { drawing: 'speech-balloon', ch: '聊天', en: 'Chat' },
  modes: { drawing: 'circus-tent', ch: '玩法', en: 'Modes' },
  patrol: { drawing: 'compass', ch: '巡逻', en: 'Patrol' },
  friends: { drawing: 'friends', ch: '好友', en: 'Friends' },
  guild: { drawing: 'shield', ch: '公会', en: 'Guild' },
} as const

export const functionPicture = (name: keyof typeof newFunctions): string =>
  `__wordDynamics/function_${name}.png`
