import type { ListProps } from '#views'
import { ButtonMythicKey } from '../game_mythic_plus/ButtonMythicKey'
import { ItemMythicPlusPreviewAward } from '../game_mythic_plus/ItemMythicPlusPreviewAward'

/** For `showKeyTabs`. */
export const KeyTabs = ({ name = 'list_key', ...list }: ListProps) => (
  <list
    name={name}
    of={ButtonMythicKey}
    layout="row"
    align="center"
    gap={8}
    scroll={false}
    height={84}
    sample={5}
    {...list}
  />
)

/** For `showOdds`: a card for each level. */
export const OddsByLevel = () => (
  <list
    name="list_award"
    of={ItemMythicPlusPreviewAward}
    gap={8}
    align="center"
    selection="none"
    grow={1}
    sample={3}
  />
)
