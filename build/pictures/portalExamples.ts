/*
 * Draws PDF pictures of a time portal's screens. A table holds the words of each screen under the
 * name of its file, and one function lays them out at fixed places on a page of 420 by 300. The
 * exported list pairs each path with a function, so a page is drawn only when its function is
 * called.
 */
import { pdf, written } from './pdf.ts'

interface View {
  title: string
  /**
   * PDF counts y from the bottom, so later lines lie lower: the box of index 0 spans 180 to 204,
   * that of index 4 spans 68 to 92. A sixth would span 40 to 64 and run into the button, whose box
   * reaches up to 48.
   */
  lines: string[]
  button: string
}

/** A window of the time portal: its name, the title of the page, a line for each entry, and a button. */
const portal = ({ title, lines, button }: View) =>
  pdf(
    [
      '.85 .9 .95 rg 10 250 400 40 re f 0 g 10 10 400 280 re S',
      written(24, 265, 14, 'Time portal'),
      written(24, 222, 16, title),
      ...lines.map((line, index) => written(32, 188 - 28 * index, 11, line)),
      ...lines.map((_, index) => `24 ${180 - 28 * index} 372 24 re S`),
      '.85 .9 .95 rg 276 22 120 26 re f 0 g',
      written(290, 31, 11, button),
    ].join('\n'),
    [420, 300],
  )

/**
 * Two time sheets share these rows. The Californian one builds longer copies with `map`, so the
 * other keeps them as they are.
 */
const week = ['Monday   8:00 - 16:30', 'Tuesday   8:00 - 16:30', 'Wednesday   8:00 - 16:30']

/**
 * A key enters the path letter for letter, so correcting its spelling would move the file.
 */
const views: Record<string, View> = {
  ExampleOfEmailFromFieldgrass: {
    title: 'Your account is ready',
    lines: ['From: Time portal', 'To: you', 'Choose a password to begin.'],
    button: 'Register',
  },
  ExampleOfFieldglassRegistration: {
    title: 'Register',
    lines: ['User name', 'Password', 'Password, once more'],
    button: 'Save',
  },
  'ExampleOfFieldglassDesktop-1': {
    title: 'Welcome',
    lines: ['You have registered.', 'Your assignment: Warehouse, first shift'],
    button: 'Go on',
  },
  ExampleOfFieldglassDesktop: {
    title: 'Sign in',
    lines: ['User name', 'Password'],
    button: 'Sign in',
  },
  'ExampleOfFieldgrassHomePage-2': {
    title: 'Home: what you find where',
    lines: ['To do: what waits for you', 'Create: time sheets and expenses', 'View: what you have sent'],
    button: 'Help',
  },
  'ExampleOfFieldgrassHomePage-1': {
    title: 'Home: begin a time sheet',
    lines: ['To do: 1 time sheet', 'Create: time sheet  <<', 'View: time sheets'],
    button: 'Create',
  },
  'ExampleofAccessTimeSheet-NonCaliforniaResidents': { title: 'Time sheet', lines: week, button: 'Submit' },
  'ExampleofAccessTimeSheet-CaliforniaResidents': {
    title: 'Time sheet for California',
    lines: week.map((day) => `${day}   Meal break 12:00 - 12:30`),
    button: 'Submit',
  },
  ExampleofTimeSheetList: {
    title: 'Time sheets',
    lines: ['This week: draft', 'Last week: submitted', 'The week before: approved'],
    button: 'Create',
  },
  ExampleofEditRejectedTimeSheet: {
    title: 'Time sheet: rejected',
    lines: ['Reason: Tuesday is missing', 'Monday   8:00 - 16:30', 'Tuesday   _____ - _____'],
    button: 'Edit',
  },
  ExampleOfFieldgrassHomePage: {
    title: 'Home: begin an expense sheet',
    lines: ['To do: nothing', 'Create: expense sheet  <<', 'View: expense sheets'],
    button: 'Create',
  },
}

/** What a client company's manual shows of its time portal, by the files' names. */
export const portalExamples = Object.entries(views).map(
  ([name, view]) => [`tid101/OnboardingPdfs/${name}.pdf`, () => portal(view)] as const,
)
