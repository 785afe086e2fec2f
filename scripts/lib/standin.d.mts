export function startStandin(): Promise<{ origin: string; stop: () => void }>;
