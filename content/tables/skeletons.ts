import { HeartBone } from '../../src/modules/battle/base/render/feedback/heartBone'
import { TowerEffect } from '../../src/modules/battle/base/render/towerEffects'
import { BoneId } from '../../src/modules/bone/BoneId'
import {
  CSVBattleBoneSkinTableData,
  CSVBoneTableData,
  CSVHeroAvataTableData,
} from '../../src/staticdata/looks'
import { CSVMonsterAvataTableData } from '../../src/staticdata/monsters'
import { duelSpirit } from '../duelSpirit'
import { skinLooks, skins } from '../heroSkins'
import { Mark } from '../marks'
import { rows } from '../rows'
import { bosses, bossForms } from '../skeletons/bosses'
import type { effects } from '../skeletons/effects'
import { heroes, secondForms } from '../skeletons/heroes'
import type { marks } from '../skeletons/marks'
import type { matching } from '../skeletons/matching'
import { monsters } from '../skeletons/monsters'

/** Animations that figures have. An id is the avatar's, the place in this list, and 1 for left or 2 for right. */
const towerMoves = ['idle', 'building', 'attack', 'skill', 'hit'] as const
const monsterMoves = ['idle', 'born', 'move', 'die', 'skill', 'sing', 'hit', 'freeze'] as const

const LEFT = 1
const RIGHT = 2
const idOf = (avatar: number, move: number, side: number): number => avatar * 1000 + (move + 1) * 10 + side

/** Both sides of an animation, as the avatar tables name it. */
const facing = (avatar: number, move: number) => ({
  directionMode: 2,
  left: idOf(avatar, move, LEFT),
  right: idOf(avatar, move, RIGHT),
})
const tower = (avatar: number, name: (typeof towerMoves)[number]) => facing(avatar, towerMoves.indexOf(name))
const beast = (avatar: number, name: (typeof monsterMoves)[number]) =>
  facing(avatar, monsterMoves.indexOf(name))

/** The animations of figures, which look to the right in their files. */
const figures = (looks: Record<string, { id: number }>, kind: string, moves: readonly string[]) =>
  Object.entries(looks).flatMap(([name, { id }]) =>
    moves.flatMap((move, i) => {
      const skUrl = `bone/${name}.json#${kind}_${move}`
      return [
        { id: idOf(id, i, LEFT), skUrl: `${skUrl}/left` },
        { id: idOf(id, i, RIGHT), skUrl },
      ]
    }),
  )

const effect = (
  id: number,
  name: keyof typeof effects | keyof typeof marks | keyof typeof matching | `${string}Falls`,
  animation?: string,
) => ({
  id,
  skUrl: `bone/${name}.json${animation ? `#${animation}` : ''}`,
})

/** These tell the player nothing that matters, and are left out while effects are weakened. */
const ORNAMENTS: readonly number[] = [Mark.gust, Mark.fury, Mark.curse]

export const bones = rows(CSVBoneTableData, [
  ...figures({ ...heroes, ...secondForms, ...skinLooks, duelSpirit }, 'tower', towerMoves),
  ...figures(monsters, 'monster', monsterMoves),
  ...figures({ ...bosses, ...bossForms }, 'monster', monsterMoves),
  ...['ownKeep', 'otherKeep'].flatMap((name, i) =>
    ['', 'Cracked', 'Broken'].flatMap((look, damage) =>
      ['rest', 'hit', 'cast'].map((move, action) => ({
        id: 10110 + 10 * i + 50 * damage + action,
        skUrl: `bone/${name}.json#${move}${look}`,
      })),
    ),
  ),
  ...['castle', 'camp'].flatMap((name, i) =>
    ['rest', 'hit'].map((move, action) => ({
      id: 10130 + 10 * i + action,
      skUrl: `bone/${name}.json#${move}`,
    })),
  ),
  ...['ownKeep', 'otherKeep', 'castle', 'camp'].map((name, i) => effect(10113 + 10 * i, `${name}Falls`)),
  effect(TowerEffect.bornEffectID, 'born'),
  effect(TowerEffect.mixEffectID_down, 'canMerge'),
  effect(TowerEffect.levelUpID, 'levelUp'),
  effect(TowerEffect.merged, 'merge'),
  effect(TowerEffect.triumph, 'triumph'),
  effect(TowerEffect.crowned, 'crowned'),
  { ...effect(TowerEffect.glory, 'glory'), isNotShow: 1 },
  effect(HeartBone.flies, 'rivalsHeart', 'flies'),
  effect(HeartBone.breaks, 'rivalsHeart', 'breaks'),
  effect(HeartBone.joy, 'joy'),
  effect(10005, 'hit'),
  { ...effect(10021, 'landing'), isNotShow: 1 },
  { ...effect(10022, 'downfall'), isNotShow: 1 },
  { ...effect(10023, 'vanishing'), isNotShow: 1 },
  ...Object.entries(Mark).map(([name, id]) => ({
    ...effect(id, name as keyof typeof Mark),
    isNotShow: ORNAMENTS.includes(id) ? 1 : 0,
  })),
  effect(30001, 'chick', 'idle'),
  effect(30002, 'chick', 'touched'),
  { id: 30011, skUrl: 'bone/panda.json#tower_idle' },
  { id: 30012, skUrl: 'bone/panda.json#tower_building' },
  effect(TowerEffect.lockStart, 'lock', 'start'),
  effect(TowerEffect.lockLoop, 'lock', 'loop'),
  effect(TowerEffect.lockEnd, 'lock', 'end'),
  effect(15003201, 'versus'),
  effect(16001001, 'victory'),
  effect(16001002, 'defeat'),
  effect(BoneId.partnersWon, 'victory'),
  effect(10013, 'defeat'),
  effect(BoneId.countdownEnds, 'timeUp'),
  effect(BoneId.rewardShine, 'shine'),
  effect(16001007, 'congratulations'),
  effect(16001009, 'congratulations'),
  effect(16001010, 'matchSearch'),
  effect(16001011, 'matchVersus'),
  effect(16001012, 'matchPartners'),
  effect(16001015, 'wave'),
  effect(16001017, 'congratulationsEn'),
  effect(16001030, 'finger'),
])

export const heroAvatars = rows(
  CSVHeroAvataTableData,
  Object.values({ ...heroes, ...secondForms, ...skinLooks, duelSpirit }).map(({ id }) => ({
    id,
    animationIdBuilding: tower(id, 'building'),
    animationIdIdle: tower(id, 'idle'),
    animationIdAttackEndIdle: tower(id, 'idle'),
    animationIdAttack: tower(id, 'attack'),
    animationIdSkill: tower(id, 'skill'),
  })),
)

export const skinBones = rows(
  CSVBattleBoneSkinTableData,
  skins.flatMap(({ id, heroID }) =>
    towerMoves.flatMap((_, move) =>
      [LEFT, RIGHT].map(side => ({
        heroID,
        heroSkinGroupID: id,
        boneID: idOf(heroID, move, side),
        nowBoneID: idOf(id, move, side),
      })),
    ),
  ),
)

export const monsterAvatars = rows(
  CSVMonsterAvataTableData,
  Object.values({ ...monsters, ...bosses, ...bossForms }).map(({ id }) => ({
    id,
    animationIdIBorn: beast(id, 'born'),
    animationIdIdle: beast(id, 'idle'),
    animationIdMove: beast(id, 'move'),
    animationIdDie: beast(id, 'die'),
    animationIdSkill: beast(id, 'skill'),
    animationIdSing: beast(id, 'sing'),
  })),
)
