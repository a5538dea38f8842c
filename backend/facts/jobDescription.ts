/** What each kind of work asks for, whatever the job. */
const brings: Record<string, string[]> = {
  Warehouse: ['You can lift up to 20 kg and work on your feet', 'You have safety boots, or get them from us'],
  Production: ['You work carefully, also when it goes fast', 'You are free for early and late shifts'],
  Trades: ['You have finished your training, or worked in the trade for three years', 'You read technical drawings'],
  Office: ['You write clearly and keep your word', 'You know your way around spreadsheets'],
  Finance: ['You like numbers that add up', 'You have worked with an accounting system before'],
  'Customer service': ['You listen first and stay friendly', 'You speak English, and French well enough to help'],
  'Health care': ['You are registered in the province', 'You stay calm when others can’t'],
  Transport: ['You have a clean driving record', 'You know the region, or learn it quickly'],
  Technology: ['You have two years of experience in a team', 'You explain what you do in plain words'],
  Facilities: ['You see what needs doing', 'You can start early in the morning'],
  Hospitality: ['You like working with people', 'You are free on some weekends'],
}

/**
 * Puts each entry into its own list item and joins the items with an empty string, because an
 * array placed straight into a template would gain commas between them. Entries go in as they are,
 * so a text with an ampersand or an angle bracket must already be written as HTML. Two duties give
 * one list with two items. An empty array still gives a list, only without items, which is what
 * describe gets for a category that has no entry in brings.
 */
const list = (entries: string[]) => `<ul>${entries.map((entry) => `<li>${entry}</li>`).join('')}</ul>`

/** The markup of a job's page. */
export const describe = (category: string, introduction: string, duties: string[]) =>
  [
    `<p>${introduction}</p>`,
    '<h2>What you will do</h2>',
    list(duties),
    '<h2>What you bring</h2>',
    list(brings[category] ?? []),
    '<p>We treat your data with care. <a id="privacy-link" href="#"></a> to read how.</p>',
  ].join('')
