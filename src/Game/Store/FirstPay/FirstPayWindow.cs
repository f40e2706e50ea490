namespace Game.Store;

/// <summary>The offer for the first purchase.</summary>
// TODO: shop
public sealed class FirstPayWindow : WindowWithoutLayout;
