import { CooprationActivityBuffDetailTableData } from '@/staticdata/matches'
import { SceneBuffDetailTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { ExtSource, VOPveExtAttributeControl } from './ext_attribute/VOPveExtAttributeControl'
import { VOPveExtSkillControl } from './ext_skill/VOPveExtSkillControl'
import { CAMPS } from './kinds'
import { VOPveSceneBuffControl } from './scene_buff/VOPveSceneBuffControl'
import { parts } from './seams/parts'
import { VOPveControl } from './vos/VOPveControl'

// The buffs that a mode has written into the setup take effect as the round opens, before any hero is built.

const BuffKind = { attributes: 1, towerSkills: 3, heroSkills: 4 } as const

type Buff = Pick<SceneBuffDetailTableData, 'type' | 'heroid' | 'attributeVec' | 'skillVec'>

function giveToHero({ type, heroid, attributeVec, skillVec }: Buff): void {
  const skills = VOPveExtSkillControl.getInstance()
  if (type === BuffKind.attributes)
    for (const attribute of attributeVec)
      VOPveExtAttributeControl.getInstance().addExtAttribute(ExtSource.activity, attribute, heroid)
  if (type === BuffKind.towerSkills) for (const id of skillVec) skills.addTowerExtSkill(id, heroid)
  if (type === BuffKind.heroSkills) for (const id of skillVec) skills.addBattleHeroSkill(id, heroid)
}

function addActivityBuff(id: number): void {
  const row = CooprationActivityBuffDetailTableData.getData(id)
  if (row) giveToHero(row)
  else LogUtils.error(`CooprationActivityBuffDetailTableData:没找到ID ${id}`)
}

function addSceneBuff(id: number): void {
  const row = SceneBuffDetailTableData.getData(id)
  const buffs = VOPveSceneBuffControl.getInstance()
  if (!row) return
  buffs.addSkillSceneBuff(id)
  if (row.type === BuffKind.attributes || row.type === BuffKind.towerSkills) giveToHero(row)
  else
    for (const camp of CAMPS)
      buffs.addSceneBuff(ExtSource.activity, row, camp, VOPveControl.getInstance().getHomeAwayByCamp(camp))
}

parts.modeBuffs = {
  begin() {
    const { activityBuffs = [], sceneBuffs = [] } = VOPveControl.getInstance().setup
    for (const id of activityBuffs) addActivityBuff(id)
    for (const id of sceneBuffs) addSceneBuff(id)
  },
}
