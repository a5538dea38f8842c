/*
 * Builds the list of job records in memory, together with the pairs that mark which user has saved
 * which job. Each entry passes through one builder, which derives the id, reference, dates and
 * page markup from a few positional values and fills in defaults for an hourly, temporary,
 * full-time job. Small shared objects override those defaults, and shared category pairs keep the
 * spelling the same from job to job. All of it is computed once, when the module loads, so posting
 * dates are counted from that moment and stay put while the process runs.
 */
import { ContractType, WorkingHours } from '../../src/lib/enumerations.ts'
import type { JobDescription } from '#/lib/records/job.ts'
import { inDays } from './dates.ts'
import { describe } from './jobDescription.ts'

/**
 * The category has to match a key of brings in jobDescription.ts letter for letter. Both parts are
 * plain strings, so a misspelt category still compiles, and the job's page then shows an empty
 * list under "What you bring".
 */
type Kind = [category: string, subcategory: string]

/**
 * Turns one compact entry into a full record. The number must be unique, since the id and the
 * reference come from it: 34 gives "j34" and "LU-20434". The start date follows from the age: 36
 * days leaves no remainder by three, so "Next month", while 1 day gives "As soon as possible". The
 * first text is the introduction and the rest are duties. With a single salary, maxSalary is
 * undefined. The spread of more comes last so that it wins over the defaults, but the description
 * is already built from the category argument, so overriding category there wouldn't change the
 * page's text.
 */
const job = (
  number: number,
  title: string,
  company: string,
  location: string,
  [category, subcategory]: Kind,
  [minSalary, maxSalary]: [number, number?],
  daysAgo: number,
  [introduction, ...duties]: [string, ...string[]],
  more: Partial<JobDescription> = {},
): JobDescription => ({
  id: `j${number}`,
  title,
  company,
  location,
  category,
  subcategory,
  minSalary,
  maxSalary,
  salaryPeriod: 'hour',
  contractType: ContractType.temporary,
  shiftType: WorkingHours.fullTime,
  referenceId: `LU-${20_400 + number}`,
  postedDate: inDays(-daysAgo),
  startDate: daysAgo % 3 ? 'As soon as possible' : 'Next month',
  description: describe(category, introduction, duties),
  ...more,
})

/**
 * Contract and pay period change together, because the entries that use this give yearly amounts.
 * The registered nurse's 82000 to 96000 would otherwise read as pay per hour. An entry with an
 * hourly wage that only needs another contract sets contractType alone, as the accounting student
 * does.
 */
const permanent = { contractType: ContractType.permanent, salaryPeriod: 'year' }
/**
 * Replaces only the shift; contract and pay period keep the defaults of job.
 */
const mornings = { shiftType: WorkingHours.morning }
/**
 * Stored as the afternoon shift, so a search by shift has to use that value to find these jobs.
 */
const evenings = { shiftType: WorkingHours.afternoon }
/**
 * Used for the order picker, the machine operator and the bakery worker, whose wages stay hourly.
 */
const nights = { shiftType: WorkingHours.night }
/**
 * Part-time work is a value of shiftType like the shifts themselves, so a job can't be marked as
 * both part-time and, say, a night job.
 */
const partTime = { shiftType: WorkingHours.partTime }

/**
 * The pairs from here on are shared by reference between calls, but job takes them apart at once
 * and copies the two strings, so no record holds on to the pair. The first string picks the
 * requirements on the page; the second only lands in the record.
 */
const forklifts: Kind = ['Warehouse', 'Forklift']
const picking: Kind = ['Warehouse', 'Picking and packing']
const food: Kind = ['Production', 'Food']
/**
 * Metal work counts as Production, so its page asks for early and late shifts, unlike welding,
 * which falls under Trades.
 */
const metal: Kind = ['Production', 'Metal']
/**
 * Covers the electrician, the carpenter and the plumber, who therefore share a subcategory and the
 * same requirements.
 */
const building: Kind = ['Trades', 'Construction']
/**
 * Under Trades rather than Production, so the welder's page asks for finished training and
 * technical drawings.
 */
const steel: Kind = ['Trades', 'Welding']
const desk: Kind = ['Office', 'Administration']
const reception: Kind = ['Office', 'Reception']
/**
 * Shared by jobs paid by the hour at different levels, from the student to the bookkeeper; the
 * level shows only in title, salary and contract.
 */
const accounts: Kind = ['Finance', 'Accounting']
const payroll: Kind = ['Finance', 'Payroll']
const callCentre: Kind = ['Customer service', 'Call centre']
const nursing: Kind = ['Health care', 'Nursing']
/**
 * Shares its category with nursing, so both pages list the same requirements and only the
 * subcategory tells them apart.
 */
const caring: Kind = ['Health care', 'Care']
/**
 * For those at the wheel. The dispatcher writes a Transport pair of its own in the list, which
 * works as well, since job only needs two strings in this order.
 */
const driving: Kind = ['Transport', 'Driving']
const software: Kind = ['Technology', 'Software']
const support: Kind = ['Technology', 'Support']
const cleaning: Kind = ['Facilities', 'Cleaning']
const kitchen: Kind = ['Hospitality', 'Kitchen']
const guests: Kind = ['Hospitality', 'Service']

/**
 * Entries stand newest first: the days since posting rise from 0 to 36, with ties such as the two
 * jobs at 18. A new entry needs a free number, and renumbering an old one changes its id, which
 * favoriteJobs refers to. Yearly amounts need permanent as the last argument, or another override
 * that sets the pay period.
 */
export const jobs: JobDescription[] = [
  job(1, 'Forklift operator', 'Northgate Logistics', 'Mississauga, ON', forklifts, [22, 26], 0, [
    'Northgate moves everything from garden chairs to fridges. You keep the loading bays running.',
    'Load and unload trucks with a counterbalance forklift',
    'Check deliveries against their papers',
    'Charge and inspect your truck at the end of the shift',
  ]),
  job(
    2,
    'Order picker',
    'Northgate Logistics',
    'Brampton, ON',
    picking,
    [19, 21],
    1,
    [
      'Orders that come in until midnight leave before breakfast. You are part of the night team that makes it happen.',
      'Pick orders with a scanner',
      'Pack them so that they arrive in one piece',
    ],
    nights,
  ),
  job(3, 'Production worker', 'Maple Foods', 'Guelph, ON', food, [20, 23], 2, [
    'Maple Foods cooks soups and sauces for shops all over Ontario, in a modern plant with its own canteen.',
    'Fill and seal containers on the line',
    'Weigh samples and note the results',
    'Keep your workplace clean',
  ]),
  job(4, 'Welder', 'Harbour Steelworks', 'Hamilton, ON', steel, [31, 38], 2, [
    'From railings to bridge parts: at Harbour Steelworks no two weeks are alike.',
    'Weld steel frames by drawing (MIG and TIG)',
    'Prepare and finish the seams',
  ]),
  job(5, 'Administrative assistant', 'Lakeview Clinic', 'Toronto, ON', desk, [24, 27], 3, [
    'The clinic’s office keeps two hundred people and their appointments together. You join a team of five.',
    'Answer mail and phone calls',
    'Plan meetings and book rooms',
    'Keep the files in order',
  ]),
  job(6, 'Accounts payable clerk', 'Brightwater Energy', 'Calgary, AB', accounts, [26, 30], 4, [
    'Suppliers like to be paid on time, and Brightwater likes to be a good customer.',
    'Check and enter invoices',
    'Prepare the weekly payment run',
  ]),
  job(
    7,
    'Customer service agent',
    'Wren Telecom',
    'Montréal, QC',
    callCentre,
    [21, 24],
    5,
    [
      'A phone that doesn’t work is a bad day. You turn it into a better one.',
      'Help customers by phone and chat',
      'Note what went wrong, so that it doesn’t happen again',
    ],
    evenings,
  ),
  job(
    8,
    'Registered nurse',
    'Lakeview Clinic',
    'Toronto, ON',
    nursing,
    [82000, 96000],
    6,
    [
      'Our ward for heart patients is looking for a colleague who stays.',
      'Care for up to six patients a shift',
      'Guide students in their first weeks',
    ],
    permanent,
  ),
  job(9, 'Electrician', 'Bayside Builders', 'Halifax, NS', building, [33, 41], 7, [
    'Sixty flats near the harbour need light and power by spring.',
    'Install cables, switches and panels',
    'Test and document your work',
  ]),
  job(10, 'Delivery driver', 'Swift Parcel', 'Ottawa, ON', driving, [21, 25], 8, [
    'Your van, your route, your customers: after two weeks they know you by name.',
    'Deliver about a hundred parcels a day',
    'Collect returns',
  ]),
  job(
    11,
    'Machine operator',
    'Maple Foods',
    'Guelph, ON',
    food,
    [23, 27],
    9,
    [
      'Two new filling lines, and somebody who gets the best out of them.',
      'Set up the line for each product',
      'Mend small faults yourself',
    ],
    nights,
  ),
  job(
    12,
    'Software tester',
    'Ferrow Systems',
    'Vancouver, BC',
    software,
    [68000, 84000],
    10,
    [
      'Ferrow makes software for ferries. You find the faults before the passengers do.',
      'Plan and write automated tests',
      'Talk through findings with the developers',
    ],
    permanent,
  ),
  job(13, 'Receptionist', 'Alder & Finch', 'Toronto, ON', reception, [20, 23], 12, [
    'Clients of this law firm meet you first.',
    'Welcome visitors and put calls through',
    'Look after meeting rooms and mail',
  ]),
  job(
    14,
    'Site cleaner',
    'Bayside Builders',
    'Dartmouth, NS',
    cleaning,
    [18, 20],
    14,
    ['A tidy site is a safe site.', 'Clear walkways and stairs', 'Sort waste into its containers'],
    mornings,
  ),
  job(
    15,
    'Payroll specialist',
    'Brightwater Energy',
    'Calgary, AB',
    payroll,
    [61000, 72000],
    15,
    [
      'Nine hundred people rely on you twice a month.',
      'Run the payroll from start to finish',
      'Answer questions about pay and deductions',
    ],
    permanent,
  ),
  job(
    16,
    'Kitchen assistant',
    'Harvest Table',
    'Québec, QC',
    kitchen,
    [18, 20],
    18,
    [
      'Fresh bread, short lines and a chef who explains.',
      'Wash, peel and cut vegetables',
      'Keep the kitchen clean during service',
    ],
    evenings,
  ),
  job(17, 'Reach truck operator', 'Cedar & Sons', 'Brampton, ON', forklifts, [23, 27], 18, [
    'Shelves eleven metres high, and you at the controls.',
    'Store and fetch pallets with a reach truck',
    'Take part in the monthly count',
  ]),
  job(
    18,
    'Packer',
    'Cedar & Sons',
    'Mississauga, ON',
    picking,
    [18, 20],
    19,
    [
      'Furniture to build at home leaves the factory in flat boxes. You fill them.',
      'Pack parts by list',
      'Label boxes',
    ],
    partTime,
  ),
  job(19, 'Metal worker', 'Harbour Steelworks', 'Hamilton, ON', metal, [25, 29], 20, [
    'You cut, bend and drill what the welders put together.',
    'Run the saw and the bending press',
    'Measure parts before they leave',
  ]),
  job(20, 'Carpenter', 'Bayside Builders', 'Halifax, NS', building, [30, 36], 21, [
    'Wooden houses are back, and so is your trade.',
    'Put up frames and roofs',
    'Fit windows and doors',
  ]),
  job(21, 'Data entry clerk', 'Ferrow Systems', 'Vancouver, BC', desk, [21, 23], 22, [
    'Twelve years of paper become a database.',
    'Enter and check records',
    'Ask when something can’t be right',
  ]),
  job(22, 'Bookkeeper', 'Harvest Table', 'Québec, QC', accounts, [28, 33], 22, [
    'Seven restaurants, one set of books.',
    'Book income and expenses',
    'Prepare the month’s end with our accountant',
  ]),
  job(23, 'Help desk agent', 'Wren Telecom', 'Montréal, QC', support, [24, 28], 23, [
    'You help colleagues whose computer has a mind of its own.',
    'Solve requests by phone and on the spot',
    'Set up laptops for new colleagues',
  ]),
  job(
    24,
    'Personal support worker',
    'Lakeview Clinic',
    'Toronto, ON',
    caring,
    [23, 26],
    24,
    ['Small things make a good day. You have time for them.', 'Help residents get up, eat and wash', 'Listen'],
    mornings,
  ),
  job(25, 'Truck driver', 'Northgate Logistics', 'Mississauga, ON', driving, [28, 32], 25, [
    'Home every evening: our routes are short.',
    'Drive a five-axle truck within Ontario',
    'Secure your load',
  ]),
  job(
    26,
    'Front-end developer',
    'Ferrow Systems',
    'Vancouver, BC',
    software,
    [88000, 104000],
    26,
    [
      'Captains use what you build, often in the rain. It has to be clear.',
      'Build screens with the design team',
      'Watch people use them, and make them better',
    ],
    permanent,
  ),
  job(27, 'Window cleaner', 'Clearview Facilities', 'Toronto, ON', cleaning, [21, 24], 27, [
    'The best view of Toronto comes with this job.',
    'Clean windows inside and out',
    'Check your ropes and harness every morning',
  ]),
  job(
    28,
    'Server',
    'Harvest Table',
    'Québec, QC',
    guests,
    [17, 19],
    28,
    ['Regulars, tourists, and tips that stay with the team.', 'Look after six tables', 'Recommend what is in season'],
    evenings,
  ),
  job(29, 'Assembler', 'Ridgeline Machines', 'Guelph, ON', metal, [22, 25], 29, [
    'Snow blowers are built in summer. Join us for the season.',
    'Put together engines and gears',
    'Test each machine before it is packed',
  ]),
  job(
    30,
    'Office manager',
    'Alder & Finch',
    'Toronto, ON',
    desk,
    [58000, 66000],
    30,
    [
      'You know where everything is, and who to call when it isn’t.',
      'Run the office from supplies to moves',
      'Lead a team of three',
    ],
    permanent,
  ),
  job(31, 'Plumber', 'Bayside Builders', 'Dartmouth, NS', building, [32, 39], 31, [
    'A new school needs water before it needs pupils.',
    'Lay pipes and fit bathrooms',
    'Check everything for leaks',
  ]),
  job(
    32,
    'Bakery worker',
    'Maple Foods',
    'Guelph, ON',
    food,
    [19, 22],
    33,
    [
      'Your shift ends when others get up, and it smells of fresh bread.',
      'Mix and shape dough',
      'Look after the ovens',
    ],
    nights,
  ),
  job(33, 'Dispatcher', 'Swift Parcel', 'Ottawa, ON', ['Transport', 'Planning'], [25, 29], 34, [
    'Eighty vans, one map, and you in the middle.',
    'Plan tomorrow’s routes',
    'Help drivers when a road is closed',
  ]),
  job(
    34,
    'Student in accounting',
    'Brightwater Energy',
    'Calgary, AB',
    accounts,
    [20],
    36,
    [
      'Learn the trade from people who like to explain it.',
      'Help with invoices and travel expenses',
      'Take over a small project of your own',
    ],
    { contractType: ContractType.internship },
  ),
]

/**
 * Each pair joins a user's id to a job id as job builds it, so "j5" is the administrative
 * assistant and "j13" the receptionist. Nothing checks these ids when the module loads: after a
 * renumbering, a pair would quietly point to another job or to none.
 */
export const favoriteJobs: { userId: string; jobId: string }[] = [
  { userId: 'u1', jobId: 'j5' },
  { userId: 'u1', jobId: 'j13' },
  { userId: 'u2', jobId: 'j1' },
]
