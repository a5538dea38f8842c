/*
 * Defines the District of Columbia's notice on paid family leave: an introduction, then nine
 * questions, each a small italic heading with its answer right after it.
 */
import { list, mailLink, rich, runs } from '#/onboarding/kit/blocks.tsx'
import { hubMail, question, stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

/**
 * The order of the items is the order on the page, so a question and its answer must move
 * together. Nothing is signed here.
 */
export const STATE_FORMS_FAMILY_LEAVE_DC = stateNotice('paidFamilyLeaveProgramDC', {
  subtitle: false,
  keepReading: true,
  items: [
    '.text',
    rich('.summaryOfTheNewRegulations'),
    question('.question1'),
    rich('.text1'),
    list('disc', '.list1'),
    question('.question2'),
    '.text2',
    question('.question3'),
    rich('.text3'),
    question('.question4'),
    '.text4',
    question('.question5'),
    '.text5',
    question('.question6'),
    rich('.text6'),
    question('.question7'),
    '.text7',
    question('.question8'),
    '.text8',
    question('.question9'),
    rich('.text9', ...runs(2), mailLink('.text9email'), <br />, <br />, 'paragraphText', hubMail),
  ],
})
