/*
 * Builds the form that goes into a page's template: formOf picks the fields by page name and wraps
 * them with a message, the buttons and a shared script. The script compares the verification code
 * in the browser, and the page's step compares it again when the form arrives. Browsers leave
 * disabled inputs out of a submission, so the script puts them back while the form data is
 * gathered. The link for a forgotten password marks a hidden field and submits by script, which
 * skips the check for required fields.
 */
import { html, raw } from 'hono/html'
import { oneTimeCode } from '../facts/associateRecords.ts'

/**
 * The id is also the name under which the entry is sent, so it must match the member that the
 * page's step reads, such as "reenterPassword".
 */
const field = (id: string, label: string, type: string) => html`
  <div class="entry-item">
    <label for="${id}">${label}</label>
    <input id="${id}" name="${id}" type="${type}" required />
  </div>
`

/**
 * These are plain buttons, so a click doesn't submit the form. The script finds them by their
 * common prefix and shows either "Verify code" or "Change email", starting with the former.
 */
const emailVerification = html`
  ${field('email', 'Email Address', 'email')} ${field('emailVerificationCode', 'Verification Code', 'text')}
  <div class="buttons">
    <button type="button" id="emailVerificationControl_but_send_code">Send verification code</button>
    <button type="button" id="emailVerificationControl_but_verify_code">Verify code</button>
    <button type="button" id="emailVerificationControl_but_change_claims" style="display: none">Change email</button>
  </div>
`

const newPassword = html`
  ${field('newPassword', 'New Password', 'password')} ${field('reenterPassword', 'Confirm New Password', 'password')}
`

/** What the provider asks for on each of its pages. A page is named after its template. */
const forms = {
  signin: html`
    ${field('email', 'Email Address', 'email')}
    <div class="entry-item">
      <a id="forgotPassword" href="#">Forgot your password?</a>
      <label for="password">Password</label>
      <input id="password" name="password" type="password" required />
    </div>
    <input type="hidden" name="forgotPassword" />
  `,
  signup: html`${emailVerification} ${newPassword}`,
  forgotpassword: emailVerification,
  changepassword: newPassword,
}
/**
 * Taken from the keys of forms, so a page added there also demands a step in the provider's
 * endpoints, whose table is typed by this name.
 */
export type PageName = keyof typeof forms

/** The provider's own behaviour: the email verification, and sending what a page's script has locked. */
const script = `
  const message = document.querySelector('.working')
  const control = (name) => document.getElementById('emailVerificationControl_but_' + name)
  const showVerified = (isVerified) => {
    control('verify_code').style.display = isVerified ? 'none' : ''
    control('change_claims').style.display = isVerified ? '' : 'none'
  }
  control('send_code')?.addEventListener('click', () => {
    message.textContent = 'This development provider sends no mail. The code is ${oneTimeCode}.'
  })
  control('change_claims')?.addEventListener('click', () => showVerified(false))
  // Later than the handlers of the page, which look at the buttons as they were before the click.
  control('verify_code')?.addEventListener('click', () => setTimeout(() => {
    const isRight = document.getElementById('emailVerificationCode').value === '${oneTimeCode}'
    message.textContent = isRight ? 'Email address verified. You can now continue.' : 'That code is incorrect.'
    showVerified(isRight)
  }))
  const form = document.getElementById('attributeVerification')
  form.addEventListener('formdata', ({ formData }) => {
    for (const input of form.querySelectorAll('input:disabled')) formData.set(input.name, input.value)
  })
  document.getElementById('forgotPassword')?.addEventListener('click', (event) => {
    event.preventDefault()
    form.elements.forgotPassword.value = 'true'
    form.submit()
  })
`

/** The form that the provider puts into a page's template. */
export const formOf = (page: PageName, address: string, message: string) => html`
  <form id="attributeVerification" method="post" action="${address}">
    <p class="error" role="alert">${message}</p>
    <p class="working" role="status"></p>
    ${forms[page]}
    <div class="buttons">
      <button type="submit" id="continue">${page === 'signin' ? 'Sign in' : 'Continue'}</button>
      <button type="submit" id="cancel" name="cancel" value="true" formnovalidate>Cancel</button>
    </div>
  </form>
  <script>
    ${raw(script)}
  </script>
`
