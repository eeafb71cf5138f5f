import { chargedButton } from '../theme/chargedButton'

/** Kills fill it, and a tap then calls the key's boss. */
export const ButtonSummonBoss = chargedButton(
  'is_summon',
  'loader_bossIcon',
  'progress_kills',
  <loader name="loader_name" left={66} top={4} width={128} height={24} touchable={false} />,
)
