/*
 * Plays the client of the chat service: a help button, the form before a talk, and an agent who answers. The talk joins
 * the user's conversations when it has ended.
 */
{
  // The keys under `fields` become the names of the inputs, and the submit handler reads
  // `FirstName` and `Description` back by them. Both languages need the same keys, because there
  // is no fallback from one to the other.
  const texts = {
    en: {
      fields: { FirstName: 'First name', LastName: 'Last name', Email: 'Email', Description: 'What is it about?' },
      start: 'Start the chat',
      end: 'End the chat',
      send: 'Send',
      message: 'Your message',
      hello: (name) => `Hello ${name}! My name is Jordan. How can I help you?`,
      answer: 'Thank you, I am looking into it. Is there anything else?',
    },
    fr: {
      fields: { FirstName: 'Prénom', LastName: 'Nom', Email: 'Courriel', Description: 'De quoi s’agit-il ?' },
      start: 'Démarrer le clavardage',
      end: 'Terminer le clavardage',
      send: 'Envoyer',
      message: 'Votre message',
      hello: (name) => `Bonjour ${name} ! Je m’appelle Jordan. Comment puis-je vous aider ?`,
      answer: 'Merci, je vérifie. Y a-t-il autre chose ?',
    },
  }

  // The values are set as properties, not attributes, hence names like `textContent` and
  // `ariaLabel`. Styles are set afterwards through `cssText`.
  const add = (parent, tag, values = {}) => {
    const element = Object.assign(document.createElement(tag), values)
    parent.append(element)
    return element
  }

  const control = 'min-height: 44px; box-sizing: border-box; font: inherit'
  // Shared with the page through `window.embedded_svc`: the page fills in this very object, and
  // the functions read it when they run. `targetElement` must be there before `init`, the language
  // only when the window opens.
  const settings = {}

  const openWindow = (serviceAddress) => {
    // 'fr-CA' gives French; any other language, or none, gives English.
    const said = texts[settings.language?.startsWith('fr') ? 'fr' : 'en']
    const place = settings.targetElement
    // There is one window at a time: opening it again drops the one before, and a talk in it that
    // was not ended is not posted.
    place.querySelector('[role=dialog]')?.remove()
    const box = add(place, 'div', { role: 'dialog', ariaLabel: settings.defaultMinimizedText })
    box.style.cssText =
      'position: fixed; inset: auto 0 0; max-width: 480px; margin: 0 auto; padding: 1rem; box-sizing: border-box; display: grid; gap: 0.75rem; align-content: start; overflow: auto; background: #fff; box-shadow: 0 0 12px #0004'

    const form = add(box, 'form')
    form.style.cssText = 'display: grid; gap: 0.75rem'
    for (const [name, label] of Object.entries(said.fields)) {
      const row = add(form, 'label', { textContent: label })
      const value = settings.prepopulatedPrechatFields?.[name] ?? ''
      const input = add(row, 'input', { name, value, required: true })
      input.style.cssText = `${control}; display: block; width: 100%`
    }
    add(form, 'button', { textContent: said.start }).style.cssText = control
    // Without `preventDefault` the browser would load a new page. Of the four answers, the first
    // name and the description go on to the talk.
    form.onsubmit = (event) => {
      event.preventDefault()
      const { FirstName, Description } = Object.fromEntries(new FormData(form))
      form.remove()
      talk(box, said, { name: FirstName, description: Description, serviceAddress })
    }
    // The other fields may be filled in already, so typing starts at the question.
    form.elements.Description.focus()
  }

  const talk = (box, said, { name, description, serviceAddress }) => {
    const lines = []
    const log = add(box, 'div', { role: 'log' })
    // Both sides speak through this function, so `lines` holds what the screen shows, in the same
    // order, ready to be posted.
    const say = (who, text) => {
      lines.push([who, text])
      const line = add(log, 'p')
      add(line, 'b', { textContent: `${who}: ` })
      line.append(text)
    }
    const form = add(box, 'form')
    form.style.cssText = 'display: flex; gap: 0.5rem'
    const input = add(form, 'input', { ariaLabel: said.message, required: true })
    input.style.cssText = `${control}; flex: 1; min-width: 0`
    add(form, 'button', { textContent: said.send }).style.cssText = control
    form.onsubmit = (event) => {
      event.preventDefault()
      say(name, input.value)
      input.value = ''
      // The agent gives the same answer to each message. One still waiting when the talk is ended
      // is not in the posted lines, as the body is built at the click.
      setTimeout(() => say('Jordan', said.answer), 800)
    }
    const end = add(box, 'button', { textContent: said.end })
    end.style.cssText = control
    end.onclick = async () => {
      // Disabled before the request goes out, so a second click cannot store the talk twice.
      end.disabled = true
      // The page passes the user's id as one of the form details. Without that entry the id is
      // undefined, and JSON leaves the key out.
      const userId = settings.extraPrechatFormDetails.find(({ label }) => label === 'CandidateID')?.value
      await fetch(`${serviceAddress}/talks`, { method: 'POST', body: JSON.stringify({ userId, description, lines }) })
      box.remove()
    }
    say('Jordan', said.hello(name))
    input.focus()
  }

  window.embedded_svc = {
    settings,
    // The button shows the loading text for half a second and reacts to clicks only after that,
    // like a service that takes time to load.
    init: (serviceAddress) => {
      const button = add(settings.targetElement, 'button', { type: 'button' })
      const message = add(button, 'span', { className: 'message', textContent: settings.loadingText })
      setTimeout(() => {
        message.textContent = settings.defaultMinimizedText
        button.onclick = () => openWindow(serviceAddress)
      }, 500)
    },
  }
}
