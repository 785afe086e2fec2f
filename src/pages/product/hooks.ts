import { useEffect, useRef } from 'react';

/** For callbacks that run after a login or a response, and must see the values of that moment. */
export const useLatest = <T>(value: T) => {
  const ref = useRef(value);
  ref.current = value;
  return ref;
};

/** Returns a wrapper that drops a callback once the component has unmounted. */
export const useWhileMounted = () => {
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args) => {
      if (mounted.current) callback(...args);
    };
};
