/*
 * Runs on the identity provider's pages, below the provider's form, and fits that form to the app. The app's wishes come
 * in the page's address: `state`, which also travels back to the app, and `redirect_uri`, the way there.
 */
const query = new URLSearchParams(location.search)

const readState = () => {
  try {
    return JSON.parse(atob(query.get('state') ?? '')) ?? {}
  } catch {
    return {}
  }
}

const state = readState()
const emailInput = document.getElementById('email')
const continueButton = document.getElementById('continue')

/** Adds the eye that shows and hides what is typed into a password input. */
const makePwdToggler = (input) => {
  const toggler = document.createElement('button')
  const show = (isShown) => {
    input.type = isShown ? 'text' : 'password'
    toggler.textContent = isShown ? 'visibility' : 'visibility_off'
    toggler.setAttribute('aria-pressed', String(isShown))
  }
  // Phones would make other signs of the quotation marks and hyphens of a password that is shown.
  input.spellcheck = false
  input.autocapitalize = 'none'
  input.setAttribute('autocorrect', 'off')
  toggler.type = 'button'
  toggler.id = `${input.id}togglePassword`
  toggler.classList.add('material-icons', `${input.id}_togglePassword`)
  toggler.setAttribute('aria-label', 'Show password')
  toggler.addEventListener('click', () => show(input.type === 'password'))
  show(false)
  input.after(toggler)
  return toggler
}

const setupPwdTogglers = () => {
  for (const input of document.querySelectorAll('input[type=password]')) makePwdToggler(input)
}

/** On the sign-in page each input shares a block with its eye, so that the link to a new password can follow both. */
const wrapPasswords = () => {
  for (const input of document.querySelectorAll('input[type=password]')) {
    const block = document.createElement('div')
    block.id = `${input.id}div`
    input.after(block)
    block.parentElement.id = 'passwordContainer'
    block.append(input, makePwdToggler(input))
  }
}

const moveForgotPasswordElPosition = () => {
  const container = document.getElementById('passwordContainer')
  if (container) container.append(container.firstElementChild)
}

/** The provider's own script enables the input again and again. */
const keepDisabled = (input) => {
  const disable = () => {
    if (!input.disabled) input.disabled = true
  }
  disable()
  new MutationObserver(disable).observe(input, { attributes: true })
}

const fillEmail = ({ isLocked }) => {
  if (!state.email || !emailInput) return
  emailInput.value = state.email
  if (isLocked) keepDisabled(emailInput)
  else emailInput.disabled = false
}

/** Why the sign-in page shows when the user wanted to sign up. */
const explain = () => {
  const message = document.querySelector('.working')
  if (!state.email || !message) return
  if (state.isEmailInputDisabled)
    message.textContent =
      'You have logged in earlier on one of the other platforms under the Halvex Group. Please login with the credentials used earlier. If in doubt click Forgot Password.'
  if (state.userExistsOnCurrentTenant)
    message.textContent = 'You are already a registered user. Please sign in instead.'
}

/** The way on opens with the click that verifies the e-mail address. */
const waitForVerification = () => {
  const verify = document.getElementById('emailVerificationControl_but_verify_code')
  const change = document.getElementById('emailVerificationControl_but_change_claims')
  if (!continueButton || !verify || !change) return
  continueButton.classList.add('disableButton')
  verify.addEventListener('click', () => {
    if (getComputedStyle(change).display !== 'none') return
    continueButton.classList.replace('disableButton', 'sendCode')
    change.style.visibility = 'hidden'
  })
}

const nameContinueButton = (name) => {
  if (continueButton) continueButton.textContent = name
}

/** Returns to the app, which leads back to where the user came from. */
const goback = (more) => {
  const target = query.get('redirect_uri') ?? ''
  // Any other kind of address could run as a script.
  if (!/^https?:\/\//i.test(target)) return
  const json = JSON.stringify({ ...state, ...more, reason: 'goback' })
  const bytes = json.replace(/[^\0-\xff]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`)
  location.replace(`${target}#state=${encodeURIComponent(btoa(bytes))}`)
}

const pages = {
  signin: () => {
    wrapPasswords()
    fillEmail({ isLocked: state.isEmailInputDisabled })
    explain()
    moveForgotPasswordElPosition()
  },
  signup: () => {
    nameContinueButton('Sign up')
    setupPwdTogglers()
    fillEmail({ isLocked: true })
    waitForVerification()
  },
  forgotpassword: () => {
    fillEmail({ isLocked: state.isEmailInputDisabled })
    waitForVerification()
    // The state comes with the address: it is text, never markup.
    if (state.header) document.getElementById('header').textContent = state.header
  },
  changepassword: () => {
    nameContinueButton('Reset password')
    setupPwdTogglers()
  },
}

const page = document.body.dataset.page
pages[page]()
document.getElementById('back')?.addEventListener('click', () => {
  goback(page === 'signin' && emailInput ? { email: emailInput.value } : {})
})
