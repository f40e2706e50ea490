namespace Game.Meta;

/// <summary>A portrait: its picture, its animated frame, and where the player gets it.</summary>
public sealed partial class PlayerAvatarConfig : NSConfigObject
{
    /// <summary>The number of the picture; -1 for none.</summary>
    [Read] public int icon { get; private set; } = IC.NotFound;

    /// <summary>The number of the animated frame; -1 for none.</summary>
    [Read] public int saId { get; private set; } = IC.NotFound;

    [Read] public double gemCost { get; private set; }

    /// <summary>Whether every player has it.</summary>
    [Read] public bool unlocked { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>Where the player gets it, see <see cref="DressChannel"/>.</summary>
    [Read] public string channel { get; private set; } = RewardChannel.Avatar;

    public string iconUrl => $"ui://CommonUI/portrait{icon}";

    public string saName => $"eft_avatar_{saId}";
}
