namespace Game.Social;

/// <summary>The player's clan.</summary>
// TODO: clan
public partial class ClanData : UnitSimpleData<ClanConfig>;
