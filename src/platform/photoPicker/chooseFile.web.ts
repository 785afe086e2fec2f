/** Opens the browser's file dialog. Resolves a `blob:` address, or nothing when it is cancelled. */
export const chooseFile = () =>
  new Promise<string | undefined>(resolve => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    input.onchange = () => resolve(input.files?.[0] && URL.createObjectURL(input.files[0]));
    input.oncancel = () => resolve(undefined);
    input.click();
  });
