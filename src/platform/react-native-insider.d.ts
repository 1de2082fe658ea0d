type ValueKind = 'String' | 'Int' | 'Double' | 'Boolean' | 'Date' | 'Array';
type Setters<Name extends string> = { [Setter in `${Name}With${ValueKind}`]: (key: string, value: unknown) => void };

declare module 'react-native-insider' {
  export type Product = Setters<'setCustomAttribute'>;

  interface Insider {
    init(partner: string, appGroup: string, onEvent: (type: number, event?: { data?: object }) => void): void;
    registerWithQuietPermission(isQuiet: boolean): void;
    enableIDFACollection(isOn: boolean): void;
    setHybridPushToken(token: string): void;
    handleNotification(data: object): void;
    tagEvent(name: string): Setters<'addParameter'> & { build(): void };
    getCurrentUser(): {
      login(identifier: object): void;
      logout(): void;
      setLanguage(language: string): void;
      setSMSOptin(isOn: boolean): void;
      setEmailOptin(isOn: boolean): void;
    };
    createNewProduct(
      id: string,
      name: string,
      taxonomy: readonly string[],
      image: string,
      price: number,
      currency: string,
    ): Product;
    visitHomePage(): void;
    visitListingPage(taxonomy: readonly string[]): void;
    visitProductDetailPage(product: Product): void;
    visitCartPage(products: readonly Product[]): void;
    itemAddedToCart(product: Product): void;
    itemRemovedFromCart(productId: string): void;
    itemPurchased(saleId: string, product: Product): void;
    cartCleared(): void;
  }

  const insider: Insider;
  export default insider;
}

declare module 'react-native-insider/src/InsiderIdentifier' {
  export default class InsiderIdentifier {
    addUserID(id: string): this;
  }
}
