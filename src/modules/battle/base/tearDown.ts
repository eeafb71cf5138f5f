import { PveBuffControl } from './buff/PveBuffControl'
import { PvePositionBuffControl } from './buff/PvePositionBuffControl'
import { PveBulletControl } from './bullet/PveBulletControl'
import { PveEnergyControl } from './energy/PveEnergyControl'
import { VOPveExtAttributeControl } from './ext_attribute/VOPveExtAttributeControl'
import { VOPveExtSkillControl } from './ext_skill/VOPveExtSkillControl'
import { later } from './later'
import { PveLiveItemControl } from './liveitem/PveLiveItemControl'
import { PveMapControl } from './map/PveMapControl'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { PveActionControl } from './PveActionControl'
import { PveWaveControl } from './PveWaveControl'
import { PveRuneControl } from './rune/PveRuneControl'
import { VOPveSceneBuffControl } from './scene_buff/VOPveSceneBuffControl'
import { outside } from './seams/outside'
import { type PartName, parts } from './seams/parts'
import { PveSkillEffectControl } from './skilleffect/PveSkillEffectControl'
import { PveStateControl } from './state/PveStateControl'
import { PveTowerControl } from './tower/PveTowerControl'
import { PveTweenControl } from './tween/PveTweenControl'
import { BattleHeroSkillControl } from './vos/BattleHeroSkillControl'
import { VOPveControl } from './vos/VOPveControl'

/** The simulation's own steps. The other names in the lists below are those of `parts`. */
const STEPS = {
  ticker: () => PveTweenControl.getInstance().destroy(),
  speed: () => {
    outside.setFrameTickSpeed(1)
    PveTweenControl.getInstance().speedChange(1)
  },
  // The end of a fight leaves a pause, under which the rest of the game would lie too.
  pause: () => {
    outside.resumeFrameTick()
    PveTweenControl.getInstance().resume()
  },
  waves: () => PveWaveControl.getInstance().stop(),
  state: () => PveStateControl.getInstance().destroy(),
  monsters: () => PveMonsterControl.getInstance().destroy(),
  buffs: () => PveBuffControl.getInstance().destory(),
  bullets: () => PveBulletControl.getInstance().destroy(),
  energy: () => PveEnergyControl.getInstance().stop(),
  towers: () => PveTowerControl.getInstance().destroy(),
  liveItems: () => PveLiveItemControl.getInstance().destroy(),
  effects: () => PveSkillEffectControl.getInstance().destroy(),
  extAttributes: () => VOPveExtAttributeControl.getInstance().destroy(),
  extSkills: () => VOPveExtSkillControl.getInstance().destroy(),
  sceneBuffs: () => VOPveSceneBuffControl.getInstance().destroy(),
  runes: () => PveRuneControl.getInstance().destroy(),
  heroSkills: () => BattleHeroSkillControl.getInstance().destroy(),
  guide: () => outside.startGuide(),
  markers: () => VOPveControl.getInstance().removeMarkers(),
  map: () => PveMapControl.getInstance().clearAll(),
  actions: () => PveActionControl.getInstance().reset(),
  positionBuffs: () => PvePositionBuffControl.getInstance().destroy(),
  delayedCalls: () => later.destroy(),
}

type Step = keyof typeof STEPS | PartName

/** Units go before what they look up as they leave. */
export const AFTER_BATTLE: readonly Step[] = [
  'ticker',
  'speed',
  'drag',
  'waves',
  'rollers',
  'traps',
  'state',
  'monsters',
  'buffs',
  'bullets',
  'energy',
  'pause',
  'towers',
  'trainers',
  'liveItems',
  'match',
  'effects',
  'helper',
  'popWords',
  'extAttributes',
  'extSkills',
  'sceneBuffs',
  'runes',
  'playerSkills',
  'duelSkills',
  'heroSkills',
  'mythicPlusSkills',
  'guide',
  'markers',
  'map',
  'resources',
  'reconnect',
  'actions',
  'debugTools',
  'arraySelect',
  'unionBoss',
  'positionBuffs',
  'equipment',
  'strengthLimits',
  'trophies',
  'strongAttributes',
  'strongEffects',
  'strongSkills',
  'pveFunctions',
  'delayedCalls',
]

/** Between two rounds of one match. */
export const AFTER_ROUND: readonly Step[] = [
  'drag',
  'towers',
  'trainers',
  'monsters',
  'bullets',
  'traps',
  'rollers',
  'buffs',
  'effects',
  'helper',
  'popWords',
  'extAttributes',
  'extSkills',
  'sceneBuffs',
  'runes',
  'playerSkills',
  'heroSkills',
  'markers',
  'positionBuffs',
  'delayedCalls',
]

const isOwn = (step: Step): step is keyof typeof STEPS => step in STEPS

export function tearDown(steps: readonly Step[]): void {
  for (const step of steps)
    if (isOwn(step)) STEPS[step]()
    else parts[step]?.destroy?.()
}
