import { BoneId } from '../../src/modules/bone/BoneId'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { rows } from '../rows'
import type festivals from '../skeletons/features/festivals'

const bone = (name: keyof typeof festivals & keyof typeof BoneId) => ({
  id: BoneId[name],
  skUrl: `bone/${name}.json`,
})

export const festivalBones = rows(CSVBoneTableData, [
  bone('ringPrize'),
  bone('bridgeTwice'),
  bone('bridgeFourTimes'),
  bone('bridgeTenTimes'),
])
