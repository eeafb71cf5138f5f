import { Enum_RANKLIST_TYPE } from '../../src/modules/protocol/data/enum/activity'
import { CountryProvinceTableData } from '../../src/staticdata/player'
import { provincePicture, provinces } from '../provinces'
import { rows } from '../rows'

export const all = rows(
  CountryProvinceTableData,
  provinces.map(({ name }, at) => ({
    province: `province_${name}` as const,
    provinceID: at + 1,
    provinceRankType: Enum_RANKLIST_TYPE.RANKLIST_TYPE_PROVINCE_BEGIN + at,
    provinceicon: provincePicture(name),
  })),
)
