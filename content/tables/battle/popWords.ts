import { PvePopWordTableData } from '../../../src/staticdata/monsters'
import { PopWords } from '../../popWords'
import { rows } from '../../rows'
import type { WordKey } from '../../words'

export const popWords = rows(
  PvePopWordTableData,
  Object.values(PopWords)
    .flat()
    .map(id => ({ id, groupID: id, interval: 1500, word: `pop_word_${id}` as WordKey })),
)
