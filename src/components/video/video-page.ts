const isVideoId = (text: string | undefined): boolean => text !== undefined && /^[\w-]+$/.test(text);

/** The id of the video that a page shows; such pages have several forms of address. */
export const videoIdOf = (url: string): string | undefined =>
  /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live)\/)([\w-]+)(?=[/?&#]|$)/.exec(url)?.[1];

/** The address of the player; undefined for anything but a plain id, which could lead somewhere else. */
export const playerUrl = (videoId: string | undefined): string | undefined =>
  isVideoId(videoId) ? `https://www.youtube-nocookie.com/embed/${videoId}?playsinline=1&rel=0` : undefined;
