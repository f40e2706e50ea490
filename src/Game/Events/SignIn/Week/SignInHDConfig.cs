namespace Game.Events;

public sealed class SignInHDConfigRoot : SimpleConfigRoot<SignInHDConfig>;

/// <summary>One sign-in event: a row of rewards for each day, on two or three tracks.</summary>
public sealed class SignInHDConfig : TrackTableConfig
{
    public bool display { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = null!;

    public string name { get; private set; } = "";

    public int order { get; private set; }

    public int open { get; private set; }

    /// <summary>Whether days count from the beginning of the run, including those on which the player stays away.</summary>
    public bool signInDayByPeriod { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (display, name) = (parameters.boolValue("display", true), parameters.stringValue("name", ""));
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        (order, open) = (parameters.intValue("order"), parameters.intValue("open"));
        signInDayByPeriod = parameters.boolValue("signInDayByPeriod");
    }
}
