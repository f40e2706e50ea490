namespace Game.Store;

/// <summary>A card that pays for some weeks.</summary>
// TODO: patron cards
public partial class PatronData;
