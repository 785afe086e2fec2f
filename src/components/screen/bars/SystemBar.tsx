import { createContext, useContext, useEffect, useRef } from 'react';
import { statusBar } from '@/platform/statusBar';

export interface SystemBarStyle {
  content: 'light-content' | 'dark-content';
  hidden?: boolean;
}

const mountedStyles: SystemBarStyle[] = [];

const applyNewest = () => {
  const style = mountedStyles.at(-1);
  if (!style) return;
  statusBar.setContent(style.content, true);
  statusBar.setHidden(style.hidden === true);
};

/** False inside a hidden tab, which stays mounted but must not set the status bar. */
export const TabVisibleContext = createContext(true);

/** Sets the status bar while mounted. The newest instance wins; on unmount the previous one applies again. */
export const SystemBar = ({ content, hidden }: SystemBarStyle) => {
  const own = useRef<SystemBarStyle>({ content, hidden }).current;
  const isTabVisible = useContext(TabVisibleContext);
  useEffect(() => {
    if (!isTabVisible) return;
    mountedStyles.push(own);
    applyNewest();
    return () => {
      mountedStyles.splice(mountedStyles.indexOf(own), 1);
      applyNewest();
    };
  }, [isTabVisible, own]);
  useEffect(() => {
    Object.assign(own, { content, hidden });
    applyNewest();
  }, [own, content, hidden]);
  return null;
};
