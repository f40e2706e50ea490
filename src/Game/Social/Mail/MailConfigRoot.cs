namespace Game.Social;

/// <summary>The boxes in which mails are stored, and the tabs on which they are listed.</summary>
public sealed partial class MailConfigRoot : SimpleConfigRoot<MailConfig>
{
    [Read("tab")] public Dictionary<int, MailTabConfig> tabConfigs { get; private set; } = [];

    /// <summary>Sorted by id.</summary>
    public List<MailTabConfig> tabConfigList { get; private set; } = [];

    /// <summary>The mail that every player gets.</summary>
    [Read] public WelcomeMailConfig welcome { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        tabConfigList = tabConfigs.ById();
    }
}

/// <summary>A box, which numbers its own mails.</summary>
public sealed class MailConfig : NSConfigObject
{
    public const int FromServer = 1;
    public const int Local = 2;
}

public sealed partial class MailTabConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    /// <summary>The key of the unlock; empty for a tab that is always unlocked.</summary>
    [Read] public string unlockSystem { get; private set; } = "";
}
