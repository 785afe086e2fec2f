/** A link or a home-screen shortcut that opens the app, in the shape of a push payload. */
export interface AppLink {
  uri?: string;
  IsUniversalLink?: boolean;
  page?: string;
  menuType?: string;
}

/** Reports what arrives while the app is running. What started it is in the launch options. */
export type OnAppLink = (listener: (link: AppLink) => void) => { remove(): void };

/** iOS, by the last part of the shortcut's type. */
export const shortcutLinks = {
  DiscernWine: { page: 'DiscernWineHome' },
  WineKnowledge: { page: 'WineKnowledgeHome' },
  MemberShop: { page: 'MemberShopTabContainer', menuType: 'MemberShopIndex' },
  OverseaShop: { page: 'MemberShopTabContainer', menuType: 'OverseaShopInex' },
} satisfies Record<string, AppLink>;
