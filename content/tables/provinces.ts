import { CountryProvinceTableData } from '../../src/staticdata/player'
import { provincePicture, provinces } from '../provinces'
import { rows } from '../rows'

export const all = rows(
  CountryProvinceTableData,
  provinces.map(({ name }, at) => ({
    province: `province_${name}` as const,
    provinceID: at + 1,
    provinceicon: provincePicture(name),
  })),
)
