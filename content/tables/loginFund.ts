/*
 * Sets up a fund bought once for 12 yuan that pays a prize on each of five days, with `LOGIN_FUND`
 * tying the fund, its days and its product together.
 */
import {
  ActivityLoginFundPrizeTableData,
  ActivityLoginFundTableData,
} from '../../src/staticdata/activityRecharges'
import { LOGIN_FUND } from '../events/loginFund'
import { Chest, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

export const fund = rows(ActivityLoginFundTableData, [{ id: LOGIN_FUND, rechargeId: LOGIN_FUND }])

/** Two days of the week may be missed. */
export const days = rows(
  ActivityLoginFundPrizeTableData,
  [
    [diamonds(80), gold(1000)],
    [diamonds(80), stones(30)],
    [diamonds(80), item(Good.pith, 12)],
    [diamonds(80), rainbows(20)],
    [diamonds(200), item(Chest.magic)],
  ].map((prize, at) => ({ activityId: LOGIN_FUND, dayIndex: at + 1, prize })),
)

/**
 * The fund's `rechargeId` names this product, so both must keep the same id.
 */
export const sold = products([{ id: LOGIN_FUND, money: 1200, name: 'event_51013' }])
