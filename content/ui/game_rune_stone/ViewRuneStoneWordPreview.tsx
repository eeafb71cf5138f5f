import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemRuneStoneWord } from './ItemRuneStoneWord'

/** What stones can give, or what those of an array give together. */
export const ViewRuneStoneWordPreview = component(
  { controllers: { empty: ['lines', 'none'] } },
  <Panel titleName="txt_title" sample="rune_stone_words_title" tint="purple">
    <list name="list_word" of={ItemRuneStoneWord} gap={4} selection="none" grow={1} height={690} sample={6} />
    <Empty picture="rune-stone" text="rune_stone_none_inlaid" show={{ empty: 'none' }} />
  </Panel>,
)
