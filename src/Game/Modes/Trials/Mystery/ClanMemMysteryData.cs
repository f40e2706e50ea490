namespace Game.Modes;

/// <summary>A mystery trial that a member of the player's clan has found.</summary>
// TODO: clan - fill it from the member's record
public sealed class ClanMemMysteryData
{
    public string weaponType { get; set; } = "";

    public int equipment { get; set; }

    public int endTime { get; set; }
}
