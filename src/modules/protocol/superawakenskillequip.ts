/*
 * Describes two skill calls for a hero named by a 64-bit id: one raises a skill's level, the other
 * puts a skill on or takes it off. Both are built as actions, and the sending and receiving sides
 * share one table.
 */
import { action, receiver, sender } from './data/messages'
import { flag, int, int64, struct } from './data/struct'

// Skills of super-awakened heroes.

export class PTCL_C_Role_ItemHeroSkillLevelUp extends struct(356, () => ({
  heroUUID: int64(),
  heroSkillID: int(),
  usePith: flag(),
})) {}

/**
 * Holds no new level, so code that shows the level must get it from somewhere other than this
 * reply.
 */
export class PTCL_S_Role_ItemHeroSkillLevelUp extends struct(928, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_EquipItemHeroSkill extends struct(301, () => ({
  heroUUID: int64(),
  /** 0 takes the skill off. */
  heroSkillID: int(),
  heroSkillGroupID: int(),
})) {}

export class PTCL_S_Role_EquipItemHeroSkill extends struct(867, () => ({ errorcode: int() })) {}

export const superawakenskillequip = {
  Role_ItemHeroSkillLevelUp: action(
    2000184,
    PTCL_C_Role_ItemHeroSkillLevelUp,
    PTCL_S_Role_ItemHeroSkillLevelUp,
  ),
  Role_EquipItemHeroSkill: action(2000185, PTCL_C_Role_EquipItemHeroSkill, PTCL_S_Role_EquipItemHeroSkill),
}

export const SendSuperAwakenSkillEquip = sender(superawakenskillequip)
export const RecieveSuperAwakenSkillEquip = receiver(superawakenskillequip)
