import type { Children, ListProps } from '#views'
import { theme } from '../../theme'
import { ItemReward } from '../game_items/ItemReward'

/** Rewards in rows, as high as there is room for. */
export const RewardGrid = (props: ListProps) => (
  <list
    of={ItemReward}
    layout="grid"
    gap={[26, 6]}
    align="center"
    selection="none"
    padding={[24, 24, 20, 24]}
    width={620}
    height={188}
    sample={4}
    {...props}
  />
)

/** Congratulations and a list of rewards over the darkened screen, and what stands below them. */
export const Gains = ({ list, children }: { list: string; children: Children }) => (
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.92} />
    <column live fill justify="center" align="center" gap={20}>
      <stack width={640} height={190}>
        <graph name="sk_loader" center width={1} height={1} />
      </stack>
      <RewardGrid name={list} />
      {children}
    </column>
  </>
)
