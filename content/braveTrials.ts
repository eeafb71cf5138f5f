import { ArtifactTier } from '../src/modules/game_breaktrough/trialRules'
import { DropType } from '../src/modules/item_datas/itemKinds'
import type { Worn } from './gear/entry'
import { equipment } from './gear/equipment'
import type { sorts } from './monsters'
import { fixed } from './roster/phrases'
import { Job, type Text } from './roster/terms'
import type { bosses } from './skeletons/bosses'

// The brave trials: their chapters, the equipment that is found in them, and the artifacts that last.

type Sort = keyof typeof sorts

export interface Chapter {
  readonly id: number
  readonly called: readonly [ch: string, en: string]
  readonly minutes: number
  /**
   * By how much its monsters gain strength in each stretch. Who begins with the trials comes three chapters far on the first
   * day, to the fifth within a month, and through the last one within three. `npm run battle -- --modes` tells.
   */
  readonly growth: number
  readonly colour: string
  /** Its landmark, and what grows around it. */
  readonly drawings: readonly [string, string, string]
  /** Two that come all the time, then the fast or many ones, and the elite. */
  readonly sorts: readonly [Sort, Sort, Sort, Sort]
  readonly bosses: readonly (keyof typeof bosses)[]
}

// biome-ignore format: a chapter in two lines
export const chapters: readonly Chapter[] = [
  { id: 1, called: ['蘑菇森林', 'Mushroom Wood'], minutes: 3, growth: 0.18, colour: '#46b53a', drawings: ['mushroom', 'evergreen-tree', 'deciduous-tree'],
    sorts: ['mushroom', 'goblin', 'imp', 'ogre'], bosses: ['trollChief'] },
  { id: 2, called: ['烈日沙漠', 'Scorching Dunes'], minutes: 4, growth: 0.21, colour: '#e8962a', drawings: ['camel', 'cactus', 'rock'],
    sorts: ['beetle', 'goblin', 'skull', 'snail'], bosses: ['stoneGiant', 'ironBoar'] },
  { id: 3, called: ['幽灵海湾', 'Ghost Bay'], minutes: 4, growth: 0.23, colour: '#1fa6c4', drawings: ['sailboat', 'palm-tree', 'coral'],
    sorts: ['ghost', 'invader', 'bat', 'octopus'], bosses: ['ghostCaptain', 'swampHag'] },
  { id: 4, called: ['寒冰之巅', 'Frozen Peak'], minutes: 5, growth: 0.255, colour: '#5a8fe8', drawings: ['snow-capped-mountain', 'evergreen-tree', 'snowman'],
    sorts: ['goblin', 'invader', 'imp', 'ogre'], bosses: ['moonWolf', 'stoneGiant'] },
  { id: 5, called: ['午夜墓园', 'Midnight Graves'], minutes: 5, growth: 0.28, colour: '#7a4bd0', drawings: ['derelict-house', 'headstone', 'jack-o-lantern'],
    sorts: ['pumpkin', 'ghost', 'skull', 'snail'], bosses: ['boneKing', 'broodQueen', 'madJester'] },
  { id: 6, called: ['恶魔火山', 'Demon Crater'], minutes: 6, growth: 0.26, colour: '#dc4638', drawings: ['volcano', 'fire', 'rock'],
    sorts: ['pumpkin', 'beetle', 'bat', 'octopus'], bosses: ['jailer', 'ironBoar', 'demonLord'] },
]

/** Of its battle rows. */
export const trialFight = (chapter: number): number => 858000 + chapter
export const chapterPicture = (chapter: number): string => `__dynamics/trial_chapter_${chapter}.png`
export const chapterGround = (chapter: number): string => `map/trial_${chapter}.jpg`
export const TRIAL_RULE_DRAWINGS = ['stopwatch', 'trophy', 'crown', 'high-voltage']
export const trialIcon = (drawing: string): string => `ui/icon/trial/${drawing}.png`

/** Waves and map of a chapter, for a battle row. */
export const trialField = (chapter: number) => ({
  pveXmlId: `trial_${chapter}`,
  mapTexture: chapterGround(chapter),
  mapTiledName: 'trial.tmx',
})

export const stamina = (dropNum: number) => ({ dropType: DropType.roguelikePower, dropID: 0, dropNum })

// --- equipment ---

/** A piece's highest level, which only its artifact opens. */
const TOP_EQUIP_LEVEL = 5
/** Stands beside the heroes' jobs, for what helps them all. */
export const ALL_JOBS = 5

export const jobs = [
  {
    id: Job.warrior,
    called: ['战士', 'Warriors'],
    drawing: 'crossed-swords',
    first: ['勇士徽记', "Warrior's Crest"],
  },
  { id: Job.mage, called: ['法师', 'Mages'], drawing: 'crystal-ball', first: ['贤者水晶', "Sage's Crystal"] },
  { id: Job.archer, called: ['射手', 'Archers'], drawing: 'bullseye', first: ['猎人之眼', "Hunter's Eye"] },
  {
    id: Job.support,
    called: ['辅助', 'Supports'],
    drawing: 'four-leaf-clover',
    first: ['守护之叶', "Guardian's Leaf"],
  },
  { id: ALL_JOBS, called: ['全体', 'All'], drawing: 'crown', first: ['统帅王冠', "Marshal's Crown"] },
] as const

/** An attribute that equipment raises. A shorter interval is a faster attack. */
const gains = {
  attack: { attribute: 11, sign: 1, called: ['攻击', 'attack'] },
  speed: { attribute: 12, sign: -1, called: ['攻速', 'attack speed'] },
  critRate: { attribute: 3, sign: 1, called: ['暴击率', 'crit rate'] },
  damage: { attribute: 24, sign: 1, called: ['最终伤害', 'final damage'] },
} as const

interface Line {
  readonly called: readonly [ch: string, en: string]
  readonly drawing: string
  /** Whose artifact opens its highest level. */
  readonly job: number
  /** Its attribute goes to all heroes all the same. */
  readonly helpsAll?: true
  /** What each level adds, in percent; the highest adds it twice. */
  readonly gain: readonly [keyof typeof gains, number]
  /** What its first level brings besides. */
  readonly worn?: Worn
}

const of = (worn: Worn, ch: string, en: string) => ({
  called: [ch, en] as const,
  drawing: worn.drawing,
  worn,
})

// biome-ignore format: a piece a line
const declared: readonly Line[] = [
  { called: ['巨剑', 'Greatsword'], drawing: 'dagger', job: Job.warrior, gain: ['attack', 45] },
  { ...of(equipment.mallet, '重锤', 'Mallet'), job: Job.warrior, gain: ['damage', 20] },
  { ...of(equipment.lens, '专注透镜', 'Lens of Focus'), job: Job.warrior, gain: ['critRate', 12] },
  { called: ['法杖', 'Staff'], drawing: 'magic-wand', job: Job.mage, gain: ['attack', 45] },
  { ...of(equipment.icicle, '冰锥', 'Icicle'), job: Job.mage, gain: ['speed', 20] },
  { ...of(equipment.shell, '回声海螺', 'Echo Shell'), job: Job.mage, gain: ['damage', 20] },
  { called: ['长弓', 'Longbow'], drawing: 'bow-and-arrow', job: Job.archer, gain: ['attack', 45] },
  { ...of(equipment.tally, '算盘', 'Abacus'), job: Job.archer, gain: ['speed', 20] },
  { ...of(equipment.egg, '惊喜蛋', 'Surprise Egg'), job: Job.archer, gain: ['critRate', 12] },
  { ...of(equipment.anvil, '工匠锤', "Artisan's Tools"), job: Job.support, helpsAll: true, gain: ['critRate', 5] },
  { ...of(equipment.drum, '战鼓', 'War Drum'), job: Job.support, helpsAll: true, gain: ['speed', 8] },
  { ...of(equipment.torch, '火烛', 'Candle'), job: Job.support, helpsAll: true, gain: ['damage', 8] },
  { ...of(equipment.banner, '军旗', 'Banner'), job: ALL_JOBS, helpsAll: true, gain: ['attack', 15] },
  { ...of(equipment.trophy, '战利品', 'Trophy Bone'), job: ALL_JOBS, helpsAll: true, gain: ['damage', 10] },
  { ...of(equipment.purse, '钱袋', 'Purse'), job: ALL_JOBS, helpsAll: true, gain: ['attack', 15] },
  { ...of(equipment.thread, '缝合线', 'Thread'), job: Job.support, helpsAll: true, gain: ['damage', 8] },
  { ...of(equipment.luckyCoin, '幸运币', 'Lucky Coin'), job: ALL_JOBS, helpsAll: true, gain: ['attack', 10] },
  { ...of(equipment.medal, '荣誉勋章', 'Medal of Honour'), job: ALL_JOBS, helpsAll: true, gain: ['critRate', 5] },
]

const attributeOf = (name: keyof typeof gains, percent: number) =>
  fixed(gains[name].sign * percent, gains[name].attribute)

function gainText(job: number, name: keyof typeof gains, percent: number): Text {
  const [ch, en] = jobs[job - 1].called
  const { called } = gains[name]
  return {
    ch: `${ch}${called[0]} +${percent}%`,
    en: `${job === ALL_JOBS ? 'All heroes' : en}: +${percent}% ${called[1]}`,
  }
}

/** Every level of every piece. Its id is also that of its strength limit. */
export const trialEquips = declared.flatMap((line, at) =>
  Array.from({ length: TOP_EQUIP_LEVEL }, (_, below) => {
    const level = below + 1
    const [name, step] = line.gain
    const percent = level === TOP_EQUIP_LEVEL ? 2 * step : step
    const helps = line.helpsAll ? ALL_JOBS : line.job
    const first = 858101 + 10 * at
    return {
      ...line,
      id: first + below,
      first,
      level,
      helps,
      attr: attributeOf(name, percent),
      text: gainText(helps, name, percent),
    }
  }),
)

// --- artifacts ---

const ARTIFACT_ATTACK = [10, 15]

function artifact(id: number, job: number, tier: number, drawing: string) {
  const percent = job === ALL_JOBS ? ARTIFACT_ATTACK[tier] / 2 : ARTIFACT_ATTACK[tier]
  return {
    id,
    job,
    tier,
    drawing,
    attr: attributeOf('attack', percent),
    text: gainText(job, 'attack', percent),
  }
}

export const firstArtifact = (job: number): number => 658100 + 10 * job

/** An artifact's id is also that of its strength limit and its function. `opens` is that of a second function. */
export const artifacts = jobs.flatMap(({ id: job, drawing, first }) => [
  { ...artifact(firstArtifact(job), job, ArtifactTier.first, drawing), called: first, opens: undefined },
  ...trialEquips
    .filter(equip => equip.job === job && equip.level === TOP_EQUIP_LEVEL)
    .map((opens, at) => ({
      ...artifact(firstArtifact(job) + at + 1, job, ArtifactTier.second, opens.drawing),
      called: [`远古${opens.called[0]}`, `Ancient ${opens.called[1]}`] as const,
      opens,
    })),
])

const textOf = ([ch, en]: readonly [string, string]): Text => ({ ch, en })

const FIRST_DETAIL = {
  ch: '可以用神器之尘唤醒同职业的远古神器。',
  en: 'Artifact dust awakens the ancient artifacts of the same class.',
}

export const trialWords: Record<string, Text> = Object.fromEntries([
  ...chapters.flatMap(({ id, called }) => [
    [`trial_chapter_${id}`, textOf(called)],
    [`trial_number_${id}`, { ch: `第${id}章`, en: `Chapter ${id}` }],
    [`trial_task_clear_${id}`, { ch: `通关${called[0]}`, en: `Clear ${called[1]}` }],
  ]),
  ...jobs.map(({ id, called }) => [`trial_job_${id}`, textOf(called)]),
  ...trialEquips.flatMap(({ id, called, text, level }) => [
    ...(level === 1 ? [[`trial_equip_${id}`, textOf(called)]] : []),
    [`trial_gain_${id}`, text],
  ]),
  ...artifacts.flatMap(({ id, called, text, opens }) => [
    [`item_name_${id}`, textOf(called)],
    [`trial_gain_${id}`, text],
    [
      `trial_artifact_${id}`,
      opens
        ? {
            ch: `试炼中的${opens.called[0]}可以升到${TOP_EQUIP_LEVEL}级。`,
            en: `In a trial, the ${opens.called[1]} can reach level ${TOP_EQUIP_LEVEL}.`,
          }
        : FIRST_DETAIL,
    ],
  ]),
])
