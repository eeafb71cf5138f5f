import { GuardQuestionBankTableData } from '../../src/staticdata/matches'
import { gold } from '../prizes'
import { rows } from '../rows'

/** The options of each question, and which of them is right, from 1. */
const questions = [
  [['5', '10', '15', '20'], 3],
  [['3', '4', '5', '6'], 3],
  [['1', '2', '3', '4'], 2],
  [['3', '4', '5', '10'], 1],
] as const

export const bank = rows(
  GuardQuestionBankTableData,
  questions.map(([[optionA, optionB, optionC, optionD], answer], before) => ({
    id: before + 1,
    question: `guard_question_${before + 1}`,
    answer: String(answer),
    optionA,
    optionB,
    optionC,
    optionD,
    prize: [gold(100)],
  })),
)
