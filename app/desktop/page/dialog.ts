import type { DialogRequest } from '../dialogs';
import look from './dialog.css';

declare const answer: (value?: string) => Promise<void>;
declare const fileExists: (path: string) => Promise<boolean>;

type MessageRequest = Extract<DialogRequest, { type: 'message' }>;
type FileRequest = Exclude<DialogRequest, MessageRequest>;

/** Draws a dialog of the application as a page of its own. */
export function draw(request: DialogRequest): void {
  const style = new CSSStyleSheet();
  style.replaceSync(look);
  document.adoptedStyleSheets = [style];
  if (request.type === 'message') drawMessage(request);
  else drawFileQuestion(request);
  addEventListener('keydown', (event) => event.key === 'Escape' && void answer());
}

function drawMessage({ kind, message, detail, buttons, defaultButton }: MessageRequest): void {
  document.title = message;
  const made = buttons.map((label, place) => {
    const button = element('button', label);
    button.addEventListener('click', () => void answer(String(place)));
    return button;
  });
  made[defaultButton]?.classList.add('default');
  const text = element('p', detail);
  document.body.className = kind;
  document.body.replaceChildren(element('h1', message), text, footer(made));
  made[defaultButton]?.focus();
}

function drawFileQuestion({ type, title, defaultPath }: FileRequest): void {
  const saves = type === 'save';
  document.title = title ?? (saves ? 'Save File' : 'Open File');
  const path = Object.assign(document.createElement('input'), { value: defaultPath, spellcheck: false });
  const label = element('label', saves ? 'Save as' : 'File to open');
  label.append(path);
  const note = Object.assign(element('p'), { role: 'alert' });
  const cancel = Object.assign(document.createElement('button'), { type: 'button', textContent: 'Cancel' });
  cancel.addEventListener('click', () => void answer());
  const accept = Object.assign(element('button', saves ? 'Save' : 'Open'), { className: 'default' });

  let confirmed: string | undefined;
  const submit = async () => {
    const exists = await fileExists(path.value);
    if (!saves && !exists) note.textContent = 'There is no such file.';
    else if (!saves || !exists || confirmed === path.value) await answer(path.value);
    else {
      confirmed = path.value;
      note.textContent = 'This file exists already. Save again to replace it.';
    }
  };
  const form = document.createElement('form');
  form.append(element('h1', document.title), label, note, footer([cancel, accept]));
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    void submit();
  });
  document.body.replaceChildren(form);
  path.focus();
}

function footer(buttons: HTMLElement[]): HTMLElement {
  const made = element('footer');
  made.append(...buttons);
  return made;
}

function element(tag: string, text = ''): HTMLElement {
  return Object.assign(document.createElement(tag), { textContent: text });
}
