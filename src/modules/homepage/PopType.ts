/** What may greet the player on the home page. "PopSceneTableData" says in which order. */
export const PopType = {
  feedAlert: 1,
  addToDesktop: 2,
  community: 3,
  luckyTime: 4,
  monthSignIn: 5,
  seasonInfo: 6,
  statueChange: 7,
  accountDeletion: 8,
  howToWin: 9,
  firstCharge: 10,
  reward: 11,
  linkApp: 12,
  comeback: 13,
  flashSale: 5201,
  anniversary: 56,
  runeConvert: 2501,
} as const
