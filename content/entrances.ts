import type { EntranceId } from '../src/modules/homepage/areabtn/EntranceId'
import type { ButtonAreaTableData } from '../src/staticdata/home'
import { VICTORY_TROPHIES } from './leagues'
import type { RowOf } from './rows'

type Look = Omit<RowOf<typeof ButtonAreaTableData.columns>, 'id'> & { icon: string }

const paid = { trial: 1 }
const shaking = { tipType: 1 }
const shining = { tipType: 2 }
const timed = { showType: 1 }
/** Home is quiet at first. What has gifts doesn't wait: some only play co-op, which brings no trophies. */
const afterVictories = (count: number) => ({ maxScore: VICTORY_TROPHIES * count })

/**
 * Where each entrance of the home page stands and how it looks. Its caption is the word "entrance_" and its name.
 * `ui/game_homepage/ViewAreaButton.tsx` shows where the areas lie. What finds no room in its area stands on the page that
 * `gifts` opens; its own area, 1, therefore takes no others. `secondBtn` 1 always stands on that page, and 2 on the
 * anniversary's.
 */
export const entrances: Record<keyof typeof EntranceId, Look> = {
  tasks: { icon: 'scroll', btnArea: 1, btnAreaIndex: 1 },
  deedFriend: { icon: 'handshake', btnArea: 4, btnAreaIndex: 1, platform_forbid_share: 1 },
  firstCharge: { icon: 'gem-stone', btnArea: 3, btnAreaIndex: 2, ...paid },
  newPlayerBox: { icon: 'package', btnArea: 3, btnAreaIndex: 3, ...paid },
  timeLimitShop: { icon: 'hourglass-not-done', btnArea: 5, btnAreaIndex: 3, ...paid, ...timed },
  activities: { icon: 'party-popper', btnArea: 1, btnAreaIndex: 2 },
  oneYuan: { icon: 'money-bag', btnArea: 3, btnAreaIndex: 3, ...paid, ...shaking, ...afterVictories(3) },
  invitation: { icon: 'love-letter', btnArea: 4, btnAreaIndex: 2, platform_forbid_share: 1 },
  adBox: { icon: 'popcorn', btnArea: 5, btnAreaIndex: 1, showType: 2 },
  friendHelp: {
    icon: 'raising-hands-medium-light',
    btnArea: 5,
    btnAreaIndex: 2,
    ...timed,
    platform_forbid_share: 1,
  },
  ranks: { icon: 'bar-chart', btnArea: 2, btnAreaIndex: 2, ...afterVictories(3) },
  privilege: { icon: 'credit-card', secondBtn: 1, btnAreaIndex: 1, ...paid },
  nobleAmbassador: { icon: 'person-with-crown', secondBtn: 1, btnAreaIndex: 7 },
  chargeTiers: { icon: 'ribbon', secondBtn: 1, btnAreaIndex: 1, ...paid },
  secondCharge: { icon: 'four-leaf-clover', secondBtn: 1, btnAreaIndex: 1, ...paid },
  monthSignIn: { icon: 'tear-off-calendar', secondBtn: 1, btnAreaIndex: 0 },
  heroRoad: { icon: 'snow-capped-mountain', secondBtn: 1, btnAreaIndex: 0 },
  welcome: { icon: 'circus-tent', btnArea: 3, btnAreaIndex: 0, ...shining },
  miniGames: { icon: 'video-game', btnArea: 4, btnAreaIndex: 2 },
  gameClub: { icon: 'speech-balloon', secondBtn: 1, btnAreaIndex: 8 },
  rating: { icon: 'star', secondBtn: 1, btnAreaIndex: 9 },
  liveTV: { icon: 'television', btnArea: 4, btnAreaIndex: 3 },
  expContest: { icon: 'chequered-flag', btnArea: 2, btnAreaIndex: 2 },
  comeback: { icon: 'house-with-garden', btnArea: 3, btnAreaIndex: 0, ...shining },
  newYearCash: { icon: 'red-envelope', btnArea: 7, btnAreaIndex: 2, ...shaking },
  addToDesktop: { icon: 'mobile-phone', secondBtn: 1, btnAreaIndex: 2 },
  heroContest: { icon: 'military-medal', btnArea: 2, btnAreaIndex: 2 },
  gifts: { icon: 'wrapped-gift', btnArea: 1, btnAreaIndex: 3, ...shaking },
  winterPass: { icon: 'snowman', btnArea: 6, btnAreaIndex: 3 },
  springPass: { icon: 'cherry-blossom', btnArea: 6, btnAreaIndex: 6 },
  summerPass: { icon: 'watermelon', btnArea: 6, btnAreaIndex: 6 },
  autumnPass: { icon: 'maple-leaf', btnArea: 6, btnAreaIndex: 6 },
  lanternPass: { icon: 'red-paper-lantern', btnArea: 6, btnAreaIndex: 6 },
  anniversary: { icon: 'birthday-cake', secondBtn: 1, btnAreaIndex: 2, ...timed },
  annSkinShop: { icon: 'performing-arts', secondBtn: 2, btnAreaIndex: 1 },
  annBlindBox: { icon: 'teddy-bear', secondBtn: 2, btnAreaIndex: 2 },
  annDailyGift: { icon: 'shopping-bags', secondBtn: 2, btnAreaIndex: 3 },
  annRecharge: { icon: 'trophy', secondBtn: 2, btnAreaIndex: 4 },
  annPass: { icon: 'snowman', secondBtn: 2, btnAreaIndex: 5 },
  annSignIn: { icon: 'tear-off-calendar', secondBtn: 2, btnAreaIndex: 6 },
  anniversaryGift: { icon: 'confetti-ball', secondBtn: 1, btnAreaIndex: 3 },
  materialContest: { icon: 'crystal-ball', btnArea: 2, btnAreaIndex: 2 },
  weekParty: { icon: 'balloon', btnArea: 3, btnAreaIndex: 5 },
  bingo: { icon: 'bullseye', btnArea: 6, btnAreaIndex: 1 },
  luckRaffle: { icon: 'admission-tickets', btnArea: 3, btnAreaIndex: 3 },
  treasureBingo: { icon: 'world-map', btnArea: 6, btnAreaIndex: 2 },
  heroWay: { icon: 'crown', btnArea: 4, btnAreaIndex: 3 },
  train: { icon: 'locomotive', btnArea: 6, btnAreaIndex: 3 },
  oldFriends: { icon: 'waving-hand-medium-light', secondBtn: 1, btnAreaIndex: 3 },
  matchGuess: { icon: 'thinking-face', btnArea: 6, btnAreaIndex: 4 },
  rechargeRanks: { icon: '1st-place-medal', secondBtn: 1, btnAreaIndex: 4, ...paid },
  flashSale: { icon: 'high-voltage', btnArea: 3, btnAreaIndex: 1, ...paid, ...timed, ...afterVictories(3) },
  flashBag: { icon: 'shopping-bags', btnArea: 8, btnAreaIndex: 2, ...paid, ...timed },
  growthFund: { icon: 'bank', secondBtn: 1, btnAreaIndex: 4 },
  boxRebate: { icon: 'coin', secondBtn: 1, btnAreaIndex: 7 },
  alipayTask: { icon: 'pushpin', secondBtn: 1, btnAreaIndex: 5 },
  sideBar: { icon: 'mobile-phone-with-arrow', btnArea: 2, btnAreaIndex: 0 },
  oneYuanDouyin: {
    icon: 'money-bag',
    btnArea: 3,
    btnAreaIndex: 3,
    ...paid,
    ...shaking,
    ...afterVictories(3),
  },
  secondBingo: { icon: 'game-die', btnArea: 6, btnAreaIndex: 5 },
  dailySignIn: { icon: 'sun', secondBtn: 1, btnAreaIndex: 0 },
  friends: { icon: 'friends', btnArea: 2, btnAreaIndex: 1 },
  handbook: { icon: 'open-book', btnArea: 2, btnAreaIndex: 3 },
}

export const entrancePicture = (name: string): string => `__dynamics/entrance_${name}.png`
