export const openCamera = async (facing: 'back' | 'front') =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: facing === 'front' ? 'user' : 'environment' } });

export const closeCamera = (camera: MediaStream) => {
  for (const track of camera.getTracks()) track.stop();
};

/** Not every camera has a light or a zoom lens, and the types know of neither. */
export const adjustCamera = (camera: MediaStream, torch: boolean, zoom: number) => {
  const [track] = camera.getVideoTracks();
  if (!track) return;
  const able = track.getCapabilities() as { torch?: boolean; zoom?: { min: number; max: number } };
  const settings = {
    ...(able.torch && { torch }),
    ...(able.zoom && { zoom: able.zoom.min + (able.zoom.max - able.zoom.min) * zoom }),
  };
  track.applyConstraints({ advanced: [settings as MediaTrackConstraintSet] }).catch(() => {});
};
