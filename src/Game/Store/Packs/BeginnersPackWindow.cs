namespace Game.Store;

/// <summary>The offers for new players.</summary>
// TODO: shop
public sealed class BeginnersPackWindow : WindowWithoutLayout;
