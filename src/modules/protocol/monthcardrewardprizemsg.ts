import { action, receiver, sender } from './data/messages'
import { int, list, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Month cards.

export class PTCL_C_Role_ReceiveMonthCardPrize extends struct(422) {}

export class PTCL_S_Role_ReceiveMonthCardPrize extends struct(993, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ReceiveLuxuryMonthCardPrize extends struct(420) {}

export class PTCL_S_Role_ReceiveLuxuryMonthCardPrize extends struct(991, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const monthcardrewardprizemsg = {
  Role_ReceiveMonthCardPrize: action(
    2000050,
    PTCL_C_Role_ReceiveMonthCardPrize,
    PTCL_S_Role_ReceiveMonthCardPrize,
  ),
  Role_ReceiveLuxuryMonthCardPrize: action(
    2000183,
    PTCL_C_Role_ReceiveLuxuryMonthCardPrize,
    PTCL_S_Role_ReceiveLuxuryMonthCardPrize,
  ),
}

export const SendMonthCardRewardPrizeMsg = sender(monthcardrewardprizemsg)
export const RecieveMonthCardRewardPrizeMsg = receiver(monthcardrewardprizemsg)
