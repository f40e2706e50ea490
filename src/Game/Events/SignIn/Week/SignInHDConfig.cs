namespace Game.Events;

public sealed class SignInHDConfigRoot : SimpleConfigRoot<SignInHDConfig>;

/// <summary>One sign-in event: a row of rewards for each day, on two or three tracks.</summary>
public sealed partial class SignInHDConfig : TrackTableConfig
{
    [Read] public bool display { get; private set; } = true;

    [Read] public HDAppearanceConfig appearance { get; private set; } = null!;

    [Read] public string name { get; private set; } = "";

    [Read] public int order { get; private set; }

    [Read] public int open { get; private set; }

    /// <summary>Whether days count from the beginning of the run, including those on which the player stays away.</summary>
    [Read] public bool signInDayByPeriod { get; private set; }
}
