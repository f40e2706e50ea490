namespace Game.Meta;

/// <summary>A portrait: its picture, its animated frame, and where the player gets it.</summary>
public sealed class PlayerAvatarConfig : NSConfigObject
{
    /// <summary>The number of the picture; -1 for none.</summary>
    public int icon { get; private set; }

    /// <summary>The number of the animated frame; -1 for none.</summary>
    public int saId { get; private set; }

    public double gemCost { get; private set; }

    /// <summary>Whether every player has it.</summary>
    public bool unlocked { get; private set; }

    public string? desc { get; private set; }

    public string? name { get; private set; }

    /// <summary>Where the player gets it, see <see cref="DressChannel"/>.</summary>
    public string channel { get; private set; } = "";

    public string iconUrl => $"ui://CommonUI/portrait{icon}";

    public string saName => $"eft_avatar_{saId}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        icon = parameters.intValue("icon", IC.NotFound);
        saId = parameters.intValue("saId", IC.NotFound);
        gemCost = parameters.doubleValue("gemCost");
        unlocked = parameters.boolValue("unlocked");
        desc = parameters.stringValue("desc", null);
        name = parameters.stringValue("name", null);
        channel = parameters.stringValue("channel", RewardChannel.Avatar)!;
    }
}
