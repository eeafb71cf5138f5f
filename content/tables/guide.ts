import { hudScenes } from '../../src/modules/battle/public_ui/panel_pve_play/scenes'
import { ConditionType, GuideType, LOST_LEVEL_GUIDE } from '../../src/modules/guide/guideKinds'
import { heroScenes } from '../../src/modules/herocultivatemain/scenes'
import { guideScenes } from '../../src/modules/homeGuide/scenes'
import {
  CSVGuideAnimationTableData,
  CSVGuideAutoBuildTower,
  CSVGuideAutoOpenTableData,
  CSVGuideHintColorTableData,
  CSVGuideHintTableData,
  CSVGuideLevelTableData,
  CSVGuideOpenConditionTableData,
  CSVGuidePlanTableData,
  CSVGuideTableData,
} from '../../src/staticdata/guide'
import { OpeningShowTableData } from '../../src/staticdata/home'
import { CSVPveBattleData, PvePopWordTableData } from '../../src/staticdata/monsters'
import { PveCampaignTableData } from '../../src/staticdata/pve'
import { HelperConfigTableData } from '../../src/staticdata/towers'
import { waterPicture } from '../grounds'
import { GUIDE_PLAN, guideLevels, guidePicture, OWN_GROUP } from '../guide'
import { type HeroName, heroId, Job } from '../heroes'
import { bossIcon } from '../monsters'
import { type RowOf, rows } from '../rows'
import { settings } from '../settings'
import { bosses } from '../skeletons/bosses'
import type { WordKey } from '../words'

// The tutorial's script.

export const plans = rows(CSVGuidePlanTableData, [
  { id: GUIDE_PLAN, levelTableData: CSVGuideLevelTableData.block, guideTableData: CSVGuideTableData.block },
])

/** Of the level that has this guide; also of its battle row. */
const campaignOf = (guide: number): number => 828000 + guide

export const levels = rows(
  CSVGuideLevelTableData,
  guideLevels.map(({ id, rival, hero }, at) => ({
    id,
    guideID: at + 1,
    name: `guide_level_name_${at + 1}`,
    desc: `guide_level_desc_${at + 1}`,
    icon: guidePicture(id),
    icon_big: guidePicture(`${id}_big`),
    winWordVec: [`guide_level_win_${at + 1}` as WordKey],
    lostWordVec: ['guide_level_lost' as const],
    bossTime: Number(at > 0),
    randomBoss: Number(at === 2),
    selftRobotGroup: OWN_GROUP,
    otherRobotGroup: rival,
    rewardList: hero ? [hero] : [],
    rewardHeroItemName: at ? 'pos_2' : 'pos_1',
    heroExtList: at ? [] : [heroId('dragon')],
    showWin: Number(at === 2),
    debugState: -1,
  })),
)

export const battles = rows(
  CSVPveBattleData,
  guideLevels.map((_, at) => ({
    id: campaignOf(at + 1),
    name: 'tutorial',
    pveXmlId: `guide_${at + 1}`,
    mapTexture: waterPicture('lake'),
    mapTiledName: at ? 'meadow.tmx' : 'rescue.tmx',
  })),
)

export const campaigns = rows(
  PveCampaignTableData,
  guideLevels.map((_, at) => ({
    id: campaignOf(at + 1),
    chapter: 1,
    campaignType: 1,
    pveDataID: campaignOf(at + 1),
  })),
)

/** The captive's cry, which is read before the coach begins. */
const CRY_MS = 2500

export const cryForHelp = rows(PvePopWordTableData, [
  { id: 1, groupID: 1, interval: CRY_MS, word: 'pop_word_1' },
])

// --- what the coach says: the word "guide_say_" with the name, and the key words that stand out in it ---

const SAYINGS = {
  summon: ['summon'],
  again: ['summon'],
  merge: ['merge'],
  energy: ['energy', 'summon'],
  start: [],
  lives: ['lives'],
  fill: ['summon'],
  sent: ['rival'],
  upgrade: ['level'],
  boss: ['boss'],
  chest: ['chest'],
  heroes: ['level'],
  level: ['level'],
  king: ['team'],
  slot: [],
  home: [],
  farewell: [],
  patrol: [],
} as const
type Saying = keyof typeof SAYINGS
const sayings = Object.keys(SAYINGS) as Saying[]
const [ORANGE, RED] = [1, 2]
/** These come with a step that a tap anywhere ends, and are there at once. */
const TIPS: readonly Saying[] = ['lives', 'sent', 'boss']

/** The boss stands in the upper right corner: an arrow shows the way there, and the coach makes room for it. */
const TO_THE_TOP = { pos: 1, arrow: 1 }

export const colours = rows(CSVGuideHintColorTableData, [
  { id: ORANGE, colorUBB: '[color=#e2700a]%s[/color]' },
  { id: RED, colorUBB: '[color=#e03a30]%s[/color]' },
])

export const hints = rows(
  CSVGuideHintTableData,
  sayings.map((name, at) => ({
    id: at + 1,
    plotInfo: `guide_say_${name}` as const,
    plotInfoType: Number(!TIPS.includes(name)),
    keys: SAYINGS[name].map(key => `guide_key_${key}` as const),
    statecolors: SAYINGS[name].map(key => (key === 'lives' || key === 'boss' ? RED : ORANGE)),
    icon: guidePicture('coach'),
    name: 'guide_speaker' as const,
    ...(name === 'boss' ? TO_THE_TOP : {}),
  })),
)

// --- the pieces that the script lays down ---

/** Hero and square. The last one is what the first merge brings. */
const PIECES = [
  [heroId('wizard'), 7],
  [heroId('wizard'), 9],
  [heroId('elf'), 3],
  [heroId('wizard'), 8],
  [heroId('dragon'), 9],
] as const
const Piece = { left: 1, right: 2, elf: 3, middle: 4, merged: 5 } as const

export const pieces = rows(
  CSVGuideAutoBuildTower,
  PIECES.map(([heroId, index], at) => ({ id: at + 1, camp: 1, heroId, index, level: 1, mixLevel: 1 })),
)

const DRAGGING = 1

export const animations = rows(CSVGuideAnimationTableData, [
  { id: DRAGGING, transitionName: 'drag', endPosLabel: 'endPos', flagLoopPlay: -1 },
])

const Panel = { board: 1, merging: 2, cooperation: 3, home: 4 } as const

export const panels = rows(
  CSVGuideAutoOpenTableData,
  Object.values(Panel).map(id => ({ id, isCenter: 1, mov_name: 'play' })),
)

// --- steps ---

type Step = Omit<RowOf<typeof CSVGuideTableData.columns>, 'id'>

const Trip = { chest: 1001, levelUp: 1002, lineUp: 1003 } as const
const HOME_GUIDE = 4

export const conditions = rows(
  CSVGuideOpenConditionTableData,
  [
    { breakGuideid: Trip.chest, type: ConditionType.slotOpened, param1: 1 },
    { breakGuideid: Trip.levelUp, type: ConditionType.heroLevel, param1: heroId('wizard'), param2: 2 },
    { breakGuideid: Trip.lineUp, type: ConditionType.heroLinedUp, param1: heroId('king') },
  ].map(row => ({ id: row.breakGuideid, guideid: HOME_GUIDE, ...row })),
)

/** The speech box stands so far below the middle of the screen. */
const says = (name: Saying, y: number): Step => ({ hintID: [sayings.indexOf(name) + 1], hintRect: `0,${y}` })

const lit = { addMask: 1, shape: 1, border: 3 }
const unseen = { addMask: 1, maskAlpha: 0 }
const ABOVE = 1

/** Without words there is only the finger, and the screen stays bright. */
const tap = (path: string, more: Step = {}): Step => ({
  guideType: GuideType.click,
  buttonName: [path],
  ...(more.hintID ? { ...lit, arrowDirection: ABOVE } : { ...unseen, shape: 1 }),
  shapeCircle: 1,
  customClickRect: '-14,-6,12,12',
  ...more,
})
/** Of a page full of buttons only this one reacts, and the others look like it. */
const tapOnly = (path: string): Step => tap(path, { ...lit, maskAlpha: 1 })
const tip = (path: string, more: Step): Step => ({
  guideType: GuideType.tips,
  buttonName: [path],
  delayTIme: 900,
  customClickRect: '-8,-8,16,16',
  ...lit,
  ...more,
})
const pass = (delayTIme: number): Step => ({ guideType: GuideType.delay, delayTIme, ...unseen })
const panel = (guidePanelId: number, stop = 0): Step => ({
  guideType: GuideType.autoPanel,
  guidePanelId,
  addMask: 1,
  stop,
})
const until = ({ id }: { id: number }, more: Step = {}): Step => ({
  guideType: GuideType.panelOpen,
  triggerByPanelId: id,
  ...more,
})
/** Nearly twice the usual speed. */
const FAST = { pvespeed: 2 }
const summon = (piece: number, more: Step = {}): Step[] => [
  tap('random_dice_me', { stop: 1, buildId: [piece], ...more }),
  pass(700),
]
/** The target comes behind a show that takes its time. */
const patient = { delayTIme: 30_000 }
/** A lesson at home begins when the player is there, and may look around before. */
const atLeisure = { delayTIme: 600_000 }

const rewardHero = (more: Step = {}) => [
  until(guideScenes.rewardHero, more),
  tap('ViewPvpRewardHero-btn_ensure'),
]
const endShow = [until(guideScenes.endShow), tap('ViewPvpEndShow-btn_ensure')]

/** There is no giving up in a level. */
const level = (guide: number, steps: Step[]): Step[] =>
  [
    { guideType: GuideType.pve },
    tap('ViewGuideLevel-btn_confirm', guide === 2 ? says('start', -40) : {}),
    until(hudScenes.versus),
    ...steps,
  ].map(step => ({
    ...step,
    camp: campaignOf(guide),
    bossID: bosses.trollChief.id,
    pvpshieldButtonValueList: [1, 1],
  }))

const HEROES_TAB = 'btn_heros'
const HOME_TAB = 'btn_pvp'
const HERO_PAGE = 'ViewHeroCultivateMain'
const HERO_INFO = 'ViewHeroCultivateNewInfo'
/** Of this hero only: the player may have opened another one. */
const growthOf = (hero: HeroName): string => `${HERO_INFO}-growth_${heroId(hero)}`

const forced: Record<number, Step[]> = {
  1: level(1, [
    pass(CRY_MS),
    panel(Panel.board, 1),
    ...summon(Piece.left, says('summon', 120)),
    ...summon(Piece.right, says('again', -160)),
    pass(1500),
    {
      guideType: GuideType.merge,
      buttonName: ['ItemTower_9'],
      buttonName2: 'ItemTower_7',
      mixBuildId: [Piece.merged],
      animationId: DRAGGING,
      stop: 1,
      ...lit,
      // With their stars. The frames come with the finger.
      customClickRect: '-10,-14,20,28,-10,-14,20,28',
      border: 0,
      ...says('merge', -160),
    },
    pass(1200),
    panel(Panel.merging, 1),
    ...summon(Piece.elf, says('energy', -160)),
    // All has been taught: what is left of the battle goes faster.
    ...rewardHero(FAST),
  ]),
  2: level(2, [
    tip('blood_me', {
      stop: 1,
      tipImgUrl: guidePicture('broken'),
      tipImgRect: '-60,-180,120,120',
      tipImgAnim: 1,
      ...says('lives', -60),
    }),
    ...summon(Piece.left, says('fill', 120)),
    ...summon(Piece.middle),
    ...summon(Piece.elf),
    {
      guideType: GuideType.sentMonster,
      delayTIme: 900,
      stop: 1,
      customClickRect: '-56,-100,112,112',
      tipImgUrl: guidePicture('onwards'),
      tipImgRect: '-160,-140,100,100',
      tipImgAnim: 1,
      ...lit,
      ...says('sent', 190),
    },
    {
      guideType: GuideType.towerUpgrade,
      delayTIme: 25_000,
      stop: 1,
      shapeCircle: 1,
      arrowDirection: ABOVE,
      ...lit,
      ...says('upgrade', 160),
    },
    ...endShow,
  ]),
  3: level(3, [
    tip('btn_bossInfo', {
      stop: 1,
      guideTipsUrl: bossIcon(bosses.trollChief.id),
      guideTipsName: `boss_name_${bosses.trollChief.id}` as WordKey,
      guideTipsRect: '150,-400',
      ...says('boss', -230),
    }),
    ...summon(Piece.left),
    ...summon(Piece.right),
    ...summon(Piece.elf),
    ...rewardHero(),
    ...endShow,
  ]),
  // Each trip is taken only while it has something to teach, so this guide can begin anew at any point.
  [HOME_GUIDE]: [
    ...Object.values(Trip).map(openconditionId => ({ guideType: GuideType.condition, openconditionId })),
    // With the plates on its upper edge.
    tap('pvpModerl', { customClickRect: '-14,-20,12,26', ...atLeisure, ...says('farewell', 6) }),
  ],
  5: [{ guideType: GuideType.over }],
  [Trip.chest]: [
    panel(Panel.home),
    tap('ItemHomeBoxes-slot_1', says('chest', 60)),
    tapOnly('ViewOpenTimeLockBox-btn_open'),
    tap('ViewOpenCompensateRewardInfo-btn_confirm', patient),
  ],
  [Trip.levelUp]: [
    tap(HEROES_TAB, { ...atLeisure, ...says('heroes', 200) }),
    tapOnly(`${HERO_PAGE}-slot_1`),
    tapOnly('btn_information'),
    tap(`${growthOf('wizard')}-btn_upgrade`, says('level', 0)),
    until(heroScenes.levelUp),
    // It stays for a moment, whatever is tapped.
    pass(settings.hero_cultivate_level_up_disable_click_time.value),
    // The finger stands beside the words that say so.
    tap('ViewHeroUpgrade', { customClickRect: '0,0,0,622' }),
    tapOnly(`${HERO_INFO}-btn_close`),
  ],
  [Trip.lineUp]: [
    tap(HEROES_TAB, atLeisure),
    tap(`${HERO_PAGE}-hero_${heroId('king')}`, says('king', 457)),
    tapOnly(`${growthOf('king')}-btn_use`),
    // The rabbit's place: a beginner's team can do without him, but hardly wins without the penguin.
    tap(`${HERO_PAGE}-slot_5`, says('slot', 352)),
    pass(900),
    tap(HOME_TAB, says('home', 200)),
  ],
  [LOST_LEVEL_GUIDE]: [tap('ViewPvpEndShow-btn_ensure')],
}

/** The guides that only point at something: the player may tap anything else. */
const unforced: Record<number, Step[]> = {
  [settings.guide_start_id_patrol.value]: [tap('ViewPatrolMain-item_patrol', says('patrol', -260))],
}

const stepsOf = (guides: Record<number, Step[]>, isForce: number): Step[] =>
  Object.entries(guides).flatMap(([id, steps]) =>
    steps.map((step, subid) => ({ ...step, guideid: Number(id), sortIndex: Number(id), subid, isForce })),
  )

export const steps = rows(
  CSVGuideTableData,
  [...stepsOf(forced, 1), ...stepsOf(unforced, 0)].map((step, at) => ({ id: at + 1, ...step })),
)

// --- the story, and the helper ---

export const story = rows(
  OpeningShowTableData,
  [3, 3, 2]
    .flatMap((count, page) =>
      Array.from({ length: count }, (_, at) => ({ page, item_name: `page${page + 1}_${at + 1}` })),
    )
    .map((row, at) => ({ id: at + 1, item_anim: 'play', jumpDelay: 2200, ...row })),
)

/**
 * The helper knows two sorts of heroes: those who support, and all others. First it fills the board, then it spends on
 * levels, and it merges only where there is little room left: whoever follows it must not sit on their energy. A level is
 * worth its price only for heroes with stars enough on the board; until then another summon brings more.
 */
const attackers = (mixLimit: number) => ({ jobID: Job.warrior, heroTatol: 2, mixLimit })
const levelUps = (levelUpLimit: number, mixLevelTatol: number) => [
  { jobID: Job.warrior, mixLevelTatol, levelUpLimit },
]
const supporters = { jobID: Job.support, heroTatol: 2, mixLimit: 2 }

export const helper = rows(HelperConfigTableData, [
  { id: 1, heroNum: 0, summonCondition: true },
  { id: 2, heroNum: 8, levelUpCondition: levelUps(1, 4), summonCondition: true },
  {
    id: 3,
    heroNum: 12,
    levelUpCondition: levelUps(2, 7),
    mixConditionAssist: supporters,
    mixConditionAttack: attackers(2),
    summonCondition: true,
  },
  {
    id: 4,
    heroNum: 15,
    levelUpCondition: levelUps(3, 10),
    mixConditionAssist: supporters,
    mixConditionAttack: attackers(6),
  },
])
