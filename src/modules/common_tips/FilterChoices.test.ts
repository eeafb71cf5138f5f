/*
 * Checks the filter choices against a small hero table: jobs are merged, sorted and led by the
 * choice for all, and a value finds its label again.
 */
import { expect, test } from 'vitest'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ComboBox } from '@/uikit/ComboBox'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { FilterChoices } from './FilterChoices'
import { TypeCommonTips } from './vos/TypeCommonTips'

test('a drop-down offers all, and what there is to filter by', () => {
  // Job 3 comes first and twice, so the expected list proves both the sorting and the merging.
  useTables(
    rows(ItemHeroTableData, [
      { id: 1, heroJob: 3, txt_professional_info: 'utils_job_3' },
      { id: 2, heroJob: 1, txt_professional_info: 'utils_job_1' },
      { id: 3, heroJob: 3, txt_professional_info: 'utils_job_3' },
    ]),
  )
  const box = new ComboBox()
  FilterChoices.fill(box, TypeCommonTips.COMMON_CHECK_BOX_2, 3)
  expect([box.items, box.value]).toEqual([['common_all', 'utils_job_1', 'utils_job_3'], 3])
  // Five qualities and the choice for all make 6; with nothing chosen, the value falls back to 0.
  FilterChoices.fill(box, TypeCommonTips.COMMON_CHECK_BOX_1)
  expect([box.items.length, box.value]).toEqual([6, 0])
  expect(FilterChoices.getChooseArrtContentByType(TypeCommonTips.COMMON_CHECK_BOX_5, 4)).toBe(
    'common_quality_orange',
  )
})
