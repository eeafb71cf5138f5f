import { CSVBoneTableData } from '../../src/staticdata/looks'
import { rows } from '../rows'
import type festivals from '../skeletons/features/festivals'

const bone = (id: number, name: keyof typeof festivals) => ({ id, skUrl: `bone/${name}.json` })

export const festivalBones = rows(CSVBoneTableData, [
  bone(15003606, 'ringPrize'),
  bone(15010003, 'bridgeTwice'),
  bone(15010004, 'bridgeFourTimes'),
  bone(15010005, 'bridgeTenTimes'),
])
