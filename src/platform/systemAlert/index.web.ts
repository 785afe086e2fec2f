import type { ShowAlert } from './types';

export const showAlert: ShowAlert = async (title, text = '', buttons = [{ text: '确定' }]) => {
  const { showBox } = await import('../phone/box');
  const pressed = await showBox({
    title,
    text,
    choices: buttons.map(button => ({ label: button.text, value: button })),
    alert: true,
  });
  pressed.onPress?.();
};
