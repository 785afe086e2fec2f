import type { ShortVideoRecord } from '@/store/shortVideo/records';

/** Recordings of live streams: landscape, and shown in the pager only. */
const isLiveRecording = ({ LiveType }: Partial<ShortVideoRecord>) => Number(LiveType) === 9;

/** Height over width. */
export const videoAspectRatio = (video: Partial<ShortVideoRecord>) => {
  if (video.Height && video.Width) return video.Height / video.Width;
  return isLiveRecording(video) ? 9 / 16 : 16 / 9;
};

export interface ListedVideo {
  video: ShortVideoRecord;
  /** Its index in the pager, which also shows the videos that the list hides. */
  itemIndex: number;
}

export const listedVideos = (videos: ShortVideoRecord[]): ListedVideo[] =>
  videos.flatMap((video, itemIndex) => (isLiveRecording(video) ? [] : [{ video, itemIndex }]));

/** From 10,000 on in tens of thousands, cut to two decimals. */
export const likeCountText = (count: number) => {
  if (count > 9999) return `${Math.floor(count / 100) / 100}w`;
  return count > 0 ? String(count) : '';
};

interface Size {
  width: number;
  height: number;
}

/** Where the video lies in its page. It moves up and shrinks to stay above the purchase modal. */
export const videoFrame = (page: Size, aspectRatio: number, isModalOpen: boolean) => {
  if (isModalOpen) {
    const height = page.height * 0.3;
    return { top: 0, width: Math.min(page.width, height / aspectRatio), height };
  }
  const height = page.width * aspectRatio;
  const top = height > page.width ? 0 : Math.max(0, page.height - height) / 3;
  return { top, width: page.width, height };
};
