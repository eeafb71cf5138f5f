/** Whether anything is sold for money here. The game puts its answer here, and what views mark `forMoney` follows it. */
export const till = { isOpen: (): boolean => true }
