/*
 * Holds the questions and answers as a tree. Two helpers build its nodes and set the `itemType`
 * that tells a question from a group.
 */
import type { FaqItem } from '#/lib/records/faq.ts'
import { ItemType } from '../../src/lib/enumerations.ts'

/**
 * A leaf: it has an answer, written as HTML, and no `children`. The `lable` spelling is the
 * member's name in `FaqItem`.
 */
const question = (id: string, lable: string, questionDetails: string): FaqItem => ({
  id,
  lable,
  itemType: ItemType.item,
  questionDetails,
})
/**
 * The other kind of node has `children` and no answer of its own.
 */
const group = (id: string, lable: string, children: FaqItem[]): FaqItem => ({
  id,
  lable,
  itemType: ItemType.group,
  children,
})

/**
 * Questions and groups may stand side by side: `q1` is at the top beside `g1`, while `q2` lies two
 * groups down, in `g1a` within `g1`. The ids of questions run on across groups, so they stay
 * unique in the whole tree.
 */
export const faq: FaqItem[] = [
  question(
    'q1',
    'How do I reach my branch?',
    '<p>Open <b>Contact us</b> in the menu, or visit your branch on weekdays between 8 and 17.</p>',
  ),
  group('g1', 'Working with us', [
    group('g1a', 'Applying', [
      question('q2', 'How do I apply for a job?', '<p>Open the job and press <b>Apply</b>. A CV is enough.</p>'),
      question('q3', 'Can I withdraw an application?', '<p>Yes. Open it under <b>My applications</b>.</p>'),
      question('q4', 'When will I hear back?', '<p>Usually within <i>three working days</i>.</p>'),
    ]),
    group('g1b', 'Your first day', [
      question(
        'q5',
        'What do I bring?',
        '<ul><li>Photo identification</li><li>Your safety shoes</li><li>Your bank details</li></ul>',
      ),
    ]),
  ]),
  group('g2', 'Pay and hours', [
    group('g2a', 'Timesheets', [
      question('q6', 'When do I submit my hours?', '<p>At the latest on Sunday evening of each week.</p>'),
      question('q7', 'My timesheet was rejected', '<p>Read the comment, correct the day and submit it again.</p>'),
    ]),
    group('g2b', 'Pay', [
      question('q8', 'When am I paid?', '<p>Every Friday, for the hours approved in the week before.</p>'),
      question('q9', 'Where is my pay stub?', '<p>In the menu, under <b>My information</b>.</p>'),
    ]),
  ]),
]
