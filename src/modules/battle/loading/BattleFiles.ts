import { AssetType } from '@/common/assets/AssetType'
import { SoundControl } from '@/common/sound/SoundControl'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { BoneType } from '@/modules/bone/BoneLoadControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { SoundConfigUtils } from '@/modules/utils/battle'
import {
  BattleHeroAwakenTableDataUtils,
  BattleMixTableDataUtils,
  BattlePlayerSkillTableDataUtils,
  CSVBattleBoneSkinTableDataUtils,
} from '@/modules/utils/towers'
import type { StructRoleDirection } from '@/staticdata/cells'
import { CSVAnimationData, CSVBoneTableData, CSVHeroAvataTableData } from '@/staticdata/looks'
import {
  CSVMonsterAvataTableData,
  CSVMonsterData,
  CSVRollerAvataTableData,
  CSVRollerData,
  CSVTrapData,
} from '@/staticdata/monsters'
import {
  CSVPveBuffData,
  CSVPveBuffGroup,
  CSVSkillEffectTableData,
  CSVSkillTableData,
  type CSVStrengthLimitTableData,
} from '@/staticdata/skills'
import type { BattleHeroAwakenTableData } from '@/staticdata/towers'
import { BuffType } from '../base/buff/buffTypes'
import { EffectType } from '../base/skilleffect/effectTypes'
import { effectsOf } from '../base/vos/effectsOf'
import { DEFAULT_SKIN_GROUP, type VOBattleHero } from '../base/vos/VOBattleHero'
import { VOPveControl } from '../base/vos/VOPveControl'

type Hero = Pick<VOBattleHero, 'heroID' | 'm_skinGroupID'> | undefined
/** Whatever is added by its id. */
type Kind = {
  [Name in keyof BattleFiles]: BattleFiles[Name] extends (id: number) => void ? Name : never
}[keyof BattleFiles]
type BuffColumn = 'paramInt' | 'param1Int' | 'param3Int'
type Column = 'p1' | 'p2' | 'p3' | 'p4' | 'structIntVec' | 'structIntVec_ext'

/** What the rows of some skill effects name: of which kind, in which column, for which types. */
const NAMED_BY_EFFECTS: readonly (readonly [Kind, Column, types: readonly number[]])[] = [
  ['addAssetSkillByID', 'p1', [EffectType.blast, EffectType.shotAtMerge, EffectType.snipe]],
  ['addAssetBuffByID', 'structIntVec', [EffectType.wheel, EffectType.magicPill]],
  [
    'addAssetSkillByID',
    'structIntVec',
    [EffectType.splitShot, EffectType.spareRelease1, EffectType.unparalleled],
  ],
  [
    'addAssetBuffByID',
    'p1',
    [
      EffectType.freeze,
      EffectType.buffFrontMonsterAtMerge,
      EffectType.gathersEnergy,
      EffectType.berserkerAtMerge,
    ],
  ],
  ['addMonsterLook', 'p3', [EffectType.bossHeals, EffectType.bossDestroys]],
  ['addHeroLook', 'p2', [EffectType.bossPetrifies]],
  ['addMonster', 'p1', [EffectType.skillSummonsBoss]],
  ['addRoller', 'p1', [EffectType.trainerRolls, EffectType.ingotsAtMerge]],
  ['addAssetBuffByID', 'p2', [EffectType.monkeyKing]],
  ['addAssetSkillByID', 'p2', [EffectType.throwsAtRelease]],
  ['addAssetBuffByID', 'structIntVec_ext', [EffectType.oxDemon, EffectType.unparalleled]],
  [
    'addAssetBone',
    'p2',
    [EffectType.berserkerSquares, EffectType.vampireSquares, EffectType.lichKingSquares],
  ],
  [
    'addAssetBuffByID',
    'structIntVec',
    [EffectType.shieldsAroundWhenBuilt, EffectType.tangMonk, EffectType.moraleForm],
  ],
  [
    'addAssetBuffByID',
    'structIntVec_ext',
    [EffectType.sun, EffectType.lichKingSquares, EffectType.kingsSquares],
  ],
  [
    'addAssetBuffByID',
    'p1',
    [
      EffectType.berserkerSquares,
      EffectType.food,
      EffectType.guanYu,
      EffectType.linkGod,
      EffectType.gourdBuff,
    ],
  ],
  ['addAssetBuffByID', 'p4', [EffectType.formAfterMerges]],
  [
    'addAssetSkillByID',
    'structIntVec',
    [EffectType.artillery, EffectType.loveArrows, EffectType.buffAfterMerges],
  ],
  ['addAssetSkillByID', 'structIntVec_ext', [EffectType.extraByKills, EffectType.buffAfterMerges]],
  ['addAssetBone', 'p2', [EffectType.kingsSquares, EffectType.gourd]],
  ['addAssetBone', 'p3', [EffectType.yinYangRune, EffectType.lichKingSquares]],
  ['addAssetBuffByID', 'p3', [EffectType.tangMonk]],
]

/** What the rows of some buffs name, and so needs files too. */
const NAMED_BY_BUFFS: readonly (readonly [Kind, BuffColumn, types: readonly number[]])[] = [
  ['addAssetSkillByID', 'param1Int', [BuffType.skillOnDeath, BuffType.skillOnLeaving]],
  ['addAssetBuffByID', 'paramInt', [BuffType.buffsMonsters, BuffType.buffsTowers]],
  ['addAssetBone', 'paramInt', [BuffType.backToBirth, BuffType.immune]],
  ['addAssetBone', 'param3Int', [BuffType.bingo]],
  ['addTrap', 'paramInt', [BuffType.trapOnDeath]],
]

/** By merge level. Some levels may have none. */
function avatarsOf(heroId: number): { level: number; avatar: CSVHeroAvataTableData }[] {
  return Array.from({ length: BattleMixTableDataUtils.getMaxLevelByID(heroId) }, (_, at) => at + 1).flatMap(
    level => {
      const mix = BattleMixTableDataUtils.getTowerMixDataByTypeAndLevel(heroId, level)
      const avatar = mix && CSVHeroAvataTableData.getData(mix.avataID)
      return avatar ? { level, avatar } : []
    },
  )
}

/** Whom a skill turns its hero into. */
function becomesBy(skillId: number): number[] {
  const skill = CSVSkillTableData.getData(skillId)
  const effects = skill ? effectsOf(skill) : []
  return effects.filter(({ type }) => type === EffectType.turnsIntoHero).map(({ p1 }) => p1)
}

/** Gathers the files that things of a battle can show, by walking their rows. What has no row adds nothing. */
export class BattleFiles {
  private readonly items = new Map<string, SubloadItem>()
  /** Rows may name each other in a circle. Each is walked once for every look. */
  private readonly visited = new Set<string>()

  /** Each file once. */
  get list(): SubloadItem[] {
    return [...this.items.values()]
  }

  add(assetName: string | undefined, assetType: number, paramInt?: number): void {
    if (assetName) this.items.set(assetName, { assetName, assetType, paramInt })
  }

  /** In the hero's skin, if one is given. */
  addAssetBone(boneId: number, hero?: Hero): void {
    const id = hero
      ? CSVBattleBoneSkinTableDataUtils.getBoneBySkinAndBone(hero.heroID, hero.m_skinGroupID, boneId)
      : boneId
    const row = CSVBoneTableData.getData(id)
    if (!row || (row.isNotShow && VOPveControl.getInstance().weakenTypeEffect === 1)) return
    this.add(row.skUrl.split('#')[0], AssetType.skeleton, BoneType.battle)
  }

  addAssetAnimations(animationId: number): void {
    this.add(CSVAnimationData.getData(animationId)?.animationTexture, AssetType.picture)
  }

  addIcons(items: readonly VOItemBase[]): void {
    for (const item of items) this.add(item.getIcon(true), AssetType.picture)
  }

  addSound(soundId: number): void {
    if (soundId > 0 && SoundControl.getInstance().isSound)
      this.add(SoundConfigUtils.getSoundConfigUrlById(soundId), AssetType.sound)
  }

  /**
   * Its figure and its skills at every merge level, and the same of a hero that it can turn into. The skills are those of the
   * present battle, unless `skillsOf` names others.
   */
  addHero(
    hero: Pick<VOBattleHero, 'heroID' | 'awakenLevel' | 'camp' | 'm_skinGroupID'>,
    skillsOf = (row: BattleHeroAwakenTableData) =>
      BattleHeroAwakenTableDataUtils.getSkillVectorByGameMod(row, hero.camp),
  ): void {
    const { heroID, awakenLevel } = hero
    for (const { level, avatar } of avatarsOf(heroID)) {
      this.addHeroFigure(avatar, hero)
      const row = BattleHeroAwakenTableDataUtils.getDataByHeroIDAndTrainLevelAndMixLevel(
        heroID,
        awakenLevel,
        level,
      )
      const skills = (row && skillsOf(row)) ?? []
      for (const id of skills) this.addAssetSkillByID(id, hero)
      const becomes = skills.flatMap(becomesBy)[0]
      if (becomes && this.isNew('hero', becomes, hero))
        this.addHero({ ...hero, heroID: becomes, m_skinGroupID: DEFAULT_SKIN_GROUP }, skillsOf)
    }
  }

  /** What pieces turn into, though no deck has it. */
  addHeroLook(heroId: number): void {
    for (const { avatar } of avatarsOf(heroId)) this.addHeroFigure(avatar)
  }

  addMonster(monsterId: number): void {
    const monster = CSVMonsterData.getData(monsterId)
    if (!monster) return
    this.addMonsterLook(monster.monsterAvata)
    for (const id of monster.skillIdVec) this.addAssetSkillByID(id)
  }

  addMonsterLook(avatarId: number): void {
    const avatar = CSVMonsterAvataTableData.getData(avatarId)
    if (avatar)
      this.addFigure([
        avatar.animationIdIBorn,
        avatar.animationIdIdle,
        avatar.animationIdMove,
        avatar.animationIdDie,
      ])
  }

  addRoller(rollerId: number): void {
    const roller = CSVRollerData.getData(rollerId)
    const avatar = roller && CSVRollerAvataTableData.getData(roller.avataID)
    if (!avatar) return
    this.addFigure([avatar.animationIdIBorn, avatar.animationIdIdle])
    for (const id of roller.skillIdVec) this.addAssetSkillByID(id)
  }

  /** What gems, equipment, trainers and the like grant. */
  addStrength({ skill, skillEffect, playerSkill }: CSVStrengthLimitTableData): void {
    this.addAssetSkillByID(skill)
    this.addAssetSkillEffectByID(skillEffect)
    this.addAssetSkillByID(
      BattlePlayerSkillTableDataUtils.getPlayerSkillDataByIDAndLevel(playerSkill)?.skillID ?? 0,
    )
  }

  addAssetSkillByID(skillId: number, hero?: Hero): void {
    const skill = CSVSkillTableData.getData(skillId)
    if (!skill || !this.isNew('skill', skillId, hero)) return
    if (skill.isBullet)
      for (const id of [
        skill.animationIdStart,
        skill.animationIdFly,
        skill.animationIdBoom,
        skill.animationIdTargetDead,
      ]) {
        // A bullet is a skeleton or a film.
        this.addAssetBone(id, hero)
        this.addAssetAnimations(id)
      }
    this.addAssetBone(skill.effectInitSkillStart.id, hero)
    this.addAssetBone(skill.animationIdBoomSpecial, hero)
    for (const { id } of [...skill.bulletsInitFly, ...skill.bulletsInitBoom]) this.addAssetSkillByID(id, hero)
    const buffs = [
      skill.aurasInitSkillStart,
      skill.buffsInitSkillStart,
      skill.buffsInitBulletStart,
      skill.buffsInitFly,
      skill.buffsInitHurt,
      skill.buffsInitBoom,
    ]
    for (const { id } of buffs.flat()) this.addAssetBuffByID(id, hero)
    for (const id of skill.skillEffectVec) this.addAssetSkillEffectByID(id, hero)
    this.addTrap(skill.trapsInitBoom.id, hero)
    this.addSound(skill.soundId)
    this.addSound(skill.hitSoundId)
  }

  addAssetBuffByID(buffId: number, hero?: Hero): void {
    const buff = CSVPveBuffData.getData(buffId)
    if (!buff || !this.isNew('buff', buffId, hero)) return
    for (const { id } of CSVPveBuffGroup.getData(buff.groupID)?.animationIdVec ?? [])
      this.addAssetBone(id, hero)
    for (const id of buff.skillVecbuffEnd) this.addAssetSkillByID(id, hero)
    for (const id of buff.effectVecbuffEnd) this.addAssetSkillEffectByID(id, hero)
    for (const [add, column, types] of NAMED_BY_BUFFS)
      if (types.includes(buff.type)) this[add](buff[column], hero)
    if (buff.oneTime) this.addAssetBone(buff.oneTimeEffect, hero)
    if (buff.type !== BuffType.shapeshift) return
    for (const avatar of [
      CSVHeroAvataTableData.getData(buff.paramInt),
      CSVMonsterAvataTableData.getData(buff.paramInt),
    ])
      if (avatar) this.addAssetBone(avatar.animationIdIdle.left, hero)
  }

  addTrap(trapId: number, hero?: Hero): void {
    for (const id of CSVTrapData.getData(trapId)?.skillIdVec ?? []) this.addAssetSkillByID(id, hero)
  }

  addAssetSkillEffectByID(effectId: number, hero?: Hero): void {
    const effect = CSVSkillEffectTableData.getData(effectId)
    if (!effect) return
    this.addAssetBone(effect.effectID, hero)
    for (const [add, column, types] of NAMED_BY_EFFECTS)
      if (types.includes(effect.type)) for (const id of [effect[column]].flat()) this[add](id, hero)
  }

  private addHeroFigure(avatar: CSVHeroAvataTableData, hero?: Hero): void {
    this.addFigure(
      [
        avatar.animationIdBuilding,
        avatar.animationIdIdle,
        avatar.animationIdAttack,
        avatar.animationIdSkill,
        avatar.animationIdAttackEndIdle,
      ],
      hero,
    )
  }

  private addFigure(animations: readonly Readonly<StructRoleDirection>[], hero?: Hero): void {
    for (const { left, right, up, down } of animations)
      for (const id of [left, right, up, down]) this.addAssetBone(id, hero)
  }

  private isNew(kind: string, id: number, hero: Hero): boolean {
    const key = `${kind} ${id} ${hero?.heroID} ${hero?.m_skinGroupID}`
    return !this.visited.has(key) && !!this.visited.add(key)
  }
}
