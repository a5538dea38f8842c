/*
 * Holds the icons as rows of data: path strings around a middle point, with the size, colour and
 * view box that go with them. For each row of registeredStills, drawn() in drawings.tsx widens the
 * lines to a filled outline, adds the areas as they are, then scales the whole and moves it to the
 * middle of the view box. Pieces that several rows share are constants above the two tables, so a
 * change to one reaches each row that uses it. Paths are joined as plain strings, which works
 * because each piece begins with an absolute M.
 */
import { box, circle } from '#/components/icons/drawing/path.ts'
import * as shape from '#/components/icons/drawing/shapes.ts'

/**
 * Without a view box or a middle, the middle is worked out from the size, which must then be two
 * plain numbers: '31 30' gives 15.5 and 15. A unit such as em would give NaN there and spoil the
 * transform, so a row sized in em needs a view box or a middle.
 */
export interface Still {
  /** Width and height where the screen gives none. */
  size: string
  /** The view box; a drawing without one has pixels as its units, and is cut where it gets less room. */
  viewBox?: string
  /** Its own colour; a drawing without one takes the screen's `fillColor`, or else that of the text around it. */
  color?: string
  /** Lines, drawn around the middle of the view box. */
  lines: string
  /** The width of the lines on the view box; 1.5 if not given. */
  pen?: number
  /** How much larger or smaller than its numbers it is drawn. */
  scale?: number
  /** Where its middle lies, if not in the middle of the view box. */
  middle?: [x: number, y: number]
  /** Areas in the drawing's colour. */
  areas?: string
  /** The dot that marks unread messages. */
  badge?: string
  /**
   * Puts the row's view box back after the screen's properties, which otherwise win. AllDone stays
   * at -2 -2 57 57 even if a screen passes 0 0 9 9, while a width from the screen still counts.
   */
  keepsViewBox?: boolean
  /** The only properties that reach the drawing. */
  reads?: readonly string[]
}

/**
 * A row's own colour is looked at before the screen's `fillColor`, so a drawing in this black
 * can't be recoloured by a screen.
 */
const black = '#000'
const nearBlack = '#231F20'
/**
 * For AllDone, which has no ground of its own: its ring and tick show only on something darker
 * behind the icon.
 */
const white = '#FFF'
/** The colour of the text around the icon. */
const ofText = 'currentColor'
/**
 * Used in fixedStills alone, directly or through redArrow. None of the drawings that tenants
 * choose from has it.
 */
const brandRed = '#DA291C'

/**
 * The middle is at 17 17, so lines of the usual pen must stay within 16.25 of it or they are cut.
 * At 80px by 40px the shorter side decides the scale: 40 / 34 makes a pen of 1.5 about 1.8 pixels
 * wide.
 */
const tile = '0 0 34 34'
/**
 * Its middle is at 18 18. The same picture of 26 units looks a little smaller here than in the
 * tile above: 72% of the side instead of 76%.
 */
const largeTile = '0 0 36 36'
/** As large as the text beside it. */
export const textSize = '1em 1em'

/**
 * With the pen it reaches from -10.25 to 10.35 in height, which just fits the 21 pixels of
 * TermsAndCondition. PersonalDetailsIcon is only 16 wide and scales it by 0.85: 17 * 0.85 plus a
 * pen of 1.5 is 15.95.
 */
const smallPerson = circle(0, -5.2, 4.3) + 'M-8.5 9.6v-1.4a6 6 0 0 1 6 -6h5a6 6 0 0 1 6 6v1.4'
/**
 * The head ends at x 1.8, which leaves the upper right free. Both rows that use it put their sign
 * there, from x 4 on; a wider head or a shift to the right would run into it.
 */
const smallPersonBeside = circle(-2, -3.8, 3.8) + 'M-9 10.5v-1.5a5.5 5.5 0 0 1 5.5 -5.5h3a5.5 5.5 0 0 1 5.5 5.5v1.5'
/**
 * Left open on purpose of the sign at the lower right: the line stops at 4 -2 and began at -2 7.2.
 * A Z at the end would draw a straight line between these two, right through the sign.
 */
const smallPageBeside = 'M-2 7.2h-2.5a2 2 0 0 1 -2 -2v-10.4a2 2 0 0 1 2 -2h4.5l4 4v1.2'
/**
 * The last arc ends where the path began, so Z adds no further line. The badge of
 * BookmarkBadgeIcon is given in these same units and scaled along with them, so it has to move if
 * this corner does.
 */
const bookmark = 'M-5.5 -10h11a1.5 1.5 0 0 1 1.5 1.5v18l-7 -5l-7 5v-18a1.5 1.5 0 0 1 1.5 -1.5Z'
/**
 * Reaches 3.5 to each side and 7 up and down; a pen of 2 adds 1 all round, which fits the view box
 * of 16 by 18. The strokes meet in round ends, so the corner has no notch.
 */
const chevronLeft = 'M3.5 -7l-7 7l7 7'
/**
 * The mirror image of chevronLeft. RightChevronIcon has no view box and names 8 9 as its middle,
 * the same point that ChevronRight gets from its box of 16 by 18.
 */
const chevronRight = 'M-3.5 -7l7 7l-7 7'
/**
 * Four rows draw this bell, and their pens differ with their view boxes. NotificationIcon fits 30
 * units into 24 pixels, so its pen of 2.3 comes out at about 1.8, the pen that
 * NotificationBadgeIcon uses without a view box.
 */
const wholeBell = shape.bell.dome + shape.bell.clapper
/**
 * The handle starts at 4.2 4.2, just beyond the ring, which passes through about 4.01 4.01 on that
 * diagonal. The gap is smaller than half the pen, so the two join; a thinner pen or a smaller ring
 * could part them.
 */
const magnifier = circle(-2, -2, 8.5) + 'M4.2 4.2l6.8 6.8'
/**
 * Takes each value of the object, so a piece added to the briefcase shows up here too. Each value
 * has to be a string: an array would be joined with commas, which is why the calendar is flattened
 * first.
 */
const wholeBriefcase = Object.values(shape.briefcase).join('')
/**
 * From the crown at -13 to the foot of the dial at 13 it is 26 high. CheckIn scales it by 0.8, and
 * with the pen 22.3 of its 24 units are filled.
 */
const wholeStopwatch = Object.values(shape.stopwatch).join('')

/**
 * Reaches from -6 to 6, which leaves 3 units on each side within the frame of CaliforniaFormIcon,
 * whose edges lie at -9 and 9.
 */
const portrait = circle(-3.2, -1.9, 1.5) + 'M-6 3.2a2.8 2.8 0 0 1 5.6 0M2 -2.5h4M2 1.5h4'
/**
 * The frame is open from 0 -6 to 6 0, and the arrow leaves through that corner to 6.5 -6.5. With
 * half the pen this makes 7.25, inside the 8 that ShareIcon has from its middle to its edge.
 */
const share =
  'M0 -6h-4.5a1.5 1.5 0 0 0 -1.5 1.5v9a1.5 1.5 0 0 0 1.5 1.5h9a1.5 1.5 0 0 0 1.5 -1.5v-4.5M2.5 -6.5h4v4M6.5 -6.5l-7 7'

/**
 * Z draws the whole left side here, from -9.5 5 up to the start, so it can't be dropped. The last
 * piece has no length: the round ends of the pen turn it into the dot of the exclamation mark, as
 * wide as the pen.
 */
const warningTriangle =
  'M-1.7 -8.5a2 2 0 0 1 3.4 0l7.8 13.5a2 2 0 0 1 -1.7 3h-15.6a2 2 0 0 1 -1.7 -3ZM0 -3.8v5.2M0 4.6h0'
/**
 * Z draws the slanted corner, from 6.5 -3.5 to 1.5 -8.5, and the second piece folds it down
 * between the same two points. If one moves, the other must follow.
 */
const sheet = 'M1.5 -8.5h-6a2 2 0 0 0 -2 2v13a2 2 0 0 0 2 2h9a2 2 0 0 0 2 -2v-10ZM1.5 -8.5v5h5'

/**
 * One row under two names in fixedStills. ArrowForwardIcon has the same lines and pen but no
 * colour of its own, so that one does follow the screen's `fillColor`.
 */
const redArrow: Still = { size: '31 30', color: brandRed, lines: shape.arrow, pen: 1.8 }
/**
 * Shared by MegaMenuChat and Chats. Nothing here covers what lies behind it, so the rear bubble is
 * an open line that stops 3.5 units before the front one, above it and to its right. The dots are
 * areas and keep their radius of 1.1 whatever the pen; their middle one, at -3.5, is the middle of
 * the front bubble.
 */
const chats: Still = {
  size: '80px 40px',
  viewBox: tile,
  lines:
    'M-10 -3h13a3 3 0 0 1 3 3v5.5a3 3 0 0 1 -3 3h-6.5l-4.5 4v-4h-2a3 3 0 0 1 -3 -3v-5.5a3 3 0 0 1 3 -3Z' +
    'M-7 -6.5v-2.5a3 3 0 0 1 3 -3h14a3 3 0 0 1 3 3v7a3 3 0 0 1 -3 3h-.5',
  areas: [-7.2, -3.5, 0.2].map((x) => circle(x, 2.8, 1.1)).join(''),
}

/** The picture of an empty list: all have one size and one weight of line. */
const emptyList = (lines: string, scale = 1.5): Still => ({
  size: '48 48',
  viewBox: '0 0 48 48',
  color: ofText,
  lines,
  scale,
  pen: 1.8,
})

/** The drawings that tenants choose from. */
export const registeredStills = {
  BackArrowIcon: { size: '21 12', color: ofText, lines: 'M9.3 0h-18.6M-4.7 -4.7l-4.6 4.7l4.6 4.7', pen: 1.8 },
  BookmarkIcon: { size: '24 31', viewBox: '0 0 24 24', color: ofText, lines: bookmark, scale: 0.85 },
  BookmarkBadgeIcon: {
    size: '25 31',
    viewBox: '0 0 24 26',
    color: ofText,
    lines: bookmark,
    scale: 0.92,
    pen: 1.6,
    badge: circle(-6.5, -8, 3.8),
  },
  NotificationIcon: { size: '24 31', viewBox: '-2 -2 30 37', color: ofText, lines: wholeBell, pen: 2.3 },
  NotificationBadgeIcon: {
    size: '22 28',
    color: ofText,
    lines: wholeBell,
    scale: 0.78,
    pen: 1.8,
    // The header draws it in a square of this middle.
    middle: [14.4, 14.4],
    badge: circle(-6.5, -9, 5),
  },
  ArrowForwardIcon: { size: '30 31', lines: shape.arrow, pen: 1.8 },
  RightChevronIcon: { size: '30 31', lines: chevronRight, pen: 2, middle: [8, 9] },
  UserName: {
    size: '25 16',
    color: black,
    lines: box(-11.5, -7.2, 23, 14.4, 2) + 'M-10.8 -6.5l9.6 7.8a2 2 0 0 0 2.4 0l9.6 -7.8',
  },
  Password: {
    size: '16 20',
    color: black,
    lines: box(-7.2, -1.6, 14.4, 10.8, 2) + 'M-4.5 -1.6v-3a4.5 4.5 0 0 1 9 0v3M0 3v1.8',
  },
  TermsAndCondition: { size: '19 21', color: black, lines: smallPerson },
  DataHistory: {
    size: '20 28',
    color: black,
    lines: 'M0 -10l9 4.6l-9 4.6l-9 -4.6ZM-9 0l9 4.6l9 -4.6M-9 5.4l9 4.6l9 -4.6',
  },
  Language: {
    size: '20 20',
    color: black,
    lines: circle(0, 0, 9.2) + 'M-9.2 0h18.4M0 -9.2a11.5 11.5 0 0 1 0 18.4a11.5 11.5 0 0 1 0 -18.4Z',
  },
  SmsPreference: {
    size: '31 26',
    viewBox: '4.6 0 22.30 26.15',
    color: black,
    lines:
      'M-8 -8.5h16a2.5 2.5 0 0 1 2.5 2.5v9.5a2.5 2.5 0 0 1 -2.5 2.5h-8.5l-4.5 4v-4h-3a2.5 2.5 0 0 1 -2.5 -2.5v-9.5a2.5 2.5 0 0 1 2.5 -2.5Z' +
      'M-4.6 -3.4a1.2 1.2 0 0 0 -1.1 -.6h-.6a1.35 1.35 0 0 0 0 2.7h.6a1.35 1.35 0 0 1 0 2.7h-.6a1.2 1.2 0 0 1 -1.1 -.6' +
      'M-2.2 1.4v-5.4l2.2 3l2.2 -3v5.4' +
      'M7.4 -3.4a1.2 1.2 0 0 0 -1.1 -.6h-.6a1.35 1.35 0 0 0 0 2.7h.6a1.35 1.35 0 0 1 0 2.7h-.6a1.2 1.2 0 0 1 -1.1 -.6',
    pen: 1,
    reads: [],
  },
  DeActivateAccount: { size: '20 23', color: black, lines: smallPersonBeside + 'M4.5 -10l4 4M8.5 -10l-4 4' },
  DeActivateAccountWaiting: {
    size: '20 27',
    color: black,
    lines: `${smallPersonBeside}M4 -6.5h2.6l-2.6 3h2.6M5.4 -12.6h3.4l-3.4 3.8h3.4`,
    pen: 1.4,
    middle: [10, 15],
  },
  NotificationBlack: { size: '24 31', viewBox: '0 0 30 37', color: black, lines: wholeBell, pen: 1.9 },
  PersonalDetails: { size: '20 22', color: black, lines: smallPerson },
  CoverLetterCv: {
    size: textSize,
    viewBox: '0 0 18 23',
    color: black,
    lines:
      'M-5.5 -10.5h7l6 6v13a2 2 0 0 1 -2 2h-11a2 2 0 0 1 -2 -2v-17a2 2 0 0 1 2 -2ZM1.5 -10.5v4a2 2 0 0 0 2 2h4M-3.8 1h7.6M-3.8 5.2h5',
  },
  WorkExperience: {
    size: '22 19',
    color: nearBlack,
    lines:
      box(-10, -5, 20, 13.5, 2) +
      'M-4 -5v-1.8a1.7 1.7 0 0 1 1.7 -1.7h4.6a1.7 1.7 0 0 1 1.7 1.7v1.8M-10 1.2h8M2 1.2h8M-2 1.2a2 2 0 0 0 4 0a2 2 0 0 0 -4 0Z',
  },
  Education: {
    size: '20 24',
    color: nearBlack,
    lines:
      'M-7.5 0h15l-1 9.2a2 2 0 0 1 -2 1.8h-9a2 2 0 0 1 -2 -1.8Z' +
      'M-5.5 0v-6l1.75 -3l1.75 3v6M-5.5 -6h3.5M2 0v-8l1.75 -3l1.75 3v8M2 -8h3.5',
  },
  Skills: {
    size: '22 22',
    color: black,
    lines:
      'M-.9 -3.7L8.6 5.8a2 2 0 0 1 -2.8 2.8L-3.7 -.9A4.7 4.7 0 0 1 -9.8 -7.2l2.7 2.7l2.1 -.6l.6 -2.1l-2.7 -2.7A4.7 4.7 0 0 1 -.9 -3.7Z' +
      'M9.4 -9.4L3.2 -3.2M-5 2.2L-9.2 6.4a2 2 0 0 0 2.8 2.8L-2.2 5Z',
  },
  MyAssignments: {
    size: '80px 1em',
    viewBox: '0 0 35 34',
    lines:
      'M-1.5 12.5h-7.5a3 3 0 0 1 -3 -3v-17a3 3 0 0 1 3 -3h2.5M3.5 -10.5h2.5a3 3 0 0 1 3 3v6.2M-7 -3.5h11M-7 1.5h5' +
      box(-6.5, -13, 10, 5, 1.5) +
      shape.tickBadge,
  },
  ContactUs: {
    size: '80px 40px',
    viewBox: tile,
    lines:
      'M-12.3 -9.2a3 3 0 0 1 3 -3.3h3.6a3 3 0 0 1 2.95 2.5l.55 3.3a3 3 0 0 1 -.8 2.6l-1.9 1.9a16 16 0 0 0 7.1 7.1l1.9 -1.9a3 3 0 0 1 2.6 -.8l3.3 .55a3 3 0 0 1 2.5 2.95v3.6a3 3 0 0 1 -3.3 3a24 24 0 0 1 -21.5 -21.5Z',
  },
  Branch: {
    size: '80px 30px',
    viewBox: '0 0 32 28',
    lines: 'M-12 -4L0 -11l12 7ZM-9 -.5v7M-3 -.5v7M3 -.5v7M9 -.5v7M-12 10.5h24',
  },
  Branches: {
    size: '80px 1em',
    viewBox: tile,
    lines:
      box(-12, -12, 24, 24, 2) +
      'M-12 0h24M-7.5 -3.5v-2.5a1.75 1.75 0 0 1 3.5 0v2.5ZM-1.75 -3.5v-2.5a1.75 1.75 0 0 1 3.5 0v2.5ZM4 -3.5v-2.5a1.75 1.75 0 0 1 3.5 0v2.5Z' +
      'M-7.5 8v-2.5a1.75 1.75 0 0 1 3.5 0v2.5ZM4 8v-2.5a1.75 1.75 0 0 1 3.5 0v2.5ZM-1.75 12v-6.5a1.75 1.75 0 0 1 3.5 0v6.5',
  },
  MyApplications: {
    size: '80px 1em',
    viewBox: tile,
    lines:
      'M-2 13h-6a3 3 0 0 1 -3 -3v-20a3 3 0 0 1 3 -3h10l7 7v3M2 -13v5a2 2 0 0 0 2 2h5M-6 -1h8M-6 3.5h5' +
      'M2 13l.9 -4l7 -7a2.1 2.1 0 0 1 3 3l-7 7Z',
  },
  MyPayroll: {
    size: '80px 1em',
    viewBox: tile,
    lines: `${shape.mobile.body}${shape.dollar}M-3.5 9h7`,
  },
  AccountSettings: {
    size: '80px 1em',
    viewBox: tile,
    lines: shape.sliders.rows
      .map((y, index) => {
        // Rows and knobs are paired by position, so the two lists must have the same length; a row
        // without a knob would put NaN into the path.
        const knob = shape.sliders.knobs[index]!
        // The line is cut at the ring so that it doesn't show inside it: a knob at -6.5 gives one
        // piece from -13 to -9.5 and one from -3.5 to 13. The 3 is the ring's radius, so all three
        // places change together.
        return `${circle(knob, y, 3)}M-13 ${y}H${knob - 3}M${knob + 3} ${y}H13`
      })
      .join(''),
  },
  FAQ: { size: '80px 35px', viewBox: tile, lines: shape.bubble + shape.questionMark },
  MegaMenuChat: chats,
  Chat: { size: '24px 24px', viewBox: '0 0 24 24', lines: shape.bubble, scale: 0.78 },
  Chats: chats,
  Availability: {
    size: textSize,
    viewBox: largeTile,
    lines: shape.calendar.page + shape.calendar.rings.join('') + shape.calendar.days.join(''),
  },
  UserProfile: {
    size: textSize,
    viewBox: largeTile,
    lines: shape.personBeside + circle(6.5, 7, 3.6) + shape.rays(6.5, 7, 8, 4.2, 5.8),
  },
  SearchForJobs: {
    size: textSize,
    viewBox: largeTile,
    lines:
      'M-7 -12.5h12M-10 -8.5h18M-4 11.5h-6a3 3 0 0 1 -3 -3v-10a3 3 0 0 1 3 -3h18a3 3 0 0 1 3 3v1' +
      circle(4, 4.5, 5) +
      'M7.7 8.2l4.3 4.3',
  },
  Timesheets: {
    size: textSize,
    viewBox: largeTile,
    lines:
      'M-2 12h-7a3 3 0 0 1 -3 -3v-16a3 3 0 0 1 3 -3h18a3 3 0 0 1 3 3v5M-6 -12.5v5M6 -12.5v5M-7.5 -3h5M-7.5 2h3M-7.5 7h3' +
      circle(6, 6.5, 6) +
      'M6 3v3.5h2.8',
  },
  CreateAccount: {
    size: textSize,
    viewBox: '0 0 36 35',
    lines: shape.personBeside + 'M2.5 8h10.5M9 4l4 4l-4 4',
  },
  Home: {
    size: textSize,
    viewBox: '0 0 24 24',
    lines: 'M-9.5 -.5L0 -9l9.5 8.5M-7 -2.7v11.2h14v-11.2M-2 8.5v-5.5h4v5.5',
  },
  Jobs: { size: textSize, viewBox: '0 0 24 24', lines: wholeBriefcase, scale: 0.75, pen: 1.1 },
  MegaMenu: { size: textSize, viewBox: '0 0 16 16', lines: 'M-6 -5h12M-6 0h12M-6 5h12' },
  UserNameIcon: {
    size: textSize,
    viewBox: '0 0 17 17',
    lines: box(-7, -5, 14, 10, 1.5) + 'M-6.5 -4.4l5.3 4.4a2 2 0 0 0 2.4 0l5.3 -4.4',
    pen: 1.2,
  },
  PasswordIcon: {
    size: textSize,
    viewBox: '0 0 17 17',
    lines:
      box(-7.5, 2.5, 15, 5, 1.5) + box(-3, -4, 6, 4.3, 1) + 'M-1.8 -4v-1.6a1.8 1.8 0 0 1 3.6 0v1.6M-4 5h0M0 5h0M4 5h0',
    pen: 1.2,
  },
  Terms: {
    size: textSize,
    viewBox: '0 0 17 17',
    lines: smallPageBeside + 'M-3.5 -1.5h5M-3.5 1.5h2' + circle(3.4, 4, 3.4) + 'M1.9 4.1l1 1l1.9 -2.1',
    pen: 1.1,
  },
  Privacy: {
    size: textSize,
    viewBox: '0 0 17 17',
    lines:
      smallPageBeside +
      'M-3.5 -1.5h4M3.5 .2l3.3 1.2v2.2a4.4 4.4 0 0 1 -3.3 4.1a4.4 4.4 0 0 1 -3.3 -4.1v-2.2ZM2.1 3.8l1 1l1.9 -2.1',
    pen: 1.1,
  },
  Marketing: {
    size: textSize,
    viewBox: '0 0 17 17',
    lines: Object.values(shape.megaphone).join('') + 'M10 -3.5a4 4 0 0 1 0 5',
    scale: 0.6,
    pen: 1.2,
    middle: [8.7, 8.6],
  },
  PersonalDetailsIcon: { size: textSize, viewBox: '0 0 16 24', lines: smallPerson, scale: 0.85 },
  CloseX: { size: '16px 24px', viewBox: '0 0 16 24', lines: 'M-6 -6l12 12M6 -6l-12 12', pen: 1.8 },
  ChevronLeft: { size: textSize, viewBox: '0 0 16 18', lines: chevronLeft, pen: 2 },
  ChevronRight: { size: textSize, viewBox: '0 0 16 18', lines: chevronRight, pen: 2 },
  Absence: { size: textSize, viewBox: '0 0 25 24', lines: shape.bubble, scale: 0.78 },
  Directions: {
    size: textSize,
    viewBox: '0 0 24 24',
    lines:
      'M-1.4 -9.9a2 2 0 0 1 2.8 0l8.5 8.5a2 2 0 0 1 0 2.8l-8.5 8.5a2 2 0 0 1 -2.8 0l-8.5 -8.5a2 2 0 0 1 0 -2.8Z' +
      'M-3.2 3.8v-2.8a2 2 0 0 1 2 -2h4.8M1.2 -3.6l2.6 2.6l-2.6 2.6',
  },
  CheckIn: { size: textSize, viewBox: '0 0 24 24', lines: wholeStopwatch, scale: 0.8 },
  Call: { size: textSize, viewBox: '0 0 24 24', lines: shape.mobile.body + shape.mobile.button, scale: 0.8 },
  FavoriteJobs: { size: textSize, viewBox: '0 0 24 24', lines: shape.heart, scale: 0.85 },
  AllDone: {
    size: '52 52',
    viewBox: '-2 -2 57 57',
    keepsViewBox: true,
    color: white,
    lines: circle(0, 0, 25) + 'M-11 .5l7.5 7.5l14.5 -15',
    pen: 4,
  },
  ShareJobIcon: {
    size: '',
    lines:
      'M-5 -3.5h-3a2.5 2.5 0 0 0 -2.5 2.5v10a2.5 2.5 0 0 0 2.5 2.5h16a2.5 2.5 0 0 0 2.5 -2.5v-10a2.5 2.5 0 0 0 -2.5 -2.5h-3M0 4v-16M-5 -7l5 -5l5 5',
    pen: 2,
    middle: [16, 16],
    reads: ['width', 'height', 'viewBox'],
  },
} satisfies Record<string, Still>

/** The drawings that look the same for every tenant. */
export const fixedStills = {
  AddPhotoIcon: {
    size: '28 48',
    viewBox: '0 0 52 48',
    color: black,
    lines:
      'M-10 -13l3 -5h14l3 5h9a4 4 0 0 1 4 4v23a4 4 0 0 1 -4 4h-38a4 4 0 0 1 -4 -4v-14' +
      circle(0, 3, 8.5) +
      'M-17 -19v12M-23 -13h12',
    pen: 3,
  },
  AssignmentIcon: { size: '30 30', color: brandRed, lines: box(-13, -13, 26, 26, 5) + box(3, -8.5, 5.5, 4, 1) },
  ProfileIcon: { size: '30 32', color: brandRed, lines: Object.values(shape.person).join('') },
  RedArrowIcon: redArrow,
  RedRightArrowIcon: redArrow,
  CalendarIcon: {
    size: '22 22',
    color: ofText,
    lines: box(-9, -7.5, 18, 16.5, 2) + 'M-4.5 -9.8v4M4.5 -9.8v4',
    pen: 1.8,
    areas: [-1.5, 2.7].flatMap((y) => [-5.3, -1.2, 2.9].map((x) => box(x, y, 2.4, 2.4, 0.4))).join(''),
  },
  CheckMarkIcon: { size: '12 12', color: brandRed, lines: 'M-4 .4l2.8 2.8l5.2 -6.2' },
  WarningIcon: { size: '22 22', color: brandRed, lines: warningTriangle },
  WarningTriangleIcon: { size: '18 18', color: '#946200', lines: warningTriangle, scale: 0.85 },
  RejectedStatusIcon: { size: '22 22', color: brandRed, lines: circle(0, 0, 9) + 'M-6.3 -6.3l12.6 12.6', pen: 2 },
  TimesheetEmptyIcon: emptyList(
    box(-18, -20, 36, 46, 4) + circle(0, -18.5, 7) + 'M0 -22.5v4h3M-11 -4h0M-6 -4h17M-11 5h0M-6 5h17M-11 14h0M-6 14h17',
    0.85,
  ),
  EmptyListIcon: emptyList(
    box(-23, -13, 46, 33, 5) + 'M-8 -13v-3.5a4 4 0 0 1 4 -4h8a4 4 0 0 1 4 4v3.5M-13 -13v33M13 -13v33',
    0.9,
  ),
  EmptyAlertsIcon: emptyList(wholeBell),
  EmptyCasesIcon: emptyList(shape.paperPlane.join('')),
  EmptyCalendarIcon: emptyList(Object.values(shape.calendar).flat().join('')),
  EmptyChatIcon: emptyList(shape.bubble + shape.bubbleDots.join('')),
  EmptyMailIcon: emptyList(box(-13, -9.5, 26, 19, 3) + 'M-12 -8.5l10.7 8.6a2 2 0 0 0 2.6 0l10.7 -8.6'),
  WorksheetIcon: {
    size: '20 20',
    color: '#DB3736',
    lines: box(-6.5, -8.5, 13, 17, 2) + circle(0, -2.6, 2.2) + 'M-3.6 4a3.6 3.6 0 0 1 7.2 0',
  },
  DocumentIcon: { size: '20 20', color: '#DB3736', lines: sheet + 'M-3 1h6M-3 4.5h6' },
  PdfDocumentIcon: {
    size: '20 20',
    color: '#DB3736',
    lines: sheet + 'M-4.3 5v-4h1a1.1 1.1 0 0 1 0 2.2h-1M-.9 1v4h.4a2 2 0 0 0 0 -4ZM2.8 5v-4h1.9M2.8 3h1.5',
    pen: 1,
  },
  CaliforniaFormIcon: { size: '20 20', color: '#DB3736', lines: box(-9, -6.5, 18, 13, 2) + portrait, pen: 1.3 },
  ShareIcon: { size: '16 16', color: '#DB3736', lines: share },
  LightbulbIcon: {
    size: '18 18',
    color: '#946200',
    lines: 'M-2.5 4.5v-1a5.5 5.5 0 1 1 5 0v1ZM-1.5 7.3h3',
  },
  JobsIcon: emptyList(
    `M-6 -12.5h-3a3 3 0 0 0 -3 3v23a3 3 0 0 0 3 3h18a3 3 0 0 0 3 -3v-23a3 3 0 0 0 -3 -3h-3${box(-6, -15, 12, 5, 1.5)}M-2 -15a2 2 0 0 1 4 0M-6.5 -3.5h13M-6.5 2.5h13M-6.5 8.5h8`,
    1.2,
  ),
  SearchIcon: { size: '26 22', viewBox: '8 8 30 30', lines: magnifier + 'M-7 -3a5 5 0 0 1 4 -4', reads: ['className'] },
  MapPinIcon: {
    size: '18 25',
    color: '#1D1D1D',
    lines: 'M0 11.5L-6.5 2.6a8 8 0 1 1 13 0Z' + circle(0, -2.5, 3),
  },
  EmailIcon: {
    size: '23 17',
    color: black,
    lines: box(-10.7, -7.7, 21.4, 15.4, 2) + 'M-10 -7l8.8 7.2a2 2 0 0 0 2.4 0l8.8 -7.2',
  },
  SilhouetteLarge: {
    size: '69 60',
    viewBox: '0 0 69 60',
    color: black,
    lines: circle(-10, -13, 12) + 'M-32 26v-3a16 16 0 0 1 16 -16h12a16 16 0 0 1 16 16v3M14 -16h16M14 -8h11',
    pen: 3.5,
  },
  SilhouetteMedium: {
    size: '54 66',
    viewBox: '0 0 54 66',
    color: black,
    lines:
      box(-24, -30, 48, 60, 6) +
      circle(0, -13, 7) +
      'M-13 8v-1a9 9 0 0 1 9 -9h8a9 9 0 0 1 9 9v1M-12 15.5h24M-12 22.5h15',
    pen: 3.2,
  },
  SilhouetteSmall: {
    size: '38 44',
    viewBox: '0 0 38 44',
    color: black,
    lines:
      circle(0, -11, 8.5) +
      'M-16.5 20v-4a12 12 0 0 1 12 -12h9a12 12 0 0 1 12 12v4M-2.5 4.5l2.5 3l2.5 -3M0 7.5l-2.8 8l2.8 3.5l2.8 -3.5Z',
    pen: 2.2,
  },
} satisfies Record<string, Still>
