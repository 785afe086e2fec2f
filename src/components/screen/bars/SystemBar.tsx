import { createContext, useContext, useEffect, useRef } from 'react';
import { statusBar } from '@/platform/statusBar';

export interface SystemBarLook {
  /** The colour of its texts. */
  content: 'light-content' | 'dark-content';
  background: string;
  hidden?: boolean;
}

const declared: SystemBarLook[] = [];

const obey = () => {
  const look = declared.at(-1);
  if (!look) return;
  statusBar.setTranslucent(true);
  statusBar.setContent(look.content, true);
  statusBar.setBackground(look.background);
  statusBar.setHidden(look.hidden === true);
};

/** False around the page of a tab that isn't shown: it is kept, but has no say. */
export const InSight = createContext(true);

/**
 * How the phone's status bar looks while this is on the screen. The newest one counts; when its page
 * closes, the one before it does again.
 */
export const SystemBar = ({ content, background, hidden }: SystemBarLook) => {
  const own = useRef<SystemBarLook>({ content, background, hidden }).current;
  const isInSight = useContext(InSight);
  useEffect(() => {
    if (!isInSight) return;
    declared.push(own);
    obey();
    return () => {
      declared.splice(declared.indexOf(own), 1);
      obey();
    };
  }, [isInSight, own]);
  useEffect(() => {
    Object.assign(own, { content, background, hidden });
    obey();
  }, [own, content, background, hidden]);
  return null;
};
