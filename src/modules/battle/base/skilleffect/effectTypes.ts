import type { StructInitBuff } from '@/staticdata/cells'
import type { VOFoodSkillResult } from '../vos/VOFoodSkillResult'
import type { VORuneFirstTowerResult } from '../vos/VORuneFirstTowerResult'

// Every effect type that the battle asks for, by the value that passes through it and by the class that answers it
// (without its prefix PveSkillEffect). Types under `unanswered` are asked too, but no class is meant for them.
// An effect's answer replaces the value even when it is empty. So hooks and classes are both typed from here:
// a class that answers nothing cannot be registered where a damage passes.

/** A number passes: a damage, a rate, a count, a level, a hero's id. */
export const AMOUNT_EFFECTS = {
  AddHurtByStaticMonsterNumber: [1569],
  ArtilleryDistanceDamageAtt: [1555],
  ArtilleryLvDamageAtt: [1554],
  ArtilleryNormalAttackDamge: [1552],
  AttackNumAddDamage: [1030],
  BattleHeroLevelAddAttack: [1012],
  BattleHeroLevelAddDamage: [1506],
  CheckBuffTypeAddCirtrate: [1036],
  DamageMaxHpRate: [1007],
  DamageScale: [1004],
  FightValueDamageAtt: [1560],
  KillValueMaxAddDamage: [1561],
  MagicPillNoShapeshiftNeedNumAddDamage: [1583],
  MagicPillNoShapeshiftNumAddDamage: [1585],
  MagicPillSpiritNumAddDamage: [1582],
  MeteorCommon: [1011],
  MeteorExtra: [1003],
  PlayerSpAttackAddDamage: [6010],
  RandomDamage: [1518],
  TowerAddCirt: [1020],
  TowerAnubisAddCirt: [1050],
  TowerBeMixNumCount: [1546],
  TowerCombosAddDamage: [1088],
  TowerDominateAddAttack: [1594],
  TowerMixKeepHero: [1503],
  TowerReleaseNumAddDamage: [1571],
  TowerGuanYuAttackNumAddDamage: [1084],
  TowerIngotNumMultipleAddDamage: [1574],
  TowerMixLvAddDamage: [1507],
  TowerMoraleValueAddDamage: [1593],
  TowerTypeAttributeToAttack: [1051],
  TowerTypeMixLvAddDamage: [1087],
  TowerTypeMonkeyKingShapeshiftNumAddDamage: [1086],
  TowerTypeRollerAddDamage: [1052],
  TrainerElmentAddShieldBreak: [8023],
  TrainerKillMonster: [8021],
  TrainerTowerQualityReduceElementAtt: [8026],
  VegaAreaInceaseDamage: [1606],
  VegaAreaTotalAddDamage: [1607],
  unanswered: [
    1013, 1016, 1017, 1018, 1034, 1035, 1043, 1057, 1058, 1070, 1073, 1077, 1080, 1093, 1100, 1509, 1511,
    1512, 1528, 1532, 1533, 1558, 1562, 1572, 1575, 1576, 1586, 1595, 1596, 1599, 1602, 1608, 1609, 5001,
    5003, 5004, 5005, 5011, 5014, 5015, 6007, 7006, 7009, 7010, 7012, 8009, 8022, 8025,
  ],
} as const

/** A yes or no passes. */
export const FLAG_EFFECTS = {
  EquipSetIfShapeshift: [7008],
  TowerIsCanMixHeros: [1579],
  TowerTypeJoker: [1021],
  TowerVegaAreaSwap: [1605],
  TriggerSkill: [1010],
  unanswered: [1023, 1038, 1112, 1113, 1550],
} as const

/** A record passes; `Records` says which. */
export const RECORD_EFFECTS = {
  RuneFirstTower: [8010],
  TowerTypeFood: [1074],
  unanswered: [1519, 1611],
} as const

interface Records {
  1074: VOFoodSkillResult
  1519: readonly Readonly<StructInitBuff>[]
  1611: false | readonly [pieces: number, levels: number]
  8010: VORuneFirstTowerResult
}

/** They are told of a moment. The value may say more about it, such as the camp; the answer decides nothing. */
export const MOMENT_EFFECTS = {
  AddConditionAruaBuff: [1521],
  AddDamageByGender: [1520],
  AddDamageByHeroJob: [1522],
  BossAddHp: [1106],
  BossDestroyTower: [1107],
  BossDieSummon: [1108],
  BossGarg: [1105],
  BossHpReleaseSkill: [1118],
  BossLvChangeTowerLv: [1109],
  BossReduceTowerMixLevel: [1104],
  BossSummon: [1103],
  BuffMonsterAddBuff: [1044],
  ChangeMonsterSpeed: [1037],
  CupidAddBullet: [1590],
  DieMonsterAddMarkersNum: [1531],
  EquipAddBuffByBuffNum: [5023],
  EquipBuffRelationBuff: [5025],
  EquipIntervalAddSp: [5016],
  EquipKillMonsterAddBuff: [5013],
  EquipMixAllTowerAddBuff: [5024],
  EquipMixMonsterAddBuff: [5010],
  EquipMixRandomAddBuff: [5008],
  EquipMixRandomUpMixLv: [5007],
  EquipRandomAddCritAddBuff: [5020],
  EquipRandomBuildTower: [5009],
  EquipRandomTargetAddBuff: [5019],
  EquipRecoverAddSp: [7007],
  EquipSelectRandomUpMixLv: [5017],
  EquipSetLevelUpTowerAddBuff: [7014],
  EquipSpNumAddBuff: [5021],
  FullValueExchangeSkill: [1513],
  HeroWeaponAddShieldHero: [1535],
  HeroWeaponGunPositionBuff: [1538],
  HeroWeaponReleaseSkill: [1534],
  HeroWeaponSourceShapeshift: [1536],
  HeroWeaponSummonTower: [1537],
  HeroWeaponToOtherHero: [1539],
  HitEnemyBoom: [1001],
  MagicPillBuildRandomAddBuff: [1581],
  MagicPillSpiritNumCompute: [1587],
  MarkersAddBuff: [1530],
  MixAddMonsterBuff: [1062],
  MonsterAllBuffFromMix: [1028],
  MonsterStatic: [1005],
  PlayerCheckSkillEffect: [6002],
  PlayerSkillAddBullet: [6005],
  PlayerSkillAddTrap: [6013],
  PlayerSkillAllTowerAddBuff: [6004, 9001],
  PlayerSkillDuelChangeTowerLv: [9003],
  PlayerSkillDuelPositionAddBuff: [9005],
  PlayerSkillMonsterAddBuff: [6022, 9002],
  PlayerSkillRandomBuildTower: [6003],
  PlayerSkillRemoveDebuff: [6006],
  PlayerSkillSummonBoss: [6001],
  PlayerSkillTowerMixLvAddBuff: [6008],
  PlayerSkillTowerNumAddSp: [6021],
  PlayerSkillTowerToOtherTower: [6012],
  PlayerSneakSpAddDamage: [6011],
  PlayerUseSpAddDamage: [6009, 6017],
  PveSkillEeffectAddAreaBuff: [1566],
  PveSkillEffecAppointTowerAddMixLv: [1516],
  PveSkillEffecTowerSourceChangeLv: [1095],
  RuneDamageAdd: [2007],
  RuneSPInitMore: [2003],
  SameTowerChangeState: [1556],
  ShieldResetSkillCD: [1098],
  SnipeGun: [1015],
  SplitSkill: [1009],
  TowerAddBuff: [1040, 1096],
  TowerAllMixLvRangeAddBuff: [1529],
  TowerAutoLevelUp: [1097],
  TowerAverageMixLv: [1505],
  TowerBeMixNumAddBuff: [1545],
  TowerBianQueSummonGourd: [1600],
  TowerChange: [1102],
  TowerCombosAddFromMix: [1090],
  TowerConditionCreateMonster: [1099],
  TowerCritAddBuff: [1544],
  TowerEquationLvNumAddBuff: [1504],
  TowerGrowUp: [1029, 1580],
  TowerGuanYuAttackNumAddBuff: [1085],
  TowerGuanYuBirthState: [1082],
  TowerGuanYuRecovery: [1510],
  TowerIncreaseLevel: [1570],
  TowerKingsEat: [1598],
  TowerLinkNumAddDamage: [1549],
  TowerLock: [1101],
  TowerMixAddLoveNum: [1589],
  TowerMixAddRollerIngotNum: [1577],
  TowerMixLowerLvUp: [1610],
  TowerMixLvNumShapeshift: [1591],
  TowerMonteyKing: [1019],
  TowerOnGourdAddBuff: [1601],
  TowerOxDemon: [1059],
  TowerRandomHero: [1032],
  TowerRecoverAddLoveNum: [1584],
  TowerReleaseSkillMix: [1002, 1008],
  TowerTimeChanges: [1033],
  TowerToOtherHero: [1006],
  TowerTypeAnubis: [1049],
  TowerTypeBerserker: [1045],
  TowerTypeBerserkerBuild: [1064],
  TowerTypeBerserkerPosition: [1065],
  TowerTypeBuildAddExtAttribute: [1081],
  TowerTypeJopNumAddBuff: [1056],
  TowerTypeKingsPosition: [1597],
  TowerTypeLinkGod: [1548],
  TowerTypeMixAddExtAttribute: [1066],
  TowerTypeMonkeyKingMixAddKillValue: [1055],
  TowerTypeShieldAroundBuffBuild: [1039, 1069],
  TowerTypeSummon: [1024],
  TowerTypeSummonByMix: [1527],
  TowerTypeSummonByTime: [1060],
  TowerTypeSun: [1031],
  TowerTypeSunConditionAddBuff: [1053],
  TowerTypeVampirePosition: [1076],
  TowerTypeWheel: [1027],
  TowerYinYangAddDamage: [1068],
  TowerYinYangRune: [1551],
  TrainerAddMonsterBuff: [8027],
  TrainerAddRoller: [8013],
  TrainerPlayerSkillAddUseNum: [8004],
  TrainerPlayerSkillMonsterAddBuff: [8028],
  TrainerPostionRandomTower: [8014],
  TrainerProbabilityAddUseNum: [8030],
  TrainerRandomTowerUpMixLv: [8006],
  TrainerReleaseGemSkillAddBuff: [8031],
  TrainerShieldMonsterAddBuff: [8024],
  TrainerStealCoin: [8003],
  TrainerTowerNumAddSpNum: [8029],
  TypeTargetMixAddPositionBuff: [1046],
  TypeVegaPositionReleaseSkill: [1604],
  unanswered: [
    1014, 1026, 1041, 1042, 1054, 1063, 1071, 1072, 1079, 1083, 1092, 1094, 1116, 1117, 1121, 1502, 1515,
    1517, 1523, 1525, 1526, 1563, 1573, 2005, 2006, 5022, 6015, 6016, 6018, 6019, 6020, 7004, 8005, 8008,
    9004,
  ],
} as const

type TypesOf<Classes extends Record<string, readonly number[]>> = Classes[keyof Classes][number]

export type AmountType = TypesOf<typeof AMOUNT_EFFECTS>
export type FlagType = TypesOf<typeof FLAG_EFFECTS>
export type MomentType = TypesOf<typeof MOMENT_EFFECTS>
export type EffectType = AmountType | FlagType | MomentType | TypesOf<typeof RECORD_EFFECTS>

/** Never triggered: what counts is that a unit carries one, or what its row says. */
export const MARKER_TYPES = [1022, 1025, 1047, 1089, 1091, 1501, 1508, 1514, 1565, 1578, 1603, 7001] as const

/** What passes through effects of a type. */
export type Threaded<Type extends EffectType> = Type extends AmountType
  ? number
  : Type extends FlagType
    ? boolean
    : Type extends keyof Records
      ? Records[Type]
      : unknown

/** What a hook may hand in. 1035 alone is asked both for a damage and as a moment. */
export type Given<Type extends EffectType> = Threaded<Type> | (Type extends 1035 ? false : never)
