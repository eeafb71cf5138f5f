import { all } from '@/modules/utils/shapes'
import { fromTables } from '@/staticdata/fromTables'
import { CSVBattleBoneSkinTableData } from '@/staticdata/looks'
import { CSVPveBuffData, CSVSkillEffectTableData } from '@/staticdata/skills'
import { BuffType } from '../buff/buffTypes'

/** The skeletons that skills show on both clients. Others fill the screen, and a stranger would cover the board with them. */
export const signs = fromTables(() => {
  const returns = all(CSVPveBuffData).filter(({ type }) => type === BuffType.backToBirth)
  const ofSkills = new Set([
    ...all(CSVSkillEffectTableData).flatMap(({ effectID, p2, p3 }) => [effectID, p2, p3]),
    ...returns.map(({ paramInt }) => paramInt),
  ])
  const inSkins = all(CSVBattleBoneSkinTableData).filter(({ boneID }) => ofSkills.has(boneID))
  return new Set([...ofSkills, ...inSkins.map(({ nowBoneID }) => nowBoneID)])
})
