namespace Game.Battle;

/// <summary>The foes that a foe summons, in waves.</summary>
public sealed partial class FoeSummonConfig : NSObject
{
    [Read] public List<FoeSummonUnitConfig> foe { get; private set; } = [];

    /// <summary>The summoned foes become avatars of their summoner.</summary>
    [Read] public bool avatar { get; private set; }

    [Read] public bool needRelevance { get; private set; } = true;

    [Read] public bool isGroup { get; private set; }

    /// <summary>Seconds after which no more waves come.</summary>
    [Read] public float duration { get; private set; }

    /// <summary>Seconds between two waves.</summary>
    [Read] public float interval { get; private set; }

    [Read] public int count { get; private set; }

    /// <summary>How many of them there can be at the same time; 0 for no limit.</summary>
    [Read] public int max { get; private set; }

    /// <summary>One of <see cref="FoeAvatarHealthType"/>.</summary>
    public int avatarHeathType { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        avatarHeathType = FoeAvatarHealthType.Types.GetValueOrDefault(parameters.stringValue("avatarHeathType", ""));
}
