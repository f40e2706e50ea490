namespace Game.Modes;

/// <summary>Hidden trials that the player has found.</summary>
public sealed class MysteryDataHandler : SimpleDataHandler<MysteryConfigRoot, MysteryDataRoot, MysteryDataHandler>
{
    public override string module => "mystery";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: mystery trials - these four hold only what the trial menu and window read
public sealed class MysteryConfigRoot : SimpleConfigRoot<MysteryConfig>;

public sealed class MysteryConfig : NSConfigObject
{
    public bool disable { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => disable = parameters.boolValue("disable");
}

public sealed class MysteryDataRoot : SimpleDataRoot<MysteryConfig, MysteryData, MysteryConfigRoot>;

public sealed class MysteryData : UnitSimpleData<MysteryConfig>
{
    /// <summary>The module of the trial in which it is played.</summary>
    public string trial { get; set; } = "";

    public string weaponType { get; set; } = "";

    /// <summary>The weapon type that the menu shows, also while it is closed.</summary>
    public string wt => weaponType;

    public int equipment { get; set; }

    public int endTime { get; set; }
}
