namespace Game.Social;

/// <summary>The boxes in which mails are stored, and the tabs on which they are listed.</summary>
public sealed class MailConfigRoot : SimpleConfigRoot<MailConfig>
{
    public Dictionary<int, MailTabConfig> tabConfigs { get; private set; } = [];

    /// <summary>Sorted by id.</summary>
    public List<MailTabConfig> tabConfigList { get; private set; } = [];

    /// <summary>The mail that every player gets.</summary>
    public WelcomeMailConfig welcome { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        tabConfigs = parameters.objectDictValueByDict<MailTabConfig>("tab");
        tabConfigList = tabConfigs.ById();
        welcome = parameters.objectValueByDict<WelcomeMailConfig>("welcome");
    }
}

/// <summary>A box, which numbers its own mails.</summary>
public sealed class MailConfig : NSConfigObject
{
    public const int FromServer = 1;
    public const int Local = 2;
}

public sealed class MailTabConfig : NSConfigObject
{
    public string? name { get; private set; }

    /// <summary>The key of the unlock; empty for a tab that is always unlocked.</summary>
    public string unlockSystem { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        unlockSystem = parameters.stringValue("unlockSystem", "");
    }
}
