import { font } from '../draw/text/Font';
import { director } from '../scene/Director';
import { screen } from '../scene/Screen';
import type { FieldRequest, TextField } from './textField';

/** Lays a real input element over the canvas, in place of the edit box's text. */
export function openDomTextField(canvas: HTMLCanvasElement, request: FieldRequest): TextField {
  const field = document.createElement(request.input === 'multiline' ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement) {
    field.type = request.input === 'password' ? 'password' : 'text';
    if (request.input === 'number') field.inputMode = 'numeric';
  }
  if (request.maxLength > 0) field.maxLength = request.maxLength;
  field.value = request.text;
  Object.assign(field.style, {
    ...{ position: 'fixed', boxSizing: 'border-box', margin: '0', padding: '0', border: 'none', outline: 'none' },
    ...{ background: 'transparent', resize: 'none', userSelect: 'text', zIndex: '1' },
    color: `#${request.color.toString(16).padStart(6, '0')}`,
    fontFamily: font.family,
  });

  let isOpen = true;
  const place = () => putOver(field, canvas, request);
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    stopPlacing();
    field.remove();
  };
  const leave = () => {
    if (!isOpen) return;
    close();
    request.done();
  };
  // Writing the same text again would move the cursor.
  const setText = (text: string) => {
    if (text !== field.value) field.value = text;
  };
  const take = () => setText(request.write(field.value));
  // While a word is being composed, the text is not yet what the player means.
  field.addEventListener('input', event => {
    if (!(event as InputEvent).isComposing) take();
  });
  field.addEventListener('compositionend', take);
  field.addEventListener('blur', leave);
  field.addEventListener('keydown', event => {
    const { key, isComposing } = event as KeyboardEvent;
    if (key === 'Escape' || (key === 'Enter' && !isComposing && request.input !== 'multiline')) field.blur();
  });
  // After the layout: the window's new size moves the box first.
  const stopPlacing = director.onPhase('draw', place);
  place();
  document.body.appendChild(field);
  field.focus();
  return { setText, close };
}

function putOver(field: HTMLElement, canvas: HTMLCanvasElement, request: FieldRequest): void {
  const area = request.area();
  if (!area) return;
  const page = canvas.getBoundingClientRect();
  const scale = page.width / screen.width;
  Object.assign(field.style, {
    left: `${page.left + area.x * scale}px`,
    top: `${page.top + (screen.height - area.y - area.height) * scale}px`,
    width: `${area.width * scale}px`,
    height: `${area.height * scale}px`,
    fontSize: `${request.fontSize * scale}px`,
  });
}
