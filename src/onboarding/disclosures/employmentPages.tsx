/*
 * Builds the detail pages behind the employment cards: an acknowledgement, two films, the benefits
 * and the Covid-19 policy. Each goes through page, which turns a short description into a step
 * without a footer and ends it with a button to the hub. The optional state given to page is what
 * the hub learns on return; the policy page is the only one that passes one.
 */
import type { ReactElement } from 'react'
import { filmAt } from '#/onboarding/disclosures/Film.tsx'
import { box, heading, line, link, list, muted, paragraph, rich, words } from '#/onboarding/kit/blocks.tsx'
import { returnButton } from '#/onboarding/kit/ReturnButton.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'

const hub = pathOf('PAPERWORK_EMPLOYMENT')

/**
 * What differs between the pages; page supplies the rest, and since it spreads the row after its
 * own defaults, a field given here wins over them.
 */
interface DocumentRow {
  keys: string
  /**
   * Left out, the title is '.heading' under the page's own keys. The films need to set it because
   * they share one set of keys.
   */
  title?: string
  subtitle: string
  /**
   * The page's own content only: page adds the button after the last item.
   */
  items: ReactElement[]
}

/** A page of the hub, which leads back to it. */
const page = ({ items, ...row }: DocumentRow, state: object = {}) =>
  step({
    ns: ['onboardingPaperwork', 'onboardingCommon'],
    title: '.heading',
    isDetail: true,
    footer: false,
    back: { to: hub, state },
    ...row,
    items: [...items, returnButton('onboardingCommon:done', hub, state)],
  })

/**
 * Used twice: the benefits page takes its subtitle from these texts as well, and has to name it by
 * the full key because its own keys are different.
 */
const acknowledgement = 'onboardingPaperwork:OnboardingPaperwork.503_employeeAcknowledgmentPage'

export const PaperworkAcknowledgeScreen = page({
  keys: acknowledgement,
  subtitle: '.subHeading',
  items: [rich('.description'), list('decimal', '.list1'), muted('.reference')],
})

/**
 * Title and address are both names of texts, so the address of a film is looked up among the
 * translations and can differ by language.
 */
const film = (title: string, address: string) =>
  page({
    keys: 'onboardingPaperwork:OnboardingPaperwork.505_507_videoPages',
    title,
    subtitle: '.subHeading',
    items: [filmAt(address)],
  })

export const SafetyVideoScreen = film('.safetyHeading', '.Safety_video_url')

export const HarassmentVideoScreen = film('.harassmentHeading', '.Workplace_harassment_video_url')

export const BenefitsScreen = page({
  keys: 'onboardingPaperwork:OnboardingPaperwork.506_benefitsInformation',
  subtitle: `${acknowledgement}.subHeading`,
  items: [rich('.text1'), box(words('.text2'), link('.link'), words('.text3'))],
})

/**
 * The state goes into the way back and into the button alike, so the hub gets isPolicyRead: true
 * whichever of the two is used. Opening the page is thus enough; nothing here checks how far it
 * was read.
 */
export const Covid19PolicyScreen = page(
  {
    keys: 'onboardingPaperwork:OnboardingPaperwork.509_covidPolicy',
    subtitle: '.subheading',
    items: [
      rich('.text1'),
      list('circle', '.list1'),
      link('.link_1'),
      heading('.subheading_2'),
      list('circle', '.list2'),
      paragraph(link('.link_2'), <br />, <>and</>, <br />, link('.link_3')),
      heading('.subheading_3'),
      list(
        'circle',
        <li>
          {words('.section_4')}
          {list(
            'circle',
            <li>{words('.section_5')}</li>,
            <li>
              {words('.section_6')}
              {list(
                'circle',
                <li>{words('.section_7')}</li>,
                <li>{line('.section_7_1', link('.link_4'), '.section_7_2')}</li>,
                <li>{words('.section_8')}</li>,
                <li>{words('.section_9')}</li>,
              )}
            </li>,
          )}
        </li>,
        <li>{line('.section_10', link('.link_5'))}</li>,
      ),
      heading('.subheading_4'),
      list(
        'disc',
        <li>
          {line(
            '.section_11_the',
            link('.section_11_1', { address: '.link_6' }),
            '.section_11_2',
            '.section_11_3',
            link('.link_7'),
          )}
        </li>,
        '.list3',
      ),
      heading('.subheading_6'),
      list('disc', '.list4'),
      heading('.subheading_7'),
      list('disc', '.list5', <li>{line('.section_15', link('.link_8'))}</li>),
      heading('.subheading_8'),
      list('circle', '.list6', <li>{line('.section_16_1', link('.link_9'))}</li>),
      heading('.subheading_9'),
      paragraph(
        <strong>
          {words('.section_17_1')}
          {line('.section_17_2', link('.mailAddress', { address: '.mail', scheme: '', isAnchor: true }))}
        </strong>,
      ),
      list('disc', '.list7', <li style={{ display: 'block' }}>{list('circle', '.list7_1')}</li>),
      heading('.subheading_10'),
      rich('.text2'),
    ],
  },
  { isPolicyRead: true },
)
